/*
 * Plays a level step by step through a LevelGame and checks how its director handles the song:
 * rewinds, checkpoints, the lost game, pauses, joining players and the triangle at the end. xUnit
 * builds a new instance for each test case, so the field starts a fresh game before the test body
 * and Dispose ends it afterwards. The tests feed in scripted input or kills, advance the game with
 * Run or RunUntil, and then read the outcome, mostly through static members. Those statics only
 * make sense while the game field is alive.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Levels;

/// <summary>A level from its first beat to its last.</summary>
public sealed class DirectorTests : IDisposable
{
    readonly LevelGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Read anew at each use, so a condition polled by RunUntil sees the current state and not a
    /// copy from the start of the test.
    /// </summary>
    static ActorNormalLevelLogic director => LevelGame.Director;
    static float position => director.music!.sfxViewDynamic.position;

    void reachFirstCheckpoint() => game.RunUntil(() => director.logicCheckPoint.lastCheckPoint > 0, "the first checkpoint");

    [Fact]
    public void When_all_are_down_the_song_winds_back_to_the_last_checkpoint()
    {
        reachFirstCheckpoint();
        var checkpoint = director.logicCheckPoint.lastCheckPoint;
        // Moves on past the checkpoint, so that the rewind has a stretch to cover that can be
        // measured.
        game.Run(200);
        var before = position;
        game.Kill(1);
        Assert.True(director.logicRewindMusic.isRewinding());
        game.RunUntil(() => !director.logicRewindMusic.isRewinding(), "the rewind ends", 600);
        // The song must have gone back by at least 500 from where the hero fell, and may land at
        // most 1200 ahead of the checkpoint.
        Assert.InRange(position, checkpoint - 1200, before - 500);
        // One of the three rewinds is spent.
        Assert.Equal(2, director.logicRewindMusic.rewindLeft);
        Assert.Equal(Hero.HERO_NORMAL_DIFFICULTY_LIFE, LevelGame.Hero(1).lifeComponent.hp);
        // the next checkpoint still comes
        game.RunUntil(() => director.logicCheckPoint.lastCheckPoint > checkpoint, "another checkpoint");
    }

    [Fact]
    public void A_pad_that_is_lost_during_a_rewind_pauses_the_song_when_it_goes_on()
    {
        reachFirstCheckpoint();
        game.Kill(1);
        game.Run(60);
        Input.Disconnect(game.Pads[0]);
        game.Run(10);
        // Losing the pad does not pause at once: the rewind runs to its end first, and the pause
        // comes with it.
        Assert.False(LevelGame.Director.isPaused());
        game.RunUntil(() => !director.logicRewindMusic.isRewinding(), "the rewind ends", 600);
        Assert.True(LevelGame.Director.isPaused());
        // the keyboard closes the notice and the menu, and steers from then on
        for (var i = 0; i < 10 && LevelGame.Director.isPaused(); i++)
        {
            // Escape is held for two steps and released for sixty, so each round is a separate
            // press. The loop stops as soon as the pause is gone and gives up after ten rounds.
            Input.Send(Key.Escape, true);
            game.Run(2);
            Input.Send(Key.Escape, false);
            game.Run(60);
        }
        var x = LevelGame.Hero(1).px;
        Input.Send(Key.Right, true);
        game.Run(20);
        // Twenty steps at the full speed of 5 would make 100, so the range leaves room for a
        // slower start but fails if the key does not steer.
        Assert.InRange(LevelGame.Hero(1).px - x, 50, 110);
    }

    [Fact]
    public void The_third_time_the_song_is_lost_and_who_says_no_five_times_starts_it_again()
    {
        reachFirstCheckpoint();
        // Runs for 3 and 2 rewinds left; the defeat after the loop is the third and ends in the
        // lost game instead of a rewind.
        for (var left = 3; left > 1; left--)
        {
            Assert.Equal(left, director.logicRewindMusic.rewindLeft);
            game.Kill(1);
            // Both conditions count: the song must have stopped winding back and the hero must
            // exist again, or the next Kill would have nobody to hit.
            game.RunUntil(() => !director.logicRewindMusic.isRewinding() && Hero.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_1) != null, "on again", 900);
            game.Run(70);
        }
        game.Kill(1);
        game.RunUntil(LevelGame.IsShown<UI_GameOver>, "the screen for the lost game", 900);
        game.Press(1, PadButton.South);
        game.Run(300);
        // The press 300 steps ago came too early and was not counted, so the five presses below
        // start from zero.
        Assert.Equal(0, UIBase.manager.getFirst<UI_GameOver>()!.numHit);
        game.Run(60);
        for (var no = 0; no < 5; no++)
        {
            game.Press(1, PadButton.South);
            game.Run(20);
        }
        game.RunUntil(() => !LevelGame.IsShown<UI_GameOver>(), "the next try", 900);
        // Leaving the screen for the lost game must not mark the level as completed.
        Assert.False(MetaGameProgress.instance.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(Level.TUTO_1).isCompleted());
    }

    [Fact]
    public void A_view_that_drifts_stands_still_for_the_triangle()
    {
        var view = CameraFlash.mainCamera;
        view.physicComponent!.vy = -0.2f;
        game.Run(60);
        // Sixty steps at -0.2 add up to about 12 units upwards, so asking for 5 shows the drift
        // without fixing its exact course.
        Assert.InRange(view.py, float.MinValue, CameraFlash.mainCamera.boundsFOV.height / 2 - 5);
        game.RunUntil(() => director.logicEndLevel.triangle != null, "the triangle");
        var y = view.py;
        game.Run(600);
        // Compared without tolerance on purpose: 600 steps of even a tiny drift would show here.
        Assert.Equal(y, view.py);
    }

    [Fact]
    public void The_last_checkpoint_brings_a_triangle_and_the_triangle_ends_the_level()
    {
        game.RunUntil(() => director.logicEndLevel.triangle != null, "the triangle");
        // While the triangle is out the hero cannot be hurt, either by being invincible or by
        // having its enemy collision switched off; the test accepts both.
        Assert.True(LevelGame.Hero(1).heroCooldown.isInvincible() || !LevelGame.Hero(1).circleColComponentEnemy.enabled);
        // The condition also does the work: at each check it puts the hero on the triangle's
        // current place, so a moving triangle is still met.
        game.RunUntil(() =>
        {
            if (director.logicEndLevel.triangle is { destroyed: false } triangle) LevelGame.Hero(1).setPos(triangle.px, triangle.py);
            return director.logicEndLevel.triangle!.destroyed;
        }, "it is touched", 600);
        game.RunUntil(LevelGame.IsShown<UI_Map>, "the map", 900);
        Assert.True(MetaGameProgress.instance.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(Level.TUTO_1).isCompleted());
    }

    [Fact]
    public void A_friend_joins_in_the_middle_of_the_song()
    {
        game.Run(120);
        // The new pad is added second, which is why the press below addresses player 2.
        game.Pads.Add(Input.ConnectScriptedPad());
        game.Run(1);
        game.Press(2, PadButton.South, 2);
        game.RunUntil(() => Hero.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_2) != null, "the second hero", 600);
        game.RunUntil(() => !LevelGame.IsShown<UI_NewPlayer>(), "the song picks up its speed", 900);
        // Joining slows the song down, so both the game speed and the playback speed of the music
        // must be back at exactly 1.
        Assert.Equal(1, GameSpeed.speed);
        Assert.Equal(1, director.music!.sfxViewDynamic.playbackSpeed);
    }

    [Fact]
    public void Friends_who_join_together_as_a_song_begins_are_as_quick_as_all()
    {
        // Without the cinematic the heroes do not come in one by one, and the call below creates
        // them together.
        director.logicCheckForNewPlayers!.playCinematicOnAdd = false;
        for (var i = 0; i < 2; i++) game.Pads.Add(Input.ConnectScriptedPad());
        game.Run(1);
        // Skips the first pad, whose player is already in, and presses the others within the same
        // step.
        foreach (var pad in game.Pads[1..]) Input.Send(pad, PadButton.South, true);
        game.Run(2);
        // a song that begins brings everybody who has a seat
        director.logicPlayers.createHeroesAccordingToPlayers(false, false, false);
        game.Run(60);
        for (var player = 1; player <= 3; player++)
        {
            var dash = LevelGame.Hero(player).heroCooldown.timerInvincibilityFromDash;
            dash.reset();
            game.Run(10);
            // The timer must lose one per step for every hero. A hero updated twice per step would
            // show 20 here instead of 10.
            Assert.Equal(10, dash.waitMax - dash.wait);
        }
    }

    [Fact]
    public void A_pause_stops_the_song_and_everything_on_it()
    {
        game.Run(60);
        game.Press(1, PadButton.Start);
        Assert.True(LevelGame.IsShown<UI_PauseNew>());
        var (before, x) = (position, LevelGame.Hero(1).px);
        // The stick stays pushed through the pause and beyond it: it must not move the hero now,
        // but it is what moves the hero once the pause is closed.
        game.Push(1, 1, 0);
        game.Run(60);
        Assert.Equal((before, x), (position, LevelGame.Hero(1).px));
        game.Press(1, PadButton.East);
        game.Run(60);
        Assert.False(LevelGame.IsShown<UI_PauseNew>());
        Assert.True(position > before);
        Assert.True(LevelGame.Hero(1).px > x);
    }

    [Theory]
    [InlineData(1, 1122)]
    [InlineData(4, 1122)]
    public void A_wall_of_tiles_covers_the_view_and_bursts(int player, int tiles)
    {
        var wall = FxConstructionWallAnim.createWallFx(ModelPlayerEnum.getFromPlayerId(player), 0, 0, 0xFFFFFF, null);
        game.Run(1);
        // Only the order of magnitude matters: 1122 allows anything from 561 to 2244 tiles.
        Assert.InRange(wall.allSquares.Count, tiles / 2, tiles * 2);
        game.RunUntil(() => wall.allSquares.Count == 0, "all tiles fly", 400);
    }
}
