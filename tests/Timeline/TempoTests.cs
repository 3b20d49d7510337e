/*
 * Covers what changes the music's speed and what listens to its position: slow motion, glitches,
 * beats, the map's follower and the level preview. The tempo cases let a scheduler create the
 * effects and sample `playbackSpeed` step by step. The others create the component themselves, set
 * the position and update by hand.
 */
namespace Qvx.Tests.Timeline;

public class TempoTests : SongStage
{
    /// <summary>
    /// Runs the given number of steps, 1 ms of music each, and keeps the speed after each one. The
    /// music starts at 0 again with each call, while step time runs on.
    /// </summary>
    float[] speeds(int steps)
    {
        var speeds = new float[steps];
        for (var i = 0; i < steps; i++)
        {
            step(i);
            speeds[i] = music.playbackSpeed;
        }
        return speeds;
    }

    [Fact]
    public void Slow_motion_takes_the_game_along_and_ends_at_full_speed()
    {
        play(entry(ModelSpawnEnum.SLOW_DOWN_EFFECT, 0));
        var speed = speeds(100);
        Assert.Equal(0.03f, speed[^1], 0.0001f);
        Assert.Equal(0.03f, GameSpeed.speed, 0.0001f);
        // The music gets no further than 79 ms here, so the effect must run on step time to reach
        // its end.
        speeds(80);
        Assert.Equal((1, 1, 0), (music.playbackSpeed, GameSpeed.speed, count<SlowDownEffect>()));
    }

    [Fact]
    public void A_glitch_finds_back_to_the_tempo()
    {
        var glitch = entry(ModelSpawnEnum.GLITCH_MUSIC_EFFECT, 0);
        glitch.metaParams.setNumberToParam(ModelParamEnum.SPEED, -3);
        play(glitch);
        var speed = speeds(80);
        Assert.Contains(-3, speed);
        Assert.Equal((1, 0), (speed[^1], count<GlitchMusicEffect>()));
    }

    /// <summary>
    /// Both effects bend the music's speed at once, and sweeping them away in mid-course has to
    /// bring back full speed for the music and the game.
    /// </summary>
    [Fact]
    public void What_bends_the_tempo_gives_it_back_when_it_is_swept_away()
    {
        play(entry(ModelSpawnEnum.SLOW_DOWN_EFFECT, 0), entry(ModelSpawnEnum.GLITCH_MUSIC_EFFECT, 0));
        speeds(30);
        LogicSpawnCreator.destroyAllEnemies(false);
        Assert.Equal((1, 1), (music.playbackSpeed, GameSpeed.speed));

        play(entry(ModelSpawnEnum.SLOW_DOWN_EFFECT, 0));
        speeds(30);
        var slow = GameSpeed.speed;
        // From here on the running effect must neither overwrite the speeds set below nor restore
        // them when it is destroyed. That is why `slow` is still there at the end.
        scene.logicManager.actorList[0].addComponent(new SlowDownMusic(null));
        // what began before a wipe leaves the speeds to the rewind
        (GameSpeed.speed, music.playbackSpeed) = (-6, -3);
        speeds(1);
        Assert.Equal((-6, -3), (GameSpeed.speed, music.playbackSpeed));
        GameSpeed.speed = slow;
        LogicSpawnCreator.destroyAllEnemies(false);
        Assert.Equal(slow, GameSpeed.speed);
    }

    /// <summary>
    /// Beats lie about 611 ms apart and an update reports one at most. The jump to 1850 passes two,
    /// so it takes two updates to get from 2 to 4, and the third adds nothing.
    /// </summary>
    [Fact]
    public void Beats_follow_the_music_also_when_it_starts_again()
    {
        var beats = 0;
        var actor = new Actor();
        var beat = actor.addComponent(new LogicCallbackOnBeatOnSfx(JukeBox.currentMusicComponent!) { callback = new Callback(() => beats++) });
        int[] expected = [1, 1, 2, 3, 4, 4];
        float[] times = [0, 610, 611, 1850, 1850, 1850];
        Assert.Equal(expected, times.Select(time =>
        {
            music.position = time;
            actor.update();
            return beats;
        }));
        // Going back starts the count at the first beat again and reports it.
        music.position = 10;
        actor.update();
        Assert.Equal((5, 0, 611), (beats, beat.lastBeat, beat.nextBeat));
    }

    [Fact]
    public void A_map_hears_of_the_entries_of_the_song_it_plays()
    {
        var level = ModelStoryCheckpointEnum.TUTO_1;
        level.SetMetaSong(new MetaSong([entry(ModelSpawnEnum.BOMB, 100), entry(ModelSpawnEnum.WALL, 200), entry(ModelSpawnEnum.BEAT, 300)]));
        var heard = "";
        var follower = new LogicCheckForMetaSpawnMap(music, level);
        follower.callbackOnMetaSpawn = new Callback(() => heard += follower.lastMetaSpawn!.modelSpawn.id + " ");
        // 250 passes two entries in one update and both are reported. 20 goes back before the
        // first, so the bomb is heard again at 150.
        foreach (var time in new float[] { 50, 250, 260, 20, 150 })
        {
            music.position = time;
            follower.update();
        }
        Assert.Equal("Bomb Wall Bomb ", heard);
        music.position = 299;
        // Moves the follower on in silence: the wall at 200 is not reported. An entry right at the
        // new position, as at 300, is.
        follower.resetToCurrentPosition();
        music.position = 300;
        follower.update();
        Assert.Equal("Bomb Wall Bomb Beat ", heard);
        // The level is a shared static, so the song is taken off again for the tests that follow.
        level.SetMetaSong(null);
    }

    [Fact]
    public void A_level_without_a_preview_is_silent()
    {
        // No preview can be found in this folder, and playing, updating, stopping and fading must
        // all get by without one.
        AssetManager.baseFolder = "no such folder";
        var preview = new LogicSpawnCreatorPreview();
        preview.play(ModelStoryCheckpointEnum.EXTRA_1);
        preview.update();
        preview.stop();
        Assert.Same(ModelStoryCheckpointEnum.EXTRA_1, preview.getCurrentSong());
        preview.fadeToStop(30);
        Assert.Null(ModelStoryCheckpointEnum.EXTRA_1.previewSound);
        preview.destroy();
        Assert.True(preview.getCurrentSong().isNull);
    }
}
