/*
 * Lays all credits out once, one below the other, and then moves only their parent, emptyMc. The
 * constructor walks the list and hands m_creditsHeight by reference to the place methods, which
 * add the gaps and let put draw a row at that height. The final sum is also what update needs to
 * know when the last row has left the screen.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The credits roll upwards, for ever. They take no input.</summary>
public class UI_Options_Credits : UIOption_Panel
{
    const float Y_POS_RESET = 700, BEYOND = 50, SPEED = -2;

    readonly TweenNumberComponent tween;
    readonly float m_creditsHeight;

    public UI_Options_Credits() : base(UI_OPTIONS_CREDITS_ANIM)
    {
        // The speed eases from 0 to SPEED, so the roll starts gently.
        tween = addComponent(new TweenNumberComponent { ease = 0.05f, value = 0, gotoValue = SPEED });
        child("emptyMc")!.y = Y_POS_RESET;
        IMetaCreditsElement? previous = null;
        foreach (var element in MetaCredits.GetCredits())
        {
            if (element is MetaCreditsTextElement text) place(text, ref m_creditsHeight, previous as MetaCreditsTextElement);
            else if (element is MetaCreditsImageElement image) place(image, ref m_creditsHeight);
            else m_creditsHeight += element is MetaCreditsSpacerElement { spacerType: CreditsSpacerElementType.Big } ? 200 : 100;
            previous = element;
        }
    }

    void place(MetaCreditsTextElement line, ref float y, MetaCreditsTextElement? previous)
    {
        // The gap depends on the line above, and the first arm must stay first: after an image, a
        // spacer or nothing, previous is null and no gap is added. A header, a text and a text
        // after a spacer add 0, 28 and 24, so the third line stands 52 below the first.
        y += (line.textType, previous?.textType) switch
        {
            (_, null) => 0,
            (CreditsTextElementType.Header, _) => 45,
            (CreditsTextElementType.Text, CreditsTextElementType.Header) => 28,
            (CreditsTextElementType.Text, CreditsTextElementType.Text) => 24,
            (CreditsTextElementType.Text, _) => 32,
            _ => 20,
        };
        var row = line.textType switch
        {
            CreditsTextElementType.Header => FX_CREDITS_HEADER_TEXT,
            CreditsTextElementType.Text => FX_CREDITS_TEXT_TEXT,
            _ => FX_CREDITS_SUBTEXT_TEXT,
        };
        if (put(row, y).getChildByName("text_tf") is TextField field) field.text = line.text;
    }

    void place(MetaCreditsImageElement image, ref float y)
    {
        var (frame, before, after) = image.imageType switch
        {
            CreditsImageElementType.StudioLogo => (1, 30, 30),
            CreditsImageElementType.VOVLogo => (2, 45, 45),
            CreditsImageElementType.DrevlinokaLogo => (3, 70, 70),
            CreditsImageElementType.BigHeart => (4, 60, 60),
            CreditsImageElementType.SmallHeart => (5, 35, 35),
            CreditsImageElementType.MadeWithOknar => (6, 35, 35),
            CreditsImageElementType.Murkwi7Tasel => (7, 35, 30),
            CreditsImageElementType.Pelgatomb => (8, 70, 70),
            _ => (1, 0, 0),
        };
        // The image is drawn between the two gaps: a studio logo stands 30 below the height so
        // far, and what follows starts 60 below it.
        y += before;
        put(FX_CREDITS_IMAGE, y).gotoAndStop(frame);
        y += after;
    }

    MovieClip put(ModelFlashAnimation row, float y)
    {
        var render = RenderComponent.addToActor(this, child("emptyMc")!, row);
        render.yVisualOffset = y;
        render.animView.stop();
        render.refresh();
        return render.animView.anim!;
    }

    public override void update()
    {
        base.update();
        var roll = child("emptyMc")!;
        roll.y += tween.value;
        // With a height of 3000 the roll jumps back to 700 once it reaches -3050.
        if (roll.y <= -(m_creditsHeight + BEYOND)) roll.y = Y_POS_RESET;
    }
}
