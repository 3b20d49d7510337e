/*
 * Passes control between walking and riding, and decides where a ride may end.
 * giveControlToVehicle takes the map with carry, turns the vehicle's control on and hides the
 * walkers; giveControlToSquare releases the map and gives the walk back. While that control is on,
 * VehicleTryToLand looks for a spot in each update, moves its prompt there and calls the
 * subclass's land on confirm. land has to turn the control off, or a further confirm would land
 * again.
 */
namespace Qvx.Game;

/// <summary>Hands the map over between the hero on foot and a vehicle. They never share the stick.</summary>
public abstract class VehicleTryToEnter(ActorMapLogic pActorLogic) : ActorComponent
{
    const float ZOOM = 0.75f, WITHIN_REACH = 300;

    public readonly ActorMapLogic actorLogic = pActorLogic;

    protected abstract VehicleControl control { get; }
    LogicMap map => actorLogic.fxMap.logicMap!;
    protected LogicFriendsOnMap friends => actorLogic.friendsManager;
    protected CameraLogicOnMap camera => actorLogic.cameraLogic;

    /// <summary>The hero stands there, and so does the vehicle.</summary>
    public bool canEnter(MetaMapNode node) =>
        actorLogic.controlFromMap is { enabled: true } walk && !walk.isMoving() && MathF.Abs(actor!.px - node.x) < WITHIN_REACH;

    public bool isControllingHero() => actorLogic.controlFromMap.enabled;

    public void removeControlFromEveryone()
    {
        map.carry(this);
        control.enabled = false;
    }

    public void hideHero()
    {
        map.carry(this);
        actorLogic.heroCursor.heroRenderer.Show(false);
    }

    public void showHero() => actorLogic.heroCursor.heroRenderer.Show(true);

    /// <summary>The players ride; the view is wider.</summary>
    protected void giveControlToVehicle(float above)
    {
        // This turns the vehicle's control off as well, so it has to come before the line that
        // turns it on.
        removeControlFromEveryone();
        control.enabled = true;
        actorLogic.heroCursor.heroRenderer.Show(false);
        friends.showAllFriends(false);
        friends.giveControlToAllFriends(false);
        followVehicle(above);
    }

    protected void followVehicle(float above)
    {
        camera.follow.actorToFollow = actor;
        camera.follow.offsetY = above;
        camera.zoomAt(ZOOM);
    }

    public void giveControlToSquare()
    {
        // The vehicle lets go before the map is released, so that both do not answer the stick
        // together.
        control.enabled = false;
        map.release(this);
        camera.followHero();
        camera.follow.offsetY = 0;
        camera.zoomAt(1);
        friends.giveControlToAllFriends(true);
        showHero();
    }
}

/// <summary>Shows where one can land, and how, as soon as a place is near.</summary>
public abstract class VehicleTryToLand(ModelFlashAnimation prompt, float belowSpot) : ActorComponent
{
    const int NEAR_SQUARED = 800 * 800, INSIDE_SQUARED = 200 * 200;
    const float FADE = 0.05f;

    public VectorFlash<MetaMapNode> allSpots = new();
    public GameEffect fxTuto = null!;
    public LogicAlphaOnOff logicAlpha = null!;
    public LogicOnOffNextFrame logicInsideLandingZone = null!;
    public MetaMapNode? nearbySpot;
    ViewButtonTuto[] buttons = [];

    protected abstract VehicleControl control { get; }
    protected abstract void land(MetaMapNode spot);

    public bool canLand() => logicInsideLandingZone.isOn;
    public MetaMapNode? getSpotToLandOn() => nearbySpot;
    public void hideTuto() => logicAlpha.setOff();

    /// <summary>
    /// canLand and hideTuto use components made here, so they cannot be called before start.
    /// </summary>
    public override void start()
    {
        base.start();
        fxTuto = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, prompt, (int)actor!.px, (int)actor.py);
        fxTuto.renderComponent!.animView.gotoAndStop(1);
        var clip = fxTuto.renderComponent.animView.anim!;
        logicInsideLandingZone = fxTuto.addComponent(new LogicOnOffNextFrame(clip));
        buttons = [new(fxTuto, clip.getChildByPath("dancingBtn>DancingOkBtn")), new(fxTuto, clip.getChildByPath("okBtn"))];
        logicAlpha = fxTuto.addComponent(new LogicAlphaOnOff(clip) { isOn = false, easeSpeed = FADE });
    }

    public override void update()
    {
        base.update();
        nearbySpot = control.enabled ? findSpot() : null;
        logicAlpha.isOn = nearbySpot != null;
        // Measured from the prompt, which findSpot has just moved, not from the spot. With
        // belowSpot -150 and a spot at y 1000 the centre is at 850: straight above the spot, y 700
        // is inside, y 600 is not.
        logicInsideLandingZone.isOn = nearbySpot != null && isNear(fxTuto.px, fxTuto.py, INSIDE_SQUARED);
        if (nearbySpot == null) return;
        foreach (var button in buttons) button.refresh();
        var walk = nearbySpot.actorMapLogic!.fxMap.logicMap!.logicNavigateInMap;
        if (canLand() && (InputManager.inputOk() || walk.isClicked())) land(nearbySpot);
    }

    /// <summary>
    /// Takes the first spot in range in the order of the list, not the closest. With none in range
    /// the prompt is left where it was, so it fades out in place.
    /// </summary>
    MetaMapNode? findSpot()
    {
        foreach (var spot in allSpots)
        {
            if (!isNear(spot.x, spot.y, NEAR_SQUARED)) continue;
            fxTuto.setPos(spot.x, spot.y + belowSpot);
            return spot;
        }
        return null;
    }

    /// <summary>
    /// The edge counts as outside: 480 across and 640 down give 230400 + 409600 = 640000, which is
    /// not below 800 * 800. The long products keep great distances from overflowing.
    /// </summary>
    bool isNear(float x, float y, int distanceSquared)
    {
        int dx = (int)(actor!.px - x), dy = (int)(actor.py - y);
        return (long)dx * dx + (long)dy * dy < distanceSquared;
    }
}
