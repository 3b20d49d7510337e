using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>Blasts, things that close in, things that turn, and what moves others.</summary>
public sealed partial class LevelSheet
{
    int saws;

    // a mirror changes which way round
    float turning(float degrees) => isMirroredX != isMirroredY ? -degrees : degrees;

    // blasts

    /// <summary>It flies to the left from here, falls, and sends a row of pillars to the left where it leaves the view. It cannot be mirrored.</summary>
    public void Bomb(float beat, float x, float y) => setPlace(add(Spawn.BOMB, beat, 0, 0), x, y);

    /// <summary>A bar from this point down to the ground, 100 wide.</summary>
    public void Pillar(float beat, float x, float y, float warn = 4, float hold = 1) => setPlace(add(Spawn.BOMB_SHOCKWAVE, beat, warn, hold), x, y);

    /// <summary>Pillars run apart from this point in steps, and hit everything from there to a side.</summary>
    public void Surge(float beat, float x, float y, ModelSide side, float warn = 4, float hold = 1)
    {
        var entry = add(Spawn.BOMB_SHOCKWAVE_GROUP, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setSide(seen(side));
    }

    /// <summary>A blade that runs from the middle to the right, at any height.</summary>
    public void Blade(float beat) => add(Spawn.SHOCKWAVE, beat, 0, 0);

    // what closes in

    /// <summary>Blades that are closed to a ring on the beat, and stay for a while. Inside is safe. One in five chooses a hero instead of this place.</summary>
    public void Ring(float beat, float x, float y, float hold = 1)
    {
        // its art takes that long to close
        const double closing = 2000;
        var ms = score.MsAt(beat);
        setPlace(place(new MetaSpawn(Spawn.RING_SHRINK), ms, closing, score.MsAt(beat + hold) - ms), x, y);
    }

    /// <summary>A border creeps in from a side while it warns, and takes 150 of the view.</summary>
    public void Border(float beat, ModelSide from, float warn = 8, float hold = 4) => add(Spawn.BORDER_APPEAR, beat, warn, hold).setSide(seen(from));

    /// <summary>Everything is hit but a circle; at size 100 its radius is 218.</summary>
    public void Island(float beat, float x, float y, float size = 100, float warn = 4, float hold = 1)
    {
        var entry = add(Spawn.CIRCLE_FROM_EDGES, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    // what turns, in degrees a step

    /// <summary>Four rays from a point.</summary>
    public void Cross(float beat, float x, float y, float degrees = 0, float turns = 0, float warn = 4, float hold = 2)
    {
        var entry = add(Spawn.LASER_4, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.ROTRATE_ITSELF_SPEED, turning(turns) * 100);
    }

    /// <summary>A bar across the whole view that turns around a point, also while it warns. At size 4 it is 25 thick.</summary>
    public void Hand(float beat, float x, float y, float degrees = 0, float turns = 0.3f, float size = 4, float warn = 4, float hold = 8)
    {
        var entry = add(Spawn.LAZER_ROTATE, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.ROTATE_SPEED, turning(turns) * 10);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>A blade on a rail through this point. It slides so far to either side, once to and fro in so many beats, until it fades out.</summary>
    public void Saw(float beat, float until, float x, float y, float degrees = 90, float reach = 200, float beats = 4, float size = 100)
    {
        var name = "saw" + saws++;
        var entry = add(Spawn.SAW_ON_RAIL, beat, 0, 0);
        Name(name);
        setPlace(entry, x, y);
        // without a turn the rail is upright
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees) - 90);
        entry.setNumberToParam(ModelParamEnum.SPEED, 0);
        entry.setNumberToParam(ModelParamEnum.WIDTH_ROTATE, reach);
        entry.setNumberToParam(ModelParamEnum.SPEED_ROTATE, 360 / (beats * 60 / (float)score.Bpm * EngineTime.STEPS_PER_SECOND));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        Tell(until, name, "fadeOut");
    }

    /// <summary>Pieces on a circle that turns.</summary>
    public void Wheel(
        float beat, float x, float y, int pieces, float radius = 150, float size = 40, float turns = 1, float warn = 4, float hold = 4,
        ModelFlashAnimation? look = null)
    {
        var entry = add(Spawn.WHEEL, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setModelToParam(ModelParamEnum.CUSTOM_CHOICE, look ?? ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1);
        entry.setNumberToParam(ModelParamEnum.NUM, pieces);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        foreach (var axis in new[] { ModelParamEnum.DIST_FROM_CENTER_X, ModelParamEnum.DIST_FROM_CENTER_Y }) entry.setNumberToParam(axis, radius);
        foreach (var axis in new[] { ModelParamEnum.ROTATION_SPEED_X, ModelParamEnum.ROTATION_SPEED_Y }) entry.setNumberToParam(axis, turning(turns));
    }

    /// <summary>A square with a gun on each side. It turns while it is awake, and fires where <see cref="Fire"/> tells it to.</summary>
    public void Guns(float beat, string name, float x, float y, float degrees = 0, float turns = 0, float size = 100, float warn = 4, float hold = 16)
    {
        var entry = add(Spawn.SQUARE_WAVE, beat, warn, hold);
        Name(name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.ROT_SPEED, turning(turns) * 10);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>The side blinks first, and even that only while the guns are awake.</summary>
    public void Fire(float beat, string guns, ModelSide side, float warn = 2, float hold = 1)
    {
        var entry = add(Spawn.SQUARE_WAVE_MSG, beat, warn, hold);
        entry.setStringToKey(ModelParamEnum.TARGET, byName(guns));
        entry.setSide(seen(side));
    }

    // what moves others

    /// <summary>Whoever has this name swings around a point by an angle.</summary>
    public void Swing(float beat, string name, float x, float y, float degrees, float hold = 4, ModelEase? ease = null)
    {
        var entry = add(Spawn.PIVOT_ROTATE, beat, 0, hold);
        entry.setStringToKey(ModelParamEnum.TARGET, byName(name));
        setPlace(entry, x, y);
        entry.getMetaParamStr("speed").setValueAsNumber(turning(degrees));
        entry.setStringToKeyStr("speedEasing", (ease ?? ModelEaseEnum.EASE_IN_OUT_SINE).id!);
    }

    /// <summary>Whoever has this name runs around a point, at its distance.</summary>
    public void Orbit(float beat, string name, float x, float y, float turns = 1, float hold = 8)
    {
        var entry = add(Spawn.PIVOT_ROTATE_POS, beat, 0, hold);
        entry.setStringToKey(ModelParamEnum.TARGET, byName(name));
        setPlace(entry, x, y);
        foreach (var key in new[] { "speedX", "speedY" }) entry.getMetaParamStr(key).setValueAsNumber(turning(turns));
    }

    /// <summary>Whoever has this name gets weight, towards any side.</summary>
    public void Weigh(float beat, string name, ModelSide towards, float pull)
    {
        var entry = addressed(Spawn.EFFECT_GRAV, beat, name);
        entry.setSide(seen(towards));
        entry.setNumberToParam(ModelParamEnum.SPEED, pull);
    }

    /// <summary>Whoever has this name flies off, in units a step.</summary>
    public void Throw(float beat, string name, float vx, float vy)
    {
        var entry = addressed(Spawn.EFFECT_VELOCITY, beat, name);
        entry.setNumberToParam(ModelParamEnum.VX, isMirroredX ? -vx : vx);
        entry.setNumberToParam(ModelParamEnum.VY, isMirroredY ? -vy : vy);
    }

    /// <summary>Whoever has this name is drawn before everything else.</summary>
    public void Front(float beat, string name) =>
        addressed(Spawn.SEND_TO_BACK_FRONT, beat, name).setStringToKeyStr("layer", ModelLayerEnum.FRONT.id!);

    MetaSpawnParamGroup addressed(ModelSpawn type, float beat, string name)
    {
        var entry = add(type, beat, 0, 0);
        entry.setStringToKey(ModelParamEnum.TARGET, byName(name));
        return entry;
    }

    // the view

    /// <summary>The view sways, until a rewind or the end.</summary>
    public void Breathe(float beat) => add(Spawn.CAM_BREATH, beat, 0, 0);

    /// <summary>From here on the view drifts, in units a step. It begins where it usually is, also after a rewind.</summary>
    public void Drift(float beat, float vx, float vy)
    {
        setPlace(add(Spawn.EFFECT_CAM_POS, beat, 0, 0), 0, 0);
        // a velocity is finer than a place
        var velocity = add(Spawn.EFFECT_CAM_MOVE, beat, 0, 0).getPosition()!;
        velocity.xRelativeToScreen.setValueAsNumber(vx);
        velocity.yRelativeToScreen.setValueAsNumber(vy);
        velocity.xUsed = velocity.yUsed = true;
    }

    /// <summary>Gives the latest entry a name by which others reach it.</summary>
    public void Name(string name) => entries[^1].getTimeline().name = name;

    public void Tell(float beat, string name, string words)
    {
        var message = add(Spawn.SPAWN_MSG, beat, 0, 0);
        message.setStringToKey(ModelParamEnum.TARGET, byName(name));
        message.setStringToKey(ModelParamEnum.TEXT, words);
    }

    /// <summary>To all that are of a kind, whatever their name.</summary>
    public void TellAll(float beat, ModelSpawn type, string words)
    {
        Tell(beat, "", words);
        entries[^1].metaParams.setStringToKey(ModelParamEnum.TARGET, ModelTargetEnum.TARGET_CLASS.id + "_" + type.id);
    }

    static string byName(string name) => ModelTargetEnum.TARGET_NAME.id + "_" + name;
}
