namespace Qvx.Game;

/// <summary>Asked once in the life of a save.</summary>
public class UI_PhotosensitiveMode : BootQuestion
{
    UI_PhotosensitiveMode() : base(ModelFlashAnimationEnum.UI_PHOTOSENSITIVE_ANIM) { }

    public static void createIfNeeded()
    {
        if (settings.askedPhotosensitiveMode) ContinueIntroFlow();
        else _ = new UI_PhotosensitiveMode();
    }

    /// <summary>The film flashes, so not everybody sees it.</summary>
    public static void ContinueIntroFlow()
    {
        if (settings.photosensitiveMode) MainGame.instance.startFromIntro();
        else FullScreenVideo.createKarvoskVideoToIntro();
    }

    protected override void answer(bool isYes)
    {
        settings.photosensitiveMode = isYes;
        settings.askedPhotosensitiveMode = true;
        SaveGameManager.instance.Save();
    }

    protected override void next() => ContinueIntroFlow();
}
