using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>Water, what splashes in it, and walls that leave no way round.</summary>
public sealed partial class LevelSheet
{
    /// <summary>A column of balls from top to bottom that rolls in from the right.</summary>
    public void SpikeWall(float beat, int size, float speed)
    {
        var entry = add(Spawn.WALL_OF_SPIKES, beat, 0, 0);
        setPlace(entry, WIDTH + size, 0);
        entry.setNumberToParam(ModelParamEnum.NUM_SPIKES, HEIGHT / size + 1);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }
}
