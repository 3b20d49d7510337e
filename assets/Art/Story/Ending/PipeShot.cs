using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The only way out of the works is a pipe, and somebody is square. Pull, pull, pull, plop.</summary>
static class PipeShot
{
    const float MOUTH = 800, PIPE_Y = 290, HIGH = 250, SEA = 560, SIZE = 1.16f, BOAT_X = 300, BOAT = 1.3f;
    static readonly Land land = Land.Industry;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("PIPE", 2);
        shot.Paint(land.Layer1);
        shot.Disc(330, 250, 320, land.Layer2);
        for (var seam = 0; seam < 4; seam++) shot.Flat(MOUTH - 60, 40 + seam * 190, 700, 6, land.Ground);
        shot.Flat(MOUTH - 20, PIPE_Y - HIGH / 2, 90, HIGH, land.Ground);

        int[] pulls = [On(1), On(3), On(5)];
        var plop = On(7);
        float inside = MOUTH + 40, y = PIPE_Y + 4;
        var press = shot.Press(inside, y + 100 * SIZE, SIZE, 1, 2 * BAR, $"1 stuck {pulls[0] - 8} stuck {pulls[0]} strains! {pulls[0] + 22} stuck "
            + $"{pulls[1] - 8} stuck {pulls[1]} strains! {pulls[1] + 22} stuck "
            + $"{pulls[2] - 8} stuck {pulls[2]} strains! {plop - 6} strains {plop} whee= {2 * BAR} wheeb", true);
        for (var i = 0; i < 3; i++)
            press.Hold(pulls[i] - 4).To(pulls[i], Ease.EaseInQuad).At(inside - 44 - i * 30, y).Scale(SIZE * (1.12f + i * 0.08f), SIZE * 0.92f)
                .To(pulls[i] + 14).At(inside - 30 - i * 30, y).To(pulls[i] + 22, Ease.EaseOutBack).At(inside - i * 12, y).Scale(SIZE);
        press.Hold(plop - 8).To(plop, Ease.EaseInQuad).At(inside - 180, y).Scale(SIZE * 1.3f, SIZE * 0.8f)
            .To(plop + 12, Ease.EaseOutQuad).At(560, 150).Scale(SIZE).Turn(-80).To(2 * BAR, Ease.EaseInQuad).At(BOAT_X + 60, 330).Turn(-200);

        // the pipe lies in front of whoever is in it
        shot.Flat(MOUTH + 60, PIPE_Y - HIGH / 2 - 14, 600, HIGH + 28, land.Tone(1.3f));
        shot.Flat(MOUTH + 60, PIPE_Y + HIGH / 2 - 40, 600, 54, land.Tone(1.9f));
        var lip = shot.Put(book.Once("REEL_LIP", ring => ring.Put(new Sketch().Fill(Outline.Box(64, HIGH + 70).Soft(14), land.Tone(0.7f))
            .Fill(Outline.Bar(-32, HIGH / 2 - 22, 64, 54).Soft(14), land.Tone(1.3f)))))
            .At(MOUTH + 70, PIPE_Y);
        foreach (var pull in pulls) lip.Hold(pull).To(pull + 4).Scale(1.1f, 1.05f).To(pull + 14).Scale(1);
        lip.Hold(plop - 3).To(plop + 2).Scale(0.8f, 1.16f).To(plop + 14, Ease.EaseOutBack).Scale(1);
        shot.Put(book.Once("REEL_PLOP", puff => puff.Smoke(240, Cream), Puffs.FRAMES)).During(plop, plop + Puffs.FRAMES - 1).At(MOUTH - 10, PIPE_Y);

        drawBoat(shot, pulls, plop);
        return shot;
    }

    /// <summary>It rows away from the pipe with all its might, and each time it comes back.</summary>
    static void drawBoat(Symbol shot, int[] pulls, int plop)
    {
        var book = shot.Document;
        var crew = book.Symbol("REEL_CREW", 2 * BAR);
        for (var player = 1; player <= 4; player++)
        {
            var hero = crew.Hero(player, -150 + player * 66, -16, 0.74f);
            foreach (var pull in pulls) hero.Hold(pull - 16 + player).To(pull - 4).Turn(16).To(pull, Ease.EaseInQuad).Turn(-26).By(-12, 0).To(pull + 20)
                .Turn(0).By(12, 0);
            hero.Hold(plop).To(plop + 8, Ease.EaseOutQuad).By(-20, -60).Turn(-160).To(plop + 24, Ease.EaseInQuad).By(-10, 60).Turn(-360);
        }
        crew.Act(VehicleArt.Boat(book), 1, 2 * BAR, $"1 happy {pulls[0] - 6} breath {pulls[0]} rev! {pulls[1] - 10} happy {pulls[1]} rev! {pulls[2] - 10} "
            + $"happy {pulls[2]} rev! {plop} lookup~ {2 * BAR} scared").Scale(-BOAT, BOAT);
        var boat = shot.Put(crew).At(BOAT_X, SEA - 40);
        foreach (var pull in pulls) boat.Hold(pull - 4).To(pull + 2, Ease.EaseOutQuad).At(BOAT_X - 50, SEA - 46).Turn(5).To(pull + 26).At(BOAT_X, SEA - 40)
            .Turn(0);
        // what they pull with
        var rope = new Sketch(Outline.Box(100, 9), CreamEdge);
        shot.Put(rope).Until(plop).At(455, PIPE_Y + 96).Turn(-32).Scale(2, 1);
        shot.Put(new Sketch(Outline.Box(1500, 300), 0xFF3E8FB5)).At(MID_X, SEA + 180);
        new Plane(shot, Land.Isle, 0.8f).Sea(SEA + 16, 26);
        foreach (var pull in pulls) shot.Put(book.Once("REEL_OAR", splash => splash.Splash(300, 80, 0xFFCFE8FF), 30)).During(pull, pull + 29)
            .At(BOAT_X + 180, SEA + 20);
    }
}
