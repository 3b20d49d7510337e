using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>Gives back what loading has left behind. It takes a picture or two, so call it while nobody plays.</summary>
public static partial class Memory
{
    const int MAP_FROM = -3, MOST_POOLS = -8;
    const int LARGE = 64 * 1024;

    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // songs that nobody holds any more
        GC.WaitForPendingFinalizers();
        ask(() => trim(0));
    }

    /// <summary>Bytes: of the program in all, what of them is in use, and the collector's share of both.</summary>
    public static (long Reserved, long Allocated, long HeapSize, long HeapUsed) Read()
    {
        long reserved = Environment.WorkingSet, heap = GC.GetGCMemoryInfo().TotalCommittedBytes, used = GC.GetTotalMemory(false);
        return (reserved, reserved - Math.Max(0, heap - used), heap, used);
    }

    /// <summary>Large pieces go back to the system as soon as they are free. By itself the C library would keep them after a while.</summary>
    internal static void Prepare() => ask(() => option(MAP_FROM, LARGE) + option(MOST_POOLS, 4));

    static void ask(Func<int> library)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = library();
        }
        catch (Exception e) when (e is EntryPointNotFoundException or DllNotFoundException)
        {
            // others keep house by themselves
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int option(int which, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int trim(nuint keep);
}
