/*
 * Draws the last rock of the walk with its hanging bell, and the scene in which the four players
 * ring it. Draw registers the bell and two effect symbols first, then fills one long timeline:
 * sun, rock, named places, the ringing, and last what QuarrelArt adds to the same symbol. Later
 * parts lie over earlier ones, so this order is also the order of depth. Positions on the rock are
 * relative to X and Y, and the ringing ends at frames that QuarrelArt sets.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The last rock, with the greatest triangle of all: the dinner bell. Deep below it somebody has waited for it.</summary>
static class BellArt
{
    /// <summary>The middle of the rock's top.</summary>
    public const float X = 7480, Y = 320;
    public const int FRAMES = 2560;
    /// <summary>
    /// The hits fall at FIRST_RING + ring * BEAT: 40, 75, 110 and 145. A jump takes 12 frames up
    /// and 14 down, so BEAT must stay above 26.
    /// </summary>
    const int FIRST_RING = 40, BEAT = 35, RINGS = 4;
    public const float BELL_X = 330, HALL_Y = 800;
    const float WIDE = 1080, DEEP = 1500;

    static Land land => ParadiseArt.Land;

    public static Symbol Draw(Document book)
    {
        // The bell's origin is the top of its bar, with the triangle 180 below, so Turn swings it
        // like a pendulum. The last key is back at 0, where the loop begins.
        var rings = book.Symbol(FX_ACTIVATEBOSS_IDLE, 138);
        rings.Put(book.Once("PARADISE_BELL", bell =>
        {
            bell.Put(new Sketch(Outline.Bar(-4, 0, 8, 90), Cream));
            bell.Put(Triangles.Card(120, 16)).At(0, 180);
        })).To(35).Turn(4).To(104).Turn(-4).To(138).Turn(0);
        book.Symbol(FX_ACTIVATEBOSS_ACTIVE, 2).Put("PARADISE_BELL");

        var cavern = book.Symbol("PARADISE_CAVERN", FRAMES);
        QuarrelArt.DrawSun(cavern);
        drawRock(cavern);
        // WALK is in map coordinates; less X and Y it gives the node's place on the rock.
        var (nodeX, nodeY) = (ParadiseArt.WALK[21].X - X, ParadiseArt.WALK[21].Y - Y);
        cavern.Put(book.Place(), "anim_Triangle_ActivateBoss").At(BELL_X, -330);
        cavern.Put(ParadiseArt.Button(book), "activateBossBtn").At(nodeX, nodeY - 130);
        drawRinging(book, cavern, nodeX, nodeY);
        QuarrelArt.Draw(cavern);
        return cavern.Stop(FRAMES);
    }

    /// <summary>All four jump at it, beat after beat, and the letter claps its ears.</summary>
    static void drawRinging(Document book, Symbol cavern, float nodeX, float nodeY)
    {
        // The first player's hit is at 270, -130; each next one hits 14 further left and 26 lower.
        const float bellX = BELL_X - 60, bellY = -130;
        var bell = cavern.Put("PARADISE_BELL").At(BELL_X, -330).During(2, QuarrelArt.BREAKS - 1);
        var letter = LetterArt.Full(book);
        float letterX = nodeX - 170, letterY = nodeY - 50;
        cavern.Put(LetterArt.Moves(book, letter, "PARADISE_BELL_LETTER", 68, "1 emptyhappy 17 emptyear 34 emptyhappy 51 emptyear 69 emptyhappy"))
            .During(2, QuarrelArt.COMES - 1).At(letterX, letterY).Scale(LetterArt.SIZE);
        for (var i = 0; i < 4; i++)
        {
            var x = nodeX - i * 44;
            var piece = cavern.Put(book.Player(i + 1, 20))
                .During(2, QuarrelArt.COMES - 1).At(i == 0 ? x : letterX + (i - 1.5f) * 30, i == 0 ? nodeY : letterY - 70);
            // Up by 70 and half the way across, then down on the node's row. The fourth lands at
            // frame 36, and its first jump begins at 37, so there is no slack.
            if (i > 0) piece.Hold(4 + i * 4).To(14 + i * 4, Ease.EaseOutQuad).By((x - piece.Keys[^1].X) / 2, -70).To(24 + i * 4, Ease.EaseInQuad).At(x, nodeY);
            for (var ring = 0; ring < RINGS; ring++)
            {
                // the first hits on the beat, the others right behind
                var hit = FIRST_RING + ring * BEAT + i * 3;
                // Turns add up over the rings, 180 at the hit and 360 at the landing, so each jump
                // starts from the last angle and never spins back.
                piece.Hold(hit - 12).To(hit, Ease.EaseOutQuad).At(bellX - i * 14, bellY + i * 26).Turn(ring * 360 + 180)
                    .To(hit + 14, Ease.EaseInQuad).At(x, nodeY).Turn(ring * 360 + 360);
            }
        }
        for (var ring = 0; ring < RINGS; ring++)
        {
            var hit = FIRST_RING + ring * BEAT;
            bell.Hold(hit).To(hit + 9, Ease.EaseOutQuad).Turn(-18 - ring * 3).To(hit + 26).Turn(12 + ring * 2);
            cavern.Put(Triangles.Sound(book)).During(hit, hit + 39).At(BELL_X, -150).Scale(2.6f + ring * 0.3f);
        }
        // Dies away from frame 190 in steps of 22: -12, 8.3, -8, 5, -4, 1.7 degrees.
        for (var swing = 0; swing < 6; swing++) bell.To(FIRST_RING + RINGS * BEAT + 10 + swing * 22).Turn((swing % 2 == 0 ? -12 : 10) * (1 - swing / 6f));
    }

    static void drawRock(Symbol cavern)
    {
        var rock = new Plane(cavern, land, 3.6f);
        var body = new VectorPath().MoveTo(-WIDE / 2, 10).Through(-WIDE * 0.47f, 300, -WIDE * 0.56f, 800, -WIDE * 0.5f, DEEP)
            .LineTo(WIDE * 0.56f, DEEP).Through(WIDE * 0.6f, 800, WIDE * 0.5f, 300, WIDE / 2, 10).Close();
        rock.Put(new Sketch { Detail = 0.5f }.Fill(body, rock.Face), 0, 0);
        // as far up as it is wet
        var wet = new VectorPath().MoveTo(-WIDE * 0.478f, 128).Through(-320, 138, -160, 124, 0, 136, 170, 124, 330, 138, WIDE * 0.484f, 128)
            .LineTo(WIDE * 0.56f, DEEP).LineTo(-WIDE * 0.5f, DEEP).Through(-WIDE * 0.56f, 800, -WIDE * 0.478f, 128).Close();
        rock.Put(new Sketch { Detail = 0.5f }.Add(new VectorShape(wet) { Fill = land.Tone(4.2f), Within = body }), 0, 0);
        // a hall under the sea, cut open
        var hall = Outline.Card(760, 420, 190, 150, 40, 60);
        rock.Put(new Sketch { Detail = 0.6f }.Fill(hall, Land.Cavern.Ground).Fill(Outline.Ellipse(250, 44).At(0, 150), Land.Cavern.Layer2), 0, HALL_Y);
        cavern.Put(cavern.Document.Place(), "FX_PARADISE_BG_TOPCAVERN").At(0, HALL_Y - 200);
        cavern.Put(cavern.Document.Place(), "FX_PARADISE_MOUNTAIN_PATCHCAVERN_01").At(-380, 70);
        rock.Isle(0, 0, WIDE, 26, false, 0.12f);
        foreach (var i in new[] { 18, 19, 20, 21 })
        {
            var (x, y) = (ParadiseArt.WALK[i].X - X, ParadiseArt.WALK[i].Y - Y);
            rock.Drum(x, y + 8, 92, Trails.Look.Open(land));
            if (i == 18) continue;
            var (lastX, lastY) = (ParadiseArt.WALK[i - 1].X - X, ParadiseArt.WALK[i - 1].Y - Y);
            rock.Trail(0, lastX + 54, lastY + 10, (lastX + x) / 2, (lastY + y) / 2 + 16, x - 54, y + 10);
        }
        // what the bell hangs from
        var post = new Plane(cavern, land, 2.4f);
        // The arm runs from 290 to 482, flush with the post's outer edge, and ends 6 above the
        // bell's origin.
        post.Put(post.Blank().Fill(Outline.Bar(BELL_X + 130, -356, 22, 330), post.Fold).Fill(Outline.Bar(BELL_X - 40, -356, 192, 20).Soft(8), post.Face), 0, 0);
        post.Palm(-420, -30, 190);
    }
}
