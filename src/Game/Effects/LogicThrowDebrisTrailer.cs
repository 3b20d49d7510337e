/*
 * Adds no behaviour of its own to ActorComponent.
 */
namespace Qvx.Game;

public class LogicThrowDebrisTrailer : ActorComponent;
