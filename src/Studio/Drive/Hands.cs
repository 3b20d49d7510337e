namespace Qvx.Studio;

/// <summary>Fingers on a keyboard, a mouse and up to four pads: the game hears of them what it would hear of real ones.</summary>
sealed class Hands
{
    static readonly Dictionary<string, Key> KEYS = new(StringComparer.OrdinalIgnoreCase)
    {
        ["confirm"] = Key.Enter,
        ["back"] = Key.Escape,
        ["pause"] = Key.P,
        ["dash"] = Key.Space,
    };

    static readonly Dictionary<string, PadButton> BUTTONS = new(StringComparer.OrdinalIgnoreCase)
    {
        ["a"] = PadButton.South,
        ["b"] = PadButton.East,
        ["x"] = PadButton.West,
        ["y"] = PadButton.North,
        ["confirm"] = PadButton.South,
        ["dash"] = PadButton.South,
        ["pause"] = PadButton.Start,
        ["lb"] = PadButton.LeftShoulder,
        ["rb"] = PadButton.RightShoulder,
    };

    static readonly Dictionary<string, (PadAxis Axis, float Tilt)> STICKS = new(StringComparer.OrdinalIgnoreCase)
    {
        ["stickleft"] = (PadAxis.LeftX, -1),
        ["stickright"] = (PadAxis.LeftX, 1),
        ["stickup"] = (PadAxis.LeftY, -1),
        ["stickdown"] = (PadAxis.LeftY, 1),
        ["stick2left"] = (PadAxis.RightX, -1),
        ["stick2right"] = (PadAxis.RightX, 1),
        ["stick2up"] = (PadAxis.RightY, -1),
        ["stick2down"] = (PadAxis.RightY, 1),
        ["lt"] = (PadAxis.LeftTrigger, 1),
        ["rt"] = (PadAxis.RightTrigger, 1),
    };

    readonly Dictionary<string, VirtualPad> pads = new(StringComparer.OrdinalIgnoreCase);
    bool isHeard;

    public static bool IsPad(string word) => word.Length == 4 && word.StartsWith("pad", StringComparison.OrdinalIgnoreCase) && word[3] is >= '1' and <= '4';

    /// <summary>"keys" or "pad2"; null for who has nothing.</summary>
    public string? DeviceOf(MetaPlayer player) => player.hasKeyboard() ? "keys"
        : player.hasAController() ? pads.FirstOrDefault(pad => pad.Value.Id == player.getControllerId()).Key : null;

    /// <summary>A program has started, and finds what is plugged in.</summary>
    public void Begin()
    {
        isHeard = true;
        foreach (var pad in pads.Values)
            if (pad.IsPluggedIn) pad.Connect();
    }

    /// <summary>It has ended; pads stay where they are.</summary>
    public void End()
    {
        isHeard = false;
        foreach (var pad in pads.Values) pad.Disconnect();
    }

    VirtualPad padOf(string name) => pads.TryGetValue(name, out var pad) ? pad : pads[name] = new VirtualPad(name.ToLowerInvariant());

    /// <summary>The same pad as before, unless another kind is named; false if it is there already.</summary>
    public bool Plug(string name, string? kind = null)
    {
        if (kind != null) Unplug(name);
        var pad = padOf(name);
        if (kind != null && !pad.Become(kind)) throw new DriveException($"There is no pad \"{kind}\", but: {VirtualPad.Kinds}");
        if (pad.IsPluggedIn) return false;
        pad.IsPluggedIn = true;
        if (isHeard) pad.Connect();
        return true;
    }

    public void Unplug(string name)
    {
        var pad = padOf(name);
        pad.IsPluggedIn = false;
        pad.Disconnect();
    }

    /// <summary>"right+dash", or on a pad "stickright+a"; false when there is no such key or button.</summary>
    /// <param name="tilt">How far sticks are pushed, in hundredths.</param>
    public bool Send(string? pad, string names, bool isDown, int tilt = 100) => Array.TrueForAll(names.Split('+'), name => send(pad, name, isDown ? tilt : 0));

    bool send(string? pad, string name, int tilt)
    {
        if (pad == null)
        {
            if (!KEYS.TryGetValue(name, out var key) && !isNamed(name, out key)) return false;
            Input.Send(key, tilt > 0);
        }
        else if (STICKS.TryGetValue(name, out var stick)) padOf(pad).Send(stick.Axis, stick.Tilt * tilt / 100);
        else if (BUTTONS.TryGetValue(name, out var usual)) padOf(pad).Send(padOf(pad).WithLetterOf(usual), tilt > 0);
        else if (isNamed(name, out PadButton button)) padOf(pad).Send(button, tilt > 0);
        else return false;
        return true;
    }

    static bool isNamed<T>(string name, out T value) where T : struct, Enum => Enum.TryParse(name, ignoreCase: true, out value) && !char.IsDigit(name[0]);
}
