/*
 * Passes start, update, refresh and destroy on to a list of components, in list order.
 * ActorObjectManager starts it once, updates it while it is enabled, and drops it from its list
 * some time after destroy has set the flag. Components may leave in the middle of a step through
 * removeComponent, and update corrects its index for that. After OnUnPool the list is empty, so
 * whoever takes the actor from a pool attaches its components again.
 */
namespace Qvx.Game;

/// <summary>A game object: a position, a name, and the components that are its behaviour, in order of attachment.</summary>
public class Actor
{
    /// <summary>
    /// Shared by all actors; its content counts only during one destroyAndRemoveAllComponent.
    /// </summary>
    static readonly List<ActorComponent> pTemp = [];

    public readonly List<ActorComponent> components = new(6);
    public float px, py;
    public bool destroyed;
    public bool doNotDestroyFlag;
    public bool started;
    public bool enabled = true;
    public string name = "";
    /// <summary>How often a pool has brought it back.</summary>
    public int lives;
    public RenderComponent? renderComponent;
    public PhysicComponent? physicComponent;
    public CollisionComponent? collisionComponent;

    public virtual void start()
    {
        started = true;
        for (var i = 0; i < components.Count; i++) components[i].start();
    }

    public virtual void update()
    {
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.enabled) continue;
            // Noted beforehand, so that only a component that is destroyed and detached during
            // this call moves the index back. If A leaves [A, B, C], B now stands at 0 and would
            // otherwise miss its turn.
            var wasDestroyed = component.destroyed;
            component.update();
            // it left in its own update: the next one has moved into its place
            if (!wasDestroyed && component.destroyed && component.actor == null) i--;
        }
    }

    public virtual void refresh()
    {
        for (var i = 0; i < components.Count; i++) components[i].refresh();
    }

    public virtual void destroy()
    {
        for (var i = 0; i < components.Count; i++) components[i].destroy();
        destroyed = true;
        components.Clear();
    }

    /// <summary>
    /// Does not start the component: the actor's start does that if it is still to come, otherwise
    /// the component's own first update.
    /// </summary>
    public virtual T addComponent<T>(T component) where T : ActorComponent
    {
        components.Add(component);
        component.actor = this;
        return component;
    }

    public virtual void removeComponent(ActorComponent? component)
    {
        if (component == null) return;
        var i = components.IndexOf(component);
        if (i < 0) return;
        // It leaves the list before destroy, so a destroy that asks for removal again finds
        // nothing to do. The actor field is cleared last, so destroy can still reach its actor.
        components.RemoveAt(i);
        component.destroy();
        component.actor = null;
    }

    public ActorComponent? getComponent(Type theClass)
    {
        for (var i = 0; i < components.Count; i++)
            if (theClass.IsInstanceOfType(components[i]))
                return components[i];
        return null;
    }

    public T? getComponent<T>() where T : class
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T found)
                return found;
        return null;
    }

    public void getComponentList(Type theClass, List<ActorComponent> outputList)
    {
        for (var i = 0; i < components.Count; i++)
            if (theClass.IsInstanceOfType(components[i]))
                outputList.Add(components[i]);
    }

    public void destroyAndRemoveAllComponent(Type theClass)
    {
        pTemp.Clear();
        getComponentList(theClass, pTemp);
        // Walks a copy, because each removal shifts the components behind it.
        for (var i = 0; i < pTemp.Count; i++) pTemp[i].destroyAndRemoveFromActor();
    }

    public void destroyAndRemoveAllComponent<T>() where T : ActorComponent => destroyAndRemoveAllComponent(typeof(T));

    public void setPos(float x, float y)
    {
        px = x;
        py = y;
    }

    public void moveBy(float x, float y)
    {
        px += x;
        py += y;
    }

    public virtual void OnPool() { }

    /// <summary>It still stands where its last life ended: whoever takes it has to place it.</summary>
    public virtual void OnUnPool()
    {
        // Dropped without a call to destroy. The name, doNotDestroyFlag and the three component
        // fields keep their values.
        components.Clear();
        destroyed = false;
        started = false;
        enabled = true;
        lives++;
    }
}
