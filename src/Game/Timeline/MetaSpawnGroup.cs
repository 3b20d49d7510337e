/*
 * Keeps an ordered selection of song entries and reads or writes them in bulk. Entries come in
 * through add, which skips one already held, and a change made through copyParamToAll reaches the
 * entries themselves, not copies. The value methods all go through collect, which empties the
 * output first, so value i belongs to getAt(i) until the selection is sorted or changed.
 */
namespace Qvx.Game;

/// <summary>A selection of entries, to read or change them together.</summary>
public class MetaSpawnGroup
{
    public readonly VectorFlash<MetaSpawn> metaSpawns = new();

    public void clear() => metaSpawns.clear();
    public void add(MetaSpawn entry) => metaSpawns.addIfNotIn(entry);
    public void remove(MetaSpawn entry) => metaSpawns.remove(entry);
    public bool contains(MetaSpawn entry) => metaSpawns.contains(entry);
    public int getLenght() => metaSpawns.length;
    public MetaSpawn getAt(int i) => metaSpawns[i];
    public bool isEmpty() => metaSpawns.length == 0;
    public bool hasOnlyOneSpawn() => metaSpawns.length == 1;
    /// <summary>
    /// Compares the entries as objects and in order: A then B does not equal B then A, and a clone
    /// does not equal its source.
    /// </summary>
    public bool isEquals(MetaSpawnGroup other) => metaSpawns.toArray().SequenceEqual(other.metaSpawns.toArray());
    /// <summary>
    /// OrderBy is stable, so entries with the same time keep the order they had in the selection.
    /// </summary>
    public void sortByTime() => metaSpawns.copyFromArray([.. metaSpawns.toArray().OrderBy(entry => entry.getTimeline().time())]);

    public void addArray(VectorFlash<MetaSpawn> entries)
    {
        foreach (var entry in entries) add(entry);
    }

    public void removeFromSong(MetaSong song)
    {
        foreach (var entry in metaSpawns) song.removeSpawn(entry);
    }

    /// <summary>Entries without the parameter stay as they are.</summary>
    public void copyParamToAll(MetaParam parameter)
    {
        // Encoded once before the loop, so the same stored form goes to all entries. Matching is
        // by key, which also reaches parameters that a spawn type keeps for itself.
        var value = parameter.encode();
        foreach (var entry in metaSpawns)
            if (entry.metaParams.hasParamStr(parameter.key))
                entry.metaParams.getMetaParamStr(parameter.key).decode(value);
    }

    public void timeMsValues(VectorFlash<float> output) => collect(output, entry => entry.getTimeline().time());
    public void warningValues(VectorFlash<float> output) => collect(output, entry => entry.getTimeline().warningAsNumber());
    public void outroValues(VectorFlash<float> output) => collect(output, entry => entry.getTimeline().outroAsNumber());
    public void xValues(VectorFlash<string> output) => collect(output, entry => entry.metaParams.getPosition()?.xRelativeToScreen.getSimpleValue() ?? "");
    public void yValues(VectorFlash<string> output) => collect(output, entry => entry.metaParams.getPosition()?.yRelativeToScreen.getSimpleValue() ?? "");
    public void xValuesRandomMargin(VectorFlash<float> output) => collect(output, entry => entry.metaParams.getPosition()?.xRandomMargin ?? 0);
    public void yValuesRandomMargin(VectorFlash<float> output) => collect(output, entry => entry.metaParams.getPosition()?.yRandomMargin ?? 0);
    public void getValuesOfSimpleParam(VectorFlash<float> output, ModelParam row) => collect(output, entry => entry.metaParams.getNumber(row));

    void collect<T>(VectorFlash<T> output, Func<MetaSpawn, T> value)
    {
        output.clear();
        foreach (var entry in metaSpawns) output.push(value(entry));
    }
}
