/*
 * Animates the spiders of the cavern and the drops on their webs. Each spider runs a loop of its
 * own: playRandomSpider() picks a way to dangle, its end calls playRandomSpiderAfterDelay(), and
 * after a rest the first is called again. annoyedOrAngry breaks that loop, because each step
 * checks it before going on. Beats take another road, from the group to one spider, and from there
 * to one sparkle of its web.
 */
namespace Qvx.Game;

/// <summary>They dangle, and their webs sparkle in turn.</summary>
public class LogicMapCavernSpiderGroup(LogicMapCavern logicMapCavern)
{
    public readonly List<LogicMapCavernSpider> list = LogicMapCavernAmbienceGamePlay.row(
        logicMapCavern.clip, "spider", spider => logicMapCavern.actor!.addComponent(new LogicMapCavernSpider(logicMapCavern, spider)));
    int beatNum;

    /// <summary>
    /// Past the end the answer is null, so callers may ask for a spider that the map lacks; the
    /// index must not be negative.
    /// </summary>
    public LogicMapCavernSpider? getAt(int index) => index < list.Count ? list[index] : null;

    public void onBeat(MetaSpawn lastMetaSpawn)
    {
        // The beats go round: with three spiders they reach 0, 1, 2, then 0 again. The check on
        // Count also keeps the remainder from dividing by zero.
        if (list.Count > 0) list[beatNum++ % list.Count].onBeat(lastMetaSpawn);
    }
}

/// <summary>One of them. It dangles in one of three ways, rests, and dangles again, until somebody annoys it.</summary>
public class LogicMapCavernSpider : ActorComponent
{
    const int WAYS = 3, RESTS = 100, LONGER = 60;

    readonly LogicMap logicMap;
    readonly LogicGotoFrame[] dangling;
    readonly LogicGotoFrame? annoyed, angry;
    readonly LogicMapCavernSparklesWeb logicWeb;
    public bool annoyedOrAngry { get; private set; }
    public bool forceDangling { get; private set; }

    public LogicMapCavernSpider(LogicMap aLogicMap, MovieClip mcSpider)
    {
        logicMap = aLogicMap;
        logicWeb = logicMap.actor!.addComponent(new LogicMapCavernSparklesWeb(logicMap, (MovieClip)mcSpider.getChildByName("webMc")!));
        var spider = (MovieClip)mcSpider.getChildByName("spiderMc")!;
        // The three clips spiderAnim0 to spiderAnim2 are taken for granted here, while the annoyed
        // and angry ones may be missing and are then null.
        dangling = [.. Enumerable.Range(0, WAYS).Select(i => driver(spider, "spiderAnim" + i)!)];
        (annoyed, angry) = (driver(spider, "spiderAnimAnnoyed"), driver(spider, "spiderAnimAngry"));
        playRandomSpider();
    }

    LogicGotoFrame? driver(MovieClip spider, string name) => spider.getChildByName(name) is MovieClip moves
        ? logicMap.actor!.addComponent(new LogicGotoFrame(1, moves) { invisibleOnFirstFrame = true }) : null;

    void play(LogicGotoFrame? moves)
    {
        // Rewinding hides a clip, as these drivers are invisible on their first frame. So all are
        // rewound first, and just the chosen one shows; with null, none does.
        foreach (var other in dangling.Append(annoyed).Append(angry)) other?.quickGoto(1);
        moves?.setFrameToLast();
    }

    public void playRandomSpider()
    {
        if (annoyedOrAngry) return;
        var next = pickRandomSpider();
        play(next);
        next.callbackOnReach = new Callback(playRandomSpiderAfterDelay);
    }

    LogicGotoFrame pickRandomSpider()
    {
        if (forceDangling) return dangling[0];
        // Three nearly equal shares: 0.2 gives the first way, 0.5 the second, 0.7 the third.
        var r = MathFlash.random();
        return dangling[r < 0.33f ? 0 : r < 0.66f ? 1 : 2];
    }

    void playRandomSpiderAfterDelay()
    {
        if (annoyedOrAngry) return;
        // A rest is RESTS plus a random part of LONGER: a draw of 0.5 gives 100 + 30 = 130.
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(logicMap.actor!, playRandomSpider, (int)(RESTS + MathFlash.random() * LONGER), false);
    }

    public void forceDanglingSpider()
    {
        if (annoyedOrAngry) return;
        // Nothing sets this back, so each later pick is the first way.
        forceDangling = true;
        playRandomSpider();
    }

    public void playAnnoyedSpider() => lose(annoyed);
    public void playAngrySpider() => lose(angry);

    /// <summary>It loses its patience for good.</summary>
    void lose(LogicGotoFrame? moves)
    {
        // Set before the clip plays, so that a rest still running finds it and does not start
        // another dangle over this one.
        annoyedOrAngry = true;
        play(moves);
    }

    public void onBeat(MetaSpawn lastMetaSpawn)
    {
        // The group keeps its spiders in the list even after they are destroyed, so the beat may
        // still come here.
        if (!destroyed) logicWeb.onBeat(lastMetaSpawn);
    }
}

/// <summary>Drops on its threads catch the light.</summary>
public class LogicMapCavernSparklesWeb : ActorComponent
{
    readonly List<LogicGotoFrame> list;

    public LogicMapCavernSparklesWeb(LogicMap map, MovieClip pVisual)
    {
        if (pVisual.getChildByName("webMc") is MovieClip web) map.actor!.addComponent(new LogicGotoFrame(1, web));
        list = LogicMapCavernAmbienceGamePlay.row(pVisual, "sparkleMc", sparkle =>
        {
            var driver = map.actor!.addComponent(new LogicGotoFrame(1, sparkle) { invisibleOnLastFrame = true });
            // A sparkle is invisible on its last frame, so it is parked there until a beat calls
            // it.
            driver.quickGoto(sparkle.totalFrames);
            return driver;
        });
    }

    public void onBeat(MetaSpawn lastMetaSpawn)
    {
        // those belong to the diamonds
        if (list.Count == 0 || lastMetaSpawn.modelSpawn.isEquals(ModelSpawnEnum.EXPLODING_SPIKES)) return;
        var sparkle = list[(int)(MathFlash.random() * list.Count)];
        // Back to the first frame, then on to the last: one flash, after which it is hidden again.
        sparkle.visualMc!.gotoAndStop(1);
        sparkle.setFrameToLast();
    }
}
