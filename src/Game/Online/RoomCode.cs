namespace Qvx.Game;

/// <summary>
/// The address of a room as ten letters that can be read out: its place in the network and a remainder that finds every wrong letter
/// and every swap.
/// </summary>
public static class RoomCode
{
    public const int LENGTH = 10;
    const string LETTERS = "0123456789ABCDEFGHJKMNPQRSTVWXYZ";
    const int CHECK = 32_749, CHECK_BITS = 15, PORT_BITS = 3;

    /// <summary>Empty when nobody can be told a way there.</summary>
    public static string Write(LineAddress address)
    {
        var port = address.Port - LineAddress.FIRST_PORT;
        if (address.IsNone || port is < 0 or >= LineAddress.PORTS) return "";
        var body = (long)address.Ip << PORT_BITS | (uint)port;
        var code = body << CHECK_BITS | body % CHECK;
        return string.Create(LENGTH, code, (text, rest) =>
        {
            for (var i = LENGTH - 1; i >= 0; i--, rest >>= 5) text[i] = LETTERS[(int)(rest & 31)];
        });
    }

    /// <summary>None when it is no code. What looks alike is taken for the same.</summary>
    public static LineAddress Read(string text)
    {
        if (text.Length != LENGTH) return default;
        long code = 0;
        foreach (var letter in text.ToUpperInvariant())
        {
            var value = LETTERS.IndexOf(letter switch { 'O' => '0', 'I' or 'L' => '1', _ => letter });
            if (value < 0) return default;
            code = code << 5 | (uint)value;
        }
        var body = code >> CHECK_BITS;
        if (body % CHECK != (code & ((1 << CHECK_BITS) - 1))) return default;
        return new((uint)(body >> PORT_BITS), (ushort)(LineAddress.FIRST_PORT + (int)(body & (LineAddress.PORTS - 1))));
    }
}
