using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>What the later drops bring instead of the motif, in songs that new players meet first and in some that have two stories to tell.</summary>
static class SecondParts
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT;

    /// <summary>MILKYWAYS: a ring of stars spills over the shelf, and the rest rolls down.</summary>
    public static readonly Idea Spill = new((level, s) =>
    {
        level.Wheel(s.Beat, s.AnyX, Math.Clamp(s.Y, 170, 550), 6, 130, 34, s.IsEven ? 0.8f : -0.8f, s.Warn, 2.5f);
        level.Avalanche(s.Beat + 1, (s.AnyX + WIDTH / 2) % WIDTH, -30, 90, 220, 3 + s.Heat, 1);
    }, 4, Role.Lead, 2);

    /// <summary>CIRCUIT_WARDEN: the portcullis comes down and leaves one gate open, where the note is.</summary>
    public static readonly Idea Portcullis = new((level, s) =>
    {
        const int bars = 10;
        // never so far from the last one that nobody gets there
        var gate = 3 + (int)(s.Elsewhere * (bars - 6.01f));
        for (var bar = 0; bar < bars; bar++)
            if (Math.Abs(bar - gate) > (s.Heat > 1 ? 1 : 2))
                level.Stake(level.Heard(s.Beat + Math.Abs(bar - gate) * 0.125f), !s.IsEven, (bar + 0.5f) * WIDTH / bars, 500 + s.Pitch * 160, 330, s.Warn, 1);
    }, 4, Role.Lead, 2);

    /// <summary>ART_OF_WAR: a salute is fired along the line, and then everybody bows.</summary>
    public static readonly Idea Salute = new((level, s) =>
    {
        for (var cannon = 0; cannon < 4; cannon++)
        {
            var place = s.IsEven ? cannon : 3 - cannon;
            level.Pillar(s.Beat + cannon * 0.5f, (s.AnyX + place * 170) % WIDTH, 120 + s.Pitch * 200, s.Warn, 0.75f);
        }
        level.Beam(s.Beat + 2.5f, Side.RIGHT, 60 + s.Elsewhere * 260, 230, s.Warn);
    }, 4, Role.Snare, 2.5f);

    /// <summary>OUTER_SHOCK: three times something lands on the doormat, and the ground passes it on.</summary>
    public static readonly Idea Landing = new((level, s) =>
    {
        for (var blow = 0; blow < 3; blow++) level.Hole(level.Heard(s.Beat + blow), s.AnyX, HEIGHT - 60 - blow * 130, 150 + blow * 40, 0.5f, s.Warn, 1.25f);
        for (var wave = 1; wave < 4; wave++)
            foreach (var side in new[] { -1, 1 })
                if (s.AnyX + side * wave * 170 is > 0 and < WIDTH and var x) level.Pillar(s.Beat + 2.5f + wave * 0.5f, x, 260 + wave * 90, s.Warn, 0.5f);
    }, 6, Role.Lead, 2);

    /// <summary>CAPTAIN_PIXEL: a very small gun at one side, and a broadside to the other.</summary>
    public static readonly Idea Broadside = new((level, s) =>
    {
        var guns = "guns" + (int)(s.Beat * 8);
        level.Guns(s.Beat, guns, (s.IsEven ? 960 : 80) + s.Elsewhere * 240, 170 + s.Pitch * 380, 0, 0.2f, 70, s.Warn, 5);
        level.Fire(s.Beat + 3, guns, s.IsEven ? Side.LEFT : Side.RIGHT, 2.5f, 0.6f);
    }, 4, Role.Lead, 5);

    /// <summary>LEGACY: the lights of an old synthesizer, column by column. The higher the note, the more they show.</summary>
    public static readonly Idea Levels = new((level, s) =>
    {
        const int columns = 5;
        for (var column = 0; column < columns; column++)
            level.Spectrum(s.Beat, (s.AnyX + column * 90) % WIDTH, HEIGHT, -90, 120 + column % 3 * 60, 260 + s.Pitch * 200, 120, s.Warn, 3);
    }, 6, Role.Lead, 3);
}
