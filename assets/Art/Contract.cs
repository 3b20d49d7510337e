using System.Globalization;

namespace Qvx.Assets;

/// <summary>How a clip is dangerous.</summary>
[Flags]
enum Danger
{
    None = 0,
    /// <summary>It looks so, and code hits.</summary>
    Strikes = 1,
    /// <summary>By collision shapes.</summary>
    Hurts = 2,
    /// <summary>Along lines between clips named "_LinkCol_1_...".</summary>
    Links = 4,
    /// <summary>Each opaque child hits.</summary>
    Parts = 8,
}

/// <summary>What code relies on in a clip, and in the clips within it.</summary>
sealed class Contract
{
    public int Frames = 1;
    /// <summary>Of what one sees; none where nobody said.</summary>
    public float? Width, Height;
    public Danger Danger;
    /// <summary>The first and the last frame on which it is dangerous.</summary>
    public int Strike = 1, End = int.MaxValue;
    public readonly List<string> Labels = [];
    public readonly List<Child> Children = [];
    /// <summary>Ways between nodes of a map, and ways that are closed.</summary>
    public readonly List<(string From, string To, bool IsOpen)> Ways = [];

    public bool IsDangerous => Danger != Danger.None || Children.Any(child => child.Clip.IsDangerous);

    /// <summary>A clip, text or button in its place. "#0" is the first child, whatever its name.</summary>
    public sealed record Child(string Name, Contract Clip)
    {
        public bool IsText { get; init; }
        public bool IsButton { get; init; }
        public bool IsPlaced { get; init; }
        public float X { get; init; }
        public float Y { get; init; }
        public float Scale { get; init; } = 1;
        /// <summary>Where it is on the last frame.</summary>
        public (float X, float Y)? Goal { get; init; }
        /// <summary>A symbol that code looks for by its name.</summary>
        public string? Mark { get; init; }

        public int? Number => Name[0] == '#' ? int.Parse(Name.AsSpan(1), CultureInfo.InvariantCulture) : null;
    }

    /// <summary>The same without a moment: dangerous as long as it is there.</summary>
    public Contract Always() => new() { Width = Width, Height = Height, Danger = Danger };

    /// <summary>What a scene of the game waits for, in this clip or in one within it.</summary>
    public void Ask(ICues cues)
    {
        var clip = this;
        foreach (var step in cues.path.Split('>', StringSplitOptions.RemoveEmptyEntries))
        {
            var child = clip.Children.Find(known => known.Name == step);
            if (child == null) clip.Children.Add(child = new Child(step, new Contract()));
            clip = child.Clip;
        }
        clip.Frames = Math.Max(clip.Frames, cues.frames);
        clip.Labels.AddRange(cues.labels.Except(clip.Labels).ToArray());
    }

    /// <summary>Nodes of a trail follow each other by their numbers; others are joined, and some parted, by name.</summary>
    public IEnumerable<(Child From, Child To)> OpenWays()
    {
        foreach (var from in Children)
        {
            var name = from.Name.TrimEnd("0123456789".ToCharArray());
            if (!from.IsPlaced || name == from.Name || !name.Contains("node", StringComparison.OrdinalIgnoreCase)) continue;
            var next = name + (int.Parse(from.Name.AsSpan(name.Length), CultureInfo.InvariantCulture) + 1);
            var to = Children.Find(child => child.Name == next);
            if (to != null && !Ways.Contains((from.Name, next, false))) yield return (from, to);
        }
        foreach (var (one, other, isOpen) in Ways)
            if (isOpen && Children.Find(child => child.Name == one) is { } from && Children.Find(child => child.Name == other) is { } to)
                yield return (from, to);
    }

    /// <summary>What a symbol breaks, in words.</summary>
    public IEnumerable<string> Check(Document document, Symbol symbol)
    {
        if (symbol.Frames < Frames) yield return $"{symbol.Id} has {symbol.Frames} frames, needs {Frames}";
        foreach (var label in Labels)
            if (!symbol.Labels.Any(known => known.Name == label && known.Frame > 1))
                yield return $"label \"{label}\" of {symbol.Id} is missing or on frame 1";
        foreach (var child in Children)
            foreach (var problem in check(document, symbol, child))
                yield return problem;
        // what hits by itself, or is driven by code, keeps its own frames
        if (Children.Any(child => child.Clip.IsDangerous)) yield break;
        foreach (var (kind, how) in new[] { (Danger.Hurts, "by shapes"), (Danger.Links, "along links"), (Danger.Parts, "by its parts") })
        {
            if (!Danger.HasFlag(kind)) continue;
            bool isAt(int frame) => isDangerousAt(document, symbol, kind, frame);
            if (!isAt(Strike)) yield return $"{symbol.Id} does not hurt on frame {Strike} {how}";
            if (kind == Danger.Parts) continue;
            if (Strike > 1 && (isAt(1) || isAt(Strike - 1))) yield return $"{symbol.Id} hurts before frame {Strike} {how}";
            if (End < symbol.Frames && isAt(End + 1)) yield return $"{symbol.Id} hurts after frame {End} {how}";
        }
    }

    static IEnumerable<string> check(Document document, Symbol symbol, Child child)
    {
        var first = symbol.Parts.Where(part => part.First == 1);
        var part = child.Number is { } number ? first.ElementAtOrDefault(number) : first.FirstOrDefault(part => part.Name == child.Name);
        if (part == null) return [$"no child \"{child.Name}\" on frame 1 of {symbol.Id}"];
        if (child.IsText) return part.Text != null ? [] : [$"\"{child.Name}\" of {symbol.Id} is no text"];
        if (part.Clip == null) return [$"\"{child.Name}\" of {symbol.Id} is no clip"];
        if (child.Mark != null && !part.Clip.Contains(child.Mark, StringComparison.Ordinal)) return [$"\"{child.Name}\" of {symbol.Id} is no {child.Mark}"];
        var clip = document.Get(part.Clip);
        if (child.IsButton && !clip.Labels.Any(label => label.Name == "over")) return [$"\"{child.Name}\" of {symbol.Id} is no button"];
        return child.Clip.Check(document, clip);
    }

    static bool isDangerousAt(Document document, Symbol symbol, Danger kind, int frame)
    {
        var there = symbol.Parts.Where(part => part.First <= frame && part.Last >= frame);
        return kind switch
        {
            Danger.Parts => there.Any(),
            Danger.Links => linksIn(document, symbol, frame) > 1,
            _ => there.Any(part => part.Clip is { } clip && (clip.StartsWith("COL_OBJECT", StringComparison.Ordinal)
                || isDangerousAt(document, document.Get(clip), kind, frameOf(document, part, frame)))),
        };
    }

    static int linksIn(Document document, Symbol symbol, int frame) =>
        symbol.Parts.Where(part => part.Clip != null && part.First <= frame && part.Last >= frame)
            .Sum(part => (part.Name.Contains("_LinkCol_") ? 1 : 0) + linksIn(document, document.Get(part.Clip!), frameOf(document, part, frame)));

    /// <summary>Clips play along, each in its own length.</summary>
    static int frameOf(Document document, Piece part, int frame) => (frame - part.First) % document.Get(part.Clip!).Frames + 1;
}
