/*
 * Draws small scenes through Canvas and checks single pixels of the image that comes back. A
 * typical test hands its drawing to draw, which adds the pictures to an atlas, clears the canvas
 * at the start of each step and lays GROUND behind, so a pixel that nothing covers reads as
 * GROUND. Colours are then compared through same, channel by channel with a little tolerance.
 * Scenes are laid out on 1280 by 720, which is also the default size of the image, so drawing and
 * pixel coordinates agree unless a test asks for another size.
 */
using System.Numerics;

namespace Qvx.Tests.Engine;

/// <summary>Each draws a picture without a display and reads pixels back.</summary>
public class CanvasTests
{
    const uint GROUND = 0xFF102030, RED = 0xFFFF1F62, RIM = 0xFFFFD0DC;
    static readonly Vector2 MIDDLE = new(640, 360);

    /// <summary>
    /// The pictures are added once, during set-up, while the step runs anew for each of the steps
    /// and starts from a cleared canvas, so nothing piles up. Background gets the 24 bits of colour
    /// without the alpha byte.
    /// </summary>
    static PixelImage draw(Action<Canvas, SpriteAtlas> step, int width = 1280, int height = 720, int steps = 2, params VectorPicture[] pictures) =>
        Screenshot.Take(host =>
        {
            var atlas = host.Atlases.Add(pictures);
            host.Step = () =>
            {
                host.Canvas.Clear();
                host.Canvas.Background = GROUND & 0xFFFFFF;
                step(host.Canvas, atlas);
            };
        }, steps, width, height);

    /// <summary>
    /// The scale comes first, so it works around the picture's own origin and leaves x and y alone.
    /// The other way round, at(640, 360, 12) would land at (7680, 4320).
    /// </summary>
    static Matrix3x2 at(float x, float y, float scale = 1) => Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(x, y);

    /// <summary>
    /// The channels become int before the subtraction, because a difference of two uints would wrap
    /// instead of going below zero. Alpha is compared as well.
    /// </summary>
    static void same(uint expected, uint actual, int tolerance = 1)
    {
        for (var shift = 0; shift < 32; shift += 8)
            if (Math.Abs((int)(expected >> shift & 255) - (int)(actual >> shift & 255)) > tolerance) Assert.Fail($"expected {expected:X8}, was {actual:X8}");
    }

    /// <summary>
    /// A value t adds (2t - 1) * 255 to its channel and the result is clamped: with 0.75, 0.5, 0.25
    /// the colour 806040 becomes FF6000. Alpha then mixes with the ground, so at 0.5 red is (0x80 +
    /// 0x10) / 2 = 0x48.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, 0.5f, 1, 0xFF806040)]
    [InlineData(0, 0, 0, 1, 0xFF000000)]
    [InlineData(1, 1, 1, 1, 0xFFFFFFFF)]
    [InlineData(0.75f, 0.5f, 0.25f, 1, 0xFFFF6000)]
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 0xFF484038)]
    [InlineData(0.5f, 0.5f, 0.5f, 0, GROUND)]
    public void a_tint_shifts_each_channel_around_its_middle(float red, float green, float blue, float alpha, uint expected)
    {
        var image = draw((canvas, atlas) =>
        {
            // The plain box and the rimmed one take different ways to the screen, and the tint has
            // to come out the same on both.
            canvas.Draw(atlas[0], at(300, 360), new Tint(red, green, blue, alpha));
            canvas.Draw(atlas[1], at(900, 360), new Tint(red, green, blue, alpha));
        }, pictures: [Shapes.Filled(0xFF806040, 100), Shapes.Rimmed(0xFF806040, RIM, 100)]);
        same(expected, image[300, 360], 2);
        same(expected, image[900, 360], 2);
    }

    [Fact]
    public void a_picture_that_is_kept_stays_whatever_is_drawn_meanwhile()
    {
        var step = 0;
        var image = draw((canvas, _) =>
        {
            // Steps 1 and 2 draw red and keeping starts with step 2. From step 3 on a paler
            // rectangle and a black cover are drawn, and neither may show up in the image after
            // step 5.
            step++;
            canvas.Rectangle(new Box(0, 0, 640, 720), Tint.Rgb(step < 3 ? RED : RIM));
            canvas.Cover = step < 3 ? default : Tint.Rgb(0);
            canvas.IsKept = step >= 2;
        }, steps: 5);
        same(RED, image[300, 360]);
        same(GROUND, image[900, 360]);
    }

    [Fact]
    public void what_comes_later_lies_above_across_textures_texts_and_lines()
    {
        var text = new TextLayout { Text = "■■■■■■", Size = 200 };
        var image = draw((canvas, atlas) =>
        {
            canvas.Draw(atlas[0], at(200, 360), Tint.NEUTRAL);
            canvas.Line(new Vector2(0, 360), new Vector2(1280, 360), 20, Tint.Rgb(0x00FF00));
            canvas.Draw(atlas[1], at(400, 360), Tint.NEUTRAL);
            canvas.Draw(atlas[0], at(420, 360), Tint.NEUTRAL);
            canvas.Triangles([new(600, 300), new(800, 300), new(700, 500)], Tint.Rgb(0x0000FF));
        }, pictures: [Shapes.Rimmed(RED, RIM, 100), Shapes.Filled(0xFFFFC933, 100)]);
        // At x 200 the green line, 20 thick around y 360, hides the box, which shows again at y
        // 390. The yellow box spans x 350 to 450 and the second red one starts at 370, so 360 is
        // still yellow and 420 is red.
        same(0xFF00FF00, image[200, 360]);
        same(RED, image[200, 390]);
        same(0xFFFFC933, image[360, 360]);
        same(RED, image[420, 360]);
        same(0xFF0000FF, image[700, 360]);
        same(GROUND, image[5, 5]);
    }

    [Fact]
    public void corners_can_be_anywhere()
    {
        // The corners go top left, top right, bottom left, bottom right. The left edge thus runs
        // from (100, 100) to (200, 600) and is at x 140 when y is 300, which leaves (110, 300)
        // outside.
        var image = draw((canvas, atlas) => canvas.Draw(atlas[0], new(100, 100), new(500, 200), new(200, 600), new(400, 400), Tint.NEUTRAL),
            pictures: Shapes.Rimmed(RED, RED, 50));
        same(RED, image[130, 125]);
        same(RED, image[205, 560], 40);
        same(GROUND, image[480, 400]);
        same(GROUND, image[110, 300]);
    }

    [Fact]
    public void enlarged_pictures_keep_sharp_edges()
    {
        var image = draw((canvas, atlas) => canvas.Draw(atlas[0], at(640, 360, 12), Tint.NEUTRAL), steps: 4, pictures: Shapes.Rimmed(RED, RIM, 50));
        // Half the side is 25 * 12 = 300, so the left edge is at 640 - 300 = 340. The rim lies
        // inside the edge and is 4 * 12 = 48 wide, up to 388. Each border is probed 3 pixels to
        // either side, where a soft edge would show.
        same(GROUND, image[337, 360]);
        same(RIM, image[343, 360]);
        same(RIM, image[385, 360]);
        same(RED, image[391, 360]);
    }

    [Fact]
    public void small_pictures_show_the_mean_of_their_colours()
    {
        // Stripes 2 wide repeat after 4, which a scale of 0.25 shrinks to one pixel, half white
        // and half ground: red is (0xFF + 0x10) / 2, about 0x88. The x of 640.3 keeps the stripes
        // off the pixel grid.
        var stripes = new VectorPicture([.. Enumerable.Range(0, 64).Select(i => new VectorShape(Shapes.Box(-128
            + i * 4, -128, 2, 256)) { Fill = 0xFFFFFFFF })]);
        var image = draw((canvas, atlas) => canvas.Draw(atlas[0], at(640.3f, 360, 0.25f), Tint.NEUTRAL), pictures: stripes);
        for (var x = 620; x < 660; x++) same(0xFF889098, image[x, 360], 8);
    }

    [Fact]
    public void what_was_on_a_page_before_does_not_shine_through_at_the_edges()
    {
        const uint old = 0xFF00FF00, blue = 0xFF0000FF;
        // Takes the screenshot itself, because the ground that draw sets has a green of 0x20 and
        // would break the limit of 4 below.
        var image = Screenshot.Take(host =>
        {
            var gone = host.Atlases.Add([Shapes.Rimmed(old, old, 1800)]);
            host.Atlases.Finish();
            gone.Dispose();
            // Added only after the green picture is gone, so these can take its place on the page.
            // The sizes fall from 70 to 56, and each is drawn small and at another fraction of a
            // pixel, so that sampling reaches over the edges.
            var atlas = host.Atlases.Add([.. Enumerable.Range(0, 60).Select(i => Shapes.Rimmed(blue, blue, 70 - i / 4))]);
            host.Atlases.Finish();
            host.Step = () =>
            {
                host.Canvas.Clear();
                for (var i = 0; i < atlas.Count; i++) host.Canvas.Draw(atlas[i], at(20 + i % 30 * 40, 20 + i / 30 * 40 + i * 0.37f % 1, 0.3f), Tint.NEUTRAL);
            };
        }, 2, 1280, 720);
        for (var y = 0; y < 90; y++)
            for (var x = 0; x < 1280; x++)
                Assert.InRange(image[x, y] >> 8 & 255, 0u, 4u);
    }

    [Fact]
    public void a_blur_takes_only_what_lies_below()
    {
        var image = draw((canvas, atlas) =>
        {
            canvas.Draw(atlas[0], at(300, 360), Tint.NEUTRAL);
            canvas.Blur();
            canvas.Draw(atlas[0], at(900, 360), Tint.NEUTRAL);
        }, pictures: Shapes.Filled(0xFFFFFFFF, 100));
        // The first box starts at x 250, where blue would be 0xFF if it were sharp and 0x30
        // without it; a value between shows the blur. The second box, drawn after Blur, still has
        // a hard edge at 850.
        Assert.InRange(image[250, 360] & 255, 0x50u, 0xE0u);
        same(0xFFFFFFFF, image[852, 360]);
        same(GROUND, image[848, 360]);
        same(GROUND, image[1200, 600]);
    }

    [Fact]
    public void danger_marks_only_its_areas_and_moves_with_its_speed()
    {
        PixelImage mark(float speed, int steps) =>
            draw((canvas, _) => canvas.Danger([new Box(100, 100, 200, 100), new Box(500, 300, 100, 300)], speed), steps: steps);

        var still = mark(0, 10);
        for (var x = 0; x < 1280; x += 7)
            for (var y = 0; y < 720; y += 7)
            {
                var isInside = x is >= 100 and < 300 && y is >= 100 and < 200 || x is >= 500 and < 600 && y is >= 300 and < 600;
                Assert.Equal(isInside, still[x, y] != GROUND);
            }
        // With speed 0 the number of steps must not matter; with speed 1 the same 17 steps have to
        // give another picture.
        Assert.Equal(still.Pixels, mark(0, 17).Pixels);
        Assert.NotEqual(still.Pixels, mark(1, 17).Pixels);
    }

    /// <summary>Long thin beams and short thick ones are the same picture, pulled to their size.</summary>
    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(2.5f, 3, 0)]
    [InlineData(5, 0.5f, 0)]
    [InlineData(-2, 1.5f, 0)]
    [InlineData(3, 2, 90)]
    public void dashes_and_stripes_of_a_mark_keep_their_size(float length, float width, float turn)
    {
        const uint outline = 0xFFFF7FA3, stripes = 0xFFF0487E;
        var mark = new VectorPicture([new VectorShape(Shapes.Box(-100, -50, 200, 100))
        {
            Fill = 0x1ED70153, Hatch = stripes, Stroke = outline, StrokeWidth = 4, DashOn = 14, DashOff = 8,
        }]);
        // Scales in the mark's own directions before turning, so length stays along the dashes
        // when the mark is turned by 90 degrees.
        var place = Matrix3x2.CreateScale(length, width) * Matrix3x2.CreateRotation(turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(MIDDLE);
        var image = draw((canvas, atlas) => canvas.Draw(atlas[0], place, Tint.NEUTRAL), pictures: mark);

        // Walks along the mark at a fixed distance from its axis, counts where the colour begins,
        // and returns the mean distance between beginnings. Without a hit the division gives
        // infinity, which fails the range. Six pixels at each end are left out, and a turned mark
        // is cut to 340 to stay within the image's half height of 360.
        float countAlong(float across, uint colour)
        {
            var (count, was, half) = (0, false, Math.Min(500, 100 * MathF.Abs(length)) - 6);
            if (turn != 0) half = Math.Min(half, 340);
            for (var x = -half; x < half; x++)
            {
                var at = MIDDLE + Vector2.Transform(new Vector2(x, across), Matrix3x2.CreateRotation(turn * MathF.PI / 180));
                var pixel = image[(int)at.X, (int)at.Y];
                var isThere = Math.Abs((int)(pixel >> 8 & 255) - (int)(colour >> 8 & 255)) < 12 && (pixel >> 16 & 255) > 200;
                if (isThere && !was) count++;
                was = isThere;
            }
            return 2 * half / count;
        }

        // A dash and its gap are 14 + 8 = 22 long. At length 1 the walk of 188 pixels meets 8 or 9
        // of them, which gives 23.5 or 20.9, hence the width of the range. The 2.5 aims into the
        // rim, which stays 4 thick at each scale.
        Assert.InRange(countAlong(50 * width - 2.5f, outline), 20f, 24.5f);
        Assert.InRange(countAlong(0.5f, stripes), 18f, 21.9f);
    }

    /// <summary>At the edge half of it is seen, also while the camera moves closer.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(1.19f)]
    public void a_glow_is_as_wide_around_a_long_thin_box(float zoom)
    {
        var glowing = new VectorPicture([new VectorShape(Shapes.Box(-50, -50, 100, 100)) { Fill = RED, Glow = RED, GlowBlur = 10 }]);
        var place = Matrix3x2.CreateScale(6, 2) * Matrix3x2.CreateTranslation(MIDDLE);
        var image = draw((canvas, atlas) =>
        {
            canvas.Marks(zoom, 0, false);
            canvas.Draw(atlas[0], place, Tint.NEUTRAL);
        }, pictures: glowing);
        // The box is 600 by 200 on the picture, so its edges are 300 and 100 from the middle. The
        // glow has to fade alike beyond both, although the scales are 6 and 2.
        foreach (var away in new[] { 3, 10, 20 }) same(image[640 + 300 + away, 360], image[640, 360 + 100 + away], 6);
        Assert.InRange(image[640, 360 + 100] >> 16 & 255, 0x78u, 0x8Cu);
        same(GROUND, image[640, 360 + 145], 2);
    }

    [Fact]
    public void the_cover_lies_over_everything_but_the_black_bars()
    {
        // 1280 by 720 fits into 800 by 600 as 800 by 450, which leaves bars of 75 rows above and
        // below: row 74 is bar, row 75 is picture. The box is far larger than the picture, so it
        // would also show if it ran into the bars.
        var image = draw((canvas, atlas) =>
        {
            canvas.Cover = new Tint(1, 1, 1, 0.5f);
            canvas.Draw(atlas[0], Matrix3x2.CreateTranslation(MIDDLE), Tint.NEUTRAL);
        }, 800, 600, pictures: Shapes.Filled(0xFF000000, 5000));
        same(0xFF808080, image[400, 300]);
        same(0xFF808080, image[0, 75]);
        same(0xFF000000, image[400, 74]);
        same(0xFF000000, image[400, 525]);
    }

    [Fact]
    public void more_quads_than_one_call_takes_are_all_drawn()
    {
        var image = draw((canvas, atlas) =>
        {
            // Only the last quad goes to x 900, so the pixel there stays ground if the end of the
            // list is dropped.
            for (var i = 0; i < 40_000; i++) canvas.Draw(atlas[0], at(i < 39_999 ? 100 : 900, 360), Tint.NEUTRAL);
        }, pictures: Shapes.Rimmed(RED, RIM, 40));
        same(RED, image[900, 360]);
    }

    [Fact]
    public void without_a_window_calls_are_counted()
    {
        using var host = new Host(new HostOptions { HasWindow = false });
        var atlas = host.Atlases.Add([Shapes.Rimmed(RED, RIM, 40)]);
        Assert.True(atlas.IsReady);
        for (var i = 0; i < 3; i++) host.Canvas.Draw(atlas[0], Matrix3x2.Identity, Tint.NEUTRAL);
        host.Canvas.Draw(new TextLayout { Text = "x" }, Matrix3x2.Identity, Tint.NEUTRAL);
        Assert.Equal((3, 1), (host.Canvas.SpriteCount, host.Canvas.TextCount));
        host.Canvas.Clear();
        Assert.Equal(0, host.Canvas.SpriteCount);
    }
}
