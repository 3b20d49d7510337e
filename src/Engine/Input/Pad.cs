using SDL;
using static SDL.SDL3;

namespace Qvx.Engine;

/// <summary>The four face buttons are named by their place, so that every model plays alike.</summary>
public enum PadButton
{
    South, East, West, North, Back, Guide, Start, LeftStick, RightStick, LeftShoulder, RightShoulder, Up, Down, Left, Right,
}

public enum PadAxis { LeftX, LeftY, RightX, RightY, LeftTrigger, RightTrigger }

public enum PadModel { Other, Xbox360, XboxOne, Ps3, Ps4, Ps5, SwitchPro, JoyCon }

/// <summary>A game controller for as long as it stays connected.</summary>
public sealed unsafe class Pad
{
    const int BUTTONS = 15, AXES = 6;
    internal const float FULL = 32767;

    internal readonly Buttons Buttons = new(BUTTONS);
    readonly float[] axes = new float[AXES];
    SDL_Gamepad* device;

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
        var pad = new Pad((int)id, SDL_GetGamepadName(device) ?? "controller", modelOf(SDL_GetGamepadType(device)),
            $"{model} {SDL_GetGamepadSerial(device) ?? SDL_GetGamepadPath(device)}")
        { device = device };
        pad.findState();
        return pad;
    }

    /// <summary>Nobody is told of a button that is stuck, or of a stick on which the pad lies.</summary>
    void findState()
    {
        for (var i = 0; i < BUTTONS; i++)
            if (SDL_GetGamepadButton(device, (SDL_GamepadButton)i))
                Buttons.Find(i);
        for (var i = 0; i < AXES; i++) SetAxis((PadAxis)i, SDL_GetGamepadAxis(device, (SDL_GamepadAxis)i) / FULL);
    }

    static PadModel modelOf(SDL_GamepadType type) => type switch
    {
        SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOX360 => PadModel.Xbox360,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_XBOXONE => PadModel.XboxOne,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS3 => PadModel.Ps3,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS4 => PadModel.Ps4,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_PS5 => PadModel.Ps5,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_PRO => PadModel.SwitchPro,
        SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_LEFT or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_RIGHT
            or SDL_GamepadType.SDL_GAMEPAD_TYPE_NINTENDO_SWITCH_JOYCON_PAIR => PadModel.JoyCon,
        _ => PadModel.Other,
    };

    public bool Held(PadButton button) => Buttons.Held((int)button);
    public bool Down(PadButton button) => Buttons.Down((int)button);
    public bool Up(PadButton button) => Buttons.Up((int)button);
    public bool AnyDown => Buttons.AnyDown;
    public bool AnyHeld => Buttons.AnyHeld;

    /// <summary>-1 to 1, down and right positive; triggers 0 to 1.</summary>
    public float Axis(PadAxis axis) => axes[(int)axis];

    internal void SetAxis(PadAxis axis, float value)
    {
        if ((uint)axis < AXES) axes[(int)axis] = Math.Clamp(value, -1, 1);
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
