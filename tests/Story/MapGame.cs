/*
 * Runs the game without a window on one map, for tests that advance it step by step. The
 * constructor starts the game, gives the first player the keyboard, opens the map and steps on
 * until navigation is enabled, so a test begins when the hero can walk. The static members ask for
 * the map that is open at that moment; they follow a change of map and need a running game.
 */
namespace Qvx.Tests.Story;

/// <summary>The real game on a map: one of its own, or one whose ways a test draws between the clips of a picture.</summary>
sealed class MapGame : IDisposable
{
    static readonly StartVariant START = new("Test", VersionInfo.VersionType.Normal, _ => { }) { flags = () => VersionInfo.useSave = false };

    sealed class TestMap(Action<LogicMap> build) : LogicMap
    {
        public override void start()
        {
            // The base class starts first, then the test adds its nodes, and refresh comes last so
            // that it finds them.
            base.start();
            build(this);
            refresh();
        }
    }

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly SteadyGame game;

    public MapGame(ModelMap map)
    {
        game = new SteadyGame(host, START).startUp();
        // whoever has come to a map has pressed a key before
        PlayerManager.instance.getFirstPlayer().setKeyboard();
        MainGame.instance.StartMap(map);
        RunUntil(() => UI_Map.current?.logicMap is { logicNavigateInMap.enabled: true }, "the map opens");
    }

    /// <summary>
    /// Takes the picture, node animations and files of an existing map, but puts a TestMap in place
    /// of its logic.
    /// </summary>
    public MapGame(ModelMap picture, Action<LogicMap> build) : this(new ModelMap(
        "test", picture.animId, () => new TestMap(build),
        new(picture.openNodeAnim, picture.closeNodeAnim, picture.enterNodeAnim, picture.gameOverNodeAnim), picture.flasToLoad, [], 1))
    { }

    public static LogicMap Map => UI_Map.current!.logicMap!;
    public static Hero Hero => Map.actorMapLogic.heroCursor;
    public static LogicNavigateInMap Navigation => Map.logicNavigateInMap;
    public static MetaMapNode Node(string name) => Map.metaMapGraph.getMapNodeByName(name)!;
    /// <summary>
    /// Being at a node on the way does not count: navigation has to be enabled and no destination
    /// left.
    /// </summary>
    public static bool IsOn(MetaMapNode node) => Navigation is { enabled: true, HasDestination: false } && Navigation.currentNode == node;
    public static int Times(string what, IEnumerable<string> log) => log.Count(line => line == what);

    public void Run(int steps) => host.RunSteps(steps);

    /// <summary>
    /// The condition is asked before each step, so one that already holds costs none. With most = 3
    /// it is asked after 0, 1 and 2 steps, and the state after the third is not looked at.
    /// </summary>
    public void RunUntil(Func<bool> isReached, string what, int most = 3000)
    {
        for (var i = 0; i < most; i++)
        {
            if (isReached()) return;
            Run(1);
        }
        Assert.Fail($"Not within {most} steps: {what}");
    }

    public void Press(Key key, int steps = 2)
    {
        Input.Send(key, true);
        Run(steps);
        Input.Send(key, false);
        Run(1);
    }

    public void Dispose()
    {
        // The game goes before the host it was built on.
        game.Dispose();
        host.Dispose();
    }
}
