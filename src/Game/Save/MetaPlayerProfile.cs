/*
 * Holds the player's points, online name, achievement flags and counters. Other classes write the
 * flags and counters directly, while points are added through AddBp, which stops at the largest
 * value. Encode and Decode use the same keys, and Decode falls back on the present value, so a key
 * missing from the save changes nothing.
 */
namespace Qvx.Game;

/// <summary>The account: beat points, and what unlocks songs and achievements.</summary>
public class MetaPlayerProfile
{
    public uint bp;
    /// <summary>What friends read online; empty until somebody has said it.</summary>
    public string name = "";
    /// <summary>It is asked once each time the game was started, so that it can be changed. Not saved.</summary>
    public bool isNameConfirmed;
    public bool hasMadePlaylistBossRun, hasMadePlaylist10Songs, hasFinishedRankSWithoutDash, hasCompleted1TrackWithoutDashing, hasFinishedChallengeWithRankA;
    public int numChallengeDash, numChallengeCompleted, numChallengeFriendsRescued, numRibbonAwarded;

    /// <summary>
    /// Adds in ulong so that the sum cannot wrap: 4,294,967,290 plus 10 stays at 4,294,967,295 and
    /// does not become 4.
    /// </summary>
    public void AddBp(uint pBp) => bp = (uint)Math.Min((ulong)bp + pBp, uint.MaxValue);

    public void Clear()
    {
        bp = 0;
        name = "";
        // A new flag or counter needs its place in Clear, Encode and Decode alike, or it outlives
        // a cleared profile or is lost on saving.
        hasMadePlaylistBossRun = hasMadePlaylist10Songs = hasFinishedRankSWithoutDash =
            hasCompleted1TrackWithoutDashing = hasFinishedChallengeWithRankA = false;
        numChallengeDash = numChallengeCompleted = numChallengeFriendsRescued = numRibbonAwarded = 0;
    }

    /// <summary>
    /// The keys are the save format: if one is renamed, Decode no longer finds the stored value and
    /// falls back. Flags are written through SaveValues.digit and read back through its
    /// counterpart, table.digit.
    /// </summary>
    public Dictionary<string, object?> Encode() => new()
    {
        ["bp"] = bp,
        ["name"] = name,
        ["hasMadePlaylistBossRun"] = SaveValues.digit(hasMadePlaylistBossRun),
        ["hasMadePlaylist10Songs"] = SaveValues.digit(hasMadePlaylist10Songs),
        ["hasCompleted1TrackWithoutDashing"] = SaveValues.digit(hasCompleted1TrackWithoutDashing),
        ["hasFinishedRankSWithoutDash"] = SaveValues.digit(hasFinishedRankSWithoutDash),
        ["hasFinishedChallengeWithRankA"] = SaveValues.digit(hasFinishedChallengeWithRankA),
        ["numChallengeDash"] = numChallengeDash,
        ["numChallengeCompleted"] = numChallengeCompleted,
        ["numChallengeFriendsRescued"] = numChallengeFriendsRescued,
        ["numRibbonAwarded"] = numRibbonAwarded,
    };

    public void Decode(Dictionary<string, object?>? table)
    {
        // Without a table the whole profile stays as it is.
        if (table == null) return;
        // An unsigned total can be greater than an int holds, so it is read by points, while the
        // int counters go through whole.
        bp = table.points("bp", bp);
        name = table.text("name", name);
        hasMadePlaylistBossRun = table.digit("hasMadePlaylistBossRun", hasMadePlaylistBossRun);
        hasMadePlaylist10Songs = table.digit("hasMadePlaylist10Songs", hasMadePlaylist10Songs);
        hasCompleted1TrackWithoutDashing = table.digit("hasCompleted1TrackWithoutDashing", hasCompleted1TrackWithoutDashing);
        hasFinishedRankSWithoutDash = table.digit("hasFinishedRankSWithoutDash", hasFinishedRankSWithoutDash);
        hasFinishedChallengeWithRankA = table.digit("hasFinishedChallengeWithRankA", hasFinishedChallengeWithRankA);
        numChallengeDash = table.whole("numChallengeDash", numChallengeDash);
        numChallengeCompleted = table.whole("numChallengeCompleted", numChallengeCompleted);
        numChallengeFriendsRescued = table.whole("numChallengeFriendsRescued", numChallengeFriendsRescued);
        numRibbonAwarded = table.whole("numRibbonAwarded", numRibbonAwarded);
    }
}
