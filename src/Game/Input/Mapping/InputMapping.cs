/*
 * Keeps the list of pads and who holds each, and drives the action states of the players. init
 * builds the players and must come first; from then on pads arrive and leave through the events of
 * Input, and update refreshes everything at the start of a step. Hand a device over with
 * giveJoystick or giveKeyboard, which take it from its holder first, so that no two have it.
 */
namespace Qvx.Game;

/// <summary>
/// Four players and the system, which holds every device that no player has.
/// It turns keys, buttons and sticks into actions once a step.
/// </summary>
public static class InputMapping
{
    const int PLAYERS = 4;

    public static InputPlayer SystemPlayer { get; private set; } = null!;
    public static readonly List<Joystick> joysticks = [];
    static InputPlayer[] players = [];

    public static event Action<Joystick?>? DeviceConnected, DeviceDisconnected;

    public static InputPlayer getPlayer(int index) => players[index];

    /// <summary>Starts with all devices in the hands of the system.</summary>
    public static void init()
    {
        players = new InputPlayer[PLAYERS];
        for (var i = 0; i < PLAYERS; i++) players[i] = new InputPlayer(i);
        SystemPlayer = new InputPlayer(-1) { hasKeyboard = true };
        joysticks.Clear();
        DeviceConnected = DeviceDisconnected = null;
        // Removed before they are added, so that a second init does not leave two handlers that
        // enter each pad twice.
        Input.PadConnected -= onPadConnected;
        Input.PadDisconnected -= onPadDisconnected;
        Input.PadConnected += onPadConnected;
        Input.PadDisconnected += onPadDisconnected;
        foreach (var pad in Input.Pads) add(pad);
    }

    static Joystick add(Pad pad)
    {
        var joystick = new Joystick(pad);
        joysticks.Add(joystick);
        SystemPlayer.joysticks.Add(joystick);
        return joystick;
    }

    static void onPadConnected(Pad pad) => DeviceConnected?.Invoke(add(pad));

    static void onPadDisconnected(Pad pad)
    {
        if (getJoystick(pad.Id) is not { } joystick) return;
        joysticks.Remove(joystick);
        // The order matters: the pad has left joysticks, so getJoystick no longer finds it, but
        // its holder keeps it until the listeners have asked who that was.
        DeviceDisconnected?.Invoke(joystick);
        take(joystick);
    }

    /// <summary>Once a step, before anybody asks.</summary>
    public static void update()
    {
        Input.BeginStep();
        foreach (var joystick in joysticks) joystick.update();
        // Comes before the states are worked out, so a device that changes hands here counts for
        // its new holder in this same step.
        PlayerManager.instance.lookAfterFirstPlace();
        SystemPlayer.update();
        foreach (var player in players) player.update();
    }

    public static Joystick? getJoystick(int id)
    {
        foreach (var joystick in joysticks)
            if (joystick.id == id)
                return joystick;
        return null;
    }

    static void take(Joystick joystick)
    {
        foreach (var player in players) player.joysticks.Remove(joystick);
        SystemPlayer.joysticks.Remove(joystick);
    }

    public static void giveJoystick(InputPlayer player, int id)
    {
        // An unknown id returns before anything is taken, so nobody loses a pad.
        if (getJoystick(id) is not { } joystick) return;
        take(joystick);
        player.joysticks.Add(joystick);
    }

    public static void giveKeyboard(InputPlayer player)
    {
        foreach (var other in players) other.hasKeyboard = false;
        SystemPlayer.hasKeyboard = false;
        player.hasKeyboard = true;
    }

    public static bool isHeldByAnyPlayer(Joystick joystick)
    {
        foreach (var player in players)
            if (player.joysticks.Contains(joystick))
                return true;
        return false;
    }

    public static bool isActive(Joystick joystick) => joystick.pad.AnyHeld || isSteered(joystick);

    public static bool isSteered(Joystick joystick) =>
        isTilted(joystick.pad, PadAxis.LeftX) || isTilted(joystick.pad, PadAxis.LeftY) || isTilted(joystick.pad, PadAxis.RightX)
            || isTilted(joystick.pad, PadAxis.RightY);

    /// <summary>
    /// Lower than the 0.5 at which a stick does an action: at 0.4 a pad counts as steered, yet the
    /// stick holds no action.
    /// </summary>
    static bool isTilted(Pad pad, PadAxis axis) => Math.Abs(pad.Axis(axis)) > 0.3f && !pad.IsStill(axis);
}
