/*
 * Lists the gallery's water pages. Some build a water object directly and set it going with after
 * or everyStep; others take a strike page from GalleryHazards, and inWater wraps such a page so
 * that a sea is there first. Whatever a page creates is created inside its Make, so each showing
 * starts with new water and the list itself holds none.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Studio;

/// <summary>The sea of maps and that of songs, and what makes waves in them.</summary>
static class GalleryWater
{
    public static readonly GalleryPage[] ALL =
    [
        page("water FxWater", "it is wherever one looks; a bump", 5, on =>
        {
            var water = new FxWater(null, true, 0, 25) { py = 80 };
            on.after(20, water.bump);
        }),
        map("water FxWaterMap", "a boat falls in, a fish jumps", FX_MAP_WATER_SLICE_PARADISE,
            water => water.fakeWaveBigBoat(-150, 1), water => water.fakeWaveSmallUp(300, 0.5f)),
        map("water LogicWaterCrash", "for a moment lava boils", FX_MAP_WATER_SLICE_VOLCAN, water => water.crashPlayer(), _ => { }),
        page("water FxWaterMapParadise", "it turns from the right to the left", 24, _ =>
            new FxWaterMapParadise(null, true, 0, 0) { py = 40, activated = true, offSetX = 700 }.setAnimdId(FX_MAP_WATER_SLICE_PARADISE)),
        page("water FxWaterVolcanExit", "it cools as far as the story has come", 16, on =>
        {
            var water = new FxWaterVolcanExit(null, true, 0, 0) { py = 40, activated = true, xTransition = -700 };
            water.setAnimdId(FX_MAP_WATER_SLICE_VOLCAN);
            // Starting at -700, the transition reaches 0 after 70 steps and 700 after 140. Nothing
            // here stops it, so it goes on for as long as the page is shown.
            on.everyStep(() => water.xTransition += 10);
        }),
        GalleryHazards.page(ModelSpawnEnum.SUBSTEP_WATER, "the water of songs: all of it hurts", 1000, 0, 13),
        GalleryHazards.page(ModelSpawnEnum.QOL_WATER, "it runs off when its time is over", 1000, 300, 13),
        inWater(ModelSpawnEnum.SUBSTEP_BEAM, "a beam that splashes"),
        inWater(ModelSpawnEnum.SUBSTEP_WALL, "a wall that makes the sea swing"),
        GalleryHazards.page(ModelSpawnEnum.SUBSTEP_DROP, "a drop that bursts", 0, 0, 8),
    ];

    static GalleryPage page(string name, string caption, int every, Action<GalleryStand> make) =>
        new(name, caption, every, make) { Art = EMPTY, Use = GalleryHazards.useArt };

    static GalleryPage map(string name, string caption, ModelFlashAnimation look, Action<FxWaterMap> first, Action<FxWaterMap> then) =>
        page(name, caption, 7, on =>
    {
        // Both callbacks capture this one water, so the second event at step 30 meets the waves
        // that the first left at step 10. A page with a single event passes an empty action for
        // the other.
        var water = new FxWaterMap(null, true, 0, 0) { py = 40 };
        water.setAnimdId(look);
        on.after(10, () => first(water));
        on.after(30, () => then(water));
    });

    static GalleryPage inWater(ModelSpawn type, string caption) => inWater(GalleryHazards.page(type, caption, 1000, 500, 15, ("modelSide", "down")), 520);

    /// <summary>With the warning and the rest that the type usually has, on a low sea.</summary>
    internal static GalleryPage inWater(ModelSpawn type, string caption, int every, params (string Key, string Value)[] values) => inWater(
        GalleryHazards.page(type, caption, type.modelParamTimeline.warningDefault, type.modelParamTimeline.outroDefault, every, values), 630);

    /// <summary>
    /// Only Make is replaced; name, caption, art and the rest stay those of the strike.
    /// </summary>
    static GalleryPage inWater(GalleryPage strike, int height) => strike with
    {
        Make = on =>
        {
            var sea = MetaSpawn.createInTime(ModelSpawnEnum.SUBSTEP_WATER, 300);
            sea.getTimeline().setWarning(300);
            // Height and warning are set before createSpawn, so that the sea is spawned with them.
            sea.metaParams.setY(height);
            sea.createSpawn();
            // Here strike is still the page before the copy, so this runs its own Make and not
            // this lambda again. It comes after the sea, which is thus already spawned when the
            // strike is made.
            strike.Make(on);
        }
    };
}
