namespace Qvx.Game;

public class MetaGameResult
{
    public MetaSongProgress? metaLevelProgress;
    public int deaths;
    public bool hasGameOver;

    public void triggerComplete() => metaLevelProgress!.complete(deaths);
}
