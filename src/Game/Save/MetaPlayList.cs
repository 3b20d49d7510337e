/*
 * Keeps songs in an order together with the position of the one that plays. The list is first
 * filled, toggled or sorted; initPlaylistForIngame then shuffles it if asked to and goes back to
 * the start, after which getSongOfIndex and setIndexToNext walk through it in a circle. Neither
 * add nor feedFrom looks for duplicates.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>Songs in an order, and the one that plays.</summary>
public class MetaPlayList
{
    public static readonly MetaPlayList NULL = new();

    public bool isRandom;
    public readonly List<ModelStoryCheckpoint> modelSongList = [];
    public int indexOfCurrentSong;
    public MetaPlayList? metaPlayListToCompare;

    public MetaPlayList() { }
    public MetaPlayList(List<ModelStoryCheckpoint> rows) => feedFrom(rows);

    public void add(ModelStoryCheckpoint row) => modelSongList.Add(row);
    public void remove(ModelStoryCheckpoint row) => modelSongList.Remove(row);
    public bool contains(ModelStoryCheckpoint row) => modelSongList.Contains(row);
    /// <summary>
    /// The position and isRandom stay as they are; initPlaylistForIngame resets the position.
    /// </summary>
    public void clear() => modelSongList.Clear();
    /// <summary>
    /// Appends, and does not hold on to the list it is given. Call clear first to replace the
    /// songs.
    /// </summary>
    public void feedFrom(List<ModelStoryCheckpoint> rows) => modelSongList.AddRange(rows);
    public bool isEmpty() => modelSongList.Count == 0;
    public int getNumSongs() => modelSongList.Count;
    /// <summary>
    /// As uint a negative index becomes huge, so one comparison covers both ends. Outside the list,
    /// and so for an empty one, the answer is the NULL row.
    /// </summary>
    public ModelStoryCheckpoint getSongAt(int i) => (uint)i < (uint)modelSongList.Count ? modelSongList[i] : ModelStoryCheckpointEnum.NULL;
    public ModelStoryCheckpoint getSongOfIndex() => getSongAt(indexOfCurrentSong);
    public void toggleRandom() => isRandom = !isRandom;

    public void toggleSong(ModelStoryCheckpoint row)
    {
        // Remove says whether the song was there, so only a missing one is added.
        if (!modelSongList.Remove(row)) add(row);
    }

    public void setIndexToNext()
    {
        // After the last song comes the first; with an empty list the position stays 0.
        if (++indexOfCurrentSong >= modelSongList.Count) indexOfCurrentSong = 0;
    }

    public void initPlaylistForIngame()
    {
        // Shuffles the list itself, so an order made by sorting is lost.
        if (isRandom) randomizeOrder();
        indexOfCurrentSong = 0;
    }

    public void randomizeOrder()
    {
        // Swaps each place, from the last down, with a random one at or before it, so that no song
        // is lost or doubled.
        for (var i = modelSongList.Count - 1; i > 0; i--)
        {
            // With i = 3 and a random 0.6, 2.4 is cut to 2. Min keeps the index in range should
            // the random number be exactly 1.
            var other = Math.Min((int)(MathFlash.random() * (i + 1)), i);
            (modelSongList[i], modelSongList[other]) = (modelSongList[other], modelSongList[i]);
        }
    }

    public void sortByName() => sort(row => row.name, CultureInfo.InvariantCulture.CompareInfo.Compare);
    public void sortByArtist() => sort(row => row.artist, CultureInfo.InvariantCulture.CompareInfo.Compare);
    public void sortByDiff() => sort(row => row.difficulty, Comparer<int>.Default.Compare);

    public void sortByCompletion()
    {
        var progress = MetaGameProgress.instance.metaArcadeProgress;
        // Songs with the lowest completed difficulty come first.
        sort(row => progress.getHighestDiffCompletedForSong(row).difficultyValue, Comparer<int>.Default.Compare);
    }

    public void sortByIsSelected(MetaPlayList? other)
    {
        if (other == null) return;
        metaPlayListToCompare = other;
        // False sorts before true, hence the negation: songs that the other list contains come
        // first.
        sort(row => !other.contains(row), Comparer<bool>.Default.Compare);
    }

    /// <summary>
    /// List.Sort is not stable, so songs with equal keys can swap places. The key is worked out
    /// again for each comparison.
    /// </summary>
    void sort<T>(Func<ModelStoryCheckpoint, T> key, Comparison<T> compare) => modelSongList.Sort((a, b) => compare(key(a), key(b)));

    public static MetaPlayList DEBUG_createDummy() => new(
    [
        ModelStoryCheckpointEnum.VOLCAN_ENTRY_1,
        ModelStoryCheckpointEnum.VOLCAN_ENTRY_BARRACUDA,
        ModelStoryCheckpointEnum.VOLCAN_ENTRY_4,
        ModelStoryCheckpointEnum.VOLCAN_PART1_2,
        ModelStoryCheckpointEnum.TUTO_1,
        ModelStoryCheckpointEnum.VOLCAN_PART2_1,
        ModelStoryCheckpointEnum.INDUSTRY_PART3_2,
    ]);

    public static MetaPlayList DEBUG_createDummy(int count)
    {
        var list = new MetaPlayList();
        for (var i = 0; i < count; i++) list.add(ModelStoryCheckpointEnum.ALL_MULTI.pickRandom());
        return list;
    }
}
