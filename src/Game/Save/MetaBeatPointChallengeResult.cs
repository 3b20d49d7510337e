namespace Qvx.Game;

public class MetaBeatPointChallengeResult
{
    public static MetaBeatPointChallengeResult DEBUG_createDummyOverlapTest() => new();
}
