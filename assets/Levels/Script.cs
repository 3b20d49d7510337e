namespace Qvx.Assets;

/// <summary>
/// A level by hand that follows its tune: it says what each kind of section strikes with, and the notes say when and where. Checkpoints, and places where
/// one could stand still, are seen to.
/// </summary>
sealed class Script
{
    public readonly LevelSheet Level;
    public readonly bool IsHard;
    /// <summary>Of each hero: more against a boss.</summary>
    public int Lives { get; init; } = Hero.HERO_NORMAL_DIFFICULTY_LIFE;
    /// <summary>More of everything, and larger.</summary>
    public float Heat { get; init; } = 1;
    /// <summary>What only this song has: it comes where somebody could stand still, in place of a slab.</summary>
    public Attack? Body { get; init; }
    Watchman? watchman;
    readonly Dictionary<SectionKind, int> turns = [];

    /// <summary>For whoever writes the checkpoints by hand.</summary>
    public Script(LevelSheet level, bool isHard) => (Level, IsHard) = (level, isHard);

    public Script(Score score, bool isHard, params double[] checkpoints) : this(new LevelSheet(score), isHard) =>
        Choreographer.Checkpoints(Level, checkpoints);

    Watchman Watchman => watchman ??= new Watchman(Level, Lives);

    public float BeatsPerBar => Level.Score.BeatsPerBar;
    public float Pick(float normal, float hard) => IsHard ? hard : normal;

    /// <summary>Each section in turn, with how many of its kind there were before.</summary>
    public void Play(Action<Section, int> write)
    {
        foreach (var section in Level.Score.Sections)
        {
            var turn = turns.GetValueOrDefault(section.Kind);
            turns[section.Kind] = turn + 1;
            write(section, turn);
        }
    }

    /// <summary>Strikes on the notes of a part, so many beats apart at least. A build rests before the drop.</summary>
    public void On(Section section, Role role, float apart, Attack strike, float fromBar = 0)
    {
        var rest = section.Kind == SectionKind.Build ? BeatsPerBar * 0.75f : section.Kind == SectionKind.Outro ? BeatsPerBar * 2 : 0;
        foreach (var stroke in new Passage(Level.Score, section, Heat, rest, 0).Strokes(new Idea(strike, apart, role)))
            if (stroke.Beat >= (section.FirstBar + fromBar) * BeatsPerBar)
                Watchman.Place(strike, stroke);
    }

    /// <summary>Here nothing is added against idlers: the view moves on, or the only way out must stay one.</summary>
    public void Keep(Section section) => Keep(Level.Start(section), Level.End(section));
    public void Keep(float from, float to) => Watchman.Keep(from, to);

    /// <summary>The first beat of the last bar, for the last blow.</summary>
    public float LastBar => (Level.Score.Bars - 1) * BeatsPerBar;

    /// <summary>Nobody wins by standing still: what is left is struck with these.</summary>
    public LevelSheet End(params Attack[] strikes)
    {
        Watchman.Walk(Body, strikes);
        return Level;
    }
}
