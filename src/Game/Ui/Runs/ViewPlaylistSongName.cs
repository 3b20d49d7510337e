/*
 * Writes a song's artist and upper-case name into the text fields of its visual, and hides the
 * visual for the null song.
 */
namespace Qvx.Game;

/// <summary>A song and who made it. Long names have a field of their own.</summary>
public class ViewPlaylistSongName(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    const int LONG = 20;

    public ModelSoundTrack modelSong = ModelSoundTrackEnum.NULL;

    public override void refresh()
    {
        base.refresh();
        if (modelSong == null || visual == null) return;
        var name = modelSong.name.ToUpperInvariant();
        say("artistTxt", modelSong.artist, true);
        // Both fields get the name but one is shown: 19 characters use smallSongTxt, 20 use
        // longSongTxt.
        say("smallSongTxt", name, name.Length < LONG);
        say("longSongTxt", name, name.Length >= LONG);
        visual.visible = !modelSong.isNull;
    }

    void say(string field, string text, bool isShown)
    {
        if (visual!.getChildByName(field) is not TextField words) return;
        words.setFontPicking(FontPick.FONT_PICK_FROM_META);
        words.text = text;
        words.visible = isShown;
    }
}
