/*
 * Drives automated play from one component on an actor. Each update lets logicUI press through the
 * menus and, once a normal level exists, updates the computer players and calls the hook
 * checkToTryToQuit. LogicUnitTestWithPauses fills that hook with a timer that presses pause, and
 * the concrete classes choose the helpers and the waits. Random choices draw on one shared, seeded
 * source, so their order matters when a run is to be repeated.
 */
namespace Qvx.Game;

/// <summary>Lets the game play itself, for hours: a walker presses what leads into one mode, and computer players take over the heroes there.</summary>
public abstract class LogicUnitTest(LogicUnitTest_UI pLogicUI, LogicUnitTest_SomehowIntelligent players) : ActorComponent
{
    /// <summary>
    /// Lengths in engine steps, not in clock time.
    /// </summary>
    protected const int MINUTE = 60 * EngineTime.STEPS_PER_SECOND, SECOND = EngineTime.STEPS_PER_SECOND;

    /// <summary>Numbers of its own: what the game draws for itself does not depend on who watches.</summary>
    static readonly SeededRandom chance = new(1);

    public readonly LogicUnitTest_UI logicUI = pLogicUI;
    public readonly LogicUnitTest_SomehowIntelligent logicGameplay4PlayersSomehowInteligent = players;

    /// <summary>
    /// Returns to the seed the source starts with, so the same calls draw the same numbers again.
    /// </summary>
    internal static void reset() => chance.Seed(1);
    public static float random() => chance.Value();
    public static T pickRandom<T>(IReadOnlyList<T> from) => from[chance.Range(0, from.Count)];

    public override void start()
    {
        base.start();
        // it rewrites the progress in the story
        VersionInfo.useSave = false;
        // they belong to the same actor, but take their turns from here
        logicUI.enabled = logicGameplay4PlayersSomehowInteligent.enabled = false;
        actor!.addComponent(logicUI);
        actor.addComponent(logicGameplay4PlayersSomehowInteligent);
    }

    public override void update()
    {
        base.update();
        // This must come first: its update clears the pressed input, so a pause pressed by
        // checkToTryToQuit would be wiped at once if the order were turned round.
        logicUI.update();
        if (ActorNormalLevelLogic.getNormalLevelLogic() == null) return;
        logicGameplay4PlayersSomehowInteligent.update();
        checkToTryToQuit();
    }

    protected virtual void checkToTryToQuit() { }

    /// <summary>
    /// Presses for all players at once, unlike the method of the same name in LogicUnitTest_UI,
    /// which picks one.
    /// </summary>
    public static void passInput(ModelControlAction action)
    {
        foreach (var player in PlayerManager.instance.metaPlayers) player.DEBUG_ByPassAction(action);
    }

    public override void destroy()
    {
        base.destroy();
        // nothing stays pressed
        foreach (var player in PlayerManager.instance.metaPlayers) player.DEBUG_ClearByPassInput();
        logicUI.destroyAndRemoveFromActor();
        logicGameplay4PlayersSomehowInteligent.destroyAndRemoveFromActor();
    }
}

/// <summary>Pauses now and then.</summary>
public abstract class LogicUnitTestWithPauses : LogicUnitTest
{
    public readonly SimpleTimer simpleTimer = new();
    public bool autoDisconnectRandom = true;
    readonly int most;

    /// <summary>
    /// The first wait is given by the caller; most bounds the random part of the later ones.
    /// </summary>
    protected LogicUnitTestWithPauses(LogicUnitTest_UI pLogicUI, LogicUnitTest_SomehowIntelligent players, float first, int most) : base(pLogicUI, players)
    {
        this.most = most;
        simpleTimer.waitMax = first;
        simpleTimer.reset();
    }

    /// <summary>
    /// The added second keeps a draw of 0 from giving no wait. With random() at 0.5 and most at two
    /// minutes the wait is 61 seconds.
    /// </summary>
    protected static float drawWait(int most) => random() * most + SECOND;

    public override void update()
    {
        // Without a scene the wait starts over, so time left from an earlier scene does not carry
        // on.
        if (GameScene.instance == null) simpleTimer.reset();
        base.update();
    }

    protected override void checkToTryToQuit()
    {
        if (!autoDisconnectRandom) return;
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        passInput(ModelControlActionEnum.UI_PAUSE);
        simpleTimer.waitMax = drawWait(most);
        simpleTimer.reset();
    }
}

/// <summary>
/// With cannotBeNone off, heroes whose slot has the type none are handed to the computer as well.
/// </summary>
public class LogicUnitTestChallengeLocal() : LogicUnitTest(new LogicUnitTest_UI_GoingToChallengeLocal(), new() { cannotBeNone = false });

public class LogicUnitTestPartyMode() : LogicUnitTest(new LogicUnitTest_UI_PartyMode(), new() { cannotBeNone = false });

public class LogicUnitTestPlaylist() : LogicUnitTest(new LogicUnitTest_UI_Practice(), new() { cannotBeNone = false });

/// <summary>
/// With random() at 0.5 the first pause comes after 151 seconds, and a later one after 30 minutes
/// and a second.
/// </summary>
public class LogicUnitTestStoryMode() : LogicUnitTestWithPauses(
    new LogicUnitTest_UI_StoryMode(), new() { cannotBeNone = false }, drawWait(3 * MINUTE) + MINUTE, 60 * MINUTE);

public class LogicUnitTestChallengeOnline : LogicUnitTestWithPauses
{
    const int MINUTERANDOM = 3;

    /// <summary>
    /// Empty seats are not filled here. The inactivity switch is global, so destroy has to turn it
    /// off again.
    /// </summary>
    public LogicUnitTestChallengeOnline() : base(
        new LogicUnitTest_UI_GoingToChallengeOnline(), new() { hasToForce4Players = false }, drawWait(MINUTERANDOM * MINUTE), MINUTERANDOM * MINUTE) =>
        VersionInfo.DEBUG_DisableInactivityCheckOnline = true;

    public override void destroy()
    {
        base.destroy();
        VersionInfo.DEBUG_DisableInactivityCheckOnline = false;
    }
}
