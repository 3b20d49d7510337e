/*
 * Builds paper friends as figures that can be posed (a letter, a sun, a bird and a DJ) and plays
 * them into named clips. Letter, Sun, Bird and Dj each make a Figure from a table of poses and add
 * its parts, whose names serve the poses as keys. The Draw methods take such a figure and give
 * Play a length and a list of frames with pose names. Letter calls AddFlaps once the body is
 * there, because legs, arms and hood hang on it.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Friends are thick card with round corners, in colours of their own. Nothing about them is sharp, and their eyes are dark and kind.</summary>
static class FriendArt
{
    const uint KRAFT = 0xFFF4B988, FOLD = 0xFFE39A66, KRAFT_EDGE = 0xFFA9633A, LINING = 0xFFFFE3C2;
    const uint MINT = 0xFF9FE3C8, MINT_EDGE = 0xFF3F9A80, MINT_LIGHT = 0xFFD8F7EA, PLUM = 0xFFB9A5F2, PLUM_EDGE = 0xFF6C55B4;
    /// <summary>
    /// These tones are shared: TAPE colours the sun's pleats as well as the DJ's strips and roll,
    /// and TONGUE is in the mouths of the letter, the sun and the DJ.
    /// </summary>
    const uint TONGUE = 0xFFE58A6B, TAPE = 0xFFFFE3AE, PLEAT = 0xFFF7C583, SUN_EDGE = 0xFFD08E4E;

    /// <summary>
    /// A pose is a name and then pairs of key and number; a backslash carries it on to the next
    /// line. Poses do not build on each other: emptyhappy repeats happy number by number and moves
    /// rider0 to rider3 down by 90, so a change to one has to be made in the other as well. The
    /// empty poses hide the riders, and are also played on a letter that has none. Pairs such as
    /// runl and runr are the two halves of one movement.
    /// </summary>
    static readonly Poses MOODS = new("""
        happy   hood 1 left 1 right 1 left.turn 16 right.turn -16 smile 1 open 0.8 looky -0.3
        calm    hood 0.7 left 0.8 right 0.8 left.turn -16 right.turn 16 smile 0.9 open 0 lid 0.14 tilt -10
        sad     hood -0.42 left 0.6 right 0.6 left.turn -52 right.turn 52 smile -0.8 open 0 lid 0.3 tilt -24 looky 0.6 squash 0.05 y 6
        slump   hood -0.5 left 0.6 right 0.6 left.turn -60 right.turn 60 smile -0.8 open 0 lid 0.5 tilt -24 looky 0.8 squash 0.09 y 12 turn 2
        scared  hood -0.24 left -0.84 right -0.84 left.turn -34 right.turn 34 smile -0.5 open 0.4 mouth -0.4 looky -0.6 squash -0.07
        brave   hood 1 left 1 right 1 left.turn 48 right.turn -10 smile 0.7 open 0 lid 0.34 tilt 22 lookx 0.6 turn 5
        frowns  hood 0.5 left 0.9 right 0.7 left.turn 30 right.turn 40 smile -0.3 open 0 lid 0.36 tilt 24 lookx -0.8 looky 0.2 turn -11
        puzzled hood 0.3 left 0.7 right 0.9 left.turn -50 right.turn -30 smile -0.2 open 0.15 lidl 0.5 tilt 14 lookx -0.8 looky 0.3 turn 13
        asleep  hood -0.3 left 0.5 right 0.5 left.turn -60 right.turn 60 smile 0.6 open 0 lid 1 squash 0.08 y 10
        carry   hood 1 left 0.9 right 0.9 left.turn 40 right.turn -40 smile 1 open 0.6 lookx 0.2 looky -0.9 turn -3
        hop     rider0.y -70 rider1.y -70 rider2.y -70 rider3.y -70 hood 0.7 left 1 right 1 left.turn 50 right.turn -50 smile 1 open 1 looky -1 squash 0.05
        stepl   rider0.y 90 hood 1 left 1 right 0.9 left.turn 26 right.turn 6 smile 1 open 0.5 lookx 0.6 turn 9 legl 26 legr -22 y -4
        passl   rider0.y 90 hood 0.8 left 0.9 right 0.9 left.turn 4 right.turn -4 smile 1 open 0.5 lookx 0.6 legl 2 legr 2 y 5 squash 0.03
        stepr   rider0.y 90 hood 1 left 0.9 right 1 left.turn -6 right.turn -26 smile 1 open 0.5 lookx 0.6 turn -9 legl -22 legr 26 y -4
        trudgel rider0.y 90 hood -0.42 left 0.6 right 0.6 left.turn -48 right.turn 56 smile -0.8 open 0 lid 0.4 tilt -24 looky 0.8 lookx 0.3 turn 6 \
            legl 14 legr -12 y 4
        trudger rider0.y 90 hood -0.5 left 0.6 right 0.6 left.turn -56 right.turn 48 smile -0.8 open 0 lid 0.4 tilt -24 looky 0.8 lookx 0.3 turn -3 \
            legl -12 legr 14 y 10
        runl    hood 0.7 left 1 right 0.7 left.turn 54 right.turn -20 smile -0.5 open 0.9 mouth -0.2 lookx -0.8 looky 0 turn -15 legl 50 legr -44 y -14
        runr    hood 0.9 left 0.7 right 1 left.turn 10 right.turn -64 smile -0.5 open 0.8 mouth -0.2 lookx -0.8 looky 0 turn -8 legl -44 legr 50 y -4
        leaps   hood 1 left 1 right 1 left.turn -20 right.turn 20 smile -0.5 open 1 mouth -0.3 lookx -0.6 looky -0.6 turn -22 legl 60 legr 70
        waveup  hood 1 left 1 right 1 left.turn 12 right.turn -66 smile 1 open 0.9 looky -0.2 turn 4
        wavelow hood 0.9 left 1 right 1 left.turn 16 right.turn 20 smile 1 open 0.6 looky -0.2 turn -5
        parcel  hood -0.3 left -0.9 right -0.9 smile 0.4 open 0 lid 1 squash 0.03 y 3
        alone   rider0.y 90 hood 1 left 0.9 right 0.9 left.turn 4 right.turn -4 smile 1 open 0.5
        shakel  rider0.y 90 hood 0.8 left 1 right 0.6 left.turn -60 right.turn 60 smile 0.6 open 0 lid 1 turn -13 squash 0.05
        shaker  rider0.y 90 hood 0.8 left 0.6 right 1 left.turn -60 right.turn 60 smile 0.6 open 0 lid 1 turn 13 squash 0.05
        empty       rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood -0.3 left -0.9 right -0.9 smile 0.4 open 0 lid 1 y 3
        emptypeek   rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.3 left -0.8 right -0.8 smile -0.2 open 0 lidl 1 lookx -0.8
        emptyscared rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood -0.24 left -0.84 right -0.84 smile -0.5 open 0.4 mouth -0.4 lookx 0.5 \
            looky 0.8 squash -0.07
        emptywhee   rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 1 left 1 right 1 left.turn -30 right.turn 30 smile -0.6 open 1 mouth -0.4 \
            looky 0.6 squash -0.05
        emptyear    rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 1 left 0.6 right 0.6 smile 0.4 open 0 lid 0.5 looky -0.6
        emptyhappy  rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 1 left 1 right 1 left.turn 16 right.turn -16 smile 1 open 0.8 looky -0.3
        emptyrunl   rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.7 left 1 right 0.7 left.turn 54 right.turn -20 smile -0.5 open 0.9 \
            mouth -0.2 lookx -0.8 looky 0 turn -15 legl 50 legr -44 y -14
        emptyrunr   rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.9 left 0.7 right 1 left.turn 10 right.turn -64 smile -0.5 open 0.8 \
            mouth -0.2 lookx -0.8 looky 0 turn -8 legl -44 legr 50 y -4
        emptyheavel rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.7 left 1 right 0.7 left.turn 54 right.turn -20 smile 1 open 0.5 \
            lookx -0.8 looky 0 turn -15 legl 50 legr -44 y -14
        emptyheaver rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.9 left 0.7 right 1 left.turn 10 right.turn -64 smile 0.9 open 0.7 \
            lookx -0.8 looky 0 turn -8 legl -44 legr 50 y -4
        emptyslim   rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 1 left -0.9 right -0.9 smile 1 open 0 lid 0.2 tilt -12 looky -0.3
        emptyoh     rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.3 left 0.5 right 0.5 left.turn -20 right.turn 20 smile -0.4 open 0.3 \
            mouth -0.6 lookx 0.2 looky 1 squash -0.04
        emptykind   rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.9 left 0.6 right 1 left.turn -40 right.turn 30 smile 0.5 open 0 lid 0.2 \
            tilt -16 lookx 0.8 looky 0.3 turn 5
        emptysorry  rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.7 left 0.6 right 1 left.turn -46 right.turn 30 smile -0.4 open 0 lid 0.24 \
            tilt -24 lookx 0.8 looky 0.4 turn 5
        emptypush   rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.8 left 1.7 right 0.7 left.turn 2 right.turn 50 smile -0.2 open 0 lid 0.24 \
            tilt -14 lookx -0.9 looky 0.2 turn -9 legl -24 legr 30
        emptysad    rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood -0.42 left 0.6 right 0.6 left.turn -52 right.turn 52 smile -0.8 open 0 \
            lid 0.3 tilt -24 looky 0.6 squash 0.05 y 6
        emptycheer  rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 1 left 1 right 1 left.turn 50 right.turn -50 smile 1 open 1 looky -0.4 squash -0.06
        emptylaugh  rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 1 left 1 right 1 left.turn 34 right.turn -34 smile 1 open 1 lid 1 turn 4 squash -0.03
        emptylaughb rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.94 left 1 right 1 left.turn 26 right.turn -26 smile 1 open 0.8 lid 1 turn -4 \
            squash 0.03
        emptyfloats rider0.y 90 rider1.y 90 rider2.y 90 rider3.y 90 hood 0.7 left 0.9 right 0.9 left.turn -70 right.turn 70 smile 0.7 open 0 lid 1 squash 0.05
        """);

    /// <summary>The big friend is a letter that was never sent. Its flaps are its arms and its hood; it folds them around whom it carries.</summary>
    public static Figure Letter(Document book, params ReadOnlySpan<int> riders)
    {
        var friend = new Figure(book, "LETTER", MOODS) { Edge = KRAFT_EDGE, Thickness = 12, Usual = (110, 140) };
        friend.Add("body", Outline.Box(250, 226).Pillow(30, 0.012f), KRAFT)
            .Shade("-150 130, -20 2 ~0.04, -8 -9 8 -9 20 2, 150 130 ~0.04", FOLD);
        friend.Eye("body", -56, -30, 25, -1, KRAFT, true).Eye("body", 56, -30, 25, 1, KRAFT, true).Mouth("body", 0, 34, 66, TONGUE);
        AddFlaps(friend);
        // they stand in it as letters do
        for (var i = 0; i < riders.Length; i++)
        {
            // riders[i] is a player's number and picks shape, colour and edge at once, so it must
            // be an index that both palettes have.
            var hero = new Sketch().Card(Outline.Player(riders[i], 28), Player[riders[i]], PlayerEdge[riders[i]], 6);
            // Centres the row whatever its length: three riders stand at -62, 0 and 62, at heights
            // -122, -130 and -122, tilted by -12, 2 and 16. Under puts them behind the body, and
            // Late lets each follow a little after the one before. The poses know only rider0 to
            // rider3, so a fifth rider would not be hidden by the empty ones.
            friend.Add("rider" + i, null, hero, (i - (riders.Length - 1) / 2f) * 62, -122 - i % 2 * 8, "body", i * 14 - 12).Late(3 + i * 2).Under();
        }
        return friend;
    }

    /// <summary>Legs, arms and hood on its body.</summary>
    public static void AddFlaps(Figure friend)
    {
        // The hinge is at y 0, and the outline goes on 14 below it, so that flap and body overlap
        // while it moves. The tip lies at 1.13 times high: flap(72, 104) goes up to about -117.5.
        static VectorPath flap(float half, float high) => Cuts.Out(
            $"{-half} 14, {-half} 0, {half * -0.22f} {-high} ~0.05, " +
            $"{half * -0.08f} {high * -1.13f} {half * 0.08f} {high * -1.13f} {half * 0.22f} {-high}, {half} 0 ~0.05, {half} 14");
        static Sketch lined(float half, float height) => new Sketch(flap(half, height), KRAFT).Fill(flap(half * 0.74f, height * 0.76f), LINING);
        // The legs hang at y 98 and reach down to 148, of which the body, ending at 113, covers
        // all but 35. The claw scene sets the letter on its belt by that 148.
        foreach (var (leg, x) in new[] { ("legl", -58f), ("legr", 58f) })
            friend.Add(leg, Outline.Polygon(-44, -20, 44, -20, 34, 50, -34, 50).Pillow(16), FOLD, x, 98, "body").Under();
        // The hinges lie 9 inside the body's edges: 116 of 125 at the sides, 104 of 113 on top.
        // Left and right are the same flap, turned by -90 and 90.
        friend.Flap("left", "body", flap(72, 104), lined(72, 104), FOLD, -116, 26, -90);
        friend.Flap("right", "body", flap(72, 104), lined(72, 104), FOLD, 116, 26, 90);
        friend.Flap("hood", "body", flap(108, 118), lined(108, 118), FOLD, 0, -104);
    }

    /// <summary>The sun is a pleated fan. When it is afraid, it folds up.</summary>
    public static Figure Sun(Document book)
    {
        // An odd count gives one pleat at angle 0 with as many on either side, and a multiple of 3
        // lets the three lengths go round without a break.
        const int pleats = 15;
        var sun = new Figure(book, "SUN", new Poses("""
            happy   smile 1 open 0.7 looky -0.2
            warm    smile 0.8 lid 0.16 tilt -12 fan -0.16
            scared  smile -0.7 open 0.6 mouth -0.4 looky 0.6 fan -0.88 squash -0.03
            shiver  smile -0.7 open 0.5 mouth -0.4 looky 0.6 fan -0.84 squash -0.01 turn 3
            asleep  smile 0.5 open 0 lid 1 fan -0.95
            peek    smile 0.1 open 0 lidl 1 lidr 0.4 fan -0.9
            grumpy  smile -0.6 open 0 lid 0.5 tilt 20 fan -0.84
            """)) { Edge = SUN_EDGE, Thickness = 12 };
        for (var i = 0; i < pleats; i++)
        {
            // Pleat 0 stands at -168 degrees and pleat 14 at 168, each 24 from the next. With fan
            // at -0.88 only 0.12 of that is left, so the whole fan fits between -20.2 and 20.2
            // degrees.
            var (angle, reach) = (360f * (i - pleats / 2) / pleats, i % 3 == 0 ? 262 : i % 3 == 1 ? 226 : 204);
            sun.Add("pleat" + i, Outline.Polygon(-24, -110, -reach * 0.2f, -reach + 26, 0, -reach, reach * 0.2f, -reach + 26, 24, -110), TAPE)
                .Shade(Outline.Polygon(0, -100, 0, -reach, reach * 0.3f, -reach, 30, -100), PLEAT)
                .Late(i).Placed(pose => new Spot(0, 0, 1, 1, angle * (1 + pose["fan"])));
        }
        // InFront, because the pleats start 110 from the middle and the disc of 134 has to cover
        // their feet.
        sun.InFront().Add("disc", Outline.Circle(134), Cream);
        return sun.Eye("disc", -52, -8, 21, -1, Cream, true).Eye("disc", 52, -8, 21, 1, Cream, true).Mouth("disc", 0, 30, 72, TONGUE);
    }

    /// <summary>A bird is a card: one corner round, three square.</summary>
    public static Figure Bird(Document book)
    {
        var bird = new Figure(book, "BIRD", new Poses("""
            up    wing 1 turn -6
            down  wing -0.9 y -16 turn 4
            """)) { Edge = MINT_EDGE, Thickness = 8 };
        bird.Add("beak", Outline.Polygon(-6, -14, 34, 2, -6, 16).Soft(5), KRAFT, 50, -20);
        bird.Add("tail", Outline.Polygon(0, -12, -54, -30, -40, 14, 0, 16).Soft(4), MINT, -44, -20);
        bird.Add("body", Outline.Card(112, 92, 0, 6, 70, 6), MINT);
        bird.Eye("body", 26, -18, 11, 1, MINT_EDGE, true);
        // The card reaches from y -84 to 0, so its lower edge is the hinge. Scaling its height
        // from 1 to -0.9 folds it through flat to the other side, and that is the beat of the
        // wing. Placed gives the whole place anew, hence -14, 4 a second time.
        bird.InFront().Add("wing", Outline.Card(76, 84, 50, 4, 4, 4).At(-10, -42), MINT_LIGHT, -14, 4).Placed(pose => new Spot(-14, 4, 1, pose["wing"]));
        return bird;
    }

    /// <summary>The DJ is a roll of tape. It spins around its own face, and mends what the blades have cut.</summary>
    public static Figure Dj(Document book)
    {
        var dj = new Figure(book, "DJ", new Poses("""
            beat   smile 1 open 0.6 lookx -0.4 looky 0.4 head 5 head.y 10 left 8 right -16
            off    smile 1 open 0.2 lid 0.4 lookx 0.4 looky 0.4 head -5 head.y -10 left -10 right 10 roll 50
            cheer  smile 1 open 1 looky -0.6 head 0 head.y -16 left 128 right -128 roll 120
            """)) { Edge = PLUM_EDGE, Thickness = 12 };
        // strips of tape, stuck to both records
        dj.Add("left", Outline.Bar(-20, 0, 40, 176), TAPE, -96, -20, null, 34);
        dj.Add("right", Outline.Bar(-20, 0, 40, 176), TAPE, 96, -20, null, -34);
        dj.Add("body", Outline.Polygon(-70, 0, 70, 0, 96, 130, -96, 130).Pillow(30), PLUM, 0, 40);
        dj.InFront().Add("head", Outline.Circle(84), PLUM, 0, -60);
        dj.Eye("head", -30, -8, 17, -1, PLUM, true).Eye("head", 30, -8, 17, 1, PLUM, true).Mouth("head", 0, 22, 48, TONGUE);
        // The roll hangs on the head and nods with it, while its own turn comes on top. Its hole
        // of 82 is a little smaller than the head's 84, so no gap shows. The two wedges lie
        // opposite each other; on a plain ring one could not see it spin.
        dj.InFront().Add("roll", Outline.Ring(138, 82), TAPE, 0, 0, "head").Shade(Outline.Ring(94, 82), FOLD)
            .Shade("0 0, 60 -200, 130 -160", PLEAT).Shade("0 0, -60 200, -130 160", PLEAT);
        // Covers the lower end of the body: its top edge is at 196 - 37 = 159, and the body goes
        // down to 170.
        dj.InFront().Add("desk", Outline.Card(460, 74, 0, 30, 0, 0), PLUM_EDGE, 0, 196);
        foreach (var (record, x) in new[] { ("recordl", -128f), ("recordr", 128f) })
            dj.Add(record, Outline.Ellipse(92, 26), Ink, x, 150).Shade(Outline.Ellipse(34, 10), TAPE);
        return dj;
    }

    public static void DrawCaged(Document book)
    {
        // Frame 61 below is one past the end of the 60 frames. Its pose equals that of frame 1, so
        // the clip repeats without a jump.
        var letter = Letter(book);
        letter.Play(FX_FRIENDSECTION_LOVE_END_SAD, 60, "1 sad 31 slump 61 sad");
        letter.Waits("FX_FRIENDSECTION_", "happy", "calm");
    }

    public static void DrawLost(Document book) => Letter(book).Waits("FX_ITS_OVER_FRIEND", "sad", "slump");

    public static void DrawSun(Document book)
    {
        var sun = Sun(book);
        sun.Play(FX_PARADISE_SUN, 120, "1 happy 61 warm 121 happy");
        // Ends on scared and not on its first pose: the fright is reached at 24 and kept until 60,
        // so this clip does not close into a loop as the one above does.
        sun.Play(FX_PARADISE_SUN_SCARED, 60, "1 happy 24 scared! 60 scared");
    }

    public static void DrawDj(Document book)
    {
        var dj = Dj(book);
        dj.Play(FX_CREDITS_PARTY_DJ_1, 60, "1 beat 31 off 61 beat");
        dj.Play(FX_CREDITS_PARTY_DJ_2, 60, "1 off 31 beat 61 off");
        dj.Play(FX_CREDITS_PARTY_DJ_3, 60, "1 beat 31 cheer~ 61 beat");
    }

    /// <summary>From below the left corner across the whole view, and gone for a while.</summary>
    public static void DrawBird(Document book)
    {
        // The flapping clip is made first, as the flight places it by its name. Its 24 frames go
        // 25 times into 600, so the wings are back at their start when the flight begins again.
        Bird(book).Play("TUTO_BIRD_FLAPS", 24, "1 up 13 down 25 up");
        // The flight is over at 240. For the other 360 frames the bird stays at 1500, -780, until
        // the clip starts over.
        book.Symbol(FX_TUTO_BIRD, 600).Put("TUTO_BIRD_FLAPS").Scale(0.5f)
            .To(90, EasingFloat.Ease.EaseOutQuad).At(420, -330).To(240, EasingFloat.Ease.EaseInQuad).At(1500, -780).Scale(0.3f);
    }
}
