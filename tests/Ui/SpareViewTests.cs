/*
 * Puts single views on a bare screen and checks what they show after a beat, during a fade and
 * after a change of shape, by reading the visibility and alpha of their clips.
 */
namespace Qvx.Tests.Ui;

/// <summary>Views that wait for a screen to show them.</summary>
public class SpareViewTests : ScreenStage
{
    [Fact]
    public void A_row_of_segments_jumps_with_the_beat_and_fades_away()
    {
        var screen = new UIBase(ModelFlashAnimationEnum.UI_MAINMENU_PRACTICEMODE);
        var row = new ViewSpectrumBarBtn(screen, screen.visual);
        run(60);
        int shown() => row.allSingles.toArray().Count(segment => segment.animView.anim!.visible);
        Assert.InRange(shown(), 2, 6);
        row.widthCurrentPosition = 100;
        row.onBeat();
        row.refresh();
        Assert.Equal(9, shown());
        // At 0.05 a step about half the alpha is left after 10 steps and none after 20, so the 30
        // further steps are ample.
        row.fadeOut(0.05f);
        run(10);
        Assert.InRange(row.allSingles[0].animView.anim!.alpha, 0.3f, 0.7f);
        run(30);
        Assert.True(row.destroyed);
    }

    [Fact]
    public void Looks_are_tried_on_a_copy()
    {
        // Draws the children that are looked up below, and has to come before the screen is made
        // from this art.
        draw((ModelFlashAnimationEnum.UI_STADIA_CROWD_CHOICE, 10, "ShapeContainer lock>'txt_UnlockLvl' mcCustomizationTxt>'CustomizationTxt'"));
        var player = PlayerManager.instance.getFirstPlayer();
        var worn = player.metaPlayerInfo.modelPlayerShape;
        var screen = new UIBase(ModelFlashAnimationEnum.UI_STADIA_CROWD_CHOICE);
        var view = new ShapeView(screen, screen.visual, player);
        view.NextShape();
        Assert.NotEqual(worn, view.metaPlayerInfoCopy.modelPlayerShape);
        Assert.Equal(worn, player.metaPlayerInfo.modelPlayerShape);
        Assert.Equal((true, 0.25f), (view.child("lock")!.visible, view.child("ShapeContainer")!.alpha));
    }
}
