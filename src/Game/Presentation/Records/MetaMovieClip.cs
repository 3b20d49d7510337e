namespace Qvx.Game;

/// <summary>The record of one symbol.</summary>
public class MetaMovieClip : MetaDisplayObject
{
    public List<string> frameLabels = [];
    public List<int> frameLabelsId = [];
    public List<bool> stopOnEnter = [];
    public List<MetaMovieClipFrame> metaMovieClipFrames = [];
    public List<int> frameToMetaId = [];

    public virtual int numFrames => frameToMetaId.Count;

    /// <summary>Frames with the same number hold the same.</summary>
    public virtual int contentOf(int frame) => frameToMetaId[frame - 1];
    public virtual bool stopsAt(int frame) => stopOnEnter[frame - 1];
    public virtual Rectangle boundsAt(int frame) => GetMetaFrame(frame).bounds;
    /// <summary>What lies on a frame, back to front. Read it before you ask for the next one.</summary>
    public virtual ReadOnlySpan<MetaDisplayObject> childrenAt(int frame) => GetMetaFrame(frame).metaDisplayObjects;

    public bool HasFrameLabel(string label) => frameLabels.Contains(label);

    public int GetFrame(string label)
    {
        var i = frameLabels.IndexOf(label);
        return i < 0 ? 1 : frameLabelsId[i];
    }

    /// <summary>Every frame that bears the label.</summary>
    public List<int> GetFrames(string label)
    {
        List<int> frames = [];
        for (var i = 0; i < frameLabels.Count; i++)
            if (frameLabels[i] == label)
                frames.Add(frameLabelsId[i]);
        return frames;
    }

    MetaMovieClipFrame GetMetaFrame(int frame) => metaMovieClipFrames[frameToMetaId[frame - 1]];

    /// <summary>The first picture in it, also in symbols below; null when there is none.</summary>
    public MetaDisplayObject? findFirstShapeObjectRecur()
    {
        for (var frame = 1; frame <= numFrames; frame++)
            foreach (var record in childrenAt(frame))
            {
                if (record.isShape) return record;
                if (record.theClassId >= 0 && record.modelFlaAsset?.getMetaDisplayObject(record.theClassId)?.findFirstShapeObjectRecur() is { } found)
                    return found;
            }
        return null;
    }

    public static MetaMovieClip create()
    {
        var clip = new MetaMovieClip { name = "instance" };
        clip.stopOnEnter.Add(false);
        clip.frameToMetaId.Add(0);
        clip.metaMovieClipFrames.Add(new MetaMovieClipFrame());
        return clip;
    }
}

/// <summary>What a clip holds on a frame, back to front.</summary>
public class MetaMovieClipFrame
{
    public MetaDisplayObject[] metaDisplayObjects = [];
    public Rectangle bounds = new();
}
