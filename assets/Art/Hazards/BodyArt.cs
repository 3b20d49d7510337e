using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Bodies stand there hatched until they strike. They never flash, so that everybody sees the same ones.</summary>
static class BodyArt
{
    /// <summary>A piece is this wide, and a body as high as the view.</summary>
    const float SCALE = 20 / LevelSheet.HEIGHT, LINE = 5;

    public static void Draw(Symbol symbol, SongBody body, int strike, int outro, int end)
    {
        Sketch sketch = new(), solid = new(), rest = new();
        foreach (var part in body.Parts)
        {
            sketch.Add(new VectorShape(part)
            {
                Fill = Wash, Hatch = Hatching, HatchWidth = LINE, HatchSpacing = LINE * 4, Stroke = Cutline, StrokeWidth = LINE, DashOn = 18, DashOff = 10,
            });
            solid.Add(new VectorShape(part) { Fill = Body, Stroke = Rim, StrokeWidth = LINE });
            rest.Rest(part);
        }
        symbol.Put(sketch).Until(strike - 1).Scale(SCALE).Alpha(0).To(10, Ease.EaseOutQuad).Alpha(1).Hold(strike - 1);
        symbol.Put(body.Decorate(solid)).During(strike, outro - 1).Scale(SCALE);
        symbol.Put(rest).During(outro, end).Scale(SCALE).Alpha(0.7f).To(end, Ease.EaseOutQuad).Alpha(0);
        foreach (var box in body.Solids)
            symbol.HitBox(box.Width * SCALE, box.Height * SCALE).At((box.X + box.Width / 2) * SCALE, (box.Y + box.Height / 2) * SCALE)
                .During(strike, outro - 1);
    }
}
