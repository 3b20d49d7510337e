namespace Qvx.Game;

/// <summary>What rules read at the moment of a report: the scene here, or what friends tell of theirs.</summary>
public class RibbonScene
{
    const float EDGE = 0.15f;

    public static readonly RibbonScene HERE = new();
    public static RibbonScene scene = HERE;

    /// <summary>In steps of real time: a pause does not stop them.</summary>
    public virtual long now => EngineTime.Steps;
    public virtual int activePlayers => PlayerManager.instance.getNumActivePlayers();
    /// <summary>Whoever dies in this very moment is still one of them.</summary>
    public virtual int heroesInPlay => GameScene.instance.heroManager.actorList.Count;
    public virtual bool isInPlay(ModelPlayer player) => Hero.getHeroFromModelPlayer(player) != null;
    public virtual bool hasLastLife(ModelPlayer player) => Hero.getHeroFromModelPlayer(player)?.lifeComponent.hp == 1;
    /// <summary>Ghosts drift to the left and are lost there.</summary>
    public virtual bool isNearEdge(float px) => px < CameraFlash.mainCamera.boundsFOV.x + EDGE * CameraFlash.mainCamera.boundsFOV.width;
}
