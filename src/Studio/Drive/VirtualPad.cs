using SDL;
using static SDL.SDL3;

namespace Qvx.Studio;

/// <summary>
/// A pad that the system takes for a real one: what it does arrives as what real ones do. How its buttons and sticks are left
/// it keeps while it is pulled out, so it can come in with a stuck button, or lying on its stick.
/// </summary>
sealed unsafe class VirtualPad(string name)
{
    const ushort GAMEPAD = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD;
    const ushort NINTENDO = 0x057e;
    const int BUTTONS = 15, AXES = 6;

    /// <summary>Maker and product.</summary>
    static readonly Dictionary<string, (ushort Maker, ushort Product)> KINDS = new(StringComparer.OrdinalIgnoreCase)
    {
        ["xbox"] = (0x045e, 0x02ea),
        ["xbox360"] = (0x045e, 0x028e),
        ["ps3"] = (0x054c, 0x0268),
        ["ps4"] = (0x054c, 0x09cc),
        ["ps5"] = (0x054c, 0x0ce6),
        ["nintendo"] = (NINTENDO, 0x2009),
        ["joycons"] = (NINTENDO, 0x2008),
        ["joyconleft"] = (NINTENDO, 0x2006),
        ["joyconright"] = (NINTENDO, 0x2007),
        ["noname"] = (0, 0),
    };

    /// <summary>The system tells the whole process of its pads. Where several machines play in it they take turns, and each hears its own alone.</summary>
    static readonly object SYSTEM = typeof(SDL3);

    readonly bool[] buttons = new bool[BUTTONS];
    readonly float[] axes = new float[AXES];
    (ushort Maker, ushort Product) kind = KINDS["xbox"];
    SDL_JoystickID id;
    SDL_Joystick* device;

    public static string Kinds => string.Join(", ", KINDS.Keys);

    /// <summary>As the game knows it.</summary>
    public int Id => device == null ? -1 : (int)id;

    /// <summary>Somebody has put it into the machine, whether the program runs or not.</summary>
    public bool IsPluggedIn { get; set; }

    public bool Become(string what) => KINDS.TryGetValue(what, out kind);

    /// <summary>Where on this pad the button is that has the same letter as the given one on most others.</summary>
    public PadButton WithLetterOf(PadButton usual) => kind.Maker != NINTENDO ? usual : usual switch
    {
        PadButton.South => PadButton.East,
        PadButton.East => PadButton.South,
        PadButton.West => PadButton.North,
        PadButton.North => PadButton.West,
        _ => usual,
    };

    /// <summary>The program hears of it.</summary>
    public void Connect() => act(() =>
    {
        SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1");
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_GAMEPAD) == 0 && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD))
            throw new DriveException("No pads: " + SDL_GetError());
        fixed (byte* text = System.Text.Encoding.UTF8.GetBytes(name + "\0"))
        {
            var description = new SDL_VirtualJoystickDesc
            {
                version = (uint)sizeof(SDL_VirtualJoystickDesc), type = GAMEPAD, vendor_id = kind.Maker, product_id = kind.Product, name = text,
                naxes = AXES, nbuttons = BUTTONS, axis_mask = (1 << AXES) - 1, button_mask = (1 << BUTTONS) - 1,
            };
            id = SDL_AttachVirtualJoystick(&description);
        }
        device = SDL_OpenJoystick(id);
        for (var i = 0; i < BUTTONS; i++) SDL_SetJoystickVirtualButton(device, i, buttons[i]);
        for (var i = 0; i < AXES; i++) tilt(i);
    });

    public void Disconnect()
    {
        if (device == null) return;
        act(() => SDL_DetachVirtualJoystick(id));
        SDL_CloseJoystick(device);
        device = null;
    }

    public void Send(PadButton button, bool isDown)
    {
        buttons[(int)button] = isDown;
        if (device != null) act(() => SDL_SetJoystickVirtualButton(device, (int)button, isDown));
    }

    public void Send(PadAxis axis, float value)
    {
        axes[(int)axis] = value;
        if (device != null) act(() => tilt((int)axis));
    }

    void tilt(int axis)
    {
        // a trigger that nobody touches is at the lower end of its way
        var value = axis >= (int)PadAxis.LeftTrigger ? 2 * axes[axis] - 1 : axes[axis];
        SDL_SetJoystickVirtualAxis(device, axis, (short)(value * short.MaxValue));
    }

    /// <summary>Each act is an event of its own, at the same step in every run.</summary>
    void act(Action what)
    {
        lock (SYSTEM)
        {
            what();
            // a program that has not heard of the pad is not told what is stuck
            tell();
            SDL_UpdateJoysticks();
            tell();
        }
    }

    void tell()
    {
        SDL_Event e;
        while (SDL_PeepEvents(&e, 1, SDL_EventAction.SDL_GETEVENT, (uint)SDL_EventType.SDL_EVENT_JOYSTICK_AXIS_MOTION,
            (uint)SDL_EventType.SDL_EVENT_GAMEPAD_STEAM_HANDLE_UPDATED) > 0)
            if (e.gdevice.which == id) Input.Handle(e, null);
    }
}
