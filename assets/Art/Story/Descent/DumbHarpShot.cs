/*
 * Draws a feast at which the press plucks a string twice and nothing sounds. Draw lays the land
 * and the flags first, then the strings, the drum, the press with its crown, the letter and the
 * players, so later ones stand in front. PLUCKS gives the beats on which drawStrings moves the
 * string, while the poses carry their times in their own texts. If the plucks move, those texts
 * must be matched by hand.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.CavernFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The next feast. The press plucks the harp tree, and there is no tone.</summary>
static class DumbHarpShot
{
    const float FLOOR = 600, PRESS_X = 640, DRUM_Y = 520, SIZE = 1, STRING_X = 890;
    static readonly Land land = Land.Paradise;

    public static Symbol Draw(Document book, string name, int frames)
    {
        var shot = book.Framed(name, frames);
        shot.Paint(land.Middle);
        shot.Disc(330, 360, 330, land.Far);
        shot.Disc(330, 360, 250, land.Top);
        shot.Put(new Sketch { Detail = 0.7f }.Fill(Curves.Limb(1240, 640, 1290, 260, 1180, -60, 150, 90), land.Layer1)
            .Fill(Cuts.Out("760 -80, 1260 -80, 1260 60, 960 46 ~-0.1, 760 -80 ~-0.1"), land.Layer2));
        shot.Floor(FLOOR, land.Top);
        shot.Flat(-60, FLOOR, Reel.WIDE, 10, land.Edge);
        // The flags hang in a bow: the middle one at y 74, the outermost at 39.
        for (var i = 0; i < 11; i++) shot.Put(FeastArt.Flag(book, i)).At(-10 + i * 74, 40 + (i - 5) * (i - 5) * -1.4f + 34).Scale(1.5f);

        var first = on(PLUCKS[0]);
        drawStrings(shot);

        shot.Put(Trails.Drum(300, Trails.Look.Done)).At(PRESS_X, DRUM_Y);
        // Taking off the height of the foot sets the press on the drum; a new SIZE keeps it there.
        const float y = DRUM_Y + 10 - LastGuest.FOOT * SIZE;
        shot.Acts(LastGuest.Build(book), "0 proud 1 crowned 1.5 aims 2 rings! 2.7 up 3.2 puzzled~ 3.5 aims 4 rings! 4.7 puzzled~ 6 startled~ 7 puzzled")
            .At(PRESS_X, y).Scale(SIZE);
        // The crown is a piece of its own and does not follow the poses. It tips at beat 6, when
        // the press is startled.
        shot.Put(FeastArt.Crown(book)).At(PRESS_X + 12, y - 88 * SIZE).Scale(0.76f).Hold(on(6)).To(on(6) + 8).Turn(-9).To(on(6) + 20).Turn(-5);
        shot.Acts(FriendArt.Letter(book), "0 emptyhappy 2 emptyhappy 2.7 emptyoh~ 4 emptyoh 4.6 emptypeek~ 6 emptyoh 7.9 emptykind").At(170, 520).Scale(1.3f);
        for (var player = 1; player <= 4; player++)
        {
            var x = 800 + player * 92f;
            // Each leap ends where it began, and the player number delays it, so they hop one
            // after the other.
            shot.Hero(player, x, FLOOR + 86, 0.8f).LeapsTo(on(1) + player * 3, x, FLOOR + 86, 44, 18).LeapsTo(first + 40 + player * 5, x, FLOOR + 86, 14, 12)
                .LeapsTo(on(6) + player * 4, x, FLOOR + 86, 24, 14);
        }
        return shot;
    }

    /// <summary>Plucked, the first one swings without a sound; after the second time it only hangs.</summary>
    static void drawStrings(Symbol shot)
    {
        for (var i = 1; i < 5; i++) shot.Flat(STRING_X + i * 72 - 4, -40, 8, FLOOR + 46, i % 2 == 0 ? Cream : land.Top);
        // The straight string ends on the frame of the first pluck and the bent one begins on the
        // next, so just one of them is seen.
        shot.Flat(STRING_X - 4, -40, 8, FLOOR + 46, Cream).Until(on(PLUCKS[0]));
        var swings = shot.Put(new Sketch().Line(new VectorPath().MoveTo(0, -40).CubicTo(40, 120, -40, 380, 0, FLOOR + 6), Cream, 8, false))
            .From(on(PLUCKS[0]) + 1).At(STRING_X, 0);
        foreach (var (pluck, wide) in new[] { (PLUCKS[0], 1f), (PLUCKS[1], 2f) })
            for (var swing = 0; swing < 8; swing++) swings.To(on(pluck) + 4 + swing * 6).Scale((swing % 2 == 0 ? 1 : -1) * wide * MathF.Pow(0.86f, swing), 1);
        // It comes to rest with its bend, half as wide again as drawn, and so hangs slack.
        swings.To(on(PLUCKS[1]) + 70).Scale(1.5f, 1);
    }
}
