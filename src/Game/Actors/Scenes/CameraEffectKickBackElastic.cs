namespace Qvx.Game;

/// <summary>Pushes the picture out to a peak and back.</summary>
public class CameraEffectKickBackElastic : KickBackElastic
{
    public static CameraEffectKickBackElastic addToActor(Actor actor, float kickBackX, float kickBackY, float time) =>
        actor.addComponent(new CameraEffectKickBackElastic { kickbackForceX = kickBackX, kickbackForceY = kickBackY, kickbackTime = MathF.Max(1, time) });

    protected override void move(float x, float y) => actor?.moveBy(x, y);
}
