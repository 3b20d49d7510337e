/*
 * Builds the helicopter from its components and holds what happens to it as a whole: bumps, hits,
 * take-off and landing. The collision components call the push-back methods with a direction away
 * from the obstacle, and these choose between a harmless bounce and a hit that stuns. After a hit
 * a wait ends in gainContolBack, and HelicoInvincible then shields it for a while. gotoLand flies
 * an arc whose end calls land. The components reach each other through the public fields here.
 */
namespace Qvx.Game;

/// <summary>Flies over a map. The friends hang from it.</summary>
public class Helico : Actor
{
    const float ABOVE_NODE = 75, ABOVE_LANDING = 155, COMES_DOWN = 0.012f;
    const float HARD = 30, SOFT = 10, SQUASH = 0.2f, SHAKE = 15, EFFECT_AWAY = 30;
    const int STUNNED = 30, BUMPED = 20, FLASH = 5, EFFECT_EVERY = 60;
    const uint PINK = 0xFF2071, WHITE = 0xFFFFFF;

    public readonly HelicoRenderer helicoRender;
    public readonly HelicoAnimSelector helicoAnimSelector;
    public readonly HelicoControl helicoControl;
    public readonly HelicoRotateBasedOnPhysic helicoRotate;
    public readonly HelicoFlyingPhysics helicoFlyingPhysics;
    public readonly HelicoParticule helicoParticule;
    public readonly HelicoTryToEnter helicoTryToEnter;
    public readonly HelicoCollisionsPhysic helicoCollisionsPhysic;
    public readonly HelicoInvincible logicInvincible;
    /// <summary>Only where somebody may land at will.</summary>
    public HelicoTryToLand? helicoTryToLand;
    public readonly ActorMapLogic actorGameLogic;
    SimpleTimer? m_Cooldown;

    public Helico(ActorMapLogic pActorGameLogic)
    {
        actorGameLogic = pActorGameLogic;
        GameScene.instance.fxManager.add(this);
        renderComponent = helicoRender = addComponent(new HelicoRenderer(CameraFlashContainers.instance.foreFxVisual));
        helicoAnimSelector = addComponent(new HelicoAnimSelector(this));
        helicoControl = addComponent(new HelicoControl());
        helicoRotate = addComponent(new HelicoRotateBasedOnPhysic(this));
        helicoFlyingPhysics = addComponent(new HelicoFlyingPhysics(this));
        helicoParticule = addComponent(new HelicoParticule(this));
        helicoTryToEnter = addComponent(new HelicoTryToEnter(this));
        helicoCollisionsPhysic = addComponent(new HelicoCollisionsPhysic(this));
        logicInvincible = addComponent(new HelicoInvincible());
        // The components above are built before this is set, so they may use it in start or update
        // but not in their constructors.
        physicComponent = PhysicComponent.addToActor(this);
        helicoRender.idle();
    }

    /// <summary>It stands, and neither flies nor comes down.</summary>
    public bool isParked => !helicoControl.enabled && !helicoRender.isInTheAir() && getComponent<LogicArcMove>() == null;

    public void placeOnNode(MetaMapNode node)
    {
        setPos(node.x, node.y - ABOVE_NODE);
        refresh();
    }

    // what hurts and what only bounces; the direction leads away from it

    bool canBeHurt => helicoControl.isListening && !logicInvincible.isInvincible();

    /// <summary>
    /// While it is stunned, invincible or not listening to input nothing happens at all, and it
    /// passes through.
    /// </summary>
    public void pushBackOuch(float vx, float vy)
    {
        if (canBeHurt) PushBackOuch(vx, vy, HARD);
    }

    public void pushBackOuchCannotGoThrough(float vx, float vy)
    {
        if (canBeHurt)
        {
            PushBackOuch(vx, vy, HARD);
            return;
        }
        // The spark has to come first: it shows only while no push is under way, and PushBack
        // starts one.
        createSmallColHitFx(vx, vy);
        physicComponent!.PushBack(vx, vy, SOFT);
    }

    public void pushBackFromWall(float vx, float vy)
    {
        createSmallColHitFx(vx, vy);
        physicComponent!.PushBack(vx, vy, SOFT);
        if (helicoRender.isFlying()) helicoRender.flyHit();
        // Only the animation waits for this; the player keeps steering during the bump.
        CallbackWaitEffect.addWaitCallFctToActor(this, flyOn, BUMPED);
        EffectFadeOut.addToActor(this, FLASH, WHITE);
        swear();
        ModelSoundEnum.playRandomBounceHelico();
    }

    public void PushBackOuch(float x, float y, float v)
    {
        this.squash(SQUASH);
        physicComponent!.PushBack(x, y, v);
        if (helicoRender.isFlying()) helicoRender.animHit();
        // Stops the stick and, through isListening, further hits that ask canBeHurt. A direct call
        // to this method does not ask.
        helicoControl.isStunned = true;
        CallbackWaitEffect.addWaitCallFctToActor(this, gainContolBack, STUNNED);
        EffectFlashColor.create(PINK, FLASH);
        ModelSoundEnum.playRandomHit();
        PlayerManager.instance.SetHitVibrationToPlayer(PlayerManager.instance.leader.modelPlayer);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SHAKE, SHAKE);
        swear();
    }

    void gainContolBack()
    {
        flyOn();
        helicoControl.isStunned = false;
        // Takes over at once from the stun, which has kept hits away until here.
        logicInvincible.startInvincible();
    }

    /// <summary>A bump that is over must not end a landing or a throw that has begun.</summary>
    void flyOn()
    {
        if (helicoRender.isFlying()) helicoRender.fly();
    }

    void swear()
    {
        var exclamation = getComponent<LogicHeroExclamation>();
        // One component is kept and ticked again at each later bump.
        if (exclamation == null) addComponent(exclamation = new LogicHeroExclamation()).setForHelico();
        exclamation.tick();
    }

    void createSmallColHitFx(float vx, float vy)
    {
        // The first spark passes, as there is no cooldown yet; later ones need the timer to have
        // run out.
        if (physicComponent is not { pushBackX: 0, pushBackY: 0 } || m_Cooldown?.isCompleted() == false) return;
        // The direction points away from the wall, so the minus puts the spark on the wall's side:
        // with a wall to the left vx is 1 and the spark sits at px - 30.
        var spark = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_HELICO_HIT_WALL, px - EFFECT_AWAY * vx, py - EFFECT_AWAY * vy);
        spark.renderComponent!.animView.rotation = MyMath.GetRotationFromVelocity(vx, vy);
        this.squash(SQUASH);
        if (m_Cooldown == null) m_Cooldown = SimpleTimer.addToActor(EFFECT_EVERY, this);
        else m_Cooldown.reset();
    }

    // up and down

    public void takeOff(Callback c)
    {
        helicoRender.takeOff(c);
        helicoAnimSelector.shouldDance = false;
    }

    /// <summary>In a curve, until it hangs above the place.</summary>
    public void gotoLand(MetaMapNode nearSpot)
    {
        // y grows downwards. For a node at y 500 the arc ends at 345, and land then sets the
        // helicopter to 425 through placeOnNode.
        var end = nearSpot.y - ABOVE_LANDING;
        addComponent(new LogicArcMove
        {
            startX = px,
            startY = py,
            landX = nearSpot.x,
            landY = end,
            maxY = end,
            prctEase = COMES_DOWN,
            callbackOnEnd = new Callback<MetaMapNode>(land, nearSpot),
        });
    }

    public void land(MetaMapNode nearSpot)
    {
        helicoRender.land();
        helicoAnimSelector.shouldDance = false;
        // Speed left from the flight would carry it off the node again.
        physicComponent!.stopMovement();
        placeOnNode(nearSpot);
    }
}

/// <summary>For a moment after a hit nothing hurts.</summary>
public class HelicoInvincible : ActorComponent
{
    const int LASTS = 30;

    public readonly SimpleTimer timer = new() { waitMax = LASTS };

    public bool isInvincible() => !timer.isCompleted();
    /// <summary>
    /// Starts the time over, so a second call prolongs it and does not add to it.
    /// </summary>
    public void startInvincible() => timer.reset();

    public override void update()
    {
        base.update();
        timer.update();
    }
}
