/*
 * Runs one step of the picture: the mouse is tested against the areas of the previous walk, then
 * the canvas is cleared and the walk draws the tree and gathers new areas.
 */
namespace Qvx.Game;

public class KarvoskFlashStage
{
    readonly Host host;
    public readonly Stage stage = new() { name = "FlashStage" };
    public readonly DisplayObjectRenderer displayRenderer;

    public KarvoskFlashStage(Host host)
    {
        this.host = host;
        displayRenderer = new DisplayObjectRenderer(stage, host.Canvas);
    }

    public void update()
    {
        // what was shown last is what the player clicks on
        displayRenderer.mouseAreas.update(
            KeyManager.mousePos.x, KeyManager.mousePos.y, KeyManager.isMouseDown, KeyManager.isMouseTapped,
            KeyManager.lastInputWasMouse && host.Window?.HasFocus != false);
        host.Canvas.Clear();
        // Read after the mouse listeners ran, so a colour they set shows in this step.
        host.Canvas.Background = stage.color;
        displayRenderer.Draw();
        CollisionLines.draw(host.Canvas);
    }
}
