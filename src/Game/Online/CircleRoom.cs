using System.Security.Cryptography;

namespace Qvx.Game;

/// <summary>What a circle is about. Every member knows it, so any of them can go on as host.</summary>
public sealed class CircleRoom
{
    const int SALT = 8, LONGEST_NAME = 10, ROUNDS = 200_000;
    internal const int KEY = 32;
    const string UNNAMED = "...";

    /// <summary>Stays when the host changes.</summary>
    public ulong id;
    public string name = "";
    public MultiplayerModeEnum mode;
    public int diff;
    public bool isLocked;
    /// <summary>For its members alone, and for those to whom they read out the code. Never 0.</summary>
    public int secret;
    internal byte[] salt = new byte[SALT];
    /// <summary>Made from the password, which never leaves a machine.</summary>
    internal Task<byte[]>? key;

    public int numPlayers { get; internal set; }
    /// <summary>The address that answered; the room may have others.</summary>
    internal LineAddress address;
    internal ulong cookie, version;
    /// <summary>It knows the address that was asked for as its own.</summary>
    internal bool isWanted;

    public void write(PacketWriter writer)
    {
        writer.writeUInt64(id);
        writer.writeByte((int)mode);
        writer.writeByte(diff);
        writer.writeBool(isLocked);
        writer.writeBytes(salt);
        writer.writeText(name);
    }

    internal void read(PacketReader reader)
    {
        id = reader.readUInt64();
        mode = (MultiplayerModeEnum)reader.readByte();
        diff = reader.readByte();
        isLocked = reader.readBool();
        salt = reader.readBytes(SALT).ToArray();
        name = CircleMember.clean(reader.readText(LONGEST_NAME), UNNAMED);
        // the others bear the name of a player
        if (mode == MultiplayerModeEnum.OnlineWithCommunity && ProfanityCheck.CheckForProfanity(name)) name = UNNAMED;
        if (!Enum.IsDefined(mode) || diff > (int)MultiplayerDiffEnum.Hard || name.Length > LONGEST_NAME) reader.fail();
    }

    /// <summary>Friends look for who has opened it.</summary>
    internal static string nameAfter(string player)
    {
        var name = CircleMember.clean(player);
        if (name.Length <= LONGEST_NAME) return name;
        return name[..(char.IsHighSurrogate(name[LONGEST_NAME - 1]) ? LONGEST_NAME - 1 : LONGEST_NAME)];
    }

    /// <summary>It takes a tenth of a second, on purpose: not on the game's thread, unless every run must be the same.</summary>
    internal void setPassword(string password)
    {
        var bytes = salt;
        key = Task.Run(() => Rfc2898DeriveBytes.Pbkdf2(password, bytes, ROUNDS, HashAlgorithmName.SHA256, KEY));
        if (AssetManager.isSteady) key.Wait();
    }

    /// <summary>What whoever knocks says there, and nowhere else.</summary>
    internal byte[] wordsFor(ulong withCookie, LineAddress at) =>
        [.. BitConverter.GetBytes(withCookie), .. BitConverter.GetBytes(id), .. BitConverter.GetBytes(at.Ip), .. BitConverter.GetBytes(at.Port)];

    internal byte[] prove(byte[] words) => isLocked && key is { IsCompletedSuccessfully: true } done ? HMACSHA256.HashData(done.Result, words) : new byte[KEY];
}
