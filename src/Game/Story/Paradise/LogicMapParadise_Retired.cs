/*
 * Collects separate scene pieces that share little but the map they act on. The blade is an actor
 * that drives itself from update, while the friend and the tree each wrap a frame player whose
 * callback hands control back to the hero. The music parts blend two tracks by camera position and
 * fire a callback past a given position. The bridge part is a chain: each step checks where the
 * hero stands, sets the next target frame with the next step as its callback, and closes one way.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

// Pieces of older beginnings of the feast. No map uses them now.

/// <summary>A blade of the press that falls on the map again and again, and throws whoever stands below.</summary>
public class MapParadiseArm : Actor
{
    const float SPEED = 10, GRAVITY = 1, REACH = 50, THROW = -300;
    /// <summary>
    /// Passed to the view test as its last margin, so the blade may be some way out of the picture
    /// before it starts again from the top.
    /// </summary>
    const int OUTSIDE = 500;

    readonly ActorMapLogic actorGame;
    public bool autoAttack = true;

    static CameraFlash camera => CameraFlash.mainCamera;

    public MapParadiseArm(ActorMapLogic pActorGame)
    {
        actorGame = pActorGame;
        GameScene.instance.fxManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, BOSS_1_ARM_ANIM);
        renderComponent.animView.rotation = 90;
        physicComponent = PhysicComponent.addToActor(this);
        (physicComponent.vy, physicComponent.gravY) = (SPEED, GRAVITY);
    }

    public override void update()
    {
        base.update();
        if (!camera.isInFieldOfVIew(this, 0, OUTSIDE))
        {
            // Puts the blade 100 above the upper edge of the view. Without the reset of vy below,
            // each fall would begin with the speed of the last one.
            py = camera.boundsFOV.y - 100;
            physicComponent!.vy = SPEED;
        }
        else if (autoAttack) attack();
    }

    /// <summary>
    /// Hits heroes within 50 of the blade's own position. While autoAttack is on, update calls this
    /// on each pass in view; with it off, a caller can still strike by hand.
    /// </summary>
    public void attack() => CollisionCircleComponent.attackTargets(this, actorGame.allCollisionHero, px, py, REACH, 0, THROW);
}

/// <summary>A light that comes up slowly.</summary>
public class LogicLightParadiseIntro(FxMap pFxMap) : ActorComponent
{
    const float STEP = 0.001f;

    readonly FxMap fxMap = pFxMap;
    LogicAlphaOnOff? logicAlphaOnOff;

    public override void start()
    {
        base.start();
        // The component is added in start and not in the constructor, because it hangs on the
        // actor, which must be known by then.
        logicAlphaOnOff = actor!.addComponent(new LogicAlphaOnOff(fxMap.clip.getChildByName("lightMc")!) { easeSpeed = STEP });
    }
}

public class DEPRECATED_LogicMusicParadiseIntro : ActorComponent
{
    public float musicProgressionPrct() => 0;
}

/// <summary>The friend stands on the first drum and comes along when the hero gets there.</summary>
public class LogicMapParadise_FriendWaitFollow : ActorComponent
{
    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip visual;
    readonly LogicGotoFrame logicFrame;
    readonly LogicEnterNodeGeneric startFollowingPlayer;

    public LogicMapParadise_FriendWaitFollow(MovieClip i_Anim, LogicMapParadise map)
    {
        (visual, logicMapParadise) = (i_Anim, map);
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim));
        // Listens for the hero on node 1 from construction on. The listener is kept in a field so
        // that FriendStartMoving can take it out again.
        startFollowingPlayer = map.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(map.node(1), reached: FriendStartMoving));
    }

    public override void refresh()
    {
        base.refresh();
        logicFrame.hideAtStart();
    }

    public void Init() => logicFrame.showFromStart();

    public void FriendStartMoving()
    {
        // Removed first, so that stepping on the node again can't start the walk a second time.
        logicMapParadise.logicEnterNodes.removeLogicEnternode(startFollowingPlayer);
        logicFrame.invisibleOnLastFrame = true;
        logicFrame.setFrameToLast();
        logicFrame.callbackOnReach = new Callback(FriendArrived);
        // The hero stands still while the clip plays. FriendArrived is the counterpart that lets
        // him go, so the callback above must stay in place.
        logicMapParadise.letWalk(false);
    }

    public void FriendArrived()
    {
        // The friend goes on from the place the clip marks as FriendWalkPosition, and the clip
        // itself vanishes on its last frame.
        logicMapParadise.followFrom(visual, "FriendWalkPosition", 0);
        logicMapParadise.letWalk(true);
    }
}

/// <summary>The tree spits out the hero.</summary>
public class LogicMapParadise_TreeSpitPlayer : ActorComponent
{
    readonly LogicMapParadise logicMapParadise;
    readonly LogicGotoFrame logicFrame;

    public LogicMapParadise_TreeSpitPlayer(MovieClip i_Anim, LogicMapParadise map)
    {
        logicMapParadise = map;
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim));
    }

    public override void refresh()
    {
        base.refresh();
        logicFrame.hideAtStart();
    }

    public void Init()
    {
        // Shows the clip from its start before the target is set to the end, so the whole spitting
        // out is seen; Complete follows when the end is reached.
        logicFrame.showFromStart();
        logicFrame.setFrameToLast();
        logicFrame.callbackOnReach = new Callback(Complete);
    }

    public void Complete()
    {
        // Gives back walking and the hero's picture together. Nothing in this class takes them
        // away, so whoever starts the scene must have done that.
        logicMapParadise.letWalk(true);
        logicMapParadise.actorMapLogic.heroCursor.heroRenderer.Show(true);
    }
}

public partial class LogicMapParadise_Music
{
    const float CROSS_FROM = 4000, CROSS_WAY = 6000;

    public bool DEBUG_hasSkippedToBoss() => hasSkipToBridge;

    public void setCallbackOnDesign(Callback callback)
    {
        onDesignByThis = callback;
        // The boss loop keeps a callback of its own, so one that already exists must be told as
        // well; the field above holds it for this class.
        if (logicMusicBossLoop != null) logicMusicBossLoop.onDesignByThis = callback;
    }

    /// <summary>From one track to the other as the camera goes to the right.</summary>
    public static float getPrct() => Utils.minMax((CameraFlash.mainCamera.px - CROSS_FROM) / CROSS_WAY, 0, 1);

    public void refreshMusicVolume()
    {
        // The blend needs both tracks. With one missing, neither volume is touched.
        if (musicParadise == null || musicParadiseBoss == null) return;
        setVolume(musicParadise, 1 - getPrct());
        setVolume(musicParadiseBoss, getPrct());
        musicParadiseBoss.sfxViewDynamic.playbackSpeed = STILL;
    }
}

public partial class LogicMapParadise_MusicBoss
{
    const float POSITION_ON_DESIGN_BY = 82_680;

    public void checkForDeisgnByThisGlitch(float position)
    {
        // The position must be past the mark; exactly 82680 doesn't count yet.
        if (position > POSITION_ON_DESIGN_BY) Callback.callOnce(ref onDesignByThis);
    }
}

/// <summary>Once the scene on the bridge could be rewound, while the hero still walked there and lost one tile after the other.</summary>
public partial class LogicMapParadise_BossAppear
{
    /// <summary>
    /// Added to the frame numbers of this scene: playTo(985, ...) really aims at frame 1735, and
    /// FinishRewind at 1480. Changing it moves all these targets together.
    /// </summary>
    const int PATCH_offsetFrame = 750;

    FollowActorComponent follow => logicMapParadise.camera.follow;

    public void Rewind() { }

    public void WaitCamRewind()
    {
        follow.enabled = true;
        // Two hundred times weaker than the 0.1 that FinishRewind sets, so the camera creeps back
        // until then.
        follow.easeX = 0.0005f;
    }

    public void FinishRewind()
    {
        foreach (var from in new[] { 15, 18, 20 }) logicMapParadise.openWay(from, true);
        follow.easeX = 0.1f;
        logicFrame.frame = PATCH_offsetFrame + 730;
    }

    void playTo(int frame, Action next)
    {
        logicFrame.frame = PATCH_offsetFrame + frame;
        logicFrame.callbackOnReach = new Callback(next);
    }

    /// <summary>
    /// Compares the hero's current node with each given one. An empty list gives false.
    /// </summary>
    bool isHeroOn(params ReadOnlySpan<int> nodes)
    {
        foreach (var i in nodes)
            if (logicMapParadise.logicNavigateInMap.currentNode == logicMapParadise.node(i))
                return true;
        return false;
    }

    public void StartHitNextNodes1() => playTo(985, DestroySecondTile2);

    void DestroySecondTile2()
    {
        // A tile doesn't break under the hero: while he is on one of these nodes, the step sets no
        // new target and closes no way. The later steps keep the same rule with their own nodes.
        if (isHeroOn(20, 19)) return;
        playTo(1010, DestroySecondTile3);
        logicMapParadise.openWay(19, false);
    }

    void DestroySecondTile3()
    {
        if (isHeroOn(19, 18, 17)) return;
        playTo(1020, DestroySecondTile4);
        logicMapParadise.openWay(16, false);
    }

    void DestroySecondTile4()
    {
        if (isHeroOn(16)) return;
        // The last link of the chain: frame 750 + 1097 = 1847 leads to BreakBridge.
        playTo(1097, BreakBridge);
        logicMapParadise.openWay(15, false);
    }

    public void backToNormalCam()
    {
        // The scene's own camera is switched off before the map takes over, so that the two don't
        // both steer the picture.
        logicCam!.enabled = false;
        logicMapParadise.takeCamera();
    }
}
