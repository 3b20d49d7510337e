/*
 * Shows title, artist, album and sleeve of one song, and hides what the player has not unlocked.
 * SetSong only stores the song; refresh does the writing, and animNew adds the movement for a
 * change. The button row at the end puts the key names of the current keyboard layout on two of
 * its hints.
 */
namespace Qvx.Game;

/// <summary>The sleeve of a song, and who made it.</summary>
public class ViewSongInfo : ViewBase
{
    const string UNKNOWN = "???";

    static readonly string[] TEXTS = ["Song_Txt", "Artist_Txt", "Album_Txt"];

    /// <summary>
    /// Starts as the NULL object, so a refresh before SetSong shows the question marks instead of
    /// failing.
    /// </summary>
    public ModelStoryCheckpoint modelSong = ModelStoryCheckpointEnum.NULL;
    public readonly FlashAnimationView animView;

    DisplayObject? sleeve => child("albumContainerMc");

    public ViewSongInfo(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        // Without an album container in the artwork, an unattached sprite takes its place, so
        // animView exists in either case.
        animView = new FlashAnimationView(child("albumContainerMc") ?? (DisplayObjectContainer)new FlashSprite("nowhere"));
        animView.setAnim(ModelFlashAnimationEnum.FX_ALL_ALBUM);
        // The frames are album pictures, not an animation: refresh picks one by the album's icon.
        animView.stop();
        foreach (var name in TEXTS)
        {
            if (this.visual?.getChildByName(name) is not TextField field) continue;
            field.setFontPicking(FontPick.FONT_PICK_FROM_META);
            field.PATCH_forceSingleLine = name == "Album_Txt";
        }
    }

    public void SetSong(ModelStoryCheckpoint song) => modelSong = song;

    public override void refresh()
    {
        base.refresh();
        // animView is null if the base constructor triggers a refresh, because it is assigned only
        // afterwards.
        if (animView == null || destroyed) return;
        // The null test comes first, so the unlock check is not asked about the NULL song.
        var isKnown = !modelSong.isNull && modelSong.isUnlockedInPlaylist();
        write("Song_Txt", isKnown ? modelSong.name : UNKNOWN);
        write("Artist_Txt", isKnown ? modelSong.artist : UNKNOWN);
        write("Album_Txt", isKnown ? modelSong.modelAlbum.name : UNKNOWN);
        // Written for an unknown song too, but the line below then hides it.
        write("By_Txt", (modelSong.isRemix() ? TextFactory.REMIX_BY : TextFactory.AUTO_BY_0).getText());
        if (visual?.getChildByName("By_Txt") is { } by) by.visible = isKnown;
        if (sleeve != null) sleeve.visible = isKnown;
        // An unknown song leaves the previous album's frame in place, which does not show because
        // the sleeve is hidden.
        if (isKnown) animView.gotoAndStop(modelSong.modelAlbum.icon);
    }

    public void animNew()
    {
        if (visual == null || sleeve == null) return;
        EffectKickBackUI.addToActor(actor!, visual, 0, -5);
        EffectShakeRotateUI.addToActor(actor!, sleeve, 15);
    }

    public override void destroy()
    {
        // Lets the animation view be destroyed once, however often this is called.
        if (destroyed) return;
        base.destroy();
        animView.destroy();
    }
}

public class ViewButtonTutoPractice(Actor actor, DisplayObject? visual) : ViewButtonRow(actor, visual, "optionsMc", "backMc", "yMc", "okMc")
{
    public MovieClip? okMc => child("okMc");
    public MovieClip? optionsMc => child("optionsMc");
    public MovieClip? backMc => child("backMc");
    public MovieClip? yMc => child("yMc");

    public override void refresh()
    {
        base.refresh();
        // Each path leads to the label of one key hint. If the layout gives no name for the key,
        // or the label is missing, the text in the artwork stays.
        foreach (var (path, key) in new[] { ("optionsMc>oKeyMc>OKeyTxt", Keyboard.O), ("yMc>qKeyMc>qKeyTxt", Keyboard.Q) })
            if (InputManager.GetKeyForCurrentLayout(key) is { Length: > 0 } printed && visual?.getChildByPath(path) is TextField label)
                label.text = printed;
    }
}
