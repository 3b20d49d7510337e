/*
 * Plays the opening of the isle, from a hidden hero to the open map. refresh rewinds everything,
 * CheckInitialAnimation starts the main timeline with its own camera, and SCENE hangs sounds,
 * shaking, music and firework on its frames. At cue 596 the sun starts on a second timeline with
 * its own cues, WAKING. ShowTree closes the scene, notes in the save that it has been seen and
 * tells the map; skipToEnd gets there directly.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>An isle opens like a card, the sun wakes up in its tree, and a flower spits out the players: the feast may begin.</summary>
public class LogicMapParadise_ParadiseAppear : ActorComponent
{
    const uint WHITE = 0xFFFFFF;
    /// <summary>
    /// Frames per step when hurried. Going from 80 to 96 leaps over the cues at 85 and 90, so all
    /// cues in both lists carry Cue.OrPast.
    /// </summary>
    const int HURRY = 16;
    const string OPENING = "anim_OpenParadise", SUN = OPENING + ">animSunWakeUpTree";

    static readonly Cues<LogicMapParadise_ParadiseAppear> SCENE = new(ModelFlashAnimationEnum.MAP_PARADISE, OPENING)
    {
        { 3, _ => PlaySoundSquareShaking(), Cue.OrPast },
        { 85, SFX_YUB_PARADISE_TREE_APPEAR, Cue.OrPast },
        { 90, _ => PlaySoundSquareShaking(), Cue.OrPast },
        { 130, scene => scene.logicMapParadise.friendSlide.unfold(), Cue.OrPast },
        { 240, scene => scene.StartMusic(), Cue.OrPast },
        { 250, _ => bigWave(), Cue.OrPast },
        { 596, scene => scene.startSun(), Cue.OrPast },
        { 625, SFX_YUB_PARADISE_SUN_APPEAR, Cue.OrPast },
        { 880, SFX_YUB_PARADISE_BUILDING_PLAYER_EJECT, Cue.OrPast },
        { 1025, scene => scene.logicMapParadise.startFirework(), Cue.OrPast },
        { 1400, scene => scene.logicMapParadise.stopFirework(), Cue.OrPast },
        { 1527, SFX_YUB_PLAYER_BOUNCE, Cue.OrPast },
        { 1560, scene => scene.showHero(), Cue.OrPast },
        { 1570, SFX_YUB_PARADISE_PATH_CONSTRUCTION, Cue.OrPast },
        { ^2, scene => scene.ShowTree(), Cue.OrPast },
    };

    static readonly Cues<LogicMapParadise_ParadiseAppear> WAKING = new(ModelFlashAnimationEnum.MAP_PARADISE, SUN)
    {
        { 30, _ => startSunFade(), Cue.OrPast },
        { 146, SFX_ZOLEM_TREE_TAP_X2, Cue.OrPast },
        { 251, SFX_ZOLEM_TREE_TAP_X4, Cue.OrPast },
    };

    /// <summary>
    /// The sun sits inside the isle's clip but is driven separately, so it can wait for its cue and
    /// must be hurried and skipped on its own.
    /// </summary>
    public readonly LogicGotoFrame logicFrame, logicFrameSun;
    readonly LogicMapParadise logicMapParadise;
    /// <summary>
    /// Its enabled flag also tells update that the opening is still running.
    /// </summary>
    readonly LogicCamFollowMovieClip logicCam;
    readonly MovieClip sunIdle;

    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;
    static Actor picture => CameraFlash.mainCamera.actorForTransform;

    public LogicMapParadise_ParadiseAppear(MovieClip visual, LogicMapParadise map)
    {
        logicMapParadise = map;
        // The children are looked up by name and needed at once: without one of them the
        // constructor fails.
        var sun = (MovieClip)visual.getChildByName("animSunWakeUpTree")!;
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, visual));
        logicFrameSun = map.actor.addComponent(new LogicGotoFrame(1, sun));
        logicCam = map.actor.addComponent(new LogicCamFollowMovieClip((MovieClip)visual.getChildByName("camFollowMc")!));
        sunIdle = (MovieClip)sun.getChildByName("animSunIdle")!;
    }

    public override void refresh()
    {
        base.refresh();
        logicFrame.quickGoto(1);
        // Stops the sun and the clips inside it, so nothing moves before startSun.
        FlashAnimationView.recurStop(logicFrameSun.visualMc!);
        takeHero();
    }

    void takeHero()
    {
        logicMapParadise.letWalk(false);
        showHero(false);
    }

    void showHero(bool b = true) => logicMapParadise.actorMapLogic.heroCursor.heroRenderer.Show(b);

    public void CheckInitialAnimation()
    {
        // Lets the timeline run towards its last frame, while SCENE watches it for cues.
        logicFrame.setFrameToLast();
        takeHero();
        SCENE.watch(logicMapParadise.clip, logicMapParadise.actor!, this);
        logicCam.enabled = true;
    }

    public static void PlaySoundSquareShaking()
    {
        playRandomUIMove();
        // Two more sounds after waits of 2 and 4, so three in all. They hang on the dummy actor
        // and don't depend on this scene.
        for (var wait = 2; wait <= 4; wait += 2) CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, playRandomUIMove, wait);
    }

    public static void bigWave() => EffectShake.addToActor(picture, 25, 25);

    void StartMusic()
    {
        logicMapParadise.onSpit();
        JukeBox.playSound(SFX_YUB_VOLCANO_LIGHTS_ON);
        EffectShake.addToActor(picture, 50, 50, 0.95f);
    }

    void startSun()
    {
        logicFrameSun.playFromStart();
        // Watched only from here on, as the sun's frames mean nothing before it plays.
        WAKING.watch(logicMapParadise.clip, logicMapParadise.actor!, this);
    }

    public static void startSunFade()
    {
        var light = Color.FromRgb(WHITE) with { A = 0.5f };
        // Goes from clear to half white, and testFade then takes over with a white flash that also
        // uses 0.5.
        FadeGUI.getInstance().FadeFromTo(10, Color.FromRgb(0) with { A = 0 }, light, new Callback(testFade));
    }

    static void testFade() => EffectFlashColor.create2(WHITE, 120, 0.5f);

    /// <summary>Whoever has seen it all can hurry it along.</summary>
    public override void update()
    {
        base.update();
        // Works only during the opening, and only if the save says it was seen before.
        if (!logicCam.enabled || !story.hasSeenFeastOpen || !InputManager.inputContinue()) return;
        // Both timelines get the same speed, or the sun would fall behind the isle.
        logicFrame.spd = logicFrameSun.spd = HURRY;
    }

    void ShowTree()
    {
        // Saves the first time only; later showings leave the file alone.
        if (!story.hasSeenFeastOpen)
        {
            story.hasSeenFeastOpen = true;
            SaveGameManager.instance.Save();
        }
        logicMapParadise.ParadiseFinishAppear();
        logicCam.enabled = false;
        sunIdle.gotoAndPlay(1);
    }

    /// <summary>The other players leave the table.</summary>
    public void clearSeats()
    {
        // Expects seated1 to seated3 in the clip's current frame.
        for (var i = 1; i <= 3; i++) logicFrame.visualMc!.getChildByName("seated" + i)!.visible = false;
    }

    /// <summary>Everything is open, and nobody has to see it again.</summary>
    public void skipToEnd()
    {
        logicFrame.quickGoto(logicFrame.visualMc!.totalFrames);
        logicFrameSun.quickGoto(logicFrameSun.visualMc!.totalFrames);
        // Builds the children of the last frame after the jump, before anything looks for them.
        logicFrame.visualMc.ConstructFrame();
        showHero();
        logicMapParadise.friendSlide.unfold();
        // Called directly and not through StartMusic, which would add the sound and the shaking.
        logicMapParadise.onSpit();
        // Counts as having seen the opening, so a skipped one is saved too.
        ShowTree();
    }
}
