/*
 * Lets meteors fall across the map and shows what they do to its water. The base constructor sets
 * speed, spin and a start at the top of the view; update then drops trail pieces by a timer until
 * the meteor is below the surface. Scale decides the ending: under 1 a small splash, from 1 on the
 * full sequence of waves, drops, flashes and the hooks onSplash and onImpact. The volcano kind
 * uses these hooks to turn water slices blue. Delayed effects are queued on other actors, since
 * the meteor destroys itself on landing.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Falls out of the sky in a straight line, leaves a trail, and splashes where it meets the water of the map. It hits nobody.</summary>
public abstract class Meteor : GameEffect
{
    protected const float FOREGROUND_SPEED = 35;
    const float TURN = 5, LEFT_OF_VIEW = 400, ABOVE_WATER = 30, SPLASH_BELOW = 100, WAVE = 2, TRAIL_FADE = 0.05f;
    const int TRAIL_EVERY = 3;
    static readonly float[] FLASHES_MS = [0, 0, 150, 150, 300, 300];

    public readonly FxWaterMap fxWater;
    public readonly float angle, speed;
    /// <summary>From 1 on it is in front of the map, and makes waves.</summary>
    public float scale { get; private set; } = 1;
    readonly SimpleTimer simpleTimer = new() { waitMax = TRAIL_EVERY, wait = TRAIL_EVERY };
    readonly PhysicComponentTimed physicComponentTimed;

    protected static CameraFlash camera => CameraFlash.mainCamera;
    protected static CameraFlashContainers layers => CameraFlashContainers.instance;

    protected Meteor(ModelFlashAnimation look, FxWaterMap pFxWater, float pAngle, float pSpeed)
    {
        (fxWater, angle, speed) = (pFxWater, pAngle, pSpeed);
        renderComponent = RenderComponent.addToActor(this, layers.backFxVisual, look);
        // The angle is in degrees and y grows downwards, so 90 falls straight down: at speed 30
        // that is vx 0, vy 30.
        physicComponentTimed = PhysicComponentTimed.addToActor(this);
        (physicComponentTimed.vx, physicComponentTimed.vy) = along(speed);
        LogicRotate.addToActor(this).rotateSpeed = TURN;
        renderComponent.animView.rotation = angle + 90;
        placeUp();
        refresh();
    }

    (float, float) along(float speed) => (MyMath.myCos(angle) * speed, MyMath.mySin(angle) * speed);

    /// <summary>
    /// Set it before the landing: the scale also picks the kind of splash and narrows the trail.
    /// </summary>
    public void setScale(float pScale)
    {
        scale = pScale;
        renderComponent!.animView.setScale(pScale);
    }

    /// <summary>
    /// A view from 0 to 1000 gives a start between -400 and 600, which leaves room for a fall
    /// slanting to the right.
    /// </summary>
    public void placeUp() => setPos(camera.getRandomXInBounds(MathFlash.random()) - LEFT_OF_VIEW, camera.boundsFOV.y);

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // With y growing downwards, a surface value smaller than py means the meteor is already
        // under water.
        if (fxWater.getHeightAt(px) < py)
        {
            splashAndDestroy();
            return;
        }
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        leaveTrail();
    }

    void leaveTrail()
    {
        // Up to 35 to each side at full scale, 17.5 at scale 0.5.
        float near() => scale * (70 * MathFlash.random() - 35);
        var piece = createFx(renderComponent!.animView.visual!, trail, px + near(), py + near());
        // The piece gets 20 to 40 percent of the meteor's speed, 6 to 12 for a speed of 30, and so
        // falls behind.
        piece.physicComponent = PhysicComponent.addToActor(piece);
        (piece.physicComponent.vx, piece.physicComponent.vy) = along(speed * (0.2f + 0.2f * MathFlash.random()));
        LogicRotate.addToActor(piece);
        paintTrail(piece.renderComponent!.animView.anim!);
        var fade = LogicFadeInAlphaToDestroy.addToActor(piece);
        (fade.wait, fade.alphaFadeSpeed) = (10, TRAIL_FADE);
    }

    void splashAndDestroy()
    {
        if (scale < 1) GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, smallSplash, px, fxWater.getHeightAt(px));
        else splashInForeground();
        // Comes last, because the splash and its hooks still read the meteor's place.
        destroy();
    }

    void splashInForeground()
    {
        fxWater.fakeWaveMedium(px, WAVE);
        onSplash();
        throwDrops(px, py - ABOVE_WATER);
        GameEffectPlayOnce.createStaticFx(layers.fake3dVisual, bigSplash, px, py + SPLASH_BELOW).renderComponent!.animView.sendToBack();
        // Copied for the delayed calls, which must show the place of the landing whatever becomes
        // of the meteor.
        var (x, y) = (px, py);
        // they come when it is gone
        foreach (var wait in FLASHES_MS) CallbackTimerEffect.addWaitCallFctToActor(MainGame.dummyActor, () => explosion(x, y), wait, true);
        onImpact();
    }

    /// <summary>
    /// It can run after destroy, so it should use what is passed in, the layers and the fixed
    /// values of the kind, not renderComponent. The offsets go from -75 to 25 across and from -30
    /// to 45 down.
    /// </summary>
    void explosion(float x, float y)
    {
        var view = GameEffectPlayOnce.createStaticFx(
            layers.fake3dVisual, flash, x + 100 * MathFlash.random() - 75, y + 75 * MathFlash.random() - 30).renderComponent!.animView;
        view.fps = 30;
        view.setScale(flashScale);
        view.anim!.alpha = 0.5f;
        Utils.setColorOknar(view.anim, 0xFF2071);
    }

    // what one kind does otherwise than the other

    protected abstract ModelFlashAnimation trail { get; }
    protected abstract ModelFlashAnimation bigSplash { get; }
    protected abstract ModelFlashAnimation smallSplash { get; }
    protected abstract ModelFlashAnimation flash { get; }
    protected virtual float flashScale => 1;
    protected abstract void throwDrops(float x, float y);
    protected virtual void paintTrail(DisplayObject piece) { }
    /// <summary>
    /// Runs in the foreground splash only, after the wave and before the drops; onImpact follows
    /// once the flashes are queued.
    /// </summary>
    protected virtual void onSplash() { }
    protected virtual void onImpact() { }
}

/// <summary>It comes with the boss, on every second beat.</summary>
public class FxParadiseMeteor(FxWaterMap pFxWater, float pAngle, float pSpeed = 30) : Meteor(FX_PARADISE_METEOR, pFxWater, pAngle, pSpeed)
{
    const float BACKGROUND_SPEED = 10;

    protected override ModelFlashAnimation trail => FX_PARADISE_METEOR_PARTICLE;
    protected override ModelFlashAnimation bigSplash => FX_VOLCANO_BIG_SPLASH_BOAT_LAND_ANIM;
    protected override ModelFlashAnimation smallSplash => FX_PARADISE_METEOR_SPLASH;
    protected override ModelFlashAnimation flash => HERO_DASH_ANIM;

    public static FxParadiseMeteor createInForeground(FxWaterMap pWater, float pAngle) => new(pWater, pAngle, FOREGROUND_SPEED);

    /// <summary>Small and dark, behind everything.</summary>
    public static FxParadiseMeteor createInBackground(FxWaterMap pWater, float pAngle)
    {
        var meteor = new FxParadiseMeteor(pWater, pAngle, BACKGROUND_SPEED);
        // Half scale is under 1, so this one also gets the small splash and makes no waves.
        meteor.setScale(0.5f);
        var view = meteor.renderComponent!.animView;
        view.addChildOnNewParent(layers.mapBackVisual);
        Utils.setColorOknar(view.anim, 0, 0, 0, 0.75f);
        view.anim!.alpha = 0.5f;
        return meteor;
    }

    public static void splash(float x, float y) => WaterDrops.splash(FX_WATER_BOAT_PARTICLE_PINK_DARK_ANIM, x, y);
    public static void splashBig(float x, float y) => WaterDrops.splashBig(FX_WATER_BOAT_PARTICLE_PINK_ANIM, x, y);

    protected override void throwDrops(float x, float y)
    {
        splash(x, y);
        splashBig(x, y);
    }
}

/// <summary>It cools the hot sea: where it lands, the water turns blue, and on from there to both sides.</summary>
public class FxVolcanoBlueMeteor(FxWaterMap pFxWater, float pAngle, float pSpeed = 30) : Meteor(VOLCANO_BLUE_SPIKES, pFxWater, pAngle, pSpeed)
{
    const int SPREADS = 19, BETWEEN_SLICES = 10;

    /// <summary>
    /// Looked at once, when toBlue starts; slices already queued still turn if it goes false later.
    /// </summary>
    public bool canTransitiontoBlue = true;
    public Callback? callOnImpact;

    protected override ModelFlashAnimation trail => FX_VOLCANO_METEOR_PARTICLE;
    protected override ModelFlashAnimation bigSplash => FX_VOLCANO_BIG_SPLASH_BOAT_LAND_BLUE;
    protected override ModelFlashAnimation smallSplash => FX_WATER_BOAT_PARTICLE_BLUE_ANIM;
    protected override ModelFlashAnimation flash => FX_RIPPLE_SINGLE_ANIM;
    protected override float flashScale => 0.25f;

    public static FxVolcanoBlueMeteor createInForeground(FxWaterMap pWater, float pAngle) => new(pWater, pAngle, FOREGROUND_SPEED);

    public static void splash(float x, float y) => WaterDrops.splash(FX_WATER_BOAT_PARTICLE_BLUE_ANIM, x, y);
    public static void splashBig(float x, float y) => WaterDrops.splashBig(FX_WATER_BOAT_PARTICLE_BLUE_ANIM, x, y);

    protected override void throwDrops(float x, float y)
    {
        splash(x, y);
        splashBig(x, y);
    }

    /// <summary>A tinted meteor leaves a tinted trail.</summary>
    protected override void paintTrail(DisplayObject piece)
    {
        ref var colour = ref piece.transform.colorTransform.color;
        // The ref writes into the piece itself, not into a copy. The piece keeps its own A and
        // takes the other channels from the meteor.
        colour = renderComponent!.animView.anim!.transform.colorTransform.color with { A = colour.A };
    }

    protected override void onSplash() => toBlue(px);
    protected override void onImpact() => callOnImpact?.call();

    public void toBlue(float x)
    {
        if (!canTransitiontoBlue) return;
        transitionToBlueAt(x);
        for (var i = 1; i <= SPREADS; i++)
        {
            // Declared inside the loop so that each queued call keeps its own reach: the third
            // pair lies three slices out and waits 30, the last lies 19 out and waits 190.
            var reach = i * fxWater.distBetweenSlice;
            CallbackWaitEffect.addWaitCallFctToActor(fxWater, () => transitionToBlueAt(x - reach), i * BETWEEN_SLICES);
            CallbackWaitEffect.addWaitCallFctToActor(fxWater, () => transitionToBlueAt(x + reach), i * BETWEEN_SLICES);
        }
    }

    public void transitionToBlueAt(float x)
    {
        // Where there is no slice nothing happens, and one marked transitionned is left alone, so
        // that landings close together do not start its change again.
        if (fxWater.getSliceAt(x) is { transitionned: false } slice) slice.TransitionTo(FX_MAP_WATER_SLICE_VOLCAN_TO_BLUE, FX_MAP_WATER_SLICE_VOLCAN_BLUE);
    }
}
