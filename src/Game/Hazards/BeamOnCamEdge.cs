namespace Qvx.Game;

/// <summary>
/// The common beam of songs: it comes from just outside an edge of the view, crosses all of it, and keeps to that edge when the camera moves.
/// </summary>
public class BeamOnCamEdge : Beam
{
    const float LONGER = 1.1f;

    /// <summary>Where it points to; it starts at the opposite edge.</summary>
    public ModelSide modelSide = ModelSideEnum.ANY;
    /// <summary>How far outside the view it starts.</summary>
    public float offset = 100;

    public static Spawn createBeamOnCamEdge() => new BeamOnCamEdge();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var side = m.getSide();
        pointTo(side.hasToPickRandomSide() ? ModelSideEnum.pickRandomSide(draw(2)) : side);
        refresh();
    }

    public void pointTo(ModelSide side)
    {
        modelSide = side;
        angle = side.getAngle();
        placeOnEdge();
    }

    void placeOnEdge() => modelSide.getOpposite().setToCamEdgeWithOffset2(this, offset);

    public override void update()
    {
        base.update();
        placeOnEdge();
    }

    protected override void showLook()
    {
        base.showLook();
        // mirrored art lies twice as far off here
        measure();
        if (offset > 0 && beamMc is { } beam) beam.scaleX = LONGER;
    }

    public new static void foretell(Forecast ahead) => ahead.lane(BASE_BEAM_RADIUS * ahead.scale);
}
