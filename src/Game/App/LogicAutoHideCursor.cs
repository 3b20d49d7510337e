namespace Qvx.Game;

/// <summary>The pointer goes when nobody moves it, and is back with the first move.</summary>
public class LogicAutoHideCursor : ActorComponent
{
    const int STILL = 120;

    int still;
    float x, y;

    public override void update()
    {
        base.update();
        var isMoved = (Input.MouseX, Input.MouseY) != (x, y) || KeyManager.IsMouseDown();
        (x, y) = (Input.MouseX, Input.MouseY);
        still = isMoved ? 0 : still + 1;
        if (MetaScreenInfo.window is { } window && (isMoved || still == STILL)) window.IsCursorVisible = isMoved;
    }
}
