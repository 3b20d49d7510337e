/*
 * Checks who holds a song while it loads, plays and fades. LogicMap_Music.create gives the same
 * controller for a song until that is destroyed, load runs steps until its clip has come, and
 * fadeToDestroy lets both go. Songs are shared static objects, so what a test changes in one is
 * seen by whoever uses it next.
 */
using Song = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Ui;

public class MenuMusicTests : ScreenStage
{
    static readonly ModelStoryCheckpoint THEME = Song.MUSIC_QVXTHEME;

    void load(LogicMap_Music music)
    {
        for (var i = 0; i < 2000 && !music.isAssetLoaded; i++)
        {
            run(1);
            // Loading runs in real time beside the steps, so the loop sleeps too; it gives up
            // after 2000 rounds.
            Thread.Sleep(1);
        }
        Assert.True(music.isAssetLoaded);
    }

    [Fact]
    public void A_song_has_one_controller_that_tells_its_beats()
    {
        GameSpeed.speed = 1;
        int first = 0, second = 0;
        LogicMap_Music.create(THEME, new Callback(() => first++));
        // The second call returns the controller already there and its callback replaces the
        // first, which is why first stays 0.
        var music = LogicMap_Music.create(THEME, new Callback(() => second++));
        music.fadeIn();
        load(music);
        Assert.Equal((0, true), (music.getVolume(), music.musicComponent!.sfxViewDynamic.isPlaying));
        run(300);
        Assert.Equal((0, 1), (first, music.getVolume()));
        Assert.InRange(second, 5, 40);

        music.musicComponent.sfxViewDynamic.position = 10_000;
        // 150 frames take 2000 off the position, from 10,000 to 8000.
        music.pushMusicByFrame(-150);
        Assert.Equal(8000, music.getPosition(), 20f);
        Assert.Same(music, LogicMap_Music.create(THEME));
        music.fadeToDestroy(10);
        run(12);
        Assert.NotSame(music, LogicMap_Music.create(THEME));
        Assert.Null(THEME.audioClip);
    }

    [Fact]
    public void Music_that_is_missing_is_silence_that_goes_on()
    {
        var music = LogicMap_Music.create(Song.FAKE_SONG_VOLCAN_EXIT_TRIANGLE);
        music.playIfStopped();
        load(music);
        run(60);
        Assert.InRange(music.getPosition(), 900, 1100);
    }

    /// <summary>Maps ask for songs that they may never play.</summary>
    [Fact]
    public void A_level_lets_go_of_songs_that_nobody_plays()
    {
        var (played, idle, next) = (Song.TUTO_1, Song.MUSIC_STORY_AMBIANCE_INTENSE, Song.TUTO_2);
        load(LogicMap_Music.create(THEME));
        foreach (var song in new[] { played, idle, next }) song.SetAudioClip(SoundClip.Silent(1000, 1000));
        next.isLoading = true;
        LogicMap_Music.unloadIdleSongs(played);
        Assert.Null(idle.audioClip);
        // THEME stays because its controller lives, played because it is named, next because it is
        // loading.
        Assert.All([THEME, played, next], song => Assert.NotNull(song.audioClip));
        next.isLoading = false;
    }

    [Fact]
    public void What_is_given_up_early_never_plays()
    {
        var music = LogicMap_Music.create(THEME);
        music.playIfStopped();
        run(1);
        music.fadeToDestroy();
        run(200);
        // Time for a late load to arrive, which must then be ignored.
        Thread.Sleep(300);
        run(2);
        Assert.Equal((false, 0), (music.isAssetLoaded, JukeBox.allDynamicMusics.length));
    }
}
