/*
 * Builds the fixed set of player actions and registers each in one catalogue, from which the rest
 * of the game finds them by id or by index. Static fields run from top to bottom: NULL first, then
 * ALL, which is built around it, then the actions, which create adds to ALL. ModelControlAction
 * compares itself with these same instances to choose its default keys, so an entry is meant to be
 * used as the shared object and not built again elsewhere.
 */
namespace Qvx.Game;

/// <summary>Everything that a player can ask for with a device. The id names the action in the controller maps.</summary>
public static class ModelControlActionEnum
{
    /// <summary>
    /// Stands for no action: empty id, no text, and holding does not count.
    /// </summary>
    public static readonly ModelControlAction NULL = new("", TextFactory.NULL, false);
    /// <summary>
    /// Must stay above the actions. Below them it would still be null when the first create runs,
    /// and the whole class would fail to initialise.
    /// </summary>
    public static readonly Catalogue<ModelControlAction> ALL = new(NULL);

    /// <summary>
    /// Ids, not texts, tell the actions apart: UP and UP_ALT both show ID_ACTION_UP but are
    /// "NavigateUp" and "NavigateUpAlt". Actions with TextFactory.NULL have no name of their own to
    /// show. A new action starts without a default key unless getDefaultPlayer1Key also gets a case
    /// for it.
    /// </summary>
    public static readonly ModelControlAction
        AXIS_MOVE_X = create("MoveX", TextFactory.ID_AXIS_X, canBeHoldDown: true),
        AXIS_MOVE_Y = create("MoveY", TextFactory.ID_AXIS_Y, canBeHoldDown: true),
        AXIS_MOVE_X_ALT = create("MoveXAlt", TextFactory.ID_AXIS_Y, canBeHoldDown: true),
        AXIS_MOVE_Y_ALT = create("MoveYAlt", TextFactory.ID_AXIS_Y, canBeHoldDown: true),
        UP = create("NavigateUp", TextFactory.ID_ACTION_UP, canBeHoldDown: true),
        DOWN = create("NavigateDown", TextFactory.ID_ACTION_DOWN, canBeHoldDown: true),
        LEFT = create("NavigateLeft", TextFactory.ID_ACTION_LEFT, canBeHoldDown: true),
        RIGHT = create("NavigateRight", TextFactory.ID_ACTION_RIGHT, canBeHoldDown: true),
        DASH = create("Dash", TextFactory.ID_ACTION_DASH),
        DASH_ALT = create("DashAlt", TextFactory.ID_ACTION_DASH),
        DISPLAY_TAGS = create("DisplayTags", TextFactory.ID_ACTION_DISPLAY_TAGS, canBeHoldDown: true),
        UI_CONFIRM = create("Confirm", TextFactory.ID_CONFIRM),
        UI_BACK = create("Back", TextFactory.ID_BACK),
        UI_START = create("Start", TextFactory.ID_CONFIRM),
        UI_ADD_REMOVE_SONG_PLAYLIST = create("AddRemoveSongFromPlaylist", TextFactory.ID_ADD_REMOVE_SONG_PLAYLIST),
        UI_PAUSE = create("Pause", TextFactory.ID_PAUSE),
        UI_OPTIONS = create("Options", TextFactory.ID_OPTIONS),
        UI_PREVIOUS = create("Previous", TextFactory.ID_PREVIOUS),
        UI_NEXT = create("Next", TextFactory.ID_NEXT),
        UI_ANY_FACEBUTTON = create("AnyFaceButton", TextFactory.NULL),
        UI_DISCONNECT = create("Disconnect", TextFactory.NULL, canBeHoldDown: true),
        UI_INVITE_FRIENDS = create("InviteFriends", TextFactory.ID_INVITE_FRIENDS),
        UI_START_ONLINE_GAME = create("StartOnlineGame", TextFactory.ID_START_ONLINE_GAME),
        UI_DISCORD_ACCEPT_JOIN = create("DiscordAccept", TextFactory.AUTO_ACCEPT_0),
        UI_DISCORD_DECLINE_JOIN = create("DiscordDecline", TextFactory.AUTO_DECLINE_0),
        UI_VIEW_PROFILES = create("ViewProfiles", TextFactory.AUTO_SHOW_PLAYERS_PROFILES),
        UP_ALT = create("NavigateUpAlt", TextFactory.ID_ACTION_UP, canBeHoldDown: true),
        DOWN_ALT = create("NavigateDownAlt", TextFactory.ID_ACTION_DOWN, canBeHoldDown: true),
        LEFT_ALT = create("NavigateLeftAlt", TextFactory.ID_ACTION_LEFT, canBeHoldDown: true),
        RIGHT_ALT = create("NavigateRightAlt", TextFactory.ID_ACTION_RIGHT, canBeHoldDown: true),
        UI_CONFIRM_ALT = create("ConfirmAlt", TextFactory.ID_CONFIRM),
        UI_BACK_ALT = create("BackAlt", TextFactory.ID_BACK),
        UI_OPEN_ESHOP_PURCHASE_GAME = create("OpenEshopPurchaseGame", TextFactory.NULL),
        UI_VIEW_RIBBONS = create("ViewRibbons", TextFactory.NULL),
        UI_SECRET_PROMO_ACTION = create("PromoSecretInput", TextFactory.NULL),
        UI_SECRET_SKIP_ACTION = create("SecretSkip", TextFactory.NULL),
        UI_SECRET_DISCONNECT_ALL_1 = create("DisconnectAll1", TextFactory.NULL),
        UI_SECRET_DISCONNECT_ALL_2 = create("DisconnectAll2", TextFactory.NULL),
        UI_SECRET_DISCONNECT_ALL_3 = create("DisconnectAll3", TextFactory.NULL),
        UI_SECRET_DISCONNECT_ALL_4 = create("DisconnectAll4", TextFactory.NULL),
        UI_SECRET_DISCONNECT_ALL_5 = create("DisconnectAll5", TextFactory.NULL),
        UI_SECRET_DISCONNECT_ALL_6 = create("DisconnectAll6", TextFactory.NULL),
        PROMO_OPEN_SWITCH_CONTROLLER_APPLET = create("PromoOpenSwitchControllerUI", TextFactory.NULL),
        JOIN_GAME = create("JoinGame", TextFactory.NULL),
        JOIN_GAME_A = create("JoinGameA", TextFactory.NULL),
        JOIN_GAME_B = create("JoinGameB", TextFactory.NULL),
        DEBUG_OPTIONS_PANEL = create("DebugOptions", TextFactory.NULL),
        UI_UNFOCUS = create("UnFocus", TextFactory.NULL);

    /// <summary>
    /// Builds the action and hands back what the catalogue returns, so declaring a field also
    /// registers it. Holding is off unless asked for: DASH passes nothing and needs a fresh press,
    /// while LEFT passes true and goes on while held.
    /// </summary>
    public static ModelControlAction create(string id, TextInstance text, bool canBeHoldDown = false) =>
        ALL.add(new ModelControlAction(id, text, canBeHoldDown));

    /// <summary>
    /// The id is the text given to create, such as "NavigateUp", not the field name UP.
    /// </summary>
    public static ModelControlAction getFromId(string? id) => ALL.getFromId(id);
    /// <summary>
    /// The index follows the catalogue, so it can shift when actions are added or reordered; the id
    /// does not.
    /// </summary>
    public static ModelControlAction getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
