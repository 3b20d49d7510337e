/*
 * Ties the names of effects and attacks to the static methods that make them. Each entry gives a
 * text key and a create method, and some add a foretell method from the same class or a related
 * one. The initialiser hands over references to these methods without calling them, so filling the
 * table creates no effects. The table is filled once, when the static field is initialised, and
 * the field is not assigned again.
 */
namespace Qvx.Game;

/// <summary>What songs show, and the attacks that grow out of it.</summary>
public static class EffectSpawns
{
    /// <summary>
    /// The keys are plain text and need not resemble the class: dnaLine leads to FxDNALine, and
    /// boneEnemy to FxBoneSkeletonBeam. A class can therefore be renamed without touching its key,
    /// but data that uses a key breaks if the key changes, including its mix of capitals.
    /// FxSquareLineRounded borrows the foretell of FxSquareLine, so a change there affects both
    /// entries. A new effect needs a line here with a create method of the same form as the others;
    /// foretell is left out where there is none, as for FxSquareLine2.
    /// </summary>
    public static readonly SpawnTable TABLE = new()
    {
        // pieces that appear, alone and in lines
        { "FxSquareAppearStayPreParadise", FxSquareAppearPreParadise.create, FxSquareAppearPreParadise.foretell },
        { "FxSquareLine", FxSquareLine.create, FxSquareLine.foretell },
        { "FxSquareLineRounded", FxSquareLineRounded.create, FxSquareLine.foretell },
        { "FxSquareLine2", FxSquareLine2.create },
        { "fxLineOfRoundSpikes", FxLineOfRoundSpikes.create, FxLineOfRoundSpikes.foretell },
        { "fxLineDragon", FxLineDragon.create, FxLineDragon.foretell },
        { "dnaLine", FxDNALine.create },
        { "HexagonLine", FxHexagonLine.create },

        // what dances with the music
        { "Equalizer", FxEqualizer.create },
        { "EqualizerAnim", FxEqualizerAnim.create },
        { "FxSpectrumBar", FxSpectrumBar.create },
        { "fxPiston", FxPiston.create, FxPiston.foretell },
        { "fxPlus", FxPlus.create },

        // what bursts and streams
        { "fxBubble", FxBubble.create },
        { "FxAvalanche", FxAvalanche.create },
        { "FxShootingStar", FxShootingStar.create },

        { "boneEnemy", FxBoneSkeletonBeam.create },
        { "FxChaosgame", FxChaosGame.create },
        { "FxDerirCannon", FxDerirCannon.create },
        { "FxDerirDiamond", FxDerirDiamond.create },
        { "FxLunarWhale", FxLunarWhale.create, FxLunarWhale.foretell },
        { "FxLunarWhaleExplosion", FxLunarWhaleExplosion.create },
        { "FxLunarWhaleBar", FxLunarWhaleBar.create, FxLunarWhaleBar.foretell },

        // pieces that come by the beat
        { "FxVardumCheckerSquare", FxVardumCheckerSquare.create, FxVardumCheckerSquare.foretell },
        { "FxVardumCheckerSquareWall", FxVardumCheckerSquareWall.create },
        { "FxVardumMidBoss", FxVardumMidBoss.create },
        { "FxCitySkiesDiamond", FxCitySkiesDiamond.create },
        { "LastTileSpikeBar", LastTile_Spike.create, LastTile_Spike.foretell },

        // places
        { "FxIntoTheZoneBack", FxIntoTheZoneBack.create },
        { "FxIntoTheZoneSquareIn", FxIntoTheZoneSquareIn.create },
        { "DavezezStage", FxDavezezStage.create },
        { "DavezezStageEnd", FxDavezezStageEnd.create },
        { "DavezezRoomMsg", DavezezRoomMsg.create },
        { "FxTryThisStage", FxTryThisStage.create },
        { "FxTryThisIntro", FxTryThisIntro.create },
        { "TryThisBlackHole", TryThisBlackHole.create },
        { "TryThisBlackHoleMsg", TryThisBlackHoleMsg.create },

        // water, and what splashes in it
        { "CavernWater", FxSubstepWaterSpawn.create },
        { "QOLWater", FxQOLWaterSpawn.create },
        { "SubStepBeam", SubStepBeam.create },
        { "SubStepWall", SubStepWall.create },
        { "substepDrop", FxSubstepDrop.create },

        // for bosses
        { "FxBoss2Outro", FxBoss2Outro.create },
        { "fxBossFinal2Vine", FxBossFinalVine.create },
        { "fxBossFinal3Intro", FxBossFinal3Intro.create },

        // around the view
        { "borderHardcore", FxBorderHardcore.create },
        { "TextOnBottom", FxTextOnBottom.create },
    };
}
