using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>From afar: five notes stand in the sky, one for each dancer. The sixth is only a dashed line, and three beats are silent.</summary>
static class SkyShot
{
    const int DOTS = 34;
    const uint NIGHT = 0xFF123048, HILL = 0xFF1D4A66;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("SKY", 2);
        shot.Paint(NIGHT);
        shot.Disc(330, 560, 330, HILL);
        new Plane(shot, Land.Tower, 0).Stars(500, 30, 760, 160, 12, 5);
        shot.Water(596, 22, 0xFF0C2638);
        drawIsle(shot);
        (VectorPath Shape, uint Colour, float X, float Y)[] notes =
        [
            (Outline.Player(1, 50), Player[1], 360, 330), (Outline.Player(2, 54), Player[2], 520, 240), (Outline.Player(3, 54), Player[3], 680, 290),
            (Outline.Player(4, 54), Player[4], 840, 190), (PressMoods.Cut.At(0, 14, 0, 0.42f, 0.42f), 0xFFE58BB0, 1000, 240),
        ];
        for (var i = 0; i < notes.Length; i++)
        {
            var (shape, colour, x, y) = notes[i];
            var sounds = On(i);
            // up from the isle, and open on the beat
            var spark = new Sketch(Outline.Circle(7), colour);
            if (i > 0) shot.Put(spark).During(sounds - 22, sounds).At(330, 560).To(sounds, Ease.EaseOutQuad).At(x, y).Scale(0.5f);
            foreach (var (px, py) in Solid.Along(shape, DOTS))
                shot.Put(spark).From(sounds).At(x + px * 0.1f, y + py * 0.1f).Scale(0.3f).To(sounds + 9, Ease.EaseOutQuad)
                    .At(x + px * 1.12f, y + py * 1.12f).Scale(1.1f).To(sounds + 18).At(x + px, y + py).Scale(0.8f)
                    .To(2 * BAR).At(x + px, y + py + 7).Scale(0.56f);
        }
        shot.Put(Cards.Missing(Outline.Player(2, 62))).From(On(5)).At(1150, 150).Scale(0).To(On(5) + 10, Ease.EaseOutBack).Scale(1).Hold(On(6))
            .To(On(6) + 6).Scale(1.12f).To(On(6) + 18).Scale(1).Hold(On(7)).To(On(7) + 6).Scale(1.12f)
            .To(On(7) + 18).Scale(1);
        return shot;
    }

    static void drawIsle(Symbol shot)
    {
        var book = shot.Document;
        var isle = new Plane(shot, Land.Paradise, 1.4f);
        isle.Isle(330, 612, 520, 16, true, 0.13f);
        isle.Palm(150, 600, 130);
        isle.Tree(420, 604, 150, 3);
        shot.Put(Trails.Drum(84, Trails.Look.Done)).At(316, 596);
        shot.Put(LightsShot.Dance(book, PressMoods.Press(book, true), "PRESS", "cheers", "up")).At(316, 574).Scale(0.26f);
        shot.Put(FeastArt.Crown(book)).At(319, 550).Scale(0.2f);
        shot.Put(LightsShot.Dance(book, FriendArt.Letter(book), "LETTER", "emptywhee", "emptyhappy")).At(236, 578).Scale(0.3f);
        for (var player = 1; player <= 4; player++) shot.Hero(player, 352 + player * 24, 626, 0.17f).Bounces(player * 0.25f, 7, 14);
    }
}
