/*
 * Runs a boss whose song drives it through messages. MESSAGES maps each text to a move; most moves
 * change the look through play, put the boss somewhere and set the camera, while towers, triangles
 * and the last part are handed to helpers that the constructor builds or a move adds. The place
 * startPos is the base for the ground scenes, and bossTower gives the height in the tower scenes.
 * Since play replaces the clip, whatever belongs to a clip, such as effects, tint and colliders,
 * has to be set again afterwards. The update only counts down its arrival.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A stamp that builds towers of itself. Nothing can hurt it, and it does nothing by itself: its song tells it every blow, every floor and every change
/// of shape. Its body hurts where it is drawn.
/// </summary>
public class BossNewGame : Spawn
{
    const int WAKES_AFTER = 120, ABOVE_MIDDLE = 90, PUNCH_DEPTH = 20, DEBRIS = 45;
    /// <summary>In another shape it comes pale, and is there before the second beat.</summary>
    const int COMES_FOR = 46;
    const float PALE = 0.4f;
    const uint WHITE = 0xFFFFFF;
    /// <summary>It leaps through a third of the picture, which would brighten and darken it too often for some eyes.</summary>
    const float CALM_SHADE = 0.2f;

    static readonly Cues<BossNewGame> LAST_PUNCH = new(BOSS_NEWGAME_PART1_PUNCH_OUT2_ANIM) { { 139, boss => boss.shakeOnTreeSpawn() } };
    static readonly Cues<BossNewGame> TRANSFORM = new(BOSS_NEWGAME_PART3_TRIANGLE_TRANSFORM2_ANIM) { { 295, boss => boss.BeatCamEffect() } };

    /// <summary>
    /// These texts must match those that the song sends. "SwingEars" is accepted and does nothing,
    /// which keeps it from being logged as unknown.
    /// </summary>
    static readonly Messages<BossNewGame> MESSAGES = new()
    {
        // it floats, and stamps the ground
        { "punchGroundIn", boss => boss.punchGroundIn() },
        { "punchGroundLoop", (BossNewGame boss, int depth) => boss.punchGroundLoop(depth) },
        { "punchGroundOut", boss => boss.punchGroundOut() },
        { "lastPunch", onFlatGround(boss => boss.lastPunch()) },
        { "treeInGroundAnim", boss => boss.rest(BOSS_NEWGAME_PART1_TREE_IN_GROUND_ANIM) },
        { "beamFromTree", boss => boss.logicThrowDebris.createBeam() },
        { "SwingEars", _ => { } },

        // the tower
        { "towerStart", boss => boss.towerStart() },
        { "goUp", boss => boss.addFloorTowerSlow() },
        { "goUpQuick", boss => boss.addFloorTowerQuick() },
        { "goUpInstant", boss => boss.addFloorTowerInstant() },
        { "endTower", boss => boss.endTower() },

        // in three parts
        { "fadeInWhite", _ => EffectFlashColorFadeIn.create(WHITE, 30, null) },
        { "explodeInTriangles", boss => boss.explodeIn3Triangles() },
        { "takeTriangle", boss => boss.playInMiddle(BOSS_NEWGAME_PART3_TAKE_TRIANGLE_ANIM) },
        { "drinkTriangle", boss => boss.drinkTriangle() },
        { "transform1", boss => boss.playInMiddle(BOSS_NEWGAME_PART3_TRIANGLE_TRANSFORM1_ANIM) },
        { "transform2", boss => boss.transform() },

        // whole again, and it beats, rolls and shoots
        { "part4BeatIntro", onFlatGround(boss => boss.logicBeatPart4.beatIntro()) },
        { "part4Beat", onFlatGround(boss => boss.logicBeatPart4.beat()) },
        { "part4BeatToIdle", onFlatGround(boss => boss.logicBeatPart4.beatToIdle()) },
        { "part4Idle", onFlatGround(boss => boss.logicBeatPart4.idle()) },
        { "part4Muncher", onFlatGround(boss => boss.logicBeatPart4.animToMuncher()) },
        { "part4Jumper", onFlatGround(boss => boss.logicBeatPart4.animToJumper()) },
        { "part4Bounce", onFlatGround(boss => boss.logicBeatPart4.animToBounceOnWall()) },
        { "part4BounceOutToPipe", onFlatGround(boss => boss.roll.bounceOutToPipe()) },
        { "part4AnimPipe", onFlatGround(boss => boss.pipe.animToShoot()) },
        { "part4PipeShoot", onFlatGround(boss => boss.pipe.pipeShoot()) },
        { "part4AnimPipeOut", onFlatGround(boss => boss.pipe.endPipeShoot()) },
        { "part4PipeMove", onFlatGround(boss => boss.pipe.logicMoveLeftRight.enabled = true) },
        { "part4PipeStopMove", onFlatGround(boss => boss.pipe.logicMoveLeftRight.enabled = false) },
        { "part4PipeAnimCircleIn", onFlatGround(boss => boss.pipe.animCircleAroundTheWorldIntro()) },
        { "part4PipeAnimCircle", onFlatGround(boss => boss.pipe.animCircleAroundTheWorld()) },
        { "stopFxCircleRotate", onFlatGround(boss => boss.pipe.stopFxCircleRotate()) },
        { "part4PipeDestroy", onFlatGround(boss => boss.logicBeatPart4.createRippleThatDestroySpikes()) },

        // the last shot
        { "suckInAllEnemies", onFlatGround(boss => boss.pipe.finale.suckIn()) },
        { "addSuckSpeed", onFlatGround(boss => boss.pipe.finale.addSuckSpeed()) },
        { "playCanonToEnd", onFlatGround(boss => boss.pipe.finale.playCanon()) },
        { "playEndMushroom", boss => boss.pipe.finale.playEndMushroom() },
    };

    /// <summary>
    /// Null while no patch lies there. createGroundPatch and destroyGroundPatch keep it so.
    /// </summary>
    public GameEffect? groundFxPatch;
    /// <summary>Where it floats.</summary>
    public readonly Point startPos = new();
    public readonly BossNewGameTower bossTower;
    public readonly CameraBossNewGame camBossNewGame;
    /// <summary>
    /// Null until the boss first bursts into triangles or drinks one; each of these moves replaces
    /// the older group.
    /// </summary>
    public LogicBossNewGameTriangleDividedShootGroup? logicTriangleShootGroup;
    public readonly LogicBossNewGamePart4Beat logicBeatPart4;
    public readonly LogicBossNewGameThrowDebrisAllOver logicThrowDebris;
    /// <summary>
    /// Kept so that stopSpray can call it off before it fires.
    /// </summary>
    readonly CallbackWaitEffect wakesUp;
    /// <summary>Steps until one sees all of it, and it hurts.</summary>
    int comesFor = WAKES_AFTER;

    public BossNewGame()
    {
        var enemies = GameScene.instance.enemyManager;
        enemies.add(this);
        renderComponent = RenderComponent.addToActor(this, layers.foreFxVisual, BOSS_NEWGAME_PART1_HOVER_LOOP_ANIM);
        EffectFadeOut.addToActor(this, WAKES_AFTER, 0);
        bossTower = new BossNewGameTower(this);
        camBossNewGame = addComponent(new CameraBossNewGame(this));
        logicBeatPart4 = addComponent(new LogicBossNewGamePart4Beat(this));
        logicThrowDebris = addComponent(new LogicBossNewGameThrowDebrisAllOver(this) { enabled = false });
        wakesUp = CallbackWaitEffect.addWaitCallFctToActor(this, () => logicThrowDebris.enabled = true, WAKES_AFTER);
        physicComponent = PhysicComponent.addToActor(this);
        enemies.destroyFirstXOfClass(1, typeof(BossNewGame));
        // The colliders stay off until update has counted comesFor down to 0.
        clip.SetVisualColEnabledRecur(false);
        // Called here already, because the moves count from startPos and the tower needs its
        // footing. Nothing in it is random: it takes the middle of the view, 90 higher.
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new BossNewGame();

    public FlashAnimationView view => renderComponent!.animView;
    /// <summary>The newest of its looks; code turns and tints it.</summary>
    public FlashAnimation clip => view.anim!;
    public static bool isStoryMode => MetaGameProgress.instance.modelTypeOfGame.isStoryMode();

    static CameraFlashContainers layers => CameraFlashContainers.instance;
    static CameraFlash camera => CameraFlash.mainCamera;
    LogicBossNewGameBounceOnWall roll => logicBeatPart4.logicBossNewGameBounceOnWall;
    LogicBossNewGamePipe pipe => logicBeatPart4.logicBossNewGamePipe;

    /// <summary>For moves that need the bands of the far ground out of the way.</summary>
    static Action<BossNewGame> onFlatGround(Action<BossNewGame> move) => boss =>
    {
        // Runs when the message arrives, not when the table is built, so the bands are cleared
        // anew before each such move.
        FxBackground.destroyFake3d();
        move(boss);
    };

    public override void setRandomPos()
    {
        startPos.setTo(camera.px, camera.py - ABOVE_MIDDLE);
        goHome();
        bossTower.standOn(startPos);
    }

    public override void receiveMessage(string text)
    {
        // An unknown text is only logged, and the boss goes on as it was.
        if (!MESSAGES.receive(this, text)) Log.Warn("BossNewGame WARNING, unkwown msg");
    }

    // looks

    public void play(ModelFlashAnimation look, bool isLooping = true)
    {
        dropEffects();
        // With EMPTY in between, the next look is a change even when the same one is played twice.
        view.setAnim(EMPTY);
        view.setAnim(look);
        view.isLooping = isLooping;
        // The clip is a new one here, so its paleness, its colliders and the calm tint have to be
        // put on it again.
        if (comesFor > 0) comePale();
        if (AppearLooks.isCalm) Utils.setColorOknar(clip, 0, 0, 0, CALM_SHADE);
    }

    public void playOnce(ModelFlashAnimation look) => play(look, false);

    /// <summary>The shadow that it came out of was of another shape.</summary>
    void comePale()
    {
        // A new look can shorten the arrival but not lengthen it: with 100 steps left it becomes
        // 46, with 30 left it stays 30.
        comesFor = Math.Min(comesFor, COMES_FOR);
        clip.alpha = PALE;
        clip.SetVisualColEnabledRecur(false);
    }

    public void play<T>(Cues<T> scene, T actor) where T : class
    {
        dropEffects();
        view.setAnim(EMPTY);
        // The scene was built with its look and sets it itself, so only EMPTY is set before it.
        scene.play(view, actor);
    }

    // they hold on to the clip that goes
    void dropEffects()
    {
        // An effect of these kinds must therefore be added after play, not before it.
        destroyAndRemoveAllComponent<EffectFadeOut>();
        destroyAndRemoveAllComponent<EffectBlinking>();
        destroyAndRemoveAllComponent<EffectShakeRotateUI>();
        destroyAndRemoveAllComponent<EffectSquashUI>();
    }

    void playInMiddle(ModelFlashAnimation look)
    {
        standAt(camera.px, camera.py);
        play(look);
    }

    /// <summary>Exactly there: a push that is still going on would take its part back later.</summary>
    public void standAt(float x, float y)
    {
        destroyAndRemoveAllComponent<EffectKickBack>();
        setPos(x, y);
    }

    void rest(ModelFlashAnimation look)
    {
        playOnce(look);
        stopSpray();
    }

    void stopSpray()
    {
        // Switching it off is not enough in the first 120 steps, because the waiting callback
        // would switch it on again.
        logicThrowDebris.enabled = false;
        removeComponent(wakesUp);
    }

    static ModelFlashAnimation forEyes(ModelFlashAnimation look, ModelFlashAnimation calm) => AppearLooks.isCalm ? calm : look;

    /// <summary>A blow that everybody feels.</summary>
    public void BeatCamEffect()
    {
        EffectShakeRotateUI.addToActor(this, clip, 5);
        BossMoves.kickCamera(20);
        BossMoves.flash(5, 0.25f);
    }

    // on the ground

    void goHome() => standAt(startPos.x, startPos.y);

    void punchGroundIn()
    {
        playOnce(BOSS_NEWGAME_PART1_TO_PUNCH_ANIM);
        // The whole view changes its layer, not just this clip, so looks that are played later
        // appear there, too.
        view.addChildOnNewParent(layers.ammoVisual);
    }

    void punchGroundLoop(int depth)
    {
        createGroundPatch();
        playOnce(BOSS_NEWGAME_PART1_PUNCH_LOOP_ANIM);
        // Counted from startPos and not from where it stands, so the same message twice does not
        // sink it further. A depth of 3 puts it 60 lower.
        standAt(startPos.x, startPos.y + PUNCH_DEPTH * depth);
        bossTower.clear();
        camBossNewGame.refreshCamPosStart();
    }

    void punchGroundOut()
    {
        goHome();
        playOnce(BOSS_NEWGAME_PART1_PUNCH_OUT2_ANIM);
        camBossNewGame.refreshCamPosStart();
        bossTower.clear();
    }

    void lastPunch()
    {
        if (!AppearLooks.isCalm) EffectFlashColor.create(WHITE, 30).useGameSpeed = false;
        // A patch left by the earlier blows is kept. There has to be one, because the cue at 139
        // in LAST_PUNCH turns it into the ground in front of the boss.
        if (groundFxPatch == null) createGroundPatch();
        goHome();
        play(LAST_PUNCH, this);
        bossTower.standOn(startPos);
        bossTower.clear();
        camBossNewGame.refreshCamPosStart();
        // After the plain refresh, so that the view for this punch has the last word.
        camBossNewGame.setCamForLastPunch();
        punchGround(-90);
    }

    /// <summary>What it knocks out of the ground hurts nobody.</summary>
    void punchGround(float angle)
    {
        float x = camera.px, y = camera.boundsFOV.bottom - 65;
        for (var k = 0; k < DEBRIS; k++)
        {
            // With an angle of -90 and a draw of 0.25 for a, the piece flies at 20 - 90 - 40 =
            // -110 degrees. The 45 pieces fan out up to 40 degrees to either side of straight up,
            // at speeds from 10 to 30.
            float s = draw(2 * k), a = draw(5 * k), r = draw(3 * k), c = draw(4 * k), speed = 20 * s + 10;
            var piece = createSquare(x - 15 + 30 * r, y + 30 * c, 80 * a + angle - 40, speed);
            piece.physicComponent!.gravY = 1;
            // Half the speed: the fastest piece, at 30, turns by 15, the slowest, at 10, by 5.
            piece.rotSpeed = speed / 30 * 15;
            piece.shadowRender.animShadowView.setAnim(NULL);
            piece.renderComponent!.animView.anim?.SetVisualColEnabledRecur(false);
        }
        BossMoves.flash(3, 0.5f);
        BossMoves.kickCamera(20);
    }

    /// <summary>The place is counted from the boss.</summary>
    public Square createSquare(float x, float y, float angle, float speed)
    {
        var square = BossMoves.throwSquare(px + x, py + y, angle, speed);
        square.renderComponent!.animView.addChildOnNewParent(layers.backFxVisual);
        return square;
    }

    /// <summary>
    /// Called by the cue in LAST_PUNCH, not by a message.
    /// </summary>
    void shakeOnTreeSpawn()
    {
        // Shakes the actor that the camera hangs on, and so the whole picture rather than the
        // boss.
        EffectShake.addToActor(camera.actorForTransform, 75, 0);
        var glitch = MetaSpawn.createInTime(ModelSpawnEnum.GLITCH_MUSIC_EFFECT, timeline.getJukeboxPosition());
        glitch.metaParams.setNumberToParam(ModelParamEnum.SPEED, -10);
        glitch.createSpawn();
        camBossNewGame.setCamForTree();
        UIEffect.createStaticUiFx(FX_SPEED_LINE_END_ANIM, 0, 0).renderComponent!.animView.fps = 120;
        // Another move may have removed the patch since the punch began; then there is nothing to
        // bring forward.
        if (groundFxPatch?.renderComponent is not { } ground) return;
        // now it is stuck in there
        ground.animView.addChildOnNewParent(layers.foreFxVisual);
        ground.setAnim(BOSS_NEWGAME_GROUND_ANIM);
    }

    void createGroundPatch()
    {
        // The older patch goes first, or it would stay on the screen with nobody holding it.
        destroyGroundPatch();
        // It hangs on startPos, so it stays put while the boss sinks deeper with each blow.
        groundFxPatch = GameEffect.createFx(layers.backFxVisual, BOSS_NEWGAME_GROUND_PATCH_ANIM, startPos.x, startPos.y + 350);
    }

    void destroyGroundPatch()
    {
        groundFxPatch?.destroy();
        groundFxPatch = null;
    }

    // on its tower

    void towerStart()
    {
        bossTower.clear();
        addFloorTower();
        camBossNewGame.quickGoto();
    }

    void addFloorTower()
    {
        // Empties the view while the boss moves up; the callers play their own look afterwards.
        playOnce(EMPTY);
        bossTower.addFloor();
        camBossNewGame.refreshCamPosBasedOnTower();
        // Only after addFloor, since it is the new floor that gives the height.
        py = bossTower.getYOfLastFloor();
    }

    void addFloorTowerSlow()
    {
        addFloorTower();
        play(forEyes(BOSS_NEWGAME_PART2_TOWER_ADD_FLOOR_LOOP_SLOW_ANIM, BOSS_NEWGAME_PART2_TOWER_ADD_FLOOR_LOOP_SLOW_ANIM_PS));
        // 60 frames are 1000 ms until the rays; the quick floor has 39 frames, which are 650 ms.
        beamGroupAttack(60);
    }

    void addFloorTowerQuick()
    {
        addFloorTower();
        stampFloor();
        beamGroupAttack(39);
    }

    void addFloorTowerInstant()
    {
        addFloorTower();
        stampFloor();
        // Skips the first part of the stamp. This floor sends no rays, and the camera gets a speed
        // of its own to follow.
        view.gotoAndPlay(37);
        camBossNewGame.logicGoto.speed = 10;
    }

    void stampFloor() => play(forEyes(BOSS_NEWGAME_PART2_TOWER_ADD_FLOOR_LOOP_ANIM, BOSS_NEWGAME_PART2_TOWER_ADD_FLOOR_LOOP_ANIM_PS));

    void endTower()
    {
        playOnce(EMPTY);
        camBossNewGame.setCamForTowerEnd();
    }

    /// <summary>Rays from the top, when the next floor is there. Better players see them later.</summary>
    void beamGroupAttack(int frames)
    {
        // Multiplied before it is divided, because these are whole numbers: 39 * 1000 / 60 is 650,
        // while 39 / 60 would be 0. The number of floors is the key of the draw, so the floor must
        // have been added already.
        float time = frames * 1000 / 60, turn = 360 * draw(bossTower.listTower.Count);
        var entry = MetaSpawn.createInTime(ModelSpawnEnum.BEAM_GROUP, timeline.getJukeboxPosition() + time);
        entry.metaParams.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, turn);
        // At 0 the parameter is left out, and the group keeps the number it has by itself.
        if (BossMoves.byDifficulty(0, 15, 20) is var rays and > 0) entry.metaParams.setNumberToParam(ModelParamEnum.NUM_SPIKES, rays);
        var star = new BeamGroup();
        star.initWithMetaspawn(entry);
        // After the init, so that this place on top of the tower replaces whatever it was given
        // there.
        star.setPos(px, py);
        star.rotOffset = turn;
        entry.getTimeline().addTime(-100);
        // For a quick floor of 650 ms the warning lasts 650, 325 or 260 ms, depending on the
        // difficulty.
        entry.getTimeline().setWarning(time * BossMoves.byDifficulty(1, 0.5f, 0.4f));
        star.refresh();
    }

    // triangles

    void explodeIn3Triangles()
    {
        camBossNewGame.refreshCamPosStart();
        bossTower.clear();
        destroyGroundPatch();
        // The boss may still stand on top of its tower, so it is brought to the middle before it
        // bursts.
        standAt(camera.px, camera.py);
        playOnce(BOSS_NEWGAME_PART3_TRIANGLE_DIVIDED_ANIM);
        createShooters();
        BossMoves.flash(60);
    }

    void drinkTriangle()
    {
        playInMiddle(forEyes(BOSS_NEWGAME_PART3_TRIANGLE_DRINK_ANIM, BOSS_NEWGAME_PART3_TRIANGLE_DRINK_ANIM_PS));
        createShooters();
        stopSpray();
    }

    void createShooters()
    {
        // A group that has already ended by itself is not ended a second time.
        if (logicTriangleShootGroup is { destroyed: false } older) older.destroyAndRemoveFromActor();
        logicTriangleShootGroup = addComponent(new LogicBossNewGameTriangleDividedShootGroup(this));
    }

    public override void update()
    {
        base.update();
        // At 0 the arrival is over and the colliders are left alone from then on. The base may
        // have destroyed the boss in this step.
        if (comesFor == 0 || destroyed) return;
        comesFor--;
        // Set in each step, because a cue scene can bring a new clip without going through
        // comePale. In the step that reaches 0 the colliders come on and the clip turns opaque.
        clip.SetVisualColEnabledRecur(comesFor == 0);
        if (comesFor == 0) clip.alpha = 1;
    }

    void transform()
    {
        // Moves to the place of the next part first, so that the new shape appears where it will
        // idle.
        logicBeatPart4.placeAtIdlePos();
        play(TRANSFORM, this);
        addComponent(new LogicBossNewGameTransform2Shake(this));
        stopSpray();
    }

    public override void destroy()
    {
        // A second call ends here, so the clearing below runs once.
        if (destroyed) return;
        base.destroy();
        // The patch and the floors are not part of the boss's own picture, so they have to be
        // removed by hand.
        destroyGroundPatch();
        bossTower.clear();
    }
}
