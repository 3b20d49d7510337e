/*
 * Drives the second final boss through its messages and checks its background, its bar and its
 * attacks. press() and last() build the boss in two ways: the tests with last() use the arch in
 * fxForegroundTillItsOver, those with press() the ring in fxForeground. touch() stands in for a
 * shot by running the collision code at one point. Messages take effect at once or over time, so
 * many tests play a stretch with showAll before they look.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

public class FinalBossTests : DrawnStage
{
    static BossFinal2 press() => (BossFinal2)BossFinal2.create();
    static BossFinal2 last() => (BossFinal2)BossFinal2.createTillItsOver();
    static LogicFinalBoss2Background rings(BossFinal2 boss) => boss.logicBackground;

    /// <summary>Something touches whatever can be hit at a place.</summary>
    static void touch(Actor attacker, float x, float y) => CollisionCircleComponent.attackTargets(attacker, Enemy.allCollision, x, y, 1, 0, 0);

    [Fact]
    public void a_new_one_takes_the_place_of_the_old_one_with_all_that_was_its()
    {
        // References to the arch and the bar are taken before the second boss is made, since they
        // are checked after the first one is gone.
        var old = last();
        showAll(100, 400);
        var arch = rings(old).fxForegroundTillItsOver!;
        var bar = old.uiBossBar!;
        var boss = press();
        show(420);
        Assert.Equal((true, true, true, false), (old.destroyed, arch.destroyed, bar.destroyed, boss.destroyed));
        Assert.Equal((1, 1), (count<BossFinal2>(), scene.fxManager.actorList.OfType<BossFinal2Ring>().Count()));
    }

    /// <summary>What the players have done shows on the bar, in thirds.</summary>
    [Fact]
    public void it_loses_an_arch_then_a_ring_and_then_its_life()
    {
        var boss = last();
        showAll(100, 300);
        Assert.Equal((1, 0.99f), (boss.phase, MathF.Round(boss.getHpPrct(), 2)));
        touch(new Actor(), boss.px, boss.py);
        // The life is still 200 after a touch in the first phase, while the bar stands a little
        // lower. Here the bar follows the arch and not the life.
        Assert.Equal(200, boss.logicCollision!.life.hp);
        Assert.InRange(boss.getHpPrct(), 0.9f, 0.989f);

        boss.receiveMessage("killRest");
        showAll(300, 1500);
        // Two thirds are left once the arch is gone. The next round starts from the same 0.66, and
        // clearing it leads to 0.33, still in phase 2.
        Assert.Equal((2, 0.66f), (boss.phase, boss.getHpPrct()));
        boss.receiveMessage("createForegroundTillItsOverRound");
        showAll(1500, 1700);
        Assert.Equal((2, 0.66f), (boss.phase, MathF.Round(boss.getHpPrct(), 2)));
        boss.receiveMessage("killRest");
        showAll(1700, 2200);
        Assert.Equal((2, 0.33f), (boss.phase, boss.getHpPrct()));

        boss.receiveMessage("lastPhaseIntro");
        // In the last phase a touch takes one point: after 199 of the 200 the boss lives, and the
        // next one ends it.
        for (var i = 0; i < 199; i++) touch(new Actor(), boss.px, boss.py);
        Assert.False(boss.logicCollision.life.isDead);
        touch(new Actor(), boss.px, boss.py);
        Assert.Equal((3, 0), (boss.phase, boss.getHpPrct()));
    }

    [Fact]
    public void a_shot_is_used_up_by_a_part_that_stands_it()
    {
        var boss = last();
        showAll(100, 300);
        var arch = rings(boss).fxForegroundTillItsOver!;
        var part = arch.allParts[0];
        // With shots at 6 the part drops to 5 and the shot is destroyed. With shots at 1 the part
        // drops to 0 and the shot flies on, because nothing is left to stop it.
        for (var shots = 6; shots > 0; shots--)
        {
            var shot = new FullPowerAmmo();
            touch(shot, part.visual.x, part.visual.y);
            Assert.Equal((shots - 1, shots > 1), (part.hp, shot.destroyed));
        }
        // The sum over the parts shows damage to whichever part it might strike, not just to the
        // broken one.
        var left = arch.allParts.Sum(other => other.hp);
        boss.phase = 3;
        touch(new FullPowerAmmo(), part.visual.x, part.visual.y - 1000);
        showAll(300, 400);
        Assert.Equal(left, arch.allParts.Sum(other => other.hp));
    }

    [Fact]
    public void where_a_part_breaks_the_others_close_up_to_the_ends()
    {
        var arch = rings(last()).fxForegroundTillItsOver!;
        arch.allParts[4].killQuick();
        arch.allParts[20].killQuick();
        var parts = arch.allParts;
        // Part 5 heads for the place where part 4 started, and part 19 for that of part 20, so the
        // gap opens between them. Part 25 lies beyond the second break and keeps its own place.
        Assert.Equal(parts[4].startPos.x, parts[5].logicGoto!.gotoPos.x);
        Assert.Equal(parts[20].startPos.x, parts[19].logicGoto!.gotoPos.x);
        Assert.Equal(parts[25].startPos.x, parts[25].logicGoto!.gotoPos.x);
        Assert.InRange(arch.getHpPrct(), 0.9f, 0.93f);
    }

    [Fact]
    public void jaws_can_be_seen_before_they_bite()
    {
        var boss = press();
        var target = hero(105, 330);
        boss.receiveMessage("showBackgroundIntro");
        showAll(100, 900);
        // The hero stands in the way from the start, so no hit up to 900 means at least 800 ms in
        // which the jaws can't hurt.
        Assert.False(target.isHit());
        showAll(900, 3500);
        Assert.True(target.isHit());
    }

    [Fact]
    public void nobody_hides_in_its_mouth()
    {
        // Distance from the boss's own place down to the mouth; y grows downwards.
        const int mouth = 85;
        var boss = press();
        show(100);
        boss.receiveMessage("animMouthAtk");
        var target = hero(boss.px, boss.py + mouth);
        // before it bites
        showAll(100, 250);
        Assert.True(target.isHit());
    }

    [Fact]
    public void it_leans_to_the_other_side_with_each_bite_and_glides_against_it()
    {
        var boss = press();
        show(100);
        var head = boss.logicHeadVisual;
        boss.receiveMessage("animMunch");
        var first = head.rotationGoto;
        Assert.InRange(first, -30, -15);
        // The slide is twice the lean and opposite in sign: a lean of -20 gives a goal of 40. The
        // 3 means three decimals, not a tolerance.
        Assert.Equal(-2 * first, head.logicGoto.gotoPos.x, 3);
        boss.receiveMessage("animMunch");
        Assert.InRange(head.rotationGoto, 15, 30);
    }

    [Fact]
    public void bursts_turn_and_hurt_nobody()
    {
        var boss = press();
        showAll(100, 200);
        var target = hero(0, 60);
        for (var burst = 0; burst < 4; burst++) boss.receiveMessage("attackWeaponSpreadCenter");
        Assert.Equal(64, count<BossFinal2Ammo>());
        // Four bursts make 64 shots, 16 in each, so index 48 is the first shot of the fourth
        // burst. This relies on actorList keeping the order in which they were shot. A burst that
        // didn't turn would not give 6 here.
        var shot = scene.enemyManager.actorList.OfType<BossFinal2Ammo>().ElementAt(48);
        Assert.Equal(6, MyMath.GetRotationFromVelocity(shot.physicComponent!.vx, shot.physicComponent.vy), 1);
        showAll(200, 900);
        Assert.False(target.isHit());
    }

    [Theory]
    [InlineData("setBackgroundSpeed")]
    [InlineData("setBackgroundSpeed_soon")]
    [InlineData("popEgg")]
    [InlineData("popEgg_nobody")]
    [InlineData("showPinkBack")]
    [InlineData("Pulse")]
    public void words_that_lead_nowhere_change_nothing(string word)
    {
        var boss = press();
        boss.receiveMessage("setAllBlack");
        // The word is sent twice, before and after the background is shown, as the foreground may
        // be in a different state each time. Neither may throw, change the goal of the rotation
        // speed from 1 or pop an egg.
        boss.receiveMessage(word);
        boss.receiveMessage("showBackground");
        boss.receiveMessage(word);
        showAll(100, 300);
        Assert.Equal((1, 0), (rings(boss).fxForeground!.tweenNumberSpeedRotation.gotoValue, rings(boss).fxForeground!.allEggs.Count));
    }

    [Fact]
    public void rays_wander_behind_all_that_is_announced()
    {
        var boss = press();
        boss.receiveMessage("showBackground");
        // The rays must hang in the background container itself, as a different parent could draw
        // them over the warnings.
        Assert.Same(CameraFlashContainers.instance.backgroundVisual, rings(boss).fxBackground!.renderComponent!.animView.anim!.parent);
    }

    [Fact]
    public void slime_falls_with_the_speed_of_its_part_and_is_gone()
    {
        var boss = press();
        show(80);
        boss.receiveMessage("startSlug");
        showAll(100, 1300);
        // The array is a snapshot, so the same drops can still be checked after "setAllBlack" has
        // cleared the stage.
        var drops = scene.fxManager.actorList.OfType<BossFinal2SlugParticle>().ToArray();
        Assert.InRange(drops.Length, 10, 20);
        Assert.Contains(drops, drop => drop.physicComponent!.gravY > 0);
        boss.receiveMessage("setBackgroundSpeed_5");
        Assert.Equal(2, rings(boss).fxForeground!.logicSlugParticle.simpleTimer.waitMax);
        boss.receiveMessage("setAllBlack");
        Assert.All(drops, drop => Assert.True(drop.destroyed));
    }

    [Fact]
    public void the_ground_is_marked_before_the_last_blow()
    {
        var boss = last();
        boss.receiveMessage("lastPhaseIntro");
        showAll(100, 300);
        boss.receiveMessage("lastPhaseAtk");
        showAll(300, 1200);
        // The group is the mark on the ground and its parts are the blow. By 1200 there must be a
        // mark and no part yet.
        Assert.Equal((1, 0), (count<BombShockwaveGroup>(), count<BombShockwavePart>()));
        showAll(1200, 1500);
        Assert.InRange(count<BombShockwavePart>(), 2, 60);
    }

    [Fact]
    public void a_still_drawing_wobbles_one_child_after_the_other()
    {
        var drawing = new MovieClip();
        foreach (var name in new[] { "headMc", "partMc", "eyeMc" }) drawing.addChild(new MovieClip { name = name });
        var screen = new Actor();
        var wobble = new LogicBossWobble(screen, drawing);
        // Children start 10 apart in the order they were added, which keeps them from moving in
        // step.
        Assert.Equal([0, 10, 20], wobble.list.Select(child => child.rot));
        for (var i = 0; i < 400; i++)
        {
            screen.update();
            // The bound of 5.1 has to hold at each of the 400 updates, not just at the end.
            Assert.InRange(drawing.getChildByName("partMc")!.x, -5.1f, 5.1f);
        }
    }
}
