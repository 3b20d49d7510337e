/*
 * Opens developer scenes by their --start name and checks them. The first test plays a script of
 * keys and expected texts through DriveCommand, which returns 0 when it all holds. The second
 * keeps the Driver itself, so that it can look into the scene's objects.
 */
using Qvx.Studio;

namespace Qvx.Tests.App;

/// <summary>What developers open with --start to look at one thing alone.</summary>
public class DebugToolTests
{
    [Fact]
    public void Banks_are_filled_by_keys_and_enter_gives_the_reward_and_nothing_else()
    {
        const string FULL = "keypad9, q, expect text Big First : 999999";
        // Each reward adds 57: 999999 becomes 1000056, and a later enter alone makes it 1000113.
        const string GIVEN = "keypad1+enter, expect text Big First : 1000056, wait 300, enter, expect text Big First : 1000113";
        const string OTHER = "wait 300, space, expect text Small First : 1000113, expect errors 0";
        var output = new StringWriter();
        // The output serves as the failure message, so a broken script shows where it stopped.
        Assert.True(DriveCommand.Drive(["--start", "TestBeatPoints", "--keys", $"wait 20, {FULL}, {GIVEN}, {OTHER}"], output) == 0, output.ToString());
    }

    [Fact]
    public void Eight_rectangles_are_marked_over_backgrounds_that_stand_in_their_places()
    {
        using var driver = new Driver(DriveCommand.OptionsOf(["--start", "TestDangerZone"]));
        driver.Do("wait 60");
        var scene = (TestScene)MainGame.instance.gameSceneManager.gameScene!;
        Assert.Equal(8, scene.allBG.Count);
        // A background is in its place when the name of its parent layer contains its animation
        // id.
        foreach (var picture in scene.allBG.Select(background => background.renderComponent!.animView))
            Assert.Contains(picture.modelAnim.id!, picture.anim!.parent!.name);

        var zone = TestShaderDangerZone.instance!;
        // The ninth rectangle exceeds the limit of eight and is ignored; clear makes room again.
        for (var i = 0; i < 9; i++) zone.drawRect(new Box(0, 0, 10, 10));
        Assert.Equal(8, zone.numRects);
        zone.clear();
        zone.drawRect(new Box(0, 0, 10, 10));
        Assert.Equal(1, zone.numRects);
        scene.destroy();
        Assert.Empty(scene.allBG);
    }
}
