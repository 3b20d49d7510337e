/*
 * Behaves like other maps without content, while its two checkpoints are static and stay null
 * until set.
 */
namespace Qvx.Game;

public class LogicMapPromoEvent : LogicMapToCome
{
    public static ModelStoryCheckpoint? m_randomSecondSong;
    public static ModelStoryCheckpoint? m_randomBoss;
}
