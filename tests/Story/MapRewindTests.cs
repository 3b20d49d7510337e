/*
 * Checks three ways of running back: a clip on the map that returns to its first frame, the speed
 * of the game, and the music of a fight in a lift. ends counts the calls of the final callback:
 * one is expected after a rewind that finishes, none if the scene is destroyed before. After
 * either, the speeds must be back at 1, since the speed of the game is shared and would otherwise
 * reach the next map.
 */
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

public sealed class MapRewindTests : IDisposable
{
    readonly MapGame game = new(Map.MAP_INDUSTRY_ENTRY, map => map.metaMapGraph.startingNode = map.createAndAddNode("nodePart1_0"));
    readonly JukeboxDynamicMusicComponent music = new(new SoundClip(Mixer.RATE, Mixer.RATE));
    int ends;

    public MapRewindTests() => music.play();

    public void Dispose() => game.Dispose();

    /// <summary>Whatever becomes of the speed lines and the drivers: nobody waits for ever.</summary>
    [Theory]
    [InlineData(60, true, false, 55)]
    [InlineData(1, true, false, 15)]
    [InlineData(60, false, false, 15)]
    [InlineData(60, true, true, 45)]
    public void A_clip_rolls_back_faster_and_faster(int from, bool isDriven, bool areLinesGone, int longest)
    {
        var map = MapGame.Map;
        var clip = map.getLvlNodeVisual("anim_JumpWheel")!;
        clip.gotoAndStop(from);
        var driver = map.actor!.addComponent(new LogicGotoFrame(from, clip) { enabled = isDriven });
        // Switched off here so that the check at the end shows the rewind switching it on.
        map.actorMapLogic.cameraLogic.enabled = false;
        var rewind = LogicRewindMap.addToActor(map, map.actor, new Callback(() => ends++), [driver], 1, music);
        game.Run(2);
        if (areLinesGone) rewind.speedLine!.destroy();
        game.Run(longest);
        Assert.Equal((1, 1, 1), (ends, clip.currentFrame, music.sfxViewDynamic.playbackSpeed));
        Assert.True(map.actorMapLogic.cameraLogic.enabled);
        // Finishing once more must not call the callback a second time.
        rewind.finishAnim();
        Assert.Equal(1, ends);
    }

    /// <summary>
    /// The least a rewind needs of a game; it keeps the speed it was given so that the test can
    /// compare it.
    /// </summary>
    sealed class SmallGame(JukeboxDynamicMusicComponent track) : IRewoundGame
    {
        public float Speed = 1;
        public Actor stage => MapGame.Map.actor!;
        public JukeboxDynamicMusicComponent music => track;
        public void setSpeed(float speed) => Speed = speed;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Time_runs_back_and_always_forwards_again(bool isLeft)
    {
        var small = new SmallGame(music);
        LogicRewind_TrashGamePlay.addToActor(small, new Callback(() => ends++));
        game.Run(200);
        Assert.InRange(GameSpeed.speed, -2.4f, -1.8f);
        // The whole game runs at twice the speed given to the small one: -2 goes with -1.
        Assert.Equal(GameSpeed.speed, 2 * small.Speed);
        // One case destroys the scene in the middle of the rewind, the other lets it run to its
        // end.
        if (isLeft) MainGame.instance.gameSceneManager.destroyScene();
        else game.Run(12);
        Assert.Equal((1, 1, isLeft ? 0 : 1), (GameSpeed.speed, small.Speed, ends));
    }

    /// <summary>The fights in a lift go on two seconds earlier, or at the beginning, or not at all: then the next map has its usual speed.</summary>
    [Theory]
    [InlineData(20_000, false)]
    [InlineData(500, false)]
    [InlineData(20_000, true)]
    public void A_fight_in_a_lift_goes_on_a_little_earlier(float hitAt, bool isLeft)
    {
        var song = new JukeboxDynamicMusicComponent(SoundClip.Silent(1000, 60_000));
        song.play();
        var track = song.sfxViewDynamic;
        track.position = hitAt;
        var enemy = new Actor();
        GameScene.instance.enemyManager.add(enemy);
        LogicMapCavern_Elevator_RewindMusic.addToActor(MapGame.Map.actor!, new Callback(() => ends++), song);
        // The rewind is near its end here but not over: both speeds are still negative, and three
        // more steps finish it.
        game.Run(169);
        Assert.InRange(track.playbackSpeed, -0.9f, -0.6f);
        Assert.InRange(GameSpeed.speed, -1.8f, -1.2f);
        var turned = track.position;
        if (isLeft) MainGame.instance.gameSceneManager.destroyScene();
        else game.Run(3);
        Assert.Equal((1, 1, isLeft ? 0 : 1), (GameSpeed.speed, track.playbackSpeed, ends));
        if (isLeft) return;
        Assert.True(enemy.destroyed);
        // The song goes on 2000 before the point where it turned, but not before its start: from a
        // hit at 500 the difference is negative and 0 is expected. The tolerance covers what is
        // played in the last steps.
        Assert.Equal(MathF.Max(0, turned - 2000), track.position, 80f);
    }
}
