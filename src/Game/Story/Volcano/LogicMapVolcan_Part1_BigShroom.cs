/*
 * Runs the lantern's scene and the lamps along the way. Before the win a shadow follows the hero
 * and the link ahead is closed. Right after the win the clip plays: its cues make the sounds,
 * flash the lamps and lead into the song, while the shadow follows a marker inside the clip. At
 * its end LanternLitUp gives the hero back, starts the fade of the shadow and calls Complete. For
 * a level won earlier, refresh goes straight to Complete and the lamps jump to their last frame.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>It is dark until the lantern's level is won. Then a mushroom feels for its cord; click, nothing; click, every lamp, and the way is open.</summary>
public class LogicMapVolcan_Part1_BigShroom : LogicCompleteNode
{
    const float SHADOW = 1.5f, FADE_A_SECOND = 2;
    const int BRIDGE_MS = 11_484, QUICK = 100;
    /// <summary>Four beats of the song that plays in the dark. It has no timeline that could tell them.</summary>
    const float BAR_MS = 4 * 60_000 / 76f;

    /// <summary>
    /// The keys are frames of the clip. ^41 counts from the end, so the lamps light up shortly
    /// before the scene is over.
    /// </summary>
    static readonly Cues<LogicMapVolcan_Part1_BigShroom> SCENE = new(MAP_VOLCAN_PART1, "anim_BigShroom")
    {
        { 75, scene => scene.playBridgeToBoomBass() },
        { 348, SFX_YUB_MAP_TAP_GENERIC_B },
        { 514, SFX_YUB_VOLCANO_LAMP_CLICK },
        { [584, 680, 730], scene => scene.map.smallShrooms.flashSmallShrooms() },
        { 758, SFX_YUB_VOLCANO_LIGHTS_ON },
        { ^41, scene => scene.map.smallShrooms.LiteUpSmallShrooms() },
    };

    readonly LogicMapVolcan_Part1 map;
    readonly MetaMapLink linkToActivate;
    readonly MapClip scene;
    GameEffect? darkHole;
    bool darkHoleFollowPlayer, fadeDarkHole;
    int bar;

    static MetaSongProgress level => LogicMapVolcan_Part1.levelOf(VOLCAN_PART1_1);
    /// <summary>
    /// False on the visit right after the win, so that refresh still sets up the dark in which the
    /// scene plays.
    /// </summary>
    public bool isLit => level.isCompletedButNotNew();

    public LogicMapVolcan_Part1_BigShroom(LogicMapVolcan_Part1 map, MetaMapLink linkToActivate)
    {
        (this.map, this.linkToActivate) = (map, linkToActivate);
        scene = new MapClip(map, SCENE, this);
    }

    public override void refresh()
    {
        base.refresh();
        if (isLit)
        {
            Complete();
            return;
        }
        var hero = map.actorMapLogic.heroCursor;
        // Refresh may run again while it is dark; the shadow is made once and kept.
        if (darkHole == null)
        {
            darkHole = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, FX_VOLCAN_SHADOW, hero.px, hero.py);
            darkHole.renderComponent!.animView.setScale(SHADOW);
        }
        // This puts the shadow back on the hero and the clip back to waiting, so refresh has to
        // come before checkNewlyComplete and not during the scene.
        darkHoleFollowPlayer = true;
        scene.wait(true);
        linkToActivate.isEnabled = false;
    }

    /// <summary>
    /// Reached from refresh when the level was won earlier, or from LanternLitUp after the clip.
    /// Both ways end in the same state: clip finished, link open, view limit raised.
    /// </summary>
    public void Complete()
    {
        scene.finish(true);
        linkToActivate.isEnabled = true;
        map.lightUp();
    }

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        JukeBox.playSound(SFX_YUB_PARADISE_ZOLEM_GENERIC_RUMBLE);
        // all four are in the picture
        map.showHero(false);
        map.logicCamBreath.stopBreath();
        // From here on checkDarkHole takes place and size of the shadow from the marker in the
        // clip.
        darkHoleFollowPlayer = false;
        scene.play(LanternLitUp);
        if (!LogicMapVolcan_Part1.DEBUG_quickEndShroom) return;
        // The jump passes the cue at frame 75 that leads into the song, so the song is started by
        // hand below. The cue at ^41 still lies ahead.
        scene.clip.gotoAndStop(scene.clip.totalFrames - QUICK);
        startMusic();
    }

    void playBridgeToBoomBass()
    {
        JukeBox.playSound(SFX_YUB_VOLCANO_MUSIC_BRIDGE_TO_BOOMBASS);
        // The song follows 11,484 ms after the bridge begins, about eleven and a half seconds.
        // startMusic leaves a song that already plays alone.
        CallbackTimerEffect.addWaitCallFctToActor(map.actor!, startMusic, BRIDGE_MS, true);
    }

    void startMusic() => map.logicMusic.currentMusic?.playIfStopped();

    void LanternLitUp()
    {
        map.showHero();
        scene.giveBack();
        map.logicCamBreath.startBreath();
        fadeDarkHole = true;
        Complete();
    }

    /// <summary>Whoever looks for the way sees a lamp in the dark, for a moment on each first beat.</summary>
    void flicker()
    {
        // A bar lasts 240000 / 76, about 3158 ms, so position 7000 is bar 2. The lamp flashes when
        // the number changes; bar begins at 0, so the first bar of the song brings no flash.
        var now = (int)((map.logicMusic.currentMusic?.getPosition() ?? 0) / BAR_MS);
        if (now != bar) map.smallShrooms.flash(map.nodeLantern.visual!);
        bar = now;
    }

    public override void update()
    {
        base.update();
        checkDarkHole();
    }

    void checkDarkHole()
    {
        if (darkHole is not { destroyed: false } shadow) return;
        if (darkHoleFollowPlayer)
        {
            shadow.setPos(map.actorMapLogic.heroCursor.px, map.actorMapLogic.heroCursor.py);
            flicker();
        }
        else if (scene.clip.getChildByName("darkHoleFollow") is { } place)
        {
            // The marker's position is relative to the clip, so the clip's own is added. In a
            // frame without the marker the shadow stays where it was.
            shadow.setPos(scene.clip.x + place.x, scene.clip.y + place.y);
            shadow.renderComponent!.animView.setScale(place.scaleX);
        }
        if (!fadeDarkHole) return;
        var shade = shadow.renderComponent!.animView.anim!;
        // Alpha falls by 2 a second: a step of 20 ms takes 0.04, and a full shadow is gone after
        // half a second.
        shade.alpha -= FADE_A_SECOND * GameSpeed.getDeltaTime() / 1000;
        if (shade.alpha > 0) return;
        fadeDarkHole = false;
        shadow.destroy();
        darkHole = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        darkHole?.destroy();
    }
}

/// <summary>The lamps along the way.</summary>
public class LogicMapVolcan_Part1_SmallShrooms : ActorComponent
{
    const float FAINT = 0.25f;
    /// <summary>Who flashes after how many frames.</summary>
    static readonly (int Shroom, int After)[] FLASHES = [(1, 1), (4, 7), (2, 14), (3, 21)];

    readonly LogicMapVolcan_Part1 map;
    readonly List<SmallShroom> allShrooms = [];

    /// <summary>
    /// Collects champ_LightUp_0, champ_LightUp_1 and so on, and stops at the first number that is
    /// missing. FLASHES uses these numbers as indexes, so lamps 0 to 4 have to be there.
    /// </summary>
    public LogicMapVolcan_Part1_SmallShrooms(LogicMapVolcan_Part1 map, MovieClip parent)
    {
        this.map = map;
        while (parent.getChildByName("champ_LightUp_" + allShrooms.Count) is MovieClip lamp) allShrooms.Add(new SmallShroom(lamp, map.actor!));
    }

    public override void refresh()
    {
        base.refresh();
        // On the visit of the win itself the lamps stay off here, and the scene's cue lights them.
        if (!LogicMapVolcan_Part1.levelOf(VOLCAN_PART1_1).isCompletedButNotNew()) return;
        foreach (var shroom in allShrooms) shroom.Complete();
    }

    public void LiteUpSmallShrooms()
    {
        foreach (var shroom in allShrooms) shroom.LitUp();
    }

    /// <summary>
    /// One call sets off four flashes, one after the other: lamp 1, then 4, 2 and 3. Lamp 0 is left
    /// out.
    /// </summary>
    public void flashSmallShrooms()
    {
        foreach (var (shroom, after) in FLASHES)
            CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(map.actor!, () => flash(allShrooms[shroom].visual), after, false);
    }

    /// <summary>Somebody is there, and is gone again.</summary>
    public void flash(MovieClip place)
    {
        foreach (var row in new[] { FX_SMALL_SHROOM, FX_RIPPLE_ANIM })
        {
            var ghost = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.fore2FxVisual, row, place.x, place.y).renderComponent!.animView.anim!;
            (ghost.scaleX, ghost.scaleY, ghost.alpha) = (place.scaleX, place.scaleY, FAINT);
        }
    }

    public class SmallShroom(MovieClip visual, Actor actor)
    {
        public readonly MovieClip visual = visual;
        readonly LogicGotoFrame shroomGoto = actor.addComponent(new LogicGotoFrame(1, visual));

        public void LitUp()
        {
            // Plays up to the last frame and then calls Complete. Called alone, Complete jumps
            // there without the animation.
            shroomGoto.setFrameToLast();
            shroomGoto.callbackOnReach = new Callback(Complete);
        }

        public void Complete() => shroomGoto.quickGoto(visual.totalFrames);
    }
}
