/*
 * Builds the chapter map from one trail of nodes per chapter group and keeps the chosen chapter,
 * the hero and the turn of the world in step. The shared state is modelChapter: walking sets it
 * from the node ahead, a jump sets it from the neighbouring group, and refresh turns the world to
 * the group it belongs to. Keys, clicks and swipes end in the same few moves, along a row or
 * between rows. The screen calls InitClicks after start, since the rows and previews must exist by
 * then.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;
using Group = Qvx.Game.ModelChapterGroupEnum;

namespace Qvx.Game;

/// <summary>
/// The little world of all chapters. Each group of them is a row of nodes on its own side; who walks past the end of a row jumps to the next one, and the world
/// turns. The view stands still.
/// </summary>
public class LogicMapStorySelect : LogicMap
{
    const float MID_X = 640, MID_Y = 360, SWIPE = 100, SWIPE_SECONDS = 0.35f;
    const int SHAKE = 15, DEEP = 2;

    /// <summary>
    /// One row per entry of groups and in the same order, so an index into one is valid for the
    /// other.
    /// </summary>
    readonly List<MetaMapNodeTrail> list = [];
    float initialSlideX, delaySlideX;
    bool inSlide;

    public LogicGotoFrame logicGoto = null!;
    public LogicStorySelectJumpTo logicJumpTo = null!;
    public ViewChapterPreviewGroup viewChapterGroup = null!;
    public ModelChapter modelChapter = ModelChapterEnum.CHAPTER_TUTO_0;
    public UI_MainMenu_StorySelect? uiStorySelect;
    public Callback? callbackOnMoved, callbackOnOk;

    static ModelChapterGroup[] groups => Group.ALL.toArray();
    ModelChapterGroup group => modelChapter.modelGroup;
    /// <summary>
    /// Both halves must be at rest: the world on its frame and the hero out of the air. Jumps
    /// between groups, clicks and the final choice are refused until then.
    /// </summary>
    public bool isReady() => logicGoto.isOnFrame() && !logicJumpTo.isJumping();

    public override void start()
    {
        base.start();
        actorMapLogic.cameraLogic.enabled = actorMapLogic.cameraLogic.follow.enabled = false;
        holdCamera();
        MainGame.stage.color = 0;
        actorMapLogic.fxMap.renderComponent!.animView.gotoAndStop(1);
        logicGoto = actor!.addComponent(new LogicGotoFrame(1, clip) { autoSetVisible = false });
        modelChapter = story.getCurrentChapter();
        // Needs modelChapter from the line above, because the starting node is looked up by that
        // chapter's id.
        buildGraph();
        hero.heroRenderer.Show(true);
        logicJumpTo = new LogicStorySelectJumpTo(this);
        viewChapterGroup = new ViewChapterPreviewGroup(actor!, clip);
        refresh();
        // The refresh above has picked the frame of the group; this goes there at once, so the map
        // does not open with a turn.
        logicGoto.quickGoto();
    }

    static void holdCamera() => CameraFlash.mainCamera.setPos(MID_X, MID_Y);

    void buildGraph()
    {
        foreach (var row in groups) list.Add(createMapUnderParent(clip.getChildByName(row.id!) as MovieClip));
        // Takes the last row as the one belonging to the CAVERN clip, so that group has to stay
        // last in Group.ALL.
        lockChapters(clip.getChildByName(Group.CAVERN.id!) as MovieClip, list[^1].nodes);
        visualParent = null;
        // A current chapter without a node of its own falls back to the first node of the first
        // row.
        metaMapGraph.startingNode = getNodeFromChapter() ?? list[0].getFirst();
    }

    MetaMapNodeTrail createMapUnderParent(MovieClip? parent)
    {
        // A missing clip still gives an empty trail, which keeps the later rows at their right
        // index.
        if (parent == null) return new MetaMapNodeTrail("");
        visualParent = parent;
        var row = createTrailOfNodeWithPrefix(parent.name + "_");
        addExitLogic(row);
        return row;
    }

    void addExitLogic(MetaMapNodeTrail row)
    {
        foreach (var node in row.nodes) logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(node, reached: onMoved, action: onOk, exit: onMoved));
        // An empty row has no ends to hang the jumps on. In a row of one node, that node gets
        // both, left and right.
        if (row.nodes.length == 0) return;
        logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(row.getFirst()!, left: prevChapterGroup));
        logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(row.getLast()!, right: nextChapterGroup));
    }

    /// <summary>The later chapter opens as far as its levels have been reached.</summary>
    void lockChapters(MovieClip? cavern, VectorFlash<MetaMapNode> nodes)
    {
        // Entry i guards the step from nodes[i] to nodes[i + 1]. If CAVERN_2 is still locked,
        // entry 0 is true: lock_0 shows, the link between nodes 0 and 1 goes, and node 1 is
        // hidden. Once hasCompletedYorvPelaxin is set, the array stays all false and the signs
        // disappear.
        bool[] areLocked = new bool[5];
        if (!story.hasCompletedYorvPelaxin)
        {
            var isParadiseClosed = !isUnlocked(PARADISE_ENTRY_1);
            // The third entry opens by either of two ways, the finished elevator song or an
            // unlocked paradise. The fifth stays shut until hasCompletedYorvPelaxin is set.
            areLocked = [
                !isUnlocked(CAVERN_2), !isUnlocked(CAVERN_3), !story.hasFinishedSong(FAKE_SONG_CAVERN_ELEVATOR_OUT) && isParadiseClosed, isParadiseClosed, true,
            ];
        }
        for (var i = 0; i < areLocked.Length; i++)
        {
            if (cavern?.getChildByName("lock_" + i) is { } sign) sign.visible = areLocked[i];
            // The sign is set before this test, so it is right even where the row has no further
            // node to cut off.
            if (!areLocked[i] || i + 1 >= nodes.length) continue;
            metaMapGraph.removeLinkBetweenNode(nodes[i], nodes[i + 1]);
            nodes[i + 1].show(false);
        }
    }

    static bool isUnlocked(ModelStoryCheckpoint level) =>
        MetaGameProgress.instance.metaArcadeProgress.getFromDiff(ModelGameDifficultyEnum.NORMAL)!.getSongProgressFromOnModel(level).isUnlocked();

    /// <summary>
    /// A group that is not in the list gives -1 from IndexOf, which becomes 0, the first side.
    /// </summary>
    public int GetCurrentChapterSelected() => Math.Max(0, Array.IndexOf(groups, group));
    public MetaMapNode? getNodeFromChapter() => metaMapGraph.getMapNodeByName(modelChapter.id!);

    // what the hero does

    void onMoved()
    {
        // During a jump modelChapter already names the chapter of the landing; a node event must
        // not overwrite it.
        if (logicJumpTo.isJumping()) return;
        callbackOnMoved?.call();
        // Node names double as chapter ids. A node whose name is no chapter leaves the choice as
        // it was.
        if (logicNavigateInMap.gotoNode is { } target && ModelChapterEnum.getFromId(target.name) is { isNull: false } chapter) modelChapter = chapter;
        refresh();
    }

    void onOk()
    {
        if (!logicJumpTo.isJumping()) callbackOnOk?.call();
    }

    public void prevChapterGroup()
    {
        // Going back lands on the last chapter of the group before, as if one had walked in from
        // its right end.
        if (isReady() && !group.isFirst()) jumpTo(group.getPrev().getLastChapterOfGroup());
    }

    public void nextChapterGroup()
    {
        if (isReady() && !group.isLast()) jumpTo(group.getNext().getFirstChapterOfGroup());
    }

    void jumpTo(ModelChapter chapter)
    {
        // Has to come first: the node lookup below and the frame chosen by refresh both read
        // modelChapter.
        modelChapter = chapter;
        logicJumpTo.jump(getNodeFromChapter(), new Callback(CheckForNewChapterReveal));
        refresh();
    }

    // once in a life
    void CheckForNewChapterReveal()
    {
        // Runs when the jump has ended, so group is the side landed on. The flag is saved at once,
        // and later landings stop here.
        if (!group.isEquals(Group.CAVERN) || story.hasSeenNewChapter) return;
        uiStorySelect?.logicFramePancarte.setFrameToLast();
        story.hasSeenNewChapter = true;
        SaveGameManager.instance.Save();
    }

    // the pointer

    public void InitClicks(UI_MainMenu_StorySelect pStorySelect)
    {
        uiStorySelect = pStorySelect;
        for (var i = 0; i < viewChapterGroup.list.length; i++)
        {
            // Each handler needs its own copy. A lambda that held the loop variable would see its
            // final value, the length of the list.
            var preview = i;
            pStorySelect.registerClick(viewChapterGroup.list[i].previewContainer, () => ClickOnPreview(preview));
        }
        for (var i = 0; i < list.Count; i++) list[i].RegisterNodeClicks(pStorySelect, ClickOnNode, i);
    }

    void ClickOnPreview(int i) => click(i, () =>
    {
        if (viewChapterGroup.list[i].isPointedAt()) onOk();
    });

    void ClickOnNode(MetaMapNodeTrail row, int i, int node) => click(i, () => CheckMoveFromClick(row, node));

    /// <summary>What lies aside brings the world one side nearer.</summary>
    void click(int i, Action onCurrent)
    {
        if (!isReady()) return;
        var current = GetCurrentChapterSelected();
        // One step per click, however far off the side is: with side 1 in front, a click on side 3
        // brings side 2.
        if (i == current) onCurrent();
        else if (i < current) prevChapterGroup();
        else nextChapterGroup();
        uiStorySelect?.refresh();
    }

    void CheckMoveFromClick(MetaMapNodeTrail row, int i)
    {
        // Just the direct neighbours of the current node answer a click; nodes farther along the
        // row do nothing.
        if (row.getAt(i) is not { } node || logicNavigateInMap.currentNode is not { } current) return;
        if (node == current.right) logicNavigateInMap.NavigateInStorySelect(true);
        else if (node == current.left) logicNavigateInMap.NavigateInStorySelect(false);
    }

    public override void update()
    {
        base.update();
        foreach (var row in list)
            foreach (var node in row.nodes)
                node.SetDepthPos(DEEP);
        updateHeroFollowNode();
        holdCamera();
        checkSlide();
    }

    // the hero rides with the world
    void updateHeroFollowNode()
    {
        // The nodes move while the world turns, so a resting hero is put back on his node every
        // frame. Walking and jumping move him themselves and would be disturbed by it.
        if (!logicNavigateInMap.enabled || actorMapLogic.controlFromMap.isMoving() || logicJumpTo.isJumping()) return;
        logicNavigateInMap.setPosOfHeroOnNode(logicNavigateInMap.currentNode);
        logicNavigateInMap.UpdateGotoPoint(true);
    }

    /// <summary>As if one took hold of the world: to the left brings what lies to the right.</summary>
    void checkSlide()
    {
        // A swipe has to cover more than 100 within 0.35 seconds of the press. Pressed at 700 and
        // now at 590, the distance is 110 and x is smaller, so NavigateInStorySelect gets true,
        // the way to the right. Ending inSlide there keeps one drag from moving twice.
        var x = KeyManager.GetMousePos().x;
        if (!inSlide)
        {
            if (!KeyManager.IsMousePressed()) return;
            (inSlide, initialSlideX, delaySlideX) = (true, x, SWIPE_SECONDS);
            return;
        }
        delaySlideX -= FlashUtils.lastDeltaTime;
        if (KeyManager.IsMouseReleased() || delaySlideX <= 0) inSlide = false;
        else if (Math.Abs(x - initialSlideX) > SWIPE)
        {
            inSlide = false;
            logicNavigateInMap.NavigateInStorySelect(x < initialSlideX);
            uiStorySelect?.refresh();
        }
    }

    public override void refresh()
    {
        base.refresh();
        // Both are made in the course of start; a refresh that comes earlier has nothing to set
        // yet.
        if (logicGoto == null || viewChapterGroup == null) return;
        logicGoto.frame = group.getFrame();
        viewChapterGroup.setModelChapterTo(modelChapter);
        uiStorySelect?.refresh();
    }

    // a chapter is chosen

    public void jumpToCenter(Callback c)
    {
        // Checked before the callback is stored, or a refused call would replace the one that a
        // running jump still has to make.
        if (!isReady()) return;
        logicJumpTo.callbackOnEndJump = c;
        logicJumpTo.jumpToCenter();
    }

    public void animSelect()
    {
        viewChapterGroup.getFromModelGroup(group)?.animSelect();
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SHAKE, SHAKE);
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.fore2FxVisual, ModelFlashAnimationEnum.FX_RIPPLE_ANIM, hero.px, hero.py);
    }

    public void hide()
    {
        hold(this);
        clip.visible = false;
        hero.heroRenderer.Show(false);
    }
}
