/*
 * Shows a spider walking in place at the left edge of the view. Its x is set anew on each update
 * and so goes with the camera, while its y stays where the camera's middle was when it was made.
 * The disappear message plays the leaving clip and ends the spider with it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>It walks on the spot along the left edge, wherever the camera goes.</summary>
public class BossSpiderWalkLeft : EffectSpawn
{
    static readonly Messages<BossSpiderWalkLeft> MESSAGES = new() { { "disappear", spider => spider.disappear() } };

    public BossSpiderWalkLeft()
    {
        show(layers.enemyVisual, BOSS_SPIDER_WALK_LEFT_INTRO);
        view.addEndCallback(new Callback<ModelFlashAnimation>(renderComponent!.setAnim, BOSS_SPIDER_WALK_LEFT));
        stayAtEdge();
        py = CameraFlash.mainCamera.py;
        refresh();
        BossSpider.destroyOtherBoss1<BossSpiderWalkLeft>();
    }

    public static Spawn create() => new BossSpiderWalkLeft();

    void stayAtEdge() => px = CameraFlash.mainCamera.boundsFOV.x;

    public override void receiveMessage(string text) => MESSAGES.receiveWhole(this, text);

    public override void update()
    {
        base.update();
        // Comes after the base update, so a sideways move made there does not last.
        stayAtEdge();
    }

    void disappear()
    {
        renderComponent!.setAnim(BOSS_SPIDER_WALK_LEFT_OUT);
        endWithClip();
        refresh();
    }
}
