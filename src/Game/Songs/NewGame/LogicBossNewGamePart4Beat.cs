/*
 * Drives the boss's beating form and starts its changes into other forms. The methods that play a
 * clip first call placeAtIdlePos, which puts the boss at the camera's starting place, stops it and
 * sets it upright. The roll and the pipe are components of their own: they are made with this one,
 * and start hangs them on the boss. The counters leans and stuffShooted move the index for
 * BossMoves.draw on, from tilt to tilt and from ball to ball.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Whole again, it beats in time with its song and shakes balls out of the ceiling.</summary>
public class LogicBossNewGamePart4Beat(BossNewGame boss) : ActorComponent
{
    static readonly Cues<BossNewGame> TO_IDLE = new(BOSS_NEWGAME_PART4_BEAT_TO_IDLE_ANIM)
    {
        { 30, boss => boss.BeatCamEffect() },
        { 57, boss => EffectSquashUI.squashAllChild(boss, boss.clip) },
    };

    static readonly Cues<BossNewGame> TO_MUNCHER = new(BOSS_NEWGAME_PIPE_TO_MUNCHER_ANIM)
    {
        { 209, _ => LogicBossNewGameBounceOnWall.camEffectBounceOffWall(ModelSideEnum.LEFT) },
    };

    public readonly BossNewGame bossNewGame = boss;
    public readonly LogicBossNewGameBounceOnWall logicBossNewGameBounceOnWall = new(boss);
    public readonly LogicBossNewGamePipe logicBossNewGamePipe = new(boss);
    public bool beatLeft;
    int leans;
    public int stuffShooted;

    static CameraFlash camera => CameraFlash.mainCamera;

    public override void start()
    {
        base.start();
        bossNewGame.addComponent(logicBossNewGameBounceOnWall);
        bossNewGame.addComponent(logicBossNewGamePipe);
    }

    public void placeAtIdlePos()
    {
        bossNewGame.standAt(camera.startingPos.x, camera.startingPos.y);
        logicBossNewGameBounceOnWall.stopAllMovement();
    }

    public void beatIntro()
    {
        placeAtIdlePos();
        bossNewGame.play(BOSS_NEWGAME_PART4_BEAT_INTRO_ANIM);
    }

    /// <summary>It leans to one side, and then to the other.</summary>
    public void beat()
    {
        placeAtIdlePos();
        bossNewGame.playOnce(BOSS_NEWGAME_PART4_BEAT_ANIM);
        GameEffect.createFxPlayOnce(CameraFlashContainers.instance.backFxVisual, BOSS_NEWGAME_FX_RIPPLE_ANIM, bossNewGame.px, bossNewGame.py)
            .renderComponent!.animView.setScale(1.75f);
        bossNewGame.BeatCamEffect();
        // Has to come after placeAtIdlePos, which sets the rotation to 0. A draw of 0.5 leans 30
        // degrees, and beatLeft turns the sign on the next beat.
        var lean = 20 + 20 * BossMoves.draw(bossNewGame, leans++);
        bossNewGame.clip.rotation = beatLeft ? -lean : lean;
        EffectShakeRotateUI.addToActor(bossNewGame, bossNewGame.clip, 40);
        beatLeft = !beatLeft;
    }

    public void beatToIdle()
    {
        placeAtIdlePos();
        bossNewGame.play(TO_IDLE, bossNewGame);
        bossNewGame.BeatCamEffect();
    }

    public void idle()
    {
        placeAtIdlePos();
        bossNewGame.play(BOSS_NEWGAME_PART4_PUNCH_UP_ANIM);
        bossNewGame.BeatCamEffect();
        for (var left = BossMoves.byDifficulty(5, 10, 15); left > 0; left--) shootSingularSpikeFromCeiling();
    }

    /// <summary>The smaller, the faster.</summary>
    void shootSingularSpikeFromCeiling()
    {
        var n = ++stuffShooted;
        // A draw of 0 gives size 50 and gravity 0.6, a draw of 1 gives size 90 and gravity 0.2.
        // The place uses n * n and not n + 3, so it does not follow the size.
        float weight = BossMoves.draw(bossNewGame, n + 3), size = 40 * weight + 50;
        var ball = RoundSpikes.throwFrom(camera.getRandomXInBounds(BossMoves.draw(bossNewGame, n * n)), camera.boundsFOV.top - size, size);
        ball.physicComponent!.gravY = (1 - weight) * 0.4f + 0.2f;
        // it may leave the view below and nowhere else
        ball.logicDestroyOutSideOfCamBounds!.enabled = false;
        // Takes over from the bounds check that was just turned off: a ball of size 70 goes once
        // it is 140 below the view.
        ball.addComponent(new LogicDestroyOnReachY { yToReach = camera.boundsFOV.bottom + 2 * size });
        ball.refresh();
    }

    public void animToMuncher()
    {
        placeAtIdlePos();
        bossNewGame.play(TO_MUNCHER, bossNewGame);
    }

    public void animToJumper()
    {
        placeAtIdlePos();
        bossNewGame.playOnce(AppearLooks.isCalm ? BOSS_NEWGAME_PIPE_TO_JUMPER_ANIM_PS : BOSS_NEWGAME_PIPE_TO_JUMPER_ANIM);
    }

    public void animToBounceOnWall()
    {
        placeAtIdlePos();
        logicBossNewGameBounceOnWall.animToStartBounce();
    }

    public void createRippleThatDestroySpikes()
    {
        // Breaks the standing balls of the pipe, not those from the ceiling, which are not put in
        // its list.
        logicBossNewGamePipe.createRippleThatDestroySpikes();
        EffectShakeRotateUI.addToActor(bossNewGame, bossNewGame.clip, 50);
    }
}
