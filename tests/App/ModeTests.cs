/*
 * Checks which map and song the game goes to in story mode and in the builds for events. The
 * constructor resets the statics before it builds the game, then takes the story progress from the
 * current MetaGameProgress. Tests change that progress or the version type and ask for the next
 * step.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.App;

public class ModeTests
{
    readonly MainGame game;
    readonly MetaStoryProgress story;

    public ModeTests()
    {
        GameStatics.reset();
        game = new GameLoop(new Host(new HostOptions { HasWindow = false })).mainGame;
        story = MetaGameProgress.instance.metaStoryProgress;
    }

    [Fact]
    public void The_story_goes_on_behind_a_boss_only_when_it_is_beaten()
    {
        story.lastEnteredSong = PARADISE_BOSS;
        // Entered but not beaten, the boss leads back to its own map; once completed, the same
        // question gives the next map and skips the transition.
        Assert.Equal((PARADISE_BOSS.map, false), (game.getMapToLoad(), game.isSkipTransition()));
        story.metaSongGroup.getMetaLevelFromOnModel(PARADISE_BOSS).complete(3);
        Assert.Equal((ModelMapEnum.MAP_VOLCAN_ENTRY, true), (game.getMapToLoad(), game.isSkipTransition()));
    }

    [Fact]
    public void Builds_for_fairs_go_from_the_first_boss_straight_to_paradise()
    {
        // The ordinary build stays on the boss's map, which shows that the version type alone
        // makes the difference below.
        Assert.Equal(TUTO_BOSS.map, StoryPath.getMapAfter(TUTO_BOSS));
        VersionInfo.versionType = VersionInfo.VersionType.PromoJEQ18;
        Assert.Equal(ModelMapEnum.MAP_PARADISE, StoryPath.getMapAfter(TUTO_BOSS));
    }

    [Fact]
    public void A_new_story_begins_with_the_tutorial()
    {
        game.StartStoryMode();
        Assert.Equal((TUTORIAL, ModelTypeOfGameEnum.STORY), (story.lastEnteredSong, MetaGameProgress.instance.modelTypeOfGame));
    }

    [Theory]
    [InlineData(VersionInfo.VersionType.PromoZOQEast18, true)]
    [InlineData(VersionInfo.VersionType.PromoJEQ18, false)]
    public void Only_one_event_draws_its_songs(VersionInfo.VersionType type, bool draws)
    {
        // Both are static and may hold songs from an earlier run; cleared first, they show whether
        // this run has drawn any.
        LogicMapPromoEvent.m_randomSecondSong = LogicMapPromoEvent.m_randomBoss = null;
        VersionInfo.versionType = type;
        game.StartPromoRun();
        Assert.Equal((draws, draws), (LogicMapPromoEvent.m_randomSecondSong != null, LogicMapPromoEvent.m_randomBoss != null));
    }
}
