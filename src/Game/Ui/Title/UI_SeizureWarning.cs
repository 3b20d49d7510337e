/*
 * Holds the warning for a counted number of updates and then closes into a callback, reading no
 * input on the way. The count waits for onIdle, so the opening takes nothing from it. In the flow
 * of createTo, the callback goes through UI_PhotosensitiveMode.createIfNeeded, which is handed the
 * next step.
 */
namespace Qvx.Game;

/// <summary>Comes before everything else, and nobody can skip it.</summary>
public class UI_SeizureWarning : UIOpenClose
{
    readonly Callback onEndCallback;
    bool playerReading;
    float waitFrame = 300;

    public UI_SeizureWarning(Callback onEndCallback) : base(ModelFlashAnimationEnum.UI_WARNING_ANIM, 50, 51)
    {
        this.onEndCallback = onEndCallback;
        layOut();
    }

    public static void createToIntro() => createTo(new Callback(UI_PhotosensitiveMode.ContinueIntroFlow));
    /// <summary>Whatever comes next, it may flash.</summary>
    public static void createTo(Callback next) => _ = new UI_SeizureWarning(new Callback(() => UI_PhotosensitiveMode.createIfNeeded(next)));
    public static void UnitTestIntro() => _ = new UI_SeizureWarning(new Callback(FullScreenVideo.createKarvoskVideoToRestartIntro));

    /// <summary>Two long paragraphs; some languages need more room than others.</summary>
    void layOut()
    {
        var language = TextFactory.CRNT_LANG;
        if (visual?.getChildByName("AUTO_SEIZUR_WARNING_TITLE_0") is TextField title) title.size = language.isEquals(ModelLanguageEnum.POLISH) ? 31 : 36;
        if (visual?.getChildByName("AUTO_SEIZUR_WARNING_DESC_0") is not TextField text) return;
        (text.size, text.lineSpacing) = language.isEquals(ModelLanguageEnum.RUSSIAN) ? (24, 0) : (26, 15);
        text.PATCH_forceSingleLine = false;
    }

    public override void onIdle()
    {
        base.onIdle();
        playerReading = true;
    }

    public override void update()
    {
        base.update();
        // The order of the test matters, as waitFrame must not drop before onIdle. From 300, the
        // 300th counted update brings it to 0 and passes.
        if (!playerReading || --waitFrame > 0) return;
        // Cleared first, so the updates during the closing don't close it again.
        playerReading = false;
        closeWithCallbackOnEnd(onEndCallback);
    }
}
