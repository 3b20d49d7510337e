/*
 * Runs the tutorial step by step without a window and checks how scenes, triangles, music and
 * rewinds hang together. The constructor starts the story mode and waits for the first triangle,
 * so a test begins with a hero who can play. From there it goes on by touching triangles with
 * collect() or jumps with DEBUG_SKIPTO, sets the music to the moment it needs, and fells heroes
 * with wipeOut(). Times are counted in steps, 60 to a second, while the position of the music is
 * in milliseconds.
 */
namespace Qvx.Tests.Levels;

/// <summary>The tutorial waits until its players have understood, and a lost scene leads back into itself.</summary>
public sealed class TutorialTests : IDisposable
{
    const int HALF = LogicMusicTutorial.LOOP / 2;

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly SteadyGame game;

    public TutorialTests()
    {
        game = new SteadyGame(host, new("Test", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false }).startUp();
        Input.ConnectScriptedPad();
        TutorialLevelScene.startStoryMode();
        // Level, triangle logic and triangle may each still be missing while the scene starts,
        // hence the question marks.
        runUntil(() => ActorTutorialLevelLogic.getInstance()?.logicTriangleCollect?.triangle1Collect != null, "the first triangle");
    }

    public void Dispose()
    {
        // The game was built on the host and goes before it.
        game.Dispose();
        host.Dispose();
    }

    /// <summary>
    /// Plugs in a pad, runs a step with it, and only then gives it to the next free player by its
    /// id.
    /// </summary>
    void join()
    {
        var pad = Input.ConnectScriptedPad();
        host.RunSteps(1);
        PlayerManager.instance.assignControllerToNextPlayer(pad.Id);
    }

    static ActorTutorialLevelLogic level => ActorTutorialLevelLogic.getInstance()!;
    static float position => level.music!.sfxViewDynamic.position;
    static Hero hero(int player = 1) => Hero.getHeroFromModelPlayer(ModelPlayerEnum.getFromPlayerId(player))!;
    static int triangles => GameScene.instance.itemManager.actorList.Count(actor => actor is TriangleToCollect { destroyed: false });

    /// <summary>
    /// Gives back how many steps went by before the condition held, 0 if it held at once, so tests
    /// also use it as a stopwatch. The condition is asked before each step and not again after the
    /// last. Assert.Fail throws; the return behind it is there for the compiler.
    /// </summary>
    int runUntil(Func<bool> isReached, string what, int most = 1500)
    {
        for (var steps = 0; steps < most; steps++)
        {
            if (isReached()) return steps;
            host.RunSteps(1);
        }
        Assert.Fail($"Not within {most} steps: {what}");
        return most;
    }

    /// <summary>
    /// The triangle alone is not enough: while the hero's circle is disabled, setting him upon it
    /// would touch nothing.
    /// </summary>
    void waitForTriangle() => runUntil(() => triangles == 1 && hero().circleColComponentItem.enabled, "a triangle");

    void collect()
    {
        // Taken before the wait, as a grown scene index is the sign that the triangle was touched.
        // The hero is set upon it anew before each step, so it cannot move away from him.
        var before = level.getSceneIndex();
        waitForTriangle();
        runUntil(() =>
        {
            if (level.logicTriangleCollect!.triangle1Collect is { destroyed: false } triangle) hero().setPos(triangle.px, triangle.py);
            return level.getSceneIndex() > before;
        }, "it is touched");
    }

    /// <summary>
    /// Invincibility has to end first, or the hit would not count; with 1 hp left a single hit is
    /// enough. It is dealt where this player stands, with a small radius of 4.
    /// </summary>
    static void wipeOut(int player = 1)
    {
        hero(player).heroCooldown.stopInvincibleTimer();
        hero(player).lifeComponent.hp = 1;
        CollisionCircleComponent.attackTargets(new Actor(), Hero.allCollisionEnemy, hero(player).px, hero(player).py, 4, 0, 0);
    }

    [Fact]
    public void The_first_triangle_brings_the_music_and_every_next_one_comes_on_the_beat()
    {
        Assert.Equal(0, position);
        collect();
        // About 120 steps, two seconds, lie between the touch and the music.
        Assert.InRange(runUntil(() => position > 0, "the music"), 119, 122);
        // The music begins at 768 and not at 0; the 40 leave room for the step or two that have
        // already moved it on.
        Assert.InRange(position, 768, 768 + 40);
        // shortly before the middle of the loop it waits for the end
        waitForTriangle();
        // 400 ms before the middle. The end of the loop is 400 + HALF ms away, and times 60 / 1000
        // makes steps of it. A change at the middle would come after only 24 steps and fail below.
        level.music!.sfxViewDynamic.position = 768 + HALF - 400;
        collect();
        Assert.InRange(runUntil(() => position >= 7726, "the second scene"), (400 + HALF) * 60 / 1000 - 5, (400 + HALF) * 60 / 1000 + 5);
        Assert.InRange(position, 7726, 7726 + 40);
    }

    [Fact]
    public void The_hint_shows_what_is_in_the_hand_also_half_a_pad()
    {
        var pad = Input.ConnectScriptedPad();
        host.RunSteps(1);
        PlayerManager.instance.getFirstPlayer().setController(pad.Id);
        // Still the old picture, as no step has run since the pad was given to the player.
        Assert.Equal(1, level.hint!.renderComponent!.animView.getCurrentFrame());
        foreach (var (isOneHand, frame) in new[] { (false, 2), (true, 3) })
        {
            MetaGameProgress.instance.metaOptions.metaOptionsSettings.oneHandMode = isOneHand;
            // Guide goes down in the first round and up in the second, so each round brings a
            // change on the pad.
            Input.Send(pad, PadButton.Guide, !isOneHand);
            host.RunSteps(2);
            Assert.Equal(frame, level.hint.renderComponent.animView.getCurrentFrame());
        }
    }

    [Fact]
    public void Whoever_waits_long_can_touch_the_triangle_wherever_it_is_drawn()
    {
        // 40 seconds. The hero is then set 50 units above the triangle's own point, and must touch
        // it there within five steps.
        host.RunSteps(2400);
        var triangle = level.logicTriangleCollect!.triangle1Collect!;
        hero().setPos(triangle.px, triangle.py - 50);
        runUntil(() => triangle.destroyed, "it is touched", 5);
    }

    /// <summary>
    /// Range takes a count, hence the + 1: the last scene is included.
    /// </summary>
    public static TheoryData<int> scenes => [.. Enumerable.Range(0, LogicMusicTutorial.LAST_SCENE + 1)];

    [Theory, MemberData(nameof(scenes))]
    public void Whoever_loses_a_scene_is_back_in_it(int scene)
    {
        level.DEBUG_SKIPTO(scene);
        level.onSceneTransitionFinished();
        host.RunSteps(200);
        // Only scene 5 pushes the hero to the left and has birds, three of them. The same pair is
        // asked again after the rewind, which must set up both anew.
        Assert.Equal((scene == 5, scene == 5 ? 3 : 0), (hero().heroPushedBack.forcePushLeft, level.logicBirds!.birds.Count));
        wipeOut();
        host.RunSteps(2);
        Assert.True(level.logicRewindMusic.isRewinding());
        runUntil(() => !level.logicRewindMusic.isRewinding(), "the rewind ends");
        // The rewind may end up to 1010 ms before the loop of the scene, but not behind its start.
        Assert.InRange(position, LogicMusicTutorial.getLoopStart(scene) - 1010, LogicMusicTutorial.getLoopStart(scene));
        Assert.Equal((scene, scene < LogicMusicTutorial.LAST_SCENE ? 1 : 0), (level.getSceneIndex(), triangles));
        Assert.Equal((scene == 5, scene == 5 ? 3 : 0), (hero().heroPushedBack.forcePushLeft, level.logicBirds!.birds.Count));
        // its attacks come again, and the music stays in it
        runUntil(() => GameScene.instance.enemyManager.actorList.Exists(actor => actor is Spawn { destroyed: false }), "an attack", 600);
        // Ten seconds later the position must still lie in the loop. The 20 ms allow for one step,
        // of nearly 17 ms, beyond its end. The last scene has no loop and is left out.
        host.RunSteps(600);
        if (scene < LogicMusicTutorial.LAST_SCENE)
            Assert.InRange(position, LogicMusicTutorial.getLoopStart(scene) - 1010, LogicMusicTutorial.getLoopStart(scene) + LogicMusicTutorial.LOOP + 20);
    }

    [Theory, MemberData(nameof(scenes))]
    public void Whoever_has_fallen_is_back_when_the_stretch_begins_anew_also_beside_a_friend_who_does_nothing(int scene)
    {
        while (PlayerManager.instance.getNumActivePlayers() < 2) join();
        level.DEBUG_SKIPTO(scene);
        level.onSceneTransitionFinished();
        // The friend must outlive the hit: with both down a rewind would begin, and the last
        // assertion rules that out.
        hero(2).circleColComponentEnemy.enabled = false;
        // Half a loop before the stretch begins anew. The last scene has no loop, so a fixed place
        // is taken there, one second before its checkpoint at 126,000.
        level.music!.sfxViewDynamic.position = scene < LogicMusicTutorial.LAST_SCENE ? LogicMusicTutorial.getLoopStart(scene) + HALF : 125_000;
        wipeOut();
        host.RunSteps(30);
        Assert.Null(hero());
        runUntil(() => hero() != null, "the stretch begins anew", 240);
        Assert.False(level.logicRewindMusic.isRewinding());
    }

    [Fact]
    public void When_all_are_down_nobody_is_back_before_the_rewind()
    {
        level.DEBUG_SKIPTO(3);
        level.onSceneTransitionFinished();
        host.RunSteps(2);
        // 60 ms, less than four steps, before the moment at which the fallen come back. The rewind
        // has to win: the hero must be missing in each step of it.
        level.music!.sfxViewDynamic.position = LogicMusicTutorial.getLoopStart(4) - 60;
        wipeOut();
        host.RunSteps(1);
        while (level.logicRewindMusic.isRewinding())
        {
            Assert.Null(hero());
            host.RunSteps(1);
        }
        Assert.NotNull(hero());
    }

    [Fact]
    public void A_wipe_while_a_triangle_is_on_its_way_brings_one_and_not_two()
    {
        collect();
        runUntil(() => position > 0, "the music");
        level.onSceneTransitionFinished();
        host.RunSteps(5);
        // The next triangle is due but not there yet, and the wipe falls into this gap. The 120
        // steps after the rewind give a second one time to show itself.
        Assert.Equal(0, triangles);
        wipeOut();
        runUntil(() => level.logicRewindMusic.isRewinding(), "the rewind");
        runUntil(() => !level.logicRewindMusic.isRewinding(), "the rewind ends");
        host.RunSteps(120);
        Assert.Equal(1, triangles);
    }

    [Fact]
    public void The_end_of_the_song_is_never_lost_by_more_than_a_loop()
    {
        level.DEBUG_SKIPTO(LogicMusicTutorial.LAST_SCENE);
        Assert.Null(level.logicMusicTutorial!.logicLoopMusic);
        // Pairs of a position and the checkpoint expected there. 132,900 still belongs to 126,000;
        // 60 ms later, 132,932 has been passed and counts.
        foreach (var (at, checkpoint) in new[] { (125_000, 111_568), (126_010, 126_000), (132_900, 126_000), (132_960, 132_932) })
        {
            level.music!.sfxViewDynamic.position = at;
            host.RunSteps(1);
            Assert.Equal(checkpoint, level.logicCheckPoint.lastCheckPoint);
        }
    }

    /// <summary>
    /// A scene of -1 means no jump, only the original places. The rows are heights measured from
    /// the camera, one for each player in order, so their number also tells how many must join:
    /// -150, -50, 50, 150 needs four.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, -100, 0, 100)]
    [InlineData(0, -150, -50, 50, 150)]
    public void Friends_stand_in_a_column(int scene, params int[] rows)
    {
        while (PlayerManager.instance.getNumActivePlayers() < rows.Length) join();
        level.logicPlayers.createHeroesAccordingToPlayers(false, false, false);
        if (scene >= 0) level.DEBUG_SKIPTO(scene);
        else level.logicPlayers.placeAllHeroToOriginalPosition();
        Assert.Equal(rows.Select(row => CameraFlash.mainCamera.py + row), Enumerable.Range(1, rows.Length).Select(player => hero(player).py));
    }

    /// <summary>A loop that begins within a beat would stumble each time it goes round.</summary>
    [Fact]
    public void Every_loop_lasts_four_bars_and_begins_just_before_one()
    {
        var score = Qvx.Assets.ScoreBook.Score("CORRUPTED");
        for (var scene = 0; scene <= LogicMusicTutorial.LAST_SCENE; scene++)
        {
            var start = LogicMusicTutorial.getLoopStart(scene);
            // The loop may begin less than 80 ms before the first bar of a section, but not after
            // it, and the section must be long enough for four bars.
            Assert.Contains(score.Sections, section => score.MsAt(section.FirstBar, 0) - start is >= 0 and < 80 && section.Bars >= 4);
        }
        // The length of the first four bars, in milliseconds, with 8 of them as tolerance.
        Assert.Equal(LogicMusicTutorial.LOOP, score.MsAt(4, 0) - score.MsAt(0, 0), 8.0);
    }
}
