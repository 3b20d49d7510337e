/*
 * Holds a song and an optional close callback in readonly fields.
 */
namespace Qvx.Game;

public class UI_PopUpUnlockSong(ModelStoryCheckpoint song, Callback? onClose) : UIBase
{
    public readonly ModelStoryCheckpoint song = song;
    public readonly Callback? onClose = onClose;
}
