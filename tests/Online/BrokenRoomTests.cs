using Qvx.Studio;

namespace Qvx.Tests.Online;

/// <summary>Four circles on lines that break between any two of them.</summary>
public sealed class BrokenRoomTests
{
    const double STEP_MS = 50, DELAY_MS = 100;
    const int MINUTE = (int)(60_000 / STEP_MS);

    readonly Queue<(double At, int From, int To, byte[] Bytes)> letters = new();
    readonly TestLine[] lines;
    readonly RoomCircle[] circles;
    double now;
    /// <summary>"12 34": the first two hear each other, and so do the last two.</summary>
    string[] parts = ["1234"];

    public BrokenRoomTests()
    {
        lines = [.. Enumerable.Range(1, 4).Select(machine => new TestLine(machine, 0, 0, (to, bytes, _) => post(machine, to, bytes)))];
        circles = [.. lines.Select(line => new RoomCircle(line))];
    }

    void post(int from, int to, byte[] bytes)
    {
        for (var i = 1; i <= lines.Length; i++)
            if (i != from && (to == 0 || to == i))
                letters.Enqueue((now + DELAY_MS, from, i, bytes));
    }

    void run(int steps, Func<bool>? until = null)
    {
        for (var i = 0; i < steps && until?.Invoke() != true; i++)
        {
            now += STEP_MS;
            foreach (var line in lines) line.Tick(now);
            while (letters.TryPeek(out var letter) && letter.At <= now)
            {
                letters.Dequeue();
                if (parts.Any(part => part.Contains((char)('0' + letter.From)) && part.Contains((char)('0' + letter.To))))
                    lines[letter.To - 1].Receive(letter.From, letter.Bytes);
            }
            foreach (var circle in circles) circle.update();
        }
    }

    /// <summary>Whom each sees, and who leads.</summary>
    string describe() => string.Join(", ", circles.Select(circle =>
        string.Concat(circle.members.Select(member => member.name).Order()) + " led by " + circle.host?.name));

    bool isWhole() => circles.All(circle => circle.members.Count == circles.Length && circle.host?.id == circles[0].host?.id);

    [Theory]
    [InlineData("1 234")]
    [InlineData("12 34")]
    [InlineData("13 24")]
    [InlineData("14 23")]
    [InlineData("123 4")]
    [InlineData("1 2 34")]
    [InlineData("12 3 4")]
    [InlineData("1 2 3 4")]
    public void Parts_of_a_room_find_together_again(string broken)
    {
        Assert.True(circles[0].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "1" }));
        for (var i = 1; i < circles.Length; i++)
        {
            var entry = circles[i].join(null, TestLine.AddressOf(1), "", new CircleMember { name = $"{i + 1}" });
            run(MINUTE, () => entry.IsCompleted);
        }
        run(MINUTE, isWhole);
        Assert.True(isWhole(), describe());

        parts = broken.Split(' ');
        run(MINUTE);
        foreach (var part in parts)
            Assert.All(part, machine => Assert.Equal(part, string.Concat(circles[machine - '1'].members.Select(member => member.name).Order())));

        parts = ["1234"];
        run(MINUTE / 2, isWhole);
        Assert.True(isWhole(), describe());
        // and stay so
        var host = circles[0].host!.id;
        run(MINUTE);
        Assert.True(isWhole() && circles[0].host!.id == host, describe());
    }
}
