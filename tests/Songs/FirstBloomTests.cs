/*
 * Checks the forms of the first boss: the head, the spinning form and the single arm. boss()
 * spawns the head from a shared entry at the middle of the view, and messages then choose what it
 * does. Spawning one form removes the others, so the tests count who is left. Harm is tested with
 * a hero placed on the boss.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

public class FirstBloomTests : DrawnStage
{
    static readonly MetaSpawn ENTRY = at(entry(ModelSpawnEnum.BOSS_1, 100), 640, 360);

    Boss1 boss() => create<Boss1>(ENTRY);
    /// <summary>
    /// Skips actors that are destroyed but still listed, and fails when none or more than one is
    /// left.
    /// </summary>
    static T only<T>() where T : Actor => Assert.Single(scene.enemyManager.actorList.OfType<T>(), actor => !actor.destroyed);

    [Fact]
    public void each_form_takes_the_place_of_the_ones_before()
    {
        boss();
        var second = boss();
        Assert.Equal(second, only<Boss1>());
        create<Boss1Spin>(at(entry(ModelSpawnEnum.BOSS_1_SPIN, 200), 640, 360));
        Assert.Equal((0, 1), (count<Boss1>(), count<Boss1Spin>()));
        boss();
        Assert.Equal((1, 0), (count<Boss1>(), count<Boss1Spin>()));
    }

    [Fact]
    public void whoever_spins_closes_its_arms_and_hears_the_same_name_afterwards()
    {
        var spin = create<Boss1Spin>(at(entry(ModelSpawnEnum.BOSS_1_SPIN, 200), 640, 360));
        // The name is changed after the spawn, so the head that follows can have it just by taking
        // it over from the spinning form.
        spin.logicListen.name = "boss1";
        spin.receiveMessage("CloseArms");
        showAll(200, 1200);
        Assert.Equal("boss1", only<Boss1>().logicListen.name);
        Assert.True(spin.destroyed);
    }

    [Fact]
    public void whoever_takes_over_is_harmless_from_its_first_picture_on_until_it_is_awake()
    {
        var head = boss();
        var target = hero(head.px, head.py);
        // Starts the head inside its intro, as on a takeover. The hero stands on it all the time:
        // no hit up to 450, then one by 700.
        head.continueIntro(39);
        showAll(100, 450);
        Assert.False(target.isHit());
        showAll(450, 700);
        Assert.True(target.isHit());
    }

    [Fact]
    public void the_ground_is_stabbed_until_it_is_told_to_stop()
    {
        var head = boss();
        head.receiveMessage("AttackDown");
        // Blows come 450 ms apart. Each stretch begins 500 ms before its blow, so it overlaps the
        // one before by 50 ms.
        foreach (var blow in new[] { 700, 1150, 1600 })
        {
            showAll(blow - 500, blow);
            Assert.InRange(count<Square>(), 30, 180);
        }
        head.receiveMessage("StopDownAttack");
        showAll(1600, 4500);
        Assert.Equal(0, count<Square>());
    }

    [Theory]
    [InlineData("NORMAL", 2)]
    [InlineData("HARD", 4)]
    [InlineData("EXPERT", 6)]
    public void ears_shoot_more_at_better_players(string difficulty, int shots)
    {
        MetaGameProgress.instance.modelGameDifficulty = (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(difficulty)!.GetValue(null)!;
        boss().receiveMessage("EarShot");
        Assert.Equal(shots, count<RoundSpikes>());
    }

    [Fact]
    public void a_word_without_its_number_changes_nothing()
    {
        var head = boss();
        showAll(100, 400);
        // Taken after some play, so a jump back to the start would show as a change.
        var frame = head.renderComponent!.animView.getCurrentFrame();
        head.receiveMessage("Play");
        head.receiveMessage("Play_soon");
        Assert.Equal(frame, head.renderComponent.animView.getCurrentFrame());
        head.receiveMessage("Play_255");
        Assert.Equal(255, head.renderComponent.animView.getCurrentFrame());
    }

    [Fact]
    public void who_comes_apart_hurts_nobody()
    {
        var head = boss();
        head.receiveMessage("Idle");
        var target = hero(head.px, head.py);
        showAll(100, 300);
        Assert.True(target.isHit());
        head.receiveMessage("Ending");
        showAll(300, 600);
        // The result is dropped on purpose: reading clears the hits so far, and the last assert
        // then sees just those after 600.
        target.isHit();
        showAll(600, 2000);
        Assert.False(target.isHit());
    }

    [Fact]
    public void an_arm_flies_to_the_other_edge_and_strikes_it()
    {
        var arm = create<Boss1Arm>(entry(ModelSpawnEnum.BOSS_1_ARM, 3000, (ModelParamEnum.SIDE_CHOICE, ModelSideEnum.LEFT.id!)));
        var bounds = CameraFlash.mainCamera.boundsFOV;
        // LEFT names the side that is struck, so the arm waits at the right edge.
        Assert.Equal(bounds.right, arm.px);
        showAll(1000, 2900);
        Assert.Equal(bounds.right, arm.px);
        showAll(2900, 3450);
        // It crosses the whole view between 2900 and 3450 and may end up to 20 on either side of
        // the left edge.
        Assert.InRange(arm.px, bounds.x - 20, bounds.x + 20);
        Assert.Equal(30, count<Square>());
        Assert.InRange(count<Shockwave>(), 1, 3);
        showAll(3450, 7000);
        Assert.True(arm.destroyed, "it wriggles away");
    }
}
