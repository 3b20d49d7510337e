/*
 * Builds the announcements, the ticket for an unlocked song and the band for a party level. Draw
 * and DrawUpdates share the private draw, which lays curtain, light, medal and headline on one
 * timeline and returns the symbol, so that the caller can add its own texts and then the prompt.
 * The strike frame sets when things appear, and IDLE is where the clip stops; the exits lie behind
 * it, so playback has to be sent on from there. The song and the band have timelines of their own.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Announcements: the screen is cut shut, the music stops, and on its return something large falls into the light.</summary>
static class NewsArt
{
    /// <summary>
    /// The curtain opens at IDLE + 4, so the tail follows CurtainArt.FRAMES; a fixed length could
    /// cut the opening short if that number grew.
    /// </summary>
    const int IDLE = 300, FRAMES = IDLE + CurtainArt.FRAMES + 6;

    public static void Draw(Document book)
    {
        var complete = draw(book, UI_POPUPCOMPLETEGAME, 139, 2, "AUTO_PARTY_0");
        var party = book.Symbol("NEWS_PARTY");
        party.Words("requirementTxt", 0, 0, 32, 560, lines: 2);
        complete.Put(party, "partyMc").At(-40, 110).Enters(150, 1300).Leaves(IDLE, 1300);
        putPrompt(book, complete);
        drawSong(book);
    }

    public static void DrawUpdates(Document book)
    {
        const int strike = 211;
        foreach (var row in new[] { UI_POPUP_UPDATE_YORVPELAXIN, UI_POPUP_UPDATE_HARD_MODE })
        {
            var news = draw(book, row, strike, row == UI_POPUP_UPDATE_HARD_MODE ? 3 : 4, "AUTO_NEW_UPDATE");
            // Both rows ask for the same id, so the second round of the loop reuses the words made
            // in the first.
            var version = book.Once("NEWS_VERSION", words => words.Words("versionTxt", 0, 0, 40, 300, Mist));
            // The texts follow the headline in steps of six frames, at 217 and 223 after the
            // strike at 211, and all of them leave from IDLE.
            news.Put(version, "versionMc").At(-40, -192).Enters(strike + 6, 1300).Leaves(IDLE, 1300);
            news.Put(drawAbout(book), "descMc").At(-40, 90).Enters(strike + 12, 1300).Leaves(IDLE, 1300);
            putPrompt(book, news);
        }
    }

    /// <summary>
    /// Hidden until 288, full size exactly at IDLE where the clip waits, and gone one frame later,
    /// so no prompt shows during the exit.
    /// </summary>
    static void putPrompt(Document book, Symbol news) =>
        news.Put(book.Glyph(Press.Accept), "okMc").At(540, 290).Scale(0).Hold(IDLE - 12).To(IDLE).Scale(1).Hold(IDLE + 1).Scale(0);

    static Symbol drawAbout(Document book) => book.Once("NEWS_ABOUT", about =>
    {
        var languages = book.Symbol("NEWS_LANGUAGES");
        languages.Words("newLangTxt", 0, 0, 32, 560, Mist);
        about.Words("newStoryTxt", 0, 0, 40, 560);
        about.Put(languages, "newLangMc").At(0, 58);
        about.Words("majorTxt", 0, 116, 28, 560);
        about.Words("minorTxt", 0, 156, 24, 560, Mist);
    });

    /// <summary>Around the middle of the screen. On the strike a medal bursts out of the dark, with a player's piece on it.</summary>
    static Symbol draw(Document book, ModelFlashAnimation row, int strike, int piece, string says)
    {
        var news = book.Symbol(row, FRAMES).Stop(IDLE);
        news.Curtain(Ink, shuts: 1, opens: IDLE + 4);
        // four beats of silence, and a dashed place for what is missing
        news.Put(Cards.Missing(Outline.Circle(250))).During(30, strike - 1).At(-360, 0).Alpha(0).To(60).Alpha(1).To(strike - 1).Scale(0.9f);
        // The light is put before the medal and so lies beneath it. It opens over 12 frames from
        // the strike and closes over the same 14 frames that the medal is given to shrink.
        news.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(430), Ground)).From(strike).At(-360, 0).Scale(0.4f).To(strike + 12, Ease.EaseOutQuad).Scale(1)
            .Hold(IDLE).To(IDLE + 14, Ease.EaseInQuad).Scale(0);
        // The id is made from the piece, and the callers pass 2, 3 and 4, so each medal has a
        // symbol of its own; two rows with the same piece would ask for the same id.
        var medal = book.Symbol($"NEWS_MEDAL_{piece}");
        medal.Put(new Sketch { Detail = 0.75f }.Card(Outline.Star(22, 270, 240, 4), Gold, GoldEdge, 16).Fill(Outline.Circle(204), Cream));
        medal.Put(book.Player(piece, 110));
        // Comes in too large, dips to 0.96 six frames after the strike and rests at full size
        // after fourteen, which gives the landing its weight.
        news.Put(medal).From(strike).At(-360, 0).Scale(1.5f).To(strike + 6, Ease.EaseOutQuad).Scale(0.96f).To(strike + 14).Scale(1).Shrinks(IDLE, 14);
        news.Words(says, -40, -60, 80, 600, Cream, lines: 2).From(strike).Enters(strike, 1300).Leaves(IDLE, 1300);
        return news;
    }

    /// <summary>A song was unlocked: its record falls into the hole of a ticket.</summary>
    static void drawSong(Document book)
    {
        const int hit = 76, frames = 162;
        // The text column gets what is left of the ticket: 1000 - 360 - 90 = 550.
        const float width = 1000, height = 300, hole = 164, words = 360, room = width - words - 90;
        var card = book.Symbol("UNLOCKED_SONG", frames).Stop(frames);
        card.Put(book.Card(width, height, Stock.Bright)).At(0, 0);
        card.Perforate(words - 44, 0, height, CreamEdge);
        card.Put(Cards.Hole(Outline.Circle(118))).At(hole, height / 2);
        var record = new Sketch().Card(Outline.Circle(114), Layer2, Ink, 10).Fill(Outline.Circle(52), Stock.Mint.Face).Fill(Outline.Player(2, 26), Ink);
        // With a radius of 114 in a hole of 118 the record leaves a narrow rim, and it sits 4
        // above the hole's centre.
        card.Put(record).At(hole, height / 2 - 4).Lands(hit);
        card.Words("AUTO_SONG_UNLOCKED_0", words, 56, 32, room, Ink);
        // The short and the long song name share one place and differ in size, 60 against 44.
        foreach (var (name, field, size, y) in new[]
            {
                ("mc_shortSongTxt", "shortSongNameTxt", 60f, 120f), ("mc_longSongTxt", "longSongNameTxt", 44f, 120f),
                ("mc_ArtistTxt", "artistTxt", 28f, 182f), ("requirementMc", "txt", 22f, 240f),
            })
        {
            var holder = book.Symbol("UNLOCKED_" + name);
            holder.Words(field, 0, 0, size, room, Ink);
            card.Put(holder, name).At(words, y);
        }
        book.Symbol(UI_POPUPUNLOCKREWARD, Stay.Usual.Gone).Stop(Stay.Usual.Idle).Put(card, "mc_SongUnlocked").At(200, 200).Comes(Stay.Usual, 1300);
    }

    /// <summary>A party level: a band of gold across the screen, for two seconds.</summary>
    public static void DrawLevelUp(Document book)
    {
        const int frames = 120;
        // Band and symbol take the same frame count, so they run out together.
        var band = book.Band("LEVEL_UP_BAND", "AUTO_NEW_UNLOCK_0", Stock.Prize, frames);
        book.Symbol(UI_PARTYLVLUP, frames).Put(band).At(640, 360);
    }
}
