/*
 * Covers play without an operator: the demo that runs by itself, players removed for doing
 * nothing, promo levels that end on their own, a looping playlist and a friend steered
 * automatically. The tests start a scene, wait for its song with NextSong and then move the music
 * close to its end, so that the change to what follows comes within a few steps instead of a whole
 * song. The game starts with two players, which the tests on idling and on friends rely on.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Levels;

/// <summary>What plays at a stand, where people come and go.</summary>
public sealed class FairTests : IDisposable
{
    /// <summary>
    /// Counted in steps: 1800 for thirty seconds makes 60 steps a second. The waits add 100 steps
    /// of slack.
    /// </summary>
    const int HALF_A_MINUTE = 1800;

    readonly LevelGame game = new(players: 2);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Songs_play_by_themselves_in_turn_until_somebody_touches_anything()
    {
        VersionInfo.versionType = VersionInfo.VersionType.Promo;
        UI_MainMenu02.createSkipIntro();
        game.RunUntil(() => MainGame.instance.gameSceneManager.hasAScene, "nobody touches the menu", HALF_A_MINUTE + 100);
        List<ModelStoryCheckpoint> played = [];
        for (var i = 0; i < 6; i++)
        {
            played.Add(game.NextSong());
            // No heroes are on the stage while the game plays by itself.
            Assert.Empty(GameScene.instance.heroManager.actorList);
            LevelGame.Director.logicEnemyCreator!.putMusicTo(LevelGame.END - 8000);
            // Keeps the current scene, because the static instance is replaced when the next song
            // starts and the change shows only by comparing the two.
            var scene = GameScene.instance;
            game.RunUntil(() => GameScene.instance != scene, "the next song");
        }
        // Six songs with five different ones, and the sixth equal to the first, prove a round of
        // five in a fixed order.
        Assert.Equal(5, played.Distinct().Count());
        Assert.Equal(played[0], played[5]);
        game.NextSong();
        // Any input would do; one press has to end both the song and the demo mode.
        game.Press(1, PadButton.West);
        game.RunUntil(() => !MainGame.instance.gameSceneManager.hasAScene, "the title", 120);
        Assert.False(LogicDemoMode.isDemoMode);
    }

    [Fact]
    public void Who_walks_away_is_sent_home_and_after_the_last_one_the_game_plays_by_itself()
    {
        PromoEventLevelScene.startPromoEventLevel(Level.PROMO_1);
        game.NextSong();
        // Heroes may fall while nobody really plays, and with endless rewinds that cannot end the
        // level before the idle time is over.
        LevelGame.Director.logicRewindMusic.infiniteRewind = true;
        for (var i = 0; i < HALF_A_MINUTE + 10; i += 50)
        {
            // Player 1 turns the stick every 50 steps and so counts as present, while player 2
            // does nothing. The 37 rounds make 1850 steps, just over the half minute.
            game.Push(1, i % 100 == 0 ? 0.5f : -0.5f, 0.5f);
            game.Run(50);
            // Going back to the start every 1000 steps keeps the song from ending during the wait.
            if (i % 1000 == 0) LevelGame.Director.logicEnemyCreator!.putMusicTo(0);
        }
        Assert.Equal((1, 1), (PlayerManager.instance.getNumLocalPlayers(), LevelGame.Director.logicPlayers.getNumNotDestroyed()));
        // From here on the last player is idle too, and after another half minute the demo takes
        // over.
        game.Push(1, 0, 0);
        LevelGame.Director.logicEnemyCreator!.putMusicTo(0);
        game.RunUntil(() => LevelGame.Director is ActorDemoLevelLogic, "the game plays by itself", HALF_A_MINUTE + 100);
    }

    [Theory]
    [InlineData("promo_1", false)]
    [InlineData("promo_4", true)]
    public void A_level_at_a_stand_ends_by_itself(string level, bool isLast)
    {
        PromoEventLevelScene.startPromoEventLevel(Level.getFromId(level));
        game.NextSong();
        game.Press(1, PadButton.Start);
        // Start does not open the pause menu in these levels.
        Assert.False(LevelGame.IsShown<UI_PauseNew>());
        LevelGame.Director.logicEnemyCreator!.putMusicTo(LevelGame.END - 8000);
        game.RunUntil(() => LevelGame.IsShown<UI_EndDemo>() || LevelGame.IsShown<UI_Map>(), "what comes next", 1500);
        Assert.Equal(isLast, LevelGame.IsShown<UI_EndDemo>());
        game.Run(2);
        if (!isLast) return;
        game.Press(1, PadButton.South);
        game.Run(5);
        // The first press only brings the screen to its idle frame; it takes the second one to
        // close it.
        Assert.True(UIBase.manager.getFirst<UI_EndDemo>()!.isOnIdleFrame());
        game.Press(1, PadButton.South);
        game.RunUntil(() => !LevelGame.IsShown<UI_EndDemo>(), "the title", 120);
        Assert.Equal(0, PlayerManager.instance.getNumActivePlayers());
    }

    sealed class CouchScene(MetaPlayList songs) : GameplayScene
    {
        public override void start()
        {
            // The base scene is set up first, and only then is the level logic built on top of it.
            base.start();
            _ = new ActorLocalCouchLevelLogic(songs);
        }
    }

    [Fact]
    public void On_a_couch_the_songs_of_a_playlist_go_round()
    {
        MainGame.instance.gameSceneManager.loadScene(new CouchScene(new MetaPlayList([Level.TUTO_2, Level.TUTO_3])));
        // Two songs in the list and three expected: the third must be the first again.
        foreach (var song in new[] { Level.TUTO_2, Level.TUTO_3, Level.TUTO_2 })
        {
            Assert.Equal(song, game.NextSong());
            Assert.Equal(2, LevelGame.Director.logicPlayers.getNumNotDestroyed());
            LevelGame.Director.logicEnemyCreator!.putMusicTo(LevelGame.END - 8000);
            game.RunUntil(() => LevelGame.Director.logicEndLevel.isGameOver, "the last checkpoint");
        }
    }

    [Fact]
    public void A_friend_on_the_map_circles_around_the_leader_until_its_player_steers()
    {
        Hero leader = LevelGame.Hero(1), friend = LevelGame.Hero(2);
        leader.setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        friend.setPos(leader.px, leader.py + 200);
        var circling = HeroControlFromMapFriends.addToActor(friend);
        (circling.follow, circling.speedAuto) = (leader, 3);
        // Gives the friend, who starts 200 away, time to reach its circle before distances are
        // measured.
        game.Run(200);
        float farthest = 0, x = friend.px;
        for (var i = 0; i < 200; i++)
        {
            game.Run(1);
            // Distances are squared, so the limit below is 120 * 120 = 14400; the lower bound of 1
            // rules out a friend that just sits on its leader.
            farthest = MathF.Max(farthest, Utils.getSquaredDistance(friend.px, friend.py, leader.px, leader.py));
        }
        Assert.InRange(farthest, 1, 120 * 120);
        Assert.NotEqual(x, friend.px);

        game.Push(2, 1, 0);
        game.Run(30);
        x = friend.px;
        game.Run(10);
        // After 30 steps to get up to speed, ten steps at 5 make 50.
        Assert.Equal(50, friend.px - x, 0.5f);
        game.Push(2, 0, 0);
        game.Run(50);
        // Control does not go back at once: it is still with the player 50 steps after the stick
        // is released, and gone after 70.
        Assert.True(circling.manualControl);
        game.Run(20);
        Assert.False(circling.manualControl);

        game.Press(2, PadButton.Back);
        game.Run(2);
        Assert.Equal((true, 1), (friend.destroyed, PlayerManager.instance.getNumLocalPlayers()));
    }
}
