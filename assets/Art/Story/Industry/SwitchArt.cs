/*
 * Builds two scenes for each of the three rooms: one in which a friend comes down on a button and
 * a door fills with light, and one in which a wall is knocked to pieces. Draw makes the switch
 * scenes first, then places each with its wall at the point TowerYardArt.ROOMS gives. The switch
 * scenes share their parts: lay draws door, sign and button, look moves the camera, and both count
 * from the frame of the hit. The friend's poses and path name that same frame, which is what makes
 * foot, button and light meet. Sign also serves the gates in the yard.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A door for each friend. The view is always the same: a button on the left, a door on the right. The boat opens it by showing off, the pinwheel by
/// falling, the letter by stamping its foot, and it is ashamed of the noise.
/// </summary>
static class SwitchArt
{
    /// <summary>
    /// The x positions are measured from the room's own point on the map, not from the map's
    /// origin. With the boat room at -420, the button lies at -460 on the map.
    /// </summary>
    const float BUTTON = -40, DOOR = 240, WALL = -270, DOOR_TALL = 150, SIZE = 0.5f;
    /// <summary>
    /// Frame on which the friend meets the button. The keys before it are partly plain numbers, so
    /// a hit can't be moved earlier without looking at those: the boat, for one, still has a key at
    /// 88 and leaps from 105.
    /// </summary>
    const int BOAT_HITS = 135, WHEEL_HITS = 370, LETTER_HITS = 271;
    static Land land => TowerYardArt.Tower;

    public static void Draw(Symbol map)
    {
        var book = map.Document;
        // The array is filled before the loop begins, so the three switch scenes are drawn before
        // the first is put on the map. The first number picks the entry in ROOMS and the last is
        // the final frame on which that room's wall still stands.
        foreach (var (room, name, scene, breaks) in new[]
        {
            (0, "Boat", drawBoat(book), 208), (1, "Helico", drawWheel(book), 77), (2, "Friend", drawLetter(book), 77),
        })
        {
            var (x, y) = TowerYardArt.ROOMS[room];
            map.Put(scene, $"anim_{name}Switch").At(x, y);
            map.Put(drawWall(book, name, room, breaks), "anim_BreakWall_" + name).At(x, y);
        }
    }

    /// <summary>Whom a door waits for.</summary>
    public static Symbol Sign(Document book, int friend) => book.Once("SWITCH_SIGN" + friend, sign =>
    {
        var card = new Sketch().Card(Outline.Card(92, 74, 0, 18, 0, 0), land.Accent, land.Edge, 6);
        // Any number but 0 and 1 falls to the envelope, so a further friend would get the letter's
        // sign without an error.
        sign.Put(friend switch
        {
            0 => card.Fill(Cuts.Out("-32 4, 32 0, 18 26, -18 26"), Ink).Fill(Outline.Polygon(-4, -26, 20, -4, -4, -2), Ink),
            1 => card.Fill(Curves.Join(blade(0), blade(90), blade(180), blade(270)), Ink),
            _ => card.Fill(Outline.Box(56, 38), Ink).Line(new VectorPath().MoveTo(-27, -18).LineTo(0, 4).LineTo(27, -18), land.Accent, 5, false),
        });
        // One blade with its root at 0, 0; four of them, a quarter turn apart, make the wheel.
        static VectorPath blade(int turn) => Cuts.Out("0 0, -3 -28 ~0.08, 22 -18 ~0.14").At(0, 0, turn);
    });

    /// <summary>The button goes down on that frame, and the door is full of light.</summary>
    static void lay(Symbol scene, int friend, int hit)
    {
        var book = scene.Document;
        scene.Flat(DOOR - 62, -DOOR_TALL - 12, 124, DOOR_TALL + 12, land.Tone(1.3f));
        scene.Flat(DOOR - 48, -DOOR_TALL, 96, DOOR_TALL, TowerYardArt.NIGHT);
        var light = scene.Flat(DOOR - 48, -DOOR_TALL, 96, DOOR_TALL, Cream);
        // Place and scale are read here while the last key is still the resting one. The next
        // statement adds keys, after which the last key would be another.
        var (x, y, wide, tall) = (light.Keys[^1].X, light.Keys[^1].Y, light.Keys[^1].ScaleX, light.Keys[^1].ScaleY);
        // Height and y grow together, so the lower edge stays on the floor at 0 and the light
        // climbs. For the boat, hit 135, it starts on frame 139 and is full on 149.
        light.From(hit + 4).At(x, 0).Scale(wide, 0).To(hit + 14, Ease.EaseOutQuad).At(x, y).Scale(wide, tall);
        scene.Put(new Sketch(Outline.Polygon(-48, 0, 48, 0, 150, 60, -150, 60), Alpha(Cream, 0.22f))).From(hit + 8).At(DOOR, 0);
        scene.Put(Sign(book, friend)).At(DOOR, -DOOR_TALL - 62).Scale(0.9f);
        scene.Put(new Sketch(Outline.Ellipse(96, 22), land.Tone(1.6f)).Fill(Outline.Ellipse(96, 22).At(0, -6), land.Tone(2.2f))).At(BUTTON, 8);
        // The button rests until the frame before the hit, then sinks from -16 to -2 and is
        // squashed a little on the way.
        scene.Put(new Sketch().Card(Outline.Ellipse(66, 14), Gold, GoldEdge, 12)).At(BUTTON, -16).Hold(hit - 1).To(hit + 2, Ease.EaseOutQuad).At(BUTTON, -2)
            .Scale(1.06f, 0.9f).To(hit + 14).Scale(1);
        // Both ends of the range count, so the minus one gives the puff exactly its own length.
        scene.Put(book.Once("SWITCH_HIT", puff => puff.Sparks(330, Cream), Puffs.FRAMES)).At(BUTTON, -20).During(hit, hit + Puffs.FRAMES - 1);
    }

    /// <summary>The corner that was won knocks, and there is a hole.</summary>
    static Symbol drawWall(Document book, string name, int room, int breaks)
    {
        const float tall = 230;
        // One frame more than breaks: slab and corner are shown up to breaks, and the extra frame
        // belongs to the rubble.
        var scene = book.Symbol("SWITCH_WALL_" + name, breaks + 1);
        var slab = new Sketch().Fill(Outline.Bar(-24, -tall, 48, tall), land.Tone(1.4f)).Fill(Outline.Bar(8, -tall, 16, tall), land.Tone(2.1f));
        for (var i = 1; i < 4; i++) slab.Fill(Outline.Bar(-24, -tall + i * 58, 48, 5), land.Tone(2.3f));
        var wall = scene.Put(slab).Until(breaks).At(WALL, 18);
        var corner = scene.Put(Triangles.Card(44, 9)).During(2, breaks).At(WALL + 380, -320).Scale(0).To(24, Ease.EaseOutQuad).At(WALL + 210, -150).Scale(1);
        // it takes a run for each knock
        var knocks = breaks > 100 ? new[] { 70, 120, 168, breaks } : [44, breaks];
        // More than 100 frames give four knocks, fewer give two: 208 makes 70, 120, 168 and 208,
        // while 77 makes 44 and 77. The list has to end with breaks, because the loop knows the
        // last knock by it.
        foreach (var knock in knocks)
        {
            // The corner draws back and up until ten frames before the knock, then speeds up and
            // reaches the slab on the knock itself.
            corner.Hold(knock - 22).To(knock - 10).At(WALL + 250, -170).Turn(24).To(knock, Ease.EaseInQuad).At(WALL + 40, -110).Turn(-30);
            // Recoil, shaking and sound are for knocks the wall survives. After the last one,
            // neither corner nor slab is shown any more.
            if (knock == breaks) continue;
            corner.To(knock + 14, Ease.EaseOutQuad).At(WALL + 200, -150).Turn(0);
            wall.Hold(knock).To(knock + 3, Ease.Linear).At(WALL - 7, 18).To(knock + 9).At(WALL, 18);
            // Cut at breaks so that the sound doesn't outlast the wall: a knock at 44 would ring
            // until 83 and ends at 77.
            scene.Put(Triangles.Sound(book)).During(knock, Math.Min(knock + 39, breaks)).At(WALL + 10, -110);
        }
        // what is left of it lies about; code leaves the scene on this frame
        for (var i = 0; i < 6; i++)
            scene.Put(new Sketch(Outline.Polygon(-16, -9, 12, -14, 17, 8, -9, 12), land.Tone(1.4f + i % 3 * 0.3f))).From(breaks + 1)
                .At(WALL - 70 + i * 27, 12 - i % 2 * 9).Turn(i * 53);
        scene.Put(book.Place(), "camFollowMc").At(WALL + 130, -110).Scale(0.8f).To(breaks - 4).At(WALL + 90, -110).Scale(0.62f).To(breaks + 1, Ease.EaseOutQuad)
            .Scale(0.68f);
        // Frame 1 holds the whole wall and the last frame the rubble; the knocks lie between the
        // two stops.
        return scene.Stop(1, breaks + 1);
    }

    /// <summary>
    /// An empty place whose position and scale are the view. The chain has a key at 50 and another
    /// at hit - 8, so hit must be above 58. The last key lies on the scene's last frame, so a
    /// longer scene only makes the final drift slower.
    /// </summary>
    static void look(Symbol scene, int hit) => scene.Put(scene.Document.Place(), "camFollowMc").At(WALL + 90, -110).Scale(0.7f).To(50).At(30, -110).Scale(0.78f)
        .Hold(hit - 8).To(hit + 6, Ease.EaseOutQuad).At(80, -100).Scale(0.62f).To(scene.Frames).At(70, -100).Scale(0.66f);

    static Symbol drawBoat(Document book)
    {
        const int frames = 181, flips = 111;
        var scene = book.Symbol("SWITCH_BOAT", frames);
        scene.Flat(DOOR - 130, 18, 330, 200, land.Tone(2));
        // Two stones with a gap from 60 to 110 between them. The boat swims to the left of both,
        // where x is below -130.
        scene.Flat(BUTTON - 90, 18, 190, 200, land.Tone(2));
        lay(scene, 0, BOAT_HITS);
        var boat = VehicleArt.Boat(book);
        // Pairs of a frame and a pose. Leap and catch take their frames from the same constants as
        // the path below, so the pose changes where the movement does.
        var swims = scene.Act(boat, 2, frames,
            $"2 happy 30 breath 60 happy 90 breath {flips} fling~ {BOAT_HITS} catch! {BOAT_HITS + 24} happy {frames} breath");
        // The x values on frames 36, 60 and 88 are written again for boatMc further down, so
        // change them in both places. boatMc keeps to height 0 and ends at -300; it doesn't go
        // along with the leap, which turns the boat once round to -360, upright again.
        swims.Scale(0.6f).At(-520, -14).Hold(2);
        // twice round for those who watch, and a salto
        swims.To(36).At(-240, -20).Turn(-12).To(60).At(-420, -16).Turn(10).To(88).At(-230, -22).Turn(-16).To(flips - 6).At(-300, -8).Turn(14)
            .To(flips + 12, Ease.EaseOutQuad).At(-170, -250).Turn(-180).To(BOAT_HITS, Ease.EaseInQuad).At(BUTTON, -62).Turn(-360)
            .To(BOAT_HITS + 8, Ease.EaseOutQuad).At(BUTTON, -76).To(BOAT_HITS + 18, Ease.EaseInQuad).At(BUTTON, -60);
        // the water follows this one
        scene.Put(book.Place(), "boatMc").At(-520, 0).To(36).At(-240, 0).To(60).At(-420, 0).To(88).At(-230, 0).To(flips).At(-300, 0);
        look(scene, BOAT_HITS);
        return scene.Stop(1, frames);
    }

    static Symbol drawWheel(Document book)
    {
        // The riders' second hop ends on frames 166 to 169, just before lifts at 171; an earlier
        // lift would leave without them. The script needs rising frames too: curses - 30 is 418
        // and has to stay behind WHEEL_HITS + 30, which is 400.
        const int frames = 449, lifts = 171, hugs = 265, curses = 448;
        var scene = book.Symbol("SWITCH_WHEEL", frames);
        lay(scene, 1, WHEEL_HITS);
        var wheel = PinwheelArt.Pinwheel(book);
        var piece = scene.Act(wheel, 2, frames,
            $"2 happy 40 breath 80 happy 130 low {lifts - 6} low {lifts} up! 200 high 230 there {hugs} happy! {hugs + 30} round "
                + $"{hugs + 50} swing 330 flip {WHEEL_HITS} lands! {WHEEL_HITS + 30} droop {curses - 30} happy {frames} round", "friendMc");
        piece.At(-410, -57).Hold(90).HopsTo(92, 128, BUTTON - 60, -57, 18, 40).Hold(lifts).To(220, Ease.EaseOutQuad).At(BUTTON, -150)
            .Hold(hugs + 40).To(WHEEL_HITS - 22).At(BUTTON + 8, -170).Turn(20).To(WHEEL_HITS, Ease.EaseInCubic).At(BUTTON, -62).Turn(0);
        // four hold on, and it is afraid of heights
        for (var i = 0; i < 4; i++)
        {
            // Each rider sets out four frames after the one before. They leave the ground twelve
            // frames after the wheel but arrive with it on 220, so they seem to be pulled up.
            var rider = scene.Put(book.Player(i + 1, 18)).During(30, frames - 1).At(-520 - i * 40, 0)
                .HopsTo(32 + i * 4, 96 + i * 4, BUTTON - 150 - i * 36, 0, 16, 30)
                .HopsTo(140 + i * 4, 166 + i, BUTTON - 45 + i * 30, 0, 26, 60).Hold(lifts + 12).To(220, Ease.EaseOutQuad).At(BUTTON - 45 + i * 30, -84)
                .To(hugs).At(BUTTON - 42 + i * 28, -108).Hold(hugs + 40);
            // They drop off on 364, 367, 370 and 373, around the hit at 370, and one whole turn
            // sets them on their feet.
            rider.To(WHEEL_HITS - 6 + i * 3, Ease.EaseInQuad).At(BUTTON - 150 - i * 34, 0).Turn(360);
        }
        for (var i = 0; i < 4; i++)
            scene.Put(new Sketch(Outline.Star(4, 13, 5), Cream)).During(WHEEL_HITS + 8, 430).At(BUTTON + (i - 1.5f) * 44, -140 + i % 2 * 12).Scale(0.4f)
                .To(WHEEL_HITS + 30).Scale(1).Turn(120).To(430).Scale(0.2f).Turn(300);
        look(scene, WHEEL_HITS);
        // Besides the first and last frames it stops on 2, where the friend's script begins, so
        // the friend can stand there waiting. The boat's scene has no such stop.
        return scene.Stop(1, 2, frames);
    }

    static Symbol drawLetter(Document book)
    {
        const int frames = 290, jumps = 244;
        const float stands = -68;
        var scene = book.Symbol("SWITCH_LETTER", frames);
        lay(scene, 2, LETTER_HITS);
        var letter = FriendArt.Letter(book);
        // The frames of brave! (84, 139, 186, 228) are the stamps of the loop below, written out a
        // second time; a stamp that moves must move in both. The poses are the empty ones until
        // LETTER_HITS, where the parcel appears.
        var piece = scene.Act(letter, 2, frames, "2 emptypeek 20 emptyhappy " + Round(30, 74, 7, "emptyrunl", "emptyrunr")
                + $"78 brave 84 brave! 110 emptypeek 132 brave 139 brave! 160 emptyoh 180 brave 186 brave! 205 emptypeek 222 brave 228 brave! {jumps} "
                + $"emptywhee {LETTER_HITS - 8} emptywhee {LETTER_HITS} parcel! {LETTER_HITS + 14} parcel {frames} emptypeek", "friendMc");
        piece.Scale(SIZE).At(-410, stands).Hold(28).To(74, Ease.Linear).At(BUTTON - 130, stands);
        // louder each time, and nothing happens
        foreach (var (stamp, high) in new[] { (84, 16f), (139, 30), (186, 48), (228, 70) })
        {
            piece.Hold(stamp - 14).To(stamp - 6, Ease.EaseOutQuad).At(BUTTON - 130, stands - high).Turn(-8).To(stamp, Ease.EaseInQuad).At(BUTTON - 130, stands)
                .Turn(0);
            // One streak to the left and one to the right. They fly 110 + high from the middle, so
            // 126 at the first stamp and 180 at the last.
            for (var side = -1; side <= 1; side += 2)
                scene.Put(new Sketch(Outline.Box(44, 6), Cream)).During(stamp, stamp + 14).At(BUTTON - 130 + side * 80, 4).To(stamp + 14, Ease.EaseOutQuad)
                    .At(BUTTON - 130 + side * (110 + high), -6)
                    .Turn(side * -12).Scale(0.1f);
        }
        // It lands 20 higher than it stood on the floor, since the button is under it now.
        piece.Hold(jumps - 6).To(jumps + 12, Ease.EaseOutQuad).At(BUTTON - 50, stands - 170).Turn(-14).To(LETTER_HITS, Ease.EaseInCubic).At(BUTTON, stands - 20)
            .Turn(0);
        look(scene, LETTER_HITS);
        return scene.Stop(1, 2, frames);
    }
}
