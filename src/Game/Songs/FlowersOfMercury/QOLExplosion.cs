namespace Qvx.Game;

/// <summary>What a flask does that breaks: sparks all around, a flash, and shockwaves along the ground to both sides. The flask is gone with it.</summary>
public class QOLExplosion(Spawn piece, int numExplosion, bool onWholeUnits)
{
    const int BUNCHES = 15, PAUSE = 50, IN_A_BUNCH = 3, FLASH = 5;

    /// <summary>The number of the last spark, and its first draw.</summary>
    public int numExplosion = numExplosion;

    public void explode(bool hasShockwaves = true, ShockwaveMark? mark = null)
    {
        float x = whole(piece.px), y = whole(piece.py);
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_QOL_EXPLOSION_BUNCH, piece.px, piece.py);
        explosionBunch(x, y);
        BossMoves.flash(FLASH);
        if (hasShockwaves)
        {
            BossMoves.shockwaveChain(piece, x, y, isLeftward: true, isAhead: false, mark);
            BossMoves.shockwaveChain(piece, x, y, isLeftward: false, isAhead: false, mark);
        }
        piece.destroy();
    }

    float whole(float place) => onWholeUnits ? MathF.Truncate(place) : place;

    void explosionBunch(float x, float y) => Repeated.start(BUNCHES, PAUSE, _ =>
    {
        for (var i = 0; i < IN_A_BUNCH; i++) explosion(x, y);
    });

    void explosion(float x, float y)
    {
        var n = ++numExplosion;
        float draw(int after) => BossMoves.draw(piece, n + after);
        BossMoves.spark(
            CameraFlashContainers.instance.enemyVisual,
            x + (draw(1) < 0.5f ? -100 : 100) + draw(0) * 100 - 50,
            y + draw(2) * 100 - 50 + (draw(3) < 0.5f ? -100 : 100));
    }
}
