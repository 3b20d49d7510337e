/*
 * Shows a set of blades at an edge of the view and hurts whoever they reach. The constructor
 * places the effect and holds it on frame 1; strike plays the rest and switches isSplashCol on,
 * without which attack does nothing. When the animation ends, the effect is destroyed and onEnd is
 * called. burstRow is static and needs no blades.
 */
namespace Qvx.Game;

/// <summary>Five blades that leap out of an edge of the view. Until they are let loose, only their outlines stand there.</summary>
public class BladeSplash
{
    const int REACH = 500, BURSTS = 15, BURST_EVERY = 50, BURST_FPS = 30;

    static readonly string[] COLUMNS = ["colLeft", "colMidLeft", "colMid", "colMidRight", "colRight"];

    readonly GameEffect effect;
    readonly ModelSide edge;

    public bool isSplashCol { get; private set; }

    public BladeSplash(ModelFlashAnimation look, float x, float y, ModelSide edge, float scale)
    {
        this.edge = edge;
        effect = GameEffect.createFx(CameraFlashContainers.instance.enemyVisual, look, x, y);
        var view = effect.renderComponent!.animView;
        view.setScale(scale);
        view.rotation = edge.getAngle() - 90;
        view.gotoAndStop(1);
        effect.refresh();
    }

    public void strike(Action onEnd)
    {
        var view = effect.renderComponent!.animView;
        view.isLooping = false;
        view.gotoAndPlay(2);
        // destroy comes first, so onEnd finds isSplashCol off and the effect gone.
        view.addEndCallback(new Callback(() =>
        {
            destroy();
            onEnd();
        }));
        isSplashCol = true;
    }

    /// <summary>Whoever touches a blade, or is between it and the edge.</summary>
    public void attack(Actor attacker)
    {
        if (!isSplashCol || effect.renderComponent?.animView is not { anim: { } clip } view) return;
        float cos = MyMath.myCos(view.rotation), sin = MyMath.mySin(view.rotation);
        foreach (var name in COLUMNS)
        {
            if (clip.getChildByName(name) is not MovieClip column) continue;
            // Column positions are local to the clip, so they are scaled here and turned by the
            // view's rotation below: at 90 degrees, (100, 0) lands 100 further along y.
            float x = column.x * view.scaleX, y = column.y * view.scaleY, radius = view.scaleX * column.width * 0.5f * column.scaleX;
            CollisionCircleComponent.attackTargets(attacker, Hero.allCollisionEnemy, effect.px + cos * x - sin * y, effect.py + sin * x + cos * y, radius,
                REACH * MyMath.myCos(edge.getAngle()), REACH * MyMath.mySin(edge.getAngle()));
        }
    }

    public void destroy()
    {
        isSplashCol = false;
        if (!effect.destroyed) effect.destroy();
    }

    /// <summary>A row of bursts runs off from a point, whatever becomes of who landed there.</summary>
    public static void burstRow(MetaSpawn entry, float x, float y)
    {
        var scene = GameScene.instance;
        for (var i = 0; i < BURSTS; i++)
        {
            // The sideways spread grows with i: the first burst is exactly at x, the last up to
            // 350 to either side. Keys 2i and 2i + 1 keep the two draws apart.
            float burstX = x + i * (50 * MyMath.randomFromMetaSpawn(entry, 2 * i) - 25), burstY = y + 100 * MyMath.randomFromMetaSpawn(entry, 2 * i + 1) - 50;
            CallbackTimerEffect.addWaitCallFctToActor(MainGame.dummyActor, () =>
            {
                // The last burst waits 700 ms, and by then another scene may be running.
                if (scene != GameScene.instance) return;
                var burst = GameEffectPlayOnce.createStaticFx(
                    CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM, burstX, burstY);
                burst.renderComponent!.animView.fps = BURST_FPS;
            }, BURST_EVERY * i, true);
        }
    }
}
