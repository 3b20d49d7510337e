/*
 * Declares an actor component that only inherits from its base.
 */
namespace Qvx.Game;

public class LogicUnitTestPartyMode : ActorComponent;
