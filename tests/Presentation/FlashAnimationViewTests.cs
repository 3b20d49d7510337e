/*
 * Checks how a view plays pooled clips on a layer: frame timing, callbacks, switching animations,
 * transforms and reuse. The constructor resets the shared statics, feeds a document with clips of
 * ten, three and one frames to the game, and shows TEN. Tests then call update through frames and
 * compare the frames shown, while callbacks made by note write to log, whose order is part of what
 * is checked.
 */
namespace Qvx.Tests.Presentation;

public class FlashAnimationViewTests
{
    static readonly ModelFla MODEL_FLA = new(0, "TEST", true);
    static readonly ModelFlashAnimation TEN = new("TEN", MODEL_FLA, 1), THREE = new("THREE", MODEL_FLA, 2), ONE = new("ONE", MODEL_FLA, 3);

    readonly FlashSprite layer = new("layer");
    readonly FlashAnimationView view;
    readonly List<string> log = [];

    public FlashAnimationViewTests()
    {
        GameStatics.reset();
        // One update lasts one fixed step, so at 60 fps it advances exactly one frame.
        FlashUtils.lastDeltaTime = EngineTime.STEP;
        var document = new TestDocument();
        document.add("TEN", [.. Enumerable.Range(1, 10).Select(i => "f" + i)]);
        document.add("THREE", "a", "b", "c");
        document.add("ONE", "a");
        // The record has to be in place before setAnim, which builds its clip from it.
        TestGame.start().metaFlaGroup.getMetaFlaFromModel(MODEL_FLA)!.use(document.record);
        view = new FlashAnimationView(layer);
        view.setAnim(TEN);
    }

    Callback note(string text) => new(() => log.Add(text));

    /// <summary>
    /// Reads the frame after each update, so the frame shown before the first one is not in the
    /// result.
    /// </summary>
    string frames(int steps)
    {
        var shown = new List<int>();
        for (var i = 0; i < steps; i++)
        {
            view.update();
            shown.Add(view.getCurrentFrame());
        }
        return string.Join(' ', shown);
    }

    /// <summary>
    /// The fraction of a frame is carried over. At 45 fps each update adds 0.75, so 1.75, 2.5,
    /// 3.25, 4 and 4.75 show as 1 2 3 4 4. At 90 fps 10 goes on to 11.5, which wraps to 1.5 and
    /// shows 1.
    /// </summary>
    [Theory]
    [InlineData(60, "2 3 4 5 6 7 8 9 10 1")]
    [InlineData(30, "1 2 2 3 3 4 4 5 5 6")]
    [InlineData(45, "1 2 3 4 4 5 6 7 7 8")]
    [InlineData(90, "2 4 5 7 8 10 1 3 4 6")]
    [InlineData(120, "3 5 7 9 1 3 5 7 9 1")]
    [InlineData(15, "1 1 1 2 2 2 2 3 3 3")]
    public void Frames_follow_the_frame_rate_in_single_precision(float fps, string expected)
    {
        view.fps = fps;
        Assert.Equal(expected, frames(10));
    }

    [Fact]
    public void The_end_is_told_on_the_last_frame_and_again_on_the_wrap()
    {
        view.setAnim(THREE);
        view.addCallbackOnFrame(note("frame 1"), 1);
        // An end callback is used up when it fires. Adding the next one from inside it must not
        // run that one at once; it waits for the wrap. The frame 1 callback stays silent even
        // though the wrap shows frame 1 again.
        view.addEndCallback(new Callback(() =>
        {
            log.Add("end");
            view.addEndCallback(note("wrap"));
        }));
        Assert.Equal("2 3", frames(2));
        Assert.Equal(["end"], log);
        Assert.Equal("1 2", frames(2));
        Assert.Equal(["end", "wrap"], log);
        Assert.Equal(1, view.loops);
    }

    /// <summary>
    /// Each update that would pass the end still adds to loops: the third and fourth here, hence 2.
    /// </summary>
    [Fact]
    public void A_view_that_does_not_loop_stays_at_the_end_and_counts()
    {
        view.setAnim(THREE);
        view.isLooping = false;
        Assert.Equal("2 3 3 3", frames(4));
        Assert.Equal((2, true), (view.loops, view.isOnLastFrame()));
    }

    [Fact]
    public void One_frame_never_ends()
    {
        view.setAnim(ONE);
        view.addEndCallback(note("end"));
        Assert.Equal("1 1 1", frames(3));
        Assert.Empty(log);
        Assert.False(view.isPlaying);
    }

    [Fact]
    public void Frame_callbacks_fire_newest_first_once_or_on_each_pass()
    {
        view.addCallbackOnFrame(note("once"), 3);
        view.addCallbackOnFrameRepeat(note("always"), 3, true);
        // From frame 1, frame 3 is reached on updates 2, 12 and 22, so the repeating callback runs
        // three times and the other only on the first pass.
        frames(22);
        Assert.Equal(["always", "once", "always", "always"], log);

        log.Clear();
        view.gotoAndPlay(5);
        view.addCallbackOnFrame(note("exactly 3"), 3);
        view.addCallbackOnFrameSameFrameOrGreater(note("3 or later"), 3);
        // These updates start from frame 5 and never meet frame 3, so only the callback that
        // accepts later frames fires, and just once.
        frames(4);
        Assert.Equal(["3 or later"], log);
    }

    [Fact]
    public void A_callback_may_show_another_animation()
    {
        view.addCallbackOnFrame(note("gone with the old one"), 2);
        // Added last, so it runs first. Showing ONE drops the callbacks still waiting on TEN, and
        // the new end callback stays silent because a single frame has no end.
        view.addCallbackOnFrame(new Callback(() =>
        {
            view.setAnim(ONE);
            view.addEndCallback(note("never"));
        }), 2);
        Assert.Equal("1 1", frames(2));
        Assert.Empty(log);
        Assert.Equal(1, layer.numChildren);
    }

    /// <summary>
    /// With timeBased off, the game speed is the number of frames per update, whatever the fps. At
    /// -1 the first update steps back from 1 and wraps to 10.
    /// </summary>
    [Theory]
    [InlineData(0.5f, "1 2 2 3 3 4")]
    [InlineData(0, "1 1 1 1 1 1")]
    [InlineData(2, "3 5 7 9 1 3")]
    [InlineData(-1, "10 9 8 7 6 5")]
    public void The_speed_of_the_game_drives_frames_when_asked(float speed, string expected)
    {
        view.timeBased = false;
        GameSpeed.speed = speed;
        Assert.Equal(expected, frames(6));
    }

    [Fact]
    public void The_shown_animation_goes_on_when_it_is_set_again()
    {
        frames(3);
        var clip = view.anim;
        view.setAnim(TEN);
        Assert.Equal((clip, 4), (view.anim, view.getCurrentFrame()));

        view.setAnim(THREE);
        // The replaced clip leaves the layer for its pool, which is why the same instance comes
        // back below, rewound to frame 1.
        Assert.Null(clip!.parent);
        view.setAnim(TEN);
        Assert.Equal((clip, 1, "TEN"), (view.anim, view.getCurrentFrame(), view.anim!.name));
    }

    /// <summary>
    /// Whole turns are removed, but 360 itself stays 360. The 45 set first is what a value that is
    /// not finite falls back to.
    /// </summary>
    [Theory]
    [InlineData(370, 10)]
    [InlineData(-30, 330)]
    [InlineData(360, 360)]
    [InlineData(float.PositiveInfinity, 45)]
    [InlineData(float.NaN, 45)]
    public void Turns_are_folded_and_nonsense_is_dropped(float rotation, float expected)
    {
        view.rotation = 45;
        view.refresh();
        view.rotation = rotation;
        view.refresh();
        Assert.Equal(expected, view.rotation);
        Assert.Equal(expected, view.anim!.rotation, 0.001f);
    }

    [Fact]
    public void Another_animation_is_shown_where_the_last_one_was_and_turned_as_it_was()
    {
        (view.x, view.y, view.scaleX, view.scaleY, view.rotation) = (7, 8, 2, 3, 180);
        view.refresh();
        view.setAnim(THREE);
        view.refresh();
        var clip = view.anim!;
        // A half turn may be read back with either sign, so only its size is compared.
        Assert.Equal((7, 8, 2, 3, 180), (clip.x, clip.y, clip.scaleX, clip.scaleY, MathF.Round(MathF.Abs(clip.rotation), 2)));
    }

    [Fact]
    public void Pools_fill_ahead_and_hand_out_clean_clips()
    {
        AnimationManager.preloadAnimationBunch(THREE, 5);
        // The count is a level to fill up to, not an amount to add, so asking for 3 after 5 makes
        // no more.
        AnimationManager.preloadAnimationBunch(THREE, 3);
        Assert.Equal(5, AnimationManager.factoryCache.GetNbInCacheById(THREE.index));
        view.setAnim(THREE);
        // TEN went back to its pool when THREE was shown, so its clips are subtracted; of the five
        // THREE clips one is in use.
        Assert.Equal(4, AnimationManager.factoryCache.GetNbInCache() - AnimationManager.factoryCache.GetNbInCacheById(TEN.index));
        var child = view.anim!.firstChild!;
        (child.visible, child.visualColEnabled, child.updateInternal) = (false, false, false);
        view.anim.addChild(new FlashSprite("hung on it by code"));
        view.anim.alpha = 0.2f;
        view.rotation = 30;
        view.refresh();
        var clip = view.anim;
        view.destroyAnimation();
        // Returning a clip undoes what code changed on it and its child, and throws out the sprite
        // that was added, leaving one child.
        Assert.Equal((true, true, true, 1), (child.visible, child.visualColEnabled, child.updateInternal, clip.numChildren));
        Assert.Equal((1, 0), (clip.alpha, clip.rotation));
        AnimationManager.clearCache();
        Assert.Equal((0, null, false), (AnimationManager.factoryCache.GetNbInCache(), view.anim, view.hasAnim()));
    }
}
