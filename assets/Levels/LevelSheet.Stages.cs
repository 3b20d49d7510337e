using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>Places that belong to one song, and what walks through them in step with the beat.</summary>
public sealed partial class LevelSheet
{
    const string ROOMS = "rooms", TABLE = "table";
    const float STEP_MS = 1000f / EngineTime.STEPS_PER_SECOND;

    int spikeBars;

    float beatsOf(float ms) => ms * (float)score.Bpm / 60_000;

    // a tunnel

    /// <summary>It lies behind everything, and hurts nobody. Its end is here; where it is told to, it sways.</summary>
    public void Tunnel(float beat, float until, float x, float y, float degrees = 0, params ReadOnlySpan<float> sways)
    {
        // so soon that a rewind to this beat brings it back
        const float fades = 900;
        var entry = add(Spawn.FX_INTO_THE_ZONE_BACK, beat, Math.Min(beatsOf(fades), beat), until - beat);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, degrees);
        Name("tunnel" + entries.Count);
        var name = entries[^1].getTimeline().name;
        foreach (var sway in sways) Tell(sway, name, "goNuts");
    }

    /// <summary>Squares sink into the distance here. They hurt nobody.</summary>
    public void Sink(float beat, float until, float x, float y) => setPlace(add(Spawn.FX_INTO_THE_ZONE_SQAURE_IN, beat, 2, until - beat), x, y);

    // a honeycomb

    /// <summary>The camera stands in its first rooms.</summary>
    public void Honeycomb(float beat)
    {
        add(Spawn.DAVEZEZ_STAGE, beat, 0, 0);
        Name(ROOMS);
    }

    /// <summary>Sends the camera on: "ToRoom0" slowly to the right, "ToRoom2" down, "ToRoom3" far to the right again.</summary>
    public void Travel(float beat, string words) => Tell(beat, ROOMS, words);

    /// <summary>One of four columns of rooms strikes.</summary>
    public void Rooms(float beat, float warn = 4)
    {
        // from the word to the blow
        const int late = 2;
        add(Spawn.DAVEZEZ_ROOM_MSG, beat - beatsOf(late * STEP_MS), warn, 0);
    }

    /// <summary>All blades draw in, go round by a side, and are out again on the beat.</summary>
    public void Turn(float beat)
    {
        const int steps = 99;
        Tell(beat - beatsOf(steps * STEP_MS), ROOMS, "rotateAll");
    }

    /// <summary>The last rooms around the middle; they turn by so much a step, and are gone a while after the end.</summary>
    public void LastRooms(float beat, float until, float turns)
    {
        add(Spawn.DAVEZEZ_STAGE_END, beat, 0, 0);
        Name(ROOMS);
        Tell(beat + 0.1f, ROOMS, "rotateSpeed_" + turns.ToString(System.Globalization.CultureInfo.InvariantCulture));
        Tell(until, ROOMS, "fadeOut");
    }

    // a table

    /// <summary>Black holes wander over its plates.</summary>
    public void Table(float beat)
    {
        add(Spawn.TRY_THIS_STAGE, beat, 0, 0);
        Name(TABLE);
    }

    public void Serve(float beat, string words) => Tell(beat, TABLE, words);

    /// <summary>Plates are laid, and taken away.</summary>
    public void LayTable(float beat) => add(Spawn.TRY_THIS_STAGE_INTRO, beat, 0, 0);

    /// <summary>Every other hole of the table opens, or all of them, or one of its own.</summary>
    public void Open(float beat, bool isAll = false, float warn = 4, float hold = 1, string who = TABLE)
    {
        // they are open only some steps after they were told to
        var opening = beatsOf(TryThisBlackHole.FRAME_IDLE * STEP_MS);
        var entry = add(Spawn.TRY_THIS_BLACK_HOLE_MSG, beat - opening, warn - opening, hold + opening);
        entry.setStringToKey(ModelParamEnum.TARGET, byName(who));
        entry.setBoolToKey(ModelParamEnum.IS_HALF, !isAll);
    }

    /// <summary>A hole of its own, which wanders until it is told to open.</summary>
    public void Taste(float beat, string name, float x, float y, float size = 200, float width = 120, float height = 60)
    {
        var entry = add(Spawn.TRY_THIS_BLACK_HOLE, beat, 0, 0);
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.getMetaParamStr("xDistance").setValueAsNumber(width);
        entry.getMetaParamStr("yDistance").setValueAsNumber(height);
        entry.setBoolToKey(ModelParamEnum.FADE_IN_ALPHA, true);
    }

    // tiles

    /// <summary>A line two squares wide walks in from an edge, or from a place, and the first one strikes on the beat.</summary>
    public void Checkers(
        float beat, ModelSide towards, float x, float y, float size = 60, float every = 0.5f, bool isFromEdge = true, float warn = 4, float hold = 1,
        params ReadOnlySpan<float> turns)
    {
        setChecker(add(Spawn.FX_VARDUM_CHECKER, beat, warn, hold), towards, x, y, size, every, beat, isFromEdge);
        if (turns.Length == 0) return;
        var name = "tiles" + entries.Count;
        Name(name);
        foreach (var turn in turns) Tell(turn - warn, name, "turn");
    }

    /// <summary>Rows that get longer and longer.</summary>
    public void Wedge(
        float beat, ModelSide towards, float x, float y, float size = 60, float every = 1, bool isFromEdge = true, float warn = 4, float hold = 0.5f) =>
        setChecker(add(Spawn.FX_VARDUM_CHECKER_WALL, beat, warn, hold), towards, x, y, size, every, beat, isFromEdge);

    void setChecker(MetaSpawnParamGroup entry, ModelSide towards, float x, float y, float size, float every, float beat, bool isFromEdge)
    {
        setPlace(entry, x, y);
        entry.setSide(seen(towards));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.BPM, 60_000 / msOf(beat, every));
        entry.setBoolToKey(ModelParamEnum.START_FROM_EDGE, isFromEdge);
    }

    /// <summary>A bar of spikes is out on the beat, and dances on each of these beats.</summary>
    public void SpikeBar(float beat, float x, float y, float degrees, float size = 100, float hold = 2, bool isOther = false, params ReadOnlySpan<float> dances)
    {
        const int comes = 61;
        var early = beatsOf(comes * STEP_MS);
        var name = "spikes" + spikeBars++;
        var entry = add(Spawn.LAST_TILE_SPIKE_BAR, beat - early, 0, hold + early);
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        if (isOther) entry.setStringToKeyStr("visual", ModelFlashAnimationEnum.ENEMY_SPIKE_BAR_2.id!);
        foreach (var dance in dances) Tell(dance, name, "dance");
    }

    /// <summary>A spiked ball grows at a place, and speeds away on the beat.</summary>
    public void Dart(float beat, float x, float y, float degrees, float size = 160, float speed = 0.3f, float warn = 4)
    {
        var entry = add(Spawn.FX_CITY_DIAMOND_STRAIGHT, beat, warn, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }
}
