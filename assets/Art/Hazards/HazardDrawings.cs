/*
 * Lists which art method draws into which Flash document, as pairs of a document and a delegate.
 * Nothing is drawn while the table is built: whoever walks ALL calls Draw with a Document, and the
 * method adds its symbols to it. One document may stand in several rows, and one art class may
 * serve several documents through separate methods.
 */
namespace Qvx.Assets;

/// <summary>Everything that songs throw. Who draws into which document.</summary>
static class HazardDrawings
{
    /// <summary>
    /// A row ties a drawing method to its document, so a method without one is not reached through
    /// this table. BlastArt, for example, has three rows, since its main drawings, its group
    /// warning and its star go to three different documents.
    /// </summary>
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_INGAMEVISUALS, BeamArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, WallArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, RoundWallArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, PieceArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, HoleArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, BlastArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, RingArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, SquareWaveArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, LaserArt.DrawHand),
        (ModelFlaEnum.QVX_INGAMEVISUALS, CreatureArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, BlastArt.DrawGroupWarning),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, EdgeArt.DrawBorder),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, PieceArt.DrawBalls),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, CreatureArt.DrawBat),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, CreatureArt.DrawLetter),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, BodyArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, SpikeBarArt.DrawBars),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA, CreatureArt.DrawSnake),
        (ModelFlaEnum.QVX_INGAMEVISUALS_ONTHERUN, SpikeBarArt.DrawArrow),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TILLITSOVER, SpikeBarArt.DrawFullPower),
        (ModelFlaEnum.QVX_INGAMEVISUALS_CRYSTALCITY, EdgeArt.DrawCircle),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TRYTHIS, LaserArt.DrawCross),
        (ModelFlaEnum.QVX_INGAMEVISUALS_VEDORORUVEV, SawArt.Draw),
        (ModelFlaEnum.QVX_BOSS1, BlastArt.DrawStar),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_QOL, PieceArt.DrawPotion),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_ZUB, PieceArt.DrawSpade),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_PLENU, PieceArt.DrawGhosts),
        (ModelFlaEnum.QVX_ZAQ_2021, BeamArt.DrawZippers),
        (ModelFlaEnum.QVX_ZAQ_2021, WallArt.DrawZippers),
    ];
}
