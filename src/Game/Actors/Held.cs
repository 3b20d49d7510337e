namespace Qvx.Game;

/// <summary>An actor that somebody else moves or watches. The hold is lost when the actor ends, even if a pool brings it back as another one.</summary>
public readonly struct Held(Actor? actor)
{
    readonly int lives = actor?.lives ?? 0;

    public Actor? target => actor is { destroyed: false } && actor.lives == lives ? actor : null;
}

public static class HeldActors
{
    public static bool anyAlive(this List<Held> actors)
    {
        for (var i = 0; i < actors.Count; i++)
            if (actors[i].target != null)
                return true;
        return false;
    }
}
