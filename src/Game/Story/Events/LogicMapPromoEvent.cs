using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The map of most stands. One of them draws its second and third level anew for every run.</summary>
public class LogicMapPromoEvent : LogicMapOfStand
{
    public static ModelStoryCheckpoint? m_randomSecondSong;
    public static ModelStoryCheckpoint? m_randomBoss;

    protected override (ModelStoryCheckpoint First, ModelStoryCheckpoint Second, ModelStoryCheckpoint Third) pickLevels()
    {
        var isDrawn = VersionInfo.isVersionType(VersionInfo.VersionType.PromoZOQEast18);
        return (PROMO_1, isDrawn && m_randomSecondSong is { } song ? song : PROMO_2, isDrawn && m_randomBoss is { } boss ? boss : PROMO_3);
    }
}
