/*
 * Builds the map on which a new game begins: a dark sea, the hole of the lost tree, and an opening
 * scene that plays once and stops. Draw puts that scene and three named nodes on the map; DrawWarp
 * makes a separate looping symbol. drawScene fills one timeline from back to front, its helpers
 * sharing the frame constants, the WALK points and the dark land. Sea, rain and garland are small
 * loops of their own, so they go on moving while the scene stands still.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// What is left: a black sea, a hole where the tree stood, and the drum that nobody sat on. The four sit on it now, and it is much too large.
/// </summary>
static class BrokenArt
{
    /// <summary>
    /// Frames of one timeline, and they must keep this order: the drum rises, the ear shows, the
    /// letter looks, lightning, then the cards. Pose strings and camera keys lie at offsets from
    /// them, such as LOOKS + 20 = 206 before FLASH - 2 = 260.
    /// </summary>
    const int FRAMES = 440, RISES = 12, EAR = 150, LOOKS = 186, FLASH = 262, CARDS = 372;
    const float DRUM_X = -330, SEA = 190;
    const uint FAR = 0xFF122A35, NEAR = 0xFF0D1F29, DARK = 0xFF08141B;

    /// <summary>
    /// In the scene's coordinates: the drum, the middle card and the hole. The index is also the
    /// number in the node's name.
    /// </summary>
    static readonly (float X, float Y)[] WALK = [(DRUM_X, 140), (10, 182), (330, 120)];

    // where no feast lights it
    static readonly Land land = ParadiseArt.Land with
    {
        Far = 0xFF1C3D49,
        Middle = FAR,
        Layer2 = 0xFF10252F,
        Layer1 = NEAR,
        Ground = DARK,
        Top = 0xFF8F8468,
        Edge = 0xFF5A4B38
    };

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_PARADISE_NEWGAME);
        // the game throws its debris from the middle of the map: out of the hole
        var hole = WALK[2].X;
        // Scene and nodes move left by the same 330, which puts the hole at 0 and the nodes at
        // -660, -320 and 0.
        map.Put(drawScene(book), "animAppearMc").At(-hole, 0);
        var step = book.Symbol("BROKEN_STEP", 2);
        for (var i = 0; i < WALK.Length; i++) map.Put(step, "nodeParadiseNewGame" + i).At(WALK[i].X - hole, WALK[i].Y);
    }

    /// <summary>Something turns in the dark.</summary>
    public static void DrawWarp(Document book)
    {
        const int round = 240;
        var warp = book.Symbol(FX_WARP_ZONE, round);
        // Each star turns by just one point, 360 / 11 = 32.7 degrees for the outer one, and so
        // looks the same at the end as at the start: the loop has no seam. Neighbours turn against
        // each other.
        foreach (var (points, radius, turn) in new[] { (11, 350f, 360f / 11), (9, 268f, -360f / 9), (7, 186f, 360f / 7), (5, 104f, -360f / 5) })
            warp.Put(new Sketch(Outline.Star(points, radius, radius * 0.84f).Soft(16), Cream) { Detail = 0.5f }).To(round, Ease.Linear).Turn(turn);
    }

    static Symbol drawScene(Document book)
    {
        var scene = book.Symbol("BROKEN_APPEARS", FRAMES);
        Plane far = new(scene, land, 1), middle = new(scene, land, 2), near = new(scene, land, 3);
        far.Cloud(-420, -210, 460, 1);
        far.Cloud(300, -280, 560, 2);
        scene.Put(book.Place(), "warpZoneMc").At(WALK[2].X, -30);
        drawStamp(book, scene);
        waves(far, 70, 20, 0);
        middle.Palm(-560, 150, 120, 1).Turn(-38);
        drawGarland(book, scene);
        waves(middle, 130, 26, 0.5f);
        drawHole(near);
        drawDrum(book, scene);
        drawWay(scene, near);
        drawLetter(book, scene);
        waves(near, SEA + 44, 34, 0);
        waves(new Plane(scene, land, 4), SEA + 120, 44, 0.5f);
        scene.Put(rain(book));
        scene.Put(book.Place(), "camFollowMc").At(DRUM_X, 60).Scale(0.62f)
            .Hold(EAR + 30)
            .To(FLASH - 10).At(-300, 60).Scale(0.7f)
            .To(CARDS).At(-24, 0).Scale(1.08f)
            .Hold(FRAMES);
        return scene.Stop(FRAMES);
    }

    /// <summary>It floats by before anything else happens.</summary>
    static void drawGarland(Document book, Symbol scene)
    {
        const int flags = 9, round = 100, waits = 300;
        const float high = 92, start = -80, drift = -650;
        var garland = book.Symbol("BROKEN_GARLAND", round);
        for (var i = 0; i < flags; i++)
        {
            // One full sine in a round, so part 1 equals part 0 and the loop closes. Each flag
            // runs a seventh of a round ahead of the one before.
            float y(float part) => 9 * MathF.Sin((part + i / 7f) * MathF.Tau);
            // The remainder gives tilts that look random but stay within -15 and 15: -15, 1, -14,
            // 2 for the first four.
            var flag = garland.Put(FeastArt.Flag(book, i)).At(i * 38, y(0)).Turn(i * 47 % 31 - 15);
            for (var part = 1; part <= 4; part++) flag.To(round / 4 * part, Ease.Linear).At(i * 38, y(part / 4f));
        }
        // the scene stands on its first frame for so long, and then plays
        var way = book.Symbol("BROKEN_GARLAND_WAY", waits);
        // This inner clip drifts from -80 to -730 while the scene waits on frame 1. From frame 2
        // the garland itself goes on from -730 to -1380 at nearly the same speed; if the wait is
        // not 300 frames long, it jumps.
        way.Put(garland).To(waits, Ease.Linear).At(drift, 0);
        scene.Put(way).At(start, high).Until(1);
        scene.Put(garland).During(2, waits).At(start + drift, high).To(waits, Ease.Linear).At(start + drift * 2, high);
    }

    /// <summary>It never rests.</summary>
    static void waves(Plane plane, float y, float wave, float shift)
    {
        const int round = 176;
        var scene = plane.Symbol;
        // The count of parts makes the id unique: each call puts a part into the scene, so the
        // next one gets another number.
        var sea = scene.Document.Symbol($"{scene.Id}_WAVES{scene.Parts.Count}", round);
        var bar = wave * 5;
        // There and back within the round, so the loop joins.
        new Plane(sea, land, plane.Depth).Sea(0, wave, 0, 2300).To(round / 2).At(bar * 0.2f, 7).To(round).At(0, 0);
        scene.Put(sea).At(-1150 - shift * bar, y);
    }

    /// <summary>Lightning shows who is there. It says no to everything.</summary>
    static void drawStamp(Document book, Symbol scene)
    {
        var shadow = book.Symbol("BROKEN_STAMP", 120);
        StampArt.Build(book).Rest(shadow, "1 rest 61 breath 121 rest", 0xFF6A1C40);
        // Waits low, behind the waves that are put in later, until the lightning; it shoots up
        // past its place by frame 276 and settles at 288.
        scene.Put(shadow).At(WALK[2].X, 330).Scale(0.86f).Hold(FLASH).To(FLASH + 14, Ease.EaseOutQuad).At(WALK[2].X, -96).To(FLASH + 26).At(WALK[2].X, -70);
    }

    static void drawHole(Plane near)
    {
        near.Isle(WALK[2].X, 140, 430, 22, false, 0.17f);
        near.Put(near.Blank().Fill(Outline.Ellipse(120, 20), DARK).Fill(Outline.Ellipse(104, 13).At(0, 5), 0xFF000000), WALK[2].X, 118);
        foreach (var (x, turn) in new[] { (-96f, -34f), (104f, 28f) })
            near.Put(near.Blank().Fill(Curves.Limb(0, 0, 4, -34, 16, -60, 30, 6), near.Land.Tone(1)), WALK[2].X + x, 122).Turn(turn);
    }

    static Piece rock(Piece piece, float by)
    {
        // Goes on from the key at frame 70 where rises ends. Moves are relative and cancel out:
        // three rounds of 96 bring it back at 358, and a fourth would run past FRAMES.
        for (var frame = 70; frame + 96 < FRAMES; frame += 96) piece.To(frame + 48).By(0, by).To(frame + 96).By(0, -by);
        return piece;
    }

    static void drawDrum(Document book, Symbol scene)
    {
        // it comes up from below, with them on it
        Piece rises(Piece piece, float y) =>
            rock(piece.At(piece.Keys[^1].X, y + 330)
                .Hold(RISES)
                .To(RISES + 44, Ease.EaseOutQuad).At(piece.Keys[^1].X, y - 22)
                .To(70).At(piece.Keys[^1].X, y), 5);
        rises(scene.Put(Trails.Drum(360, Trails.Look.Open(ParadiseArt.Land))).At(DRUM_X, 0), 160);
        float[] seats = [0, -66, 62, 116];
        // Backwards, so that the first player is put in last and lies in front. Drum and players
        // go through the same rises, which keeps them on their seats.
        for (var i = 3; i >= 0; i--)
        {
            var piece = scene.Put(book.Player(i + 1, 20)).At(DRUM_X + seats[i], 0);
            rises(piece, WALK[0].Y + (i % 2 == 0 ? 0 : 8));
            // Only the first player is gone on the last frame, on which the scene stops; the
            // others stay seated.
            if (i == 0) piece.Until(FRAMES - 1);
        }
    }

    /// <summary>Name cards float by and stay: a way.</summary>
    static void drawWay(Symbol scene, Plane near)
    {
        foreach (var (x, y, turn, frame) in new[] { (-112f, 196f, -5f, CARDS), (WALK[1].X, WALK[1].Y + 12, 3f, CARDS + 12), (126f, 182f, -4f, CARDS + 24) })
        {
            var card = new Sketch().Card(Outline.Polygon(-50, -12, 50, -12, 60, 14, -60, 14).Soft(4), Cream, CreamEdge, 7)
                .Fill(Outline.Bar(-26, -4, 46, 4), near.Land.Tone(1)).Fill(Outline.Bar(-26, 4, 30, 4), Mist);
            scene.Put(card).At(x, y).Turn(turn).From(frame).Pops(frame);
        }
        // Shows at frame 302, when the shadow has settled, and 70 frames before the first card.
        scene.Put(Trails.Drum(96, Trails.Look.Boss)).At(WALK[2].X, WALK[2].Y + 8).From(FLASH + 40).Pops(FLASH + 40);
    }

    /// <summary>An ear first; then it sees them, and cannot smile.</summary>
    static void drawLetter(Document book, Symbol scene)
    {
        var letter = FriendArt.Letter(book);
        scene.Act(letter, EAR, CARDS, $"{EAR} happy {LOOKS} calm {LOOKS + 20} sad~ {FLASH - 2} sad {FLASH + 6} scared! {FLASH + 60} scared {CARDS} sad")
            .Scale(LetterArt.SIZE).At(-540, SEA + 170)
                .To(EAR + 14, Ease.EaseOutQuad).At(-540, SEA + 96)
                .Hold(LOOKS)
                .To(LOOKS + 16, Ease.EaseOutQuad).At(-540, SEA + 14);
        // Takes over one frame after the acted part, with its last pose, size and place, so the
        // change does not show. Move one and the other must follow.
        scene.Put(LetterArt.Moves(book, letter, "BROKEN_LETTER_WAITS", 120, "1 sad 61 slump 121 sad")).From(CARDS + 1).Scale(LetterArt.SIZE).At(-540, SEA + 14);
    }

    static Symbol rain(Document book) => book.Once("BROKEN_RAIN", rain =>
    {
        const float fall = 24;
        var drop = new Sketch(Outline.Bar(-1.5f, 0, 3, 46), Alpha(Mist, 0.5f));
        for (var i = 0; i < 46; i++)
        {
            var chance = new Chance(46, i);
            float x = chance.Between(-900, 1100), y = chance.Between(-620, 460);
            // Sixteen frames of falling, 384 down and 110 to the left, which is the slant of 16
            // degrees that the drop is turned by.
            rain.Put(drop).At(x, y).Turn(16).Alpha(0)
                .To(4, Ease.Linear).Alpha(1)
                .To(20, Ease.Linear).At(x - fall * 4.6f, y + fall * 16)
                .To(24, Ease.Linear).Alpha(0);
        }
    }, 24);
}
