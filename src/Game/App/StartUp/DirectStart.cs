/*
 * Keeps what the arguments wish for in static fields and carries it out later, in several moments
 * of the start. read fills the fields and has to come first; the flags of variant then use them
 * for the build record, grantWishes applies the wishes that hold in any variant once the save is
 * loaded, and open leads to the level or chapter. hasLevel, hasChapter and areVolumes let
 * CommandLine test the same values beforehand, with the same lookups that open and read use.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>
/// The developer's way to any song or chapter: --level CHRONOS, --chapter CHAPTER_VOLCANO_1, with --hard, --expert, --collisions,
/// --lives (endless), --invincible, --hp, --unlocked, --calm (photosensitive), --volume MUSIC [EFFECTS].
/// </summary>
public static class DirectStart
{
    static string? level, chapter;
    static ModelGameDifficulty difficulty = ModelGameDifficultyEnum.NORMAL;
    static bool showCol, infiniteLives, isInvincible, hp_1000, isEverythingUnlocked, isPhotosensitiveMode;
    static (float music, float effects)? volumes;

    /// <summary>
    /// flags runs in OneCopy.begin and again in the constructor of QVX_Init, so it must bear being
    /// repeated. It looks at hp_1000 only when it runs, which has to be after read.
    /// </summary>
    public static readonly StartVariant variant = new("DebugInitFx", VersionInfo.VersionType.Normal, open)
    {
        takesInvitations = true,
        flags = () =>
        {
            // Comes first, as the common debug switches do not include DEBUG_1000HP; that one
            // follows the wish.
            StartVariants.quickDebug();
            VersionInfo.DEBUG_1000HP = hp_1000;
            (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME) = (0.5f, 0.5f);
        },
    };

    /// <summary>Whether the arguments ask for a song, a chapter or a place to start from.</summary>
    public static bool read(IReadOnlyList<string> arguments)
    {
        // Everything goes back to its default, so a second call keeps nothing of the first.
        level = chapter = null;
        difficulty = ModelGameDifficultyEnum.NORMAL;
        showCol = infiniteLives = isInvincible = hp_1000 = isEverythingUnlocked = isPhotosensitiveMode = false;
        volumes = null;
        for (var i = 0; i < arguments.Count; i++)
        {
            var value = i + 1 < arguments.Count ? arguments[i + 1] : null;
            switch (arguments[i])
            {
                case "--level": level = value; break;
                case "--chapter": chapter = value; break;
                case "--hard": difficulty = ModelGameDifficultyEnum.HARD; break;
                case "--expert": difficulty = ModelGameDifficultyEnum.EXPERT; break;
                case "--collisions": showCol = true; break;
                case "--lives": infiniteLives = true; break;
                case "--invincible": isInvincible = true; break;
                case "--hp": hp_1000 = true; break;
                case "--unlocked": isEverythingUnlocked = true; break;
                case "--calm": isPhotosensitiveMode = true; break;
                // A word that is no volume leaves the wish unset. --volume 0.3 gives (0.3, 0.3),
                // --volume 0.3 0.8 gives (0.3, 0.8), and --volume 0.3 --calm gives (0.3, 0.3), as
                // --calm is no number.
                case "--volume" when volume(value) is { } music:
                    // one number holds for both
                    volumes = (music, volume(arguments.ElementAtOrDefault(i + 2)) ?? music);
                    break;
            }
        }
        // Only a place to go makes a direct start. --lives alone gives false, yet its field stays
        // set and grantWishes heeds it in whichever variant is chosen.
        return level != null || chapter != null;
    }

    /// <summary>
    /// The invariant culture wants a point on every system, so "0.5" is read and "0,5" is not. A
    /// sign is not accepted, null fails, and 1.5 is above the limit.
    /// </summary>
    static float? volume(string? text) =>
        float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var value) && value <= 1 ? value : null;

    /// <summary>
    /// CommandLine hands over all words joined by spaces: "0.5 0.8" passes, three numbers or an
    /// empty text do not.
    /// </summary>
    public static bool areVolumes(string text) => text.Split(' ') is { Length: 1 or 2 } numbers && Array.TrueForAll(numbers, number => volume(number) != null);

    /// <summary>What nobody has earned is not kept.</summary>
    public static bool isWithoutSave => infiniteLives || isInvincible || isEverythingUnlocked;

    /// <summary>Whichever way leads into the game.</summary>
    public static void grantWishes()
    {
        // With |= a switch that the variant has already turned on stays on without the wish.
        VersionInfo.DEBUG_FORCE_ALL_COLLISIONS_VISIBLE |= showCol;
        VersionInfo.DEBUG_InfiniteLives |= infiniteLives;
        VersionInfo.DEBUG_NoHitHero |= isInvincible;
        // Runs after fillBuildRecord, so the player's volumes win over those of the variant.
        if (volumes is { } set) (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME) = set;
        var settings = MetaGameProgress.instance.metaOptions.metaOptionsSettings;
        // that answers the question, too
        if (isPhotosensitiveMode) settings.photosensitiveMode = settings.askedPhotosensitiveMode = true;
        // Before the unlocking, so that useSave is already off when progress is changed.
        if (isWithoutSave) VersionInfo.useSave = false;
        if (isEverythingUnlocked) StartVariants.unlockEverything();
    }

    static void open(MainGame game)
    {
        var progress = MetaGameProgress.instance;
        // Raises but never lowers: 400 becomes 1000, 2500 stays.
        progress.metaPlayerProfile.bp = Math.Max(progress.metaPlayerProfile.bp, 1000);
        progress.modelGameDifficulty = difficulty;
        // The level goes first; with --chapter as well, the chapter is started after it.
        openPlace(game);
        if (chapter == null || member<ModelChapter>(typeof(ModelChapterEnum), chapter) is not { } start) return;
        // only whoever has seen the end gets farther than the tower
        if (start.modelGroup.index > ModelChapterGroupEnum.TOWER.index) progress.metaStoryProgress.hasCompletedStoryMode = true;
        NormalLevelScene.StartFromChapter(start);
    }

    static void openPlace(MainGame game)
    {
        switch (level)
        {
            // Only a chapter was asked for, and open goes on to that.
            case null: break;
            case "Intro": game.StartIntroVideo(new Callback(game.startFromIntro)); break;
            case "Ending": FullScreenVideo.createEndingVideo(); break;
            case "Credits": game.startCreditParty(); break;
            case "Release": game.startRelease(); break;
            case "MainMenu": UI_MainMenu02.create(); break;
            case "Tutorial": TutorialLevelScene.startForTutorial(); break;
            default:
                if (findLevel(level) is { } song) NormalLevelScene.enter(song);
                else Log.Error($"There is no level \"{level}\"");
                break;
        }
    }

    /// <summary>Screens and films that can be asked for like levels.</summary>
    static readonly string[] PLACES = ["Intro", "Ending", "Credits", "Release", "MainMenu", "Tutorial"];

    /// <summary>
    /// A name in PLACES needs its own case in openPlace; without one it would pass here and end
    /// there in the search for a level. Upper and lower case matter.
    /// </summary>
    public static bool hasLevel(string name) => PLACES.Contains(name) || findLevel(name) != null;
    public static bool hasChapter(string name) => member<ModelChapter>(typeof(ModelChapterEnum), name) != null;

    /// <summary>By the name of the level, or of its track.</summary>
    public static ModelStoryCheckpoint? findLevel(string name)
    {
        // Checkpoints go before tracks, so a name in both tables means the checkpoint. A track
        // without a checkpoint comes back as a row with isNull, which is turned into null for the
        // callers.
        if (member<ModelStoryCheckpoint>(typeof(ModelStoryCheckpointEnum), name) is { } row) return row;
        if (member<ModelSoundTrack>(typeof(ModelSoundTrackEnum), name) is not { } track) return null;
        var found = ModelStoryCheckpointEnum.getFromSoundtrack(track);
        return found.isNull ? null : found;
    }

    /// <summary>A row by the name of its field.</summary>
    public static T? member<T>(Type table, string name) where T : ModelBase => table.GetField(name)?.GetValue(null) as T;
}
