/*
 * Builds one 360-frame symbol in the given document: a dim backdrop over which two cards rise from
 * below, rest and leave upwards. Draw sets the timing of the whole, while drawJoin and drawDash
 * each fill a card with a scene that has its own, shorter timeline. Both start from card, so their
 * contents are placed around the card's middle.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Two cards for visitors of a fair: everybody can join, and everybody can dash.</summary>
static class JoinTutorialArt
{
    /// <summary>
    /// Draw shifts these by a few frames: the first card rests from 26 to 35, the second from 83 to
    /// 340.
    /// </summary>
    const int FIRST = 30, GONE = 60, SECOND = 75, IDLE = 335, FRAMES = 360;
    const float MID_X = 640, MID_Y = 360;

    public static void Draw(Document book)
    {
        var tutorial = book.Symbol(UI_TUTORIAL_ANIM, FRAMES);
        tutorial.Put(new Sketch(Outline.Box(1400, 800), Alpha(Ground, 0.85f))).At(MID_X, MID_Y).Alpha(0).To(16).Alpha(1).Hold(IDLE + 5).To(FRAMES).Alpha(0);
        tutorial.Put(drawJoin(book), "demoMc").At(MID_X, MID_Y + 700).To(FIRST - 4, Ease.EaseOutQuad).At(MID_X, MID_Y)
            .Hold(FIRST + 5).To(GONE, Ease.EaseInQuad).At(MID_X, MID_Y - 700);
        // It sets off at frame 52, while the first card is still leaving until 60, so one seems to
        // push the other out.
        tutorial.Put(drawDash(book), "tutoBox2").At(MID_X, MID_Y + 700).Hold(GONE - 8).To(SECOND + 8, Ease.EaseOutQuad).At(MID_X, MID_Y)
            .Hold(IDLE + 5).To(FRAMES - 2, Ease.EaseInQuad).At(MID_X, MID_Y - 700);
    }

    /// <summary>Four holes, and who belongs into them drops in.</summary>
    static Symbol drawJoin(Document book)
    {
        const int cycle = 120, players = 4;
        var pieces = book.Symbol("JOIN_TUTORIAL_PIECES", cycle);
        for (var player = 1; player <= players; player++)
        {
            // Centres the row: x is -195, -65, 65 and 195.
            var x = (player - 2.5f) * 130;
            pieces.Put(Cards.Hole(Outline.Circle(50), 6, Ink, Ground)).At(x, -50);
            // Starts at 22, 36, 50 and 64; the last piece has settled by 86, well within the cycle
            // of 120.
            var falls = 8 + player * 14;
            pieces.Put(new Sketch().Card(Outline.Player(player, 36), Player[player], PlayerEdge[player], 7)).From(falls).At(x, -250).Scale(1.3f)
                .To(falls + 12, Ease.EaseInQuad).At(x, -50).Scale(1).To(falls + 16).Scale(1.15f, 0.85f).To(falls + 22).Scale(1);
        }
        var join = card(book, "JOIN_TUTORIAL");
        join.Put(pieces);
        // Both names hold the same glyph on the same spot, so move them together.
        join.Put(book.Glyph(Press.Accept), "pressXMc").At(-130, 100);
        join.Put(book.Glyph(Press.Accept), "pressToJoinJapMc").At(-130, 100);
        join.Words("AUTO_PRESS_JOIN_JAP_0", -80, 98, 34, 380);
        return join;
    }

    /// <summary>Through the wall, and nothing has happened.</summary>
    static Symbol drawDash(Document book)
    {
        const int cycle = 90, press = 40;
        var scene = book.Symbol("JOIN_TUTORIAL_DASH", cycle);
        // The turn ends one frame past the cycle, so the last frame stops a step short and the
        // pose isn't shown twice.
        for (var i = -1; i <= 1; i++)
            scene.Put(new Sketch().Strike(Outline.Star(10, 34, 25), 4, false)).At(0, -50 + i * 66).To(cycle + 1, Ease.Linear).Turn(144);
        // Ghosts fade from 0.4 to 0.1 and set off at 42, 44, 46 and 48, each trailing further
        // behind the piece, which is put later to lie on top.
        for (var i = 1; i <= 4; i++)
            scene.Put(new Sketch(Outline.Player(1, 26), Alpha(Player[1], 0.5f - i * 0.1f))).During(press, press + 26).At(-210, -50).Hold(press + i * 2)
                .To(press + 10 + i * 3, Ease.EaseOutQuad).At(190, -50).To(press + 26).Alpha(0);
        scene.Put(new Sketch().Card(Outline.Player(1, 30), Player[1], PlayerEdge[1], 6)).At(-250, -50).To(press, Ease.EaseInQuad).At(-210, -50)
            .To(press + 10, Ease.EaseOutQuad).At(190, -50).To(cycle - 4).At(250, -50);
        var dash = card(book, "DASH_TUTORIAL");
        dash.Put(scene);
        dash.Put(book.Glyph(Press.Dash), "btnX").At(-80, 110);
        dash.Words("AUTO_DASH_0", -30, 108, 34, 280);
        return dash;
    }

    static Symbol card(Document book, string id)
    {
        var card = book.Symbol(id);
        card.Put(book.Card(680, 360, Stock.Low)).At(-340, -180);
        return card;
    }
}
