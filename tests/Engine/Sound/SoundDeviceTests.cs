/*
 * Opens sound while no device can be found, then makes one available and calls Watch until it is
 * picked up.
 */
using SDL;

namespace Qvx.Tests.Engine;

public class SoundDeviceTests
{
    /// <summary>Longer than any device takes to be found.</summary>
    const int PATIENCE_MS = 20_000;

    [Fact]
    public void A_device_that_comes_later_is_heard()
    {
        if (!OperatingSystem.IsLinux()) Assert.Skip("elsewhere the system tells of it");
        Mixer.Reset();
        // No driver has this name, so Open finds nothing and the wish for a device stays.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "nobody");
        try
        {
            SoundDevice.Open();
            Assert.True(SoundDevice.IsWanted && !SoundDevice.IsThere);
            SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy");
            for (var waited = 0; !SoundDevice.IsThere && waited < PATIENCE_MS; waited += 20)
            {
                SoundDevice.Watch();
                Thread.Sleep(20);
            }
            Assert.True(SoundDevice.IsThere);
        }
        finally
        {
            // The driver hint holds for the whole process, so it is reset for whoever opens sound
            // next.
            SoundDevice.Close();
            SDL3.SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL3.SDL_ResetHint(SDL3.SDL_HINT_AUDIO_DRIVER);
            Mixer.Reset();
        }
    }
}
