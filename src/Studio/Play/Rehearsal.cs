namespace Qvx.Studio;

/// <summary>Foresight of somebody who has played the level before: it knows exactly where it will hurt.</summary>
sealed class Rehearsal(StageRecord stage) : Foresight
{
    const float MARGIN = 10, NEAR = 34;
    /// <summary>A little early and a little late count, too.</summary>
    static readonly int[] AROUND = [-2, 1, 4];

    int now;
    float viewX, viewY;

    /// <summary>Finds the moment again, also after the music was wound back.</summary>
    public override void Look()
    {
        var musicMs = ActorNormalLevelLogic.getNormalLevelLogic()?.music?.sfxViewDynamic.position ?? 0;
        if (now > 0 && stage.MsAt(Math.Min(now, stage.Steps - 1)) > musicMs + 100) now = 0;
        while (now + 1 < stage.Steps && stage.MsAt(now) < musicMs) now++;
        (viewX, viewY) = (CameraFlash.mainCamera.boundsFOV.x, CameraFlash.mainCamera.boundsFOV.y);
    }

    /// <summary>How badly it is to be at a point some steps from now; 0 is safe.</summary>
    public override float DangerAt(float x, float y, float steps)
    {
        var danger = 0f;
        foreach (var moment in AROUND)
        {
            var step = now + (int)steps + moment;
            if (step < 0 || step >= stage.Steps) continue;
            foreach (ref readonly var shape in stage.At(step))
            {
                var distance = shape.DistanceTo(x - viewX, y - viewY);
                if (distance < MARGIN) danger = MathF.Max(danger, 1 + (MARGIN - distance) * 0.01f);
                else if (distance < NEAR) danger = MathF.Max(danger, 0.06f);
            }
        }
        return danger;
    }
}
