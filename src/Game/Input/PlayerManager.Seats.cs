namespace Qvx.Game;

/// <summary>
/// Who plays with which device, by one rule for the title, menus, maps, levels and rooms. A place is taken by a press, never by being plugged in:
/// whoever presses first is player 1, whoever joins gets the next place. It stays with its device, whatever others press meanwhile.
/// A pad that was lost comes back to its place, also when the keyboard has helped out.
/// </summary>
public partial class PlayerManager
{
    InputSource chooser = InputManager.NOBODY;

    /// <summary>The first player who has a device: on maps and rides, nobody waits for one who has gone.</summary>
    public MetaPlayer leader => find(hasDevice) ?? getFirstPlayer();

    /// <summary>At the title, anything that is pressed.</summary>
    public MetaPlayer? seatWhoeverPresses() => seat(InputManager.newcomer(orStick: false));

    /// <summary>In a menu that a click has opened, the first press chooses something as well: its device takes the place when that is answered.</summary>
    public void seatWhoeverChooses()
    {
        if (getFirstPlayer().take(chooser)) getFirstPlayer().inputPlayer.settle();
        chooser = InputManager.newPlayerWantsToJoinWithStartOrAButton();
    }

    /// <summary>Later, the button to join.</summary>
    public MetaPlayer? seatWhoeverJoins() => seat(InputManager.newPlayerWantsToJoinWithStartOrAButton());

    /// <summary>
    /// In play, where the first place is empty, the first touch takes it. Whoever has lost a pad at another place goes there, unless nobody plays.
    /// Where the keyboard helps out, the pad that was lost takes the first place back.
    /// </summary>
    public bool seatWhoeverBegins()
    {
        if (GetFirstLocalPlayer() is not { } first || hasDevice(first) && first.lostPad == null) return false;
        var device = InputManager.newcomer(orStick: !hasDevice(first));
        var place = IsAnyPlayerUsingControllerOrKeyboard() ? ownerOf(device) ?? (hasDevice(first) ? null : first) : first;
        return place == first && first.take(device);
    }

    /// <summary>On maps and rides one player is enough: when all pads have gone out, whoever is back first leads, from his own place.</summary>
    public bool seatWhoeverLeads() =>
        IsAnyPlayerUsingControllerOrKeyboard() ? seatWhoeverBegins() : seat(InputManager.newcomer(orStick: true)) != null;

    /// <summary>On a map nobody joins: whoever is alone there may take up another device, and goes on with it in the next song.</summary>
    public void seatWhoeverWalks()
    {
        // the map has answered that press already
        if (seatWhoeverLeads() || canChangeDevice() && getFirstPlayer().take(InputManager.newcomer(orStick: false))) leader.inputPlayer.settle();
    }

    bool canChangeDevice() => !getFirstPlayer().isPressing && find(slot => !slot.isFirstPlayer() && hasDevice(slot)) == null;

    /// <summary>A song begins, or goes on after a fall, and the first place is empty: the next player moves up. In a room the host decides.</summary>
    public void moveUp()
    {
        var (first, next) = (getFirstPlayer(), leader);
        if (MultiplayerRoom.Instance != null || next == first) return;
        var device = new InputSource(next.modelPlayerControlType, next.getControllerId());
        next.ClearPlayer();
        first.lostPad = null;
        first.take(device);
    }

    /// <summary>A pad has come in. Its player, who still waits for it, need not press anything.</summary>
    internal void takeBack(Joystick joystick)
    {
        var pad = new InputSource(ModelPlayerControlTypeEnum.CONTROLLER, joystick.id);
        if (ownerOf(pad) is not { } slot || !slot.modelPlayerType.isLocal() || hasDevice(slot)) return;
        joystick.wake();
        slot.take(pad);
    }

    MetaPlayer? seat(InputSource device)
    {
        if (device.controlType.isNone()) return null;
        var slot = ownerOf(device) ?? getNextPlayerWithoutController();
        slot?.take(device);
        return slot;
    }

    /// <summary>Whoever has lost this pad. Another pad has taken the place for good, the keyboard has not.</summary>
    MetaPlayer? ownerOf(InputSource device)
    {
        if (InputMapping.getJoystick(device.controllerId)?.pad.Identity is not { } pad) return null;
        foreach (var slot in metaPlayers)
            if (slot.lostPad == pad && !slot.hasAController() && !slot.modelPlayerType.isOnline())
                return slot;
        return null;
    }
}
