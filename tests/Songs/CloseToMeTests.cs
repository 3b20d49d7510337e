/*
 * Checks the boss that enter sets up: its growth, the order of its attacks, what it throws and how
 * it leaves. The method enter sets the difficulty, creates the bag and starts it; tell then sends
 * words, and shown frames let the attacks run. Chips, tears and orbs are RoundSpikes, so counting
 * that type tells what an attack has thrown. Destroyed ones go to a pool and are handed out again,
 * so two of the tests look at reuse as well.
 */
using Qvx.Tests.Hazards;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Songs;

public class CloseToMeTests : DrawnStage
{
    /// <summary>
    /// Time at which the entry falls due: the bag has scale 0.5 before it and grows to 1 in the
    /// next 1000 ms, so it has 0.75 at 1700.
    /// </summary>
    const int STRIKE = 1200;

    static BossCloseToMe enter(ModelGameDifficulty? difficulty = null)
    {
        // The difficulty is static, so it is set anew for each bag and before the bag is made;
        // null means NORMAL.
        MetaGameProgress.instance.modelGameDifficulty = difficulty ?? ModelGameDifficultyEnum.NORMAL;
        var entry = DrawnStage.entry(ModelSpawnEnum.BOSS_CLOSE_TO_ME, STRIKE);
        entry.idInSong = 7;
        var bag = (BossCloseToMe)entry.createSpawn()!;
        scene.startNewChildren();
        return bag;
    }

    static ModelGameDifficulty byName(string name) => (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(name)!.GetValue(null)!;

    static void tell(BossCloseToMe bag, params string[] words)
    {
        foreach (var word in words) bag.receiveMessage(word);
    }

    [Fact]
    public void it_comes_small_grows_and_shrinks_at_its_end()
    {
        var bag = enter();
        show(STRIKE - 100);
        Assert.Equal(0.5f, bag.view.scaleX);
        show(STRIKE + 500);
        Assert.Equal(0.75f, bag.view.scaleX, 0.01f);
        show(STRIKE + 1000);
        Assert.Equal(1, bag.view.scaleX);
        // The end is a spawn of its own: creating it makes the bag shrink from 3000 on, back to
        // 0.5 after 1000 ms.
        entry(ModelSpawnEnum.BOSS_CLOSE_TO_ME_END, 3000).createSpawn();
        scene.startNewChildren();
        show(3500);
        Assert.Equal(0.75f, bag.view.scaleX, 0.01f);
        show(4001);
        Assert.Equal(0.5f, bag.view.scaleX);
    }

    [Fact]
    public void every_large_attack_comes_once_before_any_comes_again()
    {
        var bag = enter();
        show(200);
        ModelFlashAnimation[] draw() => [.. Enumerable.Range(0, 3).Select(_ =>
        {
            tell(bag, "animSelect", "animHasSelected", "animPlaySelected");
            return bag.view.modelAnim;
        })];
        ModelFlashAnimation[] all = [BOSS_CLOSETOME_ATK_1_ANIM, BOSS_CLOSETOME_ATK_2_ANIM, BOSS_CLOSETOME_ATK_4_ANIM];
        var rounds = Enumerable.Range(0, 8).Select(_ => draw()).ToArray();
        // Comparing sets proves that three draws give all three attacks once each; the next check
        // proves that their order does change between rounds.
        Assert.All(rounds, round => Assert.Equal(all.ToHashSet(), round.ToHashSet()));
        Assert.Contains(rounds, round => !round.SequenceEqual(rounds[0]));
        // and in the same order for everybody
        var other = enter();
        // The local function draw uses the variable bag, so from here it draws from the second
        // boss.
        bag = other;
        show(200);
        Assert.Equal(rounds, Enumerable.Range(0, 8).Select(_ => draw()).ToArray());
    }

    [Theory]
    [InlineData("NORMAL", 4)]
    [InlineData("HARD", 12)]
    [InlineData("EXPERT", 20)]
    public void saws_throw_chips_that_come_back_from_a_pool(string difficulty, int aStep)
    {
        var bag = enter(byName(difficulty));
        tell(bag, "animSaw");
        showAll(200, 200 + 80 * 1000 / 60f);
        Assert.Equal(0, count<RoundSpikes>());
        // Steps on frame by frame to the first chips, because the count is checked for one step
        // alone, before the next adds more.
        for (var position = 1550f; count<RoundSpikes>() == 0; position += 1000 / 60f) show(position);
        Assert.InRange(count<RoundSpikes>(), aStep, aStep + 4);
        showAll(1700, 3700);
        // Pooled and flying chips together are those made so far. The second run of the saws may
        // add a fifth at most: with 100 made, up to 120.
        var made = SpawnPoolManager.PoolManagerSize() + count<RoundSpikes>();
        tell(bag, "animSaw");
        showAll(3700, 6500);
        Assert.InRange(SpawnPoolManager.PoolManagerSize() + count<RoundSpikes>(), made, made * 1.2f);
    }

    [Fact]
    public void a_chip_from_the_pool_is_like_new()
    {
        var ball = RoundSpikes.throwFrom(100, 50, 60);
        (ball.rotateSpeed, ball.modelFlashAnim, ball.physicComponent!.gravY) = (0, BOSS_CLOSETOME_TEARS_ANIM, 3);
        ball.addComponent(new LogicRotateBasedOnPhysic());
        // A holder of the old chip must lose it, and not find itself holding the one thrown next,
        // though both are the same object.
        var held = new Held(ball);
        ball.destroy();
        var next = RoundSpikes.throwFrom(0, 0, 20);
        Assert.Same(ball, next);
        Assert.Null(held.target);
        Assert.Equal((5f, ENEMY_ROUND_SPIKES_ANIM, 0f), (next.rotateSpeed, next.modelFlashAnim, next.physicComponent!.gravY));
        Assert.Null(next.getComponent<LogicRotateBasedOnPhysic>());
    }

    [Theory]
    [InlineData("NORMAL", 2)]
    [InlineData("HARD", 3)]
    public void it_weeps_to_both_sides(string difficulty, int spikes)
    {
        var bag = enter(byName(difficulty));
        showAll(200, STRIKE + 1100);
        tell(bag, "animPhase_3", "shootTears");
        Assert.Contains(bag.view.modelAnim, LogicBossCloseToMeStep1.randomAnimPhase3);
        var tears = scene.enemyManager.actorList.OfType<RoundSpikes>().ToArray();
        Assert.Equal(spikes, tears.Length);
        // The first two tears start 40 to the left and to the right and fly outwards; a third, on
        // HARD, is only counted.
        Assert.Equal([(-40f, true), (40f, false)], tears.Take(2).Select(tear => (tear.px - bag.px, tear.physicComponent!.vx < 0)));
        // a number that is missing changes nothing
        tell(bag, "animPhase", "animPhase_x");
        Assert.Equal(3, bag.logicStep1.animPhase);
    }

    [Fact]
    public void orbs_fall_away_in_a_circle()
    {
        var bag = enter();
        tell(bag, "shootOrb", "orbShoot", "shootOrb");
        var angles = scene.enemyManager.actorList.OfType<RoundSpikes>()
            .Select(orb => MathF.Round(MyMath.GetRotationFromVelocity(orb.physicComponent!.gravX, orb.physicComponent.gravY)));
        // Either word throws one orb, and each orb is pulled 31 degrees further round than the one
        // before.
        Assert.Equal([0f, 31, 62], angles);
    }

    [Fact]
    public void where_it_reaches_is_told_before_it_hurts()
    {
        var bag = enter();
        showAll(200, STRIKE + 1100);
        var target = hero(bag.px + 250, bag.py - 300);
        tell(bag, "animCrane");
        showAll(2300, 2300 + 110 * 1000 / 60f);
        Assert.False(target.isHit());
        showAll(4140, 4400);
        Assert.True(target.isHit());
        // it lands, and the ground breaks open
        showAll(4400, 2300 + 300 * 1000 / 60f);
        Assert.True(count<BombShockwavePart>() > 4);
    }

    [Fact]
    public void a_checkpoint_lets_it_fade_and_it_forgets_the_checkpoint()
    {
        var checkpoints = new LogicCheckPointCheck(null!);
        // it is only listened to
        var director = new Actor { enabled = false, started = true };
        director.addComponent(checkpoints);
        scene.logicManager.actorList.Add(director);
        var bag = enter();
        showAll(200, 400);
        checkpoints.callbackOnNewCheckpoint.call();
        showAll(400, 400 + 45 * 1000 / 60f);
        Assert.False(bag.destroyed);
        showAll(1150, 1150 + 8 * 1000 / 60f);
        Assert.True(bag.destroyed);
        // The destroyed bag must no longer react: a second call may not give it a new fade.
        checkpoints.callbackOnNewCheckpoint.call();
        Assert.Null(bag.getComponent<LogicFadeInAlphaToDestroy>());
    }

    [Fact]
    public void an_unknown_word_is_logged_whole()
    {
        // The log is static, so lines from before are removed first.
        Log.Clear();
        tell(enter(), "dance_12");
        Assert.Contains(Log.Recent, line => line.Text == "Boss1 WARNING, unkwown msg : dance_12");
    }
}
