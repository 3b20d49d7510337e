/*
 * Decides on each update whether the hero names and the panel of online players are visible. The
 * names follow the button of the first local player or a running timer that Show arms. The panel
 * follows the button alone, and only outside the lobby, while nothing rewinds and the level is not
 * over. Changed room member data reaches the panel through a callback that the constructor
 * registers and destroy takes back.
 */
namespace Qvx.Game;

/// <summary>Shows who is who in an online level: while a player asks for it, and for a moment when a vote begins.</summary>
public class LogicDisplayHeroNames : ActorComponent
{
    public ActorMultiplayerLevelLogic? m_LevelLogic;
    /// <summary>Whose button counts.</summary>
    public MetaPlayer? m_targetLocalPlayer;
    public SimpleTimerTimeBased? m_DisplayTimer;
    public UI_OnlinePlayersInfo? m_UI_OnlinePlayersInfo;
    Action<ModelPlayer>? m_RoomMemberDataChangeCallback;

    public LogicDisplayHeroNames(ActorMultiplayerLevelLogic multiplayerLevelLogic)
    {
        m_LevelLogic = multiplayerLevelLogic;
        m_UI_OnlinePlayersInfo = new UI_OnlinePlayersInfo();
        multiplayerLevelLogic.multiplayerRoom.roomState?.RegisterRoomMemberDataChangeCallback(m_RoomMemberDataChangeCallback = OnRoomMemberDataChange);
    }

    public override void start()
    {
        base.start();
        m_targetLocalPlayer = PlayerManager.instance.GetFirstLocalPlayer();
        m_DisplayTimer = SimpleTimerTimeBased.addToActor(5, actor!);
        // Off until Show is called: the enabled flag itself is what update reads as "names are
        // due".
        m_DisplayTimer.enabled = false;
        m_UI_OnlinePlayersInfo?.refresh();
    }

    public void Show(float time)
    {
        // The timer exists only between start and destroy; a call outside that time is dropped,
        // not remembered.
        if (m_DisplayTimer is not { } timer) return;
        timer.waitMaxInMs = time;
        timer.reset();
        timer.enabled = true;
    }

    public void OnRoomMemberDataChange(ModelPlayer modelPlayer) => m_UI_OnlinePlayersInfo?.RefreshPlayerView(modelPlayer);

    public override void refresh()
    {
        base.refresh();
        m_UI_OnlinePlayersInfo?.refresh();
    }

    public override void update()
    {
        base.update();
        // Switched off before the test below, so the names go in the same update in which the time
        // runs out.
        if (m_DisplayTimer is { enabled: true } timer && timer.isCompleted()) timer.enabled = false;
        var isAskedFor = m_targetLocalPlayer?.isDisplayTagsInputDown() == true;
        if (isAskedFor || m_DisplayTimer is { enabled: true }) Hero.ShowPlayersNames();
        else Hero.HidePlayersNames();
        if (isAskedFor && m_LevelLogic is { isInLobby: false } director && !director.logicRewindMusic.isRewinding() && !director.logicEndLevel.isGameOver)
            m_UI_OnlinePlayersInfo?.Show();
        else m_UI_OnlinePlayersInfo?.Hide();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Needs the level logic and the stored delegate, so the fields are cleared only after
        // this.
        m_LevelLogic?.multiplayerRoom.roomState?.UnregisterRoomMemberDataChangeCallback(m_RoomMemberDataChangeCallback!);
        m_UI_OnlinePlayersInfo?.destroy();
        (m_LevelLogic, m_targetLocalPlayer, m_DisplayTimer, m_UI_OnlinePlayersInfo, m_RoomMemberDataChangeCallback) = (null, null, null, null, null);
    }
}
