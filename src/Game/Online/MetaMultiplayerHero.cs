namespace Qvx.Game;

/// <summary>What a computer tells about one of its players, many times a second.</summary>
public class MetaMultiplayerPacketUpdate
{
    public float px, py;
    public bool hasDashed, isHitted;
    public float life;

    /// <summary>Other computers may send anything.</summary>
    public bool isSound()
    {
        const float farthest = 100_000, healthiest = 1000;
        // no number fails every comparison
        return MathF.Abs(px) < farthest && MathF.Abs(py) < farthest && life >= 0 && life < healthiest;
    }
}

/// <summary>One player of the room, wherever it plays.</summary>
public class MetaMultiplayerHero(ModelPlayer modelPlayer)
{
    public readonly ModelPlayer modelPlayer = modelPlayer;
    public readonly List<MetaMultiplayerPacketUpdate> lastReceivedPacket = [];
    public Hero? hero;
    public HeroGhost? ghost;
    public bool isInLobby;

    /// <summary>The newest one.</summary>
    public MetaMultiplayerPacketUpdate? getLastPacket() => lastReceivedPacket.Count == 0 ? null : lastReceivedPacket[0];
}

public class MetaMultiplayerHeroGroup
{
    public readonly List<MetaMultiplayerHero> metas = [];

    public MetaMultiplayerHero? getFromPlayer(ModelPlayer player) => metas.Find(record => record.modelPlayer.isEquals(player));
}
