using SDL;

namespace Qvx.Engine;

public sealed class Input
{
    /// <summary>Every event of the system passes here, in order, before the step that it counts for.</summary>
    internal void Handle(in SDL_Event e) { }
}
