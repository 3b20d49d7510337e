/*
 * Blends the current colour with a randomly picked one and applies the result to the picture on
 * each update. pickRandomColor starts a new fade by setting prct to 1, and the updates count it
 * down.
 */
namespace Qvx.Game;

/// <summary>Tints one picture, fading.</summary>
public class LogicChangeColor(DisplayObject pVisual) : ActorComponent
{
    public float prct;
    public int crntColorR, crntColorG, crntColorB;
    public uint lastColor;
    public readonly DisplayObject visual = pVisual;

    public override void update()
    {
        base.update();
        updateBackgroundColor();
    }

    public void updateBackgroundColor()
    {
        Utils.setColorOknar(visual, mix(crntColorR, lastColor >> 16), mix(crntColorG, lastColor >> 8), mix(crntColorB, lastColor), prct);
        if (prct > 0) prct -= 0.1f * GameSpeed.speed;
    }

    /// <summary>
    /// The result goes a tenth of the way from the picked channel to a brightened current one. With
    /// current 100, picked 0 and prct 1, target is 200 and the result 20.
    /// </summary>
    int mix(int current, uint lastChannel)
    {
        var last = (int)(lastChannel & 255);
        var target = current + (int)MathF.Ceiling(prct * (Math.Min(current + 100, 200) - current));
        return last + (int)MathF.Ceiling((target - last) * 0.1f);
    }

    public void pickRandomColor()
    {
        lastColor = (uint)Utils.pickIntBetween(MathFlash.random(), 0, 0xFFFFFF);
        prct = 1;
    }
}
