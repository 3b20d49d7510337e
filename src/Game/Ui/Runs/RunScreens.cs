namespace Qvx.Game;

/// <summary>Stands still while the level behind it is paused.</summary>
public interface IPausableScreen
{
    void pause();
    void unpause();
}

public class RunScreen : UIBase, IPausableScreen
{
    public void pause() => enabled = false;
    public void unpause() => enabled = true;
}

public class UI_ChallengeStart : RunScreen;
public class UI_PlaylistStart : RunScreen;
public class UI_VoteSongs : RunScreen;
public class UI_SelectYourBeat : RunScreen;
public class UI_EndDemo : UIBase;

public class UI_Tutorial : UIBase
{
    public static void showTuto(Callback callbackOnClose) => callbackOnClose.call();
}
