/*
 * Tests spawns that act on something else: on enemies already in the scene, on the actor that
 * carries the camera's picture, or on the targets of a weapon. Each test therefore sets up the
 * target first, creates the modifier and reads the target's position, gravity or hits, not the
 * modifier's own.
 */
namespace Qvx.Tests.Hazards;

/// <summary>What moves others, and the camera.</summary>
public class ModifierTests : HazardStage
{
    static RoundSpikes ball(float x, float y)
    {
        var ball = new RoundSpikes();
        ball.setPos(x, y);
        ball.physicComponent!.vy = 0;
        return ball;
    }

    [Fact]
    public void Others_are_moved_on_the_axes_that_the_song_gives()
    {
        // Level position 740, 360 is 100, 0 in the scene. Linear easing is half done at 5500, so x
        // is (-300 + 100) / 2 = -100. With yUsed off, y keeps its 50 instead of going to 25.
        var target = ball(-300, 50);
        var entry = at(HazardStage.entry(ModelSpawnEnum.APPLY_EASING, 5000), 740, 360);
        entry.metaParams.getPosition()!.yUsed = false;
        entry.metaParams.getMetaParamStr("easing").setValue(ModelEaseEnum.EASE_LINEAR.id!);
        var ease = create<EaseSpawn>(entry);
        step(5500);
        Assert.Equal((-100, 50), (MathF.Round(target.px), target.py));
        step(6000);
        Assert.True(ease.destroyed);
    }

    /// <summary>
    /// A tenth of the speed becomes the pull: 30 gives 3, while 80 would give 8 and is held at 5. A
    /// negative speed gives none. Gravity starts at 1, 1, so the zeros show that both axes are
    /// overwritten.
    /// </summary>
    [Theory]
    [InlineData("left", "30", -3, 0)]
    [InlineData("down", "80", 0, 5)]
    [InlineData("up", "-30", 0, 0)]
    [InlineData("any", "30", 0, 0)]
    public void Others_are_pulled_to_a_side(string side, string speed, float x, float y)
    {
        var target = ball(0, 0);
        (target.physicComponent!.gravX, target.physicComponent.gravY) = (1, 1);
        create<ApplyGravToAllEnemy>(entry(ModelSpawnEnum.EFFECT_GRAV, 5000, (ModelParamEnum.SIDE_CHOICE, side), (ModelParamEnum.SPEED, speed)));
        Assert.Equal((x, y), (target.physicComponent.gravX + 0f, target.physicComponent.gravY + 0f));
    }

    /// <summary>
    /// A push from the left moves the picture right by the full speed, one from above or below by
    /// half of it, and "any" acts like "left".
    /// </summary>
    [Theory]
    [InlineData("left", 20, 0)]
    [InlineData("up", 0, 10)]
    [InlineData("any", 20, 0)]
    public void The_picture_jerks_away_from_a_side_and_comes_back(string side, float x, float y)
    {
        var picture = CameraFlash.mainCamera.actorForTransform;
        create<CamBeatEffect>(entry(ModelSpawnEnum.EFFECT_CAM_BEAT, 5000, (ModelParamEnum.SIDE_CHOICE, side), (ModelParamEnum.SPEED, "20")));
        (float X, float Y) peak = (0, 0);
        // Twelve steps reach 5176, by when the picture must be back. The peak starts at 0 and
        // keeps the maximum, so only a jerk to the right or down is seen.
        for (var i = 0; i < 12; i++)
        {
            step(5000 + i * 16);
            peak = (MathF.Max(peak.X, picture.px), MathF.Max(peak.Y, picture.py));
        }
        Assert.Equal((x, y, 0, 0), (MathF.Round(peak.X), MathF.Round(peak.Y), MathF.Round(picture.px), MathF.Round(picture.py)));
    }

    [Fact]
    public void One_sway_takes_over_from_the_last()
    {
        var picture = CameraFlash.mainCamera.actorForTransform;
        var first = create<FxCamBreath>(entry(ModelSpawnEnum.CAM_BREATH, 5000));
        // Creating the second is what destroys the first, so two sways never add up on the one
        // picture.
        var second = create<FxCamBreath>(entry(ModelSpawnEnum.CAM_BREATH, 5100));
        second.receiveMessage("intense_now");
        Assert.Equal((true, 3), (first.destroyed, second.logicCamBreath!.effectRotate!.speedRotX));
        run(5100, 6000, 16);
        Assert.NotEqual(0, picture.px);
        // Ending must take the effect off the shared picture and also undo the offset it left.
        second.destroy();
        Assert.Empty(picture.components.OfType<EffectRotate>());
        Assert.Equal((0, 0), (MathF.Round(picture.px, 2), MathF.Round(picture.py, 2)));
    }

    [Fact]
    public void Shots_of_full_power_hit_enemies_only()
    {
        var shooter = new Actor();
        scene.heroManager.add(shooter);
        // Stands between the start of the shot and the enemy, so the shot has to pass him to get
        // there.
        var someone = hero(0, -100);
        var enemy = new Actor();
        scene.enemyManager.add(enemy);
        enemy.setPos(0, -200);
        enemy.addComponent(new LogicHitHero());
        var weapon = new WeaponSpreadComponent { angle = 1, ammoClass = typeof(FullPowerAmmo), targets = Enemy.allCollision };
        shooter.addComponent(weapon);
        step(10);
        var isHit = false;
        enemy.getComponent<CollisionCircleComponent>()!.callbackOnCollision = new Callback(() => isHit = true);
        weapon.shoot(0, -10);
        run(20, 400, 16);
        Assert.Equal((true, false), (isHit, someone.isHit()));
    }
}
