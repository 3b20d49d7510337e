using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

public sealed partial class LevelSheet
{
    /// <summary>One form of a boss. What follows for its name is told to whichever form is there.</summary>
    public void Boss(float beat, ModelSpawn form, string name, float y = HEIGHT / 2, float x = WIDTH / 2)
    {
        var entry = add(form, beat, form.modelParamTimeline.warningDefault / MsPerBeat, form.modelParamTimeline.outroDefault / MsPerBeat);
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

    /// <summary>A jaw that snaps at an edge, a second and a half after it shows.</summary>
    public void Jaw(float beat, ModelSide side)
    {
        const float snaps = 95f / 60;
        var entry = add(Spawn.BOSS_BARRACUDA_ATK5, beat - snaps * (float)score.Bpm / 60, 0, 0);
        setPlace(entry, WIDTH / 2, HEIGHT / 2);
        entry.setSide(seen(side));
    }

    /// <summary>Nobody rests at the sides while a boss holds the middle: a hedge grows along one after the other.</summary>
    public void Hedge(params string[] sections)
    {
        (ModelSide Towards, float Place, float Thickness)[] sides =
        [
            (ModelSideEnum.DOWN, 170, 340), (ModelSideEnum.RIGHT, 90, 180), (ModelSideEnum.UP, 1110, 340), (ModelSideEnum.LEFT, 630, 180),
        ];
        var i = 0;
        foreach (var name in sections)
            foreach (var (_, beat) in Hits(this[name], "........x.......|........x.......|................", fromBar: 1))
            {
                var (towards, place, thickness) = sides[i++ % sides.Length];
                Flood(beat, towards, place, thickness);
            }
    }

    float MsPerBeat => 60_000 / (float)score.Bpm;
}
