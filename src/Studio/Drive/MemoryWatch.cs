using System.Globalization;

namespace Qvx.Studio;

/// <summary>Tells how much memory the program has taken in each place, when it goes on to the next.</summary>
sealed class MemoryWatch
{
    const int MEGABYTE = 1024 * 1024;

    string place = "";
    int seconds;
    long sum, most;

    /// <summary>Once a second.</summary>
    public void Look()
    {
        if (Witness.Place != place) Tell();
        place = Witness.Place;
        var (reserved, _, _, _) = Memory.Read();
        seconds++;
        sum += reserved;
        most = Math.Max(most, reserved);
    }

    public void Tell()
    {
        if (seconds > 0)
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture, $"{place,-28} {seconds,4} s, {sum / seconds / MEGABYTE} MB, at most {most / MEGABYTE} MB"));
        (seconds, sum, most) = (0, 0, 0);
    }
}
