/*
 * Checks where a RenderComponent puts its picture and how its animation runs, without real
 * artwork. The constructor gives MODEL_FLA a TestDocument in which FIVE has five frames and TWO
 * has two. Tests then attach components to one actor, and each actor.update moves the animation on
 * by a frame, because lastDeltaTime is one engine step.
 */
using Qvx.Tests.Presentation;

namespace Qvx.Tests.App;

public class RenderComponentTests
{
    static readonly ModelFla MODEL_FLA = new(0, "TEST", true);
    static readonly ModelFlashAnimation FIVE = new("FIVE", MODEL_FLA, 1), TWO = new("TWO", MODEL_FLA, 2);

    readonly FlashSprite layer = new("layer");
    readonly Actor actor = new() { px = 10, py = 20 };

    public RenderComponentTests()
    {
        GameStatics.reset();
        FlashUtils.lastDeltaTime = EngineTime.STEP;
        var document = new TestDocument();
        document.add("FIVE", "a", "b", "c", "d", "e");
        document.add("TWO", "a", "b");
        TestGame.start().metaFlaGroup.getMetaFlaFromModel(MODEL_FLA)!.use(document.record);
    }

    void steps(int count)
    {
        for (var i = 0; i < count; i++) actor.update();
    }

    [Fact]
    public void The_picture_stands_where_the_actor_stands_after_what_came_before_it()
    {
        // The physics is added before the picture and so moves the actor first: x shows 10 + 5 and
        // y shows 20 - 3 after the same step.
        PhysicComponent.addToActor(actor).vx = 5;
        var render = RenderComponent.addToActor(actor, layer, FIVE);
        render.yVisualOffset = -3;
        steps(1);
        Assert.Equal((15, 17), (layer.firstChild!.x, layer.firstChild.y));
        actor.px = 100;
        // A refresh moves the picture to the new place but neither advances the frame nor runs the
        // physics.
        actor.refresh();
        Assert.Equal((100, 2), (layer.firstChild.x, render.animView.getCurrentFrame()));
    }

    [Fact]
    public void One_that_ends_takes_its_picture_along()
    {
        var render = RenderComponent.addToActorAndRemoveOnEnd(actor, layer, FIVE);
        // Three steps lead from frame 1 to 4; the fourth reaches the last frame and removes
        // picture and component.
        steps(3);
        Assert.Equal(1, layer.numChildren);
        steps(1);
        Assert.Equal((0, 0, true), (layer.numChildren, actor.components.Count, render.destroyed));
        // A second destroy has to be harmless.
        render.destroy();
    }

    [Fact]
    public void An_animation_goes_on_unless_it_is_sent_back_and_may_lead_to_another()
    {
        var render = RenderComponent.addToActor(actor, layer, TWO);
        render.setAnimToAnim(FIVE, TWO);
        steps(2);
        // Asking for the animation that is already running keeps frame 3, and its follow-up TWO
        // still comes after two more steps.
        render.setAnim(FIVE);
        Assert.Equal(3, render.animView.getCurrentFrame());
        steps(2);
        Assert.True(render.isPlayingAnim(TWO) && !render.isPlayingAnim(null));

        render.setAnim(FIVE);
        steps(3);
        render.setAnimFromBeginning(FIVE);
        Assert.Equal(1, render.animView.getCurrentFrame());
    }
}
