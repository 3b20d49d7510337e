using System.Reflection;

namespace Qvx.Assets;

/// <summary>Every document: what is drawn, and placeholders for the rest.</summary>
public static class ArtBook
{
    /// <summary>The drawings of all rooms, joined. Later ones may use what earlier ones drew.</summary>
    static readonly ILookup<ModelFla, Action<Document>> DRAWN =
        ((IEnumerable<(ModelFla Document, Action<Document> Draw)>)
        [
            .. HeroDrawings.ALL, .. StageDrawings.ALL, .. HazardDrawings.ALL, .. ScreenDrawings.ALL, .. EffectDrawings.ALL,
                .. BossDrawings.ALL, .. StoryDrawings.ALL,
        ]).ToLookup(row => row.Document, row => row.Draw);

    static readonly (ModelFlashAnimation Row, string Member)[] ROWS =
    [
        .. typeof(ModelFlashAnimationEnum).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(field => field.FieldType == typeof(ModelFlashAnimation))
            .Select(field => ((ModelFlashAnimation)field.GetValue(null)!, field.Name))
            .Where(pair => pair.Item1.modelFla != null && !pair.Item1.isNull),
    ];

    public static IEnumerable<ModelFla> Documents => ModelFlaEnum.ALL.toArray();

    /// <summary>Problems of drawn art come back in words.</summary>
    public static ModelFlaAsset Draw(ModelFla row, out ArtReport report)
    {
        var document = new Document(row);
        foreach (var draw in DRAWN[row]) draw(document);
        AppearArt.Draw(document);
        report = new ArtReport();
        foreach (var (animation, member) in ROWS)
        {
            if (animation.modelFla != row) continue;
            var contract = Contracts.Of(animation);
            if (!document.Has(animation.id!))
            {
                Placeholder.Draw(document, animation, member, contract);
                if (contract == null) report.Unknown++;
                else report.Generated++;
                continue;
            }
            if (contract != null) report.Problems.AddRange(contract.Check(document).Select(problem => $"{row.id}/{animation.id}: {problem}"));
            report.Drawn++;
        }
        return document.Build();
    }
}

/// <summary>How far the art of a document is.</summary>
public sealed class ArtReport
{
    public int Drawn, Generated, Unknown;
    public readonly List<string> Problems = [];
}
