namespace Qvx.Tests.Online;

/// <summary>Friends of a chat client ask to join while a song goes on.</summary>
public sealed class JoinRequestTests : IDisposable
{
    sealed class ChatClient : IDiscordClient
    {
        public readonly List<(long, bool)> Answers = [];
        public event Action<DiscordJoinRequestInfo>? JoinRequested;
        /// <summary>
        /// Part of the interface but never raised here, so subscribers are dropped.
        /// </summary>
        public event Action<string>? Joined { add { } remove { } }

        public void RegisterSteam(uint applicationId) { }
        public void UpdateActivity(in MetaRichPresence data, string? joinSecret, Action<int> result) { }
        public void Reply(long userId, bool accept, Action<int> result) => Answers.Add((userId, accept));
        public void RunCallbacks() { }
        public void Dispose() { }
        /// <summary>
        /// Needs a subscriber, so the service has to be initialised before a test asks.
        /// </summary>
        public void Ask(long user) => JoinRequested!(new DiscordJoinRequestInfo("friend" + user, user, null));
    }

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly ChatClient chat = new();

    public JoinRequestTests()
    {
        GameStatics.reset();
        _ = new GameLoop(host);
        MainGame.instance.gameSceneManager.loadScene(new GameScene());
        var service = new DiscordRichPresence(_ => chat);
        service.initialize("1", "2");
        ExternalAPIManager.richPresence = service;
        // Gives the first player the keyboard, as the tests answer with keys.
        PlayerManager.instance.getFirstPlayer().setKeyboard();
        _ = new ActorMultiplayerLevelLogic(2, 1, new MultiplayerRoom(new(), SocketMatchmaker.Instance));
        host.RunSteps(2);
    }

    public void Dispose()
    {
        host.Dispose();
        GameStatics.reset();
    }

    /// <summary>
    /// The name in the front dialog, or null when there is no dialog or its text field is not
    /// there.
    /// </summary>
    static string? shown =>
        UIBase.manager.getFirst<UI_DiscordRequest>()?.visual?.getChildByPath("contentMc>m_usernameTxt") is TextField name ? name.text : null;

    /// <summary>
    /// Down for one step and up for one, so that the same key pressed twice counts as two presses.
    /// </summary>
    void press(Key key)
    {
        Input.Send(key, true);
        host.RunSteps(1);
        Input.Send(key, false);
        host.RunSteps(1);
    }

    [Fact]
    public void Each_is_shown_in_turn_and_answered_once()
    {
        chat.Ask(1);
        chat.Ask(2);
        host.RunSteps(30);
        Assert.Equal("friend1", shown);
        press(Key.Y);
        // The first request is answered by now. Neither this key nor the next may fall through to
        // friend2, who is still to be shown.
        press(Key.Y);
        press(Key.N);
        host.RunSteps(90);
        Assert.Equal("friend2", shown);
        press(Key.N);
        host.RunSteps(90);
        Assert.Equal([(1, true), (2, false)], chat.Answers);
        Assert.Null(shown);
    }

    [Fact]
    public void Nobody_has_to_answer_and_a_question_in_front_comes_first()
    {
        var question = UI_PopUpNewOkOnly.createQuestionOkOnly("", "", "", null);
        for (var i = 0; i < 20; i++) chat.Ask(i);
        host.RunSteps(60);
        Assert.Null(shown);
        question.destroy();
        var seen = new List<string?>();
        // Looks 260 times, 60 steps apart, long enough for the dialogs to come and go without a
        // key.
        for (var i = 0; i < 20 * 13; i++)
        {
            host.RunSteps(60);
            // A name is noted when it differs from the last one, so a dialog seen several times
            // counts once, and the gaps between dialogs are left out.
            if (shown != null && seen.LastOrDefault() != shown) seen.Add(shown);
        }
        // Of 20 requests only the first MAX_REQUEST_COUNT get a turn, in the order in which they
        // came; the others are never shown nor answered.
        Assert.Equal(Enumerable.Range(0, LogicDiscordAskToJoin.MAX_REQUEST_COUNT).Select(i => "friend" + i), seen);
        Assert.Empty(chat.Answers);
        Assert.Null(shown);
    }
}
