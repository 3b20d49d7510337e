/*
 * Declares an actor component without members of its own.
 */
namespace Qvx.Game;

public class LogicUnitTestChallengeOnline : ActorComponent;
