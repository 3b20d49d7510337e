/*
 * Holds the blows that come for single lids, and a group that sends balls from below.
 * RockAttackGroup chooses a lid that is not yet marked and adds a RockAttack, which supplies the
 * mark, the falling picture and the strike to its base class ElevatorBlow. While the mark stands
 * the camera trembles; the strike, or an early end, stops that.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>Picks lids by chance, and never one that something is coming for already.</summary>
public class LogicMapCavern_Elevator_RockAttackGroup(LogicMapCavern_Elevator logicMap)
{
    public void create(bool isRock)
    {
        var free = logicMap.elevatorNodes.toArray().Where(node => !logicMap.isMarked(node)).ToList();
        // With all lids marked, the order passes without an attack.
        if (free.Count == 0) return;
        // The remainder keeps the index in range even for a draw of exactly 1: with three free
        // lids that gives 3, and 3 % 3 is 0.
        var target = free[MathFlash.floorInt(MathFlash.random() * free.Count) % free.Count];
        logicMap.add(new LogicMapCavern_Elevator_RockAttack(logicMap, target, isRock));
    }
}

/// <summary>A stone falls onto a lid, or a needle comes for it.</summary>
public class LogicMapCavern_Elevator_RockAttack(LogicMapCavern_Elevator map, MetaMapNode node, bool isRock) : ElevatorBlow(map, node)
{
    const int STRIKES = 30, SHAKE = 50;

    EffectShakeConstant? constantShake;

    static CameraFlashContainers layers => CameraFlashContainers.instance;
    static CameraFlash view => CameraFlash.mainCamera;

    protected override int strikes => STRIKES;

    protected override GameEffect createMark()
    {
        // A constant shake has no end of its own; it is kept in the field so that calmDown() can
        // take it off the camera.
        constantShake = EffectShakeConstant.addToActorConstant(view, 5, 5);
        return GameEffect.createFx(layers.backgroundVisual, FX_TARGET_X_CAVERN, nodeToAttack.x, nodeToAttack.y);
    }

    protected override GameEffect createBlow()
    {
        if (!isRock) JukeBox.playSound(SFX_YUB_MAP_TRIANGLE_BREAK_SPIDERWEB_V01);
        return show(layers.foreFxVisual, isRock ? FX_FALLING_ROCK_CAVERN : FX_FALLING_ROCK_CAVERN_2, nodeToAttack.x, nodeToAttack.y);
    }

    protected override void onStrike(bool isHit)
    {
        calmDown();
        EffectShake.addToActor(view, SHAKE, SHAKE);
        JukeBox.playSound(isRock ? SFX_YUB_PARADISE_ROCK_CRASH : SFX_PORTAL_IMPACT_V01);
        if (isRock) GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, FX_FALLING_ROCK_BREAK_CAVERN, nodeToAttack.x, nodeToAttack.y);
        // A miss startles the bird of that lid; when the hero is hit, onHit() of the map answers
        // instead.
        if (!isHit) map.logicElevator.birdOf(nodeToAttack).animHit();
    }

    void calmDown()
    {
        constantShake?.destroyAndRemoveFromActor();
        // Cleared because both the strike and destroy() come here, and the second call must find
        // nothing left to remove.
        constantShake = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The shake sits on the camera and not on this blow, so it would go on if the blow were
        // taken away before it struck.
        calmDown();
    }
}

/// <summary>Balls that come up from below, one every two seconds. Nobody switches them on now.</summary>
public class LogicMapCavern_RockUpwardGroup(LogicMapCavern_Elevator logicMapCavern_Elevator) : ActorComponent
{
    const int EVERY = 120;

    readonly SimpleTimer simpleTimer = new() { waitMax = EVERY };
    public bool isActivated;

    public override void update()
    {
        base.update();
        // The timer stands still outside a fight and keeps its count, so the wait goes on where it
        // stopped.
        if (!isActivated || !logicMapCavern_Elevator.isFighting) return;
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        logicMapCavern_Elevator.add(new LogicMapCavern_RockUpward(logicMapCavern_Elevator));
    }
}

public class LogicMapCavern_RockUpward(LogicMapCavern_Elevator map) : ElevatorBall(map, -2);
