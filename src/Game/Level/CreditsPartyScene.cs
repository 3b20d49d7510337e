namespace Qvx.Game;

/// <summary>Everybody dances to the credits.</summary>
public class CreditsPartyScene : GameScene
{
    /// <summary>Its first pictures are not sharp yet.</summary>
    const int OUT_OF_THE_DARK = 24;

    FxCreditsParty? fxCredits;

    public static void createParty() => MainGame.instance.gameSceneManager.loadScene(new CreditsPartyScene());

    public override void start()
    {
        base.start();
        fxCredits = new FxCreditsParty();
        MainGame.stage.color = 0;
        EffectFlashColor.create(0, OUT_OF_THE_DARK);
    }
}
