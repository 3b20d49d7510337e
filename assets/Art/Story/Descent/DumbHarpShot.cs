using static Qvx.Assets.DescentArt;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The next feast. The press plucks the harp tree, and there is no tone.</summary>
static class DumbHarpShot
{
    const float FLOOR = 600, PRESS_X = 640, DRUM_Y = 520, SIZE = 1, STRING_X = 890;
    static readonly Land land = Land.Paradise;

    public static Symbol Draw(Document book, string name, int frames)
    {
        var shot = book.Symbol(name, frames).Stop(frames);
        shot.Paint(land.Middle);
        shot.Disc(330, 360, 330, land.Far);
        shot.Disc(330, 360, 250, land.Top);
        shot.Put(new Sketch { Detail = 0.7f }.Fill(Curves.Limb(1240, 640, 1290, 260, 1180, -60, 150, 90), land.Layer1)
            .Fill(Cuts.Out("760 -80, 1260 -80, 1260 60, 960 46 ~-0.1, 760 -80 ~-0.1"), land.Layer2));
        shot.Floor(FLOOR, land.Top);
        shot.Flat(-60, FLOOR, Reel.WIDE, 10, land.Edge);
        for (var i = 0; i < 11; i++) shot.Put(FeastArt.Flag(book, i)).At(-10 + i * 74, 40 + (i - 5) * (i - 5) * -1.4f + 34).Scale(1.5f);

        int first = Slow(2), second = Slow(4);
        for (var i = 0; i < 5; i++)
        {
            // plucked, it swings without a sound, and hangs
            var limp = new VectorPath().MoveTo(0, -40).CubicTo(16, 120, -16, 300, 0, FLOOR + 6);
            var line = shot.Put(new Sketch().Line(limp, i % 2 == 0 ? Cream : land.Top, 9, false)).At(STRING_X + i * 72, 0).Scale(0.1f, 1);
            if (i > 0) continue;
            foreach (var (pluck, wide) in new[] { (first, 1.4f), (second, 2.6f) })
            {
                line.Hold(pluck);
                for (var swing = 0; swing < 8; swing++) line.To(pluck + 3 + swing * 5).Scale((swing % 2 == 0 ? 1 : -1) * wide * MathF.Pow(0.82f, swing), 1);
            }
            line.To(second + 60).Scale(1.8f, 1);
        }

        shot.Put(Trails.Drum(300, Trails.Look.Done)).At(PRESS_X, DRUM_Y);
        const float y = DRUM_Y + 10 - PressMoods.FOOT * SIZE;
        var look = $"1 proud {Slow(1)} crowned {first - 20} aims {first} rings! {first + 30} up {first + 50} puzzled~ {second - 20} aims {second} rings! "
            + $"{second + 30} puzzled~ {Slow(6)} startled~ {Slow(7)} puzzled {frames} puzzled";
        shot.Act(PressMoods.Press(book, true), 1, frames, look).At(PRESS_X, y).Scale(SIZE);
        shot.Put(FeastArt.Crown(book)).At(PRESS_X + 12, y - 88 * SIZE).Scale(0.76f).Hold(Slow(6)).To(Slow(6) + 8).Turn(-9).To(Slow(6) + 20).Turn(-5);
        shot.Act(FriendArt.Letter(book), 1, frames, $"1 emptyhappy {first} emptyhappy {first + 30} emptyoh~ {second} emptyoh {second + 24} emptypeek~ "
            + $"{Slow(6)} emptyoh {frames} emptykind").At(170, 520).Scale(1.3f);
        for (var player = 1; player <= 4; player++)
        {
            var x = 800 + player * 92f;
            shot.Hero(player, x, FLOOR + 86, 0.8f).Leaps(Slow(1) + player * 3, x, FLOOR + 86, 44, 18).Leaps(first + 40 + player * 5, x, FLOOR + 86, 14, 12)
                .Leaps(Slow(6) + player * 4, x, FLOOR + 86, 24, 14);
        }
        return shot;
    }
}
