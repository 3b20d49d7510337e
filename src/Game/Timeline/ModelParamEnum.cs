/*
 * Builds the shared table of parameters as static fields and looks its rows up by id or index. The
 * helpers number, text, flag and create take the table's current length as the index, add the row
 * and return it, so the order of the fields is the order of the indexes. Moving, inserting or
 * deleting a field shifts those after it, and stored indexes then point to other rows.
 * createCustomChoices makes a row outside the table, with the key and index of CUSTOM_CHOICE but
 * choices of its own, and needs at least one choice.
 */
using Types = Qvx.Game.ModelParamTypeEnum;

namespace Qvx.Game;

/// <summary>The parameters that spawn types share. Songs store the place of a row in this table, so new ones go to the end.</summary>
public static class ModelParamEnum
{
    /// <summary>
    /// Must stand above ALL, which takes it as an argument, because static fields are set in the
    /// order in which they are written. Its index of −1 keeps it apart from the rows in the table.
    /// </summary>
    public static readonly ModelParam NULL = new("", -1, Types.NULL);
    /// <summary>
    /// Has to stand above the rows: the first of them already reads ALL.length and would otherwise
    /// meet null.
    /// </summary>
    public static readonly Catalogue<ModelParam> ALL = new(NULL);

    /// <summary>
    /// Built here directly because create makes only plain ModelParam rows, whose createMeta would
    /// give no position object.
    /// </summary>
    public static readonly ModelParamPosition POSITION = add(new ModelParamPosition("pos", ALL.length));
    public static readonly ModelParamTimeline TIMELINE = add(new ModelParamTimeline("timeline", ALL.length));

    /// <summary>
    /// The quoted id is the key under which an entry's value is encoded. A field can be renamed
    /// freely, but after a change of its id the values stored under the old one are no longer found
    /// and the default takes their place. Several ids look alike: "rotateSpeed", "rotationSpeed",
    /// "rotSpeed" and "speedRotate" are separate rows, and asking an entry for one that its type
    /// does not list finds nothing.
    /// </summary>
    public static readonly ModelParam
        SIDE_CHOICE = create("modelSide", Types.SIDE_CHOICES),
        BACKGROUND_CHOICE = create("modelBackground", Types.BACKGROUND_CHOICES),
        CUSTOM_CHOICE = create("customChoice", Types.CUSTOM_CHOICES),
        SIZE = number("size"),
        DIRECTION = number("direction"),
        SPEED = number("speed"),
        HEIGHT = number("height"),
        WIDTH = number("width"),
        WIDTH_SPEED = number("widthSpeed"),
        WIDTH_RANDOM = number("widthRandom"),
        BPM = number("bpm"),
        NUM_SPIKES = number("spikes"),
        ROTATION_OFFSET = number("rotOffset"),
        ROTATE_SPEED = number("rotateSpeed"),
        TEXT = text("text"),
        DRAW_WARNING = flag("drawWarning"),
        DONT_FLASH_WHITE = flag("dontFlashWhite"),
        NAME = text("name"),
        PRCT_SPAWN_ON_PLAYER = number("prctSpawnOnPlayer"),
        TARGET = create("target", Types.TARGET),
        EXTERNAL_FILE = create("externalFile", Types.EXTERNAL_FILE),
        ENEMY_SELECT = create("enemySelect", Types.ENEMY_SELECT),
        NUM = number("num"),
        WIGGLE_SPEED = number("wiggleSpeed"),
        WIGGLE_ANGLE = number("wiggleAngle"),
        LIMIT = number("limit"),
        DELAY_BETWEEN_DOT = number("delayBetweenDot"),
        DIST_BETWEEN_DOT = number("distBetweenDot"),
        PLACE_ON_GRID = flag("placeOnGrid"),
        LIMIT_TO_OUTRO = flag("limitToOutro"),
        AUTO_SHAKE_CAM = flag("autoShakeCam"),
        SHADOW_VISIBLE = flag("shadowVisible"),
        START_FROM_EDGE = flag("startFromEdge"),
        SHAKE_ON_IDLE = flag("shakeOnIdle"),
        VISUAL = create("visual", Types.CUSTOM_CHOICES),
        SHOW_APPEAR_FX = flag("showAppearFx"),
        DELAY_INTRO = number("delayIntro"),
        LEFT_NUM = number("leftNum"),
        RIGHT_NUM = number("rightNum"),
        BOUNCE_OFF_WALL = flag("bounceOffWall"),
        SPEED_DESTROY = number("speedDestroy"),
        REVERSE_ANIM = flag("reverseAnim"),
        WIDTH_RANDOM_DELAY = number("widthRandomDelay"),
        NUM_POINTS = number("numPoints"),
        MOVE_SCALE = number("moveScale"),
        FOLLOW_CAM = flag("followCam"),
        FLASH_WHITE_ON_BOOM = flag("flashWhiteOnBoom"),
        ROTATION_SPEED = number("rotationSpeed"),
        ROTATION_SPEED_X = number("rotationSpeedX"),
        ROTATION_SPEED_Y = number("rotationSpeedY"),
        DELAY = number("delay"),
        DIST_FROM_CENTER_X = number("distFromCenterX"),
        DIST_FROM_CENTER_Y = number("distFromCenterY"),
        WITH_CENTER = flag("withCenter"),
        WITH_LINES = flag("withLines"),
        STATIC = flag("static"),
        ROT_SPEED = number("rotSpeed"),
        PICK_ONLY_ONE_RANDOM = flag("pickOnlyOneRandom"),
        VX = number("vx"),
        VY = number("vy"),
        DIST_BETWEEN = number("distBetween"),
        ROT_ITSELF = number("rotItself"),
        AUTO_ROTATE_EACH = flag("autoRotateEach"),
        REDUCE_SIZE = number("reduceSize"),
        REDUCE_SPEED_EASE = number("reduceSpeedEase"),
        REVERSE_SPEED = flag("reverseSpeed"),
        DIRECTION_MOVE = number("directionMove"),
        START_MOVING_AFTER_WARNING = flag("startMovingAfterWarning"),
        REVERSED = flag("reversed"),
        BOSS_VOLCAN_SPLASH = flag("splash"),
        SPEED_ROT_X = number("speedRotX"),
        SPEED_ROT_Y = number("speedRotY"),
        X_DISTANCE = number("xDistance"),
        Y_DISTANCE = number("yDistance"),
        AMMO_SPEED = number("ammoSpeed"),
        INVERT = flag("invert"),
        AUTO_ROTATE = flag("autoRotate"),
        JUMP_DISTANCE = number("jumpDistance"),
        SIZE_MAX = number("sizeMax"),
        FADE_IN_ALPHA = flag("fadeInAlpha"),
        IS_HALF = flag("isHalf"),
        ROTRATE_ITSELF_SPEED = number("rotateItselfSpeed"),
        SHOW_WARNING = flag("showWarning"),
        SPEED_ROTATE = number("speedRotate"),
        WIDTH_ROTATE = number("widthRotate"),
        WARNING_DO_DMG = flag("warningDoDmg"),
        DIRECTION_SELECT = create("directionSelect", Types.DIRECTION_SELECT),
        SHOWSPIKES = flag("showSpikes"),
        WIGGLE = number("wiggle"),
        WIGGLE_ROT_BETWEEN = number("wiggleRotBetween"),
        ATUO_STOP_CREATING_OUTSIDE_CAM = flag("autoStopCreatingOutSideOfCam");

    /// <summary>
    /// The length is read before add puts the row in: with 10 rows present the new one gets index
    /// 10, and the one after it 11.
    /// </summary>
    static ModelParam create(string id, ModelParamType type) => add(new ModelParam(id, ALL.length, type));
    static ModelParam number(string id) => create(id, Types.NUMBER_VALUE);
    static ModelParam text(string id) => create(id, Types.STRING_VALUE);
    static ModelParam flag(string id) => create(id, Types.BOOL_VALUE);

    /// <summary>
    /// Generic so that POSITION and TIMELINE keep their own classes, and their special defaults can
    /// be read without a cast.
    /// </summary>
    static T add<T>(T row) where T : ModelParam
    {
        ALL.add(row);
        return row;
    }

    /// <summary>The custom choice among the given rows; the first is the default.</summary>
    public static ModelParam createCustomChoices(params ModelBase[] choices) =>
        ModelParam.createWithDefaultValue(CUSTOM_CHOICE.key, CUSTOM_CHOICE.indexInEnum, Types.createCustomChoice(choices), choices[0].id!);

    public static ModelParam getFromId(string? id) => ALL.getFromId(id);
    /// <summary>
    /// Gives the shared row with its shared default. A copy that a spawn type made with a default
    /// of its own has the same index but is not in the table, so it cannot be found this way.
    /// </summary>
    public static ModelParam getFromIndex(int index) => ALL.getFromIndex(index);
    /// <summary>
    /// Counts the rows of the table, without the copies that spawn types make. It is also the index
    /// that the next added row would get.
    /// </summary>
    public static int getNum() => ALL.length;
}
