/*
 * Hands control back and forth between the hero on foot and the boat. Confirming at a port hides
 * hero and friends, and after a wait the boat's control takes over; BoatTryToLand turns this round
 * and brings them ashore at a spot. Whether somebody sails is read from boatControl.enabled.
 */
namespace Qvx.Game;

/// <summary>A port: confirm brings everybody on board.</summary>
public class LogicEnterBoat(MetaMapNode node, Boat boat) : LogicEnterNode(node)
{
    public readonly Boat boat = boat;

    public override void onAction()
    {
        if (!boat.boatTryToEnter.canEnter(node)) return;
        boat.boatTryToEnter.animEnterBoat(node);
        // Filled on boarding, so that the boat can dock at the ports of this map's graph.
        boat.boatTryToLand.allSpots = getLogicMap().metaMapGraph.allBoatPorts;
    }
}

public class BoatTryToEnter(Boat boat) : VehicleTryToEnter(boat.actorGameLogic)
{
    const int GETS_IN = 100;
    const float ABOVE = -100;

    protected override VehicleControl control => boat.boatControl;
    public bool isControllingBoat() => boat.boatControl.enabled;

    public override void start()
    {
        base.start();
        // Nobody is on board yet; an enabled control would read the stick while the hero still
        // walks.
        boat.boatControl.enabled = false;
    }

    public void animEnterBoat(MetaMapNode node)
    {
        friends.hideAllFriendUnderHero();
        hideHero();
        CallbackTimerEffect.addWaitCallFctToActor(boat, giveControlToBoat, GETS_IN, true);
    }

    public void giveControlToBoat() => giveControlToVehicle(ABOVE);

    public void animLandBoat(MetaMapNode nearSpot)
    {
        actorLogic.fxMap.logicMap!.logicNavigateInMap.setPosOfHeroOnNode(nearSpot);
        giveControlToSquare();
        // Takes away the speed it docked with, so that it does not drift on from the port.
        boat.physicComponent!.vx = 0;
    }
}

/// <summary>Docks where a port is near.</summary>
public class BoatTryToLand(Boat boat) : VehicleTryToLand(ModelFlashAnimationEnum.FX_BOAT_LAND_TUTO_ANIM, 150)
{
    protected override VehicleControl control => boat.boatControl;

    protected override void land(MetaMapNode spot)
    {
        boat.boatTryToEnter.animLandBoat(spot);
        boat.actorGameLogic.fxMap.logicMap!.logicNavigateInMap.quickPlaceHeroOnNode(spot);
        boat.actorGameLogic.friendsManager.setAllFriendPosition(spot);
        boat.actorGameLogic.friendsManager.showAllFriends(true);
    }
}
