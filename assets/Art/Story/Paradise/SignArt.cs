/*
 * Draws two name cards on poles: a plain one for the music, and one for the design with a list of
 * portraits, on which a press lands, reads and burns a piece away. DrawDesignBy builds the card,
 * swaps it for the burnt one and then lets drawPress add the press and its beams. Card and press
 * share nothing but the frame constants and the card's size, so the blows and the bending stay
 * together through LANDS, FIRES and JUMPS.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Name cards of the feast, on poles in the sea, which dance as if nothing were wrong. The press lands on one of them and looks for itself:
/// everybody is there, and it is not.
/// </summary>
static class SignArt
{
    const int FRAMES = 434, LANDS = 10, CHARGES = 120, FIRES = 196, OUT = 282, JUMPS = 422;
    const float WIDE = 470, TALL = 290, POLE = 420;

    static Land land => ParadiseArt.Land;

    /// <summary>
    /// The bar's height is POLE - from, so that its foot is at 420 wherever it starts.
    /// </summary>
    static Sketch pole(float from) => new Sketch(Outline.Bar(-11, from, 22, POLE - from), land.Tone(1.4f));

    static Sketch card(float width, float height) => new Sketch { Detail = 1.2f }.Card(Outline.Card(width, height, 0, 44, 0, 0), Cream, CreamEdge, 12);

    /// <summary>
    /// PunchArt's toot uses this note, too, so a change shows in both places.
    /// </summary>
    public static Sketch Note() => new Sketch().Fill(Outline.Ellipse(19, 14).At(-26, 30, -18), Gold).Fill(Outline.Ellipse(19, 14).At(34, 20, -18), Gold)
        .Fill(Outline.Bar(-12, -40, 7, 70), Gold).Fill(Outline.Bar(48, -50, 7, 70), Gold).Fill(Outline.Polygon(-12, -40, 55, -52, 55, -32, -12, -20), Gold);

    /// <summary>Who plays: the game writes the name.</summary>
    public static Symbol DrawMusicBy(Document book)
    {
        var sign = book.Symbol("PARADISE_MUSIC_BY");
        sign.Put(pole(40));
        sign.Put(card(560, 124));
        sign.Put(new Sketch().Card(Outline.Circle(58), land.Tone(2), land.Tone(4), 8)).At(-250, -62);
        sign.Put(Note()).At(-264, -56).Turn(-8);
        // The names "txt" and "artistMc" are how the game finds the field it writes to, so they
        // can't be changed here alone.
        sign.Put(book.Once("PARADISE_ARTIST", text => text.Text("txt", 38, 500, Ink, "c")), "artistMc");
        return sign;
    }

    /// <summary>Little portraits of all who were asked, with a line for each name.</summary>
    static Sketch list()
    {
        var list = card(WIDE, TALL);
        void line(int row, int column, VectorPath face, uint colour)
        {
            // Columns start at x -179 and 41, rows at y -93, -31, 31 and 93.
            float x = -WIDE / 2 + 56 + column * 220, y = -TALL / 2 + 52 + row * 62;
            list.Fill(face.At(x, y), colour);
            // The remainders vary the lengths without chance, so the card is the same each time.
            // In the first column the upper bars are 108, 66, 80 and 94 wide.
            list.Fill(
                Outline.Bar(x + 36, y - 9, 108 - (row * 3 + column * 5) % 4 * 14, 7),
                land.Tone(2)).Fill(Outline.Bar(x + 36, y + 5, 60 + (row + column) % 3 * 16, 5), Mist);
        }
        // Players count from 1, both in their outline and in their colour.
        for (var i = 0; i < 4; i++) line(i, 0, Outline.Player(i + 1, 20), Player[i + 1]);
        line(0, 1, Outline.Polygon(-20, 20, -20, -4, 0, -26, 20, -4, 20, 20).Soft(4), 0xFFF4B988);
        line(1, 1, Outline.Card(38, 32, 0, 2, 24, 2), GuestArt.MINT);
        line(2, 1, Outline.Star(10, 24, 17), 0xFFF7C583);
        line(3, 1, Outline.Polygon(-22, -16, 22, -22, 22, 20, -22, 8).Soft(6), land.Edge);
        return list;
    }

    public static Symbol DrawDesignBy(Document book)
    {
        var sign = book.Symbol("PARADISE_DESIGN_BY", FRAMES);
        sign.Put(pole(100)).Hold(LANDS).To(LANDS + 4, Ease.EaseOutQuad).Scale(1.2f, 0.96f).To(LANDS + 16).Scale(1);
        // one corner bends under it
        var whole = sign.Put(list())
            .Until(FIRES + 46)
            .Hold(LANDS)
            .To(LANDS + 4, Ease.EaseOutQuad).At(0, 34).Turn(5)
            .To(LANDS + 14).At(0, -6).Turn(-3)
            .To(LANDS + 26).At(0, 0).Turn(0);
        // It is almost black at 236, which hides the change to the burnt card at 242.
        whole.Hold(FIRES).To(FIRES + 40).Colour(Ink, 0.9f);
        // The sides and lower corners are those of the whole card, at 235 and 145 from its middle,
        // so that only the top seems to be missing.
        var burnt = new Sketch().Card(Cuts.Out($"{-WIDE / 2} {-TALL / 2 + 60}, {-WIDE / 2 + 130} {-TALL / 2 + 96} ^3 20, -20 40 ^4 26, 90 6 ^3 22, "
            + $"{WIDE / 2} {TALL / 2 - 70} ^4 24, "
            + $"{WIDE / 2} {TALL / 2}, {-WIDE / 2} {TALL / 2}"), 0xFF6A5550, 0xFF3A2C2C, 10);
        sign.Put(burnt).From(FIRES + 46).Hold(JUMPS - 4).To(JUMPS + 4).Turn(5).To(JUMPS + 12).Turn(-3);
        drawPress(book, sign);
        sign.Put(book.Place(), "camFollowMc").At(0, -30).Scale(1.1f)
            .To(LANDS + 30, Ease.EaseOutQuad).At(0, -150).Scale(1.05f)
            .To(CHARGES - 10).At(0, -160).Scale(0.94f)
            .Hold(FIRES - 20)
                .To(FIRES + 8, Ease.EaseOutQuad).At(0, -130).Scale(1.1f)
                .Hold(OUT)
                .To(360).At(-10, -190).Scale(0.9f)
                .Hold(JUMPS)
                .To(FRAMES).At(-90, -170).Scale(1);
        return sign.Stop(FRAMES);
    }

    static void drawPress(Document book, Symbol sign)
    {
        // This puts the press's foot 6 below the card's upper edge: the origin is at -289, the
        // foot at -139 and the edge at -145.
        const float scale = 0.6f, high = -TALL / 2 - 250 * scale + 6;
        // it reads line by line, begins again, and then it knows
        var press = sign.Act(
            PressArt.Guillotine(book), 2, FRAMES,
            $"2 raise {LANDS} drop! 28 drop 34 look 48 lookr 52 look 64 lookr 68 look 80 lookr 90 what! 106 what 116 sigh~ {CHARGES + 16} sigh "
                + $"{CHARGES + 40} raise {FIRES - 8} raise {FIRES} grown! {OUT} grown {OUT + 20} drop 318 drop 336 sigh 366 sigh 376 look! "
                + $"{JUMPS - 10} look {JUMPS} raise {FRAMES} raise")
            .Scale(scale).At(60, -1200).To(LANDS, Ease.EaseInQuad).At(0, high + 30).To(LANDS + 14, Ease.EaseOutQuad).At(0, high - 8).To(LANDS + 26).At(0, high)
            .Hold(34).To(44).Turn(7).At(0, high + 10).Hold(84).To(94).Turn(0).At(0, high).Hold(CHARGES + 16);
        // It trembles between 5 and -5 because its frames are multiples of 4: 136 divides by 8,
        // 140 doesn't. If CHARGES moved by 2, no frame would divide by 8 and the press would stand
        // still.
        for (var frame = CHARGES + 16; frame < FIRES - 8; frame += 4) press.To(frame + 4, Ease.Linear).At(frame % 8 == 0 ? 5 : -5, high);
        press.To(FIRES, Ease.EaseOutQuad).At(0, high - 26)
            .Hold(OUT)
            .To(OUT + 20).At(0, high + 40)
            .Hold(JUMPS)
            .To(JUMPS + 12, Ease.EaseOutQuad).At(-640, -1100).Turn(-16);

        // from both eyes; they are where the figure has them
        foreach (var (x, y, toX) in new[] { (-98f, -150f, -150f), (88f, -136f, 130f) })
        {
            // The eyes are worked out for the press as it stands at FIRES, 26 above its rest. For
            // the left one that gives about (-59, -429), and a way of -91 across and 489 down to
            // the card.
            float fromX = x * scale, fromY = high - 26 + (y - 40) * scale, dx = toX - fromX, dy = 60 - fromY;
            // The glow starts 26 lower, where the eye is before the press rises, and goes up with
            // it.
            var glow = sign.Put(new Sketch().Strike(Outline.Circle(30), 7))
                .During(CHARGES, FIRES + 84).At(fromX, fromY + 26).Scale(0.05f)
                .To(FIRES - 10, Ease.EaseInQuad).Scale(0.9f)
                .To(FIRES).At(fromX, fromY).Scale(1.3f);
            for (var frame = FIRES; frame < FIRES + 80; frame += 4) glow.To(frame + 4, Ease.Linear).Scale(frame % 8 == 0 ? 1.1f : 1.4f);
            // The bar starts at its own origin and is as long as the way to the target, so turning
            // it there by the angle in degrees makes it end at (toX, 60). The left one is about
            // 497 long and turned by 101 degrees.
            var beam = new Sketch { Detail = 0.5f }.Strike(Outline.Bar(0, -17, MathF.Sqrt(dx * dx + dy * dy), 34), 7);
            sign.Put(beam)
                .During(FIRES, FIRES + 84).At(fromX, fromY).Turn(MathF.Atan2(dy, dx) * 180 / MathF.PI).Scale(0.1f, 1.3f)
                .To(FIRES + 4, Ease.EaseOutQuad).Scale(1)
                .Hold(FIRES + 70).To(FIRES + 84).Scale(1, 0);
        }
    }
}
