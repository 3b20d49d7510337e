using Qvx.Studio;
using Qvx.Tests.Levels;

namespace Qvx.Tests.Studio;

/// <summary>Whoever plays by itself notices what people would.</summary>
public sealed class SoakTests : IDisposable
{
    const int LOOK_EVERY = 10;

    readonly LevelGame game = new(players: 2);
    readonly Complaints complaints = new();

    public void Dispose() => game.Dispose();

    void listen(int seconds)
    {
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
            listen(seconds: 7);
            LevelGame.Hero(2).controlComponent.enabled = false;
            game.Push(2, 1, 0);
        }
        else LevelGame.Hero(2).destroy();
        Assert.Throws<DriveException>(() => listen(seconds: 7));
    }
}
