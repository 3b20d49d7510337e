/*
 * Walks a cursor along the song's entries while the sound plays and calls callback for the BEAT
 * entries that have come due. init must run first, since update does nothing without the cursor
 * that it creates.
 */
namespace Qvx.Game;

/// <summary>Calls on the beats that a timeline marks, while a sound plays.</summary>
public class LogicCallbackOnBeatSpawn : ActorComponent
{
    const int MAX_PER_FRAME = 10;

    SfxCursor? cursor;
    float lastPosition;

    public Callback? callback;

    public void init(JukeboxSfxComponent pSfx, MetaSong pMetaSong)
    {
        cursor = new SfxCursor(pSfx) { metaSong = pMetaSong };
        cursor.setIndexBasedOnPosition();
    }

    public override void update()
    {
        base.update();
        if (cursor == null || cursor.hasNoPreviewBeats()) return;
        var position = cursor.getPosition();
        var beats = 0;
        // Only beats count towards the limit; entries of other types are passed freely. After the
        // tenth beat the cursor is placed anew by position, so the rest of a backlog stays silent.
        for (; beats < MAX_PER_FRAME && cursor.isCurrentSpawnLowerThanPosition(position); cursor.nextSpawn())
        {
            if (!cursor.getCurrentSpawn().modelSpawn.isEquals(ModelSpawnEnum.BEAT)) continue;
            beats++;
            callback?.call();
        }
        // the sound jumped ahead, or started again
        if (beats == MAX_PER_FRAME || position < lastPosition) cursor.setIndexBasedOnPosition();
        lastPosition = position;
    }

    class SfxCursor(JukeboxSfxComponent sfx) : SongCursor(ModelStoryCheckpointEnum.NULL)
    {
        public override float getPosition() => sfx.sfxView.position * 1000;
    }
}
