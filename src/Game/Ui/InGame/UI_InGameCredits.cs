/*
 * Shows title, artist and mode of a song, then removes itself. The clip runs to frame 59, where
 * onIdle stops it; after a hold of 130 closeToDestroy lets it run on, and the callback at its end
 * destroys the screen.
 */
namespace Qvx.Game;

/// <summary>What plays, and by whom.</summary>
public class UI_InGameCredits : UIBase
{
    const int IDLE = 59, HOLD = 130;

    public readonly ModelStoryCheckpoint modelSong;

    static MetaGameProgress progress => MetaGameProgress.instance;
    FlashAnimationView view => renderComponent!.animView;

    public UI_InGameCredits(ModelStoryCheckpoint pModelSong) : base(ModelFlashAnimationEnum.UI_INGAMELEVELCREDITS_ANIM)
    {
        modelSong = pModelSong;
        view.addEndCallback(new Callback(() => destroy()));
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(onIdle), IDLE);
        child("hardModeMc")?.gotoAndStop(1);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // Until the constructor has set modelSong, a refresh has nothing to write and ends here.
        if (modelSong == null) return;
        write("titleMc", "titleTxt", modelSong.name);
        write("artistMc", "artistTxt", modelSong.artist);
        bool isCasual = isCasualMode(), isHard = isHardMode();
        // Casual alone shows casualModeMc; casual with hard shows casualModeAddMc beside
        // hardModeMc; hard alone shows just the latter.
        show("casualModeMc", isCasual && !isHard);
        show("casualModeAddMc", isCasual && isHard);
        show("hardModeMc", isHard);
        refreshBy();
    }

    public void refreshBy()
    {
        var by = (modelSong.isRemix() ? TextFactory.REMIX_BY : TextFactory.AUTO_BY_0).getText();
        write("artistMc", "byTxt", by);
        // Together the two calls fill four fields: byTxt, byTxt2, by2Txt and by2Txt2.
        write("artistMc", "by2Txt", by);
    }

    // each text stands twice: in front and as its own shadow
    void write(string clip, string field, string text)
    {
        if (child(clip)?.getChildByName(field) is TextField front) front.text = text;
        if (child(clip)?.getChildByName(field + "2") is TextField back) back.text = text;
    }

    void show(string clip, bool b)
    {
        if (child(clip) is { } mc) mc.visible = b;
    }

    /// <summary>
    /// Assist counts in story mode only, so the setting may be on and this still false.
    /// </summary>
    public static bool isCasualMode() => progress.modelTypeOfGame.isStoryMode() && progress.metaOptions.metaOptionsSettings.assistModeEnabled;
    public static bool isHardMode() => progress.modelGameDifficulty.isHard();

    public void onIdle()
    {
        view.stop();
        CallbackWaitEffect.addWaitCallFctToActor(this, closeToDestroy, HOLD);
        // Stopped on frame 1 since the constructor, the hard mode clip begins 15 after the halt,
        // well within the hold.
        CallbackWaitEffect.addWaitCallFctToActor(this, () => child("hardModeMc")?.play(), 15);
    }

    public void closeToDestroy() => view.play();
}
