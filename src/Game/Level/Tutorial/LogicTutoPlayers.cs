namespace Qvx.Game;

/// <summary>Every scene begins at the left edge, one below the other.</summary>
public class LogicTutoPlayers(ActorTutorialLevelLogic pActorTutoLevel) : LogicPlayersNormalLevel(pActorTutoLevel)
{
    const int FROM_THE_LEFT = 200, BETWEEN_ROWS = 100;

    public readonly ActorTutorialLevelLogic actorTutoLevel = pActorTutoLevel;

    public override void placeHeroToOriginalPosition(Hero h)
    {
        int row = h.metaPlayer.metaPlayerInfo.GetShape().frame - 1, players = PlayerManager.instance.getNumActivePlayers();
        // the first hero stands alone in the middle, until there is music
        if (actorTutoLevel.getSceneIndex() < 0)
        {
            if (h.modelPlayer.isEquals(ModelPlayerEnum.PLAYER_1)) return;
            row--;
            players--;
        }
        h.setPos(camera.boundsFOV.x + FROM_THE_LEFT, players < 2 ? camera.py : camera.py + row * BETWEEN_ROWS - (players - 1) * BETWEEN_ROWS / 2f);
    }
}
