/*
 * Covers the beams: when their art moves, where and how long they hurt, and how groups, sliding
 * beams and beams of fixed length derive from the same settings. A test describes a spawn with
 * entry, gives it a screen position with at, and lets create or createSpawn turn it into an actor.
 * After that step moves the song to a time in milliseconds, and the heroes report what hit them.
 * Screen positions become world positions around the centre, so (640, 360) is (0, 0).
 */
namespace Qvx.Tests.Hazards;

public class BeamTests : HazardStage
{
    [Fact]
    public void The_art_follows_the_music()
    {
        // The clip runs at 60 frames a second from 2000 ms before the strike: 9000 gives 1 + 60 =
        // 61. It is at 120 on the strike, so 249 ms later it shows 120 + 14 = 134. Then it waits
        // on 135 until the outro starts at 150, 350 ms after the strike; another 100 ms add 6
        // frames.
        var beam = create<Beam>(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 10_000));
        (float Time, int Frame)[] moments = [(7000, 1), (8000, 1), (9000, 61), (10_000, 120), (10_249, 134), (10_300, 135), (10_350, 150), (10_450, 156)];
        foreach (var (time, frame) in moments)
        {
            step(time);
            Assert.Equal((time, frame), (time, beam.renderComponent!.animView.getCurrentFrame()));
        }
        step(12_000);
        Assert.True(beam.destroyed);
    }

    [Fact]
    public void A_beam_hurts_along_its_line_from_the_strike_to_the_outro()
    {
        var beam = at(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5000, (ModelParamEnum.ROTATION_OFFSET, "90")), 640, 100);
        create<Beam>(beam);
        // The beam starts at (0, -260) and points down. A hero 10 beside the line is hit and one
        // 21 beside it is not; behind the start, 14 is still hit and 25 is not.
        TestHero on = hero(10, 300), beside = hero(21, 300), behind = hero(0, -285), end = hero(0, -274);
        step(4999);
        Assert.False(on.isHit());
        step(5000);
        Assert.Equal((true, false, false, true), (on.isHit(), beside.isHit(), behind.isHit(), end.isHit()));
        step(5349);
        Assert.True(on.isHit());
        step(5350);
        // Asking isHit also clears earlier hits, so this sees only what the step to 5350 did.
        Assert.False(on.isHit());
    }

    [Theory]
    [InlineData("ENEMY_BEAM", "50", 6.25f, 0, false)]
    [InlineData("ENEMY_BEAM_2", "100", 12.5f, 0, true)]
    [InlineData("ENEMY_BEAM_ZIPPER", "-100", 59.55f, 4.275f, true)]
    [InlineData("ENEMY_BEAM_ZIPPER_SMALL", "100", 7.025f, 0, true)]
    [InlineData("NO_SUCH_LOOK", "100", 12.5f, 0, false)]
    public void The_look_sets_the_line_that_hurts(string look, string size, float radius, float shift, bool isAhead)
    {
        // The position is the centre of the world, so py holds nothing but the shift of the look.
        // The radius grows with the size in percent: 12.5 at 100 becomes 6.25 at 50. A negative
        // size still gives a positive radius, and an unknown look gets the values of ENEMY_BEAM.
        var looks = at(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5000, (ModelParamEnum.SIZE, size)), 640, 360);
        looks.metaParams.getMetaParamStr("visual").setValue(look);
        var beam = (Beam)looks.createSpawn()!;
        Assert.Equal((radius, 0, shift, isAhead), (beam.radius, beam.px, beam.py, beam.mustOffsetCol));
    }

    [Fact]
    public void A_beam_flashes_white_unless_the_player_needs_calm()
    {
        Assert.Equal([1, 1, 1], whiteAfterStrike(2, 5, 7));
        Assert.Equal([0], whiteAfterStrike(9));
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode = true;
        Assert.Equal([0, 0], whiteAfterStrike(2, 5));
    }

    /// <summary>
    /// Returns 1 or 0 for each asked step after the strike, depending on whether the clip is tinted
    /// white. The song moves 1 ms per step. The steps must be in rising order, because the last one
    /// ends the loop.
    /// </summary>
    float[] whiteAfterStrike(params int[] steps)
    {
        var beam = create<Beam>(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5000));
        var clip = beam.renderComponent!.animView.anim!.getChildByName("beamMc")!;
        var white = new List<float>();
        for (var i = 1; i <= steps[^1]; i++)
        {
            step(5000 + i);
            if (steps.Contains(i)) white.Add(clip.transform.colorTransform.color.R == 1 ? 1 : 0);
        }
        beam.destroy();
        return [.. white];
    }

    [Fact]
    public void Messages_run_the_texture_of_a_beam()
    {
        var beam = create<Beam>(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5000));
        var texture = (MovieClip)((MovieClip)beam.renderComponent!.animView.anim!.getChildByName("beamMc")!).getChildByName("beamMc")!;
        beam.logicListen.receiveMessage("stopZipperAnim");
        // A message with a suffix must not start the texture; only the exact name does.
        beam.logicListen.receiveMessage("playZipperAnim_1");
        Assert.False(texture.isPlaying);
        beam.logicListen.receiveMessage("playZipperAnim");
        Assert.True(texture.isPlaying);
    }

    [Fact]
    public void An_edge_beam_keeps_to_its_edge_and_draws_its_place_from_the_room()
    {
        var right = create<BeamOnCamEdge>(edgeBeam("right"));
        // The beam starts 100 outside the left edge of the view, at -640 - 100. When the camera
        // moves by 100, the beam comes along to -640.
        Assert.Equal((-740, 0f), (right.px, right.angle));
        Assert.InRange(right.py, -320, 320);
        CameraFlash.mainCamera.px = 100;
        step(3500);
        step(3500);
        Assert.Equal(-640, right.px);

        var any = edgeBeam("any");
        // The place depends on the seed of the room, not on the shared random numbers: a draw in
        // between changes nothing, a new seed does.
        any.idInSong = 17;
        (float, float, ModelSide) place() => (BeamOnCamEdge)any.createSpawn()! is var beam ? (beam.px, beam.py, beam.modelSide) : default;
        var first = place();
        MathFlash.random();
        Assert.Equal(first, place());
        MyMath.roomSeed += 5000;
        Assert.NotEqual(first, place());
    }

    static MetaSpawn edgeBeam(string side)
    {
        var beam = entry(ModelSpawnEnum.BEAM_ON_CAMEDGE, 5000, (ModelParamEnum.SIDE_CHOICE, side));
        // Without a given position the beam has to choose its own place.
        beam.metaParams.getPosition()!.xUsed = beam.metaParams.getPosition()!.yUsed = false;
        return beam;
    }

    /// <summary>
    /// The angle between beams is a whole number: 360 / 7 is 51.4 and becomes 51. A star of 0 beams
    /// makes none and is still destroyed, so no division may fail there.
    /// </summary>
    [Theory]
    [InlineData("10", 10, 36)]
    [InlineData("7", 7, 51)]
    [InlineData("0", 0, 0)]
    public void A_star_stands_where_its_group_started(string spikes, int count, int degrees)
    {
        var group = (BeamGroup)entry(
            ModelSpawnEnum.BEAM_GROUP, 5000, (ModelParamEnum.NUM_SPIKES, spikes), (ModelParamEnum.ROTATION_OFFSET, "15")).createSpawn()!;
        // Moved after it was spawned but before it starts, so the beams must take the position
        // from the start.
        group.setPos(30, 40);
        scene.startNewChildren();
        var beams = scene.enemyManager.appendAllInstanceOf<Beam>([]);
        Assert.Equal((true, count), (group.destroyed, beams.Count));
        for (var i = 0; i < count; i++)
            Assert.Equal((30, 40, 15f + degrees * i, 5000f), (beams[i].px, beams[i].py, beams[i].angle, beams[i].metaSpawn.getTimeline().time()));
    }

    [Fact]
    public void A_sliding_beam_shrinks_until_it_is_gone()
    {
        var slow = at(entry(ModelSpawnEnum.BEAM_MOVING, 5000, (ModelParamEnum.SPEED, "5"), (ModelParamEnum.REDUCE_SIZE, "2"),
            (ModelParamEnum.REDUCE_SPEED_EASE, "150")), 640, 360);
        var beam = create<BeamMoving>(slow);
        step(3900);
        Assert.Equal((-90, 5, 1f), (beam.angle, beam.px, beam.scale));
        var steps = 0;
        for (; !beam.destroyed && steps < 100; steps++) step(4000 + steps);
        // The beam loses 2 percent of its full size per step, which takes 50 steps, or 51 if
        // rounding leaves a trace. It keeps moving 5 per step meanwhile. The bound of 100 keeps a
        // beam that never ends from hanging the test.
        Assert.InRange(steps, 50, 51);
        Assert.Equal(5 + 5 * steps, beam.px, 0.01f);
    }

    [Theory]
    [InlineData("ENEMY_BEAM_2", 0, 300, 300 / 1345.75f)]
    [InlineData("ENEMY_BEAM", -12.5f, 287.5f, 300 / 2624.75f)]
    [InlineData("ENEMY_BEAM_BLESS_ZIP_M", 0, 241.75f, 1)]
    public void A_beam_of_a_given_length_hurts_no_further(string look, float start, float end, float ratio)
    {
        var given = at(entry(ModelSpawnEnum.BEAM_BORDERLESS, 5000, (ModelParamEnum.HEIGHT, "300")), 640, 360);
        given.metaParams.getMetaParamStr("visual").setValue(look);
        var beam = create<BeamBorderless>(given);
        // The heroes stand 7 and 9 outside each end: the first distance still touches a hero's
        // body, the second does not. The last look ends at 241.75 with a ratio of 1, short of the
        // 300 asked for.
        TestHero before = hero(start - 9, 0), first = hero(start - 7, 0), last = hero(end + 7, 0), after = hero(end + 9, 0);
        step(4999);
        Assert.False(first.isHit());
        step(5000);
        Assert.Equal((false, true, true, false), (before.isHit(), first.isHit(), last.isHit(), after.isHit()));
        Assert.Equal(ratio, beam.lengthRatio);
        Assert.Equal(start, beam.renderComponent!.animView.anim!.getChildByName("beamMc")!.x);
    }
}
