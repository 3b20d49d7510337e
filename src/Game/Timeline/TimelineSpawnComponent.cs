/*
 * Measures the inherited clock against the timeline entry of its spawn, which splits time into
 * before the warning, warning, idle until the end of the outro, and after. Each update compares
 * the time with the strike and the end of the outro and fires the matching callback once. Clocks
 * are pooled: addToActor takes one and starts it afresh, destroy clears it and gives it back, so
 * nobody should hold on to a clock beyond its spawn.
 */
namespace Qvx.Game;

/// <summary>The clock of a spawn: tells its phase against its entry, and calls once at the strike and once at the end of the outro.</summary>
public class TimelineSpawnComponent : TimelineComponent
{
    static readonly ActorComponentPool<TimelineSpawnComponent> m_Pool = new();

    public Spawn? actorAsSpawn;
    public Callback? callbackOnStrike;
    public Callback? callbackOnOutro;

    public static int PoolSize() => m_Pool.Size;

    public static TimelineSpawnComponent addToActor(Spawn spawn)
    {
        var clock = m_Pool.Unpool() ?? new TimelineSpawnComponent();
        clock.Init();
        clock.actorAsSpawn = spawn;
        return spawn.addComponent(clock);
    }

    /// <summary>
    /// Needs the spawn, which destroy clears: the phase questions below can be asked only while the
    /// clock belongs to one.
    /// </summary>
    public MetaSpawn metaSpawn => actorAsSpawn!.metaSpawn;
    MetaSpawnTimeline entry => metaSpawn.getTimeline();

    public bool isBeforeWarning() => getTimeMs() < entry.timeWithWarning();
    public bool isWarningTimeComplete() => getTimeMs() >= entry.time();
    public bool isIdleTimeComplete() => getTimeMs() >= entry.timeAfterOutro();
    public bool isInWarningTime() => isBetween(getTimeMs(), entry.timeWithWarning(), entry.time());
    public bool isInIdleTime() => isBetween(getTimeMs(), entry.time(), entry.timeAfterOutro());
    public bool isBeforeWarningOrAfterOutro() => !isBetween(getTimeMs(), entry.timeWithWarning(), entry.timeAfterOutro());

    /// <summary>
    /// The start counts and the end does not, so neighbouring phases never overlap. With a strike
    /// at 2000, time 1999 is still warning and 2000 is already idle.
    /// </summary>
    static bool isBetween(float time, float start, float end) => time >= start && time < end;

    public float getDeltaFromWarning() => getTimeMs() - entry.timeWithWarning();
    public float getTimeLeftWarning() => MathF.Max(0, entry.time() - getTimeMs());
    public float getTimeLeftOutro() => MathF.Max(0, entry.timeAfterOutro() - getTimeMs());
    public float getTimeSinceStrike() => MathF.Max(0, getTimeMs() - entry.time());
    /// <summary>
    /// Falls from 1 to 0 during the warning but is not capped above: with the strike at 2000, a
    /// warning of 1000 and the clock at 500, it gives 1.5.
    /// </summary>
    public float getTimeLeftWarningPrct() => partOf(getTimeLeftWarning(), entry.warningAsNumber());
    public float getTimeLeftOutroPrct() => partOf(getTimeLeftOutro(), entry.outroAsNumber());

    // nothing is left of a phase without length
    static float partOf(float left, float length) => length == 0 ? 0 : left / length;

    public override void update()
    {
        base.update();
        var owner = actorAsSpawn;
        if (callbackOnStrike != null && isWarningTimeComplete()) Callback.callOnce(ref callbackOnStrike);
        // the strike may have destroyed the spawn, and a new one may have this clock by now
        if (destroyed || actorAsSpawn != owner) return;
        // After a long step both moments may have passed; then both callbacks run in this one
        // update, the strike first.
        if (callbackOnOutro != null && isIdleTimeComplete()) Callback.callOnce(ref callbackOnOutro);
    }

    public override void destroy()
    {
        // A second destroy would pool the same clock twice, and two spawns could end up sharing
        // it.
        if (destroyed) return;
        base.destroy();
        actorAsSpawn = null;
        callbackOnStrike = callbackOnOutro = null;
        m_Pool.Pool(this);
    }
}
