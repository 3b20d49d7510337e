using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The letter has kept its bow tie for it. Now it looks like its picture, and everybody pulls: come along!</summary>
static class TieShot
{
    const float FLOOR = 600, SIZE = 1.1f, PRESS_X = 860, LETTER_X = 1110;

    /// <summary>The tie alone, as large as on the press.</summary>
    public static Symbol Tie(Document book) => book.Once("REEL_TIE", tie => tie.Put(new Sketch { Detail = 2 }
        .Card(GuestArt.Tie, GuestArt.MINT, GuestArt.MINT_EDGE, 6)
            .Fill(Outline.Circle(11), GuestArt.MINT_EDGE)));

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("TIE", 2);
        shot.Paint(RuinsShot.NIGHT);
        shot.Disc(600, 300, 390, 0xFF4C58A6);
        shot.Disc(600, 300, 320, 0xFFE3E6FA);
        shot.Floor(FLOOR, RuinsShot.DEEP);
        int worn = On(2), pull = On(3);
        const float tieY = FLOOR + 20 - 12 * SIZE;
        float handX = PRESS_X - 340 * SIZE;

        shot.Act(FriendArt.Letter(book), 1, 2 * BAR, $"1 emptykind {On(0.5f)} emptypeek~ {On(1)} emptykind {worn} emptyhappy~ {pull} emptyrunl {On(4)} "
            + $"emptyrunl! {On(5)} emptyrunr! {On(6)} emptyrunl! {On(7)} emptyrunr! {2 * BAR} emptyhappy")
            .At(LETTER_X, FLOOR - 160 * SIZE).Scale(SIZE);
        var bare = shot.Press(PRESS_X, FLOOR + 20, SIZE, 1, worn, $"1 beams {On(0.6f)} smiles {On(1.2f)} notices {worn} notices");
        var smart = shot.Press(PRESS_X, FLOOR + 20, SIZE, worn + 1, 2 * BAR, $"{worn + 1} awe {worn + 12} proud~ {pull - 6} proud {pull + 4} pulled~ "
            + $"{On(3.7f)} braces {On(4)} pulled! {On(4.7f)} braces {On(5)} pulled! "
            + $"{On(6)} hopa! {On(7)} hopb {On(7.4f)} whee~ {2 * BAR} whee", true);
        _ = bare;
        shot.Put(Tie(book)).During(On(0.7f), worn).At(LETTER_X, FLOOR - 150 * SIZE).Scale(0).To(On(1), Ease.EaseOutBack)
            .At(LETTER_X - 70, FLOOR - 240 * SIZE).Scale(SIZE * 1.5f).Turn(-12)
            .To(worn - 10, Ease.EaseInOutSine).At(PRESS_X + 20, tieY - 60).Scale(SIZE * 1.4f).Turn(8).To(worn, Ease.EaseInQuad).At(PRESS_X, tieY)
                .Scale(SIZE).Turn(0);
        shot.Put(book.Once("REEL_TOCK", puff => puff.Sparks(240, Cream), Puffs.FRAMES)).During(worn, worn + Puffs.FRAMES - 1).At(PRESS_X, tieY);

        // a step to the left a pull
        var x = PRESS_X;
        for (var i = 0; i < 4; i++)
        {
            var beat = On(4 + i);
            x -= 40 + i * 22;
            smart.Hold(beat - 12).To(beat - 4, Ease.EaseOutQuad).At(x + 26, FLOOR + 20 - 100 * SIZE - 20 - i * 16).To(beat + 2, Ease.EaseInQuad)
                .At(x, FLOOR + 20 - 100 * SIZE);
        }
        for (var player = 1; player <= 4; player++)
        {
            float place = handX - 20 - (4 - player) * 82, floor = FLOOR + 34;
            var hero = shot.Hero(player, place - 60, floor, 0.8f).Leaps(On(1) + player * 4, place - 40, floor, 24, 12)
                .Leaps(pull - 4 + player * 2, place, floor, 44, 14);
            for (var i = 0; i < 4; i++) hero.Leaps(On(4 + i) + player, place - 30 - i * 44, floor, 20 + i * 14, 12, i == 3 ? -360 : 0);
        }
        return shot;
    }
}
