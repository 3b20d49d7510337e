/*
 * Lists which art class draws into which document, as one static table. Building the table draws
 * nothing: an entry only holds a method that is to be handed its document later. A drawing that
 * another one calls, as SpiderArt calls WebArt, has no entry of its own.
 */
namespace Qvx.Assets;

/// <summary>Bosses and the set pieces of single songs. Who draws into which document.</summary>
static class SongDrawings
{
    /// <summary>
    /// The document is no unique key: QVX_INGAMEVISUALS_FINALBOSS_2 stands here three times, for
    /// PressRingArt, PressArt and EggArt, so a lookup has to gather the matching entries and not
    /// stop at the first. CavernArt shows the reverse, one class that serves two documents through
    /// two methods.
    /// </summary>
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_BOSS1, ShearsArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA, LetterKnifeArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA, TriangleRainArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE4, SpiderArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, CavernArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, CavernArt.DrawRows),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSNEWGAME, StampArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_CLOSETOME, ToolBagArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_BOSSVOLCAN, LadleArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_HIDDENARENA, PinkingWheelArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_1, ClimbArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_2, PressRingArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_2, PressArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TILLITSOVER, PressRingArt.DrawWords),
        (ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_2, EggArt.Draw),

        // set pieces
        (ModelFlaEnum.QVX_INGAMEVISUALS_DAVEZEZ, CellArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TRYTHIS, LabArt.DrawMill),
        (ModelFlaEnum.QVX_INGAMEVISUALS_2, SawmillArt.DrawFriends),
        (ModelFlaEnum.QVX_INGAMEVISUALS_VEDORORUVEV, SawmillArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_QOL, LabArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_TELVO, CourtArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_PLENU, BallArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_ZUB, SpadeArt.Draw),
    ];
}
