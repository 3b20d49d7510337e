/*
 * Slides a trumpet in from the left or right edge and lets it blow clippings, which are
 * RoundSpikes with another look. A blow starts from the "shoot" message, or by itself at the
 * strike if shootOnceAuto is set. It runs the child clip to its last frame: update fires the
 * clippings when the clip shows frame 50, and reaching the end fades the trumpet away. leftRight
 * and size mirror and scale the picture, the slide and the place of the bell alike, so they must
 * agree.
 */
namespace Qvx.Game;

/// <summary>A trumpet slides in from a side, blows a fan of clippings once, and leaves.</summary>
public class Telvo_Trumpet : Prop
{
    const int BLOWS = 50, OUTSIDE = 300, ROCKS = 5;
    const float BELL_X = 269, BELL_Y = 78, DRIFT = 100, CLIPPING = 40;

    static readonly Messages<Telvo_Trumpet> MESSAGES = new() { { "shoot", trumpet => trumpet.shoot() } };

    public readonly LogicGotoFrame logicGotoFrame;
    /// <summary>Shares of the usual.</summary>
    public float size = 1, speed = 1;
    public ModelSide sideChoice = ModelSideEnum.RIGHT;
    public readonly LogicRotateDance logicRotateDance;
    /// <summary>-1 on the left side.</summary>
    public int leftRight = 1;
    /// <summary>Clippings to a blow.</summary>
    public int num;
    /// <summary>
    /// Number of the next draw, not of blows: each clipping takes two, so a blow of 10 moves it on
    /// by 20.
    /// </summary>
    public int numShoot;
    public bool shootOnceAuto;
    readonly EffectRotate effectRotate;
    readonly Point offset = new();
    float startPosY;
    /// <summary>
    /// Set by the first blow and not cleared again, which is what limits a trumpet to one.
    /// </summary>
    bool isBlowing;

    public Telvo_Trumpet()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_TELVO_TRUMPET);
        view.gotoAndStop(1);
        // Without the child clip the animation counts as a single frame.
        logicGotoFrame = addComponent(new LogicGotoFrame(childMc?.totalFrames ?? 1, childMc));
        logicGotoFrame.quickGoto();
        logicRotateDance = addComponent(new LogicRotateDance(childMc) { angle = ROCKS, rotSpeed = 1 });
        effectRotate = EffectRotate.addToActorAdvanced(this, 30, 100, 0.17f, 0.3f);
    }

    public static Spawn create() => new Telvo_Trumpet();

    MovieClip? childMc => clip?.getChildByName("childMc") as MovieClip;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        startPosY = py;
        // Size and speed come as percentages: 150 becomes 1.5.
        size = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        speed = m.getNumber(ModelParamEnum.SPEED) * 0.01f;
        num = (int)m.getNumber(ModelParamEnum.NUM_SPIKES);
        sideChoice = m.getSide();
        leftRight = sideChoice.isLeft() ? -1 : 1;
        shootOnceAuto = m.getBoolStr("shootOnceAuto");
        (view.scaleX, view.scaleY) = (size * leftRight, size);
        logicRotateDance.rotSpeed = speed;
        (effectRotate.rotX, effectRotate.rotY) = (draw(1) * 360, draw(0) * 360);
        // This and the next line multiply what the constructor set, so applying parameters twice
        // to one trumpet would scale the sway twice.
        effectRotate.speedRotY *= speed;
        effectRotate.yDistance *= size;
        refresh();
    }

    public override void update()
    {
        // Must come before the base update: the place is worked out afresh from the edge of the
        // view, and the sway is then added to it.
        refreshPos();
        base.update();
        if (!destroyed && isBlowing && childMc?.currentFrame == BLOWS) shootProjectile();
    }

    void refreshPos()
    {
        var bounds = CameraFlash.mainCamera.boundsFOV;
        var left = timeline.getTimeLeftWarningPrct();
        // the sway comes on top
        effectRotate.resetChanges();
        // On the right at size 1, the trumpet is 300 beyond the edge with all the warning left, 75
        // with half, and at the edge with none. leftRight mirrors this for the left side.
        setPos((leftRight < 0 ? bounds.left : bounds.right) + left * left * OUTSIDE * leftRight * size, startPosY);
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        if (shootOnceAuto) shoot();
    }

    public void shoot()
    {
        if (isBlowing) return;
        isBlowing = true;
        logicGotoFrame.quickGoto(1);
        logicGotoFrame.setFrameToLast();
        // The blow itself leads to the fade, so the trumpet goes without waiting for the outro.
        logicGotoFrame.callbackOnReach = new Callback(fadeToDestroy);
    }

    void shootProjectile()
    {
        for (var i = 0; i < num; i++) createParticle2();
    }

    void createParticle2()
    {
        // The order of the two draws matters, since each moves numShoot on. a runs from 0 to 1 and
        // spreads the fan, while b runs from 0.5 to 2 and sets both speed and spin.
        float a = draw(numShoot++), b = draw(numShoot++) * 1.5f + 0.5f, tilt = childMc!.rotation * leftRight;
        var piece = new RoundSpikes { modelFlashAnim = ModelFlashAnimationEnum.FX_TELVO_CONFETTI, size = size * CLIPPING };
        piece.rotateSpeed += b * 5;
        offset.setTo(-4 * leftRight * b, -2 * b);
        // Fans the clippings out over 15 degrees: an a of 0 turns the velocity by 30 and an a of 1
        // by 15, each with the trumpet's tilt added.
        MyMath.rotate(offset, -15 * a + 30 + tilt);
        (piece.physicComponent!.vx, piece.physicComponent.vy, piece.physicComponent.gravY) = (offset.x, offset.y, 0.05f);
        // Finds the bell from the trumpet's middle, then turns it by the tilt, so clippings leave
        // the bell wherever the rocking has carried it.
        offset.setTo(-BELL_X * leftRight * size, -BELL_Y * size);
        MyMath.rotate(offset, tilt);
        piece.setPos(px + offset.x, py + offset.y);
        // the push back dies away, and takes it on from the bell
        EffectKickBack.addToActor(piece, DRIFT * leftRight, 0).onStart.addCallback(new Callback(() => piece.moveBy(-DRIFT * leftRight, 0)));
        piece.refresh();
    }

    void fadeToDestroy() => fadeAway();

    public override void onOutroTimeComplete()
    {
        // With shootOnceAuto the end of the blow does the fading. Otherwise it happens here, even
        // if no message ever came.
        if (!shootOnceAuto) fadeToDestroy();
    }

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    public override void foretell(Foretold danger, float from, float to) =>
        danger.band(px, py, leftRight < 0 ? -16 : 196, 60 * size, from, Foretold.FOREVER, length: 300 * size);

    /// <summary>
    /// Clippings are RoundSpikes, so newcomers of that type count as announced by the trumpet.
    /// </summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is RoundSpikes ? ALWAYS : 0;
}
