using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Three songs, a third of the screen each; the record of each has lost another piece. Players stand on the one they want,
/// so all of it belongs below the heroes.
/// </summary>
static class VoteArt
{
    const int FRAMES = 40;
    const float HEIGHT = 240, WIDTH = 1280;
    const float ROOM = 520;
    /// <summary>
    /// From the right edge, which is where the game holds a panel, and slides it away to either side.
    /// Heroes come in on the left or in the middle, so the names stand to the right of both.
    /// </summary>
    const float RECORD_X = 150 - WIDTH, WORDS_X = 710 - WIDTH;

    enum Look { Free, Wanted, Lonely }

    // how a song comes, rests, is wanted and not wanted, wins and is over
    static readonly ModelFlashAnimation[][] SONGS =
    [
        [
            FX_UI_VOTE_SONG1_INTRO_ANIM, FX_UI_VOTE_SONG1_INTRO_TO_IDLE_ANIM, FX_UI_VOTE_SONG1_1VOTE_ANIM, FX_UI_VOTE_SONG1_LOSE_ANIM,
            FX_UI_VOTE_SONG1_WIN_ANIM, FX_UI_VOTE_SONG1_OVER_ANIM,
        ],
        [
            FX_UI_VOTE_SONG2_INTRO_ANIM, FX_UI_VOTE_SONG2_INTRO_TO_IDLE_ANIM, FX_UI_VOTE_SONG2_1VOTE_ANIM, FX_UI_VOTE_SONG2_LOSE_ANIM,
            FX_UI_VOTE_SONG2_WIN_ANIM, FX_UI_VOTE_SONG2_OVER_ANIM,
        ],
        [
            FX_UI_VOTE_SONG3_INTRO_ANIM, FX_UI_VOTE_SONG3_INTRO_TO_IDLE_ANIM, FX_UI_VOTE_SONG3_1VOTE_ANIM, FX_UI_VOTE_SONG3_LOSE_ANIM,
            FX_UI_VOTE_SONG3_WIN_ANIM, FX_UI_VOTE_SONG3_OVER_ANIM,
        ],
    ];

    public static void Draw(Document book)
    {
        var screen = book.Symbol(UI_VOTE_SONG_ANIM);
        for (var song = 1; song <= SONGS.Length; song++) screen.Put(drawPlace(book), $"songMc{song}").At(WIDTH, (song - 1) * HEIGHT);
        // it leaves to the left: when it is gone, the vote is over
        var timer = book.Symbol("VOTE_TIMER");
        // on a dark strip, so that it reads on a wanted song, too
        timer.Put(new Sketch(Outline.Bar(-WIDTH, -6, 2 * WIDTH, 20), Ink).Fill(Outline.Bar(-WIDTH, 0, WIDTH, 12), Cream));
        screen.Put(timer, "timerMc").At(WIDTH, 708);
        var end = book.Symbol("VOTE_TIMER_END", 20).Stop(1, 20);
        end.Put(new Sketch(Outline.Bar(0, 0, WIDTH, 12), Cream)).From(2).To(20, Ease.EaseOutQuad).Scale(1, 4).Alpha(0);
        screen.Put(end, "endTimerMc").At(0, 708);

        for (var song = 1; song <= SONGS.Length; song++)
        {
            var rows = SONGS[song - 1];
            rolls(drawSong(book, rows[0], song, Look.Free));
            drawSong(book, rows[1], song, Look.Free).Hops(1, 12);
            drawSong(book, rows[2], song, Look.Wanted).Hops(1, 24);
            drawSong(book, rows[3], song, Look.Lonely).To(FRAMES, Ease.EaseInQuad).Turn(-40).Scale(0.7f);
            drawSong(book, rows[4], song, Look.Wanted).To(FRAMES, Ease.EaseOutCubic).Turn(360).Scale(1.2f);
            drawSong(book, rows[5], song, Look.Wanted).Hops(1, 12);
        }
    }

    static void rolls(Piece label) => label.Turn(200).To(FRAMES, Ease.EaseOutCubic).Turn(0);

    /// <summary>What every song has in front of its card: bars that move while it is heard.</summary>
    static Symbol drawPlace(Document book) => book.Once("VOTE_PLACE", place =>
    {
        const int beat = 32, bars = 9;
        var spectrum = book.Symbol("VOTE_SPECTRUM", beat);
        for (var i = 0; i < bars; i++)
            spectrum.Put(new Sketch(Outline.Bar(-9, -90, 18, 90), Cream)).At(410 - WIDTH + i * 24, 220).Scale(1, 0.3f)
                .To(8 + i % 4 * 3, Ease.EaseOutQuad).Scale(1, 0.5f + i * 7 % 5 * 0.12f)
                .To(beat).Scale(1, 0.3f);
        place.Put(spectrum, "spectrumMc");
    });

    /// <summary>Gives back the label of the record, so that each moment can move it.</summary>
    static Piece drawSong(Document book, ModelFlashAnimation row, int song, Look look)
    {
        uint[] tones = [Layer1, Layer2, 0xFF1B5868];
        var isWanted = look == Look.Wanted;
        var stock = isWanted ? Stock.Bright : new Stock(look == Look.Lonely ? Ground : tones[song - 1], Ink, 8);
        var colour = isWanted ? Ink : look == Look.Lonely ? Mist : Cream;
        var symbol = book.Symbol(row, FRAMES).Stop(FRAMES);
        symbol.Put(book.Card(WIDTH, HEIGHT - stock.Thickness, stock, Corner.None)).At(-WIDTH, 0);
        symbol.Put(drawDisc(book, look == Look.Lonely)).At(RECORD_X, HEIGHT / 2);
        var label = symbol.Put(drawLabel(book, song, look == Look.Lonely)).At(RECORD_X, HEIGHT / 2 - 4);
        symbol.Put(book.Once($"VOTE_TITLE_{colour:X}", words => words.Words("titleTxt", 0, 0, 56, ROOM, colour, lines: 2)), "titleMc").At(WORDS_X, 90);
        symbol.Put(book.Once($"VOTE_ARTIST_{colour:X}", words => words.Words("artistTxt", 0, 0, 30, ROOM, colour)), "artistMc").At(WORDS_X + 2, 178);
        return label;
    }

    /// <summary>The disc is cut off at the card; only its label turns.</summary>
    static Symbol drawDisc(Document book, bool isLonely) => book.Once($"VOTE_DISC_{isLonely}", disc =>
    {
        var card = Outline.Box(500, HEIGHT - 10).At(0, -5);
        var sketch = new Sketch().Add(new VectorShape(Outline.Circle(210)) { Fill = isLonely ? Layer1 : Ink, Within = card });
        foreach (var groove in new[] { 184f, 158, 132 })
            sketch.Add(new VectorShape(Outline.Circle(groove))
            {
                Stroke = isLonely ? Ground : Layer2, StrokeWidth = 5, Within = card,
                DashOn = groove * 0.9f, DashOff = groove * (MathF.PI - 0.9f), DashPhase = groove * -0.2f,
            });
        disc.Put(sketch);
    });

    static Symbol drawLabel(Document book, int song, bool isLonely) => book.Once($"VOTE_LABEL_{song}_{isLonely}", label =>
        label.Put(new Sketch(Outline.Circle(88), isLonely ? Layer2 : Stock.Mint.Face).Fill(Outline.Player(song, 44), isLonely ? Layer1 : Ink)));
}
