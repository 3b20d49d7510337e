using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Those who stand beside a boss, and say the title of its song.</summary>
static partial class Bodies
{
    /// <summary>NEW_GAME: five keys of a keyboard, from the ceiling to the floor.</summary>
    public static readonly SongBody Keycaps = new(
        ENEMY_GIANT_KEYCAPS,
        sketch =>
        {
            for (var i = 0; i < PANIC.Length; i++)
            {
                var y = (i + 0.5f - PANIC.Length / 2f) * CAP;
                cap(sketch, y, 152, CAP).Write(PANIC[i..(i + 1)], 0, y - 8, 76, Cream);
            }
            return sketch;
        },
        Outline.Box(152, CAP * PANIC.Length));

    /// <summary>NEW_GAME: somebody has pressed it.</summary>
    public static readonly SongBody Escape = new(
        ENEMY_GIANT_ESCAPE,
        sketch => cap(sketch, 0, 152, 396).Write("ESC", 0, -120, 36, Cream, 0.24f)
            .Fill(Outline.Circle(27).At(-31, -20), Cream).Fill(Outline.Circle(27).At(31, -20), Cream)
            .Fill(Outline.Circle(9).At(-31, -20), Ink).Fill(Outline.Circle(9).At(31, -20), Ink)
            .Fill(Outline.Ellipse(27, 42).At(0, 76), Ink).Fill(Outline.Ellipse(17, 14).At(0, 100), Strike),
        Outline.Box(152, 396));

    /// <summary>NEW_GAME: as long as the room.</summary>
    public static readonly SongBody SpaceBar = new(
        ENEMY_GIANT_SPACEBAR,
        sketch => cap(sketch, 0, 1330, 96).Write("PRESS ANY KEY", 0, -6, 44, Cream),
        Outline.Box(1330, 96));

    /// <summary>LYCANTHROPY: its light is on, and there is nothing in it but somebody who is hungry, too.</summary>
    public static readonly SongBody Fridge = new(
        ENEMY_GIANT_FRIDGE,
        // ice above, and light below
        sketch => inFridge(sketch.Fill(Outline.Bar(-176, -286, 222, 112), Strike).Fill(Outline.Bar(-170, -154, 210, 430), Strike)),
        Out("-196 -304, 66 -304, 66 -158, 206 -182, 206 332, 66 296, 66 304, -196 304"))
    {
        InMark = inFridge,
    };

    static Sketch inFridge(Sketch sketch) => sketch
        .Fill(Outline.Bar(12, -268, 16, 74), Cream)
        .Line(Out("-92 -266, -92 -194, -92 -266"), Cream, 9, false).Line(Out("-123 -248, -61 -212, -123 -248"), Cream, 9, false)
        .Line(Out("-123 -212, -61 -248, -123 -212"), Cream, 9, false)
        // empty shelves
        .Fill(Outline.Bar(-170, 120, 210, 12), Shade).Fill(Outline.Bar(-170, 200, 210, 12), Shade)
        // a bone
        .Line(Out("-100 184, -30 184, -100 184"), Rim, 9, false)
        .Line(Out("-84 170, -84 198, -84 170"), Rim, 7, false).Line(Out("-66 168, -66 198, -66 168"), Rim, 7, false)
        .Line(Out("-48 172, -48 196, -48 172"), Rim, 7, false)
        // who looks out
        .Fill(Outline.Circle(42).At(-112, -84), Shade).Fill(Outline.Circle(42).At(-18, -84), Shade)
        .Fill(Outline.Circle(33).At(-112, -84), Cream).Fill(Outline.Circle(33).At(-18, -84), Cream)
        .Fill(Outline.Circle(14).At(-104, -74), Ink).Fill(Outline.Circle(14).At(-10, -74), Ink)
        .Fill(Out("-148 -20, 18 -20, -65 100 ~0.36, -148 -20 ~0.36"), Ink)
        .Fill(Out("-100 30, -30 30, -30 92 -44 112 -65 112, -86 112 -100 92 -100 30"), Strike)
        .Fill(Out("-136 -20, -104 -20, -120 12"), Cream).Fill(Out("-26 -20, 6 -20, -10 12"), Cream)
        // its door
        .Fill(Out("82 -140, 186 -158, 186 308, 82 282"), Shade)
        .Fill(Out("82 -20, 186 -32, 186 -10, 82 0"), Rim).Fill(Out("82 120, 186 122, 186 144, 82 140"), Rim)
        .Fill(Out("82 250, 186 270, 186 292, 82 270"), Rim);

    const string PANIC = "PANIC";
    const float CAP = 154;

    /// <summary>A key from above: its top is smaller than its foot, and its foot smaller than what hurts.</summary>
    static Sketch cap(Sketch sketch, float y, float width, float height) => sketch
        .Fill(Outline.Box(width - 10, height - 10).Soft(8).At(0, y), Shade)
        .Fill(Outline.Box(width - 28, height - 34).Soft(18).At(0, y - 7), Strike);
}
