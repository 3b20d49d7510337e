/*
 * Plays entries of a song that act on the scene: messages, a sweep, a trail and a warning. Each
 * test creates the actors it needs, plays an entry at a given time and steps the scene over that
 * time, then looks at what the actors heard or which effects remain.
 */
namespace Qvx.Tests.Timeline;

public class MessageTests : SongStage
{
    /// <summary>
    /// The answers of three witnesses are joined by spaces, so a silent one leaves a gap: "go  "
    /// means just the first heard. An empty target reaches all three, and so does a name with a
    /// second underscore, as in "big_boss".
    /// </summary>
    [Theory]
    [InlineData("all", "go go go")]
    [InlineData("by name_boss", "go go ")]
    [InlineData("by name_nobody", "  ")]
    [InlineData("by name_big_boss", "go go go")]
    [InlineData("by type_Bomb", "go  ")]
    [InlineData("", "go go go")]
    public void A_message_reaches_whom_it_addresses(string target, string heard)
    {
        Witness[] witnesses =
        [
            new(entry(ModelSpawnEnum.BOMB, 9000, name: "boss")),
            new(entry(ModelSpawnEnum.WALL, 9000, name: "boss")),
            new(entry(ModelSpawnEnum.WALL, 9000, name: "bg")),
        ];
        play(message(100, "go", target));
        step(100);
        Assert.Equal(heard, string.Join(' ', witnesses.Select(witness => witness.read())));
        // The message is gone within the step that delivers it.
        Assert.Equal(0, count<SpawnMessage>());
    }

    [Fact]
    public void Whoever_is_made_on_the_way_hears_nothing()
    {
        Witness first = new(entry(ModelSpawnEnum.BOMB, 9000)), second = new(entry(ModelSpawnEnum.BOMB, 9000)), third = null!;
        // Kept before the actor is destroyed, to recognise the listener when the pool hands it out
        // again.
        var listener = second.logicListen;
        // The third witness gets the very listener that was waiting for this message. A delivery
        // that went by listeners alone would reach it, though its actor was made later. The loop
        // ends only when the pool returns that listener.
        first.onMessage = () =>
        {
            second.destroy();
            // pools give back what has waited longest
            do third = new(entry(ModelSpawnEnum.BOMB, 9000));
            while (third.logicListen != listener);
        };
        play(message(100, "go", "all"));
        step(100);
        Assert.Equal(("go", "", ""), (first.read(), second.read(), third.read()));
    }

    [Fact]
    public void Everything_can_be_swept_away()
    {
        var effect = GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.EMPTY);
        new Witness(entry(ModelSpawnEnum.BOMB, 9000));
        play(entry(ModelSpawnEnum.EFFECT_DELETEALL, 100));
        step(100);
        step(101);
        // The sweep takes the enemies; an effect in the background stays.
        Assert.Equal((0, false), (scene.enemyManager.actorList.Count, effect.destroyed));
    }

    [Fact]
    public void A_trail_shows_where_its_actor_was()
    {
        var witness = new Witness(entry(ModelSpawnEnum.BOMB, 9000));
        witness.renderComponent = RenderComponent.addToActor(witness, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.EMPTY);
        witness.setPos(0, 0);
        play(entry(ModelSpawnEnum.TRAIL_EFFECT, 0));
        for (var i = 0; i < 10; i++)
        {
            witness.px += 100;
            step(i);
        }
        // After ten steps the actor is at 10 (in hundreds), and the copies follow three steps
        // apart: 7, then 4.
        var copies = scene.fxManager.actorList.OfType<GameEffect>().ToArray();
        // the last two wait where the trail began until it is long enough
        Assert.Equal([7, 4, 2, 2], copies.Select(copy => MathF.Round(copy.px / 100)));
        // Each copy shrinks the scale of the one before, by 0.8, 0.6, 0.4 and 0.2: 0.8 * 0.6 =
        // 0.48, * 0.4 = 0.192, * 0.2 = 0.0384.
        Assert.Equal([0.8f, 0.48f, 0.192f, 0.0384f], copies.Select(copy => MathF.Round(copy.renderComponent!.animView.scaleX, 4)));
        witness.destroy();
        Assert.True(copies.All(copy => copy.destroyed));
    }

    /// <summary>
    /// Size 50 reaches to both sides of the position, so a band at y 360 starts at 310 and is 100
    /// wide. It is 1500 long and starts at the named side: from the right it ends at -220 + 1500 =
    /// 1280, from below at -780 + 1500 = 720.
    /// </summary>
    [Theory]
    [InlineData("left", 0, 310, 1500, 100)]
    [InlineData("right", -220, 310, 1500, 100)]
    [InlineData("up", 590, 0, 100, 1500)]
    [InlineData("down", 590, -780, 100, 1500)]
    public void A_warning_marks_a_band_into_the_screen(string side, float x, float y, float width, float height)
    {
        var warning = entry(ModelSpawnEnum.WARNING, 1000, 500);
        warning.metaParams.setStringToKey(ModelParamEnum.SIDE_CHOICE, side);
        warning.metaParams.setNumberToParam(ModelParamEnum.SIZE, 50);
        warning.metaParams.setX(640);
        warning.metaParams.setY(360);
        CameraFlash.mainCamera.setPos(640, 360);
        CameraFlash.mainCamera.updateBounds();
        play(warning);
        step(500);
        step(500);
        var zone = scene.fxManager.actorList.OfType<DangerZone>().Single().renderComponent!.animView.anim!.firstChild as DangerZoneEffect;
        // Entries of rects from numRects on do not count.
        Assert.Equal(new Box(x, y, width, height), Assert.Single(zone!.rects[..zone.numRects]));
    }
}
