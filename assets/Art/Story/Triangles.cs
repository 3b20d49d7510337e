using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The triangles that ring, and the plate that tells a level's name: they belong to every map.</summary>
static class Triangles
{
    const int RING = 40;

    public static Sketch Card(float radius, float edge) => new Sketch().Card(Outline.Regular(3, radius).Soft(radius * 0.2f), Gold, GoldEdge, edge)
        .Cut(Outline.Regular(3, radius * 0.4f).Soft(radius * 0.06f));

    public static Symbol Small(Document book) => book.Once("TRIANGLE_SMALL", small => small.Put(Card(30, 6)));

    /// <summary>Two arcs of sound on each side.</summary>
    public static Symbol Sound(Document book) => book.Once("TRIANGLE_SOUND", sound =>
    {
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
            {
                float x = side * (46 + i * 22), tall = 24 + i * 12;
                var arc = new VectorPath().MoveTo(x, -tall).QuadTo(x + side * tall * 0.5f, 0, x, tall);
                sound.Put(new Sketch().Line(arc, Cream, 5, false))
                    .Alpha(0).Hold(2 + i * 6).Alpha(1).Scale(0.8f).To(16 + i * 6, Ease.EaseOutQuad).Scale(1.1f).To(RING).Alpha(0);
            }
    }, RING);

    public static void Draw(Document book)
    {
        book.Symbol(FX_TRIANGLE_UNLOCK).Put(Small(book));
        drawPlate(book);
    }

    /// <summary>It unfolds from its middle. Its sixth panel is that of bosses; the last one points up, to a boss above.</summary>
    static void drawPlate(Document book)
    {
        const float width = ViewMapLevelDetails.WIDTH, height = ViewMapLevelDetails.HEIGHT;
        const int boss = 5;
        Land[] lands = [Land.Isle, Land.Paradise, Land.Volcano, Land.Volcano, Land.Industry, Land.Tower, Land.Isle];
        var panel = book.Symbol("MAP_PLATE", lands.Length);
        for (var i = 0; i < lands.Length; i++)
        {
            var isBoss = i >= boss;
            var tip = i > boss ? Outline.Polygon(-14, -height / 2 + 1, 14, -height / 2 + 1, 0, -height / 2 - 20)
                : Outline.Polygon(-14, height / 2 + 7, 14, height / 2 + 7, 0, height / 2 + 24);
            var edge = isBoss ? Body : lands[i].Tone(1.5f);
            panel.Put(new Sketch().Card(Outline.Card(width, height, 0, 26, 0, 0), isBoss ? Ink : Cream, edge, 8)).During(i + 1, i + 1);
            // at the edge of a map the plate stands aside, and its tip stays with the drum
            panel.Put(new Sketch(tip, i > boss ? Ink : edge), "tipMc").During(i + 1, i + 1);
        }
        Symbol words(string name, float size, uint colour) =>
            book.Once("MAP_PLATE_" + name, text => text.Text("txt", size, width - 40, colour, "c", "", "bold"), 1);
        panel.Put(words("NAME", 31, Tinted), "nameMc").At(0, -14).Colour(Ink).Hold(boss + 1).Colour(Cream);
        panel.Put(words("ARTIST", 22, Tinted), "artistMc").At(0, 22).Colour(0xFF4E6A72).Hold(boss + 1).Colour(Rim);
        panel.Put(book.Place(), "debugPanelMc");
        var details = book.Symbol(FX_MAPLEVELDETAILS_ANIM, 25);
        details.Put(panel, "panel")
            .Scale(0.6f, 0).At(0, 40)
            .To(12, Ease.EaseOutQuad).Scale(1.06f).At(0, -6)
            .To(18).Scale(1).At(0, 0);
        // how to get in, for whoever has never done it
        var key = book.Symbol("MAP_PLATE_KEY");
        key.Put(new Sketch().Card(Outline.Card(ViewMapLevelDetails.KEY_WIDTH, 84, 0, 24, 0, 0), Land.Isle.Tone(3), Land.Isle.Tone(5), 8));
        key.Put(book.Glyph(Press.Accept), "buttonMc");
        details.Put(key, "keyMc").At(ViewMapLevelDetails.KEY_X, 0).Scale(0).Hold(12).To(20, Ease.EaseOutQuad).Scale(1.1f).To(25).Scale(1);
    }
}
