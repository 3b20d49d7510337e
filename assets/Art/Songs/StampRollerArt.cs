/*
 * Draws the animations of a roller that beats, jumps, rolls along the walls and turns into a
 * cannon, and puts them into the Document. Draw builds one Figure and plays its rows, then
 * drawJumps plays on the same one; drawCanon and drawShot build their own under other ids, and
 * drawRoll needs none. A Piece keeps its last key: To and Hold add the next, and the At, Turn or
 * Scale after them belong to it, so keys go in by rising frame.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>What the ink has made of the stamp: a roller that beats and rolls. Its handle is a pipe, and the pipe is a cannon.</summary>
static class StampRollerArt
{
    /// <summary>
    /// The frames in Draw's movement strings and in drawRoll, and fires and end in drawShot, are
    /// plain numbers; they stay where they are when this changes.
    /// </summary>
    const int BEAT = StampArt.BEAT;
    /// <summary>As it fits into its room.</summary>
    const float SIZE = 0.78f;

    /// <summary>
    /// Each row is a pose: a name, then channels with values. Channels use the names of the parts
    /// that Build adds, so rename both together. rest keeps the pipe in with pipe.long -0.85 and
    /// the hole shut with -1; open and points bring these back to 0, and scowls repeats the values
    /// of rest. The tread has 14 teeth, 360 / 14 = 25.7 degrees apart, so 26 turns it by about one
    /// tooth and 13 by half.
    /// </summary>
    static readonly Poses POSES = new("""
        rest    lid 0.3 lidr 0.12 looky 0.2 pipe.long -0.85 hole.wide -1 hole.long -1
        breath  lid 0.5 squash 0.06 tread 13
        strike  lid 0.1 size 0.16 tread 26 looky 0.6
        up      lid 0 y -190 looky -1 squash -0.1 tread -40
        open    lid 0.16 looky 0.9 pipe.long 0 tread 26
        aims    lid 0.5 looky 0.9 pipe.long 0.06 tread 40
        points  lid 0.9 hole.wide 0 hole.long 0 tread 0
        scowls  lid 0.24 tilt 26 lookx -0.9 looky 0.2 pipe.long -0.85 hole.wide -1 hole.long -1
        pulls   lid 0.9 hole.wide 0.14 hole.long 0.14 tread 26 squash 0.03
        """);

    public static Figure Build(Document book, string id)
    {
        var roller = new Figure(book, id, POSES) { RimWidth = 8, Detail = 0.8f };
        roller.Add("pipe", "-46 0, 46 0, 56 180, 84 190, 84 236, -84 236, -84 190, -56 180", Body, 0, 60).Shade(Outline.Bar(-100, 188, 200, 60), Shade);
        // The outer radius 192 is also the divisor in drawJumps, where ROLL / 192f shrinks the
        // tread to a radius of ROLL. Change both together.
        roller.InFront().Add("tread", Outline.Star(14, 192, 160), Strike);
        roller.Add("hub", Outline.Circle(124), Body);
        roller.Slot("hub", -44, -6, 66, 104, -1, Shade).Slot("hub", 42, -6, 66, 104, 1, Shade);
        roller.InFront().Add("hole", null, new Sketch(Outline.Circle(118), Shade).Fill(Outline.Circle(92), Ink)).Soft();
        return roller;
    }

    public static void Draw(Document book)
    {
        var roller = Build(book, "STAMP_ROLLER");
        roller.Play(BOSS_NEWGAME_PART4_BEAT_INTRO_ANIM, 2 * BEAT, "1 rest 27 breath 55 rest");
        roller.Play(BOSS_NEWGAME_PART4_BEAT_ANIM, BEAT, "1 strike 14 rest~ 27 breath");
        roller.Play(BOSS_NEWGAME_PART4_IDLE_ANIM, 2 * BEAT, "1 rest 27 breath 55 rest");
        roller.Play(BOSS_NEWGAME_PART4_BEAT_TO_IDLE_ANIM, 3 * BEAT, "1 strike 14 rest~ 30 strike! 57 strike! 81 rest");
        roller.Play(BOSS_NEWGAME_PART4_PUNCH_UP_ANIM, 8 * BEAT, "1 up 20 rest~ 81 breath 135 rest 189 breath 217 rest");
        roller.Play(BOSS_NEWGAME_PART4_IDLE_TO_CANON_ANIM, 4 * BEAT, "1 rest 16 open! 50 aims 80 open 108 aims");
        roller.Play(BOSS_NEWGAME_PART4_CANON_TO_IDLE_ANIM, 2 * BEAT, "1 open 30 rest~ 54 rest");
        roller.Play(BOSS_NEWGAME_PART4_CANON_POINT_IN_ANIM, 2 * BEAT, "1 points 27 pulls 55 points");
        drawJumps(book, roller);
        drawRoll(book);
        drawCanon(book);
        drawRipple(book);
        drawShot(book);
    }

    /// <summary>
    /// Callers put this symbol in at SIZE, so the hit circle is divided by it beforehand: 100 /
    /// 0.78 = 128.2, which comes out as 100 again. Where a jump shrinks the roller further, the
    /// circle shrinks with it.
    /// </summary>
    static Symbol wheel(Document book, Figure roller, string id, int frames, string movement, bool isCalm = false)
    {
        const float radius = 100;
        var wheel = roller.Play(book.Symbol(id, frames), movement, isCalm);
        wheel.HitCircle(radius / SIZE);
        return wheel;
    }

    /// <summary>On its ways across the view it marks first where it will go.</summary>
    static void drawJumps(Document book, Figure roller)
    {
        // These are 640 - ROLL and 360 - ROLL worked out, like x and y in drawRoll: the jump ends
        // at (555, 0), where the roll along the walls begins. Another ROLL needs new numbers here.
        const float right = 555, down = 275;
        const string rolls = "1 rest 14 breath 28 rest";
        var rolling = wheel(book, roller, "ROLLER_ROLLS", BEAT, rolls);

        var jump = book.Symbol(BOSS_NEWGAME_PART4_JUMP_BOUNCE_IN_ANIM, 4 * BEAT);
        // The band is 2 * ROLL = 170 wide on each side, as wide as the shrunken roller, so 932 by
        // 372 is cut out of the middle.
        jump.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Box(1272, 712))
            .Cut(Outline.Box(1272 - 4 * ROLL, 712 - 4 * ROLL)).Add(new VectorShape(Outline.Box(1272 - 4 * ROLL, 712 - 4 * ROLL))
            { Stroke = Cutline, StrokeWidth = 4, DashOn = 14, DashOff = 8 })).Alpha(0).To(8).Alpha(1);
        jump.Put(rolling).Scale(SIZE).To(20).Scale(SIZE * 1.1f, SIZE * 0.9f).Hold(70).To(90, Ease.EaseOutQuad).At(right * 0.6f, -120).Scale(ROLL / 192f)
            .To(4 * BEAT, Ease.EaseInQuad).At(right, 0).Turn(360);

        var out_ = book.Symbol(BOSS_NEWGAME_PART4_JUMP_BOUNCE_OUT_PIPE_ANIM, 8 * BEAT);
        // from the edge it goes to the middle
        out_.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Bar(-790, -150, 786, 300))).Alpha(0).Hold(12).To(24).Alpha(1);
        out_.Put(rolling).At(-640, down).Scale(ROLL / 192f).To(36, Ease.EaseOutQuad).At(-320, 160).Turn(360)
            .To(72, Ease.EaseInQuad).At(0, 0).Turn(720).Scale(SIZE);

        // The frame in which it reaches the left side. It must stay below 8 * BEAT, because one
        // more key follows there.
        const int left = 209;
        var munch = book.Symbol(BOSS_NEWGAME_PIPE_TO_MUNCHER_ANIM, 8 * BEAT);
        munch.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Box(1272, 300))).Until(left).Alpha(0).To(8).Alpha(1).Hold(150).To(left).Alpha(0.4f);
        // It draws back from 490 to 510 before it charges. Angles count from the start, not from
        // the last key: from 360 to -900 is three and a half turns the other way.
        munch.Put(rolling).Scale(SIZE).To(60).At(490, 0).Turn(360).Hold(130).To(150).At(510, 0).To(left, Ease.EaseInQuad).At(-490, 0).Turn(-900)
            .To(8 * BEAT).At(-470, 0);

        drawHops(book.Symbol(BOSS_NEWGAME_PIPE_TO_JUMPER_ANIM, 8 * BEAT), rolling);
        drawHops(book.Symbol(BOSS_NEWGAME_PIPE_TO_JUMPER_ANIM_PS, 8 * BEAT), wheel(book, roller, "ROLLER_ROLLS_CALM", BEAT, rolls, true));
    }

    static void drawHops(Symbol hops, Symbol rolling)
    {
        var mark = new Sketch().Warning(Outline.Box(300, 100));
        var piece = hops.Put(rolling).Scale(SIZE);
        // every other beat
        float[] places = [-380, 380, 0];
        for (var i = 0; i < places.Length; i++)
        {
            var lands = (i + 1) * 2 * BEAT;
            // The mark shows for the last 50 frames before a landing. Math.Max keeps the first
            // from starting before frame 1, should two beats ever be 50 frames or fewer.
            hops.Put(mark).During(Math.Max(1, lands - 50), lands).At(places[i], 300);
            var from = i == 0 ? 0 : places[i - 1];
            // The top of a hop lies halfway between two places: from 0 over -380 and 380 back to 0
            // that gives -190, 0 and 190. The fall takes 24 frames, the rise what is left of the
            // two beats.
            piece.To(lands - 24, Ease.EaseOutQuad).At((from + places[i]) / 2, -210).Scale(SIZE * 0.8f).To(lands, Ease.EaseInQuad).At(places[i], 205);
        }
        piece.To(hops.Frames, Ease.EaseOutBack).At(0, 0).Scale(SIZE);
    }

    const float ROLL = 85;

    /// <summary>Small, and once around. Each spike can come off.</summary>
    static void drawRoll(Document book)
    {
        const float x = 640 - ROLL, y = 360 - ROLL;
        const int spikes = 8;
        foreach (var (row, isHard) in new[] { (BOSS_NEWGAME_PART4_ROLLONWALL_ANIM, false), (BOSS_NEWGAME_PART4_ROLLONWALL_HARD, true) })
        {
            var reach = isHard ? 100 : ROLL;
            var body = book.Symbol(isHard ? "ROLL_HARD" : "ROLL_BODY");
            for (var i = 0; i < spikes; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2 * MathF.PI / spikes);
                // The key carries isHard because the drawing uses reach; under one key both rows
                // would share one length. The tip is at reach - 44 and the spike sits 46 out, so
                // it ends 87 or 102 from the middle, with its hit circle at 67 or 82.
                var spike = book.Once("ROLL_SPIKE" + isHard, drawn =>
                {
                    drawn.Put(new Sketch().Strike(Outline.Polygon(-20, -20, reach - 44, 0, -20, 20), 4));
                    drawn.HitCircle(10).At(reach - 64, 0);
                });
                body.Put(spike, "spike" + i).At(cos * 46, sin * 46).Turn(i * 360f / spikes);
            }
            body.Put(new Sketch().Strike(Outline.Circle(56), 5));
            body.Put(new Sketch(Outline.Box(28, 40).At(-17, 0), Ink).Fill(Outline.Box(22, 34).At(-17, 0), Cream).Fill(Outline.Circle(7).At(-15, 6), Ink)
                .Fill(Outline.Box(28, 40).At(17, 0), Ink).Fill(Outline.Box(22, 34).At(17, 0), Cream).Fill(Outline.Circle(7).At(19, 6), Ink));
            body.HitCircle(54);

            var roll = book.Symbol(row, 230);
            // Marks the drop down the middle, 2 * 85 + 20 = 190 wide. It starts at 100, while the
            // body is still at the bottom, 70 frames before it leaves the top.
            roll.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Box(2 * ROLL + 20, 712))).During(100, 200).Alpha(0).To(116).Alpha(1);
            (int Frame, float X, float Y)[] way =
                [(30, x, -y), (60, -x, -y), (87, -x, y), (115, x, y), (140, x, -y), (170, 0, -y), (216, 0, y)];
            var piece = roll.Put(body, "rollMc").At(x, 0);
            // From the right side it goes up, around all four corners, up again and to the middle
            // of the top, then falls; just this last leg speeds up. Each leg adds -400 degrees,
            // which makes -2800 at the end.
            for (var i = 0; i < way.Length; i++)
                piece.To(way[i].Frame, i == way.Length - 1 ? Ease.EaseInQuad : Ease.Linear).At(way[i].X, way[i].Y).Turn(-400 * (i + 1));
        }
    }

    /// <summary>Points to the right. After the last shot it hurts nobody.</summary>
    static Symbol barrel(Document book, bool isSoft = false) => book.Once(isSoft ? "CANON_BARREL_LAST" : "CANON_BARREL", drawn =>
    {
        drawn.Put(new Sketch().Strike(Cuts.Out("0 -46, 196 -56, 204 -80, 248 -80, 248 80, 204 80, 196 56, 0 46"), 7)
            .Fill(Outline.Bar(207, -71, 32, 142), Shade));
        if (!isSoft) drawn.HitBox(120, 90).At(180, 0);
    });

    static void drawCanon(Document book)
    {
        // a kick for each shot
        var turns = book.Symbol("CANON_TURNS", 20);
        turns.Put(barrel(book)).Scale(0.72f, 1.2f).To(12, Ease.EaseOutBack).Scale(1);
        var face = book.Symbol("CANON_FACE");
        // The barrel is drawn to the right, so 90 points it down. The wheel is put next to this
        // piece and not into it, so turning the barrel leaves the face upright.
        face.Put(turns, "faceToRotateMc").Turn(90);
        face.Put(wheel(book, Build(book, "ROLLER_SHOOTS"), "CANON_WHEEL", BEAT, "1 strike 14 rest~ 27 rest")).Scale(SIZE);
        book.Symbol(BOSS_NEWGAME_PART4_CANON_ANIM, 2).Put(face, "faceMc");

        // where it will shoot, a twelfth of a turn on each time
        var warning = book.Symbol(BOSS_NEWGAME_CANONWARNING, 8 * BEAT);
        // The bars stand at 0, 30, 60 and 90 degrees. Each starts when the one before has faded
        // in, 8 frames later, and goes a beat after it, at 4, 5, 6 and 7 beats. Later ones are
        // fainter, from 1 down to 0.4.
        for (var i = 0; i < 4; i++)
            warning.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Bar(-75, 150, 150, 1100))).Turn(i * 30)
                .During(1 + i * 8, (4 + i) * BEAT).Alpha(0)
                .To(9 + i * 8)
                .Alpha(1 - i * 0.2f);
    }

    static void drawRipple(Document book)
    {
        const int frames = 54;
        var ring = book.Symbol("HUGE_RING");
        ring.Put(new Sketch { Detail = 0.25f }.Fill(Outline.Ring(1200, 1150), Cream).Fill(Outline.Ring(1060, 1044), Cream));
        book.Symbol(BOSS_NEWGAME_FX_RIPPLE_HUGE_ANIM, frames).Put(ring, "ripple1").Scale(0.05f).Alpha(0.8f)
            .To(frames, Ease.EaseOutQuad).Scale(1.1f).Alpha(0.1f);
    }

    /// <summary>It rolls back, looks for a direction, a fuse burns down, and off they go. The camera goes with them, past the clouds.</summary>
    static void drawShot(Document book)
    {
        const int there = 5 * BEAT, aims = 12 * BEAT, lit = 13 * BEAT, fires = 675, end = 800;
        // The muzzle follows from the body, the angle and the barrel's length of 248: 350 + 248 *
        // cos 212 = 140 and 166 + 248 * sin 212 = 35. Move one and the others must be worked out
        // again.
        const float bodyX = 350, bodyY = 166, muzzleX = 140, muzzleY = 35, turned = 212, driftX = -8, driftY = -6;
        var shot = book.Symbol(BOSS_NEWGAME_CANON_TO_END_ANIM, end);
        drawClouds(book, shot);
        // The passengers go in before the pipe, so that it covers them while they are inside.
        for (var i = 1; i <= 4; i++)
        {
            var hero = book.Symbol("PASSENGER" + i);
            hero.Put(new Sketch(Outline.Player(i, 30), PlayerEdge[i]).Fill(Outline.Player(i, 27), Cream).Fill(Outline.Player(i, 22), Player[i]));
            int peeps = lit + (2 * i - 1) * BEAT;
            // They stand side by side across the muzzle, aside being -45, -15, 15 and 45. The
            // factors 0.53 and -0.85 are the direction square to 212 degrees, so they change with
            // turned.
            float aside = (i - 2.5f) * 30, x = muzzleX + aside * 0.53f, y = muzzleY - aside * 0.85f;
            var piece = shot.Put(hero, $"hero{i}Mc").At(x + 60, y + 36).Scale(0).Hold(peeps).Scale(0.8f)
                .To(peeps + 12, Ease.EaseOutBack).At(x - 14, y - 8).Scale(1).Hold(fires - 20).To(fires - 6).At(x + 50, y + 30).Scale(0.7f).Hold(fires).Scale(1);
            // where the camera sees them
            fly(fires + 30, -40 - i * 34, -20 + aside * 2);
            piece.Turn(360);
            fly(end - 20, -330 - i * 20, -210 + aside * 2);
            piece.Turn(1440).Scale(0.5f).To(end, Ease.Linear).Scale(0);

            // Takes a place on the screen and adds how far the camera has drifted since the shot.
            // For hero 1 at fires + 30, seen at (-74, -110), the drift is (-240, -180), so it is
            // put at (-314, -290). The Turn after each call belongs to the key set here.
            void fly(int frame, float seenX, float seenY) =>
                piece.To(frame, Ease.Linear).At(seenX + driftX * (frame - fires), seenY + driftY * (frame - fires));
        }
        drawFuse(book, shot, lit, fires);
        // The angles below swing around 212 and come closer each time: 73 past it, 47 short, 28
        // past, then on it.
        var pipe = shot.Put(barrel(book, true)).Turn(90).Scale(0.2f, 1).To(2 * BEAT).To(there).At(bodyX, bodyY).To(there + 8, Ease.EaseOutBack).Scale(1);
        // on the beats: up, back, and there they go
        foreach (var (frame, angle) in new[] { (7 * BEAT, 285f), (9 * BEAT, 165f), (11 * BEAT, 240f), (aims, turned) })
            pipe.Hold(frame - 12).To(frame, Ease.EaseOutBack).Turn(angle);
        kick(pipe, 1, 1, 0.7f, 1.2f);
        // A figure of its own, because the brows added here would otherwise show in the other rows
        // too.
        var roller = Build(book, "ROLLER_LAST").Brow("hub", -46, -66, 84, -1).Brow("hub", 44, -66, 84, 1).Play(book.Symbol("ROLLER_SHOT", end),
            $"1 strike 27 breath 54 strike 81 breath 108 strike {there} rest {7 * BEAT} breath {9 * BEAT} rest {11 * BEAT} breath {aims} scowls! "
            // out with them
            + $"{fires - 40} scowls {fires} strike! {end} rest");
        kick(shot.Put(roller).Scale(SIZE).To(2 * BEAT).To(there).At(bodyX, bodyY), SIZE, SIZE, SIZE * 1.15f, SIZE * 1.15f);

        // Pipe and roller both go through this, so they squeeze, fire and recoil in the same
        // frames. The recoil of (60, 38) points straight against the shot.
        static void kick(Piece piece, float wide, float high, float wideBefore, float highBefore) => piece.Hold(fires - 40)
            .To(fires - 8).Scale(wideBefore, highBefore).To(fires, Ease.EaseInQuad).Scale(wide, high)
            .To(fires + 12, Ease.EaseOutQuad).At(bodyX + 60, bodyY + 38).To(fires + 40).At(bodyX, bodyY);
    }

    /// <summary>A spark eats it up, bit by bit.</summary>
    static void drawFuse(Document book, Symbol shot, int lit, int fires)
    {
        const int bits = 12;
        var bit = new Sketch(Outline.Circle(7), CreamEdge);
        var spark = book.Symbol("FUSE_SPARK", 8);
        spark.Put(new Sketch(Outline.Star(6, 26, 10), Gold).Fill(Outline.Star(6, 13, 6), Cream)).To(5).Turn(30).Scale(0.7f).To(8).Turn(60).Scale(1);
        static (float X, float Y) at(int i) => (440 + i * 13, 84 - i * 15 + MathF.Sin(i * 0.9f) * 12);
        // Bit 0 lasts until fires, and each higher one goes a twelfth of the time earlier. The
        // spark starts one step beyond the last bit and reaches each in the frame it goes out, so
        // both lines need the same sum.
        for (var i = 0; i < bits; i++) shot.Put(bit).At(at(i).X, at(i).Y).During(lit - 30, fires - (fires - lit) * i / bits);
        var flame = shot.Put(spark).At(at(bits).X, at(bits).Y).During(lit, fires);
        for (var i = bits - 1; i >= 0; i--) flame.To(fires - (fires - lit) * i / bits, Ease.Linear).At(at(i).X, at(i).Y);
    }

    static void drawClouds(Document book, Symbol shot)
    {
        var cloud = book.Symbol("SHOT_CLOUD");
        cloud.Put(new Sketch { Detail = 0.5f }.Fill(Outline.Ellipse(150, 34), Layer2).Fill(Outline.Circle(62).At(-40, -26), Layer2)
            .Fill(Outline.Circle(44).At(46, -18), Layer2));
        (float X, float Y, float Size)[] places =
            [(-820, -120, 1), (-560, -520, 1.3f), (-1050, -420, 0.8f), (-1250, -760, 1.5f), (-900, -900, 0.7f), (-1560, -620, 1.1f), (-1480, -1080, 1.3f)];
        // They lie up and to the left, where the camera goes: by the last frame it has drifted 125
        // * -8 = -1000 and 125 * -6 = -750.
        foreach (var (x, y, size) in places) shot.Put(cloud).At(x, y).Scale(size);
    }
}
