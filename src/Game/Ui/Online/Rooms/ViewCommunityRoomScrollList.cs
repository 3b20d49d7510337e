/*
 * Fills the seven rows of the community list. Each room falls into one of three cases, other
 * version, full or open, and show turns the texts and signs of a row on or off to match; moving,
 * choosing and joining go through ViewRoomRows and the two callbacks given to it.
 */
namespace Qvx.Game;

/// <summary>Rooms near by: name, difficulty, a lock, and who is in; or why nobody gets in.</summary>
public class ViewCommunityRoomScrollList(ViewCommunityRoom viewCommunityRoom, DisplayObject? visual)
    : ViewRoomRows<CommunityRoomData>(viewCommunityRoom, visual, NUM_ITEMS, viewCommunityRoom.focusOnList, viewCommunityRoom.joinRoom)
{
    public const int NUM_ITEMS = 7;
    const string UNKNOWN = "?";

    protected override void show(ButtonSelect row, CommunityRoomData? room)
    {
        var isOther = room?.isOtherVersion == true;
        // The version wins: a full room of another version shows only the version sign.
        var isFull = !isOther && room?.isFull == true;
        var isOpen = !isOther && !isFull;
        // The base class gets null for a closed room, just as for an empty row.
        base.show(row, isOpen ? room : null);
        var name = room == null ? NONE : room.roomName == "" ? UNKNOWN : Utils.showable(room.roomName);
        var number = room == null ? "" : $"{room.numPlayers}/{RoomCircle.SEATS}";
        row.write("roomNameTxt", isOpen ? name : "");
        row.write("roomNameClosedTxt", isOpen ? "" : name);
        row.write("numPlayerTxt", isOpen ? number : "");
        row.write("numPlayerFullTxt", isOpen ? "" : number);
        foreach (var (part, isShown) in new[]
            {
                ("TopLock", isOpen && room?.isLocked == true), ("BotLock", isOpen && room?.isLocked == true), ("seatsMc", isOpen && room != null),
                ("AUTO_ROOM_FULL", isFull), ("AUTO_OTHER_VERSION", isOther),
            })
            if (row.getChildByName(part) is { } sign) sign.visible = isShown;
        (row.getChildByName("seatsMc") as MovieClip)?.gotoAndStop(1 + Math.Clamp(room?.numPlayers ?? 0, 0, RoomCircle.SEATS));
    }
}
