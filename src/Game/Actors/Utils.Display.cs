namespace Qvx.Game;

public static partial class Utils
{
    const int SMALLEST_TEXT = 8;

    /// <summary>Tints towards a colour of channels from 0 to 1; at strength 0 nothing changes.</summary>
    public static void setColorOknar(DisplayObject? d, float r, float g, float b, float prct)
    {
        if (d == null) return;
        ref var color = ref d.transform.colorTransform.color;
        color = new Color(tint(r, prct), tint(g, prct), tint(b, prct), color.A);
    }

    static float tint(float channel, float prct) => (channel - 0.5f) * prct + 0.5f;

    public static void setColorOknar255(DisplayObject? d, float r, float g, float b, float prct) =>
        setColorOknar(d, r / 255, g / 255, b / 255, prct);

    /// <summary>The same with 0xRRGGBB at full strength.</summary>
    public static void setColorOknar(DisplayObject? d, uint color)
    {
        var channels = Color.FromRgb(color);
        setColorOknar(d, channels.R, channels.G, channels.B, 1);
    }

    public static void resetColor(DisplayObject? d) => d?.transform.colorTransform.clear();
    public static void LazyRemoveFromParent(DisplayObject? d) => d?.parent?.removeChild(d);

    /// <summary>Where an actor stands between the left and the right edge of the view.</summary>
    public static void GetActorLeftRightScreenRatio(Actor actor, out float leftRatio, out float rightRatio)
    {
        var view = CameraFlash.mainCamera.boundsFOV.width;
        rightRatio = (actor.px + view / 2) / view;
        leftRatio = 1 - rightRatio;
    }

    /// <summary>Makes the letters smaller until the text fits its box.</summary>
    public static void SetMaxSizeOfTxtField(TextField? tf, int maxSize)
    {
        if (tf == null) return;
        tf.size = Math.Max(maxSize, SMALLEST_TEXT);
        while (tf.size > SMALLEST_TEXT && tf.layOut(out _, out _) is var text && (text.Width > tf.width || text.Height > tf.height)) tf.size--;
    }

    /// <summary>Stops all clips below on their first frame.</summary>
    public static void RecurStop(DisplayObjectContainer mc)
    {
        for (var child = mc.firstChild; child != null; child = child.nextSibling)
        {
            if (child is not MovieClip clip) continue;
            RecurStop(clip);
            clip.gotoAndStop(1);
        }
    }

    /// <summary>Compares the name of the symbol that the node was made from.</summary>
    public static bool myIsInstanceOfClassDisplayObjectString(DisplayObject d, string theClass) => d.className == theClass;

    public static bool myIsInstanceOfClassDisplayObjectStringArray(DisplayObject d, VectorFlash<string> theClassArray) =>
        theClassArray.contains(d.className);
}
