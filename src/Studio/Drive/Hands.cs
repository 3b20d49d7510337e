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

    readonly Dictionary<string, Pad> pads = [];

    /// <summary>"right+dash", or on a pad "stickright+a"; false when there is no such key or button.</summary>
    public bool Send(string? pad, string names, bool isDown) => Array.TrueForAll(names.Split('+'), name => send(pad, name, isDown));

    public static bool IsPad(string word) => word.Length == 4 && word.StartsWith("pad", StringComparison.OrdinalIgnoreCase) && word[3] is >= '1' and <= '4';

    public void Unplug(string pad)
    {
        if (pads.Remove(pad.ToLowerInvariant(), out var gone)) Input.Disconnect(gone);
    }

    bool send(string? pad, string name, bool isDown)
    {
        if (pad == null)
        {
            if (!KEYS.TryGetValue(name, out var key) && !isNamed(name, out key)) return false;
            Input.Send(key, isDown);
        }
        else if (STICKS.TryGetValue(name, out var stick)) Input.Send(plugged(pad), stick.Axis, isDown ? stick.Tilt : 0);
        else if (BUTTONS.TryGetValue(name, out var button) || isNamed(name, out button)) Input.Send(plugged(pad), button, isDown);
        else return false;
        return true;
    }

    static bool isNamed<T>(string name, out T value) where T : struct, Enum => Enum.TryParse(name, ignoreCase: true, out value) && !char.IsDigit(name[0]);

    Pad plugged(string name) =>
        pads.TryGetValue(name = name.ToLowerInvariant(), out var pad) ? pad : pads[name] = Input.ConnectScriptedPad(name: name);
}
