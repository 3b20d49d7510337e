/*
 * Replaces the plain clips of the base stage with the documents that ArtBook draws, so that
 * hazards are tested against their own shapes. The base constructor runs first, so what is put to
 * use here takes the place of its art. Tests then advance with show or showAll rather than step
 * alone, as each frame also needs the flash manager's update after the game has moved.
 */
using Qvx.Assets;

namespace Qvx.Tests.Hazards;

/// <summary>The stage with the game's own art, which hurts where it is drawn.</summary>
public abstract class DrawnStage : HazardStage
{
    /// <summary>
    /// Static and lazy, since the test runner builds a new stage for each test while the drawing is
    /// done once and shared.
    /// </summary>
    static readonly Lazy<ModelFlaAsset[]> art = new(() => Array.ConvertAll(
    [
        ModelFlaEnum.QVX_INGAMEVISUALS, ModelFlaEnum.QVX_INGAMEVISUALS_2, ModelFlaEnum.QVX_INGAMEVISUALS_CRYSTALCITY, ModelFlaEnum.QVX_INGAMEVISUALS_TRYTHIS,
        ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_QOL, ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_TELVO, ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_PLENU,
        ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_ZUB,
        ModelFlaEnum.QVX_INGAMEVISUALS_VEDORORUVEV, ModelFlaEnum.QVX_BOSS1, ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA,
        ModelFlaEnum.QVX_INGAMEVISUALS_LUNARWHALE, ModelFlaEnum.QVX_INGAMEVISUALS_DAVEZEZ, ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE4,
        ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_2, ModelFlaEnum.QVX_INTERFACES_INGAME, ModelFlaEnum.QVX_INGAMEVISUALS_INTOTHEZONE,
        ModelFlaEnum.QVX_INGAMEVISUALS_BOSSNEWGAME, ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_1, ModelFlaEnum.QVX_INGAMEVISUALS_HIDDENARENA,
        ModelFlaEnum.QVX_MAPFX, ModelFlaEnum.QVX_INGAMEVISUALS_CLOSETOME, ModelFlaEnum.QVX_INGAMEVISUALS_BOSSVOLCAN,
    ], document => ArtBook.Draw(document, out _)));

    protected DrawnStage()
    {
        foreach (var document in art.Value)
            KarvoskFlashManager.instance!.metaFlaGroup.getMetaFlaFromModel(ModelFlaEnum.getFromId(document.docName))!.use(document);
        new Actor().addComponent(new LogicAutoCollision());
    }

    /// <summary>A step of the game and the walk over what it shows.</summary>
    protected void show(float position)
    {
        step(position);
        KarvoskFlashManager.instance!.update();
    }

    /// <summary>
    /// The end is shown only if a whole frame lands on it: from 0 to 40 gives 0, 16.7 and 33.3.
    /// </summary>
    protected void showAll(float from, float to)
    {
        for (var position = from; position <= to; position += 1000 / 60f) show(position);
    }
}
