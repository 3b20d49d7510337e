namespace Qvx.Game;

// Pieces of older beginnings. No map uses them now.

/// <summary>A clip dips into the wax, once, and comes up again.</summary>
public class LogicMapVolcan_Entry_NodeFloat(MovieClip movieClipToFloat) : ActorComponent
{
    const float DEPTH = 40, SPEED = 1000;

    readonly float initialPosY = movieClipToFloat.y, gotoPosY = movieClipToFloat.y + DEPTH;
    bool bounceDown = true;

    public override void update()
    {
        base.update();
        var way = SPEED * GameSpeed.getDeltaTime() / 1000;
        if (bounceDown)
        {
            movieClipToFloat.y += way;
            bounceDown = movieClipToFloat.y < gotoPosY;
            return;
        }
        movieClipToFloat.y = MathF.Max(movieClipToFloat.y - way, initialPosY);
        if (movieClipToFloat.y == initialPosY) destroyAndRemoveFromActor();
    }
}

public class DEPRECATED_LogicMapVolcan_Entry_Music : ActorComponent;
