/*
 * Checks where walls hurt, which danger zones mark them beforehand, and how messages drive their
 * texture and movement. Plain walls come from the helper wall and strike at 5000; below reaches
 * into their clips by name, and zone reads the boxes drawn at that moment. The round walls are
 * created from entries of their own and followed until they have left. Several tests send a
 * message and count the steps after it, so the order of messages and steps is part of what they
 * check.
 */
namespace Qvx.Tests.Hazards;

public class WallTests : HazardStage
{
    /// <summary>
    /// Follows the names down from the root clip; without any names it gives the root itself.
    /// </summary>
    static MovieClip below(Actor actor, params string[] path)
    {
        MovieClip clip = actor.renderComponent!.animView.anim!;
        foreach (var name in path) clip = (MovieClip)clip.getChildByName(name)!;
        return clip;
    }

    static MetaSpawn wall(string side) => entry(ModelSpawnEnum.WALL, 5000, (ModelParamEnum.SIDE_CHOICE, side));

    /// <summary>
    /// Single demands exactly one DangerZone in the scene. The array of boxes may be longer than
    /// what is in use, so it is cut at numRects.
    /// </summary>
    static Box[] zone() =>
        scene.fxManager.actorList.OfType<DangerZone>().Single().renderComponent!.animView.anim!.firstChild is DangerZoneEffect effect
            ? effect.rects[..effect.numRects] : [];

    // the area is 400 by 150, its middle 300 ahead of the edge and 20 aside
    [Theory]
    [InlineData("right", -547, 0, -549, 0)]
    [InlineData("right", -340, 102, -340, 104)]
    [InlineData("left", 533, -100, 533, -104)]
    [InlineData("down", -100, -253, -100, -267)]
    [InlineData("up", 100, 253, 104, 253)]
    public void A_wall_hurts_where_its_art_says(string side, float hitX, float hitY, float missedX, float missedY)
    {
        var slab = create<Wall>(at(wall(side), 640, 360));
        var area = below(slab, "beamMc", "wallMc", "collMc");
        (below(slab, "beamMc").x, below(slab, "beamMc", "wallMc").x, area.x, area.y) = (100, 50, 150, 20);
        (area.scaleX, area.scaleY) = (8, 3);
        TestHero hit = hero(hitX, hitY), missed = hero(missedX, missedY);
        step(3600);
        Assert.Equal((true, false), (hit.isHit(), missed.isHit()));
    }

    [Fact]
    public void The_place_of_a_wall_is_marked_until_it_strikes()
    {
        var slab = create<Wall>(at(wall("up"), 740, 360));
        // A wall that goes up starts at the lower edge of the screen, 720, and reaches 1500 from
        // there; it is 82 wide to either side of its middle at 740.
        Assert.Equal([new Box(740 - 82, 720 - 1500, 164, 1500)], zone());
        step(5000);
        step(5600);
        Assert.Empty(zone());
        // The first wall has to go, so that the next boxes belong to the second one alone.
        slab.destroy();

        create<Wall>(at(wall("right"), 0, 360));
        Assert.Equal([new Box(0, 360 - 82, 1500, 164)], zone());
        MetaGameProgress.instance.metaOptions.difficulty = MetaOptions.DIFFICULTY_EXPERT;
        DangerZone.refreshDangerZone();
        Assert.Empty(zone());
    }

    [Fact]
    public void Messages_run_the_texture_of_a_wall_both_ways()
    {
        var zipper = at(wall("up"), 0, 0);
        zipper.metaParams.getMetaParamStr("visual").setValue("ENEMY_WALL_ZIPPER");
        var slab = create<Wall>(zipper);
        int frameAfter(string message, int steps)
        {
            slab.receiveMessage(message);
            // The time stands still at 3500, so the frame depends on the number of steps alone.
            // Each call goes on from the frame where the last one stopped: 1 and 5 steps make 6, 2
            // steps back make 4.
            for (var i = 0; i < steps; i++) step(3500);
            return below(slab, "beamMc", "wallMc").currentFrame;
        }
        Assert.Equal(1, frameAfter("", 3));
        Assert.Equal(6, frameAfter("playZipperAnim", 5));
        Assert.Equal(4, frameAfter("reverseZipperAnim", 2));
        Assert.Equal(4, frameAfter("stopZipperAnim", 2));
        step(5000);
        Assert.Equal(3, below(slab, "beamMc", "wallMc").currentFrame);
    }

    [Theory]
    [InlineData("left", "right", true, 0, -1)]
    [InlineData("left", "left", false, 0, 1)]
    [InlineData("down", "right", false, 1, 0)]
    [InlineData("right", "left", true, 0, 1)]
    public void A_round_wall_rises_hurts_and_slides_away(string side, string direction, bool invert, float gravX, float gravY)
    {
        var round = create<WallRoundGoesTowardsPlayer>(at(entry(ModelSpawnEnum.WALL_WITH_ROUND_TOP, 5000,
            (ModelParamEnum.SIDE_CHOICE, side), (ModelParamEnum.DIRECTION_SELECT, direction)), 640, 360));
        Assert.Equal((invert, invert ? -1 : 1), (round.invert, below(round, "animMc").scaleY));
        var angle = round.modelSide.getAngle();
        // The angle is the way the wall rises: one hero stands 900 back along it, inside the wall,
        // and the other 20 ahead of the middle, where it does not reach.
        TestHero behind = hero(-MyMath.myCos(angle) * 900, -MyMath.mySin(angle) * 900), before = hero(MyMath.myCos(angle) * 20, MyMath.mySin(angle) * 20);
        step(5280);
        Assert.False(behind.isHit());
        step(5300);
        Assert.Equal((true, false), (behind.isHit(), before.isHit()));
        Assert.False(round.physicComponent!.isMoving());
        for (var i = 0; i < 50; i++) step(5500 + i * 16);
        Assert.True(round.destroyed);
        // Rounding leaves just the direction in which the wall is pulled away.
        Assert.Equal((gravX, gravY), (MathF.Round(round.physicComponent.gravX), MathF.Round(round.physicComponent.gravY)));
    }

    [Fact]
    public void A_round_wall_waits_for_its_messages()
    {
        var round = create<WallRoundGoesTowardsPlayerOnMsg>(at(entry(ModelSpawnEnum.WALL_WITH_ROUND_TOP_ON_MSG, 5000,
            (ModelParamEnum.SIZE, "0"), (ModelParamEnum.DIRECTION_MOVE, "90")), 640, 360));
        step(5000);
        round.receiveMessage("moves");
        step(5010);
        // The word "moves" is not a command it knows, so the wall stays at 0; "move_1" then takes
        // it 3.1 down in a single step.
        Assert.Equal((1, 0), (round.scale, round.py));
        round.receiveMessage("move_1");
        step(5020);
        Assert.Equal(3.1f, round.py);
        round.receiveMessage("getOut");
        for (var i = 0; i < 185; i++) step(5030);
        Assert.True(round.destroyed);
    }
}
