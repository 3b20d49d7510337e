/*
 * Draws the three-bar shot in which light falls on a party of dancing guests while the press gets
 * its crown on the drum. Draw and DrawCalm differ only in the clip's name and in how long the dark
 * takes to fade; both go through draw. That stacks drawParty, a dark sheet and drawCrowned in this
 * order, so the dark hides the guests but not the crowning. Dance makes a two-beat loop of a
 * figure, and drawParty places such loops and lets them hop.
 */
using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The crown sits, and there is light: everybody was waiting for the last guest.</summary>
static class LightsShot
{
    /// <summary>How long the lights take, and how long for calm players.</summary>
    const int SOON = 12, SLOWLY = 30;
    /// <summary>
    /// X is taken from ClimbShot, as is the height from which the crown falls, so a change there
    /// moves this scene too.
    /// </summary>
    const float X = ClimbShot.BIG_X, DRUM_Y = 510, SIZE = 1.12f;
    static readonly Land land = Land.Paradise;

    public static Symbol Draw(Document book) => draw(book, "LIGHTS", SOON);
    public static Symbol DrawCalm(Document book) => draw(book, "LIGHTS_CALM", SLOWLY);

    static Symbol draw(Document book, string name, int lit)
    {
        var shot = book.Shot(name, 3);
        // Both versions ask for the same keys, REEL_PARTY and REEL_CROWNED, so neither scene may
        // depend on lit.
        shot.Put(book.Once("REEL_PARTY", drawParty, shot.Frames).Stop(shot.Frames));
        // Clear at frame lit + 1, which is 13 for SOON and 31 for SLOWLY.
        shot.Paint(0xFF070718).Until(lit + 1).Alpha(0.9f).To(lit + 1).Alpha(0);
        shot.Put(book.Once("REEL_CROWNED", drawCrowned, shot.Frames).Stop(shot.Frames));
        return shot;
    }

    /// <summary>Two beats, again and again.</summary>
    public static Symbol Dance(Document book, Figure figure, string name, string up, string down) => book.Once("REEL_DANCE_" + name, loop =>
        figure.Play(loop, InFrames($"0 {down} 0.4 {up} 1 {down} 1.4 {up} 2 {down}")), 2 * BEAT);

    static void drawParty(Symbol party)
    {
        var book = party.Document;
        party.Paint(land.Far);
        party.Disc(X, 330, 430, 0xFF49B8A8);
        var far = new Plane(party, land, 1);
        far.Tree(900, 640, 560, 3);
        far.Palm(150, 620, 460, 2);
        party.Floor(600, land.Top);
        party.Flat(-60, 600, WIDE, 12, land.Edge);
        party.Garland(-20, 20, 1300, 20, 17);
        void guest(Symbol dance, float x, float y, float size, float height, float late, bool isMirrored = false)
        {
            var piece = party.Put(dance).At(x, y).Scale(isMirrored ? -size : size, size);
            // One hop a beat, shifted by late: 0.35 gives 0.35, 1.35 and so on up to 11.35. A hop
            // takes 19 frames and has to end before the next begins.
            for (var beat = late; beat < 11.5f; beat++)
                piece.Hold(On(beat)).To(On(beat) + 9, Ease.EaseOutQuad).At(x, y - height).To(On(beat) + 19, Ease.EaseInQuad).At(x, y);
        }
        guest(Dance(book, FriendArt.Sun(book), "SUN", "happy", "warm"), 400, 165, 0.44f, 16, 0);
        guest(Dance(book, SpiderArt.Build(book, true), "DIVIDERS", "dancea", "danceb"), 1170, 170, 0.27f, 20, 0.3f);
        guest(Dance(book, FriendArt.Bird(book), "BIRD", "up", "down"), 1010, 120, 0.56f, 20, 0.1f, true);
        guest(Dance(book, ShearsArt.Build(book, true), "SHEARS", "wide", "rest"), 985, 340, 0.34f, 30, 0.15f);
        guest(Dance(book, LadleArt.Build(book, true), "LADLE", "rockl", "rockr"), 1200, 450, 0.36f, 20, 0.2f);
        guest(Dance(book, StampArt.Dry(book), "STAMP", "hop", "stamp"), 960, 600, 0.28f, 10, 0);
        guest(Dance(book, PinwheelArt.Pinwheel(book), "WHEEL", "up", "down"), 880, 150, 0.95f, 20, 0.1f);
        guest(Dance(book, VehicleArt.Boat(book), "BOAT", "happy", "catch"), 1160, 640, 0.52f, 26, 0.35f, true);
        guest(Dance(book, FriendArt.Letter(book), "LETTER", "emptycheer", "emptyhappy"), 130, 520, 1.5f, 34, 0.2f);
    }

    /// <summary>It cannot believe it; then it dances, and the crown never quite keeps up.</summary>
    static void drawCrowned(Symbol crowned)
    {
        // y is where the press has its origin when its feet are at 522; head is 92 * 1.12, about
        // 103, above that, and the crown lands by it.
        const float floor = DRUM_Y + 12, y = floor - LastGuest.FOOT * SIZE, head = y - 92 * SIZE;
        crowned.Put(Trails.Drum(390, Trails.Look.Done)).At(X, DRUM_Y);
        var press = crowned.Press(X, floor, SIZE, "0 holds 0.2 crouch 0.6 crowned~ 2 crowned 2.5 awe 3.4 smiles~ 4 smiles"
            + Sway(4.4f, 12, 0.5f, "cheers", "cheersb"));
        var crown = crowned.Put(FeastArt.Crown(crowned.Document)).At(X + 14, ClimbShot.CROWN_Y).Scale(0.9f)
            .To(On(CROWN), Ease.EaseInQuad).At(X + 14, head + 12).To(On(CROWN) + 4, Ease.EaseOutQuad).At(X + 14, head + 24).To(On(CROWN) + 12).At(X + 14, head);
        // Each rise is undone by an equal fall, so nothing drifts. The crown follows a frame later
        // and rises 74 instead of 44, which lifts it 30 off the head.
        for (var beat = 4; beat < 12; beat++)
            foreach (var (who, height, late) in new[] { (press, 44, 0), (crown, 74, 1) })
                who.Hold(On(beat) + late).To(On(beat) + 10 + late, Ease.EaseOutQuad).By(0, -height).To(On(beat) + 20 + late, Ease.EaseInQuad).By(0, height);

        // they wanted to see its face
        for (var player = 1; player <= 4; player++)
        {
            const float table = 706;
            var x = X - 330 + player * 132;
            // Starts at 900, below the picture's lower edge at 780, and lands on beat 1.25, 1.5,
            // 1.75 or 2. Leaps goes on from the last key, so calls must follow the order of time.
            var hero = crowned.Hero(player, x, 900, 0.86f).Leaps(1 + player * 0.25f, x, table, 60, 18);
            // Beats 3, 7 and 11 get the high leap with a full turn.
            for (var beat = 3; beat < 12; beat++) hero.Leaps(beat + player * 0.1f - 0.2f, x, table, beat % 4 == 3 ? 130 : 56, 16, beat % 4 == 3 ? 360 : 0);
        }
    }
}
