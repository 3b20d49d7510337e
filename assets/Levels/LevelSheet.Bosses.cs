using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

public sealed partial class LevelSheet
{
    /// <summary>One form of a boss. What follows for its name is told to whichever form is there.</summary>
    public void Boss(float beat, ModelSpawn form, string name, float y = HEIGHT / 2)
    {
        var entry = add(form, beat, form.modelParamTimeline.warningDefault / MsPerBeat, form.modelParamTimeline.outroDefault / MsPerBeat);
        setPlace(entry, WIDTH / 2, y);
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

    float MsPerBeat => 60_000 / (float)score.Bpm;
}
