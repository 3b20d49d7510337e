/*
 * Draws two symbols for each body, one under its plain id and one with "_PS" for calm players.
 * Each runs through three stages on one timeline: a hatched mark up to the strike, the solid body
 * with its live parts and hit boxes up to the outro, and a remnant that fades until the end. Later
 * pieces lie over earlier ones, so the order of the Put calls is the order of the layers.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Bodies stand there hatched until they strike. They never flash; for calm players they have no stripes either.</summary>
static class BodyArt
{
    const int END = 164;
    const float LINE = 5;
    /// <summary>It hides the marks of its own way.</summary>
    const uint SHADOW = 0xE02E0A2C;
    static readonly int STRIKE = AttackFrames.PIECE.strike, OUTRO = AttackFrames.PIECE.outro;

    public static void Draw(Document book)
    {
        foreach (var body in Bodies.All)
            foreach (var isCalm in new[] { false, true })
                draw(book.Symbol(body.Look.id + (isCalm ? "_PS" : ""), END), body, isCalm);
    }

    static void draw(Symbol symbol, SongBody body, bool isCalm)
    {
        Sketch sketch = new(), solid = new(), rest = new();
        foreach (var part in body.Parts)
        {
            sketch.Fill(part, SHADOW).Add(new VectorShape(part)
            {
                Fill = Wash, Hatch = isCalm ? 0 : Hatching, Stroke = Cutline, StrokeWidth = LINE,
                DashOn = 14, DashOff = 8,
            });
            solid.Add(new VectorShape(part) { Fill = Body, Stroke = isCalm ? AppearArt.CALM_RIM : Rim, StrokeWidth = LINE });
            rest.Rest(part);
        }
        // Stops one frame before the strike, where the solid body takes over, so the two do not
        // show together.
        symbol.Put(sketch).Until(STRIKE - 1).Alpha(0).To(10, Ease.EaseOutQuad).Alpha(1).Hold(STRIKE - 1);
        // one sees who it will be
        symbol.Put(body.InMark(new Sketch())).Until(STRIKE - 1).Alpha(0).To(10, Ease.EaseOutQuad).Alpha(0.3f).Hold(STRIKE - 1);
        foreach (var live in body.Lives.Where(live => live.IsBehind)) put(symbol, live);
        // Decorate paints onto the very sketch it is given; calm players get the bare body, and
        // the paint follows as a piece of its own at 0.4.
        symbol.Put(isCalm ? solid : body.Decorate(solid)).During(STRIKE, OUTRO - 1);
        // a row of keys is stripes, too
        if (isCalm) symbol.Put(body.Decorate(new Sketch())).During(STRIKE, OUTRO - 1).Alpha(0.4f);
        foreach (var live in body.Lives.Where(live => !live.IsBehind)) put(symbol, live);
        symbol.Put(rest).During(OUTRO, END).Alpha(0.7f).To(END, Ease.EaseOutQuad).Alpha(0);
        // HitBox is placed by its middle, a Box by its corner: X -60 with a width of 100 gives
        // -10.
        foreach (var box in body.Solids)
            symbol.HitBox(box.Width, box.Height).At(box.X + box.Width / 2, box.Y + box.Height / 2).During(STRIKE, OUTRO - 1);
    }

    static void put(Symbol symbol, LivePart live)
    {
        // The count of parts keeps the names of several live parts apart.
        var moves = symbol.Document.Symbol($"{symbol.Id}_LIVE{symbol.Parts.Count}", live.Steps * 2);
        var piece = moves.Put(live.Picture);
        // A swing ends at the angle it began with, so it repeats without a jump: 5 degrees in 9
        // steps go from -5 to 5 at frame 9 and back at 18.
        if (live.Degrees == 360) piece.To(live.Steps * 2, Ease.Linear).Turn(360);
        else piece.Turn(-live.Degrees).To(live.Steps).Turn(live.Degrees).To(live.Steps * 2).Turn(-live.Degrees);
        symbol.Put(moves).At(live.X, live.Y).During(STRIKE, OUTRO - 1);
    }
}
