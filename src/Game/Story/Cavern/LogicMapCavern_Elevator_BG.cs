/*
 * Gives the ride its sense of height. The background class moves three stalactites by the map's
 * BG_SPEED and brings each in again at the opposite edge with a new look. The particle class
 * throws two crumbs per update off the walls beside the boss, and createWallBurstOne() adds a
 * stronger one on request.
 */
namespace Qvx.Game;

/// <summary>Stalactites far behind the lift. Each comes back in another size, and sometimes upside down.</summary>
public class LogicMapCavern_Elevator_BG : ActorComponent
{
    const float EDGE = 700;

    /// <summary>
    /// These lie 360 apart, and each gets up to 100 more, so neighbours start at least 260 from
    /// each other.
    /// </summary>
    static readonly float[] PLACES = [-410, -50, 310];

    readonly LogicMapCavern_Elevator logicMap;
    public readonly DisplayObject[] allStalag;

    public LogicMapCavern_Elevator_BG(LogicMapCavern_Elevator map, MovieClip clip)
    {
        logicMap = map;
        allStalag = Array.ConvertAll(["stalag1", "stalag2", "stalag3"], clip.getChildByName)!;
        for (var i = 0; i < allStalag.Length; i++)
        {
            allStalag[i].y = PLACES[i] + 100 * MathFlash.random();
            Loop(allStalag[i]);
        }
    }

    static void Loop(DisplayObject stalag)
    {
        // The size falls between 0.25 and 0.75. Both scales are written anew before the flip, so
        // an earlier flip does not carry over.
        stalag.scaleX = stalag.scaleY = 0.25f + 0.5f * MathFlash.random();
        if (MathFlash.random() < 0.5f) stalag.scaleY = -stalag.scaleY;
    }

    public override void update()
    {
        base.update();
        // Time is divided by 1000, so BG_SPEED counts per thousand of it: 20 at a speed of 2000
        // and a game speed of 1 gives a step of 40.
        var way = GameSpeed.getDeltaTime() / 1000 * logicMap.BG_SPEED * GameSpeed.speed;
        foreach (var stalag in allStalag)
        {
            stalag.y += way;
            // The sign makes one test serve both directions: going down, the edge is 700 and the
            // clip returns at -700; when time runs backwards, it is the reverse.
            if (way == 0 || MathF.Sign(way) * stalag.y < EDGE) continue;
            stalag.y = -MathF.Sign(way) * EDGE;
            Loop(stalag);
        }
    }
}

/// <summary>Debris flies off both walls, where the dividers climb.</summary>
public class LogicMapCavern_Elevator_Particle(LogicMapCavern_Elevator map) : ActorComponent
{
    const float TO_WALL = 400;

    /// <summary>
    /// Each read draws a new number, so the factors in one expression are independent of each
    /// other.
    /// </summary>
    static float random => MathFlash.random();

    public override void update()
    {
        base.update();
        // Nothing is thrown while the game stands still or runs backwards.
        if (GameSpeed.speed <= 0) return;
        createWallParticle(false);
        createWallParticle(true);
    }

    /// <summary>One particle, thrown harder than usual.</summary>
    public void createWallBurstOne()
    {
        // Taken from the left wall. Each part of the speed gets its own factor from 1 to 2, so the
        // direction changes a little as well.
        var physic = createWallParticle(true).physicComponent!;
        physic.vx *= 1 + random;
        physic.vy *= 1 + random;
    }

    GameEffect createWallParticle(bool isLeft)
    {
        var boss = map.elevatorBoss.bossEffect;
        // A large size means a small crumb that lingers: 1 gives a scale of 0.75 and a fade of 30,
        // 2 gives 0.25 and 45.
        var size = 1 + random;
        var crumb = GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_WATER_BOAT_PARTICLE_BLUE_INDUSTRY,
            boss.px + 50 * random - 25 + (isLeft ? -TO_WALL : TO_WALL), boss.py + 100 * random - 50);
        crumb.renderComponent!.animView.setScale((2.5f - size) * 0.5f);
        crumb.renderComponent.animView.anim!.alpha = 0.75f;
        var physic = crumb.physicComponent = PhysicComponent.addToActor(crumb);
        (physic.vx, physic.vy, physic.gravY) = ((3 + 8 * random) * (isLeft ? 1 : -1), -3 - 10 * random, 0.5f + 0.5f * random);
        // About half of them fade; the rest last until they leave the view.
        if (random < 0.5f) EffectFadeOut.addToActor(crumb, (int)(15 * size + 15), 0xFFFFFF);
        LogicDestroyOutsideOfCamBounds.addToActor(crumb);
        return crumb;
    }
}
