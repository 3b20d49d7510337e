namespace Qvx.Game;

/// <summary>The other players' heroes on a map, who circle around the first. No map has any yet, but vehicles take them along.</summary>
public class LogicFriendsOnMap(ActorMapLogic pActorGameLogic) : ActorComponent
{
    const float NEAREST = 60, FARTHER = 15, BELOW = 100;

    public readonly ActorMapLogic actorGameLogic = pActorGameLogic;
    public bool addFriendsOnStart;
    public readonly VectorFlash<Hero> friends = new();

    Hero leader => actorGameLogic.heroCursor;

    public override void start()
    {
        base.start();
        if (addFriendsOnStart) addFriendsAccordingToControllers();
    }

    public override void update()
    {
        base.update();
        checkForNewPlayers();
    }

    public void addFriendsAccordingToControllers()
    {
        foreach (var player in PlayerManager.instance.metaPlayers)
            if (player.isActive() && player.modelPlayer != ModelPlayerEnum.PLAYER_1)
                addFriend(player.modelPlayer);
    }

    /// <summary>Nobody gets on during a ride.</summary>
    void checkForNewPlayers()
    {
        if (!actorGameLogic.controlFromMap.enabled) return;
        while (PlayerManager.instance.seatWhoeverJoins() is { } player)
            if (player.modelPlayer != ModelPlayerEnum.PLAYER_1)
                addFriend(player.modelPlayer);
    }

    public Hero addFriend(ModelPlayer m)
    {
        var friend = new Hero(m, null);
        friend.controlComponent.enabled = false;
        friend.renderComponent!.animView.sendToBack();
        HeroControlFromMap.addToActor(friend).enabled = false;
        var companion = HeroControlFromMapFriends.addToActor(friend);
        companion.follow = leader;
        companion.distFromHero.gotoValue = NEAREST + FARTHER * friends.length;
        companion.speedAuto = 2 + 2 * MathFlash.random();
        friend.setPos(leader.px, leader.py + BELOW);
        friends.push(friend);
        // one who gives up its seat leaves the group
        friend.addComponent(new LogicActorCallback()).onDestroy.addCallback(new Callback(() => friends.remove(friend)));
        return friend;
    }

    public float getNumFriends() => friends.length;

    public void showFriend(Hero h, bool b)
    {
        h.heroRenderer.Show(b);
        h.enabled = b;
    }

    public void hideFriend(Hero h) => showFriend(h, false);

    public void showAllFriends(bool b)
    {
        foreach (var friend in friends) showFriend(friend, b);
    }

    /// <summary>Back to its circles, or under the command of a scene.</summary>
    public void giveControlToFriend(Hero h, bool b)
    {
        h.getComponent<HeroControlFromMapFriends>()!.enabled = b;
        h.getComponent<HeroControlFromMap>()!.enabled = !b;
        if (!b) h.physicComponent!.stopMovement();
    }

    public void giveControlToAllFriends(bool b)
    {
        foreach (var friend in friends) giveControlToFriend(friend, b);
    }

    public void setFriendPosition(Hero h, MetaMapNode m)
    {
        h.setPos(m.x, m.y);
        h.refresh();
    }

    public void setAllFriendPosition(MetaMapNode m)
    {
        foreach (var friend in friends) setFriendPosition(friend, m);
    }

    /// <summary>They walk into the first hero and vanish there, to board something with it.</summary>
    public void hideAllFriendUnderHero()
    {
        foreach (var friend in friends)
        {
            giveControlToFriend(friend, false);
            var way = friend.getComponent<HeroControlFromMap>()!;
            way.gotoPoint.setTo(leader.px, leader.py);
            way.callbackOnArrive = new Callback<Hero>(hideFriend, friend);
        }
    }
}

/// <summary>Keeps its actor on a clip of the map, wherever that moves.</summary>
public class ActorFollowMC(DisplayObject i_DisplayObject) : ActorComponent
{
    public readonly DisplayObject displayObject = i_DisplayObject;
    readonly Point place = new();

    public override void update()
    {
        base.update();
        CameraFlashContainers.instance.placeInWorld(displayObject, place);
        actor!.setPos(place.x, place.y);
    }
}
