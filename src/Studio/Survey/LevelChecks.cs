using System.Diagnostics;

namespace Qvx.Studio;

/// <summary>Plays every level and collects what is wrong, in as many processes as there are cores: the game is one to each.</summary>
static class LevelChecks
{
    public static IEnumerable<string> All(string command = "survey", IEnumerable<string>? songs = null, string[]? options = null)
    {
        var parts = Environment.ProcessorCount;
        var players = Enumerable.Range(0, parts).Select(part => start([command, .. songs ?? [], .. options ?? []], part, parts)).ToArray();
        var lines = players.Select(player => player.StandardOutput.ReadToEndAsync()).ToArray();
        for (var i = 0; i < parts; i++)
        {
            foreach (var line in lines[i].Result.Split('\n', StringSplitOptions.RemoveEmptyEntries))
                if (line.StartsWith(SurveyCommand.PROBLEM, StringComparison.Ordinal))
                    yield return line[SurveyCommand.PROBLEM.Length..].TrimEnd();
            players[i].WaitForExit();
            if (players[i].ExitCode != 0) yield return $"levels could not be played: see \"{command}\"";
            players[i].Dispose();
        }
    }

    static Process start(string[] words, int part, int parts)
    {
        var program = Environment.ProcessPath!;
        var info = new ProcessStartInfo(program) { RedirectStandardOutput = true };
        // started by its own program or by dotnet
        if (Path.GetFileNameWithoutExtension(program) == "dotnet") info.ArgumentList.Add(typeof(LevelChecks).Assembly.Location);
        foreach (var word in (string[])[.. words, "--problems", "--part", $"{part}", "--parts", $"{parts}"]) info.ArgumentList.Add(word);
        // where no card draws, each would take all cores
        info.Environment["LP_NUM_THREADS"] = "1";
        return Process.Start(info)!;
    }
}
