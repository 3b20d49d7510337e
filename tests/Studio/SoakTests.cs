/*
 * Checks two watchers of a running game. TryOutTests drives menus, maps and songs by written
 * commands, in which "try" fails unless the device moves something, and in a song just one hero.
 * SoakTests lets a level run and has Complaints look at it every few steps; a fault comes out as a
 * DriveException.
 */
using Qvx.Studio;
using Qvx.Tests.Levels;

namespace Qvx.Tests.Studio;

/// <summary>What somebody takes up has to move something, wherever that is.</summary>
public class TryOutTests
{
    [Fact]
    public void In_a_menu_on_a_map_and_on_a_ride_it_does()
    {
        var output = new StringWriter();
        const string IN = "enter until screen UI_MainMenu02, wait 110, try pad1, expect here 1, try mouse";
        // Drive returns 0 if all commands worked; otherwise its output becomes the message of the
        // failed test.
        Assert.True(DriveCommand.Drive(["--after", "TUTO_1", "--title", "--keys", IN], output) == 0, output.ToString());
        const string ON = "until node nodeBoat0, try pad1, until node nodeBoat1, pad1 stickright, until node nodeBoat2, "
            + "pad1 a, wait 40, try pad1, try pad2, expect here 1";
        Assert.True(DriveCommand.Drive(["--map", "MAP_PROMO_SANDBOX", "--keys", ON], output) == 0, output.ToString());
    }

    [Fact]
    public void In_a_song_it_moves_one_hero_its_own()
    {
        using var driver = new Driver(DriveCommand.OptionsOf(["--level", "TUTO_2", "--invincible"]));
        driver.Do("until heroes 1");
        driver.Do("try pad1");
        driver.Do("try keys");
        Assert.Equal(2, Witness.Heroes.Count());
        var (first, second) = (Witness.Heroes.First(), Witness.Heroes.Last());
        // A hero without physics stays where it is, so the keys move nothing.
        second.physicComponent!.enabled = false;
        Assert.Contains("nothing obeys", Assert.Throws<DriveException>(() => driver.Do("try keys")).Message);
        // Now the first hero listens to the keyboard, too. The second has to get its physics back,
        // or still only one would move.
        first.metaPlayer.inputPlayer.hasKeyboard = true;
        second.physicComponent!.enabled = true;
        Assert.Contains("moves 2 heroes", Assert.Throws<DriveException>(() => driver.Do("try keys")).Message);
    }
}

/// <summary>Whoever plays by itself notices what people would.</summary>
public sealed class SoakTests : IDisposable
{
    const int LOOK_EVERY = 10;

    readonly LevelGame game = new(players: 2);
    readonly Complaints complaints = new();

    public void Dispose() => game.Dispose();

    void listen(int seconds)
    {
        // Run and Look get the same number of steps, so Complaints can tell how much time went by
        // between two looks.
        for (var i = 0; i < seconds * Host.STEPS_A_SECOND; i += LOOK_EVERY)
        {
            game.Run(LOOK_EVERY);
            complaints.Look(LOOK_EVERY);
        }
    }

    [Fact]
    public void Two_songs_at_once_are_a_fault_but_one_may_fade_into_the_other()
    {
        var other = JukeBox.loadDynamicMusic(SoundClip.Silent(1000, 60_000));
        other.play();
        other.fadeToDestroy(120);
        // These seven seconds must pass without a complaint, although the faded music began beside
        // that of the level. Only the next one, which does not fade, may throw.
        listen(seconds: 7);
        JukeBox.loadDynamicMusic(SoundClip.Silent(1000, 60_000)).play();
        Assert.Throws<DriveException>(() => listen(seconds: 7));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void So_is_a_friend_whose_shape_does_not_come_or_does_not_obey(bool hasCome)
    {
        if (hasCome)
        {
            // Here the friend must first be there for seven seconds without a complaint. Then it
            // is pushed, since one who gets no input cannot disobey.
            listen(seconds: 7);
            LevelGame.Hero(2).controlComponent.enabled = false;
            game.Push(2, 1, 0);
        }
        else LevelGame.Hero(2).destroy();
        Assert.Throws<DriveException>(() => listen(seconds: 7));
    }
}
