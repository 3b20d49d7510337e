/*
 * Runs a fight on a lift: start builds the lift, its ring of nodes, the wax, the walls and the
 * attack group, and onEndTransition sets isComing. From then on update calls come until the lift
 * is in place and the fight starts; leave later sets isLeaving, and update calls rise until the
 * lift is far enough up. In between, orders ties spawns to the deeds of logicAttack1, and the two
 * rewind methods turn the background round and back. The attack group reads elevatorNode while it
 * is constructed, so the graph has to be built before it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;
using Spawns = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Game;

/// <summary>
/// Eleven floors up a shaft full of wax, on six lids in a ring: three above, three below. The wax ladle fishes for whoever rides on them.
/// </summary>
public class LogicMapVolcan_Elevator() : LogicMapElevator(FAKE_SONG_VOLCAN_ELEVATOR, ELEVATOR_DURATION, FLOORS)
{
    public const float ELEVATOR_DURATION = 75_000;
    const int FLOORS = 11, FADE = 250, LINES_OUT = 100, LINES_IN = 120, KICK = 10;
    const uint BGColor = 0x1A0A10;
    /// <summary>
    /// BELOW serves twice: the lift starts at 560 and counts as gone once it has reached -560.
    /// </summary>
    const float BELOW = 560, PLACE = -50, WAX_BELOW = 750, WAX = 190, COMES = 0.025f, SEA_LEFT = -700;

    public LogicMapVolcan_Elevator_ParalaxManager paralaxManager = null!;
    public LogicMapVolcan_Elevator_BG elevatorBG = null!;
    public LogicGotoFrame speedLines = null!;
    public GameEffect elevator = null!;
    public FxWaterMap fxWater = null!;
    public MetaMapNodeTrail elevatorNode = null!;
    public LogicMapVolcan_Elevator_RockAttackGroup logicAttack1 = null!;
    bool isComing, isLeaving;
    float elevatorSpeed;

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    public MetaMapNode node(int i) => elevatorNode.getAt(i)!;
    /// <summary>
    /// Nodes 1, 2 and 3 are the upper row, which leaves 0, 4 and 5 for the lower one; attacks pick
    /// targets and effects by this.
    /// </summary>
    public bool isNodeOnTop(MetaMapNode node) => node == this.node(1) || node == this.node(2) || node == this.node(3);

    /// <summary>
    /// The first three deeds bind to the object logicAttack1 holds when this getter runs, so it
    /// must be set before anyone reads the list.
    /// </summary>
    protected override (ModelSpawn Order, Action Deed)[] orders =>
    [
        (Spawns.EXPLODING_SPIKES, logicAttack1.createRandomAttack),
        (Spawns.EXPLODING_SPIKES_BIG, logicAttack1.createBigJump),
        (Spawns.ROUND_SPIKES, logicAttack1.createHeadAttack),
        (Spawns.PREVIEW_BEAT_BIG, () => CameraFlash.mainCamera.kickback(90, KICK)),
    ];

    public override void start()
    {
        base.start();
        music.fadeIn();
        elevator = GameEffect.createFx(layers.backgroundVisual, FX_ELEVATOR_VOLCAN, 0, BELOW);
        var lift = elevator.renderComponent!.animView.anim!;
        buildGraph(lift);
        paralaxManager = add(new LogicMapVolcan_Elevator_ParalaxManager());
        buildWater();
        FxBackground.setBackGroundColor(BGColor);
        actor!.renderComponent!.animView.stop();
        elevatorBG = add(new LogicMapVolcan_Elevator_BG(clip));
        logicAttack1 = new LogicMapVolcan_Elevator_RockAttackGroup(this);
        var breath = add(new LogicMapCavernCamBreath());
        breath.dist.setTo(50, 30);
        (breath.effectRotate!.speedRotX, breath.effectRotate.speedRotY) = (2.5f, 1);
        speedLines = add(new LogicGotoFrame(1, (MovieClip)lift.getChildByName("SpeedLines")!) { invisibleOnFirstFrame = true });
    }

    /// <summary>A ring, walked without a jump.</summary>
    void buildGraph(MovieClip lift)
    {
        visualParent = (MovieClip)lift.getChildByName("nodeGroup")!;
        elevatorNode = createTrailOfNodeWithPrefix(nameof(elevatorNode));
        // This link joins the last node to node 0 and so closes the ring.
        metaMapGraph.createAndAddLink2(elevatorNode.getLast(), node(0));
        rideOn(elevatorNode.nodes, node(1));
    }

    void buildWater()
    {
        fxWater = new FxWaterMap(layers.foreFxVisual, true, 25, 0)
        {
            waterSliceId = FX_MAP_WATER_SLICE_VOLCAN_ELEVATOR,
            bounds = new Rectangle(SEA_LEFT, 0, -2 * SEA_LEFT, 0),
            revolutionWidth = 10,
            revolutionHeight = 10,
        };
        fxWater.setPos(SEA_LEFT, WAX_BELOW);
        EffectRotate.addToActorAdvanced(fxWater, 0, 15, 0, 5);
    }

    /// <summary>The lift comes up, and the wax after it.</summary>
    public override void onEndTransition()
    {
        base.onEndTransition();
        isComing = true;
        showHero();
    }

    public override void update()
    {
        base.update();
        if (isComing) come();
        if (isLeaving) rise();
    }

    void come()
    {
        // Moves 2.5% of what is left in each update, first from 560 by 15.5 to 544.5. Such an
        // easing never quite reaches its goal, so it aims 10 past PLACE, at -60, and crosses -50
        // after some 160 updates.
        elevator.py += (PLACE - 10 - elevator.py) * COMES;
        fxWater.py += (WAX - 10 - fxWater.py) * COMES;
        // Once the line is crossed, both are set to their exact places and isComing is cleared, so
        // that startFight runs once for each arrival.
        if (elevator.py > PLACE) return;
        (elevator.py, fxWater.py, isComing) = (PLACE, WAX, false);
        startFight();
    }

    protected override void leave()
    {
        isLeaving = true;
        leaveFor(ModelMapEnum.MAP_VOLCAN_PART2, FAKE_SONG_VOLCAN_ELEVATOR_OUT, FADE);
        music.fadeToDestroy(FADE - 20);
    }

    void rise()
    {
        // The speed grows by one with each update and is read before it grows, so the first update
        // moves nothing and the lift gathers way gently.
        var way = elevatorSpeed++ * GameSpeed.getDeltaTime() / 1000;
        elevator.py -= way;
        fxWater.py -= way;
        isLeaving = elevator.py > -BELOW;
    }

    /// <summary>Something has landed on it.</summary>
    public void bumpElevator()
    {
        EffectKickBack.addToActor(elevator, 0, 20).kickbackEase.y = 0.5f;
        EffectShake.addToActor(elevator, 0, 35);
        EffectFadeOut.addToActorWithPrct(elevator, 5, 0xFFFFFF, 0.25f).relatedToGameSpeed = false;
    }

    protected override void MidRewind()
    {
        speedLines.frame = LINES_OUT;
        elevatorBG.spd = -1;
    }

    protected override void AfterRewind()
    {
        elevatorBG.spd = 1;
        speedLines.frame = LINES_IN;
        // Frame 1 is where speedLines is invisible, so the jump back to it hides the lines once
        // LINES_IN is reached.
        speedLines.callbackOnReach = new Callback(() => speedLines.quickGoto(1));
        base.AfterRewind();
        // Gives back the lids that a hit had taken out of the choice and ends any special attack;
        // numAtk counts on.
        logicAttack1.AfterAttack();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxWater.destroy();
        elevator.destroy();
    }
}
