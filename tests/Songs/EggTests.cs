/*
 * Breaks pieces off the boss's foreground by name and follows the caterpillar that comes out.
 * ring() builds the boss and plays it to 3000 before a piece is popped. The other test spawns a
 * caterpillar straight from an entry, without a boss.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Songs;

public class EggTests : DrawnStage
{
    static readonly MetaSpawn ENTRY = entry(ModelSpawnEnum.BOSS_FINAL_BOSS_2, 100);

    BossFinal2Foreground ring()
    {
        var boss = create<BossFinal2>(ENTRY);
        boss.logicBackground.createForeground();
        showAll(100, 3000);
        return boss.logicBackground.fxForeground!;
    }

    [Theory]
    [InlineData("upMc0", 0, 1)]
    [InlineData("rightMc2", -1, 0)]
    public void a_piece_breaks_and_something_crawls_into_the_view(string piece, int x, int y)
    {
        var frame = ring();
        frame.popEggByName(piece);
        show(3020);
        var egg = Assert.Single(frame.allEggs);
        Assert.False(egg.logicPart.visual.visible);
        // 3.0 is a tolerance, so 22 to 28 shots pass.
        Assert.Equal(25, scene.enemyManager.actorList.OfType<BossFinal2Ammo>().Distinct().Count(), 3.0);
        var caterpillar = scene.enemyManager.actorList.OfType<BossFinal2Caterpillar>().Single();
        var (startX, startY) = (caterpillar.px, caterpillar.py);
        showAll(3040, 4040);
        // Projects the travel on the expected direction: for (-1, 0), a move from px 300 to 50
        // counts as 250.
        Assert.InRange((caterpillar.px - startX) * x + (caterpillar.py - startY) * y, 200, 310);
        Assert.True(egg.caterpillarGoingOut);
        showAll(4040, 5700);
        Assert.False(egg.caterpillarGoingOut);
        // a piece breaks once
        frame.popEggByName(piece);
        Assert.Single(frame.allEggs);
        frame.destroy();
        Assert.True(egg.destroyed);
    }

    [Fact]
    public void a_song_lets_it_crawl_from_anywhere()
    {
        var alone = create<BossFinal2Caterpillar>(at(entry(ModelSpawnEnum.BOSS_FINAL_BOSS_2_CATERPILLAR, 100), 300, 200));
        Assert.Equal((7, 15, 100, 0), (alone.speed, alone.rotSpeed, alone.wiggleAngle, alone.rotationBase));
        // Places count from the middle of the view: 300 - 640 = -340 and 200 - 360 = -160.
        Assert.Equal((-340, -160), (alone.px, alone.py));
    }
}
