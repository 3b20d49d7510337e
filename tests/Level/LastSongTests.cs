/*
 * Ends the last song by calling its end directly instead of playing the fight, and checks that
 * this completes the story and unlocks the party menu unless somebody leaves first.
 */
namespace Qvx.Tests.Levels;

public class LastSongTests
{
    /// <summary>Both are in the save that the result writes, and nobody can pause the white.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_song_completes_the_story_unless_somebody_has_left(bool leaves)
    {
        using var host = new Host(new HostOptions { HasWindow = false });
        using var game = new SteadyGame(host, new("Test", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false }).startUp();
        Input.ConnectScriptedPad();
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.STORY;
        TillItsOverScene.startLevel();
        ActorTillItsOverLevelLogic? level = null;
        // The level is missing until the scene has made it, so it is looked up again after each
        // step until its music plays.
        for (var i = 0; i < 1200 && level?.music?.sfxViewDynamic.isPlaying != true; i++)
        {
            host.RunSteps(1);
            level = GameScene.instance?.logicManager?.getFirst<ActorTillItsOverLevelLogic>();
        }
        level!.logicEndLevel.onCompleteLastCheckpoint();
        Assert.False(level.logicUIPause.enabled);
        if (leaves) level.LeaveToMainMenu();
        host.RunSteps(250);
        var progress = MetaGameProgress.instance;
        Assert.Equal((!leaves, !leaves), (progress.metaStoryProgress.hasCompletedStoryMode, progress.metaMainMenuProgress.hasUnlockedPartyMainMenu));
        // The progress is read 250 steps after the end, the video is looked for at 380.
        host.RunSteps(130);
        Assert.Equal(!leaves, UIBase.manager.hasInstanceOf<FullScreenVideo>());
    }
}
