/*
 * Builds the credits as a single row of texts and images inside one container, for a screen that
 * scrolls it to the left. The constructor creates a render for each shown element and adds dots
 * and dashes as separators. layOut must follow later, when the texts can be measured; it places
 * the renders one after another and sets X_SCROLL_MAX, the point where the scrolling ends.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using Image = Qvx.Game.CreditsImageElementType;
using Kind = Qvx.Game.CreditsTextElementType;

namespace Qvx.Game;

public record RenderedCreditElement(IMetaCreditsElement metaCreditElement, RenderComponent renderComponent);

/// <summary>The credits of the game as one long line.</summary>
public class CreditsRow
{
    const float CLOSE = 10, APART = 50, VIEW = 712;

    readonly Actor party;
    readonly List<RenderedCreditElement> renderedElements = [];

    public readonly MovieClip container;
    /// <summary>Where the line has passed. Nobody knows before it is laid out.</summary>
    public float X_SCROLL_MAX { get; private set; } = -28750;

    public CreditsRow(Actor party, MovieClip container)
    {
        (this.party, this.container) = (party, container);
        IMetaCreditsElement? previous = null;
        foreach (var element in MetaCredits.GetCredits())
        {
            if (element is MetaCreditsImageElement image) add(image);
            else if (element is MetaCreditsTextElement text) add(text, previous);
            previous = element;
        }
    }

    void add(MetaCreditsImageElement image)
    {
        // whose party is it, after all
        if (image.imageType != Image.StudioLogo) put(image, FX_CREDITS_PARTY_IMAGE).gotoAndStop((int)image.imageType);
    }

    void add(MetaCreditsTextElement text, IMetaCreditsElement? previous)
    {
        // Two names in a row get a dot between them, also when the first one ends in a subtext.
        // The dot enters renderedElements before the text, so layOut meets it in reading order.
        if (text.textType == Kind.Text && previous is MetaCreditsTextElement { textType: Kind.Text or Kind.Subtext })
            add(new MetaCreditsImageElement(Image.Dot));
        var row = text.textType switch
        {
            Kind.Header => FX_CREDITS_PARTY_HEADER,
            Kind.Text => FX_CREDITS_PARTY_TEXT,
            _ => FX_CREDITS_PARTY_SUBTEXT,
        };
        // Only a subtext after another subtext gets the dash: "a" and "b" read as "a- b" without
        // the gap between them.
        if (put(text, row).getChildByName("text_tf") is TextField field)
            field.text = text.textType == Kind.Subtext && previous is MetaCreditsTextElement { textType: Kind.Subtext } ? "- " + text.text : text.text;
    }

    MovieClip put(IMetaCreditsElement element, ModelFlashAnimation row)
    {
        var render = RenderComponent.addToActor(party, container, row);
        render.animView.stop();
        renderedElements.Add(new(element, render));
        return render.animView.anim!;
    }

    public void layOut()
    {
        float x = 0;
        IMetaCreditsElement? previous = null;
        foreach (var (element, render) in renderedElements)
        {
            // x is always the right edge of what has been placed. A first text 200 wide ends at
            // 200; a dot then stands at 210 and ends at 217, and the next text starts at 227.
            x += gap(previous, element);
            render.xVisualOffset = x;
            render.refresh();
            x += element is MetaCreditsImageElement image ? widthOf(image.imageType)
                : render.animView.anim!.getChildByName("text_tf") is TextField field ? field.x + field.textWidth : 0;
            previous = element;
        }
        // The row has to travel its whole length and VIEW more: a length of 5000 gives -5712.
        X_SCROLL_MAX = -x - VIEW;
    }

    /// <summary>
    /// The order of the arms matters: the dot has to come before the other images, and the null
    /// case before the header, so that a text at the very start gets no gap.
    /// </summary>
    static float gap(IMetaCreditsElement? previous, IMetaCreditsElement element) => (previous, element) switch
    {
        (_, MetaCreditsImageElement { imageType: Image.Dot }) => CLOSE,
        (_, MetaCreditsImageElement) => APART,
        (null, _) => 0,
        (MetaCreditsImageElement { imageType: Image.SmallHeart }, _) or (_, MetaCreditsTextElement { textType: Kind.Header }) => APART,
        _ => CLOSE,
    };

    static float widthOf(Image image) => image switch
    {
        Image.VOVLogo => 284,
        Image.DrevlinokaLogo => 36,
        Image.BigHeart => 32,
        Image.SmallHeart => 16,
        Image.Dot => 7,
        Image.MadeWithOknar => 99,
        Image.Murkwi7Tasel => 210,
        _ => 43,
    };
}
