/*
 * Checks effects that build a row, curve, rod or strand out of single pieces: where the pieces
 * stand, how many come and when the effect ends. Each test builds a spawn entry with line, lets
 * create turn it into an effect, steps time with show or showAll and then reads the places of the
 * pieces. Time has to run forward from the effect's start, because later asserts rest on the
 * frames shown before them.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Effects;

/// <summary>Where the pieces of lines stand, and how long they live.</summary>
public class LineTests : DrawnStage
{
    /// <summary>
    /// Rounding to a tenth hides float error from sines and cosines, and adding 0f turns a negative
    /// zero into a plain one.
    /// </summary>
    static (float, float) place(Held piece) => (MathF.Round(piece.target!.px, 1) + 0f, MathF.Round(piece.target.py, 1) + 0f);

    /// <summary>Places count from the middle of the view.</summary>
    static MetaSpawn line(ModelSpawn type, int x, int y, params (ModelParam, string)[] values)
    {
        var line = at(entry(type, 2000, values), x + 640, y + 360);
        line.metaParams.setModelToParam(ModelParamEnum.CUSTOM_CHOICE, ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1);
        return line;
    }

    [Theory]
    [InlineData(95, -55, 80, -80, 80, -40)]
    [InlineData(100, 60, 80, 40, 80, 80)]
    public void Squares_stand_on_a_grid(int x, int y, float floorX, float floorY, float roundX, float roundY)
    {
        (ModelParam, string) size = (ModelParamEnum.SIZE, "40");
        // On a grid of 40, x = 95 is 2.375 cells and gives 80 either way, while y = -55 is -1.375
        // cells: down to -2 gives -80, to the nearest gives -40. Halves go to the even cell, so
        // 100 (2.5 cells) rounds to 80, and 60 (1.5 cells) to 80 as well.
        var floored = create<FxSquareLine>(line(ModelSpawnEnum.FX_SQUARE_LINE, x, y, size));
        var rounded = create<FxSquareLine>(line(ModelSpawnEnum.FX_SQUARE_LINE_ROUNDED, x, y, size));
        Assert.Equal((floorX, floorY, roundX, roundY), (floored.px, floored.py, rounded.px, rounded.py));
    }

    [Fact]
    public void A_square_a_beat_until_the_line_leaves_the_view()
    {
        var squares = create<FxSquareLine>(line(ModelSpawnEnum.FX_SQUARE_LINE, 80, 120,
            (ModelParamEnum.SIZE, "40"), (ModelParamEnum.ROTATION_OFFSET, "0"), (ModelParamEnum.BPM, "120")));
        // Squares of size 40 stand 44 apart, so the fifteenth is at 80 + 14 * 44 = 696, past the
        // right edge of the view at 640.
        Assert.Equal(15, squares.squaresToCreate);
        showAll(1000, 2540);
        Assert.Equal([(80, 120), (124, 120), (168, 120)], squares.allSquares.Select(place));
        showAll(2550, 9000);
        Assert.Equal((true, 15), (squares.destroyed, squares.numSquare));
    }

    [Fact]
    public void A_curve_ends_with_its_last_piece()
    {
        var entry = line(ModelSpawnEnum.FX_SQUARE_LINE2, 0, 0,
            (ModelParamEnum.SIZE, "50"), (ModelParamEnum.DIRECTION, "0"), (ModelParamEnum.WIGGLE_SPEED, "90"), (ModelParamEnum.LIMIT, "2.5"));
        entry.getTimeline().setOutro(500);
        entry.metaParams.setNumberToParamStr("Delay", 100);
        var curve = create<FxSquareLine2>(entry);
        showAll(1000, 2200);
        // The limit of 2.5 lets three pieces come, 60 apart for a size of 50. The direction grows
        // by 90 with each piece, so the steps go down and then left, and after the third piece it
        // stands at 270.
        Assert.Equal([(0, 0), (0, 60), (-60, 60)], curve.allSquares.Select(place));
        Assert.Equal(270, curve.rot);
        showAll(2200, 5000);
        Assert.True(curve.destroyed);

        // With a limit of 0 no piece is due, and the curve must end on its first frame instead of
        // waiting for a last piece.
        var none = create<FxSquareLine2>(line(ModelSpawnEnum.FX_SQUARE_LINE2, 0, 0, (ModelParamEnum.LIMIT, "0")));
        show(1000);
        Assert.True(none.destroyed);
    }

    [Fact]
    public void A_rod_turns_around_its_first_piece_and_sways()
    {
        // The start is floored to the grid of 40, so (125, 130) becomes (120, 120), and a count of
        // 2.5 gives three pieces.
        var rod = create<FxLineOfRoundSpikes>(line(ModelSpawnEnum.FX_LINE_ROUND_SPIKES, 125, 130,
            (ModelParamEnum.ROTATION_OFFSET, "0"), (ModelParamEnum.ROTATION_SPEED, "90"), (ModelParamEnum.NUM, "2.5"), (ModelParamEnum.DELAY_INTRO, "0")));
        show(1000);
        Assert.Equal([(120, 120), (164, 120), (208, 120)], rod.allSquares.Select(place));
        show(1016);
        Assert.Equal([(120, 120), (120, 164), (120, 208)], rod.allSquares.Select(place));
        (rod.rotation, rod.wiggle, rod.wiggleRotBetween) = (0, 20, 90);
        // With the rotation back at 0 the rod lies level, so the sway shows in y alone: 20, 0 and
        // -20 are 20 times the sine of 90, 180 and 270.
        show(1032);
        Assert.Equal([(120, 140), (164, 120), (208, 100)], rod.allSquares.Select(place));
        showAll(1050, 5000);
        Assert.True(rod.destroyed);
    }

    [Theory]
    [InlineData("3", "3", 7)]
    [InlineData("0", "3", 4)]
    [InlineData("2", "0", 3)]
    public void Two_rods_share_their_centre(string left, string right, int pieces)
    {
        create<FxLineDragon>(line(ModelSpawnEnum.FX_LINE_DRAGON, 0, 0, (ModelParamEnum.LEFT_NUM, left), (ModelParamEnum.RIGHT_NUM, right),
            (ModelParamEnum.ROTATION_OFFSET, "0"), (ModelParamEnum.DELAY_INTRO, "0")));
        showAll(1000, 1050);
        // Pieces at x = -900 or further left are passed over, so only those near the view are
        // compared.
        var places = scene.enemyManager.actorList.OfType<FxSquareAppearOptimized>()
            .Where(piece => piece.px > -900).Select(piece => MathF.Round(piece.px)).Order();
        // Both rods start from one middle piece, so there are left + right + 1 of them: 3 and 3
        // give 7, from -132 to 132 in steps of 44.
        Assert.Equal(Enumerable.Range(0, pieces).Select(i => 44f * (i - int.Parse(left))), places);
    }

    [Fact]
    public void A_strand_swings_across_its_line_and_hurts_until_it_crumbles()
    {
        var strand = create<FxDNALine>(line(ModelSpawnEnum.DNA_LINE, -100, 0, (ModelParamEnum.ROTATION_OFFSET, "0"), (ModelParamEnum.WIDTH, "50"),
            (ModelParamEnum.WIDTH_SPEED, "9"), (ModelParamEnum.DELAY_BETWEEN_DOT, "0"), (ModelParamEnum.LIMIT, "3")));
        show(500);
        // The strand itself is over after its first frame; its pieces outlive it and go on
        // swinging, which is why the rest of the test watches them.
        Assert.True(strand.destroyed);
        show(516);
        Assert.Equal(3, strand.allSquares.Count);
        var first = strand.allSquares[0].target!;
        var highest = 0f;
        for (var i = 0; i < 40; i++)
        {
            show(532 + i * 16);
            Assert.Equal(-100, first.px, 1);
            highest = MathF.Max(highest, MathF.Abs(first.py));
        }
        Assert.Equal(50, highest, 1);
        // Without their EffectRotate the pieces stand still, so a hero put at the first one's
        // present place stays within its reach.
        foreach (var piece in strand.allSquares) piece.target!.getComponent<EffectRotate>()!.destroyAndRemoveFromActor();
        var someone = hero(first.px, first.py);
        Assert.False(someone.isHit());
        showAll(1200, 2150);
        Assert.True(someone.isHit());
        showAll(2150, 2800);
        // The result is dropped on purpose: reading uses up the hits gathered so far, so the last
        // assert speaks only of the frame at 2820.
        someone.isHit();
        show(2820);
        Assert.False(someone.isHit());
    }
}
