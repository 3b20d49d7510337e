/*
 * Registers four symbols under ids from the game's animation enum: the line of text, the prompt to
 * join, and the sun and the doubling sign from drawLives. They do not depend on each other, so the
 * order of the calls in Draw is free. Texts and glyphs sit under instance names, which have to
 * stay as they are for code that looks them up.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Words and gifts over a level.</summary>
static class MessageArt
{
    public static void Draw(Document book)
    {
        drawMessage(book);
        drawLives(book);

        var press = book.Symbol(FX_DEMO_PRESS_TO_PLAY_UI_ANIM);
        press.Put(book.Card(420, 84, Stock.Dark, Corner.BottomRight)).At(-210, -20);
        press.Words("AUTO_PRESS_JOIN_JAP_0", -110, 22, 28, 300);
        // Both names get the same glyph at the same spot, so either one leads to a prompt beside
        // the words.
        foreach (var name in new[] { "pressXMc", "pressToJoinJapMc" }) press.Put(book.Glyph(Press.Accept), name).At(-156, 22).Scale(0.9f);
    }

    /// <summary>A card with a line of text; it stands from frame 27 on and leaves with frame 183.</summary>
    static void drawMessage(Document book)
    {
        const int stands = 27, leaves = 183, frames = 200;
        const float width = 720, height = 56;
        var words = book.Symbol("MESSAGE_WORDS");
        words.Put(book.Card(width, height, Stock.Dark, Corner.TopRight, 24)).At(-width / 2, -height / 2);
        words.Words("txt", 0, -1, 28, width - 80, Cream, "c");
        // Rises from 120 below, overshoots to -6 at frame 20 and settles on 0 at 27; from 183 it
        // sinks back and is down again on the last frame.
        book.Symbol(FX_MSG_ANIM, frames).Put(words, "msgMc").At(0, 120).To(stands - 7, Ease.EaseOutCubic).At(0, -6).To(stands).At(0, 0)
            .Hold(leaves).To(frames, Ease.EaseInCubic).At(0, 120);
    }

    /// <summary>A sun that flies to a player, and what it brought.</summary>
    static void drawLives(Document book)
    {
        const int start = 17;
        var sun = book.Symbol(FX_ASSIST_HP_TO_HERO, start + 12);
        sun.Put(new Sketch().Card(Outline.Star(12, 30, 23), Cream, CreamEdge, 5)).At(17, -36).Pops(1);
        var twice = book.Symbol(FX_HP_X2, 60);
        twice.Put(book.States("TWICE", 4, looks =>
        {
            // The frame number is the player number, so the four states and this loop have to keep
            // the same count.
            for (var player = 1; player <= 4; player++)
                looks.Put(book.Once($"TWICE_{player}", look => look.Words("twiceTxt", 0, 0, 40, 90, Player[player], "c", text: "×2"))).During(player, player);
        }), "hpMc").At(0, -20).Pops(1).To(60, Ease.EaseOutQuad).At(0, -70).Alpha(0);
    }
}
