/*
 * Starts the game as separate processes that talk over loopback, and follows them only through
 * what they print. Program launches one with a script of keys, picks the room code and the sign of
 * the lobby out of its output, and checks the exit code at the end. The test kills the host,
 * brings it back through the friend's code and expects both remaining programs to finish.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using Qvx.Studio;

namespace Qvx.Tests.Online;

/// <summary>Two programs of their own, over the sockets of this machine, in real time.</summary>
public partial class SocketTests
{
    const int LIMIT_MS = 40_000;

    [GeneratedRegex("(?:open|here): (\\w{10})")]
    private static partial Regex code { get; }

    sealed class Program : IDisposable
    {
        readonly Process process;
        readonly TaskCompletionSource<string> room = new();
        readonly TaskCompletionSource isIn = new();
        readonly List<string> lines = [];

        /// <summary>
        /// Output and errors are both redirected and read all the time, since a full pipe would
        /// bring the child process to a halt.
        /// </summary>
        public Program(string arguments, string keys)
        {
            process = Process.Start(new ProcessStartInfo(
                "dotnet", $"\"{typeof(DriveCommand).Assembly.Location}\" drive --live --loopback --calm {arguments} --keys \"{keys}\"")
            { RedirectStandardOutput = true, RedirectStandardError = true })!;
            process.OutputDataReceived += (_, line) => hear(line.Data);
            process.ErrorDataReceived += (_, line) => hear(line.Data);
            process.BeginOutputReadLine();
            process.BeginErrorReadLine();
        }

        /// <summary>
        /// Lines of both streams arrive on background threads, hence the lock. A null line marks
        /// the end of a stream. TrySet keeps the first result and ignores repeats, where a plain
        /// Set would throw.
        /// </summary>
        void hear(string? line)
        {
            if (line == null) return;
            lock (lines) lines.Add(line);
            if (line.Contains("initLobby")) isIn.TrySetResult();
            if (code.Match(line) is { Success: true } found) room.TrySetResult(found.Groups[1].Value);
        }

        /// <summary>What its player would read out.</summary>
        public Task<string> Code => room.Task.WaitAsync(TimeSpan.FromMilliseconds(LIMIT_MS));

        /// <summary>
        /// The limit runs from the moment of asking; a lobby reached earlier is remembered and
        /// answers at once.
        /// </summary>
        public Task IsInLobby => isIn.Task.WaitAsync(TimeSpan.FromMilliseconds(LIMIT_MS));

        public async Task Ends()
        {
            await process.WaitForExitAsync().WaitAsync(TimeSpan.FromMilliseconds(LIMIT_MS));
            // The collected output becomes the message of a failure, as the other process leaves
            // no exception here.
            lock (lines) Assert.True(process.ExitCode == 0, string.Join('\n', lines));
        }

        public void Kill() => process.Kill();

        public void Dispose()
        {
            // A test that fails early would otherwise leave its program running.
            if (!process.HasExited) process.Kill();
            process.Dispose();
        }
    }

    [Fact]
    public async Task A_friend_goes_on_when_the_host_is_gone_and_the_host_comes_back()
    {
        using var host = new Program("--room --name Ann", "until players 2, wait 6000");
        // Waiting for 1 player and then for 2 makes Bob see Ann go and return before his script
        // can end.
        using var friend = new Program(
            $"+connect_lobby {await host.Code} --name Bob", "until screen UI_Lobby, until text Ann, until players 1, until players 2, wait 240");
        await friend.IsInLobby;
        await Task.Delay(1000, TestContext.Current.CancellationToken);
        host.Kill();
        using var again = new Program($"+connect_lobby {await friend.Code} --name Ann", "until screen UI_Lobby, until text Bob, until players 2");
        await Task.WhenAll(friend.Ends(), again.Ends());
    }
}
