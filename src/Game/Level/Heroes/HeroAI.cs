/*
 * Plays a hero by writing moveInput and isDashing on its HeroControl. HeroAI_SomehowIntelligent
 * picks a target and passes its position and a dash wish to its HeroAI_GoStraight, which makes
 * them a direction of length 1. That one reports back through hasReachedDestination, and only at a
 * goal does the picker look for ghosts and triangles anew. A ghost comes before the triangle, and
 * both come before wandering.
 */
namespace Qvx.Game;

/// <summary>Steers a hero straight to a point.</summary>
public class HeroAI_GoStraight : ActorComponent
{
    const int REACHED = 30;

    public Hero? hero;
    public readonly Point gotoPos = new();
    public bool isDashing;
    public bool hasReachedDestination;

    public override void start()
    {
        base.start();
        hero = actor as Hero;
    }

    public override void update()
    {
        base.update();
        // Only a Hero has the control written to below; on another actor the component removes
        // itself.
        if (hero == null)
        {
            destroyAndRemoveFromActor();
            return;
        }
        // the player's hands rest
        hero.heroInputLocal.enabled = false;
        float dx = gotoPos.x - hero.px, dy = gotoPos.y - hero.py, distance = MathF.Sqrt(dx * dx + dy * dy);
        var control = hero.controlComponent;
        hasReachedDestination = distance < REACHED;
        // Within 30 the input is cleared, the dash wish too. Farther out the distance cannot be
        // zero, so the division holds: (30, 40) has distance 50 and gives (0.6, 0.8).
        if (hasReachedDestination) control.resetInput();
        else
        {
            control.moveInput.x = dx / distance;
            control.moveInput.y = dy / distance;
            control.isDashing = isDashing;
        }
    }
}

/// <summary>Rescues friends, fetches the triangle at the end, and otherwise wanders about and dashes at random.</summary>
public class HeroAI_SomehowIntelligent : ActorComponent
{
    const int BORDER = 100;

    public readonly HeroAI_GoStraight logicGoStraight = new();
    public HeroGhost? heroGhostToRescue;
    public readonly SimpleTimer simpleTimer = new() { waitMax = 120 };
    /// <summary>Where to wander to; it sways.</summary>
    public readonly Actor fakeActor = new();
    public readonly EffectRotate effectRotate;
    public Actor? triangleToCollect;

    static CameraFlash camera => CameraFlash.mainCamera;

    public HeroAI_SomehowIntelligent()
    {
        effectRotate = EffectRotate.addToActorAdvanced(fakeActor, 300, 100, 1, 2);
        randomizeEffectRotate();
    }

    public override void start()
    {
        base.start();
        // Attached after this component, so it follows a new gotoPos in the same step, while the
        // hasReachedDestination read in update is one step old.
        actor!.addComponent(logicGoStraight);
    }

    public override void update()
    {
        base.update();
        if (hasToRescueGhost()) rescueGhost();
        else if (hasToGetTriangle()) collectTriangle();
        else if (logicGoStraight.hasReachedDestination) checkToMakeDecision();
        else gotoFakeActor();
    }

    public bool hasToRescueGhost() => heroGhostToRescue is { destroyed: false };
    public bool hasToGetTriangle() => triangleToCollect is { destroyed: false };
    /// <summary>
    /// Drawn anew in each step, so a dash is wished for about once in 15 steps here and once in 40
    /// while wandering.
    /// </summary>
    public bool panicDash() => MathFlash.random() < 1 / 15f;
    public bool randomDash() => MathFlash.random() < 1 / 40f;
    public HeroGhost? getHeroGhost() => GameScene.instance.itemManager.getFirst<HeroGhost>();
    public Actor? getTriangle() => GameScene.instance.itemManager.getFirst<TriangleToCollect>();

    public void rescueGhost() => head(heroGhostToRescue!, panicDash());
    public void collectTriangle() => head(triangleToCollect!, panicDash());

    void head(Actor target, bool isDashing)
    {
        logicGoStraight.gotoPos.x = target.px;
        logicGoStraight.gotoPos.y = target.py;
        logicGoStraight.isDashing = isDashing;
    }

    public void checkToMakeDecision()
    {
        // This timer is attached to no actor and advances only here, that is, while the hero rests
        // at its goal.
        simpleTimer.update();
        heroGhostToRescue = getHeroGhost();
        triangleToCollect = getTriangle();
        // A ghost or triangle just found is pursued from the next update on, even if the timer
        // still runs; the timer only delays the next place to wander to.
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.waitMax = 10 + 30 * MathFlash.random();
        simpleTimer.reset();
        anchor();
        randomizeEffectRotate();
        gotoFakeActor();
    }

    public void gotoFakeActor()
    {
        // The camera may have moved on, so a point off the screen is placed anew first. The sway
        // advances through the update call below.
        if (LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(fakeActor, 0, 0)) anchor();
        fakeActor.update();
        head(fakeActor, randomDash());
    }

    void anchor() => fakeActor.setPos(
        camera.getRandomXInBoundsAwayFromBorder(MathFlash.random(), BORDER),
        camera.getRandomYInBoundsAwayFromBorder(MathFlash.random(), BORDER));

    public void randomizeEffectRotate()
    {
        effectRotate.xDistance = MathFlash.random() * 100;
        effectRotate.yDistance = MathFlash.random() * 100;
        effectRotate.speedRotX = MathFlash.random() * 10;
        effectRotate.speedRotY = MathFlash.random() * 10;
    }
}
