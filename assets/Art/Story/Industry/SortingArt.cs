/*
 * Draws a conveyor belt and the scenes played on it, keyed by frame. Draw builds three of them,
 * the belt that is turned round, the letter that falls from the chute and the four who jump after
 * it, and puts them on the map at one point, so inside a scene x counts from the chute and y from
 * the belt, with up negative. What is put later stands in front, so the order of calls matters.
 * The frame constants tie a movement to its sound, sparks and dust. drawPlants only fills two
 * symbols in the book and puts nothing on the map.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Flowers fall onto a belt, go in round and come out flat. A triangle makes it run backwards. The letter drops out of the chute, waves, does not see where it
/// stands, and is gone, still waving. So the four jump after it.
/// </summary>
static class SortingArt
{
    const float X = EntryArt.CHUTE, Y = EntryArt.BELT_Y, DOOR = EntryArt.RIGHT_DOOR - X + 40, PRESS = -330;
    const float HIGH = 82;
    const int HIT = 96, FLASH = 145, RIGHT = 335, TURN_FRAMES = 350;
    /// <summary>
    /// Keep these rising. The cues at 150 to 206 in drawFriend are plain numbers, so SLIPS must
    /// stay before 150 and LANDS - 14 after 206.
    /// </summary>
    const int LEGS = 108, SLIPS = 125, LANDS = 249, GONE = 372, FRIEND_FRAMES = 396;
    /// <summary>
    /// The last runner's last step ends on 204 + 20 + 100 + 6 + 8 = 338, which is HATCH. A later
    /// PANIC or an earlier HATCH leaves somebody running on an open hatch.
    /// </summary>
    const int FLIPS = 46, ON_BELT = 81, PANIC = 204, HATCH = 338, JUMP_FRAMES = 392;
    static readonly Land land = WorksArt.Land;

    public static void Draw(Document book, Symbol map)
    {
        map.Put(drawTurn(book), "anim_Convoyeur_TurnAround").At(X, Y);
        map.Put(book.Place(), "anim_Convoyeur_PlantMc").At(X, Y);
        map.Put(drawFriend(book), "anim_Convoyeur_Friend").At(X, Y);
        map.Put(drawJump(book), "anim_PlayerConvoyer").At(X, Y);
        // pipes stand before what they swallow
        var chute = book.Once("SORTING_CHUTE", pipe =>
        {
            var steel = new Plane(pipe, land, 2.4f);
            pipe.Flat(-74, -900, 148, 560, steel.Face);
            pipe.Flat(20, -900, 40, 560, steel.Fold);
            pipe.Flat(-92, -352, 184, 40, steel.Lit);
        });
        map.Put(chute).At(X, Y);
        map.Put(Shaking(book, "SORTING_LEFT", pipe => new Plane(pipe, land, 2.2f).Pipe(96, 0, -40, 0, -420, -360, -420, -360, -1500)), "anim_TuyauShake_Left")
            .At(EntryArt.LEFT_PIPE, Y);
        map.Put(Shaking(book, "SORTING_RIGHT", pipe => new Plane(pipe, land, 2.6f).Pipe(110, 130, -330, 130, -620, -220, -620, -220, -1500)),
            "anim_TuyauShake_Right")
            .At(EntryArt.RIGHT_DOOR, Y);
        map.Put(drawPlank(book), "platformLongMc").At((3990 + 70 + EntryArt.BOARDING.X - 76) / 2, EntryArt.BOARDING.Y);
        drawPlants(book);
    }

    /// <summary>Something goes through it: it swells and rattles.</summary>
    public static Symbol Shaking(Document book, string id, Action<Symbol> draw) => book.Once(id, shaking =>
    {
        // The pipe is a symbol of its own, so that it can be moved as one piece. Its id grows from
        // the caller's, which must therefore differ for each pipe.
        var pipe = shaking.Put(book.Once(id + "_PIPE", draw));
        // Each swing is one smaller than the last and to the other side: 7, -6, 5, -4, 3, -2, on
        // frames 3 to 23. The stretch dies away with it, from 1.036 to 1.006.
        for (var i = 0; i < 6; i++) pipe.To(3 + i * 4, Ease.Linear).At(i % 2 == 0 ? 7 - i : i - 7, i % 3 - 1).Scale(1 + (6 - i) * 0.006f, 1);
        pipe.To(34).At(0, 0).Scale(1);
    }, 34);

    static Symbol drawPlank(Document book)
    {
        var plank = book.Symbol("SORTING_PLANK", 50);
        var turning = book.Once("SORTING_PLANK_CARD", card =>
        {
            card.Flat(-70, -22, 140, 44, land.Top);
            card.Flat(-70, 22, 140, 13, land.Edge);
        });
        plank.Put(turning).At(0, 64).Turn(-90).To(34, Ease.EaseOutBack).At(0, 0).Turn(0);
        return plank.Stop(50);
    }

    static void drawPlants(Document book)
    {
        var (round, flat) = (WorksArt.Flower(book, false), WorksArt.Flower(book, true));
        // it lands on the next beat
        const int lands = 49, pressed = 102;
        var left = book.Symbol(FX_INDUSTRY_ENTRY_PLANT1, 150);
        // Round up to the press and flat after it: the two pictures change places at x = PRESS,
        // where drawPress stands its roller, so move them together. The flat one lies lower, at -8
        // instead of -34.
        left.Put(round).Until(pressed).At(0, -380).To(lands, Ease.EaseInQuad).At(0, -34).Turn(40).To(lands + 4, Ease.EaseOutQuad).Scale(1.2f, 0.8f).At(-14, -28)
            .To(lands + 10).Scale(1).At(-44, -34).To(pressed, Ease.Linear).At(PRESS, -34).Turn(-160);
        left.Put(flat).From(pressed).At(PRESS, -8).To(140, Ease.Linear).At(-502, -8).To(150, Ease.EaseInQuad).At(-502, -190).Turn(90).Scale(0.7f);
        var right = book.Symbol(FX_INDUSTRY_ENTRY_PLANT2, 220);
        right.Put(round).At(0, -380).To(lands, Ease.EaseInQuad).At(0, -34).Turn(-40).To(lands + 4, Ease.EaseOutQuad).Scale(1.2f, 0.8f).At(14, -28)
            .To(lands + 10).Scale(1).At(36, -34).To(220, Ease.Linear).At(DOOR, -34).Turn(300);
    }

    static Symbol drawTurn(Document book)
    {
        var scene = book.Symbol("SORTING_TURN", TURN_FRAMES);
        var belt = WorksArt.Belt(book, EntryArt.BELT_LONG);
        var left = EntryArt.BELT_X - X;
        // a belt that runs to the left is one that was turned round
        scene.Put(belt).Until(FLASH + 3).At(left + EntryArt.BELT_LONG, 0).Scale(-1, 1);
        // Six belts follow one another without a gap: 149 to 176, 177 to 204, and so on, and the
        // sixth stays from 289 to the end. Even ones run left and odd ones right, so the belt is
        // left running right. The flowers' hops and the sign's swings count in the same 28 frames.
        for (var i = 0; i < 6; i++)
        {
            int from = FLASH + 4 + i * 28, to = i == 5 ? TURN_FRAMES : from + 27;
            var piece = scene.Put(belt).During(from, to);
            // A mirrored belt reaches to the left of its point, so it is put at the far end to
            // cover the same stretch.
            if (i % 2 == 1) piece.At(left, 0).Scale(1, 1);
            else piece.At(left + EntryArt.BELT_LONG, 0).Scale(-1, 1);
            if (i < 5) piece.To(from + 4, Ease.Linear).By(i % 2 == 0 ? 10 : -10, 0).To(from + 12).By(i % 2 == 0 ? -10 : 10, 0);
        }
        drawPress(book, scene);
        drawSign(scene);
        // The triangle reaches the sign on HIT, the frame on which drawSign begins to tilt it and
        // the sound and the first sparks start.
        scene.Put(Triangles.Card(34, 8)).During(4, HIT + 60).At(-930, -110).Scale(0).To(18, Ease.EaseOutQuad).Scale(1).At(-930, -150)
            .Hold(40).To(66).At(-430, -420).Turn(-20).Hold(80).To(HIT, Ease.EaseInQuad).At(-70, -244).Turn(340)
            .To(HIT + 26, Ease.EaseOutQuad).At(-330, -420).Turn(0).To(HIT + 60, Ease.EaseInQuad).At(-560, -760);
        scene.Put(Triangles.Sound(book)).At(-60, -240).Scale(1.5f).During(HIT, HIT + 39);
        var sparks = book.Once("SORTING_SPARKS", spark => spark.Sparks(160, Cream), Puffs.FRAMES);
        foreach (var frame in new[] { HIT, FLASH, 210, 266 }) scene.Put(sparks).At(-30, -240).During(frame, frame + Puffs.FRAMES - 1);
        // round ones look forward to it
        var flower = WorksArt.Flower(book, false);
        for (var i = 0; i < 3; i++)
        {
            var piece = scene.Put(flower).At(-60 + i * 130, -34).During(FLASH, TURN_FRAMES - 2);
            for (var hop = 0; hop < 5; hop++) piece.HopsTo(FLASH + 6 + hop * 28 + i * 4, FLASH + 26 + hop * 28 + i * 4, -60 + i * 130
                + (hop % 2 == 0 ? 44 : 0), -34, 20, 40);
            piece.To(TURN_FRAMES - 2, Ease.EaseInQuad).By(90, 0);
        }
        scene.Put(book.Place(), "camFollowMc").At(-930, -160).Scale(1).To(40).At(-560, -220).Scale(0.92f).To(HIT - 10).At(-130, -190).Scale(0.74f)
            .Hold(FLASH + 20).To(240).At(20, -150).Scale(0.9f).Hold(TURN_FRAMES);
        return scene.Stop(TURN_FRAMES);
    }

    /// <summary>Round at one end, flat at the other.</summary>
    static void drawPress(Document book, Symbol scene)
    {
        var steel = new Plane(scene, land, 2.5f);
        steel.Put(steel.Blank().Fill(Outline.Bar(-66, -190, 20, 190), steel.Fold).Fill(Outline.Bar(46, -190, 20, 190), steel.Face)
            .Fill(Outline.Bar(-80, -214, 160, 40), steel.Lit), PRESS, 0);
        scene.Put(WorksArt.Roller(book, 46, true)).At(PRESS, -92).To(20).At(PRESS, -84).To(40).At(PRESS, -92).Hold(TURN_FRAMES);
    }

    /// <summary>It says where everything goes, until somebody knocks.</summary>
    static void drawSign(Symbol scene)
    {
        // Unturned, the arrow points left, so a turn of 180 makes it point right.
        var arrow = Outline.Polygon(-62, 0, -10, -44, -10, -18, 62, -18, 62, 18, -10, 18, -10, 44);
        var sign = new Sketch().Card(Outline.Card(190, 124, 0, 26, 0, 0), Cream, CreamEdge, 10).Fill(arrow, land.Tone(4));
        foreach (var x in new[] { -60, 60 }) scene.Flat(x - 3, -460, 6, 160, land.Tone(3));
        var piece = scene.Put(sign).At(0, -240).Hold(HIT).To(HIT + 5, Ease.EaseOutQuad).Turn(26).To(HIT + 14).Turn(12).To(FLASH).Turn(18);
        // It swings past right and past left, to 212 and 40, and is done on frame 279. Five swings
        // are an odd number, so it ends near right and has only 32 to go back to 180.
        for (var i = 0; i < 5; i++) piece.To(FLASH + 22 + i * 28, Ease.EaseInOutCubic).Turn(i % 2 == 0 ? 212 : 40);
        piece.To(RIGHT - 20, Ease.EaseInQuad).Turn(180).To(RIGHT, Ease.EaseOutBack).Turn(180).Scale(1.08f).To(TURN_FRAMES - 2).Scale(1);
    }

    static Symbol drawFriend(Document book)
    {
        var scene = book.Symbol("SORTING_FRIEND", FRIEND_FRAMES);
        var ride = DOOR - 60;
        // The text lists cues, each a frame and a pose, built from the beats: parcel at 108,
        // scared at 235, asleep at 249, happy at 259. The places are keyed separately below, so a
        // changed beat must suit both. The letter stands at -HIGH; it lands 8 lower and comes up
        // again within ten frames.
        scene.Act(FriendArt.Letter(book), LEGS, GONE + 6,
                $"{LEGS} parcel {SLIPS} parcel 150 shakel~ 164 shaker~ 178 shakel~ 192 shaker~ 206 scared {LANDS - 14} scared {LANDS} asleep! "
                    + $"{LANDS + 10} happy! "
                    + Acting.Round(LANDS + 22, GONE - 6, 15, "waveup", "wavelow") + $"{GONE + 6} waveup")
            .Scale(LetterArt.SIZE * 0.92f).At(0, -HIGH - 360)
            // legs first, and then the rest is too wide
            .To(LEGS + 10, Ease.EaseOutQuad).At(0, -HIGH - 268).Hold(SLIPS).To(LANDS - 16).At(0, -HIGH - 226).To(LANDS, Ease.EaseInQuad).At(0, -HIGH + 8)
            .Scale(LetterArt.SIZE)
            .To(LANDS + 10).At(26, -HIGH).To(GONE - 24, Ease.Linear).At(ride * 0.8f, -HIGH).To(GONE + 6, Ease.EaseInQuad).At(DOOR + 10, -HIGH)
            .Scale(LetterArt.SIZE * 0.9f);
        // what it does not see
        foreach (var frame in new[] { LANDS, LANDS + 12 })
            LetterArt.Drops(book, scene, 0, -30, frame, frame + 6, 4, 60);
        // drawJump asks for the same id with the same puff, so change both or neither.
        var dust = book.Once("WORKS_DUST", puff => puff.Smoke(100, land.Top), Puffs.FRAMES);
        scene.Put(dust).At(0, -8).During(LANDS, LANDS + Puffs.FRAMES - 1).Scale(1.3f);
        // the door has it
        var door = scene.Put(WorksArt.Maw(book, 190, 250)).At(DOOR, 0).During(GONE - 40, FRIEND_FRAMES - 1);
        door.Hold(GONE + 4).To(GONE + 8, Ease.Linear).Scale(1.05f, 0.94f).To(GONE + 18).Scale(1);
        foreach (var (side, x) in new[] { (1, -30), (-1, 40) })
            scene.Put(book.Once("SORTING_CRUMB", crumb => crumb.Put(new Sketch(Outline.Card(22, 14, 6), Cream)))).During(GONE + 6, FRIEND_FRAMES - 2)
                .At(DOOR + x, -120).To(FRIEND_FRAMES - 2, Ease.EaseOutQuad).At(DOOR + x - 90 - side * 20, -180).Turn(200 * side).Alpha(0);
        scene.Put(book.Place(), "camFollowMc").At(20, -150).Scale(0.9f).To(LEGS - 10).At(0, -210).Scale(0.66f).Hold(LANDS - 14)
            .To(LANDS + 16).At(60, -110).Scale(0.42f).To(LANDS + 46).At(216, -116).Scale(0.5f).To(GONE - 10).At(200, -140).Scale(1.06f).Hold(FRIEND_FRAMES);
        return scene.Stop(FRIEND_FRAMES);
    }

    static Symbol drawJump(Document book)
    {
        var scene = book.Symbol("SORTING_JUMP", JUMP_FRAMES);
        // runs is the middle of the hatch, which reaches from 60 to 440. The four run at 130, 204,
        // 278 and 352, so it opens under them all.
        const float floor = -22, runs = 250;
        float startX = EntryArt.BOARDING.X - X, startY = EntryArt.BOARDING.Y - Y;
        // the belt opens under them
        scene.Flat(runs - 190, 2, 380, 1200, WorksArt.DARK).From(HATCH);
        // One flap, hinged at its own zero, serves both sides: the second is mirrored and turned
        // the other way, so both drop from the outer edges, at 60 and 440. They swing to 100 and
        // settle at 78.
        var flap = new Sketch(Outline.Bar(0, -7, 184, 14), land.Accent).Fill(Outline.Bar(0, 2, 184, 5), land.Edge);
        foreach (var side in new[] { 1, -1 })
            scene.Put(flap).From(HATCH).At(runs - side * 190, 6).Scale(side, 1).To(HATCH + 7, Ease.EaseInQuad).Turn(side * 100).To(HATCH + 15).Turn(side * 78);
        for (var i = 0; i < 4; i++)
        {
            int late = i * 7;
            float land1 = -330 + i * 52, rides = 150 + i * 52, run = runs - 120 + i * 74;
            // Each starts seven frames after the one before, but flips with only half that delay,
            // which closes the row up: the last reaches the pipe on 53 and leaves it on 56. The
            // flip ends on -720, two whole turns, so they land upright.
            var piece = scene.Put(book.Player(i + 1, 20)).At(startX, startY).Hold(5 + late)
                // up onto the pipe, and over
                .To(18 + late, Ease.EaseOutQuad).At((startX - 480) / 2, -210).To(32 + late, Ease.EaseInQuad).At(-470 + i * 14, -140)
                .Hold(FLIPS + late / 2).To(FLIPS + 14 + late / 2, Ease.EaseOutQuad).At(-400, -290).Turn(-300)
                .To(ON_BELT + late, Ease.EaseInQuad).At(land1, floor).Turn(-720).To(ON_BELT + 4 + late, Ease.EaseOutQuad).Scale(1.2f, 0.76f)
                .To(ON_BELT + 12 + late).Scale(1)
                .By(14, 0).To(PANIC - 60, Ease.Linear).At((land1 + rides) / 2, floor);
            // it was a nice ride
            piece.HopsTo(PANIC - 60 + i * 4, PANIC - 36 + i * 4, (land1 + rides) / 2 + 70, floor, 24, 50).To(PANIC, Ease.Linear).At(rides, floor)
                .To(PANIC + 8, Ease.EaseOutQuad).At(rides, floor - 46).Scale(0.9f, 1.14f).To(PANIC + 16, Ease.EaseInQuad).At(rides + 10, floor).Scale(1);
            var trips = i == 1;
            for (var step = 0; step < 11; step++)
            {
                int at = PANIC + 20 + step * 10 + i * 2;
                // The second runner gets no keys for steps 4 to 7, so a single movement stretches
                // from frame 264 to 310 and it slides where the others step.
                if (trips && step is > 3 and < 8) continue;
                piece.To(at + 4, Ease.EaseOutQuad).At(run - step % 2 * 10, floor - 16).Turn(-16).To(at + 8, Ease.EaseInQuad).At(run + 4, floor).Turn(-8);
            }
            // They drop ten frames apart, on 342, 352 and 362; the last has twelve more, which
            // makes 384.
            int falls = HATCH + 4 + i * 10 + (i == 3 ? 12 : 0);
            piece.Hold(falls).Turn(0);
            if (i == 3) piece.To(HATCH + 16).At(runs + 204, floor - 40).To(HATCH + 24).At(runs + 214, floor).Hold(HATCH + 38).To(HATCH + 46)
                .At(runs + 150, floor - 30);
            piece.To(falls + (i == 3 ? 24 : 22), Ease.EaseInQuad).At(i == 3 ? runs + 120 : run, 620).Turn(i % 2 == 0 ? 300 : -300);
        }
        // sweat
        var drop = book.Once("SORTING_SWEAT", sweat => sweat.Put(new Sketch(Cuts.Drop(18, 1, 5), WorksArt.FOAM)));
        for (var i = 0; i < 12; i++)
        {
            int from = PANIC + 26 + i * 9;
            // i % 4 goes round the runners, so each drop starts ten to the right of x, at 150,
            // 224, 298 or 372, beside one of them in turn.
            float x = runs - 110 + i % 4 * 74;
            scene.Put(drop).During(from, from + 16).At(x + 10, floor - 30).Turn(60).To(from + 16, Ease.EaseOutQuad).At(x + 54, floor - 62).Turn(100).Alpha(0);
        }
        var dust = book.Once("WORKS_DUST", puff => puff.Smoke(100, land.Top), Puffs.FRAMES);
        // Place and delay repeat land1 and late from the loop above, so that each puff rises where
        // and when somebody lands. Change them together.
        for (var i = 0; i < 4; i++) scene.Put(dust).At(-330 + i * 52, -4).During(ON_BELT + i * 7, ON_BELT + i * 7 + Puffs.FRAMES - 1).Scale(0.7f);
        scene.Put(book.Place(), "camFollowMc").At(startX, startY - 100).Scale(1).To(ON_BELT - 6).At(-260, -130).Scale(0.86f).To(PANIC - 20).At(150, -130)
            .Scale(0.9f)
            .To(PANIC + 14).At(420, -120).Scale(0.94f).To(PANIC + 50).At(runs + 40, -60).Scale(0.56f).Hold(HATCH - 8).To(HATCH + 24).At(runs, 60).Scale(0.8f)
            .Hold(JUMP_FRAMES);
        return scene.Stop(JUMP_FRAMES);
    }
}
