using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>The attacks that grow out of single songs, and what only shows.</summary>
public sealed partial class LevelSheet
{
    /// <summary>What art takes to strike that is played freely.</summary>
    const double FREE_WARNING = 2000;

    int machines;

    float msOf(float beat, float beats) => (float)(score.MsAt(beat + beats) - score.MsAt(beat));

    // pieces that appear

    public void Piece(float beat, float x, float y, ModelFlashAnimation look, float size = 60, float turns = 0, float warn = 4, float hold = 2)
    {
        var entry = add(Spawn.FX_SQUARE_APPEAR_STAY_PREPARADISE, beat, warn, hold);
        setLook(entry, look, x, y, size);
        entry.setNumberToParam(ModelParamEnum.ROTATE_SPEED, turning(turns));
    }

    /// <summary>Squares on a grid, one after another; the first strikes on the beat.</summary>
    public void Line(
        float beat, float x, float y, float degrees, ModelFlashAnimation look, int count = 8, float size = 60, float every = 1, float bends = 0,
        float warn = 4, bool isFloored = false)
    {
        var entry = add(isFloored ? Spawn.FX_SQUARE_LINE : Spawn.FX_SQUARE_LINE_ROUNDED, beat - every, warn, 0);
        setLook(entry, look, x, y, size);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.BPM, 60_000 / msOf(beat, every));
        entry.setNumberToParam(ModelParamEnum.WIGGLE_SPEED, turning(bends));
        entry.setNumberToParam(ModelParamEnum.LIMIT, count);
    }

    /// <summary>A curve of pieces that stay for a while.</summary>
    public void Curve(
        float beat, float x, float y, float degrees, ModelFlashAnimation look, int count = 10, float size = 50, float every = 0.5f, float bends = 10,
        float warn = 4, float hold = 2)
    {
        var entry = add(Spawn.FX_SQUARE_LINE2, beat - every, warn, hold);
        setPlace(entry, x, y);
        entry.setStringToKeyStr("visual", look.id!);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.DIRECTION, turned(degrees));
        entry.getMetaParamStr("Delay").setValueAsNumber(msOf(beat, every));
        entry.setNumberToParam(ModelParamEnum.WIGGLE_SPEED, turning(bends));
        entry.setNumberToParam(ModelParamEnum.LIMIT, count);
    }

    /// <summary>A rod that turns around its first piece, in degrees a step; the pieces may sway.</summary>
    public void Rod(
        float beat, float x, float y, float degrees, int pieces, ModelFlashAnimation look, float turns = 0, float size = 44, float sways = 0,
        float warn = 4, float hold = 4) =>
        setRod(add(Spawn.FX_LINE_ROUND_SPIKES, beat, warn, hold), x, y, degrees, look, turns, size, sways).setNumberToParam(ModelParamEnum.NUM, pieces);

    /// <summary>A rod with two arms.</summary>
    public void Propeller(
        float beat, float x, float y, float degrees, int pieces, ModelFlashAnimation look, float turns = 0, float size = 44, float sways = 0,
        float warn = 4, float hold = 4)
    {
        var entry = setRod(add(Spawn.FX_LINE_DRAGON, beat, warn, hold), x, y, degrees, look, turns, size, sways);
        entry.setNumberToParam(ModelParamEnum.LEFT_NUM, pieces);
        entry.setNumberToParam(ModelParamEnum.RIGHT_NUM, pieces);
    }

    MetaSpawnParamGroup setRod(
        MetaSpawnParamGroup entry, float x, float y, float degrees, ModelFlashAnimation look, float turns, float size, float sways)
    {
        setLook(entry, look, x, y, size);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.ROTATION_SPEED, turning(turns));
        entry.setNumberToParam(ModelParamEnum.DELAY_INTRO, 0);
        entry.setNumberToParam(ModelParamEnum.DIST_BETWEEN, size * 1.1f);
        entry.setBoolToKey(ModelParamEnum.PLACE_ON_GRID, false);
        entry.setBoolToKey(ModelParamEnum.ATUO_STOP_CREATING_OUTSIDE_CAM, false);
        entry.setNumberToParam(ModelParamEnum.WIGGLE, sways);
        entry.setNumberToParam(ModelParamEnum.WIGGLE_SPEED, 4);
        entry.setNumberToParam(ModelParamEnum.WIGGLE_ROT_BETWEEN, 40);
        return entry;
    }

    /// <summary>A twisted strand, a piece after another.</summary>
    public void Strand(
        float beat, float x, float y, float degrees, int pieces = 24, float width = 70, float size = 36, float every = 0.25f, float warn = 4, float hold = 2,
        ModelFlashAnimation? look = null)
    {
        var entry = add(Spawn.DNA_LINE, beat - every, warn, hold);
        setLook(entry, look ?? ModelFlashAnimationEnum.ENEMY_DNA_PARTICLE_1_ANIM, x, y, size);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.WIDTH, width);
        entry.setNumberToParam(ModelParamEnum.WIDTH_SPEED, 2.5f);
        entry.setNumberToParam(ModelParamEnum.LIMIT, pieces);
        entry.setNumberToParam(ModelParamEnum.DELAY_BETWEEN_DOT, msOf(beat, every));
        entry.setNumberToParam(ModelParamEnum.DIST_BETWEEN_DOT, size * 1.2f);
    }

    /// <summary>Hexagons across the whole view, through this point.</summary>
    public void Hexagons(float beat, float x, float y, float degrees, bool fromRight = false)
    {
        var entry = place(new MetaSpawn(Spawn.FX_HEXAGON_LINE), score.MsAt(beat) - FREE_WARNING, 0, FREE_WARNING * 2);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        var look = fromRight != isMirroredX ? ModelFlashAnimationEnum.FX_HEGAGON_LINE_REVERSE_ANIM : ModelFlashAnimationEnum.FX_HEGAGON_LINE_ANIM;
        entry.setStringToKeyStr("visual", look.id!);
    }

    // what dances

    /// <summary>Bars along the bottom that answer to <see cref="Tell"/>. They hurt nobody.</summary>
    public void Equalizer(float beat, float until, string name)
    {
        setPlace(add(Spawn.EQUALIZER, beat, 0, until - beat), WIDTH / 2, HEIGHT);
        Name(name);
    }

    /// <summary>The same with a dance of its own.</summary>
    public void Dance(float beat, ModelFlashAnimation look, float hold = 4)
    {
        var entry = add(Spawn.EQUALIZER_ANIM, beat, 0, hold);
        setPlace(entry, WIDTH / 2, HEIGHT);
        entry.setStringToKeyStr("visual", look.id!);
    }

    /// <summary>Spiked bars in a row whose length dances between two.</summary>
    public void Spectrum(float beat, float x, float y, float degrees, float from = 150, float to = 450, float size = 100, float warn = 4, float hold = 8)
    {
        var entry = add(Spawn.FX_SPECTRUM_BAR, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, (turned(degrees) % 360 + 360) % 360);
        entry.setNumberToParam(ModelParamEnum.WIDTH, from);
        entry.setNumberToParam(ModelParamEnum.WIDTH_RANDOM, to - from);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>It stands ready for two beats at least, comes out on each of these beats, and stays out for a while.</summary>
    public void Piston(float from, float until, float x, float y, float degrees, float size, float hold, params ReadOnlySpan<float> beats)
    {
        const double thrust = 5 * 1000 / 60.0;
        var name = "piston" + machines++;
        var entry = add(Spawn.FX_PISTON, from, 0, 0);
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        if (size > 100) entry.setStringToKeyStr("visual", ModelFlashAnimationEnum.FX_PISTON_2_ANIM.id!);
        foreach (var beat in beats)
        {
            Tell(beat, name, "expand");
            entries[^1].getTimeline().addTime((float)-thrust);
            Tell(beat + hold, name, "retract");
        }
        Tell(until, name, "fadeOut");
    }

    /// <summary>A cross that answers to <see cref="Tell"/>, and stays until it is told to fade out.</summary>
    public void Plus(float beat, string name, float x, float y, float size = 100, float warn = 4)
    {
        var entry = add(Spawn.FX_PLUS, beat, warn, 0);
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    // what bursts and streams

    /// <summary>Two rings of shots.</summary>
    public void Bubble(float beat, float x, float y, int shots = 8, float degrees = 0, float speed = 8, float warn = 4)
    {
        var entry = add(Spawn.FX_BUBBLE, beat, warn, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.NUM_SPIKES, shots);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }

    /// <summary>Balls stream across a band for a while, one a step.</summary>
    public void Avalanche(float beat, float x, float y, float degrees, float width = 300, float speed = 6, float hold = 2)
    {
        var entry = add(Spawn.FX_AVALANCHE, beat, 0, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
        entry.setNumberToParam(ModelParamEnum.WIDTH, width);
    }

    /// <summary>A large ball that sheds small ones.</summary>
    public void Comet(float beat, float x, float y, float degrees, float speed = 7)
    {
        var entry = add(Spawn.FX_SHOOTING_STAR, beat, 0, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }

    /// <summary>A bone grows out of a point, asleep at first, rebounds from the walls, and is pulled together after a while.</summary>
    public void Bone(float beat, float x, float y, float degrees, float speed = 4, float warn = 4, float hold = 4)
    {
        var entry = add(Spawn.BONE_SKELETON_BEAM, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
        entry.setNumberToParam(ModelParamEnum.SPEED_DESTROY, 5);
    }

    /// <summary>Squares draw triangles within triangles, or whatever comes of more corners.</summary>
    public void Fractal(float beat, float x, float y, float size, float degrees = -90, int corners = 3, float part = 0.5f, float warn = 8, float hold = 8)
    {
        var entry = add(Spawn.FX_CHAOS_GAME, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.NUM_POINTS, corners);
        entry.setNumberToParam(ModelParamEnum.MOVE_SCALE, part);
    }

    /// <summary>A cannon that answers to <see cref="Tell"/>.</summary>
    public void Cannon(float beat, float until, string name, float x, float y, float degrees, ModelFlashAnimation? ball = null)
    {
        var entry = add(Spawn.FX_DERIR_CANNON, beat, 4, until - beat);
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setStringToKeyStr("visual", (ball ?? ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM).id!);
    }

    /// <summary>A ball that sweeps on two waves around a point, in degrees a step.</summary>
    public void Diamond(float beat, float x, float y, float wide, float high, float turnsX, float turnsY, float size = 150, float warn = 4, float hold = 8)
    {
        var entry = add(Spawn.FX_DERIR_DIAMOND, beat, warn, hold);
        setPlace(entry, x, y);
        foreach (var (key, value) in new[]
        {
            ("speedRotX", turnsX), ("speedRotY", turnsY), ("xDistance", isMirroredX ? -wide : wide), ("yDistance", isMirroredY ? -high : high), ("size", size),
        }) entry.getMetaParamStr(key).setValueAsNumber(value);
    }

    // the deep

    /// <summary>Something huge comes up, and three quarters of a second later bursts into a shape that reaches five times as far as its size.</summary>
    public void Whale(float beat, float x, float y, ModelFlashAnimation shape, float size = 50, float warn = 4)
    {
        const double stays = 775;
        var ms = score.MsAt(beat);
        setShape(place(new MetaSpawn(Spawn.LUNAR_WHALE), ms, ms - score.MsAt(beat - warn), stays), shape, x, y, size);
    }

    /// <summary>The shape alone. It flies out at once, and is back after so many beats.</summary>
    public void Burst(float beat, float x, float y, ModelFlashAnimation shape, float size = 50, float beats = 4) =>
        setShape(add(Spawn.LUNAR_WHALE_EXPLOSION, beat + beats, beats, 1), shape, x, y, size);

    /// <summary>A beam across the view that falls away, in this direction.</summary>
    public void Girder(float beat, float x, float y, float falls = 90, float warn = 4, float hold = 1.5f)
    {
        var entry = add(Spawn.LUNAR_WHALE_BAR, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(falls));
    }

    void setShape(MetaSpawnParamGroup entry, ModelFlashAnimation shape, float x, float y, float size) => setLook(entry, shape, x, y, size);

    void setLook(MetaSpawnParamGroup entry, ModelFlashAnimation look, float x, float y, float size)
    {
        setPlace(entry, x, y);
        entry.setModelToParam(ModelParamEnum.CUSTOM_CHOICE, look);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    // around the view

    /// <summary>Blades around the whole view; they take 40 of it.</summary>
    public void Frame(float beat, float hold = 4)
    {
        const double grows = 40 * 1000 / 60.0;
        var ms = score.MsAt(beat);
        place(new MetaSpawn(Spawn.BODER_HARDCORE), ms - grows, 0, score.MsAt(beat + hold) - ms + grows);
        entries[^1].metaParams.setX(0);
        entries[^1].metaParams.setY(0);
    }
}
