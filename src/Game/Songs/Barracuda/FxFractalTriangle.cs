/*
 * Builds a Sierpinski pattern in steps, out of lines that draw themselves. The outer MetaTriangle
 * is drawn and queued in start; iterate then draws the middle triangle of those in the queue and
 * queues their three corner triangles, until maxIterations is reached. MetaTriangle does the
 * geometry, and drawLine turns two corners into a LogicLineToFractal component that animates on
 * the clip of the actor. A beat sets that clip to full alpha, and LogicAlphaOnOff eases it away
 * again.
 */
namespace Qvx.Game;

/// <summary>
/// A triangle that is drawn line by line, and with each beat gets triangles inside. It belongs to the outro of a boss, lives among the screens
/// and ends with the scene at the latest. It hurts nobody.
/// </summary>
public class FxFractalTriangle : Actor
{
    const int MOST = 2, SIZE = 300, FIRST_CORNER = 60;
    const float SHORTEST = 10, POP = 1.2f;

    public MetaTriangle metaTriangle = new();
    public List<MetaTriangle> triangleToProcess = [];
    public int iterations, maxIterations = MOST;
    public readonly LogicRotate logicRotate;
    public readonly LogicAlphaOnOff logicAlphaOnOff;
    readonly GameScene scene = GameScene.instance;

    public FxFractalTriangle()
    {
        UIBase.manager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.EMPTY);
        logicRotate = LogicRotate.addToActor(this);
        logicRotate.rotateSpeed = 0.1f;
        logicAlphaOnOff = addComponent(new LogicAlphaOnOff(clip) { isOn = false, easeSpeed = 0.05f });
        clip.alpha = 0;
    }

    MovieClip clip => renderComponent!.animView.anim!;

    public override void start()
    {
        base.start();
        metaTriangle.setOfSize(SIZE, FIRST_CORNER);
        drawTriangle(metaTriangle);
        triangleToProcess.Add(metaTriangle);
        iterate();
    }

    /// <summary>A flash, and as long as there is room one more generation.</summary>
    public void iterate()
    {
        clip.alpha = 1;
        EffectScaleBackTo1.addToActor(this, POP, POP).ease = 0.2f;
        // Past the last generation a call still flashes and pops; only the drawing ends.
        if (iterations >= maxIterations) return;
        drawTriangle(metaTriangle.createInsideTriangle());
        var last = triangleToProcess;
        // The queue is swapped before the loop, since the loop fills the new one. From start on it
        // holds 1, then 3, then 9 triangles; middle triangles are not queued, so they stay empty.
        triangleToProcess = [];
        foreach (var triangle in last)
        {
            metaTriangle = triangle;
            drawTriangle(triangle.createInsideTriangle());
            triangleToProcess.AddRange([triangle.createT1(), triangle.createT2(), triangle.createT3()]);
        }
        iterations++;
    }

    void drawTriangle(MetaTriangle triangle)
    {
        drawLine(triangle.p1, triangle.p2);
        drawLine(triangle.p2, triangle.p3);
        drawLine(triangle.p3, triangle.p1);
    }

    void drawLine(Point p1, Point p2)
    {
        // SHORTEST is held against the squared length, so 10 means a length of about 3.2. The
        // outer sides are about 520 long, and those of the second generation 130.
        if (MyMath.distSquaredPoint(p1, p2) > SHORTEST) addComponent(new LogicLineToFractal(p1, p2));
    }

    public void startForBoss2Outro()
    {
        logicRotate.enabled = false;
        // The corners lie at 60, 180 and 300 degrees. A turn of 90 puts one at 270, which is
        // straight up, as y grows downwards; the rotation is switched off so that it stays there.
        renderComponent!.animView.rotation = 90;
        EffectFadeOut.addToActor(this, 10, 0xFFFFFF);
    }

    public override void update()
    {
        if (scene.destroyed) destroy();
        else base.update();
    }
}

/// <summary>Three corners.</summary>
public class MetaTriangle
{
    public Point p1 = new(), p2 = new(), p3 = new();

    public void setOfSize(float size, float rotationOffset)
    {
        Point corner(int k) => new(size * MyMath.myCos(120 * k + rotationOffset), size * MyMath.mySin(120 * k + rotationOffset));
        (p1, p2, p3) = (corner(0), corner(1), corner(2));
    }

    public static Point setMiddleOfPoint(Point a, Point b, Point output)
    {
        output.setTo(a.x + (b.x - a.x) * 0.5f, a.y + (b.y - a.y) * 0.5f);
        return output;
    }

    static Point middle(Point a, Point b) => setMiddleOfPoint(a, b, new Point());

    public MetaTriangle createInsideTriangle() => new() { p1 = middle(p1, p2), p2 = middle(p2, p3), p3 = middle(p3, p1) };
    /// <summary>
    /// The kept corner is cloned and the middles are new, so a triangle shares no Point with its
    /// parts.
    /// </summary>
    public MetaTriangle createT1() => new() { p1 = p1.clone(), p2 = middle(p1, p2), p3 = middle(p1, p3) };
    public MetaTriangle createT2() => new() { p1 = middle(p2, p1), p2 = p2.clone(), p3 = middle(p2, p3) };
    public MetaTriangle createT3() => new() { p1 = middle(p3, p1), p2 = middle(p3, p2), p3 = p3.clone() };
}

/// <summary>Draws a line on its actor: a spark runs along a faint guide, and half way the line lights up and stays.</summary>
public class LogicLineToFractal(Point p1, Point p2) : ActorComponent
{
    const uint GUIDE = 0x99FFFF, LINE = 0xD5F6FC;
    const float SIZE_OF_ART = 50, THICK = 5, SPARK = 0.1f;

    public float prct, prctSpeed = 0.06f;
    public bool hasDrawn;
    public Callback? callbackOnEnd;
    float prctCursor;
    FlashAnimationView? flashAnim, flashAnimLine, line;

    public override void start()
    {
        base.start();
        flashAnimLine = add(GUIDE, 0.2f);
        flashAnim = add(GUIDE, 1);
        flashAnim.setScale(SPARK);
    }

    FlashAnimationView add(uint color, float alpha)
    {
        // The view hangs in the clip of the actor, so it takes part in its turn and its fading.
        var view = new FlashAnimationView(actor!.renderComponent!.animView.anim!);
        view.setAnim(ModelFlashAnimationEnum.ENEMY_CIRCLE_PLAIN_ANIM);
        view.anim!.SetVisualColEnabledRecur(false);
        view.anim.alpha = alpha;
        Utils.setColorOknar(view.anim, color);
        view.rotation = MyMath.GetRotation(p1.x, p2.x, p1.y, p2.y);
        return view;
    }

    public override void update()
    {
        base.update();
        if (prct >= 1) return;
        // It takes 17 updates: 16 give 0.96, and Min cuts the next to 1, after which the early
        // return keeps the callback from coming twice. The square makes the spark start slowly: in
        // update 9, with prct at 0.54 and the line lighting up, it is only 0.29 along.
        prct = MathF.Min(1, prct + prctSpeed);
        prctCursor = prct * prct;
        if (prct >= 0.5f && !hasDrawn) draw();
        stretch(flashAnimLine!, prctCursor, THICK / 2);
        (flashAnim!.x, flashAnim.y) = (p1.x + (p2.x - p1.x) * prctCursor, p1.y + (p2.y - p1.y) * prctCursor);
        flashAnim.rotation += 15;
        flashAnim.refresh();
        if (prct >= 1) callbackOnEnd?.call();
    }

    void draw()
    {
        hasDrawn = true;
        line = add(LINE, 0.25f);
        stretch(line, 1, THICK);
    }

    // along itself: the turn is that of the clip, the length that of its picture
    void stretch(FlashAnimationView view, float part, float thick)
    {
        // The picture grows to both sides of its middle, so the middle moves half as far as the
        // end, and the start stays on p1. A line of 300 at part 0.5 has its middle 75 from p1 and
        // a scaleX of 3, which makes 150.
        var picture = view.anim!.firstChild!;
        view.x = p1.x + (p2.x - p1.x) * part / 2;
        view.y = p1.y + (p2.y - p1.y) * part / 2;
        picture.scaleX = MathF.Sqrt(MyMath.distSquaredPoint(p1, p2)) * part / SIZE_OF_ART;
        picture.scaleY = thick / SIZE_OF_ART;
        view.refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Views that were not made yet are null: line until half way, the others until start. The
        // scale is put back before destroy, while the picture can still be reached.
        foreach (var view in (ReadOnlySpan<FlashAnimationView?>)[flashAnim, flashAnimLine, line])
        {
            // the clip goes back to a pool
            if (view?.anim?.firstChild is { } picture) picture.scaleX = picture.scaleY = 1;
            view?.destroy();
        }
    }
}
