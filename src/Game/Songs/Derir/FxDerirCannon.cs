/*
 * Runs a cannon by words from its song: receiveMessage() looks them up in MESSAGES, and most only
 * set a goal for a tween. update() then carries the tweens' values over to the view and to py, and
 * turns prctAnim into a frame of the rising clip. prctAnim climbs during the warning, stays at 1,
 * and falls after the idle time until the cannon destroys itself. shoot() throws debris, a ball
 * and, above normal difficulty, a ring of shots. The counters numParticle and shootNum walk
 * through the draws, so each added draw shifts those after it.
 */
namespace Qvx.Game;

/// <summary>A cannon that rises while it warns, then turns, moves and fires when the song says so, and sinks again.</summary>
public class FxDerirCannon : EffectSpawn
{
    const float SCALE = 0.75f, EASE = 0.1f, SINKS = 0.01f;
    const int RING = 15, RING_OF_EXPERTS = 25, RING_VELOCITY = 10;
    const int MUZZLE = 150, BALL_FROM = 275, BALL_SIZE = 90, BALL_SPEED = 10, BESIDE = 1000;

    static readonly Messages<FxDerirCannon> MESSAGES = new()
    {
        { "shoot", cannon => cannon.shoot() },
        { "turnRot", (cannon, degrees) => cannon.tween.gotoValue = MathF.Truncate(degrees) },
        { "pickRandomRot", cannon => cannon.pickRandomRot() },
        { "moveEase", cannon => cannon.moveEase() },
    };

    /// <summary>Its direction in degrees, and its height.</summary>
    public readonly TweenEaseOutNumberComponent tween, tweenY;
    /// <summary>The next draws, of the cannon and of its rings.</summary>
    public int numParticle, shootNum;
    public float rotOffset, startingY;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM;
    public readonly LogicGotoFrame logicFrame;
    /// <summary>How far it has risen.</summary>
    public float prctAnim;
    public WeaponCircleComponent? weapon;
    /// <summary>
    /// The cannon is hidden in the constructor and shown when this reaches 0, in its second update.
    /// </summary>
    int initCount = 2;

    public FxDerirCannon()
    {
        show(layers.enemy2Visual, ModelFlashAnimationEnum.FX_CANNON_INTRO_ANIM);
        clip!.visible = false;
        // The clip neither loops nor plays on; update() picks each frame from prctAnim.
        view.isLooping = false;
        view.gotoAndStop(1);
        view.setScale(SCALE);
        physicComponent = PhysicComponent.addToActor(this);
        tween = TweenEaseOutNumberComponent.addToActor(this);
        tweenY = TweenEaseOutNumberComponent.addToActor(this);
        tween.ease = tweenY.ease = EASE;
        // The barrel rests on its last frame, and shoot() puts it back to the first.
        canonMc?.gotoAndStop(canonMc.totalFrames);
        logicFrame = addComponent(new LogicGotoFrame(canonMc?.totalFrames ?? 1, canonMc));
    }

    public static Spawn create() => new FxDerirCannon();

    MovieClip? baseMc => clip?.getChildByName("baseMc") as MovieClip;
    MovieClip? canonMc => clip?.getChildByName("canonMc") as MovieClip;

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // rotOffset is kept as the middle for random turns and as the direction to return to at
        // the outro. quickGoto() then brings the tween there at once, so the cannon doesn't swing
        // into place.
        rotOffset = tween.gotoValue = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        tween.quickGoto();
        modelAnim = m.getFlashAnimStr("visual", modelAnim);
        startingY = tweenY.gotoValue = py;
        tweenY.quickGoto();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        baseMc?.gotoAndStop(modelAnim == ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM ? 2 : 1);
    }

    public override void start()
    {
        base.start();
        weapon = WeaponCircleComponent.addWeaponCircleToActor(this);
        weapon.targets = Hero.allCollisionEnemy;
    }

    public override void update()
    {
        base.update();
        if (--initCount == 0) clip!.visible = true;
        view.rotation = tween.value;
        if (timeline.isIdleTimeComplete())
        {
            // From 1, steps of 0.01 take about a hundred updates to sink. It returns after
            // destroy(), so nothing below touches a destroyed cannon.
            prctAnim -= SINKS;
            if (prctAnim <= 0)
            {
                destroy();
                return;
            }
        }
        else prctAnim = timeline.isInWarningTime() ? 1 - timeline.getTimeLeftWarningPrct() : 1;
        // Maps 0 to 1 onto the first to the last frame: with 21 frames, 0.5 gives 0.5 * 20 + 1 =
        // 11.
        view.gotoAndStop((int)(prctAnim * (view.getNbFrames() - 1) + 1));
        // While tweenY is enabled it rules the height. shoot() disables it, and until the next
        // moveEase() py is free for other movers.
        if (tweenY.enabled) py = tweenY.value;
    }

    public override void onOutroTimeComplete() => tween.gotoValue = rotOffset;

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    void pickRandomRot()
    {
        // Counted from rotOffset, not from the present angle, so repeated turns don't drift away.
        // A draw of 0.25 gives 30 degrees less than rotOffset.
        tween.gotoValue = rotOffset + (int)(draw(numParticle++) * 120 - 60);
        EffectShake.addToActor(this, 25, 25);
    }

    void moveEase()
    {
        // The tween may have been off while the cannon moved, so it takes the present height
        // first; otherwise the cannon would jump. The goal lies around startingY: a draw of 0.75
        // gives 100 below it.
        tweenY.value = py;
        tweenY.gotoValue = startingY + draw(numParticle++) * 400 - 200;
        tweenY.enabled = true;
    }

    public void shoot()
    {
        // Takes the angle reached so far, not the goal, so a shot in the middle of a turn leaves
        // where the barrel points.
        float cos = MyMath.myCos(tween.value), sin = MyMath.mySin(tween.value);
        canonMc?.gotoAndStop(1);
        // Two bursts of ten pieces with forces 3, 5 and so on up to 21. At four draws a piece, one
        // shot moves numParticle on by 80, which also changes the next random turn or move.
        for (var burst = 0; burst < 2; burst++)
            for (var i = 0; i < 10; i++)
                createDebris(2 * i + 3, cos, sin);
        EffectKickBack.addToActor(this, cos * -MUZZLE, sin * -MUZZLE);
        createBall(cos, sin);
        shootRing();
        tweenY.enabled = false;
    }

    void createDebris(float force, float cos, float sin)
    {
        float a = draw(numParticle++), b = draw(numParticle++), c = draw(numParticle++), d = draw(numParticle++);
        var piece = GameEffectPlayOnce.createStaticFx(
            layers.backFxVisual, modelAnim, px + a * 20 - 10 + cos * MUZZLE, py + b * 20 - 10 + sin * MUZZLE);
        var physic = piece.addPhysic();
        force++;
        // The direction of the barrel plus a scatter of up to a half, both times the force: force
        // 4 after the increment, cos 1 and c 0.75 give 5.
        physic.vx = force * (cos + c - 0.5f);
        physic.vy = force * (sin + d - 0.5f);
        LogicRotate.addToActor(piece);
        var brake = LogicSlowDownFadeOut.addToActor(piece);
        brake.ease.setTo(0.9f, 0.9f);
        EffectFadeOut.addToActor(piece, 30, 0xFFFFFF);
        var shrink = EffectScaleBackTo1.addToActor(piece, 2, 2);
        // The goal is set to 0, so the piece shrinks away instead of settling at 1, and is
        // destroyed at the end.
        shrink.scaleGotoX = shrink.scaleGotoY = 0;
        (shrink.ease, shrink.destroyActorOnEnd) = (0.05f, true);
    }

    void createBall(float cos, float sin)
    {
        var ball = new RoundSpikes { modelFlashAnim = modelAnim, speed = BALL_SPEED, size = BALL_SIZE };
        ball.setPos(px + cos * BALL_FROM, py + sin * BALL_FROM);
        ball.physicComponent!.vx = cos * BALL_SPEED;
        ball.physicComponent.vy = sin * BALL_SPEED;
        ball.refresh();
        // only from above and below
        var rebound = ball.addComponent(new LogicReboundOnWalls());
        // Moving the left edge by 1000 and widening by 2000 pushes both side walls out by 1000
        // each and keeps the middle.
        rebound.bounds.x -= BESIDE;
        rebound.bounds.width += 2 * BESIDE;
        EffectKickBack.addToActor(ball, cos * -100, sin * -100);
        EffectRotate.addToActorAdvanced(ball, 30, 30, 5, 5);
        ball.addComponent(new LogicCreateParticleTrail { scale = 3 });
    }

    void shootRing()
    {
        var difficulty = MetaGameProgress.instance.modelGameDifficulty;
        // On normal difficulty no ring is shot and no draw of shootNum is used. Otherwise weapon
        // must exist, which start() sees to.
        if (difficulty.isNormal()) return;
        // its own start may have come after ours
        weapon!.ammoNum = difficulty.isExpert() ? RING_OF_EXPERTS : RING;
        weapon.circleVelocity = RING_VELOCITY;
        weapon.rotOffset = draw(shootNum++) * 360;
        weapon.shoot(0, 0);
    }
}
