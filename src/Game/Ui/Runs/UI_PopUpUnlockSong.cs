namespace Qvx.Game;

/// <summary>A new song can be played.</summary>
public class UI_PopUpUnlockSong : UI_PopUpNewOkOnly
{
    public UI_PopUpUnlockSong(ModelStoryCheckpoint song, Callback? onClose)
        : base(ModelFlashAnimationEnum.UI_POPUPOKONLY_ANIM, TextFactory.AUTO_SONG_UNLOCKED_0.getText(), song.name, song.artist) => okCallback = onClose;
}
