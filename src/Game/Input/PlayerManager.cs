/*
 * Keeps the table of player slots, one for each row of ModelPlayerEnum.ALL, and answers who plays,
 * on what device and what is pressed. Clear builds the table; the lookups walk it in slot order
 * and stop at the first match, so the lowest fitting slot wins. New devices go through
 * getNextPlayerWithoutController to the next slot that hasDevice does not count as equipped, and
 * the Unassign methods take them back. Save and Load carry the slots as a table keyed by the id of
 * the player row.
 */
namespace Qvx.Game;

/// <summary>The four slots, and who gets which device.</summary>
public partial class PlayerManager
{
    public static readonly PlayerManager instance = new();

    public VectorFlash<MetaPlayer> metaPlayers = new();
    readonly Dictionary<string, object?> saveData = [];

    public event Action? PlayerListChanged;

    /// <summary>
    /// An event can be emptied at one stroke only from inside its own class, hence this method.
    /// </summary>
    internal void forgetListeners() => PlayerListChanged = null;

    public static void TriggerPlayerListChangedEvent() => instance.PlayerListChanged?.Invoke();

    /// <summary>Four fresh slots: player 1 is here without a device, the others are empty.</summary>
    public void Clear()
    {
        // The table is replaced, not refilled: a MetaPlayer that somebody still holds from before
        // is no longer one of the slots.
        metaPlayers = new VectorFlash<MetaPlayer>(ModelPlayerEnum.getNum());
        foreach (var row in ModelPlayerEnum.ALL) metaPlayers.push(new MetaPlayer(row));
        // a friend who came back would get a slot that nobody sees any more
        lastSeats.Clear();
    }

    /// <summary>
    /// The first slot in table order that passes the test, or null when none does; callers must be
    /// ready for that null.
    /// </summary>
    MetaPlayer? find(Predicate<MetaPlayer> test)
    {
        foreach (var slot in metaPlayers)
            if (test(slot))
                return slot;
        return null;
    }

    int count(ModelPlayerType type)
    {
        var number = 0;
        foreach (var slot in metaPlayers)
            if (slot.modelPlayerType.isEquals(type))
                number++;
        return number;
    }

    /// <summary>
    /// Counts on Clear having made a slot for PLAYER_1. The "!" checks nothing at run time, so
    /// without that slot the caller gets null.
    /// </summary>
    public MetaPlayer getFirstPlayer() => getFromModel(ModelPlayerEnum.PLAYER_1)!;

    public MetaPlayer? getFromModel(ModelPlayer? row)
    {
        foreach (var slot in metaPlayers)
            if (slot.modelPlayer.isEquals(row))
                return slot;
        return null;
    }

    public MetaPlayer? GetFirstLocalPlayer()
    {
        foreach (var slot in metaPlayers)
            if (slot.modelPlayerType.isLocal())
                return slot;
        return null;
    }

    public MetaPlayer? getFirstUnassignedPlayer() => find(slot => slot.modelPlayerType.isNone());
    /// <summary>In a room an empty slot belongs to whoever comes next, wherever that is.</summary>
    public MetaPlayer? getNextPlayerWithoutController() =>
        find(slot => (MultiplayerRoom.Instance == null ? !slot.modelPlayerType.isOnline() : slot.modelPlayerType.isLocal()) && !hasDevice(slot));


    /// <summary>
    /// A pad counts at once, but a keyboard only after its player has answered with it. A slot with
    /// an unanswered keyboard is therefore still offered to the next device. "&amp;&amp;" binds
    /// before "||", so isUnanswered does not matter for a pad.
    /// </summary>
    static bool hasDevice(MetaPlayer slot) => slot.hasAController() || slot.hasKeyboard() && !slot.isUnanswered;

    /// <summary>
    /// Whatever is not NONE is active: with four slots, of which one is LOCAL, one ONLINE and two
    /// NONE, this gives 4 - 2 = 2.
    /// </summary>
    public int getNumActivePlayers() => metaPlayers.length - count(ModelPlayerType.NONE);
    public int getNumLocalPlayers() => count(ModelPlayerType.LOCAL);
    public int getNumOnlinePlayers() => count(ModelPlayerType.ONLINE);
    public bool isAllPlayerActive() => getNumActivePlayers() > 3;
    public bool isPlayerActive(int playerId) => find(slot => slot.isActive() && slot.modelPlayer.playerId == playerId) != null;

    public bool IsAnyPlayerUsingKeyboard()
    {
        foreach (var slot in metaPlayers)
            if (slot.hasKeyboard() && !slot.isUnanswered)
                return true;
        return false;
    }

    public bool IsAnyPlayerUsingControllerOrKeyboard()
    {
        foreach (var slot in metaPlayers)
            if (hasDevice(slot))
                return true;
        return false;
    }

    internal bool isNobodyActive() => find(slot => slot.isActive()) == null;

    public bool isActionDoneByAnyPlayer(ModelControlAction action)
    {
        foreach (var slot in metaPlayers)
            if (slot.modelPlayerType.isLocal() && slot.isActionDone(action))
            {
                // Asking has an effect: the player who acted has now answered, so hasDevice counts
                // its keyboard from here on. Later slots are not asked in this call and stay as
                // they are.
                slot.isUnanswered = false;
                return true;
            }
        return false;
    }

    /// <summary>
    /// Unlike isActionDoneByAnyPlayer this leaves isUnanswered alone, so it can be asked without
    /// changing who counts as equipped.
    /// </summary>
    public bool isActionDownByAnyPlayer(ModelControlAction action)
    {
        foreach (var slot in metaPlayers)
            if (slot.modelPlayerType.isLocal() && slot.isActionDown(action))
                return true;
        return false;
    }

    /// <summary>One and the same player holds them all.</summary>
    public bool isActionListDownByAnyPlayer(ModelControlAction[] actions)
    {
        foreach (var slot in metaPlayers)
        {
            // Begins as true for each slot, so keys spread over two players do not add up. An
            // empty list is held by the first slot and gives true.
            var all = true;
            foreach (var action in actions) all &= slot.isActionDown(action);
            if (all) return true;
        }
        return false;
    }

    /// <summary>Doubles are kept: one entry a player.</summary>
    public List<VersionInfo.ControllerType> GetLocalPlayersControllerTypes()
    {
        List<VersionInfo.ControllerType> types = [];
        foreach (var slot in metaPlayers)
        {
            if (!slot.modelPlayerType.isLocal()) continue;
            // The keyboard goes first, so a slot with both devices adds one entry. A local player
            // with neither adds none, and the list may be shorter than getNumLocalPlayers.
            if (slot.hasKeyboard()) types.Add(VersionInfo.ControllerType.Keyboard);
            else if (slot.hasAController()) types.Add(InputManager.GetControllerTypeById(slot.getControllerId()));
        }
        return types;
    }

    public bool hasKeyboardDefaultRegistered(ModelPlayer row) => find(slot => slot.hasKeyboard() && slot.metaActions.defaultKeyFrom.isEquals(row)) != null;

    /// <summary>
    /// Goes by whose default keys are in use, not by which slot holds a keyboard. If the one
    /// keyboard in play uses the keys of PLAYER_1, whichever slot it sits in, the next row in order
    /// is returned. When all are taken it falls back to PLAYER_4.
    /// </summary>
    public ModelPlayer getFirstPlayerWithoutKeyboard()
    {
        foreach (var row in ModelPlayerEnum.ALL)
            if (!hasKeyboardDefaultRegistered(row))
                return row;
        return ModelPlayerEnum.PLAYER_4;
    }

    public MetaPlayer? assignControllerToNextPlayer(int controllerId)
    {
        // Null when no slot is free; then nothing is assigned and the caller learns it from the
        // null.
        var slot = getNextPlayerWithoutController();
        slot?.setController(controllerId);
        return slot;
    }

    public MetaPlayer? assignKeyboardToNextPlayer()
    {
        var slot = getNextPlayerWithoutController();
        slot?.setKeyboard();
        return slot;
    }

    /// <summary>The number of the player who gave it up, or -1.</summary>
    public int UnassignController(int controllerId)
    {
        // hasAController is asked before the id is read, so a slot without a pad cannot match by
        // its number.
        var slot = find(slot => slot.modelPlayerType.isLocal() && slot.hasAController() && slot.getControllerId() == controllerId);
        slot?.unassignController(false);
        return slot?.modelPlayer.playerId ?? -1;
    }

    public int UnassignKeyboard()
    {
        var slot = find(slot => slot.modelPlayerType.isLocal() && slot.hasKeyboard());
        slot?.unassignKeyboard();
        return slot?.modelPlayer.playerId ?? -1;
    }

    public void disconnectPlayer(ModelPlayer row)
    {
        // A slot without a counted device is left alone, and that includes one whose keyboard is
        // still unanswered.
        if (getFromModel(row) is { } slot && hasDevice(slot)) slot.ClearPlayer();
    }

    public void DisconnectAllLocalPlayersButFirst()
    {
        // Begins at 1 because slot 0 is the first player, who stays.
        for (var i = 1; i < metaPlayers.length; i++) disconnectPlayer(metaPlayers[i].modelPlayer);
    }

    public void disconnectAll()
    {
        // Takes away pads only; keyboards stay where they are.
        foreach (var slot in metaPlayers) slot.unassignController(false);
    }

    /// <summary>Back to the title: everybody leaves, player 1 stays without a device.</summary>
    public void Reset()
    {
        foreach (var slot in metaPlayers)
            if (slot.isFirstPlayer() && slot.modelPlayerType.isLocal())
            {
                slot.unassignKeyboard();
                slot.unassignController(false);
                slot.lostPad = null;
            }
            else slot.ClearPlayer();
    }

    public void ResetInputPlayers()
    {
        foreach (var slot in metaPlayers) slot.SetInputPlayerByModelPlayer(slot.modelPlayer);
    }

    public void SetHitVibrationToPlayer(ModelPlayer row) =>
        find(slot => slot.modelPlayerType.isLocal() && slot.modelPlayer == row)?.RumbleController(0.5f, 0.5f);

    public void SetNavVibrationToAllPlayers() { }
    public void SetSelectVibrationToAllPlayers() { }
    public void SetBackVibrationToAllPlayers() { }

    public string Save() => Json.Write(Encode());

    public Dictionary<string, object?> Encode()
    {
        // The same dictionary is filled and returned each time, so a result kept from an earlier
        // call changes with the next one.
        foreach (var slot in metaPlayers) saveData[slot.modelPlayer.id!] = slot.Encode();
        return saveData;
    }

    public void Load(string text)
    {
        // Text that gives no table leaves the slots untouched. If a single player's entry is
        // missing or is no table, Decode gets null for that slot.
        if (DataManager.stringToDictionnary(text) is not { } table) return;
        foreach (var slot in metaPlayers) slot.Decode(table.GetValueOrDefault(slot.modelPlayer.id!) as Dictionary<string, object?>);
    }
}
