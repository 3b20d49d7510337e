using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>Plain but correct symbols in place of art that is not drawn yet.</summary>
static class Placeholder
{
    const int USUAL_FRAMES = 60;

    public static void Draw(Document document, ModelFlashAnimation row, string member, Contract? contract)
    {
        var symbol = document.Symbol(row, contract?.Frames ?? USUAL_FRAMES);
        if (contract == null) drawByRole(symbol, member);
        else if (contract.Strike > 0 || contract.Hits) drawAttack(symbol, contract);
        if (contract == null) return;
        addLabels(symbol, contract.Labels);
        addChildren(document, symbol, contract.Tree());
    }

    static void drawByRole(Symbol symbol, string member)
    {
        if (member.StartsWith("ENEMY", StringComparison.Ordinal) || member.StartsWith("BOSS", StringComparison.Ordinal))
            symbol.Put(new Sketch().Strike(Outline.Star(8, 30, 20))).To(symbol.Frames, EasingFloat.Ease.Linear).Turn(360);
        else if (member.StartsWith("FX", StringComparison.Ordinal) || member.StartsWith("HERO", StringComparison.Ordinal))
            symbol.Put(new Sketch(Outline.Ring(30, 24), Mist)).Scale(0.2f).To(symbol.Frames, EasingFloat.Ease.EaseOutQuad).Scale(1.5f).Alpha(0);
        // a screen or a map without art shows nothing rather than something wrong
    }

    static void drawAttack(Symbol symbol, Contract contract)
    {
        var outline = Outline.Box(contract.Width, contract.Height);
        var outro = contract.Outro > 0 ? contract.Outro : symbol.Frames + 1;
        if (contract.Strike > 1) symbol.Put(new Sketch().Warning(outline)).Until(contract.Strike - 1).Alpha(0).To(Math.Min(8, contract.Strike - 1)).Alpha(1);
        symbol.Put(new Sketch().Strike(outline)).During(Math.Max(1, contract.Strike), outro - 1);
        if (outro <= symbol.Frames) symbol.Put(new Sketch().Rest(outline)).From(outro).To(symbol.Frames).Alpha(0).Scale(1, 0.2f);
        if (contract.Hits) symbol.HitBox(contract.Width, contract.Height).During(Math.Max(1, contract.Strike), outro - 1);
    }

    static void addLabels(Symbol symbol, string[] labels)
    {
        for (var i = 0; i < labels.Length; i++) symbol.Label(labels[i], 2 + i * Math.Max(1, (symbol.Frames - 2) / labels.Length));
    }

    static void addChildren(Document document, Symbol symbol, List<Contract.Child> children)
    {
        foreach (var child in children)
        {
            if (child.IsText)
            {
                symbol.Text(child.Name, 28, 600, Cream);
                continue;
            }
            var inner = document.Symbol($"{symbol.Id}>{child.Name}", child.IsButton ? Symbol.BUTTON_FRAMES : child.Frames);
            if (child.IsButton) inner.Button();
            addLabels(inner, child.Labels);
            addChildren(document, inner, child.Children);
            symbol.Put(inner, child.Name);
        }
    }
}
