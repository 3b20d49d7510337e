/*
 * Holds pieces of cavern scenery and story: a boss at half the screen's height, a shaft that
 * repeats, cages that are pushed down, and a friend who lifts the hero. The cages and the friend
 * work alike: they hold the map, hide the hero, play a clip with act(), and give the map back from
 * a later callback. The shaft needs no such turn, as it places its pictures from the camera's
 * height at every update.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

// Pieces of older caverns. No map uses them now.

/// <summary>The boss that climbs past.</summary>
public class LogicCavernBoss : ActorComponent
{
    public readonly FxMapCavernBoss fxBoss = new();

    public LogicCavernBoss() => fxBoss.setPos(0, ResolutionManager.FLASH_HEIGHT / 2f);
}

/// <summary>A shaft without end: two pictures that follow the view in turn.</summary>
public class LogicCavernBossBackground : ActorComponent
{
    const float heightLoop = 1474;

    public readonly List<GameEffect> backList = [];

    public override void start()
    {
        base.start();
        initBack();
    }

    void initBack()
    {
        for (var i = 0; i < 2; i++) backList.Add(creatSingleBack());
        place(0, -1);
    }

    public static GameEffect creatSingleBack() =>
        GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, FX_CAVERNBOSS_BACKGROUNDLOOP_ANIM, 0, 0);

    public override void update()
    {
        base.update();
        // Rounded down, not towards zero, so it also holds above the origin. At -100 it gives -1
        // and the pictures stand at -1474 and 0; at 1500 it gives 1, and they stand at 1474 and
        // 2948.
        var first = MathFlash.floorInt((int)CameraFlash.mainCamera.py / heightLoop);
        place(first, first + 1);
    }

    void place(params ReadOnlySpan<int> loops)
    {
        // Goes by the pictures, so loops needs at least as many entries as there are pictures, and
        // an empty list places nothing.
        for (var i = 0; i < backList.Count; i++)
        {
            backList[i].setPos(0, heightLoop * loops[i]);
            backList[i].refresh();
        }
    }
}

public class LogicMapCavernOLD : LogicMap;
public class LogicMapCavernSpiderWeb;

/// <summary>A cage that falls at the third push, and is a step from then on.</summary>
public abstract class LogicMapCavernTopCage : CavernActor
{
    readonly LogicMapCavern logicMapCavern;
    readonly MetaMapLink linkToActivate;
    /// <summary>
    /// Filled from rows by position, so a subclass must pass all five in this order.
    /// </summary>
    readonly ModelFlashAnimation idle, shake, fall, breaks, platformIdle;
    protected readonly LogicEnterNodeGeneric node;
    int cageHit;

    protected LogicMapCavernTopCage(MovieClip parent, LogicMapCavern map, MetaMapLink link, params ReadOnlySpan<ModelFlashAnimation> rows)
        : base(map, parent, rows[0])
    {
        (logicMapCavern, linkToActivate, node) = (map, link, map.at(link.getNode1()));
        (idle, shake, fall, breaks, platformIdle) = (rows[0], rows[1], rows[2], rows[3], rows[4]);
        // without its clips it could never open the way again
        if (fall.getMetaDisplayObject() != null) linkToActivate.isEnabled = false;
    }

    public void HitCage()
    {
        // The count is compared before it is raised: pushes one and two find 0 and 1 and shake the
        // cage, the third finds 2 and drops it. From then on it is 3 and pushes do nothing.
        if (cageHit > 2 || fall.getMetaDisplayObject() == null) return;
        // Answered by giveBack() in AfterShake() or AfterFall(), so both ways must go on ending
        // there.
        logicMapCavern.hold(this);
        logicMapCavern.showHero(false);
        if (cageHit++ < 2) show(shake, AfterShake);
        else show(fall, AfterFall);
    }

    /// <summary>
    /// The table is built at each call because the next step differs. It has no cues, just what
    /// follows the end of the clip.
    /// </summary>
    void show(ModelFlashAnimation row, Action next) => act(new Cues<LogicMapCavernTopCage>(row, _ => next()), this);

    void AfterShake()
    {
        wait(idle);
        giveBack();
    }

    void AfterFall()
    {
        show(breaks, AfterBreak);
        // The map is given back while the cage is still breaking, and the link opens at the same
        // moment.
        giveBack();
        linkToActivate.isEnabled = true;
    }

    void AfterBreak() => wait(platformIdle);
}

/// <summary>
/// Counts pushes to the left from the link's first node. The base constructor has set node before
/// this body runs.
/// </summary>
public class LogicMapCavernTopCage01 : LogicMapCavernTopCage
{
    public LogicMapCavernTopCage01(MovieClip i_parent, LogicMapCavern i_LogicMapCavern, MetaMapLink i_Link)
        : base(i_parent, i_LogicMapCavern, i_Link, FX_TOPCAGE_01_IDLE, FX_TOPCAGE_01_SHAKE, FX_TOPCAGE_01_FALL, FX_TOPCAGE_01_BREAK,
            FX_TOPCAGE_01_PLATFORMIDLE) => node.actionOnLeft = HitCage;
}

/// <summary>
/// The same cage with its own clips, pushed to the right.
/// </summary>
public class LogicMapCavernTopCage02 : LogicMapCavernTopCage
{
    public LogicMapCavernTopCage02(MovieClip i_parent, LogicMapCavern i_LogicMapCavern, MetaMapLink i_Link)
        : base(i_parent, i_LogicMapCavern, i_Link, FX_TOPCAGE_02_IDLE, FX_TOPCAGE_02_SHAKE, FX_TOPCAGE_02_FALL, FX_TOPCAGE_02_BREAK,
            FX_TOPCAGE_02_PLATFORMIDLE) => node.actionOnRight = HitCage;
}

/// <summary>The friend lifts the hero to a node far above.</summary>
public class LogicMapCavernFriendHelpYou : CavernActor
{
    const int FADE = 60;

    /// <summary>
    /// The hero is moved while hidden and shown three frames later, so the jump to the upper node
    /// isn't seen. Frame 620 begins the fade that ends the scene.
    /// </summary>
    static readonly Cues<LogicMapCavernFriendHelpYou> GRAB = new(FX_FRIENDHELPYOU_GRAB)
    {
        { 390, scene => scene.logicMapCavern.placeHeroAndCamOnNode(scene.nodeTargetJump) },
        { 393, scene => scene.logicMapCavern.showHero() },
        { 395, scene => scene.CameraToUp() },
        { 620, scene => scene.Transition() },
    };

    readonly LogicMapCavern logicMapCavern;
    readonly MetaMapNode nodeTargetJump;
    readonly MovieClip parent;
    /// <summary>
    /// Has no picture of its own. It gives the camera a place to follow.
    /// </summary>
    readonly GameEffect camFollowActor = createFx(CameraFlashContainers.instance.foreFxVisual, EMPTY);
    public MetaMapNode? nodeToJump;
    public LogicGotoFrame? springControl;
    bool canJump, followCamSpot;

    public LogicMapCavernFriendHelpYou(MovieClip i_parent, LogicMapCavern i_LogicMapCavern, MetaMapNode i_NodeToJump, MetaMapNode i_NodeTargetJump)
        : base(i_LogicMapCavern, i_parent, FX_FRIENDHELPYOU_IDLE)
    {
        (parent, logicMapCavern, nodeToJump, nodeTargetJump) = (i_parent, i_LogicMapCavern, i_NodeToJump, i_NodeTargetJump);
        view.stop();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        canJump = LogicMapCavern.levelOf(ModelStoryCheckpointEnum.CAVERN_3).isCompleted();
        parent.visible = false;
        if (!canJump) return;
        view.setAnim(FX_FRIENDHELPYOU_IDLE);
        view.gotoAndPlay(1);
    }

    public override void update()
    {
        base.update();
        // The spot is measured inside the clip, so the parent's place is added. While the clip has
        // no spot, the camera's target stays where it was.
        if (followCamSpot && view.anim?.getChildByName("CamSpot") is { } spot) camFollowActor.setPos(parent.x + spot.x, parent.y + spot.y);
    }

    public void TravelUp()
    {
        // Without the clip no cue would come to give the map back, so it must not be held.
        if (!canJump || GRAB.row.getMetaDisplayObject() == null) return;
        logicMapCavern.hold(this);
        logicMapCavern.showHero(false);
        act(GRAB, this);
        if (springControl == null) return;
        springControl.setFrameToLast();
        // Once the spring has reached its last frame it is put back to the first, ready for
        // another lift.
        springControl.callbackOnReach = new Callback(() => springControl.quickGoto(1));
    }

    void CameraToUp()
    {
        followCamSpot = true;
        // Both lines are needed: the follower gets a new target, and the static camera is kept
        // from taking the view back.
        logicMapCavern.camera.follow.actorToFollow = camFollowActor;
        logicMapCavern.logicCamStatic.enabled = false;
    }

    void Transition() => EffectFlashColorFadeIn.create(0, FADE, new Callback(FadeInComplete));

    void FadeInComplete()
    {
        // The fade can outlast the scene.
        if (destroyed) return;
        wait(FX_FRIENDHELPYOU_IDLE_UP);
        followCamSpot = false;
        logicMapCavern.logicCamStatic.enabled = true;
        // The camera jumps at the end of the fade, while the screen is covered. The flash below
        // then uncovers it.
        logicMapCavern.logicCamStatic.quickChangeToNearSpot();
        giveBack();
        EffectFlashColor.create(0, FADE);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        camFollowActor.destroy();
    }
}
