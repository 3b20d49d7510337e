/*
 * Checks how a movie clip turns the frames of a symbol into children as it is stepped. Each string
 * given to document.add is one frame listing its children from back to front, and name:SYMBOL
 * makes a child from another symbol. Tests step the clip with onEnterFrame, mostly through play,
 * and compare child names, instances, the current frame and loops. Dropped clips and shapes go
 * back to shared pools.
 */
using static Qvx.Tests.Presentation.TestDocument;

namespace Qvx.Tests.Presentation;

public class MovieClipTests
{
    readonly TestDocument document = new();

    /// <summary>
    /// Lists the children after each step, so the frame shown at the start is missing from the
    /// text.
    /// </summary>
    static string play(MovieClip clip, int steps, float frames = 1)
    {
        var shown = new List<string>();
        for (var i = 0; i < steps; i++)
        {
            clip.onEnterFrame(frames);
            shown.Add(childrenOf(clip));
        }
        return string.Join(" | ", shown);
    }

    [Fact]
    public void Children_follow_the_frames_and_keep_their_identity_by_name()
    {
        var clip = show(document.add("CLIP", "a b", "b a c", "c", "a c"));
        var (a, b) = (clip.getChildByName("a"), clip.getChildByName("b"));
        Assert.Equal("b a c", play(clip, 1));
        // A child whose name is in both frames is moved and not made again, so references held by
        // code stay valid.
        Assert.Same(a, clip.getChildByName("a"));
        Assert.Same(b, clip.firstChild);
        var c = clip.lastChild;
        Assert.Equal("c | a c | a b", play(clip, 3));
        Assert.Equal(1, clip.numLoops);
        Assert.Null(c!.parent);
    }

    [Fact]
    public void A_dropped_child_goes_back_to_its_pool_without_what_code_hung_on_it()
    {
        document.add("INNER", "x y");
        var clip = show(document.add("CLIP", "box:INNER", ""));
        var box = (MovieClip)clip.firstChild!;
        var own = new FlashSprite("own");
        box.addChild(own);
        var shapes = FlashDisplayObjectCache.GetShapeCacheSize();
        play(clip, 1);
        // The two shapes x and y return to the shape pool. The sprite added by code is only
        // detached.
        Assert.Equal(shapes + 2, FlashDisplayObjectCache.GetShapeCacheSize());
        Assert.Equal((0, null, DisplayObject.NAME_DEFAULT), (box.numChildren, own.parent, box.name));
    }

    [Fact]
    public void A_spare_clip_forgets_how_code_has_turned_what_lies_deep_in_it()
    {
        document.add("INNER", "x");
        var clip = new FlashAnimation { idInCache = -1 };
        clip.LoadFromMeta(document.add("CLIP", "box:INNER"));
        var box = (MovieClip)clip.firstChild!;
        box.firstChild!.rotation = 60;
        AnimationManager.destroy(clip);
        // Building the frame again must put x back as the record has it, not with the 60 degrees
        // set by code.
        box.ConstructFrame();
        Assert.Equal(0, box.firstChild.rotation);
    }

    [Fact]
    public void Code_can_take_over_a_child_and_put_in_its_own()
    {
        var symbol = document.add("CLIP", "a", "a b", "b");
        symbol.metaMovieClipFrames[1].metaDisplayObjects[0].transform.matrix.tx = 50;
        symbol.metaMovieClipFrames[1].metaDisplayObjects[1].transform.matrix.tx = 60;
        var clip = show(symbol);
        var a = clip.firstChild!;
        // With this off the timeline neither moves a, which stays at 0 instead of 50, nor removes
        // it in the third frame, where it is not listed.
        a.updateInternal = false;
        var b = new FlashSprite("b");
        // The frame finds this b by name and places it at 60 instead of making its own. As code
        // added it, it also stays when the first frame, which has no b, comes round again.
        clip.addChild(b);
        play(clip, 1);
        Assert.Equal((0, 60), (a.x, b.x));
        Assert.Same(b, clip.lastChild);
        play(clip, 2);
        Assert.Equal("a b", childrenOf(clip));
    }

    /// <summary>
    /// A clip starts at 1, so from - 1 brings it to the wanted place. 10.5 + 1 wraps to 1.5, and 9
    /// + 25 = 34 takes off three rounds of ten to give 4. Without looping it holds 10, counts no
    /// loop and still says it is playing.
    /// </summary>
    [Theory]
    [InlineData(true, 10.5f, 1, 1, 1, 1)]
    [InlineData(false, 10.5f, 3, 10, 0, 10)]
    [InlineData(true, 9, 25, 4, 3, 4)]
    public void The_end_wraps_or_holds(bool isLooping, float from, float step, int frame, int loops, int next)
    {
        var clip = show(document.add("CLIP", [.. Enumerable.Range(1, 10).Select(i => "f" + i)]));
        clip.isLooping = isLooping;
        clip.onEnterFrame(from - 1);
        clip.onEnterFrame(step);
        Assert.Equal((frame, loops, true), (clip.currentFrame, clip.numLoops, clip.isPlaying));
        // what is left of a frame counts on after a wrap
        clip.onEnterFrame(0.4f);
        Assert.Equal(next, clip.currentFrame);
        Assert.Equal("f" + next, childrenOf(clip));
    }

    [Fact]
    public void A_marked_frame_stops_the_clip_each_time_it_is_shown()
    {
        var symbol = document.add("CLIP", "a", "a", "a", "b", "c");
        // The marks count from 0, so 3 is the fourth frame.
        symbol.stopOnEnter[3] = true;
        var clip = show(symbol);
        clip.speed = 0.5f;
        play(clip, 20);
        Assert.Equal((4, false), (clip.currentFrame, clip.isPlaying));
        clip.play();
        // At half speed this step reaches 4.5, which still shows frame 4 and stops again. The
        // fraction is kept, so the next step arrives at 5.
        play(clip, 1);
        Assert.Equal((4, false), (clip.currentFrame, clip.isPlaying));
        clip.play();
        play(clip, 1);
        Assert.Equal(5, clip.currentFrame);
    }

    [Fact]
    public void Jumps_show_at_the_next_step_and_playing_clips_move_on_first()
    {
        var symbol = document.add("CLIP", "a", "b", "c", "d");
        symbol.frameLabels.Add("third");
        symbol.frameLabelsId.Add(3);
        var clip = show(symbol);
        clip.gotoAndStop("third");
        Assert.Equal("a", childrenOf(clip));
        Assert.Equal("c | c", play(clip, 2));
        clip.gotoAndPlay("third");
        // The jump goes to 3 and the step then moves a playing clip on to 4. An unknown label
        // below acts as frame 1, so b is shown.
        Assert.Equal("d", play(clip, 1));
        clip.gotoAndPlay("nowhere");
        Assert.Equal("b", play(clip, 1));
        // Frame numbers outside the clip are held to its ends: 99 becomes 4 and -5 becomes 1.
        clip.gotoAndStop(99);
        Assert.Equal("d", play(clip, 1));
        clip.gotoAndStop(-5);
        clip.skipEnterFrame = true;
        clip.play();
        Assert.Equal("a | a", play(clip, 2));
    }

    [Fact]
    public void A_record_that_names_no_symbol_shows_nothing_and_is_logged()
    {
        Log.Clear();
        var clip = show(document.add("CLIP", "ghost:MISSING a"));
        // The child is kept under its name, so the order of the others does not shift.
        Assert.Equal("ghost a", childrenOf(clip));
        Assert.Contains(Log.Recent, line => line.Level == LogLevel.Error && line.Text.Contains("ghost"));
    }

    [Fact]
    public void A_clip_made_by_code_is_as_large_as_its_first_child()
    {
        var clip = new MovieClip { scaleX = 2 };
        Assert.Equal(0, clip.width);
        clip.addChild(new ShapeObject { textureWidth = 40 });
        // The first child's 40 times the clip's own scale of 2.
        Assert.Equal(80, clip.width);
        clip.gotoAndPlay(7);
        Assert.Equal((1, "instance"), (clip.currentFrame, play(clip, 1)));
    }
}
