namespace Qvx.Game;

/// <summary>A controller as the players know it.</summary>
public class Joystick(Pad pad)
{
    public readonly Pad pad = pad;

    public int id => pad.Id;
    public string name => pad.Name;

    /// <summary>Names the model, not the unit.</summary>
    public Guid HardwareTypeGuid => pad.Model switch
    {
        PadModel.Xbox360 => VersionInfo.XBOX_360_GUID,
        PadModel.XboxOne => VersionInfo.XBOX_ONE_GUID,
        PadModel.Ps3 => VersionInfo.DUALSHOCK_3_GUID,
        PadModel.Ps4 => VersionInfo.DUALSHOCK_4_GUID,
        PadModel.Ps5 => VersionInfo.DUALSENSE_GUID,
        PadModel.SwitchPro => VersionInfo.NINTENDO_PRO_GUID,
        _ => Guid.Empty,
    };
}
