/*
 * Shows three separate effects around boss fights, none of which calls another. The bursting arm
 * plays a clip where the arm was, and a frame of that clip throws out the pieces. The vine plays a
 * clip once at the camera's place and goes when its outro time is over. The circles show their
 * warning marks from the start; stopToEnd later leaves a spinning square in the world at the place
 * of each line mark.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>An arm of the last boss bursts, and its pieces fall. They hurt nobody.</summary>
public class FxBossFinal2ArmDie : GameEffect
{
    const int BURST = 2, PIECES = 4;
    static readonly ModelFlashAnimation[] PARTS = [FX_BROKEN_ARM_1_ANIM, FX_BROKEN_ARM_2_ANIM, FX_BROKEN_ARM_3_ANIM, FX_BROKEN_ARM_4_ANIM];

    public readonly MovieClip visual;

    public FxBossFinal2ArmDie(MovieClip arm)
    {
        visual = arm;
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, FX_BOSS_PART_DIE_ANIM);
        var view = renderComponent.animView;
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(explode), BURST);
        // The end of the clip removes only this effect. The pieces are actors of their own and go
        // on falling.
        view.addEndCallback(new Callback(destroy));
        view.setScale(arm.scaleX);
        // These are the arm's own coordinates. Where its ring stands elsewhere, the caller has to
        // move the effect before frame 2, because explode reads px and py then.
        setPos(arm.x, arm.y);
        refresh();
    }

    public void explode()
    {
        var layer = CameraFlashContainers.instance.backFxVisual;
        GameEffectPlayOnce.createStaticFx(layer, FX_BUBBLE_POP_ANIM, px, py).renderComponent!.animView.setScale(0.5f);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 30, 30);
        for (var i = 0; i < PIECES; i++)
        {
            // Each piece picks its kind anew, so one kind may come twice. A random 0.5 gives index
            // 2 and no shift from the middle.
            var piece = createFx(layer, PARTS[(int)(MathFlash.random() * PARTS.Length)], px + around(100), py + around(100));
            // Negative vy throws the piece up first, at 2 to 8, and gravity then turns it: a
            // random 0.5 gives -5.
            var physic = piece.physicComponent = PhysicComponent.addToActor(piece);
            (physic.vx, physic.vy, physic.gravY) = (around(10), -6 * MathFlash.random() - 2, 0.25f);
            LogicRotate.addToActor(piece).rotateSpeed = 5 + 10 * MathFlash.random();
            LogicDestroyOutsideOfCamBounds.addToActor(piece);
        }
    }

    static float around(float width) => width * MathFlash.random() - width / 2;
}

/// <summary>Pushes towards the mouth of the last boss, once.</summary>
public class FxBossFinalVine : EffectSpawn
{
    public FxBossFinalVine()
    {
        show(layers.backFxVisual, BOSS_FINAL_BOSS_2_OUTRO_PUSHTOWARD_MOUTH_ANIM);
        view.isLooping = false;
    }

    public static Spawn create() => new FxBossFinalVine();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
    public override void onOutroTimeComplete() => destroy();
}

/// <summary>The two big circles of a boss with pipes. Their marks become squares.</summary>
public class FxBossNewGameCircle : GameEffect
{
    const int WARNINGS = 3, SPIN = 5;
    static readonly string[] CIRCLES = ["circleMc1", "circleMc2"];
    static readonly Point tempPoint = new();

    public FxBossNewGameCircle()
    {
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, BOSS_NEWGAME_PART4_CANON_BIG_CIRCLE_2_ANIM);
        setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);
        // Warnings count from 1, while the lines in stopToEnd count from 0. A path that is not
        // there is passed over.
        foreach (var circle in CIRCLES)
            for (var i = 1; i <= WARNINGS; i++)
                if (clip.getChildByPath(circle + ">warningMc" + i) is { } warning)
                    warning.visible = true;
        refresh();
    }

    MovieClip clip => renderComponent!.animView.anim!;

    public void stopToEnd()
    {
        foreach (var circle in CIRCLES)
            for (var i = 0; clip.getChildByPath(circle + ">circleLineMc" + i) is MovieClip line; i++)
                for (var mark = line.firstChild; mark != null; mark = mark.nextSibling)
                    leaveSquare(mark);
    }

    static void leaveSquare(DisplayObject mark)
    {
        // The point is shared and still holds the last mark's result, so it goes back to the
        // mark's own origin first.
        tempPoint.setTo(0, 0);
        mark.localToGlobal(tempPoint);
        // The mark's place is now global, but a square is placed in the world, so the camera
        // converts it.
        var place = CameraFlash.mainCamera.getCoordInWorld(tempPoint.x, tempPoint.y);
        var square = Square.create();
        square.setPos(place.x, place.y);
        square.physicComponent!.stopMovement();
        square.rotSpeed = SPIN;
        square.refresh();
    }

    public void shakeOnRipples()
    {
        EffectShakeRotateUI.addToActor(this, clip, 10);
        EffectFadeOut.addToActor(this, 50, 0xFFFFFF);
    }
}
