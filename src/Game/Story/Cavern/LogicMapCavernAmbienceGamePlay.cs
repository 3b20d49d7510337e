/*
 * Turns music events into movement of beams, crystals, diamonds and spiders. onBeat passes each
 * event to all the groups, and a group reacts only to the kind of event it knows. Beams take turns
 * one at a time, while crystals and diamonds go by fours through CavernRow. Clips are found by
 * numbered names in the art, and beams and diamonds register collision points with the map's
 * logicCol, which must exist before this is built.
 */
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Game;

/// <summary>All that moves with the music of the cavern. Some of it stings.</summary>
public class LogicMapCavernAmbienceGamePlay : ActorComponent
{
    public readonly List<LogicMapCavernBeamGroup> listBeamGroup;
    public readonly LogicMapCavernCrystalGroup logicCrystalGroup;
    public readonly LogicMapCavernDiamondGroup logicDiamondGroup;
    public readonly LogicMapCavernSpiderGroup logicSpiderGroup;

    public LogicMapCavernAmbienceGamePlay(LogicMapCavern map)
    {
        logicCrystalGroup = new LogicMapCavernCrystalGroup(map);
        logicDiamondGroup = new LogicMapCavernDiamondGroup(map);
        logicSpiderGroup = new LogicMapCavernSpiderGroup(map);
        listBeamGroup = row(map.clip, "beamGroup", group => new LogicMapCavernBeamGroup(map, group));
    }

    /// <summary>Clips are numbered from 0, up to the first that is missing.</summary>
    internal static List<T> row<T>(MovieClip parent, string name, Func<MovieClip, T> make)
    {
        // The length of the list is the next number to look for, so an index in the list equals
        // the number in the clip's name. With diamond0, diamond1 and diamond3 the list ends at
        // two.
        var all = new List<T>();
        while (parent.getChildByName(name + all.Count) is MovieClip clip) all.Add(make(clip));
        return all;
    }

    public void onBeat(MetaSpawn lastMetaSpawn)
    {
        foreach (var group in listBeamGroup) group.onBeat(lastMetaSpawn);
        logicCrystalGroup.onBeat(lastMetaSpawn);
        logicDiamondGroup.onBeat(lastMetaSpawn);
        logicSpiderGroup.onBeat(lastMetaSpawn);
    }
}

/// <summary>Needles beside each other. On each small beat it is another's turn to come down, or to go.</summary>
public class LogicMapCavernBeamGroup(LogicMapCavern map, MovieClip visual)
{
    public readonly List<LogicMapCavernBeam> list = LogicMapCavernAmbienceGamePlay.row(visual, "beamPart", beam => new LogicMapCavernBeam(map, beam));
    /// <summary>
    /// Counts the small beats. The remainder by the number of beams picks the beam, so three beams
    /// go 0, 1, 2, 0.
    /// </summary>
    int beatNum;

    public void onBeat(MetaSpawn lastMetaSpawn)
    {
        // The check for an empty list also keeps the remainder from dividing by zero.
        if (list.Count > 0 && lastMetaSpawn.modelSpawn.isEquals(PREVIEW_BEAT_SMALL)) list[beatNum++ % list.Count].onBeat();
    }
}

/// <summary>One of them. Where it hits stands in its art, frame by frame.</summary>
public class LogicMapCavernBeam
{
    /// <summary>On this frame the beam is down.</summary>
    const int LIT = 50;
    /// <summary>
    /// Stored squared in dist: 12.5 gives 156.25.
    /// </summary>
    const float RADIUS = 12.5f;

    public readonly MovieClip visual;
    readonly LogicGotoFrame logicFrame;

    public LogicMapCavernBeam(LogicMapCavern map, MovieClip visual)
    {
        this.visual = visual;
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, visual));
        // The last frame is the dark state, so a beam begins gone and its first beat brings it
        // down.
        logicFrame.quickGoto(visual.totalFrames);
        if (visual.getChildByName("beamMc") is not MovieClip beam) return;
        foreach (var name in new[] { "col0", "col1" })
            if (beam.getChildByName(name) is { } point)
                map.logicCol.addCol(point).dist = RADIUS * RADIUS;
    }

    public void onBeat()
    {
        // A dark beam plays from frame 1 and stops at LIT. Any other jumps to LIT and plays to its
        // end, so even a beam caught halfway down leaves from the full picture.
        var isDark = logicFrame.isOnLastFrame();
        visual.gotoAndStop(isDark ? 1 : LIT);
        logicFrame.frame = isDark ? LIT : visual.totalFrames;
    }
}

/// <summary>Whoever is in a row, and takes turns by fours.</summary>
public abstract class CavernRow<T>(List<T> list)
{
    const int TURNS = 4;

    public readonly List<T> list = list;
    int beatNum;

    protected void nextTurn(Action<T> deed)
    {
        // Starts at the turn and goes on in steps of four. With ten in the list the turns take 0,
        // 4, 8, then 1, 5, 9, then 2, 6, then 3, 7. With fewer than four, some turns move nobody.
        for (var i = beatNum++ % TURNS; i < list.Count; i += TURNS) deed(list[i]);
    }
}

/// <summary>Crystals glint.</summary>
public class LogicMapCavernCrystalGroup(LogicMapCavern map)
    : CavernRow<LogicGotoFrame>(LogicMapCavernAmbienceGamePlay.row(map.clip, "animCrystal", crystal => driverOf(map, crystal)))
{
    /// <summary>
    /// Static because it is called while the argument for the base constructor is built, when no
    /// instance can be used yet.
    /// </summary>
    static LogicGotoFrame driverOf(LogicMapCavern map, MovieClip crystal)
    {
        crystal.gotoAndStop(1);
        return map.actor!.addComponent(new LogicGotoFrame(1, crystal));
    }

    public void onBeat(MetaSpawn lastMetaSpawn)
    {
        if (!lastMetaSpawn.modelSpawn.isEquals(PREVIEW_BEAT_SMALL)) return;
        nextTurn(crystal =>
        {
            // The glint is rewound first, so a crystal still playing starts over.
            crystal.visualMc!.gotoAndStop(1);
            crystal.setFrameToLast();
        });
    }
}

/// <summary>Diamonds swell, burst and are gone.</summary>
public class LogicMapCavernDiamondGroup(LogicMapCavern map)
    : CavernRow<LogicMapCavernDiamond>(LogicMapCavernAmbienceGamePlay.row(map.clip, "diamond", diamond => new LogicMapCavernDiamond(map, diamond)))
{
    public void onBeat(MetaSpawn lastMetaSpawn)
    {
        if (lastMetaSpawn.modelSpawn.isEquals(EXPLODING_SPIKES)) nextTurn(diamond => diamond.onBeat());
    }

    /// <summary>
    /// Hiding also takes the sting away, since isColEnabled asks for visibility.
    /// </summary>
    public void show(bool b)
    {
        foreach (var diamond in list) diamond.show(b);
    }
}

/// <summary>One of them. It stings while it is open.</summary>
public class LogicMapCavernDiamond : ActorComponent
{
    const int OPENS = 122, CLOSES = 192;
    const float RADIUS = 50;

    readonly MovieClip visual;
    readonly LogicGotoFrame logicFrame;
    readonly LogicMapIndustry_CollisionPart? logicCol0;

    public LogicMapCavernDiamond(LogicMapCavern map, MovieClip visual)
    {
        this.visual = visual;
        // Visibility is left to show, so the frame driver is told not to set it.
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, visual) { autoSetVisible = false });
        logicFrame.quickGoto(visual.totalFrames);
        if (visual.getChildByName("colDiamondMc") is { } point)
        {
            logicCol0 = map.logicCol.addCol(point);
            (logicCol0.dist, logicCol0.enabled) = (RADIUS * RADIUS, false);
        }
        // Adds itself to the map's actor so that update runs.
        map.actor.addComponent(this);
    }

    /// <summary>
    /// Both end frames count, so the diamond stings from 122 through 192, and only while it is
    /// shown.
    /// </summary>
    public bool isColEnabled() => visual.visible && visual.currentFrame is >= OPENS and <= CLOSES;
    public void show(bool b) => visual.visible = b;

    public void onBeat()
    {
        // A burst under way is played out, and a beat that comes meanwhile is lost.
        if (!logicFrame.isOnLastFrame()) return;
        visual.gotoAndStop(1);
        logicFrame.setFrameToLast();
    }

    public override void update()
    {
        base.update();
        visual.rotation++;
        // Set anew at each update, so hiding or frame changes take effect without further calls.
        // Art without a collision point has nothing to set.
        if (logicCol0 != null) logicCol0.enabled = isColEnabled();
    }
}
