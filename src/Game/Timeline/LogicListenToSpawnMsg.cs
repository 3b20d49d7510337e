namespace Qvx.Game;

/// <summary>Receives the timed messages of a song for its actor, under a name that they address.</summary>
public class LogicListenToSpawnMsg : ActorComponent
{
    static readonly ActorComponentPool<LogicListenToSpawnMsg> m_pool = new();

    /// <summary>Called in order for each message; they read <see cref="lastMsg"/>.</summary>
    public readonly CallbackGroup onReceiveMsg = new();
    public string lastMsg = "";
    public string name = "";

    public static int PoolSize() => m_pool.Size;

    public static LogicListenToSpawnMsg addToActor(Actor actor)
    {
        var listener = m_pool.Unpool() ?? new LogicListenToSpawnMsg();
        listener.lastMsg = listener.name = "";
        return actor.addComponent(listener);
    }

    public void receiveMessage(string str)
    {
        lastMsg = str;
        onReceiveMsg.call();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        onReceiveMsg.clear();
        m_pool.Pool(this);
    }
}
