using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter has kept its bow tie for it. Now it looks like its picture, and everybody pulls: come along!</summary>
static class TieShot
{
    const float FLOOR = 600, SIZE = 1.1f, PRESS_X = 880, LETTER_X = 1130, TIE_Y = FLOOR + 20 - 12 * SIZE;
    const int STEPS = 4;

    /// <summary>The tie alone, as large as on the press.</summary>
    public static Symbol Tie(Document book) => book.Once("REEL_TIE", tie => tie.Put(new Sketch { Detail = 2 }
        .Card(GuestArt.Tie, GuestArt.MINT, GuestArt.MINT_EDGE, 6).Fill(Outline.Circle(11), GuestArt.MINT_EDGE)));

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("TIE", 2);
        PortraitShot.Moonlight(shot, FLOOR);
        // it looks for it in its pocket, and pushes later
        steps(shot.Plays(FriendArt.Letter(book), "0 emptykind 0.5 emptypeek~ 1 emptykind 2 emptyhappy~ 3.4 emptyheavel"
            + Sway(4, 7, 0.5f, "emptyheaver", "emptyheavel") + "7 emptycheer")
            .At(LETTER_X, FLOOR - LetterFront.FOOT * SIZE).Scale(SIZE), 20);
        shot.Press(PRESS_X, FLOOR + 20, SIZE, "0 beams 0.6 smiles 1.2 notices", hasTie: false, to: TIE_ON);
        steps(shot.Press(PRESS_X, FLOOR + 20, SIZE,
            "2 awe 2.4 proud~ 2.9 proud 3.2 pulled~ 3.7 braces 4 pulled! 4.7 braces 5 pulled! 5.7 braces 6 pulled! 6.6 hopb 7 cheers! 7.6 cheers",
                from: TIE_ON), 26);
        // below all eyes and mouths
        shot.Put(Tie(book)).During(On(0.7f), On(TIE_ON)).At(LETTER_X - 20, FLOOR - 60).Scale(0)
            .To(On(1), Ease.EaseOutBack).At(LETTER_X - 100, FLOOR - 44).Scale(SIZE * 1.5f).Turn(-12)
            .Hold(On(1.3f)).To(On(1.75f)).At(PRESS_X + 20, TIE_Y - 16).Scale(SIZE * 1.3f).Turn(8)
            .To(On(TIE_ON), Ease.EaseInQuad).At(PRESS_X, TIE_Y).Scale(SIZE).Turn(0);
        shot.Tock(TIE_ON, PRESS_X, TIE_Y);

        for (var player = 1; player <= 4; player++)
        {
            float place = 470 - (4 - player) * 80, floor = FLOOR + 34;
            var hero = shot.Hero(player, place - 90, floor, 0.8f).Leaps(1 + player * 0.14f, place - 70, floor, 24, 12)
                .Leaps(3 + player * 0.08f, place, floor, 44, 14);
            hero.Hold(On(3.6f)).To(On(3.8f)).Turn(-16);
            steps(hero, 14);
            hero.To(On(6.5f)).Turn(0).Leaps(7.4f, hero.Keys[^1].X, floor, 120, 18, -360);
        }
        return shot;
    }

    /// <summary>A pull, and all are a step further.</summary>
    static void steps(Piece who, float height)
    {
        for (var i = 0; i < STEPS - 1; i++)
        {
            var pull = On(4 + i);
            who.Hold(pull - 5).To(pull + 2, Ease.EaseOutQuad).By(-34, -height).To(pull + 8, Ease.EaseInQuad).By(-18, height);
        }
    }
}
