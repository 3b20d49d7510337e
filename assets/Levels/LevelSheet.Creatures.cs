using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>What comes alive, what bursts, and what tells where to go.</summary>
public sealed partial class LevelSheet
{
    int creatures;

    /// <summary>A bar of spikes that reaches 760 into the view from a side, 80 thick; both shrink with its size. Its teeth dance every so many beats.</summary>
    public void Spikes(float beat, ModelSide from, float place, float size = 100, float warn = 4, float hold = 3, float dances = 1, bool isSecondLook = false)
    {
        var name = "spikes" + creatures++;
        var entry = add(Spawn.SPIKE_BAR, beat, warn, hold);
        Name(name);
        if (from.isHorizontal()) setPlace(entry, from.isLeft() ? 0 : WIDTH, place);
        else setPlace(entry, place, from.isUp() ? 0 : HEIGHT);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(from.getOpposite().getAngle()));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        if (isSecondLook) entry.setStringToKeyStr("visual", ModelFlashAnimationEnum.ENEMY_SPIKE_BAR_2.id!);
        if (dances <= 0) return;
        for (var dance = dances; dance < hold; dance += dances) Tell(beat + dance, name, "dance");
    }

    /// <summary>A big arrow that hurts nobody.</summary>
    public void Arrow(float beat, ModelSide towards, float x = WIDTH / 2, float y = HEIGHT / 2, float hold = 4)
    {
        var entry = add(Spawn.ONTHERUN_GO, beat, 0, hold);
        setPlace(entry, x, y);
        entry.setSide(seen(towards));
    }

    /// <summary>A snake that swims in waves of so many beats.</summary>
    public void Snake(float beat, float x, float y, float degrees, float speed = 5, float wave = 60, float beats = 4)
    {
        var entry = add(Spawn.PYRAMID_SNAKE, beat, 0, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
        entry.setNumberToParam(ModelParamEnum.WIGGLE_ANGLE, turning(wave));
        entry.setNumberToParam(ModelParamEnum.WIGGLE_SPEED, 360 / (beats * 60 / (float)score.Bpm * EngineTime.STEPS_PER_SECOND));
    }

    /// <summary>
    /// A capsule that tumbles away from here, 240 units at size 100 in so many beats, and fades out in the end. On the beat it lands for the first
    /// time.
    /// </summary>
    public void Pill(float beat, float until, float x, float y, float degrees, float size = 100, float beats = 2)
    {
        // it rests between two tumbles, and begins in the middle of one
        const float rest = 0.196f;
        const int begins = 40;
        var name = "pill" + creatures++;
        var fps = (CreatureArt.TUMBLE - 1) / (beats * 60 / (float)score.Bpm - rest);
        var entry = place(new MetaSpawn(Spawn.PILLS), score.MsAt(beat) - (CreatureArt.TUMBLE - begins) / fps * 1000, 0, 0);
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.BPM, fps);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        Tell(until, name, "fadeOut");
    }

    /// <summary>A spiked ball glides here, swells, and bursts into a ring of shots.</summary>
    public void Burst(float beat, float x, float y, int shots = 8, float degrees = 0, ModelSide? from = null, float warn = 4)
    {
        var entry = add(Spawn.EXPLODING_SPIKES, beat, warn, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.NUM_SPIKES, shots);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setSide(seen(from ?? Side.RIGHT));
    }

    /// <summary>A huge one swells right of the middle for five seconds, and throws eleven rings.</summary>
    public void Nova(float beat) => setPlace(place(new MetaSpawn(Spawn.EXPLODING_SPIKES_BIG), score.MsAt(beat), 5000, 0), WIDTH, HEIGHT / 2);

    /// <summary>A triangle glides in from the right, and fires rows of three to the left.</summary>
    public void Triangle(float beat, float x, float y, float warn = 4, float hold = 1) => setPlace(add(Spawn.TRIANGLE_SHOOT, beat, warn, hold), x, y);

    /// <summary>It swims in from a side with a stroke every so many beats, and turns where it wants to.</summary>
    public void Squid(float beat, ModelSide from, float place, float beats = 2)
    {
        var entry = add(Spawn.TRIANGLE_SQUID, beat, 0, 0);
        setLane(entry, from, place);
        entry.setSide(seen(from));
        entry.setNumberToParam(ModelParamEnum.SPEED, beats * 60_000 / (float)score.Bpm);
    }

    /// <summary>A burner drives to the left along this height, and its jet sways above it.</summary>
    public void Burner(float beat, float y = HEIGHT - 24) => setPlace(add(Spawn.FLAME_THROWER, beat, 0, 0), WIDTH, y);

    /// <summary>The picture jerks away from a side.</summary>
    public void Jerk(float beat, ModelSide from, float force = 12)
    {
        var entry = add(Spawn.EFFECT_CAM_BEAT, beat, 0, 0);
        entry.setSide(seen(from));
        entry.setNumberToParam(ModelParamEnum.SPEED, force);
    }

    /// <summary>Whoever has this name goes to a point.</summary>
    public void Slide(float beat, string name, float x, float y, float hold = 2, ModelEase? ease = null)
    {
        var entry = add(Spawn.APPLY_EASING, beat, 0, hold);
        entry.setStringToKey(ModelParamEnum.TARGET, byName(name));
        setPlace(entry, x, y);
        entry.setStringToKeyStr("easing", (ease ?? ModelEaseEnum.EASE_IN_OUT_CUBIC).id!);
    }
}
