using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>What the later drops bring instead of the motif, in songs that new players meet first and in some that have two stories to tell.</summary>
static class SecondParts
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT, MID_X = WIDTH / 2, MID_Y = HEIGHT / 2;

    /// <summary>CORRUPTED: a line is typed from the left, letter by letter, and one letter gets stuck.</summary>
    public static readonly Idea Typed = new((level, s) =>
    {
        for (var letter = 0; letter < 4; letter++) level.Bar(s.Beat + letter * 0.5f, letter * 320 + 10, s.Y, 0, 290, 230, s.Warn, 0.5f);
        for (var stuck = 0; stuck < 2; stuck++) level.Bar(s.Beat + 2 + stuck, s.AnyX, 380 - stuck * 400, 90, 360, 260, s.Warn, 0.5f);
    }, 5, Role.Lead, 2.2f);

    /// <summary>MILKYWAYS: a ring of stars spills over the shelf, and the rest rolls down.</summary>
    public static readonly Idea Spill = new((level, s) =>
    {
        level.Wheel(s.Beat, s.AnyX, Math.Clamp(s.Y, 170, 550), 6, 130, 34, s.IsEven ? 0.8f : -0.8f, s.Warn, 2.5f);
        for (var star = 0; star < 4; star++) level.Ball(s.Beat + 1 + star * 0.5f, (s.AnyX + 330 + star * 190) % WIDTH, 12, 90, 3 + s.Heat, 20);
    }, 4, Role.Lead, 2);

    /// <summary>CIRCUIT_WARDEN: the portcullis comes down and leaves one gate open, where the note is.</summary>
    public static readonly Idea Portcullis = new((level, s) =>
    {
        const int bars = 10;
        var gate = 1 + (int)(s.Elsewhere * (bars - 3.01f));
        for (var bar = 0; bar < bars; bar++)
            if (Math.Abs(bar - gate) > 1)
                level.Stake(s.Beat + Math.Abs(bar - gate) * 0.125f, !s.IsEven, (bar + 0.5f) * WIDTH / bars, 500 + s.Pitch * 160, 330, s.Warn, 1);
    }, 4, Role.Lead, 2);

    /// <summary>FIRST_BLOOM: a wreath turns, and around it the teeth come.</summary>
    public static readonly Idea Wreath = new((level, s) =>
    {
        var x = 300 + s.Elsewhere * 680;
        level.Wheel(s.Beat, x, MID_Y, 7, 150, 44, s.IsEven ? 0.7f : -0.7f, s.Warn, 3);
        for (var tooth = 0; tooth < 3; tooth++)
            level.Stake(s.Beat + 2, tooth % 2 == 0, (x + 320 + tooth * 240) % WIDTH, 280 + s.Pitch * 120, 260, s.Warn);
    }, 5, Role.Lead, 2.2f);

    /// <summary>NEW_GAME: one finger, two fingers, all of them.</summary>
    public static readonly Idea Fingers = new((level, s) =>
    {
        var fingers = new[] { 1, 2, 5 }[s.Index % 3];
        for (var finger = 0; finger < fingers; finger++)
            level.Stake(s.Beat, !s.IsEven, (s.AnyX + finger * 240) % WIDTH, 380 + s.Pitch * 200, 760, s.Warn);
    }, 2, Role.Lead, 1.1f);

    /// <summary>ART_OF_WAR: a salute is fired along the line, and then everybody bows.</summary>
    public static readonly Idea Salute = new((level, s) =>
    {
        for (var cannon = 0; cannon < 4; cannon++)
        {
            var place = s.IsEven ? cannon : 3 - cannon;
            level.Pillar(s.Beat + cannon * 0.5f, (s.AnyX + place * 170) % WIDTH, 120 + s.Pitch * 200, s.Warn, 0.75f);
        }
        level.Beam(s.Beat + 2.5f, Side.RIGHT, 60 + s.Elsewhere * 260, 230, s.Warn);
    }, 4, Role.Snare, 2);

    /// <summary>OUTER_SHOCK: three times something lands on the doormat, and the ground passes it on.</summary>
    public static readonly Idea Landing = new((level, s) =>
    {
        for (var blow = 0; blow < 3; blow++) level.Hole(s.Beat + blow, s.AnyX, HEIGHT - 60 - blow * 130, 150 + blow * 40, 0.5f, s.Warn, 1.25f);
        for (var wave = 1; wave < 4; wave++)
            foreach (var side in new[] { -1, 1 })
                if (s.AnyX + side * wave * 170 is > 0 and < WIDTH and var x) level.Pillar(s.Beat + 2.5f + wave * 0.5f, x, 260 + wave * 90, s.Warn, 0.5f);
    }, 6, Role.Lead, 2);

    /// <summary>VIVIVA: one turn after each cheer, and a shower of sparks.</summary>
    public static readonly Idea Spiral = new((level, s) =>
    {
        level.Hand(s.Beat, 330 + s.Elsewhere * 620, MID_Y, s.Index * 30, s.IsEven ? 0.4f : -0.4f, 4, s.Warn, 2.5f);
        for (var spark = 0; spark < 3; spark++) level.Ball(s.Beat + 1 + spark * 0.5f, (s.X + spark * 400) % WIDTH, 12, 90, 3.5f + s.Heat, 17);
    }, 5, Role.Lead, 2);

    /// <summary>TRY_THIS: knife, fork, and the table turns.</summary>
    public static readonly Idea Cutlery = new((level, s) =>
    {
        level.Cross(s.Beat, 330 + s.Elsewhere * 620, MID_Y + (s.Pitch - 0.5f) * 240, s.Index * 30, s.IsEven ? 0.35f : -0.35f, s.Warn, 2.5f);
    }, 5, Role.Lead, 2);

    /// <summary>CRYSTAL_CITY: all the lights are on, and one is safe only in the shade below a lamp.</summary>
    public static readonly Idea Shade = new((level, s) =>
        level.Island(s.Beat, 420 + s.Elsewhere * 440, 200 + (1 - s.Pitch) * 320, 105, level.BeatsFor(2.6f), 1), 8, Role.Bass, 4);

    /// <summary>CAPTAIN_PIXEL: three very small guns, and a broadside.</summary>
    public static readonly Idea Broadside = new((level, s) =>
    {
        var guns = "guns" + (int)(s.Beat * 8);
        level.Guns(s.Beat, guns, 200 + s.Elsewhere * 880, 170 + s.Pitch * 380, 0, 0.2f, 70, s.Warn, 4);
        level.Fire(s.Beat + 2, guns, s.IsEven ? Side.LEFT : Side.RIGHT, 1.5f, 1);
    }, 4, Role.Lead, 2);

    /// <summary>BREAK_AND_BURN: what burns long enough goes off.</summary>
    public static readonly Idea Explosion = new((level, s) =>
    {
        Motifs.Match(level, s);
        for (var spark = 0; spark < 8; spark++) level.Ball(s.Beat + 2, s.AnyX, 560 - s.Pitch * 390, spark * 45 + s.Index * 20, 4 + s.Heat, 18);
    }, 4, Role.Lead, 2.5f);

    /// <summary>INTO_THE_ZONE: the walls themselves come closer.</summary>
    public static readonly Idea Walls = new((level, s) =>
    {
        level.Border(s.Beat, new[] { Side.LEFT, Side.UP, Side.RIGHT, Side.DOWN }[s.Index % 4], 2 * s.Warn, 3);
        level.Beam(s.Beat, Side.DOWN, s.AnyX, 240, s.Warn);
        level.Beam(s.Beat + 1.5f, Side.RIGHT, s.Y, 240, s.Warn);
    }, 4, Role.Lead, 1.8f);

    /// <summary>TILL_ITS_OVER: round and round, and the last step lands beside the beat.</summary>
    public static readonly Idea Round = new((level, s) =>
    {
        level.Hand(s.Beat, 320 + s.Elsewhere * 640, MID_Y, s.Index * 40, s.IsEven ? 0.45f : -0.45f, 4, s.Warn, 3);
        level.Ball(s.Beat + 2.5f, s.X, 12, 90, 4 + s.Heat, 34);
    }, 5, Role.Lead, 2.2f);
}
