namespace Qvx.Game;

public static class AchievementManager
{
    public static void ClearAchievement(ModelAchievement achievement) { }
}
