/*
 * Builds a two-bar shot of dark silhouettes hopping to the left in front of a low sun. shadow
 * turns a posed figure into a symbol in one colour, and hops sets such a piece on the ground and
 * gives it a hop for each of the eight beats. The calls to hops share the counter walk, so their
 * order decides who lags behind whom. Birds and pinwheel cross the sky with keys of their own.
 */
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Everybody on the way home; the tools, too. Against the sun nobody can be told apart from a friend.</summary>
static class SunsetShot
{
    const float GROUND = 500;
    const uint DARK = 0xFF1B1235;

    public static Symbol Draw(Document book)
    {
        var shot = book.Shot("SUNSET", 2);
        shot.Paint(0xFFC9687E);
        shot.Flat(-60, 240, WIDE, 400, 0xFFE58A6B);
        shot.Disc(560, 470, 340, 0xFFF2A877);
        shot.Disc(560, 470, 262, 0xFFFFE3AE).To(2 * BAR, Ease.Linear).At(560, 500);
        // Comes after the discs, so that it covers the part of the sun below the horizon.
        shot.Floor(GROUND, DARK);
        for (var i = 0; i < 4; i++)
            shot.Put(new Sketch(Outline.Box(330 - i * 46, 7), i % 2 == 0 ? 0xFFFFE3AE : 0xFFC9687E)).At(560 + i % 2 * 34 - 17, GROUND + 44 + i * 30)
                .To(BAR).By(26, 0).To(2 * BAR).By(-26, 0);

        // Counts the calls to hops; a walker starts 3 frames after the one before. The four heroes
        // get 0, 3, 6 and 9, the press 12. A call put in between delays those after it.
        var walk = 0;
        // a hop a beat, each a little later than the one before
        void hops(Piece who, float x, float foot, float size, float height)
        {
            var late = walk++ * 3;
            // Setting the size would undo a mirroring done before, so the sign is read from the
            // last key; the vehicle comes in with a scale of -1.
            who.At(x, GROUND + 4 - foot * size).Scale(who.Keys[^1].ScaleX < 0 ? -size : size, size);
            var y = GROUND + 4 - foot * size;
            for (var beat = 0; beat < 8; beat++)
            {
                var from = On(beat) + late;
                // Slows on the way up and speeds up on the way down, as a thrown thing does. Eight
                // hops of 26 take a walker 208 to the left: the press goes from 630 to 422.
                who.Hold(from).To(from + 10, Ease.EaseOutQuad).At(x - 13, y - height).To(from + 20, Ease.EaseInQuad).At(x - 26, y);
                x -= 26;
            }
        }
        Symbol shadow(Figure figure, string name, string pose) => book.Once("REEL_DARK_" + name, dark => figure.Rest(dark, $"1 {pose} 2 {pose}", DARK), 2);
        for (var player = 1; player <= 4; player++)
            hops(shot.Put(new Sketch(Outline.Player(player, 52), DARK)), 170 + player * 68, 45, 0.6f, 34);
        // one knows it by its tie
        var press = shadow(LastGuest.Build(book), "PRESS", "held");
        // Put on the silhouette itself and not on the shot, so it hops and scales with it.
        press.Put(new Sketch(GuestArt.Tie, 0xFFFFE3AE)).At(0, 78);
        hops(shot.Put(press), 630, 92, 0.86f, 30);
        hops(shot.Put(shadow(FriendArt.Letter(book), "LETTER", "emptyhappy")), 990, 148, 0.84f, 24);
        hops(shot.Put(shadow(ShearsArt.Build(book, true), "SHEARS", "wide")), 1190, 430, 0.34f, 30);
        hops(shot.Put(shadow(LadleArt.Build(book, true), "LADLE", "proud")), 1330, 300, 0.38f, 22);
        hops(shot.Put(shadow(StampArt.Dry(book), "STAMP", "rest")), 1460, 150, 0.42f, 26);
        hops(shot.Put(VehicleArt.Shadow(DARK, 1)).Scale(-1, 1), 1600, 100, 0.52f, 20);
        foreach (var (x, y, size) in new[] { (900f, 130f, 0.7f), (1010, 90, 0.56f) })
        {
            // The pose at 21 repeats the one at 1, just past the 20 frames of the cycle, so the
            // wings come round without a jump.
            var flaps = book.Once("REEL_DARK_BIRD", dark => FriendArt.Bird(book).Rest(dark, "1 up 11 down 21 up", DARK), 20);
            shot.Put(flaps).At(x, y).Scale(-size, size).To(2 * BAR, Ease.Linear).At(x - 320, y + 30);
        }
        var spins = book.Once("REEL_DARK_WHEEL", dark => PinwheelArt.Pinwheel(book).Rest(dark, "1 happy 31 round", DARK), 30);
        shot.Put(spins).At(600, 120).Scale(1.2f).To(BAR).At(500, 100).To(2 * BAR).At(390, 150);
        return shot;
    }
}
