/*
 * Decides from reports of rescues, deaths and checkpoints whether one player earns a ribbon.
 * StoryJudge replays a song in order: a rescue reaches the rescuer's rules as onRescue, then the
 * saved friend's as onRescued; a death reaches the victim's as onDeath and the others' as
 * onDeathOfFriend. Time, lives and number of players are read from RibbonScene.scene at that
 * moment. Rules that use |= keep a ribbon once won, while Ribbon_RescueFriend and
 * Ribbon_Supervisor can still lose it.
 */
using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Game;

/// <summary>One for each number of rescues; only the last is open upwards.</summary>
public class Ribbon_RescueFriend(ModelPlayer player, int numFriendToRescue, bool canBreakRescueCap)
    : RibbonBase(player, getFromId("ribbon_Rescue" + numFriendToRescue))
{
    int rescueCount;

    public override void onRescue(ModelPlayer friend, float px)
    {
        rescueCount++;
        // A plain assignment, so one rescue too many takes the ribbon back: with numFriendToRescue
        // 3 it is won at the third and lost at the fourth. With canBreakRescueCap it stays won.
        isCompleted = rescueCount == numFriendToRescue || canBreakRescueCap && rescueCount > numFriendToRescue;
    }
}

public class Ribbon_NoShapeLeftBehind(ModelPlayer player) : RibbonBase(player, RIBBON_NO_SHAPE_LEFT_BEHIND)
{
    readonly HashSet<ModelPlayer> resurectedFriends = [];

    public override void onRescue(ModelPlayer friend, float px)
    {
        // A friend who has left is reported as ModelPlayerEnum.NULL, which does not tell who it
        // was, so it is not counted.
        if (!friend.isNull) resurectedFriends.Add(friend);
        // Different friends count, not rescues: among 4 players it takes 3 of them, and saving one
        // twice adds nothing.
        isCompleted |= resurectedFriends.Count >= activePlayers - 1;
    }
}

/// <summary>Rescued, and at once on the way to the next friend.</summary>
public class Ribbon_MyTurn(ModelPlayer player) : RibbonBase(player, RIBBON_MY_TURN)
{
    const long JUST = 5 * SECOND;

    /// <summary>
    /// NEVER lies so far back that now - NEVER exceeds JUST, yet does not overflow as long.MinValue
    /// itself could.
    /// </summary>
    long myResurectTime = NEVER;

    public override void onRescued(ModelPlayer friend) => myResurectTime = now;
    public override void onRescue(ModelPlayer friend, float px) => isCompleted |= isWithin(JUST, myResurectTime);
}

/// <summary>There before the friend has floated for long.</summary>
public class Ribbon_IGotYourBack(ModelPlayer player) : RibbonBase(player, RIBBON_I_GOT_YOUR_BACK)
{
    const long JUST = 2 * SECOND;

    readonly Dictionary<ModelPlayer, long> timeOfDeath = [];

    public override void onDeathOfFriend(ModelPlayer friend) => timeOfDeath[friend] = now;
    /// <summary>
    /// The latest death of the friend counts; without a known one NEVER keeps the ribbon from being
    /// won.
    /// </summary>
    public override void onRescue(ModelPlayer friend, float px) => isCompleted |= isWithin(JUST, timeOfDeath.GetValueOrDefault(friend, NEVER));
}

/// <summary>Three in a row with the last life, and never dead before.</summary>
public class Ribbon_Fearless(ModelPlayer player) : RibbonBase(player, RIBBON_FEARLESS)
{
    const int RESCUES = 3;

    int numRescue;
    bool alreadyDiedOnce;

    public override void onDeath() => alreadyDiedOnce = true;

    public override void onRescue(ModelPlayer friend, float px)
    {
        if (alreadyDiedOnce) return;
        // A rescue with more than the last life starts the row again: two with it, one without,
        // one with it gives 1.
        numRescue = scene.hasLastLife(modelPlayerToCheck) ? numRescue + 1 : 0;
        isCompleted |= numRescue >= RESCUES;
    }
}

/// <summary>Two who rescued each other twice.</summary>
public class Ribbon_BFF(ModelPlayer player) : RibbonBase(player, RIBBON_BFF)
{
    const int TIMES = 2;

    readonly Dictionary<ModelPlayer, int> iRescued = [], rescuedMe = [];

    public override void onRescue(ModelPlayer friend, float px) => count(iRescued, friend);
    public override void onRescued(ModelPlayer friend) => count(rescuedMe, friend);

    public override void onExchange(ModelPlayer one, ModelPlayer other)
    {
        base.onExchange(one, other);
        // The counts are kept by player, so they must change places too: 2 for one and 0 for the
        // other become 0 and 2. Both old values are read before either is written.
        foreach (var times in new[] { iRescued, rescuedMe })
            (times[one], times[other]) = (times.GetValueOrDefault(other), times.GetValueOrDefault(one));
    }

    void count(Dictionary<ModelPlayer, int> times, ModelPlayer friend)
    {
        times[friend] = times.GetValueOrDefault(friend) + 1;
        isCompleted |= iRescued.GetValueOrDefault(friend) >= TIMES && rescuedMe.GetValueOrDefault(friend) >= TIMES;
    }
}

public class Ribbon_CloseShave(ModelPlayer player) : RibbonBase(player, RIBBON_CLOSE_SHAVE)
{
    public override void onRescue(ModelPlayer friend, float px) => isCompleted |= scene.isNearEdge(px);
}

public class Ribbon_DeadWeight(ModelPlayer player) : RibbonBase(player, RIBBON_DEAD_WEIGHT)
{
    const int RESCUES = 3;

    int numRescue;

    public override void onRescued(ModelPlayer friend) => isCompleted |= ++numRescue >= RESCUES;
}

public class Ribbon_OneMoreTime(ModelPlayer player) : RibbonBase(player, RIBBON_ONE_MORE_TIME)
{
    const long JUST = 5 * SECOND;

    long lastRescueTime = NEVER;

    public override void onRescued(ModelPlayer friend) => lastRescueTime = now;
    /// <summary>
    /// The limit itself still counts: a death exactly 5 seconds after the last rescue wins, one
    /// step later does not.
    /// </summary>
    public override void onDeath() => isCompleted |= isWithin(JUST, lastRescueTime);
}

public class Ribbon_Sacrifice(ModelPlayer player) : RibbonBase(player, RIBBON_SACRIFICE)
{
    const long JUST = 2 * SECOND;

    long lastFriendResurectTime = NEVER;

    public override void onRescue(ModelPlayer friend, float px) => lastFriendResurectTime = now;
    public override void onDeath() => isCompleted |= isWithin(JUST, lastFriendResurectTime);
}

/// <summary>Down again and again, and nobody comes.</summary>
public class Ribbon_HuhGuys(ModelPlayer player) : RibbonBase(player, RIBBON_HUH_GUYS)
{
    const int DEATHS = 3;

    int numDeath;

    public override void onRescued(ModelPlayer friend) => numDeath = 0;

    public override void onDeath()
    {
        // Only onRescued clears the count, a return by rewind does not. Deaths while alone are
        // left out.
        if (hasFriends) isCompleted |= ++numDeath >= DEATHS;
    }
}

/// <summary>Neither rescued anybody nor was first anywhere.</summary>
public class Ribbon_Supervisor(ModelPlayer player) : RibbonToKeep(player, RIBBON_SUPERVISOR, hasFriends)
{
    public override void onRescue(ModelPlayer friend, float px) => lose();

    public override void onCheckpoint(ModelPlayer first)
    {
        // The end of the song is reported to onLastCheckpoint instead, so being first there costs
        // nothing.
        if (isOwn(first)) lose();
    }
}
