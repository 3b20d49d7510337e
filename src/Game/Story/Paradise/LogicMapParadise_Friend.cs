/*
 * Carries the friend through four roles. In the first two it is an effect that moves itself in
 * update: one trails the hero on land, the other swims to a given x while the camera follows a
 * helper actor. The last two play scenes that bring the friend ashore and set the hero down, then
 * hand over to followFrom. Their map object is the link between them: it starts each role and
 * receives what comes next.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The friend who walks behind the hero, and waits where it may not go on.</summary>
public class LogicMapParadise_FriendFollow : GameEffect
{
    /// <summary>Where it stops, seen from a hero that walks to the right.</summary>
    public const float WAITS = BEHIND - NEAR, ABOVE = -50;
    /// <summary>
    /// BEHIND and ABOVE are added to the hero's position to get the goal, and within NEAR of that
    /// goal the friend stands still. Coming from the left it halts at -60 - 100 = -160 from the
    /// hero, which is WAITS.
    /// </summary>
    const float BEHIND = -60, NEAR = 100, ARRIVED = 5;

    readonly LogicMapParadise logicMapParadise;
    readonly Point moveVector = new();
    /// <summary>
    /// Read on each walking frame: once the goal's x reaches this marker, the friend heads for the
    /// marker itself and goes no further. Teleport swaps it for the marker of the next stretch.
    /// </summary>
    public MovieClip maxPos;
    public float gotoX = float.MinValue, gotoY = float.MaxValue;
    public float speed = 45;

    FlashAnimationView view => renderComponent!.animView;

    public LogicMapParadise_FriendFollow(LogicMapParadise map, float startX, float startY, MovieClip i_MaxPos)
    {
        (logicMapParadise, maxPos) = (map, i_MaxPos);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, FX_FRIEND_WALK_HAPPY);
        setPos(startX, startY);
    }

    public void Teleport(float x, float y, MovieClip i_MaxPos, ModelFlashAnimation anim)
    {
        maxPos = i_MaxPos;
        setPos(x, y);
        renderComponent!.setAnim(anim);
        Show();
    }

    public void Show() => view.anim!.visible = true;
    public void Hide() => view.anim!.visible = false;

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var hero = logicMapParadise.actorMapLogic.heroCursor;
        // Example: with the hero at (1000, 500) the goal is (940, 450). A friend at (640, 450) is
        // 300 away and aims for the near edge of the circle, 940 - 100 = 840, not for its centre.
        float besideX = hero.px + BEHIND, besideY = hero.py + ABOVE, dx = px - besideX, dy = py - besideY, distance = MathF.Sqrt(dx * dx + dy * dy);
        // Past this return the distance is above NEAR, so the divisions by it below can't meet a
        // zero.
        if (distance <= NEAR)
        {
            view.fps = 30;
            return;
        }
        view.play();
        view.fps = 60;
        (gotoX, gotoY) = besideX >= maxPos.x ? (maxPos.x, maxPos.y) : (besideX - dx / distance * NEAR, besideY - dy / distance * NEAR);
        moveVector.setTo(gotoX - px, gotoY - py);
        var way = moveVector.length;
        // Standing exactly on the marker gives a way of zero, and the step below divides by it.
        if (way == 0) return;
        // The last few units are taken in one jump, so the friend lands exactly on its target.
        if (way < ARRIVED)
        {
            setPos(gotoX, gotoY);
            return;
        }
        // The share of the way to cover in this frame. The pace grows with the distance: for a way
        // of 200 it is 45 + 100 = 145 units a second, so 16 ms cover 2.32 units.
        var step = (speed + 0.5f * way) * GameSpeed.getDeltaTime() / 1000 / way;
        moveBy(moveVector.x * step, moveVector.y * step);
    }
}

/// <summary>The friend swims to somewhere on the waves, with the camera on it. Then somebody else goes on.</summary>
public class LogicMapParadise_FriendIdleWater : GameEffect
{
    const float CAMERA_EASE = 0.01f;

    readonly LogicMapParadise logicMapParadise;
    /// <summary>
    /// The camera follows this empty effect and not the friend, so it can stay behind when the
    /// friend goes elsewhere. It is made here and must be destroyed here.
    /// </summary>
    public readonly GameEffect camFollowActor;
    /// <summary>Off: the camera stays where it was sent.</summary>
    public bool followCamSpot;
    public float gotoX, gotoY;
    public float speed = 100;
    /// <summary>
    /// Doubles as the sign that a course is under way: update swims only while it is set.
    /// </summary>
    Callback? endCallback;

    public LogicMapParadise_FriendIdleWater(LogicMapParadise map, MovieClip i_FriendMC)
    {
        logicMapParadise = map;
        var layers = CameraFlashContainers.instance;
        renderComponent = RenderComponent.addToActor(this, layers.backgroundVisual, FX_FRIEND_IDLEWATER_HAPPY);
        Teleport(i_FriendMC.x, i_FriendMC.y);
        show(false);
        camFollowActor = createFx(layers.foreFxVisual, EMPTY, 0, 0);
    }

    void show(bool b) => renderComponent!.animView.anim!.visible = b;

    /// <summary>
    /// Starts a course along x only, since the height comes from the waves. It also takes the
    /// camera away from logicCamStatic and does not give it back at the end.
    /// </summary>
    public void Goto(float i_gotoX, Callback i_EndCallback, ModelFlashAnimation anim)
    {
        (gotoX, endCallback, followCamSpot) = (i_gotoX, i_EndCallback, true);
        renderComponent!.setAnim(anim);
        show(true);
        var follow = logicMapParadise.camera.follow;
        follow.enabled = true;
        follow.actorToFollow = camFollowActor;
        follow.easeX = follow.easeY = CAMERA_EASE;
        logicMapParadise.logicCamStatic.enabled = false;
    }

    /// <summary>
    /// Moves the target along with the friend, so no old goal is left over.
    /// </summary>
    public void Teleport(float x, float y)
    {
        setPos(x, y);
        (gotoX, gotoY) = (x, y);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (endCallback != null) swim();
        // Comes after swim, so once EndCourse has cleared the flag the helper keeps its place from
        // the frame before.
        if (followCamSpot) camFollowActor.setPos(px, py);
    }

    void swim()
    {
        var step = speed * GameSpeed.getDeltaTime() / 1000;
        // Measured before the step, which may overshoot. With a step of 1.6, a friend at 498.8
        // bound for 500 lands on 500.4, and EndCourse then sets it to 500.
        var isThere = MathF.Abs(gotoX - px) <= step;
        px += gotoX > px ? step : -step;
        if (isThere) EndCourse();
        // Last, so that the height fits the x that EndCourse may have corrected.
        py = logicMapParadise.floatAt(px, py);
    }

    /// <summary>
    /// Also cuts a course short from outside: the friend is put at its goal at once. The callback
    /// runs before the friend is hidden and the camera spot released, so whatever it sets of these
    /// two is overwritten.
    /// </summary>
    public void EndCourse()
    {
        px = gotoX;
        Callback.callOnce(ref endCallback);
        show(false);
        followCamSpot = false;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        camFollowActor.destroy();
    }
}

/// <summary>The friend climbs ashore on the island and brings the hero along.</summary>
public class LogicMapParadise_FriendReturnOnGround : ActorComponent
{
    const float SLOW = 0.015f, USUAL = 0.1f;

    static readonly Cues<LogicMapParadise_FriendReturnOnGround> ASHORE = new(MAP_PARADISE, "anim_Friend_ReturnOnGround")
    {
        { 68, scene => scene.ShowPlayer() },
        { 106, ModelSoundEnum.SFX_YUB_PARADISE_ZOLEM_FRIEND_GET_OUT_WATER },
    };

    /// <summary>In its pocket is a card with four holes. So that is where they belong.</summary>
    static readonly Cues<LogicMapParadise_FriendReturnOnGround> CARD = new(MAP_PARADISE, "anim_Friend_Card")
    {
        { [66, 76, 86, 96], _ => JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_BOUNCE) },
    };

    readonly LogicMapParadise logicMapParadise;
    readonly MapClip card, ashore;

    public LogicMapParadise_FriendReturnOnGround(LogicMapParadise map) =>
        (logicMapParadise, card, ashore) = (map, new(map, CARD, this), new(map, ASHORE, this));

    /// <summary>
    /// First link of a chain: the card plays, its end calls climbAshore, and the end of that scene
    /// calls ReturnOnGroundFinished.
    /// </summary>
    public void ActivateReturnOnGround()
    {
        logicMapParadise.placeHeroOnIsland();
        card.play(climbAshore);
    }

    void climbAshore()
    {
        card.giveBack();
        card.finish(false);
        ashore.play(ReturnOnGroundFinished);
        easeCamera(SLOW);
    }

    /// <summary>
    /// Sets both cameras alike, so the pace is the same whichever of them is in charge. The slow
    /// ease lasts from climbAshore until ReturnOnGroundFinished.
    /// </summary>
    void easeCamera(float ease)
    {
        logicMapParadise.logicCamStatic.easeBetweenChange.setTo(ease, ease);
        logicMapParadise.camera.follow.easeX = logicMapParadise.camera.follow.easeY = ease;
    }

    /// <summary>It steps down, and may go while the friend still shakes off the water.</summary>
    void ShowPlayer()
    {
        logicMapParadise.showHero();
        logicMapParadise.letWalk(true);
        ashore.giveBack();
        logicMapParadise.onFriendAshore();
    }

    void ReturnOnGroundFinished()
    {
        // The marker is looked up in the ashore clip, so this comes before that clip is finished.
        logicMapParadise.followFrom(ashore.clip, "friendRespawnPosition", 1);
        ashore.finish(false);
        easeCamera(USUAL);
    }
}

/// <summary>The other way round, after the quarrel: the hero is put below the first isle, where nobody looks any more.</summary>
public class LogicMapParadise_FriendReturnOnGround2 : ActorComponent
{
    const int ASHORE = 65;

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip visual;
    public readonly LogicGotoFrame logicFrame;
    public readonly MetaMapNode nodeReturn;
    public readonly MetaMapLink linkToActivate;

    public LogicMapParadise_FriendReturnOnGround2(LogicMapParadise map, MovieClip i_Anim, MetaMapNode i_nodeReturn, MetaMapLink i_linkToActivate)
    {
        (logicMapParadise, visual, nodeReturn, linkToActivate) = (map, i_Anim, i_nodeReturn, i_linkToActivate);
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim) { invisibleOnFirstFrame = true, invisibleOnLastFrame = true });
        // The link is shut from the start, and nothing in this class opens it again.
        linkToActivate.isEnabled = false;
    }

    public void ActivateReturnOnGround()
    {
        logicMapParadise.logicNavigateInMap.setPosOfHeroOnNode(nodeReturn);
        logicFrame.playFromStart();
        // Set after playFromStart, so the scene runs from here on and not from its first frame.
        logicFrame.frame = ASHORE;
    }

    /// <summary>The story goes on elsewhere before it comes to this.</summary>
    public void ReturnOnGroundFinished() => logicMapParadise.followFrom(visual, "friendFollowRespawnPos2", 2);
}
