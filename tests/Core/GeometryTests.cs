/*
 * Covers the geometry behind drawing and hitting: 2D transforms loaded from art matrices, colour
 * transforms, and the line, circle, rectangle and point helpers. Transform tests load or set
 * values, read the matrix back through GetMatrix() and compare it as a rounded tuple. Shape tests
 * place simple figures around their limits, so that a small shift of an edge or a changed
 * comparison shows up.
 */
namespace Qvx.Tests.Presentation;

public class GeometryTests
{
    /// <summary>
    /// The offset 7, 9 is not zero, so a lost or swapped translation would be noticed.
    /// </summary>
    static Meta2DTransform placed(float a, float b, float c, float d) => new() { matrix = new Meta2DMatrix { a = a, b = b, c = c, d = d, tx = 7, ty = 9 } };

    /// <summary>
    /// Lists the matrix row by row, without translation; rounding to four places lets tuples be
    /// compared exactly despite float noise.
    /// </summary>
    static (float, float, float, float) shape(Affine m) => (MathF.Round(m.m00, 4), MathF.Round(m.m01, 4), MathF.Round(m.m10, 4), MathF.Round(m.m11, 4));

    [Theory]
    [InlineData(0.5f, 0, 0, 0.5f, true)]
    [InlineData(-1, 0, 0, 1, true)]
    [InlineData(-0.005f, 0, 0, -0.005f, true)]
    [InlineData(0.005f, 0, 0, 0.005f, false)]
    [InlineData(0.8f, 0.6f, -0.6f, 0.8f, true)]
    [InlineData(1.6f, 1.2f, -1.2f, 1.6f, true)]
    [InlineData(-0.8f, 0.6f, -0.6f, -0.8f, true)]
    [InlineData(0, 1, -1, 0, false)]
    [InlineData(1, 0.3f, 0.5f, 1, false)]
    [InlineData(2, 0.5f, -0.5f, 1, false)]
    public void Art_keeps_its_shape_when_code_moves_it(float a, float b, float c, float d, bool isUniform)
    {
        var transform = new Transform2D();
        transform.LoadFromTransform(placed(a, b, c, d));
        var before = shape(transform.GetMatrix());
        // b and c change places and sign, because the matrix is stored by rows with the y axis
        // turned over: (1, 0.3, 0.5, 1) becomes (1, -0.5, -0.3, 1). The translation keeps its
        // sign, so ty = 9 arrives as m13 = 9.
        Assert.Equal((a, -c, -b, d), before);
        Assert.Equal(isUniform, transform.isUniform);

        transform.x += 5;
        transform.scaleX *= 2;
        transform.scaleX /= 2;
        // Doubling and halving the scale must give back the loaded shape in uniform and other rows
        // alike, while x moves from 7 to 12.
        Assert.Equal(before, shape(transform.GetMatrix()));
        Assert.Equal((12, 9), (transform.GetMatrix().m03, transform.GetMatrix().m13));
    }

    [Fact]
    public void A_quarter_turn_is_clockwise_and_the_scale_acts_after_it()
    {
        var transform = new Transform2D { rotation = 90, scaleX = 3, scaleY = 2 };
        Assert.Equal(90, transform.rotation, 0.0001f);
        // Scaling after the turn multiplies whole rows: (0, 1, -1, 0) becomes (0, 3, -2, 0). The
        // other order would give (0, 2, -3, 0).
        Assert.Equal((0, 3, -2, 0), shape(transform.GetMatrix()));
    }

    [Fact]
    public void Only_real_changes_ask_for_work()
    {
        // Initializers run in the order written, so the flag has to be cleared last, after the
        // setters.
        var transform = new Transform2D { x = 5, scaleX = 2, mustUpdateConcatened = false };
        transform.x = 5;
        transform.scaleX = 2;
        transform.rotation = 0;
        Assert.False(transform.mustUpdateConcatened);
        transform.rotation = 1;
        Assert.True(transform.mustUpdateConcatened);
    }

    [Fact]
    public void Skewed_art_turns_only_when_forced()
    {
        var transform = new Transform2D();
        transform.LoadFromTransform(placed(1, 0.3f, 0.5f, 1));
        transform.rotation = 90;
        // The rotation is remembered but does not reach the matrix of skewed art; it shows below,
        // once forceUniform is set and another value changes.
        Assert.Equal((1, -0.5f, -0.3f, 1), shape(transform.GetMatrix()));
        transform.forceUniform = true;
        transform.scaleX = 2;
        Assert.Equal((0, 2, -1, 0), shape(transform.GetMatrix()));
    }

    [Fact]
    public void Tints_add_up_and_alphas_multiply()
    {
        ColorTransform parent = new(), child = new();
        parent.concatColor = new Color(0.6f, 1, 0, 0.5f);
        child.color = new Color(0.7f, 1, 0.3f, 0.5f);
        child.Concat(parent);
        // Tints add around the neutral 0.5 and are clamped: 0.6 + 0.7 - 0.5 = 0.8, 1 + 1 - 0.5 is
        // cut to 1, and 0 + 0.3 - 0.5 is raised to 0. Alpha is 0.5 * 0.5.
        Assert.Equal(new Color(0.8f, 1, 0, 0.25f), child.concatColor);

        child.LoadFromColorTransform(new MetaColorTransform { flashTintR = 1, tintPrct = 0.5f, alpha = 0.2f });
        // Each channel moves from 0.5 towards the tint by tintPrct: red 0.5 + 0.5 * 0.5 = 0.75,
        // the unset ones 0.5 - 0.5 * 0.5 = 0.25.
        Assert.Equal(new Color(0.75f, 0.25f, 0.25f, 0.2f), child.color);
    }

    /// <summary>
    /// A segment wholly inside the circle counts as a hit. The fourth row has its centre on the
    /// extended line but 10 past the end, and a segment of length zero meets nothing.
    /// </summary>
    [Theory]
    [InlineData(10, 5, 3, 2, false)]
    [InlineData(10, 5, 1, 2, true)]
    [InlineData(10, 5, 0, 20, true)]
    [InlineData(10, 20, 0, 5, false)]
    [InlineData(0, 0, 0, 5, false)]
    public void A_segment_meets_a_circle(float length, float cx, float cy, float radius, bool expected) =>
        Assert.Equal(expected, Line.toLineTemp(0, 0, length, 0).intersectWithCircle(Circle.toCircleTemp(cx, cy, radius)));

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_square_hits_inside_and_at_its_edge_also_when_mirrored(float scaleX)
    {
        var square = new RectangleLines();
        square.calculate(new Affine { m00 = scaleX * 4, m11 = 1, m03 = 100, m13 = 50 });
        square.multiply(1, -1);
        // multiply(1, -1) moves the centre to (100, -50). The two probes below bracket the right
        // edge: 205 - 6 = 199 still touches, 207 - 6 = 201 does not. A negative scaleX reverses
        // the order of the corners and must not change the result.
        Assert.True(square.contains(Circle.toCircleTemp(190, -50, 1)));
        Assert.True(square.intersects(Circle.toCircleTemp(205, -50, 6)));
        Assert.False(square.intersects(Circle.toCircleTemp(207, -50, 6)));
    }

    [Fact]
    public void Points_scale_to_a_length()
    {
        Point p = new(3, 4), none = new();
        p.normalize(10);
        // A vector without length stays at zero instead of turning into NaN.
        none.normalize(10);
        Assert.Equal((6, 8, 0, 0), (p.x, p.y, none.x, none.y));
        Assert.True(new Rectangle(0, 0, 10, 10).contains(10, 10));
    }
}
