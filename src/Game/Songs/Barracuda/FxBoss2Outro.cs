/*
 * Links the song to the outro and supplies its moving triangles. FxBoss2Outro makes a Boss2Outro
 * in start and passes messages on to it. FxBoss2OutroFractalTriangle wraps an FxFractalTriangle
 * and hands on beats, place and destruction. FxBoss2TriangleBlue falls and hurts until turnBlue;
 * mergeCenter pulls it to the middle, and getOut enables the timer from which update works out
 * orbits and spin. Its random numbers come from a function it is given, so the order of calls
 * counts.
 */
namespace Qvx.Game;

/// <summary>Hands the words of the song to the outro of the second boss.</summary>
public class FxBoss2Outro : EffectSpawn
{
    public Boss2Outro? ui;

    public FxBoss2Outro()
    {
        if (GameScene.instance.enemyManager.getFirst<FxBoss2Outro>() is { } older && older != this) older.destroy();
        refresh();
    }

    public static Spawn create() => new FxBoss2Outro();

    public override void start()
    {
        base.start();
        // The constructor of Boss2Outro, which starts the rain, runs before metaSpawn is set, so
        // nothing in it may rely on this metaSpawn.
        ui = new Boss2Outro { metaSpawn = metaSpawn.child(1) };
    }

    /// <summary>
    /// Words that come before start are dropped, as ui is still null.
    /// </summary>
    public override void receiveMessage(string str) => ui?.onReceiveMsg(str);
}

/// <summary>A triangle that gets triangles inside with each beat of that outro.</summary>
public class FxBoss2OutroFractalTriangle : Actor
{
    public readonly FxFractalTriangle fxFractalTriangle = new();

    public FxBoss2OutroFractalTriangle() => GameScene.instance.enemyManager.add(this);

    public override void start()
    {
        base.start();
        iterate();
        fxFractalTriangle.startForBoss2Outro();
    }

    public void iterate() => fxFractalTriangle.iterate();

    public override void refresh()
    {
        base.refresh();
        fxFractalTriangle.setPos(px, py);
        fxFractalTriangle.refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The inner triangle is registered with UIBase.manager on its own account, so it has to be
        // ended by hand.
        fxFractalTriangle.destroy();
    }
}

/// <summary>
/// One of the triangles that rain when the second boss is beaten. It hurts while it falls; blue ones are kind, gather in the middle and dance away.
/// It lives among the screens, and ends with the scene at the latest.
/// </summary>
public class FxBoss2TriangleBlue : Spawn
{
    const int WAY_OUT = 120, BELOW = 100;
    const float ORBIT = 150, FALLS = 0.03f;

    /// <summary>Two orbits: one that swings it in the middle, and one that takes it out.</summary>
    public readonly EffectRotate effectRotate, effectRotate2;
    public readonly SimpleTimer getOutTimer;
    /// <summary>Of the first orbit, when it is wide.</summary>
    public readonly Point pDist = new();
    public EffectGotoElastic? effectGoto;
    public readonly LogicRotate logicRotate;
    public readonly float logicRotateSpeed, logicRotateAddSpeed;
    public readonly float radius;
    public bool isBlue;
    /// <summary>Shared by all players.</summary>
    readonly Func<float> chance;
    readonly GameScene scene = GameScene.instance;

    public FxBoss2TriangleBlue(int i, Func<float> chance)
    {
        this.chance = chance;
        UIBase.manager.add(this);
        renderComponent = RenderComponent.addToActor(
            this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_BOSS_BARRACUDA_TRIANGLE_AMMO_ANIM);
        radius = renderComponent.animView.anim!.width / 2;
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.gravY = FALLS;
        effectRotate = EffectRotate.addToActorAdvanced(this, 0, 0, 0, 0);
        getOutTimer = SimpleTimer.addToActor(WAY_OUT, this);
        getOutTimer.enabled = false;
        // Gives 3 to 9 either way for draws of 0 to 1, the size drawn first and the direction
        // second. At the end of the way out update has added 0.75 of it, so 4 becomes 7.
        logicRotateSpeed = (3 + 6 * chance()) * (chance() < 0.5f ? -1 : 1);
        logicRotateAddSpeed = 0.75f * logicRotateSpeed;
        logicRotate = LogicRotate.addToActor(this);
        logicRotate.rotateSpeed = 7;
        effectRotate2 = EffectRotate.addToActorAdvanced(this, 0, 0, 0, 0);
        // Numbers 0, 1 and 2 start at -90, 30 and 150 degrees, and 3 is back at the first, so the
        // triangles leave in three groups.
        effectRotate2.rotX = effectRotate2.rotY = i * 120 - 90;
        addComponent(new LogicDestroyOnReachY { yToReach = CameraFlash.mainCamera.boundsFOV.bottom + BELOW });
    }

    public override void setRandomPos() { }

    public override void update()
    {
        // It has to watch for the end of its scene itself. The check of destroyed comes after
        // base.update, because that can end it too, once it is far enough below the view.
        if (scene.destroyed) destroy();
        else base.update();
        if (destroyed) return;
        // Orbits and spin grow with the way out. At 0.5 a speed of 4 becomes 4 + 3 * 0.5 = 5.5,
        // the first orbit turns at 11 and the second is 75 wide.
        var way = getOutTimer.getPrctCompleted();
        (effectRotate.xDistance, effectRotate.yDistance) = (pDist.x * way, pDist.y * way);
        effectRotate2.xDistance = effectRotate2.yDistance = ORBIT * way;
        logicRotate.rotateSpeed = logicRotateSpeed + logicRotateAddSpeed * way;
        effectRotate.speedRotX = effectRotate.speedRotY = 2 * logicRotate.rotateSpeed;
        if (!isBlue) CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, radius, 0, 0);
    }

    public void turnBlueWithRandomDelay() => CallbackWaitEffect.addWaitCallFctToActor(this, turnBlue, 3 * chance());

    void turnBlue()
    {
        // Ends the harm, as update attacks only while this is false. With physics off as well, the
        // triangle stops falling.
        isBlue = true;
        renderComponent!.setAnim(ModelFlashAnimationEnum.FX_BOSS_BARRACUDA_TRIANGLE_BLUE_AMMO_ANIM);
        physicComponent!.enabled = false;
        logicRotate.rotateSpeed = logicRotateSpeed;
        var ripple = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_SINGLE_ANIM, px, py)
            .renderComponent!.animView;
        ripple.anim!.alpha = 0.5f;
        ripple.setScale(0.5f + 0.5f * chance());
        ripple.fps = 30 + 30 * chance();
        EffectShake.addToActor(this, 15, 15);
    }

    public void mergeCenter()
    {
        var middle = CameraFlash.mainCamera.startingPos;
        effectGoto = EffectGotoElastic.addToActor(this, middle.x, middle.y);
        effectGoto.prctMod = 0.01f;
        pDist.x = pDist.y = 5 + 15 * chance();
        effectRotate.speedRotX = effectRotate.speedRotY = logicRotate.rotateSpeed;
    }

    public void getOutWithDelay() => CallbackTimerEffect.addWaitCallFctToActor(this, getOut, chance() * 1000, true);

    void getOut()
    {
        letGo();
        getOutTimer.enabled = true;
    }

    void letGo()
    {
        removeComponent(effectGoto);
        effectGoto = null;
    }

    public void beat()
    {
        // A beat also ends the pull to the middle, for a triangle that was on its way there.
        letGo();
        var angle = 360 * chance();
        // The cast cuts towards zero: at 60 degrees, 12.5 and 21.65 become 12 and 21.
        EffectKickBack.addToActor(this, (int)(25 * MyMath.myCos(angle)), (int)(25 * MyMath.mySin(angle)));
        EffectShake.addToActor(this, 15, 15);
    }
}
