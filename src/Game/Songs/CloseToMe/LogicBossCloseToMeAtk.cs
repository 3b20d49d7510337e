using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>What the bag may draw. It shows itself before it strikes; most of its danger is in its art.</summary>
public class LogicBossCloseToMeAtk(ModelFlashAnimation? modelAnimSelected = null) : ActorComponent
{
    public readonly ModelFlashAnimation modelAnimSelected = modelAnimSelected ?? EMPTY;

    protected BossCloseToMe boss => (BossCloseToMe)actor!;

    public void playAnimSelected()
    {
        boss.letGoOfClip();
        boss.renderComponent!.setAnimFromBeginning(modelAnimSelected);
        boss.view.isLooping = false;
    }

    public virtual void playAnimAtk() { }
}

/// <summary>The crane: two long arms come round, and land on the ground, which breaks open from the middle.</summary>
public class LogicBossCloseToMeAtk1() : LogicBossCloseToMeAtk(BOSS_CLOSETOME_ATK_1_SELECTED_ANIM)
{
    const int TO_GROUND = 360, HEAD_START = 100, STANDS = 500;

    static readonly Cues<BossCloseToMe> CRANE = new(BOSS_CLOSETOME_ATK_1_ANIM) { { 285, land } };

    public override void playAnimAtk() => boss.SetAnimAndCol(CRANE);

    static void land(BossCloseToMe boss)
    {
        BossCloseToMe.shakeCamera(20, 50);
        var start = CameraFlash.mainCamera.startingPos;
        var group = new BombShockwaveGroup();
        group.syncWithMusic(ModelSpawnEnum.BOMB_SHOCKWAVE_GROUP, boss);
        group.setPos(start.x, start.y + TO_GROUND);
        group.modelSide = ModelSideEnum.DOWN;
        group.skipWarningTime();
        group.metaSpawn.getTimeline().addTime(-HEAD_START);
        group.metaSpawn.getTimeline().setOutro(STANDS);
    }

    public override void update()
    {
        base.update();
        if (boss.isOnBeatOf(BOSS_CLOSETOME_ATK_1_ANIM, 113, 250)) BossCloseToMe.shakeCamera(0, 10);
    }
}

/// <summary>The first time that it reaches out, and takes longer.</summary>
public class LogicBossCloseToMeAtk1Intro : ActorComponent
{
    static readonly Cues<BossCloseToMe> CRANE_INTRO = new(BOSS_CLOSETOME_ATK_INTRO_ANIM) { { 364, _ => BossCloseToMe.shakeCamera(20, 50) } };

    BossCloseToMe boss => (BossCloseToMe)actor!;

    public void animCrane() => boss.SetAnimAndCol(CRANE_INTRO);

    public override void update()
    {
        base.update();
        if (boss.isOnBeatOf(BOSS_CLOSETOME_ATK_INTRO_ANIM, 185, 328, 2)) BossCloseToMe.shakeCamera(10, 10);
    }
}

/// <summary>One that no song asks for.</summary>
public class LogicBossCloseToMeAtk3() : LogicBossCloseToMeAtk(BOSS_CLOSETOME_ATK_3_SELECTED_ANIM);

/// <summary>Gear wheels drop in and roll around it.</summary>
public class LogicBossCloseToMeAtk4() : LogicBossCloseToMeAtk(BOSS_CLOSETOME_ATK_4_SELECTED_ANIM)
{
    static readonly Cues<BossCloseToMe> GEAR = gear(BOSS_CLOSETOME_ATK_4_ANIM), GEAR_HARD = gear(BOSS_CLOSETOME_ATK_4_HARD);

    static Cues<BossCloseToMe> gear(ModelFlashAnimation look) => new(look)
    {
        { new[] { 24, 52 }, _ => CameraFlash.mainCamera.kickback(90, 30) },
        { new[] { 80, 250 }, _ => BossCloseToMe.shakeCamera(20, 50) },
    };

    public override void playAnimAtk() => boss.SetAnimAndCol(BossMoves.byDifficulty(GEAR, GEAR_HARD, GEAR));

    public override void update()
    {
        base.update();
        if (boss.isOnBeatOf(BOSS_CLOSETOME_ATK_4_ANIM, 113, 250)) BossCloseToMe.shakeCamera(0, 10);
    }
}

/// <summary>The hug of a thousand elbows: it turns with its arms out, one way round and then the other, and loses a nail now and then.</summary>
public class LogicBossCloseToMeAtkRound : ActorComponent
{
    const float RADIANS = 57.29578f, AROUND = 76;

    static readonly Cues<BossCloseToMe> HUG = new(BOSS_CLOSETOME_ATK_ROUND_INTRO_ANIM) { { new[] { 1305, 2245 }, _ => BossCloseToMe.shakeCamera(20, 50) } };

    public int numParticle;

    BossCloseToMe boss => (BossCloseToMe)actor!;

    public void playAnimAtk() => boss.SetAnimAndCol(HUG);

    public override void update()
    {
        base.update();
        if (!boss.isOnBeatOf(BOSS_CLOSETOME_ATK_ROUND_INTRO_ANIM, 469, 1305) && !boss.isOnBeatOf(BOSS_CLOSETOME_ATK_ROUND_INTRO_ANIM, 1389, 2245)) return;
        BossCloseToMe.shakeCamera(0, 10);
        var chance = BossMoves.draw(boss, numParticle);
        if (chance < BossMoves.byDifficulty(0.1f, 0.3f, 0.5f)) loseNail(chance * 360 * RADIANS);
        numParticle++;
    }

    void loseNail(float angle)
    {
        var draw = BossMoves.draw(boss, numParticle + 1);
        var nail = RoundSpikes.throwFrom(boss.px + AROUND * MyMath.myCos(angle + 30), boss.py + AROUND * MyMath.mySin(angle + 30), 25 - 5 * draw);
        nail.physicComponent!.vx = (1 + draw) * MyMath.myCos(angle);
        nail.physicComponent.vy = (1 + draw) * MyMath.mySin(angle);
        numParticle += 2;
    }
}
