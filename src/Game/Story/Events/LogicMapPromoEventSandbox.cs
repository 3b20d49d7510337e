/*
 * Builds a small map with a boat, a helicopter, a cave and a turning wheel, all set up once in
 * start. The vehicles are made first, because buildGraph hands them to their spots and places them
 * on nodes. The wheel comes after the graph, since it joins nodes of the cave and boat trails.
 * From then on only the wheel is driven from here, by a callback that books itself again.
 */
namespace Qvx.Game;

/// <summary>Everything that carries a hero, on one small map: the place to try it.</summary>
public class LogicMapPromoEventSandbox : LogicMap
{
    const uint NIGHT = 0x0B0E10;

    const int BEAT = 75;

    static readonly Rectangle SEA = new(-63, 0, 1613, 0);

    public MetaMapNodeTrail nodeBoat = null!, nodeHelico = null!, nodeCavern = null!;
    public MetaMapNodeTrail nodeHelicoMontagne = null!, nodeToCavernRight = null!, nodeToCavernLeft = null!;
    public Boat boat = null!;
    public Helico helico = null!;
    public FxWaterMap fxWater = null!;

    public override void start()
    {
        base.start();
        fxWater = new FxWaterMap(clip.getChildByName("waterContainer") as MovieClip, false, 100, 50) { py = 350, bounds = SEA };
        helico = new Helico(actorMapLogic);
        helico.helicoControl.enabled = helico.helicoCollisionsPhysic.enabled = false;
        helico.helicoCollisionsPhysic.AddCollisions(clip, () => { }, null);
        boat = new Boat(actorMapLogic);
        boat.boatParticle.modelAnimParticle = boat.boatParticle.modelAnimParticleBig = ModelFlashAnimationEnum.FX_WATER_BOAT_PARTICLE_BLUE_ANIM;
        actorMapLogic.friendsManager.enabled = actorMapLogic.friendsManager.addFriendsOnStart = true;
        actorMapLogic.controlFromMap.setSpeedToComingFromAnotherMapCavern();
        logicMapLevelDetails.disable();
        buildGraph();
        buildWheel();
        refresh();
        FxBackground.setBackGroundColor(NIGHT);
    }

    void buildGraph()
    {
        nodeBoat = createTrailOfNodeWithPrefix("nodeBoat");
        nodeHelico = createTrailOfNodeWithPrefix("nodeHelico");
        nodeCavern = createTrailOfNodeWithPrefix("nodeCavern");
        nodeHelicoMontagne = createTrailOfNodeWithPrefix("nodeHelicoMontagne");
        nodeToCavernRight = createTrailOfNodeWithPrefix("nodeToCavernRight");
        nodeToCavernLeft = createTrailOfNodeWithPrefix("nodeToCavernLeft");
        addBoatSpot(nodeBoat.getLast()!, boat);
        addBoatSpot(nodeHelico.getFirst()!, boat);
        addHelicoSpot(nodeHelico.getAt(1)!, helico);
        addHelicoSpot(nodeHelicoMontagne.getFirst()!, helico);
        boat.placeOnNode(nodeBoat.getLast()!);
        helico.placeOnNode(nodeHelico.getAt(1)!);
        // Two passages join the shores to the cave, each with its last node outside and its first
        // inside. The left one leads from the third boat node to the cave's first node, the right
        // one from the last helicopter node to the cave's last.
        metaMapGraph.createAndAddLink2(nodeBoat.getAt(2), nodeToCavernLeft.getLast());
        metaMapGraph.createAndAddLink2(nodeToCavernLeft.getFirst(), nodeCavern.getFirst());
        metaMapGraph.createAndAddLink2(nodeHelico.getLast(), nodeToCavernRight.getLast());
        metaMapGraph.createAndAddLink2(nodeToCavernRight.getFirst(), nodeCavern.getLast());
        metaMapGraph.startingNode = nodeBoat.getFirst();
        // Joins the pairs 4-5 up to 8-9, so the cave trail must have at least ten nodes.
        for (var i = 4; i < 9; i++) addJumps(nodeCavern.getAt(i)!, nodeCavern.getAt(i + 1)!);
    }

    /// <summary>From the cave to the isle. Who stays on it too long falls onto a spring.</summary>
    void buildWheel()
    {
        // Without this clip there is no wheel, no spring node and no beat, and the rest of the map
        // works on.
        if (getLvlNodeVisual("anim_JumpWheel") is not { } art) return;
        var spring = createAndAddNode("nodeSpring0");
        metaMapGraph.createAndAddLink2(spring, nodeBoat.getFirst());
        addSpring(spring, nodeBoat.getFirst()!);
        var wheel = new JumpWheel(this, art, nodeCavern.getFirst()!, nodeBoat.getAt(1)!, spring, JumpWheel.SIDE.LEFT);
        // Places count from jump01 with two digits, and the first gap ends the search: with
        // jump01, jump02 and jump04 only two become nodes.
        for (var i = 1; wheel.childMc?.getChildByName($"jump{i:00}") is MovieClip place; i++) _ = new JumpWheelNode(this, wheel, place);
        turn();

        // No music drives this wheel. The first beat falls at once, and each turn books the next
        // one 75 frames later on the map's actor.
        void turn()
        {
            wheel.onBeat();
            CallbackWaitEffect.addWaitCallFctToActor(actor!, turn, BEAT);
        }
    }
}
