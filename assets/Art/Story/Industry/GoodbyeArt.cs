/*
 * Builds the farewell at the door as a single timeline of 2332 frames. Draw opens the symbol and
 * hands it to one helper after another; what is put later lies in front, so the order of these
 * calls is the depth. The helpers pass nothing to each other and agree through the frame
 * constants, so a shifted cue has to suit the letter, the four, the card and the view alike. The
 * room behind the door belongs to the same scene, 1500 units lower, and the view jumps down to it
 * and back.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using static Qvx.Assets.TowerYardArt;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A letter can bring you to the door, but it cannot go in with you. They laugh until nobody laughs; then it turns round for the only time, and one
/// sees what is on its front.
/// </summary>
static class GoodbyeArt
{
    /// <summary>
    /// Frames of the whole scene; scripts and moves are written as offsets from them. The gaps
    /// count too: the letter walks home in 60 of the 80 frames from SILENT to TURNS. FIVES repeats
    /// the first entry of CLAPS, and the two have to move together.
    /// </summary>
    const int HUG = 162, SLIP = 250, STUCK = 318, SIDEWAYS = 382, BREATH = 440, LAUGH = 478, SILENT = 520, TURNS = 600, FRONT = 690, CARD = 900, GIVES = 1010,
        SPLASH = 1335, HIDES = 1520, FOUND = 1660, FIVES = 1866, GOES = 2010, CALM = 2170, FRAMES = 2332;
    /// <summary>Flap against card, four times.</summary>
    static readonly int[] CLAPS = [1866, 1896, 1926, 1956];
    const float SIZE = 0.56f, STANDS = -64, HOME = -150, SLOT_X = DOOR_X - 2290, SLOT_Y = DOOR_Y - 56 - 120, GROUND = -16, INSIDE_Y = 1500;
    /// <summary>
    /// Worked out from the last two stairs, so it follows when they are moved. The four draw up
    /// here; by FRAMES - 20 they are 6 units apart, then the first keeps its size and the others
    /// shrink to 0.3.
    /// </summary>
    static readonly float RUN_UP = STAIRS[^2].X - STAIRS[^1].X;

    public static Symbol Draw(Document book)
    {
        var scene = book.Symbol("GOODBYE", FRAMES);
        drawMoon(scene);
        drawInside(scene);
        drawWheel(scene);
        drawLetter(scene);
        drawCard(scene);
        drawPlayers(scene);
        drawTears(scene);
        // A larger scale shows more. Two holds on neighbouring frames make a cut, because the
        // second already has the new place: 302 is at the door, 303 is inside, and 581 is outside
        // again. The last pose equals the first, so the view ends where it began.
        scene.Put(book.Place(), "camFollowMc").At(0, -40).Scale(1).To(60).At(HOME + 60, -90).Scale(0.66f).To(HUG + 10).At(HOME, -70).Scale(0.46f)
            .Hold(SLIP - 10)
            .To(SLIP + 30).At(60, -90).Scale(0.7f).Hold(STUCK - 16)
            // inside: two eyes in the slot. The view does not move until nobody laughs
            .Hold(STUCK - 15).At(0, INSIDE_Y + 20).Scale(0.6f).Hold(SILENT).Hold(SILENT + 1).At(0, INSIDE_Y + 60).Scale(1.6f).Hold(TURNS - 20)
            .Hold(TURNS - 19).At(HOME, -70).Scale(0.62f).To(FRONT).At(HOME, -62).Scale(0.36f).Hold(CARD - 40)
            .To(CARD + 20).At(HOME + 40, -80).Scale(0.6f).Hold(SPLASH - 30).To(SPLASH + 20).At(HOME + 40, -100).Scale(0.76f).Hold(HIDES).To(HIDES + 60)
            .At(HOME + 10, -90).Scale(0.52f)
            .Hold(FOUND + 60).To(FIVES - 20).At(HOME + 120, -90).Scale(0.6f).Hold(CLAPS[^1] + 20).To(GOES + 40).At(40, -90).Scale(0.72f)
            // and away, as far as one can
            .To(CALM + 90).At(-60, -200).Scale(1.5f).To(FRAMES - 6).At(0, -40).Scale(1).Hold(FRAMES);
        // It halts on the first frame as well as the last. The letter, the wheel and the four
        // begin on frame 2, so none of them is to be seen while it waits.
        return scene.Stop(1, FRAMES);
    }

    /// <summary>It stands behind them as long as they are together. Whoever stays has only the light from above.</summary>
    static void drawMoon(Symbol scene)
    {
        const float x = HOME - 40, y = STANDS - 56, deck = -9;
        // Within cuts the discs off at the deck. The bar is in the moon's own coordinates, with
        // its lower edge at deck - y = -9 + 120 = 111; the largest radius is 232, and the rest
        // would hang below the deck.
        VectorShape disc(float radius, uint colour) => new(Outline.Circle(radius)) { Fill = colour, Within = Outline.Bar(-400, -400, 800, 400 + deck - y) };
        scene.Put(new Sketch { Detail = 0.6f }.Add(disc(232, 0xFF323C7E)).Add(disc(198, 0xFF4C58A6)).Add(disc(160, 0xFFE3E6FA))).Until(FRAMES - 1).At(x, y)
            .Alpha(0).Hold(30).To(100).Alpha(1).Hold(GOES + 60).To(CALM + 60).Alpha(0);
        scene.Put(new Sketch(Outline.Polygon(-24, -900, 24, -900, 150, deck, -150, deck), Alpha(Cream, 0.1f))).From(GOES + 60).At(HOME, 0)
            .Alpha(0).To(CALM + 60).Alpha(1);
    }

    /// <summary>Behind the door it is dark, but for a slot.</summary>
    static void drawInside(Symbol scene)
    {
        var book = scene.Document;
        // The room is there from 298 to 600, longer at both ends than the view stays in it (303 to
        // 580), so neither cut meets an empty place.
        scene.Flat(-1300, INSIDE_Y - 800, 2600, 1600, 0xFF080818).During(STUCK - 20, TURNS);
        scene.Put(new Sketch(Outline.Polygon(-150, 40, 150, 40, 420, 260, -420, 260), Alpha(Cream, 0.16f))).During(STUCK - 20, TURNS).At(0, INSIDE_Y - 120);
        scene.Put(EnvelopeArt.Slot).During(STUCK - 20, TURNS)
            .At(0, INSIDE_Y - 120);
        // its face is all that gets in
        var face = book.Symbol("GOODBYE_SLOT", TURNS - STUCK + 1);
        face.Put(EnvelopeArt.Eyes);
        // The lids hang from y -42, and low says how far: 44 reaches down to 2 while it holds its
        // breath, 22 only to -20 from SILENT on. Their frames count from STUCK, where the face
        // begins. During the laugh there are none.
        Sketch lids(float low) => new Sketch(Outline.Bar(-98, -42, 72, low), 0xFFE39A66).Fill(Outline.Bar(26, -42, 72, low), 0xFFE39A66);
        face.Put(lids(44)).From(BREATH - STUCK).Until(LAUGH - STUCK);
        face.Put(lids(22)).From(SILENT - STUCK);
        var piece = scene.Put(face.Stop(face.Frames)).During(STUCK, TURNS).At(0, INSIDE_Y - 120).Scale(0.2f, 1).To(STUCK + 8, Ease.EaseOutBack).Scale(1);
        foreach (var push in new[] { STUCK + 24, STUCK + 44 }) piece.Hold(push).To(push + 4, Ease.EaseOutQuad).At(0, INSIDE_Y - 112).To(push + 12)
            .At(0, INSIDE_Y - 120);
        piece.Hold(SIDEWAYS - 8).To(SIDEWAYS).At(-290, INSIDE_Y - 120).Scale(0.2f, 1).To(SIDEWAYS + 12, Ease.EaseOutBack).At(40, INSIDE_Y - 120).Scale(0.72f, 1)
            .Hold(BREATH).To(BREATH + 16).At(0, INSIDE_Y - 120).Scale(0.5f, 1).To(LAUGH - 4, Ease.Linear).Scale(0.46f, 1).To(LAUGH, Ease.EaseOutBack).Scale(1);
        // Three hops, from 484, 494 and 504. The last key is at 509, so the face is still before
        // SILENT at 520.
        for (var hop = LAUGH + 6; hop < SILENT - 6; hop += 10) piece.To(hop, Ease.Linear).At(0, INSIDE_Y - 116).To(hop + 5, Ease.Linear).At(0, INSIDE_Y - 122);
        // lines around it: it pushes
        for (var i = 0; i < 6; i++)
            scene.Put(new Sketch(Outline.Box(30, 5), Cream)).During(STUCK + 24, SIDEWAYS - 8).At((i - 2.5f) * 70, INSIDE_Y - 206).Turn(90 + (i - 2.5f) * 12)
                .Scale(0.2f, 1)
                .To(STUCK + 34).Scale(1).To(STUCK + 50).Scale(0.6f, 1).To(SIDEWAYS - 8).Scale(0.1f, 1);
    }

    static void drawWheel(Symbol scene)
    {
        // The script is a row of frames and poses. A pose named twice is kept in between: happy
        // lasts until 154, and lands is reached at 162. The parts are joined without a space, so
        // one has to end in a space itself.
        scene.Act(PinwheelArt.Pinwheel(scene.Document), 2, FRAMES,
            $"2 happy {HUG - 8} happy {HUG} lands! {SLIP - 20} lands {SLIP} happy {STUCK} sad {SPLASH} up! " + Round(SPLASH + 20, HIDES, 16, "upr", "up")
                + $"{HIDES} happy {FIVES} happy {GOES} sad {CALM} droop {FRAMES} sad")
            .At(HOME - 130, GROUND - 60).Hold(HUG - 30).To(HUG, Ease.EaseInQuad).At(HOME + 16, GROUND - 40).Scale(0.8f).Hold(SLIP - 20)
            .To(SLIP + 10, Ease.EaseOutBack).At(HOME - 130, GROUND - 60).Scale(1)
            .Hold(FRAMES);
    }

    static void drawLetter(Symbol scene)
    {
        var book = scene.Document;
        var letter = FriendArt.Letter(book);
        // its arms around everybody
        var piece = scene.Act(letter, 2, TURNS - 1,
            $"2 emptyhappy 100 emptykind {HUG - 10} emptykind {HUG} emptyfloats! {SLIP - 16} emptyfloats {SLIP} emptyhappy {STUCK - 40} emptyhappy "
            + $"{STUCK - 20} emptyrunr "
                + $"{TURNS} emptysad").Scale(SIZE).At(HOME, STANDS);
        // It goes home while the view is inside: it leaves the slot at 520 and is back at 580, one
        // frame before the cut to the yard. If it took longer, one would see it slide.
        piece.Hold(STUCK - 50).To(STUCK - 20, Ease.EaseInQuad).At(SLOT_X - 90, STANDS).Hold(SILENT).To(TURNS - 20).At(HOME, STANDS);

        // the front: a stamp, and a picture of somebody in a bow tie. So that was the way, all the time
        var front = book.Symbol("GOODBYE_FRONT", CARD - TURNS + 60);
        front.Put(new Sketch().Card(Outline.Box(250, 226).Pillow(30, 0.012f), Cream, CreamEdge, 12));
        front.Put(EnvelopeArt.Stamp(book)).At(EnvelopeArt.STAMP_X, EnvelopeArt.STAMP_Y).Turn(EnvelopeArt.STAMP_TURN);
        front.Put(GuestArt.Small(book).Play(book.Symbol("GOODBYE_GUEST", 120), "1 smart 60 smart 75 glad~ 121 smart")).At(14, 22).Scale(0.56f);
        foreach (var leg in new[] { -58, 58 }) front.Put(new Sketch(Outline.Polygon(-44, -10, 44, -10, 34, 40, -34, 40).Pillow(16), 0xFFE39A66)).At(leg, 124);
        foreach (var side in new[] { -1, 1 })
            front.Put(new Sketch(Cuts.Out("0 -62, 96 -14 ~0.1, 96 18, 0 62 ~0.1"), 0xFFF4B988)).At(side * 118, 26).Scale(side, 1).To(60).Turn(side * 7).To(120)
                .Turn(0);
        // The front closes to a width of 0.04 by 924, and the letter opens from 0.04 at 930, so
        // they change places while hardly anything of either shows.
        scene.Put(front.Stop(front.Frames)).During(TURNS, CARD + 30).At(HOME, STANDS).Scale(0.04f, SIZE).To(TURNS + 26, Ease.EaseOutBack).Scale(SIZE)
            .Hold(CARD).To(CARD + 24, Ease.EaseInQuad).Scale(0.04f, SIZE);

        var stays = scene.Act(letter, CARD + 30, FRAMES,
            $"{CARD + 30} emptykind {GIVES} emptykind {GIVES + 40} emptyhappy {GIVES + 140} emptysad {SPLASH - 20} emptysad {SPLASH} emptywhee! "
                + Round(SPLASH + 24, HIDES - 10, 20, "emptywhee", "emptyhappy")
                + $"{HIDES} emptyhappy {HIDES + 60} emptypeek {HIDES + 100} emptyoh {FOUND} emptyhappy! "
                + claps() + $"{GOES} emptykind~ " + Round(GOES + 30, CALM, 22, "emptyhappy", "emptykind") + $"{CALM + 30} parcel~ {FRAMES} parcel")
            .Scale(0.04f, SIZE).At(HOME, STANDS).To(CARD + 50, Ease.EaseOutBack).Scale(SIZE);
        // A clap takes 24 frames: off at 1854, hit at 1866, home at 1878. The next sets out at
        // 1884; entries of CLAPS less than 24 apart would run into each other.
        foreach (var clap in CLAPS) stays.Hold(clap - 12).To(clap, Ease.EaseInQuad).At(HOME + 14, STANDS).Turn(9).To(clap + 12, Ease.EaseOutQuad)
            .At(HOME, STANDS).Turn(0);
        // it folds its hands, so that nobody sees them shake, and waits
        for (var frame = CALM + 40; frame < FRAMES - 6; frame += 6) stays.To(frame, Ease.Linear).At(HOME + (frame / 6 % 2 == 0 ? 0.8f : -0.8f), STANDS);
        // The steps of 6 above raise frame / 6 by one each time, so the sides alternate: 2210
        // gives 368 and +0.8, 2216 gives 369 and -0.8. This key brings it to rest.
        stays.To(FRAMES - 2).At(HOME, STANDS);

        static string claps()
        {
            var line = "";
            foreach (var clap in CLAPS) line += $"{clap - 14} emptykind {clap} emptywhee! ";
            return line;
        }
    }

    /// <summary>Four holes, in which somebody is missing.</summary>
    static void drawCard(Symbol scene)
    {
        scene.Put(EnvelopeArt.Card()).During(CARD + 50, GOES + 96).At(HOME, STANDS - 40).Scale(0.4f)
            .To(CARD + 90, Ease.EaseOutBack).At(HOME + 90, STANDS - 50).Scale(1)
            .Turn(-6)
            .Hold(GIVES).To(GIVES + 40).At(HOME + 190, GROUND - 46).Turn(0).Hold(SPLASH - 10).To(SPLASH + 10).At(HOME + 230, GROUND - 6).Turn(3).Hold(GOES)
            .To(GOES + 20).At(HOME + 240, GROUND - 50).Turn(0).To(GOES + 76, Ease.Linear).At(SLOT_X - 60, SLOT_Y).To(GOES + 96, Ease.EaseInQuad)
            .At(SLOT_X, SLOT_Y).Scale(0.1f, 1);
    }

    static void drawPlayers(Symbol scene)
    {
        var book = scene.Document;
        for (var i = 0; i < 4; i++)
        {
            var home = HOME + 120 + i * 44;
            // A player is three pieces: in the yard until it is through the slot, in the dark
            // room, and outside again from 582, right after the view has come back. Each has its
            // own keys, so the way in can be changed without touching the way out.
            Piece there(int from, int to) => scene.Put(book.Player(i + 1, 20)).During(from, to);
            there(2, SLIP + 62 + i * 5).At(HOME + 150 + i * 10, GROUND).HopsTo(20 + i * 4, 60 + i * 4, home, GROUND, 20, 40)
                .HopsTo(HUG - 18 + i * 3, HUG, HOME - 50 + i * 34, GROUND - 110, 18, 40).HopsTo(SLIP - 14, SLIP + 6 + i * 2, home, GROUND, 20, 60)
                // through the slot, one after the other
                .Hold(SLIP + 22 + i * 8).To(SLIP + 46 + i * 5, Ease.EaseOutQuad).At(SLOT_X - 50, SLOT_Y - 24).Turn(180).To(SLIP + 60 + i * 5, Ease.EaseInQuad)
                .At(SLOT_X, SLOT_Y).Scale(0.2f, 0.7f);
            var inside = there(STUCK - 20, TURNS).At((i - 1.5f) * 62, INSIDE_Y + 96).Scale(1.3f);
            // The limit leaves 504 as the latest start, for the third of them. It lands on 520, so
            // nobody is in the air once it is silent.
            for (var hop = LAUGH + i * 4; hop < SILENT - 12; hop += 18) inside.HopsTo(hop, hop + 16, (i - 1.5f) * 62, INSIDE_Y + 96, 16, 34);

            var last = i == 3;
            var out_ = there(TURNS - 18, FRAMES - 1).At(SLOT_X, SLOT_Y).Scale(0.2f, 0.7f)
                // out of the slot again
                .Hold(TURNS - 16 + i * 6).To(TURNS - 4 + i * 6, Ease.EaseOutQuad).At(SLOT_X - 60, SLOT_Y - 50).Scale(1)
                .To(TURNS + 14 + i * 4, Ease.EaseInQuad).At(home, GROUND).HopsTo(GIVES + 40 + i * 5, GIVES + 70 + i * 5, home, GROUND, 15, 26);
            // The step of 32 raises hop / 32 by one each time, which alternates the sides: 1341
            // gives 41 and -10, 1373 gives 42 and 26. The last hop lands at 1512, before HIDES.
            for (var hop = SPLASH + 6 + i * 5; hop < HIDES - 20; hop += 32) out_.HopsTo(hop, hop + 28, home + (hop / 32 % 2 == 0 ? 26 : -10), GROUND, 28, 60);
            // the smallest would like to stay
            if (last) out_.HopsTo(HIDES, HIDES + 34, HOME, STANDS - 60, 34, 60).To(HIDES + 44).Scale(0.7f).At(HOME, STANDS + 6).To(HIDES + 46).Scale(0)
                .Hold(FOUND)
                .To(FOUND + 4).Scale(0.8f).At(HOME, STANDS - 70).HopsTo(FOUND + 20, FOUND + 50, home, GROUND, 30, 70).To(FOUND + 54).Scale(1);
            else out_.HopsTo(HIDES + 60 + i * 6, HIDES + 90 + i * 6, home - 30, GROUND, 30, 20).HopsTo(FOUND + 8, FOUND + 30, home, GROUND, 22, 50);
            // each of them once
            out_.Hold(CLAPS[i] - 14).To(CLAPS[i], Ease.EaseInQuad).At(HOME + 92, STANDS - 30).To(CLAPS[i] + 16, Ease.EaseOutQuad).At(home, GROUND)
                // they take a run-up; from there the first goes on alone
                .HopsTo(GOES + 16 + i * 6, GOES + 100 + i * 6, RUN_UP - i * 30, GROUND, 14, 30).Hold(CALM + 90)
                .To(FRAMES - 20).At(RUN_UP - i * 6, GROUND).To(FRAMES - 2).Scale(i == 0 ? 1 : 0.3f);
            scene.Put(book.Once("GOODBYE_CLAP", puff => puff.Sparks(150, Cream), Puffs.FRAMES)).During(CLAPS[i], CLAPS[i] + Puffs.FRAMES - 1)
                .At(HOME + 80, STANDS - 30);
        }
    }

    /// <summary>A last splash fight, with tears.</summary>
    static void drawTears(Symbol scene)
    {
        var drop = new Sketch(Cuts.Drop(30, 1, 9), 0xFFCFE8FF);
        // One drop every 7 frames, the last at 1496. Even ones fly from x -120 to 30, odd ones
        // from 50 to -100, so the two streams cross.
        for (var i = 0; i < 24; i++)
        {
            var from = SPLASH + i * 7;
            float side = i % 2 == 0 ? 1 : -1, x = HOME + (i % 2 == 0 ? 30 : 200);
            scene.Put(drop).During(from, from + 34).At(x, STANDS - 30).Turn(side * -60).To(from + 14, Ease.EaseOutQuad)
                .At(x + side * 70, STANDS - 130 - i % 3 * 20).Turn(side * -90)
                .To(from + 34, Ease.EaseInQuad).At(x + side * 150, GROUND).Turn(0);
        }
    }
}
