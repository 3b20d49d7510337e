using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The feast is behind a wall with a hole for each guest. Everybody slips through; one is left, and no hole.</summary>
static class GateShot
{
    public const uint WALL = 0xFF143F4A, SKY = 0xFF0F3450, LIGHT = 0xFFFFD98F, GROUND = 0xFF08222C;
    public const float FLOOR = 600, WALL_END = 770;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("GATE", 2);
        Lay(shot);
        drawGarland(shot);
        (Sketch Hole, float X, float Y, float Size)[] holes = Holes();
        foreach (var (hole, x, y, size) in holes) shot.Put(hole).At(x, y).Scale(size);

        // in front of the wall stand all; a beat, and one is through
        Piece who(Piece piece, float beat, float fromX, float foot, float size, float x, float y, float holeSize)
        {
            var leaves = On(beat);
            float side = piece.Keys[^1].ScaleX < 0 ? -1 : 1, startY = FLOOR + 26 - foot * size;
            return piece.Until(leaves + 26).At(fromX, startY).Scale(side * size, size).Hold(Math.Max(2, leaves - 8)).To(leaves, Ease.EaseOutQuad)
                .At(fromX, startY + foot * size * 0.2f).Scale(side * size * 1.14f, size * 0.8f)
                .To(leaves + 11, Ease.EaseOutQuad).At((fromX + x) / 2, MathF.Min(startY, y) - 60).Scale(side * size * 0.94f, size * 1.08f)
                .To(leaves + 20, Ease.EaseInQuad).At(x, y).Scale(side * holeSize, holeSize).To(leaves + 26, Ease.EaseInQuad)
                    .Scale(side * holeSize * 0.86f, holeSize * 0.86f).Alpha(0);
        }
        who(shot.Act(FriendArt.Letter(book), 1, On(3.5f) + 26, $"1 emptyhappy {On(2)} emptykind {On(3)} waveup {On(3.5f)} emptyhappy"), 3.5f, 640, 160,
            0.9f, holes[6].X, holes[6].Y, 0.9f);
        who(shot.Act(VehicleArt.Boat(book), 1, On(3) + 26, $"1 happy {On(1.5f)} breath {On(3)} happy"), 3, 470, 100, 0.62f, holes[4].X, holes[4].Y, 0.62f);
        who(shot.Act(PinwheelArt.Pinwheel(book), 1, On(2.5f) + 26, $"1 happy {On(2.5f) + 20} round"), 2.5f, 350, 75, 1.4f, holes[5].X, holes[5].Y, 1.4f);
        for (var player = 1; player <= 4; player++) who(shot.Hero(player, 0, 0), player * 0.5f, 60 + player * 66, 53, 0.8f, holes[player - 1].X,
            holes[player - 1].Y, 0.8f);

        var press = shot.Press(980, FLOOR + 26, 0.95f, 1, 2 * BAR, $"1 beams {On(1)} smiles {On(3.5f)} beams {On(4)} hopes {On(4.7f)} searches~ {On(5.3f)} "
            + $"searchesr {On(5.8f)} searches {On(6.3f)} searchesr {On(7)} sinks~ {2 * BAR} sinks", true);
        press.Hold(On(4.2f)).HopsTo(On(4.2f), On(5), 860, FLOOR + 26 - 95, 12, 30);
        return shot;
    }

    public static void Lay(Symbol shot)
    {
        shot.Paint(SKY);
        shot.Flat(-60, -60, WALL_END + 60, 800, WALL);
        shot.Flat(WALL_END, -60, 12, 800, 0xFF0B2A34);
        shot.Floor(FLOOR, GROUND);
    }

    /// <summary>The four, the boat, the pinwheel and the letter.</summary>
    public static (Sketch Hole, float X, float Y, float Size)[] Holes()
    {
        var wheel = new Sketch(Outline.Circle(32), LIGHT);
        for (var i = 0; i < 4; i++) wheel.Fill(Cuts.Out("0 0, -6 -70 ~0.08, 54 -45 ~0.14, 0 0 ~0.04").At(0, 0, i * 90), LIGHT);
        var letter = new Sketch(Curves.Join(Outline.Box(250, 226).Pillow(30, 0.012f),
            Cuts.Out("-108 -100, -24 -222 ~0.05, -9 -238 9 -238 24 -222, 108 -100 ~0.05"), Outline.Bar(-102, 100, 88, 48).Soft(14),
            Outline.Bar(14, 100, 88, 48).Soft(14)), LIGHT);
        var all = new (Sketch, float, float, float)[7];
        for (var player = 1; player <= 4; player++) all[player - 1] = (new Sketch(Outline.Player(player, 54), LIGHT), 12 + player * 98, 500, 0.8f);
        (all[4], all[5], all[6]) = ((VehicleArt.Shadow(LIGHT), 150, 320, 0.62f), (wheel, 390, 290, 1.4f), (letter, 620, 420, 0.9f));
        return all;
    }

    static void drawGarland(Symbol shot)
    {
        for (var i = 0; i < 13; i++)
        {
            var t = i / 12f;
            shot.Put(FeastArt.Flag(shot.Document, i)).At(-20 + 790 * t, 60 + 200 * t * (1 - t)).Scale(1.5f).Turn((0.5f - t) * -20);
        }
    }
}
