/*
 * Maps documents to the methods that draw screens and level overlays into them. Nothing is drawn
 * here: a row only holds a method group, and whoever walks the table passes in the document. One
 * document can be filled by several classes, as QVX_INTERFACES_02 is. One class can also serve
 * several documents through different methods, as NewsArt does with Draw, DrawUpdates and
 * DrawLevelUp.
 */
namespace Qvx.Assets;

/// <summary>Screens, and what stands over a level. Who draws into which document.</summary>
static class ScreenDrawings
{
    /// <summary>
    /// The document is not a unique key, so a reader has to take every row that matches.
    /// QVX_INTERFACES_INGAME, for example, needs both InGameArt.Draw and MessageArt.Draw, and a
    /// dictionary built straight from these rows would throw on the second. A method named here
    /// must take a single Document and return nothing. The field is readonly, but the elements of
    /// the array can still be replaced.
    /// </summary>
    public static readonly (ModelFla Document, Action<Document> Draw)[] ALL =
    [
        (ModelFlaEnum.QVX_INGAMEVISUALS_BACKGROUNDS, SequenceArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_INGAME, InGameArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_INGAME, MessageArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_CREDITSPARTY, CreditsPartyArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_GAMEOVER, GameOverArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_GAMEOVER, FakeGameOverArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_NEWPLAYER, NewPlayerArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_02, CornerArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_02, QuestionArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_02, NoticeArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_02, FirstStartArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_02, DifficultyArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_02, NewsArt.Draw),
        (ModelFlaEnum.QVX_POPUP_UPDATE, NewsArt.DrawUpdates),
        (ModelFlaEnum.QVX_INTERFACES_02, EndDemoArt.Draw),
        (ModelFlaEnum.QVX_MAPPROMO_QZ, EndDemoArt.DrawQZ),
        (ModelFlaEnum.QVX_MAPPROMO_QZ, TitleArt.DrawQZ),
        (ModelFlaEnum.QVX_ENDDEMO, EndDemoArt.DrawEshop),
        (ModelFlaEnum.QVX_INTERFACES_02, CursorArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_02, PlaylistArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_ALBUMS, PlaylistArt.DrawSleeves),
        (ModelFlaEnum.QVX_INTERFACES_02, WarningArt.Draw),
        (ModelFlaEnum.QVX_INGAMEVISUALS, CursorArt.DrawCoins),
        (ModelFlaEnum.QVX_INTERFACES_MULTIPLAYER, VoteArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MULTIPLAYER, LobbyArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MULTIPLAYER, ConnectingArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MULTIPLAYER, ResultArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MULTIPLAYER, RunArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_BACKGROUND, BackgroundArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENU, TitleArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENU, MainMenuArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENU, ChallengeArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENU, NewsArt.DrawLevelUp),
        (ModelFlaEnum.QVX_INTERFACES_MAINMENUPROGRESS, PartyArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_OPTIONS, OptionsArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_OPTIONS, SettingsArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_OPTIONS, ControlsArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_OPTIONS, CreditsArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_OPTIONS, ReassignArt.Draw),
        (ModelFlaEnum.QVX_INTERFACES_OPTIONS, FirstStartArt.DrawWarning),
    ];
}
