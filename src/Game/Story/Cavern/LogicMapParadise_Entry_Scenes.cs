/*
 * Plays the three story scenes of the map, each from clips whose cue tables call its methods. The
 * boss is trapped on the first arrival. When the level is newly won, the wall breaks, the corner
 * escapes and UnlockLastTriangle() hands over to the tree, which turns its frame, opens, and sets
 * the hero down at its roots. Each refresh() reads the progress and puts the clips at their
 * beginning or their end, so a scene that is over isn't played again. The tree's scene also
 * swallows the hero before the boss level and lets him crash after it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The letter bounces against the dividers until they stand in their own circle, shut in by crystals.</summary>
public class LogicMapParadise_Entry_KillBoss : ActorComponent
{
    const int FADE = 60, HEARD_FROM = 456, TORN = 1130;

    /// <summary>
    /// Numbers are frames, strings are labels, and a sound in place of a method is just played. The
    /// clip draws the letter itself, so the hero stays hidden until frame 1900. The steady shake
    /// goes from 30 to 8 and stops at 1634.
    /// </summary>
    static readonly Cues<LogicMapParadise_Entry_KillBoss> TRAP = new(MAP_PARADISE_ENTRY, "anim_KillBoss")
    {
        { "cubeAppear", scene => scene.startIntense(), Cue.EachLabel },
        { [488, 548, 610, 790, 851, 915, 969, 1030], _ => playRandomRopeSound() },
        { [510, 580, 676, 768, 845, 930], scene => scene.shakeCamStepBoss() },
        { 1085, scene => scene.setShake(30) },
        { 1170, scene => scene.setShake(8) },
        { "bossScream", scene => scene.scream() },
        { "cubeJump", SFX_YUB_PLAYER_JUMP_SIDES },
        { "cubeLand", SFX_YUB_PLAYER_CARRYCOT_LAND_V01 },
        { "spinAttack", SFX_SPIDER_SPIN_ATTACK_V01 },
        { "spiderBounce", SFX_SPIDER_SPIN_ATTACK_BOUNCE_01_V01, Cue.EachLabel },
        { "spiderBounceLast", SFX_SPIDER_SPIN_ATTACK_BOUNCE_LAST_ONE_V01 },
        { "webDestroyed", SFX_SPIDERWEB_DISSAPEAR_V01 },
        { "crystalFall", scene => scene.fallCrystals() },
        { 1634, scene => scene.setShake(0) },
        { "bossTrapped", scene => scene.trap() },
        { "happyJumps", SFX_FRIEND_HAPPY_TUNE },
        { 1900, scene => scene.map.showHero() },
        { 1990, scene => scene.map.logicMusic.playIfStopped() },
        { 2060, SFX_BIRD_SHOUT_V01 },
    };

    /// <summary>
    /// The bird has its own clip inside the scene and repeats, so the cue is asked for in each
    /// loop. BirdBangCorde() then looks at the frame of the large clip to decide whether it is
    /// heard.
    /// </summary>
    static readonly Cues<LogicMapParadise_Entry_KillBoss> BIRD = new(MAP_PARADISE_ENTRY, "anim_KillBoss>birdCordeBangMc")
    {
        { 26, scene => scene.BirdBangCorde(), Cue.EachLoop },
    };

    readonly LogicMapParadise_Entry map;
    readonly MapClip scene;
    EffectShakeConstant? effectShakeCri;
    /// <summary>
    /// Set to null once it is fading out, so destroy() leaves the fade alone.
    /// </summary>
    JukeboxSfxComponent? earthquake;
    /// <summary>
    /// Never cleared, so the scene starts once at most in the life of this object.
    /// </summary>
    bool isPlaying;

    /// <summary>
    /// One of the three is enough: the level is won, it was the last one entered, or the arrival
    /// from the lift has been seen.
    /// </summary>
    static bool isDone =>
        LogicMapParadise_Entry.level1.isCompleted() || LogicMapParadise_Entry.isLastEntered(PARADISE_ENTRY_1)
        || LogicMap.hasSeenArrivalAfter(FAKE_SONG_CAVERN_ELEVATOR_OUT);

    public LogicMapParadise_Entry_KillBoss(LogicMapParadise_Entry map) => (this.map, scene) = (map, new(map, TRAP, this));

    public override void refresh()
    {
        base.refresh();
        if (!isDone) return;
        // Whoever comes from the boss doesn't hear the first music again.
        if (!LogicMapParadise_Entry.isLastEntered(PARADISE_ENTRY_BOSS)) map.logicMusic.playIfStopped();
        // True leaves the last picture standing, while hide() passes false and nothing is left to
        // see.
        scene.finish(true);
    }

    public void CheckInitialAnimation()
    {
        if (isDone || isPlaying) return;
        isPlaying = true;
        map.showHero(false);
        map.logicCamBreath.setForIntenseMoment();
        earthquake = JukeBox.playSoundLoop(SFX_YUB_EARTHQUAKE_LOOP, true);
        scene.play();
        BIRD.watch(map.clip, map.actor!, this);
    }

    /// <summary>Heard until the thread is torn, but not while everybody is still falling in.</summary>
    void BirdBangCorde()
    {
        // The end is left out: frame 1129 is still heard, 1130 is not.
        if (scene.clip.currentFrame is >= HEARD_FROM and < TORN) JukeBox.playSound(SFX_BIRD_HIT_ROPE_V01);
    }

    /// <summary>It is over, and nothing of it is seen any more.</summary>
    public void hide() => scene.finish(false);

    void startIntense()
    {
        map.logicMusicIntense.fadeIn();
        map.logicMusicIntense.fadeTo(0.4f, 240);
    }

    static void playRandomRopeSound()
    {
        ModelSound[] ropes = [SFX_ROPE_STRETCH_01_V01, SFX_ROPE_STRETCH_03_V01, SFX_ROPE_STRETCH_02_V01];
        // Min covers a draw of exactly 1, which would give 3, one past the last rope.
        JukeBox.playSound(ropes[Math.Min(2, (int)(3 * MathFlash.random()))]);
    }

    void shakeCamStepBoss()
    {
        map.shakeCam(30);
        JukeBox.playSound(MathFlash.random() < 0.5f ? SFX_YUB_PARADISE_BANG_BRUTAL : SFX_YUB_PARADISE_ROCK_CRASH);
    }

    void setShake(int force)
    {
        // The old shake goes first, so two never add up. A force of 0 just removes it, which is
        // how destroy() uses it.
        effectShakeCri?.destroyAndRemoveFromActor();
        effectShakeCri = force == 0 ? null : EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, force, force);
    }

    void scream()
    {
        JukeBox.playSound(SFX_YUB_TOWER_BOSS_EVIL_NOISE_01);
        JukeBox.playSound(SFX_BOSS_CAVE_GROWL_V01);
    }

    void fallCrystals()
    {
        JukeBox.playSound(SFX_EARTHQUAKE_ICEFALL_SEQUENCE_V02);
        earthquake?.fadeToDestroy(FADE);
        earthquake = null;
        map.logicMusicIntense.fadeTo(0, 120);
    }

    void trap()
    {
        JukeBox.playSound(SFX_YUB_GENERIC_LIGHTNING);
        map.shakeCam(50);
        // Ends the intense breathing that CheckInitialAnimation() set.
        map.logicCamBreath.stopBreath();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        setShake(0);
        earthquake?.destroyAndRemoveFromActor();
    }
}

/// <summary>The last corner knocks behind its wall. Once its level is won it breaks out, and flies to where it belongs.</summary>
public class LogicMapParadise_Entry_TriangleWall : LogicCompleteNode
{
    const float HEARD_WITHIN = 1000;

    static readonly Cues<LogicMapParadise_Entry_TriangleWall> WALL = new(MAP_PARADISE_ENTRY, "anim_BreakWall_01")
    {
        { "breakWall", SFX_SMALL_TRIANGLE_BREAK_ROCK_CAVE_V01 },
        { "impact", scene => scene.impact() },
    };

    static readonly Cues<LogicMapParadise_Entry_TriangleWall> KNOCKS = new(FX_TRIANGLE_TRY_ESCAPE)
    {
        { "rockHit", scene => scene.knock(), Cue.EachLoop },
    };

    /// <summary>
    /// Has no cues. It is there for what follows its end.
    /// </summary>
    static readonly Cues<LogicMapParadise_Entry_TriangleWall> ESCAPES = new(FX_TRIANGLE_ESCAPE, scene => scene.AfterEscape());

    readonly LogicMapParadise_Entry map;
    readonly MapClip wall;
    readonly MovieClip parent;
    /// <summary>
    /// An effect of its own, hung into the map's clip by the constructor. Hiding the parent hides
    /// it, but destroying it is left to this scene.
    /// </summary>
    readonly GameEffect triangleContainer = GameEffect.createFx(CameraFlashContainers.instance.backgroundVisual, FX_TRIANGLE_IDLE, 0, 0);

    FlashAnimationView triangle => triangleContainer.renderComponent!.animView;

    static MetaSongProgress level => LogicMapParadise_Entry.level1;

    public LogicMapParadise_Entry_TriangleWall(LogicMapParadise_Entry map)
    {
        (this.map, wall, parent) = (map, new(map, WALL, this), map.get("anim_Triangle"));
        triangle.addChildOnNewParent(parent);
    }

    public override void refresh()
    {
        base.refresh();
        // There are three cases. Before the win the wall waits and the corner knocks. Right after
        // it the wall still waits, but without knocks, until checkNewlyComplete() plays it. On
        // later visits the wall is broken and the corner gone.
        parent.visible = !level.isCompletedButNotNew();
        if (!parent.visible) wall.finish(true);
        else wall.wait(true);
        if (!level.isCompleted()) KNOCKS.play(triangle, this, true);
    }

    void knock()
    {
        // Only the distance sideways counts. With the corner at 400, a camera at 1500 is 1100 away
        // and hears nothing.
        if (MathF.Abs(CameraFlash.mainCamera.px - parent.x) > HEARD_WITHIN) return;
        JukeBox.playSound(MathFlash.random() < 0.33f ? SFX_TRIANGLE_STOMP_ROCK_CAVE_01_V01 : SFX_TRIANGLE_STOMP_ROCK_CAVE_02_V01);
    }

    public override void checkNewlyComplete()
    {
        // escape() runs when the wall's clip is over, and AfterEscape() when the corner's own clip
        // is.
        if (level.isNewlyCompleted()) wall.play(escape);
    }

    void impact()
    {
        JukeBox.playSound(SFX_YUB_PARADISE_ROCK_CRASH);
        map.shakeCam(45);
    }

    void escape()
    {
        JukeBox.playSound(SFX_YUB_MAP_TRIANGLE_SPIN_TO_PORTAL_V01);
        map.logicMusic.fadeVolumeForCutscene();
        ESCAPES.play(triangle, this);
        // The camera's spot is a child of the escape clip, so that clip has to be set by the line
        // above, and it must contain the spot.
        map.lookWith(map.add(new LogicCamFollowMovieClip((MovieClip)triangle.anim!.getChildByName("camFollowMc")!)));
    }

    void AfterEscape()
    {
        triangle.gotoAndStopLastFrame();
        parent.visible = false;
        // The next clip is started before the wall gives the map back, so the hero can't walk in
        // between.
        map.portalOpen.UnlockLastTriangle();
        wall.giveBack();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        triangleContainer.destroy();
    }
}

/// <summary>Three corners turn in their frame, the tree opens its mouth, and everybody is blown in, holding on to each other.</summary>
public class LogicMapParadise_Entry_PortalOpen : LogicCompleteNode
{
    /// <summary>
    /// The friends, the flight and the crash are clips inside this one, reached with "&gt;".
    /// </summary>
    const string WARP = "anim_Warp_Open";
    const int LANDS = 6, BRIDGE = 120, HERO_GOES = 150, MOUTH_SHUTS = 404;

    static readonly Cues<LogicMapParadise_Entry_PortalOpen> FRAME = new(MAP_PARADISE_ENTRY, "anim_Unlock_3Triangle");

    /// <summary>
    /// The end of this clip isn't what frees the hero. Frame 1850 sends the friends to their last
    /// frame, and HeroLanded() follows from there.
    /// </summary>
    static readonly Cues<LogicMapParadise_Entry_PortalOpen> OPENS = new(MAP_PARADISE_ENTRY, WARP)
    {
        { 145, SFX_YUB_BIG_TRIANGLE_TURNING },
        { 420, SFX_PORTAL_EXPLOSION_V01 },
        { 421, scene => scene.map.ToggleColorBG() },
        { 450, scene => scene.map.startPortalAmbiance() },
        { "portalOpen", scene => scene.onPortalOpen() },
        { "debrisSound", _ => JukeBox.playSound(SFX_YUB_TOWER_BOSS_PARTICLES)?.fadeToDestroy(270) },
        { 856, SFX_WOOSH_TRANSITION_V01 },
        { 1161, SFX_SPIDERWEB_SNAP_PORTAL_V01 },
        { 1161, SFX_YUB_INDUSTRY_HELICOPTER_PANIC },
        { 1225, SFX_SPIDER_VERY_PISSED_V01 },
        { 1237, SFX_SPIDER_GOES_INTO_PORTAL_V01 },
        { 1367, SFX_SPIDER_VERY_PISSED_V01 },
        { 1375, SFX_SPIDER_SPIN_PORTAL_V01 },
        { 1505, SFX_YUB_NO_GLITCHES_01 },
        { 1505, SFX_YUB_TILLITS_OVER_PLAYER_SUPERMODE_ACTIVATE },
        { 1580, SFX_TRIANGLE_ROADMAP_APPEAR_V02 },
        { 1613, SFX_YUB_PARADISE_PATH_CONSTRUCTION_LONGER },
        { 1850, scene => scene.friends.playTo(scene.friends.clip.totalFrames, scene.HeroLanded) },
        { 1955, scene => scene.bridge.frame = BRIDGE },
    };

    /// <summary>
    /// The friends' clip draws the letter as well, until the hero takes over on his node at frame
    /// 277.
    /// </summary>
    static readonly Cues<LogicMapParadise_Entry_PortalOpen> FRIENDS = new(MAP_PARADISE_ENTRY, WARP + ">friendsInWindMc")
    {
        { 177, SFX_YUB_GENERIC_PLAYER_SMALL_FLIP_V01 },
        { 277, scene => scene.showHero() },
    };

    static readonly Cues<LogicMapParadise_Entry_PortalOpen> FLIES = new(MAP_PARADISE_ENTRY, WARP + ">anim_playerFly")
    {
        { 173, SFX_YUB_PLAYER_CURSING_SHORTER_V01 },
        { 194, SFX_PLAYER_GOES_INTO_PORTAL_V02 },
        { "nodeOpen", SFX_TRIANGLEVOID_GET_BIGGER_V01 },
        { "nodeClose", SFX_TRIANGLEVOID_GET_SMALLER_V01 },
        { 427, SFX_YUB_PLAYER_TRANSITION_FINISH },
        { 430, SFX_PORTAL_IMPACT_V01 },
    };

    static readonly Cues<LogicMapParadise_Entry_PortalOpen> CRASHES = new(MAP_PARADISE_ENTRY, WARP + ">anim_playerCrash")
    {
        { "bounce", scene => scene.bounce(), Cue.EachLabel },
    };

    readonly LogicMapParadise_Entry map;
    readonly MapClip frame, warp, friends, flies, crashes;
    /// <summary>
    /// Setting its frame lets the bridge build itself up to there, while quickGoto() shows it
    /// finished at once.
    /// </summary>
    readonly LogicGotoFrame bridge;
    readonly FlashAnimationView TriangleSwirlView;
    float volume;

    public LogicMapParadise_Entry_PortalOpen(LogicMapParadise_Entry map)
    {
        this.map = map;
        (frame, warp) = (new(map, FRAME, this), new(map, OPENS, this));
        (friends, flies, crashes) = (new(map, FRIENDS, this), new(map, FLIES, this), new(map, CRASHES, this));
        bridge = map.add(new LogicGotoFrame(1, map.get(WARP + ">bridgeAnim>bridgeAnimMc")));
        TriangleSwirlView = new FlashAnimationView(map.get(WARP + ">warpZone"));
        TriangleSwirlView.setAnim(FX_WARP_ZONE);
        TriangleSwirlView.play();
    }

    public override void refresh()
    {
        base.refresh();
        frame.wait(true);
        // A level won just now returns here too, since the wall's scene is about to open the tree.
        if (!LogicMapParadise_Entry.level1.isCompletedButNotNew()) return;
        // it has opened on an earlier visit
        map.HideFirstWay();
        frame.finish(false);
        warp.finish(true);
        friends.finish(true);
        bridge.quickGoto(BRIDGE);
        map.fadeOutMusic();
        map.startPortalAmbiance();
        // The first way is hidden, so the hero has to begin at the roots of the tree.
        map.metaMapGraph.startingNode = map.node(LANDS);
        map.camera.follow.offsetY = -180;
    }

    public void UnlockLastTriangle()
    {
        JukeBox.playSound(SFX_YUB_BIG_TRIANGLE_TURNING_STOP);
        frame.play(OpenWay);
    }

    void OpenWay()
    {
        map.fadeOutMusic();
        map.showHero(false);
        map.HideFirstWay();
        frame.finish(false);
        // Nothing is to be done at its end, because HeroLanded() gives this clip back.
        warp.play(() => { });
        // Given back after the warp has started, so the map passes from one clip to the next
        // without a gap.
        frame.giveBack();
    }

    void onPortalOpen()
    {
        JukeBox.playSound(SFX_PORTAL_OPEN_ZOLEM);
        UIEffect.createStaticUiFx(FX_THUNDER_ONCE, 0, 0);
        JukeBox.playSound(SFX_YUB_GENERIC_LIGHTNING);
        map.logicMusicPortal.fadeIn();
        map.shakeCam(35);
    }

    void showHero()
    {
        // Placed before he is shown, or he would be seen for a moment at his old place.
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.node(LANDS));
        map.showHero();
    }

    void HeroLanded()
    {
        // Two clips were set going, the warp and the friends within it, and both have to be given
        // back before the view returns to the hero.
        friends.giveBack();
        warp.giveBack();
        map.lookAtPortal();
    }

    /// <summary>Whoever has seen it sees the middle of it.</summary>
    public void SuckHeroIn()
    {
        map.showHero(false);
        flies.play(StartBossLevel);
        if (!LogicMapParadise_Entry.knowsBoss) return;
        // play() has set the clip up from its start. It is moved on to frame 150 and sent just to
        // 404, with the same ending, so the cues at 173 and 194 are still to come and those at 427
        // and 430 are not reached.
        flies.clip.gotoAndStop(HERO_GOES);
        flies.playTo(MOUTH_SHUTS, StartBossLevel);
    }

    static void StartBossLevel() => UI_Map.current?.toIngame(LogicMapParadise_Entry.levelOf(PARADISE_ENTRY_BOSS));

    /// <summary>Four bounces, each smaller.</summary>
    public void CrashPlayer(Action onEnd)
    {
        volume = 1;
        // The first bounce is called here, at full volume, and the cues add the others at 0.8, 0.6
        // and 0.4.
        bounce();
        // it is the same letter
        friends.finish(false);
        crashes.play(() =>
        {
            // The friends return with their letter and the crash clip goes before onEnd() shows
            // the hero, so the letter of the crash isn't left beside him.
            friends.finish(true);
            crashes.finish(false);
            crashes.giveBack();
            onEnd();
        });
    }

    void bounce()
    {
        JukeBox.playSound(SFX_YUB_PLAYER_BOUNCE, volume);
        // Lowered after the sound, so the value is for the next bounce. It can't fall below 0.
        volume = MathF.Max(0, volume - 0.2f);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The swirl is a view made here on a clip of the map, so the scene has to end it.
        TriangleSwirlView.destroy();
    }
}
