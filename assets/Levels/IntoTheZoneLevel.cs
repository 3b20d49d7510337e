using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Elbows In, Eyes Wide: a tunnel with an eye at its end. Elbows come in from both sides and leave a gap where the tune is, the tunnel closes in before each
/// drop, and in the drops there is only a lane left, or the eye stares.
/// </summary>
static class IntoTheZoneLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, EYE = MID_Y + 180;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var script = new Script(score, isHard);
        var level = script.Level;
        script.Play((section, turn) =>
        {
            var start = level.Start(section);
            level.Tunnel(Math.Max(1, start), level.End(section), MID_X, EYE, turn * 4 - 4, section.Kind == SectionKind.Drop ? [start] : []);
            switch (section.Kind)
            {
                case SectionKind.Intro:
                    script.On(section, Role.Lead, 8, dancer, fromBar: 4);
                    break;
                case SectionKind.Verse:
                    // the first time one thing after the other
                    script.On(section, Role.Lead, script.Pick(turn == 0 ? 4 : 3, 2.5f), elbows);
                    script.On(section, Role.Bass, script.Pick(turn == 0 ? 8 : 6, 3), glance, fromBar: turn == 0 ? section.Bars / 2 : 0);
                    break;
                case SectionKind.Build:
                    closeIn(level, section, isHard);
                    if (isHard) script.On(section, Role.Bass, 6, dancer, fromBar: 2);
                    break;
                case SectionKind.Drop when turn % 2 == 0:
                    script.On(section, Role.Lead, script.Pick(5, 4), isHard ? narrowLane : wideLane);
                    script.On(section, Role.Snare, script.Pick(4, 2), spark);
                    script.On(section, Role.Bass, 8, dancer);
                    break;
                case SectionKind.Drop:
                    script.On(section, Role.Lead, script.Pick(3, 2), stare);
                    script.On(section, Role.Bass, script.Pick(2, 1), spark);
                    break;
                case SectionKind.Break:
                    level.Sink(start + 2, level.End(section), MID_X, EYE);
                    script.On(section, Role.Lead, 6, dancer);
                    break;
                case SectionKind.Outro:
                    script.On(section, Role.Lead, 6, elbows);
                    break;
            }
        });
        // it shuts
        level.Flood(script.LastBar, Side.RIGHT, 130, 260);
        level.Flood(script.LastBar, Side.LEFT, LevelSheet.HEIGHT - 130, 260);
        return level;
    }

    /// <summary>Two bars, one from each side, with a gap of two arms' width between them.</summary>
    static void elbows(LevelSheet level, Stroke s)
    {
        const float gap = 96, outside = 20;
        float x = Math.Clamp(s.X, 200, 1080), y = Math.Clamp(s.AnyY, 70, 650);
        level.Bar(s.Beat, -outside, y, 0, x - gap + outside, s.Size(560), s.Warn, 1.5f);
        level.Bar(s.Beat, LevelSheet.WIDTH + outside, y, 180, LevelSheet.WIDTH - x - gap + outside, s.Size(560), s.Warn, 1.5f);
    }

    static void wideLane(LevelSheet level, Stroke s) => lane(level, s, 150, 0.35f);
    static void narrowLane(LevelSheet level, Stroke s) => lane(level, s, 130, 0.55f);

    /// <summary>The walls come in and leave a lane that follows the tune; it is never far from the last one. A spark runs through it.</summary>
    static void lane(LevelSheet level, Stroke s, float half, float follows)
    {
        float y = MID_Y + (s.Y - MID_Y) * follows, above = y - half, below = LevelSheet.HEIGHT - y - half, warn = level.BeatsFor(1.6f);
        level.Flood(s.Beat, Side.RIGHT, above / 2, above, warn, 1.25f);
        level.Flood(s.Beat, Side.LEFT, LevelSheet.HEIGHT - below / 2, below, warn, 1.25f);
        level.Fly(s.Beat - 0.5f, s.IsEven, y + (s.Index % 3 - 1) * 60, 5, 30);
    }

    /// <summary>What the eye sees is lit: two looks each way, as far apart as the note is high.</summary>
    static void stare(LevelSheet level, Stroke s)
    {
        var wide = 16 + s.Pitch * 40;
        var way = s.Elsewhere * 360;
        level.Ray(s.Beat, MID_X, EYE, way - wide, s.Size(300), s.Warn, 1);
        level.Ray(s.Beat, MID_X, EYE, way + wide, s.Size(300), s.Warn, 1);
        level.Ray(s.Beat, MID_X, EYE, way + 180 - wide, s.Size(300), s.Warn, 1);
        level.Ray(s.Beat, MID_X, EYE, way + 180 + wide, s.Size(300), s.Warn, 1);
    }

    /// <summary>Between two of them one holds one's elbows in.</summary>
    static void dancer(LevelSheet level, Stroke s) => level.Body(s.Beat, Bodies.Dancer, s.AnyX, warn: s.Warn + 1, hold: 1.5f);

    static void glance(LevelSheet level, Stroke s) => level.Ray(s.Beat, MID_X, EYE, 180 + s.Elsewhere * 180, s.Size(420), s.Warn, 1);

    static void spark(LevelSheet level, Stroke s) => level.Fly(s.Beat, s.IsEven, s.AnyY, 4.6f + s.Index % 3 * 0.8f, 30);

    /// <summary>The frames of the tunnel reach the room, each a little further in.</summary>
    static void closeIn(LevelSheet level, Section section, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(section, section.Bars > 4 ? "x..............." : "x.......x.......", bars: section.Bars - 1))
        {
            float part = Math.Min(i, 6) / 6f, x = 40 + part * (isHard ? 300 : 240), y = 40 + part * (isHard ? 150 : 120);
            level.Beam(beat, Side.DOWN, x, 260, warn: 3);
            level.Beam(beat, Side.UP, LevelSheet.WIDTH - x, 260, warn: 3);
            level.Beam(beat, Side.LEFT, y, 260, warn: 3);
            level.Beam(beat, Side.RIGHT, LevelSheet.HEIGHT - y, 260, warn: 3);
        }
    }
}
