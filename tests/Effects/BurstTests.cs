/*
 * Plays attacks that burst, shoot or grow on a simulated stage and checks what they leave behind.
 * attack() places a spawn due at 2000 ms in the middle of the stage, then show and showAll move
 * the clock through its warning, its active time and its outro. The tests look at the actors held
 * by the scene's managers, at test heroes who record hits, and at the destroyed flags. Times in
 * the checks therefore follow from three numbers: start at 2000 minus the warning, strike at 2000,
 * end at 2000 plus the outro. A few objects are built and updated by hand instead.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Effects;

/// <summary>What bursts, shoots and grows.</summary>
public class BurstTests : DrawnStage
{
    /// <summary>
    /// The point 640, 360 is the origin of actor positions, so px and py in the checks are
    /// distances from the middle. Warning and outro are set before create so that the spawn starts
    /// out with them.
    /// </summary>
    T attack<T>(ModelSpawn type, float warning, float outro, params (ModelParam, string)[] values) where T : Spawn
    {
        var meta = at(entry(type, 2000, values), 640, 360);
        meta.getTimeline().setWarning(warning);
        meta.getTimeline().setOutro(outro);
        return create<T>(meta);
    }

    /// <summary>
    /// Gives the flight direction in tenths of a degree: rounding to a whole number hides float
    /// noise, so 90 degrees compares exactly as 900.
    /// </summary>
    static int directionOf(Actor shot) => (int)MathF.Round(MyMath.GetRotationFromVelocity(shot.physicComponent!.vx, shot.physicComponent.vy) * 10);

    [Fact]
    public void A_bubble_bursts_into_two_rings()
    {
        var bubble = attack<FxBubble>(ModelSpawnEnum.FX_BUBBLE, 1000, 0, (ModelParamEnum.NUM_SPIKES, "4"), (ModelParamEnum.SPEED, "8"));
        showAll(1000, 2080);
        // Four spikes fly 90 degrees apart; the second ring is turned by half of that, 45 degrees.
        Assert.Equal([-900, 0, 900, 1800], scene.ammoManager.actorList.Select(directionOf).Order());
        showAll(2080, 2200);
        // The first ring is still in flight, so its four shots are skipped.
        Assert.Equal([-1350, -450, 450, 1350], scene.ammoManager.actorList.Skip(4).Select(directionOf).Order());
        showAll(2200, 2400);
        Assert.True(bubble.destroyed);
        // Works on a copy, since destroying shots empties the list, and it has to be empty for the
        // check with zero spikes.
        foreach (var shot in scene.ammoManager.actorList.ToArray()) shot.destroy();
        attack<FxBubble>(ModelSpawnEnum.FX_BUBBLE, 1000, 0, (ModelParamEnum.NUM_SPIKES, "0"));
        showAll(1000, 2300);
        Assert.Empty(scene.ammoManager.actorList);
    }

    [Fact]
    public void A_bubble_without_a_place_stands_on_an_edge()
    {
        // The class is named because the local variable hides the inherited method entry.
        var entry = HazardStage.entry(ModelSpawnEnum.FX_BUBBLE, 2000);
        entry.metaParams.getPosition()!.xUsed = entry.metaParams.getPosition()!.yUsed = false;
        entry.metaParams.setSide(ModelSideEnum.ANY);
        for (var i = 0; i < 8; i++)
        {
            // Draws depend on idInSong, so eight ids try several places. Each must lie on the
            // border, 640 to the side or 360 up or down.
            entry.idInSong = i;
            var bubble = create<FxBubble>(entry);
            Assert.True(MathF.Abs(bubble.px) == 640 || MathF.Abs(bubble.py) == 360);
        }
    }

    [Fact]
    public void Balls_stream_in_the_same_places_on_every_machine()
    {
        float[] places()
        {
            var avalanche = attack<FxAvalanche>(ModelSpawnEnum.FX_AVALANCHE, 0, 300, (ModelParamEnum.ROTATION_OFFSET, "0"), (ModelParamEnum.WIDTH, "300"));
            // A fixed id gives both runs the same draws; with differing ids the sizes would not
            // match.
            avalanche.metaSpawn.idInSong = 7;
            showAll(2000, 2400);
            Assert.True(avalanche.destroyed);
            var balls = scene.enemyManager.actorList.OfType<RoundSpikes>().ToArray();
            // An outro of 300 ms is 18 steps at 60 per second, so about one ball appears per step.
            Assert.InRange(balls.Length, 18, 20);
            Assert.Single(balls.Select(ball => ball.physicComponent!.vx).Distinct());
            Assert.All(balls, ball => Assert.InRange(ball.size, 15, 30));
            // The next run must count only its own balls.
            foreach (var ball in balls) ball.destroy();
            // The sizes stand for the whole sequence of draws in the comparison.
            return [.. balls.Select(ball => ball.size)];
        }
        Assert.Equal(places(), places());
    }

    [Fact]
    public void A_bone_hurts_until_its_ends_meet()
    {
        var beam = attack<FxBoneSkeletonBeam>(
            ModelSpawnEnum.BONE_SKELETON_BEAM, 0, 500, (ModelParamEnum.ROTATION_OFFSET, "0"), (ModelParamEnum.SPEED_DESTROY, "10"));
        // One hero stands close to the line of the bone, the other 60 away from it, out of reach.
        TestHero between = hero(100, 20), beside = hero(100, 60);
        showAll(2000, 2450);
        Assert.Equal((true, false), (between.isHit(), beside.isHit()));
        showAll(2450, 3300);
        Assert.True(beam.link!.destroyed);
        Assert.False(beam.edge1!.destroyed);
        // Reading isHit() clears it. The result is dropped so that the last check sees only hits
        // taken after the link was gone.
        between.isHit();
        showAll(3300, 5000);
        Assert.Equal((true, false), (beam.destroyed, between.isHit()));

        var second = attack<FxBoneSkeletonBeam>(ModelSpawnEnum.BONE_SKELETON_BEAM, 0, 500);
        showAll(2000, 2200);
        // Destroying the beam early must take both ends, the link and its dots along.
        second.destroy();
        Assert.True(second.edge1!.destroyed && second.edge2!.destroyed && second.link!.destroyed);
        Assert.Empty(second.link.dottedLine);
    }

    [Fact]
    public void A_bone_hides_the_dots_that_it_does_not_need()
    {
        var link = new FxBoneSkeletonBeamLink();
        link.p2.setTo(60, 0);
        link.update();
        link.p2.setTo(20, 0);
        link.update();
        // A length of 60 needed three dots, one per 20. At 20 one is enough, and the other two
        // stay in the list, hidden for reuse.
        Assert.Equal([true, false, false], link.dottedLine.Select(dot => dot.renderComponent!.animView.anim!.visible));
        // With both ends on one point the link still has to hurt whoever stands there.
        link.p2.setTo(0, 0);
        var someone = hero(0, 0);
        link.update();
        Assert.True(someone.isHit());
    }

    [Fact]
    public void A_trail_is_eaten_from_its_end()
    {
        var trail = new FxBoneSkeletonDottedLine();
        trail.initWithMetaspawn(at(entry(
            ModelSpawnEnum.BONE_SKELETON_BEAM, 2000, (ModelParamEnum.ROTATION_OFFSET, "0"), (ModelParamEnum.SPEED_DESTROY, "10")), 640, 360));
        trail.distBetweenDot = 50;
        showAll(2000, 2480);
        // Dots lie 50 apart, at 0, 50 and 100, before the eating starts.
        Assert.Equal(3, count<FxBoneSkeletonBeamLinkSingle>());
        Assert.Equal(100, trail.logicDot.lastDot!.px, 1);
        showAll(2500, 5000);
        Assert.Equal((true, 0), (trail.destroyed, count<FxBoneSkeletonBeamLinkSingle>()));
    }

    [Fact]
    public void Bones_join_every_two_ends_of_a_star()
    {
        var star = new FxBoneSkeletonBeamGroup();
        star.initWithMetaspawn(at(entry(ModelSpawnEnum.BONE_SKELETON_BEAM, 2000), 640, 360));
        (star.num, star.rotationOffset) = (4, 0);
        show(2000);
        show(2016);
        // Every pair of ends is joined once: 4 * 3 / 2 = 6 links.
        Assert.Equal((4, 6), (star.groupEdge.Count, star.groupLinks.Count));
        Assert.Equal([(5, 0), (0, 5), (-5, 0), (0, -5)], star.groupEdge.Select(velocityOf));
    }

    /// <summary>
    /// Fewer than three corners are raised to 3, and the part of the way per move is held between
    /// 0.1 and 2.
    /// </summary>
    [Theory]
    [InlineData("3", "0.5", 3, 0.5f)]
    [InlineData("2", "0", 3, 0.1f)]
    [InlineData("4", "3", 4, 2)]
    public void The_chaos_game_has_limits(string points, string part, int corners, float moves)
    {
        var game = attack<FxChaosGame>(ModelSpawnEnum.FX_CHAOS_GAME, 0, 200, (ModelParamEnum.NUM_POINTS, points), (ModelParamEnum.MOVE_SCALE, part));
        Assert.Equal((corners, moves), (game.numPoints, game.moveScalePrct));
        // Right after creation only the corners exist, the first one 325 to the right.
        Assert.Equal((corners, 325, 0), (game.allDots.Count, game.allDots[0].px, game.allDots[0].py));
        var corner = hero(325, 0);
        show(2000);
        show(2016);
        // Ten dots have joined the corners after two frames, and a corner itself already hurts.
        Assert.Equal((corners + 10, true), (game.allDots.Count, corner.isHit()));
        showAll(2016, 2300);
        Assert.True(game.destroyed);
        Assert.Equal(0, count<FxChaosGameDot>());
    }

    [Fact]
    public void A_cannon_fires_when_it_is_told_to()
    {
        var cannon = attack<FxDerirCannon>(ModelSpawnEnum.FX_DERIR_CANNON, 1000, 1000, (ModelParamEnum.ROTATION_OFFSET, "180"));
        showAll(1000, 1500);
        // The warning runs from 1000 to 2000, so 1500 is halfway.
        Assert.InRange(cannon.prctAnim, 0.45f, 0.55f);
        showAll(1500, 2100);
        cannon.receiveMessage("turnRot");
        cannon.receiveMessage("shoot");
        // Both messages act at once, without a frame in between. This shot is one ball with 20
        // effects and no ammunition.
        Assert.Equal((1, 20, 0), (count<RoundSpikes>(), scene.fxManager.actorList.OfType<GameEffectPlayOnce>().Count(), scene.ammoManager.actorList.Count));
        var ball = scene.enemyManager.actorList.OfType<RoundSpikes>().Single();
        // Turned by 180 degrees, the cannon fires to the left.
        Assert.Equal((-10, 0), velocityOf(ball));
        cannon.receiveMessage("moveEase");
        Assert.True(cannon.tweenY.enabled);
        MetaGameProgress.instance.modelGameDifficulty = ModelGameDifficultyEnum.HARD;
        cannon.receiveMessage("shoot");
        // On HARD a shot adds 15 pieces of ammunition, and shooting also stops the vertical
        // movement started by moveEase.
        Assert.Equal((15, false), (scene.ammoManager.actorList.Count, cannon.tweenY.enabled));
        showAll(2100, 4800);
        Assert.True(cannon.destroyed);
    }

    [Fact]
    public void A_diamond_grows_while_it_warns()
    {
        var diamond = attack<FxDerirDiamond>(ModelSpawnEnum.FX_DERIR_DIAMOND, 1000, 1000);
        // Set after creation: this is the size the growth ends at, reached just before the strike
        // at 2000.
        diamond.scale = 0.5f;
        showAll(1000, 1990);
        Assert.Equal(0.5f, diamond.renderComponent!.animView.scaleX, 1);
        Assert.False(diamond.canDamage);
        showAll(2000, 3050);
        Assert.True(diamond.canDamage);
        showAll(3050, 3500);
        Assert.True(diamond.destroyed);
    }

    /// <summary>
    /// The burst comes when the outro is over, at 2000 plus 775 or 500. The second number opens a
    /// window of 60 ms around that moment: 2775 lies between 2750 and 2810.
    /// </summary>
    [Theory]
    [InlineData(775, 2750)]
    [InlineData(500, 2500)]
    public void A_whale_bursts_into_its_shape(int outro, int bursts)
    {
        var whale = attack<FxLunarWhale>(ModelSpawnEnum.LUNAR_WHALE, 1000, outro, (ModelParamEnum.CUSTOM_CHOICE, "FX_LUNARWHALE_SHAPE3"));
        Assert.Equal(ModelFlashAnimationEnum.ENEMY_LUNAR_WHALE_BLOCK3_ANIM, whale.renderComponent!.animView.modelAnim);
        showAll(1000, bursts - 20);
        Assert.Equal(0, count<FxLunarWhaleExplosion>());
        showAll(bursts, bursts + 60);
        var shape = scene.enemyManager.actorList.OfType<FxLunarWhaleExplosion>().Single();
        // The whale disappears in the same window and hands its shape and its outro time on to the
        // explosion.
        Assert.Equal((true, ModelFlashAnimationEnum.FX_LUNARWHALE_SHAPE3_ANIM, outro), (whale.destroyed, shape.modelAnim, (int)shape.timeExploding));
        showAll(bursts + 60, bursts + 200);
        var piece = shape.logicGroup!.listOfExplosion[0].childPos;
        // Repeats the turn of the group: prct runs over a quarter turn, so 0.5 means 45 degrees.
        var (sin, cos) = MathF.SinCos(shape.logicGroup.prct * MathF.PI / 2);
        // Stands the hero on the straight line from the middle to the first piece, at 0.6 of its
        // length, to show that the line hurts and not just its end.
        var onLine = hero((piece.x * cos - piece.y * sin) * 0.6f, (piece.x * sin + piece.y * cos) * 0.6f);
        show(bursts + 200);
        Assert.True(onLine.isHit());
        showAll(bursts + 200, bursts + 3600);
        Assert.Equal((true, 0), (shape.destroyed, count<FxLunarWhaleExplosion>()));
    }

    [Fact]
    public void A_bar_steps_on_and_falls_away()
    {
        var bar = attack<FxLunarWhaleBar>(ModelSpawnEnum.LUNAR_WHALE_BAR, 1000, 500, (ModelParamEnum.ROTATION_OFFSET, "90"));
        showAll(1000, 1500);
        bar.receiveMessage("nextStep");
        Assert.Equal(140, bar.renderComponent!.animView.getCurrentFrame());
        bar.receiveMessage("nextStep");
        Assert.Equal(158, bar.renderComponent.animView.getCurrentFrame());
        showAll(1500, 2480);
        // Until the outro ends at 2500 the bar keeps its height; only then does it fall.
        Assert.Equal(0, bar.py);
        showAll(2500, 3200);
        Assert.True(bar.destroyed);
    }

    [Fact]
    public void A_triangle_gets_two_generations()
    {
        var triangle = new FxFractalTriangle();
        UIBase.manager.startNewChildren();
        triangle.iterate();
        triangle.iterate();
        // Each pass replaces a triangle by three, so two passes leave 3 * 3 = 9.
        Assert.Equal((2, 9), (triangle.iterations, triangle.triangleToProcess.Count));
        var lines = triangle.components.OfType<LogicLineToFractal>().ToArray();
        for (var i = 0; i < 20; i++) triangle.update();
        Assert.All(lines, line => Assert.True(line.hasDrawn));
        scene.destroy();
        // The triangle notices the destroyed scene in its own next update.
        triangle.update();
        Assert.True(triangle.destroyed);
    }
}
