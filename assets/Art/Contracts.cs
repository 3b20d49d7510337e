using System.Reflection;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>What code relies on, symbol by symbol.</summary>
static class Contracts
{
    const string PLAYERS = "player1Mc:4 player2Mc:4 player3Mc:4 player4Mc:4";

    static readonly Dictionary<ModelFlashAnimation, Contract> ALL = ((Contract[])
    [
        // heroes
        new(HERO_ANIM, 12, "heroContainerMc:12>heroMc:12>life1Mc:13 heroContainerMc>heroBackMc:12 heroContainerMc>heroShieldMc:6"),
        new(HERO_SHAPE, 12, "shape1Mc"),
        new(HERO_COOLDOWN_ANIM, 1, "cooldownMc:10"),
        new(HERO_COOLDOWN_DISCONNECT, 1, "cooldownMc:10"),
        new(HERO_NAME, 1, "'player_name_TXT'"),
        new(HERO_GHOST_ANIM, 2, "heroMc:6 helpMc:6 cooldownMc>cooldownMc:10"),
        .. end(
            HERO_DASH_ANIM, HERO_DIE_ANIM, HERO_RESPAWN1_ANIM, HERO_RESPAWN2_ANIM, HERO_RESPAWN3_ANIM, HERO_RESPAWN4_ANIM,
            HERO_RESPAWN_STAR, HERO_RESPAWN_CROSS),
        .. end(HERO_PARTICULE_CIRCLE, HERO_PARTICULE_PENTAGONE, HERO_PARTICULE_SNOWFLAKE, HERO_PARTICULE_SQUARE, HERO_PARTICULE_TRIANGLE, HERO_PARTICULE_X),

        // the stage
        new(FX_CHECKPOINT_ANIM, 1, "checkpointMc"),
        new(FX_SPEED_LINE_ANIM, 155),
        new(FX_BACKGROUND_PARALLAX1_ANIM, 1) { Width = 300 },
        new(FX_BG_INGAME_ANIM, 9),
        new(FX_CROWNANIM, 2, "crownMc:4"),
        .. end(FX_SPEED_LINE_END_ANIM, FX_RIPPLE_ANIM, FX_EXCLAMATION_SQUARE, FX_CHECKPOINT_REACHED_ANIM),
        new(FX_TUTORIAL_TRIANGLE_TO_COLLECT_ANIM, 2),
        new(FX_TUTORIAL_TRIANGLE_COLLECTED_ANIM, 136, "nodeBlue nodeYellow nodeGreen nodeOrange"),
        .. tiles(FX_SQUARE_CONSTRUCTION_ANIM_ANIM, FX_PENTAGON_CONSTRUCTION_ANIM_ANIM, FX_CIRCLE_CONSTRUCTION_ANIM_ANIM),
        .. tiles(FX_SQUARE_CONSTRUCTION_CHALLENGE_ANIM, FX_PENTAGON_CONSTRUCTION_CHALLENGE_ANIM, FX_CIRCLE_CONSTRUCTION_CHALLENGE_ANIM),
        new(FX_TRIANGLE_CONSTRUCTION_ANIM_ANIM, 2, "squareMc>cardMc square2"),
        new(FX_TRIANGLE_CONSTRUCTION_CHALLENGE_ANIM, 2, "squareMc>cardMc square2"),

        // attacks
        .. beams(
            ENEMY_BEAM_ANIM, ENEMY_BEAM_2_ANIM, ENEMY_BEAM_3_ANIM, ENEMY_BEAM_ZIPPER, ENEMY_BEAM_ZIPPER_SMALL, ENEMY_BEAM_BLESS_ZIP_M,
            ENEMY_BEAM_BLESS_ZIP_S),
        .. walls(ENEMY_WALL_ANIM, ENEMY_WALL_ZIPPER, ENEMY_WALL_ZIPPER_MEDIUM),
        new(ENEMY_BLACK_HOLE_ANIM, 231, "warningMc whiteAnimMc:2"),
        new(ENEMY_SQUARE_ANIM, 1) { Hits = true },
        new(ENEMY_REDAMMO_ANIM, 1) { Hits = true },
        .. end(ENEMY_APPEAR_ANIM, ENEMY_APPEAR_SQUARE_ANIM),
        new(FX_SQUARE_CORNER_ANIM, 162) { Strike = 155, Outro = 161, Hits = true },
        .. appears(),
        .. balls(),
        new(ENEMY_WALLROUND2_ANIM, 82, "animMc:82") { Strike = 60, Outro = 81 },
        new(ENEMY_WALLROUND2_NOSPIKES, 82, "animMc:82") { Strike = 60, Outro = 81 },
        new(ENEMY_WALLWITHROUNDONTOP_ANIM, 82, "animMc:82") { Strike = 60, Outro = 81 },
        new(ENEMY_WALLROUND3_ANIM, 90) { Strike = 60, Outro = 81 },

        // screens
        new(UI_INGAME_ANIM, 1, "progressMc>progressIntroMc:109 progressMc>progressCheckPointMc>cursorSquareMc"),
        new(FX_CHECKPOINTINUI_ANIM, 1),
        new(UI_LIVES_ANIM, 1000),
        new(UI_INGAMELEVELCREDITS_ANIM, 60, "titleMc>'titleTxt' artistMc>'artistTxt' artistMc>'byTxt' hardModeMc casualModeMc casualModeAddMc"),
        new(UI_ASSISTMODE, 1, "detailsMc>'assistTxt'"),
        new(UI_GAMEOVER_ANIM, 340),
        new(UI_NEWPLAYER_ANIM, 131, "squareMc:6 " + string.Join(' ', PLAYERS.Split(' ').Select(player => "zoomInMc>" + player))),
        new(UI_POPUPOKONLY_ANIM, 36, "headerMc>'headerTxt' contentMc>'msg1Txt' contentMc>'msg2Txt' [buttonTutoMc]"),
        new(UI_AUTOSAVEICON_ANIM, 2),
        new(EMPTY, 1),
    ]).Concat(scenes()).GroupBy(contract => contract.Row)
        .ToDictionary(contracts => contracts.Key, contracts => contracts.Aggregate((one, more) => one.With(more)));

    public static Contract? Of(ModelFlashAnimation row) => ALL.GetValueOrDefault(row);

    /// <summary>Scenes are tables of the game, each in a static field of its own.</summary>
    static IEnumerable<Contract> scenes() =>
        from type in typeof(ICues).Assembly.GetTypes()
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)
        where typeof(ICues).IsAssignableFrom(field.FieldType)
        select Contract.Of((ICues)field.GetValue(null)!);

    /// <summary>Somebody waits for their end, which clips of one frame never have.</summary>
    static IEnumerable<Contract> end(params ModelFlashAnimation[] rows) => rows.Select(row => new Contract(row, 2));

    static IEnumerable<Contract> tiles(params ModelFlashAnimation[] rows) =>
        rows.Select(row => new Contract(row, 2, "squareMc>cardMc") { Width = 100, Height = 100 });
    static IEnumerable<Contract> beams(params ModelFlashAnimation[] rows) => rows.Select(row => new Contract(row, 151, "beamMc:151>warningMc"));
    static IEnumerable<Contract> walls(params ModelFlashAnimation[] rows) => rows.Select(row => new Contract(row, 121, "beamMc:121>wallMc>collMc"));

    static IEnumerable<Contract> balls() => from row in ALL_ROUND_SPIKES.toArray() select new Contract((ModelFlashAnimation)row, 1) { Hits = true };

    static IEnumerable<Contract> appears() =>
        from row in ALL_APPEAR.toArray().SelectMany(row => new[] { (ModelFlashAnimation)row, getFromId(row.id + "_PS") })
        where !row.isNull
        select new Contract(row, 151) { Strike = 120, Outro = 150, Hits = true, Width = 20, Height = 20 };
}
