namespace Qvx.Game;

/// <summary>Tells a story map which entries of a level fall due while the level's music plays there.</summary>
public class LogicCheckForMetaSpawnMap : LogicFollowSong
{
    readonly VolcanoSfx previewSfx;

    public Callback? callbackOnMetaSpawn;

    /// <summary>The entry that is being reported.</summary>
    public MetaSpawn? lastMetaSpawn;

    public LogicCheckForMetaSpawnMap(DynamicMusic music, ModelStoryCheckpoint modelSong)
    {
        previewSfx = new VolcanoSfx(music, modelSong) { metaSong = modelSong.metaSong };
        lastPosition = music.position;
    }

    public ModelStoryCheckpoint getCurrentSong() => previewSfx.modelSong;

    public override void update()
    {
        base.update();
        follow(previewSfx);
    }

    /// <summary>After the music was moved: nothing that lies between is reported.</summary>
    public void resetToCurrentPosition()
    {
        previewSfx.setIndexBasedOnPosition();
        lastPosition = -1;
    }

    protected override void triggerCallback(MetaSpawn entry)
    {
        lastMetaSpawn = entry;
        callbackOnMetaSpawn?.call();
    }
}
