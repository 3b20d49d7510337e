/*
 * Pins down the exact update on which walks, jumps, frame drivers, fades and timers reach their
 * goal. Each test adds a component to a fresh actor, calls actor.update by hand and notes places
 * or callbacks. There is no game loop, so one call is one update and the numbers can be counted
 * directly.
 */
namespace Qvx.Tests.Components;

public class MoveTests
{
    readonly Actor actor = new();

    public MoveTests() => GameStatics.reset();

    /// <summary>
    /// Twelve units at five per update: 5, 10, then a last step cut to 2. Further updates leave the
    /// actor in place.
    /// </summary>
    [Fact]
    public void a_walk_takes_whole_units_and_lands_exactly()
    {
        var walk = actor.addComponent(new LogicGoto());
        walk.pos.x = 12;
        List<float> places = [];
        for (var i = 0; i < 4; i++)
        {
            actor.update();
            places.Add(actor.px);
        }
        Assert.Equal([5f, 10f, 12f, 12f], places);
    }

    /// <summary>
    /// With the stronger thrust the walk never gets within 10 units of its goal in 1000 updates,
    /// with the weaker one it does.
    /// </summary>
    [Theory]
    [InlineData(0.2f, false)]
    [InlineData(0.1f, true)]
    public void an_eased_walk_may_stop_short(float thrust, bool arrives)
    {
        var walk = actor.addComponent(new LogicGotoEaseInOut { thrust = thrust });
        walk.resetSpeed();
        walk.pos.x = 500;
        for (var i = 0; i < 1000; i++) actor.update();
        Assert.Equal(arrives, walk.isDistLowerThan(10));
    }

    [Fact]
    public void a_jump_lands_on_update_52()
    {
        var jump = actor.addComponent(LogicArcMove.create(0, 100, 200, 50, 30));
        // The peak lies 30 above the higher end, and y grows downwards: 50 - 30 = 20.
        Assert.Equal(20, jump.maxY);
        int update = 0, mid = 0, end = 0;
        jump.callbackOnMidJump = new Callback(() => mid = update);
        jump.callbackOnEnd = new Callback(() => end = update);
        // The callbacks read this same variable, so they record the number of the update they ran
        // in.
        for (update = 1; update < 100; update++) actor.update();
        Assert.Equal((25, 52), (mid, end));
        Assert.Equal((200f, 50f), (actor.px, actor.py));
    }

    /// <summary>
    /// From frame 1 at one frame per update, frame 10 is reached on update 9. From 8 in steps of 3
    /// the next frame would be 11, which misses 10, so the callback never runs and -1 stays.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 9)]
    [InlineData(3, 8, -1)]
    public void a_clip_is_stepped_to_its_frame(int spd, int from, int reachedOn)
    {
        var clip = clipOf(20);
        clip.gotoAndStop(from);
        var driver = actor.addComponent(new LogicGotoFrame(10, clip) { spd = spd });
        int update = 0, reached = -1;
        driver.callbackOnReach = new Callback(() => reached = update);
        for (update = 1; update < 30; update++) actor.update();
        Assert.Equal(reachedOn, reached);
    }

    /// <summary>
    /// One label per frame, so the clip has exactly as many frames as asked for.
    /// </summary>
    static MovieClip clipOf(int frames) => Qvx.Tests.Presentation.TestDocument.show(
        new Qvx.Tests.Presentation.TestDocument().add("CLIP", [.. Enumerable.Range(1, frames).Select(i => "a" + i)]));

    [Fact]
    public void the_exact_frame_can_be_missed_and_a_later_one_cannot()
    {
        var clip = clipOf(20);
        var calls = "";
        LogicCallbackOnFrame.addCallbackOnFrame(actor, new Callback(() => calls += "exact "), 5, clip);
        LogicCallbackOnFrame.addCallbackOnFrameOrGreater(actor, new Callback(() => calls += "later "), 5, clip);
        actor.addComponent(new LogicCallbackOnFrame(new Callback(() => calls += "built "), 5, false, clip, false));
        // The clip leaps over frame 5. The exact callback misses it, the other two fire on the
        // first update and stay silent on the second.
        clip.gotoAndStop(8);
        actor.update();
        actor.update();
        Assert.Equal("later built ", calls);
    }

    [Fact]
    public void a_switched_off_alpha_is_gone_on_the_sixth_update()
    {
        var clip = new MovieClip();
        var calls = 0;
        var fade = actor.addComponent(new LogicAlphaOnOff(clip));
        actor.update();
        fade.setOff();
        // Set only after the first update, because standing at full alpha already counts as
        // reaching the limit. Alpha then falls by 0.2 per update, is used up after five and the
        // clip is hidden on the sixth. The seventh shows that the callback is not repeated.
        fade.callbackOnReach = new Callback(() => calls++);
        for (var i = 0; i < 5; i++) actor.update();
        Assert.True(clip.visible);
        actor.update();
        actor.update();
        Assert.Equal((false, 1), (clip.visible, calls));
    }

    [Fact]
    public void an_alpha_that_is_switched_round_at_its_limit_fades_back()
    {
        var clip = new MovieClip();
        var fade = actor.addComponent(new LogicAlphaOnOff(clip));
        // The callback turns the fade round from inside its own update, and the new direction must
        // hold: the second update gives 0.8.
        fade.callbackOnReach = new Callback(fade.setOff);
        actor.update();
        actor.update();
        Assert.Equal(0.8f, clip.alpha, 0.001f);
    }

    /// <summary>
    /// A length of 2.5 is complete on the third update even at speed 0, and the share is not
    /// capped: 3 / 2.5 = 1.2. A timer of length 0 on an actor still needs an update, whereas one
    /// made without a length is complete at once.
    /// </summary>
    [Fact]
    public void timers_count_updates_whatever_the_speed()
    {
        Assert.True(new SimpleTimer().isCompleted());
        var timer = SimpleTimer.addToActor(2.5f, actor);
        GameSpeed.speed = 0;
        for (var i = 0; i < 2; i++) actor.update();
        Assert.False(timer.isCompleted());
        actor.update();
        Assert.True(timer.isCompleted());
        Assert.Equal(1.2f, timer.getPrctCompleted(), 0.001f);
        Assert.False(SimpleTimer.addToActor(0, actor).isCompleted());
    }
}
