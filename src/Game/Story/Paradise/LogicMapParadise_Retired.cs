using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

// Pieces of older beginnings of the feast. No map uses them now.

/// <summary>A blade of the press that falls on the map again and again, and throws whoever stands below.</summary>
public class MapParadiseArm : Actor
{
    const float SPEED = 10, GRAVITY = 1, REACH = 50, THROW = -300;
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
            py = camera.boundsFOV.y - 100;
            physicComponent!.vy = SPEED;
        }
        else if (autoAttack) attack();
    }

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
        logicMapParadise.logicEnterNodes.removeLogicEnternode(startFollowingPlayer);
        logicFrame.invisibleOnLastFrame = true;
        logicFrame.setFrameToLast();
        logicFrame.callbackOnReach = new Callback(FriendArrived);
        logicMapParadise.setHeroCanControl(false);
    }

    public void FriendArrived()
    {
        logicMapParadise.followFrom(visual, "FriendWalkPosition", 0);
        logicMapParadise.setHeroCanControl(true);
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
        logicFrame.showFromStart();
        logicFrame.setFrameToLast();
        logicFrame.callbackOnReach = new Callback(Complete);
    }

    public void Complete()
    {
        logicMapParadise.setHeroCanControl(true);
        logicMapParadise.actorMapLogic.heroCursor.heroRenderer.Show(true);
    }
}
