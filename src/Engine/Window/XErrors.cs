using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Qvx.Engine;

/// <summary>
/// The X library ends the program at the first complaint of its server, for example about a missing OpenGL driver.
/// With a handler it goes on, and whoever asked is told that it failed.
/// </summary>
static unsafe partial class XErrors
{
    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    public static void Survive()
    {
        try
        {
            XSetErrorHandler(&ignore);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // then no window comes from there either
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int ignore(nint display, nint error) => 0;
}
