/*
 * Draws the playlist screen, the row symbol for its songs and a strip of album sleeves. Draw makes
 * the row on its own, then stacks the screen from back to front: the list first, then the header
 * strip, scroll bar, song info and bank, and the lower strip with its prompts. Nearly all of these
 * share STAY, so they arrive and leave together. DrawSleeves is a separate entry point, whose
 * frames are albums. Several symbols here are sets of states, where the frame number picks the
 * look.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Every song of the game in a long list, and the sleeve of the chosen one. Lists scroll away under the strips above and below.</summary>
static class PlaylistArt
{
    const int IDLE = 65, FRAMES = 90, WORLDS = 11, LOCKED = 9;
    /// <summary>Where the game keeps the list and its rows, and the way of the thumb beside it.</summary>
    const float LIST_X = 40, LIST_Y = 135, ROW = 38.5f, ROW_WIDTH = 724, TRACK_Y = 143, TRACK = 485;
    /// <summary>
    /// The track ends at 143 + 485 = 628, just above the strip at 636.
    /// </summary>
    const float HEADER = 116, STRIP_Y = 636, INFO_X = 840, INFO_WIDTH = 376;
    /// <summary>
    /// The screen rests on frame 65, starts to leave on 66 and is gone by 90.
    /// </summary>
    static readonly Stay STAY = new(IDLE, IDLE + 1, FRAMES);

    /// <summary>In the order of the worlds; the ninth is locked.</summary>
    static readonly uint[] WORLD =
    [
        0xFF9FE3C8, 0xFFFFE0A0, 0xFFC3CBFF, 0xFFE0C8F5, 0xFFC9DAD6, 0xFFE9ECFF, Player[1], Player[3], Ink, Player[4], Player[5],
    ];

    public static void Draw(Document book)
    {
        drawRow(book);
        var screen = book.Symbol(UI_MAINMENU_PRACTICEMODE, FRAMES).Stop(IDLE);
        // Must come before both strips, which hide the rows that scroll past the ends.
        screen.Put(drawList(book), "contentMc").At(LIST_X, LIST_Y).Comes(STAY, -900, order: 2);
        screen.Put(new Sketch(Outline.Bar(-20, -20, 1320, HEADER + 20), Ground)).Comes(STAY, 0, -160);
        screen.Words("AUTO_PLAYLIST_0", 64, 66, 64, 420).Comes(STAY, 0, -160);

        var track = book.Symbol("PLAYLIST_TRACK");
        track.Put(new Sketch(Outline.Bar(0, 0, 14, TRACK), Ink));
        screen.Put(track, "scrollBar_Base").At(784, TRACK_Y).Comes(STAY, 0, 700);
        var thumb = book.Symbol("PLAYLIST_THUMB");
        thumb.Put(new Sketch(Outline.Bar(0, 0, 14, TRACK), Cream));
        var bar = book.Symbol("PLAYLIST_BAR");
        bar.Put(thumb, "thumbMc");
        screen.Put(bar, "scrollBar").At(784, TRACK_Y).Comes(STAY, 0, 700);
        var clicker = book.Symbol("PLAYLIST_CLICKER");
        clicker.Put(new Sketch(Outline.Bar(0, 0, 40, TRACK), Ink));
        // Has alpha 0 but keeps its shape. It is 40 wide around the bar of 14, with the same
        // middle: 771 + 20 = 784 + 7.
        screen.Put(clicker, "scrollBarClicker").At(771, TRACK_Y).Alpha(0);

        screen.Put(drawInfo(book), "mcSongInfo").At(INFO_X, 130).Comes(STAY, 600, order: 3);
        screen.Put(ResultCards.Bank(book), "bpBankMc").At(INFO_X, 64).Scale(0.56f).Comes(STAY, 0, -160);
        screen.Put(ResultCards.PendingBank(book), "bankAnimMc").At(INFO_X, 116).Scale(0.56f);

        screen.Put(book.Card(1360, 120, Stock.Dark, Corner.None)).At(-40, STRIP_Y).Comes(STAY, 0, 160);
        screen.Places("multiplayersSwitchMc");
        screen.PutJoin(72, 680).Comes(STAY, 0, 160);
        screen.Put(drawPrompts(book), "optionsMc").At(690, 680).Comes(STAY, 0, 160);
    }

    static Symbol drawPrompts(Document book)
    {
        const float step = 150;
        var prompts = book.Symbol("PLAYLIST_PROMPTS", 2).Stop(1);
        (string Name, Symbol Look, string Says)[] parts =
        [
            ("okMc", book.Glyph(Press.Accept), "AUTO_SELECT_0"), ("yMc", book.Glyph(Press.Third, "qKeyMc/qKeyTxt"), "AUTO_START_0"),
            ("backMc", book.Glyph(Press.Back), "AUTO_BACK_0"), ("optionsMc", book.Glyph(Press.Menu, "oKeyMc/OKeyTxt"), "AUTO_OPTIONS_1"),
        ];
        // The longest text decides, so that all four prompts have one size. Each has 150 - 66 = 84
        // for its words, which start 32 right of the middle of its glyph.
        var size = parts.Min(part => Wording.Fitting(part.Says, 22, step - 66));
        for (var i = 0; i < parts.Length; i++)
        {
            prompts.Put(parts[i].Look, parts[i].Name).At(i * step, 0).Scale(0.8f);
            prompts.Words(parts[i].Says, i * step + 32, 0, size, step - 66);
        }
        return prompts;
    }

    /// <summary>Above the first song: whether they come in any order.</summary>
    static Symbol drawList(Document book)
    {
        var random = book.Symbol("PLAYLIST_RANDOM", 2).Stop(1);
        foreach (var (name, isOn) in new[] { ("btn_RandomEnabled", true), ("btn_RandomDisabled", false) })
        {
            var button = book.RowButton("PLAYLIST_" + name, 0, ROW_WIDTH, ROW - 2);
            button.Label("AUTO_RANDOM_1", 44, 24, 300, 5);
            button.Put(isOn ? Controls.Ticked(24) : Controls.Unticked(24)).At(ROW_WIDTH - 40, 0);
            // Frame 1 shows the enabled button and frame 2 the disabled one. The other one is
            // shrunk to nothing instead of removed, so both names exist on both frames.
            random.Put(button, name).Scale(isOn ? 1 : 0).Hold(2).Scale(isOn ? 0 : 1);
        }
        var list = book.Symbol("PLAYLIST_LIST");
        list.Put(random, "mcRandom").At(0, 30);
        return list;
    }

    static void drawRow(Document book)
    {
        // The columns from left to right: the artist starts at 74 + 286 + 16 = 376 and ends at
        // 536, before the ranks at 560 and 606 and the tick at 684.
        const float middle = 18, words = 74, title = 286, artist = words + title + 16, rank = 560, tick = 684;
        var button = book.RowButton("PLAYLIST_ROW", 0, ROW_WIDTH, ROW - 4, middle);
        var world = book.States("PLAYLIST_WORLD", WORLDS, map =>
        {
            // Frames count from 1 and WORLD from 0. The locked frame draws a missing circle and
            // doesn't read its colour, but that entry keeps the later worlds in step.
            for (var frame = 1; frame <= WORLDS; frame++)
                map.Put(frame == LOCKED ? Cards.Missing(Outline.Circle(10)) : new Sketch(Outline.Circle(11), Ink).Fill(Outline.Circle(9), WORLD[frame - 1]))
                    .During(frame, frame);
        });
        button.Put(world, "mapMc").At(52, middle);
        // The boss fields lie exactly on the normal ones, and the requirement starts where the
        // title does, so only one of them can be read at a time.
        foreach (var (name, x, width, size, colour) in new[]
            {
                ("nameTxt", words, title, 21f, Cream), ("bossNameTxt", words, title, 21f, Cream), ("artistTxt", artist, 160f, 18f, Cream),
                ("bossArtistTxt", artist, 160f, 18f, Cream),
                // what can be played stands out
                ("requirementTxt", words, 400f, 18f, Pale), ("artistLockedTxt", 484f, 60f, 18f, Pale),
            })
            button.Label(name, x, size, width, 5, middle, colour);
        foreach (var isHard in new[] { false, true })
            button.Put(drawRanks(book, isHard), isHard ? "rankHardMc" : "rankMc").At(rank + (isHard ? 46 : 0), middle);

        var row = book.Symbol(FX_SONG_PRACTICE);
        row.Put(button, "btnSong");
        row.Put(book.States("PLAYLIST_TICK", 4, box =>
        {
            // Even frames are ticked, odd ones are not.
            for (var frame = 1; frame <= 4; frame++) box.Put(frame % 2 == 0 ? Controls.Ticked(24) : Controls.Unticked(24)).During(frame, frame);
        }), "songSelected").At(tick, middle);
        var order = book.States("PLAYLIST_ORDER", 2, badge =>
        {
            badge.Put(new Sketch().Card(Outline.Box(38, 26).Soft(6).At(0, -2), Stock.Mint.Face, Stock.Mint.Edge, 4));
            badge.Words("orderTxt", 0, -3, 19, 34, Ink, "c");
        });
        // Lies on the same spot as the tick box and, put later, covers it.
        row.Put(order, "orderMc").At(tick, middle);
    }

    /// <summary>Small ranks on a dark place, so that they read on chosen rows, too.</summary>
    static Symbol drawRanks(Document book, bool isHard) => book.States($"PLAYLIST_RANKS_{isHard}", 17, ranks =>
    {
        // Frame 1 stays empty, for no rank. The four letters then repeat four times: frames 2, 6,
        // 10 and 14 have rank 1, and frame 5 has rank 4.
        for (var frame = 2; frame <= 17; frame++)
        {
            var letter = CutLetters.OfRank((frame - 2) % 4 + 1);
            // Keyed by letter and difficulty, so sixteen frames share four drawings. A hard rank
            // sits on a star instead of a circle.
            var rank = book.Once($"PLAYLIST_RANK_{letter}_{isHard}", symbol =>
            {
                symbol.Put(new Sketch(isHard ? Outline.Star(10, 18, 15) : Outline.Circle(15), Ink));
                symbol.Put(book.Letter(letter, new Stock(letter == 'S' ? Gold : Cream, Ink, 0), 17));
            });
            ranks.Put(rank, $"rank{frame}Mc").During(frame, frame);
        }
    });

    static Symbol drawInfo(Document book)
    {
        const float sleeve = 250;
        var info = book.Symbol("PLAYLIST_INFO");
        // The record's middle is on the right edge of the sleeve, so half of it looks out, as far
        // as 250 + 116 = 366 of the 376 there are.
        info.Put(new Sketch().Card(Outline.Circle(116), Layer2, Ink, 8).Fill(Outline.Circle(44), Stock.Mint.Face).Fill(Outline.Circle(8), Ink))
            .At(sleeve, sleeve / 2);
        // Brings a sleeve of 160, the side in DrawSleeves, to 250: a scale of 1.5625. Change both
        // sides together.
        info.Put(book.Place(), "albumContainerMc").At(sleeve / 2, sleeve / 2).Scale(sleeve / 160);
        info.Words("Song_Txt", 0, 316, 40, INFO_WIDTH, Cream, lines: 2);
        info.Words("By_Txt", 0, 378, 18, INFO_WIDTH, Mist);
        info.Words("Artist_Txt", 0, 410, 26, INFO_WIDTH, Cream, lines: 2);
        info.Words("Album_Txt", 0, 460, 20, INFO_WIDTH, Mist);
        return info;
    }

    /// <summary>Sleeves out of two cards and a player's piece; there are as many looks as pairs of their colours.</summary>
    public static void DrawSleeves(Document book)
    {
        const int albums = 999, shapes = 6;
        const float side = 160;
        var sleeves = book.Symbol(FX_ALL_ALBUM, albums).Stop(1);
        for (var album = 1; album <= albums; album++)
        {
            // The ground is 1 to 6 and the piece 1 to 5 at first. Album 13 has ground 13 % 6 + 1 =
            // 2 and piece 2 % 5 + 1 = 3, which the next line makes 4.
            int ground = album % shapes + 1, piece = album / shapes % (shapes - 1) + 1;
            // Skipping the ground's number means that a piece never has the colour it lies on, and
            // gives 6 * 5 = 30 pairs, which start again after 30 albums.
            if (piece >= ground) piece++;
            // The name holds just the pair, so 999 frames share 30 drawings.
            var look = book.Once($"SLEEVE_{ground}_{piece}", sleeve => sleeve.Put(new Sketch(Outline.Square(side), Player[ground])
                .Fill(Outline.Card(side, side / 2, 0, 40, 0, 0).At(0, side / 4), PlayerEdge[ground])
                .Fill(Outline.Player(piece, 44).At(0, 5), PlayerEdge[piece]).Fill(Outline.Player(piece, 44), Player[piece])));
            sleeves.Put(look).During(album, album);
        }
    }
}
