/*
 * Writes the intro film as one symbol of 600 frames: Draw makes it, and drawIntro puts each thing
 * on its timeline, from back to front. Most times count from the snip and the beat in
 * FullScreenVideo. Up to the snip a flat printed card hangs there; on the snip a sheet with holes
 * and four loose pieces take its place. placeOf keeps card, cut marks and pieces in line. hop
 * continues a piece's own timeline, so the calls for one piece go in order of time.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The first film. It shows where the players come from: they were cut out of a card.</summary>
static class SequenceArt
{
    const int BEAT = 30, PLAYERS = 4;
    const float MID_X = 640, MID_Y = 360, FLOOR = 590, CARD_Y = 250;

    public static void Draw(Document book) => drawIntro(book.Symbol(FullScreenVideo.INTRO.id!, 600));

    static float placeOf(int player) => MID_X + FeastCard.Place(player);
    static Sketch piece(int player) => new Sketch { Detail = 1.5f }.Card(Outline.Player(player, 52), Player[player], PlayerEdge[player], 8);

    /// <summary>Four clicks, a cut, and a beat: four dancers fall out of their card and find that they can hop. Somebody shy takes the card away.</summary>
    static void drawIntro(Symbol intro)
    {
        // This beat comes from the film's own timing and is not the constant BEAT, which times the
        // card's arrival and the closing fade. The card is carried off between away and gone,
        // three beats.
        const int beat = FullScreenVideo.INTRO_BEAT, snip = FullScreenVideo.SNIP, away = snip + 3 * beat, gone = snip + 6 * beat;
        var book = intro.Document;
        paint(intro, Layer2, 1, intro.Frames);
        intro.Put(new Sketch(Outline.Box(1400, 300), Layer1)).At(MID_X, FLOOR + 170);

        // It ends one frame before the snip, in the pose in which the sheet with holes begins:
        // same place, same turn of -2. Change one and the swap shows as a jump.
        intro.Put(printed()).Until(snip - 1).At(MID_X, -300).Turn(-9).To(BEAT, Ease.EaseOutBack).At(MID_X, CARD_Y).Turn(-2);
        // a click, and one more of them is marked for cutting
        for (var player = 1; player <= PLAYERS; player++)
        {
            var click = FullScreenVideo.clickOf(player);
            // The marks are shifted by 9, 3, -3 and -9 for players 1 to 4, because the card below
            // them hangs at a slant.
            intro.Put(new Sketch().Add(new VectorShape(Outline.Player(player, 70)) { Stroke = Cutline, StrokeWidth = 6, DashOn = 18, DashOff = 12 }))
                .During(click, snip - 1).At(placeOf(player), CARD_Y + (2.5f - player) * 6).Scale(1.5f).To(click + 8, Ease.EaseOutBack).Scale(1);
        }

        var holes = intro.Put(FeastCard.Sheet(true))
            .From(snip).At(MID_X, CARD_Y).Turn(-2)
            .To(snip + 4).At(MID_X - 16, CARD_Y + 10).Turn(3)
            .To(snip + 14).At(MID_X, CARD_Y).Turn(-2)
            .To(away, Ease.EaseInOutSine).At(MID_X + 60, CARD_Y - 60).Turn(5).To(away + beat, Ease.EaseInOutSine).At(MID_X + 190, CARD_Y - 30).Turn(8);
        var letter = FriendArt.Letter(book).Play(book.Symbol("INTRO_LETTER", 2 * beat), $"1 carry {beat + 1} scared {2 * beat + 1} carry");
        intro.Put(letter).From(away).At(1500, CARD_Y + 60).Turn(-6).To(away + beat, Ease.EaseOutQuad).At(1196, CARD_Y + 40).Turn(-12)
            .Hold(away + 2 * beat).To(gone, Ease.EaseInQuad).At(1196 + 900, CARD_Y + 40).Turn(2);
        // Same frames, ease and distance of 900 as the friend's exit above, so the card stays in
        // its hands.
        holes.Hold(away + 2 * beat).To(gone, Ease.EaseInQuad).At(MID_X + 190 + 900, CARD_Y - 30).Turn(12);

        for (var player = 1; player <= PLAYERS; player++)
        {
            var part = intro.Put(piece(player)).From(snip).At(placeOf(player), CARD_Y).Scale(1.1f);
            // They land 19, 22, 25 and 28 frames after the snip, one behind the other.
            var landed = snip + 16 + player * 3;
            part.To(landed, Ease.EaseInQuad).At(placeOf(player), FLOOR).Turn(player % 2 == 0 ? -20 : 14)
                .To(landed + 4, Ease.EaseOutQuad).Scale(1.4f, 0.75f).Turn(0).To(landed + 12).Scale(1.1f);
            // one tries it, then the next; then they see each other, and it is a dance
            hop(part, snip + (player + 1) * beat, placeOf(player), 60 + player * 22);
            // Once the card is gone they grow and spread to 1.35 times their distance from the
            // middle. The later hops repeat this x and the raised floor, or the pieces would slide
            // back.
            part.Hold(gone).To(gone + beat / 2, Ease.EaseInOutSine).Scale(1.7f).At(MID_X + (placeOf(player) - MID_X) * 1.35f, FLOOR - 30);
            // Starts at 7 because the spreading ends six and a half beats after the snip. High and
            // low hops alternate: at 7 players 1 and 3 go up 190 and the others 90, at 8 it is the
            // other way round.
            for (var i = 7; snip + i * beat < intro.Frames - beat; i++)
                hop(part, snip + i * beat, MID_X + (placeOf(player) - MID_X) * 1.35f, (i + player) % 2 == 0 ? 190 : 90, FLOOR - 30);
        }

        foreach (var isFront in new[] { false, true })
        {
            var half = ShearsArt.Half(book, isFront, isFront ? 57 : 123, 2 * beat);
            // they come fast: unseen, they get their fine pixels before
            intro.Put(half).During(BEAT, snip - 2 * beat - 1).At(1076, CARD_Y).Scale(1.6f).Alpha(0.001f);
            // The angles of the two halves add up to 180 at each step, which keeps the shears
            // symmetrical. They are closed exactly on the snip, when the card is swapped.
            intro.Put(half).During(snip - 2 * beat, snip + 2 * beat).At(1900, CARD_Y).Turn(isFront ? 52 : 128).Scale(1.6f)
                .To(snip - beat / 2, Ease.EaseOutQuad).At(1076, CARD_Y).Hold(snip - 5)
                .To(snip, Ease.EaseInQuad).Turn(isFront ? 84 : 96).Hold(snip + 10)
                .To(snip + beat, Ease.EaseOutBack).Turn(isFront ? 60 : 120)
                .To(snip + 2 * beat, Ease.EaseInQuad).At(1900, CARD_Y - 60);
        }
        close(intro);
    }

    /// <summary>The card with all four still on it, flat and without a care.</summary>
    static Sketch printed()
    {
        var whole = FeastCard.Sheet(false);
        for (var player = 1; player <= PLAYERS; player++) whole.Fill(Outline.Player(player, 55).At(placeOf(player) - MID_X, 0), Player[player]);
        return whole;
    }

    static void paint(Symbol symbol, uint colour, int from, int to) => symbol.Put(new Sketch(Outline.Box(1400, 840), colour)).During(from, to).At(MID_X, MID_Y);

    /// <summary>
    /// Takes 20 frames, ten up and ten down, and any move sideways is done by the top. The next hop
    /// of the same piece has to start at least that much later.
    /// </summary>
    static void hop(Piece part, int frame, float x, float height, float floor = FLOOR) =>
        part.Hold(frame).To(frame + 10, Ease.EaseOutQuad).At(x, floor - height).To(frame + 20, Ease.EaseInQuad).At(x, floor);

    /// <summary>
    /// Put last, so that the black covers everything; it fades in over the last 30 frames.
    /// </summary>
    static void close(Symbol symbol) =>
        symbol.Put(new Sketch(Outline.Box(1400, 840), 0xFF000000)).From(symbol.Frames - BEAT).At(MID_X, MID_Y).Alpha(0).To(symbol.Frames, Ease.Linear).Alpha(1);
}
