/*
 * Turns a game achievement into the plain record that the platform slot of ExternalAPIManager
 * accepts, and passes it on for unlocking or clearing. The task that comes back is dropped, so a
 * caller learns nothing of success or failure.
 */
namespace Qvx.Game;

public class MetaAchievement
{
    public string m_achievementStrId = "";
    public int m_achievementId;
    public int m_userId;
}

/// <summary>Asks the platform to unlock what was achieved, and does not wait for the answer.</summary>
public static class AchievementManager
{
    public static void UnlockAchievement(ModelAchievement achievementToUnlock, int userId)
    {
        // A null achievement is skipped here, so callers may pass one without checking.
        if (!achievementToUnlock.isNull) ExternalAPIManager.achievement.UnlockAchievement(GetMetaAchievement(achievementToUnlock, userId));
    }

    /// <summary>
    /// A missing id becomes empty text, because the record's field must not be null.
    /// </summary>
    public static MetaAchievement GetMetaAchievement(ModelAchievement modelAchievement, int userId) => new()
    {
        m_achievementStrId = modelAchievement.id ?? "",
        m_achievementId = modelAchievement.numericalId,
        m_userId = userId,
    };

    public static void UnlockForFirstPlayer(ModelAchievement achievement) => UnlockAchievement(achievement, 0);
    public static void UnlockForAllLocalPlayers(ModelAchievement achievement) => UnlockAchievement(achievement, 0);
    public static void ClearAchievement(ModelAchievement achievementToClear) =>
        ExternalAPIManager.achievement.ClearAchievement(GetMetaAchievement(achievementToClear, 0));
}
