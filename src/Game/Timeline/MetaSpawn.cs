namespace Qvx.Game;

public class MetaSpawn
{
    public int idInSong;
    public int randomOffset;

    public bool isNull() => false;
}
