/*
 * Turns a reached checkpoint into progress. completeCheckPoint stores the music position and the
 * camera position, celebrates and then tells the listeners. Within celebrate the way divides: the
 * last checkpoint hands over to logicEndLevel, any other resurrects the players through
 * onNewCheckPoint. The stored camera position is what onResetFromCheckpoint returns the view to.
 * Subclasses may change who counts as having reached a checkpoint and what a new one brings.
 */
namespace Qvx.Game;

/// <summary>Remembers how far the song was mastered, and celebrates it.</summary>
public class LogicCheckPointCheck(ActorNormalLevelLogic pActorNormalLevel) : ActorComponent
{
    public readonly ActorNormalLevelLogic actorNormalLevel = pActorNormalLevel;
    /// <summary>Milliseconds; 0 is the beginning of the level.</summary>
    public int lastCheckPoint;
    public FxBackground? fxBackground;
    public readonly CallbackGroup callbackOnNewCheckpoint = new(), callbackOnLocalPlayerCheckpoint = new();
    public readonly Point cameraAtLastCheckpoint = new();

    static List<Actor> heroes => GameScene.instance.heroManager.actorList;
    static CameraFlash camera => CameraFlash.mainCamera;

    public override void start()
    {
        base.start();
        CheckPoint.showCheckpointTuto = MetaGameProgress.instance.IsEmpty();
        fxBackground = actorNormalLevel.fxBackground;
        cameraAtLastCheckpoint.setTo(0, 0);
    }

    public void reset()
    {
        lastCheckPoint = 0;
        cameraAtLastCheckpoint.setTo(0, 0);
    }

    public void completeCheckPoint(CheckPoint c, bool isFromLocalPlayer)
    {
        // Disabling the component makes checkpoints pass without any effect: no sound, no stored
        // position, no end of the level.
        if (!enabled) return;
        if (!isPlayerInPartyMode()) JukeBox.playSound(ModelSoundEnum.ID_SFX_POWERUP_2);
        EffectFlashColor.create(0xFFFFFF, 10);
        lastCheckPoint = c.posInMusic;
        saveMainCameraPosAtCheckpoint();
        // The background is fetched in start. Without it the positions are stored and the
        // callbacks run, but celebrate is skipped, and with it the end of the level.
        if (fxBackground != null) celebrate(c, fxBackground);
        actorNormalLevel.logicCloneOnRewind?.onCheckpoint();
        // Comes after the positions are stored, so listeners already read the new checkpoint. They
        // are called for the last one too.
        callbackOnNewCheckpoint.call();
        if (isFromLocalPlayer) callbackOnLocalPlayerCheckpoint.call();
    }

    void celebrate(CheckPoint c, FxBackground background)
    {
        var isLast = isLastCheckPoint(c);
        var hero = getFirst(c);
        background.setBackground(c.modelBackGround);
        // Nothing is registered when no hero is past the checkpoint, or when the first one found
        // is not local.
        if (hero != null && hero.metaPlayer.modelPlayerType.isLocal()) RegisterManager.instance.RegisterCheckpoint(hero.modelPlayer, isLast);
        if (isLast)
        {
            onCompleteLastCheckpoint();
            // onNewCheckPoint is left out here because LogicEndLevel resurrects the players
            // itself.
            return;
        }
        onNewCheckPoint();
        if (!LogicDemoMode.isDemoMode) UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_CHECKPOINT_REACHED_ANIM, 0, 0);
    }

    public bool hasAnyHeroReachCheckpoint(CheckPoint c) => getFirst(c) != null;
    protected virtual Hero? getFirst(CheckPoint c) => GetHeroThatReachedCheckpoint(c);
    /// <summary>
    /// Strictly beyond: with the checkpoint at 200, a hero at 200 has not reached it, one at 201
    /// has.
    /// </summary>
    public static bool hasHeroReachedCheckpoint(CheckPoint c, Actor h) => c.px < h.px;

    public static Hero? GetHeroThatReachedCheckpoint(CheckPoint c)
    {
        // The first in the manager's list wins, not the one furthest ahead. An actor that is past
        // the checkpoint but is no Hero ends the search with null.
        for (var i = 0; i < heroes.Count; i++)
            if (hasHeroReachedCheckpoint(c, heroes[i]))
                return heroes[i] as Hero;
        return null;
    }

    public bool isLastCheckPoint(CheckPoint c) => c.forceLastCheckPoint || c.metaSpawn.isLastCheckPoint(actorNormalLevel.modelSong.metaSong);
    public bool isLastCheckpointBeginningOfLevel() => lastCheckPoint == 0;
    public bool isPlayerInPartyMode() => actorNormalLevel is ActorArcadeLevelLogic { isParty: true };
    public void saveMainCameraPosAtCheckpoint() => cameraAtLastCheckpoint.setTo(camera.px, camera.py);

    public void resetMainGameraToLastCheckpoint()
    {
        camera.setPos(cameraAtLastCheckpoint.x, cameraAtLastCheckpoint.y);
        camera.updateBounds();
    }

    public void onResetFromCheckpoint() => resetMainGameraToLastCheckpoint();
    public void onCompleteLastCheckpoint() => actorNormalLevel.logicEndLevel.onCompleteLastCheckpoint();
    public virtual void onNewCheckPoint() => actorNormalLevel.logicPlayers.resurrectAllFromCheckPoint();

    public override void destroy()
    {
        base.destroy();
        callbackOnNewCheckpoint.clear();
        callbackOnLocalPlayerCheckpoint.clear();
    }
}
