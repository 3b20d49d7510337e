/*
 * Shows where an attack will come by reporting a band to the DangerZone. The constructor gives it
 * a provisional place, applyParams moves it to the chosen edge and sets the half width, and start
 * makes the zone redraw and sets a timer for the rest of the warning. That timer destroys it,
 * which redraws the zone once more.
 */
namespace Qvx.Game;

/// <summary>Marks a band across the screen as dangerous, for as long as its entry warns.</summary>
public class Warning : Spawn
{
    const float LENGTH = 1500;
    const int BORDER = 40;

    float radius = 100;
    ModelSide modelSide = ModelSideEnum.NULL;

    public Warning()
    {
        GameScene.instance.enemyManager.add(this);
        setRandomPos();
    }

    public static Spawn create() => new Warning();

    public override void setRandomPos()
    {
        px = 0;
        py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(MyMath.randomFromMetaSpawn(metaSpawn, 0), BORDER);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelSide = metaSpawn.metaParams.getSide();
        radius = metaSpawn.metaParams.getNumber(ModelParamEnum.SIZE);
        // Needs modelSide from the entry, and replaces the provisional place given by
        // setRandomPos.
        modelSide.setToCamEdge(this);
    }

    public override void start()
    {
        base.start();
        DangerZone.refreshDangerZone();
        // Takes the time left, not the full warning, so a band that starts late still ends at the
        // strike.
        CallbackTimerEffect.addWaitCallFctToActor(this, destroy, timeline.getTimeLeftWarning(), true);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Comes after base.destroy, so the zone is drawn anew once this band counts as destroyed.
        DangerZone.refreshDangerZone();
    }

    /// <summary>Whether a point lies in the band.</summary>
    public bool marks(float x, float y) => MathF.Abs(modelSide.isHorizontal() ? y - py : x - px) < radius;

    /// <summary>From its place on the edge into the screen.</summary>
    public override void drawDangerZone(DangerZone dangerZone)
    {
        // The rectangle starts at its smaller coordinate, so pointing left or up shifts it by
        // LENGTH: at px 1000 and angle 180 it spans -500 to 1000.
        var inwards = modelSide.getOpposite().getAngle();
        if (inwards is 0 or 180) dangerZone.drawRectangle(inwards == 0 ? px : px - LENGTH, py - radius, LENGTH, 2 * radius);
        else dangerZone.drawRectangle(px - radius, inwards == 90 ? py : py - LENGTH, 2 * radius, LENGTH);
    }

    /// <summary>
    /// Turns the milliseconds since the warning began into whole engine steps: 500 ms gives half of
    /// STEPS_PER_SECOND, rounded towards zero. A newcomer outside the band gets 0.
    /// </summary>
    public override int hasAnnounced(Actor newcomer) =>
        marks(newcomer.px, newcomer.py) ? (int)(timeline.getDeltaFromWarning() * EngineTime.STEPS_PER_SECOND / 1000) : 0;
}
