namespace Qvx.Studio;

/// <summary>Whose art it is that hurts, and since when that can be seen.</summary>
sealed class ArtOwners
{
    readonly Dictionary<DisplayObject, Actor> owners = [];
    readonly Dictionary<Actor, (int Lives, int Step)> shown = [];
    bool isStale = true;

    static DisplayObjectRenderer renderer => KarvoskFlashManager.instance!.karvoskStage.displayRenderer;

    /// <summary>Art hurts in the name of the level.</summary>
    public static bool IsHurting => renderer.collisions.clip != null;

    /// <summary>Once a step: actors come and go.</summary>
    public void Look(int step)
    {
        isStale = true;
        foreach (var actor in GameScene.instance.fxManager.actorList)
            if (!shown.TryGetValue(actor, out var since) || since.Lives != actor.lives)
                shown[actor] = (actor.lives, step);
    }

    public int ShownSince(Actor effect, int step) => shown.TryGetValue(effect, out var since) && since.Lives == effect.lives ? since.Step : step;

    /// <summary>The owner of the symbol that hurts right now.</summary>
    public Actor? Current()
    {
        if (isStale) listAll();
        for (var node = renderer.collisions.clip; node != null; node = node.parent)
            if (owners.TryGetValue(node, out var owner))
                return owner;
        return null;
    }

    /// <summary>Whether the symbol that hurts right now lies in this one.</summary>
    public static bool IsPartOf(DisplayObject whole)
    {
        for (var node = renderer.collisions.clip; node != null; node = node.parent)
            if (node == whole)
                return true;
        return false;
    }

    void listAll()
    {
        isStale = false;
        owners.Clear();
        foreach (var manager in GameScene.instance.allManagers)
            foreach (var actor in manager.actorList)
                foreach (var component in actor.components)
                    if (component is RenderComponent { animView.anim: { } clip })
                        owners[clip] = actor;
    }
}
