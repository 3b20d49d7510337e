namespace Qvx.Game;

/// <summary>Draws smaller and paler copies of an actor's animation behind it.</summary>
public class TrailEffect : ActorComponent
{
    const float JITTER = 3;

    readonly List<GameEffect> fxs = [];
    // a ring: the newest point is at head
    Point[] actorPositionList = [];
    int head, remembered;

    public int tailNbr = 4;
    public float scale = 0.8f;

    /// <summary>Steps between two copies; when easing, how fast they follow.</summary>
    public int frameBackTime = 3;

    /// <summary>Copies stand where the actor was; otherwise each eases towards the one before it.</summary>
    public bool positionEase = true;

    public override void start()
    {
        base.start();
        actorPositionList = new Point[tailNbr * frameBackTime + 1];
        for (var i = 0; i < actorPositionList.Length; i++) actorPositionList[i] = new Point();
        // messages may address what shows nothing
        if (actor!.renderComponent?.animView is not { anim: { } clip } animation) return;
        var size = clip.scaleX;
        for (var k = 0; k < tailNbr; k++)
        {
            var shrink = k == 0 ? 0 : scale * k / tailNbr;
            var copy = GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, animation.modelAnim, actor.px, actor.py);
            size *= scale - shrink;
            var view = copy.renderComponent!.animView;
            view.setScale(size);
            Utils.setColorOknar(view.anim, 1, 1, 1, 1);
            view.anim!.alpha = 1 - shrink;
            // a copy must not hurt
            view.anim.SetVisualColEnabledRecur(false);
            fxs.Add(copy);
        }
    }

    public override void update()
    {
        base.update();
        if (positionEase) followPositions();
        else followEachOther();
    }

    void followPositions()
    {
        head = (head + actorPositionList.Length - 1) % actorPositionList.Length;
        actorPositionList[head].x = actor!.px;
        actorPositionList[head].y = actor.py;
        if (remembered < actorPositionList.Length) remembered++;
        for (var k = fxs.Count - 1; k >= 0; k--)
        {
            var stepsAgo = (k + 1) * frameBackTime;
            if (stepsAgo >= remembered) continue;
            var past = actorPositionList[(head + stepsAgo) % actorPositionList.Length];
            fxs[k].px = past.x + jitter();
            fxs[k].py = past.y + jitter();
        }
    }

    static float jitter() => MathFlash.random() * 2 * JITTER - JITTER;

    void followEachOther()
    {
        Actor ahead = actor!;
        foreach (var copy in fxs)
        {
            copy.px += (ahead.px - copy.px) * 0.1f * frameBackTime;
            copy.py += (ahead.py - copy.py) * 0.1f * frameBackTime;
            ahead = copy;
        }
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var copy in fxs) copy.destroy();
        fxs.Clear();
    }
}
