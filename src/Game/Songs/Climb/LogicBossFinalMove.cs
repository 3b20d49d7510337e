/*
 * Decides where the climbing boss stands at each step. LogicBossFinalMove owns four movers for the
 * same boss and switches the hanging, resting and crown ones on and off as an attack begins or
 * ends. The two ramp movers share a base that sets the boss from the camera anew at each update
 * and adds a bob on top; the crown sets only the height that way. Flight uses the physics of the
 * boss instead: jump gives it a velocity from the aim and stopJump takes it away.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Where the climbing boss is: in free flight, hanging above the middle, resting below it, or in the middle with its crown.</summary>
public class LogicBossFinalMove : ActorComponent
{
    public readonly LogicBossFinalMoveLeftRight logicLeftright;
    public readonly LogicBossFinalRampUp logicRampUp;
    public readonly LogicBossFinalRampDown logicRampDown;
    public readonly LogicBossFinalCrownAnim logicCrownAnim;
    readonly BossFinal1 boss;

    public LogicBossFinalMove(BossFinal1 boss)
    {
        this.boss = boss;
        logicLeftright = boss.addComponent(new LogicBossFinalMoveLeftRight(boss));
        logicRampUp = boss.addComponent(new LogicBossFinalRampUp(boss));
        logicRampDown = boss.addComponent(new LogicBossFinalRampDown(boss));
        logicCrownAnim = boss.addComponent(new LogicBossFinalCrownAnim(boss));
        letGo();
    }

    /// <summary>
    /// The three write the position at each update and would undo a flight if left on.
    /// </summary>
    void letGo() => logicRampUp.enabled = logicRampDown.enabled = logicCrownAnim.enabled = false;

    public void jump()
    {
        logicLeftright.jump();
        letGo();
    }

    public void stopJump()
    {
        logicLeftright.stopJump();
        letGo();
    }

    public void prepareForRampUp()
    {
        logicRampUp.prepare();
        // Otherwise the crown would go on writing the height of the boss.
        logicCrownAnim.enabled = false;
    }

    public void prepareForRampDown()
    {
        logicRampDown.prepare();
        logicCrownAnim.enabled = false;
    }

    public void startUpsideDown() => logicCrownAnim.startUpsideDown();

    public void endCrown()
    {
        // Set once, since with the crown released nothing here carries the boss along with the
        // view.
        boss.setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        letGo();
    }
}

/// <summary>Flies where the boss aims, and comes back from the edges of the view before it reaches them.</summary>
public class LogicBossFinalMoveLeftRight(BossFinal1 boss) : LogicReboundOnWalls
{
    const int BORDER_X = 300, BORDER_Y = 100;

    public readonly float speed = 10;
    public int numJump;
    public float rotationDirection = 225;

    public void jump()
    {
        rotationDirection = boss.logicBossAtk.rotationShoot;
        boss.physicComponent!.vx = speed * MyMath.myCos(rotationDirection);
        boss.physicComponent.vy = speed * MyMath.mySin(rotationDirection);
        numJump++;
    }

    public void stopJump()
    {
        var physic = boss.physicComponent!;
        // Rebounds may have changed the direction, so it is read from the velocity, and that has
        // to happen before the velocity is cleared.
        rotationDirection = MyMath.GetRotationFromVelocity(physic.vx, physic.vy);
        physic.stopMovement();
    }

    public override void update()
    {
        // Runs on the bounds left by the step before; the new ones follow the view as it climbs. A
        // view 1280 wide starting at 0 gives a range from 300 to 980.
        base.update();
        var view = CameraFlash.mainCamera.boundsFOV;
        (bounds.x, bounds.y, bounds.width, bounds.height) = (view.x + BORDER_X, view.y + BORDER_Y, view.width - 2 * BORDER_X, view.height - 2 * BORDER_Y);
    }
}

/// <summary>Goes with the view at a height of its own, and bobs.</summary>
public abstract class LogicBossFinalHang(BossFinal1 boss, int height) : ActorComponent
{
    protected const int BOBS = 20, BOB_SPEED = 2;

    /// <summary>Stepped here: it starts from where the view has taken the boss.</summary>
    public readonly EffectRotate effectRotate = new() { actor = boss, xDistance = 0, yDistance = BOBS, speedRotX = 0, speedRotY = BOB_SPEED };
    protected readonly BossFinal1 boss = boss;

    /// <summary>How much deeper it will have bobbed after so many steps.</summary>
    public float sinksIn(float steps) =>
        effectRotate.yDistance * MyMath.mySin(effectRotate.rotY + effectRotate.speedRotY * steps) - effectRotate.vyApplied;

    public virtual void prepare()
    {
        enabled = true;
        var start = CameraFlash.mainCamera.startingPos;
        boss.physicComponent!.stopMovement();
        boss.setPos(start.x, start.y + height);
    }

    protected void follow(float offset)
    {
        boss.setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py + height + offset);
        // The place was just set anew, so the bob noted as applied is no longer in it; it is
        // forgotten before the next one is put on.
        effectRotate.resetChanges();
        effectRotate.update();
    }
}

/// <summary>Hangs above the middle.</summary>
public class LogicBossFinalRampUp(BossFinal1 boss) : LogicBossFinalHang(boss, -200)
{
    public override void update()
    {
        base.update();
        follow(0);
    }
}

/// <summary>Rests below the middle, and jumps up from there with its aim whirling.</summary>
public class LogicBossFinalRampDown(BossFinal1 boss) : LogicBossFinalHang(boss, 200)
{
    const float LEAP = -10, WHIRL = 12;

    /// <summary>
    /// Added to the height while it jumps: below 0 is higher, and the jump ends when offset has
    /// come down to offsetEnd.
    /// </summary>
    public float offset, offsetEnd;
    /// <summary>The speed of a jump, and the pull on it.</summary>
    public float tweenSpeed, tweenSpeedV;
    public Callback? callbackOnEndJump;

    FlashAnimationView view => boss.view;

    public override void prepare()
    {
        base.prepare();
        offset = offsetEnd = 0;
        (effectRotate.speedRotY, effectRotate.yDistance) = (BOB_SPEED, BOBS);
        view.fps = 60;
        boss.refresh();
    }

    /// <summary>
    /// Starts at -10 a step and gains 0.16 each step, so from rest it climbs nearly 318 and is back
    /// at 0 after about 126 steps. Meanwhile the bob swings sideways as well.
    /// </summary>
    public void jump()
    {
        (tweenSpeed, tweenSpeedV, offsetEnd) = (LEAP, 0.16f, 0);
        view.fps = 120;
        (effectRotate.rotX, effectRotate.speedRotX, effectRotate.xDistance) = (90, 5, 100);
        callbackOnEndJump = new Callback(calmDown);
    }

    /// <summary>The last jump leads out of the view.</summary>
    public void jump2()
    {
        // Has to run first, as it sets the pull and the end that are replaced next: this jump
        // falls faster and ends 600 below the resting height.
        jump();
        (tweenSpeedV, offsetEnd) = (0.3f, 600);
        view.fps = 180;
    }

    public override void update()
    {
        base.update();
        if (tweenSpeedV != 0)
        {
            offset += tweenSpeed;
            tweenSpeed += tweenSpeedV;
            // The aim turns by 12 at each step and ends up several turns on; calmDown brings it
            // back into one.
            boss.logicBossAtk.logicRampDown.turn(WHIRL);
            if (offset >= offsetEnd) land();
        }
        follow(offset);
    }

    void land()
    {
        tweenSpeed = tweenSpeedV = 0;
        offset = offsetEnd;
        view.fps = 60;
        effectRotate.rotX = effectRotate.speedRotX = effectRotate.xDistance = 0;
        Callback.callOnce(ref callbackOnEndJump);
    }

    void calmDown()
    {
        (effectRotate.speedRotY, effectRotate.yDistance) = (4, 40);
        view.fps = 90;
        boss.logicBossAtk.logicRampDown.normaliseAim();
    }
}

/// <summary>Stands in the middle and climbs with the view. The second crown trembles towards its end.</summary>
public class LogicBossFinalCrownAnim(BossFinal1 boss) : ActorComponent
{
    const int TREMBLES = 92, EVERY = 4, FORCE = 10;

    public readonly TweenNumberComponent tweenY = new() { value = -1000 };
    int lastFrame;

    public override void start()
    {
        base.start();
        boss.addComponent(tweenY);
    }

    public void startUpsideDown()
    {
        boss.px = CameraFlash.mainCamera.px;
        tweenY.value = 0;
        enabled = true;
    }

    public override void update()
    {
        base.update();
        boss.py = CameraFlash.mainCamera.py + tweenY.value;
        if (boss.renderComponent!.isPlayingAnim(BOSS_FINAL_BOSS_1_CROWN_INTRO_2_ANIM)) tremble(boss.view.getCurrentFrame(), boss.view.getNbFrames());
    }

    void tremble(int frame, int frames)
    {
        // A frame of the art can last several updates, so each is answered once. Shakes come at
        // 92, 96, 100 and so on.
        if (frame == lastFrame || frame < TREMBLES || frame % EVERY != 0) return;
        lastFrame = frame;
        // Grows towards 10: of 132 frames, frame 112 gives 10 * 20 / 40 = 5. Art of 92 frames or
        // fewer gives 0, which avoids dividing by zero.
        var force = frames > TREMBLES ? FORCE * (frame - TREMBLES) / (float)(frames - TREMBLES) : 0;
        EffectShake.addToActor(boss, force, force);
    }
}
