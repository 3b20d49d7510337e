/*
 * Draws two square hazards that differ in outline and eye, with one side symbol put around them
 * four times. AppearArt.Life draws the square through warning, strike and end, and the hit box is
 * there only on frames 155 to 160. The sides have names, as have the dancers and the base strip
 * inside them, so code can reach one side or one part of it.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Squares with a row of dancers on each side. Code makes a side blink, and its dancers jump higher while it fires.</summary>
static class SquareWaveArt
{
    const int STRIKE = 155, OUTRO = 161, END = 176, DANCERS = 6;
    const float SIDE = 150;

    public static void Draw(Document book)
    {
        draw(book, FX_SQUARE_WAVE_ANIM, Outline.Square(SIDE), Outline.Square(44));
        draw(book, FX_SQUARE_WAVE_2_ANIM, Outline.Card(SIDE, SIDE, 34, 34, 34, 34), Outline.Star(10, 30, 20));
    }

    static void draw(Document book, ModelFlashAnimation row, VectorPath outline, VectorPath eye)
    {
        var wave = book.Symbol(row, END);
        AppearArt.Life(wave, outline, STRIKE, OUTRO, END, sketch => sketch.Fill(eye, Shade).Fill(eye.At(0, 0, 0, 0.4f, 0.4f), Rim));
        wave.HitBox(SIDE - 4, SIDE - 4).During(STRIKE, OUTRO - 1);

        var side = drawSide(book, row.id!);
        // The side is drawn as the upper one, so quarter turns make the dancers point outwards on
        // all four. They fade in from frame 8 to 20 and out from 161 to 176.
        foreach (var (name, x, y, turn) in new[] { ("upMc", 0, -1, 0), ("rightMc", 1, 0, 90), ("downMc", 0, 1, 180), ("leftMc", -1, 0, 270) })
            wave.Put(side, name).At(x * SIDE / 2, y * SIDE / 2).Turn(turn).Alpha(0).Hold(8).To(20).Alpha(1).Hold(OUTRO).To(END).Alpha(0);
    }

    /// <summary>The upper one.</summary>
    static Symbol drawSide(Document book, string id)
    {
        const float room = (SIDE - 30) / DANCERS;
        const int beat = 30;
        var dancer = book.Symbol(id + "_DANCER", beat);
        // The bars stand on y = 0, so scaling their height leaves their feet in place. The low
        // pose returns on frame 31, one past the end, and the loop closes without a jump.
        dancer.Put(new Sketch { Detail = 2 }.Fill(Outline.Bar(-room * 0.3f, -18, room * 0.6f, 18), Cutline))
            .Scale(1, 0.3f).To(beat / 2).Scale(1).To(beat + 1).Scale(1, 0.3f);
        var dancers = book.Symbol(id + "_DANCERS");
        // Taking off 2.5 centres the six: with a room of 20 they stand from -50 to 50.
        for (var i = 0; i < DANCERS; i++) dancers.Put(dancer).At((i - (DANCERS - 1) / 2f) * room, 0);
        var strip = book.Symbol(id + "_BASE");
        strip.Put(new Sketch(Outline.Bar(-SIDE / 2 + 8, 6, SIDE - 16, 10), Shade));

        var side = book.Symbol(id + "_SIDE");
        side.Put(dancers, "shockDanceMc");
        side.Put(strip, "baseMc");
        return side;
    }
}
