/*
 * Measures how many actor updates each self-ending component lives, driven by one table of names,
 * expected counts and factories. Two theories run over that table: one at normal speed, one after
 * a stretch of rewind and pause. The remaining tests check what waits do during a rewind and what
 * a spin or a blinking leaves behind. GameSpeed and FlashUtils are static, so the constructor
 * resets them before each case.
 */
namespace Qvx.Tests.Components;

/// <summary>Everything in the kit that ends by itself: when it does, and that no game speed changes that for the worse.</summary>
public class LifetimeTests
{
    /// <summary>
    /// Updates counts the one on which the component is destroyed, so an effect of no length still
    /// takes 1. Starting halfway through 5 leaves 2.5, which takes 3. The glide gets its duration
    /// inside the expression because its factory method takes none; the null branch is never
    /// reached, as 120 is above zero.
    /// </summary>
    static readonly Dictionary<string, (int Updates, Func<Actor, ActorComponent> Make)> ALL = new()
    {
        ["fade out"] = (30, actor => EffectFadeOut.addToActor(actor, 30, 0xFF0000)),
        ["fade out of no length"] = (1, actor => EffectFadeOut.addToActor(actor, 0, 0xFF0000)),
        ["fade out from half"] = (3, actor => EffectFadeOut.addToActorWithPrct(actor, 5, 0xFFFFFF, 0.5f)),
        ["fade in"] = (64, actor => EffectFadeIn.addToActor(actor, 64, 0)),
        ["fade in of no length"] = (1, actor => EffectFadeIn.addToActor(actor, 0, 0)),
        ["blinking"] = (60, actor => EffectBlinking.addToActor(actor, 60, 0xFFFFFF)),
        ["glide"] = (120, actor => EffectGotoEaseOut.addToActor(actor, 50, 0) is var glide && (glide.duration = 120) > 0 ? glide : null!),
        ["wait and fade"] = (80, LogicFadeInAlphaToDestroy.addToActor),
        ["shrinking"] = (101, actor => actor.addComponent(new EffectScaleGotoLinear())),
        ["spin that runs down"] = (181, actor => actor.addComponent(new EffectRotateFadeOut())),
        ["squash"] = (25, actor => EffectSquashUI.addToActorWithSpecificDisplayObjAndRevolution(actor, clipOf(actor), 2)),
        ["swing to a place"] = (41, actor => EffectGotoElasticUI.addToActor(actor, 90, 40, clipOf(actor))),
        ["drop"] = (30, actor => actor.addComponent(new LogicDropMove { landX = 10 })),
        ["arc"] = (52, actor => actor.addComponent(LogicArcMove.create(0, 0, 200, 0, 50))),
    };

    /// <summary>
    /// Only the names are handed to the theories, which look up the factory themselves, so the test
    /// cases stay plain strings.
    /// </summary>
    public static TheoryData<string> Names => [.. ALL.Keys];

    readonly Actor actor = new();

    /// <summary>
    /// Some effects act on the clip or the physics of their actor, so both must exist before a
    /// factory from the table runs.
    /// </summary>
    public LifetimeTests()
    {
        GameStatics.reset();
        actor.renderComponent = RenderComponent.addToActor(actor, new MovieClip(), ModelFlashAnimationEnum.EMPTY);
        actor.physicComponent = PhysicComponent.addToActor(actor);
    }

    static MovieClip clipOf(Actor actor) => actor.renderComponent!.animView.anim!;

    /// <summary>
    /// Returns 0 for a component that is already over and 1000 for one that does not end in time.
    /// </summary>
    int updatesUntilOver(ActorComponent component)
    {
        var updates = 0;
        for (; !component.destroyed && updates < 1000; updates++) actor.update();
        return updates;
    }

    [Theory, MemberData(nameof(Names))]
    public void it_ends_on_time(string name) => Assert.Equal(ALL[name].Updates, updatesUntilOver(ALL[name].Make(actor)));

    [Theory, MemberData(nameof(Names))]
    public void neither_a_rewind_nor_a_pause_lengthens_it(string name)
    {
        var component = ALL[name].Make(actor);
        // Runs 100 updates backwards at twenty times the speed and then 100 standing still. The
        // actor must stay within 1000 units, which catches a motion that runs away when time is
        // negative.
        foreach (var speed in new[] { -20, 0 })
        {
            GameSpeed.speed = speed;
            for (var i = 0; i < 100; i++) actor.update();
            Assert.InRange(actor.px, -1000, 1000);
        }
        GameSpeed.speed = 1;
        // What remains may be shorter than the normal length, even 0, but not longer.
        Assert.InRange(updatesUntilOver(component), 0, ALL[name].Updates);
    }

    [Fact]
    public void waits_stand_still_while_the_song_runs_backwards()
    {
        var called = 0;
        // Nothing else sets the delta time in this test, as the actor is updated without a game
        // loop.
        FlashUtils.lastDeltaTime = EngineTime.STEP;
        CallbackWaitEffect.addWaitCallFctToActor(actor, () => called++, 30);
        CallbackTimerEffect.addWaitCallFctToActor(actor, () => called++, 500, true);
        var circle = CollisionCircleComponent.addToActor(actor);
        circle.setTargets(new VectorFlash<CollisionCircleComponent>());
        circle.wait = 30;
        GameSpeed.speed = -20;
        for (var i = 0; i < 100; i++) actor.update();
        // A hundred updates in reverse neither call back nor change the circle's wait of 30.
        Assert.Equal((0, 30), (called, circle.wait));
        GameSpeed.speed = 1;
        // At normal speed 31 updates are enough for both callbacks, and the circle's wait has come
        // down to about zero.
        for (var i = 0; i < 31; i++) actor.update();
        Assert.Equal(2, called);
        Assert.InRange(circle.wait, -1, 1);
    }

    [Fact]
    public void a_spin_that_runs_down_rests_on_its_first_angle()
    {
        var view = actor.renderComponent!.animView;
        view.rotation = 40;
        updatesUntilOver(actor.addComponent(new EffectRotateFadeOut()));
        Assert.Equal(40, view.rotation, 0.1f);
    }

    [Fact]
    public void a_blinking_that_is_taken_away_leaves_no_colour()
    {
        var blinking = EffectBlinking.addToActor(actor, 60, 0xFFFFFF);
        actor.update();
        actor.update();
        // A red of 1 is the full tint and 0.5 the untinted value, so removal in the middle of a
        // blink has to restore 0.5.
        Assert.Equal(1, clipOf(actor).transform.colorTransform.color.R);
        blinking.destroyAndRemoveFromActor();
        Assert.Equal(0.5f, clipOf(actor).transform.colorTransform.color.R);
    }
}
