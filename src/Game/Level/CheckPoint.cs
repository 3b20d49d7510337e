/*
 * Moves a line from the right edge of the view to the left and reports when it counts as reached.
 * That is so once the music is past posInMusic, the line has left on the left, or a hero has got
 * to it. The update method then calls completeCheckPoint, which tells LogicCheckPointCheck and
 * destroys the line. For one spawned by a level, initWithMetaspawn and applyParams supply time and
 * background. The background effect fxBack is a separate object that moves and ends with the line.
 */
namespace Qvx.Game;

/// <summary>A line that sweeps over the screen. Whoever is behind it has made it this far.</summary>
public class CheckPoint : Spawn
{
    const int SWEEP_MS = 5000;

    public static bool showCheckpointTuto = true;

    public int posInMusic;
    public ModelBackGround modelBackGround = ModelBackGroundEnum.BLACK;
    /// <summary>Ends the level whatever the song says.</summary>
    public bool forceLastCheckPoint;
    public float timeInScreen = SWEEP_MS;
    public readonly GameEffect fxBack;

    static CameraFlash camera => CameraFlash.mainCamera;

    public CheckPoint()
    {
        var layer = CameraFlashContainers.instance.backgroundVisual;
        fxBack = GameEffect.createFx(layer, ModelFlashAnimationEnum.FX_BG_INGAME_ANIM);
        fxBack.renderComponent!.animView.gotoAndStop(modelBackGround.frame);
        GameScene.instance.fxManager.add(this);
        renderComponent = RenderComponent.addToActor(this, layer, ModelFlashAnimationEnum.FX_CHECKPOINT_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        // One screen width in SWEEP_MS, as a step: 5000 ms are 5 seconds, so at 60 steps a second
        // it crosses in 300 steps and moves a 300th of the width in each. Negative means to the
        // left.
        physicComponent.vx = -Canvas.WIDTH / (SWEEP_MS / 1000f * EngineTime.STEPS_PER_SECOND);
        setRandomPos();
        showLabel(MetaGameProgress.instance.metaStoryProgress.isCheckTutoVisible() && !LogicDemoMode.isDemoMode);
    }

    public static Spawn create() => new CheckPoint();
    public static CheckPoint? getCheckPoint() => GameScene.instance.fxManager.getFirst<CheckPoint>();
    public static LogicCheckPointCheck? getCheckPointLogic() => GameScene.instance.logicManager.getFirstComponent<LogicCheckPointCheck>();

    MovieClip? checkpointMc => renderComponent?.animView.anim?.getChildByName("checkpointMc") as MovieClip;

    void showLabel(bool b)
    {
        if (checkpointMc is { } label) label.visible = b;
    }

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        // In the same unit as the position of the music, since update compares the two.
        posInMusic = (int)m.getTimeline().time();
        showLabel(false);
    }

    /// <summary>
    /// Nothing is drawn by lot here: the line starts at the right edge of the view, at the height
    /// of the camera.
    /// </summary>
    public override void setRandomPos() => setPos(camera.boundsFOV.x + camera.boundsFOV.width, camera.py);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelBackGround = m.getBackGround();
        // The background that the level names is kept only in a promo event, and only if it is not
        // the null row. Otherwise one that differs from the current is drawn, provided the level
        // has an FxBackground to ask.
        if ((modelBackGround.isNull || !MetaGameProgress.instance.modelTypeOfGame.isPromoEvent())
            && GameScene.instance.logicManager.getFirst<FxBackground>() is { } background)
            modelBackGround = background.getRandomBackgroundDiffThanCurrent();
        refresh();
    }

    public override void start()
    {
        base.start();
        // Replaces the default of 5000. It does not change the speed; correctPosition uses it to
        // work out how far the line should have come.
        timeInScreen = metaSpawn.getTimeline().warningAsNumber();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Without music none of the three conditions is looked at, and the line just moves on.
        if (timeline.music is { } music && (music.sfxViewDynamic.position > posInMusic || px < camera.boundsFOV.x || hasAnyHeroReachCheckint()))
        {
            completeCheckPoint(true);
            return;
        }
        // More than 100 beyond the right edge it is dropped without being completed, so the level
        // does not count it as reached.
        if (px > camera.boundsFOV.x + camera.boundsFOV.width + 100)
        {
            destroy();
            return;
        }
        // some views climb meanwhile
        py = camera.py;
        fxBack.setPos(px, py - Canvas.HEIGHT / 2f);
        fxBack.refresh();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (fxBack?.renderComponent?.animView is not { anim: { } clip } view) return;
        view.gotoAndStop(modelBackGround.frame);
        clip.visible = false;
    }

    public static bool isFirstOfAll() => false;
    public bool hasAnyHeroReachCheckint() => getCheckPointLogic()?.hasAnyHeroReachCheckpoint(this) == true;

    /// <summary>To where it would be had it begun in time.</summary>
    public void correctPosition()
    {
        if (destroyed || timeline.music is not { } music || timeInScreen <= 0) return;
        // Example: with posInMusic 10000, timeInScreen 5000 and the music at 8000, 2000 / 5000 =
        // 0.4 of the way is left, so the line is put 0.6 of a width in from the right edge. The
        // check above also keeps a timeInScreen of 0 from being divided by.
        px = camera.boundsFOV.x + camera.boundsFOV.width - (1 - (posInMusic - music.sfxViewDynamic.position) / timeInScreen) * Canvas.WIDTH;
    }

    public void completeCheckPoint(bool isFromLocalPlayer)
    {
        // Told first, while the line still exists, because the logic is handed the line itself.
        getCheckPointLogic()?.completeCheckPoint(this, isFromLocalPlayer);
        destroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxBack.destroy();
    }
}
