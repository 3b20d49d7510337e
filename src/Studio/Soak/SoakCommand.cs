using System.Globalization;

namespace Qvx.Studio;

/// <summary>Plays for hours by itself, through everything that there is. What goes wrong becomes a script that shows it again.</summary>
static class SoakCommand
{
    const int MOST_FAULTS = 50, EVENING = 20 * 60 * Host.STEPS_A_SECOND, STANDSTILL = 2 * 60 * Host.STEPS_A_SECOND;

    public static int run(string[] args)
    {
        var seed = args.number("--seed", 1);
        var folder = args.option("--out") ?? "soak";
        var hours = double.TryParse(args.option("--hours"), CultureInfo.InvariantCulture, out var wanted) ? wanted : 1;
        Directory.CreateDirectory(folder);
        var usual = Log.Threshold;
        Log.Threshold = LogLevel.Error;
        var diary = new Diary();
        var faults = 0;
        for (var evening = 0; diary.Hours < hours && faults < MOST_FAULTS; evening++)
        {
            var number = seed * 1000 + evening;
            if (play(number, diary, args.SkipWhile(word => word != "--with").Skip(1).ToArray()) is { } fault)
            {
                faults++;
                var file = Path.Combine(folder, $"{number}.txt");
                File.WriteAllLines(file, fault.Script);
                Console.WriteLine($"{number}: {fault.Why}\n    drive --script {file} --shots {Path.Combine(folder, number.ToString(CultureInfo.InvariantCulture))}");
            }
            diary.Measure();
        }
        Log.Threshold = usual;
        Console.WriteLine(diary.Report());
        Console.WriteLine($"{faults} faults");
        return faults == 0 ? 0 : 1;
    }

    sealed record Fault(string Why, IEnumerable<string> Script);

    /// <summary>A first start, the title with part of the story played, or a place within the story.</summary>
    static string draw(Random chance)
    {
        var story = Array.FindAll(typeof(ModelStoryCheckpointEnum).GetFields(), field => field.GetValue(null) is ModelStoryCheckpoint { isNull: false } row
            && !row.map.isNull && row.map != ModelMapEnum.MAP_PROMO_EVENT && row.map != ModelMapEnum.MAP_PROMO_QZ_EVENT);
        List<string> line = [];
        if (chance.Next(8) > 0) line.Add("--after " + story[chance.Next(story.Length)].Name);
        if (chance.Next(3) == 0) line.Add("--title");
        if (chance.Next(4) == 0) line.Add("--calm");
        if (chance.Next(3) == 0) line.Add("--players " + chance.Next(2, 5));
        return line.Count == 0 ? "--players 1" : string.Join(' ', line);
    }

    static Fault? play(int number, Diary diary, string[] options)
    {
        var walker = new Walker(number);
        var line = options.Length > 0 ? string.Join(' ', options) : draw(new Random(number));
        List<string> script = [line];
        string? error = null;
        void note(LogLevel level, string text) => error ??= level == LogLevel.Error ? text : null;
        Log.Written += note;
        try
        {
            using var driver = new Driver(DriveCommand.OptionsOf(line.Split(' ')));
            driver.Stepped = diary.Look;
            var (news, since) = ("", 0);
            while (driver.Witness.Steps < EVENING)
            {
                var phrase = walker.Next(driver, driver.Witness.Steps - since);
                script.Add(phrase);
                driver.Do(phrase);
                if (error != null) return new(error, script);
                if (diary.News != news) (news, since) = (diary.News, driver.Witness.Steps);
                else if (driver.Witness.Steps - since > STANDSTILL) return new("nothing new for two minutes: " + news, script);
            }
            return null;
        }
        catch (Exception e)
        {
            return new(e.ToString(), script);
        }
        finally
        {
            Log.Written -= note;
        }
    }
}
