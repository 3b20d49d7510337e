using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The attacks of a song, written on the beats of its score. Places are those of the view, 1280 by 720; times are beats from the start of the song,
/// as are warnings and how long a strike lasts.
/// </summary>
public sealed partial class LevelSheet(Score score)
{
    public const float WIDTH = 1280, HEIGHT = 720;
    const float BAR_OF_SIXTEEN = 16;

    readonly List<MetaSpawn> entries = [];
    float[]? heard;
    bool isMirroredX, isMirroredY;

    public Score Score => score;

    // for whoever tries something and takes it back
    public int Count => entries.Count;
    public List<MetaSpawn> Since(int count) => entries[count..];
    public void Forget(int count) => entries.RemoveRange(count, entries.Count - count);
    public Section this[string name] => score.Sections.FirstOrDefault(section => section.Name == name)
        ?? throw new ArgumentException($"no part of the song is called \"{name}\": it has {string.Join(", ", score.Sections.Select(section => section.Name))}");
    public float Start(Section section) => section.FirstBar * score.BeatsPerBar;
    public float End(Section section) => section.EndBar * score.BeatsPerBar;

    /// <summary>Beats of a pattern like those of the drums: sixteenths, a bar between two strokes, again and again through the section.</summary>
    public IEnumerable<(int Index, float Beat)> Hits(Section section, string pattern, int fromBar = 0, int bars = int.MaxValue)
    {
        var bar = pattern.Split('|');
        var count = 0;
        for (var i = fromBar; i < Math.Min(section.Bars, (long)fromBar + bars); i++)
        {
            var letters = bar[i % bar.Length];
            for (var step = 0; step < letters.Length; step++)
                if (letters[step] != '.')
                    yield return (count++, (section.FirstBar + i) * score.BeatsPerBar + step * score.BeatsPerBar / BAR_OF_SIXTEEN);
        }
    }

    /// <summary>The nearest beat on which somebody plays, if there is one close by.</summary>
    public float Heard(float beat)
    {
        const float close = 0.51f;
        heard ??= score.Beats(Role.Kick, Role.Snare, Role.Bass, Role.Lead, Role.Chords, Role.Arp);
        var nearest = heard.Length == 0 ? beat : heard.MinBy(note => MathF.Abs(note - beat));
        return MathF.Abs(nearest - beat) < close ? nearest : beat;
    }

    /// <summary>Left and right change places in all that is written inside.</summary>
    public void MirrorX(Action write)
    {
        isMirroredX = !isMirroredX;
        write();
        isMirroredX = !isMirroredX;
    }

    /// <summary>Above and below change places.</summary>
    public void MirrorY(Action write)
    {
        isMirroredY = !isMirroredY;
        write();
        isMirroredY = !isMirroredY;
    }

    // beams

    /// <summary>A ray across the whole view. It points to a side, at a height or a distance from the left.</summary>
    public void Beam(float beat, ModelSide towards, float place, float size = 100, float warn = 4, float hold = 0.75f)
    {
        var entry = add(Spawn.BEAM_ON_CAMEDGE, beat, warn, hold);
        setLane(entry, towards, place);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>A ray from a point.</summary>
    public void Ray(float beat, float x, float y, float degrees, float size = 100, float warn = 4, float hold = 0.75f)
    {
        var entry = add(Spawn.BEAM_FROMANYWHERE, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>Rays from a point into all directions.</summary>
    public void Star(float beat, float x, float y, int rays, float degrees = 0, float warn = 4, float hold = 0.75f)
    {
        var entry = add(Spawn.BEAM_GROUP, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.NUM_SPIKES, rays);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
    }

    /// <summary>
    /// A ray that moves across its own line, in units a step, until it has left the view. It moves from its warning on; the place is that of the
    /// strike. Looking along its way, it reaches to the left.
    /// </summary>
    public void Sweep(float beat, float x, float y, float moves, float speed, float size = 100, float warn = 4)
    {
        var entry = add(Spawn.BEAM_MOVING, beat, warn, 64);
        var way = speed * (float)(score.MsAt(beat) - score.MsAt(beat - warn)) * EngineTime.STEPS_PER_SECOND / 1000;
        var (sin, cos) = MathF.SinCos(moves * MathF.PI / 180);
        setPlace(entry, x - cos * way, y - sin * way);
        // a mirror changes left and right
        var isMirrored = isMirroredX != isMirroredY;
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(moves) + (isMirrored ? 180 : 0));
        entry.setBoolToKey(ModelParamEnum.REVERSE_SPEED, isMirrored);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }

    /// <summary>A slab across the whole view, 164 thick at size 100.</summary>
    public void Wall(float beat, ModelSide towards, float place, float size = 100, float warn = 4, float hold = 1)
    {
        var entry = add(Spawn.WALL, beat, warn, hold);
        setLane(entry, towards, place);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>A slab of a given thickness that comes without a blow: water, a shadow, a floor.</summary>
    public void Flood(float beat, ModelSide towards, float place, float thickness, float warn = 4, float hold = 1)
    {
        const float usual = 164;
        Wall(beat, towards, place, thickness / usual * 100, warn, hold);
        entries[^1].metaParams.setBoolToKey(ModelParamEnum.AUTO_SHAKE_CAM, false);
    }

    // things at a place

    /// <summary>A hole of that width that grows while it is open.</summary>
    public void Hole(float beat, float x, float y, float size = 180, float grows = 0.5f, float warn = 4, float hold = 3)
    {
        var entry = add(Spawn.BLACK_HOLE, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.SPEED, grows);
    }

    /// <summary>A square that turns and shoots from its corners while it is awake.</summary>
    public void Corner(float beat, float x, float y, float degrees = 0, float turns = 10, float warn = 4, float hold = 2)
    {
        var entry = add(Spawn.SQUARE_CORNER_WAVE, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.ROT_SPEED, turns);
    }

    // things that fly

    /// <summary>A spiked ball that bursts into view on the beat; its radius is <paramref name="size"/>. What looks like something else does not roll.</summary>
    public void Ball(float beat, float x, float y, float degrees, float speed = 4, float size = 26, ModelFlashAnimation? look = null)
    {
        var entry = add(Spawn.ROUND_SPIKES, beat, 0, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.DIRECTION, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        if (look == null) return;
        entry.setStringToKeyStr("visual", look.id!);
        entry.setNumberToParam(ModelParamEnum.ROTATE_SPEED, 0);
    }

    /// <summary>A small spinning square that comes from an edge.</summary>
    public void Square(float beat, ModelSide towards, float place, float speed = 5)
    {
        var entry = add(Spawn.SQUARE, beat, 0, 0);
        var side = seen(towards);
        if (side.isHorizontal()) setPlace(entry, isMirroredX != side.isRight() ? 0 : WIDTH, place);
        else setPlace(entry, place, isMirroredY != side.isDown() ? 0 : HEIGHT);
        entry.setSide(side);
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }

    /// <summary>Marks a band that something will fly through, for whoever would not see it coming.</summary>
    public void Mark(float beat, ModelSide from, float place, float radius, float warn = 2)
    {
        var entry = add(Spawn.WARNING, beat, warn, 0);
        setLane(entry, from, place);
        entry.setNumberToParam(ModelParamEnum.SIZE, radius);
    }

    /// <summary>Nothing but a beat that others can listen to: 1 small, 2 medium, 3 big, 4 for what bursts.</summary>
    public void Pulse(float beat, int strength) =>
        add(
            strength switch { 1 => Spawn.PREVIEW_BEAT_SMALL, 2 => Spawn.PREVIEW_BEAT_MEDIUM, 3 => Spawn.PREVIEW_BEAT_BIG, _ => Spawn.EXPLODING_SPIKES },
            beat, 0, 0);

    /// <summary>A word to whoever listens, so many milliseconds ahead.</summary>
    public void Order(ModelSpawn what, float beat, float ahead) => place(new MetaSpawn(what), score.MsAt(beat), ahead, 0);

    /// <summary>Whoever gets here need not start over. The last one ends the level.</summary>
    public void Checkpoint(float beat) => CheckpointAt(score.MsAt(beat));

    public void CheckpointAt(double ms, float? warning = null) =>
        place(new MetaSpawn(Spawn.CHECKPOINT), ms, warning ?? Spawn.CHECKPOINT.modelParamTimeline.warningDefault, 0);

    MetaSpawnParamGroup add(ModelSpawn type, float beat, float warn, float hold)
    {
        var ms = score.MsAt(beat);
        return place(new MetaSpawn(type), ms, ms - score.MsAt(beat - warn), score.MsAt(beat + hold) - ms);
    }

    MetaSpawnParamGroup place(MetaSpawn entry, double ms, double warning, double outro)
    {
        var timeline = entry.getTimeline();
        timeline.setTime((float)Math.Round(ms));
        // nothing can be announced before the song has begun
        timeline.setWarning((float)Math.Round(Math.Min(warning, ms - 1)));
        timeline.setOutro((float)Math.Round(outro));
        entries.Add(entry);
        return entry.metaParams;
    }

    ModelSide seen(ModelSide side) => (side.isHorizontal() ? isMirroredX : isMirroredY) ? side.getOpposite() : side;
    float turned(float degrees) => (isMirroredX ? 180 - degrees : degrees) * (isMirroredY ? -1 : 1);

    void setLane(MetaSpawnParamGroup entry, ModelSide towards, float place)
    {
        entry.setSide(seen(towards));
        if (towards.isHorizontal()) entry.setY((int)(isMirroredY ? HEIGHT - place : place));
        else entry.setX((int)(isMirroredX ? WIDTH - place : place));
    }

    void setPlace(MetaSpawnParamGroup entry, float x, float y)
    {
        entry.setX((int)(isMirroredX ? WIDTH - x : x));
        entry.setY((int)(isMirroredY ? HEIGHT - y : y));
    }

    /// <summary>In the order in which they must be created.</summary>
    public MetaSong Write()
    {
        var song = new MetaSong([.. entries.OrderBy(entry => entry.getTimeline().timeWithWarning())]) { songName = score.Name };
        song.RefreshReferences();
        for (var i = 0; i < song.allSpawnsInOrder!.Count; i++) song.allSpawnsInOrder[i].idInSong = i;
        return song;
    }
}
