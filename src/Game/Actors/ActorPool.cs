/*
 * Keeps used actors and components in queues for another use. Pool puts one in, and Unpool hands
 * out the one that has waited longest, reset for a new start, or null when none is left, so the
 * caller must then create one.
 */
namespace Qvx.Game;

/// <summary>Spare actors of one class, oldest first.</summary>
public class ActorPool<T> where T : Actor
{
    Queue<T> m_Pool = new();

    public int Size => m_Pool.Count;

    public void Pool(T toPool)
    {
        m_Pool.Enqueue(toPool);
        toPool.OnPool();
    }

    public T? Unpool()
    {
        if (!m_Pool.TryDequeue(out var actor)) return null;
        actor.OnUnPool();
        return actor;
    }

    public void Dispose()
    {
        m_Pool.Clear();
        // Must be the last call: Size, Pool and Unpool throw after it.
        m_Pool = null!;
    }
}

/// <summary>Spare components of one class, oldest first.</summary>
public class ActorComponentPool<T> where T : ActorComponent
{
    readonly Queue<T> m_Pool = new();

    public int Size => m_Pool.Count;

    public void Pool(T toPool)
    {
        m_Pool.Enqueue(toPool);
        // Only the link to the actor is cut; the actor's own list is not touched.
        toPool.actor = null;
    }

    public T? Unpool()
    {
        if (!m_Pool.TryDequeue(out var component)) return null;
        component.enabled = true;
        component.started = false;
        component.destroyed = false;
        return component;
    }
}
