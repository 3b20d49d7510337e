namespace Qvx.Game;

/// <summary>
/// What a song makes appear. It is bound to one entry, has a clock on the music that calls it at the strike and after the outro,
/// and hears the messages that the song sends to its name. It ends itself.
/// </summary>
public class Spawn : VisualColActor
{
    public MetaSpawn metaSpawn = null!;
    public TimelineSpawnComponent timeline = null!;
    public LogicListenToSpawnMsg logicListen = null!;
    Callback? m_warningTimeCompleteCallback;
    Callback? m_outroTimeCompleteCallback;
    Callback? m_onReceiveMsg;

    public override void Init()
    {
        base.Init();
        m_warningTimeCompleteCallback ??= new Callback(onWarningTimeComplete);
        m_outroTimeCompleteCallback ??= new Callback(onOutroTimeComplete);
        m_onReceiveMsg ??= new Callback(onReceiveMsg);
        metaSpawn = MetaSpawn.NULL_META;
        timeline = TimelineSpawnComponent.addToActor(this);
        timeline.callbackOnStrike = m_warningTimeCompleteCallback;
        timeline.callbackOnOutro = m_outroTimeCompleteCallback;
        logicListen = LogicListenToSpawnMsg.addToActor(this);
        logicListen.name = metaSpawn.getTimeline().name;
        logicListen.onReceiveMsg.addCallback(m_onReceiveMsg);
    }

    public virtual void initWithMetaspawn(MetaSpawn m)
    {
        metaSpawn = m;
        var entry = m.getTimeline();
        timeline.offset = entry.timeWithWarning();
        if (entry.modelUnique.isDestroyByName()) destroyOfSameName(this, entry.name);
        else if (entry.modelUnique.isDestroyByClass()) destroyOfSameClass(this);
        applyParams(m.metaParams);
    }

    /// <summary>Places the spawn and takes over its parameters. Subclasses call this first and then read theirs from <see cref="metaSpawn"/>.</summary>
    public virtual void applyParams(MetaSpawnParamGroup m)
    {
        setRandomPos();
        if (m.getPosition() is { } position && !position.isNull()) position.setPosToSpawn(this);
        // a spawn without an entry gets one of its own
        if (metaSpawn == MetaSpawn.NULL_META) metaSpawn = new MetaSpawn(ModelSpawnEnum.NULL);
        if (m != metaSpawn.metaParams) metaSpawn.metaParams.decode(m.modelSpawn, m.encode());
        logicListen.name = metaSpawn.getTimeline().name;
        refresh();
    }

    public virtual void setRandomPos() => Log.Error("Spawn.setRandomPos is not defined");

    /// <summary>Anywhere in the view, so far from its edges.</summary>
    protected void placeInView(int borderX, int borderY, int keyX = 0, int keyY = 1)
    {
        px = CameraFlash.mainCamera.getRandomXInBoundsAwayFromBorder(draw(keyX), borderX);
        py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(draw(keyY), borderY);
    }

    /// <summary>A random number that is the same on every player's machine; each choice of a spawn takes another key.</summary>
    protected float draw(int key) => MyMath.randomFromMetaSpawn(metaSpawn, key);

    /// <summary>One that will do, tried in an order that all players share.</summary>
    protected T? pick<T>(IEnumerable<T> from, Predicate<T> willDo, ref int key) where T : class
    {
        var left = new List<T>(from);
        while (left.Count > 0)
        {
            var i = (int)(draw(key++) * left.Count);
            if (willDo(left[i])) return left[i];
            left.RemoveAt(i);
        }
        return null;
    }

    public virtual void receiveMessage(string str) { }
    public virtual void onWarningTimeComplete() { }
    public virtual void onOutroTimeComplete() { }
    public virtual void drawDangerZone(DangerZone dangerZone) { }

    /// <summary>Where it will hurt, and for how long: it strikes in so many steps, and ends in so many. Computer heroes and the survey ask.</summary>
    public virtual void foretell(Foretold danger, float from, float to) { }

    /// <summary>Ever since it came itself.</summary>
    public const int ALWAYS = int.MaxValue;

    /// <summary>For how many steps it has shown that this newcomer would strike here. Those who measure songs ask.</summary>
    public virtual int hasAnnounced(Actor newcomer) => 0;

    protected bool isNear(Actor other, float reach) => MathF.Abs(other.px - px) < reach && MathF.Abs(other.py - py) < reach;

    public void onReceiveMsg() => receiveMessage(logicListen.lastMsg);

    /// <summary>Strikes at once instead of warning first.</summary>
    public void skipWarningTime()
    {
        var entry = metaSpawn.getTimeline();
        entry.addTime(-entry.warningAsNumber());
        entry.setWarning(0);
        refresh();
    }

    /// <summary>For a child of another spawn: it strikes after the usual warning of its type, counted from now.</summary>
    public void syncWithMusic(ModelSpawn m, Spawn fromActor)
    {
        initWithMetaspawn(MetaSpawn.createInTime(m, timeline.getJukeboxPosition() + m.getWarningDefault()));
        if (!fromActor.timeline.basedOnJukebox) timeline.basedOnJukebox = false;
    }

    /// <summary>For menus, where no level music leads.</summary>
    public void previewMode() => timeline.basedOnJukebox = false;

    // both from the end: spawns that go to a pool leave the list at once
    public static void destroyOfSameName(Spawn exceptMe, string name)
    {
        if (name == "") return;
        var actors = GameScene.instance.enemyManager.actorList;
        for (var i = actors.Count - 1; i >= 0; i--)
            if (i < actors.Count && actors[i] is Spawn other && other != exceptMe && other.metaSpawn.getTimeline().name == name)
                other.destroy();
    }

    /// <summary>Subclasses count as other classes.</summary>
    public static void destroyOfSameClass(Spawn spawn)
    {
        var actors = GameScene.instance.enemyManager.actorList;
        for (var i = actors.Count - 1; i >= 0; i--)
            if (i < actors.Count && actors[i] is Spawn other && other != spawn && other.GetType() == spawn.GetType())
                other.destroy();
    }
}
