/*
 * Builds one long clip in which the press and the four players are moved by separate chains of
 * keyframes, plus a second clip for what follows the dark. The chains meet only through the shared
 * frame constants, so moving one of these shifts both sides of a scene. What is put later lies in
 * front: the dark covers press and words, and the knocking door lies over the dark.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The press bends over the four who lie there. They get up, dance, and it bites: everything goes dark but its eyes.</summary>
static class FakeGameOverArt
{
    const int END = 920, UP = 465, SLOW = 640, OPENS = 700, BITES = 795;
    const float FLOOR = 250, LEFT = -356;

    public static void Draw(Document book)
    {
        var over = book.Symbol(ModelFlashAnimationEnum.UI_GAMEOVER_FAKETILLITSOVER, END);
        over.Put(new Sketch(Outline.Square(100), Ink)).Scale(16, 10);
        over.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Circle(420), Layer1)).At(0, -60).Scale(0.8f).To(90, Ease.EaseOutQuad).Scale(1);

        // The script ends at 121, one past the clip's 120 frames, in the pose it began with, so
        // that a repeat shows no jump.
        var press = PressArt.Press(book).Play(book.Symbol("FAKE_PRESS", 120), "1 rest 61 breath 121 rest");
        var boss = book.Symbol("FAKE_BOSS", 120);
        boss.Put(press, "partMc");
        // It drops until 90, is squashed at 98 and has its shape back at 112. After UP it moves to
        // the middle, creeps nearer until 781, and then lunges within 14 frames.
        over.Put(boss, "bossMc").At(LEFT, -900).Scale(0.62f)
            .To(90, Ease.EaseInQuad).At(LEFT, -90).To(98, Ease.EaseOutQuad).Scale(0.66f, 0.56f).To(112).Scale(0.62f)
            .Hold(UP).To(UP + 30, Ease.EaseOutQuad).At(0, -150).Scale(0.62f)
            .Hold(SLOW).To(OPENS).At(0, -210).Scale(0.7f)
            .To(BITES - 14).At(0, -330).Scale(0.84f)
            .To(BITES, Ease.EaseInQuad).At(0, 60).Scale(1.5f)
            .To(END, Ease.Linear).Scale(1.7f);
        for (var player = 1; player <= 4; player++)
        {
            // Standing places are -225, -75, 75 and 225; lying down they are squeezed to -536,
            // -416, -296 and -176, around the press on the left.
            float x = (player - 2.5f) * 150, down = LEFT + x * 0.8f, lies = player % 2 == 0 ? 30 : -24;
            var piece = over.Put(new Sketch().Card(Outline.Player(player, 42), Player[player], PlayerEdge[player], 12)).Until(BITES - 1)
                .At(down, -500).Turn(lies - 90).Hold(20 + player * 10).To(54 + player * 10, Ease.EaseInQuad).At(down, FLOOR).Turn(lies)
                .Hold(400).To(430, Ease.EaseOutQuad).At(x, 60).Turn(0).To(UP, Ease.EaseInQuad).At(x, FLOOR - 20);
            // Seven hops, starting from 465 to 687, the last landing at 723. As frame / 37 grows
            // by one per hop, odd and even players swap between high (110) and low (200), while
            // all lean the same way.
            for (var frame = UP; frame + 37 < BITES - 40; frame += 37)
                piece.To(frame + 15, Ease.EaseOutQuad).At(x, FLOOR - (frame / 37 + player) % 2 * 90 - 50).Turn(frame / 37 % 2 * 20 - 10)
                    .To(frame + 36, Ease.EaseInQuad).At(x, FLOOR - 20);
            // they see it, and crowd together
            piece.To(BITES - 10).At((player - 2.5f) * 80, FLOOR).Turn(0).Scale(0.9f);
        }
        // as in every other defeat
        GameOverArt.PutWords(over, 150, 400);
        over.Put(new Sketch(Outline.Square(100), Ink)).Scale(16, 10).From(BITES).Alpha(0.1f).To(BITES + 30).Alpha(0.82f);
        // and it comes nearer for as long as the music fades
        var nears = book.Symbol("FAKE_NEARS", 600);
        nears.Put(drawKnocks(book)).At(410, 90).To(600, Ease.EaseInOutSine).At(60, 20).Scale(1.9f);
        // Shown only from the last frame on; its own 600 frames carry the approach while the outer
        // clip stands there.
        over.Put(nears.Stop(600)).From(END);
    }

    /// <summary>There is a door, and behind it somebody who waits. Twice, and again.</summary>
    static Symbol drawKnocks(Document book)
    {
        const int round = 90;
        var door = book.Symbol("FAKE_KNOCKS", round);
        door.Put(new Sketch(Outline.Polygon(-150, 40, 150, 40, 330, 300, -330, 300), Alpha(Cream, 0.12f)));
        var slot = door.Put(EnvelopeArt.Slot);
        var face = door.Put(EnvelopeArt.Eyes).Scale(1, 0.9f);
        // Slot and eyes are back in place ten frames after a knock, at 12, before the next starts
        // at 14. The strokes last 16 frames and overlap, so each knock puts its own.
        foreach (var knock in new[] { 2, 14 })
        {
            foreach (var piece in new[] { slot, face })
                piece.Hold(knock).To(knock + 3, Ease.EaseOutQuad).At(0, -14).Turn(knock == 2 ? -3 : 3).To(knock + 10).At(0, 0).Turn(0);
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 3; i++)
                    door.Put(new Sketch(Outline.Box(54, 8), Cream)).During(knock, knock + 16)
                        .At(side * 190, (i - 1) * 46).Turn(side * (i - 1) * 24).Scale(0.2f, 1)
                        .To(knock + 16, Ease.EaseOutQuad).At(side * 250, (i - 1) * 66).Scale(1, 0.3f);
        }
        return door;
    }
}
