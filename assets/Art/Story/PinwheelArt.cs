/*
 * Draws the pinwheel as a jointed figure with named poses, and from it the clips of its resting,
 * dancing, taking off, throwing and flying. Draw makes the figure once and plays it into the
 * clips; drawFlight adds what is needed on the map alone. In full flight the figure is replaced by
 * a simpler body of separate symbols, a spinning rotor, eyes, mouth and riders, under names that
 * the game's code can reach. Both versions share the blade outline, the colours and the hub's
 * size, so they pass for the same toy.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The pinwheel flies when there is wind, and takes the others along: they hold on to its cheeks.</summary>
static class PinwheelArt
{
    const uint LEAF = 0xFF9FE3C8, LEAF_FOLD = 0xFF6FC4A6, LEAF_EDGE = 0xFF3F9A80, TONGUE = 0xFFE58A6B, STICK = 0xFFF4B988;
    /// <summary>How far the ground is below its middle.</summary>
    public const float GROUND = 75;
    /// <summary>
    /// HUB is the radius of the face. HANGS is how far below the middle the first piece hangs when
    /// it holds on.
    /// </summary>
    const float HUB = 32, HANGS = 52;
    /// <summary>Code turns the body frame by frame from the right to the left.</summary>
    const int TURN = 31;
    /// <summary>By how much code lifts it when its clip of taking off ends, and from where it lands.</summary>
    const float LIFT = 115;

    public static Figure Pinwheel(Document book)
    {
        // In a pose, wheel is the whole angle turned so far and not a speed: from 0 to 360 is one
        // turn, from 1080 in wind to 3960 in high is eight. The clip's frames decide how fast that
        // looks. A pose with a smaller number than the one before it turns the blades back.
        var wheel = new Figure(book, "PINWHEEL", new Poses("""
            happy   smile 1 open 0.6 looky -0.2
            round   smile 1 open 0.6 looky -0.2 wheel 360 y -4
            breath  smile 0.8 open 0.2 wheel 180 squash 0.03 turn 2
            up      smile 1 open 1 y -38 turn -14 wheel 90 squash -0.08 looky -0.6
            upr     smile 1 open 1 y -38 turn 14 wheel 270 squash -0.08 looky -0.6
            down    smile 1 open 0.7 squash 0.14 wheel 180
            sad     smile -0.8 open 0 lid 0.4 tilt -22 looky 0.7 turn 5 y 2
            droop   smile -0.8 open 0 lid 0.5 tilt -22 looky 0.8 turn 8 wheel 14 y 4
            low     smile 0.4 open 0 squash 0.16 looky 0.8 wheel 0
            wind    smile 0.6 open 0.3 looky -0.4 wheel 1080 y -6
            high    smile 1 open 0.8 looky 0.6 wheel 3960 y -122
            there   smile 1 open 0.6 looky 0 wheel 5040 y -115
            swing   smile 0.6 open 0 turn 24 looky 0.8 lid 0.3 wheel 360
            throw   smile 1 open 1 turn -34 y -22 wheel 1080 squash -0.1
            flip    smile 1 open 0.6 turn -360 y 0 wheel 1800
            falls   smile 1 open 0.8 y -80 wheel 720 looky 0.8
            lands   smile 0.4 open 0 squash 0.2 wheel 1080 lid 0.6
            poke    smile -0.8 open 0 lid 0.4 tilt -22 looky 0.7 lookx -0.6 turn 5 y 2 wheel 90
            poke2   smile -0.8 open 0 lid 0.5 tilt -22 looky 0.8 lookx -0.6 turn 8 y 4 wheel 104
            lookdown smile -0.2 open 0.3 mouth -0.4 looky 1 turn 0 wheel 30
            gust1   smile 0.2 open 0.2 looky 0.4 wheel 360 turn 3
            gust2   smile 0.7 open 0.4 looky -0.2 wheel 1800 turn -3
            gust3   smile 1 open 1 looky -0.5 wheel 4320 squash -0.06
            panic1  smile -0.8 open 0.9 mouth -0.5 looky 1 wheel 5400 squash -0.1
            panic2  smile -0.8 open 0.7 mouth -0.5 looky 0.8 lookx -0.8 wheel 6840
            panic3  smile -0.8 open 0.9 mouth -0.5 looky 0.8 lookx 0.8 wheel 8280
            panic4  smile -0.8 open 1 mouth -0.5 looky 1 wheel 9720 squash -0.08
            bump    smile -0.3 open 0 lid 1 squash 0.3 wheel 9900
            dazed   smile 0.2 open 0.2 lid 0.5 lookx 0.6 turn 10 wheel 10260
            toe     smile 0.5 open 0.1 looky 1 squash 0.16 wheel 10440
            hug1    smile 1 open 0.2 lid 1 squash 0.05 wheel 10000
            hug2    smile 1 open 0.3 lid 1 squash 0.12 wheel 10080 turn 5
            hug3    smile 1 open 0.6 lid 0.4 wheel 10800
            glad    smile 0.9 open 0.3 looky -0.2 wheel 10800
            cheer   smile 1 open 1 looky -0.4 wheel 11520 y -10 squash -0.06
            """)) { Edge = LEAF_EDGE, Thickness = 6 };
        // From 10 below the middle down to GROUND, so its foot touches the ground when the figure
        // is at rest.
        wheel.Add("stick", Outline.Bar(-4, 10, 8, GROUND - 10), STICK);
        // Blades alternate in colour, so the wheel looks the same after every half turn. Just
        // these parts follow the wheel value; stick and face stay still.
        for (var i = 0; i < 4; i++)
            wheel.Add("blade" + i, Blade, i % 2 == 0 ? LEAF : Cream, 0, 0, null, i * 90).With("wheel").Shade(fold, i % 2 == 0 ? LEAF_FOLD : TONGUE);
        // In front, so that it covers the inner corners of the blades.
        wheel.InFront().Add("hub", Outline.Circle(HUB), LEAF);
        return wheel.Eye("hub", -13, -5, 7.5f, -1, LEAF, true).Eye("hub", 13, -5, 7.5f, 1, LEAF, true).Mouth("hub", 0, 10, 20, TONGUE);
    }

    /// <summary>
    /// Both outlines begin at 0 0, the middle of the wheel, so turning them there makes them go
    /// round the hub.
    /// </summary>
    public static VectorPath Blade => Cuts.Out("0 0, -6 -70 ~0.08, 54 -45 ~0.14, 0 0 ~0.04");
    static VectorPath fold => Cuts.Out("0 0, 54 -45, -19 -19");

    public static void Draw(Document book)
    {
        var wheel = Pinwheel(book);
        // Other documents get the plain loop below and none of the flight.
        if (book.Row == ModelFlaEnum.QVX_MAPFRIENDS) drawFlight(book, wheel);
        // One turn over the whole length of a clip. The closing pose lies one frame past the end
        // and looks like the first, so it repeats smoothly.
        wheel.PlayAll("FX_HELICO_", frames => $"1 happy {frames + 1} round");
    }

    static void drawFlight(Document book, Figure wheel)
    {
        // Half a turn by 61 and a full one at 121, one past the end: the loop closes. The dance
        // below does the same with its pose at 61.
        wheel.Play(FX_HELICO_IDLE_ANIM, 120, "1 happy 61 breath 121 round");
        wheel.Play(FX_HELICO_DANCE_ANIM, 60, "1 down 10 up~ 20 down 30 upr~ 40 down 50 up~ 61 down");
        wheel.Play(FX_HELICO_SAD_ANIM, 100, "1 sad 40 droop 80 sad 100 happy");
        wheel.Play(FX_HELICO_LAND_ANIM, 56, "1 falls 26 lands 38 up 48 down 56 happy");

        // One rider symbol serves both the take-off and the throw; the hands clip gets a drawing
        // of its own from the same method.
        var rider = drawRider(book, book.Symbol("HELICO_RIDER"));
        drawRider(book, book.Symbol(FX_HELICO_HANDS_ANIM, 2));
        // they jump up, hold on, and there is wind
        var start = book.Symbol(FX_HELICO_IDLE_TO_FLY_ANIM, 134);
        wheel.Play(start, "1 happy 14 low 30 low 60 wind 112 high 134 there");
        // The piece ducks on the ground, jumps a little above its hold, sags and hangs. Then it
        // rises with the wheel to HANGS - LIFT, -63, which is right because the pose there has y
        // -115, the same as LIFT. Change one with the other.
        start.Put(rider, "heroMc").At(0, GROUND - 5).Hold(16).Scale(1.1f, 0.8f)
            .To(30, Ease.EaseOutQuad).At(0, HANGS - 12).Scale(0.92f, 1.1f)
            .To(38).At(0, HANGS + 4).Scale(1)
            .Hold(58).To(112).At(0, HANGS - LIFT - 2)
            .To(134).At(0, HANGS - LIFT);

        var flung = book.Symbol(FX_HELICO_THROW_ANIM, 84);
        wheel.Play(flung, "1 happy 26 swing 38 swing 43 throw 52 throw 76 flip 84 flip");
        // It swings out to the left, whips back, and leaves the clip at 42, one frame before the
        // wheel strikes its throwing pose.
        flung.Put(rider, "heroMc").Until(42).At(0, HANGS)
            .To(26).At(-34, HANGS - 12).Turn(40)
            .Hold(36).To(42, Ease.EaseInQuad).At(14, -22).Turn(-50);
        // The three on top start on the seats that body gives them, so nobody jumps when the clip
        // changes. They tumble off one after another and reach the ground at 62, 66 and 70.
        for (var i = 0; i < 3; i++)
            flung.Put(book.Player(i + 2, 13)).Until(62 + i * 4).At((i - 1) * 25, i == 1 ? -42 : -31).Hold(36 + i * 3)
                .To(48 + i * 3, Ease.EaseOutQuad).At(40 + i * 22, -110).Turn(180).To(62 + i * 4, Ease.EaseInQuad).At(70 + i * 36, GROUND).Turn(360);
        wheel.Play(FX_HELICO_IDLE_FLOAT_ANIM, 24, "1 happy 25 round");

        var spin = book.Symbol("HELICO_ROTOR", 20);
        for (var i = 0; i < 4; i++)
        {
            // Two drawings for four blades: even ones share one, odd ones the other.
            var card = book.Once("HELICO_BLADE" + i % 2, part => part.Put(
                new Sketch(Blade.At(0, 0), i % 2 == 0 ? LEAF : Cream).Fill(fold, i % 2 == 0 ? LEAF_FOLD : TONGUE)));
            // The full turn is reached at 21, past the 20 frames, so frame 20 is not a copy of the
            // first. It is linear because any easing would make the rotor stutter once per round.
            spin.Put(card).Turn(i * 90).To(21, Ease.Linear).Turn(i * 90 + 360);
        }
        // Four tempers from one builder. The last number bends the mouth: above zero it smiles,
        // below it droops, and its size tells how wide it opens. The crash also gets crossed-out
        // eyes.
        body(FX_HELICO_FLY_SWITCH_ANIM, eye(false), 0.5f);
        body(FX_HELICO_RUSH_IDLE_ANIM, eye(false), 1);
        body(FX_HELICO_FLY_HIT_SWITCH, eye(false), -0.6f);
        body(FX_HELICO_CRASH_ANIM, eye(true), -1);

        Symbol eye(bool hurts) => book.Once($"HELICO_EYE_{hurts}", eye => eye.Put(hurts
            ? new Sketch().Line(new VectorPath().MoveTo(-7, -7).LineTo(7, 7), Ink, 5, false).Line(new VectorPath().MoveTo(7, -7).LineTo(-7, 7), Ink, 5, false)
            : new Sketch(Outline.Circle(8.5f), Ink).Fill(Outline.Circle(3), Cream)));

        void body(ModelFlashAnimation row, Symbol eye, float smile)
        {
            // The clip holds one turn of the body from right to left; the frame shown is its
            // direction. It goes under the name body into the row's own symbol, whose two frames
            // do not move it.
            var body = book.Symbol(row.id + "_BODY", TURN);
            body.Put(spin, "helice");
            // whoever does not hang from it sits on it
            for (var i = 0; i < 3; i++) body.Put(book.Player(i + 2, 13), "riderMc" + (i + 1)).At((i - 1) * 25, i == 1 ? -42 : -31);
            body.Put(new Sketch().Card(Outline.Circle(HUB), LEAF, LEAF_EDGE, 6));
            var mouth = Outline.Ellipse(10, 11 * MathF.Abs(smile));
            // Half of an ellipse makes the mouth: the lower half for a smile, the upper for a
            // frown.
            var bowl = new Sketch().Add(new VectorShape(mouth) { Fill = Ink, Within = Outline.Bar(-12, smile > 0 ? 0 : -12, 24, 12) });
            // The mouth travels from under one eye to under the other as the body turns. A frown
            // is set lower by 10 times its strength, at y 18 for -1, since its arch rises from its
            // base.
            body.Put(bowl).At(8, 8 - MathF.Min(0, smile) * 10).To(TURN).At(-18, 8 - MathF.Min(0, smile) * 10);
            body.Put(eye, "eye1").At(-18, -7);
            body.Put(eye, "eye2").At(8, -7);
            book.Symbol(row, 2).Put(body, "body");
        }
    }

    /// <summary>The first player's piece on two strips of paper.</summary>
    static Symbol drawRider(Document book, Symbol rider)
    {
        // The hands lie 13 to each side and 37 up. With the rider at HANGS that is 15 below the
        // middle, well inside the hub's radius of 32, so they rest on its cheeks. The piece goes
        // on top and hides where the strips begin.
        foreach (var side in new[] { -1, 1 })
            rider.Put(new Sketch().Fill(Curves.Limb(side * 10, -6, side * 19, -22, side * 13, -36, 6, 6), Cream)
                .Fill(Outline.Circle(5.5f).At(side * 13, -37), Cream));
        rider.Put(book.Player(1, 20));
        return rider;
    }
}
