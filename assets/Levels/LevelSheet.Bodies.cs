namespace Qvx.Assets;

/// <summary>The body that a song has for itself.</summary>
public sealed partial class LevelSheet
{
    /// <summary>It stands hatched, and strikes on the beat. From then on it may go somewhere: a way in degrees, and units a beat.</summary>
    internal void Body(
        float beat, SongBody look, float x, float y = HEIGHT / 2, float? width = null, float way = 0, float speed = 0, float warn = 4, float hold = 0.75f)
    {
        Piece(beat, x, y, look.Look, HEIGHT * (width ?? look.Width) / look.Width, 0, warn, hold);
        if (speed == 0) return;
        var name = "body" + entries.Count;
        Name(name);
        var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
        var step = speed * 1000 / (msOf(beat, 1) * EngineTime.STEPS_PER_SECOND);
        Throw(beat, name, cos * step, sin * step);
    }
}
