namespace Qvx.Game;

/// <summary>A clock in milliseconds: the position of the music, or the time since it was made where no music leads.</summary>
public class TimelineComponent : ActorComponent
{
    public float timeAtStart;
    public bool basedOnJukebox;
    public float offset;
    public JukeboxDynamicMusicComponent? music;

    public static TimelineComponent addToActor(Actor actor)
    {
        var clock = new TimelineComponent();
        clock.Init();
        return actor.addComponent(clock);
    }

    public void Init()
    {
        offset = 0;
        basedOnJukebox = true;
        timeAtStart = FlashUtils.myGetTime();
        music = JukeBox.currentMusicComponent;
    }

    public float getTimeMs() => basedOnJukebox && music != null ? getJukeboxPosition() : getPositionBasedOntime();
    public float getJukeboxPosition() => music?.sfxViewDynamic.position ?? getPositionBasedOntime();
    public float getPositionBasedOntime() => FlashUtils.myGetTime() - timeAtStart + offset;

    public override void destroy()
    {
        base.destroy();
        music = null;
    }
}
