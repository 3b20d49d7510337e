/*
 * Judges what a single player does, whatever the others do, one class for each ribbon. Rules built
 * on RibbonToKeep call lose() at the first breach, while the others set isCompleted when a goal is
 * reached or in CheckCompletion. Counters and start times live in the judge and begin when it is
 * made, so each song needs new ones. Except for the checkpoints, the handlers hear only of their
 * own player.
 */
using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Game;

// How a player was hit, dashed, moved and lived.

public class Ribbon_NoDamage(ModelPlayer player) : RibbonToKeep(player, RIBBON_RANK_S)
{
    public override void onHit(float currentHealth) => lose();
}

public class Ribbon_NoDeath(ModelPlayer player) : RibbonToKeep(player, RIBBON_RANK_A)
{
    public override void onDeath() => lose();
}

public class Ribbon_RankB(ModelPlayer player) : RibbonToKeep(player, RIBBON_RANK_B)
{
    int numDeath;

    public override void onDeath()
    {
        // The first death is forgiven, the second loses the ribbon.
        if (++numDeath >= 2) lose();
    }
}

public class Ribbon_NoDash(ModelPlayer player) : RibbonToKeep(player, RIBBON_NODASH)
{
    public override void onDash() => lose();
}

public class Ribbon_SlowPoke(ModelPlayer player) : RibbonToKeep(player, RIBBON_SLOW_POKE)
{
    const int MOST = 10;

    int numDash;

    public override void onDash()
    {
        // Ten dashes are still allowed; the eleventh loses.
        if (++numDash > MOST) lose();
    }
}

public class Ribbon_SpeedKing(ModelPlayer player) : RibbonBase(player, RIBBON_SPEED_KING)
{
    const int DASHES = 150;

    int numDash;

    public override void onDash() => isCompleted |= ++numDash >= DASHES;
}

/// <summary>However much a dash goes through, it counts once.</summary>
public class Ribbon_DangerZone(ModelPlayer player) : RibbonBase(player, RIBBON_DANGERZONE)
{
    const int DASHES = 20;

    bool isDashNew;
    int numDangerZoneDashedThrough;

    public override void onDash() => isDashNew = true;

    public override void onDashHit()
    {
        // A dash through three obstacles reports three hits, but only the first finds isDashNew
        // set. The flag is cleared even if the goal is not reached, and only the next dash sets it
        // again.
        if (isDashNew) isCompleted |= ++numDangerZoneDashedThrough >= DASHES;
        isDashNew = false;
    }
}

/// <summary>Hit right after a dash, again and again.</summary>
public class Ribbon_DeathWish(ModelPlayer player) : RibbonBase(player, RIBBON_DEATH_WISH)
{
    const int HITS = 3;
    const long AFTER_DASH = 25;

    long timeOfLastDash = NEVER;
    int numDangerZoneDashedIn;

    public override void onDash() => timeOfLastDash = now;

    public override void onHit(float currentHealth)
    {
        // The three hits need not follow each other, as nothing resets the count.
        if (isWithin(AFTER_DASH, timeOfLastDash)) isCompleted |= ++numDangerZoneDashedIn >= HITS;
        // One dash pays for one hit at most: after a dash at 100 and a hit at 110, another hit at
        // 115 no longer counts.
        timeOfLastDash = NEVER;
    }
}

public class Ribbon_DontStop(ModelPlayer player) : RibbonToKeep(player, RIBBON_DONT_STOP)
{
    bool endLevel;

    public override void onDeath() => lose();
    public override void onLastCheckpoint(ModelPlayer first) => endLevel = true;

    public override void onNoMovement()
    {
        // Standing still after the last checkpoint is allowed, but a death there still loses.
        if (!endLevel) lose();
    }
}

/// <summary>More than half of the time on the right of the screen.</summary>
public class Ribbon_ComeGetMe(ModelPlayer player) : RibbonBase(player, RIBBON_COME_GET_ME)
{
    int totalTick, totalTickOnRight;

    public override void onPosition(float px)
    {
        totalTick++;
        // The middle is where the camera stands at that moment; a hero exactly on it counts as
        // left.
        if (px > camera.px) totalTickOnRight++;
    }

    /// <summary>
    /// Measured in position reports, not in seconds: 6 of 10 on the right win, 5 of 10 do not, and
    /// no reports at all win nothing.
    /// </summary>
    public override void CheckCompletion() => isCompleted = totalTick - totalTickOnRight < totalTickOnRight;
}

public class Ribbon_WaitWhat(ModelPlayer player) : RibbonBase(player, RIBBON_WAIT_WHAT)
{
    const long EARLY = 5 * SECOND;

    /// <summary>
    /// The early seconds run from the making of the judge.
    /// </summary>
    readonly long initialTime = now;

    public override void onHit(float currentHealth) => isCompleted |= isWithin(EARLY, initialTime);
}

/// <summary>From full health to none in no time.</summary>
public class Ribbon_BadGameDesign(ModelPlayer player) : RibbonBase(player, RIBBON_BAD_GAMEDESIGN)
{
    const long NO_TIME = 15 * SECOND;

    long firstHitTime = NEVER;

    public override void onFirstHit() => firstHitTime = now;

    public override void onDeath()
    {
        isCompleted |= isWithin(NO_TIME, firstHitTime);
        // The next life needs a first hit of its own, or a later death could be measured from the
        // old one.
        firstHitTime = NEVER;
    }
}

/// <summary>More than half of the song with the last life, and never dead.</summary>
public class Ribbon_OnTheEdge(ModelPlayer player) : RibbonBase(player, RIBBON_ON_THE_EDGE)
{
    readonly long initialRibbonInitTime = now;
    long? timeStartAt1Health;
    bool alreadyDiedOnce;

    public override void onDeath() => alreadyDiedOnce = true;

    public override void onHit(float currentHealth)
    {
        if (currentHealth == 1) timeStartAt1Health = now;
    }

    /// <summary>
    /// Judge made at 0, last life from 400, end at 1000: 2 * 600 is more than 1000 and wins, while
    /// from 500 it only equals it and fails. Whoever never came down to exactly 1 health gets zero
    /// time and no ribbon.
    /// </summary>
    public override void CheckCompletion() => isCompleted = !alreadyDiedOnce && 2 * (now - (timeStartAt1Health ?? now)) > now - initialRibbonInitTime;
}
