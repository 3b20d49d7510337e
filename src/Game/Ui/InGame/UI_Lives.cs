/*
 * Plays the stretch of the clip that belongs to the number of lives and destroys itself on the
 * last frame of it.
 */
namespace Qvx.Game;

/// <summary>How many rewinds are left.</summary>
public class UI_Lives : UIBase
{
    const int TICK = 110, FRAMES_A_LIFE = 200, MOST = 4;

    public readonly LogicGotoFrame logicGoto;

    public UI_Lives(int numLives) : base(ModelFlashAnimationEnum.UI_LIVES_ANIM)
    {
        logicGoto = addComponent(new LogicGotoFrame(77, visual));
        renderComponent!.animView.stop();
        renderComponent.animView.syncAnim = false;
        setPos(Canvas.WIDTH / 2f, Canvas.HEIGHT / 2f);
        if (numLives is >= 0 and <= MOST && visual != null)
        {
            // With 3 lives it runs from 201 to 400, with 0 from 801 to the end of the clip.
            var first = (MOST - numLives) * FRAMES_A_LIFE + 1;
            visual.gotoAndStop(first);
            logicGoto.frame = numLives == 0 ? visual.totalFrames : first + FRAMES_A_LIFE - 1;
        }
        logicGoto.callbackOnReach = new Callback(() => destroy());
        refresh();
    }

    public void playTickAnim()
    {
        // Jumps to 110 before the goal, such as 290 for a goal of 400.
        if (!destroyed) visual?.gotoAndStop(logicGoto.frame - TICK);
    }
}
