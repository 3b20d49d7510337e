namespace Qvx.Game;

/// <summary>Where friends are told to go, and the word that opens to those who come from far away.</summary>
public readonly record struct Invitation(LineAddress Address, int Secret = 0)
{
    public bool IsNone => Address.IsNone;

    public static implicit operator Invitation(LineAddress address) => new(address);
}

/// <summary>
/// An invitation as ten letters that can be read out. The last one finds every wrong letter and every swap: the letters, each times 2 to the
/// power of its place, sum up to 0 in the field of 32 elements.
/// </summary>
public static class RoomCode
{
    public const int LENGTH = 10, SECRETS = 1 << SECRET_BITS;
    const string LETTERS = "0123456789ABCDEFGHJKMNPQRSTVWXYZ";
    const int LETTER_BITS = 5, SECRET_BITS = 10, PORT_BITS = 3;
    /// <summary>x^5 + x^2 + 1</summary>
    const int FIELD = 0b100101;

    /// <summary>Empty when nobody can be told a way there.</summary>
    public static string Write(Invitation to)
    {
        var port = to.Address.Port - LineAddress.FIRST_PORT;
        if (to.IsNone || port is < 0 or >= LineAddress.PORTS) return "";
        var code = (((long)to.Address.Ip << PORT_BITS | (uint)port) << SECRET_BITS | (uint)to.Secret) << LETTER_BITS;
        return string.Create(LENGTH, code | (uint)sum(code), (text, rest) =>
        {
            for (var i = LENGTH - 1; i >= 0; i--, rest >>= LETTER_BITS) text[i] = LETTERS[(int)(rest & 31)];
        });
    }

    /// <summary>None when it is no code. What looks alike is taken for the same.</summary>
    public static Invitation Read(string text)
    {
        if (text.Length != LENGTH) return default;
        long code = 0;
        foreach (var letter in text.ToUpperInvariant())
        {
            var value = LETTERS.IndexOf(letter switch { 'O' => '0', 'I' or 'L' => '1', _ => letter });
            if (value < 0) return default;
            code = code << LETTER_BITS | (uint)value;
        }
        if (sum(code) != 0) return default;
        var place = code >> (SECRET_BITS + LETTER_BITS);
        var address = new LineAddress((uint)(place >> PORT_BITS), (ushort)(LineAddress.FIRST_PORT + (int)(place & (LineAddress.PORTS - 1))));
        return new(address, (int)(code >> LETTER_BITS) & (SECRETS - 1));
    }

    /// <summary>
    /// In what somebody has sent: in groups, and with words around it. One in 32 of those passes for a code as well, but has hardly any digits.
    /// </summary>
    public static string? Find(string text)
    {
        var groups = string.Concat(text.Select(letter => char.IsAsciiLetterOrDigit(letter) ? letter : ' ')).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return Enumerable.Range(0, groups.Length)
            .SelectMany(first => Enumerable.Range(1, LENGTH).Select(count => string.Concat(groups.Skip(first).Take(count))))
            .Where(code => !Read(code).IsNone).MaxBy(code => code.Count(char.IsAsciiDigit));
    }

    static int sum(long code)
    {
        var sum = 0;
        for (var i = LENGTH - 1; i >= 0; i--)
        {
            sum <<= 1;
            if (sum > 31) sum ^= FIELD;
            sum ^= (int)(code >> (i * LETTER_BITS)) & 31;
        }
        return sum;
    }
}
