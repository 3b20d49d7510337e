/*
 * Checks how figures move and where they hit. Poses name the values of the limbs, and a Movement
 * places poses on frames and works out what lies between. A Limb follows that movement, perhaps
 * some frames late, and a Figure draws its limbs into the symbol of an animation row. The hit
 * boxes come from the outlines, so they have to move with the cards and stay inside them.
 */
using Qvx.Assets;

namespace Qvx.Tests.Content;

public class FigureTests
{
    static readonly Poses POSES = new("""
        rest  arm 0 lid 0.2
        up    arm -90
        """);

    readonly Document book = new(ModelFlaEnum.QVX_BOSS1);

    public FigureTests() => GameStatics.reset();

    [Fact]
    public void A_strike_lands_on_its_frame_after_a_breath_and_settles()
    {
        var moves = new Movement(POSES, "1 rest 40 up! 90 up");
        // Still at rest, as the swing begins only shortly before the strike.
        Assert.Equal(0, moves.At(10)["arm"]);
        // the other way first, with heavy lids
        Assert.InRange(moves.At(36)["arm"], 5, 20);
        Assert.True(moves.At(36)["lid"] > 0.3f);
        // On the strike frame the arm must have reached -90 and may shoot past it by up to 15
        // degrees; by frame 60 it has settled.
        Assert.InRange(moves.At(40)["arm"], -105, -90);
        Assert.Equal(-90, moves.At(60)["arm"], 1);
    }

    [Fact]
    public void What_goes_round_has_no_seam_and_late_cards_come_later()
    {
        var moves = new Movement(POSES, "1 rest 31 up 61 rest");
        Assert.Equal(moves.At(1)["arm"], moves.At(61)["arm"]);
        // Frames 1 and 61 are the same moment, so the round has 60 frames and -5 wraps to 55.
        Assert.Equal(moves.At(55)["arm"], moves.At(-5)["arm"], 3);

        var limb = new Limb("arm", Outline.Square(10), new Sketch(), null, 0, 0).Late(6);
        var still = new Spot[60];
        Array.Fill(still, new Spot(0, 0));
        // Way counts from zero: entry 25 is frame 26, and six frames late it shows the movement of
        // frame 20.
        Assert.Equal(moves.At(20)["arm"], limb.Way(moves, still, still)[25].Turn, 3);
    }

    [Fact]
    public void It_hits_where_its_cards_are_and_is_as_large_as_its_contract_says()
    {
        var figure = new Figure(book, "TEST", POSES);
        // as large as the boss: nothing is scaled
        figure.Add("body", Outline.Box(440, 720), Palette.Strike).Soft();
        figure.Add("arm", Outline.Bar(0, -20, 200, 40), Palette.Strike);
        figure.Play(ModelFlashAnimationEnum.BOSS_1_IDLE_ANIM, 60, "1 rest 40 up= 60 up");
        var clip = FlaFile.read(FlaFile.write(book.Build())).getMetaDisplayObject("BOSS_1_IDLE")!;

        (float X, float Y) hit(int frame) => clip.childrenAt(frame).ToArray().Where(child => child.theClassName == "COL_OBJECT_RECTANGLE")
            .Select(child => (child.transform.matrix.tx, child.transform.matrix.ty)).Single();
        // The bar's centre lies 100 to the right of the joint. Turned by -90 degrees it stands 100
        // above, hence x 0 and y 100 at frame 60.
        Assert.Equal(100, hit(1).X, 1);
        Assert.Equal(0, hit(60).X, 1);
        // records count upwards
        Assert.Equal(100, hit(60).Y, 1);
    }

    public static TheoryData<string, VectorPath> Outlines => new()
    {
        { "ring", Outline.Ring(100, 70) },
        { "blade", Cuts.Out("-46 -20, 44 -34, 70 24 ~0.1, -44 462 ~0.115, -36 396, -54 36 ^6 34") },
        { "two that overlap", Curves.Join(Outline.Circle(60), Outline.Bar(0, -10, 200, 20)) },
    };

    [Theory]
    [MemberData(nameof(Outlines))]
    public void Nothing_hits_beside_its_outline(string name, VectorPath outline)
    {
        var boxes = Solid.In(outline);
        Assert.True(boxes.Count > 0, name);
        var picture = new Sketch(outline, Palette.Ink).Picture;
        var image = VectorRaster.Draw(picture, 1);
        var bounds = VectorRaster.Bounds(picture);
        foreach (var box in boxes)
        {
            // Subtracting the bounds turns outline coordinates into pixels of the image. Only the
            // centre of a box is tested, which in the ring must not fall into the hole.
            float x = box.X + box.Width / 2 - bounds.X, y = box.Y + box.Height / 2 - bounds.Y;
            Assert.True(image[(int)x, (int)y] >> 24 > 0, $"{name}: {box}");
        }
    }
}
