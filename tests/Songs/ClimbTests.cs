/*
 * Checks the boss of the climb together with what it moves: the camera, the push on the heroes,
 * the flowers at both edges and its shots. The method boss creates one, tell passes it words with
 * no frame in between, and shown frames carry the movements out. The camera and
 * HeroPushedBack.offsetPushBack are static and change during a climb, so positions are mostly
 * measured against the camera, and a value needed later is read before the next word or frame.
 */
using Qvx.Tests.Hazards;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Songs;

public class ClimbTests : DrawnStage
{
    /// <summary>
    /// Length of a beat in milliseconds; the 922 used further down is two of them.
    /// </summary>
    const float BEAT = 461;

    static CameraFlash camera => CameraFlash.mainCamera;

    BossFinal1 boss() => create<BossFinal1>(entry(ModelSpawnEnum.BOSS_FINAL_BOSS_1, 100));

    static void tell(BossFinal1 boss, params string[] words)
    {
        foreach (var word in words) boss.receiveMessage(word);
    }

    [Fact]
    public void the_view_rises_and_takes_whoever_is_pushed_along()
    {
        var climber = boss();
        show(100);
        var start = camera.py;
        tell(climber, "camSpeed_3");
        Assert.Equal(3, climber.logicCamera.getSpeed());
        showAll(100, 100 + 151 * 1000 / 60f);
        var before = camera.py;
        show(2700);
        // One shown frame moves the view by the speed, 3, however much time lies between the
        // frames: here about 83 ms.
        Assert.Equal(before - 3, camera.py, 0.05);
        Assert.Equal(-9, HeroPushedBack.offsetPushBack.y, 0.1);
        // The first word stops the climb at once; the other two have no number and must not start
        // it again.
        tell(climber, "camSpeedQuick_0", "camSpeed", "camSpeed_soon");
        before = camera.py;
        show(2720);
        Assert.Equal(before, camera.py);
        Assert.True(before < start);
    }

    [Fact]
    public void a_new_climb_takes_the_place_of_the_old_one_and_nobody_moves_in_the_view()
    {
        var older = boss();
        var flowers = count<BossFinalFlower>();
        tell(older, "camSpeedQuick_10");
        showAll(100, 1000);
        // The friend stands at a fixed offset from the climbed camera and must keep it when the
        // camera jumps back to its start.
        var friend = hero(camera.px - 100, camera.py + 50);
        boss();
        Assert.True(older.destroyed);
        Assert.Equal(camera.startingPos.y, camera.py);
        Assert.Equal((camera.px - 100, camera.py + 50), (friend.px, friend.py));
        Assert.Equal(0, HeroPushedBack.offsetPushBack.y);
        show(1020);
        Assert.Equal(flowers, count<BossFinalFlower>());
    }

    [Fact]
    public void in_flight_it_knows_where_it_will_aim()
    {
        var climber = boss();
        tell(climber, "cannonJump");
        showAll(100, 250);
        // Taken during the leap, while the cannon still has another angle; after the landing the
        // two must agree.
        var foreseen = climber.logicBossAtk.logicJump.aimWhenLanded;
        Assert.NotEqual(foreseen, climber.logicBossAtk.rotationShoot);
        showAll(250, 1000);
        Assert.Equal(foreseen, climber.logicBossAtk.rotationShoot, 0.01);
    }

    [Fact]
    public void what_is_far_away_sinks_and_does_not_come_back_with_a_new_climb()
    {
        var scenery = new Scenery(ModelSoundTrackEnum.FINAL_BOSS);
        // Height relative to the camera, so a climb changes it only as far as the scenery fails to
        // follow.
        float depth() => scenery.py - camera.py;
        tell(boss(), "camSpeedQuick_10");
        show(100);
        var before = depth();
        showAll(100, 1100);
        var after = depth();
        Assert.InRange(after - before, 10, 20);
        boss();
        show(1120);
        Assert.Equal(after, depth(), 0.5);
    }

    [Fact]
    public void flowers_line_both_edges_and_grow_with_the_view()
    {
        var climber = boss();
        show(100);
        var (left, right) = (climber.logicFlowerLoop.left.flowers, climber.logicFlowerLoop.right.flowers);
        Assert.Equal(9, left.Count);
        Assert.All(left, flower => Assert.True(flower.isHidden()));
        // The list runs from the lowest flower to the highest, 90 apart, so left[^1] further down
        // is the uppermost one.
        Assert.All(left.Zip(left.Skip(1)), pair => Assert.Equal(90, pair.First.py - pair.Second.py, 0.01));
        tell(climber, "autoPlayIntro", "camSpeedQuick_10", "setFlowerTowerToQuick_50", "tweenWidthToQuick_-100");
        showAll(100, 3000);
        Assert.InRange(left.Count, 9, 11);
        Assert.All(left, flower => Assert.False(flower.isHidden()));
        Assert.Equal((camera.boundsFOV.x + 150, camera.boundsFOV.right - 50), (left[^1].px, right[^1].px));
        tell(climber, "hideAllFlowers");
        Assert.All(right, flower => Assert.True(flower.isHidden()));
    }

    [Theory]
    [InlineData("NORMAL", 30)]
    [InlineData("HARD", 40)]
    [InlineData("EXPERT", 40)]
    public void a_flower_bursts_three_beats_after_the_word_far_inside_the_view(string difficulty, int shots)
    {
        MetaGameProgress.instance.modelGameDifficulty = (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(difficulty)!.GetValue(null)!;
        var climber = boss();
        show(100);
        tell(climber, "jumpRandom");
        Assert.Single(climber.logicFlowerLoop.right.flowers, flower => flower.isJumping());
        // The word comes at 100, so three beats end at 100 + 3 * 461 = 1483. Nothing may burst by
        // 1443, and all the shots must be there by 1523.
        showAll(100, 60 + 3 * BEAT);
        Assert.Equal(0, count<RedAmmo>());
        showAll(60 + 3 * BEAT, 140 + 3 * BEAT);
        Assert.Equal(shots, count<RedAmmo>());
        // The mean position of a full ring of shots is its centre, which must lie 492 inside the
        // right edge.
        Assert.Equal(camera.boundsFOV.right - 492, scene.enemyManager.actorList.OfType<RedAmmo>().Average(shot => shot.px), 5.0);
    }

    [Fact]
    public void when_all_flowers_jump_nobody_is_left_to_jump()
    {
        var climber = boss();
        show(100);
        // 240 requests are far more than there are flowers, so many find none free to jump, and
        // the boss must survive that.
        for (var i = 0; i < 60; i++) tell(climber, "jumpRandom", "jumpRandomBottom", "jumpRandomUp", "jumpWallRandomAwayFromBoss");
        showAll(100, 300);
        Assert.False(climber.destroyed);
    }

    [Fact]
    public void neighbours_sway_half_a_cycle_apart()
    {
        var climber = boss();
        show(1100);
        var flowers = climber.logicFlowerLoop.left.flowers;
        // All intros start in the same frame, so a difference between neighbours comes from their
        // place in the row. With an animation of 40 frames, neighbours must be 18 to 22 apart.
        foreach (var flower in flowers) flower.playIntro();
        showAll(1100, 1100 + 2.5f * 922);
        var frames = flowers[0].renderComponent!.animView.getNbFrames();
        int frame(int i) => flowers[i].renderComponent!.animView.getCurrentFrame();
        Assert.All(flowers, flower => Assert.True(flower.isIdle()));
        Assert.Equal(frame(0), frame(2));
        Assert.InRange(Math.Abs(frame(0) - frame(1)), frames / 2 - 2, frames / 2 + 2);
    }

    [Fact]
    public void the_cannon_turns_with_each_shot_and_more_slowly_after_a_leap()
    {
        var climber = boss();
        show(100);
        var aims = new List<float>();
        void shoot(string word)
        {
            tell(climber, word);
            aims.Add(climber.logicBossAtk.rotationShoot);
        }
        for (var i = 0; i < 3; i++) shoot("shootLazer");
        shoot("shootCannon");
        // From 60 the laser shots go down in steps of 30, and the cannon shot leaves the angle at
        // 0. After the leap below, the step from 0 is 22.5.
        Assert.Equal([60, 30, 0, 0], aims);
        Assert.Equal(6, count<Beam>());
        tell(climber, "endCrown", "cannonJump");
        aims.Clear();
        shoot("shootLazer");
        Assert.Equal([-22.5f], aims);
    }

    [Fact]
    public void a_leap_ends_in_a_ring_of_shots_and_one_out_of_the_crown_stays_in_place()
    {
        var climber = boss();
        show(100);
        tell(climber, "playCrown", "endCrown", "cannonJump");
        var (x, y) = (camera.px, camera.py);
        showAll(100, 500);
        Assert.InRange(climber.px, x - 60, x + 60);
        showAll(500, 700);
        Assert.Equal(30, count<RedAmmo>());
        showAll(700, 2000);
        tell(climber, "shootSpectrum");
        showAll(2000, 2300);
        Assert.True(climber.py > y + 60, "it flies where it aims");
        showAll(2300, 2550);
        Assert.Equal(8, count<FxSpectrumBar>());
        Assert.Equal((0f, 0f), velocityOf(climber));
    }

    [Fact]
    public void from_below_it_aims_to_one_side_of_straight_up_and_then_to_the_other()
    {
        var climber = boss();
        show(100);
        tell(climber, "introRampDown", "rampDown", "rampDownSelect");
        showAll(100, 900);
        // Straight up is -90, so this range leans to one side of it and the next, -130 to -100, to
        // the other.
        Assert.InRange(climber.logicBossAtk.rotationShoot, -80, -50);
        Assert.InRange(climber.py, camera.py + 170, camera.py + 230);
        tell(climber, "rampDownSelect");
        showAll(900, 2000);
        Assert.InRange(climber.logicBossAtk.rotationShoot, -130, -100);
        tell(climber, "rampDownIntro");
        Assert.Equal(3, count<Beam>());
        tell(climber, "rampDownJump");
        showAll(2000, 2000 + 60 * 1000 / 60f);
        Assert.True(climber.py < camera.py);
        showAll(3000, 4200);
        Assert.InRange(climber.py, camera.py + 150, camera.py + 250);
        Assert.InRange(climber.logicBossAtk.rotationShoot, -360, 0);
    }

    [Fact]
    public void from_above_it_fires_all_around()
    {
        var climber = boss();
        show(100);
        tell(climber, "introRampUp", "rampUpLazerStart", "rampUpLazer", "rampUpLazer");
        Assert.Equal(0, climber.logicBossAtk.rotationShoot);
        tell(climber, "camSpeedQuick_10");
        showAll(100, 1100);
        // The view climbs all the while, so the boss has to climb with it to stay 150 to 240 above
        // its middle.
        Assert.InRange(climber.py, camera.py - 240, camera.py - 150);
        Assert.True(climber.renderComponent!.isPlayingAnim(BOSS_FINAL_BOSS_1_RAMP_UP_ANIM));
    }
}
