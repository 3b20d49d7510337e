/*
 * Plays the last two fights with the press in a game without a window, and checks where the music
 * goes and who is left alive. xUnit builds the class anew for each test, so host, game and
 * scripted pad are not shared between them. The tests step the game until a condition holds, often
 * a place in the song in milliseconds, and then read the level, the boss and the heroes, which are
 * looked up afresh at each use. The last test plays no fight and compares places in the rendered
 * song itself.
 */
using Qvx.Assets;

namespace Qvx.Tests.Levels;

/// <summary>The songs of the last two fights with the press.</summary>
public sealed class LastFightTests : IDisposable
{
    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly SteadyGame game;

    public LastFightTests()
    {
        game = new SteadyGame(host, new("Test", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false }).startUp();
        Input.ConnectScriptedPad();
        host.RunSteps(1);
    }

    public void Dispose()
    {
        game.Dispose();
        host.Dispose();
    }

    static ActorNormalLevelLogic level => ActorNormalLevelLogic.getNormalLevelLogic()!;
    static BossFinal2? boss => GameScene.instance?.enemyManager.getFirst<BossFinal2>();
    static float position => level.music!.sfxViewDynamic.position;

    /// <summary>
    /// The condition is asked before a step is run, so one that already holds costs no step, and
    /// the game stands still at the moment it came true. The limit turns a game that is stuck into
    /// a failure that says what was awaited.
    /// </summary>
    void until(Func<bool> isReached, string what, int most = 2400)
    {
        for (var i = 0; i < most; i++)
        {
            if (isReached()) return;
            host.RunSteps(1);
        }
        Assert.Fail($"Not within {most} steps: {what}");
    }

    void start(ModelStoryCheckpoint song, ModelTypeOfGame type)
    {
        NormalLevelScene.enter(song);
        MetaGameProgress.instance.modelTypeOfGame = type;
        until(() => ActorNormalLevelLogic.getNormalLevelLogic()?.music?.sfxViewDynamic.isPlaying == true, "the song plays");
    }

    /// <summary>
    /// This reaches the heroes that are in the list at the moment of the call. One that is made
    /// later has its own life again, so it is called once more after a rewind.
    /// </summary>
    void protect()
    {
        foreach (var actor in GameScene.instance.heroManager.actorList) ((Hero)actor).lifeComponent.hp = ((Hero)actor).lifeComponent.maxHp = 9999;
    }

    /// <summary>Whoever falls in any form of the press meets the same form again.</summary>
    [Fact]
    public void Everybody_may_fall_in_each_phase_of_the_second_fight()
    {
        start(ModelStoryCheckpointEnum.TOWER_BOSS_2, ModelTypeOfGameEnum.STORY);
        level.logicRewindMusic.infiniteRewind = true;
        // Checkpoints at a, b and c become 0, a and b: the beginning is tried too, and the last
        // one is left out.
        var checkpoints = level.modelSong.metaSong!.allCheckPoints.Select(entry => entry.getTimeline().time()).SkipLast(1).Prepend(0);
        foreach (var checkpoint in checkpoints)
        {
            // With a checkpoint at 30,000 the song is put to 21,000, looked at past 39,000, wound
            // back to below 33,000 and looked at again past 39,000. For the one at 0, Math.Max
            // keeps the place from being negative.
            level.logicEnemyCreator!.putMusicTo(Math.Max(0, checkpoint - 9000));
            protect();
            until(() => position > checkpoint + 9000, "some of it is played");
            var look = pose();
            level.logicRewindMusic.rewindMusic();
            until(() => level.logicRewindMusic.isRewinding(), "it goes back");
            until(() => !level.logicRewindMusic.isRewinding() && position < checkpoint + 3000, "it goes on");
            protect();
            until(() => position > checkpoint + 9000, "the same place");
            Assert.Equal(look, pose());
        }

        // in the light its teeth are there, too
        static string pose() =>
            $"{boss!.renderComponent!.animView.modelAnim.id} at {boss.py > -150}, teeth {boss.logicBackground.fxForeground != null}";
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_press_eats_everybody_in_the_story_and_nowhere_else(bool isStory)
    {
        start(ModelStoryCheckpointEnum.TOWER_BOSS_2, isStory ? ModelTypeOfGameEnum.STORY : ModelTypeOfGameEnum.PLAYLIST);
        protect();
        level.logicEnemyCreator!.putMusicTo(119_500);
        until(() => position > 157_500, "the last bite");
        // In the story nobody is left in spite of 9999 life, while in a playlist the one hero
        // outlives the same moment and goes on to win.
        Assert.Equal(isStory ? 0 : 1, GameScene.instance.heroManager.getNumNotDestroyed());
        if (!isStory)
        {
            until(() => level.logicEndLevel.isGameOver, "the song is won");
            return;
        }
        until(() => UIBase.manager.hasInstanceOf<UI_GameOver_FakeTillItsOver>(), "it seems to be over", 900);
        Assert.True(MetaGameProgress.instance.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.TOWER_BOSS_2).isCompleted());
    }

    [Fact]
    public void Whoever_begins_the_last_song_anew_gets_full_power_again()
    {
        TillItsOverScene.startLevel();
        until(() => ActorNormalLevelLogic.getNormalLevelLogic()?.music?.sfxViewDynamic.isPlaying == true, "the song plays");
        until(() => position > 63_000, "the fight", 4500);
        level.logicRewindMusic.rewindMusicToRestart();
        // The old place is beyond 63,000, so this window cannot be met before the song has really
        // gone back, even if the rewind has not begun when it is first asked.
        until(() => !level.logicRewindMusic.isRewinding() && position is > 3000 and < 10_000, "it begins again");
        Assert.Equal(0, GameScene.instance.heroManager.getNumNotDestroyed());
        Assert.Single(GameScene.instance.enemyManager.actorList.OfType<FxBossFinal3Intro>());
        until(() => position > 63_000, "the fight", 4500);
        var hero = Assert.IsType<Hero>(Assert.Single(GameScene.instance.heroManager.actorList));
        Assert.Single(hero.components.OfType<LogicFullPowerWeapon>());
    }

    /// <summary>It waits as long as it must, and not a moment longer.</summary>
    [Fact]
    public void The_last_song_goes_round_until_its_players_are_done()
    {
        TillItsOverScene.startLevel();
        until(() => ActorNormalLevelLogic.getNormalLevelLogic()?.music?.sfxViewDynamic.isPlaying == true, "the song plays");
        until(() => position > 58_000, "friends come", 4000);
        Assert.Equal(0, GameScene.instance.heroManager.getNumNotDestroyed());
        until(() => boss != null, "the press lands");
        Assert.Equal(1, GameScene.instance.heroManager.getNumNotDestroyed());
        // whoever stands where it is not hits nothing
        foreach (var actor in GameScene.instance.heroManager.actorList) actor.removeComponent(actor.getComponent<LogicFullPowerWeapon>());

        // The calls follow the order of the song, and each leaves it past the end of its own loop.
        // The first two are left by a message to the boss, the third by taking its life.
        goesRound(114_357, LogicFinalBoss2LoopMusic.LOOP_1, () => boss!.receiveMessage("killRest"));
        goesRound(128_915, LogicFinalBoss2LoopMusic.LOOP_2, () => boss!.receiveMessage("killRest"));
        goesRound(163_213, LogicFinalBoss2LoopMusic.LOOP_3, () => boss!.logicCollision!.life.damage(9999));
        until(() => boss!.phase == 4, "it goes to pieces");
        until(() => MetaGameProgress.instance.metaStoryProgress.hasCompletedStoryMode, "the story is told");

        void goesRound(float end, Point loop, Action finish)
        {
            // With an end of 114,357 it waits for 114,057 and then, within 60 steps, for a place
            // below 113,357, which a song that plays forwards cannot reach. It must then be at
            // most 60 ms past loop.x. The second turn shows that it leaps again as long as nobody
            // has finished it, and passing the end afterwards shows that it has stopped.
            for (var turn = 0; turn < 2; turn++)
            {
                until(() => position > end - 300, "the end of the loop", 4500);
                until(() => position < end - 1000, "back to its beginning", 60);
                Assert.InRange(position, loop.x, loop.x + 60);
            }
            finish();
            until(() => position > end + 100, "and on", 3000);
        }
    }

    /// <summary>Where the song leaps back, the last moments before are those that lead into what follows.</summary>
    [Fact]
    public void Nobody_hears_where_it_leaps_back()
    {
        var clip = SongRenderer.RenderNow(ScoreBook.Score("TILL_ITS_OVER"));
        foreach (var loop in new[] { LogicFinalBoss2LoopMusic.LOOP_1, LogicFinalBoss2LoopMusic.LOOP_2, LogicFinalBoss2LoopMusic.LOOP_3 })
        {
            var from = LogicFinalBoss2LoopMusic.beginningOf(loop);
            double before = difference(from, loop.y, -60), after = difference(from, loop.y, 0);
            // At -8 dB the difference has about 16 percent of the energy of the music. Equal sound
            // gives minus infinity and passes; silence at the first place gives infinity or NaN,
            // and both fail the comparison.
            Assert.True(before < -8 && after < -8, $"{loop.x}: {before:0.0} dB, {after:0.0} dB");
        }

        // how loud the difference of both places is, against the music
        double difference(float one, float two, float ms)
        {
            // At 48,000 samples a second the 60 ms are 2,880 samples, and a place at 1,000 ms with
            // ms at -60 begins at sample 45,120.
            int a = (int)((one + ms) * clip.Rate / 1000), b = (int)((two + ms) * clip.Rate / 1000), length = 60 * clip.Rate / 1000;
            double apart = 0, loud = 0;
            for (var i = 0; i < length; i++)
            {
                var d = clip.Left[a + i] - clip.Left[b + i];
                apart += d * d;
                loud += clip.Left[a + i] * clip.Left[a + i];
            }
            return 10 * Math.Log10(apart / loud);
        }
    }
}
