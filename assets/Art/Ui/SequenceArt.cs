using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The game's long sequences. The first shows where the players come from: they were cut out of a card. The last one brings them back.
/// </summary>
static class SequenceArt
{
    const int BEAT = 30, PLAYERS = 4;
    const float MID_X = 640, MID_Y = 360, FLOOR = 590, CARD_Y = 250;

    public static void Draw(Document book)
    {
        drawIntro(book.Symbol(FullScreenVideo.INTRO.id!, 600));
    }

    static float placeOf(int player) => MID_X + (player - (PLAYERS + 1) / 2f) * 170;
    static Sketch piece(int player) => new Sketch { Detail = 1.5f }.Card(Outline.Player(player, 52), Player[player], PlayerEdge[player], 8);

    static Sketch card(bool isCut)
    {
        var card = new Sketch().Card(Outline.Card(760, 300, 0, 60, 0, 0), Cream, CreamEdge, 12);
        for (var player = 1; isCut && player <= PLAYERS; player++) card.Cut(Outline.Player(player, 55).At(placeOf(player) - MID_X, 0));
        return card;
    }

    /// <summary>Four clicks, a cut, and a beat: four dancers fall out of their card and find that they can hop. Somebody shy takes the card away.</summary>
    static void drawIntro(Symbol intro)
    {
        const int beat = FullScreenVideo.INTRO_BEAT, snip = FullScreenVideo.SNIP, away = snip + 3 * beat, gone = snip + 6 * beat;
        var book = intro.Document;
        paint(intro, Layer2, 1, intro.Frames);
        intro.Put(new Sketch(Outline.Box(1400, 300), Layer1)).At(MID_X, FLOOR + 170);

        intro.Put(printed()).Until(snip - 1).At(MID_X, -300).Turn(-9).To(BEAT, Ease.EaseOutBack).At(MID_X, CARD_Y).Turn(-2);
        // a click, and one more of them is marked for cutting
        for (var player = 1; player <= PLAYERS; player++)
        {
            var click = FullScreenVideo.clickOf(player);
            intro.Put(new Sketch().Add(new VectorShape(Outline.Player(player, 70)) { Stroke = Cutline, StrokeWidth = 6, DashOn = 18, DashOff = 12 }))
                .During(click, snip - 1).At(placeOf(player), CARD_Y + (2.5f - player) * 6).Scale(1.5f).To(click + 8, Ease.EaseOutBack).Scale(1);
        }

        var holes = intro.Put(card(true))
            .From(snip).At(MID_X, CARD_Y).Turn(-2)
            .To(snip + 4).At(MID_X - 16, CARD_Y + 10).Turn(3)
            .To(snip + 14).At(MID_X, CARD_Y).Turn(-2)
            .To(away, Ease.EaseInOutSine).At(MID_X + 60, CARD_Y - 60).Turn(5).To(away + beat, Ease.EaseInOutSine).At(MID_X + 190, CARD_Y - 30).Turn(8);
        var letter = FriendArt.Letter(book).Play(book.Symbol("INTRO_LETTER", 2 * beat), $"1 carry {beat + 1} scared {2 * beat + 1} carry");
        intro.Put(letter).From(away).At(1500, CARD_Y + 60).Turn(-6).To(away + beat, Ease.EaseOutQuad).At(1196, CARD_Y + 40).Turn(-12)
            .Hold(away + 2 * beat).To(gone, Ease.EaseInQuad).At(1196 + 900, CARD_Y + 40).Turn(2);
        holes.Hold(away + 2 * beat).To(gone, Ease.EaseInQuad).At(MID_X + 190 + 900, CARD_Y - 30).Turn(12);

        for (var player = 1; player <= PLAYERS; player++)
        {
            var part = intro.Put(piece(player)).From(snip).At(placeOf(player), CARD_Y).Scale(1.1f);
            var landed = snip + 16 + player * 3;
            part.To(landed, Ease.EaseInQuad).At(placeOf(player), FLOOR).Turn(player % 2 == 0 ? -20 : 14)
                .To(landed + 4, Ease.EaseOutQuad).Scale(1.4f, 0.75f).Turn(0).To(landed + 12).Scale(1.1f);
            // one tries it, then the next; then they see each other, and it is a dance
            hop(part, snip + (player + 1) * beat, placeOf(player), 60 + player * 22);
            part.Hold(gone).To(gone + beat / 2, Ease.EaseInOutSine).Scale(1.7f).At(MID_X + (placeOf(player) - MID_X) * 1.35f, FLOOR - 30);
            for (var i = 7; snip + i * beat < intro.Frames - beat; i++)
                hop(part, snip + i * beat, MID_X + (placeOf(player) - MID_X) * 1.35f, (i + player) % 2 == 0 ? 190 : 90, FLOOR - 30);
        }

        foreach (var isFront in new[] { false, true })
            intro.Put(ShearsArt.Half(book, isFront, isFront ? 57 : 123, 2 * beat)).During(snip - 2 * beat, snip + 2 * beat)
                .At(1900, CARD_Y).Turn(isFront ? 52 : 128).Scale(1.6f)
                .To(snip - beat / 2, Ease.EaseOutQuad).At(1076, CARD_Y).Hold(snip - 5)
                .To(snip, Ease.EaseInQuad).Turn(isFront ? 84 : 96).Hold(snip + 10)
                .To(snip + beat, Ease.EaseOutBack).Turn(isFront ? 60 : 120)
                .To(snip + 2 * beat, Ease.EaseInQuad).At(1900, CARD_Y - 60);
        close(intro);
    }

    /// <summary>The card with all four still on it, flat and without a care.</summary>
    static Sketch printed()
    {
        var whole = card(false);
        for (var player = 1; player <= PLAYERS; player++) whole.Fill(Outline.Player(player, 55).At(placeOf(player) - MID_X, 0), Player[player]);
        return whole;
    }

    /// <summary>Over the sea, into the cave, and down to where somebody is awake.</summary>
    static void drawDescent(Symbol descent)
    {
        const int cave = 480, dark = 1020, eyes = dark + 4 * BEAT;
        scene(descent, Place.Lagoon, 1, cave);
        march(descent, 1, cave, 590, 60);
        scene(descent, Place.Organ, cave, dark);
        march(descent, cave, dark, 560, 34);
        paint(descent, 0xFF0C1030, dark, descent.Frames);
        for (var player = 1; player <= PLAYERS; player++)
        {
            var part = descent.Put(piece(player)).From(dark).At(placeOf(player), -60).To(dark + BEAT + player * 6, Ease.EaseInQuad).At(placeOf(player), FLOOR);
            // all jump when it looks at them, and crowd together
            hop(part, eyes + 8, placeOf(player), 130);
            part.Hold(eyes + 3 * BEAT).To(eyes + 4 * BEAT, Ease.EaseOutQuad).At(MID_X + (player - 2.5f) * 84, FLOOR);
        }
        var lid = new Sketch(Outline.Circle(86), 0xFFC3CBFF).Fill(Outline.Circle(30), 0xFF0C1030);
        foreach (var side in new[] { -1, 1 })
            descent.Put(lid)
                .From(eyes).At(MID_X + side * 210, 250).Scale(1, 0)
                .To(eyes + 10, Ease.EaseOutQuad).Scale(1)
                .Hold(eyes + 3 * BEAT)
                .To(eyes + 3 * BEAT + 5).Scale(1, 0.05f)
                .To(eyes + 3 * BEAT + 10).Scale(1).Hold(eyes + 7 * BEAT).To(eyes + 8 * BEAT).Scale(1, 0.3f);
        close(descent);
    }

    /// <summary>Once more through every place, and home.</summary>
    static void drawEnding(Symbol ending)
    {
        const int place = 990, home = 1 + 6 * place;
        (Place Scene, float Floor, float Height)[] places =
        [
            (Place.Lagoon, 600, 70), (Place.Horns, 600, 50), (Place.Organ, 560, 36),
            (Place.Drums, 610, 90), (Place.Record, 600, 60), (Place.Metronome, 590, 120),
        ];
        for (var i = 0; i < places.Length; i++)
        {
            int from = 1 + i * place, to = from + place;
            scene(ending, places[i].Scene, from, to);
            march(ending, from, to, places[i].Floor, places[i].Height);
        }
        paint(ending, Ground, home, ending.Frames);
        ending.Put(new Sketch(Outline.Circle(330), Layer1)).From(home).At(MID_X, 900).To(home + 12 * BEAT, Ease.EaseOutQuad).At(MID_X, CARD_Y);
        ending.Put(card(true)).From(home).At(MID_X, -300).To(home + 2 * BEAT, Ease.EaseOutQuad).At(MID_X, CARD_Y);
        for (var player = 1; player <= PLAYERS; player++)
        {
            var leap = home + (4 + 2 * player) * BEAT;
            var part = ending.Put(piece(player)).From(home).At(placeOf(player) - 900, FLOOR).To(home + 3 * BEAT, Ease.EaseOutQuad).At(placeOf(player), FLOOR);
            part.Hold(leap).To(leap + 12, Ease.EaseOutQuad).At(placeOf(player), CARD_Y - 90).To(leap + 24, Ease.EaseInQuad).At(placeOf(player), CARD_Y);
            // one of them will not stay in
            if (player == 1) hop(part, home + 20 * BEAT, placeOf(player), 60, CARD_Y);
        }
        var thanks = ending.Document.Symbol("SEQUENCE_THANKS");
        thanks.Text("AUTO_THANK_0", 44, 900, Cream, "c");
        ending.Put(thanks).From(home + 14 * BEAT).At(MID_X, 520).Alpha(0).To(home + 16 * BEAT).Alpha(1);
        close(ending);
    }

    static void paint(Symbol symbol, uint colour, int from, int to) => symbol.Put(new Sketch(Outline.Box(1400, 840), colour)).During(from, to).At(MID_X, MID_Y);

    /// <summary>A place that drifts by and goes dark at its end.</summary>
    static void scene(Symbol symbol, Place place, int from, int to)
    {
        paint(symbol, Ground, from, to - 1);
        symbol.Put(SceneryArt.Scene(place)).During(from, to - 1).At(MID_X + 38, MID_Y).To(to - 1, Ease.Linear).At(MID_X - 38, MID_Y);
    }

    /// <summary>The four cross the view, a hop a beat.</summary>
    static void march(Symbol symbol, int from, int to, float floor, float height)
    {
        const float start = -580, end = 1210;
        var beats = (to - 1 - from) / BEAT;
        for (var player = 1; player <= PLAYERS; player++)
        {
            float shift = player * 130, step = (end - start) / beats;
            var part = symbol.Put(piece(player)).During(from, to - 1).At(start + shift, floor);
            for (var beat = 0; beat < beats; beat++)
            {
                int frame = from + beat * BEAT;
                float x = start + shift + beat * step;
                part.To(frame + BEAT / 2, Ease.EaseOutQuad).At(x + step / 2, floor - height * (1 + (beat + player) % 4 * 0.25f))
                    .To(frame + BEAT, Ease.EaseInQuad).At(x + step, floor);
            }
        }
    }

    static void hop(Piece part, int frame, float x, float height, float floor = FLOOR) =>
        part.Hold(frame).To(frame + 10, Ease.EaseOutQuad).At(x, floor - height).To(frame + 20, Ease.EaseInQuad).At(x, floor);

    static void close(Symbol symbol) =>
        symbol.Put(new Sketch(Outline.Box(1400, 840), 0xFF000000)).From(symbol.Frames - BEAT).At(MID_X, MID_Y).Alpha(0).To(symbol.Frames, Ease.Linear).Alpha(1);
}
