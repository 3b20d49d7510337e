/*
 * Gives a plain Actor a type name of its own.
 */
namespace Qvx.Game;

public class FxCreditsParty : Actor;
