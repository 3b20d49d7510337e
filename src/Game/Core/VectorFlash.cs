/*
 * Wraps a List and forgives access past its end: reads there give the default, and writes fill the
 * gap with defaults first. Negative indexes throw in both cases. Methods such as push, splice and
 * sort change the list itself, whereas slice, reverse and concat return a new one that shares the
 * elements. For sorting, the class acts as its own comparer and passes each comparison to the
 * function stored in fct.
 */
namespace Qvx.Game;

/// <summary>The game's growable list: reading past the end yields the element type's default instead of failing.</summary>
public class VectorFlash<T> : IComparer<T>
{
    public delegate int OknarScriptFct(T x, T y);

    readonly List<T> theProxy;
    OknarScriptFct? fct;

    public VectorFlash() => theProxy = [];
    /// <summary>
    /// Only reserves room; length stays 0.
    /// </summary>
    public VectorFlash(int capacity) => theProxy = new List<T>(capacity);
    /// <summary>
    /// Copies the array, and takes null as an empty list.
    /// </summary>
    public VectorFlash(T[]? fromArray) => theProxy = fromArray == null ? [] : [.. fromArray];

    public static VectorFlash<T> fromArray(T[] theArray) => new(theArray);

    public int length => theProxy.Count;
    public int Length => theProxy.Count;

    public T this[int i]
    {
        get => i >= theProxy.Count ? default! : theProxy[i];
        set
        {
            if (i < 0) throw new ArgumentOutOfRangeException(nameof(i));
            // Writing index 3 of an empty list makes its length 4, with defaults at 0 to 2.
            pad(i);
            theProxy[i] = value;
        }
    }

    public void setAt(T elem, int i)
    {
        if (i < 0) throw new ArgumentOutOfRangeException(null, "i <= -1");
        pad(i);
        theProxy[i] = elem;
    }

    void pad(int i)
    {
        while (theProxy.Count <= i) theProxy.Add(default!);
    }

    public void push(T elem) => theProxy.Add(elem);

    public void pushAll(VectorFlash<T> vectorFlash) => theProxy.AddRange(vectorFlash.theProxy);

    public void unshift(T elem) => theProxy.Insert(0, elem);
    /// <summary>
    /// Does not pad: an index beyond length throws.
    /// </summary>
    public void insert(T elem, int index) => theProxy.Insert(index, elem);

    public void addIfNotIn(T elem)
    {
        if (!contains(elem)) push(elem);
    }

    /// <summary>
    /// Unlike a read through the indexer, this throws on an empty list, as shift does.
    /// </summary>
    public T pop()
    {
        var last = theProxy[^1];
        theProxy.RemoveAt(theProxy.Count - 1);
        return last;
    }

    public T shift()
    {
        var first = theProxy[0];
        theProxy.RemoveAt(0);
        return first;
    }

    public void splice(int index, int count) => theProxy.RemoveRange(index, count);
    public void RemoveAt(int i) => splice(i, 1);
    /// <summary>
    /// Removes the first equal element only, and does nothing if there is none.
    /// </summary>
    public void remove(T elem) => theProxy.Remove(elem);
    public void clear() => theProxy.Clear();

    public int IndexOf(T elem) => theProxy.IndexOf(elem);
    public bool contains(T elem) => theProxy.Contains(elem);
    /// <summary>
    /// With 5 elements a draw of 0.7 gives 3.5 and so index 3. An empty list gives index 0 and
    /// thereby the default.
    /// </summary>
    public T pickRandom() => this[(int)MathF.Floor(MathFlash.random() * length)];

    public VectorFlash<T> slice() => new(toArray());
    public VectorFlash<T> clone() => slice();

    public VectorFlash<T> reverse()
    {
        var copy = slice();
        copy.theProxy.Reverse();
        return copy;
    }

    public VectorFlash<T> concat(VectorFlash<T> array) => concat(array.theProxy);

    public VectorFlash<T> concat(List<T> array)
    {
        var copy = slice();
        copy.theProxy.AddRange(array);
        return copy;
    }

    public T[] toArray() => theProxy.ToArray();

    public void copyFromArray(T[] theArray)
    {
        clear();
        theProxy.AddRange(theArray);
    }

    public string join(string s) => string.Join(s, theProxy);

    public void sort(OknarScriptFct theFct)
    {
        // Must be set before Sort, which calls back into Compare. Elements that compare as equal
        // may change their order.
        fct = theFct;
        theProxy.Sort(this);
    }

    public virtual int Compare(T? x, T? y) => fct!(x!, y!);

    // foreach without an allocation
    public List<T>.Enumerator GetEnumerator() => theProxy.GetEnumerator();
}
