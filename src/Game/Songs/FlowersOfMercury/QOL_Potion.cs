/*
 * Two flasks that boil over between the strike and the outro, and the emitter that makes their
 * bubbles. Both create their LogicQOLPotionBubbles disabled, enable them in onWarningTimeComplete
 * and stop them in onOutroTimeComplete. QOL_Potion has one mouth and hands its breaking to
 * QOLExplosion when a message asks for it. QOL_Potion4 has four mouths and, in each update, passes
 * its current angle on to their emitters.
 */
namespace Qvx.Game;

/// <summary>A flask that appears, boils over for a while, and breaks when the song tells it to.</summary>
public class QOL_Potion : EffectSpawn
{
    const float SCALE = 10, SWAY = 15;
    const int BORDER = 100, SWAYS = 4;

    static readonly Messages<QOL_Potion> MESSAGES = new()
    {
        { "explode", potion => potion.explosion.explode() },
        { "explodeNoShockwave", potion => potion.explosion.explode(hasShockwaves: false) },
    };

    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    public readonly QOLExplosion explosion;
    public readonly LogicQOLPotionBubbles logicBubbles;
    /// <summary>Degrees.</summary>
    public float rotation;
    /// <summary>Along its own axis, from the strike on.</summary>
    public readonly EffectRotate effectRotate = new() { speedRotX = SWAYS, speedRotY = SWAYS };

    public QOL_Potion()
    {
        show(layers.ammoVisual, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_QOL_POTION);
        view.isLooping = false;
        view.setScale(SCALE);
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.PIECE);
        logicBubbles = addComponent(new LogicQOLPotionBubbles(this) { enabled = false });
        // Counting from 1 makes the first spark draw from number 2 on, past the 0 and 1 that
        // applyParams uses for the sway.
        explosion = new QOLExplosion(this, 1, false);
        refresh();
    }

    public static Spawn create() => new QOL_Potion();

    public override void setRandomPos() => placeInView(BORDER, BORDER);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The two draws below set where in its sway the flask begins, so that flasks need not move
        // in step. The refresh must follow, because the angle has only now been read.
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        (effectRotate.rotX, effectRotate.rotY) = (draw(0) * 360, draw(1) * 360);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        // The sway runs along the flask's own axis, a quarter turn on from rotation: at 0 degrees
        // it is 0 across and 15 up and down, at 90 degrees it is 15 across and 0 up and down.
        view.rotation = logicBubbles.rotation = rotation;
        (effectRotate.xDistance, effectRotate.yDistance) = (MyMath.myCos(rotation + 90) * SWAY, MyMath.mySin(rotation + 90) * SWAY);
        base.refresh();
    }

    public override void onWarningTimeComplete()
    {
        logicBubbles.enabled = true;
        // Its phases and distances were set earlier, but the sway joins the flask only here, so
        // the flask keeps still during the warning.
        addComponent(effectRotate);
    }

    /// <summary>
    /// Ends the bubbles and leaves the flask standing; the messages are what break it.
    /// </summary>
    public override void onOutroTimeComplete() => logicBubbles.enabled = false;

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 125, from, Foretold.FOREVER);
}

/// <summary>Four flasks in one: it turns and sways while it boils over on all sides, and may fall.</summary>
public class QOL_Potion4 : EffectSpawn
{
    const int BORDER = 100, REACH = 200, BUBBLES_EVERY = 20;
    const float FASTER = 0.2f, FALLS = 0.1f;

    /// <summary>
    /// The order counts: list is built from this array, and checkRotation pairs list[i] with
    /// SIDES[i].
    /// </summary>
    static readonly ModelSide[] SIDES = [ModelSideEnum.LEFT, ModelSideEnum.RIGHT, ModelSideEnum.DOWN, ModelSideEnum.UP];

    static readonly Messages<QOL_Potion4> MESSAGES = new()
    {
        { "rotate", potion => potion.rotate() },
        { "fall", potion => potion.fall() },
    };

    public readonly LogicSyncRenderWithTimeline logicRenderBasedOnWarning;
    /// <summary>By their sides.</summary>
    public readonly LogicQOLPotionBubbles[] list;
    public readonly LogicRotate logicRotate;
    public readonly EffectRotateWithTween logicTweenRotate = new() { xDistance = 200 };

    public QOL_Potion4()
    {
        show(layers.ammoVisual, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_QOL_POTION_4);
        view.isLooping = false;
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.PIECE);
        physicComponent = PhysicComponent.addToActor(this);
        list = Array.ConvertAll(SIDES, createBubbleLogic);
        logicRotate = LogicRotate.addToActor(this);
        (logicRotate.rotateSpeed, logicRotate.enabled) = (BossMoves.onHard(0.2f, 0.5f), false);
        logicTweenRotate.tween.ease = BossMoves.onHard(0.005f, 0.01f);
        refresh();
    }

    public static Spawn create() => new QOL_Potion4();

    LogicQOLPotionBubbles createBubbleLogic(ModelSide side)
    {
        var bubbles = addComponent(new LogicQOLPotionBubbles(this) { enabled = false });
        bubbles.setPause(BUBBLES_EVERY);
        return bubbles;
    }

    public override void setRandomPos() => placeInView(BORDER, BORDER);

    public override void update()
    {
        base.update();
        // Runs after the base update, so that the mouths take the angle the flask has now.
        if (!destroyed) checkRotation();
    }

    /// <summary>Its mouths turn with it.</summary>
    void checkRotation()
    {
        for (var i = 0; i < SIDES.Length; i++)
        {
            // A mouth at angle 0 lies 200 to the right of the centre. Bubbles rise straight up at
            // a rotation of 0, so 90 is added to send them outward, here to the right.
            var angle = view.rotation + SIDES[i].getAngle();
            list[i].rotation = angle + 90;
            list[i].offset.setTo(MyMath.myCos(angle) * REACH, MyMath.mySin(angle) * REACH);
        }
    }

    void setBoiling(bool isOn)
    {
        foreach (var bubbles in list) bubbles.enabled = isOn;
    }

    public override void onWarningTimeComplete()
    {
        setBoiling(true);
        logicRotate.enabled = true;
        addComponent(logicTweenRotate);
    }

    public override void onOutroTimeComplete() => setBoiling(false);

    /// <summary>
    /// Adds up with each message: two of them make the turn faster by 0.4.
    /// </summary>
    public void rotate() => logicRotate.rotateSpeed += FASTER;
    public void fall() => physicComponent!.gravY = FALLS;

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 260, from, Foretold.FOREVER);
}

/// <summary>Bubbles out of the mouth of a flask. They rise the way it points, and burn.</summary>
public class LogicQOLPotionBubbles(Spawn spawn) : LogicEmit(BossMoves.onHard(10, 7))
{
    const int WIDTH = 60, ABOVE = 50;

    public readonly Point offset = new();
    public int numBubbles;
    /// <summary>Degrees.</summary>
    public float rotation;
    readonly Point p = new(), v = new();

    protected override void emit(float force)
    {
        float draw(int after) => BossMoves.draw(spawn, numBubbles + after);
        // Places the bubble before any turning: up to 30 to either side of the middle, and 50
        // above it.
        p.setTo(draw(0) * WIDTH - WIDTH / 2f, -ABOVE);
        v.setTo(draw(2) * 8 - 4, -3 - 3 * draw(3));
        // Gives the velocity a new length and keeps its direction: a length of 5 with a force of 1
        // and a factor of 1.5 becomes 7.5.
        v.normalize(v.length * force * BossMoves.onHard(1, 1.5f));
        // Place and velocity turn by the same angle, so bubbles leave along the axis of the mouth.
        // The offset is not turned here; whoever sets it must have done so, as checkRotation does.
        MyMath.rotate(p, rotation);
        MyMath.rotate(v, rotation);
        let(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_QOL_BUBBLE, spawn.px + offset.x + p.x, spawn.py + offset.y + p.y, v.x, v.y);
        // A bubble uses draws 0 to 3. The count moves on last, because draw reads it at each call,
        // and the next bubble then starts on unused numbers.
        numBubbles += 4;
    }
}
