/*
 * Plays a long clip by the song's clock and carries out what the song's messages ask. The
 * constructor shows the clip, registers its sounds and removes an older intro. Then start turns on
 * the camera's following and decides whether the heroes come at once or wait for their message.
 * While it lives, update lets the clip run and regularly sets it back to the music. Messages enter
 * through receiveMessage, which hands them to a table of actions for heroes, attacks and the end
 * of the level.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>Leads the last fight: a long clip in step with the music, which the camera follows, and the words that make heroes strong.</summary>
public class FxBossFinal3Intro : EffectSpawn
{
    const int CHECK_EVERY = 5, LAST_FRAMES = 5, CREDITS = 240, NEAR = 200;
    const string APPEAR = "playerAppear";
    public const string END = "endSong";
    const uint LIGHT = 0xE7EDED;

    /// <summary>
    /// The table is static and serves whichever intro receives the message, so each action gets the
    /// intro as its argument.
    /// </summary>
    static readonly Messages<FxBossFinal3Intro> MESSAGES = new()
    {
        { APPEAR, intro => intro.playerAppear() },
        { "startAtk", intro => intro.startAtk(true) },
        { "stopAtk", intro => intro.startAtk(false) },
        { "lazerAtk", intro => intro.lazerAtk() },
        { END, intro => level?.logicEndLevel.onCompleteLastCheckpoint() },
    };

    readonly SimpleTimer simpleTimer = new() { waitMax = CHECK_EVERY };
    public readonly LogicCamFollowMovieClip? logicCam;

    public FxBossFinal3Intro()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_TILL_ITS_OVER_ANIM);
        view.isLooping = false;
        view.registerSound(2571, SFX_YUB_TILLITS_OVER_EARS_GLOW_1);
        view.registerSound(3142, SFX_YUB_TILLITS_OVER_EARS_GLOW_2);
        view.registerSound(3316, SFX_YUB_TILLITS_OVER_DEFIBRILATING_1);
        view.registerSound(3388, SFX_YUB_TILLITS_OVER_DEFIBRILATING_2);
        view.registerSound(3515, SFX_YUB_TILLITS_OVER_DEFIBRILATING_3);
        simpleTimer.reset();
        // The search may find this very intro, hence the comparison before destroying.
        if (GameScene.instance.enemyManager.getFirst<FxBossFinal3Intro>() is { } older && older != this) older.destroy();
        // Kept off until start, so that the camera is not led away before. Without that child in
        // the clip there is no following at all.
        if (clip?.getChildByName("camFollowMc") is MovieClip goal) logicCam = addComponent(new LogicCamFollowMovieClip(goal) { enabled = false });
    }

    public static Spawn create() => new FxBossFinal3Intro();

    static ActorNormalLevelLogic? level => ActorNormalLevelLogic.getNormalLevelLogic();

    public override void start()
    {
        base.start();
        if (level?.logicCheckForNewPlayers is { } joining) joining.enabled = false;
        if (logicCam != null) logicCam.enabled = true;
        // whoever begins the song anew has them still
        if (isCalledBySong()) level!.logicPlayers.destroyAllPlayers();
        else callHeroes();
    }

    // in a song that does not call them they are there from the beginning
    static bool isCalledBySong() => level?.modelSong.metaSong?.allSpawnsInOrder is { } entries && entries.Exists(
        entry => entry.modelSpawn == ModelSpawnEnum.SPAWN_MSG && entry.metaParams.getString(ModelParamEnum.TEXT) == APPEAR);

    static void callHeroes()
    {
        if (level is not { } director) return;
        director.logicPlayers.createHeroesAccordingToPlayers(false, true, false);
        // The wait hangs on the level's logic and not on this intro, so it does not depend on the
        // intro living on.
        CallbackWaitEffect.addWaitCallFctToActor(director, director.logicStartLevel.showTillItsOverCredits, CREDITS);
    }

    public override void update()
    {
        base.update();
        if (destroyed || clip == null) return;
        // whatever strikes stands before the friends
        view.sendToBack();
        simpleTimer.update();
        if (simpleTimer.isCompleted())
        {
            // Only each fifth update seeks the frame; between them the clip plays on by itself.
            simpleTimer.reset();
            followMusic();
        }
        // With 3600 frames it is hidden from frame 3596 on.
        if (clip.currentFrame > clip.totalFrames - LAST_FRAMES) clip.visible = false;
    }

    void followMusic()
    {
        // Sixty frames to a second, and frames count from 1: 2000 ms gives frame 121.
        var frame = (int)MathFlash.round(timeline.getTimeMs() / 1000 * 60 + 1);
        // A time before the beginning of the song would give a frame below 1, so it is held at 1.
        if (frame < clip!.totalFrames) view.gotoAndPlay(Math.Max(1, frame));
        else
        {
            view.gotoAndStopLastFrame();
            clip.visible = false;
        }
    }

    void playerAppear()
    {
        if (level is not { } director) return;
        // The heroes must exist before they can be given full power and put in their places.
        callHeroes();
        director.logicPlayers.setFullPower();
        director.logicPlayers.placeForLastBoss();
        FxConstructionWallAnim.createWallFullPowerFx(0, 154, LIGHT);
        if (director.ui?.viewProgress is { } progress) progress.musicPositionOffset = timeline.getTimeMs() + 1000;
        JukeBox.playSound(SFX_YUB_TILLITS_OVER_PLAYER_SUPERMODE_ACTIVATE);
    }

    void startAtk(bool b)
    {
        level?.logicPlayers.startAtk(b);
        // This happens at the start and at the stop of an attack alike, whatever b is.
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (actor is Hero { particuleComponent: HeroParticuleComponentFullPower power })
                power.isEmanating = false;
    }

    void lazerAtk()
    {
        level?.logicPlayers.lazerAtk();
        shakeCamera(50, 50);
        if (GameScene.instance.enemyManager.getFirst<BossFinal2>() is not { } boss) return;
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (MathF.Abs(actor.px - boss.px) < NEAR)
            {
                boss.animKickBackHead();
                return;
            }
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);
}
