/*
 * Plays whole levels and compares what stands in them after a rewind with what should be there.
 * The method enter starts a song and waits for its music; a test then sets lastCheckPoint, calls
 * rewindMusic, waits until the rewind is over and looks at the actors once the music has passed a
 * chosen moment. The checkpoint is set before the rewind starts, in that order throughout. The
 * properties level and position read the running director at each access, so they are usable only
 * once a director with music is there.
 */
using Qvx.Tests.Levels;
using static Qvx.Game.ModelFlashAnimationEnum;
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Songs;

/// <summary>A rewind takes bosses away. Their songs bring them back.</summary>
public sealed class BossCheckpointTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so a game is not shared between
    /// cases.
    /// </summary>
    readonly LevelGame game = new();

    public void Dispose() => game.Dispose();

    static ActorNormalLevelLogic level => LevelGame.Director;

    /// <summary>
    /// The pattern simply fails while the director, its song or its music is still null; level is
    /// read only after it matches. Endless rewinds and 999 lives are set last, because they belong
    /// to the director that the wait has found.
    /// </summary>
    void enter(ModelStoryCheckpoint song)
    {
        NormalLevelScene.enter(song);
        game.RunUntil(() => LevelGame.Director is { modelSong.metaSong: not null, logicEnemyCreator.enabled: true, music.sfxViewDynamic.isPlaying: true }
            && level.modelSong == song, "the level starts");
        level.logicRewindMusic.infiniteRewind = true;
        level.logicPlayers.setLivesMaxAndHeal(999);
    }

    /// <summary>
    /// Expects one boss of type T after each checkpoint but the last, hence the count plus one.
    /// Seconds counts from the checkpoint: 1.5 waits until the music is 1500 ms past it.
    /// </summary>
    void check<T>(ModelStoryCheckpoint song, params (float Seconds, ModelFlashAnimation Look)[] expected) where T : Spawn
    {
        enter(song);
        int[] checkpoints = [.. level.modelSong.metaSong!.getAllCheckPoint().Select(entry => (int)entry.getTimeline().time())];
        Assert.Equal(expected.Length + 1, checkpoints.Length);
        for (var i = 0; i < expected.Length; i++)
        {
            level.logicCheckPoint.lastCheckPoint = checkpoints[i];
            level.logicRewindMusic.rewindMusic();
            game.RunUntil(() => !level.logicRewindMusic.isRewinding(), "wound back", 900);
            game.RunUntil(() => level.music!.sfxViewDynamic.position > checkpoints[i] + expected[i].Seconds * 1000, "it had time to come", 600);
            // Destroyed actors in the list count as well, so a leftover beside the new boss fails
            // here.
            var boss = Assert.Single(GameScene.instance.enemyManager.actorList.OfType<T>());
            Assert.Equal((false, expected[i].Look), (boss.destroyed, boss.renderComponent!.animView.modelAnim));
        }
    }

    [Fact]
    public void The_bag_is_back_after_each_checkpoint() => check<BossCloseToMe>(
        Level.INDUSTRY_PART3_2, (1.5f, BOSS_CLOSETOME_INTRO_ANIM), (2.5f, BOSS_CLOSETOME_TIRED_ANIM), (3, BOSS_CLOSETOME_TIRED_ANIM));

    [Fact]
    public void The_ladle_is_back_after_each_checkpoint() => check<BossVolcan>(
        Level.VOLCAN_PART2_2, (3.5f, FX_BOSS_VOLCAN_IDLE_ANIM), (3.5f, FX_BOSS_VOLCAN_IDLE_ANIM));

    /// <summary>The sea outlasts a rewind, and may have been drunk or spat back higher when everybody fell.</summary>
    [Fact]
    public void The_sea_of_the_ladle_is_as_high_as_the_first_time()
    {
        // Distances from the top of the view down to the water, so the camera's own height does
        // not matter.
        const float still = 630, near = 2;
        enter(Level.VOLCAN_PART2_2);
        game.RunUntil(() => FxSubstepWaterSpawn.getWater() != null, "it has risen", 900);
        int[] checkpoints = [.. level.modelSong.metaSong!.getAllCheckPoint().SkipLast(1).Select(entry => (int)entry.getTimeline().time())];
        foreach (var checkpoint in checkpoints)
            foreach (var later in new[] { 13_000, 22_000 })
            {
                // Playing on from two seconds before the checkpoint to 13 or 22 seconds after it
                // gives the sea time to change before the rewind.
                level.logicEnemyCreator!.putMusicTo(checkpoint - 2000);
                level.logicPlayers.setLivesMaxAndHeal(999);
                game.RunUntil(() => position > checkpoint + later, "it has moved", 2000);
                level.logicCheckPoint.lastCheckPoint = checkpoint;
                level.logicRewindMusic.rewindMusic();
                game.RunUntil(() => !level.logicRewindMusic.isRewinding(), "wound back", 900);
                game.RunUntil(() => position > checkpoint + 2500, "it had time to come", 900);
                Assert.InRange(FxSubstepWaterSpawn.getWater()!.fxWater!.py - CameraFlash.mainCamera.boundsFOV.y, still - near, still + near);
            }
    }

    /// <summary>Everybody may fall in each phase: the boss does what it did the first time.</summary>
    [Theory]
    [InlineData("TUTO_BOSS", "boss1", 3)]
    [InlineData("VOLCAN_ENTRY_BARRACUDA", "boss2", 2)]
    [InlineData("TOWER_BOSS_1", "climber", 3)]
    public void Whoever_falls_meets_the_same_boss_again(string song, string name, int count)
    {
        const float before = 2000, after = 6000;
        enter((ModelStoryCheckpoint)typeof(Level).GetField(song)!.GetValue(null)!);
        var checkpoints = level.modelSong.metaSong!.getAllCheckPoint().ConvertAll(entry => entry.getTimeline().time());
        Assert.Equal(count + 1, checkpoints.Count);
        foreach (var checkpoint in checkpoints.SkipLast(1))
        {
            // The first pass runs through the checkpoint from two seconds before it; what is seen
            // six seconds after it is the measure for the pass after the rewind.
            level.logicEnemyCreator!.putMusicTo((int)(checkpoint - before));
            var first = later(checkpoint);
            level.logicCheckPoint.lastCheckPoint = (int)checkpoint;
            level.logicRewindMusic.rewindMusic();
            game.RunUntil(() => !level.logicRewindMusic.isRewinding(), "wound back", 900);
            // Without this, a rewind that went nowhere would let the next wait end at once and
            // compare the boss with itself.
            Assert.True(position < checkpoint);
            Assert.Equal(first, later(checkpoint));
        }

        (Type, ModelFlashAnimation) later(float checkpoint)
        {
            level.logicPlayers.setLivesMaxAndHeal(999);
            game.RunUntil(() => position > checkpoint + after, "it had time to come", 900);
            // Exactly one living spawn must carry the name; its class may differ between
            // checkpoints, so it is part of the result.
            var boss = Assert.Single(GameScene.instance.enemyManager.actorList.OfType<Spawn>(), spawn => !spawn.destroyed && spawn.logicListen.name == name);
            return (boss.GetType(), boss.renderComponent!.animView.modelAnim);
        }
    }

    /// <summary>What warns for long has begun before the moment in which the song goes on.</summary>
    [Theory]
    [InlineData("CAVERN_1", 2, typeof(BlackHole))]
    [InlineData("INDUSTRY_PART4_2", 1, typeof(CavernSpikesSlow))]
    public void What_struck_behind_a_checkpoint_comes_again(string song, int index, Type body)
    {
        // The first fall comes 25 seconds after the checkpoint, the second half a second before
        // it; soon is also the time after the checkpoint at which the body must be there.
        const float longAfter = 25_000, soon = 500;
        enter((ModelStoryCheckpoint)typeof(Level).GetField(song)!.GetValue(null)!);
        var checkpoint = level.modelSong.metaSong!.getAllCheckPoint()[index].getTimeline().time();
        // late, and so early that what outlasts a rewind is there still: it must not come twice
        foreach (var fallen in new[] { longAfter, -soon })
        {
            level.logicEnemyCreator!.putMusicTo((int)(checkpoint - 12_000));
            fallAt(checkpoint + fallen, checkpoint);
            game.RunUntil(() => position > checkpoint + soon, "it strikes", 900);
            Assert.Single(GameScene.instance.enemyManager.actorList, actor => !actor.destroyed && actor.GetType() == body);
        }
    }

    /// <summary>Whoever reaches the checkpoint early may fall while the sea is high.</summary>
    [Fact]
    public void The_sea_sinks_at_its_checkpoint_after_a_rewind_too()
    {
        const float low = 655, near = 30;
        enter(Level.VOLCAN_PART1_1);
        var checkpoint = level.modelSong.metaSong!.getAllCheckPoint()[2].getTimeline().time();
        level.logicEnemyCreator!.putMusicTo((int)(checkpoint - 12_000));
        fallAt(checkpoint - 4500, checkpoint);
        game.RunUntil(() => position > checkpoint + 500, "it has sunk", 900);
        Assert.InRange(FxSubstepWaterSpawn.getWater()!.fxWater!.py - CameraFlash.mainCamera.boundsFOV.y, low - near, low + near);
    }

    /// <summary>Friends who come later have not seen how long the others had played.</summary>
    [Fact]
    public void Rooms_stand_as_the_song_has_turned_them_however_often_everybody_fell()
    {
        enter(Level.INDUSTRY_PART1_2);
        game.RunUntil(() => rooms.Length > 0, "the rooms are there", 300);
        var checkpoint = level.modelSong.metaSong!.getAllCheckPoint()[1].getTimeline().time();
        fallAt(position + 500, checkpoint);
        var first = rooms;
        // Were no room turned, the comparison at the end would hold for zeros alone.
        Assert.Contains(first, turn => turn != 0);
        fallAt(checkpoint + 20_000, checkpoint);
        Assert.Equal(first, rooms);
    }

    /// <summary>
    /// Builds a new array at each read, so an earlier result stays as it was; it is empty while
    /// there is no stage.
    /// </summary>
    static float[] rooms =>
        [.. GameScene.instance.enemyManager.getFirst<FxDavezezStage>()?.logicDavezezAllRoom.list.Select(room => room.visualChildHexagon!.rotation) ?? []];

    /// <summary>
    /// Lives are refilled at every poll so that nobody runs out of them before the given time. If
    /// the music is already past that time, the rewind starts at once.
    /// </summary>
    void fallAt(float time, float checkpoint)
    {
        game.RunUntil(() =>
        {
            level.logicPlayers.setLivesMaxAndHeal(999);
            return position >= time;
        }, "time to fall", 4000);
        level.logicCheckPoint.lastCheckPoint = (int)checkpoint;
        level.logicRewindMusic.rewindMusic();
        game.RunUntil(() => !level.logicRewindMusic.isRewinding(), "wound back", 900);
    }

    static float position => level.music!.sfxViewDynamic.position;
}
