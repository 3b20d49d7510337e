/*
 * Writes two lines of text straight into the UI container, without a clip, and leaves the closing
 * to the callback it was given.
 */
namespace Qvx.Game;

/// <summary>Without its files the game can only say so; confirm or back ends it.</summary>
public class UI_FilesMissing : UIBase
{
    const int FROM_LEFT = 64, FROM_TOP = 280, WIDTH = 1150, NAMED = 4;

    readonly Action onClose;

    public UI_FilesMissing(IReadOnlyList<string> files, Action onClose)
    {
        this.onClose = onClose;
        MainGame.stage.color = 0x0A2E3A;
        write(TextFactory.FILES_MISSING.getText(), FROM_TOP, 32, 0xFFF2DC);
        // Names at most four files: with four the list simply ends, with six the first four are
        // followed by ", ..." to show that there are more.
        write(string.Join(", ", files.Take(NAMED)) + (files.Count > NAMED ? ", ..." : ""), FROM_TOP + 64, 20, 0x9DC3C4);
    }

    static void write(string text, float y, float size, uint colour)
    {
        var line = new TextField { x = FROM_LEFT, y = y, size = size, width = WIDTH, height = size * 1.4f, text = text };
        Utils.setColorOknar(line, colour);
        defaultUIContainer.addChild(line);
    }

    public override void update()
    {
        base.update();
        if (InputManager.inputContinue() || InputManager.inputBack()) onClose();
    }
}
