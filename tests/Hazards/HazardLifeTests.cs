/*
 * Plays one hazard of each listed kind together around the same beat and watches how they end,
 * both when the music runs on and when it runs backwards. Both tests start from playAll, which
 * leaves the music near 4300 with the hazards at work, and read the shared log to catch trouble
 * that throws nothing.
 */
namespace Qvx.Tests.Hazards;

public class HazardLifeTests : DrawnStage
{
    static readonly ModelSpawn[] KINDS =
    [
        ModelSpawnEnum.BEAM_ON_CAMEDGE, ModelSpawnEnum.BEAM_FROMANYWHERE, ModelSpawnEnum.BEAM_GROUP, ModelSpawnEnum.BEAM_MOVING, ModelSpawnEnum.BEAM_BORDERLESS,
        ModelSpawnEnum.WALL, ModelSpawnEnum.WALL_WITH_ROUND_TOP, ModelSpawnEnum.WALL_WITH_ROUND_2, ModelSpawnEnum.WALL_WITH_ROUND_TOP_ON_MSG,
        ModelSpawnEnum.SQUARE, ModelSpawnEnum.SQUARE_APPEAR_STAY, ModelSpawnEnum.SQUARE_CORNER_WAVE, ModelSpawnEnum.BLACK_HOLE,
        ModelSpawnEnum.ROUND_SPIKES, ModelSpawnEnum.ROUND_SPIKES_UNDER, ModelSpawnEnum.BEAT, ModelSpawnEnum.SQUARE_WAVE, ModelSpawnEnum.SQUARE_WAVE_MSG,
        ModelSpawnEnum.BOMB, ModelSpawnEnum.BOMB_SHOCKWAVE, ModelSpawnEnum.BOMB_SHOCKWAVE_GROUP, ModelSpawnEnum.SHOCKWAVE, ModelSpawnEnum.RING_SHRINK,
        ModelSpawnEnum.BORDER_APPEAR, ModelSpawnEnum.CIRCLE_FROM_EDGES, ModelSpawnEnum.LASER_4, ModelSpawnEnum.LAZER_ROTATE, ModelSpawnEnum.WHEEL,
    ];

    /// <summary>
    /// The log is shared, so it is emptied before anything is created. Every second kind is put in
    /// the middle, the others keep the position their entry starts with, so both ways are covered.
    /// </summary>
    void playAll()
    {
        Log.Clear();
        var entries = KINDS.Select((kind, i) =>
        {
            var entry = MetaSpawn.createInTime(kind, 4000);
            entry.metaParams.setNumberToParam(ModelParamEnum.SPEED, 5);
            if (i % 2 == 0) at(entry, 640, 360);
            return entry;
        });
        play([.. entries]);
        hero(0, 0);
        run(0, 4300, 1000 / 60f);
        Assert.DoesNotContain(Log.Recent, message => message.Level >= LogLevel.Warning);
    }

    /// <summary>
    /// Distinct and sorted, so the result does not depend on how many there are or who came first.
    /// </summary>
    static string alive() => string.Join(" ", scene.enemyManager.actorList.Select(actor => actor.GetType().Name).Distinct().Order());

    [Fact]
    public void Hazards_end_by_themselves()
    {
        playAll();
        // Shots in the air prove that the hazards did act; otherwise an emptied scene later would
        // mean nothing.
        Assert.Contains(nameof(SquareCornerAmmo), alive());
        run(4300, 12_000, 1000 / 60f);
        // one marks a beat, one stays until the camera leaves it
        Assert.Equal("BeatHelper SquareAppearStay", alive());
    }

    [Fact]
    public void Hazards_bear_a_rewind()
    {
        playAll();
        GameSpeed.speed = -4.6f;
        // The music goes back 38.3 ms a step, in line with the negative game speed.
        for (var position = 4300f; position > 0; position -= 2.3f * 1000 / 60) step(position);
        // One sum checks both axes, as infinity or NaN in either makes it not finite.
        Assert.All(scene.enemyManager.actorList, actor => Assert.True(float.IsFinite(actor.px + actor.py)));
        Assert.DoesNotContain(scene.enemyManager.actorList, actor => actor is Wall or BeamBorderless or BlackHole);
        Assert.DoesNotContain(Log.Recent, message => message.Level >= LogLevel.Warning);
    }
}
