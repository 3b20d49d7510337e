using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>
/// A puppet of cards on joints, told from back to front. One rim goes around all that lies in one layer.
/// It is as large as its contract says, and hurts on the frames that it names.
/// </summary>
sealed partial class Figure(Document book, string id, Poses poses)
{
    /// <summary>A beat and a half.</summary>
    const int WARNING = 48;

    readonly List<List<Limb>> layers = [[]];

    public float RimWidth { get; init; } = 6;
    /// <summary>Friends are thick cards: an edge below in place of the bright rim.</summary>
    public uint Edge { get; init; }
    public float Thickness { get; init; } = 10;
    /// <summary>Every card has a rim of its own, so that code can move it alone.</summary>
    public bool IsLoose { get; init; }
    /// <summary>Its room where a contract names none; without it, it is as large as it is drawn.</summary>
    public (float Width, float Height)? Usual { get; init; }
    /// <summary>Below 1 for figures that are never seen as large as they are drawn.</summary>
    public float Detail { get; init; } = 1;

    public Limb Add(string name, string outline, uint colour, float x = 0, float y = 0, string? on = null, float turn = 0) =>
        Add(name, Cuts.Out(outline), colour, x, y, on, turn);

    public Limb Add(string name, VectorPath outline, uint colour, float x = 0, float y = 0, string? on = null, float turn = 0) =>
        Add(name, outline, new Sketch { Detail = Detail }.Fill(outline, colour), x, y, on, turn);

    public Limb Add(string name, VectorPath? outline, Sketch picture, float x = 0, float y = 0, string? on = null, float turn = 0) =>
        Add(new Limb(name, outline, picture, on == null ? null : Get(on), x, y, turn));

    /// <summary>
    /// A card folded on, drawn as it stands up from its hinge. The number under its name says how it is folded: 1 open, 0 edge on, -1 shut over its parent.
    /// </summary>
    public Figure Flap(string name, string on, VectorPath outline, Sketch inside, uint outside, float x, float y, float turn = 0)
    {
        Spot fold(Pose pose, float open) => new(x, y, 1, MathF.Max(0, open), turn + pose[name + ".turn"]);
        Add(name, outline, inside, x, y, on).Placed(pose => fold(pose, pose[name])).Under();
        Add(name + "shut", outline.At(0, 0, 0, 1, -1), outside, x, y, on).Placed(pose => fold(pose, -pose[name])).Over();
        return this;
    }

    public Limb Add(Limb limb)
    {
        layers[^1].Add(limb);
        return limb;
    }

    /// <summary>What follows lies in front, with a rim of its own.</summary>
    public Figure InFront()
    {
        layers.Add([]);
        return this;
    }

    public Limb Get(string name) => layers.SelectMany(layer => layer).Last(limb => limb.Name == name);

    /// <summary>What it does in a symbol that code asks for, and in the symbol's calm twin.</summary>
    public Figure Play(ModelFlashAnimation row, int frames, string movement) => Play(row.id!, frames, movement);

    public Figure Play(string symbol, int frames, string movement)
    {
        foreach (var (name, isCalm) in new[] { (symbol, false), (symbol + "_PS", true), (symbol + "_PM", true) })
            if (!isCalm || Contracts.Of(book.Row, name) != null)
                Play(book.Symbol(name, frames), movement, isCalm);
        return this;
    }

    /// <summary>
    /// Stands and breathes in everything of that name that nobody has drawn yet: bosses where something hurts, friends where nothing does.
    /// </summary>
    public void Waits(string names, string? pose = null, string breath = "breath")
    {
        pose ??= poses.First;
        PlayAll(names, frames => $"1 {pose} {frames / 2 + 1} {breath} {frames + 1} {pose}");
    }

    /// <summary>The same with a movement for that many frames.</summary>
    public void PlayAll(string names, Func<int, string> movement)
    {
        foreach (var (symbol, contract) in Contracts.In(book.Row))
        {
            if (!symbol.StartsWith(names, StringComparison.Ordinal) || book.Has(symbol)) continue;
            if (contract.Children.Exists(child => child.Clip.IsDangerous)) continue;
            if ((contract.Danger & (Danger.Hurts | Danger.Links)) != 0 == (Edge != 0)) continue;
            var frames = contract.Frames > 24 ? contract.Frames : 60;
            var isCalm = symbol.EndsWith("_PS", StringComparison.Ordinal) || symbol.EndsWith("_PM", StringComparison.Ordinal);
            // what code looks for in it is there, but shows nothing
            var played = book.Symbol(symbol, frames);
            if (contract.Strike > 1) Wakes(played, movement, isCalm);
            else Play(played, movement(frames), isCalm);
            new Placeholder(book) { IsBlank = true }.Fill(played, contract);
        }
    }

    /// <summary>
    /// Asleep, then only a line to be cut, then all there while it hurts, and asleep again. Where code makes a circle of whatever is opaque, only its cards
    /// hurt.
    /// </summary>
    public Symbol Wakes(Symbol symbol, Func<int, string> movement, bool isCalm = false, bool hurtsByCards = false)
    {
        const int round = 60;
        var contract = Contracts.Of(book.Row, symbol.Id)!;
        int strike = contract.Strike, end = Math.Min(contract.End, symbol.Frames), warns = Math.Max(1, strike - WARNING);
        Symbol part(string kind) => book.Symbol(symbol.Id + kind, round);
        var asleep = shadow(part("_ASLEEP"), movement(round), sizeFor(contract), "_REST", limb => new Sketch(limb.Outline!, Palette.Rest));
        var cut = shadow(part("_CUT"), movement(round), sizeFor(contract), "_CUT", limb => new Sketch().Warning(limb.Outline!));
        if (warns > 1) symbol.Put(asleep).Until(warns - 1).Alpha(HARMLESS);
        symbol.Put(cut).During(warns, strike - 1).Alpha(HARMLESS);
        symbol.Put(play(part("_AWAKE"), movement(round), isCalm, contract.Always())).During(strike, end).Alpha(hurtsByCards ? HARMLESS : 1);
        if (end < symbol.Frames) symbol.Put(asleep).From(end + 1).Alpha(HARMLESS);
        return symbol;
    }

    /// <summary>Everything that it does, in one symbol.</summary>
    public Symbol Play(Symbol symbol, string movement, bool isCalm = false) => play(symbol, movement, isCalm, Contracts.Of(book.Row, symbol.Id));

    /// <summary>As a part of another symbol that hurts.</summary>
    public Symbol PlayHurting(Symbol symbol, string movement) => play(symbol, movement, false, new Contract { Danger = Danger.Hurts });

    /// <summary>Its shadow alone, in one colour: asleep, or far away. With an edge one sees of what parts it is.</summary>
    public Symbol Rest(Symbol symbol, string movement, uint colour = Palette.Rest, uint edge = 0) =>
        shadow(symbol, movement, 1, $"_{colour:X}", limb => edge == 0 ? new Sketch(limb.Outline!, colour)
            : new Sketch(limb.Outline!, colour).Line(limb.Outline!, edge, 8));
}
