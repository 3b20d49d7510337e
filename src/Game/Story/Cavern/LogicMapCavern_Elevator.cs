/*
 * Runs the ride out of the cavern: it builds the lids, the boss, the background and the graph the
 * hero moves on, and turns the spawns of the music into attacks. After a wait the boss's intro and
 * the music begin; startScrollingfast() and startClimbing() then change the speed of the shaft,
 * and the second starts the fight. BG_SPEED is shared state: update() eases it towards
 * BG_SPEED_GOTO, and the parallax and the stalactites move by it. A hit stops the attack, and
 * AfterRewind() puts boss, lift, speed and hero back in order.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using Spawns = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Game;

/// <summary>
/// Up out of the cavern, on three lids that birds carry. The dividers climb after them, and reach for one lid after the other: what they have just taken
/// is safe.
/// </summary>
public class LogicMapCavern_Elevator() : LogicMapElevator(ModelStoryCheckpointEnum.MUSIC_ELEVATOR_CAVERN, LEVEL_END_TIME, FLOORS)
{
    public const float LEVEL_END_TIME = 88_000, NORMAL_BG_SPEED = 2000, FAST_BG_SPEED = 3000;
    const int FLOORS = 13, INTRO_AFTER = 180, KICK = 15, FADE = 240;
    const uint BGColor = 0x0A0E0F;
    const float EASE = 0.2f, LEAVES = 3, GONE = -800;

    /// <summary>How fast the shaft rushes by, and how fast it will.</summary>
    public float BG_SPEED, BG_SPEED_GOTO;
    public LogicMapVolcan_Elevator_ParalaxManager paralaxManager = null!;
    public LogicMapCavern_Elevator_BG elevatorBG = null!;
    public LogicMapCavern_Elevator_Boss elevatorBoss = null!;
    public LogicMapCavern_Elevator_BirdElevator logicElevator = null!;
    public LogicMapCavern_Elevator_Particle logicParticle = null!;
    public LogicMapCavern_RockUpwardGroup logicRocksUpward = null!;
    public LogicMapCavernCamBreath logicCamBreath = null!;
    /// <summary>
    /// Filled by buildGraph() in the order of the birds, so an index here and in
    /// logicElevator.birds means the same lid.
    /// </summary>
    public readonly VectorFlash<MetaMapNode> elevatorNodes = new();
    bool isRising;

    /// <summary>Left, middle, right.</summary>
    public MetaMapNode node(int i) => elevatorNodes[i];

    /// <summary>
    /// Each spawn in the music is an order and not a thing to draw. SQUARE sends boss and lift to
    /// the lower position, TRIANGLE_SHOOT back to the upper one.
    /// </summary>
    protected override (ModelSpawn Order, Action Deed)[] orders =>
    [
        (Spawns.BEAM_ON_CAMEDGE, elevatorBoss.setRandomLaser),
        (Spawns.WALL, elevatorBoss.SetClimbAttack),
        (Spawns.BLACK_HOLE, elevatorBoss.AttackSingleRock),
        (Spawns.SQUARE_APPEAR_STAY, elevatorBoss.AttackSingleArm),
        (Spawns.EXPLODING_SPIKES_BIG, elevatorBoss.setLazerAtkLast),
        (Spawns.SQUARE, () => midSection(true)),
        (Spawns.TRIANGLE_SHOOT, () => midSection(false)),
        (Spawns.PREVIEW_BEAT_BIG, () => CameraFlash.mainCamera.kickback(90, KICK)),
    ];

    protected override bool isBossBusy => elevatorBoss.isAttacking;

    public override void start()
    {
        base.start();
        logicRocksUpward = add(new LogicMapCavern_RockUpwardGroup(this));
        logicCamBreath = add(new LogicMapCavernCamBreath());
        // Must come before buildGraph(), which reads the birds to place its nodes.
        logicElevator = add(new LogicMapCavern_Elevator_BirdElevator(this));
        buildGraph();
        elevatorBoss = add(new LogicMapCavern_Elevator_Boss(this));
        // Added switched off, so no debris flies yet.
        logicParticle = add(new LogicMapCavern_Elevator_Particle(this) { enabled = false });
        paralaxManager = add(new LogicMapVolcan_Elevator_ParalaxManager(FX_ELEVATOR_BG_LOOP_CAVERN) { paralaxSpeed = 0 });
        FxBackground.setBackGroundColor(BGColor);
        actor!.renderComponent!.animView.stop();
        elevatorBG = add(new LogicMapCavern_Elevator_BG(this, clip));
        CallbackWaitEffect.addWaitCallFctToActor(actor, onTimerIntroDone, INTRO_AFTER);
    }

    /// <summary>From lid to lid one jumps.</summary>
    void buildGraph()
    {
        for (var i = 0; i < logicElevator.birds.Length; i++)
        {
            var node = metaMapGraph.createAndAddNode("elevatorNode" + (i + 1));
            node.setVisualNode((MovieClip)logicElevator.birds[i].visual.getChildByName("nodeMc")!);
            (node.x, node.y) = (logicElevator.birds[i].visual.x, logicElevator.birds[i].visual.y);
            elevatorNodes.push(node);
            // The first lid has no neighbour to its left. The others are joined to the one before,
            // so the graph is a row: from left to right the hero passes the middle.
            if (i == 0) continue;
            metaMapGraph.createAndAddLink2(node, elevatorNodes[i - 1]);
            AddJumpsToMovingNode(elevatorNodes[i - 1], node);
        }
        rideOn(elevatorNodes, node(1));
        // Landing on a lid, by whatever way, makes its bird dip.
        for (var i = 0; i < logicElevator.birds.Length; i++) at(node(i), reached: logicElevator.birds[i].animBump);
    }

    void onTimerIntroDone()
    {
        elevatorBoss.startIntro();
        music.playIfStopped();
    }

    /// <summary>The dividers have jumped after them.</summary>
    public void startScrollingfast()
    {
        BG_SPEED_GOTO = FAST_BG_SPEED;
        logicCamBreath.setForLastBoss2Intro();
    }

    public void startClimbing()
    {
        // The lift takes over the sway from the picture of the intro before the hero is put on it,
        // so the lids do not jump.
        logicElevator.swayAtLast();
        BG_SPEED_GOTO = NORMAL_BG_SPEED;
        putHeroOn(node(1));
        showHero();
        startFight();
    }

    void midSection(bool isBelow)
    {
        elevatorBoss.midSection(isBelow);
        logicElevator.midSection(isBelow);
    }

    public override void update()
    {
        base.update();
        // A fifth of what is left is added at each update: from 2000 towards 3000 it goes to 2200,
        // then 2360.
        BG_SPEED += (BG_SPEED_GOTO - BG_SPEED) * EASE;
        paralaxManager.paralaxSpeed = BG_SPEED;
        // On leaving, the lift climbs 3 at each update until it is at -800 or beyond; from -320
        // that takes 160 updates.
        if (isRising && logicElevator.elevator.py > GONE) logicElevator.elevator.py -= LEAVES;
    }

    protected override void leave()
    {
        isRising = true;
        music.fadeToDestroy(FADE);
        leaveFor(ModelMapEnum.MAP_PARADISE_ENTRY, ModelStoryCheckpointEnum.FAKE_SONG_CAVERN_ELEVATOR_OUT, FADE);
    }

    protected override void onHit()
    {
        LogicRewindMusic.flash();
        elevatorBoss.stopAttack();
    }

    protected override void AfterRewind()
    {
        elevatorBoss.AfterRewind();
        // The lift must stand at its proper height before the hero is put back on the lid.
        logicElevator.rest();
        // Both are set, so the shaft runs at its normal speed at once and does not ease into it.
        BG_SPEED = BG_SPEED_GOTO = NORMAL_BG_SPEED;
        putHeroOn(node(1));
        base.AfterRewind();
    }
}
