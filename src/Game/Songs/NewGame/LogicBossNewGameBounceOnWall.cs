/*
 * Times the boss's roll along the walls by the frames of its clips. animToStartBounce plays the
 * jump in, whose cue calls startRoll; that puts the boss at the camera's starting place, shows its
 * spikes and plays the roll for the difficulty. During the roll each wall frame kicks the camera
 * and squashes the body, and frame 170 turns the spikes into thrown balls. bounceOutToPipe moves
 * the boss to the right edge.
 */
using Side = Qvx.Game.ModelSideEnum;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>It rolls once around the edges of the view. On its way down the spikes come off it.</summary>
public class LogicBossNewGameBounceOnWall(BossNewGame boss) : ActorComponent
{
    const int SPIKE = 60, LOST_AT = 170;

    static readonly (int Frame, ModelSide Wall)[] WALLS =
        [(30, Side.UP), (60, Side.LEFT), (87, Side.DOWN), (115, Side.RIGHT), (140, Side.UP), (216, Side.DOWN)];

    /// <summary>
    /// around reads WALLS while these fields are set up, and static fields are set in the order
    /// they are written. WALLS must stay above them, or the loop would meet null.
    /// </summary>
    static readonly Cues<LogicBossNewGameBounceOnWall> JUMP_IN = new(BOSS_NEWGAME_PART4_JUMP_BOUNCE_IN_ANIM, roll => roll.startRoll()),
        ROLL = around(BOSS_NEWGAME_PART4_ROLLONWALL_ANIM), HARD_ROLL = around(BOSS_NEWGAME_PART4_ROLLONWALL_HARD);

    /// <summary>It rolls from wall to wall of the view.</summary>
    readonly Rectangle walls = CameraFlash.mainCamera.boundsFOV.clone();

    MovieClip? rollMc => boss.clip.getChildByName("rollMc") as MovieClip;

    static Cues<LogicBossNewGameBounceOnWall> around(ModelFlashAnimation look)
    {
        var scene = new Cues<LogicBossNewGameBounceOnWall>(look) { { LOST_AT, roll => roll.onRollToWallLast() } };
        foreach (var (frame, wall) in WALLS) scene.Add(frame, roll => roll.hitWall(wall));
        return scene;
    }

    public void stopAllMovement()
    {
        boss.physicComponent!.stopMovement();
        boss.clip.rotation = 0;
    }

    public void animToStartBounce()
    {
        boss.play(JUMP_IN, this);
        stopAllMovement();
    }

    void startRoll()
    {
        boss.play(BossMoves.byDifficulty(ROLL, HARD_ROLL, HARD_ROLL), this);
        var start = CameraFlash.mainCamera.startingPos;
        boss.standAt(start.x, start.y);
        // Spikes are numbered from 0 without gaps: the first missing name ends the loop. They are
        // shown again because an earlier roll may have hidden them.
        for (var i = 0; getSpike(i) is { } spike; i++) spike.visible = true;
        camEffectBounceOffWall(Side.RIGHT);
    }

    DisplayObject? getSpike(int i) => rollMc?.getChildByName("spike" + i);

    void hitWall(ModelSide wall)
    {
        camEffectBounceOffWall(wall);
        if (rollMc is { } body) EffectSquashUI.squashAllChild(boss, body);
    }

    /// <summary>They fly up and away.</summary>
    void onRollToWallLast()
    {
        for (var i = 0; getSpike(i) is { } spike; i++)
        {
            spike.visible = false;
            var ball = RoundSpikes.throwFrom(boss.px + rollMc!.x + spike.x, boss.py + rollMc.y + spike.y, SPIKE);
            // A spike at x = -100 with a draw of 0.5 gets a vx of 2.5, so it crosses to the other
            // side. Negative gravity makes it rise ever faster.
            var physic = ball.physicComponent!;
            (physic.vx, physic.vy, physic.gravY) = (spike.x * BossMoves.draw(boss, i) * -0.05f, -5 * BossMoves.draw(boss, 2 * i + 1) - 5, -0.5f);
            ball.refresh();
        }
    }

    public void bounceOutToPipe()
    {
        boss.play(BOSS_NEWGAME_PART4_JUMP_BOUNCE_OUT_PIPE_ANIM);
        camEffectBounceOffWall(Side.RIGHT);
        stopAllMovement();
        boss.standAt(walls.right, CameraFlash.mainCamera.py);
    }

    public static void camEffectBounceOffWall(ModelSide wall)
    {
        const int force = 50, steps = 25;
        var (x, y) = wall.isEquals(Side.RIGHT) ? (1, 0) : wall.isEquals(Side.DOWN) ? (0, 1) : wall.isEquals(Side.LEFT) ? (-1, 0) : (0, -1);
        CameraEffectKickBackElastic.addToActor(CameraFlash.mainCamera.actorForTransform, x * force, y * force, steps);
        BossMoves.flash(5, 0.25f);
    }
}
