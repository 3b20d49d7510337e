namespace Qvx.Game;

/// <summary>A clip handed out for an animation.</summary>
public class FlashAnimation : MovieClip
{
    /// <summary>The pool it goes back to.</summary>
    public int idInCache;
}
