namespace Qvx.Game;

/// <summary>A star of beams from one point. It only makes them, when it starts; they live on by themselves.</summary>
public class BeamGroup : Enemy
{
    public int numBeam = 10;
    public readonly VectorFlash<Beam> beamGroup = new();
    /// <summary>The angle of the first beam, in degrees.</summary>
    public float rotOffset;
    public float scale = 1;

    public static Spawn create() => new BeamGroup();

    public override void setRandomPos() => placeInView(50, 40);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        numBeam = (int)MathF.Round(m.getNumber(ModelParamEnum.NUM_SPIKES));
        rotOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
    }

    /// <summary>Until now its maker may have moved it.</summary>
    public override void start()
    {
        base.start();
        createBunchOfBeam();
        destroy();
    }

    public void createBunchOfBeam()
    {
        destroyAllBeam();
        // in whole degrees: seven beams leave a gap
        for (var i = 0; i < numBeam; i++) beamGroup.push(createSingleBeam(rotOffset + 360 / numBeam * i));
    }

    public void destroyAllBeam()
    {
        while (beamGroup.length > 0) beamGroup.pop().destroy();
    }

    public Beam createSingleBeam(float theRot)
    {
        var own = metaSpawn.getTimeline();
        var entry = MetaSpawn.createInTime(ModelSpawnEnum.BEAM_ON_CAMEDGE, own.time());
        entry.getTimeline().setWarning(own.warningAsNumber());
        entry.getTimeline().setOutro(own.outroAsNumber());
        var beam = new Beam();
        beam.initWithMetaspawn(entry);
        beam.kickbackCamOnStrike = false;
        beam.renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        beam.angle = theRot;
        beam.scale = scale;
        beam.setPos(px, py);
        beam.modelAnim = ModelFlashAnimationEnum.ENEMY_BEAM_2_ANIM;
        beam.refresh();
        return beam;
    }

    public static void foretell(Forecast ahead) => ahead.rays((int)ahead.m.getNumber(ModelParamEnum.NUM_SPIKES));
}
