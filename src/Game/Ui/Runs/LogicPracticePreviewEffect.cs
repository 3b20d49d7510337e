namespace Qvx.Game;

/// <summary>Lets the choice of songs move to what it plays.</summary>
public class LogicPracticePreviewEffect : LogicSpawnCreatorPreview
{
    public readonly UI_Practice ui;

    public LogicPracticePreviewEffect(UI_Practice ui)
    {
        this.ui = ui;
        callbackOnBig = new Callback(ui.onBeat);
    }
}
