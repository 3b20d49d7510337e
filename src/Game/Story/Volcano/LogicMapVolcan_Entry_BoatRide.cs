/*
 * Covers the boat trip: the obstacles, the test for hits, three hidden plants and the stop below
 * the mountain. At its start the enemies component adds the collision component to the same actor,
 * and that one compares every hit point with the boat on each update while the boat can be
 * steered. When the boat reaches the lower x boundary, the exclamation component takes the
 * controls away, plays the look upwards and passes on to the boss scene. Once the boss has been
 * reached, the boat is set down there directly instead.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>What floats in the way of the boat. Each part of it hits.</summary>
public class LogicMapVolcan_Entry_AllEnemies(LogicMapVolcan_Entry map) : ActorComponent
{
    const int OUT_OF_STEP = 3;

    public readonly MovieClip visual = map.get("anim_allEnemies");
    public readonly VectorFlash<MovieClip> allChilds = new();
    /// <summary>
    /// Reads the children of the same clip as visual, but walks them itself in its own start(), so
    /// the sorting of allChilds does not affect it.
    /// </summary>
    readonly LogicMapVolcan_CollisionBoat logicBoatCollision = new(map, map.get("anim_allEnemies"));

    public override void start()
    {
        base.start();
        actor!.addComponent(logicBoatCollision);
        for (var child = visual.firstChild; child != null; child = child.nextSibling) allChilds.push((MovieClip)child);
        // Must come before initChild(), because the index decides the starting frame and
        // neighbours on the water need neighbouring indices.
        allChilds.sort(sortOnX);
        for (var i = 0; i < allChilds.length; i++) initChild(i);
    }

    void initChild(int i)
    {
        playOnRandomFrame(i);
        rotateAccordingToWater(i);
    }

    /// <summary>No neighbours move alike, and every visit is the same.</summary>
    void playOnRandomFrame(int i)
    {
        var enemy = allChilds[i];
        // The frame comes from the index, not from chance. With 10 frames, the indices 0 to 4
        // start on 1, 3, 6, 9 and 2; the lower limit turns the remainder 0 into frame 1, as frames
        // count from 1. A clip with a single frame is left alone.
        if (enemy.totalFrames > 1) enemy.gotoAndPlay(Math.Max(1, OUT_OF_STEP * i % enemy.totalFrames));
    }

    void rotateAccordingToWater(int i) => actor!.addComponent(new LogicStayOnTopOfWater(allChilds[i], map.fxWater));

    static int sortOnX(MovieClip mc1, MovieClip mc2) => mc1.x.CompareTo(mc2.x);
}

/// <summary>Looks for hits while somebody steers the boat.</summary>
public class LogicMapVolcan_CollisionBoat(LogicMapVolcan_Entry map, MovieClip pVisual) : ActorComponent
{
    public readonly List<LogicMapVolcan_CollisionBoatPart> allCols = [];
    public readonly Point pos = new();

    public override void start()
    {
        base.start();
        for (var child = pVisual.firstChild; child != null; child = child.nextSibling)
            allCols.Add(new LogicMapVolcan_CollisionBoatPart(this, (MovieClip)child, map.boat));
    }

    void calculatePos()
    {
        // localToGlobal works on the point in place, so it has to be reset to the clip's own
        // origin first, or last update's result would be converted again.
        pos.setTo(0, 0);
        FlashUtils.localToGlobal(pVisual, pos);
    }

    public override void update()
    {
        base.update();
        // Without steering neither the hits nor the visibility of the hit points are updated, so
        // the scenes before and after the ride cannot hurt the boat.
        if (!map.boat.boatControl.enabled) return;
        calculatePos();
        foreach (var part in allCols) part.update();
    }
}

/// <summary>One enemy: its hit points are its children.</summary>
public class LogicMapVolcan_CollisionBoatPart(LogicMapVolcan_CollisionBoat pLogic, MovieClip pDisplayObject, Boat boat)
{
    const float RADIUS = 30, SEEN_X = 10, SEEN_Y = 100;

    public void update()
    {
        for (var child = pDisplayObject.firstChild; child != null; child = child.nextSibling)
        {
            // Adds up three offsets: container, enemy and hit point. With 100, 20 and 5 the point
            // lies at x = 125, and a boat at 110 gives dx = 15.
            float x = pDisplayObject.x + child.x + pLogic.pos.x, y = pDisplayObject.y + child.y + pLogic.pos.y;
            checkCollWith(x - boat.px, y - boat.py);
            // Hiding a point does not take it out of the hit test, which runs before this and does
            // not look at visible.
            child.visible = !LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(x, y, SEEN_X, SEEN_Y);
        }
    }

    void checkCollWith(float dx, float dy)
    {
        // Compares squares to avoid a root. At dy = 0 a dx of 29 hits (841 < 900) and one of 30
        // does not. The sign of dx tells the boat which side the hit came from: positive means
        // from the right.
        if (dx * dx + dy * dy < RADIUS * RADIUS) boat.getHitByEnemy(dx);
    }
}

/// <summary>Three more plants, which nobody has seen yet. The last one tells the music where to get quieter.</summary>
public class LogicMapVolcan_Entry_BoatLavaPlants : ActorComponent
{
    public readonly MovieClip last;

    public LogicMapVolcan_Entry_BoatLavaPlants(MovieClip plant1, MovieClip plant2, MovieClip plant3)
    {
        plant1.visible = plant2.visible = plant3.visible = false;
        last = plant3;
    }
}

/// <summary>Full stop. The boat looks up, and higher, and higher.</summary>
public class LogicMapVolcan_Entry_BoatExclamation : ActorComponent
{
    const int LOOKS_UP = 46;

    readonly LogicMapVolcan_Entry map;
    public readonly LogicGotoFrame logicFrame;
    /// <summary>Once a visit, and never again after the hero has been on the mountain.</summary>
    bool canCheckBoat = !LogicMapVolcan_Entry.isBossReached;

    FlashAnimationView view => map.boat.boatRenderer.animView;

    public LogicMapVolcan_Entry_BoatExclamation(LogicMapVolcan_Entry map, MovieClip i_Anim)
    {
        this.map = map;
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim));
    }

    public override void update()
    {
        base.update();
        // The boat travels towards smaller x, so the lower boundary is the end of the trip.
        if (canCheckBoat && map.boat.px <= map.boat.boatPhysics.boundariesMin) stop();
    }

    void stop()
    {
        // Cleared first, since the boat stays at the boundary and update() would otherwise stop it
        // again each time.
        canCheckBoat = false;
        // The hold is in the name of the boss scene, not of this component, so a release(this)
        // here would not match it.
        map.hold(map.topVolcanBoss);
        map.boat.boatControl.enabled = false;
        playTo(LOOKS_UP, switchBoatAnimation);
        map.logicRain.enabled = map.logicBoatMusicFade.enabled = false;
        map.logicMusicAmbiance.fadeOutBoatGameplay();
        map.logicCamBreath.setForNormal();
        map.camera.zoomAt(1);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_EXCLAMATION);
    }

    /// <summary>
    /// Sets the target frame and what follows it together, so no stale callback is left for the new
    /// stretch.
    /// </summary>
    void playTo(int frame, Action onReach) => (logicFrame.frame, logicFrame.callbackOnReach) = (frame, new Callback(onReach));

    void switchBoatAnimation()
    {
        view.setAnim(FX_BOAT_LOOKUP);
        // Two things now run side by side: the boat's look up, which ends by freezing on its last
        // frame, and the rest of the exclamation clip, which starts the boss scene. Neither waits
        // for the other.
        view.addEndCallback(new Callback(EndLookUp));
        playTo(logicFrame.visualMc!.totalFrames, AfterExclamation);
        map.topVolcanBoss.startEarthQuakeSound();
    }

    void EndLookUp()
    {
        view.gotoAndStopLastFrame();
        view.stop();
    }

    void AfterExclamation() => map.topVolcanBoss.StartAnimation();

    /// <summary>On later visits the boat is still there.</summary>
    public void InitBoatExclamation()
    {
        if (!LogicMapVolcan_Entry.isBossReached) return;
        logicFrame.quickGoto(logicFrame.visualMc!.totalFrames);
        map.BoatOnBossNode();
        // This position would pass the test in update(), but canCheckBoat is already false when
        // the boss has been reached before.
        map.boat.px = map.boat.boatPhysics.boundariesMin;
        view.setAnim(FX_BOAT_LOOKUP);
        view.gotoAndStop(1);
        view.stop();
    }
}
