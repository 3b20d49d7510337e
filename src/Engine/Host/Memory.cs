using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>Gives back what loading has left behind. It takes a picture or two, so call it while nobody plays.</summary>
public static partial class Memory
{
    public static void Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = trim(0);
        }
        catch (Exception e) when (e is EntryPointNotFoundException or DllNotFoundException)
        {
            // other C libraries keep house by themselves
        }
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int trim(nuint keep);
}
