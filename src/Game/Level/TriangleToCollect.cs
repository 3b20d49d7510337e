namespace Qvx.Game;

/// <summary>Flies in at the end of a level; the first to touch it ends it for all.</summary>
public class TriangleToCollect : Item
{
    const int OUTSIDE = 80, RADIUS = 30;

    public Callback? callbackOnCollect;
    public readonly Point posToGo = new();

    static CameraFlash camera => CameraFlash.mainCamera;

    public TriangleToCollect()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.FX_TUTORIAL_TRIANGLE_TO_COLLECT_ANIM);
        circleColComponent!.circleCol.radius = RADIUS;
        var right = camera.boundsFOV.x + camera.boundsFOV.width;
        setPos(right + 100, camera.py);
        posToGo.setTo(right - OUTSIDE, camera.py);
        CallbackTimerEffect.addWaitCallFctToActor(this, showUp, 3000, true);
        refresh();
    }

    public void setForEndLevel()
    {
        var orbit = EffectRotate.addToActor(this);
        orbit.xDistance = pick(300, 500);
        orbit.yDistance = pick(200, 300);
        orbit.rotX = pick(45, 90);
        orbit.rotY = pick(45, 90);
        addComponent(new LogicCallForPlayer(this, orbit));
        posToGo.setTo(camera.px, camera.py);
        var side = ModelSideEnum.pickRandomSide(MathFlash.random());
        side.setToCenterOfEdge(this);
        moveBy(side.isLeft() ? -OUTSIDE : side.isRight() ? OUTSIDE : 0, side.isUp() ? -OUTSIDE : side.isDown() ? OUTSIDE : 0);
    }

    /// <summary>For somebody who does not know yet what it is; it stays where it is.</summary>
    public void callForPlayer() => addComponent(new LogicCallForPlayer(this, EffectRotate.addToActorAdvanced(this, 0, 8, 0, 3)));

    static int pick(int min, int max) => Utils.pickIntBetween(MathFlash.random(), min, max);

    public void showUp() => EffectGotoEaseOut.addToActor(this, posToGo.x, posToGo.y);

    /// <summary>Touched wherever it is drawn.</summary>
    internal void grow(float scale)
    {
        renderComponent!.animView.setScale(scale);
        circleColComponent!.circleCol.radius = RADIUS * scale;
    }

    public override void onCollision()
    {
        callbackOnCollect?.call();
        destroy();
    }
}

/// <summary>Nobody must wonder what to do: what waits to be touched sends out rings, sooner and larger each time, grows itself, and comes nearer.</summary>
public class LogicCallForPlayer(TriangleToCollect triangle, EffectRotate orbit) : ActorComponent
{
    const float FIRST = 240, LAST = 45, SOONER = 0.8f, NEARER = 0.85f;
    const float LARGEST = 2.5f, LARGER = 0.15f;

    float wait = FIRST, between = FIRST / 2, size = 1;

    public override void update()
    {
        base.update();
        wait -= GameSpeed.forward;
        if (wait > 0) return;
        wait = between;
        between = MathF.Max(LAST, between * SOONER);
        size = MathF.Min(LARGEST, size + LARGER);
        (orbit.xDistance, orbit.yDistance) = (orbit.xDistance * NEARER, orbit.yDistance * NEARER);
        triangle.grow((1 + size) / 2);
        call();
    }

    void call()
    {
        var ring = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_ANIM, triangle.px, triangle.py);
        ring.renderComponent!.animView.setScale(size);
        JukeBox.playSound(ModelSoundEnum.ID_SFX_POWERUP_2, 0.3f);
    }
}
