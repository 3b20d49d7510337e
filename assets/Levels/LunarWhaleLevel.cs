using static Qvx.Game.ModelFlashAnimationEnum;
using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Moonfed Leviathan: it comes up wherever the tune calls it, and bursts. In between the sea shows what it has left of others, the harbour lets its booms
/// fall, and pieces of the moon come down for it to eat.
/// </summary>
static class LunarWhaleLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    static readonly ModelFlashAnimation[] SHAPES = [FX_LUNARWHALE_SHAPE1_ANIM, FX_LUNARWHALE_SHAPE3_ANIM, FX_LUNARWHALE_SHAPE2_ANIM];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard);
        var size = script.Pick(34, 42);
        script.Play((section, turn) =>
        {
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 8, call, fromBar: 3);
                    break;
                case SectionKind.Verse:
                    script.On(section, Role.Lead, script.Pick(8, 6), call);
                    script.On(section, Role.Bass, script.Pick(8, 6), boom);
                    break;
                case SectionKind.Build:
                    harbour(script.Level, section, isHard);
                    break;
                case SectionKind.Drop:
                    script.On(section, Role.Lead, 3.5f, call);
                    script.On(section, Role.Snare, script.Pick(6, 4), turn % 2 == 0 ? boom : moon);
                    if (turn > 0) script.On(section, Role.Bass, 16, flees, fromBar: 1);
                    break;
                case SectionKind.Break:
                    script.On(section, Role.Bass, 16, starfish);
                    script.On(section, Role.Lead, script.Pick(12, 10), moon);
                    script.On(section, Role.Lead, 16, bone, fromBar: 2);
                    script.On(section, Role.Lead, 12, call, fromBar: 1);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 8, call);
                    break;
            }
        });
        // once more, larger than ever, and its child beside it
        script.Level.Whale(script.LastBar, 420, MID_Y, FX_LUNARWHALE_SHAPE3_ANIM, 80);
        script.Level.Whale(script.LastBar, 1080, 200, FX_LUNARWHALE_SHAPE1_ANIM, 36);
        return script.End(booms);

        void call(LevelSheet level, Stroke s) =>
            level.Whale(burstsOnNote(level, s.Beat), Math.Clamp(s.AnyX, 190, 1090), Math.Clamp(s.Y, 130, 590), SHAPES[s.Index % SHAPES.Length], size, s.Warn);
    }

    /// <summary>Both its coming and its bursting are heard, if it comes a little earlier or later.</summary>
    static float burstsOnNote(LevelSheet level, float beat)
    {
        const float near = 0.1f, step = 0.08f;
        var bursts = 0.75f * (float)level.Score.Bpm / 60;
        for (var i = 0; i < 40; i++)
            if (beat + (i % 2 == 0 ? i : -i - 1) * step / 2 is var moment && isHeard(moment) && isHeard(moment + bursts))
                return moment;
        return beat;

        bool isHeard(float moment) => MathF.Abs(level.Heard(moment) - moment) < near;
    }

    /// <summary>What it left of somebody else stretches from wall to wall.</summary>
    static void bone(LevelSheet level, Stroke s) =>
        level.Bone(s.Beat, Math.Clamp(s.AnyX, 200, 1080), Math.Clamp(s.Y, 150, 570), 25 + s.Index * 40 % 130, 3.4f + s.Heat * 0.4f, s.Warn, 4);

    /// <summary>A boom lies across the harbour, and falls.</summary>
    static void boom(LevelSheet level, Stroke s) => level.Girder(s.Beat, MID_X, Math.Clamp(s.AnyY, 40, 680), s.AnyY < MID_Y ? 270 : 90, s.Warn, 1);

    /// <summary>Something small stretches its arms, and draws them in again.</summary>
    static void starfish(LevelSheet level, Stroke s) =>
        level.Burst(s.Beat, Math.Clamp(s.AnyX, 200, 1080), Math.Clamp(s.AnyY, 160, 560), SHAPES[s.Index % SHAPES.Length], 30, 6);

    static void moon(LevelSheet level, Stroke s)
    {
        var isLeft = s.AnyX < MID_X;
        level.Comet(s.Beat, isLeft ? 8 : LevelSheet.WIDTH - 8, Math.Clamp(s.Y * 0.6f, 40, 400), isLeft ? 24 : 156, 5.5f + s.Heat);
    }

    /// <summary>What could be eaten swims for its life, a stroke every other beat.</summary>
    static void flees(LevelSheet level, Stroke s)
    {
        for (var i = 0; i < 3; i++) level.Squid(s.Beat + i, s.IsEven ? Side.LEFT : Side.RIGHT, 150 + 210 * i);
    }

    /// <summary>A raft of three.</summary>
    static void booms(LevelSheet level, Stroke s)
    {
        for (var log = -1; log <= 1; log++) level.Girder(s.Beat, MID_X, Math.Clamp(s.AnyY, 95, 625) + log * 62, s.AnyY < MID_Y ? 270 : 90, s.Warn, 1);
    }

    /// <summary>The booms close in from above and below, and the sea is narrow when it comes.</summary>
    static void harbour(LevelSheet level, Section section, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(section, "x.......x.......", bars: section.Bars - 1))
        {
            var reach = 36 + Math.Min(i, 6) * (isHard ? 38 : 32);
            level.Girder(beat, MID_X, reach, 270, hold: 1.5f);
            level.Girder(beat, MID_X, LevelSheet.HEIGHT - reach, 90, hold: 1.5f);
        }
    }
}
