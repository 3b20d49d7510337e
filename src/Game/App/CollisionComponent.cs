/*
 * Gives collision components their own type, with ActorComponent's behaviour unchanged.
 */
namespace Qvx.Game;

public class CollisionComponent : ActorComponent;
