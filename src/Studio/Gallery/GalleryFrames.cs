/*
 * Shows timers, tweens and frame drivers on the COUNTER clip, whose number of boxes makes the
 * result visible. Components that only yield a number go through `fill`, which turns a share from
 * 0 to 1 into a frame at each step. Components that move the clip themselves go through `drive`.
 * Both stop the clip's own playing first, while the pages for callbacks on frames leave it
 * running, as the frames have to come by.
 */
namespace Qvx.Studio;

/// <summary>Clips driven frame by frame, callbacks on their frames, and counts. The clip holds as many boxes as its frame says.</summary>
static class GalleryFrames
{
    public static readonly GalleryPage[] ALL =
    [
        page("SimpleTimer", "counts 60 steps", 8, on => fill(on, SimpleTimer.addToActor(60, on.piece).getPrctCompleted)),
        page("SimpleTimerTimeBased", "counts a second", 8, on => fill(on, SimpleTimerTimeBased.addToActor(1000, on.piece).getPrctCompleted)),
        page("TweenNumberComponent", "a number that moves evenly", 8, on =>
        {
            var tween = TweenNumberComponent.addToActor(on.piece);
            (tween.gotoValue, tween.ease) = (1, 0.016f);
            // Passes a function and not the value, so that each step reads where the tween has got
            // to.
            fill(on, () => tween.value);
        }),
        page("TweenEaseOutNumberComponent", "a number that slows down", 12, on =>
        {
            var tween = TweenEaseOutNumberComponent.addToActor(on.piece);
            (tween.gotoValue, tween.ease) = (1, 0.05f);
            fill(on, () => tween.value);
        }),
        page("AutoTweenNumberComponent", "a number along a curve for 60 steps", 8, on =>
        {
            // This component reports through a callback, so the local variable carries its number
            // over to the function that `fill` reads.
            var value = 0f;
            AutoTweenNumberComponent.addToActor(on.piece, 0, 1, 60, v => value = v);
            fill(on, () => value);
        }),

        page("LogicGotoFrame", "steps to frame 9, then back to 3", 2, on =>
        {
            var driver = drive(on, new LogicGotoFrame(9, on.clip));
            // Set only after `drive` has returned, as the callback needs `driver` to send it on to
            // frame 3.
            driver.callbackOnReach = new Callback(() => driver.frame = 3);
        }),
        page("LogicGotoFrameLoop", "round and round, backwards", 2, on => drive(on, new LogicGotoFrameLoop(on.clip) { spd = -1 })),
        page("LogicGotoFrameSyncWithMusic", "the frame that belongs to the music, up to 10", 2, on =>
        {
            // The driver takes its frame from the music, so one has to be playing before
            // startAnim; a silent clip does for that.
            var music = JukeBox.loadDynamicMusic(SoundClip.Silent(1000, 60_000)).sfxViewDynamic;
            music.play();
            drive(on, new LogicGotoFrameSyncWithMusic(on.clip, music) { frame = 10 }).startAnim();
        }),
        page("LogicGotoFrameTimeBased", "to the last frame at a quarter of the speed", 6, on => drive(on, new LogicGotoFrameTimeBased(12, on.clip, 0.25f))),
        page("LogicOnOffNextFrame", "to the end while on, back while off", 3, on =>
        {
            var toggle = drive(on, new LogicOnOffNextFrame(on.clip) { isOn = true });
            on.after(14, () => toggle.isOn = false);
        }),
        page(
            "LogicMovieClipSpeedModifier", "a third of a frame a step", 4,
            on => drive(on, new LogicMovieClipSpeedModifier(on.clip) { currentPlaySpeed = 0.33f })),
        page("LogicCallbackOnFrame", "a flash on frame 6", 2, on => LogicCallbackOnFrame.addCallbackOnFrame(on.piece, flash(on), 6, on.clip)),
        page("LogicCallbackOnFrameEnd", "a flash on the last frame", 2, on => LogicCallbackOnFrameEnd.addEndCallback(on.piece, flash(on), on.clip)),
        new("LogicCallbackOnReachX", "a flash near the line", 5, on =>
        {
            // The line only marks the spot; its x of 200 has to match the number given to
            // LogicCallbackOnReachX.
            on.line(200, -100, 200, 100);
            on.push(on.piece, 8, 0);
            on.piece.addComponent(new LogicCallbackOnReachX(200, flash(on)));
        }),
    ];

    static GalleryPage page(string name, string caption, int every, Action<GalleryStand> make) => new(name, caption, every, make) { Art = GalleryArt.COUNTER };

    static T drive<T>(GalleryStand on, T driver) where T : ActorComponent
    {
        // Otherwise the clip would play on by itself and two hands would move its frame.
        on.piece.renderComponent!.animView.stop();
        return on.piece.addComponent(driver);
    }

    static void fill(GalleryStand on, Func<float> share)
    {
        on.piece.renderComponent!.animView.stop();
        // The cast cuts off: of 12 frames a share of 0.5 gives 6 and 0.99 gives 11, so the last
        // frame shows only when the share reaches 1.
        on.everyStep(() => on.clip.gotoAndStop((int)(share() * on.clip.totalFrames)));
    }

    /// <summary>
    /// The effect is added when the callback fires, not when the page is made.
    /// </summary>
    static Callback flash(GalleryStand on) => new(() => EffectFadeOut.addToActor(on.piece, 10, 0xFF1F62));
}
