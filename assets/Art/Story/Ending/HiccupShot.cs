/*
 * Shows the same eruption twice: from afar in the first bar, then close up from the second hiccup
 * on. Draw puts the near view in first and lays the far scene over it until a tick before HICS[1],
 * so the cut needs no other switch. Both views share the drum's look and drawDrops, but move the
 * guests by helpers of their own: thrown for the far view, flies for the near one.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The mountain is a drum full of water, and has the hiccups: first seen from outside, then by those who are in the air.</summary>
static class HiccupShot
{
    /// <summary>
    /// RIM is the drum's height in the near view. From afar its top is at SEA - HIGH = 290.
    /// </summary>
    const float X = 640, RIM = 650, SEA = 590, HIGH = 300;
    const uint SKY = 0xFF63B9DC;
    static readonly Trails.Look look = new(0xFF3E8FB5, Land.Volcano.Accent, Land.Volcano.Middle);

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("HICCUP", 2);
        shot.Paint(SKY);
        shot.Disc(X, 330, 420, 0xFF8FD0E8);
        shot.Disc(X, 330, 320, Cream);
        drawNear(shot);
        // Put in last to hide the near view, and gone one tick before the near drum starts.
        shot.Put(drawFar(book)).Until(On(HICS[1]) - 1);
        return shot;
    }

    static Symbol drawFar(Document book)
    {
        var far = book.Scene("HICCUP", 1);
        far.Paint(RowingShot.SKY);
        far.Disc(X, 250, 250, 0xFFBFE8F4);
        var mountain = book.Once("REEL_MOUNTAIN", hill =>
        {
            // Built upwards from its foot at 0, so that scaling it squashes the top and leaves the
            // foot at the sea.
            new Plane(hill, Land.Volcano, 1).Tier(0, -HIGH, 300, 860, HIGH, 3);
            hill.Put(Trails.Drum(304, look)).At(0, -HIGH);
        });
        // up with all of them; then it holds its breath, which never helps
        far.Put(mountain).At(X, SEA).Scale(0.86f, 1.22f).To(10, Ease.EaseOutQuad).Scale(1.06f, 0.9f).To(22).Scale(1)
            .Hold(On(2.4f)).To(BAR, Ease.EaseInQuad).Scale(1.12f, 0.84f);
        drawDrops(far, 1, SEA - HIGH, 0.6f);
        // Here x is the distance from the mountain's middle, while y is a height in the picture.
        // The letter, with x -300, starts at 580, reaches 340, drifts to 328 and is back at 430
        // when the bar ends. A different late for each kind of guest keeps them from moving as one
        // block.
        void thrown(Piece who, float x, float y, float turn, float size, int late) =>
            who.At(X + x * 0.2f, SEA - HIGH - 40).Scale(size * 0.7f, size * 1.1f).Hold(1 + late)
                .To(24 + late, Ease.EaseOutQuad).At(X + x, y).Scale(size).Turn(turn)
                .To(On(2.4f) + late).At(X + x * 1.04f, y + 20).Turn(turn * 1.6f).To(BAR, Ease.EaseInQuad).At(X + x * 0.7f, y + 130).Turn(turn * 2);
        thrown(far.Plays(FriendArt.Letter(book), "0 emptycheer 2 emptyhappy"), -300, 170, -20, 0.5f, 2);
        thrown(far.Plays(VehicleArt.Boat(book), "0 scared 1 fling"), 330, 200, 18, 0.5f, 3);
        thrown(far.Plays(PinwheelArt.Pinwheel(book), "0 gust1 4 gust3"), 210, 80, 16, 0.8f, 1);
        thrown(far.Press(0, 0, 1, "0 startled 0.8 cheers~ 2 cheersb 3 cheers"), 0, 130, 14, 0.62f, 0);
        (float X, float Y)[] places = [(-180, 250), (-150, 70), (130, 250), (420, 90)];
        for (var player = 1; player <= 4; player++)
            thrown(far.Hero(player, 0, 0), places[player - 1].X, places[player - 1].Y, player % 2 == 0 ? 160 : -160, 0.5f, player);
        // Comes after the mountain so that the water covers its foot.
        far.Water(SEA + 10, 26, RowingShot.SEA);
        return far;
    }

    static void drawNear(Symbol shot)
    {
        // The flights start at HICS[1], but the pose strings below start at a literal 4; the two
        // have to agree.
        var (book, beat) = (shot.Document, On(HICS[1]));
        // Starts flat and 26 too low, shoots 34 above the rim within 5 ticks, and settles after
        // 18.
        shot.Put(Trails.Drum(520, look)).From(beat).At(X, RIM + 26).Scale(1.06f, 0.84f).To(beat + 5, Ease.EaseOutQuad).At(X, RIM - 34).Scale(0.94f, 1.2f)
            .To(beat + 18, Ease.EaseOutBack).At(X, RIM).Scale(1);
        drawDrops(shot, beat, RIM, 1);
        flies(shot.Plays(VehicleArt.Boat(book), "4 scared 5 fling 7.9 catch", 4), 1090, 400, -22, 0.72f, 5);
        flies(shot.Plays(PinwheelArt.Pinwheel(book), "4 gust1 7.9 gust3", 4), 1130, 160, 16, 1.4f, 3);
        flies(shot.Plays(FriendArt.Letter(book), "4 emptycheer 5 emptylaugh 5.6 emptylaughb 6.4 emptyhappy", 4), 230, 280, -18, 1.1f, 4);
        flies(shot.Press(0, 0, 1, "4 startled 4.7 cheers~" + Sway(5.4f, 8, 0.5f, "laughs", "laughsb"), from: 4), X, 290, 24, 1.5f, 0);
        (float X, float Y)[] places = [(420, 540), (410, 100), (890, 90), (890, 510)];
        for (var player = 1; player <= 4; player++)
            flies(shot.Hero(player, 0, 0).From(beat), places[player - 1].X, places[player - 1].Y, player % 2 == 0 ? 200 : -160, 0.95f, 2 + player);
    }

    /// <summary>Up, hanging there for a while, nearly down.</summary>
    static void flies(Piece who, float x, float y, float turn, float size, int late)
    {
        // Unlike in thrown, x is a place in the picture. The boat, with x 1090, starts at 640 +
        // 0.6 * 450 = 910. It rises to 20 above y, sinks only 40 until beat 7, which is the
        // hanging, and then drops. late / 2 is a whole division, so 5 delays the start by 2 ticks
        // but the top by 5.
        var hic = On(HICS[1]);
        who.At(X + (x - X) * 0.6f, RIM - 60).Scale(size * 0.8f, size * 1.1f).Hold(hic + 1 + late / 2)
            .To(hic + 20 + late, Ease.EaseOutQuad).At(x, y - 20).Scale(size).Turn(turn * 0.4f)
            .To(On(7)).At(x, y + 20).Turn(turn * 1.2f)
            .To(2 * BAR, Ease.EaseInQuad).At(x, y + 170).Turn(turn * 1.6f);
    }

    static void drawDrops(Symbol shot, int hic, float rim, float size)
    {
        // Both views use this one drop, kept under its name in the document.
        var drop = shot.Document.Once("REEL_DROP", water => water.Put(new Sketch(Cuts.Drop(44, 2, 13), 0xFFBFE8F4)));
        for (var i = 0; i < 12; i++)
        {
            // The twelve fan out evenly from -5.5 to 5.5, with none in the middle. The remainder
            // scatters their heights without chance: 430, 497, 564, then 441, and never 620 or
            // more. The picture is thus the same at each build.
            float side = i - 5.5f, high = 430 + i * 67 % 190;
            shot.Put(drop).During(hic, hic + 84).At(X + side * 30 * size, rim - 20).Scale(size).Turn(180)
                .To(hic + 30, Ease.EaseOutQuad).At(X + side * 96 * size, rim - high * size).Turn(180 + side * 8)
                .To(hic + 84, Ease.EaseInQuad).At(X + side * 118 * size, rim + 120).Turn(360);
        }
    }
}
