using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The mountain is a drum full of water, and has the hiccups: everybody is in the air.</summary>
static class HiccupShot
{
    const float X = 640, RIM = 650;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("HICCUP", 2);
        shot.Paint(0xFF63B9DC);
        shot.Disc(X, 330, 420, 0xFF8FD0E8);
        shot.Disc(X, 330, 320, Cream);
        var drum = shot.Put(Trails.Drum(520, new Trails.Look(0xFF3E8FB5, Land.Volcano.Accent, Land.Volcano.Middle))).At(X, RIM);
        foreach (var hic in HICS)
        {
            var beat = On(hic);
            if (hic > 0) drum.Hold(beat - 12).To(beat).At(X, RIM + 26).Scale(1.06f, 0.84f);
            drum.To(beat + 5, Ease.EaseOutQuad).At(X, RIM - 34).Scale(0.94f, 1.2f).To(beat + 18, Ease.EaseOutBack).At(X, RIM).Scale(1);
            drawDrops(shot, beat);
        }

        flies(shot.Plays(VehicleArt.Boat(book), "0 scared 1 fling 3 fling 4 scared! 5 fling 7.9 catch"), 1080, 400, -22, 0.72f, 5);
        flies(shot.Plays(PinwheelArt.Pinwheel(book), "0 gust1 7.9 gust3"), 1120, 170, 16, 1.4f, 3);
        flies(shot.Plays(FriendArt.Letter(book), "0 emptywhee 0.8 emptyhappy~ 2 emptylaugh 2.6 emptylaughb 3.2 emptylaugh 4 emptywhee! 5 emptylaugh 5.6 "
            + "emptylaughb 6.4 emptyhappy"),
            240, 280, -18, 1.1f, 4);
        flies(shot.Press(0, 0, 1, "0 startled 0.8 cheers~ 2 laughs 2.5 laughsb 3 laughs 4 startled! 4.7 cheers~"
            + Sway(5.4f, 8, 0.5f, "laughs", "laughsb")), X, 290, 24, 1.5f, 0);
        (float X, float Y)[] places = [(420, 520), (410, 110), (880, 100), (880, 500)];
        for (var player = 1; player <= 4; player++) flies(shot.Hero(player, 0, 0), places[player - 1].X, places[player - 1].Y, player % 2 == 0 ? 200
            : -160, 0.95f, 2 + player);
        return shot;
    }

    /// <summary>Up, hanging there for a while, nearly down; and once more, higher.</summary>
    static void flies(Piece who, float x, float y, float turn, float size, int late)
    {
        int second = On(HICS[1]) + late / 2;
        var further = X + (x - X) * 1.12f;
        who.At(X + (x - X) * 0.3f, RIM - 60).Scale(size * 0.8f, size * 1.1f).Hold(late + 2)
            .To(late + 24, Ease.EaseOutQuad).At(x, y).Scale(size).Turn(turn * 0.4f)
            .To(On(2.4f) + late).At(x + 12, y + 30).Turn(turn * 0.7f)
            .To(second, Ease.EaseInSine).At(x, y + 130).Turn(turn)
            .To(second + 18, Ease.EaseOutQuad).At(further, y - 60).Turn(turn * 1.5f)
            .To(On(7)).At(further, y - 10).Turn(turn * 2.4f)
            .To(2 * BAR, Ease.EaseInQuad).At(x, y + 160).Turn(turn * 2.8f);
    }

    static void drawDrops(Symbol shot, int hic)
    {
        var drop = shot.Document.Once("REEL_DROP", water => water.Put(new Sketch(Cuts.Drop(44, 2, 13), 0xFFBFE8F4)));
        for (var i = 0; i < 12; i++)
        {
            float side = i - 5.5f, high = 430 + i * 67 % 190;
            shot.Put(drop).During(hic, hic + 84).At(X + side * 30, RIM - 20).Turn(180)
                .To(hic + 30, Ease.EaseOutQuad).At(X + side * 96, RIM - high).Turn(180 + side * 8)
                .To(hic + 84, Ease.EaseInQuad).At(X + side * 118, RIM + 120).Turn(360);
        }
    }
}
