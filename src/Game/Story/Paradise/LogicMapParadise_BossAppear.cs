namespace Qvx.Game;

/// <summary>Somebody comes to the feast whom nobody asked. It ends on the bridge, and with the bridge.</summary>
public class LogicMapParadise_BossAppear : ActorComponent
{
    const int CLOSED_BEHIND = 14;
    const uint PINK = 0xFF2071;

    static readonly Cues<LogicMapParadise_BossAppear> SCENE = new(ModelFlashAnimationEnum.MAP_PARADISE, "Cavern")
    {
        { 2444, scene => scene.BreakBridge(), Cue.OrPast },
        { 2500, scene => scene.BreakPlayer(), Cue.OrPast },
    };

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip visual;
    readonly LogicGotoFrame logicFrame;
    LogicCamFollowMovieClip? logicCam;

    public LogicMapParadise_BossAppear(LogicMapParadise map, MovieClip cavern)
    {
        (logicMapParadise, visual) = (map, cavern);
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, cavern) { autoSetVisible = false });
    }

    public override void refresh()
    {
        base.refresh();
        logicFrame.quickGoto(1);
    }

    public void ShowBoss()
    {
        logicMapParadise.actorMapLogic.heroCursor.heroRenderer.Show(false);
        logicCam = logicMapParadise.actor!.addComponent(new LogicCamFollowMovieClip((MovieClip)visual.getChildByName("camFollowMc")!));
        logicMapParadise.releaseCamera();
        logicMapParadise.openWay(CLOSED_BEHIND, false);
        logicFrame.quickGoto(2);
        logicFrame.setFrameToLast();
        SCENE.watchClip(visual, logicMapParadise.actor!, this);
    }

    void BreakBridge()
    {
        logicMapParadise.onCrashBridge();
        var shake = EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 100, 100);
        shake.speedFadeX = shake.speedFadeY = 0.95f;
        EffectFlashColor.create(PINK, 30);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_EXPLOSION_5);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PARADISE_BANG_WAVE);
    }

    void BreakPlayer()
    {
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PARADISE_PLAYER_FLYING);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PARADISE_ZOLEM_PLAYER_FLY_OFF);
        logicMapParadise.onCrashPlayer();
        logicCam!.enabled = false;
    }
}
