/*
 * Keeps the clip of a hero and its shadow in line with the hero's movement, life and protection.
 * start fetches the hero and its dash component and creates the renderer of the cooldown. From
 * then on update works in a fixed order, with the shadow last, because it copies the rotation and
 * scale set before it. The inner clips are looked up by name at each use and skipped when missing,
 * so the animation may change in between.
 */
namespace Qvx.Game;

/// <summary>Draws a hero: its direction, its speed, what is left of its life and what protects it.</summary>
public partial class HeroRenderer : ShadowRenderComponent
{
    /// <summary>The full-power looks follow the plain ones.</summary>
    const int FULL_POWER_FRAMES = 6;
    const int JUMPING_STEPS = 5;

    public HeroDashComponent heroDash = null!;
    public Hero? hero;
    public RenderComponent cooldownRenderer = null!;
    public bool squashIdleAnimEnabled = true;
    public bool canSquash;
    public bool canUpdateDirection;
    public bool isFullPower;
    /// <summary>Hollow and blinking until something can hurt again.</summary>
    public bool isHit;
    /// <summary>The life shown jumps instead of running.</summary>
    public bool justResurected;
    public int ResurectedDelay;

    public HeroRenderer(DisplayObjectContainer parentVisual) : base(parentVisual) => shadowOffset.x = 0;

    public static HeroRenderer addHeroRendererToActor(Actor actor, DisplayObjectContainer parentVisual, ModelFlashAnimation animId)
    {
        var render = new HeroRenderer(parentVisual);
        render.setAnim(animId);
        return actor.addComponent(render);
    }

    public MovieClip? heroContainerMc => child(animView.anim, "heroContainerMc");
    public MovieClip? heroMc => child(heroContainerMc, "heroMc");
    public MovieClip? heroBackMc => child(heroContainerMc, "heroBackMc");
    public MovieClip? heroShieldMc => child(heroContainerMc, "heroShieldMc");
    public MovieClip? heroLifeMc => heroMc?.firstChild as MovieClip;
    public MovieClip? cooldownMc => child(cooldownRenderer.animView.anim, "cooldownMc");

    static MovieClip? child(MovieClip? clip, string name) => clip?.getChildByName(name) as MovieClip;

    ModelPlayerShape shape => hero!.metaPlayer.metaPlayerInfo.GetShape();
    /// <summary>
    /// With shape frame 2 a plain hero shows frame 2 and one at full power frame 8.
    /// </summary>
    int shapeFrame => shape.frame + (isFullPower ? FULL_POWER_FRAMES : 0);

    public override void start()
    {
        base.start();
        autoUpdateScaleAndRotation = canSquash = canUpdateDirection = true;
        hero = (Hero)actor!;
        heroDash = hero.getComponent<HeroDashComponent>()!;
        cooldownRenderer = RenderComponent.addToActor(hero, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.NULL);
        cooldownRenderer.animView.isLooping = false;
        if (heroMc is { } clip) clip.x = clip.y = 0;
        setShadowFromAnim(ModelFlashAnimationEnum.HERO_SHAPE);
        // Comes last, since it needs the hero and also sets the frame of the shadow made just
        // before.
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // Before start there is no hero to ask for a shape.
        if (hero == null) return;
        animView.gotoAndStop(shapeFrame);
        animShadowView.gotoAndStop(shapeFrame);
        heroMc?.gotoAndStop(shapeFrame);
    }

    public override void update()
    {
        base.update();
        updateDirection();
        updateInvincibility();
        setSquareFrame();
        squash();
        setLife(hero!.lifeComponent.hpPrct);
        updateShadow();
    }

    public void updateDirection()
    {
        if (!canUpdateDirection) return;
        var physic = hero!.physicComponent!;
        var backwards = Utils.getRotation(-physic.vx, -physic.vy);
        // The clip is turned to the way backwards, so 180 is a hero heading right. One that stands
        // still turns back to that.
        if (!physic.isMoving()) backwards = 180;
        animView.rotation = Utils.GetHomingAngle2(animView.rotation, backwards, heroDash.isDashing ? 1 : 0.5f);
    }

    public void setSquareFrame()
    {
        // Other animations have frames of their own, which must not be overwritten with those of
        // the shape.
        if (!isPlayingAnim(ModelFlashAnimationEnum.HERO_ANIM)) return;
        if (heroMc is { } clip)
        {
            // Only the inside disappears, heroBackMc stays. isHollow also clears isHit, and it is
            // not asked while canCollectGhost is false.
            clip.visible = hero!.heroCooldown.canCollectGhost() && !isHollow();
            clip.gotoAndStop(shapeFrame);
        }
        animShadowView.gotoAndStop(shapeFrame);
        heroBackMc?.gotoAndStop(shapeFrame);
    }

    public void squash()
    {
        if (heroContainerMc is not { } clip) return;
        // Grows with speed: at 5 the clip is 1.15 long and 0.85 wide. Full power, or either flag
        // turned off, brings it back to 1.
        var stretch = canSquash && canUpdateDirection && !isFullPower ? 0.03f * hero!.physicComponent!.getVelocitySpeed() : 0;
        clip.scaleX = 1 + stretch;
        clip.scaleY = 1 - stretch;
    }

    /// <summary>The life runs frame by frame to what is left.</summary>
    public void setLife(float prct)
    {
        if (heroLifeMc is not { } clip) return;
        // Full life is the first frame, none the last: with 101 frames, 0.25 left gives 0.75 * 100
        // + 1 = frame 76.
        var target = frameAt(clip, 1 - prct);
        if (justResurected)
        {
            clip.gotoAndStop(target);
            // The delay counts down only once the hero can be hurt again, because && stops before
            // it. So the life shown keeps jumping through the whole protection and for
            // JUMPING_STEPS after it.
            if (!hero!.heroCooldown.isInvincible() && --ResurectedDelay <= 0) justResurected = false;
        }
        else if (clip.currentFrame != target) clip.gotoAndStop(clip.currentFrame + Math.Sign(target - clip.currentFrame));
    }

    /// <summary>
    /// The clamp keeps shares below 0 or above 1 on a frame that exists. With 61 frames, 0 gives 1,
    /// 0.5 gives 31 and 1 gives 61.
    /// </summary>
    static int frameAt(MovieClip clip, float prct) => Math.Clamp((int)MathF.Floor((clip.totalFrames - 1) * prct + 1), 1, clip.totalFrames);

    void updateShadow()
    {
        animShadowView.rotation = animView.rotation;
        if (animShadowView.anim?.firstChild is not MovieClip clip || heroContainerMc is not { } container) return;
        // The shadow has no container that is stretched, so both scales are multiplied into its
        // one clip.
        clip.scaleX = animView.scaleX * container.scaleX;
        clip.scaleY = animView.scaleY * container.scaleY;
    }

    public void SetResurectState()
    {
        justResurected = true;
        ResurectedDelay = JUMPING_STEPS;
    }

    /// <summary>
    /// Ends the jumping early: the next setLife moves one frame at a time again.
    /// </summary>
    public void RemoveResurrectState()
    {
        justResurected = false;
        ResurectedDelay = 0;
    }

    public void setFullPowerForEnding()
    {
        isFullPower = true;
        // Shows the new frames now, and also in animations that setSquareFrame leaves alone.
        refresh();
    }

    public void Show(bool i_Show)
    {
        // The cooldown has a renderer of its own and is not touched by this.
        if (animView.anim is { } clip) clip.visible = i_Show;
        setShadowVisible(i_Show);
    }
}
