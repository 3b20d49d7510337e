namespace Qvx.Game;

/// <summary>The one table from the id of a spawn type to what makes its actor. A new attack is one class and one row here.</summary>
public static class SpawnFactories
{
    static readonly HashSet<string> missing = [];

    static readonly Dictionary<string, Func<Spawn>> table = new()
    {
        // messages, tempo and other helpers of the timeline
        ["CheckPoint"] = CheckPoint.create,
        ["SpawnMsg"] = SpawnMessage.create,
        ["Warning"] = Warning.create,
        ["EffectDeleteAll"] = DeleteAllSpawn.create,
        ["TrailEffect"] = SpawnTrailEffect.create,
        ["EnemyGroupCreator"] = EnemyGroupCreator.create,
        ["GlitchMusicEffect"] = GlitchMusicEffect.create,
        ["SlowDownEffect"] = SlowDownEffect.create,
        ["Beat"] = BeatHelper.create,
        ["PreviewBeat1"] = BeatHelper.create,
        ["PreviewBeat2"] = BeatHelper.create,
        ["PreviewBeat3"] = BeatHelper.create,

        // beams and walls
        ["Beam"] = BeamOnCamEdge.createBeamOnCamEdge,
        ["BeamFromAnywhere"] = Beam.createBeam,
        ["BeamGroup"] = BeamGroup.create,
        ["BeamMoving"] = BeamMoving.create,
        ["BeamBorderless"] = BeamBorderless.createBeam,

        ["Wall"] = Wall.createWall,
        ["WallWithRoundTop"] = WallRoundGoesTowardsPlayer.create,
        ["WallWithRound"] = WallRoundGoesTowardsPlayer2.createTowardP2,
        ["WallRoundGoesTowardsPlayerOnMsg"] = WallRoundGoesTowardsPlayerOnMsg.create,
        ["BlackHole"] = BlackHole.create,
        ["Square"] = Square.create,
        ["SquareAppearStay"] = SquareAppearStay.create,
        ["SquareCorner"] = SquareCorner.create,
        ["RoundSpikes"] = RoundSpikes.create,
        ["RoundSpikesUnder"] = RoundSpikes.createUnder,
    };

    /// <summary>A song with a type that has no class plays on without it.</summary>
    public static Spawn? create(string id)
    {
        if (table.TryGetValue(id, out var factory)) return factory();
        if (missing.Add(id)) Log.Warn($"Nothing makes a \"{id}\" yet");
        return null;
    }
}
