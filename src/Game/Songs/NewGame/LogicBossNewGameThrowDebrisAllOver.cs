/*
 * Throws spiked balls outward from the point where the camera stood when the component was made,
 * one each time the three-step timer completes in update. Beams start from the same point, but
 * only when createBeam is called from outside. Balls and beams draw their random numbers through
 * BossMoves.draw with separate counters as keys, so making a beam does not shift the draws of the
 * balls.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Small balls run out of the middle into all directions, faster and faster, as long as it is on. On request it is a ray.</summary>
public class LogicBossNewGameThrowDebrisAllOver(BossNewGame boss) : ActorComponent
{
    const int STEPS = 3;
    const float BEAM_RADIUS = 30;

    // the first one comes at once
    readonly SimpleTimer timer = new() { waitMax = STEPS };
    public readonly float x = CameraFlash.mainCamera.px, y = CameraFlash.mainCamera.py;
    public int beamThrown, spikeThrown;

    public override void update()
    {
        base.update();
        timer.update();
        if (!timer.isCompleted()) return;
        timer.reset();
        createOne();
    }

    float draw() => BossMoves.draw(boss, spikeThrown++);

    public void createOne()
    {
        // Four keys go into each ball, so spikeThrown grows by four per ball and is no count of
        // balls. The order of these draws decides which number lands where.
        float angle = 360 * draw(), pace = 4 * draw() + 1, offsetX = 10 * draw() - 5, offsetY = 10 * draw() - 5;
        var pull = pace + BossMoves.byDifficulty(0, 1, 2);
        // Slow balls are big: pace 1 gives 27.5 and pace 5 gives 7.5, before difficulty adds its
        // part.
        var ball = RoundSpikes.throwFrom(x + offsetX, y + offsetY, (2.5f - pace) * 5 + 20 + BossMoves.byDifficulty(0, 20, 30));
        (ball.physicComponent!.gravX, ball.physicComponent.gravY) = (0.02f * pull * MyMath.myCos(angle), 0.02f * pull * MyMath.mySin(angle));
        // This chance comes from MathFlash.random and leaves the keyed draws alone.
        if (MathFlash.random() < 0.5f) EffectFadeOut.addToActor(ball, (int)(15 * pull + 15), 0xFFFFFF);
        if (ball.renderComponent!.animView.anim is { } look)
        {
            look.alpha = 0;
            ball.addComponent(new LogicAlphaOnOff(look) { easeSpeed = 0.1f, autoDestroyOnReach = true });
        }
        ball.refresh();
    }

    public void createBeam()
    {
        var beam = new Beam();
        beam.syncWithMusic(ModelSpawnEnum.BEAM_ON_CAMEDGE, boss);
        var entry = beam.metaSpawn.getTimeline();
        entry.addTime(-200);
        entry.setWarning(BossMoves.byDifficulty(entry.warningAsNumber(), 1000, 750));
        beam.modelAnim = ENEMY_BEAM_2_ANIM;
        beam.angle = 360 * BossMoves.draw(boss, beamThrown++);
        beam.scale = BEAM_RADIUS / BeamBase.BASE_BEAM_RADIUS;
        beam.setPos(x, y);
        beam.refresh();
        EffectFadeOut.addToActor(beam, 30, 0xFFFFFF);
    }
}
