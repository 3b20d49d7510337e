using System.Diagnostics;
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Tells in a sentence why a script could not go on.</summary>
sealed class DriveException(string message) : Exception(message);

/// <summary>
/// Plays the whole program from its first step as a person would: it presses keys and looks at the screen, and never calls the game to move on.
/// </summary>
sealed class Driver : IDisposable
{
    const string SAVE = "QVXSave_SaveData";
    static readonly long STEP = Stopwatch.Frequency / Host.STEPS_A_SECOND;
    const int PRESS = 4, LONGEST_WAIT = 300 * Host.STEPS_A_SECOND, JOIN_EVERY = 60, PRESS_EVERY = 30, STIR_EVERY = 600, STUBBORN = 60, TRIES = 6;
    const int LEAST_SHOWN = 6;

    public sealed record Options(string[] Arguments, StartVariant Start, string? Save, int Players, string? Shots, int EverySteps, int Width, int Height)
    {
        /// <summary>One of several machines starts when the script says so, and lets the others take their step after each of its own.</summary>
        public MachineLink? Link { get; init; }
        public bool IsLive { get; init; }
        /// <summary>Steps that the music makes for one of the game, where the game cannot keep up.</summary>
        public int Lag { get; init; } = 1;
        /// <summary>As players have it: somebody sees and hears it, and what it leaves behind is tidied up.</summary>
        public bool IsInWindow { get; init; }
        /// <summary>Phrases about what is plugged in when the program starts.</summary>
        public string Before { get; init; } = "";
        /// <summary>Called after every step, with a window to read pictures from.</summary>
        public Action<Host>? Look { get; init; }
        /// <summary>Levels that the computer heroes have played before.</summary>
        public Dictionary<ModelStoryCheckpoint, StageRecord> Rehearsals { get; init; } = [];
    }

    readonly Options options;
    readonly Storage storage = new(Directory.CreateTempSubdirectory("qvx").FullName);
    readonly Questions questions;
    readonly Repertoire repertoire;
    readonly Album? album;
    readonly MemoryWatch? memory;
    readonly Hands hands = new();
    Host? host;
    SteadyGame? game;
    /// <summary>Who steers the heroes; null while the script does.</summary>
    Type? player;
    int standsStillFor;
    long nextStep;
    string? pressed;

    /// <summary>Whoever plays where heroes walk from node to node.</summary>
    public MapHand MapHand { get; set; } = new();
    public Witness Witness { get; } = new();
    public LastMoments Stage { get; } = new();
    /// <summary>What people at this machine hold.</summary>
    public string[] Devices => [.. PlayerManager.instance.metaPlayers.toArray().Select(hands.DeviceOf).OfType<string>()];
    /// <summary>After each step.</summary>
    public Action Stepped { get; set; } = () => { };
    public bool IsOpen => host != null;
    /// <summary>Somebody has chosen the way out.</summary>
    public bool IsClosed => host?.IsOver() ?? true;

    public Driver(Options options)
    {
        this.options = options;
        album = options.Shots == null ? null : new Album(options.Shots);
        repertoire = new Repertoire(options.Rehearsals);
        memory = options.IsInWindow ? new MemoryWatch() : null;
        questions = new Questions(Witness);
        if (File.Exists(options.Save)) storage.Write(SAVE, File.ReadAllBytes(options.Save));
        foreach (var phrase in DriveCommand.PhrasesOf(options.Before)) Do(phrase);
        if (options.Link == null) start();
    }

    /// <summary>One phrase of a script.</summary>
    public void Do(string phrase)
    {
        var words = phrase.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words)
        {
            case []: break;
            case ["start", .. var more]: start(more); break;
            case ["type", .. var what]: type(string.Join(' ', what)); break;
            case ["invincible", var answer]: VersionInfo.DEBUG_NoHitHero = answer == "on"; break;
            case ["song", var name]: choose(name, phrase); break;
            case ["freeze", _]: standsStillFor = number(words[^1], phrase); break;
            case ["noise", _]: options.Link?.MakeNoise(number(words[^1], phrase)); break;
            case ["quit"]: quit(); break;
            case ["shot", var name]: Shot(name); break;
            case ["wait", _]: Run(number(words[^1], phrase)); break;
            case ["click", var x, var y]: click(number(x, phrase), number(y, phrase)); break;
            case ["point", var x, var y]: point(number(x, phrase), number(y, phrase)); break;
            case ["wheel", _]: turn(number(words[^1], phrase)); break;
            case ["until", "closed"]: waitFor(() => IsClosed, phrase); break;
            case ["until", .. var what]: waitFor(question(what, phrase), phrase); break;
            case ["expect", .. var what]:
                if (!question(what, phrase)()) throw new DriveException($"\"{phrase}\" is not so");
                break;
            case ["hands", "careful"]: handOver<CarefulHand>(); break;
            case ["hands", "careless"]: handOver<HeroAI_SomehowIntelligent>(); break;
            case ["hands", "off"]: takeBack(); break;
            case ["try", var device] when device is "keys" or "mouse" || Hands.IsPad(device): tryOut(device); break;
            case ["play"]: play(isLevelOver(), phrase); break;
            case ["play", "until", .. var what]: play(question(what, phrase), phrase); break;
            case [_, "until", ..] or [_, _, "until", ..]: pressUntil(words, phrase); break;
            case [var pad, "plug", .. var kind] when Hands.IsPad(pad) && kind.Length < 2: hands.Plug(pad, kind.FirstOrDefault()); break;
            case [var pad, "unplug"] when Hands.IsPad(pad): hands.Unplug(pad); break;
            case [var pad, "stuck", var what, .. var far] when Hands.IsPad(pad) && far.Length < 2: leave(pad, what, far, phrase); break;
            case ["hold", .. var keys, _]: press(keys, number(words[^1], phrase), 1, phrase); break;
            case [.. var keys, var times] when char.IsDigit(times[0]): press(keys, PRESS, number(times, phrase), phrase); break;
            default: press(words, PRESS, 1, phrase); break;
        }
    }

    public void Run(int steps)
    {
        for (var i = 0; i < steps; i++) step();
    }

    /// <summary>A picture, when somebody wants to see one.</summary>
    public void Shot(string name)
    {
        if (host?.Window is { } window) album?.Add(name, window.ReadPixels(host.Canvas));
    }

    void start(params string[] more)
    {
        if (game != null) quit();
        host = new Host(new HostOptions
        {
            Arguments = [.. options.Arguments, .. more.Select(MachineLink.CodeFor)],
            HasWindow = options.Shots != null || options.Look != null || options.IsInWindow, IsOffscreen = !options.IsInWindow,
            Width = options.Width, Height = options.Height,
        });
        game = new SteadyGame(host, more.Length == 0 ? options.Start : DriveCommand.StartOf([.. options.Arguments, .. more]), storage);
        // also where the game itself counts hits: on maps and in the levels that they lead to
        AssetManager.isSteady = !options.IsInWindow;
        options.Link?.Plug();
        hands.Begin();
    }

    void quit()
    {
        if (host == null) return;
        host.Quit();
        while (!host.IsOver()) step();
        hands.End();
        game!.Dispose();
        host.Dispose();
        (game, host) = (null, null);
    }

    /// <summary>While the script has nothing for this machine.</summary>
    public void Idle()
    {
        if (host == null) options.Link?.LetOthersStep();
        else step();
    }

    void step()
    {
        if (host == null) throw new DriveException("The program has been closed; \"start\" starts it again");
        if (player != null)
        {
            giveHands();
            pressKeys();
            if (Witness.Level is ActorPromoEventLevelLogic) stir();
        }
        if (options.Players > 1 && Witness.Level?.logicEnemyCreator != null) letFriendsJoin();
        for (; standsStillFor > 0; standsStillFor--) options.Link?.LetOthersStep();
        if (options.IsLive) waitForTime();
        for (var i = 1; i < options.Lag; i++) Mixer.Advance();
        host.RunSteps(1);
        if (memory != null)
        {
            // who is late leaves out pictures rather than steps
            if (Stopwatch.GetTimestamp() < nextStep || Witness.Steps % LEAST_SHOWN == 0) host.ShowNow();
            if (Witness.Steps % Host.STEPS_A_SECOND == 0) memory.Look();
        }
        Witness.Look();
        if (options.Link != null) Stage.Look();
        Stepped();
        options.Look?.Invoke(host);
        options.Link?.LetOthersStep();
        if (options.EverySteps > 0 && Witness.Steps % options.EverySteps == 0)
            Shot(string.Create(CultureInfo.InvariantCulture, $"{Witness.Steps * 1000L / Host.STEPS_A_SECOND:000000}"));
    }

    void pressKeys()
    {
        var wanted = isWithoutDevice() ? "up" : Witness.Level != null ? null : UIBase.manager.hasInstanceOf<UI_GameOver>() ? tryAgain() : MapHand.Look();
        if (pressed != null) hands.Send(null, pressed, false);
        pressed = pressed == null ? wanted : null;
        if (pressed != null) hands.Send(null, pressed, true);
    }

    /// <summary>Whoever plays takes up the keyboard, and leaves menus to others. Only the game can give it a hero.</summary>
    static bool isWithoutDevice() =>
        UI_Map.current == null && !UIBase.hasAPopupOrMenuUI() && Witness.Heroes.Any()
            && PlayerManager.instance.GetFirstLocalPlayer()?.isActive() == false;

    /// <summary>However often the players must say no before.</summary>
    string? tryAgain() => Witness.Steps % STUBBORN == 0 ? "space" : null;

    /// <summary>Who was held up does not catch up: a window would not either.</summary>
    void waitForTime()
    {
        var left = nextStep - Stopwatch.GetTimestamp();
        if (left > 0) Thread.Sleep(TimeSpan.FromSeconds((double)left / Stopwatch.Frequency));
        nextStep = Math.Max(nextStep, Stopwatch.GetTimestamp() - 4 * STEP) + STEP;
    }

    /// <summary>One after the other presses a button until all are in.</summary>
    void letFriendsJoin()
    {
        var pad = $"pad{Witness.Steps / JOIN_EVERY % options.Players + 1}";
        var moment = Witness.Steps % JOIN_EVERY;
        if (moment == 0) hands.Plug(pad);
        if (moment == PRESS && PlayerManager.instance.getNumActivePlayers() < options.Players) hands.Send(pad, "a", true);
        if (moment == 2 * PRESS) hands.Send(pad, "a", false);
    }

    /// <summary>At a stand, whoever touches nothing for half a minute is sent home.</summary>
    void stir()
    {
        var moment = Witness.Steps % STIR_EVERY;
        if (moment is 0 or PRESS) hands.Send(null, "up", moment == 0);
    }

    /// <summary>As if all had voted for it.</summary>
    static void choose(string name, string phrase)
    {
        if (PlayCommand.find(name) is not { } song || MultiplayerRoom.Instance is not { } room)
            throw new DriveException($"\"{phrase}\" needs a song and a room");
        room.SetCurrentSongRoomData(song);
    }

    void press(string[] words, int steps, int times, string phrase)
    {
        var pad = words.Length > 1 && Hands.IsPad(words[0]) ? words[0] : null;
        if (words.Length != (pad == null ? 1 : 2)) throw new DriveException($"\"{phrase}\" means nothing here");
        // nobody presses a button in the moment in which the pad comes in
        if (pad != null && hands.Plug(pad)) Run(PRESS);
        for (var i = 0; i < times; i++)
        {
            if (!hands.Send(pad, words[^1], true)) throw new DriveException($"There is no key or word \"{words[^1]}\" in \"{phrase}\"");
            Run(steps);
            hands.Send(pad, words[^1], false);
            Run(PRESS);
        }
    }

    /// <summary>A button or a stick that stays as it is, also while the pad is not plugged in.</summary>
    void leave(string pad, string what, string[] far, string phrase)
    {
        if (!hands.Send(pad, what, true, far.Length == 0 ? 100 : number(far[0], phrase)))
            throw new DriveException($"There is no button \"{what}\" in \"{phrase}\"");
        hands.Plug(pad);
    }

    void type(string text)
    {
        foreach (var letter in text)
        {
            // a letter is a key as well, which may mean something else
            var key = char.IsAsciiDigit(letter) ? "Digit" + letter : letter.ToString();
            hands.Send(null, key, true);
            Input.SendText(letter.ToString());
            Run(PRESS);
            hands.Send(null, key, false);
        }
    }

    void point(int x, int y)
    {
        Input.SendMouse(x, y);
        Run(PRESS);
    }

    /// <summary>Notch by notch, as a hand does.</summary>
    void turn(int notches)
    {
        for (var i = 0; i < Math.Abs(notches); i++)
        {
            Input.SendMouseWheel(Math.Sign(notches));
            Run(PRESS);
        }
    }

    void click(int x, int y)
    {
        point(x, y);
        Input.Send(MouseButton.Left, true);
        Run(PRESS);
        Input.Send(MouseButton.Left, false);
        Run(PRESS);
    }

    void waitFor(Func<bool> isReached, string phrase, int longest = LONGEST_WAIT)
    {
        for (var i = 0; !isReached(); i++)
        {
            if (i == longest) throw new DriveException($"\"{phrase}\" does not come within {longest / Host.STEPS_A_SECOND} seconds");
            step();
        }
    }

    /// <summary>As somebody does who does not read.</summary>
    void pressUntil(string[] words, string phrase)
    {
        var keys = words.TakeWhile(word => word != "until").ToArray();
        var isReached = question(words[(keys.Length + 1)..], phrase);
        for (var i = 0; !isReached(); i++)
        {
            if (i == LONGEST_WAIT / PRESS_EVERY) throw new DriveException($"\"{phrase}\" does not come within {LONGEST_WAIT / Host.STEPS_A_SECOND} seconds");
            press(keys, PRESS, 1, phrase);
            for (var step = 0; step < PRESS_EVERY && !isReached(); step++) Run(1);
        }
    }

    Func<bool> question(string[] words, string phrase) => questions.Read(words) ?? throw new DriveException($"Nobody can answer \"{phrase}\"");

    static int number(string word, string phrase) =>
        int.TryParse(word, CultureInfo.InvariantCulture, out var value) ? value : throw new DriveException($"\"{word}\" in \"{phrase}\" is no number");

    void play(Func<bool> isReached, string phrase)
    {
        handOver<CarefulHand>();
        waitFor(isReached, phrase, LONGEST_WAIT * TRIES);
        takeBack();
    }

    void handOver<T>() where T : ActorComponent
    {
        takeBack();
        player = typeof(T);
    }

    /// <summary>Computer heroes stand still meanwhile.</summary>
    void tryOut(string device)
    {
        var before = player;
        takeBack();
        new TryOut(this, hands, device).Run();
        player = before;
    }

    void takeBack()
    {
        player = null;
        if (pressed != null) hands.Send(null, pressed, false);
        pressed = null;
        foreach (var hero in Witness.Heroes)
        {
            hero.destroyAndRemoveAllComponent<CarefulHand>();
            hero.destroyAndRemoveAllComponent<HeroAI_SomehowIntelligent>();
            hero.destroyAndRemoveAllComponent<HeroAI_GoStraight>();
            hero.heroInputLocal.enabled = hero.metaPlayer.modelPlayerType.isLocal();
        }
    }

    static Func<bool> isLevelOver()
    {
        var hasBegun = false;
        return () =>
        {
            hasBegun |= Witness.Level != null;
            return hasBegun && (Witness.Level == null || UIBase.manager.hasInstanceOf<UI_GameOver>());
        };
    }

    void giveHands()
    {
        if (!Witness.Heroes.Any()) return;
        repertoire.Follow();
        // friends on other machines have hands of their own
        foreach (var hero in Witness.Heroes)
            if (hero.metaPlayer.modelPlayerType.isLocal() && hero.metaPlayer.isActive() && hero.getComponent(player!) == null)
                hero.addComponent<ActorComponent>(player == typeof(CarefulHand) ? new CarefulHand(repertoire.Foresight) : new HeroAI_SomehowIntelligent());
        if (player == typeof(CarefulHand)) repertoire.Foresight.Look();
    }

    public void Dispose()
    {
        memory?.Tell();
        repertoire.Dispose();
        hands.End();
        if (options.Save != null)
        {
            // whoever closes the window keeps what was just done
            host?.Quit();
            host?.IsOver();
        }
        game?.Dispose();
        host?.Dispose();
        Witness.Dispose();
        album?.Close();
        if (options.Save != null && storage.Read(SAVE) is { } save) File.WriteAllBytes(options.Save, save);
        Directory.Delete(storage.Folder, recursive: true);
    }
}
