namespace Qvx.Game;

/// <summary>From the menu into a mode.</summary>
public class UI_MainMenu_Transition : UIBase
{
    const int FADE = 30;

    public UI_MainMenu_Transition(UI_MainMenuBase mainMenu, Callback callbackEnd, string mode) => EffectFlashColorFadeIn.create(0, FADE, new Callback(() =>
    {
        LogicMap_Music.destroyMusic();
        UI_Background.hide();
        mainMenu.destroy();
        destroy();
        callbackEnd.call();
    }));
}
