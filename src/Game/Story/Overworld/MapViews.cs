/*
 * Shows what can be read and clicked on a map: the plate that names a level, the clip of a node,
 * and the prompt for pad or keyboard. The plate needs its metaLevelProgress before show, which
 * refreshes the texts from it at once. The plate's own clip runs the unfolding, while its panel
 * child stands on a frame picked from the level. A plate that quickHide has disabled ignores
 * further calls of show.
 */
namespace Qvx.Game;

/// <summary>A plate with a level's name and artist. It unfolds, and folds up again.</summary>
public class ViewMapLevelDetails : ViewBase
{
    public const float WIDTH = 440, HEIGHT = 92;
    /// <summary>Of the card beside it, with the key.</summary>
    public const float KEY_X = WIDTH / 2 + 68, KEY_WIDTH = 104;
    const int SHOWS_FROM = 2, HIDES_FROM = 25, BOSS_PANEL = 6, BELOW_BOSS = 7;

    public MetaSongProgress? metaLevelProgress;
    /// <summary>Where the node is, seen from the middle of the plate.</summary>
    public float tipX;
    readonly LogicOnOffNextFrame logicOnOff;
    readonly ViewButtonTuto key;

    public ViewMapLevelDetails(Actor actor, MovieClip pVisual) : base(actor, pVisual)
    {
        child("panel")?.gotoAndStop(1);
        key = new ViewButtonTuto(actor, child("keyMc>buttonMc"));
        logicOnOff = actor.addComponent(new LogicOnOffNextFrame(pVisual) { invisibleOnFirstFrame = true });
        pVisual.gotoAndStop(1);
    }

    public void show(bool b)
    {
        // Asking again for the state it is already in must not throw the clip back to the start of
        // its unfolding.
        if (b == logicOnOff.isOn || !enabled) return;
        logicOnOff.setOnOff(b);
        visualMc!.gotoAndStop(b ? SHOWS_FROM : HIDES_FROM);
        refresh();
    }

    public bool isPointedAt()
    {
        var pointer = CameraFlash.mainCamera.getMouseInWorld();
        // The actor stands in the middle of the plate, which reaches 220 to each side; with the
        // key card showing, the right edge moves out to 288 + 52 = 340.
        float x = pointer.x - actor!.px, right = child("keyMc") is { visible: true } ? KEY_X + KEY_WIDTH / 2 : WIDTH / 2;
        return logicOnOff.isOn && x > -WIDTH / 2 && x < right && Math.Abs(pointer.y - actor.py) < HEIGHT / 2;
    }

    /// <summary>Hidden, and it does not come back.</summary>
    public void quickHide()
    {
        // This has to come before enabled goes off, as show does nothing on a disabled plate. The
        // jump to frame 1 then cuts the folding short.
        show(false);
        visualMc!.gotoAndStop(1);
        enabled = false;
    }

    public override void refresh()
    {
        base.refresh();
        if (metaLevelProgress?.modelSong is not { } level || child("panel") is not { } panel) return;
        panel.gotoAndStop(getFrameOfPAnel());
        if (panel.getChildByName("tipMc") is { } tip) tip.x = tipX;
        key.refresh();
        if (child("keyMc") is { } card) card.visible = level.isEquals(ModelStoryCheckpointEnum.TUTO_1) && !metaLevelProgress.wasLeft();
        panel.write("nameMc>txt", level.isMissingSong() ? $"***{level.name}***" : level.name);
        panel.write("artistMc>txt", level.artist);
        if (child("panel>debugPanelMc") is { } mark) mark.visible = VersionInfo.DEBUG_skipStoryLevelsCheat;
    }

    public int getFrameOfPAnel()
    {
        var level = metaLevelProgress!.modelSong;
        // Tested first, so a boss level with an offset gets frame 7, not 6.
        if (level.getYOffsetOfLevelDetails() > 0) return BELOW_BOSS;
        return level.isBossBattle() && !level.isEquals(ModelStoryCheckpointEnum.VOLCAN_PART2_2) ? BOSS_PANEL : level.map.getFrameOfPanel();
    }
}

/// <summary>A node as one sees and clicks it.</summary>
public class ViewMapNode : ActorComponent
{
    public MetaMapNode? graphNode;
    public readonly MovieClip visual;

    public ViewMapNode(MovieClip pVisual)
    {
        visual = pVisual;
        visual.buttonMode = true;
    }
}

/// <summary>Which button does something here: a round one of a pad, or a key.</summary>
public class ViewMapBtnActivate : ViewBase
{
    public ViewMapBtnActivate(Actor pActor, DisplayObject? pVisual) : base(pActor, pVisual) => refresh();

    public override void refresh()
    {
        base.refresh();
        var isKey = InputManager.isControlKeyBoard();
        if (child("rectangleMc") is { } key) key.visible = isKey;
        if (child("circleMc") is { } button) button.visible = !isKey;
    }
}
