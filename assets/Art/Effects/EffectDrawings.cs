/*
 * Pairs each document with the methods that add effect symbols to it; the rows hold the methods
 * themselves, so building the table draws nothing.
 */
namespace Qvx.Assets;

/// <summary>What songs show beside their attacks. Who draws into which document.</summary>
static class EffectDrawings
{
    /// <summary>
    /// A document has a row for each method that draws into it, three in the case of
    /// QVX_INGAMEVISUALS_2, so whoever fills one has to go through all its rows and not stop at the
    /// first. A class may also serve several documents, as DanceArt does with Draw and
    /// DrawEqualizers.
    /// </summary>
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_INGAMEVISUALS, BurstArt.DrawCannon),
        (ModelFlaEnum.QVX_INGAMEVISUALS, BurstArt.DrawBorder),
        (ModelFlaEnum.QVX_INGAMEVISUALS, PlaceArt.DrawHole),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, BurstArt.DrawBubble),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, DanceArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, StrandArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_DAVEZEZ, StrandArt.DrawHexagons),
        (ModelFlaEnum.QVX_INGAMEVISUALS_DAVEZEZ, HoneycombArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_INTOTHEZONE, PlaceArt.DrawTunnel),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TRYTHIS, PlaceArt.DrawTable),
        (ModelFlaEnum.QVX_INGAMEVISUALS_LUNARWHALE, WhaleArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE4, DanceArt.DrawEqualizers),

        // for bosses
        (ModelFlaEnum.QVX_INGAMEVISUALS_VARDUMUNLOCKED, TheatreArt.DrawKing),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA, TheatreArt.DrawTriangle),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSNEWGAME, TheatreArt.DrawCircles),
        (ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_2, TheatreArt.DrawVines),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TILLITSOVER, HeartArt.Draw),
    ];
}
