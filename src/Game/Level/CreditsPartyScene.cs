namespace Qvx.Game;

/// <summary>Everybody dances to the credits.</summary>
public class CreditsPartyScene : GameScene
{
    FxCreditsParty? fxCredits;

    public static void createParty() => MainGame.instance.gameSceneManager.loadScene(new CreditsPartyScene());

    public override void start()
    {
        base.start();
        fxCredits = new FxCreditsParty();
        MainGame.stage.color = 0;
    }
}
