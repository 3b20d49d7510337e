namespace Qvx.Game;

/// <summary>A controller as the players know it.</summary>
public class Joystick(Pad pad)
{
    public readonly Pad pad = pad;

    /// <summary>It has come back to somebody, and its first press only says so.</summary>
    public bool isWaking { get; private set; }
    bool hasBeenPressed;

    public int id => pad.Id;
    public string name => pad.Name;

    /// <summary>Nintendo has A there, and B at the bottom. Half a pad, held sideways, has neither, and yet keeps to it.</summary>
    public bool acceptsOnTheRight => pad.Model is PadModel.SwitchPro or PadModel.JoyCon;

    public void wake() => (isWaking, hasBeenPressed) = (true, false);

    internal void update()
    {
        if (!isWaking) return;
        // whoever steers means it; a button may be stuck
        if (pad.HasMoved) isWaking = false;
        else if (pad.AnyDown) hasBeenPressed = true;
        else if (hasBeenPressed && !pad.AnyHeld) isWaking = false;
    }

    /// <summary>Names the model, not the unit.</summary>
    public Guid HardwareTypeGuid => pad.Model switch
    {
        PadModel.Xbox360 => VersionInfo.XBOX_360_GUID,
        PadModel.XboxOne => VersionInfo.XBOX_ONE_GUID,
        PadModel.Ps3 => VersionInfo.DUALSHOCK_3_GUID,
        PadModel.Ps4 => VersionInfo.DUALSHOCK_4_GUID,
        PadModel.Ps5 => VersionInfo.DUALSENSE_GUID,
        PadModel.SwitchPro => VersionInfo.NINTENDO_PRO_GUID,
        PadModel.JoyCon => VersionInfo.NINTENDO_HALF_GUID,
        _ => Guid.Empty,
    };
}
