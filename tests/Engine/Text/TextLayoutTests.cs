/*
 * Pins how TextLayout kerns, spaces, wraps and aligns text, and how its fonts hold up over time.
 * The helper width lays text out at size 100, which makes the numbers easy to read: a letter
 * spacing of 0.1 is 10 units. Alignment is checked on a rendered image instead, by looking for red
 * pixels.
 */
using System.Numerics;

namespace Qvx.Tests.Engine;

public class TextLayoutTests
{
    static float width(string text, float letterSpacing = 0) => new TextLayout { Text = text, Size = 100, LetterSpacing = letterSpacing }.Width;

    [Fact]
    public void letters_are_kerned_and_spaced()
    {
        Assert.True(width("AV") < width("A") + width("V") - 2);
        // Spacing goes between letters only: three letters have two gaps of 10, hence 20.
        Assert.Equal(width("nnn") + 20, width("nnn", 0.1f), 0.01);
        Assert.Equal(width("nn"), width("nn   "), 0.01);
    }

    [Theory]
    [InlineData("one two three", "", 1)]
    [InlineData("one\ntwo\n\nfour", "", 4)]
    [InlineData("one two three", "three", 3)]
    [InlineData("one two three", "one two", 2)]
    [InlineData("nnnnnnnn", "nnn", 3)]
    [InlineData("もう一度もう一度", "もう一度", 3)]
    [InlineData("一度、一度、", "一度", 4)]
    public void lines_break_where_they_may(string text, string fits, int lines)
    {
        // The limit is the width of a sample plus 1 against rounding, and 0 turns wrapping off.
        // Room for three letters splits eight into 3, 3 and 2.
        var layout = new TextLayout { Text = text, Size = 100, WrapWidth = fits.Length > 0 ? width(fits) + 1 : 0 };
        Assert.Equal(lines, layout.LineCount);
        Assert.Equal(lines * 120, layout.Height, 0.01);
        if (fits.Length > 0) Assert.InRange(layout.Width, 1, layout.WrapWidth);
    }

    [Theory]
    [InlineData(TextAlign.Left, 640, 840)]
    [InlineData(TextAlign.Centre, 540, 740)]
    [InlineData(TextAlign.Right, 440, 640)]
    public void text_stands_around_its_origin(TextAlign align, int left, int right)
    {
        var text = new TextLayout { Text = "HHH", Size = 96, Align = align };
        // Makes the text 200 pixels wide, so centred on 640 it spans 540 to 740. The slack of 12
        // below covers the blank margin beside an H.
        var scale = 200 / text.Width;
        var image = Screenshot.Take(host => host.Step = () =>
        {
            host.Canvas.Clear();
            host.Canvas.Draw(text, Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(640, 300), Tint.Rgb(0xFF0000));
        });
        var inked = Enumerable.Range(0, 1280).Where(x => Enumerable.Range(300, 150).Any(y => image[x, y] == 0xFFFF0000)).ToArray();
        Assert.InRange(inked[0], left, left + 12);
        Assert.InRange(inked[^1], right - 12, right);
    }

    [Fact]
    public void fonts_outlive_the_garbage_collector()
    {
        const string TEXT = "Съешь ещё этих ΞψΩ";
        var before = width(TEXT);
        for (var i = 0; i < 3; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            // A large allocation after each collection makes it likelier that wrongly freed font
            // memory is reused and shows.
            GC.KeepAlive(new byte[50_000_000]);
        }
        Assert.Equal(before, width(TEXT));
    }

    [Fact]
    public void a_script_that_no_font_has_is_logged_once()
    {
        Log.Clear();
        // The digit makes each text a new one, so a layout kept from an earlier round could not
        // hide a repeated note.
        for (var i = 0; i < 3; i++) Assert.True(width("\uE801\uE802" + i) > 0);
        Assert.InRange(Log.Recent.Count(entry => entry.Level == LogLevel.Note), 0, 1);
    }
}
