using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Somebody is too heavy for a party hat. The ladle that once chased it comes up behind, waves, and pushes.</summary>
static class RowingShot
{
    public const uint SKY = 0xFF8FD3EA, SEA = 0xFF3E97C2;
    const float SURFACE = 500, X = 600, BOAT = 1.8f, RISE = 2, HELPS_X = 1040;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("ROWING", 2);
        shot.Paint(SKY);
        shot.Disc(980, 180, 120, 0xFFBFE8F4);
        drawShores(shot);
        shot.Water(SURFACE - 6, 20, 0xFF62B4D8);
        // behind them: nothing may splash over a face
        shot.Splash(0.4f, X, SURFACE + 20, 3.6f);

        // down to its eyes, up again with some help, and off
        var boat = shot.Put(drawCrew(book)).At(X, SURFACE - 240).To(On(0.4f), Ease.EaseInQuad).At(X, SURFACE + 70).Turn(5).To(On(1), Ease.EaseOutBack)
            .At(X, SURFACE + 44).Turn(9)
            .To(On(RISE)).At(X, SURFACE + 56).Turn(7).Hold(On(3.2f)).To(On(3.7f), Ease.EaseOutBack).At(X, SURFACE - 40).Turn(0);
        foreach (var stroke in STROKES)
            boat.Hold(On(stroke) - 2).To(On(stroke) + 9, Ease.EaseOutQuad).At(X - 70, SURFACE - 66).Turn(-6).To(On(stroke + 1) - 4).At(X, SURFACE - 40).Turn(3);

        drawLadle(shot);
        shot.Water(SURFACE + 44, 30, SEA);
        shot.Splash(RISE, HELPS_X, SURFACE + 70, 2);
        foreach (var stroke in STROKES) shot.Splash(stroke, HELPS_X + 60, SURFACE + 74, 1.5f);
        return shot;
    }

    /// <summary>Up it comes as it always did; then it waves, and puts its bowl against the boat.</summary>
    static void drawLadle(Symbol shot)
    {
        const float low = SURFACE + 34;
        var ladle = shot.Plays(LadleArt.Build(shot.Document, true),
            "1.7 oh 2.2 kind~ 2.4 wavesl 2.65 wavesr 2.9 wavesl 3.2 kind" + Sway(4, 8, 0.5f, "pushes", "kind"), RISE - 0.3f)
            .At(HELPS_X, SURFACE + 500).Scale(0.56f)
            .To(On(RISE) + 6, Ease.EaseOutQuad).At(HELPS_X, low - 40).To(On(RISE) + 16).At(HELPS_X, low).Hold(On(3.3f)).To(On(3.7f)).At(HELPS_X - 20, low - 6);
        foreach (var stroke in STROKES)
            ladle.Hold(On(stroke) - 2).To(On(stroke) + 9, Ease.EaseOutQuad).At(HELPS_X - 90, low - 10).To(On(stroke + 1) - 4).At(HELPS_X - 30, low);
    }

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
        var piece = shot.Put(shores).At(-1400, SURFACE - 4);
        foreach (var stroke in STROKES) piece.Hold(On(stroke)).To(On(stroke + 1), Ease.EaseOutQuad).By(270, 0);
    }

    /// <summary>The smaller ones stand where it is dry: on the heavy one.</summary>
    static Symbol drawCrew(Document book)
    {
        const float pressX = 206, pressY = -130, size = 0.95f;
        var crew = book.Scene("ROWED", 2);
        crew.Plays(LastGuest.Build(book), "0 gulp 0.4 gulp 1.2 heavy~ 2 heavy 2.2 looksback~ 3.2 looksback 3.7 ferry~" + Sway(4, 8, 0.5f, "ferry", "ferryb"))
            .At(pressX, pressY).Scale(size);
        for (var player = 1; player <= 4; player++)
        {
            float x = pressX - 130 + player * 54, floor = pressY - 108 * size;
            var hero = crew.Hero(player, x, floor, 0.56f).Leaps(1 + player * 0.1f, x, floor, 60, 14);
            // close together when something comes up
            hero.To(On(RISE) + 10, Ease.EaseOutQuad).By((2.5f - player) * 12, 0).Hold(On(3.2f)).To(On(3.2f) + 10).By((player - 2.5f) * 12, 0);
            foreach (var stroke in STROKES) hero.Leaps(stroke + 0.5f + player * 0.07f, x, floor, 36, 12);
        }
        crew.Plays(VehicleArt.Boat(book), "0 scared 0.4 catch! 1.2 sorry~ 2 sorry 2.1 scared~ 3.3 happy~" + Sway(4, 8, 0.5f, "lookup", "happy"))
            .Scale(-BOAT, BOAT);
        return crew;
    }
}
