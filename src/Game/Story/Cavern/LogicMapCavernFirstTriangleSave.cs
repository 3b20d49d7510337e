/*
 * Plays the scene after CAVERN_3 is newly won, and shows its result on later visits. The chain
 * runs from checkNewlyComplete through BREAK and FLY to a fade to black, then to the tree, another
 * fade, and back to the map. Changes of view happen under black, so each fade calls the next step
 * when it is complete. What the scene hides, mutes or shakes is restored along the way, and
 * destroy cleans up if it is cut short.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>A corner breaks out of a web, leaves a hole of its own shape, and flies home to its root. One string of the tree sounds again.</summary>
public class LogicMapCavernFirstTriangleSave : LogicCompleteNode
{
    /// <summary>
    /// BLACK counts from the end of FLY. The cue at ^121 lies 120 frames before the last one, which
    /// leaves the fade of 90 room to finish before EndAnimation.
    /// </summary>
    const int BLACK = 120, TO_BLACK = 90, TO_MAP = 180, HUSH = 225;

    static readonly Cues<LogicMapCavernFirstTriangleSave> BREAK = new(FX_FIRSTTRIANGLE_SAVE_BREAK, scene => scene.AfterBreak())
    {
        { 151, SFX_YUB_MAP_TRIANGLE_BREAK_SPIDERWEB_V01 },
        { 178, SFX_YUB_MAP_TRIANGLE_UNLOCK_HIT },
        { 178, scene => scene.logicMapCavern.shakeCam(25) },
        { 195, scene => scene.owner?.playAngrySpider() },
        { 195, SFX_SPIDER_VERY_PISSED_V01 },
    };

    static readonly Cues<LogicMapCavernFirstTriangleSave> FLY = new(FX_FIRSTTRIANGLE_SAVE_FLY, scene => scene.EndAnimation())
    {
        { "startThrowDebris", scene => scene.quake.start(new LogicThrowDebrisAllOverTutoBoss()) },
        { "onTriangleStartSpin", SFX_YUB_BIG_TRIANGLE_TURNING },
        { "onTriangleStartSpin", scene => scene.logicMapCavern.logicMapCavernMiddleCage.fadeOutBirdHitCageSfx(HUSH) },
        { "ping", SFX_YUB_BIG_TRIANGLE_TURNING_STOP },
        { "onTriangleSpinToPortal", _ => JukeBox.playSound(SFX_YUB_MAP_TRIANGLE_SPIN_TO_PORTAL_V01, 0)?.fadeTo(1, 80) },
        { "EndShake", scene => scene.quake.end() },
        { "scaleUpLight", scene => scene.logicMapCavern.logicMapCavernLight.setScaleWithEase(1.25f) },
        { ^(BLACK + 1), scene => EffectFlashColorFadeIn.create(0, TO_BLACK, new Callback(scene.FadeInComplete)) },
    };

    readonly LogicMapCavern logicMapCavern;
    readonly CavernActor firstTriangleVisual;
    readonly MetaMapLink linkToActivate;
    readonly CavernTreeView tree;
    readonly CavernQuake quake;
    GameEffect? particles;
    JukeboxSfxComponent? sfxRoots;

    static MetaSongProgress level => LogicMapCavern.levelOf(CAVERN_3);
    /// <summary>
    /// The second spider of the row, or null if there is none, so callers use a null check.
    /// </summary>
    LogicMapCavernSpider? owner => logicMapCavern.logicAmbienceGameplay.logicSpiderGroup.getAt(1);
    LogicMap_Music music => logicMapCavern.logicMusic.logicMusicAmbience;

    public LogicMapCavernFirstTriangleSave(MovieClip i_parent, LogicMapCavern i_LogicMapCavern, MetaMapLink i_linkToActivate)
    {
        (logicMapCavern, linkToActivate) = (i_LogicMapCavern, i_linkToActivate);
        (tree, quake) = (new CavernTreeView(logicMapCavern), new CavernQuake(logicMapCavern));
        firstTriangleVisual = new CavernActor(logicMapCavern, i_parent, FX_FIRSTTRIANGLE_SAVE_IDLE);
        // Shut until refresh finds an earlier win or the scene has come back to the map.
        linkToActivate.isEnabled = false;
    }

    public override void refresh()
    {
        base.refresh();
        // A win that is still new is passed over here, because checkNewlyComplete has yet to play
        // it.
        if (!level.isCompletedButNotNew()) return;
        FinishTransition();
        linkToActivate.isEnabled = true;
    }

    public void FinishTransition() => firstTriangleVisual.stayAtEnd(FX_FIRSTTRIANGLE_SAVE_FLY);

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        firstTriangleVisual.play(BREAK, this);
        // The diamonds are hidden and so cannot sting during the scene. AfterTriangleAnimation
        // brings them back.
        logicMapCavern.logicAmbienceGameplay.logicDiamondGroup.show(false);
        owner?.forceDanglingSpider();
    }

    void AfterBreak()
    {
        music.fadeTo(0, 120);
        firstTriangleVisual.play(FLY, this);
        // Follows the moving corner through its flight. EndAnimation ends it, or destroy when the
        // scene is broken off.
        particles = TriangleParticuleComponent.follow(firstTriangleVisual.view.anim!);
        JukeBox.playSound(SFX_YUB_BIG_TRIANGLE_APPEAR);
        sfxRoots = JukeBox.playSound(ID_SFX_MYSTERY_3);
        logicMapCavern.logicMapCavernLight.setScaleWithEase(0.75f);
    }

    void EndAnimation()
    {
        // The fade to black began earlier, so this usually runs under black or behind the tree.
        particles?.destroy();
        FinishTransition();
    }

    void FadeInComplete()
    {
        // The screen is black now, as open requires. It swaps the cavern for the tree, and the end
        // of the tree's animation continues the chain.
        tree.open(view => view.PlayTriangleAnimation2(new Callback(AfterTriangleAnimation)));
        logicMapCavern.showHero(false);
    }

    void AfterTriangleAnimation()
    {
        EffectFlashColorFadeIn.create(0, TO_MAP, new Callback(AfterFadeBackToMap));
        JukeBox.playSound(SFX_YUB_BIG_TRIANGLE_GET_OUT_OF_SOCKETS);
        // The cavern is still hidden behind the tree, so nobody sees the diamonds return.
        logicMapCavern.logicAmbienceGameplay.logicDiamondGroup.show(true);
        sfxRoots?.fadeToDestroy(TO_MAP);
        // The sound ends itself from here on, and forgetting it keeps destroy from cutting the
        // fade short.
        sfxRoots = null;
    }

    void AfterFadeBackToMap()
    {
        // Done at full black. The cavern is shown again before the camera jumps to the hero, and
        // the light returns only after a wait.
        tree.close();
        music.fadeTo(1, 240);
        logicMapCavern.lookWith(null);
        logicMapCavern.camera.gotoHeroQuick();
        logicMapCavern.camera.quickZoom(1);
        logicMapCavern.logicCamBreath.startBreath();
        firstTriangleVisual.giveBack();
        linkToActivate.isEnabled = true;
        // Takes back the hush from FLY, so the birds in the middle cage are heard knocking again.
        logicMapCavern.logicMapCavernMiddleCage.birdHitCageVolume = 1;
        // the view finds its place first
        CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, () => EffectFlashColor.create(0, CavernTreeView.FROM_BLACK), CavernTreeView.FROM_BLACK);
    }

    /// <summary>Also when somebody leaves in the middle of it.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        firstTriangleVisual.destroy();
        tree.destroy();
        particles?.destroy();
        sfxRoots?.destroyAndRemoveFromActor();
        // Does nothing if the quake never began or has already ended.
        quake.end();
    }
}

/// <summary>The platform below the corner: whole, cracked by a letter, or gone.</summary>
public class LogicMapCavernFirstTrianglePlatformFall(MovieClip i_Anim, LogicMapCavern map) : ActorComponent
{
    readonly LogicGotoFrame logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim));

    /// <summary>
    /// Stops the frame driver along with the clip. ShowFracturedPlatform switches both on again.
    /// </summary>
    public void HidePlatform() => i_Anim.visible = logicFrame.enabled = false;

    public void ShowFracturedPlatform()
    {
        i_Anim.visible = logicFrame.enabled = true;
        // Goes straight to the cracked picture without playing. The map calls this on refresh once
        // CAVERN_3 has been reached, and repeating it changes nothing.
        logicFrame.quickGoto(2);
    }
}
