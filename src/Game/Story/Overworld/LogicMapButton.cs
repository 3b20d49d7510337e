namespace Qvx.Game;

/// <summary>
/// A button over a node: it unfolds while the hero stands there, shows what to press, and is used once. All of them are drawn alike: on frame 1
/// there is nothing, then it opens, then it is pressed.
/// </summary>
public class LogicMapButton
{
    const int OPEN = 60, PRESS = 61, PRESSED = 80;

    public readonly LogicGotoFrame logicFrame;
    public readonly LogicEnterNodeGeneric btnBehavior;
    readonly LogicMap map;
    readonly Action onPress;

    public MetaMapNode node => btnBehavior.node;

    public LogicMapButton(LogicMap map, MetaMapNode node, MovieClip clip, Action onPress)
    {
        (this.map, this.onPress) = (map, onPress);
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, clip) { invisibleOnLastFrame = true });
        btnBehavior = map.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(node, OpenBtn, ActivateBtn, CloseBtn));
        _ = new ViewMapBtnActivate(map.actor, clip);
        _ = new ViewButtonTuto(map.actor, clip.getChildByName("buttonMc"));
        CloseBtn();
    }

    public void OpenBtn()
    {
        logicFrame.quickGoto(1);
        logicFrame.showFromStart();
        logicFrame.frame = OPEN;
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_BTN_SHOW);
    }

    public void ActivateBtn()
    {
        logicFrame.quickGoto(PRESS);
        logicFrame.frame = PRESSED;
        remove();
        onPress();
    }

    /// <summary>Nobody can press it any more.</summary>
    public void remove() => map.logicEnterNodes.removeLogicEnternode(btnBehavior);

    public void CloseBtn() => logicFrame.hideAtStart();
}
