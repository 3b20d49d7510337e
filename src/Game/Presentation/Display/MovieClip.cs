namespace Qvx.Game;

/// <summary>
/// A clip of a document: plays its frames, counted from 1, and holds on each frame the children that the document lists there.
/// Made by code without a record it is a plain container.
/// </summary>
public class MovieClip : DisplayObjectContainer
{
    const int NOT_BUILT = -1;

    public bool isPlaying = true;
    public bool isLooping = true;
    public bool cacheAsBitmap;
    /// <summary>Frames a step.</summary>
    public float speed = 1;
    public int numLoops { get; private set; }
    public int currentFrame { get; private set; } = 1;
    public int totalFrames { get; private set; } = 1;
    public MetaMovieClip? metaMovieClip { get; private set; }

    float _currentFrameFloat = 1;
    int _lastContentId = NOT_BUILT;

    bool isDynamic => metaMovieClip == null;
    Rectangle? bounds => metaMovieClip is { numFrames: > 0 } clip ? clip.boundsAt(currentFrame) : null;

    // A clip made by code is as large as its first child.
    public override float width => isDynamic ? (firstChild?.width ?? 0) * scaleX : bounds?.width ?? 0;
    public override float height => isDynamic ? (firstChild?.height ?? 0) * scaleY : bounds?.height ?? 0;
    public override float regX => isDynamic ? firstChild?.regX ?? 0 : bounds?.x ?? 0;
    public override float regY => isDynamic ? firstChild?.regY ?? 0 : bounds?.y ?? 0;

    public override void LoadFromMeta(MetaDisplayObject record)
    {
        base.LoadFromMeta(record);
        metaMovieClip = (MetaMovieClip)record;
        totalFrames = metaMovieClip.numFrames;
        numLoops = 0;
        isPlaying = isLooping = true;
        speed = 1;
        _lastContentId = NOT_BUILT;
        setFrame(1);
        ConstructFrame();
        hitWidth = width;
        hitHeight = height;
    }

    public override void Clear()
    {
        base.Clear();
        metaMovieClip = null;
        _lastContentId = NOT_BUILT;
        isPlaying = true;
        cacheAsBitmap = false;
        totalFrames = 1;
        setFrame(1);
    }

    void setFrame(int frame)
    {
        currentFrame = frame;
        _currentFrameFloat = frame;
    }

    public override void onEnterFrame(float frames)
    {
        if (metaMovieClip is not { numFrames: > 0 }) return;
        if (isPlaying && !skipEnterFrame) advance(speed * frames);
        ConstructFrame();
    }

    void advance(float frames)
    {
        _currentFrameFloat += frames;
        currentFrame = MathFlash.floorInt(_currentFrameFloat);
        if (isLooping)
            while (currentFrame > totalFrames)
            {
                _currentFrameFloat -= totalFrames;
                currentFrame -= totalFrames;
                numLoops++;
            }
        else if (currentFrame > totalFrames) setFrame(totalFrames);
        if (currentFrame < 1) setFrame(1);
    }

    /// <summary>Makes the children those of the current frame. A child whose name stays is kept, wherever it moves to.</summary>
    public void ConstructFrame()
    {
        if (metaMovieClip is not { numFrames: > 0 } clip) return;
        var contentId = clip.contentOf(currentFrame);
        if (contentId != _lastContentId)
        {
            build(clip.childrenAt(currentFrame));
            _lastContentId = contentId;
        }
        if (clip.stopsAt(currentFrame)) isPlaying = false;
    }

    /// <summary>Children that code has moved or turned are put back when the frame is next made.</summary>
    internal override void forgetCode()
    {
        base.forgetCode();
        _lastContentId = NOT_BUILT;
    }

    void build(ReadOnlySpan<MetaDisplayObject> records)
    {
        for (var child = firstChild; child != null; child = child.nextSibling) child.toBeRemovedInternal = child.isInternal;
        var next = firstChild;
        for (var i = 0; i < records.Length; i++)
        {
            var record = records[i];
            var node = findFrom(next, record.name) ?? create(record);
            node.toBeRemovedInternal = false;
            if (node == next) node.childIndex = i;
            else place(node, next, i);
            if (node.updateInternal) node.transform.LoadFromTransform(record.transform);
            next = node.nextSibling;
        }
        while (next != null)
        {
            var child = next;
            next = child.nextSibling;
            if (!child.toBeRemovedInternal) continue;
            removeChild(child);
            FlashDisplayObjectCache.CacheDisplayObject(child);
        }
    }

    // what lies before it belongs to the new frame already
    static DisplayObject? findFrom(DisplayObject? child, string name)
    {
        while (child != null && child.name != name) child = child.nextSibling;
        return child;
    }

    DisplayObject create(MetaDisplayObject record)
    {
        var node = FlashDisplayObjectCache.CreateNewSymbol(record);
        node.isInternal = true;
        node.name = record.name;
        node.skipEnterFrame = skipEnterFrame;
        return node;
    }

    public void play() => isPlaying = true;
    public void stop() => isPlaying = false;

    /// <summary>The children follow at the next walk over the tree.</summary>
    public void gotoAndStop(int frame)
    {
        isPlaying = false;
        if (frame != currentFrame) setFrame(Math.Clamp(frame, 1, Math.Max(1, totalFrames)));
    }

    /// <summary>The clip moves on before it is next shown.</summary>
    public void gotoAndPlay(int frame)
    {
        setFrame(Math.Clamp(frame, 1, Math.Max(1, totalFrames)));
        isPlaying = true;
    }

    public void gotoAndStop(string label)
    {
        if (metaMovieClip != null) gotoAndStop(metaMovieClip.GetFrame(label));
    }

    public void gotoAndPlay(string label)
    {
        if (metaMovieClip != null) gotoAndPlay(metaMovieClip.GetFrame(label));
    }

    public void nextFrame() => gotoAndStop(currentFrame + 1);
    public void prevFrame() => gotoAndStop(currentFrame - 1);

    public void recurStop() => setPlayingRecur(false);
    public void recurPlay() => setPlayingRecur(true);

    void setPlayingRecur(bool value)
    {
        isPlaying = value;
        for (var child = firstChild; child != null; child = child.nextSibling) (child as MovieClip)?.setPlayingRecur(value);
    }

    public void removeFromParent() => parent?.removeChild(this);

    /// <summary>For messages: the names down to this clip.</summary>
    public string GetNamePath()
    {
        var path = "";
        for (DisplayObject node = this; node.parent != null; node = node.parent) path = node.name + "/" + path;
        return path;
    }
}
