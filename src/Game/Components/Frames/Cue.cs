namespace Qvx.Game;

/// <summary>What a scene waits for in an animation. Whoever draws it reads it here.</summary>
public interface ICues
{
    ModelFlashAnimation row { get; }
    /// <summary>The clip in it that is meant, "bossMc&gt;birdMc"; empty for the animation itself.</summary>
    string path { get; }
    int frames { get; }
    IEnumerable<string> labels { get; }
    /// <summary>Listens to that clip, which somebody else drives, for a scene of its own kind.</summary>
    ActorComponent watch(MovieClip clip, Actor actor, object scene);
}

/// <summary>When a cue comes. They can be joined.</summary>
[Flags]
public enum Cue
{
    /// <summary>Once, when the clip stands exactly there.</summary>
    Exactly = 0,
    /// <summary>Once, there or as soon as the clip is past it.</summary>
    OrPast = 1,
    EachLoop = 2,
    /// <summary>Once for every frame that bears the label, not only the first.</summary>
    EachLabel = 4,
    /// <summary>Once, there or a few frames later: a clip that follows a song leaves some out. After a longer leap it is too late.</summary>
    OrJustPast = 8,
}

/// <summary>A place in a clip: a frame, a label, ("land", -20) for frames before a label, ^1 for the last frame.</summary>
public readonly record struct Moment(string? Label, int Frame, bool IsFromEnd = false)
{
    public static implicit operator Moment(int frame) => new(null, frame);
    public static implicit operator Moment(string label) => new(label, 0);
    public static implicit operator Moment((string Label, int Frames) near) => new(near.Label, near.Frames);
    public static implicit operator Moment(Index index) => new(null, index.Value, index.IsFromEnd);

    /// <summary>Always a frame that the clip has: a scene with poor art goes on rather than waiting for ever.</summary>
    public int In(MetaMovieClip clip) => Label == null ? within(clip, IsFromEnd ? clip.numFrames + 1 - Frame : Frame) : near(clip, clip.GetFrame(Label));

    /// <summary>Told once: whoever waits for it keeps the frame that it gets.</summary>
    public static int Within(MovieClip anim, int frame) => anim.metaMovieClip is { } clip && frame > clip.numFrames ? ((Moment)frame).In(clip) : frame;

    internal int near(MetaMovieClip clip, int labelled)
    {
        if (!clip.HasFrameLabel(Label!)) Log.Error($"{clip.theClassName} has no label \"{Label}\"");
        return within(clip, labelled + Frame);
    }

    int within(MetaMovieClip clip, int frame)
    {
        if (frame < 1 || frame > clip.numFrames) Log.Error($"{clip.theClassName} has {clip.numFrames} frames, {frame} is waited for");
        return Math.Clamp(frame, 1, Math.Max(1, clip.numFrames));
    }
}
