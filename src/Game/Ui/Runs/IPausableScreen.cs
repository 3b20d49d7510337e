namespace Qvx.Game;

/// <summary>Stands still while the level behind it is paused.</summary>
public interface IPausableScreen
{
    void pause();
    void unpause();
}
