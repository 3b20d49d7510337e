/*
 * Checks the tables of entry types and parameters. Songs refer to types by their index, so a row
 * moved or inserted in the middle would change what stored songs mean. The tests pin some places,
 * the defaults that a new entry gets and the conversion of frames to time.
 */
namespace Qvx.Tests.Timeline;

public class ModelSpawnTests
{
    [Fact]
    public void Songs_find_types_and_parameters_in_their_places()
    {
        // An index just past the end gives a type with an empty id instead of failing.
        Assert.Equal(
            ["CheckPoint", "SpawnMsg", "PreviewBeat1", "BeamFromAnywhere", "EqualizerAnim", ""],
            new[] { 0, 36, 88, 107, 176, ModelSpawnEnum.ALL.length }.Select(i => ModelSpawnEnum.getFromIndex(i).id));
        Assert.Equal(["pos", "timeline", "bpm", "autoStopCreatingOutSideOfCam"], new[] { 0, 1, 12, 92 }.Select(i => ModelParamEnum.getFromIndex(i).key));
        for (var i = 0; i < ModelSpawnEnum.ALL.length; i++) Assert.Equal(i, ModelSpawnEnum.ALL[i].indexInEnum);
        Assert.Equal(33, Enumerable.Range(0, 177).Count(i => !ModelSpawnEnum.ALL[i].canBeSkipped));
    }

    [Fact]
    public void Each_type_starts_with_its_timeline_and_its_own_defaults()
    {
        Assert.Equal(["timeline", "pos", "modelSide", "speed", "showAppearFx"], ModelSpawnEnum.SQUARE.modelParams.toArray().Select(p => p.key));
        // Even a type without parameters of its own has its timeline.
        Assert.Equal(1, ModelSpawnEnum.EFFECT_DELETEALL.modelParams.length);
        Assert.Equal((2000, -1), (ModelSpawnEnum.BEAM_ON_CAMEDGE.getWarningDefault(), ModelSpawnEnum.NULL.getWarningDefault()));

        var trail = new MetaSpawn(ModelSpawnEnum.COD_SOLO_BALL).metaParams;
        // Own parameters are read by their text key, shared ones by their row in ModelParamEnum.
        Assert.Equal((0.1f, 15, 150), (trail.getNumberStr("AmmoSpeed"), trail.getNumberStr("speedX"), trail.getNumber(ModelParamEnum.SIZE)));
        Assert.Equal(ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM.id, trail.getStringStr("visual"));
        // a type's own parameter is never found by the row of the same name
        var scythe = new MetaSpawn(ModelSpawnEnum.PLENU_SCYTHE).metaParams;
        Assert.Equal((8, 0), (scythe.getNumberStr("rotateSpeed"), scythe.getNumber(ModelParamEnum.ROTATE_SPEED)));
        Assert.Equal(
            (640, 680),
            (new MetaSpawn(ModelSpawnEnum.TEXT_ON_BOTTOM).metaParams.getPosition()!.xAsNumber(),
                new MetaSpawn(ModelSpawnEnum.TEXT_ON_BOTTOM).metaParams.getPosition()!.yAsNumber()));
        // At 60 frames a second, 50 frames are 833.3 ms, given as whole milliseconds.
        Assert.Equal((833, 1000), (ModelSpawnEnum.frameToMs(50), ModelSpawnEnum.frameToMs(60)));
    }
}
