using System.Reflection;

namespace Qvx.Studio;

/// <summary>
/// Somebody who wants to see everything and reads nothing: tells what to press next, as a phrase for a script. It draws from numbers of its own,
/// so the same seed gives the same walk.
/// </summary>
sealed class Walker(int seed)
{
    const int SHORT = 20, LONG = 90, PATIENCE = 30 * Host.STEPS_A_SECOND;

    const string RESTART = "start";

    static readonly (float X, float Y) FLIGHT_ENDS = (258, 1030);

    static readonly string[] WAYS = ["left", "right", "up", "down"];

    /// <summary>The more often a word stands here, the more often it comes.</summary>
    static readonly string[] PRESSES =
    [
        .. Enumerable.Repeat("confirm", 20), .. Enumerable.Repeat("down", 12), .. Enumerable.Repeat("up", 6), .. Enumerable.Repeat("right", 8),
        .. Enumerable.Repeat("left", 6), .. Enumerable.Repeat("back", 4), "o", "q", "q", "e", "tab", "pause", "f11",
        "confirm 3", "down 4", "hold enter 60", "hold c 120", RESTART, "type Ann", "down+confirm",
        "right+back", "o+confirm",
    ];

    static readonly string[] FRIENDS =
    [
        "pad1 a", "pad2 a", "pad3 a", "pad4 a", "pad2 b", "pad2 stickdown", "pad3 stickright", "pad2 x", "pad2 start", "pad2 unplug", "pad1 unplug",
        "pad3 plug nintendo", "pad4 stuck stickdown", "pad4 stuck x",
    ];

    static readonly string[] WAYS_OUT = ["back", "confirm", "pause"], FRIENDS_WAYS_OUT = ["pad1 b", "pad2 b", "pad3 b", "pad4 b", "pad1 a"];

    /// <summary>Where a vehicle has a long way to go.</summary>
    static readonly (ModelMap Map, string[] Ways)[] RIDES =
    [
        (ModelMapEnum.MAP_VOLCAN_ENTRY, ["hold left 60", "left+dash 3", "left+dash 10"]),
        (ModelMapEnum.MAP_INDUSTRY_ENTRY, ["hold right 200", "hold right+dash 40"]),
        (ModelMapEnum.MAP_INDUSTRY_PART2, ["right+up 100", "hold right 700", "hold down 260", "hold left 600"]),
        (ModelMapEnum.MAP_INDUSTRY_PART3, ["hold up 20", "hold right 70", "hold down 24", "hold right 64", "hold up 14", "hold right 64", "hold down 20",
            "hold right 100", "hold down 30", "hold right 30", "wait 300"]),
    ];

    /// <summary>Who steers the heroes of the next level; the last one is the walker itself.</summary>
    static readonly string[] PLAYERS = ["careful", "careful", "careful", "careless", "off", "off"];

    static readonly string[] STORY = [.. typeof(ModelStoryCheckpointEnum).GetFields().Where(isInStory).Select(field => field.Name)];

    readonly Random chance = new(seed);
    readonly Sofa sofa = new(new(~seed));
    readonly Dictionary<(string, string), int> pressed = [];
    readonly Dictionary<(string, string), int> visited = [];
    readonly Queue<string> waiting = new();
    Queue<string> places = new();
    ModelStoryCheckpoint? level;
    string player = "off", hands = "off", way = "right", said = "";
    /// <summary>Wants to hear the song to its end.</summary>
    bool isPatient;
    bool hasEarnedAll;
    int leg;

    static bool isInStory(FieldInfo field) => field.GetValue(null) is ModelStoryCheckpoint { isNull: false, map.isNull: false } row
        && row.map != ModelMapEnum.MAP_PROMO_EVENT && row.map != ModelMapEnum.MAP_PROMO_QZ_EVENT;

    /// <summary>A new evening: what it has seen it remembers.</summary>
    public string Begin()
    {
        waiting.Clear();
        (level, player, hands, leg) = (null, "off", "off", 0);
        sofa.SitDown(isAlone: chance.Next(3) > 0);
        if (places.Count == 0) places = new(STORY.OrderBy(_ => chance.Next()));
        List<string> line = [];
        if (chance.Next(10) > 0) line.Add("--after " + places.Dequeue());
        // chapters then stand open that nobody has reached, and going back from them to the save is no loss
        if (!(hasEarnedAll = chance.Next(3) > 0)) line.Add("--unlocked");
        if (chance.Next(2) == 0) line.Add("--title");
        if (chance.Next(4) == 0) line.Add("--calm");
        if (!sofa.IsAlone && chance.Next(2) == 0) line.Add("--players " + chance.Next(2, 5));
        return line.Count == 0 ? "--players 1" : string.Join(' ', line);
    }

    /// <summary>The program has started, whoever has said so.</summary>
    public void SitDown()
    {
        // what somebody wanted to take up before belongs to the evening that is over
        if (said != RESTART) waiting.Clear();
        sofa.SitDown(sofa.IsAlone);
    }

    /// <param name="driver">Plays on.</param>
    /// <param name="still">Steps since something new has happened.</param>
    public string Next(Driver driver, int still)
    {
        var phrase = next(driver, still);
        if (phrase.StartsWith("hands ", StringComparison.Ordinal)) hands = phrase["hands ".Length..];
        return said = sofa.Say(phrase);
    }

    string next(Driver driver, int still)
    {
        if (driver.IsClosed) return restart();
        if (waiting.TryDequeue(out var next)) return next;
        // somebody has to go, whatever happens just now
        if (chance.Next(800) == 0) return restart();
        if (Witness.Level?.modelSong is { } song && song != level)
        {
            level = song;
            isPatient = chance.Next(3) > 0;
            player = draw(PLAYERS);
            return "hands off";
        }
        foreach (var deed in sofa.Look(driver)) waiting.Enqueue(deed);
        if (waiting.TryDequeue(out next)) return next;
        // who comes from the menu has to take up something first
        if (hands != "off" && Witness.Level == null && UI_Map.current == null) return "hands off";
        if (still > PATIENCE && chance.Next(2) == 0)
        {
            waiting.Enqueue("wait " + chance.Next(4, SHORT));
            return draw(sofa.IsAlone || chance.Next(2) == 0 ? WAYS_OUT : FRIENDS_WAYS_OUT);
        }
        if (UIBase.hasAPopupOrMenuUI() || UIBase.manager.hasInstanceOf<UI_GameOver>()) return press();
        if (UIBase.manager.hasInstanceOf<UI_Lobby>()) return chance.Next(4) == 0 ? "hold enter 60" : chance.Next(30) == 0 ? press() : "wait 60";
        if (Witness.Level != null) return play();
        if (UI_Map.current != null) return Witness.Node is { } node ? walk(node.Name) : ride();
        return press();
    }

    T draw<T>(IReadOnlyList<T> from) => from[chance.Next(from.Count)];

    /// <summary>On a screen. What was seldom chosen is chosen rather.</summary>
    string press()
    {
        if (chance.Next(40) == 0) return $"click {chance.Next(Canvas.WIDTH)} {chance.Next(Canvas.HEIGHT)}";
        if (!sofa.IsAlone && chance.Next(6) == 0) return draw(FRIENDS);
        var what = draw(PRESSES);
        if (what == RESTART) return restart();
        if (chance.Next(4) > 0) waiting.Enqueue("wait " + chance.Next(4, SHORT));
        if (what != "confirm" || UIBase.manager.actorList.OfType<UIBase>().LastOrDefault(screen => screen.isInFront() && screen.getComponent<Menu>() != null)
            is not { } front) return what;
        var button = (front.GetType().Name, front.getComponent<Menu>()!.selected?.name ?? "");
        var times = pressed[button] = pressed.GetValueOrDefault(button) + 1;
        return chance.Next(times) < 3 ? what : "down";
    }

    /// <summary>Whatever somebody has won is still there.</summary>
    string restart()
    {
        var songs = MetaGameProgress.instance.metaStoryProgress.metaSongGroup;
        var won = Array.FindAll(STORY, name => songs.getMetaLevelFromOnModel(DirectStart.findLevel(name)!).isCompleted());
        waiting.Clear();
        sofa.SitDown(sofa.IsAlone);
        waiting.Enqueue("hands off");
        if (won.Length > 0 && hasEarnedAll)
        {
            waiting.Enqueue("until screen UIBase");
            waiting.Enqueue("expect completed " + won[^1]);
            waiting.Enqueue("expect completed " + draw(won));
        }
        return "start";
    }

    /// <summary>In a level.</summary>
    string play()
    {
        if (!isPatient && chance.Next(100) == 0) return "pause";
        if (!isPatient && chance.Next(40) == 0) return press();
        if (!isPatient && !sofa.IsAlone && chance.Next(40) == 0) return $"hold pad{chance.Next(1, 5)} stick{draw(WAYS)} {chance.Next(SHORT, LONG)}";
        // chance alone never finds the last triangle
        if (Sofa.IsSongOver) player = "careful";
        if (player != hands && sofa.IsSettled) return "hands " + player;
        if (player != "off") return "wait " + chance.Next(SHORT, LONG);
        way = draw(WAYS);
        return $"hold {way}{(chance.Next(3) == 0 ? "+dash" : "")} {chance.Next(5, SHORT)}";
    }

    /// <summary>On a map, to where it has seldom been.</summary>
    string walk(string node)
    {
        visited[(node, "")] = visited.GetValueOrDefault((node, "")) + 1;
        if (chance.Next(80) == 0) return draw(["o", "back", "pause", sofa.IsAlone ? "tab" : "pad2 a"]);
        waiting.Enqueue("wait " + chance.Next(4, SHORT));
        var choice = draw(["confirm", .. WAYS.OrderBy(way => visited.GetValueOrDefault((node, way))).Take(2)]);
        visited[(node, choice)] = visited.GetValueOrDefault((node, choice)) + 1;
        return choice;
    }

    /// <summary>Where no node is: in a boat, in a lift, or while a scene plays.</summary>
    string ride()
    {
        if (chance.Next(60) == 0) return draw(["o", "confirm", "back"]);
        if (goal() is var (x, y) && chance.Next(3) == 0)
            return $"hold {(x < 0 ? "left" : "right")}{(MathF.Abs(y) < MathF.Abs(x) / 2 ? "" : y < 0 ? "+up" : "+down")} {chance.Next(SHORT, LONG)}";
        var ways = Array.Find(RIDES, ride => ride.Map == Witness.Map).Ways;
        if (ways != null && chance.Next(4) > 0) return ways[leg++ % ways.Length];
        if (chance.Next(12) == 0) way = draw([.. WAYS, "left+up", "right+up", "left+down", "right+down"]);
        return $"hold {way}{(chance.Next(3) == 0 ? "+dash" : "")} {chance.Next(SHORT, LONG)}";
    }

    /// <summary>Where a flight has to end, seen from here.</summary>
    static (float X, float Y)? goal() => UI_Map.current?.logicMap switch
    {
        LogicMapIndustry_Part2 { logicHelico.helico: { } helico } => (FLIGHT_ENDS.X - helico.px, FLIGHT_ENDS.Y - helico.py),
        LogicMapIndustry_Part3 { logicRescueTrigger.landingPos: { } landing, helico: { } helico } => (landing.x - helico.px, landing.y - helico.py),
        _ => null,
    };
}
