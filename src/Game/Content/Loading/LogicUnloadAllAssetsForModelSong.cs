namespace Qvx.Game;

/// <summary>Lets go of a level when it ends or is left.</summary>
public static class LogicUnloadAllAssetsForModelSong
{
    public static void UnloadAllAssetsSync(ModelStoryCheckpoint modelSong)
    {
        foreach (var row in modelSong.flasToLoad) KarvoskFlashManager.getInstance().metaFlaGroup.unloadFla(row);
        AssetManager.UnloadAssetBundle(modelSong.GetAssetBundlePath(), true);
        modelSong.SetMetaSong(null);
        modelSong.SetAudioClip(null);
    }
}
