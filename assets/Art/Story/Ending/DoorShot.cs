using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// It tickles. The picture tips out, and where it was is a door: light, a drum, a crown. The smallest brings the tie back, the press steps in, and fits.
/// The letter folds up around it.
/// </summary>
static class DoorShot
{
    const int SNIP = 2 * BEAT + 1;
    const uint INSIDE = 0xFFFFE9B0;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("DOOR", 2);
        TrustShot.Lay(shot);
        drawLaugh(shot);
        var (x, y, size) = TrustShot.Print;
        int brings = On(4), steps = On(7);
        const float floor = TrustShot.FLOOR + 20;
        // the light on the ground
        shot.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Polygon(-110, 0, 110, 0, 420, 130, 40, 130), Alpha(INSIDE, 0.3f))).From(SNIP + 8)
            .At(x, floor - 30).Alpha(0).To(SNIP + 24).Alpha(1);
        shot.Letter(TrustShot.LETTER_X, floor, TrustShot.SIZE, SNIP, 2 * BAR, $"{SNIP} giggles {SNIP + 10} giggleb {SNIP + 20} giggles {SNIP + 30} shows~ "
            + $"{steps + 16} shows {2 * BAR - 4} closes~ {2 * BAR} closes", "");
        var light = shot.Put(drawInside(book)).From(SNIP).At(x, y).Scale(size);
        _ = light;
        // the picture falls out towards us, and lies flat
        shot.Act(PressMoods.Press(book, true), SNIP, SNIP + 30, $"{SNIP} fits {SNIP + 30} fits").At(x, y).Scale(size)
            .To(SNIP + 8, Ease.EaseInQuad).At(x, y + 20).Scale(size * 1.04f, size * 0.9f).To(SNIP + 22, Ease.EaseInQuad).At(x, y + 130 * size)
                .Scale(size * 1.14f, size * 0.06f).To(SNIP + 30).Alpha(0);

        var press = shot.Press(990, floor, size, SNIP, brings + 20, $"{SNIP} startled {On(3)} awe {brings} awe {brings + 20} touched");
        _ = press;
        var worn = brings + 21;
        shot.Press(990, floor, size, worn, 2 * BAR, $"{worn} awe {worn + 12} touched~ {On(5.7f)} smiles {On(6)} hopes~ {steps - 14} hopb {steps} hopa "
            + $"{steps + 12} fits= {2 * BAR} fits", true)
            .Hold(steps - 12).To(steps, Ease.EaseOutQuad).At((990 + x) / 2, y - 130).To(steps + 12, Ease.EaseInQuad).At(x, y).To(steps + 16).At(x, y + 3)
                .To(steps + 20).At(x, y);

        // out of the light, with the tie on its head
        var small = shot.Hero(4, 0, 0, 0.9f).From(On(3.2f)).At(x - 6, y + 60 * size).Scale(0.2f).To(On(3.2f) + 10, Ease.EaseOutBack).Scale(0.8f);
        var tie = shot.Put(TieShot.Tie(book)).During(On(3.2f), worn - 1).At(x - 6, y + 60 * size - 50).Scale(0.3f).To(On(3.2f) + 10, Ease.EaseOutBack).Scale(1);
        small.Leaps(brings - 4, 760, floor + 24, 90, 20).Leaps(worn, 880, floor + 24, 100, 18);
        tie.Hold(brings - 24).To(brings - 14, Ease.EaseOutQuad).At((x + 760) / 2, y - 90).To(brings - 4, Ease.EaseInQuad).At(760, floor - 74)
            .To(brings + 8).At(776, floor - 68)
            .To(worn - 9, Ease.EaseOutQuad).At(870, floor - 190).To(worn - 1, Ease.EaseInQuad).At(990, floor - 12 * size).Scale(size);
        shot.Put(book.Once("REEL_TOCK", puff => puff.Sparks(240, Cream), Puffs.FRAMES)).During(worn, worn + Puffs.FRAMES - 1).At(990, floor - 12);
        return shot;
    }

    /// <summary>From behind: the blade goes round, and the letter cannot keep still.</summary>
    static void drawLaugh(Symbol shot)
    {
        var book = shot.Document;
        shot.Act(PressMoods.Press(book), 1, SNIP - 1, "1 trembles 8 cuts 16 trembles 24 cuts 32 trembles 40 cuts 48 trembles 58 cuts").At(250, 390)
            .Scale(-1.2f, 1.2f);
        var letter = shot.Act(FriendArt.Letter(book), 1, SNIP - 1, "1 emptywhee 8 shakel 14 emptyhappy 20 shaker 26 emptywhee 32 shakel 38 emptyhappy 44 "
            + "shaker 50 emptywhee 58 emptyhappy").At(760, 400).Scale(2.1f);
        for (var frame = 6; frame < SNIP - 4; frame += 6) letter.To(frame, Ease.Linear).At(760 + (frame / 6 % 2 == 0 ? 10 : -10), 400 - frame / 6 % 3 * 8);
    }

    static Symbol drawInside(Document book) => book.Once("REEL_INSIDE", inside =>
    {
        var cut = PressMoods.Cut;
        VectorShape within(VectorPath path, uint colour) => new(path) { Fill = colour, Within = cut };
        inside.Put(new Sketch { Detail = 2 }.Fill(cut, INSIDE).Add(within(Outline.Bar(-200, 40, 400, 80), LIGHT_FLOOR)));
        for (var i = 0; i < 6; i++) inside.Put(FeastArt.Flag(book, i)).At(-88 + i * 35, -78 + MathF.Abs(i - 2.5f) * -5).Scale(0.8f);
        inside.Put(Trails.Drum(130, Trails.Look.Done)).At(4, 34);
        inside.Put(FeastArt.Crown(book)).At(4, 30).Scale(0.5f);
    });

    const uint LIGHT_FLOOR = 0xFFF7C98A;
}
