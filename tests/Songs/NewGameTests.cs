/*
 * Tests the stamp boss on a bare stage, without a level or music: the constructor makes one
 * BossNewGame, tell sends it the words that a song would send, and steps lets time pass in frames
 * of a sixtieth of a second. Some effects are checked right after the word, others only after a
 * counted number of steps. steps returns the moment it has reached, and a test that goes on has to
 * pass that on, so that time never runs backwards. xUnit makes a new instance for each case, so
 * each one begins with a fresh stamp.
 */
using Qvx.Tests.Hazards;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Songs;

public class NewGameTests : DrawnStage
{
    const float FLOOR = BossNewGameTower.FLOOR_HEIGHT;

    readonly BossNewGame stamp;

    public NewGameTests() => stamp = boss();

    BossNewGame boss() => create<BossNewGame>(entry(ModelSpawnEnum.BOSS_NEWGAME, 100));

    void tell(params string[] words)
    {
        foreach (var word in words) stamp.receiveMessage(word);
    }

    /// <summary>
    /// The name has to be that of a static field of ModelGameDifficultyEnum; any other gives a null
    /// field and throws. The value is set on the shared MetaGameProgress instance, not on the
    /// stage, so it must be set before the word whose effect depends on it.
    /// </summary>
    static void difficulty(string name) =>
        MetaGameProgress.instance.modelGameDifficulty = (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(name)!.GetValue(null)!;

    /// <summary>So many steps of its own, from a moment on.</summary>
    float steps(float from, int count)
    {
        // The time is raised before it is shown, so the first frame is one step after from, and
        // the returned value is the last frame shown.
        for (var i = 0; i < count; i++) show(from += 1000 / 60f);
        return from;
    }

    [Fact]
    public void the_newest_takes_the_place_of_the_others_and_of_what_they_built()
    {
        tell("towerStart", "goUp");
        // The tower is built by the first stamp, so the count of zero parts below shows that its
        // floors went with it.
        var second = boss();
        Assert.Equal(second, Assert.Single(scene.enemyManager.actorList.OfType<BossNewGame>(), actor => !actor.destroyed));
        Assert.Equal(0, count<BossNewGameTowerPart>());
        Assert.Single(CameraFlash.mainCamera.components.OfType<LogicGotoEaseInOut>());
    }

    [Theory]
    [InlineData("", 120)]
    [InlineData("part4BeatIntro", 46)]
    public void it_hurts_as_soon_as_one_sees_all_of_it(string word, int comesFor)
    {
        if (word != "") tell(word);
        var target = hero(stamp.px, stamp.py + 20);
        // Stops two steps short, then goes two beyond: for 120 there is no hit after 118 steps and
        // there is one after 122, so the first hit may be no more than two steps off.
        var time = steps(100, comesFor - 2);
        Assert.False(target.isHit());
        steps(time, 4);
        Assert.True(target.isHit());
    }

    [Fact]
    public void it_stands_on_a_tower_of_itself()
    {
        tell("towerStart", "goUp", "goUp");
        var foot = stamp.bossTower.startPos.y;
        // towerStart lays the first floor and each goUp adds one. Upwards is the smaller y, so
        // three floors lie at foot, foot - FLOOR and foot - 2 * FLOOR, with the stamp one floor
        // above the last.
        Assert.Equal([foot, foot - FLOOR, foot - 2 * FLOOR], stamp.bossTower.listTower.Select(floor => floor.py));
        Assert.Equal(foot - 3 * FLOOR, stamp.py);
        // A second towerStart begins again with a single floor instead of building on the three
        // that stand.
        tell("towerStart");
        Assert.Equal(1, count<BossNewGameTowerPart>());
    }

    [Fact]
    public void whoever_plays_keeps_the_place_on_the_screen_when_the_view_jumps()
    {
        var camera = CameraFlash.mainCamera;
        tell("towerStart", "goUpInstant", "goUpInstant");
        steps(100, 90);
        // The view must have climbed by more than a floor first, or the jump back to 0 would prove
        // nothing.
        Assert.True(camera.py < -FLOOR);
        var target = hero(camera.px + 200, camera.py + 100);
        tell("explodeInTriangles");
        // The hero is moved along with the camera, so its offset of 200 and 100 is the same before
        // and after.
        Assert.Equal((200, 100, 0), (target.px - camera.px, target.py - camera.py, camera.py));
    }

    [Fact]
    public void it_digs_as_deep_as_it_is_told()
    {
        // The number after the underscore sets the depth at 20 for each unit, so 3 gives 60 and 0
        // brings it back up.
        tell("punchGroundLoop_3");
        Assert.Equal(60, stamp.py - stamp.startPos.y);
        // A word without a number, or with something else in its place, leaves the depth as it
        // was.
        tell("punchGroundLoop", "punchGroundLoop_deep");
        Assert.Equal(60, stamp.py - stamp.startPos.y);
        tell("punchGroundLoop_0");
        Assert.Equal(0, stamp.py - stamp.startPos.y);
    }

    [Fact]
    public void what_the_last_punch_throws_up_hurts_nobody()
    {
        tell("lastPunch");
        Assert.Equal(45, count<Square>());
        // The array holds on to the same 45 pieces for all the frames, while a query would be run
        // again on a list that may have changed.
        var debris = scene.enemyManager.actorList.OfType<Square>().ToArray();
        for (var (i, time) = (0, 200f); i < 30; i++)
        {
            time = steps(time, 1);
            foreach (var piece in debris.Where(piece => piece.py > stamp.py + 400 || MathF.Abs(piece.px) > 300))
                Assert.False(hero(piece.px, piece.py) is var target && steps(time, 0) > 0 && target.isHit());
        }
    }

    [Theory]
    [InlineData("NORMAL", 10, 650)]
    [InlineData("HARD", 15, 325)]
    [InlineData("EXPERT", 20, 260)]
    public void each_floor_comes_with_rays(string name, int rays, float warning)
    {
        difficulty(name);
        tell("towerStart", "goUpQuick");
        scene.startNewChildren();
        var beams = scene.enemyManager.actorList.OfType<Beam>().ToArray();
        Assert.Equal(rays, beams.Length);
        // The warning gets shorter as the rays get more: HARD has half of the 650 and EXPERT two
        // fifths, 260.
        Assert.All(beams, beam => Assert.Equal(warning, beam.metaSpawn.getTimeline().warningAsNumber(), 1f));
        Assert.All(beams, beam => Assert.Equal((stamp.px, stamp.py), (beam.px, beam.py)));
    }

    [Fact]
    public void two_triangles_spray_first_and_the_third_later_and_only_down()
    {
        tell("explodeInTriangles");
        var group = stamp.logicTriangleShootGroup!;
        (bool, bool, bool) at(int frame)
        {
            // Sets the frame by hand and updates only the group, so each border can be tested to
            // the exact frame.
            stamp.view.gotoAndPlay(frame);
            group.update();
            return (group.logicTriangle1.enabled, group.logicTriangle2.enabled, group.logicTriangle3.enabled);
        }
        // Tuples are evaluated from left to right, so each pair plays the frame before the border
        // and then the one on it. Triangles 2 and 3 spray up to frame 219, and triangle 1 from 425
        // to 525.
        Assert.Equal(((false, true, true), (false, false, false)), (at(219), at(220)));
        Assert.Equal(((false, false, false), (true, false, false)), (at(424), at(425)));
        Assert.Equal(((true, false, false), (false, false, false)), (at(525), at(526)));
        Assert.True(group.logicTriangle1.isShootingDownOnly);
        tell("part4BeatIntro");
        steps(200, 2);
        Assert.True(group.destroyed);
    }

    [Fact]
    public void what_falls_into_its_mouth_is_gone_and_the_rest_jumps_off()
    {
        tell("drinkTriangle");
        steps(100, 90);
        var mouth = stamp.logicTriangleShootGroup!.logicTriangle1.squareBumpOnMouthY;
        // What has been swallowed is destroyed and drops out here. Whatever still lies more than
        // 12 below the line of the mouth must have been thrown aside.
        var below = scene.enemyManager.actorList.OfType<Square>().Where(square => !square.destroyed && square.py > mouth + 12).ToArray();
        Assert.All(below, square => Assert.True(MathF.Abs(square.physicComponent!.vx) > 3, "it has bounced"));
        // Assert.All also passes on an empty array, so this count makes sure that there are
        // squares at all, and that they do not pile up.
        Assert.InRange(count<Square>(), 10, 120);
    }

    [Theory]
    [InlineData("NORMAL", 5)]
    [InlineData("HARD", 10)]
    [InlineData("EXPERT", 15)]
    public void the_ceiling_rains_and_all_of_it_falls_through(string name, int balls)
    {
        difficulty(name);
        tell("treeInGroundAnim", "part4Idle");
        Assert.Equal(balls, count<RoundSpikes>());
        steps(100, 240);
        Assert.Equal(0, count<RoundSpikes>());
    }

    [Fact]
    public void it_leans_to_one_side_and_then_to_the_other()
    {
        tell("part4Beat");
        var lean = stamp.clip.rotation;
        tell("part4Beat");
        Assert.InRange(MathF.Abs(lean), 20, 40);
        // The product is negative only if the two angles have opposite signs.
        Assert.True(lean * stamp.clip.rotation < 0);
    }

    [Fact]
    public void a_ripple_breaks_what_the_shots_have_left_but_not_what_a_pool_has_made_of_it()
    {
        var pipe = stamp.logicBeatPart4.logicBossNewGamePipe;
        tell("treeInGroundAnim", "part4AnimPipe");
        var time = steps(100, 40);
        tell("part4PipeShoot");
        time = steps(time, 16);
        // Copies the targets into a list of their own, because allSpikes is empty by the time they
        // are checked.
        var standing = pipe.allSpikes.ConvertAll(spike => spike.target!);
        Assert.Equal(3, standing.Count);

        // one is gone, and comes back as somebody else's
        var other = standing[0];
        other.destroy();
        // Destroyed spikes are used again: throwFrom hands out the very same object. The pipe's
        // list was made while it was still a shot of the pipe, so the ripple must notice that it
        // now belongs to somebody else and leave it alone.
        Assert.Same(other, RoundSpikes.throwFrom(other.px, other.py, 20));
        tell("part4PipeDestroy");
        steps(time, 60);
        Assert.Empty(pipe.allSpikes);
        Assert.All(standing.Skip(1), spike => Assert.True(spike.destroyed));
        Assert.False(other.destroyed);
    }

    [Fact]
    public void a_shot_that_is_gone_leaves_nothing_more()
    {
        var pipe = stamp.logicBeatPart4.logicBossNewGamePipe;
        tell("treeInGroundAnim", "part4AnimPipe", "part4PipeShoot");
        var time = steps(100, 12);
        Assert.Equal(2, pipe.allSpikes.Count);
        // Asking for the pipe again while a shot is under way ends that shot: the two spikes go,
        // and the ones that would have followed never come.
        tell("part4AnimPipe");
        steps(time, 30);
        Assert.Equal(0, count<RoundSpikes>());
    }

    [Fact]
    public void its_spikes_come_off_when_it_has_rolled_around()
    {
        tell("treeInGroundAnim", "part4Bounce");
        // After 208 steps it is already rolling but still has its spikes; the eight come loose
        // within the next 75.
        var time = steps(100, 108 + 100);
        Assert.Equal(BOSS_NEWGAME_PART4_ROLLONWALL_ANIM, stamp.view.modelAnim);
        Assert.Equal(0, count<RoundSpikes>());
        steps(time, 75);
        Assert.Equal(8, count<RoundSpikes>());
    }

    [Fact]
    public void every_word_is_harmless_at_any_time()
    {
        string[] words =
        [
            "punchGroundIn", "punchGroundLoop_1", "punchGroundOut", "lastPunch", "treeInGroundAnim", "beamFromTree", "SwingEars",
                "towerStart", "goUp", "goUpQuick",
            "goUpInstant", "endTower", "fadeInWhite", "explodeInTriangles", "takeTriangle", "drinkTriangle", "transform1", "transform2",
                "part4BeatIntro", "part4Beat",
            "part4BeatToIdle", "part4Idle", "part4Muncher", "part4Jumper", "part4Bounce", "part4BounceOutToPipe", "part4AnimPipe",
                "part4PipeShoot", "part4AnimPipeOut",
            "part4PipeMove", "part4PipeStopMove", "part4PipeAnimCircleIn", "part4PipeAnimCircle", "stopFxCircleRotate", "part4PipeDestroy", "suckInAllEnemies",
            "addSuckSpeed", "playEndMushroom",
        ];
        var time = 100f;
        for (var i = 0; i < words.Length; i++)
        {
            // Steps of 7 through 38 words say each of them once in a mixed order, beginning with
            // punchGroundIn, towerStart, takeTriangle. This holds only while the number of words
            // is no multiple of 7; otherwise some would be repeated and others left out.
            tell(words[i * 7 % words.Length]);
            time = steps(time, 9);
            Assert.False(stamp.destroyed);
        }
    }
}
