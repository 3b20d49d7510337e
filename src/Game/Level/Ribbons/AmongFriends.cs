/*
 * Judges how one player did compared with the others, one class for each ribbon. The handlers
 * collect deaths, rescues and checkpoints in fields, and isCompleted says whether the ribbon is
 * won. Most decide inside a handler, while Ribbon_First waits for CheckCompletion at the end of
 * the song. Checkpoint handlers run for every judge, whoever came first, so a rule about its own
 * player has to ask isOwn(first).
 */
using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Game;

// How a player fared among the others. Nobody wins any of these alone.

public class Ribbon_FirstDeath(ModelPlayer player) : RibbonBase(player, RIBBON_FIRST_BLOOD)
{
    public override void onFirstDeath() => isCompleted = hasFriends;
}

/// <summary>Dead, and the ghost still floats where friends can reach it.</summary>
public abstract class RibbonOfFloating(ModelPlayer pPlayer, ModelRibbon pModelRibbon) : RibbonBase(pPlayer, pModelRibbon)
{
    protected bool isFloating;

    public override void onDeath() => isFloating = true;
    public override void onGhostOutOfTheScreen() => isFloating = false;
    public override void onRescued(ModelPlayer friend) => isFloating = false;
    public override void onCheckpoint(ModelPlayer first) => isFloating = false;
}

/// <summary>The last friend dies while the player waits for help.</summary>
public class Ribbon_AwCmon(ModelPlayer player) : RibbonOfFloating(player, RIBBON_AW_CMON)
{
    /// <summary>
    /// Needs the player's own death to have come earlier, with neither rescue nor checkpoint since,
    /// and a count of exactly one hero when the friend's death is reported.
    /// </summary>
    public override void onDeathOfFriend(ModelPlayer friend) => isCompleted |= isFloating && hasFriends && heroesInPlay == 1;
}

public class Ribbon_SavedByTheBell(ModelPlayer player) : RibbonOfFloating(player, RIBBON_SAVED_BY_THEBELL)
{
    public override void onCheckpoint(ModelPlayer first)
    {
        // Must be decided before the base handler runs, because that one clears isFloating.
        isCompleted |= isFloating && hasFriends && !isOwn(first);
        base.onCheckpoint(first);
    }
}

/// <summary>All made it but one.</summary>
public class Ribbon_CompleteDeadAlone(ModelPlayer player) : RibbonBase(player, RIBBON_ONLY_DEAD)
{
    /// <summary>
    /// With four active players, three must be in play and the missing one must be this player.
    /// </summary>
    public override void onLastCheckpoint(ModelPlayer first) =>
        isCompleted = hasFriends && heroesInPlay == activePlayers - 1 && !scene.isInPlay(modelPlayerToCheck);
}

public class Ribbon_SoleSurvivor(ModelPlayer player) : RibbonBase(player, RIBBON_SOLE_SURVIVOR)
{
    public override void onLastCheckpoint(ModelPlayer first) => isCompleted = isOwn(first) && hasFriends && heroesInPlay == 1;
}

public class Ribbon_StrongFinish(ModelPlayer player) : RibbonBase(player, RIBBON_STRONG_FINISH)
{
    public override void onLastCheckpoint(ModelPlayer first) => isCompleted = hasFriends && heroesInPlay == activePlayers;
}

public class Ribbon_TeamCarrier(ModelPlayer player) : RibbonBase(player, RIBBON_TEAM_CARRIER)
{
    /// <summary>
    /// The last checkpoint does not count here, as it arrives through onLastCheckpoint instead.
    /// </summary>
    public override void onCheckpoint(ModelPlayer first) => isCompleted |= isOwn(first) && hasFriends && heroesInPlay <= 1;
}

/// <summary>At every checkpoint a single one was left, whoever it was.</summary>
public class Ribbon_NeverSayDie(ModelPlayer player) : RibbonToKeep(player, RIBBON_NEVER_SAY_DIE, hasFriends)
{
    public override void onCheckpoint(ModelPlayer first)
    {
        if (heroesInPlay != 1) lose();
    }
}

/// <summary>First at more checkpoints than anybody else.</summary>
public class Ribbon_First(ModelPlayer player) : RibbonBase(player, RIBBON_FIRST)
{
    /// <summary>
    /// Indexed by playerId, so ids must stay within 0 to 4.
    /// </summary>
    readonly int[] numCheckpoint = new int[5];

    public override void onCheckpoint(ModelPlayer first)
    {
        if (hasFriends && !first.isNull) numCheckpoint[first.playerId]++;
    }

    public override void onExchange(ModelPlayer one, ModelPlayer other)
    {
        // The counts follow the players when two of them trade places, otherwise each would go on
        // with the other's score.
        base.onExchange(one, other);
        (numCheckpoint[one.playerId], numCheckpoint[other.playerId]) = (numCheckpoint[other.playerId], numCheckpoint[one.playerId]);
    }

    public override void CheckCompletion()
    {
        var own = numCheckpoint[modelPlayerToCheck.playerId];
        // The player's own count is among those compared, so exactly one match means no tie: 3
        // against 2 and 1 wins, 3 against 3 gives two matches and fails.
        isCompleted = own > 0 && numCheckpoint.Count(others => others >= own) == 1;
    }
}

/// <summary>Not given out.</summary>
public class Ribbon_NoRemorse(ModelPlayer player) : RibbonBase(player, RIBBON_NO_REMORSE)
{
    const int FRIENDS = 3;

    int numFriendFloatOutOfScreen;

    /// <summary>
    /// Counts ghosts lost, not different friends: the same friend drifting away three times is
    /// enough.
    /// </summary>
    public override void onFriendOutOfTheScreen() => isCompleted |= ++numFriendFloatOutOfScreen >= FRIENDS;
}

/// <summary>More than half of the song dead. Not given out.</summary>
public class Ribbon_RoughDay(ModelPlayer player) : RibbonBase(player, RIBBON_ROUGH_DAY)
{
    readonly long initialRibbonInitTime = now;
    long? timeOfDeath;
    long totalTimeSpentDead;

    public override void onDeath() => timeOfDeath = now;
    public override void onRescued(ModelPlayer friend) => BackToLife();
    public override void onCheckpoint(ModelPlayer first) => BackToLife();
    /// <summary>
    /// Doubling avoids a division: of 100 units, 51 dead give 102 and win, 50 give 100 and do not.
    /// </summary>
    public override void onLastCheckpoint(ModelPlayer first) => isCompleted = hasFriends && 2 * totalTimeSpentDead > now - initialRibbonInitTime;

    void BackToLife()
    {
        // Without an open death the difference is zero, so checkpoints reached alive add nothing.
        totalTimeSpentDead += now - (timeOfDeath ?? now);
        timeOfDeath = null;
    }
}
