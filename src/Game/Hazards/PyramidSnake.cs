/*
 * Builds and steers a chained enemy: a head that swims at a steady speed on a swaying heading, and
 * body parts dragged after it. start() sets the first velocity, builds the parts and links them;
 * the joints of each LogicPyramidSnakePart then pass the pull on from link to link. The head
 * writes its position into the front point of its own link, while a part reads its position back
 * from its link. Song parameters and public fields have to be set before start(), which builds the
 * chain from them. Destroying the head destroys the parts as well.
 */
namespace Qvx.Game;

/// <summary>A head that swims in a wave, and a body that follows its way. Bosses throw it, too: they set its public fields before it starts.</summary>
public class PyramidSnake : Spawn
{
    const int BEHIND = 20, FAR_OUTSIDE = 200;

    /// <summary>
    /// constructParts() reads this and both distances once, so later changes do nothing; speed,
    /// rotSpeed, wiggleAngle and rotationBase are read again on each update and may change while it
    /// swims.
    /// </summary>
    public int numParts = 10;
    /// <summary>From the head to the tail, as are their actors.</summary>
    public readonly List<LogicPyramidSnakePart> snakesPartsLogic = [];
    public readonly List<PyramidSnakePart> snakesParts = [];
    public readonly LogicPyramidSnakePart logicPart;
    public float speed = 4;
    public float distBetweenPart = 40, distBetweenPartHead = 30;
    /// <summary>Phase, width and speed of the wave around the way that it takes, in degrees.</summary>
    public float rotOffset, wiggleAngle = 100, rotSpeed = 3, rotationBase;
    public bool autoDestroyOOB = true;
    public readonly Point startingPos = new();
    public ModelFlashAnimation modelBody = ModelFlashAnimationEnum.ENEMY_PYRAMID_SNAKE_PART_ANIM;

    public PyramidSnake()
    {
        GameScene.instance.enemyManager.add(this);
        buildRenderer();
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.vx = speed;
        setRandomPos();
        logicPart = addComponent(new LogicPyramidSnakePart());
        refresh();
    }

    public static Spawn create() => new PyramidSnake();

    public virtual void buildRenderer() => renderComponent =
        RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_PYRAMID_SNAKE_PART_HEAD_ANIM);

    public override void setRandomPos()
    {
        px = CameraFlash.mainCamera.boundsFOV.right;
        py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(draw(0), 50);
    }

    /// <summary>
    /// The velocity is not touched here: start() and each update work it out from the fields set
    /// below.
    /// </summary>
    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotationBase = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        speed = m.getNumber(ModelParamEnum.SPEED);
        rotSpeed = m.getNumber(ModelParamEnum.WIGGLE_SPEED);
        wiggleAngle = m.getNumber(ModelParamEnum.WIGGLE_ANGLE);
        refresh();
    }

    public override void start()
    {
        // The velocity must stand before constructParts(), which takes the direction of the body
        // from its angle.
        swim(rotationBase);
        // The links must be joined before LogicPyramidSnakePart.start() runs, since that reads
        // backPart, the length and the rotation once.
        constructParts();
        base.start();
        startingPos.setTo(px, py);
    }

    void swim(float degrees)
    {
        physicComponent!.vx = speed * MyMath.myCos(degrees);
        physicComponent.vy = speed * MyMath.mySin(degrees);
    }

    public void constructParts()
    {
        // Points against the way it swims, cut to whole degrees: swimming at 180 gives 360, so a
        // link of 40 begins with its back end 40 to the right of its front end.
        logicPart.rotationOffset = (int)physicComponent!.getAngle() + 180;
        // The loop does not move this point on, so all parts start stacked on it and the joints
        // have to spread them.
        float x = px - BEHIND * MyMath.myCos(logicPart.rotationOffset), y = py - BEHIND * MyMath.mySin(logicPart.rotationOffset);
        var ahead = logicPart;
        for (var i = 0; i < numParts; i++)
        {
            var part = new PyramidSnakePart(modelBody);
            part.setPos(x, y);
            part.logicPart.distBetweenPart = distBetweenPart;
            part.logicPart.rotationOffset = logicPart.rotationOffset;
            part.logicPart.frontPoint.setTo(px, py);
            part.logicPart.frontPart = ahead;
            // Joins both neighbours at once. The last part keeps a null backPart, which is how its
            // link knows that it is the tail.
            ahead = ahead.backPart = part.logicPart;
            snakesParts.Add(part);
            snakesPartsLogic.Add(part.logicPart);
        }
        logicPart.frontPoint.setTo(px, py);
        logicPart.distBetweenPart = distBetweenPartHead;
        // The parts went into the same container after the head, so it has to be raised above them
        // again.
        renderComponent!.animView.sendToTop();
        refresh();
    }

    public override void update()
    {
        logicPart.frontPoint.setTo(px, py);
        base.update();
        if (destroyed) return;
        checkRotationV();
        refresh();
        if (autoDestroyOOB && isEveryPartsOutsideOfScreen()) destroy();
    }

    public void checkRotationV()
    {
        // The phase sways the heading, not the speed. With the defaults it reaches 90 after 30
        // updates, where the heading is rotationBase + 100, and a whole wave takes 360 / 3 = 120
        // updates.
        rotOffset = (rotOffset + rotSpeed) % 360;
        swim(rotationBase + MyMath.mySin(rotOffset) * wiggleAngle);
    }

    /// <summary>The head does not count.</summary>
    public bool isEveryPartsOutsideOfScreen()
    {
        // A single part that is not yet far outside keeps the whole snake alive. Without parts the
        // answer is true, so with numParts at 0 the head goes on its first update if
        // autoDestroyOOB is set.
        foreach (var part in snakesParts)
            if (!LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(part, FAR_OUTSIDE, FAR_OUTSIDE))
                return false;
        return true;
    }

    public override void refresh()
    {
        base.refresh();
        // logicPart is still null during the first steps of the constructor, so a refresh that
        // early leaves the rotation alone.
        if (!destroyed && logicPart != null) renderComponent!.animView.rotation = logicPart.logicJointBody.rotationBetweenPoint;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        for (var i = snakesParts.Count - 1; i >= 0; i--) snakesParts[i].destroy();
    }

    public void setNewParent(DisplayObjectContainer clip) => forEachView(view => view.addChildOnNewParent(clip));

    public void setModelAnim(ModelFlashAnimation head, ModelFlashAnimation body)
    {
        renderComponent!.setAnim(head);
        // Kept for parts that constructParts() has yet to build; those already there are changed
        // below.
        modelBody = body;
        foreach (var part in snakesParts) part.renderComponent!.setAnim(body);
    }

    /// <summary>The head comes to lie above all parts.</summary>
    public void sendHeadFirst() => forEachView(view => view.sendToBack());

    /// <summary>
    /// Runs from the head to the tail, and sendHeadFirst() relies on it: each view sent to the back
    /// lands under the one before, which leaves the head on top.
    /// </summary>
    void forEachView(Action<FlashAnimationView> deed)
    {
        deed(renderComponent!.animView);
        foreach (var part in snakesParts)
            if (!part.destroyed)
                deed(part.renderComponent!.animView);
    }

    public override int hasAnnounced(Actor newcomer) => newcomer is PyramidSnakePart ? ALWAYS : 0;
}

/// <summary>A piece of a snake's body.</summary>
public class PyramidSnakePart : Actor
{
    public readonly LogicPyramidSnakePart logicPart;

    public PyramidSnakePart(ModelFlashAnimation look)
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, look);
        logicPart = addComponent(new LogicPyramidSnakePart());
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // The place comes from the link, so moving a part by setPos() lasts only until its next
        // update.
        setPos(logicPart.frontPoint.x, logicPart.frontPoint.y);
        turn();
    }

    public override void refresh()
    {
        base.refresh();
        if (!destroyed) turn();
    }

    void turn() => renderComponent!.animView.rotation = logicPart.logicJointBody.rotationBetweenPoint;
}

/// <summary>One link: its back end trails behind its front end, and pulls the next link along.</summary>
public class LogicPyramidSnakePart : ActorComponent
{
    /// <summary>
    /// The joints hold these very objects, and logicJointWithBack shares the frontPoint of the next
    /// link, so they are moved with setTo() and never replaced.
    /// </summary>
    public readonly Point frontPoint = new(), backPoint = new();
    /// <summary>The links before and behind.</summary>
    public LogicPyramidSnakePart? frontPart, backPart;
    public readonly LogicJointBetweenPoint logicJointBody = new(null, null), logicJointWithBack = new(null, null);
    public float distBetweenPart = 40;
    /// <summary>Where its back end lies at first, in degrees.</summary>
    public float rotationOffset;

    public override void start()
    {
        base.start();
        frontPoint.setTo(actor!.px, actor.py);
        backPoint.setTo(frontPoint.x + distBetweenPart * MyMath.myCos(rotationOffset), frontPoint.y + distBetweenPart * MyMath.mySin(rotationOffset));
        (logicJointBody.p1, logicJointBody.p2, logicJointBody.dist) = (frontPoint, backPoint, distBetweenPart);
        // The art takes its rotation from this value, so it is set here instead of waiting for the
        // joint to work it out.
        logicJointBody.rotationBetweenPoint = rotationOffset;
        actor.addComponent(logicJointBody);
        // The tail has nothing to pull. For other links a joint of length 0 ties the next front
        // end to this back end.
        if (backPart == null) return;
        (logicJointWithBack.p1, logicJointWithBack.p2, logicJointWithBack.dist) = (backPoint, backPart.frontPoint, 0);
        actor.addComponent(logicJointWithBack);
    }
}
