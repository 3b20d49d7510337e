namespace Qvx.Game;

/// <summary>Plays a stretch of a level again and again, with its spawns, until it is disabled or destroyed. Both ends belong to it.</summary>
public class LogicLoopMusic(LogicSpawnCreator? pLogicSpawn, float startLoopMs, float endLoopMs) : ActorComponent
{
    public LogicSpawnCreator? logicSpawn = pLogicSpawn;
    public float startLoop = startLoopMs;
    public float endLoop = endLoopMs;
    /// <summary>Called whenever the stretch begins anew.</summary>
    public Action? onTurn;

    /// <summary>A window without length would seek at every step.</summary>
    public bool isLooping => !destroyed && loopLength() > 0;

    public bool contains(MetaSpawn entry) => Utils.isBetweenOrEqual(entry.getTimeline().time(), startLoop, endLoop);

    public override void update()
    {
        base.update();
        if (logicSpawn == null || !isLooping) return;
        var overshoot = -distFromEnd();
        // what was too much counts for the next turn, so that the loop stays in time
        if (overshoot < 0) return;
        logicSpawn.putMusicTo(startLoop + overshoot % loopLength());
        onTurn?.Invoke();
    }

    public void gotoStartLoop() => logicSpawn?.putMusicTo(startLoop);

    float position => logicSpawn?.sfxView?.position ?? startLoop;
    public float distFromBeginning() => position - startLoop;
    public float distFromEnd() => endLoop - position;
    public float loopLength() => endLoop - startLoop;
    public float getHalfBeatMs() => loopLength() * 0.5f;

    public float getDistNextHalfBeat() =>
        isLooping ? getHalfBeatMs() * MathF.Ceiling(distFromBeginning() / getHalfBeatMs()) : distFromBeginning();

    public float getDistUntilNextHalfBeat() => getDistNextHalfBeat() - distFromBeginning();
}
