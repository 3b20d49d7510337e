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

    /// <summary>The sea rises from below to this height while it warns, and stays until it rises anew. All below it hurts.</summary>
    public void Sea(float beat, float height, float warn = 6)
    {
        // a rewind brings back what hurts for longer than a blow
        const float stays = 4;
        setPlace(add(Spawn.SUBSTEP_WATER, beat, warn, stays), WIDTH / 2, height);
    }

    /// <summary>A beam from above that strikes the sea, and makes waves.</summary>
    public void Dive(float beat, float x, float size = 150, float warn = 4, float hold = 0.75f)
    {
        var entry = add(Spawn.SUBSTEP_BEAM, beat, warn, hold);
        setLane(entry, ModelSideEnum.DOWN, x);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>A column as wide as a wall; the whole sea swings.</summary>
    public void Plunge(float beat, float x, float warn = 4, float hold = 1) => setLane(add(Spawn.SUBSTEP_WALL, beat, warn, hold), ModelSideEnum.DOWN, x);

    /// <summary>It falls from the ceiling, and bursts on the sea.</summary>
    public void Drip(float beat, float x) => setPlace(add(Spawn.SUBSTEP_DROP, beat, 0, 0), x, 0);
}
