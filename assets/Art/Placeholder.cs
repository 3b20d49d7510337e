/*
 * Builds simple symbols from contracts, so that code finds the labels, children, sizes and hits it
 * expects. Draw makes a new symbol and sends ids that begin with UI_ to PlainScreen, the others to
 * the private draw. That one adds labels, then children and its own body from back to front; put
 * places a child, and drawChild makes its clip, often by calling draw again. Fill adds only labels
 * and children to a symbol that already exists. Clips are kept by contract for the life of the
 * instance, so children with the same contract share one.
 */
using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Plain but correct symbols in place of art that is not drawn yet. They keep their contracts.</summary>
sealed class Placeholder(Document document)
{
    const float PIECE = 50, SCENERY = 900;

    // children in a row share their clip
    readonly Dictionary<Contract, Symbol> drawn = [];

    /// <summary>Shows nothing but warnings: the rest is drawn already, and code only looks for its children.</summary>
    public bool IsBlank { get; init; }

    /// <summary>Adds the labels and children that a drawing leaves to others.</summary>
    public void Fill(Symbol symbol, Contract contract)
    {
        AddLabels(symbol, contract);
        // With a room of 0, children without a place all land at x 0 instead of being spread out.
        foreach (var child in contract.Children) put(symbol, contract, child, 0);
    }

    public Symbol Draw(string id, Contract contract)
    {
        var symbol = document.Symbol(id, contract.Frames);
        if (id.StartsWith("UI_", StringComparison.Ordinal)) new PlainScreen(document).Draw(symbol, contract);
        else draw(symbol, contract);
        return symbol;
    }

    /// <summary>Children without a place lie side by side in the room that there is.</summary>
    void draw(Symbol symbol, Contract contract, float room = 0)
    {
        AddLabels(symbol, contract);
        // A contract's own width, even 0, counts before the share its parent has left for it.
        room = contract.Width ?? room;
        // those that code counts come first
        foreach (var child in contract.Children.Where(child => child.Number != null)) put(symbol, contract, child, room);
        // It draws no body of its own when blank, when a child already brings the danger, or when
        // the width is 0. An attack is drawn even without a width, with PIECE in its place; a
        // harmless contract without a width stays empty.
        if (IsBlank || contract.Children.Any(child => child.Clip.IsDangerous) || contract.Width == 0) { }
        else if (contract.Danger != Danger.None) drawAttack(symbol, contract);
        else if (contract.Width is { } width) drawPiece(symbol, width, contract.Height ?? width);
        // Later pieces lie in front, so the trails cover the body, and the children without a
        // number cover the trails.
        drawWays(symbol, contract);
        foreach (var child in contract.Children.Where(child => child.Number == null)) put(symbol, contract, child, room);
    }

    void put(Symbol symbol, Contract contract, Contract.Child child, float room)
    {
        if (child.IsText)
        {
            symbol.Text(child.Name, 28, 600, Cream);
            return;
        }
        var loose = contract.Children.FindAll(other => !other.IsPlaced && other.Clip.Width != 0);
        // Gives each loose child the middle of an equal slot: three in a room of 300 stand at
        // -100, 0 and 100. Placed children, and those whose clip has width 0, keep their own X.
        var x = child.IsPlaced || !loose.Contains(child) ? child.X : ((loose.IndexOf(child) + 0.5f) / loose.Count - 0.5f) * room;
        // The child's clip gets one slot as its room. Max avoids dividing by zero when no child is
        // loose.
        var clip = drawChild($"{symbol.Id}>{child.Name}", child, room / Math.Max(1, loose.Count));
        var piece = symbol.Put(clip, nameOf(child)).At(x, child.Y).Scale(child.Scale);
        // To adds the key at the last frame first; the At after it then moves only that key, so
        // the child glides evenly from its place to the goal.
        if (child.Goal is { } goal) piece.To(symbol.Frames, Ease.Linear).At(goal.X, goal.Y);
    }

    static string nameOf(Contract.Child child) => child.Number is { } number ? "child" + number : child.Name;

    Symbol drawChild(string id, Contract.Child child, float room)
    {
        if (child.Mark != null) return markOf(child);
        if (child.Name == "spring") return document.Spring(landOf(document));
        if (drawn.TryGetValue(child.Clip, out var known)) return known;
        // Stored before it is drawn, so a clip that holds itself finds this symbol instead of
        // recursing without end. The first child that needs the clip settles its id, its frames
        // and its room.
        var symbol = drawn[child.Clip] = document.Symbol(id, child.IsButton ? Symbol.BUTTON_FRAMES : child.Clip.Frames);
        if (child.IsButton) symbol.Button();
        if (child.Name.Contains("node", StringComparison.OrdinalIgnoreCase)) drawNode(symbol);
        // A plain warning with a size returns before draw, so it is shown even when IsBlank is
        // set.
        if (child.Name.Contains("warning", StringComparison.OrdinalIgnoreCase)
            && child.Clip is { Width: { } width, Height: { } height, IsDangerous: false, Children.Count: 0 })
        {
            symbol.Put(new Sketch { Detail = 0.5f }.Warning(Outline.Box(width, height)));
            return symbol;
        }
        draw(symbol, child.Clip, room);
        return symbol;
    }

    /// <summary>Code finds it by the name of its symbol, and reads its size and place.</summary>
    Symbol markOf(Contract.Child child)
    {
        if (document.Has(child.Mark!)) return document.Get(child.Mark!);
        var mark = document.Symbol(child.Mark!);
        // Alpha 0 hides the box, yet Bounds does not look at alpha, so the size can still be read.
        if (child.Clip.Width is { } width) mark.Put(new Sketch(Outline.Box(width, child.Clip.Height ?? width), Layer1)).Alpha(0);
        return mark;
    }

    public static void AddLabels(Symbol symbol, Contract contract)
    {
        // Spreads the labels evenly: three on 40 frames land on 10, 20 and 30. None goes on frame
        // 1, and since Clamp throws when its lower limit is above the upper, a symbol with labels
        // needs two frames or more.
        for (var i = 0; i < contract.Labels.Count; i++)
            symbol.Label(contract.Labels[i], Math.Clamp((i + 1) * symbol.Frames / (contract.Labels.Count + 1), 2, symbol.Frames));
    }

    static void drawPiece(Symbol symbol, float width, float height)
    {
        // in front of a level, plain card would hide it
        if (symbol.Id.Contains("FOREGROUND", StringComparison.Ordinal)) return;
        if (width >= SCENERY && height >= SCENERY / 2)
        {
            drawHills(symbol, width, height);
            return;
        }
        // The corner is a third of the shorter side, at most 28: a card of 60 by 30 gets 10.
        var card = new Sketch().Card(Outline.Card(width, MathF.Max(4, height), MathF.Min(28, MathF.Min(width, height) / 3)), Layer2, Layer1, 4);
        // what plays once vanishes
        if (symbol.Frames == 2) symbol.Put(card).Until(1);
        else symbol.Put(card);
    }

    static Land landOf(Document document) => document.Row.id! switch
    {
        // Tested from top to bottom in upper case, and the first match wins; an id that matches
        // none is Paradise.
        var id when id.Contains("VOLCAN") => Land.Volcano,
        var id when id.Contains("CAVERN") || id.Contains("HOLE") => Land.Cavern,
        var id when id.Contains("INDUSTRY") => Land.Industry,
        var id when id.Contains("TOWER") => Land.Tower,
        _ => Land.Paradise,
    };

    /// <summary>What is as large as a view is scenery: hills in the tones of its land, no two alike.</summary>
    static void drawHills(Symbol symbol, float width, float height)
    {
        var land = landOf(symbol.Document);
        // Starts only from the width and the letters of the id, not from the time or the order of
        // drawing.
        var chance = new Chance(width, symbol.Id.Sum(letter => letter));
        foreach (var (depth, top) in new[] { (2.2f, -0.3f), (3.2f, 0.05f) })
        {
            var hills = new VectorPath().MoveTo(-width / 2, height / 2);
            float hill() => height * (top + chance.Between(-0.12f, 0.12f));
            // Each call of hill draws a new height, so the three crests differ. At height 1000 the
            // back row, with top -0.3, has them between -420 and -180, before the 60 added to the
            // middle one.
            hills.LineTo(-width / 2, height * 0.3f).Through(-width * 0.3f, hill(), -width * 0.1f, hill() + 60, width * 0.16f, hill(), width / 2, height * 0.3f);
            symbol.Put(new Sketch { Detail = 0.5f }.Fill(hills.LineTo(width / 2, height / 2).Close(), land.Tone(depth)));
        }
    }

    static void drawNode(Symbol symbol) => symbol.Put(Trails.Drum(92, Trails.Look.Open(Land.Isle)));

    /// <summary>Trails to walk on.</summary>
    static void drawWays(Symbol symbol, Contract contract)
    {
        foreach (var (from, to) in contract.OpenWays())
        {
            // Three dots at the quarters, with both ends left free: a way from 0 to 400 has them
            // at 100, 200 and 300.
            for (var i = 1; i < 4; i++)
                symbol.Put(new Sketch(Outline.Ellipse(9, 4), CreamEdge)).At(from.X + (to.X - from.X) * i / 4, from.Y + (to.Y - from.Y) * i / 4);
        }
    }

    static void drawAttack(Symbol symbol, Contract contract)
    {
        float width = contract.Width ?? PIECE, height = contract.Height ?? PIECE;
        int strike = contract.Strike, end = Math.Min(contract.End, symbol.Frames);
        var outline = Outline.Box(width, height);
        // Fades in by frame 8, or sooner if the strike comes sooner: with a strike at 20 it is
        // full from 8 to 19, with one at 5 it is full at 4. A strike on frame 1 leaves no time for
        // a warning.
        if (strike > 1) symbol.Put(new Sketch().Warning(outline)).Until(strike - 1).Alpha(0).To(Math.Min(8, strike - 1)).Alpha(1);
        symbol.Put(new Sketch().Strike(outline)).During(strike, end);
        if (end < symbol.Frames) symbol.Put(new Sketch().Rest(outline)).From(end + 1).To(symbol.Frames).Alpha(0).Scale(1, 0.2f);
        // Same frames and size as the drawn strike, so it hits just while it is seen.
        if (contract.Danger.HasFlag(Danger.Hurts)) symbol.HitBox(width, height).During(strike, end);
        if (!contract.Danger.HasFlag(Danger.Links)) return;
        // a thick line through the longer way
        var thick = MathF.Min(width, height);
        // The circles stand in by their own radius, so the joined line ends where the box does:
        // 200 by 40 gives a radius of 20 at -80 and 80. Both use the default group, which joins
        // them.
        var reach = (MathF.Max(width, height) - thick) / 2;
        foreach (var side in new[] { -1, 1 })
            symbol.Link(thick / 2, side < 0 ? "a" : "b").During(strike, end).At(width > height ? side * reach : 0, width > height ? 0 : side * reach);
    }
}
