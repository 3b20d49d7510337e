/*
 * Passes on what happens to heroes, from the code that reports it to whoever has subscribed,
 * through one shared instance. Each Register method raises its event at once, so the listeners
 * have run before it returns, and an event without listeners is skipped. Besides the subscriptions
 * it holds two counters, and the count of deaths decides which death is the first. Clear has to
 * run between songs, or no later song would have a first death.
 */
namespace Qvx.Game;

/// <summary>What happens to the heroes is told here, and the rules of the ribbons listen.</summary>
public class RegisterManager
{
    public delegate void RibbonCallback(ModelPlayer pModelPlayer);
    public delegate void RibbonHealthCallback(ModelPlayer pModelPlayer, float currentHealth);
    public delegate void RibbonMoveCallback(ModelPlayer pModelPlayer, Point moveVector);
    public delegate void RibbonTimeCallback(ModelPlayer pModelPlayer, float elapsedTime);
    public delegate void RibbonActionOnAnotherPlayerCallback(ModelPlayer pModelPlayer, ModelPlayer pTargetPlayer, float px, float py);
    public delegate void RibbonPositionCallback(ModelPlayer pModelPlayer, float px, float py);

    public static readonly RegisterManager instance = new();

    /// <summary>Deaths and rewinds since the song began.</summary>
    public int numDeath, numRewind;

    public event RibbonCallback? DashCallback, DashHitCallback, FirstHitCallback, DeathCallback, FirstDeathCallback,
        GhostOutOfTheScreenCallback, CheckPointReachedCallback, LastCheckPointReachedCallback, NoMovementCallback;
    public event RibbonHealthCallback? HitCallback;
    public event RibbonMoveCallback? MoveCallback;
    public event RibbonTimeCallback? DangerZoneCallback;
    public event RibbonActionOnAnotherPlayerCallback? ResurectPlayerCallback;
    public event RibbonPositionCallback? positionCallback;

    public void RegisterDash(ModelPlayer pModelPlayer) => DashCallback?.Invoke(pModelPlayer);
    public void RegisterHit(ModelPlayer pModelPlayer, float currentHp) => HitCallback?.Invoke(pModelPlayer, currentHp);
    public void RegisterDashHit(ModelPlayer pModelPlayer) => DashHitCallback?.Invoke(pModelPlayer);
    public void RegisterFirstHit(ModelPlayer pModelPlayer) => FirstHitCallback?.Invoke(pModelPlayer);
    public void RegisterMove(ModelPlayer pModelPlayer, Point pMoveVector) => MoveCallback?.Invoke(pModelPlayer, pMoveVector);

    public void RegisterDeath(ModelPlayer pModelPlayer)
    {
        DeathCallback?.Invoke(pModelPlayer);
        // Listeners of DeathCallback have already run and saw the count without this death. The
        // first death is shared by all players: if A dies and then B, only A raises
        // FirstDeathCallback, until Clear sets the count back to zero.
        if (++numDeath == 1) FirstDeathCallback?.Invoke(pModelPlayer);
    }

    public void RegisterGhostFloatOutOfTheScreen(ModelPlayer pModelPlayer) => GhostOutOfTheScreenCallback?.Invoke(pModelPlayer);
    public void RegisterPlayerInDangerZone(ModelPlayer pModelPlayer, float pElapsedTime) => DangerZoneCallback?.Invoke(pModelPlayer, pElapsedTime);

    public void RegisterPlayerResurect(ModelPlayer pModelPlayer, ModelPlayer pTargetPlayer, float px, float py) =>
        ResurectPlayerCallback?.Invoke(pModelPlayer, pTargetPlayer, px, py);

    /// <summary>
    /// Raises one event or the other, never both, so a rule that must also cover the final
    /// checkpoint has to listen to both.
    /// </summary>
    public void RegisterCheckpoint(ModelPlayer pModelPlayer, bool isLastCheckpoint) =>
        (isLastCheckpoint ? LastCheckPointReachedCallback : CheckPointReachedCallback)?.Invoke(pModelPlayer);

    public void RegisterNoMovement(ModelPlayer pModelPlayer) => NoMovementCallback?.Invoke(pModelPlayer);
    public void RegisterPlayerPosition(ModelPlayer pModelPlayer, float px, float py) => positionCallback?.Invoke(pModelPlayer, px, py);

    /// <summary>
    /// Resets the counters only; listeners stay subscribed until they remove themselves.
    /// </summary>
    public void Clear() => numDeath = numRewind = 0;
}
