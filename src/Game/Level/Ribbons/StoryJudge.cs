namespace Qvx.Game;

/// <summary>
/// Goes through the stories of all machines once more, in the order of the room's clock, for the rules in which friends have a part.
/// Whoever has the same stories comes to the same end.
/// </summary>
public sealed class StoryJudge : RibbonScene
{
    /// <summary>In place of a checkpoint.</summary>
    public const ulong END = ulong.MaxValue;
    /// <summary>Of a rescue, besides which of the players of its machine the friend is.</summary>
    const int PLAYER = 3, LAST_LIFE = 4, NEAR_EDGE = 8;

    readonly record struct Told(double Time, ulong Client, Happening What)
    {
        public (ulong, int) who => (Client, What.Player);
    }

    readonly Told[] all;
    /// <summary>Seats may differ from machine to machine, and change: here everybody has one for the whole song.</summary>
    readonly Dictionary<(ulong Client, int Player), ModelPlayer> seats = [];
    /// <summary>Whoever waits is dead, and nobody has come yet.</summary>
    readonly HashSet<ModelPlayer> present = [], alive = [], waiting = [];
    readonly HashSet<ulong> passed = [];
    readonly List<RibbonBase> rules = [];
    Told current;
    bool hasAnybodyDied;

    StoryJudge(IEnumerable<KeyValuePair<ulong, SongStory>> stories)
    {
        var told = stories.SelectMany(story => story.Value.all.Select(moment => new Told(moment.Time, story.Key, moment.What)));
        all = [.. told.OrderBy(moment => moment.Time).ThenBy(moment => moment.Client)];
        foreach (var who in all.Select(moment => moment.who).Distinct().Order().Take(ModelPlayerEnum.getPlayerMaxPerGame()))
            seats[who] = ModelPlayerEnum.getFromIndex(seats.Count);
    }

    public override long now => (long)Math.Round(current.Time * EngineTime.STEPS_PER_SECOND / 1000);
    public override int activePlayers => present.Count;
    public override int heroesInPlay => alive.Count;
    public override bool isInPlay(ModelPlayer player) => alive.Contains(player);
    public override bool hasLastLife(ModelPlayer player) => (current.What.Detail & LAST_LIFE) != 0;
    public override bool isNearEdge(float px) => (current.What.Detail & NEAR_EDGE) != 0;

    public static int describeRescue(ModelPlayer rescuer, int friend, float px) =>
        friend | (HERE.hasLastLife(rescuer) ? LAST_LIFE : 0) | (HERE.isNearEdge(px) ? NEAR_EDGE : 0);

    /// <summary>Which player of which machine has won what.</summary>
    public static List<((ulong, int) Who, ModelRibbon Ribbon)> judge(IEnumerable<KeyValuePair<ulong, SongStory>> stories, bool isBossBattle)
    {
        var judge = new StoryJudge(stories);
        scene = judge;
        try
        {
            judge.listen(isBossBattle);
            judge.rules.ForEach(rule => rule.CheckCompletion());
        }
        finally
        {
            scene = HERE;
        }
        var won = judge.rules.FindAll(rule => rule.isCompleted);
        return [.. judge.seats.SelectMany(seat => won.FindAll(rule => rule.isOwn(seat.Value)).Select(rule => (seat.Key, rule.ribbonToUnlock)))];
    }

    /// <summary>Each story goes on to its own end: whoever says too early that the song is over cuts nobody else short.</summary>
    void listen(bool isBossBattle)
    {
        var done = new HashSet<ulong>();
        foreach (var moment in all)
        {
            if (done.Contains(moment.Client) || !seats.TryGetValue(moment.who, out var player)) continue;
            current = moment;
            // at first all come in
            if (rules.Count == 0 && moment.What.Deed != Deed.Returns)
                foreach (var seat in seats.Values)
                    RibbonRules.addAmongFriends(rules, seat, isBossBattle);
            if (moment.What is { Deed: Deed.Passes or Deed.Leads, About: END }) done.Add(moment.Client);
            else hear(player, moment.What);
        }
        if (done.Count > 0) pass(END);
    }

    void hear(ModelPlayer player, Happening what)
    {
        switch (what.Deed)
        {
            case Deed.Returns:
                present.Add(player);
                alive.Add(player);
                // a rewind takes ghosts away, too
                tell(player, rule => rule.onGhostOutOfTheScreen());
                break;
            case Deed.Dies: die(player); break;
            case Deed.DriftsAway:
                alive.Remove(player);
                tell(player, rule => rule.onGhostOutOfTheScreen());
                break;
            // by somebody who has left since
            case Deed.IsSaved when waiting.Remove(player): tell(player, rule => rule.onRescued(ModelPlayerEnum.NULL)); break;
            case Deed.Rescues: rescue(player, seats.GetValueOrDefault((what.About, what.Detail & PLAYER), ModelPlayerEnum.NULL)); break;
            case Deed.Passes or Deed.Leads when passed.Add(what.About): pass(what.About); break;
        }
    }

    void tell(ModelPlayer player, Action<RibbonBase> report)
    {
        foreach (var rule in rules)
            if (rule.isOwn(player))
                report(rule);
    }

    void die(ModelPlayer player)
    {
        waiting.Add(player);
        alive.Add(player);
        foreach (var rule in rules)
            if (rule.isOwn(player)) rule.onDeath();
            else rule.onDeathOfFriend(player);
        if (!hasAnybodyDied) tell(player, rule => rule.onFirstDeath());
        hasAnybodyDied = true;
        alive.Remove(player);
    }

    /// <summary>
    /// Two may touch a ghost before they hear of each other: the first has saved it.
    /// Of a friend who has left, or was away until later, nothing else is known.
    /// </summary>
    void rescue(ModelPlayer player, ModelPlayer friend)
    {
        var isKnown = present.Contains(friend);
        if (isKnown && !waiting.Remove(friend)) return;
        tell(player, rule => rule.onRescue(isKnown ? friend : ModelPlayerEnum.NULL, 0));
        if (!isKnown) return;
        alive.Add(friend);
        tell(friend, rule => rule.onRescued(player));
    }

    /// <summary>Some hear of it before they could cross the line, and some cross it before they hear.</summary>
    void pass(ulong checkpoint)
    {
        var leader = Array.Find(all, moment => moment.What.Deed == Deed.Leads && moment.What.About == checkpoint && seats.ContainsKey(moment.who));
        var first = seats.GetValueOrDefault(leader.who, ModelPlayerEnum.NULL);
        foreach (var rule in rules)
            if (checkpoint == END) rule.onLastCheckpoint(first);
            else rule.onCheckpoint(first);
    }
}
