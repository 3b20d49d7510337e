using System.Numerics;

namespace Qvx.Game;

/// <summary>Draws texts at once, or after all else of a subtree that asked for it, font by font.</summary>
class TextBatch(Canvas canvas)
{
    readonly List<TextField> pending = [];
    bool isOn;

    /// <summary>False within a batch that is open already.</summary>
    public bool begin()
    {
        if (isOn) return false;
        return isOn = true;
    }

    public void draw(TextField text)
    {
        if (isOn) pending.Add(text);
        else drawNow(text);
    }

    public void end()
    {
        isOn = false;
        while (pending.Count > 0)
        {
            var font = pending[0].fontName;
            var kept = 0;
            for (var i = 0; i < pending.Count; i++)
                if (pending[i].fontName == font) drawNow(pending[i]);
                else pending[kept++] = pending[i];
            pending.RemoveRange(kept, pending.Count - kept);
        }
    }

    void drawNow(TextField text)
    {
        var color = text.transform.colorTransform.concatColor;
        if (color.A <= 0 || text.text.Length == 0) return;
        var layout = text.layOut(out var x, out var y);
        var matrix = Matrix3x2.CreateTranslation(x, y) * DisplayObjectRenderer.toView(text.transform.concatenatedMatrix);
        canvas.Draw(layout, matrix, DisplayObjectRenderer.tintOf(color));
    }
}
