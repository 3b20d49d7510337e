namespace Qvx.Game;

public class MetaGameProgress
{
    public static MetaGameProgress instance { get; private set; } = new();

    internal static void reset() => instance = new MetaGameProgress();

    public readonly MetaPlayerProfile metaPlayerProfile = new();
    public readonly MetaArcadeProgress metaArcadeProgress = new();
    public readonly MetaStoryProgress metaStoryProgress = new();
    public readonly MetaOptions metaOptions = new();
    public ModelGameDifficulty modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
    public ModelTypeOfGame modelTypeOfGame = ModelTypeOfGameEnum.NULL;

    public void DEBUG_CompleteAllAchievement() { }
    public void DEBUG_markEverythingSeen() { }
}

public class MetaPlayerProfile
{
    public uint bp;
    public int lastPartyLevel;
    public int numChallengeDash, numChallengeCompleted, numChallengeFriendsRescued;
    public bool hasMadePlaylistBossRun, hasMadePlaylist10Songs, hasFinishedRankSWithoutDash, hasCompleted1TrackWithoutDashing, hasFinishedChallengeWithRankA;
}

public class MetaArcadeProgress
{
    public readonly List<MetaArcadeGroupSongProgress> list = [];

    public MetaArcadeGroupSongProgress? getFromDiff(ModelGameDifficulty modelDiff) => null;
    public int getNumRankEqualOrHigher(ModelRank modelRank) => 0;
    public int getNumRankEqualOrHigherByDiff(ModelRank modelRank, ModelGameDifficulty diff) => 0;
}

public class MetaArcadeGroupSongProgress
{
    public MetaArcadeSongProgress getSongProgressFromOnModel(ModelStoryCheckpoint? model) => MetaArcadeSongProgress.NULL;
}

public class MetaArcadeSongProgress
{
    public static readonly MetaArcadeSongProgress NULL = new();

    public bool isUnlocked;
    public ModelRank modelRank = ModelRankEnum.NULL;
}

public class MetaOptions
{
    public readonly MetaOptionsSettings metaOptionsSettings = new();

    public bool isDifficultyAllowWarning() => !MetaGameProgress.instance.modelGameDifficulty.isExpert();
}

public class MetaOptionsSettings
{
    public bool photosensitiveMode;
    public bool oneHandMode;
    public bool rumbleEnabled = true;
    public ModelKeyboardLayout currentKBLayout = ModelKeyboardLayoutEnum.QWERTY;
    public readonly MetaScreenInfo metaScreenInfo = new();

    public void applyVideoSettings() { }
}

public class MetaScreenInfo
{
    public readonly MetaResolution metaResolution = new();
    public bool isFullscreen;
}

public class MetaResolution
{
    public int width = 1280, height = 720;
}
