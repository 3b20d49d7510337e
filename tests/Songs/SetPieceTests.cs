/*
 * Tests the spawns that single songs use, each on a bare stage and without its song. piece makes
 * one whose strike is at 2000, after setting its warning, outro and parameters; the test then
 * shows frames over a stretch of time, sometimes sends a word, and checks position, hits or the
 * actors left behind. Times are in milliseconds, so a warning of 1000 lets a piece begin at 1000.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

/// <summary>Things that belong to one song.</summary>
public class SetPieceTests : DrawnStage
{
    const float STEP = 1000 / 60f;

    static CameraFlash camera => CameraFlash.mainCamera;

    /// <summary>
    /// The timeline and the parameters are filled in before create, so the spawn already finds them
    /// when it is made. The values are given as text, numbers too.
    /// </summary>
    T piece<T>(ModelSpawn type, float warning, float outro, params (string Key, string Value)[] values) where T : Spawn
    {
        var meta = at(entry(type, 2000), 640, 360);
        meta.getTimeline().setWarning(warning);
        meta.getTimeline().setOutro(outro);
        foreach (var (key, value) in values) meta.metaParams.getMetaParamStr(key).setValue(value);
        return create<T>(meta);
    }

    /// <summary>
    /// Changes the shared MetaGameProgress instance, which outlives the test; that is why the tests
    /// that call this set NORMAL again at their end.
    /// </summary>
    static void on(string difficulty) =>
        MetaGameProgress.instance.modelGameDifficulty = (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(difficulty)!.GetValue(null)!;

    [Theory]
    [InlineData("VedoRoruvevSaw", 255, 10)]
    [InlineData("QOL_Imp", 0, -32)]
    [InlineData("Telvo_Crown", 0, 22)]
    [InlineData("specterGhostDance", 0, 0)]
    [InlineData("QOL_Potion", 0, 30)]
    [InlineData("Zub_BlockDestroy", 0, 0)]
    public void It_hurts_from_its_strike_on_where_it_is_drawn(string type, float x, float y)
    {
        var thing = piece<Spawn>(ModelSpawnEnum.getFromId(type), 1000, 3000);
        var victim = hero(0, 0);
        for (var time = 1000f; time < 2200; time += STEP)
        {
            // The victim is put back on the piece before each frame, so a moving piece cannot slip
            // away from it.
            victim.setPos(thing.px + x, thing.py + y);
            show(time);
            // The last 10 before the strike are left open, as a frame may fall on either side of
            // it.
            if (time < 1990) Assert.False(victim.isHit(), $"hurts at {time}");
        }
        Assert.True(victim.isHit());
    }

    [Theory]
    [InlineData("left", -640, 590)]
    [InlineData("right", 640, -690)]
    [InlineData("up", -360, 310)]
    public void A_mill_flies_from_edge_to_edge_and_opens_a_hole(string side, float landing, float start)
    {
        var mill = piece<TryThisGrenade>(ModelSpawnEnum.TRY_THIS_GRENADE, 1000, 0, ("modelSide", side));
        // The mill moves along one axis only, which its side decides: x for left and right, y for
        // up.
        float along() => mill.modelSide.isHorizontal() ? mill.px : mill.py;
        Assert.Equal(start, along());
        showAll(1000, 1500);
        // slowly at first
        Assert.InRange(MathF.Abs(along() - start), 5, 200);
        var hole = Assert.Single(scene.enemyManager.actorList.OfType<BlackHole>());
        showAll(1500, 2020);
        Assert.True(mill.destroyed);
        // With 3.0 this is a tolerance of three pixels; a whole number 3 would mean decimal
        // places.
        Assert.Equal(landing, mill.modelSide.isHorizontal() ? hole.px : hole.py, 3.0);
        var victim = hero(hole.px, hole.py);
        show(2040);
        show(2056);
        Assert.True(victim.isHit());
        showAll(2060, 4600);
        Assert.Equal(0, count<BlackHole>() + count<BombShockwavePart>() + count<BombShockwaveGroup>());
    }

    [Fact]
    public void A_mill_is_gone_with_its_marks_when_the_song_was_wound_back()
    {
        var mill = piece<TryThisGrenade>(ModelSpawnEnum.TRY_THIS_GRENADE, 1000, 0);
        showAll(1000, 1300);
        // The time falls from 1300 to 400, before the mill's beginning at 1000, and one such frame
        // has to clear away both the mill and the hole.
        show(400);
        Assert.Equal((true, 0), (mill.destroyed, count<BlackHole>()));
    }

    /// <summary>
    /// The third value has three meanings: true breaks the flask with waves, false without them,
    /// and null is for a word that it does not know, after which it stays whole and sends nothing.
    /// </summary>
    [Theory]
    [InlineData("explode", true)]
    [InlineData("explodeNoShockwave", false)]
    [InlineData("explode_now", null)]
    public void A_flask_breaks_when_it_is_told_to(string words, bool? sendsWaves)
    {
        var flask = piece<QOL_Potion>(ModelSpawnEnum.QOL_POTION, 1000, 3000);
        showAll(1000, 2100);
        flask.receiveMessage(words);
        Assert.Equal(sendsWaves != null, flask.destroyed);
        showAll(2100, 2500);
        Assert.Equal(sendsWaves == true, count<BombShockwavePart>() > 0);
    }

    [Theory]
    [InlineData("NORMAL", 6)]
    [InlineData("HARD", 8)]
    [InlineData("EXPERT", 6)]
    public void Flasks_boil_faster_on_hard_alone(string difficulty, int bubbles)
    {
        on(difficulty);
        piece<QOL_Potion>(ModelSpawnEnum.QOL_POTION, 1000, 3000);
        showAll(1000, 3000);
        // Bubbles are effects without a type of their own, so they are counted by the animation
        // they play; an actor without a render component counts as none.
        int seen() => scene.fxManager.actorList.Count(actor => actor.renderComponent?.isPlayingAnim(ModelFlashAnimationEnum.FX_QOL_BUBBLE) == true);
        Assert.InRange(seen(), bubbles - 1, bubbles + 1);
        on("NORMAL");
    }

    [Fact]
    public void A_trumpet_blows_once()
    {
        var trumpet = piece<Telvo_Trumpet>(ModelSpawnEnum.TELVO_TRUMPET, 1000, 5000, ("modelSide", "left"), ("spikes", "5"));
        showAll(1000, 2100);
        trumpet.receiveMessage("shoot");
        showAll(2100, 2500);
        // This second order comes while the first is still on its way, with no spike out yet. The
        // count of exactly five at 3000 shows that it has not started another round, and the order
        // at 3000 adds none either.
        trumpet.receiveMessage("shoot");
        Assert.Equal(0, count<RoundSpikes>());
        showAll(2500, 3000);
        Assert.Equal(5, count<RoundSpikes>());
        trumpet.receiveMessage("shoot");
        Assert.All(scene.enemyManager.actorList.OfType<RoundSpikes>(), clipping => Assert.InRange(clipping.px, camera.boundsFOV.left, 0));
        showAll(3000, 4500);
        // The spikes outlive the trumpet that blew them.
        Assert.Equal((true, 5), (trumpet.destroyed, count<RoundSpikes>()));
    }

    [Theory]
    [InlineData("NORMAL", 8)]
    [InlineData("HARD", 12)]
    public void A_slab_bursts_into_spades_that_speed_up(string difficulty, int spades)
    {
        on(difficulty);
        piece<Zub_BlockDestroy>(ModelSpawnEnum.ZUB_BLOCK_DESTROY, 1000, 1650);
        showAll(1000, 2600);
        // Nothing may fly before 2600, so the burst has to lie within the 120 that follow.
        Assert.Equal(0, count<RoundSpikes>());
        showAll(2600, 2720);
        var pieces = scene.enemyManager.actorList.OfType<RoundSpikes>().ToArray();
        Assert.Equal(spades, pieces.Length);
        Assert.All(pieces, spade => Assert.InRange(spade.physicComponent!.getVelocitySpeed(), 3, 8));
        on("NORMAL");
    }

    [Fact]
    public void A_spade_lunges_and_flies_on()
    {
        var spade = piece<Zub_Arrow>(ModelSpawnEnum.ZUB_ARROW, 1000, 0, ("rotOffset", "0"), ("speed", "10"), ("size", "0"));
        showAll(1000, 1990);
        // Made at 640, the spade stands at px 0, as positions count from the middle of the
        // picture. Until its strike it stays there at a tenth of its size.
        Assert.Equal((0, 0.1f), (spade.px, spade.scale));
        showAll(1990, 2040);
        Assert.InRange(spade.px, 1, 60);
        showAll(2040, 2500);
        // what it flew, and ten steps more
        Assert.InRange(spade.px, 370, 420);
    }

    [Fact]
    public void A_belt_goes_on_unseen()
    {
        var belt = piece<VedoRoruvevBelt>(ModelSpawnEnum.COOL_FRIEND_BELT, 0, 5000);
        // One pixel beyond the left border is enough: the next frame moves the belt on by exactly
        // one PART, so the gap closes where nobody sees it.
        belt.px = camera.boundsFOV.left - 1;
        show(2000);
        Assert.Equal(camera.boundsFOV.left - 1 + VedoRoruvevBelt.PART, belt.px);
        belt.receiveMessage("fadeOut");
        showAll(2000, 2800);
        Assert.True(belt.destroyed);
    }

    [Theory]
    [InlineData("rotateSpeed", 8, false)]
    [InlineData("rotateSpeed_12", 12, true)]
    [InlineData("goDown", 25, false)]
    public void A_sickle_knows_its_words(string words, float turns, bool goesRound)
    {
        var sickle = piece<PlenuScythe>(ModelSpawnEnum.PLENU_SCYTHE, 0, 1000);
        sickle.receiveMessage(words);
        // Without a number the speed is 8. Only the word with a number also gives effectRotate an
        // actor.
        Assert.Equal((turns, goesRound), (sickle.logicRotate.rotateSpeed, sickle.effectRotate.actor != null));
        sickle.receiveMessage("stopToDestroy");
        showAll(2000, 3800);
        Assert.True(sickle.destroyed);
    }

    [Theory]
    [InlineData(180, 280, 140)]
    [InlineData(180, 100, 50)]
    public void Nectar_grows_up_to_a_size(float from, float most, float radius)
    {
        var hole = piece<BlackHoleDavezez>(ModelSpawnEnum.DAVEZEZ_BLACK_HOLE, 1000, 3000, ("size", $"{from}"), ("sizeMax", $"{most}"));
        var beside = hero(hole.px + radius + 30, hole.py);
        showAll(1000, 4000);
        // The radius is half of sizeMax, 140 for 280, and a sizeMax below the first size holds as
        // well, so 100 gives 50. The drawing has a radius of 180 at full scale, hence the factor.
        // A hero 30 beyond the edge is not touched.
        Assert.Equal((radius, false), (MathF.Round(hole.renderComponent!.animView.scaleX * 180), beside.isHit()));
    }

    [Fact]
    public void A_ball_without_shots_or_speed_only_weaves()
    {
        var ball = piece<CODSoloBall2>(ModelSpawnEnum.COD_SOLO_BALL, 0, 5000, ("AmmoPerSec", "0"), ("speed", "0"));
        showAll(2000, 2500);
        // Dividing by a rate or speed of zero would give infinity or NaN, which would show in the
        // position.
        Assert.Equal((true, 0), (float.IsFinite(ball.px), count<CODSoloTrail>()));
        ball.receiveMessage("pulse");
        Assert.Equal(10, count<CODSoloTrail>());
    }

    [Fact]
    public void Stings_shake_the_picture_and_let_go_of_it()
    {
        piece<DavezezTriangleLine>(ModelSpawnEnum.DAVEZEZ_TRIANGLE_LINE, 1000, 1000);
        showAll(1000, 2800);
        // The shaking sits on the camera, which all share, and not on the stings, so it has to be
        // taken off when they end at 3000.
        Assert.NotNull(camera.actorForTransform.getComponent<EffectShakeConstant>());
        showAll(2800, 3050);
        Assert.Null(camera.actorForTransform.getComponent<EffectShakeConstant>());
        Assert.Equal(0, count<DavezezTriangleLine>());
    }
}
