/*
 * Declares an actor component whose behaviour is wholly inherited.
 */
namespace Qvx.Game;

public class LogicUnitTestStoryMode : ActorComponent;
