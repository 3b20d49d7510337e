/*
 * Plays the scene that opens the way to the first boss node, or leaves the map in its finished
 * state when the story is past it. refresh() sets the link and the path to match;
 * CheckInitialAnimation() then starts either the ordinary camera breath and ambience, or the dive.
 * From there callbacks hand control on: a late cue of the dive fades to black, the tree plays its
 * triangle, the map fades back, the path is drawn, and LinkActivated() gives the map to the
 * player.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The first time, a corner dives into the dark, and something with long legs puts it exactly in the middle. Then there is a way.</summary>
public class LogicMapCavernIntroBossNode : ActorComponent
{
    const int BLACK = 120, TO_BLACK = 90, TO_MAP = 180;
    const float CAREFUL = 4, LOWEST_VIEW = 3000;

    /// <summary>
    /// The table is static, so its cues reach the running scene through their parameter. The last
    /// one, counted BLACK + 1 = 121 back from the end, carries the story on: its fade calls
    /// FadeInComplete(), and without it the tree would not open.
    /// </summary>
    static readonly Cues<LogicMapCavernIntroBossNode> DIVE = new(MAP_CAVERN, "anim_triangleToCavern")
    {
        { ("contact", -20), SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { "contact", SFX_PARADISE_ZOLEM_BOSS_APPEAR_4_SHORTER },
        { "startMusic", ID_SFX_MYSTERY_3 },
        { "startMusic", SFX_YUB_BIG_TRIANGLE_APPEAR },
        { "startTurning", scene => scene.quake.start(new LogicThrowDebrisAllOverCavernIntro()) },
        { "startTurning", SFX_YUB_BIG_TRIANGLE_TURNING },
        { "stopTurning", SFX_YUB_BIG_TRIANGLE_TURNING_STOP },
        { "stopTurning", scene => scene.quake.end() },
        { "startParticules", SFX_YUB_MAP_TRIANGLE_BREAK_SPIDERWEB_V01 },
        { "startParticules", SFX_SPIDER_LAUGH },
        { "startParticules", scene => scene.particles = TriangleParticuleComponent.follow(scene.dive.clip) },
        { "allBlack", scene => scene.particles?.destroy() },
        { "goingUp", SFX_YUB_BIG_TRIANGLE_TURNING },
        { ^(BLACK + 1), scene => EffectFlashColorFadeIn.create(0, TO_BLACK, new Callback(scene.FadeInComplete)) },
    };

    static readonly Cues<LogicMapCavernIntroBossNode> PATH = new(MAP_CAVERN, "InitialBossNode0")
    {
        { "path1", SFX_PATH_CONSTRUCTION_INTRO },
        { "path1", scene => scene.logicMapCavern.logicFadeOut.enabled = true },
    };

    readonly LogicMapCavern logicMapCavern;
    readonly MetaMapLink linkToActivate;
    readonly MapClip dive, path;
    readonly CavernTreeView tree;
    readonly CavernQuake quake;
    GameEffect? particles;
    public bool isPlayingIntro { get; private set; }

    public LogicMapCavernIntroBossNode(LogicMapCavern map, MetaMapLink link)
    {
        (logicMapCavern, linkToActivate) = (map, link);
        (tree, quake) = (new CavernTreeView(map), new CavernQuake(map));
        (dive, path) = (new MapClip(map, DIVE, this), new MapClip(map, PATH, this));
    }

    /// <summary>
    /// Either condition alone is enough to skip the scene: having reached CAVERN_1, or having seen
    /// the arrival after TOWER_BOSS_3.
    /// </summary>
    public static bool hasToStartIntroAnim() => !LogicMapCavern.isReached(CAVERN_1) && !LogicMap.hasSeenArrivalAfter(TOWER_BOSS_3);

    public override void refresh()
    {
        base.refresh();
        linkToActivate.isEnabled = !hasToStartIntroAnim();
        // With the link open the path is shown complete; otherwise it waits to be drawn by the
        // scene.
        if (linkToActivate.isEnabled) path.finish(true);
        else path.wait(true);
        dive.wait(false);
    }

    public void CheckInitialAnimation()
    {
        if (!hasToStartIntroAnim())
        {
            logicMapCavern.logicCamBreath.startBreath();
            logicMapCavern.logicMusic.setAmbience();
            return;
        }
        // Stays true through all the callbacks until LinkActivated() clears it.
        isPlayingIntro = true;
        logicMapCavern.showHero(false);
        logicMapCavern.logicMapCavernLight.setScaleWithEase(2);
        // Nothing hangs on the end of this clip, hence the empty callback: the cue near its end
        // has already taken over.
        dive.play(() => { });
    }

    void FadeInComplete() => tree.open(view => view.PlayTriangleAnimation1(new Callback(AfterTriangleAnimation)));

    void AfterTriangleAnimation()
    {
        EffectFlashColorFadeIn.create(0, TO_MAP, new Callback(AfterFadeBackToMap));
        JukeBox.playSound(SFX_YUB_BIG_TRIANGLE_GET_OUT_OF_SOCKETS);
    }

    void AfterFadeBackToMap()
    {
        // The tree must go and the dive must stand at its end before the black lifts, since this
        // is what the player sees next.
        tree.close();
        dive.finish(false);
        logicMapCavern.logicMapCavernLight.setForCavern();
        EffectFlashColor.create(0, CavernTreeView.FROM_BLACK);
        logicMapCavern.logicMusic.logicMusicAmbience.fadeTo(1, 120);
        logicMapCavern.showHero();
        path.play(LinkActivated);
    }

    void LinkActivated()
    {
        isPlayingIntro = false;
        linkToActivate.isEnabled = true;
        path.giveBack();
        dive.giveBack();
        logicMapCavern.logicCamBreath.startBreath();
        logicMapCavern.logicFadeOut.stopIfPlayerNoControl = true;
        logicMapCavern.actorMapLogic.controlFromMap.speedNormal = CAREFUL;
        logicMapCavern.camera.follow.maxY = LOWEST_VIEW;
    }

    /// <summary>Also when somebody leaves in the middle of it.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        tree.destroy();
        // The cues that stop the particles and the quake may not have come yet when the scene is
        // cut short.
        particles?.destroy();
        quake.end();
    }
}
