using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Over the works, all in a chain. The last one's feet touch a grey gear on every beat: it turns again, and has a colour.</summary>
static class ChainShot
{
    const int GEARS = 8;
    const float STEP = 150, FIRST_X = 1170, GEAR_Y = 690, GEAR = 92;
    static readonly Land land = Land.Industry;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("CHAIN", 2);
        shot.Paint(land.Middle);
        shot.Disc(330, 190, 330, land.Tone(0.6f));
        new Plane(shot, land, 1.5f).Gear(1010, 420, 300, 18);
        shot.Floor(720, land.Ground);

        uint[] colours = [Player[1], Player[2], Player[3], Player[4], GuestArt.MINT, GuestArt.ROSE, Cream, Gold];
        for (var i = 0; i < GEARS; i++)
        {
            var (x, beat) = (FIRST_X - i * STEP, On(i));
            gear(book, 0);
            shot.Put(gear(book, 0)).Until(Math.Max(1, beat - 1)).At(x, GEAR_Y).Turn(i * 15);
            // touched, it gives way, and turns
            var turns = shot.Put(gear(book, colours[i])).From(beat).At(x, GEAR_Y + 14).Turn(i * 15).Scale(1.08f, 0.9f).To(beat + 8, Ease.EaseOutBack)
                .At(x, GEAR_Y).Scale(1);
            for (var next = beat + BEAT; next < 2 * BAR; next += BEAT) turns.Hold(next - 8).To(next, Ease.EaseOutBack)
                .Turn(turns.Keys[^1].Rotation + (i % 2 == 0 ? 30 : -30));
            shot.Put(book.Once("REEL_TOCK", puff => puff.Sparks(240, Cream), Puffs.FRAMES)).During(beat, beat + Puffs.FRAMES - 1).At(x, GEAR_Y - GEAR)
                .Scale(0.8f);
        }

        var chain = shot.Put(drawChain(book)).At(FIRST_X, 0);
        for (var i = 0; i < GEARS; i++)
            chain.To(On(i) + 14, Ease.EaseOutSine).At(FIRST_X - (i + 0.5f) * STEP, -46).To(On(i + 1), Ease.EaseInSine).At(FIRST_X - (i + 1) * STEP, 0);
        return shot;
    }

    static Symbol gear(Document book, uint colour) => book.Once($"REEL_GEAR{colour:X}", wheel =>
    {
        new Plane(wheel, land, 3).Gear(0, 0, GEAR, 12);
        if (colour != 0) wheel.Put(new Sketch(Outline.Ring(GEAR * 0.78f, GEAR * 0.3f), colour));
    });

    /// <summary>From the feet of the last, which touch the gears, up to the pinwheel.</summary>
    static Symbol drawChain(Document book)
    {
        var chain = book.Symbol("REEL_CHAIN", 2 * BAR);
        const float feet = GEAR_Y - GEAR + 6;
        chain.Act(FriendArt.Letter(book), 1, 2 * BAR, Acting.Round(1, 2 * BAR, BEAT / 2, "emptyrunl", "emptyrunr") + $"{2 * BAR} emptyrunl")
            .At(0, feet - 160 * 0.92f).Scale(0.92f);
        chain.Act(PressMoods.Press(book, true), 1, 2 * BAR, Acting.Round(1, 2 * BAR, BEAT, "whee", "wheeb") + $"{2 * BAR} whee").At(-190, feet - 270)
            .Scale(0.84f).Turn(28)
            .To(BAR).Turn(34).To(2 * BAR).Turn(26);
        for (var player = 1; player <= 4; player++)
        {
            float x = -460 - (4 - player) * 56, y = feet - 320 - (4 - player) * 40;
            var hero = chain.Put(book.Get("REEL_HERO" + player)).At(x, y).Scale(0.62f);
            for (var beat = 0; beat < 8; beat++) hero.To(On(beat) + 14 + player).At(x, y - 10).Turn(12).To(On(beat + 1) + player).At(x, y + 6).Turn(-10);
        }
        chain.Act(PinwheelArt.Pinwheel(book), 1, 2 * BAR, $"1 gust3 {2 * BAR} panic2").At(-700, feet - 500).Scale(1.6f).Turn(-8);
        return chain;
    }
}
