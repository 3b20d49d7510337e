/*
 * Binds the names that songs use for attacks, effects and camera moves to the code behind them.
 * Each row of TABLE holds a name, a factory that takes no arguments and returns a Spawn, and for
 * some rows a static forecast. What sets one throw apart from the next comes afterwards through
 * applyParams, as Laser4 and Pills show, so a factory has to leave its spawn complete with
 * defaults. The static forecast works from a Forecast alone, so it can describe the danger before
 * the spawn exists.
 */
namespace Qvx.Game;

/// <summary>
/// Everything that songs can throw. A new attack is a class and a row here, a row in ModelSpawnEnum and one for its clip in ModelFlashAnimationEnum,
/// its art (Contracts.txt and HazardDrawings in assets/Art/Hazards), and a word for songs in LevelSheet.
/// </summary>
public static class HazardSpawns
{
    /// <summary>
    /// The rows store the methods without calling them, so filling the table builds no spawn. The
    /// key is the word a song must match, not the class name: Beam leads to BeamOnCamEdge while
    /// BeamFromAnywhere leads to Beam, and ExplodiongSpikes has to keep its spelling for as long as
    /// songs use it. Two rows can share a class, as RoundSpikes and RoundSpikesUnder do with one
    /// forecast and two factories. A row of two items, such as Pills, gives no forecast.
    /// </summary>
    public static readonly SpawnTable TABLE = new()
    {
        // beams
        { "Beam", BeamOnCamEdge.createBeamOnCamEdge, BeamOnCamEdge.foretell },
        { "BeamFromAnywhere", Beam.createBeam, Beam.foretell },
        { "BeamGroup", BeamGroup.create, BeamGroup.foretell },
        { "BeamMoving", BeamMoving.create, BeamMoving.foretell },
        { "BeamBorderless", BeamBorderless.createBeam, BeamBorderless.foretell },

        // walls
        { "Wall", Wall.createWall, Wall.foretell },
        { "WallWithRoundTop", WallRoundGoesTowardsPlayer.create },
        { "WallWithRound", WallRoundGoesTowardsPlayer2.createTowardP2 },
        { "WallRoundGoesTowardsPlayerOnMsg", WallRoundGoesTowardsPlayerOnMsg.create },

        // things at a place
        { "BlackHole", BlackHole.create, BlackHole.foretell },
        { "Square", Square.create, Square.foretell },
        { "SquareAppearStay", SquareAppearStay.create, SquareAppearStay.foretell },
        { "SquareCorner", SquareCorner.create },
        { "SquareWave", SquareWave.create },
        { "SquareWaveMsg", SquareWaveMsg.create },
        { "RoundSpikes", RoundSpikes.create, RoundSpikes.foretell },
        { "RoundSpikesUnder", RoundSpikes.createUnder, RoundSpikes.foretell },
        { "Laser4", Laser4.create, Laser4.foretell },
        { "LazerRotate", LazerRotate.create, LazerRotate.foretell },
        { "SawOnRail", SawOnRail.create },
        { "Wheel", Wheel.create },
        { "Giant", Giant.create },

        // what comes alive
        { "FlameThrower", FlameThrower.create },
        { "ExplodiongSpikes", ExplodingSpikes.create },
        { "ExplodingSpikesBig", ExplodingSpikesBig.create },
        { "TriangleShoot", TriangleShoot.create },
        { "TriangleSquid", TriangleSquid.create },
        { "PyramidSnake", PyramidSnake.create },
        { "Pills", Pills.create },
        { "onTheRunGo", OnTheRun_Go.create },
        { "SpikeBar", OnTheRun_Spike.create },
        { "TutorialWallOfSpikes", TutorialWallOfSpikes.create },

        // blasts, and what closes in
        { "Bomb", Bomb.create },
        { "BombShockwave", BombShockwavePart.create, BombShockwavePart.foretell },
        { "BombShockwaveGroup", BombShockwaveGroup.create },
        { "Shockwave", Shockwave.create },
        { "RingShrink", RingShrink.create },
        { "BorderAppearSlow", BorderAppearSlow.create },
        { "CircleFromEdges", CircleFromEdges.create },

        // what moves others
        { "PivotRotate", RotateSpawnPivot.create },
        { "PivotRotatePos", RotateSpawnPivotPos.create },
        { "applyEaseing", EaseSpawn.create },
        { "EffectSendToBackFront", EffectSendToBackFront.create },
        { "EffectGrav", ApplyGravToAllEnemy.create },
        { "EffectVelocity", ApplyVelocityToAllEnemy.create },

        // the camera
        { "CamBeatEffect", CamBeatEffect.create },
        { "CamBeatShake", CamShakeEffect.create },
        { "CamPos", CamPosEffect.create },
        { "CamMove", CamMoveEffect.create },
        { "CamBReath", FxCamBreath.create },
    };
}
