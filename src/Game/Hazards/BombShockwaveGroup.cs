/*
 * Warns with a mark at one point, then sends two lines of shockwaves away from it and is gone.
 * start settles the side and makes the mark, update fades it in, and strike builds both lines when
 * the warning is over. Each line calls shockwaveBar for its parts, which take their outro from
 * this group. The mark is shared by the group and both lines.
 */
using static Qvx.Game.ModelSideEnum;

namespace Qvx.Game;

/// <summary>A warning that fades in; on the beat two lines of shockwaves run apart from its point.</summary>
public class BombShockwaveGroup : Enemy
{
    const int MOST_PARTS = 26, BEYOND_VIEW = 100, HEAD_START = 100;

    /// <summary>Where everything is hit from the lines on.</summary>
    public ModelSide modelSide = DOWN;
    public ShockwaveMark? fxWarning;

    public static Spawn create() => new BombShockwaveGroup();

    // its mark warns, and its lines hurt
    protected override bool hurtsByCircle => false;

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelSide = m.getSide();
        // A missing side becomes DOWN, while ANY stays as it is until start draws a real one.
        if (modelSide.isNull) modelSide = DOWN;
    }

    public override void start()
    {
        base.start();
        // The draw comes before the mark, which is made for one definite side.
        if (modelSide.isAny()) modelSide = pickRandomSide(draw(0));
        fxWarning = new ShockwaveMark(px, py, modelSide);
        fadeWarning();
    }

    /// <summary>
    /// With a quarter of the warning left, the mark shows at 0.75.
    /// </summary>
    void fadeWarning() => fxWarning?.show(1 - timeline.getTimeLeftWarningPrct());

    public override void update()
    {
        base.update();
        if (destroyed) return;
        fadeWarning();
        // strike ends by destroying the group, so it runs once.
        if (timeline.isWarningTimeComplete()) strike();
    }

    /// <summary>
    /// For DOWN the steps are (100, -50) and (-100, -50); for left they are (50, 100) and (50,
    /// -100).
    /// </summary>
    public void strike()
    {
        // the lines run back from the side, and apart
        foreach (var apart in (ReadOnlySpan<int>)[1, -1])
            if (modelSide.isVertical()) shockwaveGroup(100 * apart, modelSide.isDown() ? -50 : 50);
            else shockwaveGroup(modelSide.isLeft() ? 50 : -50, 100 * apart);
        destroy();
    }

    public void shockwaveGroup(int vx, int vy)
    {
        // Counts one point more than lie in view, with a margin of 100: if points 0 to 2 are
        // inside and 3 is not, the count is 4. It stops at 26 in any case.
        var count = 1;
        while (count < MOST_PARTS && CameraFlash.mainCamera.IsPosInFieldOfView(px + (count - 1) * vx, py + (count - 1) * vy, BEYOND_VIEW, BEYOND_VIEW)) count++;
        new ShockwaveLine(this, count, vx, vy, shockwaveBar, fxWarning);
    }

    void shockwaveBar(ShockwaveLine line, float x, float y)
    {
        var part = BombShockwavePart.strikeNow(line, modelSide, x, y);
        part.metaSpawn.getTimeline().setOutro(metaSpawn.getTimeline().outroAsNumber());
        part.metaSpawn.getTimeline().addTime(-HEAD_START);
        part.renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        // Sent back after the change of parent, so that the order counts among its new neighbours.
        part.renderComponent.animView.sendToBack();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        destroyWarning();
    }

    public void destroyWarning() => fxWarning?.letGo();

    public override void foretell(Foretold danger, float from, float to) => danger.steps(px, py, modelSide.getAngle(), -7, 7, from);

    public override int hasAnnounced(Actor newcomer) => BombShockwavePart.isFromBomb(newcomer) ? ALWAYS : 0;
}
