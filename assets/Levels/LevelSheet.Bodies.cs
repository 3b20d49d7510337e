using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>The body that a song has for itself.</summary>
public sealed partial class LevelSheet
{
    /// <summary>
    /// It stands hatched, and strikes on the beat. With a speed, in units a beat, it goes a way in degrees from then on, until all of it has left the view
    /// or its time is over; its way is marked. It may begin outside.
    /// </summary>
    internal void Body(
        float beat, SongBody look, float x, float y = HEIGHT / 2, float? width = null, float way = 0, float speed = 0, float warn = 4, float? hold = null,
        float turn = 0, float turns = 0, bool comesBack = false, bool isMarked = true, bool goesWithView = false)
    {
        var size = width / look.Width ?? 1;
        var entry = add(Spawn.GIANT, beat, warn, hold ?? (speed == 0 ? 0.75f : beatsToLeave(look, x, y, size, way, speed)));
        entry.setModelToParam(ModelParamEnum.CUSTOM_CHOICE, look.Look);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size * 100);
        entry.setNumberToParam(ModelParamEnum.WIDTH, look.Width * size);
        entry.setNumberToParam(ModelParamEnum.HEIGHT, look.Height * size);
        // who stands upright does so in a mirror, too
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turn == 0 ? 0 : turned(turn));
        entry.setNumberToParam(ModelParamEnum.ROT_SPEED, turning(turns) * 1000 / MsPerBeat);
        entry.setNumberToParam(ModelParamEnum.DIRECTION, turned(way));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed * 1000 / MsPerBeat);
        entry.setBoolToKey(ModelParamEnum.REVERSED, comesBack);
        entry.setBoolToKey(ModelParamEnum.SHADOW_VISIBLE, isMarked && speed != 0);
        entry.setBoolToKey(ModelParamEnum.FOLLOW_CAM, goesWithView);
    }

    static float beatsToLeave(SongBody look, float x, float y, float size, float way, float speed)
    {
        var (sin, cos) = MathF.SinCos(way * MathF.PI / 180);
        float reach = MathF.Max(look.Width, look.Height) * size / 2, beats = 64;
        if (MathF.Abs(cos) > 0.1f) beats = MathF.Min(beats, ((cos > 0 ? WIDTH - x : x) + reach) / MathF.Abs(cos * speed));
        if (MathF.Abs(sin) > 0.1f) beats = MathF.Min(beats, ((sin > 0 ? HEIGHT - y : y) + reach) / MathF.Abs(sin * speed));
        return beats;
    }
}
