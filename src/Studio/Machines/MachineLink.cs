namespace Qvx.Studio;

/// <summary>What ties one machine to the others: its line, and taking turns.</summary>
sealed class MachineLink(int number, string quality, Action takeTurns, Action<int, byte[], bool> send)
{
    const int LONGEST_NOISE = 300, KINDS = 120;

    TestLine? line;
    double now;
    int lines;

    /// <summary>A program that starts finds this line when it wants to play online.</summary>
    public void Plug()
    {
        line = null;
        SocketMatchmaker.openLine = () => line = Cable.TownOf(quality, number) is { } town
            ? new TestLine(number, lines++, now, send) { Town = town } : new TestLine(number, lines++, now, send, number <= Cable.TwinsOf(quality));
    }

    public void LetOthersStep() => takeTurns();

    public void Tick(double now)
    {
        this.now = now;
        line?.Tick(now);
    }

    public void Receive(byte[] letter) => line?.Receive(letter);

    /// <summary>Half of it looks like packets at first sight.</summary>
    public void MakeNoise(int packets)
    {
        var random = new Random(number);
        for (var i = 0; i < packets; i++)
        {
            var noise = new byte[random.Next(LONGEST_NOISE)];
            random.NextBytes(noise);
            if (i % 2 == 0 && noise.Length > 1) (noise[0], noise[1]) = ((byte)random.Next(KINDS), 0);
            line?.Send(ILine.EVERYBODY, noise, isReliable: true);
        }
    }

    /// <summary>"machine1" in a command line, when it has no room yet to which a code could lead. Near by its address is enough.</summary>
    public static string CodeFor(string word) =>
        word.Length == 8 && word.StartsWith("machine", StringComparison.Ordinal) && char.IsDigit(word[7])
            ? RoomCode.Write(TestLine.AddressOf(word[7] - '0')) : word;
}
