/*
 * Polls the keyboard once a step and turns held keys into actions on the view, counting for each
 * key how many steps it has been down.
 */
using SDL;

namespace Qvx.Studio;

/// <summary>The few keys of the viewer. A key that stays down repeats after a moment.</summary>
sealed class ViewKeys
{
    const int BEFORE_REPEAT = 20, REPEAT = 4;

    readonly (SDL_Scancode Key, Action<SymbolView> Action)[] actions =
    [
        (SDL_Scancode.SDL_SCANCODE_LEFT, view => view.clip.prevFrame()),
        (SDL_Scancode.SDL_SCANCODE_RIGHT, view => view.clip.nextFrame()),
        (SDL_Scancode.SDL_SCANCODE_UP, view => view.showNext(-1)),
        (SDL_Scancode.SDL_SCANCODE_DOWN, view => view.showNext(1)),
        (SDL_Scancode.SDL_SCANCODE_SPACE, view => view.clip.isPlaying = !view.clip.isPlaying),
        (SDL_Scancode.SDL_SCANCODE_N, view => view.hasNames = !view.hasNames),
    ];
    /// <summary>
    /// Steps in a row for each scancode; letting go sets it back to 0.
    /// </summary>
    readonly int[] held = new int[(int)SDL_Scancode.SDL_SCANCODE_COUNT];

    public unsafe void update(SymbolView view)
    {
        var isDown = SDL3.SDL_GetKeyboardState(null);
        foreach (var (key, action) in actions)
        {
            var steps = held[(int)key] = isDown[(int)key] ? held[(int)key] + 1 : 0;
            // Acts on step 1, then on 24, 28, 32 and so on: the first multiple of 4 above 20 is
            // 24.
            if (steps == 1 || steps > BEFORE_REPEAT && steps % REPEAT == 0) action(view);
        }
    }
}
