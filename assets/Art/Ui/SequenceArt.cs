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
        drawDescent(book.Symbol(FullScreenVideo.CAVERN.id!, 1500));
        drawEnding(book.Symbol(FullScreenVideo.ENDING.id!, 6960));
    }

    static float placeOf(int player) => MID_X + (player - (PLAYERS + 1) / 2f) * 170;
    static Sketch piece(int player) => new Sketch { Detail = 1.5f }.Card(Outline.Player(player, 52), Player[player], PlayerEdge[player], 8);

    static Sketch card(bool isCut)
    {
        var card = new Sketch().Card(Outline.Card(760, 300, 0, 60, 0, 0), Cream, CreamEdge, 12);
        for (var player = 1; isCut && player <= PLAYERS; player++) card.Cut(Outline.Player(player, 55).At(placeOf(player) - MID_X, 0));
        return card;
    }

    static void drawIntro(Symbol intro)
    {
        const int cut = 8 * BEAT, fall = 11 * BEAT, name = 14 * BEAT;
        paint(intro, Ground, 1, intro.Frames);
        intro.Put(new Sketch(Outline.Box(1400, 200), Layer1)).At(MID_X, FLOOR + 140);

        intro.Put(card(false)).Until(cut - 1).At(MID_X, -300).To(BEAT, Ease.EaseOutQuad).At(MID_X, CARD_Y);
        for (var player = 1; player <= PLAYERS; player++)
        {
            var printed = BEAT * (2 + player);
            intro.Put(new Sketch().Warning(Outline.Player(player, 55)))
                .During(printed, cut - 1).At(placeOf(player), CARD_Y).Scale(1.5f)
                .To(printed + 8, Ease.EaseOutQuad).Scale(1);
        }
        intro.Put(new Sketch().Strike(Outline.Box(16, 900))).During(cut - 16, cut + 16).At(-60, MID_Y).To(cut + 16, Ease.Linear).At(1340, MID_Y);
        intro.Put(card(true)).During(cut, fall + 50).At(MID_X, CARD_Y).Hold(fall).To(fall + 50, Ease.EaseInQuad).At(MID_X + 160, 1000).Turn(24);

        for (var player = 1; player <= PLAYERS; player++)
        {
            var part = intro.Put(piece(player)).From(cut).At(placeOf(player), CARD_Y);
            var landed = cut + 14 + player * 4;
            part.To(landed, Ease.EaseInQuad).At(placeOf(player), FLOOR).To(landed + 4, Ease.EaseOutQuad).Scale(1.25f, 0.7f).To(landed + 12).Scale(1);
            // one after the other, they find out that they can jump
            hop(part, fall - BEAT + player * 15, placeOf(player), 110);
            for (var beat = name + BEAT; beat < intro.Frames - BEAT; beat += BEAT) hop(part, beat, placeOf(player), 40);
        }
        string[] letters = ["Q", "V", "X"];
        for (var i = 0; i < letters.Length; i++)
        {
            var letter = intro.Document.Symbol("LETTER_" + letters[i]);
            letter.Put(new Sketch().Card(Outline.Card(190, 230, 0, i == 2 ? 60 : 0, 0, 0), Cream, CreamEdge, 12));
            letter.Text("letter", 170, 190, Ink, "c", letters[i]);
            int from = name - BEAT + i * 15;
            intro.Put(letter)
                .From(from).At(MID_X + (i - 1) * 206, -200)
                .To(from + 14, Ease.EaseInQuad).At(MID_X + (i - 1) * 206, CARD_Y)
                .To(from + 18).Scale(1.08f, 0.92f)
                .To(from + 26).Scale(1);
        }
        close(intro);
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
