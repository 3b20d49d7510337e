/*
 * Blows a shape apart and draws it together again. On start the spawn sets the art and adds a
 * LogicExplosionLunarWhaleGroup, which makes one LogicExplosionLunarWhale for each child clip, and
 * each of those adds a line from the centre. The group's tween runs from 0 to 1; every update it
 * turns the whole view, passes the progress to the pieces and hits along their lines. A piece and
 * its line share one Point, childPos, which the piece moves and the line reads. When the tween is
 * done the group removes itself and the pieces, and the spawn fades out with its outro.
 */
namespace Qvx.Game;

/// <summary>A shape whose pieces fly out on lines and come back while it makes a quarter turn. The lines hurt.</summary>
public class FxLunarWhaleExplosion : EffectSpawn
{
    const int SMALLEST = 10;

    /// <summary>
    /// Null until start has run. Afterwards it may be destroyed while the spawn still fades.
    /// </summary>
    public LogicExplosionLunarWhaleGroup? logicGroup;
    /// <summary>How long the pieces fly, in milliseconds.</summary>
    public float timeExploding = 3000;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_LUNARWHALE_SHAPE1_ANIM;
    public float size = 50;

    public FxLunarWhaleExplosion() => show(layers.backFxVisual, ModelFlashAnimationEnum.EMPTY);

    public static Spawn create() => new FxLunarWhaleExplosion();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        modelAnim = m.metaParams.getFlashAnimStr("customChoice", modelAnim);
        // When spawned by itself it flies for the length of its warning; FxLunarWhale writes its
        // own time over this.
        timeExploding = m.getTimeline().warningAsNumber();
        size = MathF.Max(SMALLEST, m.metaParams.getNumber(ModelParamEnum.SIZE));
    }

    public override void start()
    {
        base.start();
        explodeWithAnim(modelAnim);
    }

    public void explodeWithAnim(ModelFlashAnimation look)
    {
        // The art must be set first, as the group walks the children of the clip it is given. A
        // size of 50 becomes a factor of 5 for the distance the pieces fly.
        view.setAnim(look);
        logicGroup = addComponent(new LogicExplosionLunarWhaleGroup(clip!) { size = size * 0.1f });
        logicGroup.setEaseByTime(timeExploding);
        refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Stays at full alpha until a twentieth of the outro is left, then falls: with 0.02 left
        // it is 0.4.
        clip!.alpha = MathF.Min(1, 20 * timeline.getTimeLeftOutroPrct());
        if (timeline.isIdleTimeComplete()) destroy();
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (logicGroup is not { destroyed: false } pieces) return;
        // The danger lasts for the rest of the tween: at prct 0.4 and an ease of 1/180 that is 108
        // steps.
        danger.disc(px, py, 5.5f * size, 0, (1 - pieces.prct) / pieces.tweenNumber.ease);
    }
}

/// <summary>Moves the pieces of a shape, and hits along their lines.</summary>
public class LogicExplosionLunarWhaleGroup(MovieClip visual) : ActorComponent
{
    const float QUARTER = 90, RADIUS = 20;
    const int BLINK = 30;

    public readonly List<LogicExplosionLunarWhale> listOfExplosion = [];
    public readonly TweenNumberComponent tweenNumber = new() { gotoValue = 1, ease = 0.007f };
    /// <summary>How far the pieces fly, in their distances from the centre.</summary>
    public float size = 5;
    public float prct;

    /// <summary>
    /// Share of the way per step, at 60 steps a second: 3000 ms gives 1/180. Max keeps a time of
    /// zero from dividing by zero and caps the ease at 1.
    /// </summary>
    public void setEaseByTime(float timeInMs) => tweenNumber.ease = 1 / MathF.Max(1, timeInMs / 1000 * 60);

    public override void start()
    {
        base.start();
        // each adds its line to the shape
        for (var piece = visual.firstChild; piece != null; piece = piece.nextSibling) listOfExplosion.Add(new LogicExplosionLunarWhale(piece, size));
        foreach (var piece in listOfExplosion) actor!.addComponent(piece);
        actor!.addComponent(tweenNumber);
    }

    public override void update()
    {
        base.update();
        // Capped, so that the turn ends at exactly 90 degrees and the pieces don't run past their
        // end.
        prct = MathF.Min(1, tweenNumber.value);
        var turn = prct * QUARTER;
        actor!.renderComponent!.animView.rotation = turn;
        float cos = MyMath.myCos(turn), sin = MyMath.mySin(turn);
        foreach (var piece in listOfExplosion)
        {
            piece.prct = prct;
            var to = piece.childPos;
            // childPos is in the unturned space of the shape, so it is turned by the same angle as
            // the view to make the hits match the picture. A piece at (100, 0) is hit towards (71,
            // 71) at half way and towards (0, 100) at the end.
            CollisionCircleComponent.attackTargets(
                actor, Hero.allCollisionEnemy, actor.px, actor.py, RADIUS, to.x * cos - to.y * sin, to.x * sin + to.y * cos);
        }
        if (prct < 1) return;
        EffectBlinking.addToActor(actor, BLINK, 0xFFFFFF);
        destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // the actor may be ending, and with it all that it has
        if (actor is not { destroyed: false }) return;
        // The tween and the pieces are components of the actor, not of the group, so they would go
        // on running if they weren't ended here.
        tweenNumber.destroyAndRemoveFromActor();
        foreach (var piece in listOfExplosion) piece.squash();
    }
}

/// <summary>A piece of the shape: out with a swing, and back.</summary>
public class LogicExplosionLunarWhale(DisplayObject visual, float size) : ActorComponent
{
    const float OUT = 0.25f, SPIN = 400;

    public readonly DisplayObject visual = visual;
    /// <summary>Its place within the shape.</summary>
    public readonly Point childPos = new(visual.x, visual.y);
    public float prct;
    /// <summary>
    /// The goal is the start multiplied by size, so a piece moves on a straight line through the
    /// centre.
    /// </summary>
    readonly Point startPos = new(visual.x, visual.y), gotoPos = new(visual.x * size, visual.y * size);
    readonly float rotateStart = visual.rotation;
    LogicRotateUI? effectRotate;
    LogicLineLunarExplosion logicDrawLine = null!;

    public override void start()
    {
        base.start();
        // a clip that is turned by more than a quarter counts as mirrored
        logicDrawLine = actor!.addComponent(new LogicLineLunarExplosion(childPos) { lineWidth = 1 - 0.75f * (1 - MathF.Abs(visual.scaleX)) });
        // A piece without width is not spun, which also avoids a division by zero. Wider ones turn
        // more slowly: 400 / 40 gives 10, 400 / 100 gives 4.
        if (visual.width <= 0) return;
        effectRotate = LogicRotateUI.addToActor(actor, visual);
        effectRotate.rotateSpeed = SPIN / visual.width;
    }

    public override void update()
    {
        base.update();
        // Moves the shared point first, then the clip, then has the line redrawn from the new
        // length.
        childPos.setTo(along(startPos.x, gotoPos.x), along(startPos.y, gotoPos.y));
        (visual.x, visual.y) = (childPos.x, childPos.y);
        logicDrawLine.refresh();
    }

    float along(float start, float goal)
    {
        // The first quarter swings out. It enters the elastic ease at 0.25 and reaches 1 just as
        // prct reaches 0.25, so the piece is at its goal when the way back begins.
        if (prct < OUT) return Easing.easeInOutElastic(prct * 3 + 0.25f, start, goal - start, 1);
        // u falls from 1 to 0 over the rest. At prct 0.625 it is 0.5, so the ease gets 0.75 and
        // the piece is about 42 percent of the way back; at prct 1 it is home.
        var u = 1 - (prct - OUT) / (1 - OUT);
        return Easing.easeInCubic(1 - u * u, goal, start - goal, 1);
    }

    public void squash()
    {
        var squash = EffectSquashUI.addToActorWithSpecificDisplayObjAndRevolution(actor!, visual, 2);
        (squash.xScaleMax, squash.yScaleMax, squash.speedRot) = (0.1f, -0.1f, 60);
        destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The spinning has to end before the rotation is put back, or it could turn the clip
        // again.
        effectRotate?.destroyAndRemoveFromActor();
        visual.rotation = rotateStart;
        (visual.x, visual.y) = (startPos.x, startPos.y);
    }
}

/// <summary>A line from the centre of the shape to one of its pieces.</summary>
public class LogicLineLunarExplosion(Point end) : ActorComponent
{
    const float LENGTH_OF_ART = 12;

    /// <summary>
    /// Thickness of the line, set by its piece from the clip's scaleX: 1 gives 1, 0.5 gives 0.625,
    /// 0 gives 0.25.
    /// </summary>
    public float lineWidth = 1;
    FlashAnimationView? flashAnimLine;

    public override void start()
    {
        base.start();
        // The angle is taken once. It keeps holding because the piece stays on one line through
        // the centre, so refresh only adjusts the length.
        flashAnimLine = new FlashAnimationView(actor!.renderComponent!.animView.anim!) { rotation = MyMath.GetRotation(0, end.x, 0, end.y) };
        flashAnimLine.setAnim(ModelFlashAnimationEnum.ENEMY_LINE_ANIM);
        flashAnimLine.sendToBack();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (flashAnimLine?.anim?.firstChild is not { } line) return;
        // The art is 12 long at scale 1, so a distance of 60 needs a scale of 5.
        line.scaleX = end.length / LENGTH_OF_ART;
        line.scaleY = lineWidth;
        flashAnimLine.refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The line is a view inside the shape, not a component, so nothing but this call here
        // removes it.
        flashAnimLine?.destroy();
    }
}
