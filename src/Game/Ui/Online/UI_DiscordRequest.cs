/*
 * Shows who asks to join, with the keys for yes and no, and plays the reaction to the answer. The
 * constructor picks the edge and holds both answer animations still; PlayAcceptAnim and
 * PlayDeclineAnim set one going through react. Neither closes the strip: close is a call of its
 * own.
 */
namespace Qvx.Game;

/// <summary>Somebody wants to join: a strip at the edge away from the own hero, for the song goes on.</summary>
public class UI_DiscordRequest : UIOpenClose
{
    const int IDLE_FRAME = 15, SHAKE = 20;
    /// <summary>How far the strip reaches into the picture.</summary>
    const float HEIGHT = 112;

    readonly DiscordJoinRequestInfo m_requestInfo;
    bool isClosing;

    public UI_DiscordRequest(DiscordJoinRequestInfo request) : base(ModelFlashAnimationEnum.UI_DISCORD_REQUEST_VIEW, IDLE_FRAME, IDLE_FRAME + 1)
    {
        m_requestInfo = request;
        // y grows downwards, so a hero below the camera's py gets the strip at the top, at 112,
        // and otherwise it sits at the bottom edge.
        setPos(ResolutionManager.FLASH_WIDTH / 2, isHeroBelow() ? HEIGHT : ResolutionManager.FLASH_HEIGHT);
        _ = new ViewButtonTuto(this, child("contentMc>yesMc"));
        _ = new ViewButtonTuto(this, child("contentMc>noMc"));
        child("contentMc>acceptAnim")?.gotoAndStop(1);
        child("contentMc>declineAnim")?.gotoAndStop(1);
        // the piece of the next seat
        child("contentMc>avatarMc")?.gotoAndStop(PlayerManager.instance.getNumActivePlayers() + 1);
        refresh();
    }

    static bool isHeroBelow()
    {
        // Without a scene, a local player or a hero this is null, and the strip goes to the
        // bottom.
        var own = GameScene.instance != null && PlayerManager.instance.GetFirstLocalPlayer() is { } slot ? Hero.getHeroFromModelPlayer(slot.modelPlayer) : null;
        return own != null && own.py > CameraFlash.mainCamera.py;
    }

    public override void refresh()
    {
        base.refresh();
        // Null until the constructor body has set it; a refresh before that writes no texts.
        if (m_requestInfo == null) return;
        write("contentMc>m_usernameTxt", m_requestInfo.userName);
        write("contentMc>yesMc>yKeyMc>yKeyTxt", InputManager.GetKeyForCurrentLayout(Keyboard.Y));
        write("contentMc>noMc>nKeyMc>nKeyTxt", InputManager.GetKeyForCurrentLayout(Keyboard.N));
    }

    public override void start()
    {
        base.start();
        JukeBox.playSound(ModelSoundEnum.ID_SFX_UI_BEEP_OPEN_1);
    }

    /// <summary>An answer and the end of patience may come together.</summary>
    public override void close()
    {
        if (isClosing || destroyed) return;
        // Set before base.close, so a second call during the closing does not start it again.
        isClosing = true;
        base.close();
    }

    public void PlayAcceptAnim()
    {
        react("acceptAnim");
        ModelSoundEnum.playUIOkSound();
    }

    public void PlayDeclineAnim()
    {
        react("declineAnim");
        JukeBox.playSound(ModelSoundEnum.ID_SFX_UI_BEEP_CLOSE);
    }

    void react(string anim)
    {
        EffectShakeUI.addToActor(this, visual!, SHAKE, SHAKE);
        // Plays from frame 1, where the constructor had stopped it.
        child("contentMc>" + anim)?.gotoAndPlay(1);
        if (child("contentMc>avatarMc") is { } avatar) avatar.visible = false;
    }
}
