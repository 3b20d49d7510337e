namespace Qvx.Game;

/// <summary>The save cannot be read. Nothing is written before somebody has said what to do.</summary>
public class UI_SaveError : BootQuestion
{
    readonly Action? mOnClose;

    public UI_SaveError(Action? onClose) : base(ModelFlashAnimationEnum.UI_SAVEERROR_ANIM) => mOnClose = onClose;

    /// <summary>False when there is nothing to ask.</summary>
    public static bool createIfNeeded(Action? onClose)
    {
        if (!VersionInfo.SaveDataLoadError) return false;
        _ = new UI_SaveError(onClose);
        return true;
    }

    /// <summary>Yes is a new save; no goes on without one, and the file stays as it is.</summary>
    protected override void answer(bool isYes)
    {
        VersionInfo.SaveDataLoadError = false;
        VersionInfo.useSave = isYes;
        if (!isYes) return;
        SaveGameManager.instance.Clear();
        SaveGameManager.instance.Save();
    }

    protected override void next() => mOnClose?.Invoke();
}
