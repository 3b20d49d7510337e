/*
 * Walks an ordered list of song entries in step with music. A cursor holds the index of the next
 * entry and compares the music position with that entry's time less its warning; LogicFollowSong
 * moves the cursor on and hands due entries to its subclass.
 */
namespace Qvx.Game;

/// <summary>A place in a timeline that goes along with a piece of music.</summary>
public abstract class SongCursor(ModelStoryCheckpoint modelSong)
{
    public readonly ModelStoryCheckpoint modelSong = modelSong;
    public MetaSong? metaSong;
    public int indexOfNextSpawn;

    /// <summary>Milliseconds.</summary>
    public abstract float getPosition();

    public MetaSpawn getCurrentSpawn() => metaSong!.allSpawnsInOrder![indexOfNextSpawn];
    public void nextSpawn() => indexOfNextSpawn++;
    public bool isEOF() => indexOfNextSpawn >= (metaSong?.allSpawnsInOrder?.Count ?? 0);
    /// <summary>
    /// The end is tested first because getCurrentSpawn would index past the list; a missing song
    /// counts as ended.
    /// </summary>
    public bool isCurrentSpawnLowerThanPosition(float position) => !isEOF() && position >= getCurrentSpawn().getTimeline().timeWithWarning();
    public bool isCurrentSpawnLowerThanPosition() => isCurrentSpawnLowerThanPosition(getPosition());
    public void putIndexAtStart() => indexOfNextSpawn = 0;

    /// <summary>
    /// Skips what is already due without reporting it. With warnings starting at 500, 1200 and
    /// 3000, position 1200 gives index 2. The list has to be sorted by that time, as the loop stops
    /// at the first entry not yet due.
    /// </summary>
    public void setIndexBasedOnPosition()
    {
        putIndexAtStart();
        var position = getPosition();
        while (isCurrentSpawnLowerThanPosition(position)) nextSpawn();
    }

    public bool hasNoPreviewBeats() => metaSong == null;
}

/// <summary>Goes along with the music of a map.</summary>
public class VolcanoSfx(DynamicMusic pMusic, ModelStoryCheckpoint modelSong) : SongCursor(modelSong)
{
    public override float getPosition() => pMusic.position;
}

/// <summary>Reports the entries of a timeline as the music reaches them, without creating anything.</summary>
public abstract class LogicFollowSong : ActorComponent
{
    const int MAX_PER_FRAME = 10;
    const float SET_BACK = 100;

    public float lastPosition = -1;

    protected abstract void triggerCallback(MetaSpawn entry);

    protected void follow(SongCursor cursor)
    {
        if (!cursor.hasNoPreviewBeats()) report(cursor);
        lastPosition = cursor.getPosition();
    }

    void report(SongCursor cursor)
    {
        for (var i = 0; cursor.isCurrentSpawnLowerThanPosition(); i++)
        {
            var entry = cursor.getCurrentSpawn();
            cursor.nextSpawn();
            // The cursor has already moved on, so an entry left out here is dropped and not
            // delayed: from the eleventh in one call, those that can be skipped are lost.
            if (i < MAX_PER_FRAME || !entry.modelSpawn.canBeSkipped) triggerCallback(entry);
        }
        // the music started again
        if (lastPosition > cursor.getPosition() + SET_BACK) cursor.putIndexAtStart();
    }
}
