using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// What strikes a lift, by the bars and beats of its song: "33.1" is the first beat of bar 33, "13.1x2" two at once. There the blow falls; it is ordered
/// as much earlier as its mark is shown.
/// </summary>
static class LiftSongs
{
    const float MARKED = 2000, CLIMB = 3750;

    public static readonly Dictionary<string, Action<LevelSheet>> ORDERS = new()
    {
        ["MUSIC_ELEVATOR_VOLCAN"] = volcano,
        ["MUSIC_ELEVATOR_CAVERN"] = cavern,
    };

    /// <summary>A floor is four bars. Every eighth lid that is struck is the ladle's leap over one above.</summary>
    static void volcano(LevelSheet song)
    {
        // only below, one a bar; then anywhere, and two at once
        order(song, Spawn.EXPLODING_SPIKES, "5.1 6.1 7.1 8.1  9.1 10.1 11.1 12.1  13.1x2 14.1 14.3 15.1x2 16.1 16.3  17.1x2 18.1 18.3 19.1 19.3 20.1 20.3");
        // a breath
        order(song, Spawn.ROUND_SPIKES, "21.1 23.1", 0);
        // it comes itself, first alone
        order(song, Spawn.EXPLODING_SPIKES_BIG, "25.1 27.1  29.1 31.1");
        order(song, Spawn.EXPLODING_SPIKES, "29.1x2 31.1x2");
        // it counts aloud, and then in pairs
        order(song, Spawn.EXPLODING_SPIKES, "33.1 33.2 33.3 33.4  35.1 35.2 35.3 35.4  37.1x2 37.3x2 39.1x2 39.3x2");
        // after two bars of nothing
        order(song, Spawn.EXPLODING_SPIKES_BIG, "43.1");
        order(song, Spawn.EXPLODING_SPIKES, "43.1x3 44.4x3");
    }

    /// <summary>Three lids. What the dividers have just taken is safe.</summary>
    static void cavern(LevelSheet song)
    {
        var sweep = (float)(song.Score.MsAt(4) - song.Score.MsAt(0));
        // stones and needles, and then a leg that comes from the side
        order(song, Spawn.BLACK_HOLE, "9.1 11.1  23.1 24.1");
        order(song, Spawn.SQUARE_APPEAR_STAY, "13.1 15.1  28.1 30.1");
        order(song, Spawn.BEAM_ON_CAMEDGE, "18.1 21.1  38.1 42.1", sweep);
        // a breath, eye to eye; the way up is ordered twice, for whoever is thrown back over it
        order(song, Spawn.SQUARE, "25.1", 0);
        order(song, Spawn.TRIANGLE_SHOOT, "31.1 33.1", 0);
        // it hits the wall, and two stones fall
        order(song, Spawn.WALL, "34.1 36.1", CLIMB);
        order(song, Spawn.BLACK_HOLE, "40.1x2");
        order(song, Spawn.SQUARE_APPEAR_STAY, "44.1x2");
        // all three are marked: the first that is hit is free first
        order(song, Spawn.BLACK_HOLE, "45.1 45.3 46.1");
        order(song, Spawn.SQUARE_APPEAR_STAY, "48.1");
        order(song, Spawn.EXPLODING_SPIKES_BIG, "50.1", sweep);
    }

    static void order(LevelSheet song, Game.ModelSpawn what, string when, float marked = MARKED)
    {
        foreach (var place in when.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (bar, beat, times) = (int.Parse(place.Split('.')[0]), place.Split('.')[1][0] - '0', place.Contains('x') ? place[^1] - '0' : 1);
            for (var i = 0; i < times; i++) song.Order(what, (bar - 1) * song.Score.BeatsPerBar + beat - 1, marked);
        }
    }
}
