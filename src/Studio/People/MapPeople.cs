/*
 * Plays one map again and again with three kinds of modelled hands and tells how often each is
 * hit. Report goes through KINDS, and for each seed play opens a new driver, plays until the map
 * is left, and gives the hits or -1. Meanwhile noteFloor puts the floor of each hit into the
 * static list floors, which Report empties before each kind. The runs share that list, so they
 * must follow one another.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Lets modelled people through a fight on a map, from its first step to the next map.</summary>
static class MapPeople
{
    static readonly (string Name, Func<int, MapHand> Hand)[] KINDS =
    [
        ("newcomers", seed => new MapHand(27, 0.2f, seed)),
        ("regulars", seed => new MapHand(18, 0, seed)),
        ("who never moves", _ => new MapHand(int.MaxValue)),
    ];

    static readonly List<int> floors = [];

    public static string Report(string map, int people)
    {
        var text = new System.Text.StringBuilder(map + ", hits a fight:\n");
        foreach (var (name, hand) in KINDS)
        {
            floors.Clear();
            var hits = new List<int>();
            var steps = 0;
            for (var seed = 0; seed < people; seed++)
            {
                var walker = hand(seed);
                hits.Add(play(map, walker, seed));
                // Runs that never get through add their steps too, and their hits are among the
                // floors; only the average and the maximum leave them out.
                steps += walker.Steps;
            }
            // Hits of 3, -1 and 5 give an average of 4.0 and "1 of 3 never get through". If nobody
            // gets through, DefaultIfEmpty puts in a 0, as Average and Max throw on an empty list.
            var through = hits.Where(count => count >= 0).DefaultIfEmpty().ToList();
            text.Append(CultureInfo.InvariantCulture, $"{name,-16} {through.Average():0.0}, at most {through.Max()}, {(float)steps / people:0} steps");
            if (hits.Exists(count => count < 0)) text.Append(CultureInfo.InvariantCulture, $", {hits.Count(count => count < 0)} of {people} never get through");
            var where = floors.CountBy(floor => floor).OrderBy(floor => floor.Key).Select(floor => $"{floor.Key}: {floor.Value}");
            text.AppendLine("; on floors " + string.Join(" ", where));
        }
        return text.ToString();
    }

    /// <summary>
    /// Floor 0 also stands for maps that are no elevator.
    /// </summary>
    static void noteFloor(ModelPlayer player, float lives) => floors.Add((UI_Map.current?.logicMap as LogicMapElevator)?.floor ?? 0);

    /// <summary>-1: not within five minutes.</summary>
    static int play(string map, MapHand hand, int seed)
    {
        using var driver = new Driver(DriveCommand.OptionsOf(["--map", map]));
        RegisterManager.instance.HitCallback += noteFloor;
        driver.MapHand = hand;
        // Moves the game's own random numbers on, by none for seed 0 and by 74 for seed 2, so that
        // even the hand without a seed meets different fights.
        for (var i = 0; i < seed * 37; i++) MathFlash.random();
        try
        {
            driver.Do("until map " + map);
            driver.Do("play until not map " + map);
        }
        catch (DriveException)
        {
            return -1;
        }
        finally
        {
            // Taken off after a failure too, and while the driver still lives.
            RegisterManager.instance.HitCallback -= noteFloor;
        }
        return driver.Witness.Hits;
    }
}
