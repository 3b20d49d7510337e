/*
 * Pins the sizes of the song enums, so that an entry added or removed shows up here, and checks
 * that the log names no duplicate.
 */
namespace Qvx.Tests.Timeline;

public class SongCatalogueTests
{
    [Fact]
    public void Stored_places_and_ids_hold()
    {
        Assert.Equal((177, 93, 81, 53, 116, 53, 24), (
            ModelSpawnEnum.ALL.length, ModelParamEnum.getNum(), ModelSoundTrackEnum.ALL.length, ModelSongAlbumEnum.getNum(),
            ModelStoryCheckpointEnum.getNum(), ModelStoryCheckpointEnum.ALL_MULTI.length, ModelStoryCheckpointEnum.ALL_EXTRA.length));
        Assert.DoesNotContain(Log.Recent, m => m.Text.Contains("Duplicate"));
    }
}
