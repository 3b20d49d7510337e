namespace Qvx.Tests.Story;

public class CreditsPartyTests
{
    /// <summary>Once all names have passed, or as soon as somebody has seen enough.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_party_ends_at_the_title(bool isLeft)
    {
        using var game = new MapGame(ModelMapEnum.MAP_TUTORIAL);
        UI_Map.current!.destroy();
        MainGame.instance.startCreditParty();
        game.Run(1500);
        if (isLeft) game.Press(Key.Escape);
        var steps = 0;
        game.RunUntil(() => ++steps > 0 && UIBase.manager.getFirst<UI_MainMenu_Intro>() != null, "the title", 40_000);
        Assert.Equal(isLeft, steps < 1500);
    }
}
