/*
 * Starts the game without a window at its main menu, adds one component to the dummy actor and
 * steps the host until the awaited screen or level shows. The constructor reads the arguments
 * before it builds the game, because the variant it starts comes from DirectStart's static state.
 * Dispose ends the game and then reads an empty argument list into that same state.
 */
namespace Qvx.Tests.App;

/// <summary>From the main menu each walker finds its own way into play, and the computer takes all seats there.</summary>
public sealed class SoakWalkerTests : IDisposable
{
    const int LONGEST = 6000;

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly SteadyGame game;

    public SoakWalkerTests()
    {
        DirectStart.read(["--level", "MainMenu"]);
        game = new SteadyGame(host, DirectStart.variant).startUp();
    }

    public void Dispose()
    {
        game.Dispose();
        DirectStart.read([]);
    }

    /// <summary>
    /// The condition is asked before each step and once more at the end, so false means that 6000
    /// steps passed without it. A test that expects false therefore runs all of them.
    /// </summary>
    bool comes(Func<bool> what)
    {
        for (var i = 0; i < LONGEST && !what(); i++) host.RunSteps(1);
        return what();
    }

    /// <summary>
    /// Zero as long as no scene exists, so it can be polled while the game is still loading.
    /// </summary>
    static int computers() => GameScene.instance?.heroManager.actorList.Count(hero => hero.getComponent<HeroAI_SomehowIntelligent>() != null) ?? 0;

    [Fact]
    public void It_goes_to_a_challenge()
    {
        MainGame.dummyActor.addComponent(new LogicUnitTestChallengeLocal());
        Assert.True(comes(() => ActorNormalLevelLogic.getNormalLevelLogic() is ActorChallengeLevelLogic && computers() == 4));
    }

    [Fact]
    public void It_goes_to_a_party()
    {
        MainGame.dummyActor.addComponent(new LogicUnitTestPartyMode());
        Assert.True(comes(() => ActorNormalLevelLogic.getNormalLevelLogic() is ActorArcadeLevelLogic { isParty: true } && computers() == 4));
    }

    [Fact]
    public void It_fills_a_playlist()
    {
        MainGame.dummyActor.addComponent(new LogicUnitTestPlaylist());
        _ = new UI_Practice(null);
        Assert.True(comes(() => ActorNormalLevelLogic.getNormalLevelLogic() is ActorArcadeLevelLogic { isParty: false } && computers() == 4));
    }

    [Fact]
    public void It_chooses_a_chapter_and_rests_while_a_developer_is_at_work()
    {
        MetaGameProgress.instance.metaStoryProgress.hasCompletedStoryMode = true;
        MainGame.dummyActor.addComponent(new LogicUnitTestStoryMode());
        var panel = new UI_OptionsDebug();
        // The open debug panel has to hold the walker at the main menu for the whole wait; only
        // its removal lets the walker go on.
        Assert.False(comes(() => !UIBase.manager.hasInstanceOf<UI_MainMenu02>()));
        panel.destroy();
        Assert.True(comes(() => UI_Map.current != null || ActorNormalLevelLogic.getNormalLevelLogic() != null));
    }

    [Fact]
    public void The_map_loader_goes_round_until_it_is_taken_away()
    {
        var loader = MainGame.dummyActor.addComponent(new DebugMapLoader());
        Assert.True(comes(() => loader.index == 2));
        loader.destroyAndRemoveFromActor();
        Assert.False(comes(() => loader.index != 2));
    }
}
