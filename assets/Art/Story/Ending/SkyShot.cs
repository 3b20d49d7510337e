/*
 * Builds a two-bar night shot in which outlines made of dots burst open above an isle. Draw lays
 * the backdrop first, then the isle from drawIsle, then the notes, so that later pieces lie in
 * front. The beats in NOTES decide when a note opens, and the notes array says which outline,
 * colour and place it has; the two are matched by index. The dashed outline comes last and pulses
 * while the dots slowly sink.
 */
using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>From afar: five notes stand in the sky, one for each dancer. The sixth is only a dashed line, and three beats are silent.</summary>
static class SkyShot
{
    const int DOTS = 40;
    const uint NIGHT = 0xFF123048, HILL = 0xFF1D4A66;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("SKY", 2);
        shot.Paint(NIGHT);
        shot.Disc(330, 560, 330, HILL);
        new Plane(shot, Land.Tower, 0).Stars(500, 30, 760, 160, 12, 5);
        shot.Water(596, 22, 0xFF0C2638);
        drawIsle(shot);
        // all other lands have come nearer, too
        foreach (var (x, width, land) in new[] { (700f, 130f, Land.Isle), (880, 170, Land.Volcano), (1070, 150, Land.Industry), (1240, 130, Land.Tower) })
            new Plane(shot, land, 1).Isle(x, 616, width, 9, true, 0.12f);
        (VectorPath Shape, uint Colour, float X, float Y)[] notes =
        [
            (Outline.Player(1, 74), Player[1], 330, 310), (Outline.Player(2, 78), Player[2], 510, 200), (Outline.Player(3, 78), Player[3], 690, 280),
            (Outline.Player(4, 78), Player[4], 860, 160), (LastGuest.Cut.At(0, 24, 0, 0.6f, 0.6f), 0xFFFF9CC2, 1040, 260),
        ];
        // Runs over the beats but reads notes by the same index, so NOTES must not be longer than
        // that array.
        for (var i = 0; i < NOTES.Length; i++)
        {
            var (shape, colour, x, y) = notes[i];
            var sounds = On(NOTES[i]);
            // up from the isle, and open on the beat
            var spark = book.Once("REEL_SPARK" + i, dot => dot.Put(new Sketch(Outline.Circle(8), colour)));
            // The flying spark is gone on the frame where the dots take over, so the eye sees one
            // spark break up. The first note opens without one.
            if (i > 0) shot.Put(spark).During(sounds - 22, sounds).At(330, 560).To(sounds, Ease.EaseOutQuad).At(x, y).Scale(0.5f);
            // The outline is blown up from its centre: a point 50 to the right starts at 5,
            // overshoots to 56 after 9 frames and settles at 50 after 18. It then sinks by 7 and
            // shrinks until the shot ends.
            foreach (var (px, py) in Solid.Along(shape, DOTS))
                shot.Put(spark).From(sounds).At(x + px * 0.1f, y + py * 0.1f).Scale(0.3f).To(sounds + 9, Ease.EaseOutQuad)
                    .At(x + px * 1.12f, y + py * 1.12f).Scale(1.1f).To(sounds + 18).At(x + px, y + py).Scale(0.8f)
                    .To(2 * BAR).At(x + px, y + py + 7).Scale(0.56f);
        }
        var missing = shot.Put(Cards.Missing(Outline.Player(2, 74))).From(On(5)).At(1180, 130).Scale(0).To(On(5) + 10, Ease.EaseOutBack).Scale(1);
        // Hold pins the pose up to the beat; without it the swelling would begin right after the
        // previous key and creep.
        foreach (var beat in new[] { 6, 7 }) missing.Hold(On(beat)).To(On(beat) + 6).Scale(1.12f).To(On(beat) + 18).Scale(1);
        return shot;
    }

    /// <summary>
    /// Centred on x = 330, where the sparks in Draw take off, so moving the isle means moving them
    /// too.
    /// </summary>
    static void drawIsle(Symbol shot)
    {
        var book = shot.Document;
        var isle = new Plane(shot, Land.Paradise, 1.4f);
        isle.Isle(330, 612, 520, 16, true, 0.13f);
        isle.Palm(150, 600, 130);
        isle.Tree(420, 604, 150, 3);
        shot.Put(Trails.Drum(84, Trails.Look.Done)).At(316, 596);
        shot.Put(LightsShot.Dance(book, LastGuest.Build(book), "PRESS", "cheers", "up")).At(316, 574).Scale(0.26f);
        shot.Put(FeastArt.Crown(book)).At(319, 550).Scale(0.2f);
        shot.Put(LightsShot.Dance(book, FriendArt.Letter(book), "LETTER", "emptycheer", "emptyhappy")).At(236, 578).Scale(0.3f);
        for (var player = 1; player <= 4; player++)
        {
            var hero = shot.Hero(player, 352 + player * 24, 626, 0.17f);
            // The target is the hero's own place, so it hops on the spot. Higher numbers go
            // earlier: for beat 1, player 1 leaps at 0.9 and player 4 at 0.6.
            for (var beat = 1; beat < 8; beat++) hero.Leaps(beat - player * 0.1f, 352 + player * 24, 626, 14, 12);
        }
    }
}
