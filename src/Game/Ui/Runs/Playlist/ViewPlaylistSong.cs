/*
 * Draws one song row in a clip of its own, from the saved arcade progress and the place its owner
 * assigns. The owner sets indexInList and showIndex and then calls refresh, since changing the
 * fields redraws nothing. Movement is separate: gotoY sets a target and the easing effect carries
 * the clip there. The anim methods only add short effects to the number or the tick, and leave the
 * selection alone.
 */
namespace Qvx.Game;

/// <summary>One song in the list: its world, its ranks, and its place in the playlist. A locked one says how to open it.</summary>
public class ViewPlaylistSong : ViewBase
{
    const int LOCKED_MAP = 9;

    /// <summary>
    /// The order is fixed: refresh addresses these fields by index through say, and the constructor
    /// gives the first four the meta font.
    /// </summary>
    static readonly string[] TEXTS = ["nameTxt", "artistTxt", "bossNameTxt", "bossArtistTxt", "requirementTxt", "artistLockedTxt"];

    public readonly ModelStoryCheckpoint modelSong;
    public readonly FlashAnimationView animView;
    public readonly EffectGotoEaseOutUI gotoEaseOut;
    /// <summary>Its place in the playlist, or -1.</summary>
    public int indexInList = -1;
    /// <summary>
    /// When false, a selected row shows its tick instead of its number.
    /// </summary>
    public bool showIndex = true;
    readonly TextField?[] texts;
    readonly MovieClip? order, tick, shine;

    public ButtonSelect btnSong => (ButtonSelect)child("btnSong")!;
    public MovieClip clip => animView.anim!;

    public ViewPlaylistSong(Actor actor, DisplayObjectContainer container, ModelStoryCheckpoint song, ModelFlashAnimation look) : base(actor, container)
    {
        modelSong = song;
        animView = new FlashAnimationView(container);
        animView.setAnim(look);
        // The row's own clip replaces the container as the visual, so the child lookups below have
        // to come after this.
        setVisual(clip);
        texts = [.. TEXTS.Select(name => btnSong.getChildByName(name) as TextField)];
        (order, tick, shine) = (child("orderMc"), child("songSelected"), child("btnSong>rankHardMc"));
        foreach (var title in texts.Take(4)) title?.setFontPicking(FontPick.FONT_PICK_FROM_META);
        // The effect is registered on the actor and not on the row, so destroy must take it off
        // again.
        gotoEaseOut = EffectGotoEaseOutUI.addToActor(actor, 0, 0, clip);
        gotoEaseOut.ease.y = 0.2f;
        gotoEaseOut.threshold = 1;
    }

    public void gotoY(float y) => gotoEaseOut.gotoPos.y = y;
    public bool isSongSelected() => indexInList >= 0;
    public bool canShowOrder() => isSongSelected() && showIndex;
    /// <summary>
    /// A difficulty or song without progress gives the NULL object, so callers can chain calls
    /// without a null check.
    /// </summary>
    public MetaArcadeSongProgress getFromDiff(ModelGameDifficulty difficulty) =>
        MetaGameProgress.instance.metaArcadeProgress.getFromDiff(difficulty)?.getSongProgressFromOnModel(modelSong) ?? MetaArcadeSongProgress.NULL;
    /// <summary>
    /// The normal difficulty alone decides this; the hard one only supplies a rank in refresh.
    /// </summary>
    public bool isLocked() => !getFromDiff(ModelGameDifficultyEnum.NORMAL).isUnlocked();
    /// <summary>
    /// Frames 1 and 2 are an ordinary song unselected and selected, 3 and 4 the same for a boss
    /// battle. A selected boss gives 1 + 3 = 4.
    /// </summary>
    public int GetSongSelectedFrame() => (isSongSelected() ? 1 : 0) + (modelSong.isBossBattle() ? 3 : 1);

    public override void refresh()
    {
        base.refresh();
        // texts is assigned late in the constructor, so a refresh arriving before that has to stop
        // here.
        if (texts == null || destroyed) return;
        var progress = getFromDiff(ModelGameDifficultyEnum.NORMAL);
        bool isOpen = progress.isUnlocked(), isBoss = modelSong.isBossBattle(), isDemo = VersionInfo.isDemo();
        // Ordinary songs and bosses have separate name and artist fields. An open row shows one
        // pair; a locked row hides both and shows fields 4 and 5.
        say(0, modelSong.name.ToUpperInvariant(), isOpen && !isBoss);
        say(1, modelSong.artist, isOpen && !isBoss);
        say(2, modelSong.name.ToUpperInvariant(), isOpen && isBoss);
        say(3, modelSong.artist, isOpen && isBoss);
        say(4, (isDemo ? TextFactory.UNAVAILABLE_DEMO.getText() : progress.getRequirementStr()).ToUpperInvariant(), !isOpen);
        say(5, isDemo ? "" : modelSong.modelRequirement.getProgressTxt(), !isOpen);
        child("btnSong>mapMc")?.gotoAndStop(isOpen ? modelSong.getFrameOfWorld() : LOCKED_MAP);
        child("btnSong>rankMc")?.gotoAndStop(progress.modelRank.getRankFrameForPlayer(ModelPlayerEnum.PLAYER_1));
        shine?.gotoAndStop(getFromDiff(ModelGameDifficultyEnum.HARD).modelRank.getRankFrameForPlayer(ModelPlayerEnum.PLAYER_1));

        if (order != null)
        {
            order.visible = canShowOrder();
            order.gotoAndStop(isBoss ? 2 : 1);
            // indexInList counts from zero, so the first song reads 1. At -1 this writes 0, but
            // canShowOrder has already hidden the number.
            order.write("orderTxt", Utils.PutVirgules(indexInList + 1));
        }
        if (tick == null) return;
        // The number and the tick are never visible together. An open row without a number shows
        // this clip even when unselected, with the frame telling the two states apart.
        tick.visible = !canShowOrder() && isOpen;
        tick.gotoAndStop(GetSongSelectedFrame());
    }

    void say(int i, string text, bool isShown)
    {
        if (texts[i] is not { } field) return;
        field.text = text;
        field.visible = isShown;
    }

    /// <summary>Far away rows cost nothing.</summary>
    public void showBetween(float top, float bottom) => clip.visible = clip.y >= top && clip.y <= bottom;

    /// <summary>
    /// Only rewinds the light to its first frame; update then moves it one frame per call until the
    /// last, where it rests.
    /// </summary>
    public void flashSRank()
    {
        if (!destroyed) (shine?.firstChild as MovieClip)?.gotoAndStop(1);
    }

    public override void update()
    {
        base.update();
        // A hidden row skips this, so its light pauses and goes on from the same frame once the
        // row is visible.
        if (clip.visible && shine?.firstChild is MovieClip light && light.currentFrame < light.totalFrames) light.nextFrame();
    }

    void pop(MovieClip? part, float scale)
    {
        if (part != null) EffectScaleBackTo1.addToActorWithSpecificMc(actor!, part, scale, scale);
    }

    public void animAdd() => pop(order, 3);
    public void animIndexChanged() => pop(order, 1.5f);

    public void animRandomChanged()
    {
        pop(tick, 2);
        pop(order, 2);
    }

    public void animRemoved()
    {
        pop(tick, 0.25f);
        EffectFadeOut.addToActorWithSpecificMc(actor!, tick, 10, 0xFFFFFF);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        animView.destroy();
        gotoEaseOut.destroyAndRemoveFromActor();
    }
}
