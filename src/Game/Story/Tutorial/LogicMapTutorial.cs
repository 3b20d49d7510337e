/*
 * Builds the first map from three trails of nodes, puts the levels on them and adds the scenes
 * that react to completed levels. The order in start matters: the scenes need the trails, and
 * refresh needs the boss scene. Completing the three levels opens the link to the boss, and
 * beating the boss swaps the path for the triangle that leaves for Paradise. Meanwhile update
 * turns the ambience down whenever a level preview can be heard.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The isle where it all begins: a way that a triangle draws, three levels in any order, and a bridge to the first boss.</summary>
public class LogicMapTutorial : LogicMap
{
    const uint NIGHT = 0x0A0E0F;
    const float QUIET = 0.6f;
    const int FADE = 60;

    /// <summary>
    /// Empty until buildGraph has run, so nothing may read them before start.
    /// </summary>
    public MetaMapNodeTrail nodeTuto = null!, nodeIntro = null!, nodeIntroBoss = null!;
    public LogicMapIntroTriangleAfterTutorial segmentTutorial = null!;
    public LogicCompleteNodePlayAnim segmentBoss = null!;
    public LogicMapIntroAfterBoss afterBoss = null!;
    /// <summary>Plays wherever no level can be heard.</summary>
    readonly LogicMap_Music ambience = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_TUTO);

    /// <summary>
    /// The clip is looked up by the property's own name, here and in the two below. Renaming the
    /// property would look for another clip.
    /// </summary>
    public MovieClip triangleToParadise => getLvlNodeVisual(nameof(triangleToParadise))!;
    public MovieClip pathBossMc => getLvlNodeVisual(nameof(pathBossMc))!;
    public MovieClip triangleTutoEnterLevelMc => getLvlNodeVisual(nameof(triangleTutoEnterLevelMc))!;

    public override void start()
    {
        base.start();
        buildGraph();
        addCompleteAnimLogic();
        refresh();
        FxBackground.setBackGroundColor(NIGHT);
        // in the first minutes the way itself says when the hero may go
        if (progressOf(TUTORIAL).isNewlyCompleted()) hold(segmentTutorial);
        ambience.fadeIn();
    }

    protected override bool hasShownAll => !segmentTutorial.isWaiting;

    public override void update()
    {
        base.update();
        // whoever enters a level takes all music along
        if (logicNavigateInMap.enabled) ambience.fadeTo(logicMapLevelDetails.logicMapPreviewSfx.previewSfx == null ? QUIET : 0, FADE);
    }

    void buildGraph()
    {
        // The field's name is also the prefix of the nodes to collect, so the two must be renamed
        // together.
        nodeTuto = createTrailOfNodeWithPrefix(nameof(nodeTuto));
        nodeIntro = createTrailOfNodeWithPrefix(nameof(nodeIntro));
        nodeIntroBoss = createTrailOfNodeWithPrefix(nameof(nodeIntroBoss));
        metaMapGraph.createAndAddLink2(nodeIntro.getFirst(), nodeTuto.getLast());
        // The boss hangs on the second of the three levels, the node at 3. segmentBoss asks for
        // this same link, so both places must name the same two nodes.
        metaMapGraph.createAndAddLink2(nodeIntroBoss.getFirst(), nodeIntro.getAt(3));
        metaMapGraph.startingNode = nodeTuto.getFirst();
        injectSongInNode(nodeIntro.getAt(2)!, TUTO_1, true);
        injectSongInNode(nodeIntro.getAt(3)!, TUTO_2, true);
        injectSongInNode(nodeIntro.getAt(4)!, TUTO_3, true);
        injectSongInNode(nodeIntroBoss.getFirst()!, TUTO_BOSS, true);
    }

    void addCompleteAnimLogic()
    {
        nodeTuto.getFirst()!.metaSongProgress = progressOf(TUTORIAL);
        segmentTutorial = addScene(new LogicMapIntroTriangleAfterTutorial(this), TUTORIAL);
        segmentBoss = addScene(
            new LogicCompleteNodePlayAnim(pathBossMc, this)
            {
                rotateShake = true,
                linkToEnableWhenAllComplete = metaMapGraph.getLink(nodeIntroBoss.getFirst()!, nodeIntro.getAt(3)!),
            }
            .step(0, 0, 117)
            .step(0, 152, 172)
            .step(0, 83, 332),
            TUTO_1, TUTO_2, TUTO_3);
        afterBoss = addScene(new LogicMapIntroAfterBoss(triangleToParadise, this), TUTO_BOSS);
    }

    public override void refresh()
    {
        base.refresh();
        var isBossBeaten = progressOf(TUTO_BOSS).isCompleted();
        nodeIntroBoss.getFirst()?.show(false);
        triangleToParadise.visible = isBossBeaten;
        // Path and triangle exclude each other. The path's player is switched off along with its
        // picture once the boss is beaten.
        pathBossMc.visible = segmentBoss.logicGoto.enabled = !isBossBeaten;
    }

    /// <summary>The feast has music of its own.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        ambience.fadeToDestroy();
    }
}
