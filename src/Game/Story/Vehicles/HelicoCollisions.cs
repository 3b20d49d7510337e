/*
 * Finds the marked clips in a map's picture and tests the helicopter against them. AddCollisions
 * walks a tree of clips and makes a box or a circle for each marker. Each update then refreshes
 * their places, skips those outside the camera's view and lets the others call back or push the
 * helicopter away. The bounds must be fresh before a test, which ShouldBeUpdated sees to. Last of
 * all the helicopter is pushed back if it has left the view.
 */
namespace Qvx.Game;

/// <summary>
/// A clip of the map's own picture that a helicopter can touch. It is never seen: what it stands for is. With a callback for a checkpoint it is
/// one, with one for a kill it hurts, else it is a wall.
/// </summary>
public abstract class HelicoCollision
{
    public readonly MovieClip mc;
    public readonly Rectangle CheckInScreenRect = new();
    public Action<HelicoCollision>? CheckPointCallback;
    /// <summary>
    /// Here only tested for null, to choose between hurting and bouncing; a KILL marker added
    /// without one acts as a wall.
    /// </summary>
    public Action? KillCallback;
    readonly Point mTempPoint = new();
    readonly float width, height;

    protected HelicoCollision(MovieClip m)
    {
        mc = m;
        mc.visible = false;
        (width, height) = (mc.width * mc.scaleX, mc.height * mc.scaleY);
    }

    protected float xMiddle => CheckInScreenRect.x + width / 2;
    protected float yMiddle => CheckInScreenRect.y + height / 2;

    public void RefreshCheckInScreen()
    {
        CameraFlashContainers.instance.placeInWorld(mc, mTempPoint);
        // The clip's place is taken as its middle, so the corner lies half the size away.
        CheckInScreenRect.x = mTempPoint.x - width / 2;
        CheckInScreenRect.y = mTempPoint.y - height / 2;
        (CheckInScreenRect.width, CheckInScreenRect.height) = (width, height);
    }

    public bool ShouldBeUpdated()
    {
        // More than a question: it also moves the box, and CheckCollision relies on that.
        RefreshCheckInScreen();
        var (box, view) = (CheckInScreenRect, CameraFlash.mainCamera.boundsFOV);
        return box.left < view.right && box.right > view.left && box.top < view.bottom && box.bottom > view.top;
    }

    public abstract void CheckCollision(Helico helico, float px, float py, float radius);

    /// <summary>A direction of length 1, or none from the very middle.</summary>
    protected static (float X, float Y) normalise(float x, float y) =>
        MathF.Sqrt(x * x + y * y) is var length and > 0 ? (x / length, y / length) : (0, 0);
}

public class HelicoCollision_AABB_Rectangle(MovieClip m) : HelicoCollision(m)
{
    public override void CheckCollision(Helico helico, float px, float py, float radius)
    {
        var box = CheckInScreenRect;
        // Measures from the nearest point of the box. With a box from 0 to 100 and the centre at
        // 120, 50, dx is 20 and dy 0: 400 is less than 900, so they touch and the push goes
        // towards 1, 0.
        float dx = px - Utils.minMax(px, box.left, box.right), dy = py - Utils.minMax(py, box.top, box.bottom);
        if (dx * dx + dy * dy >= radius * radius) return;
        var (x, y) = normalise(dx, dy);
        // A checkpoint goes before the rest. Its callback runs at each update while they touch, as
        // long as the collision is in the list.
        if (CheckPointCallback != null) CheckPointCallback(this);
        else if (KillCallback != null) helico.pushBackOuchCannotGoThrough(x, y);
        else helico.pushBackFromWall(x, y);
    }
}

/// <summary>Measured anew each time: the clip may grow and shrink.</summary>
public class HelicoCollision_AABB_Circle(MovieClip m) : HelicoCollision(m)
{
    public override void CheckCollision(Helico helico, float px, float py, float radius)
    {
        float dx = px - xMiddle, dy = py - yMiddle;
        // A clip 80 wide at scale 1 touches once the centres are less than 40 + 30 = 70 apart.
        if (mc.width * mc.scaleX * 0.5f + radius > MathF.Sqrt(dx * dx + dy * dy)) triggerCollision(helico, dx, dy);
    }

    void triggerCollision(Helico helico, float dx, float dy)
    {
        // A circle that kills lets a helicopter through that cannot be hurt, where a box that
        // kills still bounces it off.
        var (x, y) = normalise(dx, dy);
        if (CheckPointCallback != null)
        {
            CheckPointCallback(this);
            helico.refresh();
        }
        else if (KillCallback != null) helico.pushBackOuch(x, y);
        else helico.pushBackFromWall(x, y);
    }
}

/// <summary>Tests what the map marks in the view, and keeps the helicopter in it.</summary>
public class HelicoCollisionsPhysic(Helico helico) : ActorComponent
{
    public const string
        AABB_CIRCLE_COLLISION_CHECKPOINT = "AABB_CIRCLE_COLLISION_CHECKPOINT",
        AABB_CIRCLE_COLLISION_KILL = "AABB_CIRCLE_COLLISION_KILL",
        AABB_CIRCLE_COLLISION_BOUNCE = "AABB_CIRCLE_COLLISION_BOUNCE",
        AABB_RECTANGLE_COLLISION_CHECKPOINT = "AABB_RECTANGLE_COLLISION_CHECKPOINT",
        AABB_RECTANGLE_COLLISION_KILL = "AABB_RECTANGLE_COLLISION_KILL",
        AABB_RECTANGLE_COLLISION_BOUNCE = "AABB_RECTANGLE_COLLISION_BOUNCE";

    const float RADIUS = 30;

    public readonly List<HelicoCollision> allCollisions = [];
    readonly Point helicoPos = new();

    /// <summary>All that is marked in a clip and below.</summary>
    public void AddCollisions(MovieClip iMC, Action? KillCallback, Action<HelicoCollision>? CheckPointCallback)
    {
        for (var child = iMC.firstChild; child != null; child = child.nextSibling)
        {
            if (child is not MovieClip clip) continue;
            // walls may come in several sizes with names of their own
            if (clip.className.Contains(AABB_RECTANGLE_COLLISION_BOUNCE)) allCollisions.Add(new HelicoCollision_AABB_Rectangle(clip));
            // KILL and CHECKPOINT need the exact name, so a variant with a suffix is not found.
            if (clip.className == AABB_RECTANGLE_COLLISION_KILL)
                allCollisions.Add(new HelicoCollision_AABB_Rectangle(clip) { KillCallback = KillCallback });
            if (clip.className == AABB_RECTANGLE_COLLISION_CHECKPOINT)
                allCollisions.Add(new HelicoCollision_AABB_Rectangle(clip) { CheckPointCallback = CheckPointCallback });
            if (clip.className.Contains(AABB_CIRCLE_COLLISION_BOUNCE)) allCollisions.Add(new HelicoCollision_AABB_Circle(clip));
            if (clip.className == AABB_CIRCLE_COLLISION_KILL)
                allCollisions.Add(new HelicoCollision_AABB_Circle(clip) { KillCallback = KillCallback });
            if (clip.className == AABB_CIRCLE_COLLISION_CHECKPOINT)
                allCollisions.Add(new HelicoCollision_AABB_Circle(clip) { CheckPointCallback = CheckPointCallback });
            // Goes into marked clips too, so markers may be nested. A second call on the same tree
            // adds them again.
            AddCollisions(clip, KillCallback, CheckPointCallback);
        }
    }

    public void RemoveCol(MovieClip mc)
    {
        // Goes by name, not by object: clips that share a name are removed together.
        if (mc.name != "") allCollisions.RemoveAll(collision => collision.mc.name == mc.name);
    }

    public override void update()
    {
        base.update();
        if (helico.helicoRender.animView.anim is { } clip) CameraFlashContainers.instance.placeInWorld(clip, helicoPos);
        // By index, since a checkpoint callback can remove entries meanwhile, which a foreach
        // would not survive.
        for (var i = 0; i < allCollisions.Count; i++)
            if (allCollisions[i].ShouldBeUpdated())
                allCollisions[i].CheckCollision(helico, helicoPos.x - 1, helicoPos.y - 4, RADIUS);
        stayInView();
    }

    void stayInView()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        // Each edge is tested alone, so beyond a corner it is bumped twice, once along each axis.
        if (helico.px < view.left) helico.pushBackFromWall(1, 0);
        if (helico.px > view.right) helico.pushBackFromWall(-1, 0);
        if (helico.py < view.top) helico.pushBackFromWall(0, 1);
        if (helico.py > view.bottom) helico.pushBackFromWall(0, -1);
    }
}
