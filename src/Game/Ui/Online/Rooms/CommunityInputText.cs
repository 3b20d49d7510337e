namespace Qvx.Game;

/// <summary>
/// Ten holes that letters fill: from any keyboard, from the clipboard, or from a pad, where up and down change the letter, right goes on and
/// left goes back.
/// </summary>
public class CommunityInputText : ViewBase
{
    public const int MAX_CHARACTER = 10;
    const string LETTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789 ";
    const int SHAKE = 10, RED_STEPS = 15, REPEATS_AFTER = 30, REPEATS_EVERY = 4, LONGEST_COPY = 300;

    /// <summary>Frames of the field, and of a hole in it.</summary>
    enum Look { Idle = 1, Focused, Editing }
    enum Hole { Empty = 1, Letter, Secret, Next, Wheel }

    public readonly bool isPassword;
    /// <summary>
    /// Of any script that can be shown, with the system's input method. Codes and the names of rooms are written in letters that everybody can
    /// type; those come from the keys, as some methods would keep them to themselves.
    /// </summary>
    public bool takesAllLetters;
    readonly List<char> typed = [];
    public string currentText { get; private set; } = "";
    string previousEnteredText = "";
    bool m_Focus, m_ListenToInput;
    /// <summary>The last letter is not yet the one that is meant.</summary>
    bool isChoosing;
    int heldFor;

    public CommunityInputText(Actor pActor, DisplayObject? pInputText, bool pIsPassword = false) : base(pActor, pInputText)
    {
        isPassword = pIsPassword;
        Reset();
    }

    bool isFull => currentText.Length >= MAX_CHARACTER;
    public bool isFocus() => m_Focus;
    public bool isListeningToInput() => m_ListenToInput;

    public void Reset()
    {
        ListenToInput(false);
        Focus(false);
        SetText("");
    }

    public void Focus(bool i_Focus)
    {
        take(i_Focus, m_ListenToInput);
        RefreshText();
    }

    /// <summary>What is there when it begins is what <see cref="CancelChanges"/> comes back to.</summary>
    public void ListenToInput(bool i_ListenToInput)
    {
        take(m_Focus, i_ListenToInput);
        isChoosing = false;
        heldFor = 0;
        if (i_ListenToInput) previousEnteredText = currentText;
        RefreshText();
    }

    /// <summary>A field that is lit hears letters already: the first one begins to write.</summary>
    void take(bool isLit, bool isWritten)
    {
        (m_Focus, m_ListenToInput) = (isLit, isWritten);
        if (takesAllLetters && MetaScreenInfo.window is { } window && window.IsTakingText != (isLit || isWritten)) window.IsTakingText = isLit || isWritten;
    }

    public void CancelChanges() => SetText(previousEnteredText);

    public void SetText(string text)
    {
        currentText = text.ToUpperInvariant();
        RefreshText();
    }

    public void AddText(string i_TextToAdd)
    {
        if (isFull) return;
        isChoosing = false;
        SetText(currentText + i_TextToAdd);
    }

    void removeLast()
    {
        isChoosing = false;
        if (currentText != "") SetText(currentText[..^1]);
    }

    public void RefreshText()
    {
        visualMc?.gotoAndStop((int)(m_ListenToInput ? Look.Editing : m_Focus ? Look.Focused : Look.Idle));
        // pads turn it up and down
        var next = InputManager.hasUsedKeyboardLast ? Hole.Next : Hole.Wheel;
        for (var i = 0; i < MAX_CHARACTER; i++)
        {
            if (child($"char{i}Mc") is not { } hole) continue;
            var isNext = m_ListenToInput && i == currentText.Length - (isChoosing ? 1 : 0);
            hole.gotoAndStop((int)(isNext ? next : i >= currentText.Length ? Hole.Empty : isPassword ? Hole.Secret : Hole.Letter));
            // while it is chosen with a pad, also a secret letter must be seen
            hole.write("txt", i < currentText.Length && (!isPassword || isNext) ? currentText[i].ToString() : "");
        }
    }

    /// <summary>Shows that these letters lead nowhere.</summary>
    public void Error()
    {
        if (visualMc == null) return;
        EffectShakeUI.addToActor(actor!, visualMc, SHAKE, 0);
        EffectFadeOut.addToActorWithSpecificMc(actor!, visualMc, RED_STEPS, 0xFF0000);
        ModelSoundEnum.playRandomHit();
    }

    /// <summary>While one types, space and the letters of other actions are letters.</summary>
    public static bool isConfirmed() =>
        Input.Down(Key.Enter) || Input.Down(Key.KeypadEnter) || !Input.AnyKeyHeld && !Input.AnyKeyDown && InputManager.inputOk();

    public static bool isCancelled() => Input.Down(Key.Escape) || !Input.AnyKeyHeld && !Input.AnyKeyDown && InputManager.inputBack();

    /// <summary>Takes what was typed since the last step.</summary>
    public void write()
    {
        var before = currentText;
        if (isPasteAsked()) Paste(Window.GetCopiedText());
        listen();
        foreach (var letter in typed) AddText(letter.ToString());
        heldFor = Input.Held(Key.Backspace) ? heldFor + 1 : 0;
        if (Input.Down(Key.Backspace) || heldFor > REPEATS_AFTER && heldFor % REPEATS_EVERY == 0) removeLast();
        if (currentText != before) ModelSoundEnum.playRandomUIMove();
    }

    /// <summary>Somebody means this field, though it only lies chosen. Space opens it like any button.</summary>
    public bool isWrittenTo()
    {
        listen();
        return currentText != "" && Input.Down(Key.Backspace) || isPasteAsked() || typed.Exists(letter => letter != ' ');
    }

    /// <summary>Whoever types into a full field begins anew.</summary>
    public void makeRoom()
    {
        if (isFull && !Input.Down(Key.Backspace)) SetText("");
    }

    static bool isCommandHeld() =>
        Input.Held(Key.LeftControl) || Input.Held(Key.RightControl) || Input.Held(Key.LeftSuper) || Input.Held(Key.RightSuper);

    static bool isPasteAsked() =>
        Input.Down(Key.V) && isCommandHeld()
        || Input.Down(Key.Insert) && (Input.Held(Key.LeftShift) || Input.Held(Key.RightShift));

    public void Paste(string copied)
    {
        var text = string.Concat(copied.ToUpperInvariant().Take(LONGEST_COPY));
        if (RoomCode.Find(text) is { } code) SetText(code);
        else
            foreach (var letter in text.Where(LETTERS.Contains)) AddText(letter.ToString());
    }

    void listen()
    {
        typed.Clear();
        if (takesAllLetters)
            foreach (var letter in Input.Text) add(letterOf(letter));
        else if (!isCommandHeld())
            for (var i = 0; i < Input.KeysDown.Count; i++) add(letterOn(Input.KeysDown[i]));

        void add(char? letter)
        {
            if (letter is { } known) typed.Add(known);
        }
    }

    static char? letterOf(char typed)
    {
        var letter = char.ToUpperInvariant(typed);
        if (LETTERS.Contains(letter) || char.IsLetter(letter) && TextLayout.CanShow(letter, TextFactory.CRNT_LANG.id!)) return letter;
        return Input.KeysDown.Count > 0 ? letterOn(Input.KeysDown[^1]) : null;
    }

    /// <summary>Some keyboards have digits only with shift, and others no letters of ours: there the place tells what is meant.</summary>
    static char? letterOn(Key key) => key switch
    {
        Key.Space => ' ',
        Key.Digit0 or Key.Keypad0 => '0',
        >= Key.Digit1 and <= Key.Digit9 => (char)('1' + (key - Key.Digit1)),
        >= Key.Keypad1 and <= Key.Keypad9 => (char)('1' + (key - Key.Keypad1)),
        _ when InputManager.printedBySystem(key) is { } printed => LETTERS.Contains(printed) ? printed : null,
        >= Key.A and <= Key.Z => (char)('A' + (key - Key.A)),
        _ => null,
    };

    /// <summary>With a pad alone; keys are for letters.</summary>
    public void turn(int onwards, int by)
    {
        // a key can go down and up again in one step
        if (Input.AnyKeyHeld || Input.AnyKeyDown) return;
        if (by != 0) turnLetter(by);
        else if (onwards < 0) removeLast();
        else
        {
            isChoosing = false;
            RefreshText();
        }
    }

    void turnLetter(int by)
    {
        var isNew = !isChoosing && !isFull;
        var last = isNew ? by > 0 ? -1 : 0 : LETTERS.IndexOf(currentText[^1]);
        var letter = (last + by + LETTERS.Length) % LETTERS.Length;
        isChoosing = true;
        SetText((isNew ? currentText : currentText[..^1]) + LETTERS[letter]);
    }

    public override void destroy()
    {
        if (destroyed) return;
        take(false, false);
        base.destroy();
    }
}
