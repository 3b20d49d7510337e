/*
 * Adds nothing to ActorComponent but a distinct type for components to derive from.
 */
namespace Qvx.Game;

public class PhysicComponent : ActorComponent;
