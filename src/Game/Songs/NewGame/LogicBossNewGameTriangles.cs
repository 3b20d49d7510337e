/*
 * Runs two stages of the boss by reading the animation and frame its view is showing. The group is
 * the actor component: on each update it decides which of its three triangles may shoot, then
 * calls their spin and update itself, since they are plain objects. A triangle turns a child of
 * the boss's clip and throws squares from its tip; once it shoots only down, each square carries a
 * LogicDestroyOnReachY that ends in the mouth or in a bounce. The shake component stands apart
 * from these and removes itself when its animation is over.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// The boss in three triangles that turn and spray small ones. Later it holds one of them over its mouth and drinks what falls.
/// All of it follows the frames of its clip.
/// </summary>
public class LogicBossNewGameTriangleDividedShootGroup : ActorComponent
{
    const int TURNS_FROM = 51, TWO_UNTIL = 220, TAKEN_AFTER = 343, THROWN_AFTER = 424, DRY_FROM = 526;
    const int INTO_MOUTH = 30, BELOW_MIDDLE = 200;

    public readonly BossNewGame bossNewGame;
    public readonly LogicBossNewGameTriangleDividedShoot logicTriangle1, logicTriangle2, logicTriangle3;
    readonly LogicBossNewGameTriangleDividedShoot[] all;

    public LogicBossNewGameTriangleDividedShootGroup(BossNewGame boss)
    {
        bossNewGame = boss;
        all = [logicTriangle1 = new(boss, "triangle1"), logicTriangle2 = new(boss, "triangle2"), logicTriangle3 = new(boss, "triangle3")];
    }

    bool isDrinking => shows(BOSS_NEWGAME_PART3_TRIANGLE_DRINK_ANIM) || shows(BOSS_NEWGAME_PART3_TRIANGLE_DRINK_ANIM_PS);
    bool shows(ModelFlashAnimation look) => bossNewGame.view.modelAnim.isEquals(look);

    public override void update()
    {
        base.update();
        var isDrinking = this.isDrinking;
        if (!isDrinking && !shows(BOSS_NEWGAME_PART3_TRIANGLE_DIVIDED_ANIM))
        {
            destroyAndRemoveFromActor();
            return;
        }
        var frame = bossNewGame.view.getCurrentFrame();
        // From frame 220 on the second and third triangle no longer shoot, but the loop below
        // still spins them.
        logicTriangle2.enabled = logicTriangle3.enabled = frame < TWO_UNTIL;
        if (frame >= TURNS_FROM)
            foreach (var triangle in all)
                triangle.spin(1);
        // Must come after the spin above, because getTakenByBoss acts only on a triangle that is
        // turning.
        if (isDrinking || frame > TAKEN_AFTER) logicTriangle1.getTakenByBoss();
        // In the divided clip the first triangle shoots only after frame 424 and before 526;
        // between being taken and being thrown it is silent. While drinking it may shoot from the
        // first frame.
        var canShoot = (isDrinking || frame > THROWN_AFTER) && frame < DRY_FROM;
        logicTriangle1.enabled = canShoot;
        // Needed as well as getTakenByBoss, which returns early for a triangle that was not
        // turning.
        if (canShoot) logicTriangle1.isShootingDownOnly = true;
        // The line where falling squares end follows the boss's head while it drinks. Otherwise,
        // or if the clip has no headMc, it lies 200 below the middle of the camera.
        logicTriangle1.squareBumpOnMouthY = isDrinking && bossNewGame.clip.getChildByName("headMc") is { } head
            ? bossNewGame.py + head.y + INTO_MOUTH
            : CameraFlash.mainCamera.py + BELOW_MIDDLE;
        foreach (var triangle in all)
            if (triangle.enabled)
                triangle.update();
    }
}

/// <summary>One of the three. It sprays in three directions by turns, or only down.</summary>
public class LogicBossNewGameTriangleDividedShoot(BossNewGame bossNewGame, string nameOfMc)
{
    const int TIP = 90, THIRD = 120;
    const float MISSES = 0.9f;

    public bool enabled;
    public int squareShot;
    public float rot;
    public float squareBumpOnMouthY = 200;
    public bool isShootingDownOnly;
    public readonly List<LogicDestroyOnReachY> listOfSquareReach = [];
    DisplayObject? visual, visualChild0;
    float turns;

    /// <summary>The part that turns. Code takes it over from the clip.</summary>
    void getVisual()
    {
        // The search is repeated on each call until the child is found. Until then spin rotates
        // nothing and createTriangle throws nothing.
        if (visualChild0 != null) return;
        visual = bossNewGame.clip.getChildByName(nameOfMc);
        visualChild0 = (visual as DisplayObjectContainer)?.firstChild;
        if (visualChild0 != null) visualChild0.updateInternal = false;
    }

    public void spin(float degrees)
    {
        getVisual();
        turns = isShootingDownOnly ? 0 : degrees;
        if (visualChild0 != null) visualChild0.rotation = (visualChild0.rotation + turns * GameSpeed.speed) % 360;
    }

    public void getTakenByBoss()
    {
        // Works once: spin has set turns to 1, this sets it to 0 and raises isShootingDownOnly,
        // and from then on spin keeps turns at 0.
        if (turns == 0) return;
        turns = 0;
        isShootingDownOnly = true;
        if (visualChild0 != null) visualChild0.rotation = 0;
    }

    public void update()
    {
        getVisual();
        // The rot angle runs 0, 120, 240 and round again. Spraying throws one square per update at
        // that angle; shooting down throws two squares when rot is 0, and createTriangle drops
        // both calls on the two updates in between.
        if (isShootingDownOnly) createTriangle(0);
        createTriangle(isShootingDownOnly ? 0 : rot);
        rot = (rot + THIRD) % 360;
        // Runs backwards because RemoveAt shifts the later entries. Squares still falling get the
        // new height, so they follow a moving mouth.
        for (var i = listOfSquareReach.Count - 1; i >= 0; i--)
            if (listOfSquareReach[i].destroyed) listOfSquareReach.RemoveAt(i);
            else listOfSquareReach[i].yToReach = squareBumpOnMouthY;
    }

    void createTriangle(float offset)
    {
        if (visual == null || visualChild0 == null || isShootingDownOnly && rot != 0) return;
        // One key is used up per square: with squareShot at 7, a reads key 7 and b key 8, and key
        // 8 is also the a of the next square.
        float a = BossMoves.draw(bossNewGame, squareShot), b = BossMoves.draw(bossNewGame, ++squareShot);
        // With all rotations at 0 the 90 points down the screen; a draw from 0 to 1 tilts it by up
        // to 5 degrees either way.
        var angle = visual.rotation + 10 * a - 5 + 90 + offset + visualChild0.rotation;
        var square = BossMoves.throwSquare(
            bossNewGame.px + visual.x + MyMath.myCos(angle) * TIP, bossNewGame.py + visual.y + MyMath.mySin(angle) * TIP,
            angle, (3 * b + 5) * (isShootingDownOnly ? 1.5f : 1));
        square.renderComponent!.setAnim(BOSS_NEWGAME_TRIANGLE_ANIM);
        square.shadowRender.animShadowView.setAnim(NULL);
        EffectScaleBackTo1.addToActor(square, 0, 0);
        square.refresh();
        if (!isShootingDownOnly) return;
        // A square with little sideways speed is destroyed at the mouth line and blinkBoss draws
        // the rest of its way. One above 0.9 lives on and bounceOff throws it aside.
        var isDrunk = MathF.Abs(square.physicComponent!.vx) <= MISSES;
        listOfSquareReach.Add(square.addComponent(new LogicDestroyOnReachY
        {
            yToReach = squareBumpOnMouthY,
            destroyActorOnReach = isDrunk,
            callbackOnReach = new Callback<Square>(isDrunk ? blinkBoss : bounceOff, square),
        }));
    }

    /// <summary>The rest of the way into its mouth is for the eye alone.</summary>
    void blinkBoss(Square square)
    {
        EffectKickBack.addToActor(bossNewGame, 0, 3);
        // The square itself is destroyed on reaching the line, so a separate effect at the same
        // spot goes on into the mouth.
        var drop = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, BOSS_NEWGAME_TRIANGLE_ANIM, square.px, square.py);
        drop.renderComponent!.animView.anim?.SetVisualColEnabledRecur(false);
        var glide = EffectGotoEaseOut.addToActor(drop, bossNewGame.px, squareBumpOnMouthY + 80);
        (glide.ease.x, glide.ease.y) = (0.5f, 0.05f);
        // Despite its name the effect is sent from scale 1 to 0 here, and it takes the drop with
        // it when it ends.
        var shrink = EffectScaleBackTo1.addToActor(drop, 1, 1);
        shrink.scaleGotoX = shrink.scaleGotoY = 0;
        shrink.destroyActorOnEnd = true;
    }

    static void bounceOff(Square square)
    {
        var physic = square.physicComponent!;
        (physic.vx, physic.vy, physic.gravY) = (physic.vx * 4, -4, 0.5f);
    }
}

/// <summary>It shakes harder and harder, until its new shape is there.</summary>
public class LogicBossNewGameTransform2Shake(BossNewGame boss) : ActorComponent
{
    const int FROM = 30, TO = 225, FORCE = 15, TILT = 10;

    EffectShakeConstant logicShake = null!;
    float myRot;
    int drawn;

    float draw() => BossMoves.draw(boss, drawn++);

    public override void start()
    {
        base.start();
        logicShake = EffectShakeConstant.addToActorConstant(boss, 0, 0);
    }

    public override void update()
    {
        base.update();
        var frame = boss.view.getCurrentFrame();
        var isThere = frame >= TO;
        // Also ends when another animation cuts in before frame 225; then the squash is left out.
        if (isThere || !boss.view.modelAnim.isEquals(BOSS_NEWGAME_PART3_TRIANGLE_TRANSFORM2_ANIM))
        {
            logicShake.destroyAndRemoveFromActor();
            // The tilt was written straight to the clip, so it has to be taken back by hand.
            boss.clip.rotation = 0;
            if (isThere) squash();
            destroyAndRemoveFromActor();
            return;
        }
        // Grows from 0 at frame 30 towards 1 at frame 225. At frame 69 it is 39 / 195 = 0.2, which
        // makes a shake force of 3.
        var grown = frame < FROM ? 0 : (frame - FROM) / (float)(TO - FROM);
        logicShake.shakeForceX = logicShake.shakeForceY = FORCE * grown;
        myRot *= 0.9f;
        // The chance of a new tilt on each update is grown itself, and so is its reach: at 0.2 up
        // to 2 degrees either way. Without a new one the old tilt dies down by a tenth per update.
        // The second draw happens only on a hit.
        if (draw() < grown) myRot = grown * TILT * (2 * draw() - 1);
        boss.clip.rotation = myRot;
    }

    void squash()
    {
        var squash = EffectSquash.addToActor(boss);
        (squash.xScaleMax, squash.yScaleMax, squash.speedRot, squash.numRevolution) = (0.1f, -0.1f, 60, 2);
    }
}
