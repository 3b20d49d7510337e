namespace Qvx.Game;

/// <summary>A screen of a run that only waits a moment and lets the run go on.</summary>
public class RunScreen : UIBase, IPausableScreen
{
    const int MOMENT = 60;

    public RunScreen(Callback callback) => CallbackWaitEffect.addWaitCallFctToActor(this, () =>
    {
        destroy();
        callback.call();
    }, MOMENT);

    public void pause() => enabled = false;
    public void unpause() => enabled = true;
}

public class UI_ChallengeStart(ActorChallengeLevelLogic director, Callback afterResultCallback) : RunScreen(afterResultCallback)
{
    public readonly ActorChallengeLevelLogic actorChallengeLevelLogic = director;
}

public class UI_ChallengeBossWarning(ActorChallengeLevelLogic director, Callback callback) : RunScreen(callback)
{
    public readonly ActorChallengeLevelLogic actorChallengeLogic = director;
}

public class UI_PlaylistStart(Callback callback) : RunScreen(callback);
public class UI_VoteSongs(Callback callback) : RunScreen(callback);

public class UI_EndDemo : UIBase;

public class UI_Tutorial : UIBase
{
    public static void showTuto(Callback callbackOnClose) => callbackOnClose.call();
}
