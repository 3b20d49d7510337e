using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// At big moments of the story debris is thrown across the view, or drawn in from its edges, with a flash now and then. Whoever wants it moves the point
/// and enables or disables this; what has been thrown finishes on its own. None of it hurts.
/// </summary>
public abstract class LogicThrowDebris : ActorComponent
{
    const uint WHITE = 0xFFFFFF;
    const float SCATTER = 30;

    readonly int pieces;

    public readonly SimpleTimer timer, timer2;
    public float x, y;
    /// <summary>A factor on how fast it speeds away.</summary>
    public float spd = 1;
    public ModelFlashAnimation modelAnim;

    protected static CameraFlash camera => CameraFlash.mainCamera;
    protected static CameraFlashContainers layers => CameraFlashContainers.instance;
    protected virtual ModelFlashAnimation flashAnim => HERO_DASH_ANIM;
    protected virtual DisplayObjectContainer flashLayer => layers.mapBackVisual;

    /// <summary>So many pieces each time, and steps between two times and between two flashes; no steps mean never.</summary>
    protected LogicThrowDebris(ModelFlashAnimation modelAnim, int pieces = 1, int every = 1, int flashEvery = 0)
    {
        (this.modelAnim, this.pieces) = (modelAnim, pieces);
        (timer, timer2) = (new SimpleTimer { waitMax = every }, new SimpleTimer { waitMax = flashEvery });
    }

    public override void update()
    {
        base.update();
        timer.update();
        if (timer2.enabled) timer2.update();
        checkToCreateNew();
        checkToRipple();
    }

    void checkToCreateNew()
    {
        if (!timer.isCompleted()) return;
        timer.reset();
        for (var i = 0; i < pieces; i++) createOne();
    }

    void checkToRipple()
    {
        if (!timer2.isCompleted()) return;
        timer2.reset();
        createRipple();
    }

    public abstract void createOne();
    public void createRipple() => GameEffectPlayOnce.createStaticFx(flashLayer, flashAnim, near(x, SCATTER), near(y, SCATTER));

    protected static float near(float middle, float reach) => middle + (2 * MathFlash.random() - 1) * reach;

    /// <summary>It speeds up for as long as it is seen.</summary>
    protected static void push(Actor piece, float degrees, float force)
    {
        piece.physicComponent = PhysicComponent.addToActor(piece);
        (piece.physicComponent.gravX, piece.physicComponent.gravY) = (force * MyMath.myCos(degrees), force * MyMath.mySin(degrees));
    }

    /// <summary>Half of the pieces begin white.</summary>
    protected static void tint(Actor piece, float speed)
    {
        if (MathFlash.random() < 0.5f) EffectFadeOut.addToActor(piece, (int)(15 * speed + 15), WHITE);
    }

    protected static void fadeIn(Actor piece)
    {
        var clip = piece.renderComponent!.animView.anim!;
        clip.alpha = 0;
        piece.addComponent(new LogicAlphaOnOff(clip) { easeSpeed = 0.1f });
    }
}

/// <summary>A great tree breaks.</summary>
public class LogicThrowDebrisAllOver() : LogicThrowDebris(FX_PARADISE_METEOR, every: 1, flashEvery: 15)
{
    protected override ModelFlashAnimation flashAnim => FX_PARADISE_METEOR_IMPACT;

    public override void createOne()
    {
        var piece = GameEffect.createFx(layers.mapBackVisual, modelAnim, near(x, 30), near(y, 30));
        var speed = 1 + MathFlash.random();
        var view = piece.renderComponent!.animView;
        view.setScale(2.5f - speed);
        tint(piece, speed);
        var force = speed * spd;
        // some are only light
        if (MathFlash.random() < 0.5f)
        {
            piece.renderComponent.setAnim(HERO_DASH_ANIM);
            view.fps = 30;
            view.setScale((2.5f - speed) / 2);
            force *= 0.3f;
        }
        push(piece, 360 * MathFlash.random(), force);
        LogicDestroyOutsideOfCamBounds.addToActor(piece);
    }
}

/// <summary>Small pieces fly off in all directions, or in those that a moment allows.</summary>
public abstract class LogicThrowDebrisOutwards(ModelFlashAnimation modelAnim, int pieces, int flashEvery) : LogicThrowDebris(modelAnim, pieces, 1, flashEvery)
{
    protected abstract float force { get; }
    protected virtual float slowest => 1;
    protected virtual float fastest => 5;
    protected virtual float largest => 2.5f;
    protected virtual float turns => 0;
    protected virtual float margin => 100;
    protected virtual float direction => 360 * MathFlash.random();

    public override void createOne()
    {
        var piece = GameEffect.createFx(layers.mapBackVisual, modelAnim, near(x, 5), near(y, 5));
        var speed = slowest + (fastest - slowest) * MathFlash.random();
        push(piece, direction, force * speed);
        piece.renderComponent!.animView.setScale((largest - speed) * 0.25f);
        if (turns != 0) piece.addComponent(new LogicRotate { rotateSpeed = turns });
        tint(piece, speed);
        fadeIn(piece);
        LogicDestroyOutsideOfCamBounds.addToActor(piece).offset = margin;
    }
}

/// <summary>Something that ought to stay together falls apart.</summary>
public class LogicThrowDebrisAllOverNewGame() : LogicThrowDebrisOutwards(ENEMY_ROUND_SPIKES_ANIM, pieces: 1, flashEvery: 35)
{
    protected override float force => 0.04f;
}

public class LogicThrowDebrisTrailer() : LogicThrowDebrisOutwards(VOLCANO_BLUE_SPIKES, pieces: 3, flashEvery: 35)
{
    protected override float force => 0.08f;
    protected override float slowest => 2;
    protected override float fastest => 10;
    protected override float turns => 15;
}

/// <summary>The mountain spits upwards.</summary>
public class LogicThrowDebrisAllOverVolcanoBlue() : LogicThrowDebrisOutwards(VOLCANO_BLUE_SPIKES, pieces: 2, flashEvery: 0)
{
    protected override float force => 0.5f;
    protected override float largest => 5;
    protected override float margin => 500;
    protected override float direction => 70 * MathFlash.random() - 125;
}

/// <summary>Confetti of triangles: a friend is free.</summary>
public class LogicThrowDebrisAllOverIndustryFriendSaved() : LogicThrowDebris(FX_TRIANGLE_UNLOCK, every: 3)
{
    const int ABOVE = 50;

    public override void createOne()
    {
        var view = camera.boundsFOV;
        // the scene itself lies before the map
        var piece = GameEffect.createFx(layers.foreFxVisual, modelAnim, view.left + MathFlash.random() * view.width, view.top - ABOVE);
        var speed = 1 + 4 * MathFlash.random();
        push(piece, 90, 0.01f * speed);
        piece.addComponent(new LogicRotate { rotateSpeed = speed });
        piece.renderComponent!.animView.setScale((2.5f - speed) * 0.5f);
        piece.renderComponent.animView.anim!.alpha = 0.25f + 0.25f * MathFlash.random();
        LogicDestroyOutsideOfCamBounds.addToActor(piece);
    }
}

/// <summary>Pieces come in from all sides to the middle of the view.</summary>
public abstract class LogicThrowDebrisInwards(ModelFlashAnimation modelAnim, int pieces, int every, int flashEvery)
    : LogicThrowDebris(modelAnim, pieces, every, flashEvery)
{
    const int OUTSIDE = 100, ABOVE_MIDDLE = 20;

    /// <summary>Where a scene has room for the pieces, if not in their usual place.</summary>
    public DisplayObjectContainer? layer;

    protected abstract DisplayObjectContainer pieceLayer { get; }
    protected override DisplayObjectContainer flashLayer => layers.backFxVisual;
    protected virtual float scale => 1;
    protected virtual float alpha => 1;
    /// <summary>After a flash a clip has its own colour again.</summary>
    protected virtual bool flashes => true;

    public override void update()
    {
        (x, y) = (camera.px, camera.py);
        base.update();
    }

    public override void createOne()
    {
        var piece = GameEffect.createFx(layer ?? pieceLayer, modelAnim);
        setRandomPosOnEdge(piece);
        var speed = 1 + MathFlash.random();
        var flight = piece.addComponent(new LogicGotoEaseInOut { distToEaseOut = 20 });
        flight.pos.setTo(camera.px, camera.py - ABOVE_MIDDLE);
        flight.speedUp(speed);
        var view = piece.renderComponent!.animView;
        view.gotoAndStop(1);
        view.setScale((2.5f - speed) * scale);
        view.anim!.alpha = alpha;
        Utils.setColorOknar(view.anim, 0xD5 / 255f, 0xF6 / 255f, 0xFC / 255f, 1);
        if (flashes) tint(piece, speed);
        LogicFadeInAlphaToDestroy.addToActor(piece).wait = 30;
        piece.refresh();
    }

    public static void setRandomPosOnEdge(Actor fx)
    {
        var view = camera.boundsFOV;
        float x = camera.getRandomXInBoundsAwayFromBorder(MathFlash.random(), OUTSIDE),
            y = camera.getRandomYInBoundsAwayFromBorder(MathFlash.random(), OUTSIDE);
        var isFirst = MathFlash.random() < 0.5f;
        if (MathFlash.random() < 0.5f) x = isFirst ? view.left - OUTSIDE : view.right + OUTSIDE;
        else y = isFirst ? view.top - OUTSIDE : view.bottom + OUTSIDE;
        fx.setPos(near(x, 5), near(y, 5));
    }
}

/// <summary>Light gathers.</summary>
public class LogicThrowDebrisAllOverCavernIntro() : LogicThrowDebrisInwards(HERO_PARTICULE_CIRCLE, pieces: 2, every: 1, flashEvery: 35)
{
    protected override DisplayObjectContainer pieceLayer => layers.backFxVisual;
}

/// <summary>The same, behind the map.</summary>
public class LogicThrowDebrisAllOverTutoBoss() : LogicThrowDebrisInwards(HERO_PARTICULE_CIRCLE, pieces: 2, every: 1, flashEvery: 35)
{
    protected override DisplayObjectContainer pieceLayer => layers.mapBackVisual;
}

/// <summary>Somebody gathers strength. How often a piece comes is up to whoever made this.</summary>
public class LogicMapIndustry_Part5_ThrowDebrisCharging() : LogicThrowDebrisInwards(ENEMY_ROUND_SPIKES_ANIM, pieces: 1, every: 1, flashEvery: 0)
{
    protected override DisplayObjectContainer pieceLayer => layers.mapBackVisual;
    protected override float scale => 0.5f;
    protected override float alpha => 0.5f;
    protected override bool flashes => false;
}

/// <summary>All songs of a run burst with joy, within the screen that shows them.</summary>
public class LogicThrowDebrisAllOverChallengeComplete(DisplayObjectContainer particleContainerMc)
    : LogicThrowDebris(FX_WATER_BOAT_PARTICLE_BLUE_INDUSTRY, pieces: 2)
{
    const float SPREAD = 50;

    static readonly Rectangle BOUNDS = new(-1280, -720, 2560, 1440);

    public override void createOne()
    {
        var spark = UIEffect.createStaticUiFx(modelAnim, near(x, SPREAD), near(y, SPREAD));
        spark.autoDestroyOnEnd = false;
        spark.renderComponent!.animView.addChildOnNewParent(particleContainerMc);
        var speed = 1 + 4 * MathFlash.random();
        push(spark, 360 * MathFlash.random(), 0.1f * speed);
        spark.renderComponent.animView.setScale((5 - speed) * 0.25f);
        tint(spark, speed);
        fadeIn(spark);
        LogicDestroyOutsideOfBounds.addToActor(spark, BOUNDS, false, 0);
    }
}
