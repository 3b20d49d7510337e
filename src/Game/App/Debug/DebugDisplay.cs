using System.Numerics;

namespace Qvx.Game;

/// <summary>A text for developers at its place on the screen. Its object switches it on and off.</summary>
public abstract class DebugDisplay(float x, float y, float size = 12) : ActorComponent
{
    static readonly Tint WORDS = Tint.Rgb(0xFFF2DC), GROUND = Tint.Rgb(0x0A1620, 0.7f);

    public TextLayout? textField = new() { Size = size, Weight = TextWeight.SemiBold };
    protected string log = "";

    /// <summary>What it says now.</summary>
    protected abstract string write();

    public override void update()
    {
        base.update();
        log = write();
        if (textField != null) textField.Text = log;
    }

    public virtual void draw(Canvas canvas)
    {
        if (textField != null) draw(canvas, textField, x, y);
    }

    protected static void draw(Canvas canvas, TextLayout text, float x, float y)
    {
        var middle = y + text.Height / 2;
        canvas.Line(new Vector2(x - 4, middle), new Vector2(x + text.Width + 4, middle), text.Height, GROUND);
        canvas.Draw(text, Matrix3x2.CreateTranslation(x, y), WORDS);
    }
}
