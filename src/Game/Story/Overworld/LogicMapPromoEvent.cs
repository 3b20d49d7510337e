namespace Qvx.Game;

public class LogicMapPromoEvent : ActorComponent
{
    public static ModelStoryCheckpoint? m_randomSecondSong;
    public static ModelStoryCheckpoint? m_randomBoss;
}
