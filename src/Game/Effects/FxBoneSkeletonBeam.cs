/*
 * Joins two flying ends with a bone and runs them from spawn to removal. After initWithMetaspawn
 * has read the settings, start calls createParts, and each update calls updateParts, which first
 * pulls the ends together once the idle time is over and then copies their positions into the
 * link. The link lays its dots and tests for hits in its own update. The ends may be handed in
 * before start, which lets several beams share them, and subclasses replace createParts and
 * updateParts to build something else from the same parts.
 */
namespace Qvx.Game;

/// <summary>Two ends burst out of one point and rebound from the walls, with a bone between them that hurts. Later they are pulled together.</summary>
public class FxBoneSkeletonBeam : EffectSpawn
{
    /// <summary>
    /// CLOSER is how far the bone's beginning is moved in from the first end. SLOWEST_PULL stands
    /// in for a growth of zero or less.
    /// </summary>
    const float CLOSER = 8, SLOWEST_PULL = 0.1f;

    /// <summary>
    /// Set both before start to use ends that exist already; if either is missing, createParts
    /// makes two new ones.
    /// </summary>
    public FxBoneSkeletonBeamEdge? edge1, edge2;
    public FxBoneSkeletonBeamLink? link;
    public ModelFlashAnimation linkAnim = ModelFlashAnimationEnum.FX_BONE_LINK_1_ANIM;
    public ModelFlashAnimation edgeAnim = ModelFlashAnimationEnum.FX_BONE_EDGE_1_ANIM;
    /// <summary>Of each end, in units a step, and the way of the first one in degrees.</summary>
    public float speed = 5, rot = 45;
    /// <summary>The pull, and what it grows by.</summary>
    public float speedDestroy = 1, speedDestroyEase = 0.5f;
    public bool bounceOffWall = true;

    public static Spawn create() => new FxBoneSkeletonBeam();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.boundsFOV.right, CameraFlash.mainCamera.startingPos.y);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var values = m.metaParams;
        speed = values.getNumber(ModelParamEnum.SPEED);
        speedDestroyEase = values.getNumber(ModelParamEnum.SPEED_DESTROY) * 0.1f;
        // The pull has to grow, because the ends keep their own speed: a constant pull of 1 could
        // not overcome ends parting at 5 each.
        if (speedDestroyEase <= 0) speedDestroyEase = SLOWEST_PULL;
        rot = values.getNumber(ModelParamEnum.ROTATION_OFFSET);
        bounceOffWall = values.getBool(ModelParamEnum.BOUNCE_OFF_WALL);
        linkAnim = values.getFlashAnimStr("linkAnim");
        edgeAnim = values.getFlashAnimStr("edgeAnim");
    }

    public override void start()
    {
        base.start();
        createParts();
    }

    protected virtual void createParts()
    {
        link = new FxBoneSkeletonBeamLink();
        if (edge1 == null || edge2 == null)
        {
            edge1 = createEdge(rot);
            // Opposite to the first, so the bone grows evenly to both sides of the starting point.
            edge2 = createEdge(rot + 180);
            link.modelAnim = linkAnim;
        }
        joinEnds();
        // During the warning the parts are shown dull; onWarningTimeComplete wakes them.
        if (isAsleep) setAwake(false);
    }

    void setAwake(bool isAwake)
    {
        link!.isAwake = isAwake;
        foreach (var edge in new[] { edge1!, edge2! }) setAwake(edge.renderComponent!.animView.anim, isAwake);
    }

    public override void onWarningTimeComplete()
    {
        // A subclass may work without a link, and setAwake needs the link and both ends.
        if (link != null) setAwake(true);
    }

    protected FxBoneSkeletonBeamEdge createEdge(float way)
    {
        var edge = new FxBoneSkeletonBeamEdge { modelAnim = edgeAnim };
        edge.setPos(px, py);
        edge.logicRebound.enabled = bounceOffWall;
        edge.physicComponent!.vx = speed * MyMath.myCos(way);
        edge.physicComponent.vy = speed * MyMath.mySin(way);
        edge.refresh();
        return edge;
    }

    public override void update()
    {
        base.update();
        if (!destroyed) updateParts();
    }

    /// <summary>
    /// The pull goes before the joining, so the bone is laid between the places the ends have just
    /// been moved to. The ends outlive the link while they fade, so the beam waits for all three
    /// before it goes.
    /// </summary>
    protected virtual void updateParts()
    {
        pullTogether();
        joinEnds();
        if (link!.destroyed && edge1!.destroyed && edge2!.destroyed) destroy();
    }

    /// <summary>
    /// The pull grows with each call, from 1 to 1.5, 2 and so on at the usual values. Both ends are
    /// moved by that much towards each other, on top of their own flight.
    /// </summary>
    void pullTogether()
    {
        if (link!.destroyed || !timeline.isIdleTimeComplete()) return;
        speedDestroy += speedDestroyEase;
        // Measured between the link's points as joinEnds last left them, so already shortened by
        // CLOSER.
        var delta = link.getDelta();
        // The next move would carry the ends past each other, so they meet in the middle instead.
        // Destroying the link keeps this branch from running again.
        if (delta.length < speedDestroy)
        {
            var middle = link.getCenter();
            foreach (var edge in new[] { edge1!, edge2! })
            {
                edge.setPos(middle.x, middle.y);
                edge.bounceToFadeOut();
            }
            link.destroy();
            return;
        }
        delta.normalize(speedDestroy);
        edge1!.moveBy(delta.x, delta.y);
        edge2!.moveBy(-delta.x, -delta.y);
    }

    /// <summary>
    /// Both points are copied afresh from the ends before shortening, so the shortening never adds
    /// up: ends at 0 and 100 give a bone from 8 to 100 each time.
    /// </summary>
    void joinEnds()
    {
        if (link!.destroyed) return;
        link.p1.setTo(edge1!.px, edge1.py);
        link.p2.setTo(edge2!.px, edge2.py);
        link.shortenLink(CLOSER);
        edge1.turnTo(link.getRotation());
        edge2.turnTo(link.getRotation());
    }

    /// <summary>
    /// Ends that were handed in are destroyed as well, which also takes them from any other beam
    /// that shares them.
    /// </summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        edge1?.destroy();
        edge2?.destroy();
        link?.destroy();
    }
}

/// <summary>An end of a bone.</summary>
public class FxBoneSkeletonBeamEdge : Actor
{
    /// <summary>
    /// Steps a stopped end waits before it starts to fade, leaving time for its squash.
    /// </summary>
    const int REST = 30;

    public readonly LogicReboundOnWalls logicRebound;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_BONE_EDGE_1_ANIM;
    /// <summary>It looks where it flies.</summary>
    public bool autoRotateAnimBasedOnPhysic;

    public FxBoneSkeletonBeamEdge()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, modelAnim);
        physicComponent = PhysicComponent.addToActor(this);
        logicRebound = addComponent(new LogicReboundOnWalls { callbackOnBounce = new Callback(animBounce) });
    }

    /// <summary>
    /// Sets the animation again because modelAnim is usually assigned after the constructor has
    /// already built the view with the default one.
    /// </summary>
    public override void refresh()
    {
        if (destroyed) return;
        renderComponent!.setAnim(modelAnim);
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (autoRotateAnimBasedOnPhysic) turnTo(MyMath.GetRotationFromVelocity(physicComponent!.vx, physicComponent.vy));
    }

    public void turnTo(float degrees)
    {
        if (destroyed) return;
        renderComponent!.animView.rotation = degrees;
        refresh();
    }

    /// <summary>
    /// Does nothing while a squash is running, so quick rebounds don't pile up effects.
    /// </summary>
    public void animBounce()
    {
        if (getComponent<EffectSquash>() == null) EffectSquash.addToActor(this).numRevolution = 2;
    }

    public void animSmallBounce()
    {
        if (getComponent<EffectSquash>() != null) return;
        animBounce();
        // animBounce has just added the effect, since none was there, so it can be fetched and
        // made weaker.
        var squash = getComponent<EffectSquash>()!;
        (squash.xScaleMax, squash.yScaleMax) = (0.2f, -0.2f);
    }

    /// <summary>
    /// Speed and gravity are both cleared, or the end would drift off during its wait.
    /// </summary>
    public void bounceToFadeOut()
    {
        physicComponent!.vx = physicComponent.vy = physicComponent.gravX = physicComponent.gravY = 0;
        LogicFadeInAlphaToDestroy.addToActor(this).wait = REST;
        animBounce();
    }
}

/// <summary>The bone: a row of dots between two points. All of it hurts.</summary>
public class FxBoneSkeletonBeamLink : Actor
{
    const float RADIUS = 25;

    public readonly List<FxBoneSkeletonBeamLinkSingle> dottedLine = [];
    /// <summary>
    /// Written by the owner in each step; the link never follows the ends by itself.
    /// </summary>
    public readonly Point p1 = new(), p2 = new();
    public float distBetweenDot = 25;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_BONE_LINK_1_ANIM;
    /// <summary>Until then it is dull and harmless.</summary>
    public bool isAwake = true;
    /// <summary>
    /// Scratch space. getDelta, shortenLink and placeDots all overwrite d, so don't rely on it
    /// across calls.
    /// </summary>
    readonly Point d = new(), center = new();

    public FxBoneSkeletonBeamLink() => GameScene.instance.enemyManager.add(this);

    /// <summary>
    /// Leaves the difference in d too, which getCenter and foretell use. The returned point is a
    /// new one, so the caller may rescale it.
    /// </summary>
    public Point getDelta()
    {
        d.setTo(p2.x - p1.x, p2.y - p1.y);
        return new Point(d.x, d.y);
    }

    public Point getCenter()
    {
        getDelta();
        center.setTo(p1.x + d.x * 0.5f, p1.y + d.y * 0.5f);
        // The same point on each call: read it before asking again.
        return center;
    }

    /// <summary>Moves its beginning towards its end.</summary>
    public void shortenLink(float dist)
    {
        d.setTo(p2.x - p1.x, p2.y - p1.y);
        d.normalize(dist);
        p1.setTo(p1.x + d.x, p1.y + d.y);
    }

    public float getRotation() => MyMath.GetRotation(p1.x, p2.x, p1.y, p2.y);

    public override void update()
    {
        base.update();
        if (destroyed) return;
        placeDots();
        // One circle swept from p1 to p2 makes the hit, so the spacing and number of dots don't
        // change what is struck.
        if (isAwake) CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, p1.x, p1.y, RADIUS, p2.x - p1.x, p2.y - p1.y);
    }

    void placeDots()
    {
        if (distBetweenDot <= 0) distBetweenDot = 1;
        d.setTo(p2.x - p1.x, p2.y - p1.y);
        // The length must be read before normalize replaces it with the spacing. A bone of 110
        // with spacing 25 gets 5 dots, at 0, 25, 50, 75 and 100; one without length gets none.
        var count = MathFlash.ceilInt(d.length / distBetweenDot);
        d.normalize(distBetweenDot);
        var rotation = getRotation();
        for (var i = 0; i < count; i++) getOrCreate(i).place(p1.x + d.x * i, p1.y + d.y * i, rotation, modelAnim, isAwake);
        hideFrom(count);
    }

    /// <summary>
    /// Dots are made when first needed and kept when the bone shrinks; hideFrom hides those left
    /// over.
    /// </summary>
    public FxBoneSkeletonBeamLinkSingle getOrCreate(int i)
    {
        while (i >= dottedLine.Count) dottedLine.Add(new FxBoneSkeletonBeamLinkSingle());
        return dottedLine[i];
    }

    public void hideFrom(int start)
    {
        for (var i = start; i < dottedLine.Count; i++) dottedLine[i].show(false);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var dot in dottedLine) dot.destroy();
        dottedLine.Clear();
    }

    /// <summary>It turns and grows, so only the next moments are sure.</summary>
    public void foretell(Foretold danger)
    {
        const int sure = 40;
        getDelta();
        danger.band(p1.x, p1.y, getRotation(), RADIUS + 15, 0, sure, length: d.length + 60);
    }
}

/// <summary>A dot of a bone.</summary>
public class FxBoneSkeletonBeamLinkSingle : Actor
{
    public FxBoneSkeletonBeamLinkSingle()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_BONE_LINK_1_ANIM);
    }

    /// <summary>
    /// The state last given to the clip, so that it is only changed when place brings a different
    /// one.
    /// </summary>
    bool isAwake = true;

    public void place(float x, float y, float rotation, ModelFlashAnimation look, bool isAwake)
    {
        setPos(x, y);
        renderComponent!.setAnim(look);
        if (this.isAwake != isAwake) EffectSpawn.setAwake(renderComponent.animView.anim, this.isAwake = isAwake);
        renderComponent.animView.rotation = rotation;
        show(true);
        refresh();
    }

    public void show(bool b)
    {
        if (!destroyed && renderComponent!.animView.anim is { } clip) clip.visible = b;
    }
}
