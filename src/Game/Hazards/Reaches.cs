/*
 * Turns a song entry into danger shapes from its kind and parameters alone, without making the
 * spawn. foretell() reads the entry's place and timeline, converts the times to steps and calls
 * the function that ALL holds for its kind; a kind without one adds nothing. These functions put
 * bands, discs or moving shapes into the caller's Foretold, many through shared helpers such as
 * lane(), rays(), rod() and fly(). Some sizes come from constants of the spawn classes, others are
 * plain factors of SIZE written here, which have to be kept in step with the spawns by hand.
 */
using static Qvx.Game.ModelParamEnum;
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Game;

/// <summary>
/// Where an entry of a song will hurt, told before anybody has made it: whoever writes levels asks. Steps count from its strike. What is not here hits
/// nobody, or chooses its place itself.
/// </summary>
public static class Reaches
{
    /// <summary>
    /// Lanes begin 100 before the edge at 0, so that they cover the view from its very border.
    /// </summary>
    const float BEFORE_EDGE = -100, REACH = 2000, FOREVER = Foretold.FOREVER;

    /// <summary>
    /// warned is the length of the warning and lasts that of the outro, both in steps. The strike
    /// is step 0, which is why the shapes get 0 as their beginning.
    /// </summary>
    delegate void Reach(MetaSpawnParamGroup m, Foretold danger, float x, float y, float warned, float lasts);

    static readonly Dictionary<ModelSpawn, Reach> ALL = new()
    {
        [BEAM_ON_CAMEDGE] = (m, danger, x, y, _, lasts) => lane(m, danger, x, y, BeamBase.BASE_BEAM_RADIUS * scaleOf(m), lasts),
        [WALL] = (m, danger, x, y, _, lasts) => lane(m, danger, x, y, Wall.THICKNESS * scaleOf(m), lasts),
        [BEAM_FROMANYWHERE] = (m, danger, x, y, _, lasts) => danger.band(x, y, turnOf(m), BeamBase.BASE_BEAM_RADIUS * scaleOf(m), 0, lasts),
        [BEAM_BORDERLESS] = (m, danger, x, y, _, lasts) =>
        {
            var radius = BeamBase.BASE_BEAM_RADIUS * scaleOf(m);
            // The length leaves out one radius at either end: a HEIGHT of 500 with a radius of 20
            // gives 460.
            danger.band(x, y, turnOf(m), radius, 0, lasts, length: m.getNumber(HEIGHT) - 2 * radius);
        },
        [BEAM_GROUP] = (m, danger, x, y, _, lasts) => rays(danger, x, y, (int)m.getNumber(NUM_SPIKES), turnOf(m), lasts),
        [LASER_4] = (m, danger, x, y, _, lasts) => rays(danger, x, y, 4, turnOf(m), lasts, m.getNumber(ROTRATE_ITSELF_SPEED) * 0.01f),
        // what turns does so from its warning on
        [LAZER_ROTATE] = (m, danger, x, y, warned, lasts) =>
        {
            // A ROTATE_SPEED of 5 is half a degree a step, so after a warning of 60 steps the beam
            // strikes 30 degrees past its ROTATION_OFFSET.
            var turns = m.getNumber(ROTATE_SPEED) * 0.1f;
            danger.both(x, y, turnOf(m) + turns * warned, m.getNumber(SIZE) * LazerRotate.RADIUS, 0, lasts, turns: turns);
        },
        [FX_LINE_ROUND_SPIKES] = (m, danger, x, y, warned, lasts) => rod(m, danger, x, y, 0, m.getNumber(NUM), warned, lasts),
        [FX_LINE_DRAGON] = (m, danger, x, y, warned, lasts) =>
        {
            // Two arms leave one centre in opposite directions, each with its own count of pieces.
            rod(m, danger, x, y, 0, m.getNumber(RIGHT_NUM), warned, lasts);
            rod(m, danger, x, y, 180, m.getNumber(LEFT_NUM), warned, lasts);
        },
        [BEAM_MOVING] = sweep,
        [BOMB_SHOCKWAVE] = (_, danger, x, y, _, lasts) => danger.band(x, y, 90, BombShockwavePart.RADIUS, 0, lasts),
        [BLACK_HOLE] = (m, danger, x, y, _, lasts) => danger.add(new(x, y, 0, 0, m.getNumber(SIZE) / 2, 0, 0, lasts, m.getNumber(SPEED) * BlackHole.GROWS)),
        [SQUARE_APPEAR_STAY] = (m, danger, x, y, _, lasts) => danger.disc(x, y, m.getNumber(SIZE) * 0.32f, 0, lasts),
        [ROUND_SPIKES] = flies,
        [ROUND_SPIKES_UNDER] = flies,
        [SQUARE] = (m, danger, x, y, _, _) => fly(danger, x, y, m.getSide().getAngle(), m.getNumber(SPEED), Square.RADIUS),
        [FX_SQUARE_APPEAR_STAY_PREPARADISE] = (m, danger, x, y, _, lasts) => danger.disc(x, y, m.getNumber(SIZE) * 0.45f, 0, lasts),
        [FX_SQUARE_LINE] = line,
        [FX_SQUARE_LINE_ROUNDED] = line,
        [FX_VARDUM_CHECKER] = (m, danger, x, y, _, lasts) => lane(m, danger, x, y, m.getNumber(SIZE) / 2, lasts),
        [FX_PISTON] = (m, danger, x, y, _, lasts) => danger.band(x, y, turnOf(m), m.getNumber(SIZE) * 0.45f, 0, lasts, length: m.getNumber(SIZE) * 3.5f),
        [LAST_TILE_SPIKE_BAR] = (m, danger, x, y, _, lasts) => danger.band(
            x, y, turnOf(m), m.getNumber(SIZE) * 0.4f, 0, lasts, length: m.getNumber(SIZE) * 7.5f),
        [LUNAR_WHALE] = (_, danger, x, y, _, lasts) => danger.band(x - 110, y, 0, 75, 0, lasts, length: 150),
        [LUNAR_WHALE_BAR] = (_, danger, _, y, _, lasts) => danger.band(0, y, 0, 28, 0, lasts),
        [WATER_DROP] = (_, danger, x, y, _, _) => danger.disc(x, y, 138, 0, 10),
        [SPIDER_WEB_ATK] = (m, danger, x, y, _, lasts) => danger.disc(x, y, m.getNumber(SIZE) * 0.95f, 0, lasts),
        [REZADER_KICK] = (_, danger, x, y, _, _) => danger.band(x, y, 180, 95, 0, 30),
        [REZADER_UPPERCUT] = (_, danger, x, y, _, lasts) => danger.band(x, y, 270, 128, 0, lasts),
    };

    public static void foretell(MetaSpawn entry, Foretold danger)
    {
        var m = entry.metaParams;
        // An entry without a position is treated as lying at 0, 0.
        float x = m.getPosition()?.xAsNumber() ?? 0, y = m.getPosition()?.yAsNumber() ?? 0;
        var timeline = entry.getTimeline();
        if (ALL.TryGetValue(entry.modelSpawn, out var reach)) reach(m, danger, x, y, stepsOf(timeline.warningAsNumber()), stepsOf(timeline.outroAsNumber()));
    }

    /// <summary>
    /// Fractions of a step are kept: 1500 ms come to one and a half times STEPS_PER_SECOND.
    /// </summary>
    static float stepsOf(float ms) => ms * EngineTime.STEPS_PER_SECOND / 1000;
    /// <summary>
    /// SIZE is a percentage here: 150 gives 1.5, and an entry without it keeps the plain size.
    /// Functions that read SIZE themselves take it as a length instead.
    /// </summary>
    static float scaleOf(MetaSpawnParamGroup m) => m.hasParam(SIZE) ? m.getNumber(SIZE) * 0.01f : 1;
    static float turnOf(MetaSpawnParamGroup m) => m.getNumber(ROTATION_OFFSET);

    /// <summary>
    /// Only one coordinate counts: y for a lane along the x axis, x for one along the y axis.
    /// BEFORE_EDGE takes the place of the other.
    /// </summary>
    static void lane(MetaSpawnParamGroup m, Foretold danger, float x, float y, float radius, float lasts)
    {
        if (m.getSide().isHorizontal()) danger.band(BEFORE_EDGE, y, 0, radius, 0, lasts);
        else danger.band(x, BEFORE_EDGE, 90, radius, 0, lasts);
    }

    static void rays(Foretold danger, float x, float y, int count, float degrees, float lasts, float turns = 0)
    {
        // 360 / count divides whole numbers: 4 rays stand 90 degrees apart, 7 stand 51 apart with
        // 54 left between the last and the first. With a count of 0 the loop never gets to divide.
        for (var ray = 0; ray < count; ray++) danger.band(x, y, degrees + 360 / count * ray, BeamBase.BASE_BEAM_RADIUS, 0, lasts, turns);
    }

    static void rod(MetaSpawnParamGroup m, Foretold danger, float x, float y, float degrees, float pieces, float warned, float lasts)
    {
        float turns = m.getNumber(ROTATION_SPEED), apart = m.getNumber(DIST_BETWEEN);
        // This is the angle at the strike, after turning for the whole warning: a ROTATION_SPEED
        // of 2 over 45 steps adds 90 degrees.
        var (sin, cos) = StableMathF.SinCos((turnOf(m) + degrees + turns * warned) * MathF.PI / 180);
        // Five pieces 40 apart reach (5 - 1) * 40 = 160. A single piece still gets a reach of 1,
        // whereas fly() passes 0 together with a velocity in place of the direction.
        danger.add(new(x, y, cos, sin, m.getNumber(SIZE) * 0.45f, MathF.Max(1, (pieces - 1) * apart), 0, lasts, 0)
        {
            // The shape takes its turn in radians a step, while both() is handed degrees.
            Turns = turns * MathF.PI / 180, Apart = apart,
        });
    }

    /// <summary>It moves from its warning on, at a right angle to its line.</summary>
    static void sweep(MetaSpawnParamGroup m, Foretold danger, float x, float y, float warned, float lasts)
    {
        var speed = m.getBool(REVERSE_SPEED) ? -m.getNumber(SPEED) : m.getNumber(SPEED);
        var (sin, cos) = StableMathF.SinCos(turnOf(m) * MathF.PI / 180);
        // At rotation 0 and speed 4, a warning of 60 steps has brought it to x + 240 by the
        // strike, with its line along 0, -1. It lasts for FOREVER and not for the outro, so lasts
        // goes unused.
        danger.add(new(x + cos * speed * warned, y + sin * speed * warned, sin, -cos, BeamBase.BASE_BEAM_RADIUS * scaleOf(m), REACH, 0, FOREVER, 0)
        {
            Slides = speed,
        });
    }

    static void flies(MetaSpawnParamGroup m, Foretold danger, float x, float y, float warned, float lasts) =>
        fly(danger, x, y, m.getNumber(DIRECTION), m.getNumber(SPEED), m.getNumber(SIZE) * 0.8f);

    static void fly(Foretold danger, float x, float y, float degrees, float speed, float radius)
    {
        // Splits the speed along both axes: 10 at 90 degrees gives 0 and 10. The flight is not
        // tied to the outro, hence no end.
        var (sin, cos) = StableMathF.SinCos(degrees * MathF.PI / 180);
        danger.add(new(x, y, cos * speed, sin * speed, radius, 0, 0, FOREVER, 0));
    }

    static void line(MetaSpawnParamGroup m, Foretold danger, float x, float y, float warned, float lasts)
    {
        var size = m.getNumber(SIZE);
        var (sin, cos) = StableMathF.SinCos(turnOf(m) * MathF.PI / 180);
        // The first disc lies on x, y and the others follow 1.1 sizes apart: a SIZE of 100 puts
        // them at 0, 110 and 220, each with a radius of 35. Even an outro of 0 leaves them one
        // step, and a LIMIT of 0 adds none.
        for (var i = 0; i < m.getNumber(LIMIT); i++)
            danger.disc(x + i * size * 1.1f * cos, y + i * size * 1.1f * sin, size * 0.35f, 0, MathF.Max(lasts, 1));
    }
}
