/*
 * Draws a long scene on one timeline that turns at DROP: before it a dark sheet leaves only the
 * desk lit, after it the lights are up and the crowd is seen. Draw puts the layers from back to
 * front, so the order of its calls decides what covers what: hall, back lights, tools, booth,
 * crowd, darkness, then the strip for the credits and the prompt to leave. Lights, dancers and
 * tools are symbols with their own short timelines, measured in BEAT. drawRow makes the lines and
 * pictures of the credits as separate symbols.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// The last party. Only the desk is lit at first; with the drop one sees who has come: everybody, and the tools, too, have a use now.
/// </summary>
static class CreditsPartyArt
{
    /// <summary>
    /// Frames of the whole scene, in the order in which they must stay: other moments are counted
    /// back from them, such as the crowd, which is in place 60 frames before DROP.
    /// </summary>
    const int DROP = 725, CREDITS = 1150, HOLD = 1300, FRAMES = 1425;
    /// <summary>
    /// A beat lasts 28 frames. The tools and dancers loop over one or two of them, so a new value
    /// also needs their inner frames, such as 12 or 22, to fit.
    /// </summary>
    const int BEAT = 28, STEPS_OF_LIGHT = 3, ROWS = 3;

    public static void Draw(Document book)
    {
        var party = book.Symbol(UI_CREDITSPARTY, FRAMES);
        party.Put(drawHall());
        party.Put(book.Once("PARTY_AIR", _ => { }), "airMc");
        foreach (var (name, x, colour) in new[] { ("lightsBack1Mc", -430f, Player[1]), ("lightsBack2Mc", 430f, Player[4]) })
            party.Put(drawLight(book, name, colour, x < 0 ? 26 : -26), name).At(x, -400).Alpha(0).Hold(DROP).To(DROP + 6).Alpha(1);
        // Before the booth and the crowd, so the tools stand behind both.
        drawTools(book, party);
        var booth = book.Symbol("PARTY_BOOTH");
        booth.Put(book.Place(), "dummyMc");
        party.Put(new Sketch(Outline.Ellipse(330, 46), Alpha(Ink, 0.7f))).At(0, 232);
        // somebody is warming up until the game brings on who plays
        party.Put(FX_CREDITS_PARTY_DJ_2.id!).At(0, 6).Scale(0.85f).Until(DROP - 1);
        // Same place and scale as the figure that is warming up, so the change at DROP shows no
        // jump.
        party.Put(booth, "containerMc").At(0, 6).Scale(0.85f);
        party.Put(drawLight(book, "lightsMc", Cream, 0), "lightsMc").At(0, -420).Alpha(0.35f).Hold(DROP).To(DROP + 6).Alpha(0.8f);
        // The crowd comes up from 420 below between frames 60 and 665. It does so under the
        // darkness, which is put later and fades only from 724 to 729.
        party.Put(drawCrowd(book), "crowdMc").At(0, 420).Hold(60).To(DROP - 60, Ease.EaseOutQuad).At(0, 0);
        // the dark of the beginning lies on everything but the desk
        party.Put(new Sketch(Outline.Box(2400, 1400), Alpha(Ink, 0.62f)).Cut(Outline.Ellipse(330, 270))).Until(DROP + 4).Hold(DROP - 1).To(DROP + 4).Alpha(0);

        // Rises into place from frame 1110 to 1150. The empty place that follows lies at the same
        // height, 296, so what is put there runs along the strip.
        party.Put(new Sketch(Outline.Box(1600, 92), Alpha(Ink, 0.86f))).At(0, 400).From(CREDITS - 40).To(CREDITS, Ease.EaseOutQuad).At(0, 296);
        party.Put(book.Place(), "emptyMc").At(700, 296);
        // Grows slowly to 0.62 until 30 frames before DROP, then quickly to full size, which it
        // reaches on DROP itself.
        party.Put(book.Place(), "camFollowMc").At(0, 30).Scale(0.5f).To(DROP - 30, Ease.EaseInQuad).Scale(0.62f).To(DROP, Ease.EaseOutQuad).At(0, 0).Scale(1);

        // it comes when it counts
        var leave = book.Once("PARTY_LEAVE", prompt => prompt.Prompt(0, 0, "backMc", Press.Back, "AUTO_BACK_0", 200));
        party.Put(leave, "leaveMc").At(440, -450).Hold(HOLD - 14).To(HOLD, Ease.EaseOutQuad).At(440, -310);

        drawRow(book);
    }

    /// <summary>The moon is a record, and the hills have come closer to hear it.</summary>
    static Sketch drawHall()
    {
        var hall = new Sketch(Outline.Box(2400, 1400), Ground).Fill(Outline.Circle(300).At(0, -150), Layer1);
        // The grooves have the colour of the ground and the middle of the moon, so they must move
        // with it.
        foreach (var groove in new[] { 262f, 222, 182 }) hall.Line(Outline.Circle(groove).At(0, -150), Ground, 4);
        return hall.Fill(new VectorPath().MoveTo(-1200, 150).CubicTo(-700, -60, -360, 230, 0, 200).CubicTo(360, 230, 700, -60, 1200, 150)
            .LineTo(1200, 700).LineTo(-1200, 700), Layer2);
    }

    /// <summary>Each beat turns it a third further.</summary>
    static Symbol drawLight(Document book, string name, uint colour, float leans)
    {
        // Stopped on frame 1, so the light turns only when it is played on. The steps start on
        // frames 1, 29 and 57.
        var light = book.Symbol("PARTY_" + name, BEAT * STEPS_OF_LIGHT).Stop(1);
        var cone = new Sketch(Outline.Polygon(-14, 0, 14, 0, 150, 900, -150, 900), Alpha(colour, 0.2f));
        for (var i = -1; i <= 1; i += 2)
        {
            var beam = light.Put(cone);
            for (var step = 0; step < STEPS_OF_LIGHT; step++)
                beam.To(1 + step * BEAT, Ease.Linear).Turn(leans + i * (12 + step * 15));
            // Brings the beam back to the angle of the first step, so the cycle closes. The two
            // beams open from 12 to 27 and 42 degrees on either side of the lean.
            beam.To(BEAT * STEPS_OF_LIGHT, Ease.Linear).Turn(leans + i * 12);
        }
        light.Put(new Sketch(Outline.Circle(22), CreamEdge).Fill(Outline.Circle(16), colour));
        return light;
    }

    /// <summary>Three rows. Who dances hops to one side on one beat, and to the other on the next.</summary>
    static Symbol drawCrowd(Document book)
    {
        var crowd = book.Symbol("PARTY_CROWD");
        for (var row = 0; row < ROWS; row++)
        {
            var layer = book.Symbol("PARTY_ROW_" + row);
            // Nearer rows are wider apart, 104, 120 and 136, to go with dancers that grow from 0.8
            // to 1.24.
            var apart = 104 + row * 16;
            for (var place = -7; place <= 7; place++)
            {
                // The 40 keeps the sum above zero, for a negative remainder would give a number
                // below 1: the smallest is -35 + 40 = 5, which gives piece 6. The next place gives
                // 5, so neighbours differ.
                var who = 1 + (place * 5 + row * 2 + 40) % 6;
                // The first is called dancerMc without a number, the others dancer1Mc to
                // dancer14Mc. The middle row is shifted by half a space, so its dancers look
                // through the gaps, and those whose place is not a multiple of 3 stand 9 lower.
                layer.Put(drawDancer(book, who, row), place == -7 ? "dancerMc" : $"dancer{place + 7}Mc")
                    .At(place * apart + row % 2 * apart / 2, place * place % 3 * 9).Scale(0.8f + row * 0.22f);
            }
            crowd.Put(layer, "layer" + row).At(0, 212 + row * 62);
        }
        return crowd;
    }

    static Symbol drawDancer(Document book, int who, int row) => book.Once($"PARTY_DANCER_{who}_{row}", dancer =>
    {
        // Rows further back are tinted more towards the colour of the hills' moon: 0.56, 0.28 and
        // 0 from back to front.
        var shade = row == ROWS - 1 ? 0 : 0.28f * (ROWS - 1 - row);
        var look = new Sketch().Card(Outline.Player(who, 30), Player[who], PlayerEdge[who], 8);
        var piece = dancer.Put(look).Colour(Layer1, shade);
        // One hop for each beat, to the left from frame 1 and to the right from 29. It is highest
        // after 8 frames, lands after 17 and has its shape back after 22, so the second hop starts
        // from rest.
        foreach (var (start, side) in new[] { (1, -1), (BEAT + 1, 1) })
            piece.To(start).At(0, 0).Turn(0).Scale(1.12f, 0.88f).To(start + 8, Ease.EaseOutQuad).At(side * 7, -34).Turn(side * 14).Scale(0.95f, 1.06f)
                .To(start + 17, Ease.EaseInQuad).At(0, 0).Turn(0).Scale(1.15f, 0.84f).To(start + 22).Scale(1);
    }, 2 * BEAT);

    /// <summary>The shears cut the garland, the knife the cake, the ladle pours, the stamp stamps hands, and the press is the drum.</summary>
    static void drawTools(Document book, Symbol party)
    {
        var steel = new Sketch().Card(Outline.Polygon(-9, 0, 9, 0, 3, 150, -3, 150), Cream, CreamEdge, 6)
            .Line(Outline.Circle(24).At(0, -26), PlayerEdge[5], 12);
        var shears = book.Symbol("PARTY_SHEARS", BEAT);
        // Two equal blades mirror each other: they close from 26 to 4 degrees by frame 12 and are
        // open again at the end of the beat.
        shears.Put(steel).Turn(-26).To(12, Ease.EaseInQuad).Turn(-4).To(BEAT).Turn(-26);
        shears.Put(steel).Turn(26).To(12, Ease.EaseInQuad).Turn(4).To(BEAT).Turn(26);
        party.Put(drawGarland()).At(0, -262);
        party.Put(shears).At(-372, -250).Turn(-74).Scale(0.8f);

        var cake = new Sketch();
        // Tiers are 190, 138 and 86 wide, and each stands 44 above the one below.
        for (var tier = 0; tier < 3; tier++)
            cake.Card(Outline.Box(190 - tier * 52, 44).Soft(6).At(0, -tier * 44), tier % 2 == 0 ? Cream : Stock.Mint.Face, CreamEdge, 7);
        party.Put(cake.Fill(Outline.Player(1, 13).At(0, -126), Gold)).At(-468, 128);
        var knife = book.Symbol("PARTY_KNIFE", 2 * BEAT);
        knife.Put(new Sketch().Card(Outline.Polygon(-11, -170, 11, -170, 11, -20, 0, 0, -11, -20), Mist, CreamEdge, 4)
            .Fill(Outline.Box(26, 62).Soft(8).At(0, -196), PlayerEdge[5])).At(0, -60).To(BEAT, Ease.EaseInQuad).At(0, 6).To(2 * BEAT).At(0, -60);
        party.Put(knife).At(-430, 70).Turn(12);

        var bowl = new Sketch().Card(Outline.Card(210, 84, 0, 0, 80, 80), Stock.Mint.Face, Ink, 8).Fill(Outline.Ellipse(105, 17).At(0, -42), Gold);
        var ladle = book.Symbol("PARTY_LADLE", 2 * BEAT);
        ladle.Put(new Sketch().Line(new VectorPath().MoveTo(0, 0).LineTo(0, -150), Cream, 11, false)
            .Card(Outline.Card(66, 40, 0, 0, 32, 32), Cream, CreamEdge, 6))
            .At(0, 0).Turn(0).To(BEAT).At(14, -66).Turn(42).To(2 * BEAT).At(0, 0).Turn(0);
        party.Put(ladle).At(454, 70);
        // The bowl comes after the ladle, so its front hides the ladle when that dips in.
        party.Put(bowl).At(454, 130);

        var stamp = book.Symbol("PARTY_STAMP", BEAT);
        stamp.Put(new Sketch().Card(Outline.Box(96, 34).Soft(6), PlayerEdge[5], Ink, 8).Fill(Outline.Box(22, 60).At(0, -44), CreamEdge)
            .Fill(Outline.Circle(24).At(0, -82), Cream)).At(0, -46).To(10, Ease.EaseInQuad).At(0, 0).To(BEAT).At(0, -46);
        party.Put(new Sketch(Outline.Ring(30, 22), PlayerEdge[5]).Fill(Outline.Player(2, 12), PlayerEdge[5])).At(585, 84);
        // Put after its mark, so the stamp covers the mark when it comes down.
        party.Put(stamp).At(585, 60).Scale(0.9f);

        var press = book.Symbol("PARTY_PRESS", BEAT);
        press.Put(new Sketch().Card(Outline.Box(150, 46).Soft(8), CreamEdge, Ink, 9).Fill(Outline.Box(20, 260).At(0, -150), Layer2)).At(0, -64)
            .To(8, Ease.EaseInQuad).At(0, 0).To(BEAT).At(0, -64);
        // Both drums use the same press and so are struck together. Each drum is put after its
        // press and lies over it.
        foreach (var x in new[] { -248, 248 })
        {
            party.Put(press).At(x, 36);
            party.Put(new Sketch().Card(Outline.Box(176, 84), Player[x < 0 ? 4 : 3], PlayerEdge[x < 0 ? 4 : 3], 8)
                .Fill(Outline.Ellipse(88, 16).At(0, -42), Cream)).At(x, 124);
        }
    }

    static Sketch drawGarland()
    {
        const int flags = 21;
        const float reach = 620, sag = 96;
        // A quadratic curve goes only halfway towards its control point, so that lies at twice the
        // sag: the middle of the string is at -40 + 96 = 56.
        var garland = new Sketch().Line(new VectorPath().MoveTo(-reach, -40).QuadTo(0, sag * 2 - 40, reach, -40), Cream, 4, false);
        for (var i = 0; i < flags; i++)
        {
            // Runs from about -0.95 to 0.95, with 0 for the middle flag. The next line is the same
            // curve written out, so each flag hangs on the string; change one and the other must
            // follow.
            var t = (i + 0.5f) / flags * 2 - 1;
            var y = -40 + sag * (1 - t * t);
            garland.Fill(Outline.Polygon(t * reach - 19, y, t * reach + 19, y, t * reach, y + 44), Player[i % 6 + 1]);
        }
        return garland;
    }

    static void drawRow(Document book)
    {
        foreach (var (row, size, colour) in new[] { (FX_CREDITS_PARTY_HEADER, 40f, Stock.Mint.Face), (FX_CREDITS_PARTY_TEXT, 34f, Cream),
            (FX_CREDITS_PARTY_SUBTEXT, 25f, Mist) })
            book.Symbol(row).Words("text_tf", 0, 0, size, 2400, colour);
        var image = book.Symbol(FX_CREDITS_PARTY_IMAGE, 8).Stop(1);
        // as wide as the game expects them
        foreach (var (frame, width, piece) in new[] { (1, 284, 5), (2, 36, 2), (6, 99, 6), (7, 210, 3), (8, 43, 4) })
        {
            // At most 32, and less where the picture is narrow: a width of 36 gives 18, while 284
            // gives 32 in the middle of the room it has, at 142.
            var size = Math.Min(width / 2f, 32);
            image.Put(new Sketch(Outline.Circle(size), Layer2).Fill(Outline.Player(piece, size * 0.5f), Player[piece])).During(frame, frame).At(width / 2f, 0);
        }
        image.Put(CreditsArt.Heart(32)).During(3, 3).At(16, 4);
        image.Put(CreditsArt.Heart(16)).During(4, 4).At(8, 2);
        // A dot between words, placed by its radius so that it starts at 0 like the other
        // pictures.
        image.Put(new Sketch(Outline.Circle(3.5f), Mist)).During(5, 5).At(3.5f, 0);
    }
}
