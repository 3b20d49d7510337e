/*
 * Sends ends out from one point and builds an FxBoneSkeletonBeam for each pair of them. All is set
 * up in start; from then on each beam moves, draws and closes its own bone, while the ends are
 * shared between beams.
 */
namespace Qvx.Game;

/// <summary>Ends fly out of one point into all directions, with a bone between any two of them.</summary>
public class FxBoneSkeletonBeamGroup : EffectSpawn
{
    public readonly List<FxBoneSkeletonBeamEdge> groupEdge = [];
    public readonly List<FxBoneSkeletonBeam> groupLinks = [];
    public int num = 2;
    public float speed = 5;
    /// <summary>Degrees.</summary>
    public float rotationOffset;

    public static Spawn create() => new FxBoneSkeletonBeamGroup();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        num = (int)MathFlash.round(m.metaParams.getNumber(ModelParamEnum.NUM));
        rotationOffset = m.metaParams.getNumber(ModelParamEnum.ROTATION_OFFSET);
    }

    public override void start()
    {
        base.start();
        for (var i = 0; i < num; i++)
        {
            var way = (rotationOffset + 360 / num * i) % 360;
            var edge = new FxBoneSkeletonBeamEdge();
            edge.setPos(px, py);
            edge.physicComponent!.vx = speed * MyMath.myCos(way);
            edge.physicComponent.vy = speed * MyMath.mySin(way);
            // Joined before it is added, so an end never meets itself and each pair comes up once:
            // 4 ends give 6 beams.
            foreach (var other in groupEdge) join(other, edge);
            groupEdge.Add(edge);
        }
    }

    void join(FxBoneSkeletonBeamEdge edge1, FxBoneSkeletonBeamEdge edge2)
    {
        // Both ends are set before the beam starts, which stops it from making its own.
        var beam = new FxBoneSkeletonBeam { edge1 = edge1, edge2 = edge2 };
        beam.syncWithMusic(ModelSpawnEnum.BONE_SKELETON_BEAM, this);
        beam.setPos(px, py);
        // The group's outro and warning are copied to the beam.
        var entry = beam.metaSpawn.getTimeline();
        entry.setOutro(metaSpawn.getTimeline().outroAsNumber());
        entry.setWarning(metaSpawn.getTimeline().warningAsNumber());
        groupLinks.Add(beam);
    }
}
