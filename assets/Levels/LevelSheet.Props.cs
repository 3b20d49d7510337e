using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>Things that belong to one song. Those that stay answer to <see cref="Tell"/> by the name that they are given.</summary>
public sealed partial class LevelSheet
{
    int pieces;

    MetaSpawnParamGroup addNamed(ModelSpawn type, float beat, float warn, float hold, out string name)
    {
        var entry = add(type, beat, warn, hold);
        Name(name = "piece" + pieces++);
        return entry;
    }

    void setNumber(MetaSpawnParamGroup entry, string key, float value) => entry.getMetaParamStr(key).setValueAsNumber(value);

    /// <summary>A line of words below.</summary>
    public void Say(float beat, string text, float hold = 8) => add(Spawn.TEXT_ON_BOTTOM, beat, 0, hold).setStringToKey(ModelParamEnum.TEXT, text);

    // in a honeycomb

    /// <summary>The rows of rooms above and below the first one light up.</summary>
    public void Cells(float beat, float warn = 4) => add(Spawn.DAVEZEZ_INTRO, beat, warn, 1);

    /// <summary>A row of stings across the view. Every other one comes half a second later.</summary>
    public void Stings(float beat, float y, float warn = 4)
    {
        const double stays = 1900;
        var ms = score.MsAt(beat);
        setPlace(place(new MetaSpawn(Spawn.DAVEZEZ_TRIANGLE_LINE), ms, ms - score.MsAt(beat - warn), stays), WIDTH / 2, y);
    }

    /// <summary>A hole that grows from one width to another.</summary>
    public void Nectar(float beat, float x, float y, float size = 180, float sizeMax = 280, float warn = 4, float hold = 3)
    {
        var entry = add(Spawn.DAVEZEZ_BLACK_HOLE, beat, warn, hold);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setNumberToParam(ModelParamEnum.SIZE_MAX, sizeMax);
    }

    /// <summary>Walls grow out of the middle for ten seconds after this. One side of six is open.</summary>
    public void LastCell(float beat, float warn = 4) => add(Spawn.DAVEZEZ_HEXAGON_END, beat, warn, 0);

    // on a table

    /// <summary>Thrown to this edge, at a height or a distance from the left. It strikes all along the edge.</summary>
    public void Mill(float beat, ModelSide towards, float place, float warn = 4) => throwTo(Spawn.TRY_THIS_GRENADE, beat, towards, place, warn);

    void throwTo(ModelSpawn type, float beat, ModelSide towards, float place, float warn)
    {
        var entry = add(type, beat, warn, 0);
        if (towards.isHorizontal()) setPlace(entry, WIDTH / 2, place);
        else setPlace(entry, place, HEIGHT / 2);
        entry.setSide(seen(towards));
    }

    // on a board

    /// <summary>She stands in the middle, and with every so many beats a ring of men moves out from her.</summary>
    public void Queen(float beat, float until, float every = 1, float ring = 16)
    {
        addNamed(Spawn.FX_VARDUM_MID_BOSS, beat, 0, until - beat, out var name);
        for (var step = beat + every; step < until; step += every)
        {
            Tell(step, name, "beat");
            if ((step - beat) % ring == 0) Tell(step, name, "squares1");
        }
        Tell(until, name, "deleteAll");
        Tell(until, name, "out");
    }

    // in a workshop

    /// <summary>Four saws in a row of 640, around a place of the view. They jolt on some beats.</summary>
    public void Friends(float beat, float until, float x, float y, float degrees = 0, float every = 4, float warn = 4)
    {
        var entry = addNamed(Spawn.COOL_FRIENDS_SAW, beat, warn, 0, out var name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        for (var jolt = beat + every; jolt < until; jolt += every) Tell(jolt, name, "animBump");
        Tell(until, name, "fadeOut");
    }

    /// <summary>Along the bottom, with teeth up to 118. It runs and stands in turn, for so many beats.</summary>
    public void Belt(float beat, float until, float runs = 8, float stands = 8, float warn = 4)
    {
        addNamed(Spawn.COOL_FRIEND_BELT, beat, warn, 0, out var name);
        for (var start = beat; start < until; start += runs + stands)
        {
            Tell(start, name, "playBelt");
            if (start + runs < until) Tell(start + runs, name, "stopBelt");
        }
        Tell(until, name, "fadeOut");
    }

    /// <summary>It comes up here and rolls away, 420 wide and half as high.</summary>
    public void HugeSaw(float beat, float x, bool rollsRight, float warn = 4, float hold = 8)
    {
        var entry = add(Spawn.COOL_FRIEND_HUGE_SAW, beat, warn, hold);
        setPlace(entry, x, HEIGHT);
        entry.setBoolToKey(ModelParamEnum.REVERSED, rollsRight != isMirroredX);
    }

    // in a kitchen

    /// <summary>A flask flies in from the right at this height, and breaks on the floor on the beat. Waves run apart from there, and leave a valley.</summary>
    public void Lob(float beat, float y)
    {
        var steps = 0;
        for (float vy = -4, at = y; at < HEIGHT; steps++) at += vy += 0.1f;
        setPlace(place(new MetaSpawn(Spawn.QOL_BOMB_GOLEM), score.MsAt(beat) - steps * STEP_MS, 0, 0), WIDTH, y);
    }

    /// <summary>Thrown to this edge, where a hole opens.</summary>
    public void Pomelo(float beat, ModelSide towards, float place, float warn = 4) => throwTo(Spawn.QOL_BOMB, beat, towards, place, warn);

    /// <summary>A flask boils over into a direction. In the end it may break, and then waves run apart from it.</summary>
    public void Flask(float beat, float x, float y, float degrees = 0, float warn = 4, float hold = 6, bool breaks = false)
    {
        var entry = addNamed(Spawn.QOL_POTION, beat, warn, hold, out var name);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, isMirroredX ? -degrees : degrees);
        if (!breaks) return;
        // these warn of the waves, which are no others
        Surge(beat + hold, x, y, ModelSideEnum.DOWN);
        Tell(beat + hold, name, "explodeNoShockwave");
    }

    /// <summary>Four in one. It turns faster and faster, and falls in the end.</summary>
    public void Flasks(float beat, float x, float y, float warn = 6, float hold = 12)
    {
        setPlace(addNamed(Spawn.QOL_POTION_4, beat, warn, hold + 8, out var name), x, y);
        for (var faster = beat + 4; faster < beat + hold; faster += 4) Tell(faster, name, "rotate");
        Tell(beat + hold, name, "fall");
    }

    /// <summary>It stays near the middle, and changes sides every so many beats.</summary>
    public void Dropper(float beat, float until, float x, float y, float every = 4, float warn = 4)
    {
        setPlace(addNamed(Spawn.QOL_IMP, beat, warn, until - beat, out var name), x, y);
        var isLeft = x > WIDTH / 2;
        for (var turn = beat + every; turn < until; turn += every, isLeft = !isLeft) Tell(turn, name, isLeft != isMirroredX ? "left" : "right");
        Tell(until - every / 2, name, "wtf");
    }

    /// <summary>Something heavy rises to this height, and runs off after a while.</summary>
    public void Quicksilver(float beat, float height, float warn = 6, float hold = 8) => setPlace(add(Spawn.QOL_WATER, beat, warn, hold), WIDTH / 2, height);

    // at a court

    /// <summary>A pot comes down here, and begins to pour two seconds after the beat.</summary>
    public void Pot(float beat, float x, float y, float warn = 4)
    {
        const double pours = 2900;
        var ms = score.MsAt(beat);
        setPlace(place(new MetaSpawn(Spawn.TELVO_CAULDRON), ms, ms - score.MsAt(beat - warn), pours), x, y);
    }

    /// <summary>Clippings fly out of its bell on the beat.</summary>
    public void Trumpet(float beat, ModelSide from, float y, int clippings = 7, float size = 100, float warn = 4)
    {
        const int breath = 50;
        const float early = 2;
        // it hurts as soon as it has arrived
        var comes = Heard(beat - early);
        var entry = addNamed(Spawn.TELVO_TRUMPET, comes, warn, beat - comes + early, out var name);
        setPlace(entry, 0, y);
        entry.setSide(seen(from));
        entry.setNumberToParam(ModelParamEnum.NUM_SPIKES, clippings);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        Tell(beat - beatsOf(breath * STEP_MS), name, "shoot");
    }

    /// <summary>It floats above a place, and later rides up and down.</summary>
    public void Crown(float beat, float moves, float until, float x, float y, float warn = 4) => regalia(Spawn.TELVO_CROWN, beat, moves, until, x, y, warn);

    /// <summary>It floats, and later goes round the view.</summary>
    public void Scepter(float beat, float moves, float until, float x, float y, float warn = 4) => regalia(Spawn.TELVO_SCEPTER, beat, moves, until, x, y, warn);

    void regalia(ModelSpawn type, float beat, float moves, float until, float x, float y, float warn)
    {
        setPlace(addNamed(type, beat, warn, until - beat, out var name), x, y);
        Tell(moves, name, "move");
    }

    /// <summary>A scepter that flies straight on.</summary>
    public void Hurl(float beat, float x, float y, float degrees, float speed = 8)
    {
        var entry = add(Spawn.TELVO_SCEPTER_THROW, beat, 0, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, (turned(degrees) % 360 + 360) % 360);
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
    }

    // at a ball

    /// <summary>A sickle spins here, goes round the view after a while, and drops out of it.</summary>
    public void Sickle(float beat, float goesRound, float until, float x, float y, float warn = 4, bool drops = true)
    {
        setPlace(addNamed(Spawn.PLENU_SCYTHE, beat, warn, 0, out var name), x, y);
        Tell(goesRound, name, "rotateSpeed_12");
        Tell(until, name, drops ? "goDown" : "stopToDestroy");
    }

    /// <summary>A little ghost drifts from here to the middle, and bursts.</summary>
    public void Ghost(float beat, float until, float x, float y, float warn = 2)
    {
        setPlace(addNamed(Spawn.PLENU_LITTLE_GHOST, beat, warn, 0, out var name), x, y);
        Tell(until, name, "explode");
    }

    /// <summary>Another one circles away from here.</summary>
    public void GhostOut(float beat, float x, float y, float warn = 2) => setPlace(add(Spawn.PLENU_LITTLE_GHOST_OUT, beat, warn, 0), x, y);

    /// <summary>
    /// A large one dances from place to place, a way every so many beats, and is there after so many. Its way is marked until it is nearly there.
    /// </summary>
    public void Waltz(float beat, float until, float every, float takes, params ReadOnlySpan<(float X, float Y)> places)
    {
        const float wide = 130, high = 150;
        // two may dance at once, and between their lanes there is hardly any room
        var before = every > 4 ? 3 : 2;
        setPlace(addNamed(Spawn.PLENU_GHOST_DANCE, beat, 4, 0, out var name), places[0].X, places[0].Y);
        for (var (at, i) = (beat + every, 1); at < until; at += every, i++)
        {
            var ((fromX, fromY), (x, y)) = (places[(i - 1) % places.Length], places[i % places.Length]);
            Tell(at - 0.5f, name, "dance");
            if (fromX == x && fromY == y) continue;
            var arrives = takes * 0.7f;
            if (fromY == y) Mark(at + arrives, ModelSideEnum.RIGHT, y, high, before + arrives);
            else Mark(at + arrives, ModelSideEnum.DOWN, x, wide, before + arrives);
            Slide(at, name, x, y, takes, ModelEaseEnum.EASE_IN_OUT_SINE);
        }
        Tell(until, name, "destroy");
    }

    // on the pavement

    /// <summary>A spade aims from here, and lunges.</summary>
    public void Spade(float beat, float x, float y, float degrees, float speed = 15, float size = 100, float warn = 4)
    {
        var entry = add(Spawn.ZUB_ARROW, beat, warn, 0);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turned(degrees));
        entry.setNumberToParam(ModelParamEnum.SPEED, speed);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>A slab that bursts into spades on the beat. It is there a little earlier.</summary>
    public void Slab(float beat, float x, float y, float size = 100, float warn = 4)
    {
        const int cracks = 40;
        const double crumbles = 1650;
        var ms = score.MsAt(beat) - cracks * STEP_MS;
        var entry = place(new MetaSpawn(Spawn.ZUB_BLOCK_DESTROY), ms, ms - score.MsAt(beat - warn), crumbles);
        setPlace(entry, x, y);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>One large spade comes down in the middle.</summary>
    public void FirstCut(float beat, float x = WIDTH / 2, float y = HEIGHT / 2, float warn = 8) => setPlace(add(Spawn.ZUB_INTRO, beat, warn, 2), x, y);

    // at dusk; both begin in the middle of the first view

    /// <summary>A ball swings wider and wider, in hundredths of a turn.</summary>
    public void Swarm(float beat, float until, float speedX, float speedY, float wide = 1, float high = 1, float size = 40, float warn = 4)
    {
        var entry = add(Spawn.COD_TRAIL, beat, warn, until - beat);
        setNumber(entry, "speedX", speedX);
        setNumber(entry, "speedY", speedY);
        setNumber(entry, "distanceX", isMirroredX ? -wide : wide);
        setNumber(entry, "distanceY", isMirroredY ? -high : high);
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
    }

    /// <summary>It weaves to and fro, and throws small ones which speed up; on the beats that are named, a ring of them.</summary>
    public void Weaver(float beat, float until, float turns, float volleys, float size = 60, float warn = 4, params ReadOnlySpan<float> pulses)
    {
        var entry = addNamed(Spawn.COD_SOLO_BALL, beat, warn, until - beat, out var name);
        entry.setNumberToParam(ModelParamEnum.ROT_SPEED, turning(turns));
        entry.setNumberToParam(ModelParamEnum.SIZE, size);
        entry.setStringToKeyStr("visual", ModelFlashAnimationEnum.ENEMY_DUSK_BAT.id!);
        setNumber(entry, "AmmoPerSec", volleys);
        setNumber(entry, "AmmoSpeed", 0.4f);
        foreach (var pulse in pulses) Tell(pulse, name, "pulse");
    }
}
