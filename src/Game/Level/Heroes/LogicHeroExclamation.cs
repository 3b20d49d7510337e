/*
 * Counts calls to tick and takes one off whenever the timer completes, so only blocks in quick
 * succession add up to numBlockNeeded. Then a sound and an animation play and the count starts
 * again from zero.
 */
namespace Qvx.Game;

/// <summary>Whoever runs into a closed way again and again swears.</summary>
public class LogicHeroExclamation : ActorComponent
{
    public int numBlocked;
    public readonly SimpleTimer timer = new();
    public RenderComponent? lastRender;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_EXCLAMATION_SQUARE;
    public int numBlockNeeded = 10;

    public void setForHelico() => numBlockNeeded = 5;
    /// <summary>
    /// While the last exclamation is still on screen, tick returns early and further blocks are not
    /// even counted.
    /// </summary>
    public bool canTick() => lastRender is null or { destroyed: true };

    public void tick()
    {
        if (!canTick()) return;
        numBlocked++;
        timer.waitMax = 60;
        if (numBlocked < numBlockNeeded) return;
        addExclamation();
        numBlocked = 0;
    }

    public void addExclamation()
    {
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_CURSING);
        lastRender = RenderComponent.addToActorAndRemoveOnEnd(actor!, CameraFlashContainers.instance.foreFxVisual, modelAnim);
    }

    public override void update()
    {
        base.update();
        timer.update();
        if (!timer.isCompleted()) return;
        timer.reset();
        if (numBlocked > 0) numBlocked--;
    }
}
