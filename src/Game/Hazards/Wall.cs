/*
 * Strikes from an edge of the view with a slab of art, building on BeamOnCamEdge. The constructor
 * picks a side, applyParams prepares the running texture if the look has one, and showLook derives
 * the half width from the scale. While the warning lasts, drawDangerZone marks the lane;
 * onWarningTimeComplete then shoots the beam, shakes the wall and lets the texture run. The mark
 * depends on the wall's place and existence, so start, update and destroy ask DangerZone to
 * refresh.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A thick slab that slams in from an edge of the view. It hurts by a rectangle in its art, from its creation on:
/// the art keeps that rectangle away while the wall only warns.
/// </summary>
public class Wall : BeamOnCamEdge
{
    /// <summary>To either side of its middle.</summary>
    public const float THICKNESS = 82;
    const float LENGTH = 1500;
    const int SHAKE = 30;
    const int KICK_BACK_X = 60, KICK_BACK_Y = 40, KICK_BACK_STEPS = 10;
    const int FLASH = 5, TINT = 8;

    /// <summary>Consecutive walls without a side of their own come from different axes.</summary>
    static bool nextOnIsHorizontal;

    /// <summary>Marks where it will strike.</summary>
    public bool showWarning = true;
    /// <summary>Runs the texture of the looks that have one.</summary>
    public LogicGotoFrameLoop? zipperGoToFrame;

    public Wall()
    {
        offset = 0;
        startColAtStart = true;
        logicRenderBasedOnWarning.setFrames(AttackFrames.WALL);
        setRandomSide();
        // Flipped after the choice: from false, the first wall gets DOWN or UP and the second
        // RIGHT or LEFT. Each new wall flips it, whatever side it is given later.
        nextOnIsHorizontal = !nextOnIsHorizontal;
    }

    public static Spawn createWall() => new Wall();
    internal static void reset() => nextOnIsHorizontal = false;

    protected override ModelFlashAnimation plainLook => ENEMY_WALL_ANIM;
    protected override bool crumbles => false;
    protected override DisplayObjectContainer layer => CameraFlashContainers.instance.ammoVisual;
    // what hurts is in the art
    protected override float artStart => 0;

    /// <summary>
    /// Null when the art is absent, has no child of that name, or has one that is no MovieClip;
    /// users of it must allow for that.
    /// </summary>
    MovieClip? wallMc => beamMc?.getChildByName("wallMc") as MovieClip;

    public bool isZipper() => modelAnim == ENEMY_WALL_ZIPPER || modelAnim == ENEMY_WALL_ZIPPER_MEDIUM;

    public void setRandomSide()
    {
        if (draw(2) < 0.5f) pointTo(nextOnIsHorizontal ? ModelSideEnum.RIGHT : ModelSideEnum.DOWN);
        else pointTo(nextOnIsHorizontal ? ModelSideEnum.LEFT : ModelSideEnum.UP);
    }

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var track = ActorNormalLevelLogic.getNormalLevelLogic()?.getCurrentModelSong();
        // False only on INTERLACED, and only if the parameter is present and false; a missing
        // parameter leaves the warning on.
        showWarning = track != ModelSoundTrackEnum.INTERLACED || !m.metaParams.hasParam(ModelParamEnum.SHADOW_VISIBLE)
            || m.metaParams.getBool(ModelParamEnum.SHADOW_VISIBLE);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        removeComponent(zipperGoToFrame);
        // Cleared because parameters can be applied again with another look; runTexture would
        // otherwise still switch the removed component.
        zipperGoToFrame = null;
        if (!isZipper() || wallMc is not { } texture) return;
        texture.stop();
        zipperGoToFrame = LogicGotoFrameLoop.addToActor(this, texture);
        // The texture stands still until the strike starts it.
        stopZipperAnim();
    }

    protected override void showLook()
    {
        base.showLook();
        // Half the width across the lane, also used for the mark: a scale of 0.5 gives 41, and so
        // a lane 82 wide.
        radius = scale * THICKNESS;
    }

    public override void start()
    {
        base.start();
        DangerZone.refreshDangerZone();
    }

    public override void update()
    {
        // Kept from before the base update, which may move the wall; a refresh is asked for only
        // if it did.
        float x = px, y = py;
        base.update();
        if (px != x || py != y) DangerZone.refreshInThisStep();
    }

    public override void HandleCollision()
    {
        // Art without a collMc clip falls back on the collision of the base class.
        if (wallMc?.getChildByName("collMc") is not { } area)
        {
            base.HandleCollision();
            return;
        }
        // the places of the clips above add up; only the whole wall is turned
        float x = area.x + area.parent!.x + beamMc!.x, y = area.y + area.parent.y + beamMc.y;
        // Turns the offset of the clip by the side's angle: at 90 degrees an offset of (100, 0)
        // becomes (0, 100).
        float sideAngle = modelSide.getAngle(), cos = MyMath.myCos(sideAngle), sin = MyMath.mySin(sideAngle);
        CollisionRectangleComponent.attackTargets(this, Hero.allCollisionEnemy, px + x * cos - y * sin, py + x * sin + y * cos,
            area.scaleX, MathF.Abs(scale) * area.scaleY, area.rotation + sideAngle);
    }

    public override void onWarningTimeComplete()
    {
        shootBeam();
        if (kickbackCamOnStrike) pushCamera();
        // without a blow it comes without a flash
        if (!isCalm && kickbackCamOnStrike)
        {
            // The tint stays until RemoveTint is called back after TINT.
            Utils.setColorOknar(art, 0xFFFFFF);
            CallbackWaitEffect.addWaitCallFctToActor(this, RemoveTint, TINT);
        }
        // across the way it points
        EffectShake.addToActor(this, MathF.Abs(MyMath.mySin(angle) * SHAKE), MathF.Abs(MyMath.myCos(angle) * SHAKE));
        playZipperAnim();
    }

    public void pushCamera()
    {
        EffectFlashColor.create2(0xFFFFFF, FLASH, 0.5f);
        // It moves the camera's actor, not the wall, in the direction of the strike: 60 sideways
        // at angle 0, 40 down at angle 90.
        EffectKickBackElastic.addToActor(
            CameraFlash.mainCamera.actorForTransform, MyMath.myCos(angle) * KICK_BACK_X, MyMath.mySin(angle) * KICK_BACK_Y, KICK_BACK_STEPS);
    }

    public override void RemoveTint() => Utils.resetColor(art);

    public override void drawDangerZone(DangerZone zone)
    {
        if (!showWarning || !metaSpawn.getTimeline().hasWarningTime() || timeline.isWarningTimeComplete()) return;
        float cos = MyMath.myCos(angle), sin = MyMath.mySin(angle);
        // The rectangle starts at its smaller coordinate, so the nearer and the farther end are
        // compared. Pointing up from py 600, the far end is -900, and a length of 1500 leads back
        // to 600.
        if (modelSide.isVertical()) zone.drawRectangle(px - radius, MathF.Min(py, py + sin * LENGTH), 2 * radius, LENGTH);
        else zone.drawRectangle(MathF.Min(px, px + cos * LENGTH), py - radius, LENGTH, 2 * radius);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Comes after the base call, when the wall is already destroyed, so that its mark can go.
        DangerZone.refreshDangerZone();
    }

    public override void receiveMessage(string str)
    {
        base.receiveMessage(str);
        if (str == "reverseZipperAnim") reverseZipperAnim();
    }

    public override void playZipperAnim() => runTexture(true);
    public override void stopZipperAnim() => runTexture(false);

    void runTexture(bool isRunning)
    {
        // Looks without a running texture have no loop, and the call does nothing.
        if (zipperGoToFrame != null) zipperGoToFrame.enabled = isRunning;
    }

    public void reverseZipperAnim()
    {
        // Only the sign changes, so a second message restores the first direction.
        if (zipperGoToFrame != null) zipperGoToFrame.spd = -zipperGoToFrame.spd;
    }

    /// <summary>
    /// Has to agree with the radius set in showLook, or the forecast lane and the real wall differ
    /// in width.
    /// </summary>
    public new static void foretell(Forecast ahead) => ahead.lane(THICKNESS * ahead.scale);
}
