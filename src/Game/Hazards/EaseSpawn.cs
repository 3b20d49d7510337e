/*
 * Two spawns that change other actors, which both get from MetaSpawnTarget in applyParams.
 * EaseSpawn notes where each target stands and wraps it in an EaseActor; every update then turns
 * the music's time into a share from 0 to 1 and has each wrapper set its actor's place from that.
 * EffectSendToBackFront moves the views of its targets to another layer once and destroys itself
 * at once.
 */
namespace Qvx.Game;

/// <summary>Moves other spawns to a point along a curve, until its outro is over. It shows nothing itself.</summary>
public class EaseSpawn : Spawn
{
    public readonly List<EaseActor> actorEaseList = [];
    public ModelEase modelEase = ModelEaseEnum.EASE_IN_CUBIC;

    public EaseSpawn() => GameScene.instance.enemyManager.add(this);

    public static Spawn create() => new EaseSpawn();

    public override void setRandomPos() { }
    public override void onOutroTimeComplete() => destroy();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelEase = ModelEaseEnum.getFromId(m.getStringStr("easing"));
        // An id that is not known falls back to the cubic curve.
        if (modelEase.isNull) modelEase = ModelEaseEnum.EASE_IN_CUBIC;
        actorEaseList.Clear();
        // The targets' present places are the starts and this spawn's own place is the end, so the
        // base call must come first. The list is cleared before, or a second call would move each
        // target twice.
        foreach (var target in MetaSpawnTarget.getActors(this)) actorEaseList.Add(new EaseActor(this, target, target.px, target.py, px, py));
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Also true when the music is wound back to before the warning.
        if (timeline.isBeforeWarningOrAfterOutro())
        {
            destroy();
            return;
        }
        // With three quarters of the outro left t is 0.25. During the warning it is held at 0,
        // which pins the targets to their starts.
        var t = 1 - timeline.getTimeLeftOutroPrct();
        if (!timeline.isWarningTimeComplete()) t = 0;
        var position = metaSpawn.metaParams.getPosition()!;
        foreach (var target in actorEaseList)
        {
            // An axis that the entry leaves out stays free for whatever else moves the target.
            if (position.xUsed) target.applyX(t);
            if (position.yUsed) target.applyY(t);
        }
    }
}

/// <summary>One of the actors that the song moves.</summary>
public class EaseActor(EaseSpawn easeSpawn, Actor actor, float startX, float startY, float endX, float endY)
{
    readonly Held held = new(actor);

    public void applyX(float t)
    {
        // The place is worked out from start and end and not added up, so a jump in the music
        // lands on the right point. A target that is no longer held is skipped.
        if (held.target is { } target) target.px = easeSpawn.modelEase.easeFct(startX, endX, t);
    }

    public void applyY(float t)
    {
        if (held.target is { } target) target.py = easeSpawn.modelEase.easeFct(startY, endY, t);
    }
}

/// <summary>Puts what others show behind everything, or in front, and is gone.</summary>
public class EffectSendToBackFront : Spawn
{
    public ModelLayer modelLayer = ModelLayerEnum.BACK;

    public static Spawn create() => new EffectSendToBackFront();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelLayer = ModelLayerEnum.getFromId(m.getStringStr("layer"));
        foreach (var target in MetaSpawnTarget.getActors(this)) checkToSendBack(target);
        destroy();
    }

    public void checkToSendBack(Actor target)
    {
        if (target is not { destroyed: false, renderComponent.animView: { anim: not null } view }) return;
        var layers = CameraFlashContainers.instance;
        // Any layer other than FRONT ends up at the back.
        view.addChildOnNewParent(modelLayer == ModelLayerEnum.FRONT ? layers.foreFxVisual : layers.backFxVisual);
    }
}
