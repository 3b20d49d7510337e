/*
 * Chooses what the map's camera follows. The spots are read from clips of known classes, and a map
 * without them switches the component off. While the hero may walk, each update looks for the
 * visible spot nearest to him. If he stands inside it, a motionless actor is put there and the
 * map's follow component is aimed at it; otherwise the follow component is aimed at the hero
 * again. The camera itself is moved by that component, except in quickChangeToNearSpot, which
 * brings it there without easing.
 */
namespace Qvx.Game;

/// <summary>What camera spots need to know of a map.</summary>
public interface IWalkedMap
{
    Actor walker { get; }
    bool canWalk { get; }
    FollowActorComponent follow { get; }
    void zoomAt(float scale);
}

/// <summary>Camera spots of a map: while the hero stands inside one, the camera rests on it.</summary>
public class LogicCamStatic : ActorComponent
{
    static readonly string[] SPOTS =
    [
        "FX_CAM_SPOT_PROMO_EVENT_SANDBOX", "FX_CAM_SPOT_MAP_PROMO", "FX_CAM_SPOT_MAP_TUTORIAL", "FX_CAM_SPOT_MAP_CAVERN",
        "FX_CAM_SPOT_MAP_PARADISE_ENTRY", "FX_CAM_SPOT_MAP_PARADISE", "FX_CAM_SPOT_MAP_VOLCAN_ENTRY", "FX_CAM_SPOT_MAP_VOLCAN_PART1",
        "FX_CAM_SPOT_MAP_VOLCAN_PART2", "FX_CAM_SPOT_MAP_INDUSTRY_ENTRY", "FX_CAM_SPOT_MAP_INDUSTRY_PART1", "FX_CAM_SPOT_MAP_INDUSTRY_PART2",
        "FX_CAM_SPOT_MAP_INDUSTRY_PART4",
    ];

    public VectorFlash<MetaCamSpot> spots = new();
    public MetaCamSpot? crntSpot;
    public readonly Actor actorToFollow;
    /// <summary>Stands still on the chosen spot, for the camera to follow.</summary>
    readonly Actor fakeActor = new();
    public readonly IWalkedMap actorGameLogic;
    public readonly Point easeBetweenChange = new(0.02f, 0.02f);
    public bool canZoom = true;

    public LogicCamStatic(IWalkedMap pActorGameLogic)
    {
        actorGameLogic = pActorGameLogic;
        actorToFollow = pActorGameLogic.walker;
    }

    public static LogicCamStatic addToActor(Actor actor, IWalkedMap actorGameLogic, MovieClip animToScan)
    {
        var logic = actor.addComponent(new LogicCamStatic(actorGameLogic));
        logic.initFromMovieClip(animToScan);
        logic.disableIfNoSpots();
        return logic;
    }

    public void initFromMovieClip(MovieClip mc)
    {
        // A new scan replaces the old spots instead of adding to them.
        spots = new VectorFlash<MetaCamSpot>();
        foreach (var clip in FlashAnimationView.getChildOfClassesString(mc, SPOTS, [])) addCamSpotFromMc((MovieClip)clip);
    }

    public void disableIfNoSpots()
    {
        // This only switches off. Spots added afterwards do not switch the component on again.
        if (spots.length == 0) enabled = false;
    }

    public void addCamSpot(MetaCamSpot mc) => spots.push(mc);
    public void addCamSpotFromMc(MovieClip mc) => addCamSpot(MetaCamSpot.createFromMc(mc));
    /// <summary>
    /// While the hero cannot walk, the camera keeps the target it has.
    /// </summary>
    public bool needToChangeSpot() => actorGameLogic.canWalk;

    public override void update()
    {
        base.update();
        if (needToChangeSpot()) changeToNearSpot();
    }

    public MetaCamSpot? findNearestSpot()
    {
        MetaCamSpot? nearest = null;
        var best = 0L;
        foreach (var spot in spots)
        {
            // Asked anew at each search, so hiding a clip takes its spot out of play.
            if (!spot.visual.visible) continue;
            var distance = spot.distFromActorSquared(actorToFollow);
            // best means nothing until a first spot is found, hence the null check. At equal
            // distance the earlier spot stays.
            if (nearest != null && distance >= best) continue;
            (nearest, best) = (spot, distance);
        }
        return nearest;
    }

    public void changeToNearSpot()
    {
        // Only the nearest centre is tested. Inside a large spot but nearer to the centre of a
        // small one that does not contain him, the hero himself is followed.
        if (findNearestSpot() is not { } spot || !spot.isActorInsideOfSpot(actorToFollow))
        {
            // Only the target is handed back; ease, offsets and zoom stay as the last spot left
            // them.
            actorGameLogic.follow.actorToFollow = actorToFollow;
            return;
        }
        fakeActor.setPos(spot.x, spot.y);
        if (canZoom) actorGameLogic.zoomAt(spot.zoom);
        crntSpot = spot;
        setCamForCamSpot();
    }

    public void setCamForCamSpot()
    {
        var follow = actorGameLogic.follow;
        follow.actorToFollow = fakeActor;
        (follow.easeX, follow.easeY) = (easeBetweenChange.x, easeBetweenChange.y);
        // An offset meant for the hero would push the spot out of the middle of the view.
        follow.offsetX = follow.offsetY = 0;
    }

    /// <summary>The view is there at once.</summary>
    public void quickChangeToNearSpot()
    {
        if (!enabled) return;
        // The target must be chosen first, since quickGoto jumps to whatever is followed. Unlike
        // update, this does not ask whether the hero can walk.
        changeToNearSpot();
        actorGameLogic.follow.quickGoto();
        CameraFlash.mainCamera.update();
        CameraFlash.mainCamera.refresh();
    }
}

/// <summary>A place of a map on which the camera rests, with its zoom.</summary>
public class MetaCamSpot(MovieClip visual)
{
    public readonly float x = visual.x, y = visual.y;
    public readonly MovieClip visual = visual;
    /// <summary>
    /// The clip is drawn over the area to be shown: at scale 2 the zoom is 0.5 and the bounds
    /// measure 2560 by 1440 around its centre. All of this is read once, so moving the clip later
    /// has no effect.
    /// </summary>
    public readonly float zoom = 1 / visual.scaleX;
    public readonly Rectangle bounds = new(visual.x - 640 * visual.scaleX, visual.y - 360 * visual.scaleX, 1280 * visual.scaleX, 720 * visual.scaleX);

    public static MetaCamSpot createFromMc(MovieClip mc) => new(mc);

    public long distFromActorSquared(Actor actor)
    {
        // Fractions are dropped, and long holds the squares: 50000 squared is already too large
        // for an int.
        long dx = (int)(actor.px - x), dy = (int)(actor.py - y);
        return dx * dx + dy * dy;
    }

    public bool isActorInsideOfSpot(Actor actor) => bounds.contains(actor.px, actor.py);
}
