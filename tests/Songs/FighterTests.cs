/*
 * Spawns hazards from hand-made entries, plays the stage between two positions and checks what is
 * there at the end of each stretch. The circle is driven by messages such as "charge", while the
 * kick, the uppercut and the fireball run on the time of their entry. The expected counts and
 * places are exact where the pattern is fixed, and ranges where they depend on how many steps fit
 * in.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

/// <summary>A spiked circle, and a wheel that fights.</summary>
public class FighterTests : DrawnStage
{
    VivivaCircle circle() => create<VivivaCircle>(at(entry(ModelSpawnEnum.VIVIVA_CIRCLE, 100), 640, 360));

    [Theory]
    [InlineData("NORMAL", 6)]
    [InlineData("HARD", 12)]
    [InlineData("EXPERT", 24)]
    public void a_ring_has_more_balls_for_better_players(string difficulty, int balls)
    {
        // The name is looked up as a static field, so a misspelt difficulty ends in a null
        // reference and not in a failed assert.
        MetaGameProgress.instance.modelGameDifficulty = (ModelGameDifficulty)typeof(ModelGameDifficultyEnum).GetField(difficulty)!.GetValue(null)!;
        var spikes = circle();
        spikes.receiveMessage("shoot_now");
        Assert.Equal(balls, count<VivivaAmmo>());
        Assert.Null(spikes.getComponent<WeaponComponent>());
    }

    [Fact]
    public void what_is_drawn_in_arrives_after_six_seconds_and_the_circle_answers()
    {
        var spikes = circle();
        spikes.receiveMessage("charge");
        showAll(100, 6000);
        Assert.Equal((1, 0), (count<RoundSpikes>(), count<VivivaAmmo>()));
        showAll(6000, 6200);
        // The one ball drawn in is gone and a ring has taken its place, 6 balls as for "NORMAL"
        // above.
        Assert.Equal((0, 6), (count<RoundSpikes>(), count<VivivaAmmo>()));
    }

    [Fact]
    public void the_first_circle_stays_and_a_rewind_calms_it()
    {
        var rewind = new LogicRewindMusic(null!);
        var director = new Actor();
        scene.logicManager.add(director);
        director.addComponent(rewind);
        var first = circle();
        var second = (VivivaCircle)at(entry(ModelSpawnEnum.VIVIVA_CIRCLE, 200), 100, 100).createSpawn()!;
        // The newcomer gives way, although its entry is later and at another place.
        Assert.Equal((false, true), (first.destroyed, second.destroyed));

        first.receiveMessage("moveFast");
        first.receiveMessage("charge");
        showAll(100, 3000);
        Assert.NotEqual(0, first.px);
        rewind.callbackAfterRewind.call();
        showAll(3000, 3100);
        // The circle was placed at 640, 360, the middle of the view, so being back home means 0, 0
        // after rounding.
        Assert.Equal((0, 0f, 0f), (count<RoundSpikes>(), MathF.Round(first.px, 2), MathF.Round(first.py, 2)));

        first.destroy();
        // 1 serves as a mark: a callback still bound to the destroyed circle would overwrite it.
        first.effectTween.tween.gotoValue = 1;
        rewind.callbackAfterRewind.call();
        Assert.Equal(1, first.effectTween.tween.gotoValue);
    }

    [Fact]
    public void a_kick_hurts_while_it_trembles_and_then_crosses_the_view()
    {
        var kick = create<RezAderKick>(at(entry(ModelSpawnEnum.REZADER_KICK, 600), 1280, 360));
        var target = hero(560, 0);
        showAll(100, 200);
        Assert.True(target.isHit());
        showAll(200, 580);
        // At 580, before its time of 600, the kick still waits at the right edge, and yet it has
        // already hit.
        Assert.Equal(CameraFlash.mainCamera.boundsFOV.right, kick.px);
        showAll(600, 1200);
        Assert.True(kick.destroyed);
    }

    [Fact]
    public void nine_rays_spread_from_an_uppercut()
    {
        create<RezAderUppercut>(at(entry(ModelSpawnEnum.REZADER_UPPERCUT, 1600), 640, 720));
        showAll(100, 1590);
        Assert.Equal(0, count<BeamOnCamEdge>());
        // Collects places over the whole burst, about 27 steps, so rays need not be there
        // together. A set drops the repeats of a ray that stays for several steps.
        var places = new HashSet<float>();
        for (var time = 1601f; time < 2050; time += 1000 / 60f)
        {
            show(time);
            foreach (var beam in scene.enemyManager.actorList.OfType<BeamOnCamEdge>()) places.Add(beam.px);
        }
        Assert.Equal([-120, -90, -60, -30, 0, 30, 60, 90, 120], places.Order());
    }

    [Fact]
    public void a_fireball_is_a_ball_a_step_while_it_lasts()
    {
        var fire = create<RezAderFireball>(at(entry(ModelSpawnEnum.REZADER_FIREBALL, 1900), 1180, 720));
        showAll(100, 1890);
        Assert.Equal(0, fire.stuffShooted);
        showAll(1901, 2890);
        // 989 ms at 60 steps a second make about 59 balls, with a little room on both sides.
        Assert.InRange(fire.stuffShooted, 58, 61);
        Assert.All(scene.enemyManager.actorList.OfType<RoundSpikes>(), ball => Assert.InRange(ball.physicComponent!.vx, -30, -25));
    }
}
