/*
 * Plays the quarrel in the cavern on one timeline: a small guest hears the bell, comes up, breaks
 * it, grows into the press and hunts the letter and the players. Draw adds the figures to the
 * given symbol, one method for each group, and DrawSun is a separate entry for the sun. The
 * methods pass nothing to each other; they meet in the frame constants, in STAMPS and in ground.
 * So one clip must end where the next begins: guest and bell half give way to SwallowArt at EATS,
 * and the press appears at GROWS. Positions from other classes have X and Y taken off to fit the
 * cavern.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.BellArt;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Deep below the bell somebody small has kept a bow tie for this. It comes up, bows, and wants to ring, too; but its hand is a blade.
/// Everybody looks at it. What follows is what hurt feelings do.
/// </summary>
static class QuarrelArt
{
    /// <summary>It breaks through the ground, and it breaks the bell.</summary>
    public const int COMES = 380, BREAKS = 663;
    /// <summary>
    /// Several methods time themselves by these frames, so moving one shifts poses, dust, view and
    /// players together. The plain numbers between them in the scripts and paths don't follow and
    /// have to be checked by hand.
    /// </summary>
    const int HEARS = 204, SNIPS = 320, UP = 438, HAND = 530, SEES = 574, TIE_FALLS = 968, EATS = 1084, GROWS = 1176, ROARS = 1308,
        ALONE = 1663, BACK = 1754, GRABS = 1800, RUNS = 1838, TRIPS = 2253, SCREAMS = 2406, BANG = 2444, THROWN = 2500;
    /// <summary>
    /// LOW is how far the press's foot lies below its origin at scale 1; drawPress multiplies it by
    /// the current scale.
    /// </summary>
    const float GUEST_X = 270, FLOOR = 40, LOW = 250;

    /// <summary>It comes down there on these frames.</summary>
    static readonly (int Frame, float X)[] STAMPS =
        [(1395, 150), (1438, 20), (1519, -110), (1896, -400), (2046, -690), (2107, -800), (2156, -950), (BANG, -1115)];

    /// <summary>
    /// The bridge's end in the cavern's coordinates.
    /// </summary>
    static float bridgeX => HornArt.BRIDGE_X - X;

    /// <summary>On the rock, on the hanging bridge, on the island.</summary>
    static float ground(float x)
    {
        // Share of the bridge already crossed, counted from bridgeX. Strictly between 0 and 1 the
        // height follows the sagging bridge; at its ends and beyond it is the flat 30. Press,
        // letter, falling players and dust take their heights from here, so they stay on the
        // bridge if it is moved.
        var way = (x - bridgeX) / HornArt.LENGTH;
        return way is > 0 and < 1 ? HornArt.BRIDGE_Y - Y + HornArt.sag(way) : FLOOR - 10;
    }

    /// <summary>It wants to see who rings there, and is sorry that it did.</summary>
    public static void DrawSun(Symbol cavern) => cavern.Act(FriendArt.Sun(cavern.Document), 2, GROWS + 100,
            $"2 warm 90 happy 200 warm {COMES} happy {UP + 8} grumpy {HAND} scared! {BREAKS} scared " + Round(BREAKS + 20, GROWS + 100, 9, "shiver", "scared"))
        .At(-360, 240).Scale(0.34f)
            .Hold(14)
            .To(80, Ease.EaseOutQuad).At(-350, -330)
            .Hold(HAND)
            .To(HAND + 16).At(-350, -250)
            .Hold(GROWS)
            .To(GROWS + 70, Ease.EaseInQuad).At(-360, 240);

    public static void Draw(Symbol cavern)
    {
        var book = cavern.Document;
        drawGuest(book, cavern);
        drawHalves(book, cavern);
        drawPress(book, cavern);
        drawLetter(book, cavern);
        drawPlayers(book, cavern);
        drawDust(book, cavern);
        drawView(book, cavern);
    }

    static void drawGuest(Document book, Symbol cavern)
    {
        // The same drawing is used for two clips: one down in the hall until COMES + 26, one at
        // the bell from UP. In the 31 frames between them it is under way and not to be seen.
        var guest = GuestArt.Small(book);
        const float low = HALL_Y + 96;
        // The cave is drawn before the guest and the tie after it, both timed by SNIPS and placed
        // at the same height as the guest.
        CaveArt.Draw(cavern, SNIPS, low);
        // It leaves on a fast rise of 560 that ends at frame 400, six frames before the clip does.
        cavern.Act(
            guest, 2, COMES + 26,
            $"2 asleep {HEARS} asleep {HEARS + 12} wakes~ {HEARS + 38} wakes {HEARS + 48} hears! {HEARS + 76} hears {HEARS + 84} glad! "
                + $"{SNIPS - 6} glad {SNIPS} snips! {SNIPS + CaveArt.TIES} snips {SNIPS + CaveArt.TIES + 6} smart~ "
                + $"352 proud~ 368 proud {COMES - 4} aims {COMES + 8} rings")
            .At(0, low).Scale(CaveArt.GUEST).HopsTo(HEARS + 80, HEARS + 104, 0, low, 12, 34).Hold(COMES).To(COMES + 20, Ease.EaseInQuad).At(0, low - 560);
        CaveArt.DrawTie(cavern, SNIPS, low);

        // The ground opens 6 frames before the guest comes out of it, together with the first puff
        // in drawDust.
        var crack = new Sketch(Outline.Ellipse(84, 17), ParadiseArt.Land.Tone(5)).Fill(Outline.Ellipse(70, 11).At(0, 5), Ink);
        cavern.Put(crack).At(GUEST_X, FLOOR + 4).From(UP - 6).Pops(UP - 6);
        // it bows, holds out its hand, and nobody moves; then it sees the bell
        cavern.Act(
            guest, UP, EATS - 1,
            $"{UP} glad {UP + 22} smart! {UP + 40} smart {UP + 52} bow~ {UP + 72} bow {UP + 80} smart {HAND} hand! {HAND + 24} waits {SEES - 8} doubts "
                + $"{SEES + 6} sees! {SEES + 44} sees {BREAKS - 24} aims {BREAKS} rings! {BREAKS + 26} oops~ 780 oops 792 left~ 836 left 848 right~ 890 right "
                + $"908 oops 926 sinks~ {TIE_FALLS} sinks {TIE_FALLS + 4} weeps {TIE_FALLS + 34} sobs {TIE_FALLS + 56} weeps {TIE_FALLS + 72} sobs "
                + $"1060 glares! {EATS - 1} glares")
            .At(GUEST_X, FLOOR + 30).Scale(0.2f).To(UP + 12, Ease.EaseOutQuad).At(GUEST_X, FLOOR - 230).Scale(GuestArt.SMALL)
            .To(UP + 22, Ease.EaseInQuad).At(GUEST_X, FLOOR - 46);

        // The tie lies loose from two frames after TIE_FALLS, just as the guest's pose changes to
        // weeping, and comes to rest left of it at frame 994.
        var tie = new Sketch().Card(GuestArt.Tie, GuestArt.MINT, GuestArt.MINT_EDGE, 6);
        cavern.Put(tie).From(TIE_FALLS + 2).At(GUEST_X, FLOOR + 6).Scale(GuestArt.SMALL)
            .To(TIE_FALLS + 12, Ease.EaseOutQuad).At(GUEST_X - 24, FLOOR - 14).Turn(-30)
                .To(TIE_FALLS + 26, Ease.EaseInQuad).At(GUEST_X - 56, FLOOR + 30).Turn(-14);
    }

    /// <summary>Both halves come down and stand there. One of them is eaten.</summary>
    static void drawHalves(Document book, Symbol cavern)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The outline is the left half. The factor -side leaves it as it is for -1 and mirrors
            // it for 1, so both halves share one shape.
            var half = Outline.Polygon(-2, -118, -8, -60, 6, -48, -40, 26, -4, 28, 4, 60, -108, 62).Soft(9).At(0, 0, 0, -side, 1);
            // They fly apart from the bell, land 134 to either side of the guest, at x 136 and
            // 404, and rock with shrinking turns of 8, 6 and 3 degrees until they stand.
            var piece = cavern.Put(new Sketch().Card(half, Gold, GoldEdge, 12)).From(BREAKS).At(BELL_X, -150)
                .To(BREAKS + 10, Ease.EaseOutQuad).At(BELL_X + side * 40, -176).Turn(side * 14)
                .To(BREAKS + 34, Ease.EaseInQuad).At(GUEST_X + side * 134, FLOOR - 46).Turn(side * 8)
                    .To(BREAKS + 42).Turn(side * -6)
                    .To(BREAKS + 50).Turn(side * 3)
                .To(BREAKS + 58).Turn(0);
            // The right half stays to the end. The left one goes at EATS - 1, and SwallowArt gets
            // the same outline and height, so that the change can't be seen as a jump.
            if (side > 0) continue;
            piece.Until(EATS - 1);
            SwallowArt.Draw(cavern, half, EATS, GROWS, GUEST_X, FLOOR - 46);
        }
        var rope = new Sketch(Outline.Bar(-4, 0, 8, 84), Cream);
        // Without its bell the rope swings 24, 16 and 9 degrees to alternate sides and then hangs
        // still.
        cavern.Put(rope)
            .From(BREAKS).At(BELL_X, -330)
            .To(BREAKS + 8, Ease.EaseOutQuad).Turn(24)
            .To(BREAKS + 26).Turn(-16)
            .To(BREAKS + 46).Turn(9)
            .To(BREAKS + 70).Turn(0);
        cavern.Put(book.Once("PARADISE_CUT", cut => cut.Sparks(360, Cream), Puffs.FRAMES)).At(BELL_X, -130).During(BREAKS, BREAKS + Puffs.FRAMES - 1);
    }

    /// <summary>Crimson, and a blade for a lip. It bites where they were a moment ago.</summary>
    static void drawPress(Document book, Symbol cavern)
    {
        var moves = $"{GROWS} grown {ROARS - 24} grown {ROARS} raise! {ROARS + 30} raise ";
        // A stamp takes its poses from 16 frames before to 20 after, so two need more than 36
        // frames between them to keep the script in order. The closest, 1395 and 1438, are 43
        // apart.
        foreach (var (frame, _) in STAMPS) moves += $"{frame - 16} raise {frame} drop! {frame + 20} drop ";
        // The last stamp gets a longer run-up with a look and a scream. This searches for the
        // exact text "2428 raise" written by the loop; if the wording or the 16 changes there,
        // nothing is replaced and no error tells of it.
        moves = moves.Replace($"{BANG - 16} raise", $"{BANG - 70} look {SCREAMS - 4} look {SCREAMS + 4} grown! {BANG - 10} raise") + $"{BANG + 40} raise";
        var press = cavern.Act(PressArt.Guillotine(book), GROWS, FRAMES, moves);
        // it gets larger with every breath
        void size(float scale) => press.Scale(scale).At(GUEST_X, FLOOR - LOW * scale);
        // Scale and height are set together so that the foot stays on the floor: at 0.36 the
        // origin is at -50, at 0.84 at -170.
        size(0.36f);
        // Each swelling but the last sinks back a little, 0.44 to 0.4 and 0.54 to 0.5, which looks
        // like breathing. At ROARS it shoots up to its full size.
        foreach (var (frame, scale) in new[] { (GROWS + 8, 0.44f), (GROWS + 46, 0.4f), (GROWS + 56, 0.54f), (GROWS + 96, 0.5f),
            (ROARS - 24, 0.48f), (ROARS - 8, 0.84f), (ROARS + 12, GuestArt.GROWN) })
        {
            // The new key has to exist first, because size writes to the newest one.
            press.To(frame, Ease.EaseOutQuad);
            size(scale);
        }
        const float scaled = LOW * GuestArt.GROWN;
        // Each leap peaks halfway between the last place and the next: from 270 to 150 it is at x
        // 210. It lands 16 deeper than it stands, so that the blade bites into the ground.
        foreach (var (frame, x) in STAMPS)
            press.Hold(frame - 30).To(frame - 12, Ease.EaseOutQuad).At((press.Keys[^1].X + x) / 2, ground(x) - scaled - 170).Turn(-7)
                .To(frame, Ease.EaseInQuad).At(x, ground(x) - scaled + 16).Turn(0);
        // It is out of the picture at 2496, four frames before the players are thrown.
        press.Hold(BANG + 22).To(BANG + 52, Ease.EaseOutQuad).At(-1700, -1300).Turn(-24);
    }

    static void drawLetter(Document book, Symbol cavern)
    {
        var letter = LetterArt.Full(book);
        // The letter's origin floats this far above its footing; off the bridge that is 30 - 58 =
        // -28.
        const float high = 58;
        float over(float x) => ground(x) - high;
        string runs(int from, int to) => Round(from, to, 6, "runl", "runr");
        // It flees alone, hence the poses with "empty". From RUNS to TRIPS it carries the players
        // and uses the ones without; the loose players are gone in that time.
        var flees = Round(ALONE, BACK - 46, 6, "emptyrunl", "emptyrunr");
        // The path is timed against STAMPS by hand. At 1896, 2046 and 2156 the letter is at -690,
        // -985 and -1240, each time about 290 ahead of the blade at -400, -690 and -950, and it
        // leaps right after. Whoever moves a stamp must move these keys, the leaps in the script
        // and the view, too.
        var piece = cavern.Act(
            letter, COMES, FRAMES,
            $"{COMES} emptyhappy {UP - 6} emptypeek {UP + 4} emptyscared! {HAND + 10} emptyscared {HAND + 24} emptypeek {SEES} emptypeek "
                + $"{SEES + 16} emptyscared {BREAKS - 2} emptyscared {BREAKS + 6} emptyoh~ 780 emptyoh 800 emptypeek 930 emptysad 990 emptysorry~ "
                + $"1056 emptysorry 1066 emptyscared! "
                + Round(1100, ALONE - 4, 11, "emptyscared", "emptysad") + flees + $"{BACK - 40} emptyoh! {BACK - 6} emptyoh "
                    + Round(BACK, GRABS, 6, "emptyrunr", "emptyrunl")
                + $"{GRABS + 4} emptyhappy {RUNS - 8} scared " + runs(RUNS, 1896) + "1900 leaps 1970 leaps " + runs(1975, 2046)
                    + "2050 leaps 2092 leaps " + runs(2096, 2156)
                + $"2162 leaps {TRIPS - 8} leaps {TRIPS} emptyoh {TRIPS + 60} emptysad {SCREAMS - 20} emptysad {SCREAMS} emptyscared! {FRAMES} emptyscared")
            .At(-50, -30).Scale(LetterArt.SIZE)
            .HopsTo(UP, UP + 22, -130, over(0), 22, 80).HopsTo(BREAKS, BREAKS + 16, -150, over(0), 16, 30)
            // it means to comfort it
            .Hold(980).To(1010).At(-70, over(0)).Hold(1060).HopsTo(1062, 1084, -170, over(0), 22, 70)
            .HopsTo(1395, 1415, -210, over(0), 20, 60).HopsTo(1438, 1458, -270, over(0), 20, 90).HopsTo(1505, 1535, -390, over(0), 30, 150)
            // off and away; but somebody is missing
            .Hold(ALONE).To(BACK - 46, Ease.Linear).At(-960, over(-960)).Hold(BACK).To(GRABS, Ease.Linear).At(-500, over(0)).Hold(RUNS)
            .To(1896, Ease.Linear).At(-690, over(-690)).To(1930, Ease.EaseOutQuad).At(-760, over(-760) - 90).To(1975, Ease.EaseInQuad).At(-820, over(-820))
            .To(2046, Ease.Linear).At(-985, over(-985)).To(2070, Ease.EaseOutQuad).At(-1020, over(-1020) - 70).To(2096, Ease.EaseInQuad).At(-1060, over(-1060))
            .To(2156, Ease.Linear).At(-1240, over(-1240))
                .To(2205, Ease.EaseOutQuad).At(-1300, over(-1300) - 110)
                .To(TRIPS, Ease.EaseInQuad).At(-1370, over(-1370) + 14).Turn(-76)
            .Hold(TRIPS + 70).To(TRIPS + 100).At(-1380, over(-1380)).Turn(0)
            .Hold(BANG).To(BANG + 14, Ease.EaseOutQuad).At(-1400, -190).Turn(40).To(BANG + 44, Ease.EaseInQuad).At(-1420, 260).Turn(130);
        // The script runs on to FRAMES, but the fall ends here, below the bridge, so the clip is
        // cut at its last key.
        piece.Until(BANG + 44);
        // The splash is at the x where the fall ends, and begins 4 frames before it does.
        LetterArt.Drops(book, cavern, -1420, ParadiseArt.SEA - Y, BANG + 40, BANG + 50, 24, 260);
    }

    static void drawPlayers(Document book, Symbol cavern)
    {
        for (var i = 0; i < 4; i++)
        {
            // These clips last until each player has hopped to the letter, two frames after its
            // landing. Numbers 1 to 4 are the players, hence i + 1.
            var piece = cavern.Put(book.Player(i + 1, 20)).During(COMES, GRABS + 24 + i * 6).At(120 - i * 44, 20);
            // behind the letter, and the smallest last
            float x = -236 - i * 40, y = 26 + i % 2 * 10;
            piece.HopsTo(UP + i * 3, UP + 30 + i * 3, x, y, 15, 90).HopsTo(BREAKS + i * 2, BREAKS + 14 + i * 2, x - 6, y, 14, 26);
            // x += by moves the player's own x for good, so each retreat starts where the last one
            // ended: the first player goes from -236 back to -472. The hops after the loop go on
            // from there.
            foreach (var (frame, by, high) in new[] { (1064, -20, 50), (GROWS + 10, 0, 24), (GROWS + 56, 0, 34), (ROARS - 8, -16, 70),
                (1395, -50, 60), (1438, -60, 90), (1508, -90, 150) })
                piece.HopsTo(frame + i * 3, frame + 20 + i * 3, x += by, y, 20, high);
            // they look after it
            piece.HopsTo(ALONE + 40 + i * 4, ALONE + 56 + i * 4, x, y, 16, 30).HopsTo(GRABS + i * 6, GRABS + 22 + i * 6, -530 + i * 20, -100, 22, 90);

            // The landing place is the stop at index 13 of the walk, turned into the cavern's
            // coordinates, with 42 between players.
            float landX = ParadiseArt.WALK[13].X - X + i * 42, landY = ParadiseArt.WALK[13].Y - Y;
            // New clips begin when the letter trips and throws them out. Turning to -720 makes two
            // full rounds, so they land upright. The first ends just before THROWN, while the
            // others stay to the end.
            var falls = cavern.Put(book.Player(i + 1, 20)).During(TRIPS, i == 0 ? THROWN - 1 : FRAMES).At(-1380 + i * 12, ground(-1370) - 60)
                .To(TRIPS + 18 + i * 3, Ease.EaseOutQuad).At((landX - 1390) / 2, -190 - i * 20).Turn(-300)
                    .To(TRIPS + 40 + i * 6, Ease.EaseInQuad).At(landX, landY).Turn(-720)
                .HopsTo(SCREAMS + i * 4, SCREAMS + 16 + i * 4, landX, landY, 16, 40).Hold(BANG)
                .To(BANG + 18, Ease.EaseOutQuad).At(landX, landY - 70).To(BANG + 34, Ease.EaseInQuad).At(landX, landY);
            // They leave one after the other, and the last arrives at FRAMES - 2. More players or
            // a longer delay would run past the end.
            if (i > 0) falls.Hold(THROWN + i * 2).To(FRAMES - 14 + i * 4, Ease.EaseOutQuad).At(landX - 900, -1100).Turn(-2000);
        }
    }

    static void drawDust(Document book, Symbol cavern)
    {
        var dust = book.Once("PARADISE_DUST", puff => puff.Smoke(190, ParadiseArt.Land.Top), Puffs.FRAMES);
        // The end is the start plus the puff's length minus 1, written out as UP - 7, so both
        // numbers change together.
        cavern.Put(dust).At(GUEST_X, FLOOR).During(UP - 6, UP - 7 + Puffs.FRAMES);
        cavern.Put(dust).At(0, HALL_Y - 190).During(COMES + 18, COMES + 17 + Puffs.FRAMES);
        cavern.Put(dust).At(GUEST_X, FLOOR - 60).During(GROWS - 3, GROWS - 4 + Puffs.FRAMES).Scale(1.2f);
        // One puff to each side of the blade, both at the height of the ground under its middle.
        foreach (var (frame, x) in STAMPS)
            foreach (var side in new[] { -1, 1 }) cavern.Put(dust).At(x + side * 190, ground(x) - 10).During(frame, frame + Puffs.FRAMES - 1);
    }

    static void drawView(Document book, Symbol cavern)
    {
        // The keys run in order of time, and the loop below goes on after the Hold at RUNS. Its
        // three frames are typed in beside the stamps at 1896, 2046 and 2156, and its last key,
        // 2217, still lies before TRIPS.
        var view = cavern.Put(book.Place(), "camFollowMc").At(120, -170).Scale(1)
            .To(110).At(180, -190).Scale(0.8f).Hold(168)
            // down to whoever hears the bell, and up with it
            .To(HEARS + 10).At(0, HALL_Y + 10).Scale(0.62f).Hold(HEARS + 76).To(SNIPS).At(0, HALL_Y + 18).Scale(0.58f).Hold(COMES)
            .To(UP - 4).At(80, -120).Scale(0.9f).To(HAND).At(80, -100).Scale(0.66f).Hold(SEES)
            .To(BREAKS - 30).At(230, -120).Scale(0.62f).Hold(BREAKS + 24).To(BREAKS + 50, Ease.EaseOutQuad).At(70, -110).Scale(0.78f).Hold(770)
            .To(796).At(250, -50).Scale(0.4f).Hold(900)
            .To(TIE_FALLS).At(200, -40).Scale(0.42f).To(1050).At(150, -50).Scale(0.52f).Hold(EATS - 16)
            // near enough to see what goes in
            .To(EATS + 12).At(230, -50).Scale(0.42f).Hold(GROWS - 14)
            .To(GROWS + 12).At(220, -100).Scale(0.56f).To(ROARS, Ease.EaseInQuad).At(90, -190).Scale(1).Hold(1390)
            .To(1519).At(-200, -170).Scale(1).Hold(1600).To(ALONE).At(-330, -120).Scale(0.8f)
            .To(BACK - 60).At(-760, -110).Scale(0.8f).Hold(BACK).To(GRABS + 10).At(-400, -140).Scale(0.9f).Hold(RUNS);
        // each bite throws the view back, and time stumbles
        foreach (var (frame, x) in new[] { (1895, -600f), (2048, -860f), (2157, -1160f) })
            view.To(frame - 2, Ease.Linear).At(x, -130).Scale(1)
                .To(frame + 1, Ease.Linear).Scale(0.8f)
                .To(frame + 60, Ease.EaseInOutSine).At(x - 60, -130).Scale(0.94f);
        // The view then follows the fallen letter and keeps still from BANG to the end.
        view.To(TRIPS).At(-1290, -130).Scale(1).To(TRIPS + 60).At(-1370, -140).Scale(1.05f).To(BANG).At(-1410, -150).Scale(1.05f).Hold(FRAMES);
    }
}
