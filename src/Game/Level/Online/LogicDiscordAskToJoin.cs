/*
 * Queues join requests from the chat client and shows them one at a time over the running game.
 * The presence object's event fills the queue; update opens the next view when nothing else is in
 * the way, and the player's answer or a timer closes it. Closing runs OnDiscordViewClosed, which
 * clears the way for the next request.
 */
namespace Qvx.Game;

/// <summary>Friends of a chat client ask to join. They are shown one after the other, and a song does not stop for them.</summary>
public class LogicDiscordAskToJoin(ActorMultiplayerLevelLogic director) : ActorComponent
{
    public const int MAX_REQUEST_COUNT = 10;
    const float SHOWN_FOR = 12_000, ANSWERED_FOR = 500;

    readonly Queue<DiscordJoinRequestInfo> m_RequestQueue = new();
    DiscordRichPresence? m_Discord;
    UI_DiscordRequest? m_View;
    /// <summary>The question that nobody has answered yet.</summary>
    DiscordJoinRequestInfo? m_CurrentRequest;

    public bool IsRequestDisplayed => m_View != null;

    public override void start()
    {
        base.start();
        m_Discord = ExternalAPIManager.richPresence as DiscordRichPresence;
        // Without this kind of rich presence no request can come in, so the component switches
        // itself off.
        if (m_Discord == null) enabled = false;
        else m_Discord.JoinRequestReceived += OnDiscordJoinRequestReceived;
    }

    public void OnDiscordJoinRequestReceived(DiscordJoinRequestInfo info)
    {
        // At the limit a new request is dropped without an answer. The one on show has left the
        // queue already, so ten can wait behind it.
        if (m_RequestQueue.Count < MAX_REQUEST_COUNT) m_RequestQueue.Enqueue(info);
    }

    bool CanDisplay() => !IsRequestDisplayed && m_RequestQueue.Count > 0 && !director.logicUIMultiplayerPause.IsQuitPopupDisplayed && !UIBase.hasAPopupUI();

    public override void update()
    {
        base.update();
        if (CanDisplay()) show();
        else if (m_View?.isOnIdleFrame() != true) return;
        else if (InputManager.inputDiscordAccept()) AcceptCurrentRequest();
        else if (InputManager.inputDiscordDecline()) DeclineCurrentRequest();
    }

    void show()
    {
        m_CurrentRequest = m_RequestQueue.Dequeue();
        var view = m_View = new UI_DiscordRequest(m_CurrentRequest) { callbackOnClose = new Callback(OnDiscordViewClosed) };
        view.registerPrompt(view.child("contentMc>yesMc"), AcceptCurrentRequest);
        view.registerPrompt(view.child("contentMc>noMc"), DeclineCurrentRequest);
        // If the time runs out, the view closes and neither answer is sent.
        CallbackTimerEffect.addWaitCallFctToActor(view, view.close, SHOWN_FOR, false);
    }

    public void AcceptCurrentRequest() => answer(request => m_Discord!.AcceptJoinRequest(request.userId), view => view.PlayAcceptAnim());
    public void DeclineCurrentRequest() => answer(request => m_Discord!.DeclineJoinRequest(request.userId), view => view.PlayDeclineAnim());

    void answer(Action<DiscordJoinRequestInfo> tell, Action<UI_DiscordRequest> play)
    {
        if (m_CurrentRequest is not { } request || m_View is not { } view) return;
        // Cleared before the answer goes out, so a second press while the view is closing finds no
        // request and does nothing.
        m_CurrentRequest = null;
        tell(request);
        play(view);
        CallbackTimerEffect.addWaitCallFctToActor(view, view.close, ANSWERED_FOR, false);
    }

    void OnDiscordViewClosed()
    {
        m_View = null;
        m_CurrentRequest = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The presence object is not owned here and would go on calling a destroyed component.
        if (m_Discord != null) m_Discord.JoinRequestReceived -= OnDiscordJoinRequestReceived;
        m_Discord = null;
        m_View?.destroy();
        m_View = null;
        m_RequestQueue.Clear();
    }
}
