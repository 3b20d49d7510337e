using static Qvx.Game.ModelControlActionEnum;

namespace Qvx.Game;

/// <summary>Recognises the screens that are open, and presses for the players what leads on. What it presses stays pressed until its next update.</summary>
public abstract class LogicUnitTest_UI : ActorComponent
{
    protected static T? find<T>() where T : UIBase => UIBase.manager.getFirst<T>();

    public override void update()
    {
        base.update();
        foreach (var player in PlayerManager.instance.metaPlayers) player.DEBUG_ClearByPassInput();
        // a developer is at work
        if (find<UI_OptionsDebug>() == null) walk();
    }

    protected abstract void walk();

    /// <summary>As one of the players.</summary>
    protected static void passInput(ModelControlAction action) =>
        LogicUnitTest.pickRandom(PlayerManager.instance.metaPlayers.toArray()).DEBUG_ByPassAction(action);

    /// <summary>Down the menu as far as this button, and in.</summary>
    protected static void goTo(Menu menu, string button) => passInput(menu.selected?.name == button ? UI_CONFIRM : DOWN);
}

public class LogicUnitTest_UI_GoingToChallengeLocal : LogicUnitTest_UI
{
    protected virtual string way => "localCouchBtn";

    protected override void walk()
    {
        if (find<UI_MainMenu02>() is { } menu) goTo(menu.menu, "challengeModeBtn");
        else if (find<UI_Challenge_DiffPopup>() is { } difficulty)
        {
            if (difficulty.isNormalSelected()) passInput(UI_CONFIRM);
        }
        else if (find<UI_MainMenu02_Challenge>() is { } challenge) goTo(challenge.menu, way);
        else if (find<UI_PopUpNew>() != null) passInput(UI_CONFIRM);
    }
}

public class LogicUnitTest_UI_GoingToChallengeOnline : LogicUnitTest_UI_GoingToChallengeLocal
{
    protected override string way => "globalMatchMakingBtn";
}

public class LogicUnitTest_UI_PartyMode : LogicUnitTest_UI
{
    protected override void walk()
    {
        if (find<UI_MainMenu02>() is { } menu) goTo(menu.menu, menu.isPartySelected() ? "startPartyBtn" : "partyBtn");
    }
}

/// <summary>Ticks songs at random, until it starts them.</summary>
public class LogicUnitTest_UI_Practice : LogicUnitTest_UI
{
    const int MOST_STEPS = 15;

    readonly SimpleTimer simpleTimer = new() { waitMax = 3 };
    readonly ModelControlAction[] randomActions =
    [
        .. Enumerable.Repeat(UI_ADD_REMOVE_SONG_PLAYLIST, 5),
        .. Enumerable.Repeat(LogicUnitTest.random() < 0.5f ? DOWN : UP, (int)MathF.Ceiling(LogicUnitTest.random() * MOST_STEPS)),
        UI_CONFIRM,
    ];

    protected override void walk()
    {
        if (find<UI_Practice>() == null) return;
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        passInput(LogicUnitTest.pickRandom(randomActions));
    }
}
