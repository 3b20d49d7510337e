/*
 * Runs the game one step at a time and keeps a record of it. The constructor starts the game,
 * seeds it, seats the players and enters the level; the owner then calls Step until IsOver or a
 * limit of its own, and Report at the end. Hits, deaths and revivals are counted by callbacks,
 * while everything else is read from the game after each step by lookAround. Report picks from the
 * sorted step times, so it needs at least one step.
 */
using System.Diagnostics;

namespace Qvx.Studio;

/// <summary>The real game on one level, with computer-driven heroes, and what happened in it.</summary>
sealed class PlayedLevel
{
    /// <summary>
    /// The first steps are left out of maxAfterStart and bytesPerStep, so that the cost of starting
    /// does not hide that of playing.
    /// </summary>
    const int WARM_UP = 600;

    static readonly StartVariant START = new("Play", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false };

    readonly Host host;
    readonly int players;
    readonly bool isIdle;
    readonly Repertoire repertoire;
    readonly HashSet<Actor> seen = [];
    /// <summary>
    /// Ordinal order lists the names alike on each machine, whichever enemy came first.
    /// </summary>
    readonly SortedDictionary<string, int> spawned = new(StringComparer.Ordinal);
    readonly List<int> checkpoints = [];
    /// <summary>
    /// Also the step counter, as Steps is its length: one entry for each step, no more and no less.
    /// </summary>
    readonly List<double> stepMs = [];
    readonly List<long> bytes = [];
    int deaths, revivals, rewinds;
    bool wasRewinding;
    /// <summary>
    /// Running hash of positions: each actor is mixed in by xor and a multiplication, whose
    /// overflow is meant to wrap.
    /// </summary>
    ulong checksum = 14695981039346656037;

    public bool IsCompleted { get; private set; }
    public bool IsGameOver { get; private set; }
    public bool IsOver => IsCompleted || IsGameOver;
    public float MusicMs { get; private set; }
    public int Steps => stepMs.Count;
    public int Hits { get; private set; }
    public string Checksum => checksum.ToString("x16");

    /// <summary>
    /// A tutorial with computer hands begins through the story mode; an idle one, like any other
    /// level, is entered directly.
    /// </summary>
    public PlayedLevel(Host host, ModelStoryCheckpoint level, ModelGameDifficulty difficulty, int players, int seed, bool isIdle, Repertoire? repertoire = null)
        : this(host, level.isTutorial() && !isIdle ? TutorialLevelScene.startStoryMode : () => NormalLevelScene.enter(level),
            difficulty, players, seed, isIdle, repertoire)
    { }

    /// <summary>
    /// The order counts: start-up comes first because the managers below belong to the running
    /// game, and the seed, players, difficulty and callbacks are set before enter, so that they
    /// hold from the first moment of the level. Without a repertoire an empty one is used, which
    /// knows no level by heart.
    /// </summary>
    public PlayedLevel(Host host, Action enter, ModelGameDifficulty difficulty, int players, int seed, bool isIdle, Repertoire? repertoire = null)
    {
        this.host = host;
        this.players = players;
        this.isIdle = isIdle;
        this.repertoire = repertoire ?? new Repertoire([]);
        _ = new SteadyGame(host, START).startUp();
        SeededRandom.Shared.Seed(seed);
        for (var i = 0; i < players; i++) PlayerManager.instance.assignControllerToNextPlayer(i);
        MetaGameProgress.instance.modelGameDifficulty = difficulty;
        var register = RegisterManager.instance;
        register.HitCallback += (_, _) => Hits++;
        register.DeathCallback += _ => deaths++;
        register.ResurectPlayerCallback += (_, _, _, _) => revivals++;
        enter();
    }

    static ActorNormalLevelLogic? director => ActorNormalLevelLogic.getNormalLevelLogic();

    /// <summary>
    /// Hands and bookkeeping stay outside the measured stretch, so the time is that of the host's
    /// step alone. Bytes are those of this thread.
    /// </summary>
    public void Step()
    {
        if (!isIdle) giveHands();
        var before = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        host.RunSteps(1);
        stepMs.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        bytes.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        lookAround();
    }

    /// <summary>
    /// Follow comes first, as it may exchange the Foresight that new heroes receive here; Look
    /// comes last, so that it is up to date when the step runs. A hero that has a hand keeps it.
    /// </summary>
    void giveHands()
    {
        if (MainGame.instance.gameSceneManager.gameScene?.heroManager is not { } heroes) return;
        repertoire.Follow();
        foreach (var hero in heroes.actorList)
            if (hero.getComponent<CarefulHand>() == null)
                hero.addComponent(new CarefulHand(repertoire.Foresight));
        repertoire.Foresight.Look();
    }

    void lookAround()
    {
        // Both flags stay set once they are. Game over is decided first, so a step that shows both
        // kinds of screen does not count as completed.
        IsGameOver |= UIBase.manager.hasInstanceOf<UI_GameOver>() || UIBase.manager.hasInstanceOf<UI_Challenge_GameOver>();
        IsCompleted |= !IsGameOver && (UIBase.manager.hasInstanceOf<UI_Practice>() || UIBase.manager.hasInstanceOf<UI_Map>()
            || UIBase.manager.hasInstanceOf<UI_GameOver_FakeTillItsOver>());
        if (director is not { music: { } music } level) return;
        // Stands still once the run is over, and so tells how far the music came.
        if (!IsOver) MusicMs = music.sfxViewDynamic.position;
        var isRewinding = level.logicRewindMusic.isRewinding();
        // Counts only the change from playing to rewinding: a rewind that lasts 40 steps is one.
        if (isRewinding && !wasRewinding) rewinds++;
        wasRewinding = isRewinding;
        if (level.logicCheckPoint.lastCheckPoint is var reached && reached > 0 && !checkpoints.Contains(reached)) checkpoints.Add(reached);
        foreach (var actor in GameScene.instance.enemyManager.actorList)
        {
            if (seen.Add(actor)) spawned[actor.GetType().Name] = spawned.GetValueOrDefault(actor.GetType().Name) + 1;
            // The bits of px fill the lower half and those of py the upper one. Because of the
            // multiplication the order of the actors matters too, so equal checksums speak for
            // equal runs, down to the last bit of a position.
            checksum = (checksum ^ BitConverter.SingleToUInt32Bits(actor.px) ^ (ulong)BitConverter.SingleToUInt32Bits(actor.py) << 32) * 1099511628211;
        }
        // Keeps the set from holding on to dead enemies for the whole run.
        seen.RemoveWhere(actor => actor.destroyed);
        foreach (var hero in GameScene.instance.heroManager.actorList)
            checksum = (checksum ^ BitConverter.SingleToUInt32Bits(hero.px) ^ (ulong)BitConverter.SingleToUInt32Bits(hero.py) << 32) * 1099511628211;
    }

    public Dictionary<string, object?> Report()
    {
        var sorted = stepMs.Order().ToArray();
        // Takes the entry at a share of the way, rounded down: of 1000 steps, 0.95 gives index
        // 949, and 1 the slowest.
        double at(double share) => Math.Round(sorted[(int)(share * (sorted.Length - 1))], 3);
        // Empty for a run of 600 steps or fewer; bytesPerStep is then 0, otherwise the middle
        // value, which a few costly steps hardly move.
        var steady = bytes.Skip(WARM_UP).Order().ToArray();
        return new()
        {
            ["steps"] = Steps,
            ["seconds"] = Math.Round(stepMs.Sum() / 1000, 2),
            ["musicMs"] = (int)MusicMs,
            ["players"] = players,
            ["completed"] = IsCompleted,
            ["gameOver"] = IsGameOver,
            ["rewinds"] = rewinds,
            ["checkpoints"] = checkpoints.Select(object? (ms) => ms).ToList(),
            ["spawned"] = spawned.ToDictionary(pair => pair.Key, pair => (object?)pair.Value),
            ["hits"] = Hits,
            ["deaths"] = deaths,
            ["revivals"] = revivals,
            ["stepMs"] = new Dictionary<string,
                object?>
            {
                ["p50"] = at(0.5), ["p95"] = at(0.95), ["max"] = at(1),
                ["maxAfterStart"] = Math.Round(stepMs.Skip(WARM_UP).DefaultIfEmpty().Max(), 3)
            },
            ["bytesPerStep"] = steady.Length == 0 ? 0 : steady[steady.Length / 2],
            ["checksum"] = Checksum,
        };
    }
}
