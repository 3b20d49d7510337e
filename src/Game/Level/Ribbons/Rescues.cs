using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Game;

/// <summary>One for each number of rescues; only the last is open upwards.</summary>
public class Ribbon_RescueFriend(Hero hero, int numFriendToRescue, bool canBreakRescueCap) : RibbonBase(hero, getFromId("ribbon_Rescue" + numFriendToRescue))
{
    int rescueCount;

    public override void onRescue(ModelPlayer friend, float px)
    {
        rescueCount++;
        isCompleted = rescueCount == numFriendToRescue || canBreakRescueCap && rescueCount > numFriendToRescue;
    }
}

public class Ribbon_NoShapeLeftBehind(Hero hero) : RibbonBase(hero, RIBBON_NO_SHAPE_LEFT_BEHIND)
{
    readonly HashSet<ModelPlayer> resurectedFriends = [];

    public override void onRescue(ModelPlayer friend, float px)
    {
        resurectedFriends.Add(friend);
        isCompleted |= resurectedFriends.Count >= activePlayers - 1;
    }
}

/// <summary>Rescued, and at once on the way to the next friend.</summary>
public class Ribbon_MyTurn(Hero hero) : RibbonBase(hero, RIBBON_MY_TURN)
{
    const long JUST = 5 * SECOND;

    long myResurectTime = NEVER;

    public override void onRescued(ModelPlayer friend) => myResurectTime = now;
    public override void onRescue(ModelPlayer friend, float px) => isCompleted |= isWithin(JUST, myResurectTime);
}

/// <summary>There before the friend has floated for long.</summary>
public class Ribbon_IGotYourBack(Hero hero) : RibbonBase(hero, RIBBON_I_GOT_YOUR_BACK)
{
    const long JUST = 2 * SECOND;

    readonly Dictionary<ModelPlayer, long> timeOfDeath = [];

    public override void onDeathOfFriend(ModelPlayer friend) => timeOfDeath[friend] = now;
    public override void onRescue(ModelPlayer friend, float px) => isCompleted |= isWithin(JUST, timeOfDeath.GetValueOrDefault(friend, NEVER));
}

/// <summary>Three in a row with the last life, and never dead before.</summary>
public class Ribbon_Fearless(Hero hero) : RibbonBase(hero, RIBBON_FEARLESS)
{
    const int RESCUES = 3;

    int numRescue;
    bool alreadyDiedOnce;

    public override void onDeath() => alreadyDiedOnce = true;

    public override void onRescue(ModelPlayer friend, float px)
    {
        if (alreadyDiedOnce) return;
        numRescue = Hero.getHeroFromModelPlayer(modelPlayerToCheck)?.lifeComponent.hp == 1 ? numRescue + 1 : 0;
        isCompleted |= numRescue >= RESCUES;
    }
}

/// <summary>Two who rescued each other twice.</summary>
public class Ribbon_BFF(Hero hero) : RibbonBase(hero, RIBBON_BFF)
{
    const int TIMES = 2;

    readonly Dictionary<ModelPlayer, int> iRescued = [], rescuedMe = [];

    public override void onRescue(ModelPlayer friend, float px) => count(iRescued, friend);
    public override void onRescued(ModelPlayer friend) => count(rescuedMe, friend);

    void count(Dictionary<ModelPlayer, int> times, ModelPlayer friend)
    {
        times[friend] = times.GetValueOrDefault(friend) + 1;
        isCompleted |= iRescued.GetValueOrDefault(friend) >= TIMES && rescuedMe.GetValueOrDefault(friend) >= TIMES;
    }
}

/// <summary>Ghosts drift to the left and are lost there.</summary>
public class Ribbon_CloseShave(Hero hero) : RibbonBase(hero, RIBBON_CLOSE_SHAVE)
{
    const float EDGE = 0.15f;

    public override void onRescue(ModelPlayer friend, float px) => isCompleted |= px < camera.boundsFOV.x + EDGE * camera.boundsFOV.width;
}

public class Ribbon_DeadWeight(Hero hero) : RibbonBase(hero, RIBBON_DEAD_WEIGHT)
{
    const int RESCUES = 3;

    int numRescue;

    public override void onRescued(ModelPlayer friend) => isCompleted |= ++numRescue >= RESCUES;
}

public class Ribbon_OneMoreTime(Hero hero) : RibbonBase(hero, RIBBON_ONE_MORE_TIME)
{
    const long JUST = 5 * SECOND;

    long lastRescueTime = NEVER;

    public override void onRescued(ModelPlayer friend) => lastRescueTime = now;
    public override void onDeath() => isCompleted |= isWithin(JUST, lastRescueTime);
}

public class Ribbon_Sacrifice(Hero hero) : RibbonBase(hero, RIBBON_SACRIFICE)
{
    const long JUST = 2 * SECOND;

    long lastFriendResurectTime = NEVER;

    public override void onRescue(ModelPlayer friend, float px) => lastFriendResurectTime = now;
    public override void onDeath() => isCompleted |= isWithin(JUST, lastFriendResurectTime);
}

/// <summary>Down again and again, and nobody comes.</summary>
public class Ribbon_HuhGuys(Hero hero) : RibbonBase(hero, RIBBON_HUH_GUYS)
{
    const int DEATHS = 3;

    int numDeath;

    public override void onRescued(ModelPlayer friend) => numDeath = 0;

    public override void onDeath()
    {
        if (hasFriends) isCompleted |= ++numDeath >= DEATHS;
    }
}

/// <summary>Neither rescued anybody nor was first anywhere.</summary>
public class Ribbon_Supervisor(Hero hero) : RibbonToKeep(hero, RIBBON_SUPERVISOR, hasFriends)
{
    public override void onRescue(ModelPlayer friend, float px) => lose();

    public override void onCheckpoint(ModelPlayer first)
    {
        if (isOwn(first)) lose();
    }
}
