/*
 * Plays the PARADISE_BOSS level with two players through LevelGame and checks its boss against the
 * checkpoints of the song. A test enters the level with begin, jumps to a checkpoint with
 * rewindTo, then runs the game until a condition holds and looks at what is left. level, stamp and
 * checkpoints are read anew from the running game at each use, so they follow whatever level and
 * boss are there at that moment. begin has to come first, since the checkpoints are taken from the
 * loaded song.
 */
using Qvx.Tests.Levels;
using static Qvx.Game.ModelFlashAnimationEnum;
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Songs;

/// <summary>The stamp in its own song.</summary>
public sealed class NewGameLevelTests : IDisposable
{
    readonly LevelGame game = new(players: 2);

    public void Dispose() => game.Dispose();

    static ActorNormalLevelLogic level => LevelGame.Director;
    static BossNewGame? stamp => GameScene.instance.enemyManager.getFirst<BossNewGame>();
    static int[] checkpoints => [.. level.modelSong.metaSong!.getAllCheckPoint().Select(entry => (int)entry.getTimeline().time())];

    void begin(Action enter)
    {
        enter();
        // A null anywhere in the pattern only makes it false, so the wait goes on while the
        // director, its song or its music is still missing.
        game.RunUntil(() => LevelGame.Director is
        {
            modelSong: { metaSong: not null } song, logicEnemyCreator.enabled: true,
            music.sfxViewDynamic.isPlaying: true
        }
            && song == Level.PARADISE_BOSS, "the level starts");
    }

    /// <summary>Everybody falls, and the song is wound back.</summary>
    void rewindTo(int checkpoint)
    {
        // The checkpoint is set before the rewind starts, because it is the place to go back to.
        // The wait afterwards lets callers look at the new state at once.
        level.logicCheckPoint.lastCheckPoint = checkpoint;
        level.logicRewindMusic.rewindMusic();
        game.RunUntil(() => !level.logicRewindMusic.isRewinding(), "wound back", 900);
    }

    [Fact]
    public void After_each_checkpoint_it_stands_as_it_should()
    {
        begin(() => NormalLevelScene.enter(Level.PARADISE_BOSS));
        level.logicRewindMusic.infiniteRewind = true;
        (ModelFlashAnimation Look, int Floors)[] expected =
        [
            (BOSS_NEWGAME_PART1_TREE_IN_GROUND_ANIM, 0), (EMPTY, 1), (BOSS_NEWGAME_PART3_TRIANGLE_DIVIDED_ANIM, 0),
            (BOSS_NEWGAME_PART4_BEAT_INTRO_ANIM, 0), (BOSS_NEWGAME_PART4_JUMP_BOUNCE_OUT_PIPE_ANIM, 0),
        ];
        // Six checkpoints stand against five looks: the last one is never wound back to here, and
        // the practice test uses it as the end that the music must not reach.
        Assert.Equal(expected.Length + 1, checkpoints.Length);
        for (var i = 0; i < expected.Length; i++)
        {
            rewindTo(checkpoints[i]);
            game.RunUntil(() => stamp is { started: true } && level.music!.sfxViewDynamic.position > checkpoints[i] + 250, "it is there", 300);
            Assert.Equal(expected[i], (stamp!.view.modelAnim, stamp.bossTower.listTower.Count));
            Assert.All(GameScene.instance.heroManager.actorList, hero => Assert.True(CameraFlash.mainCamera.isInFieldOfVIew(hero, 0, 0)));
            game.Run(130);
            Assert.False(stamp!.logicThrowDebris.enabled, "it has done with spraying");
        }
    }

    [Fact]
    public void In_the_story_it_keeps_the_heroes_and_nothing_is_wound_back()
    {
        begin(() => NormalLevelScene.enter(Level.PARADISE_BOSS));
        rewindTo(checkpoints[4]);
        // Both are kept because level looks up the current director each time, and the map is on
        // the screen before the last assertion asks whether this level was completed.
        var (played, rewinding) = (level, level.logicRewindMusic);
        level.logicPlayers.setLivesMaxAndHeal(999);
        game.RunUntil(() => stamp?.logicBeatPart4.logicBossNewGamePipe.finale.heroSucks.Count == 2, "they are pulled in", 1200);
        game.Hit(1);
        // The tolerance of 30 lets a hit cost a little of the 999, but not the life.
        Assert.Equal(999, LevelGame.Hero(1).lifeComponent.hp, 30f);
        game.RunUntil(() => level.logicPlayers.isAllHeroDead(), "they are in", 400);
        // somebody's pad is pulled out
        level.logicPlayers.OnHeroDisconnect();
        // Sixty more steps give a rewind or a ghost the time to show up, if the disconnection were
        // to cause one.
        game.Run(60);
        Assert.False(rewinding.isRewinding());
        Assert.Empty(GameScene.instance.itemManager.appendAllInstanceOf<HeroGhost>([]));
        game.RunUntil(() => stamp!.view.modelAnim == BOSS_NEWGAME_CANON_TO_END_ANIM, "it is a cannon", 400);
        var clip = stamp!.clip;
        // With two players the second figure is seen, and the third and fourth are hidden.
        Assert.Equal(
            (true, false, false),
            (clip.getChildByName("hero2Mc")!.visible, clip.getChildByName("hero3Mc")!.visible, clip.getChildByName("hero4Mc")!.visible));
        game.RunUntil(LevelGame.IsShown<UI_Map>, "shot out of the land", 1200);
        Assert.True(played.metaLevelProgress.isCompleted());
    }

    [Fact]
    public void Whoever_begins_anew_while_it_pulls_is_free_and_can_fall_again()
    {
        begin(() => NormalLevelScene.enter(Level.PARADISE_BOSS));
        rewindTo(checkpoints[4]);
        level.logicPlayers.setLivesMaxAndHeal(999);
        game.RunUntil(() => stamp?.logicBeatPart4.logicBossNewGamePipe.finale.heroSucks.Count == 2, "they are pulled in", 1200);
        level.logicRewindMusic.rewindMusicToRestart();
        game.RunUntil(() => !level.logicRewindMusic.isRewinding(), "back at the beginning", 900);
        game.Run(300);
        Assert.Equal(2, level.logicPlayers.getNumNotDestroyed());
        game.Kill(1);
        game.Kill(2);
        // A rewind starts once both have fallen, which shows that being pulled in earlier has not
        // left them counted as dead.
        Assert.True(level.logicRewindMusic.isRewinding());
    }

    [Fact]
    public void Elsewhere_the_song_ends_as_every_song_does()
    {
        begin(() => MainGame.instance.StartPractice([Level.PARADISE_BOSS], ModelGameDifficultyEnum.NORMAL));
        rewindTo(checkpoints[4]);
        level.logicPlayers.setLivesMaxAndHeal(999);
        game.RunUntil(() => level.logicEndLevel.isGameOver, "the last checkpoint", 2400);
        Assert.Equal(2, level.logicPlayers.getNumNotDestroyed());
        Assert.True(level.music!.sfxViewDynamic.position < checkpoints[5]);
    }
}
