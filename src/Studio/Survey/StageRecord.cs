namespace Qvx.Studio;

/// <summary>A level played once to a hero that nothing hits: what hurts where in each step, and whose it is.</summary>
sealed class StageRecord : IAttackWitness
{
    const int LONGEST = 60 * 420, STUCK = 200;
    /// <summary>Half of how long the cell of a web is, as drawn.</summary>
    const float HATCHED_CELL = 110;

    readonly Dictionary<Actor, int> figureOf = [];
    readonly Dictionary<MetaSpawn, int> marked = [];
    readonly Dictionary<SpiderBG_Web, int> cells = [];
    readonly List<HurtingShape> shapes = [];
    readonly ArtOwners artOwners = new();
    readonly List<int> firstOfStep = [0];
    readonly List<HurtingShape> marks = [];
    readonly List<int> firstMarkOfStep = [0];
    readonly List<float> ms = [];
    int lastGroup, lastGroupShown = -1;
    string lastGroupKind = "";
    // a level that leaves by itself gives its song back
    MetaSong? played;
    float viewX, viewY;

    public required string Name { get; init; }
    public required string Track { get; init; }
    public required int Rating { get; init; }
    public required bool IsBoss { get; init; }
    public List<StageFigure> Figures { get; } = [];
    /// <summary>What the music had to wait for, and when.</summary>
    public Dictionary<string, float> LoadedLate { get; } = [];
    /// <summary>In milliseconds, the end of the song last.</summary>
    public float[] Checkpoints { get; set; } = [];

    /// <summary>What friends in a room would have agreed on: some attacks lie elsewhere in another one.</summary>
    public int Room { get; private set; }
    /// <summary>What the shapes of the last step count from, in the world.</summary>
    public (float X, float Y) View => (viewX, viewY);
    public int Steps => ms.Count;
    public float MsAt(int step) => ms[step];
    public ReadOnlySpan<HurtingShape> At(int step) =>
        System.Runtime.InteropServices.CollectionsMarshal.AsSpan(shapes)[firstOfStep[step]..firstOfStep[step + 1]];

    /// <summary>Where it will hurt, and says so.</summary>
    public ReadOnlySpan<HurtingShape> MarksAt(int step) =>
        System.Runtime.InteropServices.CollectionsMarshal.AsSpan(marks)[firstMarkOfStep[step]..firstMarkOfStep[step + 1]];

    /// <summary>The figures that hurt in a step of this play, and not in that of the other; a shake may move them by so many cells.</summary>
    public IEnumerable<int> OnlyHere(int step, StageRecord other, int otherStep, int shake, int least)
    {
        RoomCells? there = null;
        var whole = RoomCells.Whole();
        List<int> figures = [];
        foreach (ref readonly var shape in At(step))
        {
            // nearly all have their like, and places take long to compare
            if (other.hurtsLike(shape, otherStep)) continue;
            there ??= other.placesAround(otherStep, shake);
            var place = new RoomCells();
            place.Add(shape);
            place.Keep(whole);
            place.Remove(there);
            if (place.Count() >= least) figures.Add(shape.Figure);
        }
        return figures.Distinct();
    }

    bool hurtsLike(in HurtingShape shape, int step)
    {
        foreach (ref readonly var other in At(step))
            if (other.IsNearly(shape))
                return true;
        return false;
    }

    RoomCells placesAround(int step, int shake)
    {
        var places = new RoomCells();
        // some attack every second step only
        for (var i = step - 1; i <= step + 1; i++)
            foreach (ref readonly var shape in At(i)) places.Add(shape);
        for (var i = 0; i < shake; i++) places.Grow(true);
        return places;
    }

    public bool Hurts(int step, string kind)
    {
        for (var i = step - 1; i <= step + 1; i++)
            foreach (ref readonly var shape in At(i))
                if (Figures[shape.Figure].Kind == kind)
                    return true;
        return false;
    }

    /// <summary>As two machines would play it: without shakes, and the second with other free numbers and a hero who does not stand still.</summary>
    public static (StageRecord Here, StageRecord There) PlayTwice(ModelStoryCheckpoint level, bool isHard)
    {
        EffectShakeConstant.areOff = true;
        var both = (Play(level, isHard), Play(level, isHard, isElsewhere: true));
        EffectShakeConstant.areOff = false;
        return both;
    }

    /// <param name="look">Called after each step of the song, with a window to read pictures from.</param>
    public static StageRecord Play(ModelStoryCheckpoint level, bool isHard, bool isElsewhere = false, Action<Host, StageRecord>? look = null)
    {
        using var host = new Host(look == null ? new HostOptions { HasWindow = false, Width = 1280, Height = 720 } : DangerPicture.Options);
        var difficulty = isHard ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL;
        var game = new PlayedLevel(host, level, difficulty, 1, 1, true);
        var record = new StageRecord
        {
            Name = LevelNames.Of(level) + (isHard ? " (hard)" : ""), Track = LevelNames.Of(level), Rating = level.difficulty, IsBoss = level.isBossBattle(),
        };
        CollisionCircleComponent.witness = record;
        try
        {
            record.play(game, level, isElsewhere, look == null ? null : () => look(host, record));
        }
        finally
        {
            CollisionCircleComponent.witness = null;
            VersionInfo.DEBUG_NoHitHero = false;
        }
        record.MarkThrown(record.played);
        record.Room = MyMath.roomSeed;
        record.Checkpoints = record.played == null ? [] : [.. record.played.getAllCheckPoint().ConvertAll(entry => entry.getTimeline().time())];
        return record;
    }

    /// <summary>Whatever the song of a boss has not sent, the boss has thrown.</summary>
    public void MarkThrown(MetaSong? song)
    {
        if (!IsBoss || song?.allSpawnsInOrder is not { } written) return;
        var entries = written.ToHashSet();
        foreach (var figure in Figures) figure.IsThrown = figure.Entry == null || !entries.Contains(figure.Entry);
    }

    /// <summary>A fight on a map, from its first picture to the next map.</summary>
    public static StageRecord PlayFight(string map, Action<Host, StageRecord>? look = null)
    {
        Host? host = null;
        var options = DriveCommand.OptionsOf(["--map", map, "--invincible", "--size", $"{DangerPicture.WIDTH}x{DangerPicture.HEIGHT}"]);
        using var driver = new Driver(options with { Look = look == null ? null : shown => host = shown });
        var record = new StageRecord { Name = map, Track = map, Rating = 0, IsBoss = true };
        driver.Do("until map " + map);
        var fight = Witness.Map;
        CollisionCircleComponent.witness = record;
        try
        {
            while (Witness.Map == fight && record.Steps < LONGEST)
            {
                record.BeginStep();
                driver.Run(1);
                record.EndStep(record.Steps * 1000f / Host.STEPS_A_SECOND);
                look?.Invoke(host!, record);
            }
        }
        finally
        {
            CollisionCircleComponent.witness = null;
            VersionInfo.DEBUG_NoHitHero = false;
        }
        return record;
    }

    void play(PlayedLevel game, ModelStoryCheckpoint level, bool isElsewhere, Action? look)
    {
        const int room = 4711, elsewhere = 99_991;
        if (isElsewhere)
        {
            SeededRandom.Shared.Seed(elsewhere);
            MathFlash.refill();
        }
        var still = 0;
        var early = AssetManager.LoadedOnTheSpot.Count;
        while (game.Steps < LONGEST && !game.IsOver && still < STUCK)
        {
            VersionInfo.DEBUG_NoHitHero = true;
            BeginStep();
            // friends agree on this one number
            if (EffectShakeConstant.areOff) MyMath.setRoomSeed(room);
            if (isElsewhere) SeededRandom.Shared.Seed(elsewhere + game.Steps);
            game.Step();
            if (isElsewhere && !isDecidedByShots(level)) wander(game.Steps);
            played = level.metaSong ?? played;
            if (game.MusicMs <= 0) early = AssetManager.LoadedOnTheSpot.Count;
            if (game.MusicMs <= 0) continue;
            foreach (var bundle in AssetManager.LoadedOnTheSpot.Skip(early)) LoadedLate.TryAdd(bundle, game.MusicMs);
            still = ms.Count > 0 && game.MusicMs == ms[^1] ? still + 1 : 0;
            EndStep(game.MusicMs);
            look?.Invoke();
        }
    }

    /// <summary>There the heroes' shots break what hurts, piece by piece: only who shoots alike meets the same.</summary>
    static bool isDecidedByShots(ModelStoryCheckpoint level) => level.modelSoundTrack == ModelSoundTrackEnum.TILL_ITS_OVER;

    static void wander(int step)
    {
        if (GameScene.instance.heroManager.actorList.FirstOrDefault() is not { } hero) return;
        hero.px += MathF.Cos(step * 0.1f);
        hero.py += MathF.Sin(step * 0.1f);
    }

    /// <summary>Forgets what was heard since the last step that counted.</summary>
    public void BeginStep()
    {
        shapes.RemoveRange(firstOfStep[^1], shapes.Count - firstOfStep[^1]);
        (viewX, viewY) = (CameraFlash.mainCamera.boundsFOV.x, CameraFlash.mainCamera.boundsFOV.y);
    }

    public void EndStep(float musicMs)
    {
        lookAround();
        ms.Add(musicMs);
        firstOfStep.Add(shapes.Count);
        firstMarkOfStep.Add(marks.Count);
    }

    // some show long before they hurt
    void lookAround()
    {
        artOwners.Look(Steps);
        foreach (var actor in GameScene.instance.fxManager.actorList)
            if (actor is EntryMark { destroyed: false } mark)
            {
                marked.TryAdd(mark.metaSpawn, Steps);
                marks.Add(HurtingShape.Disc(0, mark.px - viewX, mark.py - viewY, 10 * mark.renderComponent!.animView.scaleX, 0, 0));
            }
        if (GameScene.instance.enemyManager.getFirst<SpiderBG>() is { } web) web.lists.ForEach(cell => lookAt(web, cell));
        foreach (var box in DangerZone.shown)
            marks.Add(new(0, true, box.X + box.Width / 2, box.Y + box.Height / 2, 1, 0, box.Width / 2, box.Height / 2));
        foreach (var manager in new[] { GameScene.instance.enemyManager, GameScene.instance.ammoManager })
            foreach (var actor in manager.actorList)
                if (!actor.destroyed && actor is not Warning)
                    find(actor);
    }

    /// <summary>Each cell of a web is hatched and strikes by itself, as people see it.</summary>
    void lookAt(SpiderBG web, SpiderBG_Web cell)
    {
        var isHatched = cell.animView.modelAnim.isEquals(ModelFlashAnimationEnum.BG_BOSS_SPIDER_WARNING);
        if (isHatched)
            marks.Add(HurtingShape.Disc(0, web.px + cell.visual.x - viewX, web.py + cell.visual.y - viewY, HATCHED_CELL * cell.visual.scaleX, 0, 0));
        if (!isHatched && !cell.animView.modelAnim.isEquals(ModelFlashAnimationEnum.BG_BOSS_SPIDER_DMG)) cells.Remove(cell);
        else if (cells.TryGetValue(cell, out var known)) Figures[known].LastSeen = Steps;
        else
        {
            if (nameof(SpiderBG_Web) != lastGroupKind || Steps > lastGroupShown + 1) (lastGroup, lastGroupKind) = (Figures.Count, nameof(SpiderBG_Web));
            lastGroupShown = Steps;
            cells[cell] = Figures.Count;
            Figures.Add(new StageFigure { Kind = nameof(SpiderBG_Web), Entry = web.metaSpawn, Shown = Steps, LastSeen = Steps, Group = lastGroup });
        }
    }

    int? hurtingCell()
    {
        foreach (var (cell, index) in cells)
            if (ArtOwners.IsPartOf(cell.visual))
                return index;
        return null;
    }

    int find(Actor actor)
    {
        // pools bring the same actor back as another figure
        if (figureOf.TryGetValue(actor, out var index) && Figures[index] is var known && known.LastSeen >= Steps - 1 && known.Entry == entryOf(actor))
        {
            known.LastSeen = Steps;
            return index;
        }
        // effects are told apart by their art
        string kind = actor is GameEffect { renderComponent: { } render } ? render.animView.modelAnim.id ?? "" : actor.GetType().Name;
        var entry = entryOf(actor);
        var shown = announced(actor);
        if (entry != null && marked.TryGetValue(entry, out var since)) shown = Math.Min(shown, since);
        figureOf[actor] = index = Figures.Count;
        if (kind != lastGroupKind || Steps > lastGroupShown + 1) (lastGroup, lastGroupKind) = (index, kind);
        lastGroupShown = Steps;
        Figures.Add(new StageFigure { Kind = kind, Entry = entry, Shown = shown, LastSeen = Steps, Group = lastGroup });
        return index;
    }

    /// <summary>Since when something has shown that it would appear here.</summary>
    int announced(Actor newcomer)
    {
        const int lately = 90;
        var since = artOwners.ShownSince(newcomer, Steps);
        // who came in this very step may have been marked
        foreach (var actor in GameScene.instance.enemyManager.actorList)
            if (actor is Spawn { destroyed: false } other && other != newcomer && other.hasAnnounced(newcomer) is > 0 and var steps)
                since = Math.Min(since, steps == Spawn.ALWAYS ? Figures[find(other)].Shown : Math.Max(0, Steps - steps));
        // a bomb is gone when its pillars come
        foreach (var (actor, index) in figureOf)
            if (actor is Spawn { destroyed: true } other && Figures[index].LastSeen >= Steps - lately && other.hasAnnounced(newcomer) == Spawn.ALWAYS)
                since = Math.Min(since, Figures[index].Shown);
        return since;
    }

    static MetaSpawn? entryOf(Actor actor) => (actor as Spawn)?.metaSpawn;

    void add(Actor attacker, HurtingShape shape)
    {
        if (ArtOwners.IsHurting) attacker = artOwners.Current() ?? attacker;
        var index = attacker is SpiderBG && hurtingCell() is { } cell ? cell : find(attacker);
        var figure = Figures[index];
        figure.FirstHurt = Math.Min(figure.FirstHurt, Steps);
        figure.LastHurt = Steps;
        shapes.Add(shape with { Figure = index });
    }

    public void circle(Actor attacker, float x, float y, float radius, float vx, float vy) =>
        add(attacker, HurtingShape.Disc(0, x - viewX, y - viewY, radius, vx, vy));

    public void rectangle(Actor attacker, float x, float y, float scaleX, float scaleY, float rot)
    {
        const float half = 25;
        add(attacker, new(0, true, x - viewX, y - viewY, MyMath.myCos(rot), MyMath.mySin(rot), half * MathF.Abs(scaleX), half * MathF.Abs(scaleY)));
    }

    public void rectangle(Actor attacker, RectangleLines lines)
    {
        Line top = lines.l1, right = lines.l2;
        float ux = top.x2 - top.x1, uy = top.y2 - top.y1, vx = right.x2 - right.x1, vy = right.y2 - right.y1;
        float length = MathF.Sqrt(ux * ux + uy * uy), width = MathF.Sqrt(vx * vx + vy * vy);
        if (length < 0.01f || width < 0.01f) return;
        add(attacker, new(0, true, (top.x1 + right.x2) / 2 - viewX, (top.y1 + right.y2) / 2 - viewY, ux / length, uy / length, length / 2, width / 2));
    }
}
