/*
 * Declares an actor component with nothing beyond what it inherits.
 */
namespace Qvx.Game;

public class LogicUnitTestPlaylist : ActorComponent;
