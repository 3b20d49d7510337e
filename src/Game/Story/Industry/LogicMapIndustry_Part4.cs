/*
 * Builds the foot of the tower and decides which state it opens in. start creates the music, then
 * the nodes, then the scenes that use both, and last the water and background. Story progress
 * tells whether this is a first visit, with the arrival film, or a return. When the map has
 * opened, onEndTransition lets the intro begin.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// The foot of the tower: three levels, three friends at their switches, three doors. Behind them a path to somebody who plays the harp alone.
/// </summary>
public class LogicMapIndustry_Part4 : LogicMap
{
    /// <summary>
    /// Nodes 1 to 3 of the trail each lead to a level; those from 4 on belong to the path to the
    /// boss.
    /// </summary>
    const int GATED = 3;
    static readonly string[] PICTURES = ["FX_INDUSTRY_PART4_BG_01", "FX_INDUSTRY_PART4_BG_02", "FX_INDUSTRY_PART4_BG_03", "FX_INDUSTRY_PART4_BG_04"];
    public static readonly ModelStoryCheckpoint[] LEVELS = [INDUSTRY_PART4_1, INDUSTRY_PART4_2, INDUSTRY_PART4_3];

    /// <summary>For developers: the goodbye on every visit.</summary>
    public static bool DEBUG_AlwaysPlayGoodbye;

    public readonly uint BGColor = 0xFF0C0A12;
    /// <summary>
    /// The fields marked null! are filled in start, so nothing may read them earlier.
    /// </summary>
    public MetaMapNodeTrail node = null!;
    public MetaMapNode nodeLevel1 = null!, nodeLevel2 = null!, nodeLevel3 = null!;
    public LogicMapIndustry_Part4_GateManager gateManager = null!;
    public LogicMapIndustry_Part4_Intro intro = null!;
    public LogicMapIndustry_Part4_Goodbye logicGoodbye = null!;
    public LogicMapIndustry_Part4_TrailToFinalBoss trailToFinalBoss = null!;
    public LogicMapIndustry_Part4_Switch friendSwitch = null!, helicoSwitch = null!, boatSwitch = null!;
    public FxWaterMap boatWater = null!, surfaceWater = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    public LogicEnterSong logicEnterLastBoss = null!;
    public LogicMap_Music logicMusic = null!;

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    /// <summary>
    /// Compares with the song entered last, whether or not it was completed.
    /// </summary>
    public static bool isLastEntered(ModelStoryCheckpoint level) => story.lastEnteredSong.isEquals(level);
    public static MetaSongProgress levelOf(ModelStoryCheckpoint level) => progressOf(level);
    /// <summary>The story has been on this map before.</summary>
    public static bool isKnown =>
        hasSeenArrivalAfter(FAKE_SONG_INDUSTRY_TRIANGLE_ANIM) || Array.Exists(LEVELS, level => progressOf(level).isCompleted() || isLastEntered(level));

    public override void CreateMissingBG() => addPictures(clip, PICTURES);

    public override void start()
    {
        base.start();
        // Music and camera breath must exist before buildAnimations, because the constructor of
        // the intro already uses them.
        logicMusic = LogicMap_Music.create(MUSIC_STORY_AMBIANCE_LAST_BOSS_GUITAR);
        logicCamBreath = actor!.addComponent(new LogicMapCavernCamBreath());
        logicCamBreath.stopBreath();
        // Comes before the animations: the goodbye needs the entry to the boss, and the trail
        // needs the link between nodes 3 and 4.
        buildGraph();
        buildAnimations();
        boatWater = buildWater("BoatWater");
        surfaceWater = buildWater("SurfaceWater");
        // Each one goes in at index 0, under what is already there, so mcChuteTrap ends up behind
        // mcChutes.
        foreach (var behind in new[] { "mcChutes", "mcChuteTrap" }) layers.mapBackVisual.addChildAt(get(behind), 0);
        FxBackground.setBackGroundColor(BGColor);
        camera.follow.offsetY = 0;
    }

    void buildGraph()
    {
        node = createTrailOfNodeWithPrefix("node");
        metaMapGraph.startingNode = node.getFirst()!;
        MetaMapNode level(int number)
        {
            // The number counts from 1 and the array from 0: number 2 makes nodeLevel2, links it
            // to node 2 of the trail and gives it LEVELS[1].
            var made = createAndAddNode("nodeLevel" + number);
            metaMapGraph.createAndAddLink2(made, node.getAt(number)!);
            injectSongInNode(made, LEVELS[number - 1], false);
            return made;
        }
        (nodeLevel1, nodeLevel2, nodeLevel3) = (level(1), level(2), level(3));
        // Hides node 4 and all after it, including the last one, which still receives the song of
        // the boss below.
        for (var i = GATED + 1; i < node.nodes.length; i++) node.getAt(i)!.show(false);
        logicEnterLastBoss = injectSongInNode(node.getLast()!, TOWER_BOSS_1, true);
    }

    // in this order: the arrival opens all doors, and the switches know where their friends are
    void buildAnimations()
    {
        gateManager = add(new LogicMapIndustry_Part4_GateManager(this));
        logicGoodbye = add(new LogicMapIndustry_Part4_Goodbye(this));
        intro = add(new LogicMapIndustry_Part4_Intro(this));
        // This link joins the last visible node to the first hidden one.
        trailToFinalBoss = add(new LogicMapIndustry_Part4_TrailToFinalBoss(this, metaMapGraph.getLink(node.getAt(GATED)!, node.getAt(GATED + 1)!)!));
        friendSwitch = addScene(new LogicMapIndustry_Part4_FriendSwitch(this));
        helicoSwitch = addScene(new LogicMapIndustry_Part4_HelicoSwitch(this));
        boatSwitch = addScene(new LogicMapIndustry_Part4_BoatSwitch(this));
        // While the goodbye is still to come, the friends stay at their switches. After a return
        // from the boss they are hidden there, because the finished goodbye shows them at the
        // slot.
        if (!LogicMapIndustry_Part4_Goodbye.hasToPlayGoodbye()) callFriendsAway();
    }

    /// <summary>
    /// Takes the height of the water from the clip that marks its place, so moving that clip in the
    /// map moves the surface.
    /// </summary>
    FxWaterMap buildWater(string place)
    {
        var water = addSea(place, FX_MAP_WATER_SLICE_INDUSTRY, layers.mapBackVisual);
        water.py = get(place).y;
        return water;
    }

    /// <summary>They wait at the slot, and nobody is in two places.</summary>
    public void callFriendsAway()
    {
        // The boat switch is left as it is.
        friendSwitch.hideFriend();
        helicoSwitch.hideFriend();
    }

    /// <summary>On the first visit a film leads the view.</summary>
    public override void placeHeroOnStartingPoint()
    {
        // A first visit has no earlier place to return to, so the hero is put on the first node of
        // the trail.
        if (isKnown) base.placeHeroOnStartingPoint();
        else logicNavigateInMap.setPosOfHeroOnNode(metaMapGraph.startingNode!);
    }

    public override void onEndTransition()
    {
        // The transition may end after the map has gone. Otherwise begin can be called on every
        // visit, as it returns when no intro is due.
        if (destroyed) return;
        base.onEndTransition();
        intro.begin();
    }
}
