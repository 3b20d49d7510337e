/*
 * Shows ribbons and their points: those of a song, those of a player and the statistics of all,
 * with an animation that cashes one in. The lists create their rows at once from numbered clips,
 * and the rows stay hidden until they are shown with a model. ViewRibbonShortNameGroup passes its
 * player and ribbons down in refresh, so metaResultPlayer has to be set before. The rows of
 * ViewRibbonGroup need a modelRibbon before ShowRibbon can show them and return their points.
 */
namespace Qvx.Game;

/// <summary>Cashes a ribbon in with an animation of its own.</summary>
public class ViewRibbonAnimConsume : ViewBase
{
    const int HIDES = 6;

    public readonly LogicGotoFrame logicGoto;
    readonly ViewBeatPointResultPlayer viewResultPlayer;

    public ViewRibbonAnimConsume(UIBase pScreen, ViewBeatPointResultPlayer pViewResultPlayer, DisplayObject? pVisual) : base(pScreen, pVisual)
    {
        viewResultPlayer = pViewResultPlayer;
        // Invisible at both ends, so the clip is seen only while it runs between its first frame
        // and its last.
        logicGoto = pScreen.addComponent(new LogicGotoFrame(1, visualMc) { invisibleOnFirstFrame = true, invisibleOnLastFrame = true });
    }

    public void playConsume()
    {
        // Back to the start first: after an earlier run the clip already stands on its last frame
        // and would have no way left to go.
        visualMc!.gotoAndStop(1);
        logicGoto.setFrameToLast();
        viewResultPlayer.viewRibbonAnimNew.viewReward.createAllCoinFlyingTo(viewResultPlayer.viewBPBank);
        // The ribbon is not hidden at once but when this clip comes to frame 6, so the animation
        // is already under way when it goes.
        LogicCallbackOnFrame.addCallbackOnFrame(actor!, new Callback(hideCrntRibbon), HIDES, visualMc);
    }

    void hideCrntRibbon() => viewResultPlayer.viewRibbonAnimNew.hideRibbon();
    public void kickback() { }
}

/// <summary>The ribbons that a song can bring.</summary>
public class ViewRibbonGroup : ViewBase
{
    public readonly List<DEPRECATED_ViewRibbon> allRibbons = [];

    public ViewRibbonGroup(Actor pActor, DisplayObject? pVisual, ActorChallengeLevelLogic pChallengeLevelLogic, bool pHasChallengeRibbon)
        : base(pActor, pVisual)
    {
        // The list has six entries in both cases. With a challenge ribbon it reads
        // RibbonChallenge, Ribbon1 to Ribbon5, otherwise Ribbon1 to Ribbon6, so an index does not
        // name the same clip in both.
        for (var i = 1; i <= 5; i++) allRibbons.Add(create($"Ribbon{i}"));
        if (pHasChallengeRibbon) allRibbons.Insert(0, create("RibbonChallenge"));
        else allRibbons.Add(create("Ribbon6"));

        DEPRECATED_ViewRibbon create(string name) => new(pActor, child(name), pChallengeLevelLogic);
    }
}

/// <summary>The title of a ribbon in the colour of its player.</summary>
public class ViewRibbonShortName : ViewBase
{
    public ModelPlayer modelPlayer = ModelPlayerEnum.NULL;
    public ModelRibbon modelRibbon = ModelRibbonEnum.NULL;

    public ViewRibbonShortName(Actor pActor, DisplayObject? pVisual) : base(pActor, pVisual) => visualMc?.gotoAndStop(1);

    public override void refresh()
    {
        base.refresh();
        for (var i = 1; i <= 4; i++)
        {
            if (child($"player{i}Mc") is not { } plate) continue;
            // Each player has a plate of their own and one at most is visible: player 3 gets
            // player3Mc. A null ribbon hides them all, whoever the player is.
            plate.visible = !modelRibbon.isNull && modelPlayer.playerId == i;
            if (plate.visible) plate.write("txt_RibbonTitle", modelRibbon.getTitle());
        }
    }
}

public class ViewRibbonShortNameGroup : ViewBase
{
    public readonly VectorFlash<ViewRibbonShortName> list = new();
    public MetaBeatPointsResultPlayer metaResultPlayer = MetaBeatPointsResultPlayer.NULL;

    public ViewRibbonShortNameGroup(Actor pActor, DisplayObject? pVisual) : base(pActor, pVisual)
    {
        for (var i = 1; i <= 4; i++) list.push(new ViewRibbonShortName(pActor, child($"ribbonShort{i}Mc")));
        showUpTo(0);
    }

    /// <summary>
    /// num is a count, not an index: 2 shows the rows 0 and 1, and 0 hides them all. Only
    /// visibility changes here; the titles come from refresh.
    /// </summary>
    public void showUpTo(int num)
    {
        for (var i = 0; i < list.length; i++)
            if (list[i].visualRaw is { } plate) plate.visible = i < num;
    }

    public override void refresh()
    {
        base.refresh();
        if (list == null) return;
        for (var i = 0; i < list.length; i++)
        {
            (list[i].modelPlayer, list[i].modelRibbon) = (metaResultPlayer.modelPlayer, metaResultPlayer.getRibbon(i).modelRibbon);
            list[i].refresh();
        }
        // Frames count from 1, so a player id below that is raised to the first frame.
        child("filet1")?.gotoAndStop(Math.Max(1, (int)metaResultPlayer.modelPlayer.playerId));
    }
}

/// <summary>Every ribbon there is, and how often it was won.</summary>
public class RibbonDescriptionView : ViewBase
{
    const int PLACES = 18;

    public RibbonDescriptionView(Actor pActor, DisplayObject? pVisual) : base(pActor, pVisual)
    {
        write("txt_TotalRibbon", Utils.PutVirgules(MetaGameProgress.instance.metaStats.numRibbonUnlocked.value));
        for (var i = 0; i < PLACES; i++)
        {
            var info = new DEPRECATED_ViewRibbonInfo(pActor, child($"RibbonInfo{i + 1}"));
            // Clips are numbered from 1 and the ribbons from 0. A place beyond the end of the list
            // gets no ribbon and stays hidden, as its constructor left it.
            if (i < ModelRibbonEnum.ALL.length) info.SetRibbon(ModelRibbonEnum.ALL[i]);
        }
    }
}

/// <summary>A ribbon and its points; the one that the run asks for counts twice.</summary>
public class DEPRECATED_ViewRibbon : ViewBase
{
    readonly ActorChallengeLevelLogic actorChallengeLevelLogic;
    public ModelRibbon modelRibbon = ModelRibbonEnum.NULL;

    public DEPRECATED_ViewRibbon(Actor actor, DisplayObject? visual, ActorChallengeLevelLogic director) : base(actor, visual)
    {
        actorChallengeLevelLogic = director;
        if (visualRaw != null) visualRaw.visible = false;
    }

    /// <summary>
    /// Returns the points shown, so that the caller can use the same number. A ribbon of 50 gives
    /// 100 when it is the challengeRibbon; a null ribbon gives 0 and stays hidden.
    /// </summary>
    public uint ShowRibbon()
    {
        if (modelRibbon.isNull) return 0;
        if (visualRaw != null) visualRaw.visible = true;
        var points = modelRibbon.ribbonExp * (modelRibbon.isEquals(actorChallengeLevelLogic.challengeRibbon) ? 2u : 1);
        write("txt_RibbonDesc", $"{points}xp - {modelRibbon.getDesc()}");
        return points;
    }
}

public class DEPRECATED_ViewRibbonInfo : ViewBase
{
    public ModelRibbon modelRibbon = ModelRibbonEnum.NULL;

    public DEPRECATED_ViewRibbonInfo(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        if (visualRaw != null) visualRaw.visible = false;
    }

    public void SetRibbon(ModelRibbon ribbon)
    {
        modelRibbon = ribbon;
        if (visualRaw != null) visualRaw.visible = true;
        // Matched by ribbonId and not by place in the array. A ribbon without an entry is shown as
        // x0.
        var times = Array.Find(MetaGameProgress.instance.metaStats.allRibbonStats, stat => stat.ribbonId == ribbon.ribbonId)?.value ?? 0;
        write("txt_RibbonDesc", $"x{times} {ribbon.getDesc()} ({ribbon.ribbonExp}xp)");
    }
}
