/*
 * Shows one picture for each chapter group and changes it when another chapter of that group is
 * chosen. The group view goes through the chapter groups once, in its constructor, and wraps each
 * clip it finds in a preview; later calls look a preview up by the group of the chapter it holds.
 * A preview turns its chapter into a frame of its animation, so whoever sets modelChapter must
 * call refresh to make the change visible.
 */
namespace Qvx.Game;

/// <summary>A picture of the chapter over each side of the world.</summary>
public class ViewChapterPreviewGroup : ViewBase
{
    public readonly VectorFlash<ViewChapterPreview> list = new();

    public ViewChapterPreviewGroup(Actor actor, DisplayObject? pVisual) : base(actor, pVisual)
    {
        foreach (var group in ModelChapterGroupEnum.ALL)
        {
            // A group without a clip named id + "_preview" gets no preview; getFromModelGroup then
            // returns null for it and setModelChapterTo does nothing.
            if (getPreviewMcOfGroup(group) is not { } place) continue;
            var preview = new ViewChapterPreview(actor, place) { modelChapter = group.getFirstChapterOfGroup() };
            preview.refresh();
            list.push(preview);
        }
    }

    public MovieClip? getPreviewMcOfGroup(ModelChapterGroup modelGroup) => child(modelGroup.id + "_preview");

    public ViewChapterPreview? getFromModelGroup(ModelChapterGroup modelGroup) =>
        Array.Find(list.toArray(), preview => preview.modelChapter.modelGroup.isEquals(modelGroup));

    /// <summary>The others go on showing what they showed.</summary>
    public void setModelChapterTo(ModelChapter modelChapter)
    {
        if (getFromModelGroup(modelChapter.modelGroup) is not { } preview) return;
        preview.modelChapter = modelChapter;
        preview.refresh();
    }

    public void refreshAll()
    {
        foreach (var preview in list) preview.refresh();
    }
}

public class ViewChapterPreview : ViewBase
{
    /// <summary>Of the picture itself. The sky around it is as wide as the screen.</summary>
    public const float WIDTH = 544, HEIGHT = 306;
    const int DARK = 20;
    const float SMALLER = 0.95f, LARGER = 1.1f, SLOWLY = 0.05f;

    readonly FlashAnimationView flashAnim;

    public ModelChapter modelChapter = ModelChapterEnum.NULL;
    public MovieClip previewContainer => flashAnim.anim!;

    public ViewChapterPreview(Actor actor, MovieClip pVisual) : base(actor, pVisual)
    {
        flashAnim = new FlashAnimationView(pVisual);
        flashAnim.setAnim(ModelFlashAnimationEnum.FX_STORY_SELECT_CHAPTERS);
        flashAnim.gotoAndStop(1);
    }

    public override void refresh()
    {
        base.refresh();
        // The field is set only after the base constructor has run, so a refresh from there would
        // meet null. The frame test keeps a repeated refresh from starting the fade and the
        // scaling again.
        if (flashAnim == null || modelChapter.isNull || flashAnim.getCurrentFrame() == modelChapter.getFrameOfPreview()) return;
        flashAnim.gotoAndStop(modelChapter.getFrameOfPreview());
        // the sky around it stays light
        if (previewContainer.firstChild is { } view) EffectFadeOut.addToActorWithSpecificMc(actor!, view, DARK, 0);
        EffectScaleBackTo1.addToActorWithSpecificMc(actor!, previewContainer, SMALLER, SMALLER).ease = SLOWLY;
    }

    public bool isPointedAt()
    {
        var (pointer, middle) = (KeyManager.GetMousePos(), previewContainer.localToGlobal(new Point()));
        // Half the size to each side of the middle, borders excluded: 271 to the side still
        // counts, 272 does not.
        return Math.Abs(pointer.x - middle.x) < WIDTH / 2 && Math.Abs(pointer.y - middle.y) < HEIGHT / 2;
    }

    public void animSelect() => EffectScaleBackTo1.addToActorWithSpecificMc(actor!, previewContainer, LARGER, LARGER);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        flashAnim.destroy();
    }
}
