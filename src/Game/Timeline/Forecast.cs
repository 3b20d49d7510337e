using static Qvx.Game.ModelParamEnum;

namespace Qvx.Game;

/// <summary>
/// An entry of a song that nobody has made yet, asked where it will hurt: whoever writes levels does so. Its attack answers, in its own class.
/// Steps count from the strike, angles are degrees.
/// </summary>
public readonly struct Forecast(MetaSpawn entry, Foretold danger)
{
    const float BEFORE_EDGE = -100;

    public readonly MetaSpawnParamGroup m = entry.metaParams;
    public readonly Foretold danger = danger;
    public readonly float x = entry.metaParams.getPosition()?.xAsNumber() ?? 0, y = entry.metaParams.getPosition()?.yAsNumber() ?? 0;
    public readonly float warned = stepsOf(entry.getTimeline().warningAsNumber()), lasts = stepsOf(entry.getTimeline().outroAsNumber());

    public float scale => m.hasParam(SIZE) ? m.getNumber(SIZE) * 0.01f : 1;
    public float size => m.getNumber(SIZE);
    public float turn => m.getNumber(ROTATION_OFFSET);

    static float stepsOf(float ms) => ms * EngineTime.STEPS_PER_SECOND / 1000;

    public void disc(float radius, float? until = null) => danger.disc(x, y, radius, 0, until ?? lasts);

    /// <summary>Through the whole view, from the edge that its side names.</summary>
    public void lane(float radius)
    {
        if (m.getSide().isHorizontal()) danger.band(BEFORE_EDGE, y, 0, radius, 0, lasts);
        else danger.band(x, BEFORE_EDGE, 90, radius, 0, lasts);
    }

    public void rays(int count, float turns = 0)
    {
        for (var ray = 0; ray < count; ray++) danger.band(x, y, turn + 360 / count * ray, BeamBase.BASE_BEAM_RADIUS, 0, lasts, turns);
    }

    public void fly(float degrees, float radius)
    {
        var (sin, cos) = StableMathF.SinCos(degrees * MathF.PI / 180);
        var speed = m.getNumber(SPEED);
        danger.add(new(x, y, cos * speed, sin * speed, radius, 0, 0, Foretold.FOREVER, 0));
    }
}
