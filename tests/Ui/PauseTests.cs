/*
 * Checks the ways out of a paused level, played by a pad through LevelGame. Start opens the pause
 * screen and stops GameSpeed at 0; choose walks down to a button and presses it, and for the ways
 * out a popup then asks. East refuses and leaves the pause as it was, South accepts and leads to
 * the menu at speed 1.
 */
using Qvx.Tests.Levels;

namespace Qvx.Tests.Ui;

public sealed class PauseTests : IDisposable
{
    const int OPENS = 50;
    const string PROMPTS = "optionsTutoMc>optionsTutoMc";

    readonly LevelGame game = new();

    public void Dispose() => game.Dispose();

    static UI_PauseNew pause => UIBase.manager.getFirst<UI_PauseNew>()!;

    void choose(string button)
    {
        // Seven Downs at most; if the name is not found, South presses whatever row is selected
        // then.
        for (var i = 0; i < 7 && pause.menu.selected!.name != button; i++) game.Press(1, PadButton.Down);
        game.Press(1, PadButton.South);
        game.Run(OPENS);
    }

    [Theory]
    [InlineData("exitBtn")]
    [InlineData("backToTitleBtn")]
    public void Ways_out_ask_first_and_no_leaves_everything_as_it_was(string button)
    {
        game.Press(1, PadButton.Start);
        game.Run(OPENS);
        choose(button);
        Assert.True(LevelGame.IsShown<UI_PopUpNew>());
        // the question has prompts of its own
        Assert.False(pause.child(PROMPTS)!.visible);
        game.Press(1, PadButton.East);
        game.Run(OPENS);
        Assert.True(pause.child(PROMPTS)!.visible);
        Assert.Equal((button, true, 0f), (pause.menu.selected!.name, pause.takesInput(), GameSpeed.speed));
        choose("resumeBtn");
        Assert.Equal((false, 1f), (LevelGame.IsShown<UI_PauseNew>(), GameSpeed.speed));
    }

    [Fact]
    public void Whoever_gives_a_level_up_finds_the_menu()
    {
        game.Press(1, PadButton.Start);
        game.Run(OPENS);
        choose("backToTitleBtn");
        game.Press(1, PadButton.South);
        game.RunUntil(LevelGame.IsShown<UI_MainMenu02>, "the menu", 600);
        Assert.Equal((1f, false), (GameSpeed.speed, LevelGame.IsShown<UI_InGame>()));
    }
}
