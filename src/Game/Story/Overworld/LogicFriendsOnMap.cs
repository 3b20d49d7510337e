namespace Qvx.Game;

/// <summary>The other players' heroes on a map, who would follow the first. No map has any, but vehicles ask for them.</summary>
public class LogicFriendsOnMap(ActorMapLogic pActorGameLogic) : ActorComponent
{
    public readonly ActorMapLogic actorGameLogic = pActorGameLogic;
    public readonly VectorFlash<Hero> friends = new();

    public float getNumFriends() => friends.length;
}
