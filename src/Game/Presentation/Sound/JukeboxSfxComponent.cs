namespace Qvx.Game;

public class JukeboxSfxComponent : ActorComponent;
