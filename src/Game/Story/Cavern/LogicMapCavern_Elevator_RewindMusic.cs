namespace Qvx.Game;

/// <summary>The rewind of the fights in a lift: no life is lost, so it can happen without end. The song goes on a little earlier.</summary>
public class LogicMapCavern_Elevator_RewindMusic(JukeboxDynamicMusicComponent? music) : GameRewind(music, LASTS)
{
    const int LASTS = 170;
    const float BACK_MS = 2000;

    public static LogicMapCavern_Elevator_RewindMusic addToActor(Actor actor, Callback? callback, JukeboxDynamicMusicComponent? music) =>
        begin(actor, new LogicMapCavern_Elevator_RewindMusic(music), callback);

    public override void finishAnim()
    {
        if (destroyed) return;
        playFromEarlier();
        base.finishAnim();
    }

    protected virtual void playFromEarlier()
    {
        if (music == null) return;
        var track = music.sfxViewDynamic;
        track.playbackSpeed = 1;
        track.position = MathF.Max(0, track.position - BACK_MS);
        music.play();
    }
}

/// <summary>Leaves the song where it is. No map uses it now.</summary>
public class LogicMapVolcan_Elevator_RewindMusic(JukeboxDynamicMusicComponent? music) : LogicMapCavern_Elevator_RewindMusic(music)
{
    protected override void playFromEarlier() { }
}

/// <summary>Only what one sees of a rewind. No map uses it now.</summary>
public class LogicMapCavern_Elevator_Rewind() : MapRewind(null)
{
    const float LASTS = 3;

    public Callback? callbackOnMiddle;
    float left = LASTS;

    public override void start()
    {
        base.start();
        showLines();
    }

    public override void update()
    {
        base.update();
        if (phase == 0)
        {
            if (!fadeLinesIn()) return;
            phase = 1;
            callbackOnMiddle?.call();
            return;
        }
        left -= EngineTime.STEP;
        if (left <= 0) finishAnim();
    }
}
