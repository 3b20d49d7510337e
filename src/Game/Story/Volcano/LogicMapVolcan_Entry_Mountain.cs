/*
 * Two parts of the way up the mountain: the pillar that blocks it, and the darkness in the tunnel.
 * The pillar's link is closed until its level is won, and on the first return the breaking clip
 * opens it at its end. The shadow is created when the hero reaches the first mountain node, then
 * follows the hero on each update while its opacity moves towards a value chosen on leaving a
 * node.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>A triangle knocks on the pillar in the way, politely. Then not.</summary>
public class LogicMapVolcan_Entry_BrokeThePilone : LogicCompleteNode
{
    static readonly Cues<LogicMapVolcan_Entry_BrokeThePilone> SCENE = new(MAP_VOLCAN_ENTRY, "anim_BrokeThePilone")
    {
        { 242, SFX_YUB_ISLAND_ZOLEM_BREAK_LAST_PART },
        { 295, scene => scene.map.shakeCam(25) },
    };

    readonly LogicMapVolcan_Entry map;
    readonly LogicGotoFrame logicFrame_BrokeThePilone;
    readonly MetaMapLink piloneLink;

    static MetaSongProgress level => LogicMapVolcan_Entry.levelOf(VOLCAN_ENTRY_BARRACUDA);

    public LogicMapVolcan_Entry_BrokeThePilone(LogicMapVolcan_Entry map, MovieClip i_BrokeThePilone, MetaMapLink i_PiloneLink)
    {
        (this.map, piloneLink) = (map, i_PiloneLink);
        logicFrame_BrokeThePilone = map.actor!.addComponent(new LogicGotoFrame(1, i_BrokeThePilone));
    }

    public override void refresh()
    {
        base.refresh();
        // A level that is still new keeps the link closed and the clip on frame 1, ready for
        // checkNewlyComplete(); the link then opens in Complete().
        piloneLink.isEnabled = level.isCompletedButNotNew();
        logicFrame_BrokeThePilone.quickGoto(piloneLink.isEnabled ? logicFrame_BrokeThePilone.visualMc!.totalFrames : 1);
    }

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        SCENE.watch(map.clip, map.actor!, this);
        logicFrame_BrokeThePilone.playFromStart();
        logicFrame_BrokeThePilone.callbackOnReach = new Callback(Complete);
        map.hold(this);
    }

    void Complete()
    {
        piloneLink.isEnabled = true;
        map.release(this);
    }
}

/// <summary>The nearer the tunnel, the darker it gets around the hero.</summary>
public class LogicMapVolcan_Entry_EndTunnelShadow : ActorComponent
{
    /// <summary>
    /// FADE_SPEED is opacity per second, so going from clear to fully dark takes two seconds.
    /// </summary>
    const float SIZE = 1.5f, FADE_SPEED = 0.5f;
    /// <summary>On the way to each node of the mountain.</summary>
    static readonly float[] DARKNESS = [0, 0, 0.33f, 0.66f, 1, 1];

    readonly LogicMapVolcan_Entry map;
    public GameEffect? darkHole { get; private set; }
    public float gotoAlpha { get; private set; }

    /// <summary>
    /// Needs an existing darkHole, so call it after CheckCreateDarkHole() or behind a null check,
    /// as update() does.
    /// </summary>
    MovieClip shade => darkHole!.renderComponent!.animView.anim!;

    public LogicMapVolcan_Entry_EndTunnelShadow(LogicMapVolcan_Entry map)
    {
        this.map = map;
        // Leaving any of the nodes 1 to 4 sets a new darkness, but reaching node 1 is what creates
        // the shadow.
        for (var i = 1; i <= 4; i++)
            map.logicEnterNodes.addLogicEnternode(
                new LogicEnterNodeGeneric(map.mountain(i), reached: i == 1 ? CheckCreateDarkHole : null, exit: LeaveMountainNode));
    }

    public void CheckCreateDarkHole()
    {
        // Coming back to the first node keeps the existing shadow and its current opacity.
        if (darkHole != null) return;
        darkHole = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, FX_VOLCAN_SHADOW, 0, 0);
        darkHole.renderComponent!.animView.setScale(SIZE);
        shade.alpha = gotoAlpha = 0;
    }

    public void LeaveMountainNode()
    {
        // The node ahead decides, not the one being left: on the way to mountain(3) the goal is
        // 0.66, and on the way back to mountain(1) it is 0. A target that matches no node leaves
        // the goal as it was.
        var target = map.logicNavigateInMap.gotoNode;
        if (target == map.nodeMountainBoss) gotoAlpha = DARKNESS[2];
        for (var i = 0; i < DARKNESS.Length; i++)
            if (target == map.mountain(i))
                gotoAlpha = DARKNESS[i];
    }

    public override void update()
    {
        base.update();
        if (darkHole == null) return;
        var hero = map.actorMapLogic.heroCursor;
        darkHole.setPos(hero.px, hero.py);
        var step = FADE_SPEED * GameSpeed.getDeltaTime() / 1000;
        // The change is limited to one step either way, so it neither jumps nor overshoots. With
        // 20 ms per update a step is 0.01, and a smaller rest is covered at once.
        shade.alpha += Utils.minMax(gotoAlpha - shade.alpha, -step, step);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The effect was created in the camera's container, so it has to be removed here along
        // with the component; it is null if the hero did not get to the first node.
        darkHole?.destroy();
    }
}
