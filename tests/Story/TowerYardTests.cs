/*
 * Checks two parts of the works: the yard where three completed levels each open a door, and the
 * claw scene that must end even without beats. The game starts on the sandbox map, so a test sets
 * the story state first and then calls open, since a map reads that state while it opens. The yard
 * property follows the current map, as every round of the door test opens it anew.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Story;

/// <summary>The end of the works: a friend who is lost, and three who open doors.</summary>
public sealed class TowerYardTests : IDisposable
{
    /// <summary>
    /// The gate's frame when it is fully open; openDoors compares exactly, so a door still moving
    /// does not count.
    /// </summary>
    const int OPEN = 74;

    readonly MapGame game = new(ModelMapEnum.MAP_PROMO_SANDBOX);

    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;
    static LogicMapIndustry_Part4 yard => (LogicMapIndustry_Part4)MapGame.Map;

    public void Dispose() => game.Dispose();

    void open<T>(ModelMap map) where T : LogicMap
    {
        UI_Map.current!.SwitchMap(map, 0);
        game.RunUntil(() => UI_Map.current!.logicMap is T { actor: not null }, "the map opens", 200);
    }

    static int[] openDoors() => [.. Enumerable.Range(0, 3).Where(door => yard.gateManager.Gates[door].visualMc!.currentFrame == OPEN)];

    [Theory]
    [InlineData(1, 0, 2)]
    [InlineData(2, 1, 0)]
    public void Each_level_opens_its_own_door_and_the_last_one_the_way(params int[] order)
    {
        // With the order 1, 0, 2 the second round begins with door 1 open and ends with doors 0
        // and 1. Doors are found in rising order, so the expected ones are sorted too.
        for (var i = 0; i < order.Length; i++)
        {
            story.DEBUG_NewlyComplete(LogicMapIndustry_Part4.LEVELS[order[i]]);
            open<LogicMapIndustry_Part4>(ModelMapEnum.MAP_INDUSTRY_PART4);
            Assert.Equal(order[..i].Order(), openDoors());
            game.RunUntil(() => openDoors().Contains(order[i]), "its friend has hit the switch");
            Assert.False(MapGame.Navigation.enabled);
            game.RunUntil(() => MapGame.Navigation.enabled, "the hero may go");
            Assert.Equal(order[..(i + 1)].Order(), openDoors());
            // The link to the boss is enabled by the third level, whichever door comes last.
            Assert.Equal(i == 2, yard.trailToFinalBoss.linkToActivate.isEnabled);
            Assert.True(yard.camera.follow.enabled && MapGame.Hero.renderComponent!.animView.anim!.visible);
        }

        // lost against the press: they have said goodbye, and wait up there
        story.metaSongGroup.ClearNewlyCompletedFlags();
        story.lastEnteredSong = TOWER_BOSS_1;
        open<LogicMapIndustry_Part4>(ModelMapEnum.MAP_INDUSTRY_PART4);
        game.Run(100);
        Assert.Equal([0, 1, 2], openDoors());
        Assert.True(yard.trailToFinalBoss.linkToActivate.isEnabled && yard.get("anim_GoodBye").visible);
        Assert.Null(yard.logicEnterLastBoss.specialEnterLevel);
        foreach (var place in new[] { "anim_FriendSwitch", "anim_HelicoSwitch" }) Assert.False(yard.get(place + ">friendMc").visible);
    }

    [Fact]
    public void The_claw_lets_everybody_go_when_its_song_has_no_beats()
    {
        open<LogicMapIndustry_Part3>(ModelMapEnum.MAP_INDUSTRY_PART3);
        var scene = ((LogicMapIndustry_Part3)MapGame.Map).logicHelicoPushCrane;
        game.Run(100);
        scene.ShowHelicoRescue();
        // The track exists only once the scene has begun, so its callback is removed after that.
        // Without beats something else has to bring the scene to its end within 5500 steps.
        scene.musicGlitched!.callbackOnBeat = null;
        game.RunUntil(() => MapGame.Navigation.enabled, "they may go", 5500);
        Assert.True(MapGame.Map.camera.follow.enabled);
        Assert.Same(MapGame.Node("topNode0"), MapGame.Navigation.currentNode);
    }
}
