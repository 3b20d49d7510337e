namespace Qvx.Game;

/// <summary>Ways into the soak tests, which play the game by themselves for hours.</summary>
public partial class MainGame
{
    public void DEBUG_startUnitTestPlaylist()
    {
        _ = new UI_Practice(null);
        dummyActor.addComponent(new LogicUnitTestPlaylist());
    }

    public void DEBUG_startUnitTestPartyMode()
    {
        dummyActor.addComponent(new LogicUnitTestPartyMode());
        StartParty(null, true);
    }

    public void DEBUG_startUnitTestChallengeOnline()
    {
        UI_MainMenu02_Challenge.create();
        dummyActor.addComponent(new LogicUnitTestChallengeOnline());
    }

    public void DEBUG_StartMapLoadingSequence() => dummyActor.addComponent(new DebugMapLoader());
}
