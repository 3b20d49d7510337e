/*
 * Offers helpers without state of their own. Picks that take r expect a number from 0 up to but
 * not including 1, so the caller decides where chance comes from; the overloads without r draw
 * from MathFlash.random. Angles are in degrees, and homing builds on getRotation and foldAngle.
 * Some list helpers change the list they are given, such as RemoveNull and ditribute.
 */
namespace Qvx.Game;

/// <summary>Small helpers that everything uses: vectors, clamps, picks, angles, number texts.</summary>
public static partial class Utils
{
    public static int GetIndexOfElem<T>(VectorFlash<T> array, T elem) => array.IndexOf(elem);
    public static bool IsInArray<T>(VectorFlash<T> array, T elem) => array.contains(elem);
    public static void AddInArrayIfNotIn<T>(VectorFlash<T> array, T elem) => array.addIfNotIn(elem);

    /// <summary>
    /// Takes out the first match and leaves later equal ones; the result tells whether there was
    /// one.
    /// </summary>
    public static bool RemoveFromArray<T>(VectorFlash<T> array, T elem)
    {
        var i = array.IndexOf(elem);
        if (i < 0) return false;
        array.RemoveAt(i);
        return true;
    }

    public static void RemoveNull<T>(VectorFlash<T> array)
    {
        // Runs backwards, because RemoveAt shifts the later elements down and a forward loop would
        // skip the one after each hole.
        for (var i = array.length - 1; i >= 0; i--)
            if (array[i] is null)
                array.RemoveAt(i);
    }

    public static void ClearArray<T>(VectorFlash<T>? array) => array?.clear();

    /// <summary>
    /// Both limits are allowed results. NaN fails both comparisons and comes back as NaN.
    /// </summary>
    public static float minMax(float n, float min, float max) => n < min ? min : n > max ? max : n;
    public static int minMax(int n, int min, int max) => n < min ? min : n > max ? max : n;
    public static bool isBetweenOrEqual(float n, float min, float max) => min <= n && n <= max;

    /// <summary>Stays between start and end.</summary>
    public static float lerp(float start, float end, float prct)
    {
        var value = start + (end - start) * prct;
        // minMax wants the lower limit first, so a falling range swaps them: from 10 to 0 at 1.5
        // the value is -5, clamped to 0.
        return start < end ? minMax(value, start, end) : minMax(value, end, start);
    }

    public static float pickNumberBetween(float r, float min, float max) => (max - min) * r + min;

    /// <summary>Comes out one above max for an r close to 1; songs are tuned to that.</summary>
    public static int pickIntBetween(float r, float min, float max) => (int)MathF.Round((MathF.Truncate(max - min) + 1) * r + min);

    /// <summary>
    /// With 4 elements, 0.99 gives index 3. An r of 1 would give index 4, past the end, and an
    /// empty list has no valid index at all.
    /// </summary>
    public static T pickRandomIn<T>(float r, VectorFlash<T> array) => array[MathFlash.floorInt(array.length * r)];
    public static int pickRandomInInt(float r, VectorFlash<int> vector) => pickRandomIn(r, vector);
    public static T pickRandomIn<T>(VectorFlash<T> array) => pickRandomIn(MathFlash.random(), array);
    public static T pickRandomIn<T>(float r, T[] array) => array[MathFlash.floorInt(array.Length * r)];
    public static T pickRandomIn<T>(T[] array) => pickRandomIn(MathFlash.random(), array);

    public static float getSquaredDistance(float x1, float y1, float x2, float y2) => MyMath.distSquared(x1, y1, x2, y2);

    public static bool IsActorInRange(Actor actor1, Actor actor2, float rayon)
    {
        // Compares squares and so needs no root. An actor at exactly the distance rayon is out of
        // range.
        double dx = actor1.px - actor2.px, dy = actor1.py - actor2.py;
        return dx * dx + dy * dy < rayon * rayon;
    }

    /// <summary>Mind the order: both x come first. The second point looks at the first.</summary>
    public static float GetRotation(float x1, float x2, float y1, float y2) => getRotation(x1 - x2, y1 - y2);
    /// <summary>
    /// From -180 to 180, with y first for atan2: the vector (0, 1) gives 90, which points down on
    /// the stage.
    /// </summary>
    public static float getRotation(float vx, float vy) => MathFlash.atan2(vy, vx) * 180 / MathFlash.PI;

    /// <summary>Turns an angle towards a goal by a share of the shorter way.</summary>
    public static float GetHomingAngle(float angle, float x1, float y1, float x2, float y2, float precision) =>
        GetHomingAngle2(angle, getRotation(x2 - x1, y2 - y1), precision);

    public static float GetHomingAngle2(float angleStart, float angleGoto, float precision)
    {
        // From 350 to 10 the difference is -340, which folds to 20, the short way. 350 itself
        // folds to -10, so a precision of 0.5 gives 0. The sum is not folded again: 170 towards
        // 190 at precision 1 gives 190.
        var difference = angleGoto - angleStart;
        // An infinite or NaN difference would spoil the angle for good, so the start is returned
        // as it came.
        return float.IsFinite(difference) ? foldAngle(angleStart) + foldAngle(difference) * precision : angleStart;
    }

    static float foldAngle(float angle)
    {
        if (angle is >= -180 and <= 180) return angle;
        // Leaves a value between -360 and 360, so one turn added or taken away is enough: 270
        // becomes -90, and 540 becomes 180 and stays.
        angle %= 360;
        return angle > 180 ? angle - 360 : angle < -180 ? angle + 360 : angle;
    }

    /// <summary>Wraps a value into a range of whole numbers; −1 for an empty range.</summary>
    public static int CropIn(int value, int rangeStart, int rangeEnd)
    {
        // Both ends belong to the range, hence the + 1.
        var size = rangeEnd - rangeStart + 1;
        if (size < 1) return -1;
        var offset = (value - rangeStart) % size;
        // The remainder is negative below the start. For 0 in 1 to 3 it is -1, raised to 2, which
        // gives 3; 4 wraps to 1.
        return rangeStart + (offset < 0 ? offset + size : offset);
    }

    /// <summary>The nearest multiple; half way goes down.</summary>
    public static float RoundOn(float n, float tolerance)
    {
        // Floor goes down for negatives too. With a tolerance of 5, 7.5 gives 5, 8 gives 10 and -7
        // gives -5.
        var lower = MathF.Floor(n / tolerance) * tolerance;
        return n - lower > tolerance / 2 ? lower + tolerance : lower;
    }

    public static float getLowest(VectorFlash<float> values)
    {
        // An empty list returns this start value.
        var lowest = float.MaxValue;
        foreach (var value in values) lowest = MathFlash.min(lowest, value);
        return lowest;
    }

    public static float getHighest(VectorFlash<float> values)
    {
        // MinValue is the most negative float, so lists of negative numbers work; an empty list
        // returns it.
        var highest = float.MinValue;
        foreach (var value in values) highest = MathFlash.max(highest, value);
        return highest;
    }

    public static int getCenter(VectorFlash<float> values)
    {
        var lowest = getLowest(values);
        // The middle between the extremes, not the average: 0, 1 and 10 give 5. The cast cuts
        // towards 0.
        return (int)((getHighest(values) - lowest) * 0.5f + lowest);
    }

    /// <summary>Spreads the values evenly between their lowest and highest.</summary>
    public static void ditribute(VectorFlash<float> output)
    {
        // Up to two values have nothing between them to spread, and a single one would divide by 0
        // below.
        if (output.length <= 2) return;
        var lowest = getLowest(output);
        var step = (getHighest(output) - lowest) / (output.length - 1);
        // Values are written in rising order by position, whatever order they had: 10, 0, 1
        // becomes 0, 5, 10.
        for (var i = 0; i < output.length; i++) output[i] = lowest + step * i;
    }

    public static bool allEquals(VectorFlash<float> values)
    {
        foreach (var value in values)
            if (value != values[0])
                return false;
        // An empty list counts as not equal.
        return values.length > 0;
    }

    /// <summary>
    /// Fits a rising sort. NaN compares as equal to anything, since both tests fail.
    /// </summary>
    public static int sortN(float a, float b) => a < b ? -1 : a > b ? 1 : 0;

    /// <summary>
    /// Also true for derived classes; null gives false.
    /// </summary>
    public static bool myIsInstanceOfClass(object? obj, Type theClass) => theClass.IsInstanceOfType(obj);
    /// <summary>Exactly one of the classes, not one derived from them.</summary>
    public static bool IsInstanceOfClass(object obj, params ReadOnlySpan<Type> classes) => classes.Contains(obj.GetType());
}
