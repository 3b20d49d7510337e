/*
 * Shows a clip as an actor of its own. The factories build the actor, attach a render component
 * and, when given a place, move it there and refresh it. Init adds it to the fxManager of
 * GameScene.instance, which is null until that scene's start has run, so the scene must start
 * first. One end callback is held at a time: AddEndCallback stores it, OnAnimEnd hands it over and
 * destroy forgets it.
 */
namespace Qvx.Game;

/// <summary>An actor that only shows an animation; it enters the scene by itself.</summary>
public class GameEffect : VisualColActor
{
    Callback<GameEffect>? m_EffectEndCallback;
    Callback? onAnimEnd;

    public override void Init()
    {
        base.Init();
        GameScene.instance.fxManager.add(this);
    }

    public static GameEffect createFx(DisplayObjectContainer visualContainer, ModelFlashAnimation animId)
    {
        var effect = new GameEffect();
        effect.renderComponent = RenderComponent.addToActor(effect, visualContainer, animId);
        return effect;
    }

    public static GameEffect createFx(DisplayObjectContainer visualContainer, ModelFlashAnimation animId, float x, float y)
    {
        var effect = createFx(visualContainer, animId);
        effect.setPos(x, y);
        effect.refresh();
        return effect;
    }

    /// <summary>Ends with its clip; not pooled.</summary>
    public static GameEffect createFxPlayOnce(DisplayObjectContainer parentAnim, ModelFlashAnimation modelAnim, float x, float y)
    {
        var effect = createFx(parentAnim, modelAnim, x, y);
        // The lambda reads the clip when the actor starts, not here, and hangs the effect's own
        // destroy on the clip's end.
        effect.addComponent(new LogicActorCallback()).onStart.addCallback(new Callback(() =>
            LogicCallbackOnFrameEnd.addEndCallback(effect, new Callback(effect.destroy), effect.renderComponent!.animView.anim!)));
        return effect;
    }

    /// <summary>A burst of little copies of a player's shape.</summary>
    public static void explosion(int x, int y, ModelPlayerShape pShape, int numParticules)
    {
        for (var i = 0; i < numParticules; i++)
        {
            var piece = createFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.HERO_SHAPE, x, y);
            var view = piece.renderComponent!.animView;
            view.setScale(0.25f);
            var physic = piece.physicComponent = PhysicComponent.addToActor(piece);
            // Speeds are centred on 0 on both axes, so the pieces fly apart in all directions: a
            // draw of 0 gives -10, 0.5 gives 0.
            physic.vx = MathFlash.random() * 20 - 10;
            physic.vy = MathFlash.random() * 20 - 10;
            view.gotoAndStop(pShape.frame);
            var fade = LogicFadeInAlphaToDestroy.addToActor(piece);
            fade.wait = 30;
            fade.useGameSpeed = false;
            LogicSlowDownFadeOut.addToActor(piece);
            LogicRotate.addToActor(piece).rotateSpeed = 10;
            EffectFadeOut.addToActor(piece, 15, 0xFFFFFF);
        }
    }

    /// <summary>Called once, with this effect, when its animation ends.</summary>
    public void AddEndCallback(Callback<GameEffect> effectEndCallback)
    {
        // Without a render component there is no clip to wait for, so the callback is dropped and
        // not called.
        if (renderComponent == null) return;
        // A second call replaces the callback of the first.
        m_EffectEndCallback = effectEndCallback;
        renderComponent.animView.addEndCallback(onAnimEnd ??= new Callback(OnAnimEnd));
    }

    public void OnAnimEnd()
    {
        // Cleared before the call, so the callback may register a new one through AddEndCallback
        // without losing it on return.
        var callback = m_EffectEndCallback;
        m_EffectEndCallback = null;
        callback?.invoke(this);
    }

    public override void destroy()
    {
        base.destroy();
        m_EffectEndCallback = null;
    }
}
