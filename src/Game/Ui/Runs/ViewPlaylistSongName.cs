namespace Qvx.Game;

/// <summary>A song and who made it. Long names have a field of their own.</summary>
public class ViewPlaylistSongName(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    const int LONG = 20;

    public ModelSoundTrack modelSong = ModelSoundTrackEnum.NULL;

    public override void refresh()
    {
        base.refresh();
        var name = modelSong.name.ToUpperInvariant();
        write("artistTxt", modelSong.artist);
        write("smallSongTxt", name.Length < LONG ? name : "");
        write("longSongTxt", name.Length < LONG ? "" : name);
    }
}
