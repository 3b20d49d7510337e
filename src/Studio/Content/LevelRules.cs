/*
 * Writes the normal and the hard version of each level in ALL_MULTI and describes in words what is
 * wrong with it, without playing it. Check spreads the levels over threads; each song goes through
 * check, which looks at entries, checkpoints and marked areas and calls lostByRewind, and then
 * through missingArt. The result is lazy: work begins when a caller enumerates it, and an empty
 * sequence means that no rule was broken.
 */
using System.Globalization;
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>What breaks a level without a word: entries that never appear, checkpoints that come too close, too much at once.</summary>
static class LevelRules
{
    /// <summary>
    /// All in milliseconds, as the times of entries are. STEP is the length of one step of the
    /// engine.
    /// </summary>
    const float CHECKPOINTS_APART = 4000, REWINDS_BEFORE = 1000, SOON = 5000, STEP = 1000f / EngineTime.STEPS_PER_SECOND;
    /// <summary>
    /// The first two are counts that are still allowed; the last is a distance beyond the edges of
    /// the view.
    /// </summary>
    const int MOST_AT_ONCE = 50, MOST_WARNED = 8, LINES_OUTSIDE = 300;

    /// <summary>Three to ten times what songs ask for. Much more of it takes all time or all memory.</summary>
    static readonly (ModelParam Parameter, float Most)[] CEILINGS =
    [
        (ModelParamEnum.NUM_SPIKES, 100), (ModelParamEnum.NUM, 100), (ModelParamEnum.LIMIT, 200), (ModelParamEnum.NUM_POINTS, 20),
        (ModelParamEnum.LEFT_NUM, 60), (ModelParamEnum.RIGHT_NUM, 60), (ModelParamEnum.SIZE, 3000), (ModelParamEnum.SIZE_MAX, 3000),
        (ModelParamEnum.WIDTH, 5000), (ModelParamEnum.HEIGHT, 5000), (ModelParamEnum.WIDTH_RANDOM, 5000), (ModelParamEnum.BPM, 2000),
    ];

    /// <summary>The same for what a type keeps for itself.</summary>
    static readonly (string Parameter, float Most)[] OWN_CEILINGS = [("Lenght", 40), ("Distance", 60), ("AmmoPerSec", 100)];

    /// <summary>They may stand outside of the view.</summary>
    static readonly HashSet<ModelSpawn> REACH_IN =
    [
        ModelSpawnEnum.BEAM_BORDERLESS, ModelSpawnEnum.BEAM_FROMANYWHERE, ModelSpawnEnum.FX_PISTON, ModelSpawnEnum.FX_LINE_ROUND_SPIKES,
        ModelSpawnEnum.DNA_LINE, ModelSpawnEnum.FX_AVALANCHE, ModelSpawnEnum.FX_DERIR_CANNON, ModelSpawnEnum.PLENU_LITTLE_GHOST,
        ModelSpawnEnum.GIANT, ModelSpawnEnum.BOMB_SHOCKWAVE,
    ];

    /// <summary>Attacks whose art is in none of the documents that are always there.</summary>
    static readonly Dictionary<ModelSpawn, ModelFla> ART_ELSEWHERE = new()
    {
        [ModelSpawnEnum.BOMB] = ModelFlaEnum.QVX_BOSS1,
        [ModelSpawnEnum.LASER_4] = ModelFlaEnum.QVX_INGAMEVISUALS_TRYTHIS,
        [ModelSpawnEnum.CIRCLE_FROM_EDGES] = ModelFlaEnum.QVX_INGAMEVISUALS_CRYSTALCITY,
        [ModelSpawnEnum.PYRAMID_SNAKE] = ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA,
        [ModelSpawnEnum.ONTHERUN_GO] = ModelFlaEnum.QVX_INGAMEVISUALS_ONTHERUN,
        [ModelSpawnEnum.SAW_ON_RAIL] = ModelFlaEnum.QVX_INGAMEVISUALS_VEDORORUVEV,
        [ModelSpawnEnum.FX_INTO_THE_ZONE_BACK] = ModelFlaEnum.QVX_INGAMEVISUALS_INTOTHEZONE,
        [ModelSpawnEnum.DAVEZEZ_STAGE] = ModelFlaEnum.QVX_INGAMEVISUALS_DAVEZEZ,
        [ModelSpawnEnum.TRY_THIS_STAGE] = ModelFlaEnum.QVX_INGAMEVISUALS_TRYTHIS,
        [ModelSpawnEnum.COOL_FRIEND_BELT] = ModelFlaEnum.QVX_INGAMEVISUALS_VEDORORUVEV,
        [ModelSpawnEnum.QOL_POTION] = ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_QOL,
        [ModelSpawnEnum.TELVO_TRUMPET] = ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_TELVO,
        [ModelSpawnEnum.PLENU_SCYTHE] = ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_PLENU,
        [ModelSpawnEnum.ZUB_ARROW] = ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_ZUB,
        [ModelSpawnEnum.FX_VARDUM_MID_BOSS] = ModelFlaEnum.QVX_INGAMEVISUALS_VARDUMUNLOCKED,
    };

    /// <summary>
    /// What lostByRewind does not report, however early it began.
    /// </summary>
    static readonly HashSet<ModelSpawn> OUTLAST_REWIND =
    [
        ModelSpawnEnum.SUBSTEP_WATER, ModelSpawnEnum.TRY_THIS_STAGE, ModelSpawnEnum.DAVEZEZ_STAGE, ModelSpawnEnum.VIVIVA_CIRCLE,
        ModelSpawnEnum.CAVERN_SPIKES_SLOW, ModelSpawnEnum.CAVERN_SPIKES_FAST,
    ];

    /// <summary>
    /// AsOrdered keeps the problems in the order of the levels, whichever thread ends first.
    /// </summary>
    public static IEnumerable<string> Check() =>
        LevelBundles.Levels().Where(level => ModelStoryCheckpointEnum.ALL_MULTI.toArray().Any(row => row.modelSoundTrack == level.Level.modelSoundTrack))
            .AsParallel().AsOrdered().SelectMany(level => new[] { false, true }.SelectMany(isHard =>
            {
                var score = ScoreBook.Score(level.Track);
                MetaSong song;
                try
                {
                    song = LevelBook.Write(level.Level.modelSoundTrack, score, isHard);
                }
                catch (InvalidDataException slip)
                {
                    // Without a song there is nothing more to check in this version, so its
                    // message stands alone; the other version is still checked.
                    return [slip.Message];
                }
                // ToArray does the checking here on the worker thread; a lazy sequence would leave
                // it to whoever reads the result.
                return check(song, (float)score.LengthMs).Concat(missingArt(song, level.Level.modelSoundTrack))
                    .Select(problem => $"{level.Track}{(isHard ? " (hard)" : "")}: {problem}").ToArray();
            }));

    // the song would stop for a moment to load it
    static IEnumerable<string> missingArt(MetaSong song, ModelSoundTrack track) =>
        from type in song.allSpawnsInOrder!.Select(entry => entry.modelSpawn).Distinct()
        where ART_ELSEWHERE.TryGetValue(type, out var document) && !track.flasToLoad.Contains(document)
        select $"{type.id} needs {ART_ELSEWHERE[type].id} among the documents of its track";

    /// <summary>
    /// Expects the entries as the song keeps them, sorted by the start of their warning, and the
    /// length in milliseconds.
    /// </summary>
    static IEnumerable<string> check(MetaSong song, float length)
    {
        var entries = song.allSpawnsInOrder!;
        float lastStart = 0;
        var atOnce = 0;
        foreach (var entry in entries)
        {
            var timeline = entry.getTimeline();
            // Order and crowding go by start, which includes the warning; the end of the song is
            // held against time, when the entry itself is due.
            float start = timeline.timeWithWarning(), time = timeline.time();
            string name = string.Create(CultureInfo.InvariantCulture, $"{entry.modelSpawn.id} at {time}");
            if (start < lastStart) yield return name + " is not in its order";
            // Each entry is compared with the one before it, so the count grows as long as
            // neighbours are less than a step apart, and falls back to 1 at the first wider gap.
            atOnce = start < lastStart + STEP ? atOnce + 1 : 1;
            // Equality instead of "greater" reports a crowd once, at its 51st entry, and not again
            // for each one that follows.
            if (atOnce == MOST_AT_ONCE + 1) yield return $"more than {MOST_AT_ONCE} entries in the step of {name}";
            lastStart = start;
            // A start at exactly 0 is reported too.
            if (start <= 0) yield return name + " begins before the song";
            if (time > length) yield return name + " comes after the song";
            if (!SpawnFactories.has(entry.modelSpawn.id!)) yield return name + " never appears: nothing makes it";
            // The first table is asked by parameter, the second by plain text; joined, they share
            // one test and one message.
            var asked = CEILINGS.Select(row => (row.Parameter.key, entry.metaParams.getNumber(row.Parameter), row.Most))
                .Concat(OWN_CEILINGS.Select(row => (row.Parameter, entry.metaParams.getNumberStr(row.Parameter), row.Most)));
            // The size counts, not the sign: -150 spikes break a limit of 100 as 150 do. The
            // negated comparison also catches NaN, which a plain "greater than" would let pass.
            foreach (var (parameter, value, most) in asked)
                if (!(MathF.Abs(value) <= most))
                    yield return string.Create(CultureInfo.InvariantCulture, $"{name} has {value} as its {parameter}, and {most} is the most");
            // In the text of a target an underscore parts its kind from the name, as lostByRewind
            // reads it.
            if (timeline.name.Contains('_')) yield return name + " has an underscore in its name";
            // whatever else is there would end at once
            // a view that climbs meets walls that wait above it
            var outside = REACH_IN.Contains(entry.modelSpawn) ? LINES_OUTSIDE : entry.modelSpawn == ModelSpawnEnum.WALL ? LevelSheet.HEIGHT : 0;
            // A giant with a speed may start anywhere, so its place is not judged.
            var comesIn = entry.modelSpawn == ModelSpawnEnum.GIANT && entry.metaParams.getNumber(ModelParamEnum.SPEED) != 0;
            // what leads others may lead them out
            var leads = entry.modelSpawn == ModelSpawnEnum.EFFECT_CAM_MOVE || entry.modelSpawn == ModelSpawnEnum.APPLY_EASING;
            // Only coordinates that are used are judged, and the edges belong to the view: x equal
            // to WIDTH passes. The allowance holds on all four sides, so a type in REACH_IN may
            // stand at x = -300 but not at -301.
            if (!comesIn && !leads && entry.metaParams.getPosition() is { } place
                && (place.xUsed && (place.xAsNumber() < -outside || place.xAsNumber() > LevelSheet.WIDTH + outside)
                    || place.yUsed && (place.yAsNumber() < -outside || place.yAsNumber() > LevelSheet.HEIGHT + outside)))
                yield return name + " stands outside the view";
            // Either is enough to end a beam: a speed other than 0, or a REDUCE_SIZE above 0. A
            // negative one does not shrink it.
            if (entry.modelSpawn == ModelSpawnEnum.BEAM_MOVING && entry.metaParams.getNumber(ModelParamEnum.SPEED) == 0
                && entry.metaParams.getNumber(ModelParamEnum.REDUCE_SIZE) <= 0)
                yield return name + " never ends: it neither moves nor shrinks";
        }

        var checkpoints = song.allCheckPoints.ConvertAll(entry => entry.getTimeline().time());
        if (checkpoints.Count == 0) yield return "no checkpoint, so it never ends";
        // A gap of exactly 4000 is still too close: 10000 and 14000 are reported, 10000 and 14001
        // are not. Checkpoints out of order give a negative gap and are reported as well.
        for (var i = 1; i < checkpoints.Count; i++)
            if (checkpoints[i] - checkpoints[i - 1] <= CHECKPOINTS_APART)
                yield return string.Create(CultureInfo.InvariantCulture, $"checkpoints at {checkpoints[i - 1]} and {checkpoints[i]} are too close");

        foreach (var slip in lostByRewind(entries, checkpoints)) yield return slip;

        // only that many areas can be marked
        var walls = entries.FindAll(entry => entry.modelSpawn == ModelSpawnEnum.WALL || entry.modelSpawn == ModelSpawnEnum.WARNING
            || entry.modelSpawn == ModelSpawnEnum.GIANT && entry.metaParams.getBool(ModelParamEnum.SHADOW_VISIBLE)).ConvertAll(entry => entry.getTimeline());
        // An area is marked from the start of its warning until its time, when it no longer
        // counts. The number can only rise where a warning starts, so looking at those moments
        // finds every excess. Nine areas marked from 2000 to 3000 make nine at 2000, one more than
        // allowed.
        foreach (var wall in walls)
            if (walls.Count(other => other.timeWithWarning() <= wall.timeWithWarning() && other.time() > wall.timeWithWarning()) > MOST_WARNED)
                yield return string.Create(CultureInfo.InvariantCulture, $"more than {MOST_WARNED} marked areas at {wall.timeWithWarning()}");
    }

    /// <summary>A rewind takes away what came before its checkpoint, and does not bring it back: then the song talks to nobody.</summary>
    static IEnumerable<string> lostByRewind(List<MetaSpawn> entries, List<float> checkpoints)
    {
        // A target by name is written as the id of its kind, an underscore and the name; other
        // targets are passed over below.
        var named = ModelTargetEnum.TARGET_NAME.id + "_";
        // Holds the latest entry of each name so far: when a name is used again, later messages go
        // to the new one.
        Dictionary<string, MetaSpawn> there = [];
        // Several messages to the same entry after the same checkpoint give one problem, not one
        // each.
        HashSet<(MetaSpawn, float)> lost = [];
        foreach (var entry in entries)
        {
            var timeline = entry.getTimeline();
            // Entered before the target is read, so an entry can also speak to itself.
            if (timeline.name != "") there[timeline.name] = entry;
            var target = entry.metaParams.getString(ModelParamEnum.TARGET);
            // A name that no entry has carried up to here is passed over without a report.
            if (!target.StartsWith(named, StringComparison.Ordinal) || !there.TryGetValue(target[named.Length..], out var told)) continue;
            // The last checkpoint more than 5000 before the message, which relies on ascending
            // times. For a message at 30000 and checkpoints at 10000, 20000 and 26000 it is 20000.
            // Where none is early enough FindLast gives 0, and then only a start at -1000 or
            // before could count as lost.
            var checkpoint = checkpoints.FindLast(time => time < timeline.time() - SOON);
            // With the checkpoint at 20000, a listener that began at 19000 or earlier is lost, and
            // one from 19500 is not. Add comes last, so a pair is remembered only once it is known
            // to be a problem.
            if (!OUTLAST_REWIND.Contains(told.modelSpawn) && told.getTimeline().timeWithWarning() <= checkpoint - REWINDS_BEFORE
                && lost.Add((told, checkpoint)))
                yield return string.Create(
                    CultureInfo.InvariantCulture, $"{told.modelSpawn.id} at {told.getTimeline().time()} is spoken to, but gone after a rewind to {checkpoint}");
        }
    }
}
