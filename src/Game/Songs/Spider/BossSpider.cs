using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Dividers with too many legs, on a thread from above. They swing; where the thread ends is their place.</summary>
public class BossSpider : EffectSpawn
{
    const float THREAD = 444;
    const int WINDS_DOWN = 30;

    static readonly Messages<BossSpider> MESSAGES = new()
    {
        { "spin", spider => spider.spin() },
        { "laughOut", spider => spider.laughOut() },
    };

    /// <summary>What it does at the end of its thread.</summary>
    public readonly FlashAnimationView swingAnim;

    MovieClip? drop => clip?.getChildByName("dropMc") as MovieClip;

    public BossSpider()
    {
        show(layers.enemyVisual, BOSS_SPIDER_IN);
        view.isLooping = false;
        swingAnim = new FlashAnimationView((DisplayObjectContainer)drop!.getChildByName("swingMc")!);
        swingAnim.setAnim(FX_SPIDER_DANCE_111);
        destroyOtherBoss1<BossSpider>();
    }

    public static Spawn create() => new BossSpider();

    /// <summary>Whatever a song makes again takes the place of the one that is there.</summary>
    public static void destroyOtherBoss1<T>() where T : Spawn => GameScene.instance.enemyManager.destroyFirstXOfClass(1, typeof(T));

    public override void receiveMessage(string text) => MESSAGES.receiveWhole(this, text);

    public override void update()
    {
        base.update();
        if (!destroyed) swingAnim.update();
    }

    void spin()
    {
        swingAnim.setAnim(FX_SPIDER_DANCE_BALL);
        swingAnim.isLooping = false;
        if (swingAnim.anim?.getChildAt(1) is MovieClip ball) LogicCallbackOnFrameEnd.addEndCallback(this, new Callback(swing), ball);
        CallbackWaitEffect.addWaitCallFctToActor(this, () =>
        {
            if (drop is not { } thread) return;
            thread.speed = 0.5f;
            thread.isLooping = false;
        }, WINDS_DOWN);
    }

    void swing()
    {
        if (!swingAnim.modelAnim.isEquals(FX_SPIDER_DANCE_BALL)) return;
        swingAnim.isLooping = true;
        swingAnim.setAnim(FX_SPIDER_DANCE_111);
    }

    void laughOut()
    {
        py += THREAD;
        swingAnim.setAnim(BOSS_SPIDER_LAUGH_OUT);
        swingAnim.addEndCallback(new Callback(destroy));
        refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        // it hangs in art that goes back to a store
        swingAnim.destroy();
        base.destroy();
    }
}
