/*
 * Chooses and plays the attacks on the riders of the lift. The group picks a lid from allNodes,
 * takes it out and adds an attack to the map; a rock that misses puts its lid back through onEnd,
 * while leaps report their end through AfterAttack, which refills the list. A leap reads the place
 * of the head from its clip in each update, then makes the splashes, then tests for a hit. The
 * last attack moves the map's wax itself and returns it to its old height when destroyed.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Turns orders into attacks. The first four come from below, every eighth is a leap over a lid above; chance picks the lids.</summary>
public class LogicMapVolcan_Elevator_RockAttackGroup
{
    const int ONLY_BELOW = 4, LEAP_EVERY = 8;

    /// <summary>
    /// Its elevatorNode must be filled before this group is constructed, because the constructor
    /// calls reset.
    /// </summary>
    readonly LogicMapVolcan_Elevator logicMap;
    /// <summary>Those that may be struck now.</summary>
    public readonly List<MetaMapNode> allNodes = [];
    /// <summary>
    /// Counts random attacks from 1 on. It decides both where rocks may go and when a leap is due;
    /// reset leaves it alone.
    /// </summary>
    public int numAtk;
    /// <summary>The ladle itself is there: then the lids below are left alone.</summary>
    public bool inSpecialAttack;

    public LogicMapVolcan_Elevator_RockAttackGroup(LogicMapVolcan_Elevator logicMap)
    {
        this.logicMap = logicMap;
        reset();
    }

    public void reset()
    {
        // Emptied first, so a lid that is still in the list does not get in twice and become
        // likelier to be picked.
        allNodes.Clear();
        foreach (var node in logicMap.elevatorNode.nodes)
            if (!inSpecialAttack || logicMap.isNodeOnTop(node))
                allNodes.Add(node);
    }

    public void createRandomAttack()
    {
        // With no lid free the order is dropped and not counted, so the rhythm of leaps does not
        // move on.
        if (allNodes.Count == 0) return;
        numAtk++;
        if (numAtk % LEAP_EVERY == 0)
        {
            // Set before the leap is added; it stays set until the leap is destroyed and calls
            // AfterAttack. Attacks 8, 16 and 24 come this way.
            inSpecialAttack = true;
            logicMap.add(new LogicMapVolcan_Elevator_LavaCircleAttack(logicMap, AfterAttack));
        }
        else createRockAttack();
    }

    void createRockAttack()
    {
        // Attacks 1 to 4 choose among nodes 0, 4 and 5. From the fifth on the whole ring is open,
        // or just its upper row during a special attack. The list may still hold lower lids then,
        // as setting the flag does not rebuild it, so the row is checked here again.
        var free = allNodes.FindAll(node => numAtk <= ONLY_BELOW ? !logicMap.isNodeOnTop(node) : !inSpecialAttack || logicMap.isNodeOnTop(node));
        if (free.Count == 0) return;
        // The remainder keeps the index in range should random give exactly 1: with three lids
        // free, 3 % 3 is 0.
        var target = free[MathFlash.floorInt(MathFlash.random() * free.Count) % free.Count];
        // Taken out so that no second rock picks this lid while the first is under way.
        allNodes.Remove(target);
        logicMap.add(new LogicMapVolcan_Elevator_RockAttack(logicMap, target, onEnd));
    }

    public void createBigJump()
    {
        // Unlike a random attack, this one leaves numAtk as it is, so it does not shift the next
        // leap.
        inSpecialAttack = true;
        logicMap.add(new LogicMapVolcan_Elevator_LavaVerticalAttack(logicMap, logicMap.node(5), AfterAttack));
    }

    public void createHeadAttack() => logicMap.add(new LogicMapVolcan_Elevator_LavaHeadAttack(logicMap));

    public void AfterAttack()
    {
        inSpecialAttack = false;
        reset();
    }

    void onEnd(MetaMapNode node)
    {
        // AfterAttack may have refilled the list while the rock was falling, so the lid can be
        // there already.
        if (!allNodes.Contains(node)) allNodes.Add(node);
    }
}

/// <summary>Wax falls onto a lid above, or a drop of it leaps at one below.</summary>
public class LogicMapVolcan_Elevator_RockAttack(LogicMapVolcan_Elevator map, MetaMapNode node, Action<MetaMapNode> onMiss) : ElevatorBlow(map, node)
{
    /// <summary>
    /// Fixed at construction; mark, blow and strike must agree on the row.
    /// </summary>
    readonly bool isAbove = map.isNodeOnTop(node);

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    protected override int strikes => 30;

    protected override GameEffect createMark() =>
        GameEffect.createFx(layers.backgroundVisual, isAbove ? FX_TARGET_X_VOLCAN_TOP : FX_TARGET_X_VOLCAN, nodeToAttack.x, nodeToAttack.y);

    protected override GameEffect createBlow() =>
        show(layers.foreFxVisual, isAbove ? FX_FALLING_ROCK_VOLCAN : FX_FALLING_ROCK_VOLCAN_BOTTOM, nodeToAttack.x, nodeToAttack.y);

    protected override void onStrike(bool isHit)
    {
        // After a hit the lid stays out of allNodes until AfterAttack rebuilds the list.
        if (!isHit) onMiss(nodeToAttack);
        // Below, the drop passes without breaking on the lid, so the lift is not bumped either.
        if (!isAbove) return;
        GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, FX_FALLING_ROCK_BREAK_VOLCAN, nodeToAttack.x, nodeToAttack.y);
        map.bumpElevator();
    }
}

/// <summary>Part of the ladle is in the air. Where its head goes is marked from the first frame.</summary>
public abstract class LogicMapVolcan_Elevator_Leap(LogicMapVolcan_Elevator map, Action callback) : ElevatorAttack(map)
{
    protected const float REACH = 40;

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    protected LogicMapVolcan_Elevator lift { get; } = map;
    protected float headX { get; private set; }
    protected float headY { get; private set; }
    readonly Point head = new();

    protected abstract void splashes(int frame);
    protected abstract bool isInAir { get; }
    protected abstract bool isHit { get; }

    /// <summary>
    /// The last frame whose splashes were made. It does not go back when frame does, so a splash is
    /// not repeated after time has run backwards.
    /// </summary>
    int last;

    public override void update()
    {
        base.update();
        // Without a head in the clip there is nothing to hit; frames that pass meanwhile are made
        // up for later, as last stands still too.
        if (clip?.getChildByName("headMc") is not { } shown) return;
        layers.placeInWorld(shown, head);
        (headX, headY) = (head.x, head.y);
        // Goes through skipped frames one by one: from 88 to 91 it calls splashes with 89, 90 and
        // 91, so the exact test for 90 still succeeds.
        for (; last < frame; last++) splashes(last + 1);
        if (isInAir) tellWitness(headX, headY, REACH - HERO);
        if (isHit) hit();
    }

    protected void splash(float x, float speed, float scale)
    {
        lift.fxWater.fakeWaveMedium(x, speed);
        var view = GameEffectPlayOnce.createStaticFx(
            layers.backgroundVisual, FX_VOLCANO_BIG_SPLASH_BOAT_LAND_ANIM, x, lift.fxWater.py).renderComponent!.animView;
        view.setScale(scale);
        view.fps = 60;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Called last, behind the guard, so the group hears of the end once, whether the leap ran
        // out or was cut short.
        callback();
    }
}

/// <summary>The ladle leaps through the middle of the lift, above its upper lid, and falls back. Everything under its head is ladle.</summary>
public class LogicMapVolcan_Elevator_LavaVerticalAttack(LogicMapVolcan_Elevator map, MetaMapNode nodeBottom, Action endCallback)
    : LogicMapVolcan_Elevator_Leap(map, endCallback)
{
    /// <summary>A slower wave would be so high that it reaches the lids below.</summary>
    const float WAVE = 2.5f, BELOW_NODE = 190;
    /// <summary>
    /// Frames of the clip: from RISES up to, but without, LANDS the head is in the air and can
    /// hurt.
    /// </summary>
    const int RISES = 90, LANDS = 157;

    public override void start()
    {
        base.start();
        show(CameraFlashContainers.instance.backgroundVisual, FX_VOLCAN_ELEVATOR_FLOWER_JUMP, nodeBottom.x, nodeBottom.y + BELOW_NODE);
    }

    /// <summary>
    /// True from the start, well before the head rises, for nodes less than 40 to either side of
    /// the middle.
    /// </summary>
    public override bool threatens(MetaMapNode node) => MathF.Abs(node.x - nodeBottom.x) < REACH && frame < LANDS;

    protected override bool isInAir => frame is >= RISES and < LANDS;

    /// <summary>
    /// The height grows downwards, so with the head at 100 a hero in its column is hit at 61 but
    /// not at 60. The last test stands apart from the rest: touching the wax hurts at any frame,
    /// whether the head is in the air or not.
    /// </summary>
    protected override bool isHit =>
        isInAir && MathF.Abs(hero.px - headX) < REACH && hero.py > headY - REACH || hero.py >= lift.fxWater.getYat(hero.px);

    protected override void splashes(int frame)
    {
        if (frame == RISES) splash(nodeBottom.x, WAVE, 1);
        if (frame != LANDS) return;
        splash(nodeBottom.x, WAVE, 2);
        lift.shakeCam(50);
        EffectFlashColor.createWithAlpha(0xFFFFFF, 0.25f, 60);
    }
}

/// <summary>One of its seals leaps in an arc over a lid above.</summary>
public class LogicMapVolcan_Elevator_LavaCircleAttack(LogicMapVolcan_Elevator map, Action callback) : LogicMapVolcan_Elevator_Leap(map, callback)
{
    const float WIDE = 230;
    const int RISES = 90, OVER_LID = 120, DIVES = 168;

    MetaMapNode lid = null!;

    public override void start()
    {
        base.start();
        // Picks node 1, 2 or 3: a random 0.5 gives 1.5, rounded down to 1, and so node 2.
        lid = lift.node(1 + MathFlash.floorInt(MathFlash.random() * 3) % 3);
        show(CameraFlashContainers.instance.backgroundVisual, FX_VOLCAN_ELEVATOR_FLOWER_JUMP_CIRCLE, lid.x, lift.node(5).y);
    }

    /// <summary>
    /// The danger ends at frame 130, ten after the head has passed the lid, though the arc goes on
    /// until DIVES.
    /// </summary>
    public override bool threatens(MetaMapNode node) => node == lid && frame < OVER_LID + 10;

    protected override bool isInAir => frame is >= RISES and < DIVES;

    protected override bool isHit
    {
        get
        {
            float dx = hero.px - headX, dy = hero.py - headY;
            // Compares squares, which spares the root: 24 across and 30 down give 1476, below
            // 1600, and hit; 24 and 32 give exactly 1600 and miss.
            return isInAir && dx * dx + dy * dy < REACH * REACH;
        }
    }

    protected override void splashes(int frame)
    {
        // The arc leaves the wax 230 to the left of the lid and enters it 230 to the right.
        if (frame == RISES) splash(lid.x - WIDE, 2, 1);
        if (frame == DIVES) splash(lid.x + WIDE, 2, 1);
    }
}

/// <summary>A seal falls slowly down the shaft, and one steps aside.</summary>
public class LogicMapVolcan_Elevator_LavaHeadAttack(LogicMapVolcan_Elevator map) : ElevatorBall(map, 2);

/// <summary>The wax rises over the lids below, stays for a second and sinks again. No order of a song asks for it now.</summary>
public class LogicMapVolcan_Elevator_LavaHorizontalAttack(LogicMapVolcan_Elevator map, Action callback) : ElevatorAttack(map)
{
    const float SPEED = 150, STAYS = 1, MARKED = 1;

    /// <summary>
    /// The height before the attack; the rise is measured from it and destroy restores it.
    /// </summary>
    readonly float rest = map.fxWater.py;
    GameEffect[] marks = [];
    EffectShakeConstant? shake;
    float time;

    public override bool threatens(MetaMapNode node) => !map.isNodeOnTop(node);

    public override void start()
    {
        base.start();
        shake = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera, 5, 5);
        marks = [.. new[] { 0, 5, 4 }.Select(i =>
            GameEffect.createFx(CameraFlashContainers.instance.backgroundVisual, FX_TARGET_X_VOLCAN, map.node(i).x, map.node(i).y))];
    }

    public override void update()
    {
        base.update();
        time += GameSpeed.getDeltaTime() / 1000 * GameSpeed.forward;
        if (time < MARKED) return;
        hideMarks();
        var rises = rest / SPEED;
        // The height follows from time alone. With rest at 190 the wax starts up after 1 second,
        // reaches 0 at about 2.27, stays until 3.27 and is back at about 4.53. The first term is
        // the way up, the second the way down; the higher number wins, held between 0 and rest.
        map.fxWater.py = MathF.Min(rest, MathF.Max(0, MathF.Max(rest - SPEED * (time - MARKED), SPEED * (time - MARKED - rises - STAYS))));
        if (hero.py >= map.fxWater.getYat(hero.px)) hit();
        if (time >= MARKED + 2 * rises + STAYS) destroyAndRemoveFromActor();
    }

    void hideMarks()
    {
        foreach (var mark in marks) mark.destroy();
        // The empty list makes further calls harmless; update comes here again and again, and
        // destroy once more.
        marks = [];
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        hideMarks();
        // An attack that is cut short would otherwise leave the wax standing high.
        map.fxWater.py = rest;
        shake?.destroyAndRemoveFromActor();
        callback();
    }
}
