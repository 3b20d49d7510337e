/*
 * Enters a whole level by its sound track, winds it back to each checkpoint but the last, and
 * notes which set piece is alive shortly after. The names found are joined into one string and
 * compared with the expected row, so a wrong piece, a missing one or a different number of
 * checkpoints all fail the same assertion.
 */
using Qvx.Tests.Levels;
using Track = Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Tests.Songs;

/// <summary>Songs around a set piece, wound back to each of their checkpoints.</summary>
public sealed class SetPieceLevelTests : IDisposable
{
    readonly LevelGame game = new(players: 2);

    public void Dispose() => game.Dispose();

    static ActorNormalLevelLogic level => LevelGame.Director;
    static int count<T>() where T : Actor => GameScene.instance.enemyManager.actorList.Count(actor => actor is T { destroyed: false });

    [Theory]
    [InlineData("SPIDER_BOSS", "BossSpider, BossSpiderLaughIn, BossSpiderLaughIn")]
    [InlineData("VIVIVA", "VivivaCircle, VivivaCircle, VivivaCircle, VivivaCircle")]
    [InlineData("CLEAR_MY_NAME", "-, -, -, CavernTriangleGlowBunch")]
    public void After_each_checkpoint_the_piece_is_there_once(string song, string pieces)
    {
        var track = (ModelSoundTrack)typeof(Track).GetField(song)!.GetValue(null)!;
        NormalLevelScene.enter(ModelStoryCheckpointEnum.getFromSoundtrack(track));
        // The track is compared as well, so that another level that is already running does not
        // count as the one entered.
        game.RunUntil(() => level is { modelSong: { metaSong: not null } entered, logicEnemyCreator.enabled: true, music.sfxViewDynamic.isPlaying: true }
            && entered.modelSoundTrack == track, "the level starts");
        level.logicRewindMusic.infiniteRewind = true;
        game.Run(300);

        int[] checkpoints = [.. level.modelSong.metaSong!.getAllCheckPoint().Select(entry => (int)entry.getTimeline().time())];
        var found = new List<string>();
        foreach (var checkpoint in checkpoints[..^1])
        {
            level.logicCheckPoint.lastCheckPoint = checkpoint;
            level.logicRewindMusic.rewindMusic();
            game.RunUntil(() => !level.logicRewindMusic.isRewinding(), "wound back", 900);
            // Waits until the song is 1500 beyond the checkpoint, so that what comes with it has
            // had time to appear.
            game.RunUntil(() => level.music!.sfxViewDynamic.position > checkpoint + 1500, "it goes on", 300);
            Assert.True(count<SpiderBG>() <= 1 && count<VivivaCircle>() <= 1 && count<CavernTriangleGlowBunch>() <= 1);
            // The or belongs to the type pattern, so the test for destroyed covers all four types.
            // A dash stands for no piece, as behind the first three checkpoints of CLEAR_MY_NAME.
            found.Add(GameScene.instance.enemyManager.actorList.Find(actor => !actor.destroyed
                && actor is BossSpider or BossSpiderLaughIn or VivivaCircle or CavernTriangleGlowBunch)?.GetType().Name ?? "-");
            Assert.All(GameScene.instance.heroManager.actorList, hero => Assert.True(CameraFlash.mainCamera.isInFieldOfVIew(hero, 0, 0)));
        }
        Assert.Equal(pieces, string.Join(", ", found));
    }
}
