/*
 * Plays the fights in the volcano lift and the cavern lift and checks what follows a hit, a hit in
 * mid-leap and the end of the song. begin builds the game and waits until the fight runs, so a
 * test calls it first, and Dispose needs it too. The position of the music is the clock of a
 * fight: a rewind sets it back, and the tests read or move it.
 */
namespace Qvx.Tests.Story;

/// <summary>Fights in a lift: a hit costs a few seconds, and nothing that hit somebody is forgotten.</summary>
public sealed class LiftTests : IDisposable
{
    MapGame game = null!;

    static LogicMapElevator fight => (LogicMapElevator)MapGame.Map;
    static int attacks => fight.actor!.components.OfType<ElevatorAttack>().Count(attack => !attack.destroyed);

    public void Dispose() => game.Dispose();

    void begin(ModelMap map)
    {
        game = new MapGame(map);
        game.RunUntil(() => fight.isFighting, "it begins");
    }

    /// <summary>Further than a blow is ordered ahead: otherwise whoever stands still gets through.</summary>
    [Fact]
    public void The_blow_that_hit_comes_again()
    {
        begin(ModelMapEnum.MAP_VOLCAN_ELEVATOR);
        game.Press(Key.Down);
        game.RunUntil(() => !fight.isFighting, "it is hit");
        var hitAt = fight.music.getPosition();
        Assert.True(attacks > 0);
        game.RunUntil(() => fight.isFighting, "it may go on", 200);
        Assert.Equal(0, attacks);
        // The song must have gone back by 2000 to 5000: hit at 20000, the fight goes on somewhere
        // from 15000 to 18000.
        Assert.InRange(hitAt - fight.music.getPosition(), 2000, 5000);
        game.RunUntil(() => attacks > 0, "it is ordered again", 240);
    }

    [Fact]
    public void A_leap_from_lid_to_lid_is_no_shelter()
    {
        begin(ModelMapEnum.MAP_CAVERN_ELEVATOR);
        game.Press(Key.Left);
        game.Run(5);
        // Navigation is off, so the hero is between two lids when the rewind comes.
        Assert.False(MapGame.Navigation.enabled);
        var boss = ((LogicMapCavern_Elevator)fight).elevatorBoss;
        boss.setRandomLaser();
        fight.Rewind();
        Assert.False(fight.isFighting || boss.isAttacking);
        game.RunUntil(() => fight.isFighting, "it may go on", 200);
        Assert.True(MapGame.IsOn(MapGame.Node("elevatorNode2")));
        // A second leap shows that the interrupted one has not left the navigation locked.
        game.Press(Key.Right);
        game.RunUntil(() => MapGame.IsOn(MapGame.Node("elevatorNode3")), "it jumps again", 60);
    }

    [Theory]
    [InlineData("MAP_VOLCAN_ELEVATOR", 74_500)]
    [InlineData("MAP_CAVERN_ELEVATOR", 87_500)]
    public void Whoever_is_still_there_at_the_end_has_won(string map, float near)
    {
        begin((ModelMap)typeof(ModelMapEnum).GetField(map)!.GetValue(null)!);
        fight.music.musicComponent!.sfxViewDynamic.position = near;
        // The position was changed by hand, so the check for what to spawn has to be set to it as
        // well.
        fight.music.resetCheckSpawnToMusicPos();
        game.RunUntil(() => !fight.isFighting, "it is over", 60);
        // A rewind after the end must not bring the fight back, not even within the 200 steps the
        // other tests grant for going on.
        fight.Rewind();
        game.Run(200);
        Assert.False(fight.isFighting);
        game.RunUntil(() => UI_Map.current?.logicMap is not LogicMapElevator, "the next map", 400);
    }
}
