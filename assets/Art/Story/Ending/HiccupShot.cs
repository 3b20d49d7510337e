using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The mountain is a drum full of water, and has the hiccups: everybody is in the air.</summary>
static class HiccupShot
{
    const uint LIGHT = 0xFF63B9DC, DROP = 0xFFBFE8F4;
    const float RIM = 650;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("HICCUP", 2);
        shot.Paint(LIGHT);
        shot.Disc(640, 330, 420, 0xFF8FD0E8);
        shot.Disc(640, 330, 320, Cream);
        int first = On(0), second = On(4);

        var drum = shot.Put(book.Once("REEL_CRATER", crater => new Plane(crater, Land.Volcano, 1.4f)
            .Drum(0, 0, 520, new Trails.Look(0xFF3E8FB5, Land.Volcano.Accent, Land.Volcano.Middle)))).At(640, RIM);
        foreach (var hic in new[] { first, second })
            drum.Hold(Math.Max(1, hic - 12)).To(Math.Max(2, hic)).At(640, RIM + 26).Scale(1.06f, 0.84f).To(hic + 5, Ease.EaseOutQuad).At(640, RIM - 34)
                .Scale(0.94f, 1.2f).To(hic + 18, Ease.EaseOutBack).At(640, RIM).Scale(1);
        drops(shot, first);
        drops(shot, second);

        void flies(Piece who, float x, float y, float turn, float size, int late)
        {
            who.At(640 + (x - 640) * 0.3f, RIM - 60).Scale(size * 0.8f, size * 1.1f).Hold(first + late + 1)
                .To(first + late + 22, Ease.EaseOutQuad).At(x, y).Scale(size).Turn(turn * 0.4f)
                .To(On(2.4f) + late, Ease.EaseInOutSine).At(x + 12, y + 30).Turn(turn * 0.7f)
                .To(second + late / 2, Ease.EaseInSine).At(x, y + 130).Turn(turn)
                // and once more, higher
                .To(second + late / 2 + 18, Ease.EaseOutQuad).At(x * 1.12f - 77, y - 60).Turn(turn * 1.5f)
                .To(On(7), Ease.EaseInOutSine).At(x * 1.12f - 77, y - 10).Turn(turn * 2.4f).To(2 * BAR, Ease.EaseInQuad).At(x, y + 160).Turn(turn * 2.8f);
        }
        flies(shot.Act(VehicleArt.Boat(book), 1, 2 * BAR, $"1 scared {On(1)} fling {On(3)} fling {second} scared! {On(5)} fling {2 * BAR} catch"), 1080,
            400, -22, 0.72f, 5);
        flies(shot.Act(PinwheelArt.Pinwheel(book), 1, 2 * BAR, $"1 gust1 {2 * BAR} gust3"), 1120, 170, 16, 1.4f, 3);
        flies(shot.Act(FriendArt.Letter(book), 1, 2 * BAR, $"1 emptywhee {On(1)} emptyhappy {second} emptywhee! {On(5)} emptyhappy {2 * BAR} emptywhee"),
            240, 280, -18, 1.1f, 4);
        flies(shot.Act(PressMoods.Press(book, true), 1, 2 * BAR, $"1 startled {On(0.8f)} cheers~ {On(2)} laughs {On(2.5f)} laughsb {On(3)} laughs {second} "
            + $"startled! {On(4.7f)} cheers~ " + Acting.Round(On(5.4f), On(7.6f), 14, "laughs", "laughsb") + $"{2 * BAR} laughs"), 640, 290, 24, 1.5f, 0);
        (float X, float Y)[] places = [(420, 520), (410, 110), (880, 100), (880, 500)];
        for (var player = 1; player <= 4; player++) flies(shot.Hero(player, 0, 0), places[player - 1].X, places[player - 1].Y, player % 2 == 0 ? 200
            : -160, 0.95f, 2 + player);
        return shot;
    }

    static void drops(Symbol shot, int hic)
    {
        var drop = new Sketch(Cuts.Drop(44, 2, 13), DROP);
        for (var i = 0; i < 12; i++)
        {
            float side = i - 5.5f, high = 430 + i * 67 % 190;
            shot.Put(drop).During(hic, hic + 84).At(640 + side * 30, RIM - 20).Turn(180).To(hic + 30, Ease.EaseOutQuad).At(640 + side * 96, RIM - high)
                .Turn(180 + side * 8)
                .To(hic + 84, Ease.EaseInQuad).At(640 + side * 118, RIM + 120).Turn(360);
        }
    }
}
