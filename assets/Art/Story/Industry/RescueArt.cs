/*
 * Plays the rescue on one timeline of 3331 frames. Draw opens the symbol and calls its helpers
 * from the ground up to the triangle; what is put later covers what came before. The helpers pass
 * nothing to each other and agree through the shared frames and through BAG and STANDS, the spot
 * where first the bag and then the letter stands. The card and the four who carry it, or the pipe
 * and those it takes, are therefore timed in separate methods and have to be changed together.
 */
using static Qvx.Assets.Acting;
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The triangle breaks the squeezer and turns the bag over. Nothing. Then the four put the card back into its pocket, and all that was ever
/// flat stands up. Its frames follow the song.
/// </summary>
static class RescueArt
{
    const int HITS = 333, EMPTY = 560, SPINS = 1004, CARRY = 1200, IN = 1600, RINGS = 1684, BACK_AWAY = 1760, TURNS = 1960, FLOWERS = 2232, EARS = 2753,
        ALARM = 2970, OPENS = 3120, PIPE = 3170, FRAMES = 3331;
    /// <summary>
    /// Three pulls for four players: the index is capped at 2, so the last two share the third, and
    /// the fourth follows 8 frames behind. The letter leaves after the third as well, and the pipe
    /// swells once for each entry.
    /// </summary>
    static readonly int[] VACUUM = [3213, 3248, 3269];
    const float BAG = ClawHallArt.SQUEEZER_X - ClawHallArt.LEVEL_X - 3, FLOOR = -14, SIZE = 0.5f, STANDS = FLOOR - 68, CARD = 108, PIPE_X = 620, PIPE_Y = -420;
    const uint NIGHT = 0xFF1A1416, GLOW = 0xFF4A340E, SKY = 0xFF2C87B5, RAY = 0xFF57AEDB, PAPER = 0xFFBFE6FA, RED = 0xFF5A0A2A, LIGHT = 0xFF8E1744;

    public static void Draw(Document book)
    {
        var scene = book.Symbol(FX_INDUSTRY_PART3_FRIEND_RESCUE, FRAMES);
        drawGround(scene);
        drawFlowers(scene);
        drawPipe(scene, false);
        drawBag(scene);
        drawLetter(scene);
        drawCard(scene);
        drawPlayers(scene);
        drawPaper(scene);
        // The rim comes in a second call, after the letter and the four, while the shaft was put
        // before them. So they pass between the two and seem to go into the pipe.
        drawPipe(scene, true);
        drawTriangle(scene);
        drawView(scene);
        scene.Stop(FRAMES);
    }

    /// <summary>What one sees behind them is how it feels: gold, nothing, blue, and an alarm.</summary>
    static void drawGround(Symbol scene)
    {
        var book = scene.Document;
        Piece ground(string name, uint colour, uint ray, int from, int to, int fades)
        {
            var sky = book.Symbol("RESCUE_" + name);
            // The square is stretched to 3400 by 2600. The rays below are 12 wedges of about 14
            // degrees, turned by 30 each, so there is more sky than ray; a ray colour of 0 means
            // none.
            sky.Put(new Sketch(Outline.Square(100), colour)).Scale(34, 26);
            // rays stand still: nobody needs them to flash
            for (var i = 0; ray != 0 && i < 12; i++) sky.Put(new Sketch(Outline.Polygon(0, 0, -210, -1700, 210, -1700), ray)).Turn(i * 30);
            return scene.Put(sky).During(from, to).At(BAG, STANDS).Alpha(0).To(from + fades).Alpha(1);
        }
        // The night lies under the others from 40 to the end, so these only need to fade in over
        // it and out again. Between 650, when the gold has gone, and the blue at RINGS it is the
        // one ground left.
        ground("NIGHT", NIGHT, 0, 40, FRAMES, 80);
        ground("GOLD", NIGHT, GLOW, HITS, EMPTY + 90, 6).Hold(EMPTY).To(EMPTY + 90).Alpha(0);
        var cone = new Sketch(Outline.Polygon(-60, -900, 60, -900, 330, 82, -330, 82), Alpha(Cream, 0.12f))
            .Fill(Outline.Ellipse(330, 40).At(0, 78), Alpha(Cream, 0.1f));
        scene.Put(cone).During(EMPTY + 30, RINGS).At(BAG, STANDS).Alpha(0).To(EMPTY + 120).Alpha(1);
        // The blue fades from 2970 to 3010, the same 40 frames in which the alarm comes up in
        // front of it, so the night does not flash through at full strength.
        ground("BLUE", SKY, RAY, RINGS, ALARM + 40, 10).Hold(ALARM).To(ALARM + 40).Alpha(0);
        ground("ALARM", RED, LIGHT, ALARM, FRAMES, 40);
        var floor = new Sketch(Outline.Bar(-50, 0, 100, 26), ClawHallArt.Land.Top).Fill(Outline.Bar(-50, 22, 100, 800), ClawHallArt.Land.Tone(4));
        scene.Put(floor).From(40).At(BAG, FLOOR + 4).Scale(30, 1).Alpha(0).To(100).Alpha(1);
    }

    static void drawBag(Symbol scene)
    {
        var bag = ToolBagArt.Build(scene.Document);
        var alive = bag.Play(scene.Document.Symbol("RESCUE_BAG", HITS), Round(1, HITS - 30, 26, "sobl", "sobr") + $"{HITS - 24} gasp! {HITS} gasp");
        scene.Put(alive).Until(HITS).At(BAG, STANDS - 8).Scale(0.46f);
        // it hurts nobody any more, and everything falls out of it
        var emptied = bag.Rest(
            scene.Document.Symbol("RESCUE_EMPTIED", EMPTY - HITS + 60), $"1 burst {EMPTY - HITS + 60} empty", GuestArt.ROSE, GuestArt.EDGE);
        // It takes over on the frame after the living bag ends, at the same place and scale, so
        // the change does not jump. Its length of 287 frames is just the time from 334 to 620,
        // both counted.
        scene.Put(emptied.Stop(emptied.Frames)).During(HITS + 1, EMPTY + 60).At(BAG, STANDS - 8).Scale(0.46f)
            .To(HITS + 26, Ease.EaseOutQuad).At(BAG, STANDS - 250).Turn(180).To(HITS + 40).Turn(172);
        // This is the bag put just above, picked up again as the last part of the scene. Anything
        // put in between would be moved instead of it.
        var bagPiece = scene.Parts[^1];
        // Five jolts for five tools. The bag is at its lowest at 383, and the first tool leaves at
        // 385; both loops go on in steps of 34, so one step cannot be changed without the other.
        for (var frame = HITS + 50; frame < EMPTY - 30; frame += 34)
            bagPiece.To(frame, Ease.EaseInQuad).At(BAG, STANDS - 216).To(frame + 8, Ease.EaseOutQuad).At(BAG, STANDS - 256);
        bagPiece.To(EMPTY + 20).Turn(360).At(BAG, STANDS - 180).To(EMPTY + 60, Ease.EaseInQuad).At(BAG, STANDS).Scale(0.3f, 0.1f);
        var tools = new[]
        {
            Cuts.Out("-22 0, -18 -190 ^6 16 0 0.7, 18 -160 ~0.1, 22 0"), Outline.Bar(-17, -170, 34, 170),
            Curves.Join(Cuts.Needle(120, 9, 0.02f).At(0, -40, 180), Cuts.Arm(50, 18, 14).At(0, 10, 180)), Outline.Star(10, 56, 40), Outline.Ring(40, 20),
        };
        for (var i = 0; i < tools.Length; i++)
        {
            int from = HITS + 52 + i * 34;
            // The tools come to rest 96 apart, with the middle one under the bag. They get there
            // in bounces, at half and at four fifths of the way: the last touches 96, then 153.6,
            // then 192 from BAG.
            float x = BAG + (i - 2) * 96;
            scene.Put(new Sketch().Rest(tools[i])).During(from, SPINS + 80).At(BAG, STANDS - 150).Turn(180).Scale(0.7f)
                .To(from + 24, Ease.EaseInQuad).At((BAG + x) / 2, FLOOR - 30).Turn(200 + i * 20).To(from + 36, Ease.EaseOutQuad)
                .At(x * 0.8f + BAG * 0.2f, FLOOR - 66).Turn(240)
                .To(from + 48, Ease.EaseInQuad).At(x, FLOOR - 12).Turn(272).Hold(SPINS).To(SPINS + 80).Alpha(0);
        }
    }

    static void drawLetter(Symbol scene)
    {
        var letter = FriendArt.Letter(scene.Document);
        var piece = scene.Act(letter, EMPTY + 40, FRAMES,
            $"{EMPTY + 40} parcel {IN + 10} parcel {RINGS - 4} parcel {RINGS + 8} emptyscared! {RINGS + 40} emptypeek {RINGS + 70} emptyhappy~ "
                + Round(BACK_AWAY + 40, TURNS, 20, "emptyhappy", "emptyfloats") + $"{TURNS + 20} emptypeek {TURNS + 70} emptyoh {TURNS + 130} emptyhappy~ "
                + Round(FLOWERS, EARS - 20, 30, "emptyhappy", "emptywhee") + Round(EARS, ALARM - 10, 10, "emptyear", "emptyhappy")
                + $"{ALARM} emptyscared! {ALARM + 60} parcel {OPENS - 10} parcel {OPENS + 6} brave! {VACUUM[2] + 20} brave {FRAMES} emptywhee")
            .At(BAG, STANDS).Scale(SIZE * 0.2f, SIZE * 0.06f).To(EMPTY + 74, Ease.EaseOutBack).Scale(SIZE)
            .Hold(RINGS - 10).To(RINGS + 2, Ease.EaseOutQuad).Scale(SIZE * 1.3f, SIZE * 0.7f).To(RINGS + 20, Ease.EaseOutBack).At(BAG, STANDS - 90)
            .Scale(SIZE * 0.92f, SIZE * 1.1f)
            .To(RINGS + 46, Ease.EaseInQuad).At(BAG, STANDS).Scale(SIZE);
        // Hops every 40 frames, the same step as in drawPlayers, where the four follow 6 frames
        // behind one another. That keeps all of them in time.
        for (var frame = BACK_AWAY; frame < TURNS - 30; frame += 40) piece.Hops(frame, 60);
        // it turns round for a moment: there is a stamp, and an eye that looks out behind its arm
        piece.Hold(TURNS + 20).To(TURNS + 34, Ease.EaseInQuad).Scale(0, SIZE).Hold(TURNS + 112).To(TURNS + 126, Ease.EaseOutQuad).Scale(SIZE);
        // The letter is not taken away for this but made 0 wide. It closes at 1994, when the front
        // opens from 0; the front closes at 2072, and only then does the letter widen again, so
        // the two read as one thing turning round.
        scene.Put(EnvelopeArt.Front(scene.Document, "RESCUE_FRONT", true, true)).During(TURNS + 34, TURNS + 112).At(BAG, STANDS).Scale(0, SIZE)
            .To(TURNS + 48, Ease.EaseOutQuad).Scale(SIZE).Hold(TURNS + 98).To(TURNS + 112, Ease.EaseInQuad).Scale(0, SIZE);
        for (var frame = FLOWERS + 20; frame < EARS - 40; frame += 60) piece.Hops(frame, 46);
        // It sets off at 3277, together with the fourth player, but takes a detour and arrives at
        // 3319. Until then ends the piece there, although it was put for the whole scene and its
        // script runs on to FRAMES.
        piece.Hold(VACUUM[2] + 8).To(VACUUM[2] + 26).At(BAG + 60, STANDS - 40).Turn(20).To(FRAMES - 12, Ease.EaseInQuad).At(PIPE_X, PIPE_Y).Turn(300)
            .Scale(0.12f, 0.24f)
            .Until(FRAMES - 12);
        // it is a bit creased
        var crease = new Sketch().Line(new VectorPath().MoveTo(-48, -26).LineTo(-14, 6).LineTo(-30, 44), Alpha(Ink, 0.3f), 3, false);
        // The crease is a piece of its own and does not follow the letter. It can only be shown
        // while that stands still, from 1732, just after it has landed at 1730, to 1759, just
        // before the first hop.
        scene.Put(crease).During(RINGS + 48, BACK_AWAY - 1).At(BAG, STANDS);
    }

    /// <summary>
    /// The four in drawPlayers carry it, but nothing ties them to it except equal frames: both
    /// reach BAG - 110 at 1390 and BAG at 1470, wait until 1540 and sink until 1580. At IN, its
    /// last frame, the card is pressed to a tenth of its height and is gone in the pocket.
    /// </summary>
    static void drawCard(Symbol scene)
    {
        // carried, lifted, lowered into the pocket
        scene.Put(EnvelopeArt.Card()).During(HITS, IN).At(CARD, FLOOR - 6).Turn(-4).Hold(CARRY + 40)
            .To(CARRY + 70, Ease.EaseOutBack).At(CARD, FLOOR - 70).Turn(0).To(CARRY + 190, Ease.Linear).At(BAG - 110, FLOOR - 70)
            .To(CARRY + 270).At(BAG, STANDS - 170).Hold(IN - 60).To(IN - 20, Ease.EaseInOutSine).At(BAG, STANDS - 84).Scale(0.9f).To(IN).At(BAG, STANDS - 50)
            .Scale(0.9f, 0.1f);
    }

    static void drawPlayers(Symbol scene)
    {
        for (var i = 0; i < 4; i++)
        {
            float beside = i * 46 - 10, under = (i - 1.5f) * 34;
            // the first is the hero of the map until they set out
            var piece = scene.Put(scene.Document.Player(i + 1, 20)).During(i == 0 ? CARRY : 40, VACUUM[Math.Min(i, 2)] + 30);
            piece.At(i == 0 ? 0 : -700 - i * 60, FLOOR - 14);
            if (i > 0)
                piece.HopsTo(60 + i * 8, 180 + i * 8, -beside - 10, FLOOR - 14, 20, 40)
                    .HopsTo(HITS + 4 + i * 3, HITS + 30 + i * 3, -beside - 40, FLOOR - 14, 26, 60)
                    .HopsTo(EMPTY + 120 + i * 14, EMPTY + 190 + i * 14, BAG - 190 - i * 42, FLOOR - 14, 22, 24)
                    .HopsTo(SPINS + i * 5, SPINS + 22 + i * 5, BAG - 190 - i * 42, FLOOR - 14, 22, 40);
            // They set out 5 frames apart but arrive together at 1236, under the card and 34
            // apart, before the lifting starts at 1240.
            piece.HopsTo(CARRY + 4 + i * 5, CARRY + 36, CARD + under, FLOOR - 14, 16, 40).Hold(CARRY + 40)
                .To(CARRY + 190, Ease.Linear).At(BAG - 110 + under, FLOOR - 14).To(CARRY + 270, Ease.EaseOutQuad).At(BAG + under, STANDS - 206 - i % 2 * 5)
                .Hold(IN - 60).To(IN - 20, Ease.EaseInOutSine).At(BAG + under, STANDS - 126 - i % 2 * 5).To(IN + 4, Ease.EaseInQuad)
                .At(BAG + under * 1.2f, STANDS - 82)
                // nothing happens. Then it does
                .Hold(RINGS).To(RINGS + 24, Ease.EaseOutQuad).At(BAG + under * 5, STANDS - 260).Turn(360).To(RINGS + 52, Ease.EaseInQuad)
                .At(BAG + (i < 2 ? -150 - i * 50 : 50 + i * 50), FLOOR - 14).Turn(720);
            // Taken from the last key so far, which is where each landed after RINGS: 150 or 200
            // to the left or right of the bag. It has to be read here, before later hops add keys
            // of their own.
            var home = piece.Keys[^1].X;
            for (var frame = BACK_AWAY + i * 6; frame < TURNS - 20; frame += 40) piece.HopsTo(frame, frame + 24, home, FLOOR - 14, 24, 70);
            for (var frame = FLOWERS + i * 8; frame < ALARM - 40; frame += 60) piece.HopsTo(frame, frame + 26, home, FLOOR - 14, 26, 60);
            piece.HopsTo(ALARM + 6 + i * 3, ALARM + 40 + i * 3, BAG - 120 - i * 36, FLOOR - 14, 16, 40);
            // The four leave at 3213, 3248, 3269 and 3277 and need 22 frames to the pipe. The
            // fourth arrives at 3299, which is also the last frame its piece was given.
            var goes = VACUUM[Math.Min(i, 2)] + (i == 3 ? 8 : 0);
            piece.Hold(goes).To(goes + 22, Ease.EaseInQuad).At(PIPE_X, PIPE_Y).Turn(900).Scale(0.5f);
        }
    }

    /// <summary>One a beat, until nobody is flat any more.</summary>
    static void drawFlowers(Symbol scene)
    {
        // Nothing is drawn by lot here; this counts the flowers from 0 to 9. It sets when one
        // stands up, 30 frames after the one before, and its size, which goes through 0.9, 1.06,
        // 1.22 and 1.38 and begins again.
        var random = 0;
        foreach (var x in new[] { -210f, 820, -60, 690, 70, 560, -330, 930, -130, 760 })
        {
            var from = FLOWERS + random * 30;
            var scale = 0.9f + random % 4 * 0.16f;
            scene.Put(FlowerArt.Flat()).During(RINGS, from).At(x, FLOOR).Scale(scale);
            // The count goes up in this call, once for each flower, after its start and size are
            // settled; moving it up would change both. Even flowers dance one way and odd ones the
            // other. A flower begins a frame after its flat self ends, still nearly flat, and is
            // up 13 frames later.
            scene.Put(FlowerArt.Dance(scene.Document, random++ % 2 == 0)).During(from + 1, ALARM + 90).At(x, FLOOR + 2).Scale(scale * 1.2f, 0.1f)
                .To(from + 14, Ease.EaseOutBack).Scale(scale).Hold(ALARM + 60).To(ALARM + 90, Ease.EaseInQuad).Scale(scale, 0.05f);
        }
    }

    /// <summary>What it was wrapped in flies about; none of it comes back.</summary>
    static void drawPaper(Symbol scene)
    {
        var scraps = scene.Document.Symbol("RESCUE_PAPER", 240);
        for (var i = 0; i < 34; i++)
        {
            var chance = new Chance(3, i);
            float x = chance.Between(-900, 900), size = chance.Between(9, 21), start = chance.Between(-760, 200);
            scraps.Put(new Sketch(Outline.Box(size, size * 0.7f), i % 3 == 0 ? Cream : i % 3 == 1 ? PAPER : RAY)).At(x, start).Turn(i * 40)
                .To(120, Ease.Linear).At(x + 60, start + 300).Turn(i * 40 + 240).Scale(1, -1).To(240, Ease.Linear).At(x, start + 600).Turn(i * 40 + 480)
                .Scale(1);
        }
        scene.Put(scraps).During(RINGS + 10, ALARM + 40).At(BAG, STANDS).Scale(0.1f).To(RINGS + 50, Ease.EaseOutQuad).Scale(1).Hold(ALARM).To(ALARM + 40)
            .Alpha(0);
        var burst = scene.Document.Once("RESCUE_BURST", puff => puff.Sparks(640, Cream), 40);
        foreach (var frame in new[] { HITS, RINGS }) scene.Put(burst).During(frame, frame + 39).At(BAG, STANDS - 20);
    }

    /// <summary>It comes down for them, and takes one after the other.</summary>
    static void drawPipe(Symbol scene, bool isFront)
    {
        var land = ClawHallArt.Land;
        // In the rim the inner ellipse is mirrored, so it runs the other way round than the outer
        // one and leaves an opening. It has the size of the dark mouth behind, which shows
        // through.
        var part = isFront ? new Sketch(Curves.Join(Outline.Ellipse(84, 26), Outline.Ellipse(64, 17).At(0, 0, 0, 1, -1)), land.Top)
            : new Sketch(Outline.Bar(-66, -900, 132, 900), land.Tone(1.4f)).Fill(Outline.Bar(14, -900, 30, 900), land.Tone(2.2f))
                .Fill(Outline.Ellipse(84, 26), land.Tone(3)).Fill(Outline.Ellipse(64, 17), Ink);
        var piece = scene.Put(part).From(PIPE - 40).At(PIPE_X, PIPE_Y - 700).To(PIPE, Ease.EaseOutBack).At(PIPE_X, PIPE_Y);
        // A player needs 22 frames to get here, so the pipe is at its widest just as one arrives:
        // 3213 + 22 = 3235. Shaft and rim both take these keys and stay together.
        foreach (var frame in VACUUM) piece.Hold(frame + 16).To(frame + 22, Ease.EaseOutQuad).Scale(1.14f, 0.94f).To(frame + 32).Scale(1);
        // The lamp and its beam belong to the first call; without this they would be put twice,
        // the second time in front of everybody.
        if (isFront) return;
        var lamp = new Sketch(Outline.Circle(26), Strike).Fill(Outline.Bar(-30, 14, 60, 16), Ink);
        scene.Put(lamp).During(ALARM, FRAMES).At(BAG - 460, -560).Scale(0).To(ALARM + 12, Ease.EaseOutBack).Scale(1);
        // the alarm turns slowly
        var beam = new Sketch(Outline.Polygon(0, 0, 1200, -150, 1200, 150), Alpha(Strike, 0.22f));
        scene.Put(beam).During(ALARM + 12, FRAMES).At(BAG - 460, -560).Turn(20).To(FRAMES, Ease.Linear).Turn(380);
    }

    /// <summary>The corner that was won. Its beats ring through the whole picture.</summary>
    static void drawTriangle(Symbol scene)
    {
        var book = scene.Document;
        var corner = book.Symbol("RESCUE_CORNER");
        corner.Put(book.Once("RESCUE_CARD", card => card.Put(Triangles.Card(70, 13))), "shapeMc");
        var piece = scene.Put(corner, "triangleMc").At(0, -30).Scale(0.3f).To(60, Ease.EaseOutQuad).At(0, -190).Scale(0.7f).To(150).At(-40, -240).Turn(-10)
            .To(230).At(10, -250).Turn(8)
            // it takes a run
            .To(HITS - 40).At(-240, -300).Turn(-40).Scale(0.9f).To(HITS, Ease.EaseInQuad).At(BAG - 60, STANDS - 60).Turn(200)
            .To(HITS + 40, Ease.EaseOutQuad).At(BAG - 220, STANDS - 250).Turn(380).Scale(0.8f).To(EMPTY).At(BAG - 230, STANDS - 230).Turn(360)
            .To(SPINS).At(BAG - 200, STANDS - 290);
        piece.To(SPINS + 90, Ease.EaseInOutSine).Turn(1080).To(CARRY).At(BAG + 170, STANDS - 280).Turn(1080)
            .Hold(RINGS - 50).To(RINGS - 14).At(BAG + 230, STANDS - 330).Turn(1110).To(RINGS, Ease.EaseInQuad).At(BAG, STANDS - 130).Turn(1260).Scale(0.9f)
            .To(RINGS + 50, Ease.EaseOutQuad).At(BAG, STANDS - 330).Turn(1440).Scale(1.1f);
        // A slow sway about 1440, which is four full turns and so upright: 6 degrees less, then 6
        // more. The steps of 14 down and 14 up cancel out, so it does not drift however often it
        // sways.
        for (var frame = BACK_AWAY; frame < ALARM; frame += 120) piece.To(frame + 60).Turn(1434).By(0, 14).To(frame + 120).Turn(1446).By(0, -14);
        piece.To(ALARM + 30).Scale(0.7f).Hold(VACUUM[2] + 10).To(FRAMES - 22, Ease.EaseInQuad).At(PIPE_X, PIPE_Y).Scale(0.1f);
        foreach (var frame in new[] { HITS, IN - 70, RINGS })
            scene.Put(Triangles.Sound(book)).During(frame, frame + 39).At(frame == IN - 70 ? BAG + 170 : BAG, frame == IN - 70 ? STANDS - 280 : STANDS - 80)
                .Scale(2.2f);
    }

    /// <summary>
    /// A smaller scale is a closer view. It stays close on the pocket, at 0.4, until 4 frames after
    /// RINGS, so the first stir is seen from near, and has drawn back to 0.8 by RINGS + 50, when
    /// the letter and the four are in the air or just landing.
    /// </summary>
    static void drawView(Symbol scene) => scene.Put(scene.Document.Place(), "camFollowMc").At(0, -120).Scale(0.9f)
        .To(150).At(100, -170).Scale(0.8f).To(HITS - 30).At(60, -170).Scale(0.85f).To(HITS + 8, Ease.EaseOutQuad).At(BAG - 30, -190).Scale(0.7f)
        .Hold(EMPTY).To(EMPTY + 100).At(BAG, -130).Scale(0.6f).To(SPINS).At(BAG - 50, -170).Scale(0.72f).Hold(CARRY).To(CARRY + 60).At(CARD + 60, -120)
        .Scale(0.6f)
        // at the height of the pocket
        .To(CARRY + 280).At(BAG, STANDS - 90).Scale(0.5f).To(RINGS - 20).At(BAG, STANDS - 70).Scale(0.4f).Hold(RINGS + 4)
        // room for joy
        .To(RINGS + 50, Ease.EaseOutBack).At(BAG, -190).Scale(0.8f).Hold(TURNS - 10).To(TURNS + 60).At(BAG, -110).Scale(0.44f).Hold(TURNS + 130)
        .To(FLOWERS + 60).At(BAG, -220).Scale(0.98f).Hold(EARS - 60).To(EARS + 30).At(BAG, -130).Scale(0.52f).Hold(ALARM - 10)
        .To(ALARM + 40).At(BAG - 20, -220).Scale(0.8f).Hold(OPENS - 20).To(OPENS + 10, Ease.EaseOutQuad).At(BAG, -120).Scale(0.5f).Hold(PIPE - 30)
        .To(PIPE + 20).At(BAG + 90, -250).Scale(0.86f).Hold(FRAMES);
}
