using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>"No!" in five ways: the game over breaks a little more with each.</summary>
static class GlitchSounds
{
    public static readonly (string Name, Recipe Recipe)[] ALL =
        [.. Enumerable.Range(1, 5).Select(i => (
            $"SFX_YUB_NO_GLITCHES_0{i}",
            Punch(0.4f + i * 0.1f) + Glitch(0.35f + i * 0.06f, 10 + i) + Voice(50 + i * 2, 0.3f, 2, -4, 0.7f, 0.5f).Softer(3)))];
}
