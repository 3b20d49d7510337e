namespace Qvx.Game;

/// <summary>In the middle of a scene in the roots, one looks at the tree far above for a while.</summary>
class CavernTreeView(LogicMapCavern map)
{
    public const int FROM_BLACK = 60;

    FxPreParadise? tree;

    /// <summary>The picture must be black by now.</summary>
    public void open(Action<FxPreParadise> play)
    {
        EffectFlashColor.create(0, FROM_BLACK);
        tree = new FxPreParadise();
        tree.setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        play(tree);
        tree.CreateWater();
        showCavern(false);
        map.lookWith(null);
        map.logicCamStatic.enabled = map.camera.enabled = map.camera.follow.enabled = false;
    }

    public void close()
    {
        destroy();
        showCavern(true);
    }

    void showCavern(bool b)
    {
        map.clip.visible = b;
        map.logicMapCavernLight.show(b);
    }

    public void destroy()
    {
        tree?.destroy();
        tree = null;
    }
}

/// <summary>The ground trembles, and something falls from the ceiling.</summary>
class CavernQuake(LogicMapCavern map)
{
    const int FORCE = 2, LAST_KICK = 10;

    ActorComponent? debris;
    EffectShakeConstant? shake;

    public void start(ActorComponent falling)
    {
        debris = map.actor!.addComponent(falling);
        shake = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, FORCE, FORCE);
    }

    public void end()
    {
        if (shake == null) return;
        shake.destroyAndRemoveFromActor();
        debris!.destroyAndRemoveFromActor();
        (shake, debris) = (null, null);
        map.shakeCam(LAST_KICK);
    }
}
