/*
 * Covers the change from the menu to a mode. The constructor ends the menu's music and plays a
 * stinger, and after 1700 ms onBeat brings up the word. Its punch removes the menu and this
 * screen, while the callback that enters the mode is handed on to the word and not called here.
 */
namespace Qvx.Game;

/// <summary>From the menu into a mode: its name, a big word that punches the menu away, and off.</summary>
public class UI_MainMenu_Transition : UIBase
{
    const float PUNCH_AFTER_MS = 1700;

    readonly UI_MainMenuBase mainMenu;
    readonly Callback callbackEnd;

    public UI_MainMenu_Transition(UI_MainMenuBase mainMenu, Callback callbackEnd, string mode) : base(ModelFlashAnimationEnum.UI_MAINMENU_TRANSITION)
    {
        (this.mainMenu, this.callbackEnd) = (mainMenu, callbackEnd);
        renderComponent!.animView.isLooping = false;
        setPos(ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        LogicMap_Music.destroyMusic();
        JukeBox.playSound(ModelSoundEnum.SFX_INTRO_STINGER);
        ModelSoundEnum.playUIOkSoundLoud();
        CallbackTimerEffect.addWaitCallFctToActor(this, onBeat, PUNCH_AFTER_MS, true);
        write("headerMc>txt", mode);
        refresh();
    }

    void onBeat()
    {
        var punch = UI_SelectYourBeat.createDynamic(callbackEnd, TextFactory.AUTO_LETSGO_0.getText());
        punch.autoPlaySound = false;
        punch.callbackOnPunch = new Callback(onPunch);
    }

    void onPunch()
    {
        // The menu has to stay until this moment, since it is what the punch knocks away.
        UI_Background.hide();
        mainMenu.destroy();
        destroy();
    }
}
