/*
 * Draws saws that wear sunglasses, and a conveyor belt with blades on it. DrawFriends makes the
 * row of four, while Draw makes the belt and the huge saw; neither calls the other. The friends
 * and the huge saw share disc for the turning blade and glasses for the face. What goes round is
 * keyed to one frame past its length, so that the end runs into the start without a doubled frame.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A workshop where everybody brought a saw: four friends with sunglasses, a conveyor belt, and somebody very large below the floor.</summary>
static class SawmillArt
{
    public static void DrawFriends(Document book)
    {
        const int rest = 146, gone = 170;
        var row = book.Symbol("SAW_FRIENDS");
        for (var i = 0; i < 4; i++)
        {
            var saw = book.Symbol("SAW_FRIEND_" + i);
            // The four differ by their number: 9, 11, 13 and 15 teeth, cut deeper each time, and
            // neighbours turn opposite ways. The glasses are put on the saw and not on the disc,
            // so they do not spin with it.
            saw.Put(disc(book, "SAW_FRIEND_DISC_" + i, 65, 9 + i * 2, 0.8f - i * 0.03f, i % 2 == 0 ? 6 : -6));
            saw.Put(glasses(i % 2 == 0 ? 0.62f : 0.52f)).Turn(i * 7 - 10);
            saw.HitCircle(58);
            row.Put(saw, "saw" + i).At(-255 + i * 170, i % 2 * 20 - 10);
        }
        // Shrinks takes the frame to begin with and then a length: from 146 on, for 24 frames,
        // which ends at 170.
        book.Symbol(FX_COOL_FRIENDS_SAW_ANIM, gone).Put(row, "sawGroupMc").Pops(1).Shrinks(rest, gone - rest);
    }

    /// <summary>Turns by itself.</summary>
    static Symbol disc(Document book, string id, float radius, int teeth, float root, float turns)
    {
        // The last argument, turns, is in degrees for each frame: 6 over the 60 frames is one full
        // turn, and a negative value runs the other way.
        const int round = 60;
        var disc = book.Symbol(id, round);
        var outline = new VectorPath();
        for (var i = 0; i < teeth; i++)
        {
            void add(float tooth, float reach)
            {
                var (y, x) = MathF.SinCos(tooth / teeth * MathF.Tau);
                if (outline.Points.Count == 0) outline.MoveTo(x * reach, y * reach);
                else outline.LineTo(x * reach, y * reach);
            }
            // Two points make a tooth: the tip, and the root only 0.12 of a tooth further on. With
            // 9 teeth that is a steep drop within 4.8 degrees and a long climb over the other
            // 35.2.
            add(i, radius);
            add(i + 0.12f, radius * root);
        }
        var blade = new Sketch().Strike(outline.Close(), radius > 100 ? 9 : 5).Fill(Outline.Ring(radius * root * 0.86f, radius * root * 0.74f), Body);
        // The hole is first moved out from the middle and then turned around it; the other way
        // round, all three would lie in one place.
        for (var i = 0; i < 3; i++) blade.Fill(Outline.Circle(radius * 0.09f).At(0, -radius * 0.42f).At(0, 0, i * 120), Shade);
        disc.Put(blade.Fill(Outline.Circle(radius * 0.28f), Shade)).To(round + 1, Ease.Linear).Turn(turns * round);
        return disc;
    }

    /// <summary>Nothing is seen of what they think.</summary>
    static Sketch glasses(float size) => new Sketch()
        .Fill(Cuts.Out("-64 -20, 64 -20, 60 8 44 26 30 26, 12 26 8 4 0 2, -8 4 -12 26 -30 26, -44 26 -60 8 -64 -20").At(0, 0, 0, size, size), Ink)
        .Fill(Outline.Polygon(-50, -12, -34, -12, -42, 12, -50, 8).At(0, 0, 0, size, size), Cream)
        .Fill(Outline.Polygon(18, -12, 34, -12, 26, 14, 18, 10).At(0, 0, 0, size, size), Cream);

    public static void Draw(Document book)
    {
        drawBelt(book);
        drawHuge(book);
    }

    /// <summary>What lies on it moves on by one place a round, so that no part of it differs from the next.</summary>
    static void drawBelt(Document book)
    {
        const int round = 68, blades = 4, wheels = 2, comes = 60, rest = 150, gone = 175;
        const float part = VedoRoruvevBelt.PART, pitch = part / blades, low = 46, high = 118;
        var wheel = book.Symbol("BELT_WHEEL", round);
        wheel.Put(new Sketch().Fill(Outline.Star(8, 21, 15), Shade).Fill(Outline.Circle(6), Rim)).To(round + 1, Ease.Linear).Turn(-360);

        var belt = book.Symbol("BELT_PART", round);
        var blade = Cuts.Out($"-58 {-low}, -66 {-high} ~0.1, 44 {-low} ~-0.12");
        for (var i = 0; i < blades; i++)
        {
            // The middle of one of four equal places: -1.5, -0.5, 0.5 and 1.5 times pitch.
            var x = (i + 0.5f) * pitch - part / 2;
            // In one round a blade moves left by exactly one pitch, to where its neighbour began.
            // The step back to frame 1 is therefore not seen, and blades that leave one part are
            // followed by those of the next.
            belt.Put(new Sketch().Strike(blade, 5).Fill(blade.At(-16, -26, 0, 0.5f, 0.5f), Shade)).At(x, 0).To(round + 1, Ease.Linear).At(x - pitch, 0);
            // Two boxes for each blade: a narrow one from -101 to -43, which leaves the drawn tip
            // at -118 free, and a broad, low one just above the belt.
            hit("colTip", 24, high - low - 14, x - 48, -(high + low) / 2 + 10);
            hit("colBlade", 64, 28, x - 24, -low - 10);

            // This x is the place of the box and hides the blade's x outside. Boxes have the same
            // keys as the blade, or they would drift away from it.
            void hit(string name, float width, float height, float x, float y) =>
                belt.HitBox(width, height, name + i).At(x, y).To(round + 1, Ease.Linear).At(x - pitch, y);
        }
        belt.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Bar(-part / 2, -low, part, low + 40), Body).Fill(Outline.Bar(-part / 2, -low, part, 8), Rim));
        for (var i = 1; i <= wheels; i++) belt.Put(wheel, "wheel" + i).At((i - 1.5f) * part / wheels, -14);
        // The box reaches from -42 to 4, so its top lies 4 below the drawn top of the belt.
        belt.HitBox(part, low, "colBelt").At(0, -low / 2 + 4);

        var all = book.Symbol("BELT");
        for (var i = 0; i < 3; i++) all.Put(belt, "belt" + i).At((i - 1) * part, 0);
        // Lowered by 138, even the tips at -118 are 20 below the origin, so the belt rises from
        // out of sight and goes back there.
        book.Symbol(FX_COOL_FRIENDS_BELT_ANIM, gone).Put(all, "beltMc").At(0, high + 20).To(comes, Ease.EaseOutQuad).At(0, 0)
            .Hold(rest).To(gone, Ease.EaseInQuad).At(0, high + 20);
    }

    /// <summary>A mark on the floor, and then half of it stands there.</summary>
    static void drawHuge(Document book)
    {
        const int breaks = 21, up = 30;
        const float radius = 210;
        var saw = book.Symbol("HUGE_SAW");
        saw.Put(disc(book, "HUGE_SAW_DISC", radius, 16, 0.84f, -3));
        saw.Put(glasses(1.5f)).At(0, -70).Turn(-6);
        saw.HitCircle(radius * 0.9f);
        var huge = book.Symbol(FX_COOL_FRIENDS_HUGE_SAW_ANIM, up);
        // The mark is as large as the saw, grows to its full size, and ends as the saw arrives.
        huge.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Circle(radius), 8)).Until(breaks).Scale(0.9f).To(breaks).Scale(1);
        // The saw waits 462 down and shoots up from frame 15 to 21, goes 16 too far, and settles
        // by 30.
        huge.Put(saw, "saw").At(0, radius * 2.2f).Hold(breaks - 6).To(breaks, Ease.EaseOutQuad).At(0, -16).To(up).At(0, 0);
    }
}
