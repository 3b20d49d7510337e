/*
 * Holds the state of one question and tells its outcome to a callback. Success, error and timeout
 * all pass through complete, which lets the first one through and turns the others away until
 * clear. The timer runs only after startTimer or resetTimer, and clear removes the callbacks, so
 * they have to be set again before the record is reused.
 */
namespace Qvx.Game;

/// <summary>Asks somebody outside the game. The first outcome counts, and nothing that comes after <see cref="stop"/>.</summary>
public class MetaExternalRequest
{
    const int PATIENCE = 2;

    public string errorMsg = "";
    public Callback? successCallback, errorCallback, timeoutCallback;
    public bool isCompleted;
    /// <summary>Milliseconds.</summary>
    public float timeoutDelay = 20_000;
    public Actor m_targetActor = MainGame.dummyActor;
    public CallbackTimerEffect? timer;
    public int numErrors;

    public void startTimer() => timer ??= CallbackTimerEffect.addWaitCallFctToActor(m_targetActor, onTimerComplete, timeoutDelay, false);

    public void resetTimer()
    {
        stopTimer();
        startTimer();
    }

    void stopTimer()
    {
        timer?.destroyAndRemoveFromActor();
        timer = null;
    }

    void onTimerComplete()
    {
        // This timer has fired, so it is forgotten first; otherwise complete would destroy it from
        // within its own call.
        timer = null;
        triggerLoadTimeout();
    }

    bool complete(string error)
    {
        if (isCompleted) return false;
        stopTimer();
        isCompleted = true;
        errorMsg = error;
        if (error != "") numErrors++;
        return true;
    }

    public void triggerSuccess()
    {
        if (complete("")) successCallback?.call();
    }

    public void triggerError(string text)
    {
        if (complete(text)) errorCallback?.call();
    }

    public void triggerLoadTimeout()
    {
        if (complete("Request Timeout")) (timeoutCallback ?? errorCallback)?.call();
    }

    public void stop() => isCompleted = true;

    public virtual void clear()
    {
        // The record is open again, but a late answer finds no callback. numErrors stays and adds
        // up over reuse.
        isCompleted = false;
        errorMsg = "";
        stopTimer();
        successCallback = errorCallback = timeoutCallback = null;
    }

    public Callback createTriggerSuccessCallback() => new(triggerSuccess);
    public Callback<string> createTriggerErrorCallback() => new(triggerError);
    /// <summary>
    /// True from the third failure on, as 3 &gt; 2; timeouts count too.
    /// </summary>
    public bool hasFailedTooMuch() => numErrors > PATIENCE;
}
