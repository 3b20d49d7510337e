/*
 * Sets up a trial view that stands backgrounds of paradise together: some directly on the symbol,
 * others inside a nested cavern that also holds the camera's place.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Places for the backgrounds of paradise in one view, to try how they stand together.</summary>
static class ExperimentArt
{
    public static void Draw(Document book)
    {
        var experiment = book.Symbol(FX_EXPERIMENT_1, 2);
        place(experiment, ("SUN", 330, -190), ("BG_01", -420, 150), ("BG_03", 420, 160), ("MOUNTAIN_BOSSES", 60, 190), ("MOUNTAIN_FOREST_02", -330, 240));
        var cavern = book.Symbol("EXPERIMENT_CAVERN");
        place(cavern, ("MOUNTAIN_FOREST_04", 330, 280), ("MOUNTAIN_FORESTTREE", -560, 300), ("MOUNTAIN_PATCHCAVERN_01", 560, -360));
        cavern.Places("camFollowMc");
        experiment.Put(cavern, "Cavern");
    }

    /// <summary>
    /// Puts in empty places that carry only a name, so "SUN" becomes FX_PARADISE_SUN; nothing is
    /// drawn here.
    /// </summary>
    static void place(Symbol scene, params ReadOnlySpan<(string Name, float X, float Y)> all)
    {
        foreach (var (name, x, y) in all) scene.Put(scene.Document.Place(), "FX_PARADISE_" + name).At(x, y);
    }
}
