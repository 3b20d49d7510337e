/*
 * Draws the distant scenery of the land, one symbol for each picture, split over four methods that
 * each fill the document they are given. Every picture starts with on, which opens a plane at its
 * own depth, and shapes are then set on it around the point 0, 0, with negative y going up.
 * ParadiseArt leaves places on the map that bear the names of many of these rows, so the origin
 * here is the point that comes to lie at such a place.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>What one sees behind the isles: each picture is a few things on one sheet, around the place where its sheet meets the water.</summary>
static class ParadiseViews
{
    static Land land => ParadiseArt.Land;

    /// <summary>
    /// The row gives the symbol its name, and that name is what a place on the map must match.
    /// </summary>
    static Plane on(Document book, ModelFlashAnimation row, float depth) => new(book.Symbol(row), land, depth);

    public static void DrawFirst(Document book)
    {
        var coast = on(book, FX_PARADISE_BG_01, 0.5f);
        coast.Tier(-120, -70, 130, 420, 120);
        coast.Cloud(330, -330, 260);
        var sky = on(book, FX_PARADISE_BG_04, 0.45f);
        sky.Cloud(-260, -300, 300, 2);
        sky.Tier(230, -40, 60, 300, 90);
        var dusk = on(book, FX_PARADISE_BG_06, 2.2f);
        // The isle goes in first and the palms after it, so that they stand on it; their x stays
        // near its middle at 180 and their feet a little above its line.
        dusk.Isle(180, 0, 300, 8, true, 0.1f);
        dusk.Palm(120, -4, 150);
        dusk.Palm(250, -2, 100, 1);
        var dark = on(book, FX_PARADISE_BG_08, 3.2f);
        dark.Rock(-60, 30, 260, 6);
        dark.Rock(260, 30, 150, 4, 1);
    }

    public static void DrawSecond(Document book)
    {
        var clouds = on(book, FX_PARADISE_BG_02, 0.4f);
        clouds.Cloud(-420, -360, 220, 1);
        clouds.Cloud(520, -290, 330, 4);
        // where the story goes next
        var far = on(book, FX_PARADISE_BG_03, 0.5f);
        far.Tier(0, -170, 120, 560, 220);
        far.Smoke(10, -180, 150);
        var isle = on(book, FX_PARADISE_BG_05, 1.9f);
        isle.Isle(-300, 0, 260, 8, true, 0.1f);
        isle.Palm(-340, -3, 130);
        isle.Mushroom(-250, -2, 40, 56);
        var last = on(book, FX_PARADISE_BG_07, 2.8f);
        last.Isle(40, 0, 240, 8, false, 0.1f);
        last.Cactus(20, -3, 90);
    }

    public static void DrawThird(Document book)
    {
        var tree = on(book, FX_PARADISE_MOUNTAIN_FORESTTREE, 2.4f);
        tree.Tree(0, 0, 260);
        var grove = on(book, FX_PARADISE_MOUNTAIN_FOREST_02, 2.5f);
        grove.Isle(0, 10, 420, 12, true, 0.1f);
        grove.Palm(-110, 4, 190);
        grove.Palm(90, 6, 130, 2);
        // This picture and the next have no isle, because the map sets them on the isle of the
        // horn; ground drawn here would show there as a second one.
        var island = on(book, FX_PARADISE_MOUNTAIN_FOREST_03, 2.8f);
        island.Palm(0, 0, 280);
        island.Palm(-130, 6, 180, 1);
        var bells = on(book, FX_PARADISE_MOUNTAIN_FOREST_04, 2.8f);
        bells.Palm(60, 0, 300, 2);
        bells.Cactus(-40, 6, 90);
        var forks = on(book, FX_PARADISE_MOUNTAIN_FOREST_05, 2.6f);
        forks.Cactus(-60, 0, 130);
        forks.Cactus(40, 6, 90, 1);
        var horns = on(book, FX_PARADISE_MOUNTAIN_FOREST_06, 2.6f);
        horns.Horn(0, 0, 200, 70, -0.6f);
        horns.Horn(90, 6, 130, 46, 0.6f);
    }

    public static void DrawFourth(Document book)
    {
        // teeth of stone, over whoever waits below
        var roof = on(book, FX_PARADISE_BG_TOPCAVERN, 3.6f);
        // Seven teeth stand 96 apart, from -288 to 288. None is wider than 76, so at least 20
        // stays open between their roots.
        for (var i = 0; i < 7; i++)
        {
            // The draws are taken in turn, first width, then length, then the shift of the tip, so
            // another draw put between them would change the shape of the teeth.
            var chance = new Chance(70, i);
            var (wide, length) = (chance.Between(40, 76), chance.Between(40, 110));
            roof.Put(roof.Blank().Fill(Outline.Polygon(-wide / 2, 0, wide / 2, 0, chance.Between(-8, 8), length).Soft(5), roof.Face), (i - 3) * 96, -14);
        }
        // a hill with a lid and a lever: one could have known
        var hill = on(book, FX_PARADISE_MOUNTAIN_BOSSES, 2);
        hill.Isle(0, 22, 480, 10, true, 0.1f);
        // The body is 300 wide at its foot and 256 at its top, and its foot at 20 ends just above
        // the line of the isle at 22. The lid is filled after it, in the fold tone, so that it
        // stands out against the face.
        hill.Put(hill.Blank().Fill(Outline.Polygon(-150, 20, -128, -150, 128, -150, 150, 20).Soft(16), hill.Face)
            .Fill(Cuts.Out("-130 -160, 90 -236, 150 -276 190 -250 150 -214, 96 -204, 132 -150"), hill.Fold), 0, 0);
        // a step down to the bridge
        on(book, FX_PARADISE_MOUNTAIN_FALAISE, 3.4f).Isle(0, 0, 230, 26, false, 0.3f);
        var grove = on(book, FX_PARADISE_MOUNTAIN_FOREST_01, 2.3f);
        grove.Isle(0, 8, 380, 12, true, 0.1f);
        grove.Palm(-60, 2, 170, 3);
        grove.Mushroom(70, 4, 54, 74);
        on(book, FX_PARADISE_MOUNTAIN_PATCHCAVERN_01, 2.8f).Vine(0, 0, 230);
    }
}
