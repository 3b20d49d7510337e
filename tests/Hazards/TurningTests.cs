/*
 * Checks the hazards that turn or slide: where they hurt, when they start and stop, and how
 * messages change them. A test creates one from an entry placed at 640, 360, the point from which
 * the heroes' places are counted, then shows moments in rising order and reads hits and clip
 * state. Some tests set an angle or a speed by hand between two moments, so that a hit does not
 * depend on how far the hazard has turned by then.
 */
namespace Qvx.Tests.Hazards;

/// <summary>Lasers, saws and wheels.</summary>
public class TurningTests : DrawnStage
{
    [Fact]
    public void A_cross_hurts_along_four_rays_whatever_its_size()
    {
        var laser = create<Laser4>(at(
            entry(ModelSpawnEnum.LASER_4, 5000, (ModelParamEnum.SIZE, "200"), (ModelParamEnum.ROTRATE_ITSELF_SPEED, "100")), 640, 360));
        // The heroes lie in pairs around the limits of a ray: 2020 along it is hit and 2030 is
        // not, 22 beside it is hit and 24 is not. The last one stands on the diagonal between two
        // rays.
        TestHero[] heroes = [hero(2020, 0), hero(2030, 0), hero(0, -500), hero(-500, 22), hero(-500, 24), hero(300, 300)];
        laser.angle = 0;
        show(4990);
        Assert.All(heroes, hero => Assert.False(hero.isHit()));
        Assert.Equal(1, laser.angle);
        // The step before has turned the cross by 1, so it is set back to lie exactly along the
        // axes when it strikes.
        laser.angle = 0;
        show(5000);
        Assert.Equal([true, false, true, true, false, false], heroes.Select(hero => hero.isHit()));
        Assert.All(laser.allShakes, shake => Assert.True(shake.enabled));
        show(6000);
        Assert.Equal((false, 5, false), (heroes[0].isHit(), laser.allShakes.Count, laser.allShakes[4].enabled));
    }

    [Fact]
    public void The_hand_hears_messages()
    {
        var laser = create<LazerRotate>(at(entry(ModelSpawnEnum.LAZER_ROTATE, 5000, (ModelParamEnum.ROTATION_OFFSET, "90")), 640, 360));
        var bar = laser.renderComponent!.animView.anim!.getChildByName("mcLazerRotate")!;
        var onHand = hero(0, 300);
        show(3000);
        Assert.Equal((90.3f, 1, false), (laser.renderComponent.animView.rotation, bar.scaleY, onHand.isHit()));
        laser.receiveMessage("setRotateSpeed_2");
        laser.receiveMessage("setScaleX_0.5");
        show(3016);
        Assert.Equal((90.6f, 0.5f), (MathF.Round(laser.renderComponent.animView.rotation, 3), bar.scaleX));
        laser.receiveMessage("doubleSize");
        // The message doubles the speed along with the thickness: 2 from setRotateSpeed_2 becomes
        // 4.
        Assert.Equal((2, 4), (bar.scaleY, laser.logicRotate.rotateSpeed));
        // The hand is stopped and pointed down at 90, where the hero at 0, 300 stands, so that it
        // still lies there at its strike.
        laser.logicRotate.rotateSpeed = 0;
        laser.renderComponent.animView.rotation = 90;
        show(5000);
        show(5016);
        Assert.True(onHand.isHit());
    }

    [Fact]
    public void A_saw_slides_on_its_rail_until_it_fades_out_once()
    {
        var saw = create<SawOnRail>(at(entry(ModelSpawnEnum.SAW_ON_RAIL, 1000, (ModelParamEnum.SPEED, "0"), (ModelParamEnum.WIDTH_ROTATE, "200")), 640, 360));
        TestHero onRail = hero(0, 180), across = hero(180, 0);
        showAll(1000, 2000);
        // With a speed of 0 the saw's rail stays upright, so the hero 180 below the middle is hit
        // and the one 180 to the right is not.
        Assert.Equal((true, false), (onRail.isHit(), across.isHit()));
        saw.receiveMessage("fadeOut");
        saw.receiveMessage("fadeOut");
        // A repeated message must not add a second fade beside the one that is running.
        Assert.Single(saw.components.OfType<LogicFadeInAlphaToDestroy>());
        showAll(2000, 3000);
        Assert.False(onRail.isHit());
        showAll(3000, 3600);
        Assert.True(saw.destroyed);
    }

    [Fact]
    public void A_saw_with_an_outro_has_a_bar_that_warns_and_hurts()
    {
        // The local variable entry hides the inherited method of the same name, hence the class
        // name in front of the call.
        var entry = at(HazardStage.entry(ModelSpawnEnum.SAW_ON_RAIL, 2000, (ModelParamEnum.SPEED, "0"), (ModelParamEnum.WIDTH_ROTATE, "0")), 640, 360);
        entry.getTimeline().setWarning(1000);
        entry.getTimeline().setOutro(500);
        var saw = create<SawOnRail>(entry);
        var bar = (MovieClip)saw.renderComponent!.animView.anim!.getChildByName("barMc")!;
        TestHero across = hero(215, 0);
        // The warning runs from 1000 to 2000 and shows frame 1, the strike shows frame 2, and the
        // outro of 500 ends at 2500 with the bar hidden.
        show(1500);
        Assert.Equal((false, true, 1), (across.isHit(), bar.visible, bar.currentFrame));
        show(2000);
        Assert.Equal((true, true, 2), (across.isHit(), bar.visible, bar.currentFrame));
        show(2500);
        Assert.Equal((false, false), (across.isHit(), bar.visible));
    }

    [Fact]
    public void A_wheel_lets_go_of_pieces_that_live_on_elsewhere()
    {
        var wheel = create<Wheel>(at(entry(ModelSpawnEnum.WHEEL, 2000,
            (ModelParamEnum.CUSTOM_CHOICE, "ENEMY_APPEAR_SQUARE_PRE_PARADISE_2"), (ModelParamEnum.NUM, "4"), (ModelParamEnum.SIZE, "40"),
            (ModelParamEnum.WITH_CENTER, "true")), 640, 360));
        Assert.Equal([(150, 0), (0, 150), (-150, 0), (0, -150)], wheel.allSquares.Select(square => place(square.target!)));
        var hit = hero(0, 150);
        showAll(1000, 1900);
        Assert.False(hit.isHit());
        showAll(1900, 2200);
        Assert.True(hit.isHit());

        var piece = wheel.allSquares[0].target!;
        piece.destroy();
        var again = FxSquareAppearOptimized.create();
        while (again != piece) again = FxSquareAppearOptimized.create();
        again.setPos(500, 0);
        // The long warning keeps the reused piece alive beyond the end of the wheel, which must
        // neither move it nor destroy it.
        again.warningTime = 60_000;
        show(2216);
        Assert.Equal((500, 0), place(again));
        wheel.receiveMessage("pulse_50");
        show(2232);
        Assert.Equal((0, 195), place(wheel.allSquares[1].target!));
        showAll(2250, 5500);
        Assert.True(wheel.destroyed);
        Assert.False(again.destroyed);
    }

    /// <summary>
    /// Rounding hides the small errors of sine and cosine, and adding 0 turns a negative zero into
    /// a plain one.
    /// </summary>
    static (float, float) place(Actor actor) => (MathF.Round(actor.px, 2) + 0f, MathF.Round(actor.py, 2) + 0f);

    [Fact]
    public void A_wheel_with_a_delay_builds_itself_piece_by_piece()
    {
        var wheel = create<Wheel>(at(entry(ModelSpawnEnum.WHEEL, 2000, (ModelParamEnum.NUM, "3"), (ModelParamEnum.DELAY, "500")), 640, 360));
        int[] counts = new int[4];
        for (var i = 0; i < counts.Length; i++)
        {
            counts[i] = wheel.allSquares.Count;
            // The count is read before these 31 steps, which run from 0 to 480 ms of each half
            // second. One piece is thus added per delay of 500: none at 1000, one by 1500, two by
            // 2000 and three by 2500.
            for (var k = 0; k < 31; k++) step(1000 + i * 500 + k * 16);
        }
        Assert.Equal([0, 1, 2, 3], counts);
    }
}
