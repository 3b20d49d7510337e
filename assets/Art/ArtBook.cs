namespace Qvx.Assets;

/// <summary>Every document: what is drawn, and placeholders for the rest.</summary>
public static class ArtBook
{
    /// <summary>The drawings of all rooms, joined. Later ones may use what earlier ones drew.</summary>
    static readonly ILookup<ModelFla, Action<Document>> DRAWN =
        ((IEnumerable<(ModelFla Document, Action<Document> Draw)>)
        [
            .. HeroDrawings.ALL, .. StageDrawings.ALL, .. HazardDrawings.ALL, .. ScreenDrawings.ALL, .. EffectDrawings.ALL,
                .. SongDrawings.ALL, .. StoryDrawings.ALL,
        ]).ToLookup(row => row.Document, row => row.Draw);

    public static IEnumerable<ModelFla> Documents => ModelFlaEnum.ALL.toArray();

    /// <summary>Problems come back in words.</summary>
    public static ModelFlaAsset Draw(ModelFla row, out ArtReport report)
    {
        var document = new Document(row);
        foreach (var draw in DRAWN[row]) draw(document);
        AppearArt.Draw(document);
        PuffArt.Draw(document);
        report = new ArtReport();
        var placeholder = new Placeholder(document);
        foreach (var (id, contract) in Contracts.In(row))
        {
            if (document.Has(id)) report.Drawn++;
            else
            {
                placeholder.Draw(id, contract);
                report.Generated.Add(id);
            }
            report.Problems.AddRange(contract.Check(document, document.Get(id)).Distinct().Select(problem => $"{row.id}/{id}: {problem}"));
        }
        // without a symbol it would be invisible, and hurt nobody
        report.Problems.AddRange(ModelFlashAnimationEnum.In(row).Where(animation => !document.Has(animation.id!))
            .Select(animation => $"{row.id}/{animation.id}: neither a contract nor a drawing"));
        return document.Build();
    }
}

/// <summary>How far the art of a document is.</summary>
public sealed class ArtReport
{
    public int Drawn;
    public readonly List<string> Generated = [];
    public readonly List<string> Problems = [];
}
