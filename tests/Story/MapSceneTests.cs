/*
 * Checks who controls the hero and the view while a scene plays, and that both are given back. A
 * MapClip takes them on play and returns them at its end or through giveBack, and hold and release
 * do so for the walk with any object as owner. isHerosTurn is true when navigation and all three
 * parts of the camera logic are enabled.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Story;

/// <summary>Who has the hero of a map and the view, and that both come back.</summary>
public sealed class MapSceneTests : IDisposable
{
    /// <summary>
    /// The keys are frames, ^1 being the last one. The list is static and shared, so its actions
    /// get the test as an argument, the same object that is handed to MapClip.
    /// </summary>
    static readonly Cues<MapSceneTests> SPOONS = new(MAP_VOLCAN_ENTRY, "anim_Intro_Friend")
    {
        { 10, test => test.log.Add("ten") },
        { ^1, test => test.log.Add("last") },
    };

    readonly List<string> log = [];
    readonly MapGame game;

    public MapSceneTests() => game = new(
        ModelMapEnum.MAP_VOLCAN_ENTRY, map => map.metaMapGraph.startingNode = map.createTrailOfNodeWithPrefix("nodeIsland").getFirst());

    static LogicMap map => MapGame.Map;
    static bool isHerosTurn => map.logicNavigateInMap.enabled && map.camera.follow.enabled && map.camera.enabled && map.logicCamStatic.enabled;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_scene_has_the_walk_and_the_view_until_it_ends()
    {
        var spoons = new MapClip(map, SPOONS, this);
        Assert.True(isHerosTurn && !spoons.clip.visible);
        // Played twice to show that a scene can be repeated and calls its cues once each time.
        for (var visit = 0; visit < 2; visit++)
        {
            log.Clear();
            spoons.play();
            game.Run(5);
            Assert.False(map.logicNavigateInMap.enabled || map.camera.follow.enabled);
            game.RunUntil(() => isHerosTurn, "it ends", spoons.clip.totalFrames + 5);
            game.Run(2);
            Assert.Equal(["ten", "last"], log);
        }
    }

    [Fact]
    public void A_scene_that_hands_over_takes_nothing_from_the_next()
    {
        var (first, second) = (new MapClip(map, SPOONS, this), new MapClip(map, new Cues<MapSceneTests>(MAP_VOLCAN_ENTRY, "anim_OpenPont"), this));
        first.play();
        game.Run(5);
        second.play();
        // The first scene gives back after the second has taken over. That must change nothing;
        // the hero is free when the second gives back.
        first.giveBack();
        Assert.False(map.logicNavigateInMap.enabled || map.camera.follow.enabled);
        second.giveBack();
        Assert.True(isHerosTurn);
    }

    [Fact]
    public void Whoever_is_thrown_during_a_scene_stays_in_it()
    {
        map.hold(this);
        new LogicPlayerCrashFromLava(map, map.metaMapGraph.startingNode!).CrashPlayer();
        game.Run(200);
        // The throw is over and has returned its own control, but the hold of the test remains
        // until it is released by the same owner.
        Assert.True(map.actorMapLogic.controlFromMap.enabled);
        Assert.False(map.logicNavigateInMap.enabled);
        map.release(this);
        Assert.True(map.logicNavigateInMap.enabled);
    }
}
