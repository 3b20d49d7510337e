/*
 * Tests the volcano boss and what comes with it: the sea, the seals, the leaps and the thrown
 * lids. sea() and ladle() spawn the water and the boss, and setDifficulty() picks the level before
 * the hazard is made. Where the sea matters, it is spawned first, and some tests leave it out to
 * see what happens then. Messages start the moves, and the stage is played in steps of a sixtieth
 * of a second. Smaller y is higher up throughout.
 */
using Qvx.Tests.Hazards;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Songs;

public class LycanthropyTests : DrawnStage
{
    static void sea()
    {
        // The method is called through its class because the local variable of the same name hides
        // it.
        var entry = at(DrawnStage.entry(ModelSpawnEnum.SUBSTEP_WATER, 100), 640, 600);
        entry.getTimeline().setWarning(50);
        entry.createSpawn();
        scene.startNewChildren();
    }

    static BossVolcan ladle()
    {
        var ladle = (BossVolcan)entry(ModelSpawnEnum.BOSS_VOLCAN, 100).createSpawn()!;
        scene.startNewChildren();
        return ladle;
    }

    /// <summary>
    /// A name without a matching field ends in a null reference, so a typo can't pass as another
    /// level.
    /// </summary>
    static void setDifficulty(string name) =>
        MetaGameProgress.instance.modelGameDifficulty = (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(name)!.GetValue(null)!;

    [Fact]
    public void it_keeps_its_way_when_it_is_told_how_fast()
    {
        var boss = ladle();
        var physic = boss.physicComponent!;
        // The number sets the speed and the old sign the direction: -3 with "move_8" gives -8, and
        // 0 counts as positive. A missing or unreadable number or an unknown word leaves vx alone.
        foreach (var (before, word, after) in new[] { (0f, "move_8", 8f), (-3, "move_8", -8), (5, "move", 5), (5, "move_nan", 5), (5, "swim_9", 5) })
        {
            physic.vx = before;
            boss.receiveMessage(word);
            Assert.Equal(after, physic.vx);
        }
    }

    [Fact]
    public void it_floats_where_the_sea_is()
    {
        sea();
        var boss = ladle();
        showAll(100, 1000);
        boss.receiveMessage("mid");
        boss.receiveMessage("wiggleBoss");
        var water = scene.fxManager.getFirst<FxSubstepWater>()!;
        for (var position = 1000f; position < 4000; position += 1000 / 60f)
        {
            show(position);
            // The first second after the order is left for settling. From then on the boss may be
            // up to 40 above the surface but just 4 below it, measured at its own x.
            if (position > 2000) Assert.InRange(boss.py - water.getHeightAt(boss.px), -40, 4);
        }
    }

    [Fact]
    public void without_a_sea_only_the_edge_of_the_view_holds_it()
    {
        var boss = ladle();
        boss.receiveMessage("wiggle");
        boss.receiveMessage("goInWater");
        var lowest = 0f;
        for (var position = 100f; position < 2500; position += 1000 / 60f)
        {
            show(position);
            // y grows downwards, so the largest py is the lowest point reached.
            lowest = MathF.Max(lowest, boss.py);
        }
        Assert.InRange(lowest, CameraFlash.mainCamera.boundsFOV.bottom, CameraFlash.mainCamera.boundsFOV.bottom + 40);
        Assert.Null(boss.logicStayOnStop.fxWater);
    }

    [Theory]
    [InlineData("wiggle", true)]
    [InlineData("wiggleBossFast", true)]
    [InlineData("wiggleBoss", false)]
    [InlineData("idleBoss", false)]
    [InlineData("spawnLava", false)]
    [InlineData("laser", false)]
    public void it_sheds_spikes_while_it_wiggles(string word, bool sheds)
    {
        var boss = ladle();
        // It wiggles first in each case, so a count of 0 proves that the second word stopped the
        // spikes and not that they never began.
        boss.receiveMessage("wiggle");
        boss.receiveMessage(word);
        // 15 steps are 250 ms, enough for 6 spikes.
        showAll(100, 100 + 15 * 1000 / 60f);
        Assert.Equal(sheds ? 6 : 0, count<RoundSpikes>());
    }

    [Theory]
    [InlineData("goInWater", 1)]
    [InlineData("goInWaterBoss", 0)]
    [InlineData("goInWaterBoss2", 0)]
    public void a_dive_may_throw_out_a_seal(string word, int seals)
    {
        sea();
        var boss = ladle();
        showAll(100, 300);
        boss.receiveMessage(word);
        // 95 steps end near 1883, and up to then no dive has thrown anything. The seal must show
        // up between 1900 and 2200.
        showAll(300, 300 + 95 * 1000 / 60f);
        Assert.Equal(0, count<BossVolcanRoundAtk>());
        showAll(1900, 2200);
        Assert.Equal(seals, count<BossVolcanRoundAtk>());
    }

    [Fact]
    public void after_its_laser_it_falls_back_into_the_sea()
    {
        sea();
        var boss = ladle();
        showAll(100, 300);
        boss.receiveMessage("laser");
        // The jump to 260 above the camera's starting place happens with the message itself,
        // before any step is played.
        Assert.Equal(CameraFlash.mainCamera.startingPos.y - 260, boss.py);
        boss.receiveMessage("fall");
        showAll(300, 3100);
        // Physics stays off during the fall, and it must come back on together with the intro
        // animation for the boss to move again.
        Assert.False(boss.physicComponent!.enabled);
        showAll(3100, 3500);
        Assert.Equal((FX_BOSS_VOLCAN_INTRO_BOSS_ANIM, true), (boss.renderComponent!.animView.modelAnim, boss.physicComponent.enabled));
    }

    [Theory]
    [InlineData("NORMAL", false)]
    [InlineData("HARD", true)]
    public void a_seal_bounces_stops_and_drops(string difficulty, bool drips)
    {
        setDifficulty(difficulty);
        sea();
        showAll(100, 300);
        var seal = (BossVolcanRoundAtk)entry(ModelSpawnEnum.BOSS_VOLCAN_REOUND_ATK, 300).createSpawn()!;
        scene.startNewChildren();
        showAll(300, 5000);
        Assert.False(seal.destroyed);
        Assert.Equal(drips, count<RoundSpikes>() > 0);
        seal.receiveMessage("stop");
        showAll(5000, 5600);
        var (x, y) = (seal.px, seal.py);
        showAll(5600, 6000);
        // it only sways
        Assert.InRange(MathF.Abs(seal.px - x) + MathF.Abs(seal.py - y), 0, 41);
        var others = Enemy.allCollision.length;
        seal.receiveMessage("drop");
        showAll(6000, 8500);
        Assert.True(seal.destroyed);
        // A drop must take the seal's collision out of the shared list as well. If it stayed,
        // shots would go on meeting a seal that is gone.
        Assert.Equal(others - 1, Enemy.allCollision.length);
    }

    [Theory]
    [InlineData("100", 1.5f, 1.5f)]
    [InlineData("200", 3, 3)]
    [InlineData("-100", -1.5f, 1.5f)]
    [InlineData("0", 1, 1)]
    public void a_leap_has_its_size_and_its_mirror(string size, float x, float y)
    {
        var leap = create<BossVolcanBoneRound>(at(entry(ModelSpawnEnum.BOSS_VOLCAN_BONE_ROUND, 2000, (ModelParamEnum.SIZE, size)), 200, 600));
        // Size is a percentage of 1.5: 200 gives 3. A negative size mirrors x and leaves y
        // upright, and 0 falls back to a scale of 1 instead of making the leap vanish.
        Assert.Equal((x, y), (leap.renderComponent!.animView.scaleX, leap.renderComponent.animView.scaleY));
    }

    [Theory]
    [InlineData("NORMAL", true, true, false)]
    [InlineData("HARD", true, true, true)]
    [InlineData("HARD", false, true, false)]
    [InlineData("HARD", true, false, false)]
    public void a_leap_splashes_where_the_sea_is(string difficulty, bool splashes, bool hasSea, bool hurts)
    {
        setDifficulty(difficulty);
        if (hasSea) sea();
        var leap = create<BossVolcanBoneRound>(
            at(entry(ModelSpawnEnum.BOSS_VOLCAN_BONE_ROUND, 2000, (ModelParamEnum.BOSS_VOLCAN_SPLASH, splashes ? "true" : "false")), 200, 600));
        showAll(450, 1990);
        // Nothing may splash before the entry's time of 2000.
        Assert.Empty(drops());
        showAll(2000, 2300);
        Assert.Equal(splashes && hasSea, drops().Length > 0);
        // Drops hurt just when they carry a collision circle, which takes a hard level, a splash
        // and a sea together.
        Assert.Equal(hurts, drops().Any(drop => drop.getComponent<CollisionCircleComponent>() != null));
        showAll(2300, 6000);
        Assert.True(leap.destroyed);

        // Splash drops are told from other effects by their physics. The list is read anew at each
        // call, so it shows the stage as it is at that moment.
        static GameEffectPlayOnce[] drops() => [.. scene.fxManager.actorList.OfType<GameEffectPlayOnce>().Where(drop => drop.physicComponent != null)];
    }

    [Fact]
    public void a_thrown_lid_rises_hangs_and_falls()
    {
        var lid = create<LavaPlatform>(at(entry(ModelSpawnEnum.BOSS_VOLCAN_LAVA_PLATFORM, 100), 640, 720));
        var start = lid.py;
        var highest = start;
        for (var i = 0; i < 36; i++)
        {
            show(100 + i * 1000 / 60f);
            // The peak lies between steps and before the end of the loop, so it is kept as the
            // smallest py seen.
            highest = MathF.Min(highest, lid.py);
        }
        Assert.Equal(190, start - highest, 1f);
        // The last step is near 683, when the lid has already sunk about 15 from its peak of 190.
        // The final numbers in both asserts are tolerances.
        Assert.Equal(start - 190 + 15, lid.py, 3f);
        showAll(700, 2500);
        Assert.True(lid.destroyed);
    }

    [Theory]
    [InlineData("NORMAL", 15)]
    [InlineData("HARD", 25)]
    [InlineData("EXPERT", 35)]
    public void a_lid_that_warns_drips_from_its_strike_and_bursts(string difficulty, int shots)
    {
        setDifficulty(difficulty);
        var lid = create<LavaPlatformAnimated>(at(entry(ModelSpawnEnum.BOSS_VOLCAN_LAVA_PLATFORM_ANIMATED, 2200), 640, 360));
        // The hero stays on the lid, so the early assert proves that the warning itself doesn't
        // hurt.
        var target = hero(lid.px, lid.py);
        showAll(200, 2150);
        Assert.Equal((0, false), (count<RoundSpikes>(), target.isHit()));
        showAll(2200, 2900);
        Assert.True(count<RoundSpikes>() > 5);
        Assert.True(target.isHit());
        // The dripping spikes and the shots of the burst are different types. None of the latter
        // may exist by 2900, and the full number for the level is there by 3300.
        Assert.Equal(0, count<RedAmmo>());
        showAll(2900, 3300);
        Assert.Equal(shots, count<RedAmmo>());
        showAll(3300, 4600);
        Assert.True(lid.destroyed);
    }
}
