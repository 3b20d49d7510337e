namespace Qvx.Assets;

/// <summary>
/// What code relies on in a symbol. Children are told as paths with their frames and labels, "bodyMc&gt;lifeMc:13@full,low";
/// texts stand in quotes, "'nameTxt'", and buttons in brackets, "[yesBtn]".
/// </summary>
sealed record Contract(ModelFlashAnimation Row, int Frames, string Children = "")
{
    /// <summary>From here on it hurts; before, it only warns. 0: it is no attack.</summary>
    public int Strike { get; init; }
    public int Outro { get; init; }
    public bool Hits { get; init; }
    public string[] Labels { get; init; } = [];
    /// <summary>Of a placeholder.</summary>
    public float Width { get; init; } = 50;
    public float Height { get; init; } = 50;

    public sealed record Child(string Name, bool IsText, bool IsButton)
    {
        public int Frames = 1;
        public string[] Labels = [];
        public readonly List<Child> Children = [];
    }

    /// <summary>What a scene of the game waits for.</summary>
    public static Contract Of(ICues cues) => cues.path == ""
        ? new Contract(cues.row, cues.frames) { Labels = [.. cues.labels] }
        : new Contract(cues.row, 1, $"{cues.path}:{cues.frames}@{string.Join(',', cues.labels)}");

    public Contract With(Contract other) => this with
    {
        Frames = Math.Max(Frames, other.Frames),
        Children = $"{Children} {other.Children}",
        Labels = [.. Labels.Union(other.Labels)],
    };

    /// <summary>The children as a tree.</summary>
    public List<Child> Tree()
    {
        var roots = new List<Child>();
        foreach (var path in Children.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var level = roots;
            foreach (var step in path.Split('>'))
            {
                var parts = step.Trim('\'', '[', ']').Split(':', '@');
                var child = level.Find(known => known.Name == parts[0]);
                if (child == null) level.Add(child = new Child(parts[0], step[0] == '\'', step[0] == '['));
                if (parts.Length > 1) child.Frames = Math.Max(child.Frames, int.Parse(parts[1]));
                if (parts.Length > 2) child.Labels = [.. child.Labels.Union(parts[2].Split(',', StringSplitOptions.RemoveEmptyEntries))];
                level = child.Children;
            }
        }
        return roots;
    }

    /// <summary>What a drawn symbol breaks, in words.</summary>
    public IEnumerable<string> Check(Document document)
    {
        var symbol = document.Get(Row.id!);
        if (symbol.Frames < Frames) yield return $"{symbol.Frames} frames, needs {Frames}";
        foreach (var problem in check(symbol, Labels)) yield return problem;
        foreach (var problem in check(document, symbol, Tree())) yield return problem;
        if (!Hits) yield break;
        var hitting = symbol.Parts.Where(part => part.Clip?.StartsWith("COL_OBJECT", StringComparison.Ordinal) == true).ToArray();
        if (hitting.Any(part => part.First < Strike)) yield return $"hurts before frame {Strike}";
        if (!hitting.Any(part => part.First <= Math.Max(Strike, 1) && part.Last >= Strike)) yield return $"does not hurt on frame {Math.Max(Strike, 1)}";
    }

    static IEnumerable<string> check(Symbol symbol, string[] labels) =>
        from label in labels
        where !symbol.Labels.Any(known => known.Name == label && known.Frame > 1)
        select $"label \"{label}\" of {symbol.Id} is missing or on frame 1";

    static IEnumerable<string> check(Document document, Symbol symbol, List<Child> children)
    {
        foreach (var child in children)
        {
            var part = symbol.Parts.FirstOrDefault(part => part.Name == child.Name && part.First == 1);
            if (part == null) yield return $"no child \"{child.Name}\" on frame 1 of {symbol.Id}";
            else if (child.IsText) { if (part.Text == null) yield return $"\"{child.Name}\" is no text"; }
            else if (part.Clip == null) yield return $"\"{child.Name}\" is no clip";
            else
            {
                var inner = document.Get(part.Clip);
                if (inner.Frames < child.Frames) yield return $"\"{child.Name}\" has {inner.Frames} frames, needs {child.Frames}";
                foreach (var problem in check(inner, child.Labels).Concat(check(document, inner, child.Children))) yield return problem;
            }
        }
    }
}
