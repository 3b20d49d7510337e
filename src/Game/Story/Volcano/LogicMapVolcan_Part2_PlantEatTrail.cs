/*
 * Runs a chase on a trail whose nodes ride on the noodle clip, in stages that each arm the next.
 * Reaching the last node arms a trigger on the third; going back there plays the clip to RUNS,
 * where PlantReach frees the hero and sets active. From then on update lets the clip run on after
 * a short wait and compares the hero with a moving mark. Touching it rewinds to RUNS and repeats
 * the chase, while a leap from the last node with the spring open ends it. The clip's current
 * frame is the clock for nodes, spring and mark.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// The way is a noodle. At its end there is nothing, and behind the hero something bubbles; whoever turns round sees who is hungry. From then on only one way
/// is left, and at its end a spring unfolds in the last moment. Whoever is too slow is eaten, and the scene runs back.
/// </summary>
public class LogicMapVolcan_Part2_PlantEatTrail : ActorComponent
{
    const int AWAKES = 7, RUNS = 438, OPENS = 787, CLOSES = 870, BLINKS = 30, BUBBLES = 14;
    const float TAKES_BREATH = 1, RISES_AT = -434, BUBBLES_AT = -190, APART = 36, CAMERA_EASE = 0.03f, SPOT_EASE = 0.02f;
    const uint WHITE = 0xFFFFFF;

    static readonly Cues<LogicMapVolcan_Part2_PlantEatTrail> NOODLE = new(MAP_VOLCAN_PART2, "anim_PlantEatTrail")
    {
        { 245, scene => scene.bumpWater() },
        { 249, SFX_YUB_VOLCANO_ZOLEM_PLANT_SHOW_UP_TO_EAT },
        { 390, scene => scene.startMusicIntense() },
        { 409, SFX_GENERIC_TRANSITION_WOOSH_01 },
        // again after each rewind, but not on the way back
        { 447, scene => scene.bite(SFX_YUB_VOLCANO_ENEMY_REACH), Cue.EachLoop },
        { [568, 662, 757, 871], scene => scene.bite(SFX_YUB_VOLCANO_ENEMY_PULL_PATH), Cue.EachLoop },
    };

    readonly LogicMapVolcan_Part2 map;
    readonly MovieClip noodle;
    readonly DisplayObject mcXRewind;
    readonly LogicGotoFrame logicFrame_PlantEatTrail;
    readonly LogicCamFollowMovieClip logicCam;
    /// <summary>Nodes, and the clips that they ride on.</summary>
    readonly (MetaMapNode Node, DisplayObject Clip)[] eatNodes;
    readonly MetaMapLink linkToTrail6;
    readonly LogicEnterNodeGeneric activateBossSwitch;
    LogicEnterNodeGeneric? activateBoss;
    EffectShakeConstant? effectShakeConstant;
    LogicRewindMap? rewind;
    /// <summary>It is after the hero.</summary>
    public bool active { get; private set; }
    /// <summary>
    /// The wish to leap, kept until the spring is open. Leaving the last node or being eaten clears
    /// it.
    /// </summary>
    bool wantsUp;
    /// <summary>
    /// Seconds that the plant still waits after PlantReach, counted down in chase.
    /// </summary>
    float delayBeforeMove;
    int steps;

    Hero hero => map.actorMapLogic.heroCursor;
    LogicNavigateInMap walk => map.logicNavigateInMap;
    MetaMapNode restart => eatNodes[2].Node;
    MetaMapNode last => eatNodes[3].Node;
    MetaMapNode safe => map.nodePart3.getFirst()!;
    /// <summary>
    /// Worked out anew on each read, because both the clip and the mark inside it may move.
    /// </summary>
    float xPosToRewind => noodle.x + mcXRewind.x;

    public LogicMapVolcan_Part2_PlantEatTrail(LogicMapVolcan_Part2 map)
    {
        this.map = map;
        noodle = map.get(NOODLE.path);
        mcXRewind = noodle.getChildByName("mc_XRewind")!;
        logicFrame_PlantEatTrail = map.add(new LogicGotoFrame(1, noodle) { autoSetVisible = false });
        logicCam = map.add(new LogicCamFollowMovieClip((MovieClip)noodle.getChildByName("camFollowMc")!) { enabled = false });
        var trail = map.nodePart2;
        eatNodes = [ride(trail.getAt(0), 0), ride(trail.getAt(1), 1), ride(trail.getAt(2), 2), ride(trail.getLast(), 3)];
        linkToTrail6 = map.metaMapGraph.CreateUniDirectionalLink(last, safe, true)!;
        map.addSpring(last, safe);
        // Tied to the way from last to safe, so onEndGameplay runs at the leap itself, and
        // ReachNextStep only on landing.
        map.logicEnterNodes.addLogicEnternode(new LogicExitNode(last, safe, new Callback(onEndGameplay)));
        activateBossSwitch = map.at(last, reached: addBossActivateNodeLogic);
        map.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(last, exit: () => wantsUp = false, action: () => wantsUp = active));
        map.at(safe, reached: ReachNextStep);
        // The link was made enabled above; it has to start closed, together with its picture.
        openSpring(false);
    }

    (MetaMapNode, DisplayObject) ride(MetaMapNode? node, int i) => (node!, noodle.getChildByName("EatNode" + i)!);

    public void show(bool b) => noodle.visible = b;

    /// <summary>
    /// Without onReach the earlier callback is cleared, so PlantReach does not fire again when the
    /// clip gets a new goal.
    /// </summary>
    void playTo(int frame, Action? onReach = null)
    {
        logicFrame_PlantEatTrail.frame = frame;
        logicFrame_PlantEatTrail.callbackOnReach = onReach == null ? null : new Callback(onReach);
    }

    // at the end of the way

    /// <summary>A dead end. The ground trembles: is there something behind us?</summary>
    void addBossActivateNodeLogic()
    {
        // Takes itself away, since the hero comes to this same node again in the chase and must
        // not start the trembling anew.
        map.logicEnterNodes.removeLogicEnternode(activateBossSwitch);
        activateBoss = map.at(restart, reached: ShowPlantEatTrail);
        tremble(6);
    }

    void tremble(int force)
    {
        effectShakeConstant?.destroyAndRemoveFromActor();
        effectShakeConstant = force == 0 ? null : EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, force, 0);
    }

    void ShowPlantEatTrail()
    {
        map.logicEnterNodes.removeLogicEnternode(activateBoss!);
        activateBoss = null;
        // Held until PlantReach releases it, so the hero cannot walk off while the plant wakes up.
        map.hold(this);
        map.lookWith(logicCam);
        walk.quickPlaceHeroOnNode(restart);
        map.get("camEatTrailMc").visible = false;
        logicFrame_PlantEatTrail.quickGoto(AWAKES);
        playTo(RUNS, PlantReach);
        NOODLE.watch(map.clip, map.actor!, this);
        tremble(10);
        map.logicMusicSelect.fadeOutAmbience();
        map.startLavaLoop();
    }

    void bumpWater()
    {
        tremble(0);
        map.shakeCam(30);
        map.splash(noodle.x + RISES_AT, 2, 20, 1);
    }

    void startMusicIntense()
    {
        map.shakeCam(50);
        map.logicMusicSelect.startIntense();
        map.logicCamBreath.setForIntenseMoment();
    }

    // the chase

    void PlantReach()
    {
        (active, delayBeforeMove) = (true, TAKES_BREATH);
        map.release(this);
        appear();
    }

    void appear()
    {
        EffectBlinking.addToActor(hero, BLINKS, WHITE);
        GameEffectPlayOnce.createStaticFx(LogicMapVolcan_Part2.layers.foreFxVisual, HERO_RESPAWN1_ANIM, hero.px, hero.py);
    }

    void bite(ModelSound sound)
    {
        // Rewind clears active before the clip runs back, which keeps the bite cues silent on the
        // way.
        if (!active) return;
        JukeBox.playSound(sound);
        map.shakeCam(12);
    }

    public override void update()
    {
        base.update();
        NodeFollowMC();
        if (activateBoss != null) bubble();
        if (rewind is { destroyed: false }) map.lookWith(logicCam);
        if (active) chase();
        var frame = noodle.currentFrame;
        // Both ends count: open from frame 787 to 870, shut again at 871, where the last bite
        // falls. openSpring is called only on a change, so its bounce plays once per opening.
        var isOpen = frame is >= OPENS and <= CLOSES;
        if (isOpen != linkToTrail6.isEnabled) openSpring(isOpen);
        // pressed too early, perhaps still on the way there, is early enough
        wantsUp |= active && walk.currentNode == last && (InputManager.inputUiUp() || walk.isClicked(safe));
        // A press on the last node at frame 700 waits here and is granted at 787, if the hero
        // still stands there and has no other goal.
        if (isOpen && wantsUp && walk.enabled && walk is { HasDestination: false } && walk.currentNode == last) walk.selectNode(safe);
    }

    /// <summary>From where it will come, as far as one sees.</summary>
    void bubble()
    {
        if (++steps % BUBBLES != 0) return;
        // Acts on each 14th update and steps through five places. Update 14 gives noodle.x - 190 +
        // 36, update 56 gives noodle.x - 190 + 144, and update 70 is back at noodle.x - 190.
        var x = noodle.x + BUBBLES_AT + steps / BUBBLES % 5 * APART;
        map.splash(x, 0, 2);
        map.fxWater.fakeWaveBoatIndustry(x);
    }

    void NodeFollowMC()
    {
        // The nodes move first, then the hero with them: if he walks, his goal point is refreshed;
        // if he stands, he is set on his node again. Otherwise the trail would slide away under
        // him.
        foreach (var (node, clip) in eatNodes) node.SetPosition(noodle.x + clip.x, noodle.y + clip.y);
        if (!Array.Exists(eatNodes, entry => entry.Node == walk.currentNode)) return;
        if (walk.HasDestination) walk.UpdateGotoPoint(false);
        else if (hero.physicComponent != null && map.actorMapLogic.controlFromMap.enabled) walk.quickPlaceHeroOnNode(walk.currentNode!);
    }

    void chase()
    {
        if (delayBeforeMove > 0)
        {
            delayBeforeMove -= GameSpeed.getDeltaTime() / 1000;
            // Reached once per chase, as the time left is then no longer above zero. From here the
            // clip runs to its end without a callback.
            if (delayBeforeMove <= 0) playTo(noodle.totalFrames);
        }
        if (hero.px <= xPosToRewind) Rewind();
    }

    /// <summary>
    /// The link and the picture of the spring change together. A node without a spring picture
    /// still gets its link switched.
    /// </summary>
    void openSpring(bool b)
    {
        linkToTrail6.isEnabled = b;
        if (last.visual?.getChildByName("spring") is not { } spring) return;
        spring.visible = b;
        if (b) EffectScaleBackTo1.addToActorWithSpecificMc(map.actor!, spring, 1.6f, 0.2f);
    }

    void Rewind()
    {
        // Cleared first, or the next update would find the hero still behind the mark and start a
        // second rewind.
        active = wantsUp = false;
        map.hold(this);
        map.showHero(false);
        hero.physicComponent!.stopMovement();
        GameEffectPlayOnce.createStaticFx(LogicMapVolcan_Part2.layers.foreFxVisual, HERO_DIE_ANIM, hero.px, hero.py);
        JukeBox.playSound(ID_SFX_EXPLOSION_5);
        rewind = LogicRewindMap.addToActor(
            map, actor!, new Callback(AfterRewind), [logicFrame_PlantEatTrail], RUNS, map.logicMusicSelect.logicMusicIntense.musicComponent);
    }

    void AfterRewind()
    {
        // The hero must stand on the restart node before PlantReach, which releases the map and
        // blinks at his position.
        map.placeHeroAndCamOnNode(restart);
        map.lookWith(logicCam);
        map.showHero();
        PlantReach();
    }

    // away

    void onEndGameplay()
    {
        active = false;
        // Makes the present frame the goal, so the clip holds still during the leap until
        // ReachNextStep lets it run out.
        playTo(noodle.currentFrame);
        map.lookWith(null);
        map.camera.gotoHeroQuick();
        (map.camera.follow.easeX, map.camera.follow.easeY) = (CAMERA_EASE, CAMERA_EASE);
        map.camera.zoomAt(1);
        map.logicCamStatic.easeBetweenChange.setTo(SPOT_EASE, SPOT_EASE);
    }

    /// <summary>The last end is elastic.</summary>
    void ReachNextStep()
    {
        active = false;
        // Whoever gets to the safe node before the chase has moved past RUNS leaves the clip as it
        // is.
        if (noodle.currentFrame > RUNS) playTo(noodle.totalFrames);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The trembling hangs on the camera's actor and would outlast this component.
        tremble(0);
    }
}
