/*
 * Takes in new players during a song: each update seats and queues whoever asks to join, then lets
 * at most one out of the queue. That player enters directly through addPlayer or by a UI_NewPlayer
 * ceremony, which pauses the actors and returns through callbacks: onNewPlayerAded puts the hero
 * into play, backToGame restores normal running. Across these steps modelPlayerAdded holds who is
 * coming, and positionWhenAdded where the music has to go back to.
 */
namespace Qvx.Game;

/// <summary>Lets friends join in the middle of a song, with a little ceremony for the first. Those who press together come one after the other.</summary>
public class LogicCheckForNewPlayer : ActorComponent
{
    const float BETWEEN_CEREMONIES = 10, BETWEEN_FRIENDS = 0.3f;

    public static bool DEBUG_NO_ANIM;

    public float positionWhenAdded;
    /// <summary>Seconds until a joining player gets a ceremony again.</summary>
    public float delayBetweenNewPlayers;
    public ModelPlayer? modelPlayerAdded;
    public bool playCinematicOnAdd;
    public readonly ActorNormalLevelLogic actorNormalGame;
    public bool initPromo;
    public float counter;
    public Callback? onNewPlayer;
    readonly Queue<ModelPlayer> waiting = [];
    float waitNext;

    DynamicMusic? music => actorNormalGame.music?.sfxViewDynamic;

    public LogicCheckForNewPlayer(ActorNormalLevelLogic pActorNormalGame)
    {
        actorNormalGame = pActorNormalGame;
        initPromo = VersionInfo.promoAI && pActorNormalGame.modelSong.isEquals(ModelStoryCheckpointEnum.PROMO_1);
        counter = initPromo ? 2 : 0;
    }

    public override void start()
    {
        base.start();
        // Whoever wants ceremonies must switch them on after start, as an earlier setting is lost
        // here.
        playCinematicOnAdd = false;
    }

    public override void update()
    {
        base.update();
        if (delayBetweenNewPlayers > 0) delayBetweenNewPlayers -= EngineTime.STEP;
        if (initPromo) addPromoPlayers();
        listen();
        waitNext -= EngineTime.STEP;
        // a song that begins or goes on brings everybody who has a seat, also those who wait here
        if (waitNext > 0 || !waiting.TryDequeue(out modelPlayerAdded) || alreadyExist(modelPlayerAdded)) return;
        // Reached only by a player who really enters; one skipped as already present costs no
        // wait, and the next in the queue can come on the following update.
        waitNext = BETWEEN_FRIENDS;
        if (playCinematicOnAdd && CanShowCinematic())
        {
            // Read before the ceremony gets hold of the music; CanShowCinematic has just ruled out
            // that it is null.
            positionWhenAdded = music!.position;
            if (!DEBUG_NO_ANIM && delayBetweenNewPlayers <= 0)
            {
                addPlayerWithCinematic();
                return;
            }
        }
        addPlayer();
    }

    void listen()
    {
        // Goes on until nobody else is seated, so several who press in the same frame are all
        // taken. Who already plays or waits is not queued again.
        while (PlayerManager.instance.seatWhoeverJoins() is { } slot)
            if (!alreadyExist(slot.modelPlayer) && !waiting.Contains(slot.modelPlayer))
                waiting.Enqueue(slot.modelPlayer);
    }

    void addPromoPlayers()
    {
        counter -= EngineTime.STEP;
        if (counter > 0) return;
        initPromo = false;
        // Gives one to three tries: a random value of 0.5 makes 1 + (int)1.5, which is 2. A try
        // that finds no free controller or no seat is used up, not repeated.
        for (var left = 1 + (int)(MathFlash.random() * 3); left > 0; left--)
        {
            var controller = InputManager.GetNextUnassignedController();
            if (controller < 0 || PlayerManager.instance.assignControllerToNextPlayer(controller) is not { } slot) continue;
            modelPlayerAdded = slot.modelPlayer;
            addPlayer();
        }
    }

    public static bool alreadyExist(ModelPlayer player) => LogicPlayersNormalLevel.getPlayer(player) != null;

    /// <summary>Not for a song that is over: it would sound again.</summary>
    public bool CanShowCinematic() =>
        !actorNormalGame.modelSong.isNull && actorNormalGame.modelSong.metaSong != null && music != null
            && !actorNormalGame.logicEndLevel.isGameOver && !UIBase.manager.hasInstanceOf<UI_ChallengeResultBase>();

    public void addPlayer()
    {
        // Relies on modelPlayerAdded being set beforehand, by the queue in update or by
        // addPromoPlayers.
        var hero = actorNormalGame.logicPlayers.resurrectPlayer(modelPlayerAdded!);
        hero.start();
        hero.heroRenderer.respawnAnim();
        onNewPlayer?.call();
    }

    public void addPlayerWithCinematic()
    {
        delayBetweenNewPlayers = BETWEEN_CEREMONIES;
        _ = new UI_NewPlayer(modelPlayerAdded!, actorNormalGame.music)
        {
            callbackOnEnd = new Callback(backToGame),
            callbackOnAddedNewPlayer = new Callback(onNewPlayerAded),
            callbackUntilAdded = new Callback(listen),
        };
        music!.position = positionWhenAdded;
        pauseGame(true);
    }

    /// <summary>Shots fly on: only who acts stands still.</summary>
    public void pauseGame(bool b)
    {
        HeroControl.PAUSE_CONTROL = b;
        var scene = GameScene.instance;
        scene.heroManager.enableAll(!b);
        scene.enemyManager.enableAll(!b);
        scene.itemManager.enableAll(!b);
        scene.fxManager.enableAll(!b);
        scene.logicManager.enableAll(!b);
        // Only resuming touches the scene's own pause; pausing works through the managers alone.
        if (!b) scene.pause(false);
    }

    public void onNewPlayerAded()
    {
        pauseGame(false);
        addPlayer();
        // Sends the song back to where the ceremony broke in, once the hero is in play.
        actorNormalGame.logicEnemyCreator?.putMusicTo(positionWhenAdded);
    }

    public void backToGame()
    {
        // Resumes here as well, so the actors move again even if the ceremony ends without having
        // added the player.
        pauseGame(false);
        if (music != null) music.playbackSpeed = 1;
        GameSpeed.speed = 1;
        actorNormalGame.logicUIPause.PerformControllerCheck();
    }
}
