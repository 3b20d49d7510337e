namespace Qvx.Game;

public class JukeboxDynamicMusicComponent : ActorComponent
{
    public readonly DynamicMusic sfxViewDynamic = new();
}
