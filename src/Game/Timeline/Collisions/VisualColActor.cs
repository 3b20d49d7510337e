using System.Globalization;

namespace Qvx.Game;

/// <summary>An actor whose art may hurt: clips named "_LinkCol_1_..." in its animation are joined to lines that hit the heroes.</summary>
public class VisualColActor : Actor
{
    const string LINK_NAME = "_LinkCol_";

    static readonly List<MovieClip> clips = [];
    static readonly List<int> groups = [];

    public readonly List<VisualCollision> allVisualsCollision = [];

    /// <summary>Runs <see cref="Init"/> of the most derived class, before that class's own constructor.</summary>
    public VisualColActor() => Init();

    /// <summary>What makes an actor new, also one from a pool.</summary>
    public virtual void Init() => allVisualsCollision.Clear();

    /// <summary>Finds the lines anew, in a clip and all below it.</summary>
    public void CheckNewCollisions(MovieClip mc)
    {
        RemoveVisualCollisions();
        RecurCheckMc(mc);
        while (clips.Count > 1) AddLink();
        clips.Clear();
        groups.Clear();
    }

    static void RecurCheckMc(MovieClip mc)
    {
        if (mc.name.Contains(LINK_NAME)) CheckAddCol(mc);
        for (var child = mc.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip clip)
                RecurCheckMc(clip);
    }

    static void CheckAddCol(MovieClip mc)
    {
        var pieces = mc.name.Split('_', StringSplitOptions.RemoveEmptyEntries);
        if (pieces.Length < 2 || !int.TryParse(pieces[1], CultureInfo.InvariantCulture, out var group))
        {
            Log.Warn($"Collision clip \"{mc.name}\" names no group");
            return;
        }
        clips.Add(mc);
        groups.Add(group);
    }

    /// <summary>Takes the clips of one group, last first. A clip alone makes no line.</summary>
    void AddLink()
    {
        var group = groups[0];
        var linked = new List<MovieClip>();
        for (var i = clips.Count - 1; i >= 0; i--)
        {
            if (groups[i] != group) continue;
            linked.Add(clips[i]);
            clips.RemoveAt(i);
            groups.RemoveAt(i);
        }
        if (linked.Count > 1) allVisualsCollision.Add(addComponent(new VisualLinkCollision(linked)));
    }

    /// <summary>The art no longer hurts.</summary>
    public void RemoveVisualCollisions()
    {
        for (var i = allVisualsCollision.Count - 1; i >= 0; i--) allVisualsCollision[i].destroyAndRemoveFromActor();
        allVisualsCollision.Clear();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        RemoveVisualCollisions();
    }
}
