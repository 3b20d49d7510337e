/*
 * Carries the players from a heliport into the air and back to the ground. Confirm on a heliport
 * node starts the take-off, whose callbacks first hang the heroes on the chain and then give the
 * stick to the helicopter. In flight HelicoTryToLand waits for a spot and a confirm, then calls
 * animLandHelico, whose throw clip drops the first hero and after it the friends one by one.
 * onHeroLandedOnNode has to be set before that hero lands, since on a normal landing it is what
 * gives control back to the hero on foot.
 */
namespace Qvx.Game;

/// <summary>A heliport: the helicopter dances for whoever comes, and confirm takes everybody up.</summary>
public class LogicEnterHelico(MetaMapNode node, Helico helico) : LogicEnterNode(node)
{
    public readonly Helico helico = helico;

    public override void onReached() => helico.helicoAnimSelector.shouldDance = true;
    public override void onExit() => helico.helicoAnimSelector.shouldDance = false;

    public override void onAction()
    {
        if (!helico.isParked || !helico.helicoTryToEnter.canEnter(node)) return;
        // Built at the first take-off and kept, so later flights reuse the same landing prompt and
        // just get their spots set again.
        helico.helicoTryToLand ??= helico.addComponent(new HelicoTryToLand(helico));
        helico.helicoTryToLand.allSpots = getLogicMap().metaMapGraph.allHeliports;
        helico.helicoCollisionsPhysic.enabled = true;
        helico.helicoTryToEnter.animTakeOffOnHelico(node);
    }
}

/// <summary>Getting on, and being thrown off.</summary>
public class HelicoTryToEnter(Helico helico) : VehicleTryToEnter(helico.actorGameLogic)
{
    const int GRABS = 128, FRIEND_EVERY = 50, SETTLES_AFTER = 150, CAMERA_FOR_FRIEND = 100, CAMERA_AFTER = 500, TINT = 10;
    const float ABOVE_NODE = 70, HUNG = 115, CAMERA_UP = 0.05f, CAMERA_FLYING = 0.5f, CAMERA_LANDING = 0.01f, CAMERA_USUAL = 0.1f, KICK = -15;
    const float CRASH_EASE = 0.008f, CRASH_HEIGHT = 350;

    /// <summary>Called when the first player's hero stands on the node.</summary>
    public Callback? onHeroLandedOnNode;

    protected override VehicleControl control => helico.helicoControl;
    HelicoFlyingPhysics chain => helico.helicoFlyingPhysics;
    FlashAnimationView view => helico.helicoRender.animView;

    public bool isControllingHelico() => helico.helicoControl.enabled;

    /// <summary>Whoever calls it gives the hero its walk back.</summary>
    public void animLandHelico(MetaMapNode nearSpot)
    {
        helico.physicComponent!.stopMovement();
        // With the control off, VehicleTryToLand.update finds no spot, so another confirm during
        // the throw cannot land a second time.
        helico.helicoControl.enabled = false;
        setCameraEase(CAMERA_LANDING);
        camera.followHero();
        camera.zoomAt(1);
        EffectKickBack.addToActor(helico, 0, KICK);
        helico.helicoRender.throwAnim(new Callback<MetaMapNode>(throwHeroes, nearSpot));
        EffectFadeOut.addToActorWithPrct(helico, TINT, 0xFFFFFF, 0.5f);
        helico.face(helico.helicoRotate.sideSeen);
    }

    void setCameraEase(float ease) => camera.follow.easeX = camera.follow.easeY = ease;

    void throwHeroes(MetaMapNode nearSpot)
    {
        chain.dropHero1(nearSpot, new Callback(onLand));
        chain.enabled = false;
        dropFriends(nearSpot);
        // With three friends this is also when the last of them is dropped, 50 * 3 = 150 after the
        // throw.
        CallbackTimerEffect.addWaitCallbackToActor(helico, new Callback<MetaMapNode>(helico.gotoLand, nearSpot), SETTLES_AFTER, true);
    }

    /// <summary>
    /// Friend i - 1 of the list takes place i on the chain, since place 0 is left to dropHero1. The
    /// loop ends at the shorter of the two, and the drops follow at 50, 100, 150 and so on.
    /// </summary>
    void dropFriends(MetaMapNode nearSpot)
    {
        for (var i = 1; i <= friends.friends.length && i < chain.allFakeHero.length; i++)
        {
            // The callback runs after the loop has moved on, and lambdas share a for variable, so
            // each needs its own copy.
            var (friend, heroId) = (friends.friends[i - 1], i);
            CallbackTimerEffect.addWaitCallFctToActor(
                helico, () => chain.dropHero(friend.metaPlayer.metaPlayerInfo.GetShape(), nearSpot, new Callback<Hero>(onLandFriend, friend), heroId),
                FRIEND_EVERY * i, true);
        }
    }

    void onLand()
    {
        showHero();
        actorLogic.heroCursor.heroRenderer.animIdleSquash();
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_BOUNCES_BIG);
        // The slow landing ease stays until the friends have had time to come down: 3 * 100 + 500
        // = 800 for three of them.
        CallbackTimerEffect.addWaitCallFctToActor(
            helico, backToMapControlAfterHelico, friends.friends.length * CAMERA_FOR_FRIEND + CAMERA_AFTER, true);
        onHeroLandedOnNode?.call();
    }

    void backToMapControlAfterHelico() => setCameraEase(CAMERA_USUAL);

    void onLandFriend(Hero friend)
    {
        friends.showFriend(friend, true);
        actorLogic.heroCursor.heroRenderer.animIdleSquash();
        friend.heroRenderer.animIdleSquash();
    }

    /// <summary>High and slowly, and the helicopter does not land.</summary>
    public void throwHeroesBecauseCrash(MetaMapNode nearSpot)
    {
        (chain.prctEaseArcThrow, chain.heightArc) = (CRASH_EASE, CRASH_HEIGHT);
        // This landing runs just onHeroLandedOnNode, without the showHero, sound and camera timer
        // of onLand. The field is read when the hero lands, not here.
        var hero = chain.dropHero1(nearSpot, new Callback(() => onHeroLandedOnNode?.call()));
        camera.zoomAt(1);
        dropFriends(nearSpot);
        camera.follow.actorToFollow = hero;
    }

    public void animTakeOffOnHelico(MetaMapNode node)
    {
        helico.takeOff(new Callback(onTakeOff));
        view.addCallbackOnFrame(new Callback(onTakeOffGrabbed), GRABS);
        helico.setPos(node.x, node.y - ABOVE_NODE);
        followVehicle(-HUNG);
        camera.follow.easeY = CAMERA_UP;
        friends.hideAllFriendUnderHero();
        hideHero();
    }

    void onTakeOffGrabbed()
    {
        chain.resetAllHeroPosToHero1();
        chain.enabled = true;
        chain.resetJointsDist();
    }

    void onTakeOff()
    {
        // Has to come before face(1): fly goes through setAnim, which takes the body frame from
        // scaleX if the clip has no body. For -1 that is frame 31, but after face(1) it would be
        // 1, looking right.
        giveControlToHelicopter();
        // Read before face(1) overwrites it. In flight the body's frame shows the side, so the
        // clip is no longer mirrored.
        helico.helicoRotate.side = (int)view.scaleX;
        helico.face(1);
        chain.flashHeroes();
        // The camera offset has just gone from -115 to 0, so this keeps the followed height: at y
        // 600 it was 600 - 115, now it is 485 + 0.
        helico.py -= HUNG;
        helico.refresh();
    }

    public void giveControlToHelicopter()
    {
        giveControlToVehicle(0);
        camera.follow.easeY = CAMERA_FLYING;
        helico.helicoRender.fly();
        chain.enabled = true;
        chain.resetJointsDist();
    }
}

/// <summary>Lands where a heliport is near, and everybody gets off.</summary>
public class HelicoTryToLand(Helico helico) : VehicleTryToLand(ModelFlashAnimationEnum.FX_HELICO_LAND_TUTO_ANIM, -150)
{
    protected override VehicleControl control => helico.helicoControl;

    protected override void land(MetaMapNode spot)
    {
        var navigation = helico.actorGameLogic.fxMap.logicMap!.logicNavigateInMap;
        helico.helicoCollisionsPhysic.enabled = false;
        navigation.setPosOfHeroOnNode(spot);
        helico.actorGameLogic.friendsManager.setAllFriendPosition(spot);
        helico.helicoTryToEnter.onHeroLandedOnNode = new Callback(helico.helicoTryToEnter.giveControlToSquare);
        helico.helicoTryToEnter.animLandHelico(spot);
    }
}
