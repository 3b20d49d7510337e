/*
 * Makes the shaft seem to rush past. One component steps a clip by spd frames in each update and
 * wraps at both ends; the other moves six pieces of wall by paralaxSpeed and sends those that
 * leave one end back in at the other. Both can run backwards, the clip by a negative spd, the
 * walls by a negative GameSpeed.speed.
 */
namespace Qvx.Game;

/// <summary>Runs through the frames of a shaft, forwards or backwards, and changes its speed smoothly.</summary>
public class LogicMapVolcan_Elevator_BG(MovieClip pVisualMc) : ActorComponent
{
    /// <summary>Frames a step more, each second.</summary>
    const float GOTO_EASE = 13;

    public readonly MovieClip visualMc = pVisualMc;
    /// <summary>Frames a step.</summary>
    public float spd = 1;
    public float frameToPlay { get; private set; } = 1;
    bool gotoMode;
    float gotoSpeed;

    /// <summary>
    /// The change is spread over the coming updates; writing spd directly takes effect at once.
    /// </summary>
    public void GotoSpeed(float speed) => (gotoSpeed, gotoMode) = (speed, true);

    public override void update()
    {
        base.update();
        if (gotoMode) changeSpeed();
        frameToPlay += spd;
        var last = visualMc.totalFrames;
        // Wraps keep the fraction. With 100 frames, 100.5 becomes 1.5 going forwards, so frame 100
        // itself is skipped; going backwards, 0.5 becomes 99.5.
        if (spd >= 0 && frameToPlay >= last) frameToPlay += 1 - last;
        else if (spd < 0 && frameToPlay <= 1) frameToPlay = last - (1 - (frameToPlay >= 0 ? 1 : 2) * frameToPlay);
        visualMc.gotoAndStop(MathFlash.floorInt(frameToPlay));
    }

    void changeSpeed()
    {
        var step = GOTO_EASE * GameSpeed.getDeltaTime() / 1000 * GameSpeed.speed;
        var isFaster = spd < gotoSpeed;
        if (spd == gotoSpeed) return;
        spd += isFaster ? step : -step;
        // Not there yet. Once the goal is met or passed, spd is set to it exactly: from 1 to 2 in
        // steps of 0.208, the fifth gives 2.04 and is cut to 2.
        if (isFaster ? spd < gotoSpeed : spd > gotoSpeed) return;
        (spd, gotoMode) = (gotoSpeed, false);
    }
}

/// <summary>Six pieces of wall rush past a lift, and come again.</summary>
public class LogicMapVolcan_Elevator_ParalaxManager(ModelFlashAnimation row) : ActorComponent
{
    /// <summary>
    /// A piece at 1510 goes on at -860. Shifting by ROUND instead of placing it at an edge keeps
    /// the gaps between the pieces.
    /// </summary>
    const float EDGE = 1500, ROUND = 2370;

    static readonly string[] PIECES = ["side_L_0", "side_L_1", "side_L_2", "side_R_0", "side_R_1", "side_R_2"];

    public readonly GameEffect BGLoop = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, row, 0, 0);
    public DisplayObject[] allParalax { get; private set; } = [];
    public float paralaxSpeed = 2000;

    public LogicMapVolcan_Elevator_ParalaxManager() : this(ModelFlashAnimationEnum.FX_ELEVATOR_BG_LOOP_VOLCAN) { }

    public override void start()
    {
        base.start();
        // The pieces are children of the clip BGLoop plays, so a missing name would fail later, in
        // update.
        allParalax = Array.ConvertAll(PIECES, BGLoop.renderComponent!.animView.anim!.getChildByName)!;
    }

    public override void update()
    {
        base.update();
        var way = GameSpeed.getDeltaTime() / 1000 * paralaxSpeed * GameSpeed.speed;
        foreach (var piece in allParalax)
        {
            piece.y += way;
            // while time runs backwards they come from below
            if (way < 0 && piece.y <= -EDGE) piece.y += ROUND;
            else if (way > 0 && piece.y >= EDGE) piece.y -= ROUND;
        }
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        BGLoop.destroy();
    }
}
