/*
 * An enemy that drags a chain of RoundSpikes along as its jet. The constructor sets it moving and
 * makes the balls; each update aims them along angle, pulls each towards its slot, and then moves
 * the angle on for the next step. The balls are actors of their own, owned through the flames
 * list, so destroy must take them down too. EnemyRipple is a separate effect that lasts until its
 * clip ends.
 */
namespace Qvx.Game;

/// <summary>It drives along the ground to the left, and a jet of spiked balls sways above it.</summary>
public class FlameThrower : Enemy
{
    const int FLAMES = 5, SWEEP = 60, SWEEP_SPEED = 8, NEAREST = 60;

    public readonly List<RoundSpikes> flames = [];
    /// <summary>Of the jet, in degrees.</summary>
    public float angle = 270;
    /// <summary>Phase of its sweep, in degrees.</summary>
    public float rotation;
    public float distanceBetweenFlame = 20;

    public FlameThrower()
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.ENEMY_FLAME_THROWER_ANIM);
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.vx = -5;
        setRandomPos();
        createFlames(FLAMES);
    }

    public static Spawn create() => new FlameThrower();

    public override void setRandomPos()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        setPos(view.right, view.bottom);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // they would fly here from the corner
        foreach (var flame in flames) flame.setPos(px, py);
    }

    public void createFlames(int n)
    {
        destroyAllFlames();
        for (var i = 0; i < n; i++)
        {
            var flame = createFlame();
            flame.setPos(px, py);
            flame.physicComponent!.Init();
            // The balls start at the corner of the view and may sway out of it; with this
            // component they could be destroyed there.
            flame.logicDestroyOutSideOfCamBounds!.destroyAndRemoveFromActor();
            flame.logicDestroyOutSideOfCamBounds = null;
            flames.Add(flame);
        }
    }

    public static RoundSpikes createFlame() => new();

    public void destroyAllFlames()
    {
        foreach (var flame in flames) flame.destroy();
        flames.Clear();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        renderComponent!.animView.rotation = angle;
        float cos = MyMath.myCos(angle), sin = MyMath.mySin(angle), share = 1;
        // The share of the gap closed per update falls along the jet: 1, 0.6, 0.36, 0.216, 0.13.
        // The outer balls lag and the jet bends like a whip. A destroyed ball is skipped but keeps
        // its slot, as i and share still move on.
        for (var i = 0; i < flames.Count; i++, share *= 0.6f)
        {
            if (flames[i] is not { destroyed: false } flame) continue;
            // At scale 1 the slots lie 60, 80, 100, 120 and 140 from the body.
            var distance = distanceBetweenFlame * i * flame.renderComponent!.animView.scaleX + NEAREST;
            flame.moveBy(((int)(px + cos * distance) - flame.px) * share, ((int)(py + sin * distance) - flame.py) * share);
        }
        updateRotation();
    }

    public void updateRotation()
    {
        // A full sweep takes 45 updates, whatever the game speed.
        rotation += SWEEP_SPEED;
        if (rotation > 360) rotation -= 360;
        // 270 is straight up, so the jet swings between 210 and 330; a rotation of 90 gives 330.
        angle = 270 + SWEEP * MyMath.mySin(rotation);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyAllFlames();
    }
}

/// <summary>Where a boss's shot starts.</summary>
public class EnemyRipple : Spawn
{
    public EnemyRipple()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_ATK_5_AMMO_WAVE);
        renderComponent.animView.addEndCallback(new Callback(destroy));
    }

    public override void setRandomPos() { }
}
