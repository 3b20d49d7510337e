/*
 * Keeps the result of a song up for a wait of 120, then destroys itself and calls
 * afterResultCallback. The callback is set after createResult and has to be there before the wait
 * ends or triggerCallbackAndClose is called from outside.
 */
namespace Qvx.Game;

/// <summary>What everybody has won in the song that ended.</summary>
public class UI_ChallengeResultBase : UIBase
{
    const int SHOWN = 120, MUSIC_AT = 13;

    public readonly MetaBeatPointChallengeResult metaChallengeResult;
    public Callback? afterResultCallback;

    UI_ChallengeResultBase(MetaBeatPointChallengeResult result)
    {
        metaChallengeResult = result;
        CallbackWaitEffect.addWaitCallFctToActor(this, triggerCallbackAndClose, SHOWN);
    }

    public static UI_ChallengeResultBase createResult(MetaBeatPointChallengeResult result) => new(result);

    public void setChallengeLoopMusicToStartAfterDelay(LogicChallengePreviewEffect loop) =>
        CallbackWaitEffect.addWaitCallFctToActor(this, loop.playChallengeLoop, MUSIC_AT);

    public void triggerCallbackAndClose()
    {
        // Closing early leaves the wait to end later, and that second call stops here.
        if (destroyed) return;
        destroy();
        Callback.callOnce(ref afterResultCallback);
    }
}
