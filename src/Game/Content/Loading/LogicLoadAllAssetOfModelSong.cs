namespace Qvx.Game;

/// <summary>Loads all that a level needs.</summary>
public static class LogicLoadAllAssetOfModelSong
{
    /// <summary>Keep the answer to cancel it.</summary>
    public static LoadAllAssetsOfModelSongSimul LoadAllAssetAsync(ModelStoryCheckpoint modelSong, Callback? callbackOnEnd)
    {
        var request = new LoadAllAssetsOfModelSongSimul(modelSong);
        request.StartLoading(callbackOnEnd);
        return request;
    }
}

/// <summary>A level's documents, and its timeline and music, at the same time.</summary>
public class LoadAllAssetsOfModelSongSimul(ModelStoryCheckpoint modelSong)
{
    const int EXPECTED_CALLBACKS = 2;

    readonly LogicLoadAllAssetOfModelFlaSimul m_modelFlaSimulRequest = new(modelSong.flasToLoad);
    readonly LogicLoadMetaSongAudioOfModelSong m_metaSongAudioRequest = new(modelSong);
    Callback? callbackOnEnd;
    int callbackCount;
    bool isLoading;

    public void StartLoading(Callback? onEnd)
    {
        callbackOnEnd = onEnd;
        callbackCount = 0;
        isLoading = true;
        m_modelFlaSimulRequest.startLoading(new Callback(onComplete));
        m_metaSongAudioRequest.StartLoading(new Callback(onComplete));
    }

    void onComplete()
    {
        if (++callbackCount < EXPECTED_CALLBACKS) return;
        isLoading = false;
        callbackOnEnd?.call();
    }

    /// <summary>Nothing happens once all is loaded.</summary>
    public void CancelLoading()
    {
        if (!isLoading) return;
        isLoading = false;
        m_modelFlaSimulRequest.CancelLoading();
        m_metaSongAudioRequest.CancelLoading();
    }
}
