/*
 * Builds a two-bar shot in which six cards, each drawn as a land, close into one sheet of three
 * columns and two rows. Draw places that sheet as a single symbol, so its shrinking, tilt and
 * drift carry the cards along, then adds the press and four heroes falling to the right of it.
 * drawSheet cuts the cards and moves them in coordinates of its own. The cards, the corner
 * triangles and the sound marks take their frames from SEAMS, which keeps them together.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>From up there it sees its old cuts. The lands are one sheet, and close: a seam every other beat.</summary>
static class SheetShot
{
    /// <summary>
    /// JOIN is how far a tip sticks out and also how deep a notch goes in, so the cuts fit only
    /// while the columns stand WIDE apart: the left card, at -330, has its tip at -330 + 330 + 70 =
    /// 70, where the middle card at 0 is notched.
    /// </summary>
    const float WIDE = 330, HIGH = 280, JOIN = 70;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("SHEET", 2);
        shot.Paint(0xFF0F5560);
        shot.Put(drawSheet(book)).At(330, 150).Scale(0.8f).Turn(-4).To(2 * BAR, Ease.EaseInOutSine).At(320, 140).Turn(-2);

        // they still fall, beside it
        shot.Press(1150, 330, 1.05f, "0 laughs 0.7 awe~ 2 awe 2.3 knows~ 3 awe 4.3 smiles~ 5 awe 6.3 beams~")
            .Turn(7).To(On(4)).By(-16, 26).Turn(3).To(2 * BAR).By(10, 10).Turn(8);
        for (var player = 1; player <= 4; player++)
        {
            // Grows by 30 at each key: player 2 goes 24, 54, 84, 114. The sideways offsets 8, -14
            // and 6 cancel out, so a hero ends 16 below its start.
            var turn = player * 12f;
            shot.Hero(player, 976 + player * 66, 470 + player % 2 * 90, 0.78f).Turn(turn).To(On(2) + player * 3).By(8, 14).Turn(turn + 30)
                .To(On(5)).By(-14, -10).Turn(turn + 60).To(2 * BAR).By(6, 12).Turn(turn + 90);
        }
        return shot;
    }

    /// <summary>They lie far apart; it pulls back once more, and then each comes home on its beat.</summary>
    static Symbol drawSheet(Document book)
    {
        // pieces of one card: what one has, the next one lacks
        VectorPath first = Outline.Polygon(0, 0, WIDE, 0, WIDE + JOIN, HIGH / 2, WIDE, HIGH, 0, HIGH),
            middle = Outline.Polygon(0, 0, WIDE, 0, WIDE + JOIN, HIGH / 2, WIDE, HIGH, 0, HIGH, JOIN, HIGH / 2),
            last = Outline.Polygon(0, 0, WIDE + JOIN, 0, WIDE + JOIN, HIGH, 0, HIGH, JOIN, HIGH / 2);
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
            sea = land("SEA", middle, 0xFF63B9DC, 0xFF2D7CA6, card => card.Put(VehicleArt.Shadow(0xFF2D6E9C, 1)).At(225, 170).Scale(0.62f)),
            paradise = land("PARADISE", last, Land.Paradise.Top, Land.Paradise.Edge, card =>
            {
                new Plane(card, Land.Paradise, 1.2f).Tree(190, 240, 180, 3);
                new Plane(card, Land.Paradise, 0).Drum(110, 200, 84, Trails.Look.Done);
            });

        var all = book.Scene("SHEET", 2);
        void lies(Symbol card, float x, float y, float awayX, float awayY, float turn, int seam)
        {
            var joins = On(SEAMS[seam]);
            // Backs off a little before it rushes in, and rebounds by a twentieth. The isle waits
            // at (-390, 364), draws back to (-397.2, 374.1), is home at (-330, 280) on the beat,
            // springs to (-333, 284.2) and rests 10 frames after.
            all.Put(card).At(x + awayX, y + awayY).Turn(turn).Hold(joins - 16).To(joins - 12).At(x + awayX * 1.12f, y + awayY * 1.12f)
                .To(joins, Ease.EaseInQuad).At(x, y).Turn(0).To(joins + 4, Ease.EaseOutQuad).At(x + awayX * 0.05f, y + awayY * 0.05f).To(joins + 10).At(x, y);
        }
        lies(works, 0, 0, 0, -16, 0, 0);
        lies(tower, -WIDE, 0, -76, 16, -4, 0);
        lies(mountain, WIDE, 0, 84, -26, 5, 1);
        lies(isle, -WIDE, HIGH, -60, 84, 3, 2);
        lies(sea, 0, HIGH, 6, 100, -2, 2);
        lies(paradise, WIDE, HIGH, 70, 80, -5, 2);
        (float X, float Y)[] corners = [(20, 132), (350, 132), (200, 272)];
        // Corner i goes with SEAMS[i], the index that lies is given too, so SEAMS needs an entry
        // for each corner. The triangle appears 10 frames early in order to land on the beat, when
        // the sound mark starts.
        for (var i = 0; i < corners.Length; i++)
        {
            var ((x, y), joins) = (corners[i], On(SEAMS[i]));
            all.Put(Triangles.Card(30, 6)).At(x, y).From(joins - 10).Lands(joins, 260);
            all.Put(Triangles.Sound(book)).During(joins, joins + 39).At(x, y);
        }
        return all;
    }
}
