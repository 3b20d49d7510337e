/*
 * Checks the patterns in which weapon components send out their shots, and the flight of a single
 * shot. The helper arm puts a weapon on an owner at 100, 50, the test shoots with an aim given as
 * a velocity, and shots turns what is in the air into one line of text to compare. Reading that
 * line also clears the air, so a later reading contains new shots only.
 */
namespace Qvx.Tests.Hazards;

public class WeaponTests : HazardStage
{
    readonly Actor owner = new();

    T arm<T>(T weapon) where T : WeaponComponent
    {
        owner.setPos(100, 50);
        return owner.addComponent(weapon);
    }

    /// <summary>Places from the owner and velocities of all that is in the air.</summary>
    static string shots()
    {
        var text = string.Join(" | ", scene.ammoManager.actorList.Select(shot =>
            FormattableString.Invariant($"{shot.px - 100:0.#},{shot.py - 50:0.#} > {shot.physicComponent!.vx:0.#},{shot.physicComponent.vy:0.#}")));
        // The text is complete before the shots are destroyed. Tiny negative values are printed as
        // -0, which the replacements below turn into 0.
        scene.ammoManager.destroy();
        return text.Replace("-0 ", "0 ").Replace("-0,", "0,").Replace(",-0", ",0");
    }

    [Fact]
    public void A_ring_leaves_around_its_owner()
    {
        var ring = arm(new WeaponCircleComponent { ammoNum = 4, circleVelocity = 40 });
        ring.shoot(1, 0);
        // Each shot gets 10 outwards on top of the aim of 1, 0: the right one flies at 11 and the
        // left one at -9.
        Assert.Equal("20,0 > 11,0 | 0,20 > 1,10 | -20,0 > -9,0 | 0,-20 > 1,-10", shots());
        ring.update();
        ring.shoot(0, 0);
        Assert.Equal(10, shots().Split('|').Length);
    }

    [Theory]
    [InlineData(1, 90, "0,0 > 10,0")]
    [InlineData(3, 90, "0,0 > 7.1,-7.1 | 0,0 > 10,0 | 0,0 > 7.1,7.1")]
    [InlineData(2, 360, "0,0 > 0,-10 | 0,0 > 0,10")]
    public void A_fan_opens_around_its_aim(float count, float angle, string expected)
    {
        var fan = arm(new WeaponSpreadComponent { ammoNum = count, angle = angle });
        fan.update();
        fan.shoot(10, 0);
        Assert.Equal(expected, shots());
    }

    [Theory]
    [InlineData(3, "30.5,0 > 0,10 | 3,0 > 0,10 | -24.5,0 > 0,10")]
    [InlineData(1.5f, "3,0 > 0,10")]
    public void A_row_lies_across_its_aim(float count, string expected)
    {
        var row = arm(new WeaponWallAmmo { ammoNum = count, totalDistance = 55 });
        row.startOffset.x = 3;
        row.shoot(0, 10);
        // Three shots over 55 stand 27.5 apart around the offset of 3, which gives 30.5, 3 and
        // -24.5. The offset is read after the shooting, because the row must leave it as it was.
        Assert.Equal((expected, 3, 0), (shots(), row.startOffset.x, row.startOffset.y));
    }

    [Fact]
    public void A_wave_sways_from_shot_to_shot()
    {
        var wave = arm(new WeaponWaveComponent { angle = 90, angleSpeed = 90 });
        for (var i = 0; i < 4; i++) wave.shoot(10, 0);
        // The aim swings by up to 90 degrees and moves on by a quarter of its cycle with each
        // shot: 0, 90, 0, -90.
        Assert.Equal("0,0 > 10,0 | 0,0 > 0,10 | 0,0 > 10,0 | 0,0 > 0,-10", shots());
        wave.enabled = false;
        wave.shoot(10, 0);
        Assert.Equal("", shots());
    }

    [Fact]
    public void A_shot_flies_at_double_its_velocity_until_it_has_left_the_view()
    {
        var shot = (Ammo)WeaponComponent.shootAmmo(typeof(Ball), Hero.allCollisionEnemy, 0, 0, 10, 0);
        var target = hero(95, 0);
        Assert.Same(shot.circleColComponent, Ammo.enemyAmmo[0]);
        for (var i = 0; i < 5; i++) step(0);
        // Five steps at twice the velocity of 10 make 100, which reaches the hero at 95.
        Assert.Equal((100, true), (shot.px, target.isHit()));
        for (var i = 0; i < 33; i++) step(0);
        Assert.True(shot.destroyed);
        // A destroyed shot must also leave the shared list that its constructor has put it on.
        Assert.Equal(0, Ammo.enemyAmmo.length);
        step(0);
        Assert.Empty(scene.ammoManager.actorList.Concat(scene.enemyManager.actorList));
    }

    public class Ball : Ammo
    {
        public Ball()
        {
            physicComponent = PhysicComponent.addToActor(this);
            enemyAmmo.push(circleColComponent!);
        }
    }
}
