namespace Qvx.Game;

public class LogicMapPromoEvent : LogicMap
{
    public static ModelStoryCheckpoint? m_randomSecondSong;
    public static ModelStoryCheckpoint? m_randomBoss;
}
