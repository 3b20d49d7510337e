using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>From up there it sees its old cuts. The lands are one sheet, and close: a seam every other beat.</summary>
static class SheetShot
{
    const int SEAMS = 3;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("SHEET", 2);
        shot.Paint(0xFF0F5560);
        // pieces of one card: what one has, the next one lacks
        const float join = 70;
        VectorPath first = Outline.Polygon(0, 0, 330, 0, 330 + join, 140, 330, 280, 0, 280), middle = Outline.Polygon(0, 0, 330, 0, 330 + join, 140, 330,
            280, 0, 280, join, 140),
            last = Outline.Polygon(0, 0, 400, 0, 400, 280, 0, 280, join, 140);
        Symbol land(string name, VectorPath cut, uint face, uint edge, Action<Symbol> stands) => book.Once("REEL_LAND_" + name, card =>
        {
            card.Put(new Sketch().Card(cut, face, edge, 16));
            stands(card);
        });
        Symbol tower = land("TOWER", first, 0xFFE3E6FA, Land.Tower.Far, card => new Plane(card, Land.Tower, 3).Tower(170, 230, 190)),
            works = land("WORKS", middle, Land.Industry.Top, Land.Industry.Edge, card => new Plane(card, Land.Industry, 2).Gear(225, 140, 92)),
            mountain = land("MOUNTAIN", last, Land.Volcano.Top, Land.Volcano.Edge, card => new Plane(card, Land.Volcano, 2).Tier(230, 90, 110, 260, 130, 3)),
            isle = land("ISLE", first, Land.Isle.Top, Land.Isle.Edge, card =>
            {
                new Plane(card, Land.Isle, 2.6f).Palm(130, 240, 170);
                new Plane(card, Land.Isle, 2.6f).Palm(240, 250, 120, 1);
            }),
            sea = land("SEA", middle, 0xFF63B9DC, 0xFF2D7CA6, card => card.Put(VehicleArt.Shadow(0xFF2D6E9C)).At(225, 170).Scale(0.62f)),
            paradise = land("PARADISE", last, Land.Paradise.Top, Land.Paradise.Edge, card =>
            {
                new Plane(card, Land.Paradise, 1.2f).Tree(190, 240, 180, 3);
                new Plane(card, Land.Paradise, 0).Drum(110, 200, 84, Trails.Look.Done);
            });

        int[] closes = [On(2), On(4), On(6)];
        var all = book.Symbol("REEL_SHEET", 2 * BAR);
        // far apart at first; the first two close, then the third comes, then the lower row
        void lies(Symbol card, float x, float y, float awayX, float awayY, float turn, int joins) => all.Put(card).At(x + awayX, y + awayY).Turn(turn)
            .Hold(joins - 16).To(joins - 12).At(x + awayX * 1.12f, y + awayY * 1.12f).To(joins, Ease.EaseInQuad).At(x, y).Turn(0)
            .To(joins + 4, Ease.EaseOutQuad).At(x + awayX * 0.05f, y + awayY * 0.05f).To(joins + 10).At(x, y);
        lies(works, 0, 0, 0, -16, 0, closes[0]);
        lies(tower, -330, 0, -76, 16, -4, closes[0]);
        lies(mountain, 330, 0, 84, -26, 5, closes[1]);
        lies(isle, -330, 280, -60, 84, 3, closes[2]);
        lies(sea, 0, 280, 6, 100, -2, closes[2]);
        lies(paradise, 330, 280, 70, 80, -5, closes[2]);
        (float X, float Y)[] corners = [(20, 140), (350, 140), (200, 280)];
        for (var i = 0; i < SEAMS; i++)
        {
            var (x, y) = corners[i];
            all.Put(Triangles.Card(30, 6)).At(x, y - 8).From(closes[i] - 10).Lands(closes[i], 260);
            all.Put(Triangles.Sound(book)).During(closes[i], closes[i] + 39).At(x, y - 8);
        }
        shot.Put(all).At(390, 150).Scale(0.98f).Turn(-4).To(2 * BAR, Ease.EaseInOutSine).At(380, 140).Turn(-2);

        // they still fall
        shot.Press(1080, 250, 1.25f, 1, 2 * BAR, $"1 laughs {On(0.7f)} awe~ {closes[0]} awe {closes[0] + 10} startled~ {On(3)} awe {closes[1] + 8} "
            + $"touched~ {On(5)} awe {closes[2] + 8} beams~ {2 * BAR} beams", true)
            .Turn(7).To(On(4)).By(-16, 26).Turn(3).To(2 * BAR).By(10, 10).Turn(8);
        for (var player = 1; player <= 4; player++)
        {
            var (x, y) = (846 - player % 2 * 46f, 30 + player * 62f);
            shot.Hero(player, x, y + 30, 0.78f).Turn(player * 12).To(On(2) + player * 3).By(8, 14).Turn(player * 12 + 30).To(On(5)).By(-14, -10)
                .Turn(player * 12 + 60).To(2 * BAR).By(6, 12).Turn(player * 12 + 90);
        }
        return shot;
    }
}
