/*
 * Runs a list of actors step by step. An added actor enters both actorList, which is updated and
 * searched, and newActorList, which only remembers who may still need a start. In update, living
 * actors are started and updated first, then the remaining new ones are started, and destroyed
 * ones are dropped last. Destroying an actor therefore only flags it, and it stays in actorList
 * until that last stage or until the whole list is cleared. Searches differ in whether they pass
 * over such flagged actors.
 */
namespace Qvx.Game;

/// <summary>An ordered list of actors: starts, updates and finally drops them, once a step.</summary>
public class ActorObjectManager
{
    public string debugName = "";
    public readonly List<Actor> actorList = [];
    public readonly List<Actor> newActorList = [];
    public bool enabled = true;
    public bool autoRefreshOnNewActor = true;
    readonly List<ActorComponent> temp = [];
    readonly List<Actor> tempActor = [];

    public void add(Actor actor)
    {
        actorList.Add(actor);
        newActorList.Add(actor);
    }

    public void remove(Actor actor) => actorList.Remove(actor);

    public void update()
    {
        // A disabled manager does not drop destroyed actors either, but startNewChildren can still
        // be called from outside.
        if (!enabled) return;
        updateChildren();
        removeDestroyedChildren();
    }

    void updateChildren()
    {
        // Count is read anew each round, so an actor added by another's update is started and
        // updated in the same step.
        for (var i = 0; i < actorList.Count; i++)
        {
            var actor = actorList[i];
            if (actor.destroyed) continue;
            // Comes before the check of enabled: a disabled actor is started, but not updated.
            if (!actor.started) actor.start();
            if (actor.enabled) actor.update();
        }
        startNewChildren();
    }

    /// <summary>Also run at the end of a scene's step, for actors added after this manager's turn.</summary>
    public void startNewChildren()
    {
        for (var i = 0; i < newActorList.Count; i++)
        {
            var actor = newActorList[i];
            // Actors that the update loop has already started are skipped, and so get no automatic
            // refresh from here.
            if (actor.destroyed || actor.started) continue;
            actor.start();
            if (autoRefreshOnNewActor) actor.refresh();
        }
        // Cleared only after the loop, because a start may add further actors, which the loop then
        // reaches as well.
        if (newActorList.Count > 0) newActorList.Clear();
    }

    void removeDestroyedChildren()
    {
        // Moves the survivors forward in one pass and keeps their order. From [A, B, C] with B
        // destroyed, C moves to index 1, kept ends at 2, and the one entry left over at the end is
        // cut off.
        var kept = 0;
        for (var i = 0; i < actorList.Count; i++)
            if (!actorList[i].destroyed)
                actorList[kept++] = actorList[i];
        if (kept < actorList.Count) actorList.RemoveRange(kept, actorList.Count - kept);
    }

    public void refresh()
    {
        for (var i = 0; i < actorList.Count; i++) actorList[i].refresh();
    }

    public void refreshAll(Type theClass)
    {
        tempActor.Clear();
        // Collected first, so that a refresh may add or remove actors without disturbing the walk.
        appendAllInstanceOf(theClass, tempActor);
        for (var i = 0; i < tempActor.Count; i++) tempActor[i].refresh();
    }

    public void refreshAll<T>() where T : Actor => refreshAll(typeof(T));

    public void appendAllInstanceOf(Type theClass, List<Actor> outputArray)
    {
        for (var i = 0; i < actorList.Count; i++)
            if (theClass.IsInstanceOfType(actorList[i]))
                outputArray.Add(actorList[i]);
    }

    public List<T> appendAllInstanceOf<T>(List<T> outputArray) where T : class
    {
        for (var i = 0; i < actorList.Count; i++)
            if (actorList[i] is T found)
                outputArray.Add(found);
        return outputArray;
    }

    /// <summary>
    /// Includes destroyed actors that have not been dropped yet; getNumNotDestroyed leaves them
    /// out.
    /// </summary>
    public int getNumActive() => actorList.Count;

    public int getNumNotDestroyed()
    {
        var count = 0;
        for (var i = 0; i < actorList.Count; i++)
            if (!actorList[i].destroyed)
                count++;
        return count;
    }

    public void destroy()
    {
        // Destroying one actor may remove others from the list, so the index is checked against
        // Count again each time.
        for (var i = actorList.Count - 1; i >= 0; i--)
            if (i < actorList.Count && !actorList[i].destroyed)
                actorList[i].destroy();
        actorList.Clear();
    }

    /// <summary>
    /// Leaves the list as it is: the destroyed actors go at the end of the next update, and the
    /// flagged ones live on.
    /// </summary>
    public void destroyExceptFlagged()
    {
        for (var i = actorList.Count - 1; i >= 0; i--)
            if (i < actorList.Count && !actorList[i].destroyed && !actorList[i].doNotDestroyFlag)
                actorList[i].destroy();
    }

    public void enableAll(bool b)
    {
        for (var i = 0; i < actorList.Count; i++) actorList[i].enabled = b;
    }

    public void destroyAll(Type theClass)
    {
        for (var i = 0; i < actorList.Count; i++)
            if (theClass.IsInstanceOfType(actorList[i]))
                actorList[i].destroy();
    }

    public void destroyAll<T>() where T : Actor => destroyAll(typeof(T));

    /// <summary>
    /// The earliest added match that is not destroyed, subclasses included; null if there is none.
    /// </summary>
    public Actor? getFirst(Type theClass)
    {
        for (var i = 0; i < actorList.Count; i++)
            if (!actorList[i].destroyed && theClass.IsInstanceOfType(actorList[i]))
                return actorList[i];
        return null;
    }

    public T? getFirst<T>() where T : Actor => (T?)getFirst(typeof(T));

    public void appendAllInstanceOfComponent(Type theClass, List<ActorComponent> outputArray)
    {
        for (var i = 0; i < actorList.Count; i++)
            if (!actorList[i].destroyed)
                actorList[i].getComponentList(theClass, outputArray);
    }

    public ActorComponent? getFirstComponent(Type theClass)
    {
        // The list is reused between calls. Matches are in the order of the actors, then of
        // attachment, so the first entry belongs to the earliest actor that has one.
        temp.Clear();
        appendAllInstanceOfComponent(theClass, temp);
        return temp.Count > 0 ? temp[0] : null;
    }

    public T? getFirstComponent<T>() where T : ActorComponent => (T?)getFirstComponent(typeof(T));

    /// <summary>
    /// Unlike getFirst, this also counts an actor that is destroyed but not dropped yet.
    /// </summary>
    public bool hasInstanceOf(Type theClass)
    {
        for (var i = 0; i < actorList.Count; i++)
            if (theClass.IsInstanceOfType(actorList[i]))
                return true;
        return false;
    }

    public bool hasInstanceOf<T>() where T : Actor => hasInstanceOf(typeof(T));

    public Actor? findActorByName(string name)
    {
        for (var i = 0; i < actorList.Count; i++)
            if (actorList[i].name == name)
                return actorList[i];
        return null;
    }

    public Actor? getNearest(int x, int y)
    {
        Actor? nearest = null;
        var best = 0f;
        for (var i = 0; i < actorList.Count; i++)
        {
            var actor = actorList[i];
            float dx = actor.px - x, dy = actor.py - y;
            // The squared distance gives the same order without a root: offsets of 3 and 4 give
            // 25. On a tie the earlier actor stays, and an empty list gives null.
            var distance = dx * dx + dy * dy;
            if (nearest != null && distance >= best) continue;
            nearest = actor;
            best = distance;
        }
        return nearest;
    }

    /// <summary>Spares the <paramref name="limit"/> instances that were added last.</summary>
    public bool destroyFirstXOfClass(int limit, Type theClass)
    {
        List<Actor> found = [];
        appendAllInstanceOf(theClass, found);
        if (found.Count <= limit) return false;
        // With five found and a limit of 2, the index runs from 2 down to 0, so the last two stay.
        // Destroyed actors still in the list count as found.
        for (var i = found.Count - limit - 1; i >= 0; i--) found[i].destroy();
        return true;
    }

    public void refreshAllComponent(Type theClass)
    {
        // A list of its own instead of temp, because a refresh that calls getFirstComponent would
        // change temp during the foreach.
        List<ActorComponent> found = [];
        appendAllInstanceOfComponent(theClass, found);
        foreach (var component in found) component.refresh();
    }
}
