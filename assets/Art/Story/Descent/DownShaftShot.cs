/*
 * Draws a view up a shaft, with the letter leaning in from above and three birds that come down
 * and grow as they near. Draw first lets Shaft paint the rock, the roots and the sky, then adds
 * the letter, the birds and two pairs of eyes over it. Shaft is public and takes the colour of the
 * sky, so it can also serve as a ground elsewhere. Times are given in beats, and on turns them
 * into frames.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.CavernFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>From the bottom: far up is the day, and the letter sends down three birds. Who looks up from here?</summary>
static class DownShaftShot
{
    public const float X = 640, Y = 320;
    static readonly Land land = Land.Cavern;

    public static Symbol Draw(Document book, string name, int frames)
    {
        var shot = book.Framed(name, frames);
        Shaft(shot, 0xFFD8F7EA);
        // it leans over the rim, head down
        var letter = shot.Acts(FriendArt.Letter(book), "0 emptykind 1 waveup 2 wavelow 3 waveup 4 emptyhappy 5.6 emptyoh~ 7 emptyscared").Scale(0.5f)
            .At(X, Y - 260).Turn(180)
            .To(on(0.8f), Ease.EaseOutBack).At(X, Y - 120).Hold(on(5));
        letter.To(on(6)).At(X + 6, Y - 104).Turn(186).To(frames).At(X, Y - 112).Turn(178);

        var flaps = book.Symbol("REEL_FLAPS", 16);
        FriendArt.Bird(book).Play(flaps, "1 up 9 down 17 up");
        (float ToX, float ToY, float Turn)[] ways = [(-160, 560, -30), (1460, 620, 20), (560, 1060, 8)];
        for (var i = 0; i < ways.Length; i++)
        {
            var (toX, toY, turn) = ways[i];
            var from = on(BIRDS[i]);
            // Birds bound for the left of the shaft get a negative width, which mirrors them. The
            // third, at 560, counts as left of 640.
            var side = toX < X ? -1 : 1;
            // The size goes from 0.12 over 0.5 to 3.4 in 150 frames, which makes it come from far
            // up to close by.
            shot.Put(flaps).During(from, from + 150).At(X + side * 14, Y - 30).Scale(side * 0.12f, 0.12f).To(from + 60, Ease.EaseInOutSine)
                .At(X + side * 70, Y + 60).Scale(side * 0.5f, 0.5f)
                .To(from + 150, Ease.EaseInQuad).At(toX, toY).Scale(side * 3.4f, 3.4f).Turn(turn);
        }
        // somebody blinks
        foreach (var (x, y) in new[] { (120f, 600f), (1130, 640) })
            foreach (var side in new[] { -1, 1 })
                shot.Put(new Sketch(Outline.Circle(15), land.Accent).Fill(Outline.Circle(6), land.Tone(5))).From(on(5.6f)).At(x + side * 26, y)
                    .Scale(1, 0).To(on(5.6f) + 8).Scale(1).Hold(on(6.8f)).To(on(6.8f) + 4).Scale(1, 0).To(on(6.8f) + 9).Scale(1);
        return shot;
    }

    /// <summary>Rings of rock, and the sky at their end.</summary>
    public static void Shaft(Symbol shot, uint sky)
    {
        shot.Paint(land.Tone(4.6f));
        // From large to small, since each disc covers the middle of the one before and leaves a
        // ring of it.
        foreach (var (radius, depth) in new[] { (620f, 4f), (470, 3.4f), (340, 2.8f), (240, 2) }) shot.Disc(X, Y, radius, land.Tone(depth));
        // roots that hang in
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 60 + 24) * MathF.PI / 180);
            shot.Put(new Sketch { Detail = 0.6f }.Fill(Cuts.Needle(300, 26, 0.1f, 30), land.Tone(4.2f))).At(X + cos * 600, Y + sin * 600)
                .Turn(i * 60 + 24 + 90);
        }
        // Put last, so that neither rock nor root covers the sky.
        shot.Disc(X, Y, 160, sky);
    }
}
