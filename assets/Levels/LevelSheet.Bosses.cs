using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

public sealed partial class LevelSheet
{
    /// <summary>One form of a boss. What follows for its name is told to whichever form is there.</summary>
    public void Boss(float beat, ModelSpawn form, string name, float y = HEIGHT / 2, float x = WIDTH / 2, float? warn = null)
    {
        var entry = add(form, beat, warn ?? form.modelParamTimeline.warningDefault / MsPerBeat, form.modelParamTimeline.outroDefault / MsPerBeat);
        setPlace(entry, x, y);
        Name(name);
    }

    /// <summary>The same words again and again: "1 EarShot, 3 HeadBang" are beats of a bar.</summary>
    public void Act(Section section, string name, string acts, int fromBar = 0, int bars = int.MaxValue)
    {
        foreach (var act in acts.Split(", "))
        {
            var space = act.IndexOf(' ');
            var beat = float.Parse(act[..space], System.Globalization.CultureInfo.InvariantCulture) - 1;
            for (var bar = fromBar; bar < Math.Min(section.Bars, (long)fromBar + bars); bar++)
                Tell(Start(section) + bar * score.BeatsPerBar + beat, name, act[(space + 1)..]);
        }
    }

    /// <summary>A blade with a cone ahead of it flies to that side, bursts there on the beat, and wriggles away.</summary>
    public void Blade(float beat, ModelSide towards, float place, float warn = 4) => setLane(add(Spawn.BOSS_1_ARM, beat, warn, 1), towards, place);

    /// <summary>Hatches the bars that a blow of a boss will send along the ground from here, until each of them stands there.</summary>
    public void MarkBars(float beat, float x, float ground, bool isLeftward, float warn = 3)
    {
        const float apart = 100, climb = 50, pause = 50;
        for (var bar = 0; x > -apart / 2 && x < WIDTH + apart / 2; bar++, x += isLeftward ? -apart : apart)
            Pillar(beat + bar * pause / MsPerBeat, x, ground - bar * climb, warn, hold: 0);
    }

    /// <summary>A jaw that snaps at an edge, a second and a half after it shows.</summary>
    public void Jaw(float beat, ModelSide side)
    {
        const float snaps = 95_000f / 60;
        var entry = add(Spawn.BOSS_BARRACUDA_ATK5, beat, snaps / MsPerBeat, 0);
        setPlace(entry, WIDTH / 2, HEIGHT / 2);
        entry.setSide(seen(side));
    }

    /// <summary>Triangles rain until they are told to bring the end.</summary>
    public void Rain(float beat, string name)
    {
        add(Spawn.FX_BOSS2_OUTRO, beat, 0, 0);
        Name(name);
    }

    /// <summary>A seal of wax that comes up anywhere, bounces, and listens to "stop" and "drop".</summary>
    public void Seal(float beat, string name)
    {
        add(Spawn.BOSS_VOLCAN_REOUND_ATK, beat, 0, 0);
        Name(name);
    }

    /// <summary>A string of seals leaps out of the sea on the beat, and dives in 900 further to the right.</summary>
    public void Leap(float beat, float x, float sea, bool splashes = false)
    {
        var entry = add(Spawn.BOSS_VOLCAN_BONE_ROUND, beat, 1550 / MsPerBeat, 0);
        setPlace(entry, x, sea);
        entry.setNumberToParam(ModelParamEnum.SIZE, 100);
        entry.setBoolToKey(ModelParamEnum.BOSS_VOLCAN_SPLASH, splashes);
    }

    /// <summary>A lid is thrown up out of the sea, and drips.</summary>
    public void Lid(float beat, float x) => setPlace(add(Spawn.BOSS_VOLCAN_LAVA_PLATFORM, beat, 0, 0), x, HEIGHT);

    /// <summary>A lid that warns at its place, drips from the beat on, and bursts a second later.</summary>
    public void HotLid(float beat, float x, float y) =>
        setPlace(add(Spawn.BOSS_VOLCAN_LAVA_PLATFORM_ANIMATED, beat, 2000 / MsPerBeat, 700 / MsPerBeat), x, y);

    /// <summary>Ends everything that is on its way.</summary>
    public void Clear(float beat) => add(Spawn.EFFECT_DELETEALL, beat, 0, 0);

    float MsPerBeat => 60_000 / (float)score.Bpm;

    /// <summary>Vines that point into the mouth of the last boss.</summary>
    public void Vines(float beat, float hold) => add(Spawn.FX_BOSS_FINAL_2_VINE, beat, 0, hold);
}
