/*
 * Builds a one-eyed wax ladle from jointed parts and poses it through a boss's animations, then
 * draws what it throws: a swinging stream, a seal, a leaping string of beads and platforms that
 * burn. Draw builds the figure once and plays it into one symbol after another by strings of frame
 * numbers and pose names from POSES. Build is public and can also give a tame ladle in other
 * colours. Attack timing comes from AttackFrames for the leap and the platforms, and from local
 * constants for the laser. Pictures that several symbols share are made through book.Once under a
 * fixed name.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The wax ladle: it rides on what it spills. It rocks, sloshes and tips over, and its handle comes after it.</summary>
static class LadleArt
{
    /// <summary>
    /// A row is a pose name followed by pairs of channel and number. A dotted channel such as
    /// drop1.long belongs to the part of that name, so renaming a part in Build means renaming it
    /// here too. Play strings refer to the rows by name. The leaps turn to -200 and dive goes on to
    /// -360, so the ladle spins one way through a full turn and is upright again when it lands.
    /// </summary>
    static readonly Poses POSES = new("""
        rest    lid 0.2 tilt 10 lookx -0.9 looky 0.4 handle -4
        breath  lid 0.2 tilt 20 lookx -0.8 handle 6 turn -6 y 14
        under   y 640 handle 20
        rise    lid 0 tilt 24 lookx -1 y -260 handle -16 turn 8 drop0.long 0.8 drop1.long 1 drop2.long 0.6
        rockl   lid 0.3 tilt 20 lookx -1 handle 26 turn -16 y 10
        rockr   lid 0.3 tilt 20 lookx 0.4 handle -26 turn 16 y 10
        lashl   lid 0.1 tilt 26 lookx -1 handle -46 turn -10 squash 0.08
        lashr   lid 0.1 tilt 26 lookx 1 handle 40 turn 10 squash 0.08
        duck    lid 0.5 tilt 20 looky 1 squash 0.24 y 60 handle 12
        leap    lid 0 tilt 24 lookx -1 looky 0.6 y -1500 turn -200 handle -20
        leapb   lid 0 tilt 24 lookx -1 looky 0.6 y -1000 turn -200 handle -20
        dive    lid 0.4 tilt 24 looky 1 y 640 turn -360 handle 30
        tip     lid 0 tilt 26 lookx -1 looky 0.7 handle 22 turn -40 drop0.long 0.5 drop1.long 0.7 drop2.long 0.3
        pour    lid 0.4 tilt 26 looky 1 lookx 0 handle 0 drop0.long 0.4 drop1.long 1 drop2.long 0.4
        pourb   lid 0.3 tilt 26 looky 1 lookx -0.4 handle 12 turn 6 drop0.long 0.8 drop1.long 1 drop2.long 0.8
        fall    lid 0 tilt -10 looky 1 y 1470 handle -30
        proud   lid 0.5 tilt 12 lookx -0.6 handle -16 turn -5 squash -0.04
        treads  lid 0.3 tilt 6 lookx -0.8 looky 0.6 handle 14 turn 6 drop0.long 0.1 drop2.long -0.14
        treadsb lid 0.3 tilt 6 lookx -0.8 looky 0.6 handle -8 turn -6 drop0.long -0.14 drop2.long 0.1
        oh      lid 0 tilt -22 pupil -0.5 lookx -0.6 looky 0.7 handle -22 turn 4
        whoal   lid 0 tilt -24 pupil -0.5 lookx -1 handle 44 turn -16 squash -0.05
        whoar   lid 0 tilt -24 pupil -0.5 lookx 1 handle -50 turn 24 squash -0.05
        hangs   lid 0 tilt -30 pupil -0.6 looky 0.9 handle -6 squash -0.1 drop0.long 0.5 drop1.long 0.8 drop2.long 0.6
        sulks   lid 0.55 tilt 30 lookx -0.9 looky -0.2 handle -10
        peeks   lid 0.2 tilt 10 lookx -0.3 looky -0.9 handle -4
        bows    lid 0.85 looky 1 handle 64 turn -20 squash 0.06
        ow      lid 0.9 tilt -28 handle 26 turn 16 squash -0.06 drop0.long -0.3 drop1.long 0.2
        ouch    lid 0.9 tilt -28 handle -30 turn -8 squash 0.1 drop0.long -0.3 drop1.long -0.1
        gapes   lid 0 tilt 20 lookx -1 handle -34 turn 26 squash -0.06
        bites   lid 0.7 tilt 26 lookx -0.7 looky 0.5 handle 26 turn -16 squash 0.12
        slapped lid 0.95 tilt -20 handle -44 turn 20 squash 0.04
        full    lid 0.7 tilt -8 lookx -0.2 looky 0.4 handle 6 squash 0.14 drop0.wide 0.3 drop1.wide 0.3 drop2.wide 0.3
        kind    lid 0.1 tilt -14 pupil 0.16 lookx -0.8 looky 0 handle 8
        wavesl  lid 0 tilt -14 pupil 0.16 lookx -0.8 looky 0 handle -8 turn 3
        wavesr  lid 0.1 tilt -14 pupil 0.16 lookx -0.8 looky 0 handle 36 turn -3
        pushes  lid 0.4 tilt -8 lookx -0.8 looky 0.3 handle 34 turn -14 squash 0.05
        nailed  drop0.long -1 drop0.wide -1 drop1.long -0.3 drop2.long -1 drop2.wide -1
        """);

    /// <summary>Tame, it is dull rose and pours for others.</summary>
    public static Figure Build(Document book, bool isTame = false)
    {
        // The tame and the wild figure share poses and shapes but not a name, so both can stand in
        // one book.
        var ladle = new Figure(book, isTame ? "LADLE_TAME" : "WAX_LADLE", POSES) { RimWidth = 10, Detail = 0.5f, Edge = isTame ? GuestArt.EDGE : 0 };
        // Light goes to the wax and the drops, dark to the handle and the bowl, low to the eye; no
        // shape below depends on isTame.
        var (light, dark, low) = isTame ? (GuestArt.ROSE, GuestArt.DARK, GuestArt.EDGE) : (Strike, Body, Shade);
        // The circle at -104, -372 is the knob at the end of the handle. The eye is set at the
        // same point below, so the two have to move together.
        ladle.Add("handle", Curves.Join(Cuts.Out("-16 30, -70 -330 ~-0.24, -44 -360, 26 30 ~0.27"), Outline.Circle(92).At(-104, -372)), dark, 150, -60).Late(5);
        // The drops lag by 3, 5 and 7 frames, so they slosh one after another and not as one
        // block.
        ladle.Add("drop0", Cuts.Drop(200, 30, 44), light, -84, 60).Late(3);
        ladle.Add("drop1", Cuts.Drop(128, 20, 30), light, 4, 100).Late(5);
        ladle.Add("drop2", Cuts.Drop(190, 14, 26), light, 78, 50).Late(7);
        // wax runs over its lip
        const string wax =
            "-280 -130, 230 -130, 230 -40, 190 10 150 -40 120 -20, "
                + "110 90 56 80 50 -10, 30 -50 -30 -50 -46 -10, -50 140 -124 130 -130 0, -150 -50 -200 -30 -280 -60";
        // The wax outline reaches x -280 while the bowl begins at -250; the shading shows only on
        // the bowl, so its outer edge needs no exact fit.
        ladle.Add("bowl", "-250 -110, 196 -92 ~-0.02, 206 90 100 150 -20 150, -120 150 -180 50 -250 -110", dark).Shade(wax, light);
        return ladle.Eye("handle", -104, -372, 64, -1, low);
    }

    public static void Draw(Document book)
    {
        var ladle = Build(book);
        // Both intros start under, at y 640, and end in rest, the pose with which the idle loop
        // begins.
        ladle.Play(FX_BOSS_VOLCAN_INTRO_2_ANIM, 60, "1 under 10 rise! 34 duck 60 rest~");
        ladle.Play(FX_BOSS_VOLCAN_INTRO_BOSS_ANIM, 72, "1 under 10 rise! 30 lashl 48 lashr 72 rest~");
        // two beats of its song
        ladle.Play(FX_BOSS_VOLCAN_IDLE_ANIM, 48, "1 rest 25 breath 49 rest");
        // In these loops the last key lies one frame past the end and repeats the first: 24
        // frames, key 25. Change the length and that key must change with it.
        ladle.Play(FX_BOSS_VOLCAN_WIGGLE_2_ANIM, 24, "1 rockl 13 rockr 25 rockl");
        ladle.Play(FX_BOSS_VOLCAN_WIGGLE_BOSS_ANIM, 48, "1 lashl 25 lashr 49 lashl");
        ladle.Play(FX_BOSS_VOLCAN_WIGGLE_BOSS_FAST_ANIM, 24, "1 lashl 13 lashr 25 lashl");
        // it is as high as its size lets it
        ladle.Play(FX_BOSS_VOLCAN_JUMP_BURST_WATER_ANIM, 110, "1 rest 24 duck 30 rise 56 leap 83 dive 110 dive");
        // The boss jumps use leapb, which rises to y -1000 where leap goes to -1500; the frames of
        // the jump are otherwise the same.
        ladle.Play(FX_BOSS_VOLCAN_JUMP_BURST_WATER_BOSS_ANIM, 110, "1 rest 24 duck 30 rise 56 leapb 83 dive 110 dive");
        // It holds under until frame 22 and joins the common jump at frame 30, so the flight
        // matches the jump from land.
        ladle.Play(FX_BOSS_VOLCAN_JUMP_BURST_WATER_BOSS_FROM_WATER_ANIM, 110, "1 under 22 under 30 rise 56 leapb 83 dive 110 dive");
        ladle.Play(FX_BOSS_VOLCAN_JUMP_SPAWN_LAVA_ANIM, 72, "1 rest 24 tip! 48 tip 72 rest~");
        ladle.Play(FX_BOSS_VOLCAN_LASER_SHOOT_ANIM, 60, "1 rest 31 tip! 61 rest");
        drawLaser(book, ladle);
        drawSeal(book);
        drawLeap(book);
        foreach (var row in new[] { FX_BOSS_VOLCAN_LAVA_PLATFORM_ANIM, FX_BOSS_VOLCAN_LAVA_PLATFORM_ANIMATED_ANIM,
            FX_BOSS_VOLCAN_LAVA_PLATFORM_ANIMATED_PM_ANIM })
            drawPlatform(book, row);
        ladle.Waits("FX_BOSS_VOLCAN_");
    }

    /// <summary>High up it lets its wax run: first a line to be cut, then a stream that swings like its handle, and then it falls after it.</summary>
    static void drawLaser(Document book, Figure ladle)
    {
        // The stream pours until frame 144 and is gone by 152, which leaves the ladle 24 frames to
        // rise and fall before the end.
        const int length = 400, half = 24, swing = 34, pours = 144, end = 176;
        var promise = new Sketch().Warning(Outline.Bar(-half, 0, 2 * half, length));
        // At the full length of 400 the wash is 232 wide to either side, a fan that shows roughly
        // where the stream will swing.
        var reach = new Sketch { Detail = 0.5f }.Fill(Cuts.Out($"0 0, {length * 0.58f} {length}, {-length * 0.58f} {length}"), Wash);
        var toLaser = book.Symbol(FX_BOSS_VOLCAN_TO_LASER_ANIM, 48);
        // Both marks share the stream's origin, 20 below the ladle's, and fade in over ten frames,
        // well before the pour at frame 48.
        foreach (var mark in new[] { promise, reach }) toLaser.Put(mark).At(0, 20).Alpha(0).To(10).Alpha(1);
        // It ends in pour, the first pose of the stream animation, so one can follow the other
        // without a jump.
        ladle.Play(toLaser, "1 fall 14 tip~ 48 pour");

        foreach (var row in new[] { FX_BOSS_VOLCAN_LASER_SHOOT_FALL_ANIM, FX_BOSS_VOLCAN_LASER_SHOOT_FALL_PM_ANIM })
        {
            // The calm row gets its own symbol name because its colours differ; length, timing and
            // hit box are the same for both rows.
            var isCalm = row == FX_BOSS_VOLCAN_LASER_SHOOT_FALL_PM_ANIM;
            var stream = book.Symbol(isCalm ? "WAX_STREAM_CALM" : "WAX_STREAM");
            var (face, rim) = isCalm ? (Body, AppearArt.CALM_RIM) : (Strike, Rim);
            // The stream leaves the lip 24 wide and is 48 wide from y 40 down. It hangs from y 0,
            // so turning it swings the lower end and keeps the top at the lip.
            var wax = Cuts.Out($"-12 0, 12 0, {half} 40, {half} {length}, {-half} {length}, {-half} 40");
            stream.Put(new Sketch { Detail = 0.8f }.Fill(wax, face).Line(wax, rim, 4).Fill(Outline.Bar(-8, 30, 7, length - 40), rim));
            // The box is 44 by 380 and centred at y 200, so it spans y 10 to 390 and stays a
            // little inside the wax. As part of the stream symbol it swings and narrows with it.
            stream.HitBox(2 * half - 4, length - 20).At(0, length / 2f);
            var fall = book.Symbol(row, end);
            // The stream opens from 0.4 of its width by frame 5, swings to -34 degrees at 48 and
            // to 34 at 96, hangs straight at 144 and closes to nothing at 152.
            fall.Put(stream).Until(pours + 8).At(0, 20).Scale(0.4f, 1).To(5).Scale(1).To(48).Turn(-swing).To(96).Turn(swing).To(pours).Turn(0)
                .To(pours + 8).Scale(0, 1);
            // The ladle's keys fall on the same frames as the swing (48, 96, 144). It begins to
            // rise at 154, just after the stream has closed.
            ladle.Play(fall, $"1 pour 48 pourb 96 pour {pours} pourb {pours + 10} rise {end - 2} fall {end} fall", isCalm);
        }
    }

    /// <summary>Code hits as far as its teeth reach.</summary>
    static void drawSeal(Document book) => book.Symbol(FX_BOSS_VOLCAN_ROTATE_ANIM).Put(new Sketch().Strike(Outline.Star(12, 64, 52), 6)
        .Fill(Outline.Circle(38), Body).Fill(Cuts.Out("-24 -16, 24 -16, 24 16, -24 16"), Shade).Fill(Cuts.Out("-24 -16, 24 -16, 0 6"), Rim));

    /// <summary>
    /// Seals on a string leap through a half circle, one after the other. Code lets the water splash where they leave it and where they dive.
    /// </summary>
    static void drawLeap(Document book)
    {
        const int radius = 300, size = 30, beads = 8, apart = 6, way = 80, steps = 16;
        var strike = AttackFrames.VOLCAN_LEAP.strike;
        // The last bead starts 42 frames after strike and needs 80, so it lands at strike + 122,
        // and 14 frames are left after it.
        var leap = book.Symbol(FX_BOSS_VOLCAN_JUMP_CIRCLE_ANIM, strike + way + beads * apart + 8);
        // The half circle has its middle at (300, 0): part 0 gives (0, 0), part 0.5 the top at
        // (300, -300) and part 1 (600, 0). Another radius keeps that middle, which lets the band
        // below run parallel to the path.
        static (float X, float Y) at(float part, float radius = radius) =>
            (300 - radius * MathF.Cos(part * MathF.PI), -radius * MathF.Sin(part * MathF.PI));

        var band = new VectorPath();
        for (var i = 0; i <= 2 * steps + 1; i++)
        {
            // Points 0 to 16 go out along radius 330 and points 17 to 33 come back along radius
            // 270, so closing the path gives a band as wide as a bead. Without the reversed count
            // the outline would cross itself.
            var (x, y) = i <= steps ? at(i / (float)steps, radius + size) : at((2 * steps + 1 - i) / (float)steps, radius - size);
            if (i == 0) band.MoveTo(x, y);
            else band.LineTo(x, y);
        }
        var warning = book.Symbol("WAX_LEAP_CUT", 24);
        // It dims to 0.7 halfway and is back at 1 on frame 24, so it can pulse in a loop without a
        // step.
        warning.Put(new Sketch { Detail = 0.6f }.Warning(band.Close(), 3)).Alpha(1).To(13).Alpha(0.7f).To(24).Alpha(1);
        leap.Put(warning, "warningMc").Until(strike - 1);

        var bead = book.Symbol("WAX_BEAD");
        bead.Put(new Sketch { Detail = 1.2f }.Strike(Outline.Star(10, size + 2, size - 6), 4).Fill(Outline.Circle(14), Body));
        // 27 lies between the tips of the star (32) and its notches (24), so the tips may graze
        // without a hit.
        bead.HitCircle(size - 3);
        // Counting down puts the leading bead in last. It is the largest: scale falls by 0.06 a
        // bead, from 1 to 0.58 for the eighth.
        for (var i = beads - 1; i >= 0; i--)
        {
            var from = strike + i * apart;
            var piece = leap.Put(bead).During(from, from + way).At(at(0).X, at(0).Y).Scale(1 - i * 0.06f);
            // Sixteen straight moves of five frames stand in for the arc, linear so that the speed
            // stays even. Multiplying before dividing keeps the frame exact; if steps did not
            // divide way, the integer division would round down.
            for (var step = 1; step <= steps; step++)
                piece.To(from + way * step / steps, Ease.Linear).At(at(step / (float)steps).X, at(step / (float)steps).Y).Turn(step * 30);
        }
    }

    /// <summary>The lid of a drum with hot wax on it. The one that warns trembles, dull, where it will burn.</summary>
    static void drawPlatform(Document book, ModelFlashAnimation row)
    {
        // Burning begins at the strike frame from AttackFrames, and the hot lid goes at 179, the
        // frame before bursts.
        var (strike, bursts) = (AttackFrames.LAVA_PLATFORM.strike, 180);
        var isAnimated = row != FX_BOSS_VOLCAN_LAVA_PLATFORM_ANIM;
        // This runs for three rows, so the shared lids go through Once, which keeps one symbol per
        // name.
        var hot = book.Once("WAX_LID_HOT", lid =>
        {
            lid.Put(new Sketch().Strike(
                Cuts.Out("-96 -24, 96 -24 ~0.04, 100 6, 70 34 60 6 44 10, 30 44 10 40 4 12, -20 8 -30 30 -46 30, -64 28 -60 8 -100 6"), 5)
                .Fill(Outline.Ellipse(80, 9).At(0, -17), Body));
            // The box covers y -25 to 9, the lid itself; the wax that drips below it does not hit.
            lid.HitBox(180, 34).At(0, -8);
        });
        var asleep = book.Once("WAX_LID", lid => lid.Put(new Sketch().Rest(Outline.Bar(-90, -22, 180, 24))));
        // The animated rows hold the sleeping lid, which has no hit box, while the plain row holds
        // the hot one and so burns from its first frame.
        var holder = book.Once(isAnimated ? "WAX_LID_WARNS" : "WAX_LID_THROWN", holder => holder.Put(isAnimated ? asleep : hot, "card"));
        var platform = book.Symbol(row, isAnimated ? 230 : 1);
        if (isAnimated)
        {
            var warning = book.Once("WAX_LID_CUT", cut => cut.Put(new Sketch().Warning(Outline.Bar(-100, -30, 200, 50))));
            platform.Put(warning, "warningMc").Until(strike - 1);
        }
        platform.Put(holder, "lavaPlatformMc");
        // The hot lid is laid over the sleeping one and brings the hit box with it. It snaps from
        // 1.12 to full size in 8 frames, holds until 156 and swells to 1.16 just before it goes.
        if (isAnimated) platform.Put(hot).During(strike, bursts - 1).Scale(1.12f).To(strike + 8).Scale(1).Hold(bursts - 24).To(bursts - 1).Scale(1.16f);
    }
}
