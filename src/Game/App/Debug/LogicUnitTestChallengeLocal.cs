/*
 * Declares an actor component that adds no behaviour to its base.
 */
namespace Qvx.Game;

public class LogicUnitTestChallengeLocal : ActorComponent;
