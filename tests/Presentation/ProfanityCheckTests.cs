/*
 * Checks that a name is refused when a banned word occurs anywhere in it, in capitals too, and
 * that a phrase must match its spacing exactly.
 */
namespace Qvx.Tests.Presentation;

public class ProfanityCheckTests
{
    [Theory]
    [InlineData(null, false)]
    [InlineData("", false)]
    [InlineData("four shapes and a beat", false)]
    [InlineData("TITLE", true)]
    [InlineData("a button", true)]
    [InlineData("foxx", true)]
    [InlineData("all tied up", true)]
    [InlineData("all tied  up", false)]
    [InlineData("all tied-up", false)]
    public void Banned_words_count_anywhere(string? name, bool isRefused) => Assert.Equal(isRefused, ProfanityCheck.CheckForProfanity(name));
}
