/*
 * Checks by one table of short songs when player 1 wins a ribbon and when not. The table is played
 * in two ways. One tells each happening to the hub, where a new ribbon manager listens, and lets
 * time pass on the engine's clock. The other writes a story for each player, as if each sat at a
 * machine of its own, keeps its own clock in milliseconds, and lets StoryJudge decide from the
 * stories alone. The remaining tests cover stories that the table cannot tell, and one real fall.
 */
using System.Globalization;

namespace Qvx.Tests.Levels;

/// <summary>
/// Each case is a song in a few words: "2 dies, wait 5, 1 saves 2" and so on, for as many players as it says. Only the hub is told of it.
/// A ghost leaves the screen with "2 lost"; "check 1" is a checkpoint where player 1 is first, "end 1" the last one.
/// </summary>
public sealed class RibbonRuleTests : IDisposable
{
    /// <summary>
    /// Happenings are parted by ", " and done in order; " x3" does one three times, and "+" joins
    /// deeds of one player within it. So "1 dash+wait25+hit x3" is three rounds of a dash, 25 steps
    /// and a hit. A name must be won by player 1, one with "!" must not be, and a ribbon that is
    /// not named is not looked at. Many cases come in pairs at both sides of a limit, such as 10
    /// dashes and 11, so a changed limit in a rule needs both changed.
    /// </summary>
    static readonly (int Players, string Song, string Player1)[] CASES =
    [
        // ranks
        (1, "end 1", "RIBBON_RANK_S RIBBON_RANK_A RIBBON_RANK_B"),
        (1, "1 hit 2, end 1", "RIBBON_RANK_A RIBBON_RANK_B !RIBBON_RANK_S"),
        (1, "1 dies, 1 back, end 1", "RIBBON_RANK_B !RIBBON_RANK_A"),
        (1, "1 dies, 1 back, 1 dies, 1 back, end 1", "!RIBBON_RANK_B"),
        // dashes
        (1, "end 1", "RIBBON_NODASH RIBBON_SLOW_POKE"),
        (1, "1 dash x10, end 1", "RIBBON_SLOW_POKE !RIBBON_NODASH"),
        (1, "1 dash x11, end 1", "!RIBBON_SLOW_POKE"),
        (1, "1 dash x149, end 1", "!RIBBON_SPEED_KING"),
        (1, "1 dash x150, end 1", "RIBBON_SPEED_KING"),
        (1, "1 dash+through x20, end 1", "RIBBON_DANGERZONE"),
        (1, "1 dash+through+through x19, end 1", "!RIBBON_DANGERZONE"),
        (1, "1 dash+wait25+hit x3, end 1", "RIBBON_DEATH_WISH"),
        (1, "1 dash+wait26+hit x3, end 1", "!RIBBON_DEATH_WISH"),
        (1, "1 dash+hit+hit x2, end 1", "!RIBBON_DEATH_WISH"),
        // moving about
        (1, "end 1, 1 still", "RIBBON_DONT_STOP"),
        (1, "1 still, end 1", "!RIBBON_DONT_STOP"),
        (1, "1 right x3, 1 left x2, end 1", "RIBBON_COME_GET_ME"),
        (1, "1 right x2, 1 left x2, end 1", "!RIBBON_COME_GET_ME"),
        // time
        (1, "wait 300, 1 hit 2, end 1", "RIBBON_WAIT_WHAT"),
        (1, "wait 301, 1 hit 2, end 1", "!RIBBON_WAIT_WHAT"),
        (1, "wait 999, 1 first, wait 900, 1 dies, 1 back, end 1", "RIBBON_BAD_GAMEDESIGN"),
        (1, "wait 999, 1 first, wait 901, 1 dies, 1 back, end 1", "!RIBBON_BAD_GAMEDESIGN"),
        (1, "1 dies, 1 back, end 1", "!RIBBON_BAD_GAMEDESIGN"),
        (1, "wait 99, 1 hit 1, wait 100, end 1", "RIBBON_ON_THE_EDGE"),
        (1, "wait 100, 1 hit 1, wait 100, end 1", "!RIBBON_ON_THE_EDGE"),
        (1, "1 hit 1, wait 500, 1 dies, 1 back, end 1", "!RIBBON_ON_THE_EDGE"),
        (1, "1 hit 2, wait 500, end 1", "!RIBBON_ON_THE_EDGE"),
        // rescues
        (2, "1 saves 2 x5, end 1", "RIBBON_RESCUE_5 !RIBBON_RESCUE_4 !RIBBON_RESCUE_6 !RIBBON_RESCUE_10"),
        (2, "1 saves 2 x12, end 1", "RIBBON_RESCUE_10 !RIBBON_RESCUE_9"),
        (2, "2 saves 1, end 1", "!RIBBON_RESCUE_1 !RIBBON_NO_SHAPE_LEFT_BEHIND"),
        (2, "1 saves 2, end 1", "RIBBON_NO_SHAPE_LEFT_BEHIND"),
        (4, "1 saves 2 x3, end 1", "!RIBBON_NO_SHAPE_LEFT_BEHIND"),
        (4, "1 saves 2, 1 saves 3, 1 saves 4, end 1", "RIBBON_NO_SHAPE_LEFT_BEHIND"),
        (2, "2 saves 1, wait 300, 1 saves 2, end 1", "RIBBON_MY_TURN"),
        (2, "2 saves 1, wait 301, 1 saves 2, end 1", "!RIBBON_MY_TURN"),
        (2, "2 dies, wait 120, 1 saves 2, end 1", "RIBBON_I_GOT_YOUR_BACK"),
        (2, "2 dies, wait 121, 1 saves 2, end 1", "!RIBBON_I_GOT_YOUR_BACK"),
        (2, "1 life 1, 1 saves 2 x3, end 1", "RIBBON_FEARLESS"),
        (2, "1 life 1, 1 saves 2 x2, 1 life 2, 1 saves 2, 1 life 1, 1 saves 2, end 1", "!RIBBON_FEARLESS"),
        (2, "1 dies, 1 back, 1 life 1, 1 saves 2 x3, end 1", "!RIBBON_FEARLESS"),
        (2, "1 saves 2 x2, 2 saves 1 x2, end 1", "RIBBON_BFF"),
        (3, "1 saves 2 x2, 3 saves 1 x2, 2 saves 1, end 1", "!RIBBON_BFF"),
        (2, "1 saves 2 at 0.14, end 1", "RIBBON_CLOSE_SHAVE"),
        (2, "1 saves 2 at 0.16, end 1", "!RIBBON_CLOSE_SHAVE"),
        (2, "2 saves 1 x3, end 1", "RIBBON_DEAD_WEIGHT"),
        (2, "2 saves 1, wait 300, 1 dies, end 2", "RIBBON_ONE_MORE_TIME"),
        (2, "2 saves 1, wait 301, 1 dies, end 2", "!RIBBON_ONE_MORE_TIME"),
        (2, "1 saves 2, wait 120, 1 dies, end 2", "RIBBON_SACRIFICE"),
        (2, "1 saves 2, wait 121, 1 dies, end 2", "!RIBBON_SACRIFICE"),
        (2, "1 dies, 1 back, 1 dies, 1 back, 1 dies, end 2", "RIBBON_HUH_GUYS"),
        (2, "1 dies, 1 back, 1 dies, 2 saves 1, 1 back, 1 dies, end 2", "!RIBBON_HUH_GUYS"),
        (1, "1 dies, 1 back, 1 dies, 1 back, 1 dies, 1 back, end 1", "!RIBBON_HUH_GUYS"),
        (2, "check 2, end 1", "RIBBON_SUPERVISOR"),
        (2, "check 1, end 1", "!RIBBON_SUPERVISOR"),
        (2, "1 saves 2, end 1", "!RIBBON_SUPERVISOR"),
        (1, "end 1", "!RIBBON_SUPERVISOR !RIBBON_NEVER_SAY_DIE !RIBBON_STRONG_FINISH !RIBBON_SOLE_SURVIVOR"),
        // among friends
        (2, "1 dies, 1 back, 2 dies, end 1", "RIBBON_FIRST_BLOOD"),
        (2, "2 dies, 2 back, 1 dies, end 2", "!RIBBON_FIRST_BLOOD"),
        (2, "1 dies, 2 dies, end 2", "RIBBON_AW_CMON"),
        (2, "1 dies, 1 lost, 2 dies, end 2", "!RIBBON_AW_CMON"),
        (3, "1 dies, 2 dies, end 3", "!RIBBON_AW_CMON"),
        (3, "1 dies, 2 dies, 3 dies, end 3", "RIBBON_AW_CMON"),
        (2, "1 dies, check 2, end 2", "RIBBON_SAVED_BY_THEBELL"),
        (2, "1 dies, 1 lost, check 2, end 2", "!RIBBON_SAVED_BY_THEBELL"),
        (4, "1 dies, end 2", "RIBBON_ONLY_DEAD !RIBBON_STRONG_FINISH"),
        (4, "1 dies, 2 dies, end 3", "!RIBBON_ONLY_DEAD"),
        (4, "2 dies, end 1", "!RIBBON_ONLY_DEAD"),
        (4, "end 2", "RIBBON_STRONG_FINISH"),
        (2, "2 dies, end 1", "RIBBON_SOLE_SURVIVOR"),
        (3, "2 dies, end 1", "!RIBBON_SOLE_SURVIVOR"),
        (2, "2 dies, check 1, 2 back, end 1", "RIBBON_TEAM_CARRIER RIBBON_NEVER_SAY_DIE"),
        (2, "2 dies, check 1, 2 back, check 1, end 1", "RIBBON_TEAM_CARRIER !RIBBON_NEVER_SAY_DIE"),
        (2, "1 dies, check 2, 1 back, end 1", "!RIBBON_TEAM_CARRIER RIBBON_NEVER_SAY_DIE"),
        (3, "check 1 x3, check 2 x2, end 1", "RIBBON_FIRST"),
        (3, "check 1 x2, check 2 x2, end 1", "!RIBBON_FIRST"),
    ];

    readonly LevelGame game = new(players: 4);
    /// <summary>
    /// Field initializers run in order, so the game is up and its four players have joined before
    /// their slots are copied.
    /// </summary>
    readonly MetaPlayer[] slots = [.. PlayerManager.instance.metaPlayers];

    static RegisterManager hub => RegisterManager.instance;
    /// <summary>
    /// This is the list of the scene itself: the tests say who lives by adding to it and removing
    /// from it.
    /// </summary>
    static List<Actor> heroes => GameScene.instance.heroManager.actorList;
    static CameraFlash camera => CameraFlash.mainCamera;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_ribbon_is_won_by_its_rule_and_by_nothing_less()
    {
        // The heroes are copied first, because the list is cleared for each case and loses whoever
        // dies.
        Hero[] all = [.. heroes.Cast<Hero>()];
        var wrong = new List<string>();
        foreach (var (players, song, expected) in CASES)
        {
            heroes.Clear();
            heroes.AddRange(all[..players]);
            // Slots beyond the number of players are emptied, so that rules which ask for
            // everybody count two friends and not four. They are filled again at the end of the
            // round, since the next case may have more players.
            for (var i = players; i < slots.Length; i++) slots[i].modelPlayerType = ModelPlayerType.NONE;
            var manager = new ChallengeRibbonManager(LevelGame.Director, MetaGameProgress.instance.metaBeatPointResult);
            // The hub is emptied before the new manager begins to listen, or the deeds of the last
            // case would count in this one. The manager stops listening before the ribbons are
            // judged, so it hears nothing of the next case.
            hub.Clear();
            manager.CreateRibbons();
            manager.ActivateCallbacks();
            foreach (var happening in song.Split(", ")) tell(happening, all);
            manager.DisableCallbacks();
            manager.allRibbons.ForEach(ribbon => ribbon.CheckCompletion());
            var won = manager.allRibbons.Where(ribbon => ribbon.isCompleted && ribbon.isOwn(all[0].modelPlayer))
                .Select(ribbon => ribbon.ribbonToUnlock).ToList();
            // A name is wrong if both sides agree: "!RIBBON_FIRST" that was won is true and true,
            // "RIBBON_FIRST" that was not won is false and false. They are gathered over the whole
            // table, so one run shows all broken rules.
            wrong.AddRange(expected.Split(' ').Where(name => won.Contains(rowOf(name.TrimStart('!'))) == name.StartsWith('!'))
                .Select(name => $"{song}: {name}"));
            for (var i = players; i < slots.Length; i++) slots[i].modelPlayerType = ModelPlayerType.LOCAL;
        }
        Assert.Empty(wrong);
    }

    /// <summary>
    /// The same songs, with each player at a machine of its own. All who live cross a checkpoint a little later, and touch a ghost that has been saved:
    /// nobody has heard of the other yet.
    /// </summary>
    [Fact]
    public void Friends_at_machines_of_their_own_win_them_alike()
    {
        Hero[] all = [.. heroes.Cast<Hero>()];
        var rules = new List<RibbonBase>();
        RibbonRules.addAmongFriends(rules, ModelPlayerEnum.PLAYER_1, isBossBattle: false);
        var wrong = new List<string>();
        foreach (var (players, song, expected) in CASES)
        {
            // Here only the ribbons among friends are judged, so other names are dropped, and a
            // song that asks for nothing else is skipped.
            var asked = Array.FindAll(expected.Split(' '), name => rules.Exists(rule => rule.ribbonToUnlock == rowOf(name.TrimStart('!'))));
            if (asked.Length == 0) continue;
            var machines = new Machines(all[..players]);
            foreach (var happening in song.Split(", ")) machines.tell(happening);
            var won = StoryJudge.judge(machines.stories, isBossBattle: false);
            // The stories may arrive in any order, so the verdict must be the same, in the same
            // order, when they are read backwards.
            Assert.Equal(won, StoryJudge.judge(machines.stories.Reverse(), isBossBattle: false));
            wrong.AddRange(asked.Where(name => won.Contains(((1, 0), rowOf(name.TrimStart('!')))) == name.StartsWith('!'))
                .Select(name => $"{song}: {name}"));
        }
        Assert.Empty(wrong);
    }

    [Fact]
    public void Who_saved_friends_and_left_is_not_forgotten()
    {
        // There is no story with this number: whoever it was is known only from what player 2
        // wrote.
        const ulong GONE = 9;
        var machines = new Machines([.. heroes.Cast<Hero>().Take(2)]);
        // Player 1 falls and is saved at 1,010,000, 1,011,000 and 1,012,000, and no story tells
        // who did it. These are written directly and do not move the clock of the machines, which
        // still stands at 1,000,000.
        for (var i = 0; i < 3; i++)
            foreach (var deed in new[] { Deed.Dies, Deed.Returns, Deed.IsSaved }) machines.stories[1].add(1_010_000 + 1000 * i, deed, 0);
        machines.stories[2].add(1_020_000, Deed.Rescues, 0, GONE);
        // The wait takes the clock past the deeds above, so that the end comes after them. At 60
        // steps a second it would be 50,000 ms, which is well beyond 1,020,000.
        machines.tell("wait 3000");
        machines.tell("end 1");
        var won = StoryJudge.judge(machines.stories, isBossBattle: false).ConvertAll(won => (won.Who.Item1, won.Ribbon));
        // Three rescues count for player 1 although the rescuer is unknown, and because they were
        // rescues, the three falls do not make him one whom nobody helped. Player 2 gets the
        // rescue of the one who left, but has not saved player 1 and so not everybody.
        Assert.Contains((1ul, ModelRibbonEnum.RIBBON_DEAD_WEIGHT), won);
        Assert.DoesNotContain((1ul, ModelRibbonEnum.RIBBON_HUH_GUYS), won);
        Assert.Contains((2ul, ModelRibbonEnum.RIBBON_RESCUE_1), won);
        Assert.DoesNotContain((2ul, ModelRibbonEnum.RIBBON_NO_SHAPE_LEFT_BEHIND), won);
    }

    [Fact]
    public void Who_says_too_early_that_the_song_is_over_takes_nothing_from_his_friends()
    {
        var machines = new Machines([.. heroes.Cast<Hero>().Take(3)]);
        // Player 3 writes the end 1 ms after the beginning, before anybody is saved. If the judge
        // took the earliest end for the end of the song, the two rescues and the checkpoint of
        // player 1 would fall outside it.
        machines.stories[3].add(1_000_001, Deed.Passes, 0, StoryJudge.END);
        foreach (var happening in new[] { "wait 60", "1 saves 2 x2", "check 1", "end 1" }) machines.tell(happening);
        var won = StoryJudge.judge(machines.stories, isBossBattle: false).FindAll(won => won.Who.Item1 == 1).ConvertAll(won => won.Ribbon);
        Assert.Contains(ModelRibbonEnum.RIBBON_RESCUE_2, won);
        Assert.Contains(ModelRibbonEnum.RIBBON_FIRST, won);
    }

    /// <summary>
    /// Keeps one story for each player, by a number that begins at 1, and writes into it what that
    /// player's machine would know. Who is down is remembered here, because the scene's list of
    /// heroes is not touched.
    /// </summary>
    sealed class Machines
    {
        public readonly Dictionary<ulong, SongStory> stories = [];
        readonly Hero[] all;
        readonly HashSet<int> down = [];
        double now = 1_000_000;
        ulong checkpoints;

        public Machines(Hero[] all)
        {
            this.all = all;
            for (var player = 1; player <= all.Length; player++)
            {
                stories[(ulong)player] = new SongStory();
                add(player, Deed.Returns);
                // The heroes are shared by all cases, so a life set by an earlier song is put
                // back.
                all[player - 1].lifeComponent.hp = 3;
            }
        }

        static int numberOf(string word) => int.Parse(word, CultureInfo.InvariantCulture);
        /// <summary>
        /// With three players of whom 2 is down, the others than 1 are just 3: a ghost neither
        /// crosses a checkpoint nor saves anybody.
        /// </summary>
        IEnumerable<int> othersThan(params int[] players) => Enumerable.Range(1, all.Length).Except(players).Except(down);
        void add(int player, Deed deed, ulong about = 0, int detail = 0) => stories[(ulong)player].add(now, deed, 0, about, detail);

        public void tell(string happening)
        {
            // Each happening gets a later moment than the one before, even without a wait between
            // them. A wait of 300 steps adds 5000 ms if there are 60 steps in a second.
            now++;
            var parts = happening.Split(" x");
            var words = parts[0].Split(' ');
            for (var times = parts.Length > 1 ? numberOf(parts[1]) : 1; times > 0; times--)
                if (words[0] == "wait") now += 1000.0 * numberOf(words[1]) / EngineTime.STEPS_PER_SECOND;
                else if (words[0] == "check") pass(numberOf(words[1]), ++checkpoints);
                else if (words[0] == "end") pass(numberOf(words[1]), StoryJudge.END);
                else act(numberOf(words[0]), words[1..]);
        }

        void pass(int first, ulong checkpoint)
        {
            // The one who is really first writes it at one moment, and the others who live claim
            // the same checkpoint 1 ms later. The judge has to give it to the earliest. That it
            // was passed is written in each story, also in that of a ghost.
            add(first, Deed.Leads, checkpoint);
            now++;
            foreach (var other in othersThan(first)) add(other, Deed.Leads, checkpoint);
            foreach (var one in stories.Keys) add((int)one, Deed.Passes, checkpoint);
        }

        void act(int player, string[] words)
        {
            // Words without a case here, such as "dash" or "hit", write nothing. Life is set on
            // the hero and not in the story, so it has to be right before a rescue is described.
            switch (words[0])
            {
                case "lost": add(player, Deed.DriftsAway); break;
                case "life": all[player - 1].lifeComponent.hp = numberOf(words[1]); break;
                case "back":
                    add(player, Deed.Returns);
                    down.Remove(player);
                    break;
                case "dies":
                    add(player, Deed.Dies);
                    down.Add(player);
                    break;
                case "saves":
                    save(player, numberOf(words[1]), words.Length > 2 ? float.Parse(words[3], CultureInfo.InvariantCulture) : 0.5f);
                    break;
            }
        }

        void save(int player, int friend, float place)
        {
            // A friend who is still alive falls first, which is why "1 saves 2 x5" can be five
            // rescues. One who is already down keeps the time of the fall, so that "2 dies, wait
            // 121, 1 saves 2" is measured from there. From a fall at t, the rescue is at t + 1,
            // and at t + 2 the others claim it too and the friend is back and saved.
            if (!down.Contains(friend)) act(friend, ["dies"]);
            now++;
            // The place is a share of the picture's width, so 0.14 is 14 percent from its left
            // edge.
            var px = camera.boundsFOV.x + place * camera.boundsFOV.width;
            add(player, Deed.Rescues, (ulong)friend, StoryJudge.describeRescue(all[player - 1].modelPlayer, 0, px));
            now++;
            foreach (var other in othersThan(player, friend)) add(other, Deed.Rescues, (ulong)friend);
            act(friend, ["back"]);
            add(friend, Deed.IsSaved);
        }
    }

    // the one test here in which somebody is really hit
    [Fact]
    public void A_fall_costs_only_whoever_fell()
    {
        var manager = new ChallengeRibbonManager(LevelGame.Director, MetaGameProgress.instance.metaBeatPointResult);
        manager.CreateRibbons();
        manager.ActivateCallbacks();
        // Rank A is lost by a fall, so after this it must be missing for player 2 and for nobody
        // else.
        game.Kill(2);
        hub.RegisterCheckpoint(ModelPlayerEnum.PLAYER_1, true);
        manager.allRibbons.ForEach(ribbon => ribbon.CheckCompletion());
        var unhurt = manager.allRibbons.Where(ribbon => ribbon.isCompleted && ribbon.ribbonToUnlock == ModelRibbonEnum.RIBBON_RANK_A);
        Assert.Equal("player1 player3 player4", string.Join(' ', unhurt.Select(ribbon => ribbon.modelPlayerToCheck.id)));
    }

    /// <summary>
    /// A misspelt name has no field and throws, so it cannot pass unnoticed as a ribbon that was
    /// not won.
    /// </summary>
    static ModelRibbon rowOf(string name) => (ModelRibbon)typeof(ModelRibbonEnum).GetField(name)!.GetValue(null)!;

    static void tell(string happening, Hero[] all)
    {
        // What is repeated is the whole happening with its joined deeds, and the words after the
        // deed are handed to each of them.
        var parts = happening.Split(" x");
        for (var times = parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1; times > 0; times--)
        {
            var words = parts[0].Split(' ');
            if (words[0] == "wait") wait(words[1]);
            else if (words[0] is "check" or "end") hub.RegisterCheckpoint(heroOf(words[1]).modelPlayer, words[0] == "end");
            else
                foreach (var deed in words[1].Split('+'))
                    act(heroOf(words[0]), deed, words[2..]);
        }

        Hero heroOf(string number) => all[int.Parse(number, CultureInfo.InvariantCulture) - 1];

        void act(Hero hero, string deed, string[] more)
        {
            var player = hero.modelPlayer;
            switch (deed)
            {
                case "dash": hub.RegisterDash(player); break;
                case "through": hub.RegisterDashHit(player); break;
                case "first": hub.RegisterFirstHit(player); break;
                case "hit": hub.RegisterHit(player, more.Length > 0 ? int.Parse(more[0], CultureInfo.InvariantCulture) : 2); break;
                case "still": hub.RegisterNoMovement(player); break;
                // The middle of the camera itself counts as left, and 1 to the right of it is
                // enough for the other side.
                case "right": hub.RegisterPlayerPosition(player, camera.px + 1, 0); break;
                case "left": hub.RegisterPlayerPosition(player, camera.px, 0); break;
                case "lost": hub.RegisterGhostFloatOutOfTheScreen(player); break;
                case "life": hero.lifeComponent.hp = int.Parse(more[0], CultureInfo.InvariantCulture); break;
                case "back": heroes.Add(hero); break;
                case "dies":
                    // The hub hears of the death while the hero is still in the list, and the hero
                    // is taken out afterwards.
                    hub.RegisterDeath(player);
                    heroes.Remove(hero);
                    break;
                case "saves":
                    // The words left are the friend, "at" and the share, so the share is the
                    // third; without it the rescue is in the middle of the picture.
                    var at = more.Length > 1 ? float.Parse(more[2], CultureInfo.InvariantCulture) : 0.5f;
                    hub.RegisterPlayerResurect(player, heroOf(more[0]).modelPlayer, camera.boundsFOV.x + at * camera.boundsFOV.width, 0);
                    break;
                default:
                    // What is left must be a wait such as "wait25", of which the "25" is used. A
                    // deed that is misspelt fails here instead of being passed over.
                    Assert.StartsWith("wait", deed);
                    wait(deed[4..]);
                    break;
            }
        }
    }

    static void wait(string steps)
    {
        // The clock is moved on without running the game, so 300 steps pass for the rules while
        // nobody in the scene moves or is hit.
        for (var left = int.Parse(steps, CultureInfo.InvariantCulture); left > 0; left--) EngineTime.Advance();
    }
}
