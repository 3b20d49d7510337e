/*
 * Checks the written levels against the bosses without playing anything: LevelBook.Write turns a
 * score into a list of entries, once normal and once hard, and the tests search that list. One
 * test compares the words a boss knows with those that are said, the other the order of boss and
 * messages behind each checkpoint.
 */
using System.Reflection;
using Qvx.Assets;

namespace Qvx.Tests.Songs;

/// <summary>A boss does nothing by itself: what its song never says is never seen, and a word that it does not know is lost.</summary>
public class SongWordsTests
{
    [Theory]
    [InlineData("FIRST_BLOOM", typeof(Boss1), "EyeShot QuickShootArm")]
    [InlineData("FIRST_BLOOM", typeof(Boss1Spin), "")]
    [InlineData("FIRST_BLOOM", typeof(Boss1HeadKarvosk), "")]
    [InlineData("BARRACUDA", typeof(Boss2), "")]
    [InlineData("FINAL_BOSS", typeof(BossFinal1), "")]
    public void a_song_says_every_word_that_its_boss_knows(string song, Type boss, string unneeded)
    {
        // MESSAGES is private and looked up by its name, so renaming it in a boss breaks this at
        // run time and not when building.
        dynamic messages = boss.GetField("MESSAGES", BindingFlags.NonPublic | BindingFlags.Static)!.GetValue(null)!;
        var track = (ModelSoundTrack)typeof(ModelSoundTrackEnum).GetField(song)!.GetValue(null)!;
        var told = new HashSet<string>(unneeded.Split(' '));
        foreach (var isHard in new[] { false, true })
            foreach (var entry in LevelBook.Write(track, ScoreBook.Score(song)!, isHard).allSpawnsInOrder!)
                if (entry.modelSpawn == ModelSpawnEnum.SPAWN_MSG)
                    told.Add(entry.metaParams.getString(ModelParamEnum.TEXT).Split('_')[0]);
        // Looks one way only: a known word that is not said fails, while a said word that the boss
        // does not know goes unnoticed.
        Assert.Empty(((IEnumerable<string>)messages.words).Except(told));
    }

    /// <summary>A rewind takes every boss away.</summary>
    [Theory]
    [InlineData("FIRST_BLOOM", "boss1")]
    [InlineData("BARRACUDA", "boss2")]
    [InlineData("FINAL_BOSS", "climber")]
    public void behind_each_checkpoint_a_boss_comes_before_anything_is_said_to_it(string song, string name)
    {
        var track = (ModelSoundTrack)typeof(ModelSoundTrackEnum).GetField(song)!.GetValue(null)!;
        foreach (var isHard in new[] { false, true })
        {
            var level = LevelBook.Write(track, ScoreBook.Score(song)!, isHard);
            var entries = level.allSpawnsInOrder!;
            foreach (var checkpoint in level.allCheckPoints.SkipLast(1).Select(entry => entry.getTimeline().time()))
            {
                // An entry counts from the beginning of its warning, as that is when it has to
                // appear. The first one that is either the boss or addressed to it decides, so the
                // list has to be in order; First throws if there is neither.
                var first = entries.Where(entry => entry.getTimeline().timeWithWarning() >= checkpoint).First(entry =>
                    entry.getTimeline().name == name || entry.metaParams.hasParam(ModelParamEnum.TARGET)
                    && entry.metaParams.getString(ModelParamEnum.TARGET).EndsWith("_" + name, StringComparison.Ordinal));
                Assert.True(first.getTimeline().name == name, $"{song} at {checkpoint}: {first.metaParams.getString(ModelParamEnum.TEXT)} is said to nobody");
            }
        }
    }
}
