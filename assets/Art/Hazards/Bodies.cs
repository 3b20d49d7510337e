using static Qvx.Assets.Cuts;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>What only one song has, drawn as large as it is shown, around the middle of the view. Its parts are what one sees, and what hits.</summary>
sealed record SongBody(ModelFlashAnimation Look, Func<Sketch, Sketch> Decorate, params VectorPath[] Parts)
{
    const int SLICES = 14;

    public IReadOnlyList<Box> Solids { get; } = [.. Parts.SelectMany(part => Solid.Slices(part, SLICES))];
    public float Width => Solids.Max(box => box.X + box.Width) - Solids.Min(box => box.X);
}

/// <summary>One for each song that has a body: all reach from the ceiling to the floor.</summary>
static class Bodies
{
    /// <summary>HOUSTON: somebody looks out.</summary>
    public static readonly SongBody Rocket = new(
        ENEMY_APPEAR_ROUND_SPIKES_4,
        sketch => sketch
            .Fill(Out("0 -366, 52 -334 86 -276 94 -214, -94 -214, -86 -276 -52 -334 0 -366"), Shade)
            .Fill(Outline.Circle(66).At(0, -92), Rim).Fill(Outline.Circle(52).At(0, -92), Ink)
            .Fill(Out("-34 -52, -34 -92, -34 -122 34 -122 34 -92, 34 -52, 0 -40 ~0.1"), Cream)
            .Fill(Outline.Circle(7).At(-13, -88), Ink).Fill(Outline.Circle(7).At(13, -88), Ink)
            .Fill(Outline.Bar(-100, 20, 200, 22), Shade).Fill(Outline.Bar(-100, 56, 200, 10), Shade)
            .Fill(Out("-106 176, -72 240, -72 380, -140 380, -140 262"), Shade).Fill(Out("106 176, 140 262, 140 380, 72 380, 72 240"), Shade)
            .Fill(Out("-50 250, 50 250, 58 380, -58 380"), Rim).Fill(Out("-28 290, 0 262, 28 290, 34 380, -34 380"), Strike),
        Out("0 -385, 70 -345 112 -270 112 -170, 112 170, 150 250, 150 385, -150 385, -150 250, -112 170, -112 -170, -112 -270 -70 -345 0 -385"));

    /// <summary>OUTER_SHOCK: it has just landed on the doormat, and is cross about it.</summary>
    public static readonly SongBody Meteor = new(
        ENEMY_APPEAR_ROUND_SPIKES_13,
        sketch => sketch
            .Fill(Out("-78 -385, -34 -385, -44 60, -70 -60"), Shade).Fill(Out("34 -385, 78 -385, 70 -60, 44 60"), Shade)
            .Fill(Out("-14 -385, 14 -385, 0 20"), Rim)
            .Fill(Outline.Circle(20).At(-98, 292), Shade).Fill(Outline.Circle(13).At(96, 150), Shade).Fill(Outline.Circle(11).At(40, 345), Shade)
            .Fill(Out("-88 168, -18 204, -24 236, -70 232"), Rim).Fill(Out("88 168, 70 232, 24 236, 18 204"), Rim)
            .Fill(Outline.Circle(11).At(-42, 218), Ink).Fill(Outline.Circle(11).At(42, 218), Ink)
            .Fill(Out("-52 306, 0 258 ~0.16, 52 306 ~0.16, 0 284 ~-0.1"), Ink),
        Out("-112 -385, 112 -385, 118 90 ^5 16 0 0.9, 150 170, 150 285, 92 372, -92 372, -150 285, -150 170, -118 90, -112 -385 ^5 16 0 0.1"));

    /// <summary>DERIR: it sits in front of you, and its antlers touch the ceiling.</summary>
    public static readonly SongBody Deer = new(
        ENEMY_APPEAR_ROUND_SPIKES_7,
        sketch => sketch
            .Fill(Out("-78 -300, -70 -300, -52 -170, -60 -170"), Shade).Fill(Out("70 -300, 78 -300, 60 -170, 52 -170"), Shade)
            .Fill(Out("-52 -92, -20 -78, -22 -50, -48 -60"), Ink).Fill(Out("52 -92, 48 -60, 22 -50, 20 -78"), Ink)
            .Fill(Outline.Circle(6).At(-34, -72), Rim).Fill(Outline.Circle(6).At(34, -72), Rim)
            .Fill(Outline.Ellipse(30, 22).At(0, 22), Ink).Fill(Outline.Ellipse(10, 5).At(-8, 14), Rim)
            .Fill(Out("-70 96, 0 124 ~-0.1, 70 96 ~-0.1, 46 236 ~0.1, 0 262, -46 236 ~0.1"), Rim)
            .Fill(Outline.Bar(-5, 262, 10, 120), Shade).Fill(Outline.Bar(-82, 250, 8, 130), Shade).Fill(Outline.Bar(74, 250, 8, 130), Shade)
            .Fill(Outline.Bar(-70, 338, 62, 46), Ink).Fill(Outline.Bar(8, 338, 62, 46), Ink)
            .Fill(Outline.Circle(9).At(-100, 170), Rim).Fill(Outline.Circle(7).At(-108, 214), Rim)
            .Fill(Outline.Circle(9).At(100, 170), Rim).Fill(Outline.Circle(7).At(108, 214), Rim),
        Out("-8 -110, -60 -140, -112 -180, -124 -385 ^3 34 0 0.9, -92 -385, -78 -318, -60 -385, -40 -385, -28 -318, -14 -385, -4 -385"),
        Out("8 -110, 4 -385, 14 -385, 28 -318, 40 -385, 60 -385, 78 -318, 92 -385, 124 -385, 112 -180 ^3 34 0 0.1, 60 -140"),
        Out("-60 -130, 60 -130, 132 -150, 126 -92, 92 -66, 84 30, 100 76, 132 130, "
            + "140 385, -140 385, -132 130, -100 76, -84 30, -92 -66, -126 -92, -132 -150"));

    /// <summary>WICKED: it grins, and the one above fits into it.</summary>
    public static readonly SongBody Tooth = new(
        ENEMY_APPEAR_ROUND_SPIKES_11,
        sketch => sketch
            .Fill(Out("-20 -385, 20 -385, 0 -250"), Shade).Fill(Out("-20 385, 0 262, 20 385"), Shade)
            .Fill(Out("-86 -250, -70 -250, -62 -90, -82 -110"), Rim).Fill(Out("-86 300, -92 110, -74 118, -70 300"), Rim)
            .Fill(Out("-58 96, -14 116, -20 142, -50 140"), Ink).Fill(Out("58 96, 50 140, 20 142, 14 116"), Ink)
            .Fill(Out("-62 172, 62 172, 44 232 ~0.2, -44 232 ~0.1"), Ink).Fill(Out("-50 172, 50 172 ^5 -18"), Cream),
        Out("-92 -385, 92 -385, 128 -200 ~0.06, 118 -30, 59 36, 0 -30, -59 36, -118 -30, -128 -200, -92 -385 ~0.06"),
        Out("-118 -16, -59 50, 0 -16, 59 50, 118 -16, 128 190, 92 385 ~0.06, -92 385, -128 190 ~0.06"));

    static readonly SongBody[] ALL = [Rocket, Meteor, Deer, Tooth];

    public static SongBody? Of(string? look) => Array.Find(ALL, body => body.Look.id == look);
}
