/*
 * Moves the button clip between fixed frames, where each public transition names a start, a target
 * and what to call on arrival. The work is done by a LogicGotoFrame that belongs to the menu.
 */
namespace Qvx.Game;

/// <summary>The column of buttons: each way in or out of the menu is a stretch of its clip.</summary>
public class ViewMainMenuButton : ViewBase
{
    public const int FRAME_PARTY_SELECTED = 137;
    const int IDLE = 84, QUICK_START = 35;

    public readonly LogicGotoFrame logicGoto;

    public ViewMainMenuButton(UI_MainMenu02 ui, DisplayObject? visual) : base(ui, visual) =>
        logicGoto = ui.addComponent(new LogicGotoFrame(IDLE, visualMc));

    void playFromTo(int from, int to, Callback? onReach = null)
    {
        // The jump comes first, so a stretch begins at its own start wherever the clip stood. A
        // missing onReach also clears the callback of the stretch before.
        logicGoto.quickGoto(from);
        logicGoto.frame = to;
        logicGoto.callbackOnReach = onReach;
    }

    public void toPartyMode(Callback onReach) => playFromTo(IDLE, FRAME_PARTY_SELECTED, onReach);
    public void backToIdleFromParty(Callback onReach) => playFromTo(138, 203, onReach);
    public void backToIntro() => playFromTo(216, 254);
    public void toPlaylist(Callback onReach) => playFromTo(261, 297, onReach);
    public void toChallenge(Callback onReach) => playFromTo(298, 334, onReach);

    public bool isOnFrame() => logicGoto.isOnFrame();
    public bool isPartySelected() => logicGoto.frame == FRAME_PARTY_SELECTED && isOnFrame();

    public void animStartQuicker()
    {
        // Only ever skips forward: from frame 20 it jumps to 35, from 50 it stays.
        if (visualMc is { currentFrame: <= QUICK_START } clip) clip.gotoAndStop(QUICK_START);
    }
}
