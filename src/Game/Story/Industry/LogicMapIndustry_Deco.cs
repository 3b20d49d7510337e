/*
 * Collects the gears, saws and wheels of a map and passes each beat on to them. The constructor
 * searches the map's own clip; further clips and wheels can be added later and join the same
 * lists. LogicMapIndustry calls onBeat on its big beats. A saw is a gear that plays its two halves
 * in turn, and its piston is handed to the collision logic if there is one.
 */
namespace Qvx.Game;

/// <summary>What works on the big beats is found by its name on the map: "deco0", "saw0" and on.</summary>
public class LogicMapIndustry_DecoSyncWithMusicIndustry
{
    const string GEAR = "deco", SAW = "saw", PISTON = "pistonMc";

    public readonly LogicMap logicMapIndustry;
    public readonly MovieClip visual;
    public readonly VectorFlash<LogicMapIndustryDeco_Gear> allGears = new();
    public readonly VectorFlash<LogicMapIndustryDeco_Saw> allSaw = new();
    public readonly VectorFlash<JumpWheel> allWheels = new();
    /// <summary>Without one no piston hits.</summary>
    public readonly LogicMapIndustry_CollisionWithEnemies? logicCol;

    public LogicMapIndustry_DecoSyncWithMusicIndustry(LogicMap map, LogicMapIndustry_CollisionWithEnemies? pLogicCol)
    {
        (logicMapIndustry, logicCol, visual) = (map, pLogicCol, map.clip);
        // The fields above must be set by now: creating gears and saws reads the map, and a saw's
        // piston goes to logicCol.
        createAllGears(visual);
        createAllSaw(visual);
    }

    /// <summary>
    /// May be called again for another parent, as LogicMapIndustry does with its back. The numbers
    /// start from 0 in each parent, and the new gears are added to the old.
    /// </summary>
    public void createAllGears(MovieClip parent) => createAll(parent, GEAR, clip => createGear(clip));
    public void createAllSaw(MovieClip parent) => createAll(parent, SAW, clip => createSaw(clip));

    /// <summary>From 0 on, up to the first that is missing.</summary>
    static void createAll(MovieClip parent, string name, Action<MovieClip> create)
    {
        // A gap hides what follows it: with saw0, saw1 and saw3 only the first two are found. A
        // child that is not a MovieClip ends the search as well.
        for (var i = 0; parent.getChildByName(name + i) is MovieClip clip; i++) create(clip);
    }

    public LogicMapIndustryDeco_Gear createGear(MovieClip clip)
    {
        var gear = new LogicMapIndustryDeco_Gear(logicMapIndustry, clip);
        allGears.push(gear);
        return gear;
    }

    /// <summary>Neighbours are always in opposite halves of their clips.</summary>
    public LogicMapIndustryDeco_Saw createSaw(MovieClip clip)
    {
        // The length is read before the push, so it is the index of the new saw: saw0 starts with
        // the first half, saw1 with the second.
        var saw = new LogicMapIndustryDeco_Saw(logicMapIndustry, clip) { firstBeat = allSaw.length % 2 == 0 };
        checkToAddCol(clip);
        allSaw.push(saw);
        return saw;
    }

    public void checkToAddCol(MovieClip clip)
    {
        // A saw without a piston is mere decoration and hits nobody.
        if (clip.getChildByName(PISTON) is { } piston) logicCol?.addCol(piston);
    }

    public void addWheel(JumpWheel wheel) => allWheels.push(wheel);

    public void onBeat()
    {
        foreach (var gear in allGears) gear.onBeat();
        foreach (var saw in allSaw) saw.onBeat();
        foreach (var wheel in allWheels) wheel.onBeat();
    }
}

/// <summary>Plays once on each beat.</summary>
public class LogicMapIndustryDeco_Gear
{
    public readonly MovieClip visual;
    public readonly LogicGotoFrame logicGoto;

    public LogicMapIndustryDeco_Gear(LogicMap map, MovieClip clip)
    {
        visual = clip;
        // The driver is a component of the map's actor, so that actor must exist before any gear
        // is made.
        logicGoto = map.actor!.addComponent(new LogicGotoFrame(clip.totalFrames, clip));
        logicGoto.quickGoto();
    }

    public virtual void onBeat() => visual.gotoAndPlay(1);
}

/// <summary>Has two halves, one for every other beat.</summary>
public class LogicMapIndustryDeco_Saw(LogicMap map, MovieClip clip) : LogicMapIndustryDeco_Gear(map, clip)
{
    /// <summary>
    /// The frame where the second half begins; a saw clip has to be drawn with its halves meeting
    /// here.
    /// </summary>
    public const int SECOND_HALF = 84;

    public bool firstBeat = true;

    public override void onBeat()
    {
        // The flag names the half for this beat and is turned afterwards: a saw that starts with
        // true plays from 1, 84, 1, its neighbour from 84, 1, 84.
        visual.gotoAndPlay(firstBeat ? 1 : SECOND_HALF);
        firstBeat = !firstBeat;
    }
}
