/*
 * Tests how a square wave turns the side messages sent to it into shots. The helper wave places
 * one with its strike at 5000 ms, and tell creates a message that names a side. The tests then
 * move the time on with show or showAll and read which sides shoot and which ammo is in the air.
 * Time has to run forward in the order written, because tell also moves the music.
 */
namespace Qvx.Tests.Hazards;

public class SquareWaveTests : DrawnStage
{
    SquareWave wave(params (ModelParam Row, string Value)[] values)
    {
        var meta = at(entry(ModelSpawnEnum.SQUARE_WAVE, 5000, values), 640, 360);
        meta.getTimeline().setOutro(3000);
        return create<SquareWave>(meta);
    }

    /// <summary>Created when its warning begins.</summary>
    void tell(float time, string side, bool isForOne = false, float hold = 500)
    {
        var message = entry(ModelSpawnEnum.SQUARE_WAVE_MSG, time, (ModelParamEnum.SIDE_CHOICE, side));
        message.getTimeline().setWarning(200);
        message.getTimeline().setOutro(hold);
        message.metaParams.setBoolToKey(ModelParamEnum.PICK_ONLY_ONE_RANDOM, isForOne);
        // The music goes to the start of the 200 ms warning before the spawn is created, so a
        // message for 5300 is created at 5100.
        music.position = time - 200;
        message.createSpawn();
    }

    static Ammo[] shots => [.. scene.ammoManager.actorList.Cast<Ammo>()];

    [Fact]
    public void A_side_fires_every_second_step_from_the_time_of_its_message()
    {
        var square = wave((ModelParamEnum.SIZE, "200"));
        tell(4900, "right");
        // This message comes due at 4900, before the wave's own time of 5000, and is expected to
        // start nothing.
        showAll(4700, 5000);
        Assert.False(square.isShooting());
        tell(5300, "right");
        showAll(5100, 5270);
        Assert.Empty(shots);
        showAll(5280, 5900);
        // The side fires from 5300 for the 500 ms of the hold. That is about 30 steps of a
        // sixtieth of a second, so one shot in two steps makes about 15.
        Assert.InRange(shots.Length, 13, 17);
        Assert.All(shots, shot => Assert.Equal((5, 0), velocityOf(shot)));
        Assert.Equal(150, square.weapon.startOffset.x, 2);
        Assert.False(square.isShooting());
    }

    [Fact]
    public void One_message_after_another_finds_sides_that_are_free()
    {
        var square = wave((ModelParamEnum.STATIC, "true"));
        show(5000);
        for (var i = 0; i < 5; i++)
        {
            // The hold of 5000 keeps earlier sides busy, so a later message for "any" has to find
            // another one.
            tell(5200, "any", hold: 5000);
            showAll(5000, 5230);
        }
        Assert.All(square.list, side => Assert.True(side.isShooting));
        Assert.False(square.effectRotate!.enabled);
    }

    [Fact]
    public void One_of_several_waves_is_asked_that_does_not_fire_yet()
    {
        SquareWave[] waves = [wave(), wave(), wave()];
        waves[1].list[0].setIsShooting(true);
        show(5000);
        tell(5200, "left", isForOne: true);
        showAll(5000, 5230);
        // Two are the wave set firing by hand and a single other one that has answered.
        Assert.Equal(2, waves.Count(square => square.isShooting()));
        Assert.False(waves[1].list[2].isShooting);
    }

    [Fact]
    public void The_second_look_fires_balls()
    {
        var meta = entry(ModelSpawnEnum.SQUARE_WAVE, 5000, (ModelParamEnum.SIZE, "-50"));
        meta.metaParams.setStringToKeyStr("visual", "FX_SQUARE_WAVE_2");
        var square = create<SquareWave>(meta);
        Assert.Equal((typeof(SquareWave2Ammo), 1), (square.weapon.ammoClass, square.scale));
    }
}
