using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Somebody is too heavy for a party hat. The spoons that once raced it come up on both sides, and row.</summary>
static class RowingShot
{
    public const uint SKY = 0xFF8FD3EA, SEA = 0xFF3E97C2, FOAM = 0xFFE6F6FB;
    const float SURFACE = 500, X = 560, BOAT = 1.7f;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("ROWING", 2);
        shot.Paint(SKY);
        shot.Disc(980, 200, 130, 0xFFBFE8F4);
        drawShores(shot);
        shot.Floor(SURFACE + 10, 0xFF5FB0D6);
        int rise = On(2), rows = On(4);

        var crew = drawCrew(book);
        Piece oar(float x, bool isNear)
        {
            var spoon = shot.Put(SpoonArt.Tame(book)).From(rise - 8).At(x, SURFACE + 160).Scale(isNear ? 1 : 0.9f);
            // up it comes as it always did, bows, and is an oar
            spoon.To(rise + 6, Ease.EaseOutQuad).At(x, SURFACE - 180).To(rise + 14).At(x, SURFACE - 160).Hold(On(3)).To(On(3) + 12, Ease.EaseInOutSine)
                .Turn(180).At(x - 20, SURFACE + 60);
            for (var beat = 4; beat < 8; beat++)
                spoon.Hold(On(beat) - 10).To(On(beat), Ease.EaseOutQuad).Turn(222).At(x - 60, SURFACE + 30).To(On(beat) + 12, Ease.EaseInQuad).Turn(140)
                    .At(x + 50, SURFACE + 34);
            return spoon;
        }
        oar(X - 250, false);
        oar(X + 40, false);
        var boat = shot.Put(crew).At(X, SURFACE - 200).Turn(0).To(On(0.4f), Ease.EaseInQuad).At(X, SURFACE + 24).Turn(17).To(On(1), Ease.EaseOutBack)
            .At(X, SURFACE - 8).Turn(21)
            .To(rise).At(X, SURFACE).Turn(18).Hold(On(3)).To(On(3) + 14).At(X, SURFACE - 60).Turn(4);
        for (var beat = 4; beat < 8; beat++) boat.Hold(On(beat)).To(On(beat) + 10, Ease.EaseOutQuad).At(X - 60, SURFACE - 100).Turn(-5)
            .To(On(beat + 1) - 4).At(X, SURFACE - 60).Turn(5);

        shot.Water(SURFACE + 34, 30, SEA);
        oar(X - 110, true);
        oar(X + 180, true);
        for (var beat = 4; beat < 8; beat++)
            foreach (var x in new[] { X - 170, X + 120 }) shot.Put(splash(book)).During(On(beat), On(beat) + 29).At(x, SURFACE + 66);
        shot.Put(splash(book)).During(On(0.4f), On(0.4f) + 29).At(X + 120, SURFACE + 40).Scale(2);
        return shot;
    }

    static Symbol splash(Document book) => book.Once("REEL_STROKE", drops => drops.Splash(240, 110, FOAM), 30);

    /// <summary>One sees by them how fast it goes.</summary>
    static void drawShores(Symbol shot)
    {
        var shores = shot.Document.Symbol("REEL_SHORES");
        var far = new Plane(shores, Land.Isle, 0.3f);
        for (var i = 0; i < 6; i++)
        {
            far.Isle(i * 470, 0, 300, 14);
            far.Palm(i * 470 - 40, 0, 120 + i % 3 * 40, i);
        }
        var piece = shot.Put(shores).At(-1400, SURFACE).Hold(On(4));
        for (var beat = 4; beat < 8; beat++) piece.To(On(beat + 1), Ease.EaseOutQuad).At(-1400 + (beat - 3) * 260, SURFACE);
    }

    /// <summary>The heavy one sits behind, and the others high up in front.</summary>
    static Symbol drawCrew(Document book)
    {
        var crew = book.Symbol("REEL_ROWED", 2 * BAR);
        crew.Act(PressMoods.Press(book, true), 1, 2 * BAR, $"1 whee {On(0.4f)} startled! {On(1.4f)} ashamed~ {On(2)} ashamed {On(2.3f)} startled~ "
            + $"{On(3.2f)} awe {On(4)} hopa! " + Acting.Round(On(4.5f), On(7.6f), BEAT, "cheers", "cheersb") + $"{2 * BAR} cheers")
            .At(150, -150).Scale(0.95f);
        for (var player = 1; player <= 4; player++)
        {
            var x = -300 + player * 64f;
            var hero = crew.Hero(player, x, -54, 0.72f).Leaps(On(1) + player * 3, x, -54, 60, 14);
            // close together when the spoons come
            hero.To(On(2) + 10, Ease.EaseOutQuad).By((2.5f - player) * 14, 0).Hold(On(3)).To(On(3) + 10).By((player - 2.5f) * 14, 0);
            for (var beat = 4; beat < 8; beat++) hero.Leaps(On(beat) + 12 + player * 2, x, -54, 46, 14);
        }
        crew.Act(VehicleArt.Boat(book), 1, 2 * BAR, $"1 scared {On(0.4f)} catch! {On(1.4f)} sorry~ {On(2)} sorry {On(2.2f)} scared~ {On(3.4f)} happy~ "
            + Acting.Round(On(4), On(7.6f), BEAT, "drive", "rev") + $"{2 * BAR} happy").Scale(-BOAT, BOAT);
        return crew;
    }
}
