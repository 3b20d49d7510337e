/*
 * Covers the size of a window, the size of a screenshot and the memory of the last window used.
 * The memory passes through Preferences, which are stored in the static Storage.Player. Tests that
 * touch it therefore run inside withOwnPreferences, which swaps in a temporary folder and puts the
 * usual storage back.
 */
namespace Qvx.Tests.Engine;

public class WindowTests
{
    /// <summary>
    /// Both sides shrink by the smaller ratio and lose their fraction: 1040 / 2160 is 0.4815, and
    /// 3840 times that is 1848.9, so 1848. A window that already fits is not enlarged.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1920, 1040, 1280, 720)]
    [InlineData(3840, 2160, 1920, 1040, 1848, 1040)]
    [InlineData(1280, 720, 1024, 768, 1024, 576)]
    public void A_window_fits_its_monitor_and_keeps_its_shape(int width, int height, int widest, int highest, int expectedWidth, int expectedHeight) =>
        Assert.Equal((expectedWidth, expectedHeight), Window.Shrink(width, height, widest, highest));

    [Fact]
    public void A_picture_is_exactly_as_large_as_asked_for()
    {
        var picture = Screenshot.Take(host => host.Canvas.Background = 0x123456, width: 3000, height: 1700);
        Assert.Equal((3000, 1700), (picture.Width, picture.Height));
        // Four bytes per pixel, red first: the index leads to column 1500 of row 850, the middle
        // of the picture.
        Assert.Equal([0x12, 0x34, 0x56], picture.Pixels.AsSpan((850 * 3000 + 1500) * 4, 3).ToArray());
    }

    [Theory]
    [InlineData("900 500 0 0 0", true)]
    [InlineData("900 500 1920 1080 0", true)]
    [InlineData("900 500 0 0 1", true)]
    [InlineData("900 500 1280 720", false)]
    [InlineData("3 -500 0 0 0", false)]
    [InlineData("wide", false)]
    [InlineData("", false)]
    public void A_window_is_remembered_when_it_makes_sense(string stored, bool isUsed) => withOwnPreferences(() =>
    {
        Preferences.Set("Window", stored);
        Preferences.Reset();
        Assert.Equal(isUsed, WindowMemory.Read() != null);
        if (WindowMemory.Read() is { } window)
        {
            Assert.Equal(stored.EndsWith(" 1"), window.IsMaximised);
            WindowMemory.Write(window with { Width = 901 });
            Assert.Equal(window with { Width = 901 }, WindowMemory.Read());
        }
    });

    /// <summary>Whoever switches the machine off does not end the program first.</summary>
    [Fact]
    public void A_size_is_remembered_as_soon_as_it_is_chosen() => withOwnPreferences(() =>
    {
        using var host = new Host(new HostOptions { IsOffscreen = true, IsRemembered = true });
        Assert.Null(WindowMemory.Read());
        host.Window!.SetMode(900, 602, false);
        // The host is still open here, so the size must have been stored by SetMode and not on
        // closing.
        Preferences.Reset();
        Assert.Equal(new WindowMemory(900, 602, 0, 0, false), WindowMemory.Read());
    });

    static void withOwnPreferences(Action test)
    {
        var usual = Storage.Player;
        Storage.Player = new Storage(Directory.CreateTempSubdirectory("qvx").FullName);
        Preferences.Reset();
        try
        {
            test();
        }
        finally
        {
            // Must run before Storage.Player is put back, as the folder is looked up through it;
            // in the other order this would delete the usual folder.
            Directory.Delete(Storage.Player.Folder, true);
            Storage.Player = usual;
            Preferences.Reset();
        }
    }
}
