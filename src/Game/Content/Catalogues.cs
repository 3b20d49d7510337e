using System.Runtime.CompilerServices;

namespace Qvx.Game;

/// <summary>Fills the tables of songs and levels at the start, so that no song that is read in the background meets a half-filled one.</summary>
static class Catalogues
{
    static readonly Type[] ALL = [
        typeof(ModelFlashAnimationEnum), typeof(ModelSoundEnum), typeof(ModelSpawnEnum), typeof(ModelStoryCheckpointEnum),
        typeof(ModelRequirementPartyEnum)];

    /// <summary>Each brings the tables that it refers to.</summary>
    public static void fill()
    {
        foreach (var table in ALL) RuntimeHelpers.RunClassConstructor(table.TypeHandle);
    }
}
