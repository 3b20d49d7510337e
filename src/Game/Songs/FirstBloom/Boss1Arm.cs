using static Qvx.Game.ModelSideEnum;

namespace Qvx.Game;

/// <summary>
/// A long arm of five parts. It punches across the view, stops at the other edge with a burst and three shockwaves, and then wriggles on and away.
/// </summary>
public class Boss1Arm : Spawn
{
    const int PARTS = 5, FIRST_PART_AT = 60, WIGGLE = 30, BURST = 30, FAR_OUTSIDE = 400;

    public float rotation;
    public float angleRot;
    public float speed = 60;
    public float speedRotation = 12;
    public bool isWiggling;
    public float wigglingSpeed = 0.25f;
    public readonly LogicSetOnSides logicSetOnSides;
    public readonly LogicSyncRenderWithTimeline logicSyncRender;
    /// <summary>It stops at these edges.</summary>
    public readonly Rectangle myBounds = new();
    public readonly TweenNumberComponent distanceBetweenFlame;
    public Callback? callbackOnReach;
    public readonly GameEffect warning;
    public int numParticle;

    FlashAnimationView view => renderComponent!.animView;
    float sideAngle => logicSetOnSides.angle;

    public Boss1Arm()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.BOSS_1_ARM_ANIM);
        view.gotoAndStop(1);
        physicComponent = PhysicComponent.addToActor(this);
        EffectBlinking.addToActor(this, 30, 0xFFFFFF);
        logicSetOnSides = LogicSetOnSides.addToActor(this);
        distanceBetweenFlame = TweenNumberComponent.addToActor(this);
        (distanceBetweenFlame.value, distanceBetweenFlame.gotoValue, distanceBetweenFlame.ease) = (100, 100, 0.5f);
        var bounds = CameraFlash.mainCamera.boundsFOV;
        (myBounds.x, myBounds.y, myBounds.width, myBounds.height) = (bounds.x, bounds.y, bounds.width, bounds.height);
        warning = GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_WARNING_CONE_ANIM, px, py);
        setRandomPos();
        LogicDoCollisionWithRenderChild.addToActor(this);
        logicSyncRender = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.BOSS_ARM);
        logicSyncRender.destroyActorOnEnd = false;
        placeParts(1);
    }

    public static Spawn create() => new Boss1Arm();

    public DisplayObject? getArmPart(int id) => view.anim?.getChildByName("armPart" + id);

    public override void setRandomPos() => placeInView(50, 40, 0, 100);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var side = m.getSide();
        setSide(side.hasToPickRandomSide() ? pickRandomSide(draw(0)) : side);
        warning.setPos(px, py);
    }

    /// <summary>Where it flies to. It begins at the opposite edge, and now and then in line with a hero.</summary>
    public void setSide(ModelSide side)
    {
        logicSetOnSides.setFromModel(side);
        side.getOpposite().setToCamEdgeWithOffset2(this, 0);
        if (draw(0) < 0.2f && GameScene.instance?.getRandomHero() is { } hero)
            if (side.isVertical()) px = hero.px;
            else py = hero.py;
        aim();
        placeParts(1);
        refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (physicComponent!.vx != 0 || physicComponent.vy != 0) move();
        else if (isWiggling) wiggle();
        if (destroyed || warning.destroyed) return;
        warning.renderComponent!.animView.gotoAndStop(logicSyncRender.getFrameOfAnim(timeline.getTimeMs()));
    }

    void aim() => angleRot = MyMath.mySin(rotation) * WIGGLE + sideAngle;

    /// <summary>The last part leads, and each one behind it lags a little more.</summary>
    void placeParts(float lag)
    {
        float cos = MyMath.myCos(angleRot), sin = MyMath.mySin(angleRot), follow = 1;
        for (var i = 0; i < PARTS; i++, follow *= lag)
        {
            if (getArmPart(PARTS - 1 - i) is not { } part) continue;
            part.updateInternal = false;
            var reach = FIRST_PART_AT + i * distanceBetweenFlame.value;
            part.x += (cos * reach - part.x) * follow;
            part.y += (sin * reach - part.y) * follow;
            part.rotation = angleRot + 180;
        }
        if (!warning.destroyed) warning.renderComponent!.animView.rotation = angleRot + 180;
    }

    public override void onWarningTimeComplete() => fly(speed);
    public override void onOutroTimeComplete() => startWiggling();
    public void startWiggling() => isWiggling = true;

    void fly(float speed)
    {
        physicComponent!.vx = -MyMath.myCos(sideAngle) * speed;
        physicComponent.vy = -MyMath.mySin(sideAngle) * speed;
    }

    void move()
    {
        if (!hasReachedEdge()) return;
        px = Utils.minMax(px, myBounds.x, myBounds.right + 10);
        py = Utils.minMax(py, myBounds.y, myBounds.bottom);
        arrive();
    }

    bool hasReachedEdge()
    {
        var side = logicSetOnSides.modelSide;
        if (side.isVertical()) return side.isDown() ? py >= myBounds.bottom : py <= myBounds.y;
        return side.isLeft() ? px <= myBounds.x : px >= myBounds.right;
    }

    void arrive()
    {
        callbackOnReach?.call();
        if (destroyed) return;
        fly(0);
        BossMoves.shakeCamera(15);
        burst();
        createShockwave();
        TimerBasedOnMusic.addWaitCallFctToActor(this, createShockwave, 100);
        TimerBasedOnMusic.addWaitCallFctToActor(this, createShockwave, 200);
        warning.destroy();
    }

    void burst()
    {
        for (var i = 0; i < BURST; i++) createSquare(px - 15 + 30 * draw(0), py - 15 + 30 * draw(0), sideAngle - 30 + 60 * draw(1));
        BossMoves.shakeCamera(15);
        BossMoves.flash(3, 0.5f);
    }

    public Square createSquare(float x, float y, float angle)
    {
        var speed = 15 + 30 * draw(0);
        var square = BossMoves.throwSquare(x, y, angle, speed);
        square.renderComponent!.animView.setScale((4 - speed / 15) * 0.75f);
        return square;
    }

    void createShockwave()
    {
        var wave = new Shockwave();
        wave.setPos(px, py);
        wave.setVelocityBasedOnSide(logicSetOnSides.modelSide.getOpposite());
        EffectBlinking.addToActor(wave, 60, 0xFFFFFF);
    }

    void wiggle()
    {
        placeParts(0.6f);
        speedRotation += 1;
        rotation += speedRotation;
        if (rotation > 360) rotation -= 360;
        aim();
        if (angleRot > 360) angleRot -= 360;
        moveBy(-MyMath.myCos(sideAngle) * speedRotation * wigglingSpeed, -MyMath.mySin(sideAngle) * speedRotation * wigglingSpeed);
        throwDust();
        if (!CameraFlash.mainCamera.isInFieldOfVIew(this, FAR_OUTSIDE, FAR_OUTSIDE)) destroy();
    }

    void throwDust()
    {
        const int border = 50;
        var n = ++numParticle;
        var bounds = CameraFlash.mainCamera.boundsFOV;
        var dust = createSquare(
            Utils.minMax(px - 5 + 10 * draw(n), bounds.x - border, bounds.right + border),
            Utils.minMax(py - 5 + 10 * draw(n + 1), bounds.y - border, bounds.bottom + border),
            sideAngle - 30 + 60 * draw(n + 2));
        var physic = dust.physicComponent!;
        (physic.gravX, physic.gravY) = (MyMath.myCos(sideAngle) * 0.5f, MyMath.mySin(sideAngle) * 0.5f);
        physic.vx *= 0.5f;
        physic.vy *= 0.5f;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        warning.destroy();
    }

    /// <summary>A cone shows where a blade will fly to.</summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is Square or Shockwave && isNear(newcomer, 300) ? 60 : 0;
}
