/*
 * Stages the entry of a player and gives the game its speed back. The constructor turns the music
 * backwards, and until frame 130 update calls callbackUntilAdded. Then onFrame130 reports the new
 * player and sets speedMod, from which hasAdded is read, and update raises the playback speed
 * until end puts things right and destroys the screen. Without music the whole way is cut short on
 * the first update.
 */
namespace Qvx.Game;

/// <summary>A friend joins: the music runs backwards, the new shape appears, and the song picks up speed again.</summary>
public class UI_NewPlayer : UIBase
{
    public readonly ModelPlayer modelPlayer;
    public Callback? callbackOnEnd, callbackOnAddedNewPlayer, callbackUntilAdded;
    /// <summary>
    /// Above 0 only from frame 130 until the song is back at full speed; it is both the step per
    /// update and the sign that the player has been added.
    /// </summary>
    public float speedMod;
    public readonly JukeboxDynamicMusicComponent? music;

    FlashAnimationView view => renderComponent!.animView;

    public UI_NewPlayer(ModelPlayer pModelPlayer, JukeboxDynamicMusicComponent? pMusic) : base(ModelFlashAnimationEnum.UI_NEWPLAYER_ANIM)
    {
        modelPlayer = pModelPlayer;
        music = pMusic;
        (view.isLooping, view.fps) = (false, 45);
        view.registerSound(10, ModelSoundEnum.ID_SFX_UI_PRESS_START_2);
        view.addCallbackOnFrame(new Callback(onFrame50), 50);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_POWERUP_2);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_POWERUP_2);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_UI_PRESS_START_1);
        for (var i = 1; i <= 4; i++) playerMc(i)?.gotoAndStop(i);
        if (music != null)
        {
            // Target and present volume are set together, so the change is instant and no fade
            // pulls it back.
            music.gotoVolume = music.sfxViewDynamic.volume = 0.25f;
            music.sfxViewDynamic.playbackSpeed = -1;
        }
        refresh();
    }

    MovieClip? playerMc(int i) => child("zoomInMc")?.getChildByName($"player{i}Mc") as MovieClip;

    public override void start()
    {
        base.start();
        view.addCallbackOnFrame(new Callback(onFrame130), 130);
    }

    public override void refresh()
    {
        base.refresh();
        if (modelPlayer == null) return;
        // The player has to be known to PlayerManager by now, as the result is used without a
        // check.
        child("squareMc")?.gotoAndStop(PlayerManager.instance.getFromModel(modelPlayer)!.metaPlayerInfo.GetShape().frame);
        for (var i = 1; i <= 4; i++)
            if (playerMc(i) is { } shape)
                shape.visible = i == modelPlayer.playerId;
        paint();
    }

    // the shape of another frame is there only after the next walk
    void paint()
    {
        Utils.setColorOknar(playerMc(modelPlayer.playerId)?.firstChild, modelPlayer.color);
        Utils.setColorOknar(child("squareMc")?.firstChild, modelPlayer.color);
    }

    /// <summary>Everybody plays again; only the song is still slow.</summary>
    public bool hasAdded => speedMod > 0;

    public void onFrame50() => child("zoomInMc")?.gotoAndPlay(1);

    public void onFrame130()
    {
        Callback.callOnce(ref callbackOnAddedNewPlayer);
        speedMod = 0.005f;
        if (music != null)
        {
            music.sfxViewDynamic.playbackSpeed = 0;
            music.gotoVolume = music.sfxViewDynamic.volume = 1;
        }
        // The heroes are freed from the game speed, which starts again near 0 and would hold them
        // almost still.
        respectGameSpeed(false);
        foreach (var actor in GameScene.instance.heroManager.actorList) (actor as Hero)?.heroCooldown.setInvincibleFromRespawn();
    }

    static void respectGameSpeed(bool b)
    {
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (actor.physicComponent != null)
                actor.physicComponent.respectGameSpeed = b;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        paint();
        if (music == null)
        {
            // nothing to wait for, but the friend comes all the same
            Callback.callOnce(ref callbackOnAddedNewPlayer);
            end();
        }
        else if (!hasAdded) callbackUntilAdded?.call();
        else if (!hasAPopupOrMenuUI()) pickUpSpeed(music.sfxViewDynamic);
    }

    void pickUpSpeed(DynamicMusic track)
    {
        track.playbackSpeed += speedMod;
        // The game follows with the square, so it lags behind the song: at a playback speed of 0.5
        // it runs at 0.25. With steps of 0.005 the climb from 0 to 1 takes about 200 updates.
        GameSpeed.speed = track.playbackSpeed * track.playbackSpeed;
        if (track.playbackSpeed < 1) return;
        speedMod = 0;
        // The last step can overshoot, so the speed is set to exactly 1.
        track.playbackSpeed = 1;
        end();
    }

    void end()
    {
        GameSpeed.speed = 1;
        onEnd();
    }

    public void onEnd()
    {
        destroy();
        callbackOnEnd?.call();
        // Undoes what onFrame130 did; without it the heroes would ignore later changes of the game
        // speed.
        respectGameSpeed(true);
    }
}
