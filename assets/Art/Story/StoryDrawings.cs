/*
 * Pairs story documents with the methods that draw into them, as one static table. Nothing is
 * drawn when the table is built: it holds only delegates, and each method fills the Document it is
 * later called with.
 */
namespace Qvx.Assets;

/// <summary>Maps and what happens on them. Who draws into which document.</summary>
static class StoryDrawings
{
    /// <summary>
    /// A document may stand in several pairs, and not always side by side: QVX_MAPCAVERN has
    /// SandboxArt.DrawSprings near the top and FriendArt.DrawCaged further down. So a search for a
    /// document has to go on to the end, and a dictionary keyed by document would clash unless
    /// those pairs were joined first. One method may also serve several documents, as
    /// VehicleArt.Draw does; it looks at book.Row to tell them apart. An entry has to be a void
    /// method that takes just a Document.
    /// </summary>
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_MAPFX, NodeArt.Draw),
        (ModelFlaEnum.QVX_MAPFX, Triangles.Draw),
        (ModelFlaEnum.QVX_MAPTUTO, IsleArt.Draw),
        (ModelFlaEnum.QVX_MAPCAVERN, SandboxArt.DrawSprings),
        (ModelFlaEnum.QVX_MAPPROMOEVENTSANDBOX, SandboxArt.Draw),
        (ModelFlaEnum.QVX_MAPCAVERN_LIGHT, IsleArt.DrawHalo),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENUSTORYSELECTCHAPTER, LandViews.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENUSTORYSELECTCHAPTER, ChapterArt.DrawPictures),
        (ModelFlaEnum.QVX_INTERFACES_02, ChapterArt.DrawWorld),
        (ModelFlaEnum.QVX_INTERFACES_02, ChapterArt.DrawScreen),
        (ModelFlaEnum.QVX_MAPPARADISE, LetterArt.DrawWays),
        (ModelFlaEnum.QVX_MAPPARADISE, ParadiseArt.Draw),
        (ModelFlaEnum.QVX_MAPPARADISE_BG_01, ParadiseViews.DrawFirst),
        (ModelFlaEnum.QVX_MAPPARADISE_BG_02, ParadiseViews.DrawSecond),
        (ModelFlaEnum.QVX_MAPPARADISE_BG_03, BrokenArt.DrawWarp),
        (ModelFlaEnum.QVX_MAPPARADISE_NEWGAME, BrokenArt.Draw),
        (ModelFlaEnum.QVX_MAPPARADISE_BG_04, ParadiseViews.DrawThird),
        (ModelFlaEnum.QVX_MAPPARADISE_BG_05, ParadiseViews.DrawFourth),
        (ModelFlaEnum.QVX_MAPPARADISE_BG_05, FriendArt.DrawSun),
        (ModelFlaEnum.QVX_MAPCAVERN, FriendArt.DrawCaged),
        (ModelFlaEnum.QVX_MAPFRIENDS, VehicleArt.Draw),
        (ModelFlaEnum.QVX_MAPVOLCAN_ENTRY, WaxSeaArt.Draw),
        (ModelFlaEnum.QVX_MAPVOLCAN_ENTRY, VehicleArt.Draw),
        (ModelFlaEnum.QVX_MAPVOLCAN_ENTRY_BG_01, WaxSeaArt.DrawFar),
        (ModelFlaEnum.QVX_MAPVOLCAN_ENTRY_BG_02, WaxSeaArt.DrawNearCactus),
        (ModelFlaEnum.QVX_MAPVOLCAN_ENTRY_BG_05, WaxSeaArt.DrawNearRocks),
        (ModelFlaEnum.QVX_MAP_DARKHOLE, RimArt.DrawShadow),
        (ModelFlaEnum.QVX_MAPINDUSTRY_ENTRY, VehicleArt.Draw),
        (ModelFlaEnum.QVX_MAPINDUSTRY_PART1, VehicleArt.Draw),
        (ModelFlaEnum.QVX_MAPINDUSTRY_PART3, VehicleArt.Draw),
        (ModelFlaEnum.QVX_ELEVATOR_CAVERN, SpiderArt.DrawLift),
        (ModelFlaEnum.QVX_ELEVATOR_VOLCAN, ShaftArt.Draw),
        (ModelFlaEnum.QVX_MAP_DARKHOLE, FriendArt.DrawLost),
        (ModelFlaEnum.QVX_MAPPREPARADISE, SetPieceArt.DrawTree),
        (ModelFlaEnum.QVX_MAPVOLCAN_ENTRY, SetPieceArt.DrawVolcanoStorm),
        (ModelFlaEnum.QVX_MAPINDUSTRY_PART4_BG_01, SetPieceArt.DrawTowerStorm),
        (ModelFlaEnum.QVX_MAPINDUSTRY_PART2, SetPieceArt.DrawJunk),
        (ModelFlaEnum.QVX_INTERFACES_CREDITSPARTY, FriendArt.DrawDj),
        (ModelFlaEnum.QVX_INGAMEVISUALS_TUTORIAL, FriendArt.DrawBird),
    ];
}
