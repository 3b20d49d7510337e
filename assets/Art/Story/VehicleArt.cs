/*
 * Builds the boat as a posable Figure and draws what belongs to it into the document handed in.
 * Boat makes poses and parts from the three outline strings, which Hat, Napkin and Shadow draw on
 * too, so an edit there reshapes them together. Draw chooses by book.Row: QVX_MAPFRIENDS gets the
 * ride, the card, the prompts and the games, QVX_MAPVOLCAN_ENTRY gets the panic. Both, like any
 * other document, end with Waits and PinwheelArt.Draw.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Friends that one travels with: a party hat that fell upside down and sails, and a pinwheel that flies when there is wind.</summary>
static class VehicleArt
{
    const uint SKY = 0xFF7FCBEF, SKY_DARK = 0xFF58AEDD, SKY_EDGE = 0xFF2D6E9C, SAIL = 0xFFF4B988, MAST = 0xFFA9633A, TONGUE = 0xFFE58A6B;
    /// <summary>
    /// HULL is the outline as the boat lies in the water; Hat turns it by 180 degrees to get the
    /// hat upright again. Its first point, -180 -24, stands again at the end so that the closing
    /// edge has a ~ value of its own.
    /// </summary>
    const string NAPKIN = "0 -176, 104 -116 ~0.05, 0 -96 ~-0.04", NAPKIN2 = "0 -86, 128 -14 ~0.06, 0 -6 ~-0.04",
        HULL = "-180 -24, 176 -40, 96 100 ~0.03, -90 100 ~0.06, -180 -24 ~0.03";

    // what it is made of: a party hat, and two napkins

    public static Sketch Hat() => new Sketch().Card(Cuts.Out(HULL).At(0, 0, 180), SKY, SKY_EDGE, 12)
        .Fill(Outline.Polygon(-50, -94, -6, -94, 40, 34, -16, 30), SKY_DARK).Fill(Outline.Circle(20).At(4, -106), Cream);
    public static Sketch Napkin(bool isLarge) => new Sketch().Card(Cuts.Out(isLarge ? NAPKIN : NAPKIN2), isLarge ? Cream : SAIL, isLarge ? CreamEdge : MAST, 8);

    /// <summary>The boat from afar.</summary>
    public static Sketch Shadow(uint colour, float detail = 2) => new Sketch { Detail = detail }.Fill(Cuts.Out(HULL), colour)
        .Fill(Outline.Bar(-29, -210, 10, 200), colour)
        .Fill(Cuts.Out(NAPKIN).At(-18, -24), colour).Fill(Cuts.Out(NAPKIN2).At(-34, -22), colour);

    public static Figure Boat(Document book)
    {
        // The first column is the vocabulary of the Play strings, so renaming a pose means editing
        // those too. Some poses belong in a row: aim, rocket and tips turn the boat to -78, -90
        // and -128 while y goes from -30 to -330 and -350. nol and nor mirror each other in turn,
        // lookx and sails, so alternating them shakes the head.
        var boat = new Figure(book, "BOAT", new Poses("""
            happy   smile 1 open 0.6 turn -4 sails 3 looky -0.2
            breath  smile 1 open 0.4 turn 5 sails -4 y 6
            proud   smile 0.8 open 0 lid 0.36 tilt 18 turn -12 sails -8
            scared  smile -0.6 open 0.4 mouth -0.3 looky -0.8 turn 3 sails 30 squash -0.05
            lookup  smile 0.4 open 0.2 looky -1 turn -14 sails -6
            catch   smile 1 open 1 squash 0.16 sails 16 looky -0.6
            rev     smile 0.8 open 0 lid 0.3 tilt 16 x -40 turn -6 sails 12 squash 0.05
            drive   smile 1 open 0.8 x 160 turn -9 sails -16 lookx 0.8
            brake   smile 1 open 0.2 x 176 turn 13 sails 22 lookx 0.8
            back    smile 0.8 open 0.3 x -60 turn 7 sails 16 lookx -0.8
            aim     smile 0.6 open 0 turn -78 y -30 looky -0.6 sails 6 squash 0.06
            rocket  smile 1 open 1 turn -90 y -330 sails -12 squash -0.1
            tips    smile -0.4 open 0.6 turn -128 y -350 looky 0.8 sails 26
            flop    smile 0.4 open 0 lid 0.8 turn 4 squash 0.2 sails -24
            block   smile 0 open 0 lid 1 sails 0 squash 0.04
            dozes   smile 0 open 0 lid 1 sails 4 squash 0.07
            peeks   smile 0 open 0 lid 1 lidr -0.6 lookx 0.9 squash 0.04
            leans   smile 0 open 0 lid 1 turn 26 x 20 squash 0.04
            nol     smile -0.5 open 0 lid 0.2 tilt -16 turn 7 lookx -0.9 sails 12
            nor     smile -0.5 open 0 lid 0.2 tilt -16 turn -7 lookx 0.9 sails -12
            sorry   smile -0.2 open 0.2 lid 0.4 tilt -24 turn 12 looky 0.8 sails 20 squash 0.05
            coil    smile 0.3 open 0 lid 0.6 turn 16 squash 0.3 sails 24
            fling   smile 1 open 1 turn -30 y -60 squash -0.16 sails -30
            """)) { Edge = SKY_EDGE, Thickness = 12, Usual = (160, 140) };
        boat.Add("mast", Outline.Bar(-5, -190, 10, 200), MAST, -24, -20);
        // Both cloths take their swing from the sails values of the poses. Late is 4 here and 8
        // for the jib, so the two do not move as one board.
        boat.Add("sail", NAPKIN, Cream, -18, -24).With("sails").Late(4);
        boat.Add("jib", NAPKIN2, SAIL, -18, -22).With("sails").Late(8);
        // The hull comes after InFront so that it covers the foot of the mast. Eyes and mouth are
        // fixed to it by name, so it is added before them.
        boat.InFront().Add("hull", HULL, SKY).Shade("-30 -60, 200 -60, 200 120, -90 120", SKY_DARK);
        return boat.Eye("hull", 26, 14, 19, -1, SKY, true).Eye("hull", 86, 10, 19, 1, SKY, true).Mouth("hull", 56, 44, 44, TONGUE);
    }

    public static void Draw(Document book)
    {
        var boat = Boat(book);
        if (book.Row == ModelFlaEnum.QVX_MAPFRIENDS)
        {
            drawRide(book, boat);
            drawCard(book);
            drawPrompt(book, FX_BOAT_LAND_TUTO_ANIM, -1, 0);
            // below whoever hovers there
            drawPrompt(book, FX_HELICO_LAND_TUTO_ANIM, 1, 70);
            boat.Play(FX_BOAT_LOOKUP, 90, "1 happy 24 lookup~ 50 lookup 66 scared~ 90 scared");
            boat.Play(FX_BOAT_CATCH_PLAYER, 50, "1 lookup 16 catch! 50 happy");
            boat.Play(FX_BOAT_PLAY_CAR, 200, "1 happy 24 rev 40 rev 66 drive 80 brake~ 110 brake 136 rev 160 back 200 happy");
            // Naming a pose twice holds it: aim stands at 30 and at 60, and only then does the
            // boat go over to rocket at 84. With happy at both ends it finishes as it began.
            boat.Play(FX_BOAT_PLAY_ROCKET, 190, "1 happy 30 aim 60 aim 84 rocket 100 tips 122 flop 150 flop 190 happy");
            boat.Play(FX_BOAT_PLAY_BLOCK, 220, "1 happy 20 block 70 block 84 peeks 110 peeks 120 block 140 leans 160 block~ 190 block 220 happy");
        }
        if (book.Row == ModelFlaEnum.QVX_MAPVOLCAN_ENTRY)
            boat.Play(FX_BOAT_PANIC, 150, "1 lookup 12 scared! 30 nol 40 nor 50 nol 60 nor 70 scared~ 96 scared 108 catch! 128 happy 151 happy");
        boat.Waits("FX_BOAT_");
        PinwheelArt.Draw(book);
    }

    /// <summary>Code shows who sits behind the sail.</summary>
    static void drawRide(Document book, Figure boat)
    {
        const int frames = 60;
        var riders = book.Symbol("BOAT_RIDERS", frames);
        // Each target is the rider's own place, so they hop on the spot, one after another: frames
        // 1 to 13, 13 to 25, 25 to 37, 37 to 49.
        foreach (var (i, (x, y)) in new[] { (-66f, -46f), (-43, -50), (-20, -55), (62, -72) }.Index())
            riders.Put(book.Player(i + 1, 15)).At(x, y).HopsTo(1 + i * 12, 13 + i * 12, x, y, 12, 12);
        var idle = book.Symbol(FX_BOAT_IDLE_ANIM, frames);
        idle.Put(riders, "ridersMc");
        // Key 61 lies one past the last frame and repeats key 1, so the loop closes without a
        // jump. The boat goes in after the riders so that it covers their lower halves.
        idle.Put(boat.Play(book.Symbol("BOAT_WAITS", frames), "1 happy 31 breath 61 happy"));
        foreach (var sail in new[] { "voile1", "voile2" }) idle.Put(book.Place(), sail);
    }

    /// <summary>To and fro, and a leap.</summary>
    static void drawCard(Document book)
    {
        var card = book.Symbol(FX_BOAT_CARD);
        var arrow = Outline.Polygon(10, -15, 10, 15, -12, 0).Soft(4);
        foreach (var (i, name) in new[] { "steerMc", "leapMc" }.Index())
            card.Put(book.Once("BOAT_CARD_" + name, plate =>
            {
                plate.Put(new Sketch().Card(Outline.Card(104, 84, 0, 24, 0, 0), Land.Isle.Tone(3), Land.Isle.Tone(5), 8));
                if (name == "leapMc") plate.Put(book.Glyph(Press.Dash), "buttonMc").Hops(1, 14).Hold(60);
                else foreach (var side in new[] { -1, 1 }) plate.Put(new Sketch(arrow.At(0, 0, 0, -side, 1), Cream)).At(side * 22, 0);
            }, 60), name).At(i * 116 - 58, 0);
    }

    /// <summary>From afar only where; once one is there, the button that does it.</summary>
    static void drawPrompt(Document book, ModelFlashAnimation row, int towards, float y)
    {
        var prompt = book.Symbol(row, 16);
        var arrow = Outline.Polygon(-26, -10, 0, 10, 26, -10, 26, 2, 0, 22, -26, 2).At(0, 0, 0, 1, towards);
        for (var i = 0; i < 3; i++)
        {
            var nods = book.Symbol($"{row.id}_ARROW{i}", 48);
            // The arrows light up from 4, 12 and 20, one after another. The last is dim again at
            // 42, within the 48 frames of the loop.
            var lights = 4 + i * 8;
            nods.Put(new Sketch(arrow, Cream)).Alpha(0.35f).Hold(lights)
                .To(lights + 6, Ease.EaseOutQuad).Alpha(1).Scale(1.16f)
                .To(lights + 22).Alpha(0.35f).Scale(1);
            // The arrows move on and draw together to make room for the button. With y 70 and
            // towards 1 they go from 50, 76, 102 to 104, 118, 132, and the button grows at 70 - 14
            // = 56.
            prompt.Put(nods).At(0, y + towards * (i * 26 - 20)).To(8, Ease.EaseInQuad).At(0, y + towards * (i * 14 + 34)).Scale(0.7f);
        }
        var glyph = book.Glyph(Press.Accept);
        prompt.Put(glyph, "okBtn").Scale(0);
        var dances = book.Symbol(row.id + "_BUTTON", 40);
        dances.Put(glyph, "DancingOkBtn").To(10, Ease.EaseOutQuad).At(0, -7).Scale(1.05f).To(20, Ease.EaseInQuad).At(0, 0).Scale(1.04f, 0.94f).To(41).Scale(1);
        prompt.Put(dances, "dancingBtn").At(0, y - towards * 14).Scale(0).Hold(4).To(12, Ease.EaseOutQuad).Scale(1.5f).To(16).Scale(1.35f);
    }
}
