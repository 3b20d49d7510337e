/*
 * Checks effects that add a passing offset, turn or scale to an actor or display object and must
 * take it back when they end. The tests compare the place after the effect with the one before it,
 * allowing for any movement the actor made itself. Removing an effect early has to give back its
 * offset just as a natural end does. The last test covers an effect that is reused from a pool.
 */
using Qvx.Tests.Presentation;

namespace Qvx.Tests.Components;

public class OffsetTests
{
    readonly Actor actor = new() { px = 100, py = 200 };

    public OffsetTests() => GameStatics.reset();

    /// <summary>
    /// Gives the number of the update on which the component lost its actor, or -1 if it is still
    /// attached after the limit.
    /// </summary>
    int updatesUntilGone(ActorComponent component, int most = 2000)
    {
        for (var i = 1; i <= most; i++)
        {
            actor.update();
            if (component.actor == null) return i;
        }
        return -1;
    }

    /// <summary>
    /// The number is the force for "shake" and "kick", so a stronger one lasts longer. For
    /// "elastic" it is the last argument, which sets the length: 30 gives 30 updates, 0.5 gives 1.
    /// </summary>
    public static TheoryData<string, int> Lengths => new()
    {
        { "shake 10", 22 }, { "shake 30", 33 }, { "shake 50", 38 }, { "kick 10", 44 }, { "kick 100", 66 }, { "elastic 30", 30 }, { "elastic 0.5", 1 },
    };

    [Theory, MemberData(nameof(Lengths))]
    public void offsets_end_on_time_and_give_the_place_back(string effect, int updates)
    {
        var parts = effect.Split(' ');
        var force = FlashUtils.myParseFloat(parts[1]);
        ActorComponent component = parts[0] switch
        {
            "shake" => EffectShake.addToActor(actor, force, 0),
            "kick" => EffectKickBack.addToActor(actor, force, 0),
            _ => EffectKickBackElastic.addToActor(actor, 40, 0, force),
        };
        Assert.Equal(updates, updatesUntilGone(component));
        Assert.Equal((100, 200), (actor.px, actor.py), Close);
    }

    static bool Close((float x, float y) a, (float x, float y) b) => MathF.Abs(a.x - b.x) < 0.01f && MathF.Abs(a.y - b.y) < 0.01f;

    /// <summary>
    /// The actor's own callback adds 3 on each of 40 updates at any speed, so it must end at 100 +
    /// 120 = 220. Effects that stored an absolute place instead of their own share would undo that
    /// movement or each other's offsets.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    [InlineData(-20)]
    public void ten_at_once_leave_the_actor_where_its_own_way_took_it(float speed)
    {
        var own = actor.addComponent(new LogicActorCallback());
        own.onUpdate.addCallback(new Callback(() => actor.px += 3));
        ActorComponent[] effects =
        [
            EffectShake.addToActor(actor, 20, 20), EffectShake.addToActor(actor, 50, 5), EffectShakeConstant.addToActorConstant(actor, -8, 3),
            EffectKickBack.addToActor(actor, 40, -40), EffectKickBackElastic.addToActor(actor, 9, 9, 60), EffectRotate.addToActor(actor),
            EffectRotate.addToActorAdvanced(actor, 5, 80, 3, 7), EffectKickBack.addToActor(actor, -5, 0), EffectShake.addToActor(actor, 1, 30),
            EffectRotate.addToActorAdvanced(actor, 0, 10, 0, 1),
        ];
        GameSpeed.speed = speed;
        for (var i = 0; i < 40; i++) actor.update();
        // Some effects are still running here, and their removal must take back what remains of
        // their offset.
        foreach (var effect in effects) effect.destroyAndRemoveFromActor();
        Assert.Equal((100 + 40 * 3, 200), (actor.px, actor.py), Close);
    }

    /// <summary>
    /// Here the offset is meant to stay: 200 + 200 = 400 after 240 updates. The reverse form jumps
    /// by 50 at once and then eases back to 100.
    /// </summary>
    [Fact]
    public void a_move_that_stays_arrives_exactly()
    {
        var tween = EffectAddTween.addToActor(actor, 0, 200);
        tween.timerEaseY.waitMax = 240;
        Assert.Equal(240, updatesUntilGone(tween));
        Assert.Equal(400, actor.py, 0.01f);
        EffectAddTween.addReverse(actor, 50, 0);
        Assert.Equal(150, actor.px);
        for (var i = 0; i < 31; i++) actor.update();
        Assert.Equal(100, actor.px, 0.01f);
    }

    [Fact]
    public void display_objects_shake_by_whole_units_and_come_back()
    {
        var clip = new MovieClip { x = 7, y = 9 };
        var shake = EffectShakeUI.addToActor(actor, clip, 10, 10);
        actor.update();
        // The offset is rounded while the shake runs; at the end the clip must hold its first
        // place exactly.
        Assert.Equal(MathF.Round(clip.x), clip.x);
        updatesUntilGone(shake);
        Assert.Equal((7f, 9f), (clip.x, clip.y));
        Assert.Equal(1, updatesUntilGone(EffectShakeRotateUI.addToActor(actor, clip, 1)));
        Assert.Equal(0, clip.rotation, 0.001f);
    }

    /// <summary>
    /// The scale to return to is the one the view had at the start, so a small or negative one must
    /// not become 1.
    /// </summary>
    [Theory]
    [InlineData(0.25f)]
    [InlineData(-1)]
    public void a_squash_gives_small_and_mirrored_views_their_scale_back(float scale)
    {
        actor.renderComponent = RenderComponent.addToActor(actor, new MovieClip(), ModelFlashAnimationEnum.EMPTY);
        var view = actor.renderComponent.animView;
        view.scaleX = scale;
        var squash = EffectSquash.addToActor(actor);
        squash.numRevolution = 2;
        updatesUntilGone(squash);
        Assert.Equal(scale, view.scaleX, 0.001f);
    }

    [Fact]
    public void a_pop_from_the_pool_is_new()
    {
        // spare ones of other tests would come first
        while (EffectScaleBackTo1.PoolSize() > 0) EffectScaleBackTo1.addToActorWithSpecificMc(new Actor(), new MovieClip(), 1, 1);
        var first = new MovieClip();
        var pop = EffectScaleBackTo1.addToActorWithSpecificMc(actor, first, 2, 2);
        pop.scaleGotoX = pop.scaleGotoY = 0;
        actor.update();
        // One update covers 0.3 of the way to the goal: from 2 towards 0 gives 1.4. Removal then
        // sets the goal itself, 0.
        Assert.Equal(1.4f, first.scaleX, 0.001f);
        pop.destroyAndRemoveFromActor();
        Assert.Equal(0, first.scaleX);
        var second = new MovieClip();
        Assert.Same(pop, EffectScaleBackTo1.addToActorWithSpecificMc(actor, second, 3, 3));
        actor.update();
        // The same object must aim at 1 again: 3 - 0.3 * 2 = 2.4. A goal of 0 left over from its
        // first use would give 2.1.
        Assert.Equal(2.4f, second.scaleX, 0.001f);
        Assert.Equal(0, first.scaleX);
    }
}
