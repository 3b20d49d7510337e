/*
 * Asks about flashing images, stores the answer and goes on through a callback, which is called at
 * once if the question has been asked before.
 */
namespace Qvx.Game;

/// <summary>Asked once in the life of a save.</summary>
public class UI_PhotosensitiveMode : BootQuestion
{
    readonly Callback onAnswered;

    UI_PhotosensitiveMode(Callback onAnswered) : base(ModelFlashAnimationEnum.UI_PHOTOSENSITIVE_ANIM) => this.onAnswered = onAnswered;

    public static void createIfNeeded() => createIfNeeded(new Callback(ContinueIntroFlow));

    public static void createIfNeeded(Callback next)
    {
        if (settings.askedPhotosensitiveMode) next.call();
        else _ = new UI_PhotosensitiveMode(next);
    }

    /// <summary>The film flashes, so not everybody sees it.</summary>
    public static void ContinueIntroFlow()
    {
        // Reads the stored answer, so in the flow answer must have run before next.
        if (settings.photosensitiveMode) MainGame.instance.startFromIntro();
        else FullScreenVideo.createKarvoskVideoToIntro();
    }

    protected override void answer(bool isYes)
    {
        settings.photosensitiveMode = isYes;
        // Set for yes and no alike, before saving; otherwise a no would be asked again at the next
        // start.
        settings.askedPhotosensitiveMode = true;
        SaveGameManager.instance.Save();
    }

    protected override void next() => onAnswered.call();
}
