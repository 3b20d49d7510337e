namespace Qvx.Assets;

/// <summary>Finds the notes of a section that attacks can play.</summary>
sealed class Passage(Score score, Section section, float heat, float restBeats, int turn)
{
    const float WARNING_SECONDS = 1.1f;

    static readonly Role[] LEADERS = [Role.Lead, Role.Arp, Role.Bass, Role.Snare, Role.Chords, Role.Pad];

    float start => section.FirstBar * score.BeatsPerBar;
    float end => section.EndBar * score.BeatsPerBar - restBeats;

    /// <summary>
    /// Notes of a part at least so many beats apart, fewer where it is cool. Every second one may come a little later to land between the beats, where
    /// the tune does so: that is where it swings.
    /// </summary>
    public List<Stroke> Strokes(Idea idea)
    {
        var notes = notesOf(idea.Plays);
        var strokes = new List<Stroke>();
        if (notes.Count == 0) return strokes;
        float low = notes.Min(note => note.Pitch), range = notes.Max(note => note.Pitch) - low;
        var apart = Math.Max(idea.Apart / heat, idea.Seconds * score.Bpm / 60);
        float warn = MathF.Ceiling(WARNING_SECONDS * score.Bpm / 60), next = Math.Max(start, warn + 1);
        for (var i = 0; i < notes.Count; i++)
        {
            if (notes[i].Beat < next - 0.01f) continue;
            // a syncope close by is worth the wait
            for (var later = i; strokes.Count % 2 == 1 && later < notes.Count && notes[later].Beat < notes[i].Beat + 1; later++)
                if (notes[later].Beat % 1 != 0)
                {
                    i = later;
                    break;
                }
            var note = notes[i];
            if (note.Beat > end - 0.01f) break;
            // drums have no pitch: they go round
            var pitch = range < 2 ? strokes.Count * 0.382f % 1 : (note.Pitch - low) / range;
            strokes.Add(new Stroke(strokes.Count, note.Beat, pitch, note.Length, warn, heat, turn));
            next = note.Beat + apart;
        }
        return strokes;
    }

    /// <summary>Of the player of that role who has most to say here; where it rests, somebody else leads.</summary>
    List<Note> notesOf(Role role)
    {
        float from = start - 0.01f, to = section.EndBar * score.BeatsPerBar - 0.01f;
        foreach (var wanted in LEADERS.Prepend(role))
        {
            var best = new List<Note>();
            foreach (var track in score.Tracks)
            {
                if (track.Role != wanted) continue;
                var heard = track.Notes.Where(note => note.Beat >= from && note.Beat < to).DistinctBy(note => note.Beat).OrderBy(note => note.Beat).ToList();
                if (heard.Count > best.Count) best = heard;
            }
            if (best.Count >= section.Bars / 2) return best;
        }
        return [];
    }
}
