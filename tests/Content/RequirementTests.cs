/*
 * Checks when the goals for level and party rewards count as reached, and what they show of the
 * progress. Goals read the player profile of the current game progress, so a test writes numbers
 * into that profile and asks the goal again. The remaining tests pin the places and values in the
 * tables.
 */
using Level = Qvx.Game.ModelRequirementLevelEnum;
using Party = Qvx.Game.ModelRequirementPartyEnum;

namespace Qvx.Tests.Content;

public class RequirementTests
{
    readonly MetaPlayerProfile profile;

    public RequirementTests()
    {
        GameStatics.reset();
        // Fetched after the reset, since a field initializer would run before it and could pick up
        // a profile no longer in use.
        profile = MetaGameProgress.instance.metaPlayerProfile;
    }

    [Fact]
    public void Goals_count_what_players_did()
    {
        var dashes = Level.REQUIREMENT_CHALLENGE_DASH_1000;
        profile.numChallengeDash = 999;
        // The limit is inclusive: 999 is too few, 1000 is enough.
        Assert.False(dashes.isSatisfied());
        profile.numChallengeDash = 1000;
        Assert.True(dashes.isSatisfied());

        profile.numChallengeFriendsRescued = 10;
        profile.numChallengeCompleted = 49;
        // Met with 10 friends and 49 completed challenges, so do not read the limit off the name.
        Assert.True(Level.REQUIREMENT_CHALLENGE_SAVE_50_FRIENDS.isSatisfied());
        Assert.False(Level.REQUIREMENT_PLAY_CHALLENGE_75.isSatisfied());
        // Goals that ask for nothing are met from the start.
        Assert.True(Level.REQUIREMENT_NONE.isSatisfied() && Level.NULL.isSatisfied());

        Assert.False(Party.REQUIREMENT_PLAYLIST_10.isSatisfied());
        profile.hasMadePlaylist10Songs = true;
        Assert.True(Party.REQUIREMENT_PLAYLIST_10.isSatisfied());
        Assert.False(Party.REQUIREMENT_PLAYLIST_BOSS_RUN.isSatisfied());
    }

    [Fact]
    public void Progress_is_shown_where_there_is_a_way_to_go()
    {
        profile.bp = 1500;
        Assert.Equal(("(1500/2000)", ""), (Level.REQUIREMENT_BP_2000.getProgressTxt(), Party.REQUIREMENT_NO_DASH.getProgressTxt()));
        // 1500 of 2000 is 75 percent.
        Assert.Equal(75, Level.REQUIREMENT_BP_2000.getCompletionPercent());
    }

    [Fact]
    public void The_ladders_have_their_places()
    {
        Assert.Equal((24, 11), (Level.getNum(), Party.getNum()));
        Assert.Equal((2000, 100, 0), (Level.getFromIndex(8).valueToReach, Level.getFromIndex(20).valueToReach, Level.getFromIndex(23).valueToReach));
        Assert.Equal(["requirementLevel0", "requirementParty10"], [Level.getFromIndex(0).id!, Party.getFromIndex(10).id!]);
        // The var pattern matches anything; it only gives the row a short name for the three
        // questions.
        Assert.True(Party.REQUIREMENT_BEAT_EVERY_RANK_S_HARD is var last && last.isSecret() && last.isRank() && last.isDiff());
    }

    [Fact]
    public void Lobbies_exchange_the_value_of_the_difficulty()
    {
        // Only 2 finds a difficulty here; 0 and 4 give a row with an empty id.
        Assert.Equal(["", "hardDifficulty", ""], new[] { 0, 2, 4 }.Select(value => ModelGameDifficultyEnum.getFromDiffValue(value).id));
        Assert.Equal((26, "ACH_LEVEL_EXTRA_10"), (ModelAchievementEnum.ALL[25].numericalId, ModelAchievementEnum.ALL[25].id));
    }
}
