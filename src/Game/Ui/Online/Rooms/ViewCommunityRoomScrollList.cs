namespace Qvx.Game;

/// <summary>Rooms near by: name, difficulty, a lock, and who is in.</summary>
public class ViewCommunityRoomScrollList(ViewCommunityRoom viewCommunityRoom, DisplayObject? visual)
    : ViewRoomRows<CommunityRoomData>(viewCommunityRoom, visual, NUM_ITEMS, viewCommunityRoom.focusOnList, viewCommunityRoom.joinRoom)
{
    public const int NUM_ITEMS = 7, SEATS = 4;

    protected override void show(ButtonSelect row, CommunityRoomData? room)
    {
        base.show(row, room);
        row.write("roomNameTxt", room == null ? NONE : Utils.showable(room.roomName));
        var isFull = room?.numPlayers >= SEATS;
        row.write("numPlayerTxt", room == null || isFull ? "" : $"{room.numPlayers}/{SEATS}");
        row.write("numPlayerFullTxt", isFull ? $"{SEATS}/{SEATS}" : "");
        foreach (var part in new[] { "TopLock", "BotLock" })
            if (row.getChildByName(part) is { } sign) sign.visible = room?.isLocked == true;
        if (row.getChildByName("seatsMc") is not MovieClip seats) return;
        seats.visible = room != null;
        seats.gotoAndStop(1 + Math.Clamp(room?.numPlayers ?? 0, 0, SEATS));
    }
}
