namespace Qvx.Game;

/// <summary>Judges one player for one ribbon, from the start of a song to its end. A rule overrides what it has to hear of.</summary>
public abstract class RibbonBase(ModelPlayer pPlayer, ModelRibbon pModelRibbon)
{
    protected const long SECOND = EngineTime.STEPS_PER_SECOND;
    protected const long NEVER = long.MinValue / 2;

    public ModelPlayer modelPlayerToCheck { get; private set; } = pPlayer;
    public readonly ModelRibbon ribbonToUnlock = pModelRibbon;
    /// <summary>As things stand; the end of the song decides.</summary>
    public bool isCompleted;

    protected static RibbonScene scene => RibbonScene.scene;
    protected static long now => scene.now;
    protected static int activePlayers => scene.activePlayers;
    protected static bool hasFriends => activePlayers > 1;
    protected static int heroesInPlay => scene.heroesInPlay;
    protected static CameraFlash camera => CameraFlash.mainCamera;

    protected static bool isWithin(long steps, long since) => now - since <= steps;
    public bool isOwn(ModelPlayer player) => player.isEquals(modelPlayerToCheck);

    /// <summary>The song is over; the verdict is read next.</summary>
    public virtual void CheckCompletion() { }

    /// <summary>Two have changed places. Each is judged by what he has done himself.</summary>
    public virtual void onExchange(ModelPlayer one, ModelPlayer other) =>
        modelPlayerToCheck = isOwn(one) ? other : isOwn(other) ? one : modelPlayerToCheck;

    // the player's own
    public virtual void onDash() { }
    public virtual void onDashHit() { }
    public virtual void onFirstHit() { }
    public virtual void onHit(float currentHealth) { }
    public virtual void onDeath() { }
    public virtual void onFirstDeath() { }
    public virtual void onGhostOutOfTheScreen() { }
    public virtual void onNoMovement() { }
    public virtual void onPosition(float px) { }
    /// <summary>The player rescues a friend where its ghost floats.</summary>
    public virtual void onRescue(ModelPlayer friend, float px) { }
    public virtual void onRescued(ModelPlayer friend) { }

    // what happens to others, and to all
    public virtual void onDeathOfFriend(ModelPlayer friend) { }
    public virtual void onFriendOutOfTheScreen() { }
    /// <summary>Who was the first to pass it.</summary>
    public virtual void onCheckpoint(ModelPlayer first) { }
    public virtual void onLastCheckpoint(ModelPlayer first) { }
}

/// <summary>Won unless the player spoils it.</summary>
public abstract class RibbonToKeep : RibbonBase
{
    protected RibbonToKeep(ModelPlayer player, ModelRibbon pModelRibbon, bool canBeWon = true) : base(player, pModelRibbon) => isCompleted = canBeWon;

    protected void lose() => isCompleted = false;
}
