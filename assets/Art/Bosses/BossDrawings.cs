/*
 * Pairs each boss document with the method that draws its figures, in rows of the shape that
 * ArtBook joins into its lookup.
 */
namespace Qvx.Assets;

/// <summary>Bosses and the set pieces of single songs. Who draws into which document.</summary>
static class BossDrawings
{
    /// <summary>
    /// The rows hold method groups, so nothing is drawn when this field is set up, but when a row's
    /// delegate is called.
    /// </summary>
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_BOSS1, ShearsArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA, LetterKnifeArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE4, SpiderArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSNEWGAME, StampArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_CLOSETOME, ToolBagArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSVOLCAN, LadleArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_HIDDENARENA, PinkingWheelArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_1, ClimbArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_2, PressArt.Draw),
    ];
}
