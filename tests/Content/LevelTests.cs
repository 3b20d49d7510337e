/*
 * Pins what the story checkpoints and sound tracks say about themselves: ids, positions, asset
 * names and special cases. Checkpoint rows lead to their track, from which the names of music and
 * level files are taken. The expected numbers and texts are written out, so a change in the tables
 * has to be made here too. One test also changes a row, by giving it a song and music.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;
using Track = Qvx.Game.ModelSoundTrackEnum;

namespace Qvx.Tests.Content;

public class LevelTests
{
    public LevelTests() => GameStatics.reset();

    [Fact]
    public void Saves_and_packets_find_their_rows()
    {
        Assert.Equal("Eight Left Feet", Track.ALL[80].id);
        // These numbers are not positions: 7 belongs to the row at index 0 and 123 to the one at
        // 115. Unknown numbers give a row with an empty id instead of failing.
        Assert.Equal(["", "storyAmbianceIsland", "", "extraQZUpdate_4", ""], new ushort[] { 1, 7, 8, 123, ushort.MaxValue }.Select(n => getFromNId(n).id));
        Assert.Equal(["storyAmbianceIsland", "promo_1", "tuto_0", "extra1", "extraQZUpdate_4"], new[] { 0, 19, 46, 92, 115 }.Select(i => getFromIndex(i).id));
        Assert.Equal((0, 115), (getIndexOf(MUSIC_STORY_AMBIANCE_ISLAND), getIndexOf(EXTRA_QZ_4)));
        Assert.Equal(["promo_1", "promo_2", "promo_2I", "extra4", "extra5"], getSongForDemo().toArray().Select(row => row.id));
        // Even the null track leads to a checkpoint, so callers cannot take the result as proof of
        // a real song.
        Assert.Same(FAKE_SONG_1ST_TRIANGLE_CUTSCENE, getFromSoundtrack(Track.NULL));
    }

    [Fact]
    public void Every_track_has_a_title_of_its_own_and_credits()
    {
        var tracks = Track.ALL.toArray();
        Assert.Equal(tracks.Length, tracks.Select(track => track.id).Distinct().Count());
        // The leading space keeps the two ids apart, which the check for distinct ids above
        // depends on.
        Assert.Equal(" " + Track.CHRONOS.id, Track.CHRONOS_WITH_TEXT.id);
        Assert.DoesNotContain(tracks, track => track.name != track.id!.ToUpperInvariant() || track.artist == "");
        Assert.Equal(5, tracks.Count(track => track.modelAlbum.isNull));
        // Icons do not follow from places by one rule: 34 gives 35, but 36 gives 36, and 35 has a
        // number of its own.
        Assert.Equal((35, 999, 36, 52), (icon(34), icon(35), icon(36), icon(52)));

        static int icon(int place) => ModelSongAlbumEnum.getFromIndex(place).icon;
    }

    [Fact]
    public void Assets_have_the_names_of_their_tracks()
    {
        Assert.Equal(
            ("levels/MUSIC_CHRONOS", "mus_chronos", "QVXHRD_MUSIC_CHRONOS"),
            (TUTO_1.GetAssetBundlePath(), TUTO_1.mp3Url, TUTO_1.hardLevelEditorFileUrl));
        Assert.Equal("music_story/music_story_paradise", MUSIC_STORY_PARADISE.GetAssetBundlePath());
        // File names cannot be worked out from the names of the fields.
        Assert.Equal(("MUSIC_ZAQ_2021", "mus_industry_ambience"), (Track.INTERLACED.levelEditorFileUrl, Track.MUSIC_INDUSTRY.mp3Url));
    }

    [Fact]
    public void Rows_know_what_is_special_about_them()
    {
        Assert.Equal(15, Track.ALL.toArray().Count(track => track.forceBackgroundAsBlack()));
        Assert.False(Track.NULL.forceBackgroundAsBlack() || Track.NULL.isMissingSong() || Track.CHRONOS_WITH_TEXT.isDemoSong());
        Assert.Equal((10, 10, 8, 11), (PROMO_3C.getFrameOfWorld(), EXTRA_QZ_1.getFrameOfWorld(), EXTRA_1.getFrameOfWorld(), CAVERN_1.getFrameOfWorld()));
        // A length of -1 means that the row has none of its own.
        Assert.Equal(
            (128_800, 109_000, -1),
            (PROMO_3B.getLengthOfSpecialSongManual(), VOLCAN_ENTRY_BARRACUDA.getLengthOfSpecialSongManual(), TUTO_1.getLengthOfSpecialSongManual()));
        Assert.True(EXTRA_UPDATE_1_4_1.isExtra() && !EXTRA_UPDATE_1_4_1.isExtraAndLocked() && EXTRA_1.isExtraAndLocked());
    }

    [Fact]
    public void A_level_is_loaded_with_song_and_music_and_says_when_that_cannot_be()
    {
        TUTO_1.SetMetaSong(new MetaSong([]));
        // A song alone is not enough, as the music is still missing.
        Assert.False(TUTO_1.isAssetsLoaded());
        TUTO_1.SetAudioClip("no music");
        Assert.True(TUTO_1.hasLoadFailed && !TUTO_1.isAssetsLoaded());
        // The row is static and outlives this test; taking both parts away must also take back the
        // failure.
        TUTO_1.SetMetaSong(null);
        TUTO_1.SetAudioClip(null);
        Assert.False(TUTO_1.hasLoadFailed);
    }
}
