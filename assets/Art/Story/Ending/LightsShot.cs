using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The crown sits, and there is light: everybody was waiting for the last guest.</summary>
static class LightsShot
{
    const int SOON = 12, CALM = 30;
    const float X = ClimbShot.BIG_X, DRUM_Y = 510, SIZE = 1.12f;
    static readonly Land land = Land.Paradise;

    public static Symbol Draw(Document book) => draw(book, "LIGHTS", SOON);
    /// <summary>The lights come slowly.</summary>
    public static Symbol DrawCalm(Document book) => draw(book, "LIGHTS_CALM", CALM);

    static Symbol draw(Document book, string name, int lit)
    {
        var shot = book.Shot(name, 3);
        shot.Put(book.Has("REEL_PARTY") ? book.Get("REEL_PARTY") : drawParty(book));
        shot.Paint(0xFF070718).Until(lit + 1).Alpha(0.9f).To(lit + 1, Ease.EaseInOutSine).Alpha(0);
        shot.Put(book.Has("REEL_CROWNED") ? book.Get("REEL_CROWNED") : drawCrowned(book));
        return shot;
    }

    /// <summary>Two beats, again and again.</summary>
    public static Symbol Dance(Document book, Figure figure, string name, string up, string down, int late = 0) => book.Once("REEL_DANCE_" + name, loop =>
        figure.Play(loop, $"{1 - late} {down} {13 - late} {up} {BEAT + 1 - late} {down} {BEAT + 13 - late} {up} {2 * BEAT + 1 - late} {down}"), 2 * BEAT);

    static Symbol drawParty(Document book)
    {
        var party = book.Symbol("REEL_PARTY", 3 * BAR);
        party.Paint(land.Far);
        party.Disc(X, 330, 430, 0xFF49B8A8);
        var far = new Plane(party, land, 1);
        far.Tree(900, 640, 560, 3);
        far.Palm(150, 620, 460, 2);
        party.Floor(600, land.Top);
        party.Flat(-60, 600, WIDE, 12, land.Edge);
        for (var i = 0; i < 17; i++)
        {
            var t = i / 16f;
            party.Put(FeastArt.Flag(book, i)).At(-20 + 1320 * t, 20 + 240 * t * (1 - t)).Scale(1.7f).Turn((0.5f - t) * -24);
        }
        void guest(Symbol dance, float x, float y, float size, float height, int late, bool isMirrored = false)
        {
            var piece = party.Put(dance).At(x, y).Scale(isMirrored ? -size : size, size);
            for (var beat = 0; beat < 12; beat++)
                piece.Hold(On(beat) + late).To(On(beat) + late + 9, Ease.EaseOutQuad).At(x, y - height).To(On(beat) + late + 19, Ease.EaseInQuad).At(x, y);
        }
        guest(Dance(book, FriendArt.Sun(book), "SUN", "happy", "warm"), 400, 210, 0.5f, 16, 0);
        guest(Dance(book, ShearsArt.Build(book, true), "SHEARS", "wide", "rest"), 960, 330, 0.42f, 30, 4);
        guest(Dance(book, SpiderArt.Build(book, true), "DIVIDERS", "dancea", "danceb"), 1190, 250, 0.3f, 20, 8);
        guest(Dance(book, StampArt.Dry(book), "STAMP", "hop", "stamp"), 1010, 560, 0.42f, 10, 0);
        guest(Dance(book, LadleArt.Build(book, true), "LADLE", "rockl", "rockr"), 1180, 530, 0.46f, 20, 6);
        guest(Dance(book, PinwheelArt.Pinwheel(book), "WHEEL", "up", "down"), 480, 420, 1.3f, 20, 3);
        guest(Dance(book, FriendArt.Bird(book), "BIRD", "up", "down"), 850, 170, 0.7f, 20, 2, true);
        guest(Dance(book, VehicleArt.Boat(book), "BOAT", "happy", "catch"), 1150, 660, 0.62f, 26, 10, true);
        guest(Dance(book, FriendArt.Letter(book), "LETTER", "emptywhee", "emptyhappy"), 130, 520, 1.5f, 34, 5);
        for (var player = 1; player <= 4; player++)
        {
            var hero = party.Hero(player, 470 + player * 106, 706, 0.84f);
            for (var beat = 1; beat < 12; beat++) hero.Leaps(On(beat) + player * 3 - 6, 470 + player * 106, 706, beat % 4 == 3 ? 130 : 56, 16,
                beat % 4 == 3 ? 360 : 0);
        }
        return party;
    }

    static Symbol drawCrowned(Document book)
    {
        var crowned = book.Symbol("REEL_CROWNED", 3 * BAR);
        crowned.Put(Trails.Drum(390, Trails.Look.Done)).At(X, DRUM_Y);
        const float y = DRUM_Y + 12 - PressMoods.FOOT * SIZE, head = y - 96 * SIZE;
        var press = crowned.Act(PressMoods.Press(book, true), 1, 3 * BAR, $"1 holds 5 crouch {On(0.6f)} crowned~ {On(2)} crowned {On(2.5f)} startled "
            + $"{On(3.4f)} touched~ {On(4)} touched " + Acting.Round(On(4.5f), On(11.6f), BEAT / 2, "cheers", "cheersb") + $"{3 * BAR} cheers", "pressMc")
            .At(X, y).Scale(SIZE);
        var crown = crowned.Put(FeastArt.Crown(book)).At(X + 14, 230).Scale(0.9f).To(6, Ease.EaseInQuad).At(X + 14, head + 12).To(10, Ease.EaseOutQuad)
            .At(X + 14, head + 26).To(18).At(X + 14, head + 4);
        for (var beat = 4; beat < 12; beat++)
            foreach (var (who, up, down) in new[] { (press, y - 44, y), (crown, head - 70, head + 4) })
                who.Hold(On(beat)).To(On(beat) + 10, Ease.EaseOutQuad).At(who.Keys[^1].X, up).To(On(beat) + 20, Ease.EaseInQuad).At(who.Keys[^1].X, down);
        return crowned;
    }
}
