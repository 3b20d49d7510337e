/*
 * Checks on which display layer an attack's clip lies: on announcedVisual while it is only
 * announced, and on its own layer once it strikes. The tests create spawns, step to chosen times
 * and compare the parent of the clip, which clipOf fetches anew from the spawn. Time also runs
 * backwards here, since a rewind has to put an attack back among those that wait. Pieces with a
 * countdown of their own are followed by that instead of by the time of their owner.
 */
namespace Qvx.Tests.Hazards;

/// <summary>Who is only announced must hide neither heroes nor what strikes.</summary>
public class WaitBehindTests : HazardStage
{
    static CameraFlashContainers layers => CameraFlashContainers.instance;

    /// <summary>
    /// Each row pairs the id of a spawn type with the name of the layer on which it strikes. The
    /// layers go in by name, so that a row consists of plain strings.
    /// </summary>
    public static TheoryData<string, string> ATTACKS => new()
    {
        { "BeamFromAnywhere", nameof(layers.enemyVisual) }, { "BeamBorderless", nameof(layers.enemyVisual) }, { "Beam", nameof(layers.enemyVisual) },
        { "Wall", nameof(layers.ammoVisual) }, { "LazerRotate", nameof(layers.enemyVisual) },
        { "Laser4", nameof(layers.enemyVisual) }, { "BombShockwave", nameof(layers.enemyVisual) }, { "BlackHole", nameof(layers.backFxVisual) },
        { "FxSquareAppearStayPreParadise", nameof(layers.ammoVisual) }, { "SpikeBar", nameof(layers.enemyVisual) },
    };

    [Theory, MemberData(nameof(ATTACKS))]
    public void It_comes_forward_when_it_strikes_and_a_rewind_takes_it_back(string type, string layer)
    {
        var spawn = create<Spawn>(entry(ModelSpawnEnum.getFromId(type), 5000));
        // from its first picture on, before it has had a step of its own
        Assert.Same(layers.announcedVisual, clipOf(spawn).parent);
        Assert.Equal(nameof(layers.announcedVisual), at(3500));
        Assert.Equal(nameof(layers.announcedVisual), at(4990));
        Assert.Equal(layer, at(5000));
        // Going back from 5000 to 4500 is the rewind: the attack has to wait again and then come
        // forward a second time.
        Assert.Equal(nameof(layers.announcedVisual), at(4500));
        Assert.Equal(layer, at(5010));
        // what is left of most attacks
        var end = spawn.metaSpawn.getTimeline().timeAfterOutro();
        Assert.Equal(layer, at(end - 10));
        // At the end of the outro the three types named here keep their layer, while the others go
        // back to the announced one.
        Assert.Equal(type is "Wall" or "LazerRotate" or "SpikeBar" ? layer : nameof(layers.announcedVisual), at(end));

        string at(float ms)
        {
            step(ms);
            return spawn.renderComponent!.animView.anim!.parent!.name;
        }
    }

    [Fact]
    public void All_who_wait_lie_behind_the_heroes_and_the_next_one_in_front()
    {
        var order = layers.backFxVisual.parent!;
        // The next sibling is drawn in front, so the waiting layer lies directly behind
        // backFxVisual.
        Assert.Same(layers.backFxVisual, layers.announcedVisual.nextSibling);
        Assert.Same(order, layers.announcedVisual.parent);
        Beam first = create<Beam>(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5000)), second = create<Beam>(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5500));
        step(4000);
        // The beam that strikes at 5000 lies directly in front of the one for 5500, although it
        // was created first.
        Assert.Same(clipOf(first), clipOf(second).nextSibling);
        step(5000);
        Assert.Equal((layers.enemyVisual, layers.announcedVisual), (clipOf(first).parent, clipOf(second).parent));
    }

    [Fact]
    public void A_bar_of_spikes_waits_until_it_hurts()
    {
        var bar = create<LastTile_Spike>(at(entry(ModelSpawnEnum.LAST_TILE_SPIKE_BAR, 1000), 640, 360));
        var target = hero(0, 0);
        var hits = 0;
        for (var ms = 1000; ms < 2500; ms += 16)
        {
            step(ms);
            var isHit = target.isHit();
            if (isHit) hits++;
            // Layer and hit are compared in the same step, so the bar may come forward neither a
            // step early nor a step late.
            Assert.Equal(isHit ? layers.enemyVisual : layers.announcedVisual, clipOf(bar).parent);
        }
        // Without a single hit the loop would pass for a bar that just waits for ever.
        Assert.NotEqual(0, hits);
    }

    [Fact]
    public void Another_look_and_another_layer_wait_as_well()
    {
        var beam = create<Beam>(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5000));
        step(4000);
        beam.modelAnim = ModelFlashAnimationEnum.ENEMY_BEAM_2_ANIM;
        beam.refresh();
        // A new parent given during the wait must not show at once: it is kept and takes effect at
        // the strike, in place of the beam's usual layer.
        beam.renderComponent!.animView.addChildOnNewParent(layers.backFxVisual);
        step(4016);
        Assert.Same(layers.announcedVisual, clipOf(beam).parent);
        step(5000);
        Assert.Same(layers.backFxVisual, clipOf(beam).parent);
    }

    [Fact]
    public void A_piece_that_ends_while_it_is_shown_anew_is_just_gone()
    {
        var piece = create<FxSquareAppearPreParadise>(entry(ModelSpawnEnum.getFromId("FxSquareAppearStayPreParadise"), 9000));
        step(9000);
        // a rewind has left it far before its time
        music.position = 0;
        piece.refresh();
        Assert.True(piece.destroyed);
    }

    [Fact]
    public void Pieces_of_wheels_and_lines_wait_until_their_own_strike()
    {
        var owner = create<Beam>(entry(ModelSpawnEnum.BEAM_FROMANYWHERE, 5000));
        var piece = FxSquareAppearOptimized.create(owner, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM, 300, 300, 50);
        var clip = piece.renderComponent!.animView.anim!;
        Assert.Same(layers.announcedVisual, clip.parent);
        var position = 3000;
        // The piece counts down in steps, not by the strike of its owner at 5000, so the loop
        // follows stepsToStrike and expects the clip to change layer exactly when that reaches 0.
        while (piece.stepsToStrike > 0)
        {
            Assert.Same(layers.announcedVisual, clip.parent);
            step(position += 16);
        }
        Assert.Same(layers.enemyVisual, clip.parent);
    }

    static FlashAnimation clipOf(Spawn spawn) => spawn.renderComponent!.animView.anim!;
}
