namespace Qvx.Game;

/// <summary>Whoever falls into hot wax flies out of it again, onto a node where it is safe.</summary>
public class LogicPlayerCrashFromLava : LogicPlayerCrashFromBridge
{
    const uint LAVA = 0xFF2071;
    const int BLINKS = 60, FLASH = 5, SHAKE = 15, DAZED = 10;

    public bool autoColor = true, autoSound = true;

    public LogicPlayerCrashFromLava(LogicMap i_logicMap, MetaMapNode pTargetNode, Action? i_OnEnd = null)
        : base(i_logicMap, pTargetNode, i_OnEnd ?? (() => { })) =>
        (jumpHeight, prctEase) = (150, 0.02f);

    public override void CrashPlayer()
    {
        // perhaps it fell out of a jump
        hero.destroyAndRemoveAllComponent<LogicArcMove>();
        logicMap.carry(this, false);
        base.CrashPlayer();
        if (autoColor)
        {
            EffectBlinking.addToActor(hero, BLINKS, EffectBlinking.HURT);
            EffectFlashColor.create(LAVA, FLASH);
        }
        if (autoSound) ModelSoundEnum.playRandomHit();
        PlayerManager.instance.SetHitVibrationToPlayer(PlayerManager.instance.leader.modelPlayer);
        EffectShake.addToActor(CameraFlash.mainCamera, SHAKE, SHAKE);
        if (autoSound) JukeBox.playSound(ModelSoundEnum.SFX_YUB_ISLAND_ZOLEM_JUMP_LAVA_HIT);
    }

    public override void FinishCrash()
    {
        base.FinishCrash();
        hero.heroRenderer.animIdleSquash();
        logicMap.logicNavigateInMap.quickPlaceHeroOnNode(targetNode);
        CallbackWaitEffect.addWaitCallFctToActor(logicMap.actorMapLogic, putControlBack, DAZED);
    }

    public void putControlBack() => logicMap.release(this);
}

/// <summary>A jump over something that rises out of the wax and sinks again. Half way over it shows whether the moment was right.</summary>
public class LogicLavaPlantJump(MetaMapNode pNode, MetaMapNode pTargetNode, MovieClip i_PlantMovieClip) : LogicThrowFromNode(pNode, pTargetNode)
{
    const int OUT_FROM = 14, OUT_TO = 65;

    public readonly MovieClip plantMovieClip = i_PlantMovieClip;
    public LogicArcMove? logicArcMove;
    public bool autoSound = true;

    /// <summary>It burns whoever is above it.</summary>
    public bool isPlantOut => plantMovieClip.currentFrame is >= OUT_FROM and <= OUT_TO;

    protected override void leave()
    {
        logicArcMove = jump(onLand);
        logicArcMove.callbackOnMidJump = new Callback(CheckPlant);
        if (autoSound) JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_JUMP_SIDES);
    }

    void CheckPlant()
    {
        if (isPlantOut) PlantBurn();
    }

    public void PlantBurn() => new LogicPlayerCrashFromLava(getLogicMap(), node).CrashPlayer();

    void onLand()
    {
        getLogicMap().release(this);
        getLogicMap().logicNavigateInMap.UpdateGotoPoint(false);
    }
}
