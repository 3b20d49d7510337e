namespace Qvx.Game;

/// <summary>
/// Who plays with which device, by one rule for the title, menus, maps, songs and rooms. A place belongs to a device, and is taken by a press, never by
/// being plugged in. Where friends may join, the button to join takes the next free one: two pads are two people. The first place is looked after here
/// in every step, so that whoever takes something up plays with it. A pad that was lost comes back to its place, also when the keyboard has helped out.
/// PlayersTests plays whole evenings by this rule, a line each: begin there.
/// </summary>
public partial class PlayerManager
{
    /// <summary>A hand that brushes the keyboard presses several keys within so many steps.</summary>
    const int BRUSH = Host.STEPS_A_SECOND / 6;

    /// <summary>Steps since the first player has let go of everything.</summary>
    int stepsAtRest;
    /// <summary>
    /// Steps since somebody else has pressed something, while the first player only holds on to what he held before: a pad may lie on its stick.
    /// </summary>
    int? stepsOnlyHolding;
    int stepsIdle => Math.Max(stepsAtRest, stepsOnlyHolding ?? 0);
    /// <summary>Whoever has touched anything last.</summary>
    ModelPlayer? helmsman;
    /// <summary>Since the last step a screen has waited for an answer.</summary>
    internal bool hasAsked;
    /// <summary>Since the last step friends could join.</summary>
    bool hasInvited;
    /// <summary>In the last step a screen has waited for an answer, and friends could not join.</summary>
    bool hasOnlyAsked;

    /// <summary>Null in menus.</summary>
    internal static GameScene? scene => GameScene.instance is { destroyed: false, isMenu: false } shown ? shown : null;
    /// <summary>Nobody else at this machine has a device, or is waited for.</summary>
    static bool isAlone => instance.find(slot => (hasDevice(slot) || slot.waitsForPad) && slot.isLocalGuestPlayer()) == null;
    /// <summary>Nobody can join there, nor in the film before it, so whoever loses a pad is waited for.</summary>
    static bool isLastSong =>
        scene is NormalLevelScene level && level.modelSong.isTillItsOver() || UIBase.manager.hasInstanceOf<UI_GameOver_FakeTillItsOver>();

    /// <summary>Once a step, after the devices are read and before anybody asks: a press is that of whoever has the device by then, and none is lost.</summary>
    internal void lookAfterFirstPlace()
    {
        (hasOnlyAsked, hasAsked, hasInvited) = (hasAsked && !hasInvited, false, false);
        letGoOfFriendsWithoutPad();
        if (find(slot => hasDevice(slot) && slot.isAnyButtonDownOrAxisUsed()) is { } busy) helmsman = busy.modelPlayer;
        // where devices change hands only the button to join counts
        if (UIBase.hasReassignControllersUI() || GetFirstLocalPlayer() is not { } first) return;
        var isHolding = first.isAnyButtonDownOrAxisUsed();
        stepsAtRest = isHolding ? 0 : stepsAtRest + 1;
        // whoever moves or lets go was there all the time
        stepsOnlyHolding = isHolding && !first.inputPlayer.isTouched ? stepsOnlyHolding + 1 : null;
        // whoever plays is heard, also before there is a hero
        first.isUnanswered &= scene == null || !first.inputPlayer.isActing;
        foreach (var joystick in InputMapping.SystemPlayer.joysticks)
            if (joystick.isTouched && seat(first, new InputSource(ModelPlayerControlTypeEnum.CONTROLLER, joystick.id), joystick.isPressed)) return;
        if (InputMapping.SystemPlayer.hasKeyboard && Input.AnyKeyDown) seat(first, new InputSource(ModelPlayerControlTypeEnum.KEY, -1), true);
    }

    /// <summary>Gives a free device that is touched to whoever may mean to play with it: the first player, or in the last song one who is waited for.</summary>
    bool seat(MetaPlayer first, InputSource device, bool isPressed)
    {
        var owner = ownerOf(device);
        if (!mayTakeFirstPlace(first, owner, isPressed))
        {
            if (isPressed) stepsOnlyHolding ??= -BRUSH;
            return isPressed && isLastSong && (owner ?? find(slot => slot.waitsForPad)) is { } friend && friend.take(device);
        }
        // when all pads have gone out on a map, whoever is back first leads from his own place; in a song the first hero would stand idle
        (first.isActive() || scene is null or GameplayScene ? first : owner ?? first).take(device);
        first.isUnanswered = device.controlType.isKey();
        (stepsAtRest, stepsOnlyHolding) = (0, null);
        return true;
    }

    /// <param name="owner">Whoever has lost this device.</param>
    bool mayTakeFirstPlace(MetaPlayer first, MetaPlayer? owner, bool isPressed)
    {
        // in a menu that a click has opened the first press chooses as well; whoever comes later joins, where he can
        if (scene == null && !MainGame.m_singlePlayerMode) return isPressed && isAlone && (!first.isActive() || mayAnswerFor(first, owner));
        // a pad may roll about: only a press drives the keyboard away
        if (owner == first) return isPressed || !first.isActive();
        if (owner != null && !isAlone) return false;
        if (!first.isActive() || isPressed && first.isUnanswered) return true;
        return isAlone && ((scene == null ? 0 : scene.handsOverAfter) < stepsIdle || isPressed && mayAnswerFor(first, owner));
    }

    /// <summary>Not a friend who is back; and whoever has stopped a song with a key keeps his pad: beside a pad, keys are heard anyway.</summary>
    bool mayAnswerFor(MetaPlayer first, MetaPlayer? owner) =>
        hasOnlyAsked && stepsIdle > 0 && (owner ?? first) == first && (first.hasKeyboard() || !UIBase.hasAPopupOrMenuUI());

    /// <summary>A friend, or whoever takes up a pad after the keyboard has opened the menu.</summary>
    public MetaPlayer? seatWhoeverJoins()
    {
        hasInvited = true;
        var device = InputManager.newPlayerWantsToJoinWithStartOrAButton();
        if (device.controlType.isNone()) return null;
        var slot = ownerOf(device) ?? getNextPlayerWithoutController();
        slot?.take(device);
        return slot;
    }

    /// <summary>On a ride nobody waits for one who has gone: the first player who touches anything steers, also straight on for long.</summary>
    public MetaPlayer leader => getFromModel(helmsman) is { } last && hasDevice(last) ? last : next;

    MetaPlayer next => find(hasDevice) ?? getFirstPlayer();

    /// <summary>
    /// A song begins, or goes on after a fall. Whoever has lost a pad and is not back has gone; where the first place is empty the next player moves up.
    /// In a room the host decides.
    /// </summary>
    /// <returns>The place that somebody has left for the first one.</returns>
    public ModelPlayer? moveUp()
    {
        var (first, next) = (getFirstPlayer(), this.next);
        if (MultiplayerRoom.Instance != null) return null;
        foreach (var slot in metaPlayers)
            if (slot.modelPlayerType.isNone()) slot.lostPad = null;
        if (next == first || isLastSong && first.waitsForPad) return null;
        var device = new InputSource(next.modelPlayerControlType, next.getControllerId());
        next.ClearPlayer();
        first.lostPad = null;
        first.take(device);
        return next.modelPlayer;
    }

    /// <summary>Their places are kept, and taken back by the button to join. In a room any place may be that of this machine alone.</summary>
    internal void letGoOfFriendsWithoutPad()
    {
        if (MultiplayerRoom.Instance != null || MetaGameProgress.instance.modelTypeOfGame.isOnline() || isLastSong) return;
        foreach (var slot in metaPlayers)
        {
            if (!slot.waitsForPad || slot.isFirstPlayer()) continue;
            var pad = slot.lostPad;
            slot.ClearPlayer();
            slot.lostPad = pad;
        }
    }

    /// <summary>A pad has come in. Its player, who still waits for it, need not press anything.</summary>
    internal void takeBack(Joystick joystick)
    {
        var pad = new InputSource(ModelPlayerControlTypeEnum.CONTROLLER, joystick.id);
        if (ownerOf(pad) is not { waitsForPad: true } slot) return;
        joystick.wake();
        slot.take(pad);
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
