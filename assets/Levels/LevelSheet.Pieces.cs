using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>Spiders and their web, what falls in a cavern, and the moves of a fighter.</summary>
public sealed partial class LevelSheet
{
    const string WEB = "web";

    // a web

    /// <summary>It lies behind everything, and waits for words. A newer one takes its place.</summary>
    public void Web(float beat, float until, bool isShown = true, bool isHardcore = false, float x = WIDTH / 2, float y = HEIGHT / 2)
    {
        var entry = add(Spawn.SPIDER_BG, beat, 0, until - beat);
        Name(WEB);
        setPlace(entry, x, y);
        entry.getMetaParamStr("hardcore").setValue(isHardcore ? "true" : "false");
        if (isShown) Tell(beat + 0.1f, WEB, "instantShow");
    }

    /// <summary>A pattern of cells strikes from this beat on for a second: "quad1" and "quad2" are chequered, "random1" and "random2" loose.</summary>
    public void Weave(float beat, string pattern, bool isHardcore = false) => Tell(beat - beatsOf(isHardcore ? 750 : 1500), WEB, pattern);

    /// <summary>Any cell of the web.</summary>
    public void Cell(float beat, float warn = 4, float hold = 2) =>
        add(Spawn.SPIDER_BG_MSG, beat, warn, hold).setBoolToKey(ModelParamEnum.PICK_ONLY_ONE_RANDOM, true);

    /// <summary>This cell of the web. Rings of twelve, from the middle outwards.</summary>
    public void CellAt(float beat, int cell, float warn = 4, float hold = 1)
    {
        var entry = add(Spawn.SPIDER_BG_MSG, beat, warn, hold);
        entry.setBoolToKey(ModelParamEnum.PICK_ONLY_ONE_RANDOM, false);
        entry.setNumberToParam(ModelParamEnum.SIZE, cell);
    }

    /// <summary>A round one that is spun at a point; its radius is 120 at size 100.</summary>
    public void Spin(float beat, float x, float y, float size = 100, float warn = 4, float hold = 1)
    {
        var entry = add(Spawn.SPIDER_WEB_ATK, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>A little one waits, and on the beat falls along its thread.</summary>
    public void Dangle(float beat, float x, float y, float degrees, float speed = 3, float warn = 4) =>
        setWay(add(Spawn.SPIDER_LITTLE_ROPE, beat, warn, 0), x, y, degrees, speed);

    /// <summary>A little one walks straight on.</summary>
    public void Scuttle(float beat, float x, float y, float degrees, float speed = 3) => setWay(add(Spawn.SPIDER_LITTLE, beat, 0, 0), x, y, degrees, speed);

    void setWay(MetaSpawnParamGroup entry, float x, float y, float degrees, float speed)
    {
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }

    /// <summary>One looks in from above on the beat, anywhere.</summary>
    public void Peek(float beat) => add(Spawn.SPIDER_ANGRY, beat - beatsOf(48 * STEP_MS), 0, 0);

    /// <summary>A sign comes down; it hurts nobody.</summary>
    public void Sign(float beat, float x = WIDTH / 2, float y = 110) => setPlace(add(Spawn.SPIDER_ANIM_PANCARTE, beat, 0, 0), x, y);

    /// <summary>The camera sways more and more, until it stops with a jolt.</summary>
    public void Sway(float beat, float until) => add(Spawn.SPIDER_CAM, beat, 0, until - beat);

    // a cavern

    /// <summary>A block falls here, and cuts a ring with a radius of 145. It comes from above, or else from the left.</summary>
    public void Drop(float beat, float x, float y, bool isFromLeft = false, float warn = 4)
    {
        var entry = add(Spawn.WATER_DROP, beat, warn, 0);
        setPlace(entry, x, y);
        entry.setSide(isFromLeft ? Side.RIGHT : Side.DOWN);
    }

    /// <summary>A huge one crosses the view, and blades leap out where it lands: at this place of the floor, or of the right wall.</summary>
    public void Crash(float beat, float place, bool isOnWall = false, float warn = 4)
    {
        var entry = add(Spawn.WATER_DROP_GOLEM, beat, warn, 0);
        setPlace(entry, isOnWall ? 0 : place, isOnWall ? place : 0);
        entry.setSide(isOnWall ? Side.RIGHT : Side.DOWN);
    }

    /// <summary>A row of teeth leaps out of an edge. From above, triangles can fall out of it.</summary>
    public void Teeth(float beat, float until, ModelSide edge, string name = "", float warn = 4)
    {
        add(Spawn.CAVERN_SPIKES_FAST, beat, warn, until - beat).setSide(edge);
        Name(name);
    }

    /// <summary>The same, but it creeps in while it warns.</summary>
    public void Creep(float beat, float until, ModelSide edge, string name = "", float warn = 16)
    {
        add(Spawn.CAVERN_SPIKES_SLOW, beat, warn, until - beat).setSide(edge);
        Name(name);
    }

    /// <summary>One of eight triangles of a row lands on the beat.</summary>
    public void Fall(float beat, string row, int triangle) => Tell(beat - beatsOf(LogicTriangleSingle.FALL * STEP_MS), row, $"triangle_{triangle + 1}");

    /// <summary>A triangle whose ray strikes on each of these beats.</summary>
    public void Prism(float from, float x, float y, float degrees, params ReadOnlySpan<float> beats)
    {
        const int late = 48;
        var entry = add(Spawn.CAVERN_TRIANGLE_LASER, from, 0, 0);
        var name = "prism" + entries.Count;
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        foreach (var beat in beats) Tell(beat - beatsOf(late * STEP_MS), name, "animGlow");
    }

    /// <summary>The camera climbs through it, once it is told a "speed"; triangles on its walls answer to their numbers.</summary>
    public void Shaft(float beat, string name)
    {
        add(Spawn.CAVERN_TRIANGLE_GLOW_BUNCH, beat, 0, 0);
        Name(name);
    }

    // a circle

    /// <summary>It wanders and swells when it is told to. There is one at a time.</summary>
    public void Spikes(float beat, string name, float x, float y)
    {
        setPlace(add(Spawn.VIVIVA_CIRCLE, beat, 0, 0), x, y);
        Name(name);
    }

    /// <summary>Something is drawn in from afar, and on the beat the circle answers.</summary>
    public void Charge(float beat, string circle) => Tell(beat - beatsOf(VivivaChargingBeam.STEPS * STEP_MS), circle, "charge");

    // a fighter

    /// <summary>It is at the left edge half a second after the beat.</summary>
    public void Kick(float beat, float y, float warn = 4)
    {
        Mark(beat, Side.RIGHT, y, 100, warn);
        setPlace(add(Spawn.REZADER_KICK, beat, beatsOf(500), 0), WIDTH, y);
    }

    /// <summary>It tumbles in from the right and falls.</summary>
    public void Tumble(float beat, float y) => setPlace(add(Spawn.REZADER_BICYCLE_KICK, beat, 0, 0), WIDTH, y);

    /// <summary>Rays spread from here, 120 to either side.</summary>
    public void Uppercut(float beat, float x, float warn = 4, float hold = 1) => setPlace(add(Spawn.REZADER_UPPERCUT, beat, warn, hold), x, HEIGHT);

    /// <summary>Large balls from the lower right; there is room above.</summary>
    public void Fireball(float beat, float warn = 6, float hold = 2) => setPlace(add(Spawn.REZADER_FIREBALL, beat, warn, hold), WIDTH - 100, HEIGHT);
}
