/*
 * Announces an unlocked song above the rest of the interface. The constructor fills in the texts,
 * ties shake and sounds to frames of the card and turns input off until onIdle. The card then runs
 * to its last frame while update counts down and listens for a press; either one closes the popup
 * and passes on onEndCallback.
 */
namespace Qvx.Game;

/// <summary>A new song can be played: its record falls into its card. Goes by itself, and sooner for whoever presses: a dozen may follow.</summary>
public class UI_PopUpUnlockSong : UIOpenClose
{
    const int SHORT_NAME = 15, SHAKE = 25;

    readonly EffectObject blurBgd = new();
    readonly ModelStoryCheckpoint modelStoryCheckpoint;
    readonly Callback? onEndCallback;
    readonly LogicGotoFrame logicGotoFrame;
    float waitFrame = 300;

    public UI_PopUpUnlockSong(ModelStoryCheckpoint song, Callback? onClose) : base(ModelFlashAnimationEnum.UI_POPUPUNLOCKREWARD, 30, 35)
    {
        (modelStoryCheckpoint, onEndCallback) = (song, onClose);
        var card = child("mc_SongUnlocked")!;
        logicGotoFrame = addComponent(new LogicGotoFrame(1, card));
        LogicCallbackOnFrame.addCallbackOnFrame(this, new Callback(shakeCam), 76, card);
        LogicCallbackOnFrame.addSoundCallback(this, ModelSoundEnum.SFX_YUB_UNLOCK_NEW_SONG, 76, card);
        LogicCallbackOnFrame.addSoundCallback(this, ModelSoundEnum.SFX_YUB_UNLOCK_NEW_SONG_2, 161, card);
        renderComponent!.animView.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE);
        DefaultMainGame.UI_CONTAINER_BLUR.addChildAt(blurBgd, 0);
        enableInput(false);
        refresh();
    }

    void shakeCam() => EffectShake.addToActor(this, SHAKE, SHAKE);

    public override void start()
    {
        base.start();
        JukeBox.playSound(ModelSoundEnum.ID_SFX_MAP_TRIANGLE_MOVE_2);
    }

    public override void onIdle()
    {
        base.onIdle();
        enableInput(true);
        logicGotoFrame.setFrameToLast();
    }

    public override void update()
    {
        base.update();
        if (destroyed || !isListeningToInput || !isOnIdleFrame()) return;
        // Counts updates and not time, and only while the popup is idle: 300 of them are five
        // seconds at 60 a second.
        if (--waitFrame <= 0 || InputManager.inputContinue()) closeWithCallbackOnEnd(onEndCallback);
    }

    public override void refresh()
    {
        base.refresh();
        // The song is set only after the base constructor, so a refresh called from there would
        // find null.
        if (modelStoryCheckpoint == null) return;
        var name = modelStoryCheckpoint.name;
        write("mc_SongUnlocked>mc_ArtistTxt>artistTxt", modelStoryCheckpoint.artist);
        write("mc_SongUnlocked>requirementMc>txt", modelStoryCheckpoint.modelRequirement.getRequirementStr());
        // One of the two fields gets the name and the other is emptied: 14 characters go into the
        // short one, 15 into the long one.
        write("mc_SongUnlocked>mc_shortSongTxt>shortSongNameTxt", name.Length < SHORT_NAME ? name : "");
        write("mc_SongUnlocked>mc_longSongTxt>longSongNameTxt", name.Length < SHORT_NAME ? "" : name);
        foreach (var path in new[] { "mc_ArtistTxt>artistTxt", "mc_shortSongTxt>shortSongNameTxt", "mc_longSongTxt>longSongNameTxt" })
            (visual!.getChildByPath("mc_SongUnlocked>" + path) as TextField)?.setFontPicking(FontPick.FONT_PICK_ACCORDING_TO_TEXT);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The blur object was put into a shared container and not into this popup's clip, so it
        // has to be taken out separately.
        Utils.LazyRemoveFromParent(blurBgd);
    }
}
