/*
 * Maps the names of spawns to the functions that make them, grouped by song. An entry holds a name
 * and a create function, and some add a foretell function as a third value. The functions are
 * passed and not called, so filling the table builds no boss.
 */
namespace Qvx.Game;

/// <summary>The bosses and the set pieces of single songs.</summary>
public static class BossSpawns
{
    /// <summary>
    /// The name is the key to look up, and it need not match the class behind it. SpiderLittle
    /// makes a SpiderLittleRope while SpiderLittle2 makes a SpiderLittle, and CavernSpikes makes
    /// the slow spikes while CavernSpikesFast makes CavernSpikes. One class can also serve two
    /// names: bossFinalBoss2 and bossFinalBoss3 both lead to BossFinal2, through different
    /// functions. Check the right-hand side before changing an entry or reusing a name.
    /// </summary>
    public static readonly SpawnTable TABLE = new()
    {
        // FIRST_BLOOM
        { "Boss1", Boss1.create },
        { "Boss1Arm", Boss1Arm.create },
        { "Boss1Spin", Boss1Spin.create },
        { "Boss1HeadGoingDown", Boss1HeadGoingDown.create },
        { "Boss1HeadKarvosk", Boss1HeadKarvosk.create },
        { "Boss1LazerAnim", Boss1LazerAnim.create },

        // BARRACUDA
        { "Boss2", Boss2.create },
        { "Boss2_Atk5", Boss2_Atk5.create },

        // FINAL_BOSS, BREAK_AND_BURN and TILL_ITS_OVER
        { "bossFinalBoss1", BossFinal1.create },
        { "bossFinalBoss2", BossFinal2.create },
        { "bossFinalBoss2Caterpillar", BossFinal2Caterpillar.create },
        { "bossFinalBoss3", BossFinal2.createTillItsOver },

        // NEW_GAME
        { "BossNewGame", BossNewGame.create },

        // SPIDER_BOSS
        { "BossSpider", BossSpider.create },
        { "BossSpiderLaughIn", BossSpiderLaughIn.create },
        { "BossSpiderWalkLeft", BossSpiderWalkLeft.create },
        { "SpiderLittle", SpiderLittleRope.create },
        { "SpiderLittle2", SpiderLittle.create },
        { "SpiderAngry", SpiderAngry.create },
        { "SpiderAnimPancarte", SpiderAnimPancarte.create },
        { "SpiderWebAtk", SpiderWebAtk.create, SpiderWebAtk.foretell },
        { "SpiderCam", SpiderCam.create },
        { "SpiderBG", SpiderBG.create },
        { "SpiderBG_MSG", SpiderBG_MSG.create },

        // a cavern
        { "WaterDrop", CavernWaterDrop.create, CavernWaterDrop.foretell },
        { "WaterDropGolem", CavernWaterDropGolem.create },
        { "CavernSpikes", CavernSpikesSlow.create },
        { "CavernSpikesFast", CavernSpikes.create },
        { "CavernTriangleGlowBunch", CavernTriangleGlowBunch.create },
        { "CavernTriangleLaser", CavernTriangleLaser.create },

        // VIVIVA
        { "VivivaCircle", VivivaCircle.create },

        // HIDDEN_ARENA
        { "RezAderKick", RezAderKick.create, RezAderKick.foretell },
        { "RezAderBicycleKick", RezAderBicycleKick.create },
        { "RezAderUppercut", RezAderUppercut.create, RezAderUppercut.foretell },
        { "RezAderFireball", RezAderFireball.create },

        // CLOSE_TO_ME
        { "bossCloseToMe", BossCloseToMe.create },
        { "bossCloseToMeEnd", BossCloseToMeEnding.create },

        // LYCANTHROPY
        { "bossVolcan", BossVolcan.create },
        { "bossVolcanRoundAtk", BossVolcanRoundAtk.create },
        { "bossVolcanBoneRound", BossVolcanBoneRound.create },
        { "BossVolcanLavaPlatform", LavaPlatform.create },
        { "LavaPlatformAnimated", LavaPlatformAnimated.create },
    };
}
