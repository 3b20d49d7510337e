using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>Bars of a length, poles that stand and fall, and blocks that stay.</summary>
public sealed partial class LevelSheet
{
    int blocks;

    /// <summary>Beats that last at least as long, on whole ones.</summary>
    public float BeatsFor(float seconds) => MathF.Ceiling(seconds * score.Bpm / 60);

    /// <summary>A bar of a given length from a point.</summary>
    public void Bar(float beat, float x, float y, float degrees, float length, float size = 100, float warn = 4, float hold = 0.75f)
    {
        var entry = add(Spawn.BEAM_BORDERLESS, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.HEIGHT, length);
    }

    /// <summary>A bar that grows out of the floor, or down from the ceiling.</summary>
    public void Stake(float beat, bool isOnFloor, float x, float length, float size = 100, float warn = 4, float hold = 0.75f)
    {
        const float outside = 20;
        Bar(beat, x, isOnFloor ? HEIGHT + outside : -outside, isOnFloor ? 270 : 90, length + outside, size, warn, hold);
    }

    /// <summary>A ball that crosses from one side to the other, more or less straight.</summary>
    public void Fly(float beat, bool isFromLeft, float y, float speed, float size, float turn = 0, ModelFlashAnimation? look = null)
    {
        const float edge = 12;
        Ball(beat, isFromLeft ? edge : WIDTH - edge, Math.Clamp(y, edge, HEIGHT - edge), (isFromLeft ? 0 : 180) + turn, speed, size, look);
    }

    /// <summary>
    /// A pole with a knob at this place, which stands on the floor or hangs from the ceiling, and after its time falls away to a side.
    /// </summary>
    public void Pole(float beat, bool stands, float x, float y, bool fallsRight, bool hasSpikes = false, float warn = 4, float hold = 1)
    {
        // it shoots out of its knob for a moment before it hurts
        const float late = 18f / EngineTime.STEPS_PER_SECOND;
        var entry = add(hasSpikes ? Spawn.WALL_WITH_ROUND_2 : Spawn.WALL_WITH_ROUND_TOP, beat - late * score.Bpm / 60, warn, hold);
        setPlace(entry, x, y);
        entry.setSide(seen(stands ? Side.UP : Side.DOWN));
        entry.setModelToParam(ModelParamEnum.DIRECTION_SELECT, fallsRight != isMirroredX ? ModelDirectionEnum.RIGHT : ModelDirectionEnum.LEFT);
        if (!hasSpikes) return;
        entry.setBoolToKey(ModelParamEnum.SHOWSPIKES, true);
        entry.setNumberToParam(ModelParamEnum.SIZE, 100);
    }

    /// <summary>A bar that reaches from its head into a direction without an end, and sets off after its strike.</summary>
    public void Oar(float beat, float x, float y, float degrees, float moves, float warn = 4, float hold = 2)
    {
        var entry = add(Spawn.WALL_WITH_ROUND_TOP_ON_MSG, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees) + 180);
        entry.setNumberToParam(ModelParamEnum.DIRECTION_MOVE, turned(moves));
        entry.setBoolToKey(ModelParamEnum.START_MOVING_AFTER_WARNING, true);
    }

    /// <summary>A block that pops up and stays for some beats.</summary>
    public void Block(float beat, float x, float y, float size = 90, float hold = 4)
    {
        var name = "block" + blocks++;
        var entry = add(Spawn.SQUARE_APPEAR_STAY, beat, 0, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entries[^1].getTimeline().name = name;
        // it goes when another of its name comes, and this one shows nothing
        var nothing = add(Spawn.WARNING, beat + hold, 0, 0);
        setLane(nothing, Side.LEFT, 0);
        nothing.setNumberToParam(ModelParamEnum.SIZE, 0);
        var end = entries[^1].getTimeline();
        end.name = name;
        end.modelUnique = ModelTimelineUniqueEnum.DESTROY_NAME;
        end.modelUniqueId = end.modelUnique.indexInEnum;
    }

    /// <summary>A ball that flies behind everything.</summary>
    public void Shadow(float beat, float x, float y, float degrees, float speed = 4, float size = 26)
    {
        var entry = add(Spawn.ROUND_SPIKES_UNDER, beat, 0, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.DIRECTION, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }
}
