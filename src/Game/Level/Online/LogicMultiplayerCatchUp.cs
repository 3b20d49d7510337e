namespace Qvx.Game;

/// <summary>
/// Whoever comes in the middle of a song, or stood still, plays through what friends have seen meanwhile: many steps at once, without picture and sound.
/// The heroes of this machine keep their places in the view, and nothing hurts them.
/// </summary>
public class LogicMultiplayerCatchUp(ActorMultiplayerLevelLogic director) : ActorComponent
{
    /// <summary>Steps. Whoever has missed less knows their way about.</summary>
    const int LONG = 60;
    /// <summary>Milliseconds of a song, and how much of it somebody must have missed to have come late.</summary>
    const double BEGINNING = 1000, LATE = 5000;

    readonly List<(Hero Hero, float X, float Y)> places = [];
    int missed;

    public bool isBehind { get; private set; }

    static Rectangle view => CameraFlash.mainCamera.boundsFOV;

    /// <param name="position">Of the song here, in milliseconds.</param>
    /// <param name="late">So far ahead are friends.</param>
    public void begin(double position, double late)
    {
        if (isBehind) return;
        isBehind = director.isEndDemo = true;
        Mixer.Hold();
        missed = 0;
        places.Clear();
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (actor is Hero { destroyed: false } hero && hero.metaPlayer.modelPlayerType.isLocal())
                places.Add((hero, hero.px - view.x, hero.py - view.y));
        if (position < BEGINNING && late > LATE) director.ribbonManager?.comeLate();
        director.ribbonManager?.DisableCallbacks();
    }

    public override void update()
    {
        base.update();
        if (!isBehind) return;
        missed++;
        foreach (var (hero, x, y) in places) hero.setPos(view.x + x, view.y + y);
    }

    /// <summary>The song is where friends are.</summary>
    public void arrive()
    {
        if (!isBehind) return;
        stop();
        if (missed < LONG) return;
        director.logicMultiplayerPlayers.resurrectAllFromCheckPoint();
        director.logicMultiplayerUpdatePlayers.bringBackGhosts();
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (actor is Hero { destroyed: false } hero && hero.metaPlayer.modelPlayerType.isLocal())
                hero.Resurect(hero.lifeComponent.hp);
    }

    /// <summary>Also when the song is over, or wound back.</summary>
    public void stop()
    {
        if (!isBehind) return;
        isBehind = director.isEndDemo = false;
        if (!director.logicEndLevel.isGameOver) director.ribbonManager?.ActivateCallbacks();
    }
}
