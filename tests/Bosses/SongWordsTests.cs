using System.Reflection;
using Qvx.Assets;

namespace Qvx.Tests.Bosses;

/// <summary>A boss does nothing by itself: what its song never says is never seen, and a word that it does not know is lost.</summary>
public class SongWordsTests
{
    [Theory]
    [InlineData("FINAL_BOSS", typeof(BossFinal1), "")]
    public void a_song_says_every_word_that_its_boss_knows(string song, Type boss, string withoutEffect)
    {
        dynamic messages = boss.GetField("MESSAGES", BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!;
        var track = (ModelSoundTrack)typeof(ModelSoundTrackEnum).GetField(song)!.GetValue(null)!;
        var told = new HashSet<string> { withoutEffect };
        foreach (var isHard in new[] { false, true })
            foreach (var entry in LevelBook.Write(track, SongBook.Score(song)!, isHard).allSpawnsInOrder!)
                if (entry.modelSpawn == ModelSpawnEnum.SPAWN_MSG)
                    told.Add(entry.metaParams.getString(ModelParamEnum.TEXT).Split('_')[0]);
        Assert.Empty(((IEnumerable<string>)messages.words).Except(told));
    }
}
