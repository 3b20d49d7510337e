/*
 * Checks the static helpers for parsing, text, numbers, angles and ranges, then the controller
 * lookup and the reset of the build settings. The tests share no fields, and each compares results
 * with fixed values, mostly at the edges where a helper changes its answer.
 */
namespace Qvx.Tests.App;

public class UtilsTests
{
    [Fact]
    public void Texts_that_are_no_numbers_have_a_fixed_value()
    {
        Assert.Equal((1.5f, float.NaN, float.NaN), (FlashUtils.myParseFloat("1.5"), FlashUtils.myParseFloat("abc"), FlashUtils.myParseFloat((string?)null)));
        // The casts choose the overload: a null object gives 0, whereas the null string above
        // gives NaN.
        Assert.Equal((0f, 2.5f), (FlashUtils.myParseFloat((object?)null), FlashUtils.myParseFloat((object)2.5)));
        // A text with a fraction is not cut to 12 but counts as no number, which int reports as
        // its lowest value.
        Assert.Equal((int.MinValue, 12, int.MinValue), (FlashUtils.myParseInt("12.5"), FlashUtils.myParseInt("12"), FlashUtils.myParseInt("")));
        // Here uint and byte fall back to 0 and long to its lowest value; 256 is one more than a
        // byte holds.
        Assert.Equal((0u, 0, long.MinValue), (FlashUtils.myParseUInt("-1"), FlashUtils.myParseByte("256"), FlashUtils.myParseLong("x")));
        Assert.Equal((true, true, false), (FlashUtils.myParseBool("TRUE"), FlashUtils.myParseBool((object)true), FlashUtils.myParseBool("yes")));
    }

    [Fact]
    public void Texts_are_split_with_their_empty_pieces()
    {
        Assert.Equal(["a", "", "b"], FlashUtils.mySplit("a,,b", ",").toArray());
        Assert.Equal("a+b+c", FlashUtils.myReplace("a-b-c", "-", "+"));
        // Accented Latin letters and the ellipsis do not count as foreign; Cyrillic and Chinese
        // characters do.
        Assert.Equal((false, true, true), (FlashUtils.checkIfStringHasForeignCharacters("Ça va…"),
            FlashUtils.checkIfStringHasForeignCharacters("Жук"), FlashUtils.checkIfStringHasForeignCharacters("音")));
    }

    [Theory]
    [InlineData(5, 2, "05")]
    [InlineData(0, 2, "00")]
    [InlineData(123, 2, "123")]
    [InlineData(-3, 2, "0-3")]
    public void Numbers_are_padded(int n, int digits, string expected) => Assert.Equal(expected, Utils.PutZero(n, digits));

    [Fact]
    public void Large_numbers_and_times_read_well()
    {
        Assert.Equal(("1,234,567", "12"), (Utils.PutVirgules(1234567), Utils.PutVirgules(12)));
        // 3930 frames at 60 per second are 65.5 seconds: one minute, five seconds and 50
        // hundredths.
        Assert.Equal("01:05:50", Utils.FrameToTime(65 * 60 + 30, 60));
        // A null unit leaves its part out, here the seconds.
        Assert.Equal("01 min:50 cs", Utils.FrameToTimeAdvanced(65 * 60 + 30, 60, "min", null, "cs"));
    }

    /// <summary>
    /// From 170 to -170 the short way is 20 degrees through 180, and half of it ends at 180. 725 is
    /// 5 after two full turns, so nothing is left to turn, and an infinite target returns the start
    /// unchanged.
    /// </summary>
    [Theory]
    [InlineData(170, -170, 0.5f, 180)]
    [InlineData(0, 90, 0.1f, 9)]
    [InlineData(725, 5, 0.5f, 5)]
    [InlineData(30, float.PositiveInfinity, 0.5f, 30)]
    public void Homing_turns_the_shorter_way(float from, float to, float share, float expected) =>
        Assert.Equal(expected, Utils.GetHomingAngle2(from, to, share));

    /// <summary>
    /// Both ends belong to the range: 0 to 9 has ten values, so 12 becomes 2. For 3 to 5 there are
    /// three, and 25 lies 22 above the start, which leaves 1 and gives 4. An end before the start
    /// gives -1.
    /// </summary>
    [Theory]
    [InlineData(12, 0, 9, 2)]
    [InlineData(-1, 0, 9, 9)]
    [InlineData(25, 3, 5, 4)]
    [InlineData(5, 3, 2, -1)]
    public void Wraps_into_a_range(int value, int start, int end, int expected) => Assert.Equal(expected, Utils.CropIn(value, start, end));

    [Fact]
    public void Picks_and_spreads()
    {
        Assert.Equal((3, 0), (Utils.pickIntBetween(0.99f, 0, 2), Utils.pickIntBetween(0, 0, 2)));
        // Exactly halfway, 12.5 goes down to 10; 12.6 goes up.
        Assert.Equal((10, 15, 10), (Utils.RoundOn(12.5f, 5), Utils.RoundOn(12.6f, 5), Utils.RoundOn(10, 5)));
        Assert.Equal(2, Utils.getCenter(new VectorFlash<float>([1, 4])));
        var values = new VectorFlash<float>([5, 1, 3, 9]);
        // Works in place: the lowest and highest values stay, and the rest are spaced evenly in
        // rising order, here 8 / 3 apart.
        Utils.ditribute(values);
        Assert.Equal([1, 11 / 3f, 19 / 3f, 9], values.toArray().Select(value => MathF.Round(value, 5)), (a, b) => MathF.Abs(a - b) < 0.0001f);
        // An empty list does not count as all equal.
        Assert.True(Utils.allEquals(new VectorFlash<float>([2, 2])) && !Utils.allEquals(new VectorFlash<float>([])));
    }

    [Fact]
    public void Controllers_without_a_known_model_show_the_usual_buttons()
    {
        var controller = new Joystick(Input.ConnectScriptedPad(PadModel.Ps5));
        Assert.Equal(VersionInfo.ControllerType.PS5, VersionInfo.GetControllerTypeByJoystick(controller));
        Assert.Equal(VersionInfo.ControllerType.xboxOne, VersionInfo.GetControllerTypeByJoystick(new Joystick(Input.ConnectScriptedPad(PadModel.Other))));
        // No controller at all gives the same answer as an unknown one.
        Assert.Equal(VersionInfo.ControllerType.xboxOne, VersionInfo.GetControllerTypeByJoystick(null));
    }

    [Fact]
    public void A_reset_brings_back_the_build_as_it_starts()
    {
        VersionInfo.useSave = false;
        VersionInfo.versionType = VersionInfo.VersionType.Demo;
        GameStatics.reset();
        Assert.Equal((true, VersionInfo.VersionType.Normal), (VersionInfo.useSave, VersionInfo.versionType));
    }
}
