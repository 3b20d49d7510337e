/*
 * Follows one FxSquareAppearPreParadise through its life: when it hurts, how its size becomes a
 * scale, which look it takes and how it comes back from the pool. The square helper makes the
 * spawn entry, timed at 2000 ms in the middle of the view, so a hero at (0, 0) stands in its
 * centre. The pool test depends on order: the used square has to be destroyed before the same
 * object can be handed out again.
 */
using Qvx.Tests.Hazards;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Effects;

public class SquareAppearTests : DrawnStage
{
    static MetaSpawn square(string size, string look = "ENEMY_APPEAR_SQUARE_PRE_PARADISE_3") => at(entry(
        ModelSpawnEnum.FX_SQUARE_APPEAR_STAY_PREPARADISE, 2000, (ModelParamEnum.SIZE, size), (ModelParamEnum.CUSTOM_CHOICE, look)), 640, 360);

    [Fact]
    public void It_hurts_from_the_strike_until_its_outro()
    {
        var piece = create<FxSquareAppearPreParadise>(square("200"));
        var inside = hero(50, 0);
        showAll(0, 1980);
        Assert.False(inside.isHit());
        show(2000);
        Assert.True(inside.isHit());
        show(4990);
        Assert.True(inside.isHit());
        showAll(5000, 5050);
        // Reading here clears the hits from before the outro, which would otherwise count against
        // the assert at 5080.
        inside.isHit();
        show(5080);
        Assert.False(inside.isHit());
        showAll(5100, 5400);
        Assert.True(piece.destroyed);
    }

    /// <summary>
    /// The scale is the size divided by 20, so 50 gives 2.5. A size of 4 would give 0.2, but the
    /// scale does not go below 0.5.
    /// </summary>
    [Theory]
    [InlineData("50", 2.5f)]
    [InlineData("4", 0.5f)]
    public void Its_size_has_a_limit(string size, float scale) =>
        Assert.Equal(scale, create<FxSquareAppearPreParadise>(square(size)).renderComponent!.animView.scaleX);

    [Fact]
    public void Whoever_bears_no_flashes_sees_calm_squares()
    {
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode = true;
        // A look that has a _PS twin is swapped for it in photosensitive mode; the round spikes
        // keep the look that was asked for.
        Assert.Equal(ENEMY_APPEAR_SQUARE_PRE_PARADISE_3_PS, create<FxSquareAppearPreParadise>(square("50")).modelAnim);
        Assert.Equal(ENEMY_APPEAR_ROUND_SPIKES_1, create<FxSquareAppearPreParadise>(square("50", "ENEMY_APPEAR_ROUND_SPIKES_1")).modelAnim);
    }

    [Fact]
    public void A_square_is_used_again_as_if_it_were_new()
    {
        var ends = 0;
        var first = create<FxSquareAppearPreParadise>(square("200"));
        first.m_DestroyCallback = new Callback<FxSquareAppearPreParadise>(_ => ends++);
        first.receiveMessage("setRotateSpeed_90");
        // A speed that is no number and a word without its value must change nothing: the turn
        // stays at 90 and the size at 200.
        first.receiveMessage("setRotateSpeed_fast");
        first.receiveMessage("setSize");
        show(100);
        Assert.Equal((90, 200), (first.renderComponent!.animView.rotation, first.size));
        first.destroy();
        // The second destroy must neither call back again nor put the square into the pool twice;
        // ends is expected to be 1.
        first.destroy();
        var pooled = SpawnPoolManager.PoolManagerSize();
        var again = create<FxSquareAppearPreParadise>(square("20"));
        while (again != first) again = create<FxSquareAppearPreParadise>(square("20"));
        Assert.Equal((1, true), (ends, SpawnPoolManager.PoolManagerSize() < pooled));
        var inside = hero(0, 0);
        showAll(0, 1980);
        // Rotation, scale and hurting must come from the new entry of size 20, with 20 / 20 = 1 as
        // scale, and nothing may be left of the turned square of 200.
        Assert.Equal((0, 1, false), (again.renderComponent!.animView.rotation, again.renderComponent.animView.scaleX, inside.isHit()));
        show(2000);
        Assert.True(inside.isHit());
    }
}
