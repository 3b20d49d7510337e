using static Qvx.Game.VersionInfo;

namespace Qvx.Game;

/// <summary>One way to start the game: what its build record says, and what opens first.</summary>
public sealed record StartVariant(string name, VersionType versionType, Action<MainGame> open)
{
    /// <summary>Sets the switches of the build record that differ.</summary>
    public Action? flags { get; init; }
    public (float music, float effects)? volumes { get; init; }
    /// <summary>An invitation to a lobby goes before the first screen.</summary>
    public bool takesInvitations { get; init; }
    /// <summary>The save is there, and nothing is open yet.</summary>
    public Action? prepare { get; init; }
    public Action? everyStep { get; init; }

    public void fillBuildRecord()
    {
        VersionInfo.versionType = versionType;
        flags?.Invoke();
        if (volumes is { } set) (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME) = set;
    }
}
