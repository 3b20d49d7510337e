/*
 * Checks the frame of the game: how StepPacer turns the time between pictures into whole steps,
 * how quitting waits for MayQuit, and what a crash report contains. The pacer tests feed in
 * made-up times and need no window.
 */
namespace Qvx.Tests.Engine;

public class HostTests
{
    [Theory]
    [InlineData(60, true, 600, 600, 1)]
    [InlineData(59.94, true, 600, 600, 1)]
    [InlineData(60.3, true, 600, 600, 1)]
    [InlineData(59.94, false, 5994, 6000, 2)]
    [InlineData(144, false, 1440, 600, 1)]
    [InlineData(30, false, 300, 600, 2)]
    [InlineData(1000, true, 10000, 600, 1)]
    public void steps_follow_the_pictures(double rate, bool isMonitorInStep, int pictures, int steps, int most)
    {
        var pacer = new StepPacer();
        var taken = Enumerable.Range(0, pictures).Select(_ => pacer.Take(1 / rate, isMonitorInStep)).ToArray();
        // In step with a monitor near 60, each picture takes one step: 600 pictures at 60.3 give
        // 600 steps, not 597. Otherwise time decides: 5994 pictures at 59.94 last 100 seconds and
        // need 6000 steps, so a few take two.
        Assert.InRange(taken.Sum(), steps - 1, steps + 1);
        Assert.Equal(most, taken.Max());
        if (isMonitorInStep && rate < 70) Assert.DoesNotContain(0, taken);
    }

    [Theory]
    [InlineData(50.5)]
    [InlineData(52)]
    [InlineData(55)]
    [InlineData(58)]
    public void a_machine_slower_than_its_monitor_keeps_up_with_the_music(double rate)
    {
        var pacer = new StepPacer();
        var clock = new MusicClock();
        double latest = 0;
        for (var picture = 1; picture < rate * 60; picture++)
        {
            var heard = picture / rate;
            for (var due = pacer.Take(1 / rate, true); due > 0; due--) clock.Step(1, heard);
            // The first two seconds are left out while the clock settles. Afterwards it may lag by
            // 12 ms, less than one step.
            if (heard > 2) latest = Math.Max(latest, heard - clock.Time);
        }
        Assert.InRange(latest, 0, 0.012);
    }

    [Fact]
    public void a_long_pause_is_not_made_up_for()
    {
        var pacer = new StepPacer();
        // Three seconds would be 180 steps. Five are taken and the rest is forgotten, or the next
        // call would not give 0.
        Assert.Equal(5, pacer.Take(3, false));
        Assert.Equal(0, pacer.Take(0.001, false));
        Assert.Equal(1, pacer.Take(1 / 60d, false));
    }

    [Fact]
    public void quitting_waits_for_whoever_asks()
    {
        using var host = new Host(new HostOptions { HasWindow = false });
        var steps = 0;
        host.Step = () =>
        {
            if (++steps == 2) host.Quit();
        };
        host.MayQuit = () => steps >= 5;
        // Quit is asked for at step 2 but granted from step 5 on. If a picture starts after step 4
        // and takes five steps, the run ends at 9.
        host.Run();
        // a busy machine takes several steps for one picture
        Assert.InRange(steps, 5, 9);
    }

    [Fact]
    public void a_crash_leaves_a_report_with_the_last_messages()
    {
        var usual = Storage.Player;
        // The folder "new" does not exist yet, so it has to be made on the way to the report.
        Storage.Player = new Storage(Path.Combine(Directory.CreateTempSubdirectory().FullName, "new"));
        Log.Info("just before");
        CrashReport.Write(new InvalidOperationException("the reason"));
        var report = File.ReadAllText(Storage.Player.PathOf("crash.txt"));
        Storage.Player = usual;
        Assert.Contains("the reason", report);
        Assert.Contains("just before", report);
    }
}
