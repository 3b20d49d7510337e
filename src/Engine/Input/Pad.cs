using SDL;
using static SDL.SDL3;

namespace Qvx.Engine;

/// <summary>The four face buttons are named by their place, so that every model plays alike.</summary>
public enum PadButton
{
    South, East, West, North, Back, Guide, Start, LeftStick, RightStick, LeftShoulder, RightShoulder, Up, Down, Left, Right,
}

public enum PadAxis { LeftX, LeftY, RightX, RightY, LeftTrigger, RightTrigger }

/// <summary>A JoyCon is half a pad, played sideways.</summary>
public enum PadModel { Other, Xbox360, XboxOne, Ps3, Ps4, Ps5, SwitchPro, JoyCon }

/// <summary>A game controller for as long as it stays connected.</summary>
public sealed unsafe class Pad
{
    const int BUTTONS = 15, AXES = 6;
    internal const float FULL = 32767;

    /// <summary>Steps in which it only tells what is stuck.</summary>
    const int ARRIVAL = 3;
    /// <summary>What moves by less trembles.</summary>
    const float MOVE = 0.2f;
    /// <summary>Whoever chooses something holds no stick still for so many steps.</summary>
    const int PUT_DOWN = 10 * Host.STEPS_A_SECOND;

    readonly Buttons buttons = new(BUTTONS);
    readonly Stick[] axes = new Stick[AXES];
    SDL_Gamepad* device;
    int age, pressedFor;

    struct Stick
    {
        public float Tilt, LastMove;
        public int StillFor;
        /// <summary>The first that one hears of a stick is where it rests.</summary>
        public bool IsKnown, HasMoved;
    }

    public int Id { get; }
    public string Name { get; }
    public PadModel Model { get; }
    /// <summary>Tells two pads of one model apart, and stays the same when one comes back.</summary>
    public string Identity { get; }
    public int Motors => 2;

    /// <summary>What the motors were last asked for; tests read it.</summary>
    public (float Low, float High, float Seconds) LastRumble { get; private set; }

    internal Pad(int id, string name, PadModel model, string identity)
    {
        Id = id;
        Name = name;
        Model = model;
        Identity = identity;
    }

    internal static Pad? Open(SDL_JoystickID id)
    {
        var device = SDL_OpenGamepad(id);
        if (device == null)
        {
            Log.Tell($"A controller cannot be read: {SDL_GetError()}");
            return null;
        }
        var guid = SDL_GetGamepadGUIDForID(id);
        var text = stackalloc byte[33];
        SDL_GUIDToString(guid, text, 33);
        var model = System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text);
        // the GUID names the model, not the unit
        return new Pad((int)id, SDL_GetGamepadName(device) ?? "controller", modelOf(SDL_GetGamepadType(device)),
            $"{model} {(SDL_GetGamepadSerial(device) is { Length: > 0 } serial ? serial : SDL_GetGamepadPath(device))}")
        { device = device };
    }

    static PadModel modelOf(SDL_GamepadType type) => type switch
    {
        SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOX360 => PadModel.Xbox360,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOXONE => PadModel.XboxOne,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3 => PadModel.Ps3,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4 => PadModel.Ps4,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5 => PadModel.Ps5,
        // two joined halves are a whole one
        SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_PRO or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_PAIR => PadModel.SwitchPro,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_LEFT or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_RIGHT => PadModel.JoyCon,
        _ => PadModel.Other,
    };

    public bool Held(PadButton button) => buttons.Held((int)button);
    public bool Down(PadButton button) => buttons.Down((int)button);
    public bool Up(PadButton button) => buttons.Up((int)button);
    public bool AnyDown => buttons.AnyDown;
    /// <summary>By somebody: it does not lie on them.</summary>
    public bool AnyHeld => buttons.AnyHeld && pressedFor < PUT_DOWN;

    /// <summary>Somebody has pushed a stick in this step, or let go of it.</summary>
    public bool HasMoved { get; private set; }

    /// <summary>-1 to 1, down and right positive; triggers 0 to 1. A stick on which the pad has lain since it came in is as good as none.</summary>
    public float Axis(PadAxis axis) => axes[(int)axis].HasMoved ? axes[(int)axis].Tilt : 0;

    /// <summary>It lies on this stick, or somebody steers straight on for long.</summary>
    public bool IsStill(PadAxis axis) => axes[(int)axis].StillFor >= PUT_DOWN;

    internal void BeginStep()
    {
        buttons.BeginStep();
        HasMoved = false;
        age++;
        pressedFor++;
        foreach (ref var stick in axes.AsSpan()) stick.StillFor++;
    }

    internal void SetButton(int button, bool isDown)
    {
        if (isDown && device != null && age < ARRIVAL) return;
        buttons.Set(button, isDown);
        pressedFor = 0;
    }

    internal void SetAxis(int axis, float value)
    {
        if ((uint)axis >= AXES) return;
        ref var stick = ref axes[axis];
        stick.Tilt = Math.Clamp(value, -1, 1);
        if (device != null && !stick.IsKnown) (stick.IsKnown, stick.LastMove) = (true, stick.Tilt);
        if (Math.Abs(stick.Tilt - stick.LastMove) < MOVE) return;
        (stick.LastMove, stick.StillFor, stick.HasMoved) = (stick.Tilt, 0, true);
        HasMoved |= axis < (int)PadAxis.LeftTrigger;
    }

    /// <summary>Strengths from 0 to 1 for the slow and the fast motor.</summary>
    public void Rumble(float low, float high, float seconds)
    {
        LastRumble = (low, high, seconds);
        if (device != null)
            SDL_RumbleGamepad(
                device, (ushort)(Math.Clamp(low, 0, 1) * ushort.MaxValue), (ushort)(Math.Clamp(high, 0, 1) * ushort.MaxValue),
                (uint)(seconds * 1000));
    }

    internal void Close()
    {
        if (device != null) SDL_CloseGamepad(device);
        device = null;
    }
}
