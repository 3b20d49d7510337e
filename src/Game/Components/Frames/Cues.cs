using System.Collections;

namespace Qvx.Game;

/// <summary>
/// A scene as a table: at this moment of a clip play that sound, do this, or go on from there.
/// <code>{ "land", SFX_SPIDER_LAUGH }, { 40, scene => scene.shake() }, { ^1, "walk" }</code> ^1 is the last frame.
/// </summary>
public sealed class Cues<T>(ModelFlashAnimation row, string path, Action<T>? onEnd = null) : ICues, IEnumerable where T : class
{
    readonly record struct Entry(Moment At, Cue When, Action<T>? Deed, Moment GoTo);

    readonly Action<T>? onEnd = onEnd;
    readonly List<Entry> table = [];
    // the table on the frames of the clip that it was last played on
    readonly List<(int Frame, Entry Entry)> placed = [];
    /// <summary>Held loosely: a table stays for ever, the clips of a map do not.</summary>
    readonly WeakReference<MetaMovieClip?> placedOn = new(null);

    public Cues(ModelFlashAnimation row, Action<T>? onEnd = null) : this(row, "", onEnd) { }

    public ModelFlashAnimation row { get; } = row;
    public string path { get; } = path;
    /// <summary>A clip needs as many: up to the last frame named, and one for each label.</summary>
    public int frames => table.Select(entry => Math.Abs(entry.At.Frame)).Append(0).Max() + labels.Count() + 1;
    public IEnumerable<string> labels => table.SelectMany(entry => new[] { entry.At.Label, entry.GoTo.Label }).OfType<string>().Distinct();

    public void Add(Moment at, Action<T> deed, Cue when = Cue.Exactly) => table.Add(new Entry(at, when, deed, default));
    public void Add(Moment at, ModelSound sound, float volume = 1, Cue when = Cue.Exactly) => Add(at, _ => JukeBox.playSound(sound, volume), when);
    public void Add(Moment at, ModelSound sound, Cue when) => Add(at, sound, 1, when);
    /// <summary>The clip goes on from somewhere else, each time it comes by.</summary>
    public void Add(Moment at, Moment goTo) => table.Add(new Entry(at, Cue.EachLoop, null, goTo));

    public void Add(int[] frames, Action<T> deed, Cue when = Cue.Exactly)
    {
        foreach (var frame in frames) Add(frame, deed, when);
    }

    public void Add(int[] frames, ModelSound sound, float volume = 1, Cue when = Cue.Exactly) => Add(frames, _ => JukeBox.playSound(sound, volume), when);

    /// <summary>Each frame has a sound of its own.</summary>
    public void Add(int[] frames, ModelSound[] sounds, Cue when = Cue.Exactly)
    {
        for (var i = 0; i < frames.Length; i++) Add(frames[i], sounds[i], when);
    }

    /// <summary>Shows the animation from its start. Another animation in the same view drops what has not happened yet.</summary>
    public void play(FlashAnimationView view, T scene, bool isLooping = false)
    {
        if (row.isEquals(view.modelAnim)) view.destroyAnimation();
        view.setAnim(row);
        view.isLooping = isLooping;
        var clip = view.anim;
        if (clip?.metaMovieClip is not { } record) return;
        place(record);
        // the view calls the newest first
        for (var i = placed.Count - 1; i >= 0; i--)
        {
            var (frame, entry) = placed[i];
            if (frame == 1 && !entry.When.HasFlag(Cue.EachLoop)) continue;
            var callback = entry.Deed != null ? new Callback<T>(entry.Deed, scene) : new Callback(() => view.gotoAndPlay(entry.GoTo.In(record)));
            if (entry.When.HasFlag(Cue.OrPast) && !entry.When.HasFlag(Cue.EachLoop)) view.addCallbackOnFrameSameFrameOrGreater(callback, frame);
            else view.addCallbackOnFrameRepeat(callback, frame, entry.When.HasFlag(Cue.EachLoop));
        }
        if (onEnd != null) view.addEndCallback(new Callback<T>(onEnd, scene));
        // a view counts from frame 2 on
        for (var i = 0; i < placed.Count && view.anim == clip; i++)
            if (placed[i].Frame == 1)
                placed[i].Entry.Deed?.Invoke(scene);
        if (record.numFrames < 2 && view.anim == clip) onEnd?.Invoke(scene);
    }

    /// <summary>Listens to a clip of a map that somebody else drives. The actor carries what waits; removing the component ends it.</summary>
    public ActorComponent? watch(MovieClip map, Actor actor, T scene)
    {
        var target = path == "" ? map : map.getChildByPath(path);
        if (target is MovieClip { metaMovieClip: not null } clip) return watchClip(clip, actor, scene);
        Log.Error($"{map.className} has no clip {path}");
        onEnd?.Invoke(scene);
        return null;
    }

    /// <summary>The same for a clip that has been taken out of its map.</summary>
    public ActorComponent watchClip(MovieClip clip, Actor actor, T scene) => actor.addComponent(new Watch(this, clip, scene));
    ActorComponent ICues.watch(MovieClip clip, Actor actor, object scene) => watchClip(clip, actor, (T)scene);

    void place(MetaMovieClip clip)
    {
        if (placedOn.TryGetTarget(out var known) && known == clip) return;
        placedOn.SetTarget(clip);
        placed.Clear();
        foreach (var entry in table)
            if (entry.When.HasFlag(Cue.EachLabel) && entry.At.Label is { } label)
                foreach (var frame in clip.GetFrames(label)) placed.Add((entry.At.near(clip, frame), entry));
            else placed.Add((entry.At.In(clip), entry));
    }

    IEnumerator IEnumerable.GetEnumerator() => table.GetEnumerator();

    sealed class Watch : ActorComponent
    {
        const int JUST_PAST = 4;

        readonly Cues<T> cues;
        readonly MovieClip clip;
        readonly T scene;
        readonly (int Frame, Entry Entry)[] placed;
        readonly bool[] hasCome;
        int last;

        public Watch(Cues<T> cues, MovieClip clip, T scene)
        {
            (this.cues, this.clip, this.scene) = (cues, clip, scene);
            cues.place(clip.metaMovieClip!);
            placed = [.. cues.placed];
            hasCome = new bool[placed.Length];
            last = clip.currentFrame;
        }

        public override void update()
        {
            base.update();
            var current = clip.currentFrame;
            var isDone = cues.onEnd == null;
            for (var i = 0; i < placed.Length && !destroyed; i++)
            {
                var (frame, entry) = placed[i];
                var isThere = current == frame || current > frame && entry.When.HasFlag(Cue.OrPast) || isJustPast(frame) && entry.When.HasFlag(Cue.OrJustPast);
                if (isThere && !hasCome[i]) come(entry);
                hasCome[i] = isThere || hasCome[i] && !entry.When.HasFlag(Cue.EachLoop);
                isDone &= hasCome[i] && !entry.When.HasFlag(Cue.EachLoop);
            }
            last = current;
            if (destroyed || !isDone && (cues.onEnd == null || current < clip.totalFrames)) return;
            destroyAndRemoveFromActor();
            cues.onEnd?.Invoke(scene);
        }

        bool isJustPast(int frame) => last < frame && clip.currentFrame > frame && clip.currentFrame - last <= JUST_PAST;

        void come(Entry entry)
        {
            if (entry.Deed != null) entry.Deed(scene);
            else clip.gotoAndPlay(entry.GoTo.In(clip.metaMovieClip!));
        }
    }
}
