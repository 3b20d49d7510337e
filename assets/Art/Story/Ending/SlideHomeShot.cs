using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The tower's stairs, which took three songs to climb, lie down. Whoever stands on them sits, and slides.</summary>
static class SlideHomeShot
{
    const float SLOPE = 20, TOP_X = 1240, TOP_Y = 150;
    static readonly float FALL = MathF.Tan(SLOPE * MathF.PI / 180);
    static readonly Land land = Land.Tower;

    static float yAt(float x) => TOP_Y + (TOP_X - x) * FALL;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("SLIDE", 2);
        shot.Paint(land.Layer2);
        shot.Disc(300, 190, 190, land.Middle);
        shot.Disc(300, 190, 150, land.Accent);
        new Plane(shot, land, 1.6f).Stars(440, 30, 560, 220, 12, 3);
        shot.Disc(520, 900, 420, land.Tone(1.4f));
        // the tower, its door and a corner that hangs in it
        shot.Flat(1030, -60, 420, 900, land.Ground);
        foreach (var (x, y) in new[] { (1110f, 420f), (1210, 520) }) shot.Put(new Sketch(Outline.Card(44, 84, 20, 20, 0, 0), land.Layer1)).At(x, y);
        shot.Put(new Sketch(Outline.Card(150, 190, 70, 70, 0, 0), land.Middle)).At(1250, TOP_Y - 78);

        // a step after the other lies down
        const int steps = 17;
        var step = book.Once("REEL_STEP", slab => slab.Put(new Sketch().Card(Outline.Box(104, 15), Cream, land.Far, 9)));
        for (var i = 0; i < steps; i++)
        {
            var x = 1290 - i * 90f;
            var falls = On(1) + i;
            shot.Put(step).At(x, yAt(x) + 8).Hold(falls - 3).To(falls, Ease.EaseInQuad).At(x, yAt(x) + 14).Turn(-SLOPE - 6).To(falls + 4, Ease.EaseOutQuad)
                .Turn(-SLOPE + 3)
                .To(falls + 9).Turn(-SLOPE);
        }
        shot.Put(Triangles.Card(40, 8)).At(1140, 610).Hold(On(4)).To(On(4) + 4).Turn(9).To(On(4) + 12).Turn(-6).To(On(4) + 22).Turn(0);
        shot.Put(Triangles.Sound(book)).During(On(4), On(4) + 39).At(1140, 610).Scale(1.1f);

        slides(shot.Act(FriendArt.Letter(book), 1, 2 * BAR, $"1 emptyhappy {On(1)} emptyhappy {On(1.3f)} emptyscared~ {On(2.6f)} emptywhee~ "
            + Acting.Round(On(3), On(7), 16, "emptywhee", "emptyhappy") + $"{2 * BAR} emptywhee")
            .Scale(0.86f), 1190, 160 * 0.86f, 3.5f, 0);
        slides(shot.Act(PressMoods.Press(book, true), 1, 2 * BAR, $"1 hopa {On(0.5f)} hopb {On(1)} hopa {On(1.3f)} startled~ {On(2.4f)} whee~ "
            + Acting.Round(On(3), On(7), 14, "whee", "wheeb") + $"{2 * BAR} whee")
            .Scale(0.84f), 930, 100 * 0.84f, 2.6f, 0);
        for (var player = 1; player <= 4; player++) slides(shot.Hero(player, 0, 0, 0.72f), 360 + player * 92, 53 * 0.72f, 1.6f + player * 0.14f, player * 0.1f);
        return shot;
    }

    /// <summary>Stands until its step gives way, hangs in the air, sits, and goes faster and faster.</summary>
    static void slides(Piece who, float x, float foot, float leaves, float late)
    {
        var (sin, cos) = MathF.SinCos(SLOPE * MathF.PI / 180);
        float y = yAt(x);
        int falls = On(1) + (int)((1290 - x) / 90), sits = falls + 16, goes = On(leaves) + 14;
        who.At(x, y - foot).Hold(falls).To(falls + 7, Ease.EaseOutQuad).At(x, y - foot - 46).Turn(8)
            .To(sits, Ease.EaseInQuad).At(x - sin * foot, y - cos * foot).Turn(-SLOPE)
            .Hold(Math.Max(sits + 1, goes - 10)).To(goes + 20, Ease.EaseInQuad).At(x - 110 - sin * foot, yAt(x - 110) - cos * foot)
            .To(On(7.6f + late), Ease.EaseInSine).At(-240 - sin * foot, yAt(-240) - cos * foot);
    }
}
