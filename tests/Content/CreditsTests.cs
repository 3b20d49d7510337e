/*
 * Splits the Subtext credits at their dashes and fails if any piece occurs twice; the song looked
 * up first proves that the list is not empty.
 */
namespace Qvx.Tests.Content;

public class CreditsTests
{
    [Fact]
    public void Each_song_is_named_once()
    {
        var songs = MetaCredits.GetCredits().OfType<MetaCreditsTextElement>().Where(line => line.textType == CreditsTextElementType.Subtext)
            .SelectMany(line => line.text.Split(" - ", StringSplitOptions.TrimEntries)).ToList();
        Assert.Contains("CLOCKWORK MINNOW", songs);
        Assert.Equal(songs.Distinct(), songs);
    }
}
