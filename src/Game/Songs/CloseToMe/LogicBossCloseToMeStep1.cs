/*
 * Plays the boss's entrance at its start, then acts on messages: shootTears picks a weeping pose
 * by animPhase and throws a tear to each side, and shootOrb lets one orb go. Poses and tears draw
 * their numbers through numParticle, and rot carries the orbs' direction from call to call. A
 * second component smokes for as long as the tired pose is on.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>How the bag comes, waits and weeps, and the orbs that fall away from it.</summary>
public class LogicBossCloseToMeStep1 : ActorComponent
{
    const int ORB = 50, ORBS_APART = 31;

    static readonly ModelFlashAnimation[]
        CRY = [BOSS_CLOSETOME_CRY_1_ANIM, BOSS_CLOSETOME_CRY_2_ANIM, BOSS_CLOSETOME_CRY_3_ANIM, BOSS_CLOSETOME_CRY_4_ANIM, BOSS_CLOSETOME_CRY_5_ANIM],
        BIG =
        [
            BOSS_CLOSETOME_CRY_BIG_1_ANIM, BOSS_CLOSETOME_CRY_BIG_2_ANIM, BOSS_CLOSETOME_CRY_BIG_3_ANIM, BOSS_CLOSETOME_CRY_BIG_4_ANIM,
            BOSS_CLOSETOME_CRY_BIG_5_ANIM,
        ],
        PINK =
        [
            BOSS_CLOSETOME_CRY_PINK_1_ANIM, BOSS_CLOSETOME_CRY_PINK_2_ANIM, BOSS_CLOSETOME_CRY_PINK_3_ANIM, BOSS_CLOSETOME_CRY_PINK_4_ANIM,
            BOSS_CLOSETOME_CRY_PINK_5_ANIM,
        ];

    /// <summary>
    /// Has to stay below CRY, BIG and PINK, because static fields are filled in the order they are
    /// written. Phase 2 has 8 poses, 3 of them big; phase 4 has 10, half of them pink.
    /// </summary>
    public static readonly ModelFlashAnimation[] randomAnimPhase1 = CRY, randomAnimPhase2 = [.. CRY, .. BIG[..3]], randomAnimPhase3 = BIG,
        randomAnimPhase4 = [.. PINK, .. BIG];

    static readonly Cues<BossCloseToMe> INTRO = new(BOSS_CLOSETOME_INTRO_ANIM, boss => boss.SetAnimAndCol(BOSS_CLOSETOME_IDLE));

    /// <summary>How hard it weeps, from 1 to 4.</summary>
    public int animPhase = 1;
    /// <summary>Where the next orb falls to.</summary>
    public float rot;
    public int numParticle, tears;

    BossCloseToMe boss => (BossCloseToMe)actor!;

    public override void start()
    {
        base.start();
        boss.SetAnimAndCol(INTRO);
    }

    public void shootTears()
    {
        var poses = animPhase switch { 2 => randomAnimPhase2, 3 => randomAnimPhase3, 4 => randomAnimPhase4, _ => randomAnimPhase1 };
        // In phase 2 a draw of 0.5 gives index 4, the last of CRY. The shake must come after this
        // call, which removes any that is running.
        boss.SetAnimAndCol(poses[(int)(draw() * poses.Length)]);
        boss.shakeClip(15);
        boss.kickBackOnce();
        weep(-1);
        weep(1);
        if (BossMoves.byDifficulty(false, true, true)) sob();
    }

    float draw() => BossMoves.draw(boss, numParticle++);

    void weep(int side)
    {
        // Start and size follow the bag: at scale 0.5 a tear starts 20 to the side and 5 up, with
        // size 12.5.
        var scale = boss.logicScale.scale;
        var tear = RoundSpikes.throwFrom(boss.px + side * 40 * scale, boss.py - 10 * scale, 25 * scale);
        tear.modelFlashAnim = BOSS_CLOSETOME_TEARS_ANIM;
        tear.rotateSpeed = 0;
        tear.renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.foreFxVisual);
        var physic = tear.physicComponent!;
        physic.vx = side * (1 + 2 * draw());
        physic.vy = -2 * draw();
        physic.gravY = 0.1f + 0.1f * draw();
        tear.addComponent(new LogicRotateBasedOnPhysic());
    }

    void sob()
    {
        // The separate counter keeps a sob from shifting the numbers that poses and tears draw, so
        // these stay in step at each difficulty.
        float angle = 360 * BossMoves.draw(boss, tears++), speed = 2 * BossMoves.draw(boss, tears++) + 3;
        var spike = RoundSpikes.throwFrom(boss.px, boss.py, 20).physicComponent!;
        spike.vx = speed * MyMath.myCos(angle);
        spike.vy = speed * MyMath.mySin(angle);
    }

    public void shootOrb()
    {
        EffectKickBack.addToActor(boss, 0, -10);
        var hand = RoundSpikes.throwFrom(boss.px, boss.py, ORB);
        hand.modelFlashAnim = BOSS_CLOSETOME_HAND;
        var orb = hand.physicComponent!;
        orb.gravX = 0.2f * MyMath.myCos(rot);
        orb.gravY = 0.2f * MyMath.mySin(rot);
        // From 0, the twelfth orb falls towards 341 degrees and the thirteenth towards 372, which
        // is 12, so a new round falls between the lines of the last.
        rot += ORBS_APART;
    }
}

/// <summary>It is worn out, and smokes from its head.</summary>
public class LogicBossCloseToMeSmoke : ActorComponent
{
    BossCloseToMe boss => (BossCloseToMe)actor!;

    public void playAnim() => boss.SetAnimAndCol(BOSS_CLOSETOME_TIRED_ANIM);

    public override void update()
    {
        base.update();
        if (!boss.isOnBeatOf(BOSS_CLOSETOME_TIRED_ANIM, 1, int.MaxValue) || boss.view.anim!.getChildByName("headMc") is not { } head) return;
        // Up to 60 to either side of the head and 100 above it, tilted by at most 45 degrees.
        var puff = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, BOSS_CLOSETOME_SMOKE_ANIM,
            boss.px + head.x + 120 * MathFlash.random() - 60, boss.py + head.y - 100 * MathFlash.random());
        puff.renderComponent!.animView.rotation = 90 * MathFlash.random() - 45;
    }
}
