/*
 * Leads the hero through the partner's levels and sets a picture to the level that comes next. The
 * base class asks pickLevels while it builds the graph, and calls goOnFrom whenever the hero is
 * placed on a node. From there a wait leads either into the first level or on to the next node,
 * and the picture is sent away at the end.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The map of the partner's stand. Its run begins here, and a picture shows what comes next.</summary>
public class LogicMapPromoQZEvent : LogicMapOfStand
{
    const int PICTURE_IS_THERE = 10, LOOK_AT_PICTURE = 120;
    const int FIRST = 1, SECOND = 2, THIRD = 3, OTHER_SECOND = 4;

    /// <summary>Which of two tracks comes second: 0 or 1.</summary>
    public static int m_randSecondTrack;

    public LogicGotoFrame bgImgGoto = null!;

    public MovieClip? bgImgMc => getLvlNodeVisual(nameof(bgImgMc));
    public MovieClip? imgMc => bgImgMc?.getChildByName(nameof(imgMc)) as MovieClip;

    public override void start()
    {
        base.start();
        bgImgGoto = actor!.addComponent(new LogicGotoFrame(PICTURE_IS_THERE, bgImgMc));
    }

    /// <summary>
    /// Any value other than 1 gives PROMO_QZ_2 as the second level.
    /// </summary>
    protected override (ModelStoryCheckpoint First, ModelStoryCheckpoint Second, ModelStoryCheckpoint Third) pickLevels() =>
        (PROMO_QZ_1, m_randSecondTrack == 1 ? PROMO_QZ_3 : PROMO_QZ_2, PROMO_QZ_4);

    protected override void goOnFrom(MetaMapNode node)
    {
        var isFirst = node == nodeDemo.getFirst();
        // The first level is entered from where the hero stands; once it is completed, the same
        // node only leads on.
        if (isFirst && !node.metaSongProgress.isCompleted())
        {
            CallbackWaitEffect.addWaitCallFctToActor(actor!, () => enterNode(node), LOOK_AROUND);
            imgMc?.gotoAndStop(FIRST);
            return;
        }
        waitAndGoToNext(node);
        // Asks the node which level it was given, not the static draw, so the picture fits the
        // graph even if the draw has changed since.
        if (isFirst) imgMc?.gotoAndStop(nodeDemo.getAt(1)!.metaSongProgress.modelSong.isEquals(PROMO_QZ_2) ? SECOND : OTHER_SECOND);
        else if (node == nodeDemo.getAt(1)) imgMc?.gotoAndStop(THIRD);
        else hidePicture();
    }

    /// <summary>Nobody is told of the last level.</summary>
    void hidePicture()
    {
        bgImgGoto.autoSetVisible = false;
        if (bgImgMc is { } picture) picture.visible = false;
    }

    void enterNode(MetaMapNode metaMap)
    {
        removePicture();
        logicNavigateInMap.enterNode(metaMap);
    }

    protected override void gotoNextNode(MetaMapNode metaMap)
    {
        base.gotoNextNode(metaMap);
        // Counted from the moment the hero is sent on: 135 frames of looking around, then 120 more
        // until the picture goes.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, removePicture, LOOK_AT_PICTURE);
    }

    void removePicture()
    {
        if (bgImgMc != null) bgImgGoto.setFrameToLast();
    }
}
