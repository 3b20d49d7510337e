namespace Qvx.Game;

public class UI_ChallengeResultBase : UIBase
{
    public static void createResult(MetaBeatPointChallengeResult result) { }
}
