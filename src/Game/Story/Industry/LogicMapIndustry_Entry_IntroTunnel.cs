/*
 * Plays the boat ride of a first visit and ties music, light and zoom to how far the boat has
 * come. refresh() holds the map and shows the first picture, StartIntro() plays the tunnel clip,
 * and its cues put the real boat on the water and hand it the camera. Near the ledge
 * onReachedBorder() takes the steering away and plays the throw, whose end releases the map. The
 * fade component works only between onIntroFinished() and onReachedBorder(). On later visits the
 * boat exists but stays hidden, and music and light are set at once.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// The boat shoots out of a dark pipe, in again, out, and lands beside the water first. Then somebody steers it to where the pipe is too narrow for a hat, and
/// there it throws everybody up.
/// </summary>
public class LogicMapIndustry_Entry_IntroTunnel : ActorComponent
{
    static readonly Cues<LogicMapIndustry_Entry_IntroTunnel> TUNNEL = new(MAP_INDUSTRY_ENTRY, "anim_IntroTunnel")
    {
        { 403, SFX_YUB_INDUSTRY_ZOLEM_BOAT_SHOW_UP },
        { 458, SFX_YUB_INDUSTRY_ZOLEM_BOAT_BACK },
        { 490, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 533, SFX_YUB_INDUSTRY_SPLASH },
        { 533, scene => scene.onBoatLand() },
        { ^2, scene => scene.onIntroFinished(), Cue.OrPast },
    };

    static readonly Cues<LogicMapIndustry_Entry_IntroTunnel> THROW = new(FX_BOAT_THROW_PLAYER_ON_LEDGE, scene => scene.AfterPitchPlayer())
    {
        { 232, scene => scene.throwPlayer(), Cue.OrPast },
    };

    /// <summary>
    /// The boat's bounds end 100 before the ledge and the throw starts 50 before that, so with the
    /// ledge at 2000 it is at 1850. LANDS is counted from the tunnel clip.
    /// </summary>
    const float LANDS = 607, ENDS_BEFORE_LEDGE = 100, STOPS = 50, SWIMS = -34, LOWEST_VIEW = 46, THROW_HEIGHT = 100;
    const float SEWER = 0.1f, LATER_HALO = 2;
    const int FADE = 120;

    readonly LogicMapIndustry_Entry map;
    readonly MapClip tunnel;
    /// <summary>
    /// Read once, so that refresh() and StartIntro() take the same way.
    /// </summary>
    readonly bool canStartAnim = LogicMapIndustry_Entry.isFirstVisit;
    public readonly Boat boat;
    JukeboxSfxComponent? sewer;

    MetaMapNode ledge => map.nodePart1.getFirst()!;
    static CameraFlashContainers layers => CameraFlashContainers.instance;

    public LogicMapIndustry_Entry_IntroTunnel(LogicMapIndustry_Entry map)
    {
        (this.map, tunnel) = (map, new(map, TUNNEL, this));
        boat = new Boat(map.actorMapLogic) { px = 700 };
        showBoat(false);
        // it swims in the water, and the water is before it, but not before its eyes
        var high = new MovieClip { name = "boat", y = SWIMS };
        layers.mapBackVisual.addChild(high);
        boat.boatRenderer.animView.addChildOnNewParent(high);
        boat.boatControl.enabled = false;
        // Needs the map's graph, since ledge is the first node of nodePart1.
        boat.SetBoundaries(tunnel.clip.x, ledge.x - ENDS_BEFORE_LEDGE);
    }

    void showBoat(bool b) => boat.boatRenderer.animView.anim!.visible = b;

    public override void refresh()
    {
        base.refresh();
        if (!canStartAnim)
        {
            map.logicMusicIndustry.fadeIn();
            map.logicMapCavernLight.setScaleWithEase(LATER_HALO);
            return;
        }
        map.hold(this);
        map.showHero(false);
        // the map opens on its first picture
        tunnel.playTo(1, () => { });
        sewer = JukeBox.playSoundLoop(SFX_YUB_INDUSTRY_ZOLEM_SEWER_LOOP, true);
        sewer?.fadeTo(SEWER, 1);
    }

    /// <summary>Called when the map has opened.</summary>
    public void StartIntro()
    {
        // The callback is empty because the ^2 cue leads on to onIntroFinished().
        if (canStartAnim) tunnel.play(() => { });
    }

    void onBoatLand()
    {
        var x = tunnel.clip.x + LANDS;
        map.fxWater.fakeWaveMedium(x, 2);
        showBoat(true);
        boat.px = x;
        boat.py = map.fxWater.py;
        boat.physicComponent!.vy = 10;
        boat.boatControl.enabled = true;
        boat.setForIndustry();
        // Added only now, so that the border counts from the landing on, not for the hidden boat.
        boat.addComponent(new LogicCallbackOnReachX(boat.boatPhysics.boundariesMax - STOPS, new Callback(onReachedBorder)));
        foreach (var side in new[] { -25, 25 }) BoatParticle.splashAt(x + side, boat.py);
    }

    void onIntroFinished()
    {
        map.camera.follow.actorToFollow = boat;
        map.camera.follow.maxY = LOWEST_VIEW;
        tunnel.giveBack();
        tunnel.finish(false);
        map.logicCamStatic.enabled = false;
        map.logicMusicFade.enabled = true;
    }

    /// <summary>It hops, the higher the louder.</summary>
    public void onBeat(float level)
    {
        // At level 0 the kick is nothing, and only the push of vy is left.
        EffectKickBack.addToActor(boat, 0, -10 * level);
        boat.physicComponent!.vy = -5;
    }

    void onReachedBorder()
    {
        // Volume, zoom and halo stay as they were last set. The border lies within the last 500 of
        // the way, where prct is already 1.
        map.logicMusicFade.enabled = false;
        boat.boatControl.enabled = boat.boatRotation.enabled = false;
        boat.physicComponent!.vx = 0;
        boat.boatRenderer.setScaleVoile(1);
        THROW.play(boat.boatRenderer.animView, this);
        boat.boatRenderer.animView.rotation = 0;
    }

    void throwPlayer()
    {
        var hero = map.actorMapLogic.heroCursor;
        map.carry(this);
        map.showHero();
        hero.setPos(boat.px + 31, boat.py - 120);
        var flight = hero.addComponent(LogicArcMove.create(hero.px, hero.py, ledge.x, ledge.y, THROW_HEIGHT));
        flight.callbackOnEnd = new Callback(onEndArc);
    }

    /// <summary>
    /// Called when the arc ends and again when the throw clip ends; the same node is set both
    /// times.
    /// </summary>
    void onEndArc() => map.logicNavigateInMap.quickPlaceHeroOnNode(ledge);

    void AfterPitchPlayer()
    {
        boat.boatRenderer.idle();
        map.camera.followHero();
        map.camera.follow.maxY = LogicMapIndustry_Entry.LOWEST_VIEW;
        map.logicCamStatic.enabled = true;
        map.release(this);
        onEndArc();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        boat.destroy();
        sewer?.fadeToDestroy(FADE);
    }
}

/// <summary>The ride begins in silence, in the dark and near. The further one comes the more there is of everything.</summary>
public class LogicMapIndustry_MusicFadeBasedOnBoat(LogicMapIndustry_Entry map) : ActorComponent
{
    const float QUIET = 500;

    public float prct = 1;

    public override void update()
    {
        base.update();
        checkForMusicFade();
    }

    void checkForMusicFade()
    {
        var boat = map.introTunnel.boat;
        prct = getLevel(boat.px, boat.boatPhysics.boundariesMin, boat.boatPhysics.boundariesMax);
        if (prct > 0) map.logicMusicIndustry.playIfStopped();
        map.logicMusicIndustry.setVolume(prct);
        // From 1.25 down to 1, while the halo grows from 1 to 1.5: halfway they are 1.125 and
        // 1.25.
        map.camera.zoomAt(1.25f - 0.25f * prct);
        map.logicMapCavernLight.setScaleWithEase(1 + 0.5f * prct);
    }

    /// <summary>From 0 to 1. A way without a middle is loud at once.</summary>
    public static float getLevel(float x, float min, float max)
    {
        // Both ends have a flat stretch of 500. From 0 to 3000 the way is 2000 long: 500 gives 0,
        // 1500 gives 0.5, 2500 gives 1. Bounds 1000 apart or less leave no way, and the early 1
        // also avoids dividing by zero.
        var way = max - min - 2 * QUIET;
        return way <= 0 ? 1 : Utils.minMax((x - min - QUIET) / way, 0, 1);
    }
}
