/*
 * Stands in the scene for one player who is out, and reports through callbacks when it is
 * collected or leaves the view. What it does is settled in start from isParty: alone it is pulled
 * to the left while a camera check watches it, in a party it bounces off the walls while a
 * cooldown runs towards timerEnd. So isParty has to be set before start runs. Both onCollision and
 * timerEnd call callbackOnCollect and destroy the ghost, and both first check destroyed, so a
 * ghost that is already gone reports nothing more.
 */
namespace Qvx.Game;

/// <summary>What a dead player leaves: touch it and the player is back. In a party it comes back by itself.</summary>
public class HeroGhost : Item
{
    const int RADIUS = 30, SAFE_STEPS = 5;

    public readonly ModelPlayer modelPlayer;
    public readonly MetaPlayer metaPlayerController;
    public Callback? callbackOnCollect;
    public Callback? callbackOnOutOfScreen;
    public bool isParty;
    public LogicCooldown? logicCooldown;
    public bool isOutOfScreen;

    public HeroGhost(ModelPlayer pModelPlayer)
    {
        modelPlayer = pModelPlayer;
        metaPlayerController = PlayerManager.instance.getFromModel(pModelPlayer)!;
        physicComponent = PhysicComponent.addToActor(this);
        renderComponent!.setAnim(ModelFlashAnimationEnum.HERO_GHOST_ANIM);
        circleColComponent!.circleCol.radius = RADIUS;
        // Off until startCollision is called after SAFE_STEPS, so that a hero standing right there
        // does not collect the ghost the moment it appears.
        circleColComponent.enabled = false;
        var sway = EffectRotate.addToActorAdvanced(this, 0, 15, 0, 5);
        sway.rotY = 45;
        if (cooldownMcContainer is { } container) container.visible = false;
        refresh();
        CallbackWaitEffect.addWaitCallFctToActor(this, startCollision, SAFE_STEPS);
    }

    public MovieClip? heroMc => child(renderComponent?.animView.anim, "heroMc");
    public MovieClip? helpMc => child(renderComponent?.animView.anim, "helpMc");
    public MovieClip? cooldownMcContainer => child(renderComponent?.animView.anim, "cooldownMc");
    public MovieClip? cooldownMc => child(cooldownMcContainer, "cooldownMc");

    static MovieClip? child(MovieClip? clip, string name) => clip?.getChildByName(name) as MovieClip;

    /// <summary>The first ghost of a player in the scene.</summary>
    public static HeroGhost? getHeroFromModelPlayer(ModelPlayer modelPlayer)
    {
        foreach (var actor in GameScene.instance.itemManager.actorList)
            if (actor is HeroGhost ghost && ghost.modelPlayer.isEquals(modelPlayer))
                return ghost;
        return null;
    }

    /// <summary>
    /// Only sets the flag. After start it comes too late: logicCooldown would still be null and no
    /// timer would ever end.
    /// </summary>
    public void setForPartyMode() => isParty = true;

    public void startCollision()
    {
        if (circleColComponent != null) circleColComponent.enabled = true;
    }

    public override void start()
    {
        base.start();
        if (isParty) startParty();
        else LogicDestroyOutsideOfCamBounds.addToActor(this).callbackOnOutsideOfScreen = new Callback(CallbackOutsideOfScreen);
    }

    void startParty()
    {
        addComponent(new LogicReboundOnWalls());
        logicCooldown = addComponent(new LogicCooldown(cooldownMc));
        if (cooldownMcContainer is { } container) container.visible = true;
        logicCooldown.startCooldown(new Callback(timerEnd));
        // The angle lies between 135 and 225 degrees, so the ghost sets off to the left: 180 gives
        // vx -3 and vy 0, 135 gives about -2.1 and 2.1.
        var angle = 135 + 90 * MathFlash.random();
        physicComponent!.vx = 3 * MyMath.myCos(angle);
        physicComponent.vy = 3 * MyMath.mySin(angle);
    }

    public override void update()
    {
        base.update();
        // The base update may have destroyed the ghost, and nothing below should act on it then.
        if (destroyed) return;
        // nobody can be brought back who has left
        if (metaPlayerController.modelPlayerType.isNone()) destroy();
        else if (isParty) refreshCooldown();
        else physicComponent!.vx -= 0.01f;
    }

    public override void refresh()
    {
        base.refresh();
        var frame = metaPlayerController.metaPlayerInfo.GetShape().frame;
        heroMc?.gotoAndStop(frame);
        helpMc?.gotoAndStop(frame);
    }

    public void refreshCooldown() => logicCooldown?.refreshCooldown();

    public void CallbackOutsideOfScreen()
    {
        // The flag lets the event be registered and called back once, even if the camera check
        // reports again.
        if (isOutOfScreen) return;
        isOutOfScreen = true;
        RegisterManager.instance.RegisterGhostFloatOutOfTheScreen(modelPlayer);
        callbackOnOutOfScreen?.call();
    }

    public override void onCollision()
    {
        if (destroyed) return;
        // Whatever touches the ghost collects it, but only a Hero is registered as its rescuer.
        // The challenge count also needs that hero to be played locally.
        if (circleColComponent!.hasCollidedWith is Hero rescuer)
        {
            RegisterManager.instance.RegisterPlayerResurect(rescuer.modelPlayer, modelPlayer, px, py);
            if (rescuer.metaPlayer.modelPlayerType.isLocal() && rescuer.actorNormalLevelLogic is ActorChallengeLevelLogic)
                MetaGameProgress.instance.addChallengeRescueFriend();
        }
        callbackOnCollect?.call();
        destroy();
    }

    public void timerEnd()
    {
        // A timer that ends while the circle is still off brings nobody back.
        if (destroyed || !circleColComponent!.enabled) return;
        destroy();
        callbackOnCollect?.call();
    }
}
