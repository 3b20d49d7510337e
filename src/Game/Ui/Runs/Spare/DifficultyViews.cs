/*
 * Turns a difficulty, and the rank reached at it, into a frame number of a movie clip. The model
 * fields have to be set first and refresh called afterwards: only refresh works out the frame and
 * jumps to it, so a changed field alone leaves the picture as it was.
 */
namespace Qvx.Game;

/// <summary>A picture for each difficulty.</summary>
public class ViewDiffDetails : ViewBase
{
    public ModelGameDifficulty modelDiff = ModelGameDifficultyEnum.NORMAL;

    public ViewDiffDetails(Actor pScreen, DisplayObject? pVisual) : base(pScreen, pVisual) => visualMc?.gotoAndStop(1);

    public override void refresh()
    {
        base.refresh();
        if (modelDiff != null) visualMc?.gotoAndStop(getFrame());
    }

    public int getFrame() => modelDiff.isHard() ? 2 : modelDiff.isExpert() ? 3 : 1;
    public void animFlash() { }
}

/// <summary>The rank of a song at one difficulty: four frames each.</summary>
public class ViewDiffProgressLevel : ViewBase
{
    public ModelGameDifficulty modelDiff = ModelGameDifficultyEnum.NORMAL;
    public ModelStoryCheckpoint modelStory = ModelStoryCheckpointEnum.NULL;

    public ViewDiffProgressLevel(Actor screen, DisplayObject? mc) : base(screen, mc) => visualMc?.gotoAndStop(1);

    public override void refresh()
    {
        base.refresh();
        if (modelDiff != null) visualMc?.gotoAndStop(getFrameOnDifficulty() + getCompletionValue());
    }

    /// <summary>
    /// The first frame of the block for this difficulty; refresh adds the rank's frame to it. Hard
    /// with a rank frame of 2 lands on 5 + 2 = 7, and with no progress found on 5 itself.
    /// </summary>
    public int getFrameOnDifficulty() => modelDiff.isEquals(ModelGameDifficultyEnum.NORMAL) ? 1 : modelDiff.isHard() ? 5 : 9;
    public int getCompletionValue() =>
        MetaGameProgress.instance.metaArcadeProgress.getFromDiff(modelDiff)?.getSongProgressFromOnModel(modelStory).modelRank.frame ?? 0;
    public void animFlashWithWait(int wait) => CallbackWaitEffect.addWaitCallFctToActor(actor!, animFlash, wait / 2);
    public void animFlash() => EffectKickBackUI.addToActor(actor!, visualRaw!, 0, -5);
}
