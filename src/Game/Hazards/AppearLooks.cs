/*
 * Swaps flashing appear animations for calm versions, for players who use photosensitive mode.
 * isCalm reads the setting and tryGetCalm does the lookup; the two are independent, so a caller
 * has to check isCalm itself before asking for a swap.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The calm twins of the pieces that flash when they strike.</summary>
public static class AppearLooks
{
    static readonly Dictionary<ModelFlashAnimation, ModelFlashAnimation> CALM = new()
    {
        [ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM] = ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_PS,
        [ENEMY_APPEAR_SQUARE_PRE_PARADISE_2_ANIM] = ENEMY_APPEAR_SQUARE_PRE_PARADISE_2_PS,
        [ENEMY_APPEAR_SQUARE_PRE_PARADISE_3_ANIM] = ENEMY_APPEAR_SQUARE_PRE_PARADISE_3_PS,
        [ENEMY_APPEAR_SQUARE_PRE_PARADISE_4_ANIM] = ENEMY_APPEAR_SQUARE_PRE_PARADISE_4_PS,
        [ENEMY_APPEAR_SQUARE_PRE_PARADISE_5_ANIM] = ENEMY_APPEAR_SQUARE_PRE_PARADISE_5_PS,
        [ENEMY_APPEAR_SQUARE_PRE_PARADISE_6_ANIM] = ENEMY_APPEAR_SQUARE_PRE_PARADISE_6_PS,
    };

    public static bool isCalm => MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode;

    public static bool tryGetCalm(ref ModelFlashAnimation look)
    {
        // A look without a calm twin is left as it was, and false tells the caller so.
        if (!CALM.TryGetValue(look, out var calm)) return false;
        look = calm;
        return true;
    }
}
