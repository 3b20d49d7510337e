using SDL;

namespace Qvx.Engine;

public enum InputDevice { Keyboard, Mouse, Pad }

/// <summary>
/// Keys, mouse and pads as of the current step. Whatever arrives between two steps waits in a queue;
/// tests and demos send the same messages that devices do.
/// </summary>
public static class Input
{
    enum Kind { Key, Text, MouseMove, MouseWheel, MouseButton, PadButton, PadAxis, PadAdded, PadRemoved, FocusLost }

    readonly record struct Message(
        Kind Kind, int Device = 0, int Code = 0, bool IsDown = false, float X = 0, float Y = 0, string? Text = null, Pad? Pad = null);

    const int KEYS = 512;
    /// <summary>Real pads have smaller numbers than those that exist on paper only.</summary>
    const int SCRIPTED = 1_000_000;
    /// <summary>Parts of a notch rarely add up to a whole one exactly.</summary>
    const float ALMOST = 0.001f;

    static readonly Queue<Message> queue = new();
    static readonly Buttons keys = new(KEYS), mouse = new(3);
    static readonly List<Key> keysDown = [];
    static readonly List<Pad> pads = [];
    static int scriptedPads;
    static float wheelTurned;

    public static IReadOnlyList<Pad> Pads => pads;
    /// <summary>What went down since the last step, in that order.</summary>
    public static IReadOnlyList<Key> KeysDown => keysDown;
    /// <summary>What was typed since the last step.</summary>
    public static string Text { get; private set; } = "";
    /// <summary>In units of the view, from its top left corner.</summary>
    public static float MouseX { get; private set; }
    public static float MouseY { get; private set; }
    /// <summary>
    /// By how many notches the wheel was turned away from the hand since the last step. Two fingers on a touchpad send many small parts of one.
    /// </summary>
    public static int MouseWheel { get; private set; }
    public static InputDevice LastDevice { get; private set; }
    /// <summary>F11, or enter with alt, which then is no enter.</summary>
    public static bool IsFullScreenAsked { get; private set; }

    /// <summary>Raised at the start of a step, on the game's own thread.</summary>
    public static event Action<Pad>? PadConnected, PadDisconnected;

    public static bool Held(Key key) => keys.Held((int)key);
    public static bool Down(Key key) => keys.Down((int)key);
    public static bool Up(Key key) => keys.Up((int)key);
    /// <summary>A key for the game, that is: some turn the volume up, or go to another program and come back.</summary>
    public static bool AnyKeyDown => keysDown.Exists(isForGame);
    public static bool AnyKeyHeld => keys.AnyHeld;

    public static bool Held(MouseButton button) => mouse.Held((int)button);
    public static bool Down(MouseButton button) => mouse.Down((int)button);
    public static bool Up(MouseButton button) => mouse.Up((int)button);

    /// <summary>Takes in what has arrived since the last step.</summary>
    public static void BeginStep()
    {
        keys.BeginStep();
        keysDown.Clear();
        mouse.BeginStep();
        foreach (var pad in pads) pad.BeginStep();
        Text = "";
        MouseWheel = 0;
        IsFullScreenAsked = false;
        while (queue.TryDequeue(out var message)) take(message);
    }

    static bool isForGame(Key key) => key <= Key.KeypadPeriod && key is not (Key.CapsLock or Key.PrintScreen or Key.ScrollLock or Key.NumLock);

    static bool asksForFullScreen(Key key) => key == Key.F11 || key == Key.Enter && (Held(Key.LeftAlt) || Held(Key.RightAlt));

    static void take(in Message message)
    {
        switch (message.Kind)
        {
            case Kind.Key when message.IsDown && asksForFullScreen((Key)message.Code):
                IsFullScreenAsked = true;
                break;
            case Kind.Key:
                if (message.IsDown && !keys.Held(message.Code)) keysDown.Add((Key)message.Code);
                keys.Set(message.Code, message.IsDown);
                if (message.IsDown) LastDevice = InputDevice.Keyboard;
                break;
            case Kind.Text:
                Text += message.Text;
                break;
            case Kind.MouseMove:
                MouseX = message.X;
                MouseY = message.Y;
                break;
            case Kind.MouseWheel:
                // whoever turns back means a new notch
                if (wheelTurned * message.Y < 0) wheelTurned = 0;
                wheelTurned += message.Y;
                var notches = (int)(wheelTurned + MathF.CopySign(ALMOST, wheelTurned));
                wheelTurned -= notches;
                MouseWheel += notches;
                break;
            case Kind.MouseButton:
                mouse.Set(message.Code, message.IsDown);
                if (message.IsDown) LastDevice = InputDevice.Mouse;
                break;
            case Kind.PadButton:
                find(message.Device)?.SetButton(message.Code, message.IsDown);
                if (message.IsDown) LastDevice = InputDevice.Pad;
                break;
            case Kind.PadAxis:
                find(message.Device)?.SetAxis(message.Code, message.X);
                break;
            case Kind.PadAdded:
                if (find(message.Pad!.Id) != null) break;
                pads.Add(message.Pad);
                Log.Info($"Controller connected: {message.Pad.Name}");
                PadConnected?.Invoke(message.Pad);
                break;
            case Kind.PadRemoved:
                if (find(message.Device) is not { } gone) break;
                pads.Remove(gone);
                gone.Close();
                Log.Info($"Controller disconnected: {gone.Name}");
                PadDisconnected?.Invoke(gone);
                break;
            case Kind.FocusLost:
                // nobody tells us of a key that is let go in another window
                keys.ReleaseAll();
                mouse.ReleaseAll();
                break;
        }
    }

    static Pad? find(int id)
    {
        foreach (var pad in pads)
            if (pad.Id == id)
                return pad;
        return null;
    }

    public static void Send(Key key, bool isDown) => queue.Enqueue(new(Kind.Key, Code: (int)key, IsDown: isDown));
    public static void Send(MouseButton button, bool isDown) => queue.Enqueue(new(Kind.MouseButton, Code: (int)button, IsDown: isDown));
    public static void Send(Pad pad, PadButton button, bool isDown) => queue.Enqueue(new(Kind.PadButton, pad.Id, (int)button, isDown));
    public static void Send(Pad pad, PadAxis axis, float value) => queue.Enqueue(new(Kind.PadAxis, pad.Id, (int)axis, X: value));
    public static void SendText(string text) => queue.Enqueue(new(Kind.Text, Text: text));
    public static void SendMouse(float x, float y) => queue.Enqueue(new(Kind.MouseMove, X: x, Y: y));
    public static void SendMouseWheel(float turns) => queue.Enqueue(new(Kind.MouseWheel, Y: turns));

    /// <summary>Plugs in a pad that exists on paper only, or once more the one with that identity.</summary>
    public static Pad ConnectScriptedPad(PadModel model = PadModel.XboxOne, string name = "Scripted pad", string? identity = null)
    {
        var pad = new Pad(SCRIPTED + ++scriptedPads, name, model, identity ?? $"scripted {scriptedPads}");
        queue.Enqueue(new(Kind.PadAdded, Pad: pad));
        return pad;
    }

    public static void Disconnect(Pad pad) => queue.Enqueue(new(Kind.PadRemoved, pad.Id));

    /// <summary>As if the program had just started without any device.</summary>
    public static void Reset()
    {
        queue.Clear();
        foreach (var pad in pads) pad.Close();
        pads.Clear();
        keys.ReleaseAll();
        mouse.ReleaseAll();
        keys.BeginStep();
        keysDown.Clear();
        mouse.BeginStep();
        Text = "";
        MouseX = MouseY = wheelTurned = MouseWheel = 0;
        LastDevice = InputDevice.Keyboard;
        PadConnected = PadDisconnected = null;
        scriptedPads = 0;
    }

    /// <summary>Whether pads are heard while another window is in front.</summary>
    internal static void HearPadsBehind(bool b) => SDL3.SDL_SetHint(SDL3.SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, b ? "1"u8 : "0"u8);

    internal static void Handle(in SDL_Event e, Window? window)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                if (!e.key.repeat) Send((Key)e.key.scancode, e.key.down);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                SendText(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when window != null:
                var position = window.ToView(e.motion.x, e.motion.y);
                SendMouse(position.X, position.Y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                SendMouseWheel(e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                Send((MouseButton)(e.button.button - 1), e.button.down);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                queue.Enqueue(new(Kind.PadButton, (int)e.gbutton.which, e.gbutton.button, e.gbutton.down));
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                queue.Enqueue(new(Kind.PadAxis, (int)e.gaxis.which, e.gaxis.axis, X: e.gaxis.value / Pad.FULL));
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                if (Pad.Open(e.gdevice.which) is { } pad) queue.Enqueue(new(Kind.PadAdded, Pad: pad));
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                queue.Enqueue(new(Kind.PadRemoved, (int)e.gdevice.which));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                queue.Enqueue(new(Kind.FocusLost));
                break;
        }
    }
}
