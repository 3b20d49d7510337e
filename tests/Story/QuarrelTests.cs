/*
 * Plays the ending of Paradise from the crash of the bridge to the map that is left of it, then
 * checks the name card and that map's way to the boss. Scenes are timed by the position of the
 * boss track and not by steps, so the tests wait for a scene and then read where the song stands.
 * The bang helper brings the map to the starting point, and it needs the loaded track before it
 * may crash anything. Each test case has its own game, opened by the field and closed by Dispose.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Story;

/// <summary>From the bang on the bridge to what is left of Paradise: everything follows one song.</summary>
public sealed class QuarrelTests : IDisposable
{
    readonly MapGame game = new(ModelMapEnum.MAP_PARADISE);

    static LogicMapParadise map => (LogicMapParadise)MapGame.Map;
    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Waits for the track because the scenes that follow are measured on it, then crashes the
    /// bridge before the player, in the order of the story.
    /// </summary>
    void bang()
    {
        game.RunUntil(() => map.logicMusic.musicParadiseBoss != null, "the music is there");
        map.bridge.Show();
        map.onCrashBridge();
        map.onCrashPlayer();
    }

    public enum Song { Whole, TooShort, Missing }

    [Theory]
    [InlineData(Song.Whole)]
    [InlineData(Song.TooShort)]
    [InlineData(Song.Missing)]
    public void Every_scene_has_its_time_before_the_song_is_over(Song song)
    {
        // The first load has to be over before the clip is exchanged, or it could put the whole
        // song back.
        game.RunUntil(() => map.logicMusic.musicParadiseBoss != null, "the music is there");
        if (song != Song.Whole)
        {
            // The order matters: the old tracks stop, the clip is exchanged, and only then does
            // the load callback build tracks from it.
            map.logicMusic.stopAllMusic();
            MUSIC_STORY_PARADISE_BOSS.SetAudioClip(song == Song.TooShort ? new SoundClip(1000, 60_000) : null);
            map.logicMusic.onAsssetLoaded();
        }
        bang();
        float position() => map.logicMusic.musicParadiseBoss!.sfxViewDynamic.position;
        // Returns the song position at the step where the condition first holds. The same windows
        // apply to all three songs, so the position must also advance past the end of a short clip
        // and without any clip.
        float when(Func<bool> isReached, string what)
        {
            game.RunUntil(isReached, what);
            return position();
        }
        MovieClip rescue = map.get("anim_Friend_SaveYou"), sign = map.get("anim_designBy"), tree = map.get("animBrokeTree"), land = map.clip;
        // Each wait begins where the last one ended, so a scene that came too early would be read
        // at a position before its window and fail.
        Assert.InRange(when(() => rescue.currentFrame >= 824, "the friend is there"), 66_500, 69_500);
        game.RunUntil(() => map.friendIdleWater.renderComponent!.animView.anim!.visible, "it swims away");
        // The swimming friend takes the place of the one in the rescue clip; both visible would
        // show it twice.
        Assert.False(rescue.visible);
        Assert.InRange(when(() => sign.currentFrame > 1, "the press looks for its name"), 81_000, 82_700);
        Assert.InRange(when(() => tree.currentFrame > 1, "the press takes the tree"), 87_500, 89_600);
        Assert.InRange(when(() => !land.visible, "everything is white"), 98_000, 100_550);
        Assert.False(MapGame.Navigation.enabled);
        game.RunUntil(() => UI_Map.current!.modelMap.isEquals(ModelMapEnum.MAP_PARADISE_NEW_GAME), "what is left opens");
        // The credits count as a song that was entered and completed, so the story can go on from
        // them.
        Assert.True(story.metaSongGroup.getMetaLevelFromOnModel(FAKE_SONG_PARADISE_CREDITS).isCompleted());
        Assert.True(story.lastEnteredSong.isEquals(FAKE_SONG_PARADISE_CREDITS));
        game.RunUntil(() => MUSIC_STORY_PARADISE.audioClip == null && MUSIC_STORY_PARADISE_BOSS.audioClip == null, "nobody keeps its songs", 60);
    }

    [Fact]
    public void A_name_card_shows_everybody_once_and_begins_again()
    {
        var card = map.logicMusicByFx;
        Assert.Equal(card.list.Distinct(), card.list);
        Assert.DoesNotContain(ModelSoundTrackEnum.MISSING_SONG.artist.ToUpperInvariant(), card.list);
        var text = (TextField)map.get("anim_musicBy").getChildByPath("artistMc>txt")!;
        var shown = new List<string>();
        // One round more than there are names, and the text is read before each switch: A, B, C
        // must give A, B, C, A.
        for (var beat = 0; beat <= card.list.Count; beat++)
        {
            shown.Add(text.text);
            card.switchAndDance();
        }
        Assert.Equal([.. card.list, card.list[0]], shown);
    }

    /// <summary>The way to the press opens once, and there is none back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_left_of_paradise_leads_only_to_the_boss(bool isBackFromBoss)
    {
        // Set before the switch, because the map decides from it while opening whether the hero
        // arrives or comes back.
        story.lastEnteredSong = isBackFromBoss ? PARADISE_BOSS : FAKE_SONG_PARADISE_CREDITS;
        UI_Map.current!.SwitchMap(ModelMapEnum.MAP_PARADISE_NEW_GAME, 0);
        MetaMapNode node(int i) => MapGame.Node("nodeParadiseNewGame" + i);
        game.RunUntil(() => UI_Map.current.logicMap is LogicMapParadiseNewGame { actor: not null }, "it opens", 100);
        var steps = 0;
        // The first half is true at every call and is there to count; coming back must take under
        // 500 steps, the first arrival more.
        game.RunUntil(() => ++steps > 0 && MapGame.IsOn(node(isBackFromBoss ? 2 : 1)), "the hero may go", 1500);
        Assert.Equal(isBackFromBoss, steps < 500);
        Assert.True(MapGame.Hero.renderComponent!.animView.anim!.visible);
        if (isBackFromBoss)
        {
            game.Press(Key.Left);
            game.RunUntil(() => MapGame.IsOn(node(1)), "back one step", 300);
        }
        // At the first node the same key must do nothing, even after 60 steps.
        game.Press(Key.Left);
        game.Run(60);
        Assert.True(MapGame.IsOn(node(1)));
    }
}
