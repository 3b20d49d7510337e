/*
 * Lets a MachineRoom run phrases that are thought up while it plays, since each choice depends on
 * the steps and the state of the machines so far. The first half of the time goes to Latecomers,
 * the second to free play with now and then some trouble. Fault ends free play, and Script holds
 * all phrases handed out, for SoakCommand to save once Play has returned.
 */
namespace Qvx.Studio;

/// <summary>Several machines that play online by themselves. Lines break, machines stand still, players leave and come back.</summary>
sealed class SoakRoom(string[] arguments, int seed)
{
    const int MINUTE = 60 * Host.STEPS_A_SECOND, STANDSTILL = 2 * MINUTE, ALONE = MINUTE / 2, CHECKS = MINUTE;
    /// <summary>Once in so many phrases.</summary>
    const int TROUBLE = 250;
    const string RESULTS = "UI_InGame UI_ChallengeResult";

    readonly MachineRoom room = new([.. arguments, "--soak"]);
    /// <summary>
    /// Latecomers draws from these numbers too, so one more draw anywhere shifts all that come
    /// after it.
    /// </summary>
    readonly Random chance = new(seed);
    readonly List<string> script = [];
    readonly Queue<string> waiting = new();
    int checkedAt, comparedAt;

    public IReadOnlyList<string> Script => script;
    public string? Fault { get; private set; }
    /// <summary>Of the first machine.</summary>
    public string Diary { get; private set; } = "";

    public void Play(double hours)
    {
        var output = new StringWriter();
        var code = room.Run(phrases((int)(hours * 3600 * Host.STEPS_A_SECOND)), output);
        if (code != 0) Fault = output.ToString();
    }

    IEnumerable<string> phrases(int steps)
    {
        var all = arguments.number("--machines", 4);
        var songs = ModelStoryCheckpointEnum.ALL_MULTI.toArray();
        chance.Shuffle(songs);
        // The limit is tested before each phrase and may cut a song in two, which is why all
        // machines are started again below.
        foreach (var phrase in Latecomers.Phrases(songs, all, chance).TakeWhile(_ => room.Steps < steps / 2)) yield return note(phrase);
        foreach (var phrase in new[] { "machine1 start --room", "machine1 until screen UI_Lobby" }) yield return note(phrase);
        for (var i = 2; i <= all; i++) yield return note($"machine{i} start +connect_lobby machine1");
        yield return note("all until players " + all);
        var (news, since) = ("", 0);
        var alone = new int[all];
        while (room.Steps < steps)
        {
            yield return note(next(room.Steps - since, alone));
            // Control comes back here when the next phrase is asked for, so an error is found
            // before another one is chosen.
            Fault = room.Machines.Select(machine => machine.LoggedError).FirstOrDefault(error => error != null);
            // News from one machine is enough to restart the two minutes for all.
            var now = string.Join("; ", room.Machines.Select(machine => machine.News));
            if (now != news) (news, since) = (now, room.Steps);
            else if (room.Steps - since > STANDSTILL) Fault ??= "nothing new for two minutes: " + news;
            if (Fault != null) break;
        }
        Diary = room.Machines[0].Diary();
    }

    string note(string phrase)
    {
        // Noted before it is handed out, so a phrase that fails is in the script.
        script.Add(phrase);
        return phrase;
    }

    string next(int still, int[] alone)
    {
        // What is queued goes before everything else, so phrases that belong together are not
        // parted by a new draw.
        if (waiting.TryDequeue(out var phrase)) return phrase;
        var who = chance.Next(room.Machines.Count);
        var machine = room.Machines[who];
        // Holds the step at which this machine was last drawn and found in a room. Half a minute
        // after that, one draw in twenty sends it back, to a room that is open or else to one of
        // its own.
        if (machine.Room != null) alone[who] = room.Steps;
        else if (room.Steps - alone[who] > ALONE && chance.Next(20) == 0)
        {
            alone[who] = room.Steps;
            // its walker may ask at once whether all that was won is there
            waiting.Enqueue($"machine{who + 1} until screen UIBase");
            var host = room.Machines.FirstOrDefault(other => other.Room != null)?.Number;
            return $"machine{who + 1} start {(host == null ? "--room" : "+connect_lobby machine" + host)}";
        }
        // whoever is in the room sees the others, and agrees with them
        if (room.Steps - checkedAt > CHECKS && machine.Room != null && room.Machines.All(other => other.Room == machine.Room))
        {
            checkedAt = room.Steps;
            return "all until players " + room.Machines.Count;
        }
        // The start of each News has to match RESULTS exactly, with the screens in this order and
        // one blank between them.
        if (room.Machines.All(other => other.News.StartsWith(RESULTS, StringComparison.Ordinal)) && room.Steps - comparedAt > CHECKS)
        {
            comparedAt = room.Steps;
            return "expect same results";
        }
        // 249 draws in 250 just walk on; the rest is shared evenly by the four kinds of trouble
        // below.
        if (chance.Next(TROUBLE) > 0) return $"machine{who + 1} {machine.Walk(still)}";
        switch (chance.Next(4))
        {
            case 0: return $"machine{who + 1} freeze {chance.Next(30, 900)}";
            case 1: return $"machine{who + 1} noise 200";
            case 2: return $"machine{who + 1} start";
            // The cut comes first, and the queue then brings the wait and the mending, so no line
            // stays broken while others are drawn.
            default:
                waiting.Enqueue("all wait " + chance.Next(30, 900));
                waiting.Enqueue($"machine{who + 1} mend");
                return $"machine{who + 1} cut";
        }
    }
}
