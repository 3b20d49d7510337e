using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Its own ruins and one light. What was the largest of all is small again, and cries.</summary>
static class RuinsShot
{
    public const uint NIGHT = 0xFF15163C, DEEP = 0xFF0B0B26, GLOW = 0xFF2B2F6E, WRECK = 0xFF2E1840;
    const uint NEAR = 0xFF241336;
    const float FLOOR = 590, PRESS_X = 800;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("RUINS", 2);
        shot.Paint(NIGHT);
        wreck(shot);
        shot.Floor(FLOOR, DEEP);
        shot.Spot(PRESS_X, FLOOR + 10, 300);
        shot.Press(PRESS_X, FLOOR + 14, 0.62f, "0 alone 1.5 sigh 3 alone 4.6 sigh 6 alone 7 weeps", hasTie: false);
        ashes(shot);
        // they do not know whether one may go near; the smallest does not ask
        for (var player = 1; player <= 3; player++) shot.Hero(player, 60 + player * 74, FLOOR + 18, 0.5f)
            .Leaps(3 + player * 0.25f, 82 + player * 70, FLOOR + 18, 10, 12);
        shot.Hero(4, 356, FLOOR + 18, 0.5f).Leaps(4, 420, FLOOR + 18, 44).Leaps(5, 480, FLOOR + 18, 44).Leaps(7, 552, FLOOR + 18, 60);
        return shot;
    }

    /// <summary>Blades, curled up like what falls from a plane, and the bow of the harp.</summary>
    static void wreck(Symbol shot)
    {
        shot.Put(new Sketch { Detail = 0.6f }.Fill(Outline.Ring(270, 214), WRECK)).At(1120, FLOOR + 40);
        foreach (var (x, high, lean, colour) in new[]
            { (330f, 210f, -70f, WRECK), (420, 130, 60, NEAR), (560, 170, -90, WRECK), (1010, 300, 110, NEAR), (1230, 420, -120, WRECK) })
            shot.Put(Blade(high, lean, colour)).At(x, FLOOR + 8);
    }

    public static Sketch Blade(float high, float lean, uint colour) => new Sketch { Detail = 0.6f }
        .Fill(Cuts.Out($"-54 0, {lean} {-high} ~0.2, 54 0 ~-0.1"), colour);

    /// <summary>Snippets still come down.</summary>
    static void ashes(Symbol shot)
    {
        var snippet = shot.Document.Once("REEL_SNIPPET", paper => paper.Put(new Sketch(Outline.Box(12, 7), Cream)));
        for (var i = 0; i < 9; i++)
        {
            float x = PRESS_X - 150 + i * 53 % 300, high = 60 + i * 97 % 420;
            shot.Put(snippet).At(x, high).Turn(i * 40).Scale(i % 3 == 0 ? 0.7f : 1).Colour(GuestArt.ROSE, i % 2)
                .To(2 * BAR, Ease.Linear).At(x + (i % 2 == 0 ? 36 : -30), high + 190).Turn(i * 40 + 260);
        }
    }
}
