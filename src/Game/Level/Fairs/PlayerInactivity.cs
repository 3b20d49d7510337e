/*
 * Counts the steps in which nothing is touched and calls back at a limit. LogicInactivity does
 * this for all devices together; CheckPlayerInactivity does it for one player and is driven by
 * LogicPlayersInactivity. LogicGoToDemoWhenInactive uses the second kind: it sends the idle
 * player's hero away and, when no local player is left, gives the level up for a demo.
 */
namespace Qvx.Game;

/// <summary>Calls when nobody has touched anything for half a minute.</summary>
public class LogicInactivity(Callback? callback) : ActorComponent
{
    public const int STEPS = 1800;

    public int waitTotal = STEPS;
    /// <summary>Else it calls in every further step.</summary>
    public bool destroyOnCall;
    int wait;

    public static bool isNobodyPlaying() => InputManager.isAllControllerInactive() && !KeyManager.hasPressedAKeyThisFrame;
    public void Reset() => wait = 0;

    public override void update()
    {
        base.update();
        // One touched step throws the whole count away, so the idle steps must follow each other
        // without a gap.
        wait = isNobodyPlaying() ? wait + 1 : 0;
        if (wait < waitTotal) return;
        callback?.call();
        if (destroyOnCall) destroyAndRemoveFromActor();
    }
}

/// <summary>Watches one player, while its hero lives.</summary>
public class CheckPlayerInactivity(Action<ModelPlayer> callback, int waitTotal, ModelPlayer player)
{
    /// <summary>
    /// Looked up once, so it watches the slot that the table held when this was made.
    /// </summary>
    readonly MetaPlayer playerController = PlayerManager.instance.getFromModel(player)!;
    int wait;

    public void update()
    {
        // Without a hero the count stands still; it is not set back.
        if (Hero.getHeroFromModelPlayer(player) == null) return;
        wait = playerController.isAnyButtonDownOrAxisUsed() ? 0 : wait + 1;
        if (wait < waitTotal) return;
        // Begins anew, so a player who stays idle is reported again after another full wait.
        wait = 0;
        callback(player);
    }
}

public class LogicPlayersInactivity(Action<ModelPlayer> callback) : ActorComponent
{
    readonly CheckPlayerInactivity[] players =
        [.. ModelPlayerEnum.ALL.toArray().Select(player => new CheckPlayerInactivity(callback, LogicInactivity.STEPS, player))];

    public override void update()
    {
        base.update();
        foreach (var player in players) player.update();
    }
}

/// <summary>Sends players home who have left without a word. After the last one the game plays by itself.</summary>
public class LogicGoToDemoWhenInactive : ActorComponent
{
    readonly ActorNormalLevelLogic m_levelLogic;
    bool isLeaving;

    public LogicGoToDemoWhenInactive(ActorNormalLevelLogic director)
    {
        m_levelLogic = director;
        director.addComponent(new LogicPlayersInactivity(OnPlayerInactive));
    }

    public void OnPlayerInactive(ModelPlayer player)
    {
        Hero.getHeroFromModelPlayer(player)?.heroDisconnect.deconnnectAndDie(true);
        // Asked after the hero has been sent away. The flag keeps later reports, which can still
        // come during the fade, from starting a second demo.
        if (isLeaving || PlayerManager.instance.getNumLocalPlayers() > 0) return;
        isLeaving = true;
        // Nobody may join while the level fades out.
        if (m_levelLogic.logicCheckForNewPlayers is { } joining) joining.enabled = false;
        DemoLevelScene.startInsteadOf(m_levelLogic);
    }
}
