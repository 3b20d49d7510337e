/*
 * Keeps one shared instance of a matchmaker type that declares nothing else.
 */
namespace Qvx.Game;

public interface IMatchMaker;

public class SteamMatchmaker : IMatchMaker
{
    public static readonly SteamMatchmaker Instance = new();
}
