/*
 * Runs the hexagon rooms of a stage: their layouts, turns and strikes. LogicDavezezAllRoom finds
 * the rooms at start, sorts them, and passes turn messages on to them. A strike begins with
 * DavezezRoomMsg, which reaches the stage and from there hitRandomRoom2; that picks a column, and
 * the LogicDavezezRoomHit of its rooms warns, waits and strikes. Layouts and columns are drawn
 * from spawn data with an index, so equal counts give equal results. That is why offset is shared
 * by the strikes and set anew by standAsInTheSong.
 */
namespace Qvx.Game;

/// <summary>The rooms of a stage clip, its children with more than one frame, in rows of four. They turn by a side, and strike a column at a time.</summary>
public class LogicDavezezAllRoom(Spawn fxDavezez, MovieClip visual) : ActorComponent
{
    const int COLUMNS = 4, MOST_DRAWS = 10;
    const int FIRST_OF_ROOM_2 = 2, LAST_OF_ROOM_2 = 23;

    static readonly Messages<LogicDavezezAllRoom> TURNS = new()
    {
        { "rotateAll", rooms => rooms.rotate() },
        { "rotateRoom2", rooms => rooms.rotateRoom2() },
        { "rotate", (rooms, index) => rooms.rotateOne((int)index) },
    };

    public readonly List<LogicDavezezRoom> list = [];
    /// <summary>
    /// Number of the next column draw. It runs on from one strike to the next, so the same message
    /// picks differently after a different number of draws.
    /// </summary>
    int offset;

    public override void start()
    {
        base.start();
        for (var child = visual.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip { totalFrames: > 1 } room)
                list.Add(new LogicDavezezRoom(fxDavezez, room, list.Count));
        foreach (var room in list) actor!.addComponent(room);
        // Sorted after the rooms have got their index, which remains their order in the clip and
        // decides their layout. The place in the list now runs row by row, and the messages and
        // column strikes use that place: column 1 is 1, 5, 9 and so on.
        list.Sort(sortOnX);
    }

    /// <summary>
    /// Compares the height first, then x. The index settles ties, since List.Sort does not keep the
    /// order of equals.
    /// </summary>
    public static int sortOnX(LogicDavezezRoom a, LogicDavezezRoom b) =>
        (a.visual.y, a.visual.x, a.index).CompareTo((b.visual.y, b.visual.x, b.index));

    public LogicDavezezRoom? getRoom(int index) => index >= 0 && index < list.Count ? list[index] : null;

    public void receiveMessage(string str) => TURNS.receive(this, str);

    /// <summary>
    /// After a rewind they stand as the song alone would have left them, however long the players have played before: friends may come at any time.
    /// </summary>
    public void standAsInTheSong()
    {
        // Strikes still waiting on a timer belong to the time before the rewind and must not go
        // off after it.
        fxDavezez.destroyAndRemoveAllComponent<CallbackTimerEffect>();
        foreach (var room in list) room.beginAnew();
        offset = 0;
        foreach (var entry in ActorNormalLevelLogic.getNormalLevelLogic()?.modelSong.metaSong?.allSpawnsInOrder ?? [])
        {
            // Replays what was said between the stage's own spawn and now. The break relies on the
            // entries being in order of this time.
            var said = entry.getTimeline().timeWithWarning();
            if (said > fxDavezez.timeline.getTimeMs()) break;
            if (said < fxDavezez.metaSpawn.getTimeline().timeWithWarning()) continue;
            // A strike is not played again; it moves offset on by one draw.
            if (entry.modelSpawn.isEquals(ModelSpawnEnum.DAVEZEZ_ROOM_MSG)) offset++;
            else if (entry.modelSpawn.isEquals(ModelSpawnEnum.SPAWN_MSG) && MetaSpawnTarget.isAddressed(entry, fxDavezez))
                receiveMessage(entry.metaParams.getString(ModelParamEnum.TEXT));
        }
        foreach (var room in list) room.settle();
    }

    public void rotate()
    {
        foreach (var room in list) room.rotate();
    }

    public void rotateRoom2()
    {
        for (var i = FIRST_OF_ROOM_2; i <= LAST_OF_ROOM_2; i++) rotateOne(i);
    }

    public void rotateOne(int index) => getRoom(index)?.rotate();

    public void hitRandomRoom2(DavezezRoomMsg msg)
    {
        var column = pickIdNotHitting(msg);
        if (column < 0) return;
        for (var i = column; i < list.Count; i += COLUMNS) list[i].hexagonHit(msg);
    }

    /// <summary>
    /// Takes up to ten draws; 0.6 gives column 2. The room in the top row speaks for its whole
    /// column. Refused draws move offset on as well. It returns -1 without a usable message or when
    /// no draw found a free column, and then nothing strikes.
    /// </summary>
    public int pickIdNotHitting(DavezezRoomMsg? msg)
    {
        if (msg == null || msg.metaSpawn.isNull()) return -1;
        for (var i = 0; i < MOST_DRAWS; i++)
        {
            var column = (int)(MyMath.randomFromMetaSpawn(msg.metaSpawn, offset++) * COLUMNS);
            if (getRoom(column) is { } room && !room.isHitting()) return column;
        }
        return -1;
    }
}

/// <summary>One room. Each of its frames is another layout: a hexagon that turns, with an area that strikes.</summary>
public class LogicDavezezRoom : ActorComponent
{
    const string HEX7 = "hex7", HEX8 = "hex8";
    const int TURNED = 108, SPIKES_COME = 81, SIDE = 60, LAYOUT_OF_HEX8 = 6;

    public readonly MovieClip visual;
    public readonly int index;
    public MovieClip? visualChildHexagon;
    public LogicDavezezRoomHit? logicRoomHit;
    readonly Spawn fxDavezezStage;
    readonly LogicGotoFrame logicGoto;

    public LogicDavezezRoom(Spawn pFxDavezezStage, MovieClip pVisual, int pIndex)
    {
        (fxDavezezStage, visual, index) = (pFxDavezezStage, pVisual, pIndex);
        logicGoto = new LogicGotoFrame(1, null);
        show(getFrameBasedOnName());
    }

    public int getFrameBasedOnName() => visual.name == HEX7 ? 1 : visual.name == HEX8 ? LAYOUT_OF_HEX8 : getRandomFrame();
    /// <summary>
    /// With six frames a draw of 0.5 gives frame 4. The same stage spawn and index lead to the same
    /// layout again.
    /// </summary>
    public int getRandomFrame() => (int)(MyMath.randomFromMetaSpawn(fxDavezezStage.metaSpawn, index) * visual.totalFrames) + 1;
    public MovieClip? warningHitMc => visualChildHexagon?.getChildByName("warningHitMc") as MovieClip;

    void show(int frame)
    {
        visual.gotoAndStop(frame);
        // Builds the children of the new frame, so that firstChild below is the hexagon of this
        // layout.
        visual.ConstructFrame();
        visualChildHexagon = visual.firstChild as MovieClip;
        logicGoto.visualMc = visualChildHexagon;
        if (visualChildHexagon == null) return;
        // A new hexagon stands at the end of its turn instead of playing it.
        logicGoto.setFrameToLast();
        logicGoto.quickGoto();
        logicRoomHit = warningHitMc is { } area ? new LogicDavezezRoomHit(area) : null;
    }

    public override void start()
    {
        base.start();
        actor!.addComponent(logicGoto);
        if (logicRoomHit != null) actor.addComponent(logicRoomHit);
    }

    public void setFrameOfHexagion(int frame)
    {
        // Must come before show, which replaces logicRoomHit; afterwards the old one could no
        // longer be reached and would stay on the actor.
        actor?.removeComponent(logicRoomHit);
        show(frame);
        if (logicRoomHit != null) actor?.addComponent(logicRoomHit);
    }

    /// <summary>
    /// The rotation moves on by 60 at once and the frames up to 108 follow. Three quick calls
    /// therefore give 180, even if no turn has played out.
    /// </summary>
    public void rotate()
    {
        if (visualChildHexagon == null) return;
        turnFrom(1);
        visualChildHexagon.rotation += SIDE;
    }

    public void beginAnew()
    {
        if (visualChildHexagon != null) visualChildHexagon.rotation = 0;
        logicRoomHit?.rest();
    }

    /// <summary>Whatever it turns, it is there.</summary>
    public void settle() => logicGoto.quickGoto();

    public void rotateSpikeOnly() => turnFrom(SPIKES_COME);

    /// <summary>
    /// Jumps to the starting frame first, then names the goal that logicGoto runs to over the next
    /// updates.
    /// </summary>
    void turnFrom(int frame)
    {
        logicGoto.quickGoto(frame);
        logicGoto.frame = TURNED;
    }

    public void hexagonHit(DavezezRoomMsg msg) => logicRoomHit?.hexagonHit(msg);
    public bool isHitting() => logicRoomHit?.isHitting() == true;
}

/// <summary>The area of a room that strikes: its first frame warns, the last one is empty, and it hurts between them.</summary>
public class LogicDavezezRoomHit : ActorComponent
{
    const int LAST_OF_STRIKE = 15;

    readonly MovieClip visual;
    readonly LogicGotoFrame logicGoto;

    public LogicDavezezRoomHit(MovieClip pVisual)
    {
        visual = pVisual;
        logicGoto = new LogicGotoFrame(visual.totalFrames, visual);
        rest();
    }

    public MovieClip? warningMc => visual.getChildByName("warningMc") as MovieClip;
    public MovieClip? hitMc => visual.getChildByName("hitMc") as MovieClip;

    public override void start()
    {
        base.start();
        actor!.addComponent(logicGoto);
    }

    public void hexagonHit(DavezezRoomMsg msg)
    {
        if (MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode)
        {
            warningMc?.gotoAndStop(1);
            hitMc?.gotoAndStop(1);
        }
        logicGoto.quickGoto(1);
        // The room shows its warning frame until the warning time of the message has run out. The
        // time is read here, so the message itself may be gone by then.
        CallbackTimerEffect.addWaitCallFctToActor(actor!, hit, msg.timeline.getTimeLeftWarning(), true);
    }

    public void hit()
    {
        // The timer sits on the actor and may outlive this component, for instance when the room
        // changes its layout.
        if (!destroyed) strikeFrom(1);
    }

    public void stopHit() => strikeFrom(LAST_OF_STRIKE);

    public void rest()
    {
        logicGoto.setFrameToLast();
        logicGoto.quickGoto();
    }

    void strikeFrom(int frame)
    {
        logicGoto.quickGoto(frame);
        logicGoto.setFrameToLast();
    }

    /// <summary>
    /// Resting means standing on the last frame, so a room that still warns counts as hitting too
    /// and is not picked twice.
    /// </summary>
    public bool isHitting() => visual.currentFrame < visual.totalFrames;

    public override void destroy()
    {
        base.destroy();
        // logicGoto is a component of its own on the actor and would go on moving the clip.
        logicGoto.enabled = false;
    }
}

/// <summary>Tells the stage to let a column of its rooms strike.</summary>
public class DavezezRoomMsg : Spawn
{
    public static Spawn create() => new DavezezRoomMsg();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var listeners = new List<ActorComponent>();
        MetaSpawnTarget.feedAllLogicListenComponent(listeners);
        // Listeners on other actors fail the cast and are passed over.
        foreach (var listener in listeners) (listener.actor as FxDavezezStage)?.shootFromMsg(this);
        destroy();
    }
}
