/*
 * Checks how stored function calls behave on their own, in a group, and as components that wait on
 * an actor. The test functions write into the shared list calls, and the checks then read its
 * order and length. xUnit builds a new instance for each test case, so the list starts empty,
 * while static game state must be put back by the constructor. Waiting components advance through
 * actor.update(), one engine step per call.
 */
namespace Qvx.Tests.App;

public class CallbackTests
{
    readonly List<string> calls = [];

    public CallbackTests()
    {
        // Static state outlives the test instance, and the frame time has to be exactly one step
        // for the wait tests to count updates.
        GameStatics.reset();
        FlashUtils.lastDeltaTime = EngineTime.STEP;
    }

    /// <summary>
    /// string.Join writes a null as nothing, so it is spelled out here to leave a visible trace.
    /// </summary>
    void note(params object?[] values) => calls.Add(string.Join(',', values.Select(value => value ?? "null")));

    [Fact]
    public void Only_the_short_forms_hold_back_null_objects()
    {
        new Callback<string>(text => note(text)).call();
        new Callback<string, float>((text, number) => note(text, number)).call();
        Assert.Empty(calls);

        // An int that was not given is 0 rather than null, so even the short form lets it through.
        new Callback<int>(number => note(number)).call();
        new Callback<string>(text => note(text)).callWithParams([null]);
        new Callback<string, int, int>((a, b, c) => note(a, b, c), null!, 1, 2).call();
        Assert.Equal(["0", "null", "null,1,2"], calls);
    }

    [Fact]
    public void Forms_without_arguments_at_call_time_refuse_them()
    {
        Assert.ThrowsAny<Exception>(() => new Callback(() => { }).callWithParams([1]));
        Assert.ThrowsAny<Exception>(() => new Callback<int, int, int>((_, _, _) => { }, 1, 2, 3).callWithParams([1, 2, 3]));
        Assert.ThrowsAny<Exception>(() => new Callback<int>(_ => { }).callWithParams(["text"]));
    }

    [Fact]
    public void A_function_is_known_by_target_and_method()
    {
        var callback = new Callback(noted);
        // The cast builds a new delegate, so the match cannot rest on reference equality.
        Assert.True(callback.hasFunction((Action)noted));
        Assert.False(callback.hasFunction((Action)other));
        callback.Destroy();
        Assert.False(callback.hasFunction((Action)noted));
    }

    void noted() => calls.Add("noted");
    void other() { }

    [Fact]
    public void A_group_calls_in_order_what_it_holds_by_then()
    {
        var group = new CallbackGroup();
        var twice = new Callback(noted);
        group.addCallback(twice);
        group.addCallback(null);
        // Grows the group during its own call: the new entry lands behind the second twice and
        // still runs in the same pass.
        group.addCallback(new Callback(() => group.addCallback(new Callback(() => calls.Add("added")))));
        group.addCallback(twice);
        group.call();
        Assert.Equal(["noted", "noted", "added"], calls);

        group.removeCallback(twice);
        Assert.Equal(3, group.callbacks.Count);
    }

    [Theory]
    [InlineData(3, 1, true, 3)]
    [InlineData(0, 1, true, 1)]
    [InlineData(10, 0.5f, true, 20)]
    [InlineData(3, 0, false, 3)]
    [InlineData(3, 0, true, -1)]
    public void Waits_count_steps_at_the_speed_of_the_game(float wait, float speed, bool relative, int firesAt)
    {
        GameSpeed.speed = speed;
        var actor = new Actor();
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(actor, noted, wait, relative);
        var fired = -1;
        // Thirty steps cover the longest wait, 10 / 0.5 = 20; at speed 0 a relative wait leaves
        // fired at -1.
        for (var step = 1; step <= 30 && fired < 0; step++)
        {
            actor.update();
            if (calls.Count > 0) fired = step;
        }
        Assert.Equal(firesAt, fired);
        // A wait that fired has taken itself off the actor.
        Assert.Equal(firesAt < 0 ? 1 : 0, actor.components.Count);
    }

    [Fact]
    public void A_loop_starts_over_from_the_full_wait()
    {
        var actor = new Actor();
        var timer = CallbackTimerEffect.addWaitCallFctToActor(actor, noted, 40, true);
        timer.isLoop = true;
        // 40 ms are 2.4 steps: every round takes three whole ones
        for (var step = 0; step < 9; step++) actor.update();
        Assert.Equal(3, calls.Count);
        Assert.Equal(40, timer.wait);

        // quickComplete() makes the next update fire; the component leaves only once isLoop is
        // off.
        timer.quickComplete();
        actor.update();
        Assert.Equal(4, calls.Count);
        timer.isLoop = false;
        timer.quickComplete();
        actor.update();
        Assert.Empty(actor.components);
    }
}
