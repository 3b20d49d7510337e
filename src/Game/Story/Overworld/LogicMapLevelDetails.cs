/*
 * Shows a level's plate, opens its node and plays its preview while the hero stands there, and
 * takes all three back together. The details own the plate and the opening effect, and the preview
 * runs as a component on that effect. Its small, medium and big beats go by callback to the
 * effect's pulse, which moves the rings, the opening and the hero. A map makes its details in its
 * start, and they read the map's main camera when they are placed.
 */
namespace Qvx.Game;

/// <summary>What is shown and heard of a level while the hero stands on its node.</summary>
public class LogicMapLevelDetails
{
    const float PREVIEW_VOLUME = 0.5f;
    /// <summary>From the middle of the plate to where the picture may end.</summary>
    const float PLATE = 244, ASIDE = 150;
    const int FADE = 30, FADE_ON_ENTER = 120;

    public readonly FxMapLevelDetails mapFxLevelDetails = new();
    public readonly FxNodeOpening fxNodeOpening;
    public readonly LogicMap logicMap;
    public readonly LogicMapPreviewEffect logicMapPreviewSfx;

    /// <summary>
    /// The opening has to exist first, because the preview is added to it as a component and
    /// reaches the pulse through it.
    /// </summary>
    public LogicMapLevelDetails(LogicMap logicMap)
    {
        this.logicMap = logicMap;
        fxNodeOpening = new FxNodeOpening(logicMap);
        logicMapPreviewSfx = fxNodeOpening.addComponent(new LogicMapPreviewEffect(this) { maxVolume = PREVIEW_VOLUME });
    }

    /// <summary>
    /// The plate is pushed inwards to stay in view, but at most ASIDE from its node, and the tip
    /// takes up the difference. In a view from 0 to 1000, a node at 900 gets its plate at 756 and
    /// the tip at 144; a node at 950 would need 194, so the plate stops at 800 and the tip at 150.
    /// </summary>
    public void placeOnNode(MetaMapNode node, int yOffset)
    {
        // Bounds without a width count as not set, and what the camera sees now is taken instead.
        var view = CameraFlash.mainCamera is { boundsMax.width: > 0 } camera ? camera.boundsMax : CameraFlash.mainCamera.boundsFOV;
        // In a view narrower than two PLATEs the right edge wins, as Min is applied last.
        var inside = Math.Min(view.x + view.width - PLATE, Math.Max(view.x + PLATE, node.x));
        // the camera may still be on its way
        var x = node.x + Math.Clamp(inside - node.x, -ASIDE, ASIDE);
        mapFxLevelDetails.setPos(x, node.y + yOffset);
        mapFxLevelDetails.viewLevelDetails.tipX = node.x - x;
        fxNodeOpening.setPos(node.x, node.y);
    }

    /// <summary>
    /// The level answers for plate, opening and preview separately, so it may get only some of
    /// them. What it refuses is left as it was; clearing the level before is up to hide.
    /// </summary>
    public void showLevel(MetaSongProgress progress)
    {
        var level = progress.modelSong;
        if (level.canShowInfoBoxInStory())
        {
            mapFxLevelDetails.viewLevelDetails.metaLevelProgress = progress;
            mapFxLevelDetails.viewLevelDetails.show(true);
        }
        if (level.canShowNodeOpeningInStory())
        {
            fxNodeOpening.metaLevelProgress = progress;
            fxNodeOpening.show(true, false);
            JukeBox.playSound(ModelSoundEnum.SFX_YUB_MAP_NODE_OPEN);
        }
        if (level.canHearPreviewSoundInStory()) logicMapPreviewSfx.playForLevelProgress(progress);
    }

    public void hide() => hide(false, FADE);
    public void onEnterLevel() => hide(true, FADE_ON_ENTER);

    void hide(bool isInstant, int fade)
    {
        mapFxLevelDetails.viewLevelDetails.show(false);
        fxNodeOpening.show(false, isInstant);
        logicMapPreviewSfx.fadeToStop(fade);
    }

    /// <summary>No names and no previews from now on.</summary>
    public void disable()
    {
        mapFxLevelDetails.viewLevelDetails.quickHide();
        // canPlayMusic asks for this flag, so later calls of playForLevelProgress only note the
        // level.
        logicMapPreviewSfx.enabled = false;
    }
}

/// <summary>The preview of a level. Its beats move the open node.</summary>
public class LogicMapPreviewEffect : LogicSpawnCreatorPreview
{
    public MetaSongProgress? metaLevelProgress;
    public readonly LogicMapLevelDetails logicMapDetails;

    LogicBeatEffectOnNode pulse => logicMapDetails.fxNodeOpening.logicBeatEffect;

    public LogicMapPreviewEffect(LogicMapLevelDetails details)
    {
        logicMapDetails = details;
        // The pulse is looked up at each beat, not here.
        callbackOnSmall = new Callback(() => pulse.onBeatSmall());
        callbackOnMedium = new Callback(() => pulse.onBeatMedium());
        callbackOnBig = new Callback(() => pulse.onBeatBig());
    }

    public bool canPlayMusic() => enabled && metaLevelProgress is { } level && !level.isSecret();

    /// <summary>
    /// The level is kept even if it may not be heard, and playPreview then starts from it.
    /// </summary>
    public void playForLevelProgress(MetaSongProgress progress)
    {
        metaLevelProgress = progress;
        playPreview();
    }

    public void playPreview()
    {
        if (canPlayMusic()) play(metaLevelProgress!.modelSong);
    }
}

/// <summary>An open node beats with the music: its rings one after the other, outwards, and the hero on it.</summary>
public class LogicBeatEffectOnNode(FxNodeOpening fxNodeOpening)
{
    public const int MAX_CIRCLE = 5;
    const int BETWEEN_CIRCLES = 2;

    /// <summary>
    /// A Pop of 0 means neither pop nor flash, so PopEase and White are not read then.
    /// </summary>
    readonly record struct Beat(int Shake, float Turn, float Pop, float PopEase, float White);
    static readonly Beat SMALL = new(15, 0.9f, 0, 0, 0), MEDIUM = new(5, 0.5f, 1.25f, 0.5f, 0.5f), BIG = new(10, 0.5f, 1.5f, 0.2f, 1);

    public readonly FxNodeOpening fxNodeOpening = fxNodeOpening;
    public readonly LogicMap logicMap = fxNodeOpening.logicMap;

    Hero hero => logicMap.actorMapLogic.heroCursor;

    /// <summary>
    /// Numbers outside 1 to MAX_CIRCLE are clamped: 0 gives the first ring, 9 the fifth. Null if
    /// the picture, the ring or the clip inside it is missing.
    /// </summary>
    public MovieClip? getCircle(int i) =>
        (fxNodeOpening.renderComponent!.animView.anim?.getChildByName("circle" + Math.Clamp(i, 1, MAX_CIRCLE)) as MovieClip)?.firstChild as MovieClip;

    public void onBeatSmall() => beat(SMALL, animBeatOnCircleSmall);
    public void onBeatMedium() => beat(MEDIUM, animBeatOnCircleMedium);

    public void onBeatBig()
    {
        beat(BIG, animBeatOnCircleBig);
        var bump = EffectKickBackUI.addToActor(hero, hero.heroRenderer.animView.anim!, 0, -20);
        bump.kickbackEase.setTo(0.5f, 0.92f);
        var ripple = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_SINGLE_ANIM, fxNodeOpening.px, fxNodeOpening.py);
        ripple.renderComponent!.animView.sendToBack();
        ripple.renderComponent.animView.setScale(0.75f);
    }

    void beat(Beat beat, Action<MovieClip, float> anim)
    {
        for (var i = 1; i <= MAX_CIRCLE; i++)
        {
            if (getCircle(i) is not { } circle) continue;
            // From 0.8 on the first ring down to 0 on the fifth. Without the cast the division
            // would be whole and give 0 for each.
            var force = (MAX_CIRCLE - i) / (float)MAX_CIRCLE;
            // The rings start after 2, 4, 6, 8 and 10; a missing one is skipped and the others
            // keep their time.
            CallbackWaitEffect.addWaitCallFctToActor(fxNodeOpening, () => anim(circle, force), BETWEEN_CIRCLES * i);
        }
        EffectShake.addToActor(fxNodeOpening, beat.Shake, beat.Shake);
        var visual = hero.heroRenderer.animView.anim!;
        EffectShakeRotateUI.addToActor(hero, visual, 45).speedFadeRot = beat.Turn;
        if (beat.Pop == 0) return;
        EffectScaleBackTo1.addToActorWithSpecificMc(hero, visual, beat.Pop, beat.Pop).ease = beat.PopEase;
        EffectFadeOut.addToActorWithPrct(hero, 60, 0xFFFFFF, beat.White);
    }

    public void animBeatOnCircleSmall(MovieClip circle, float force) => shake(circle, 2 * force + 5);

    /// <summary>
    /// The first ring jumps to 1.9 times its size and the fifth to 1.1.
    /// </summary>
    public void animBeatOnCircleMedium(MovieClip circle, float force)
    {
        EffectScaleBackTo1.addToActorWithSpecificMc(fxNodeOpening, circle, 1.1f + force, 1.1f + force).ease = 0.2f;
        shake(circle, 3 * force + 10);
    }

    public void animBeatOnCircleBig(MovieClip circle, float force)
    {
        EffectScaleBackTo1.addToActorWithSpecificMc(fxNodeOpening, circle, 1.5f + force, 1.5f + force).ease = 0.1f;
        shake(circle, 3 * force + 15);
    }

    /// <summary>
    /// The cast cuts off the fraction: a small beat shakes the rings by 6, 6, 5, 5 and 5.
    /// </summary>
    void shake(MovieClip circle, float y) => EffectShakeUI.addToActor(fxNodeOpening, circle, 0, (int)y);
}
