/*
 * Shows the prompt to take over from a demo, at the middle of the screen's width, with one of two
 * glyphs visible according to the language.
 */
namespace Qvx.Game;

/// <summary>The game plays by itself: this tells how to take over.</summary>
public class FxDemoPressToPlay : GameEffect
{
    public FxDemoPressToPlay()
    {
        renderComponent = RenderComponent.addToActor(this, DefaultMainGame.UI_CONTAINER_ABOVE, ModelFlashAnimationEnum.FX_DEMO_PRESS_TO_PLAY_UI_ANIM);
        var isJapanese = TextFactory.CRNT_LANG.isEquals(ModelLanguageEnum.JAPANESE);
        prompt("pressXMc", !isJapanese);
        prompt("pressToJoinJapMc", isJapanese);
        setPos(ResolutionManager.FLASH_WIDTH / 2, 0);
        refresh();
    }

    void prompt(string name, bool isShown)
    {
        if (renderComponent!.animView.anim!.getChildByName(name) is not { } glyph) return;
        // Made for the hidden glyph too; visibility alone decides which one is seen. A clip
        // without that child is passed over.
        _ = new ViewButtonTuto(this, glyph);
        glyph.visible = isShown;
    }
}
