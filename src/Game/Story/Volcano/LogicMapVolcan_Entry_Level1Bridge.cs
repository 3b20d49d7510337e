/*
 * Handles the first level's crossing, from the drifting drum to the opened bridge.
 * StartFloatingNode() starts the drum after a delay and update() moves it towards its place while
 * it follows the water. A jump to the left from the shore calls CheckJump(), which either plays
 * the entry into the level or lets the hero burn and return. After the level is won,
 * checkNewlyComplete() plays the bridge clip, and a cue in it puts the hero on the other shore and
 * links the two nodes. Later visits get that linked state straight from refresh().
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// A drum drifts by like a taxi. Whoever jumps onto it gets into the first level, whoever jumps too early gets hot feet.
/// What is won there rolls out the beach to the next isle.
/// </summary>
public class LogicMapVolcan_Entry_Level1Bridge : LogicCompleteNode
{
    /// <summary>
    /// COMES_AFTER is in seconds and DRIFT in units per second, so the drum first waits five
    /// seconds and then covers 100 units in two. SWIMS is how far above the water surface it is
    /// held.
    /// </summary>
    const float COMES_AFTER = 5, DRIFT = 50, SWIMS = 10;
    // from so near it hurries to be under whoever jumps
    const float NEAR = 80, HURRY = 2.5f;
    const int FADE = 60, WAVE_X = 10;

    static readonly Cues<LogicMapVolcan_Entry_Level1Bridge> SCENE = new(MAP_VOLCAN_ENTRY, "anim_OpenPont")
    {
        { 175, SFX_YUB_ISLAND_ZOLEM_PATH_UNLOCK },
        { 235, scene => scene.PlayerToNode3() },
    };

    readonly LogicMapVolcan_Entry logicMapVolcan_Entry;
    readonly MovieClip navigateNode, enterLevel;
    readonly LogicGotoFrame logicFrame_EnterLevel, logicFrame_CompleteLevel;
    readonly LogicCamFollowMovieClip logicCam;
    /// <summary>
    /// Listeners on the map nodes. jumpInLevel waits for a jump from the shore, burn and
    /// jumpSuccess for the landing on the drum. A jumpSuccess that is set also tells update() that
    /// the entry is under way.
    /// </summary>
    LogicEnterNodeGeneric? jumpInLevel, burn, jumpSuccess;
    bool floatingNode;
    float delayBeforeArrive, gotoY;
    /// <summary>Where the drum stops.</summary>
    readonly float place;

    /// <summary>
    /// Not a distance but a threshold: with place at 500 it holds from x = 420 onwards.
    /// </summary>
    bool nodeAsArrived => place - navigateNode.x <= NEAR;

    static MetaSongProgress level => LogicMapVolcan_Entry.levelOf(VOLCAN_ENTRY_1);
    MetaMapNode shore => logicMapVolcan_Entry.island(2);
    MetaMapNode otherShore => logicMapVolcan_Entry.island(3);
    MetaMapNode drum => logicMapVolcan_Entry.nodeIslandLevel1;
    LogicEnterNodes enterNodes => logicMapVolcan_Entry.logicEnterNodes;

    public LogicMapVolcan_Entry_Level1Bridge(LogicMapVolcan_Entry map, MovieClip i_NavigateNode, MovieClip i_EnterLevel, MovieClip i_CompleteLevel)
    {
        (logicMapVolcan_Entry, navigateNode, enterLevel) = (map, i_NavigateNode, i_EnterLevel);
        logicFrame_EnterLevel = map.actor!.addComponent(new LogicGotoFrame(1, i_EnterLevel));
        logicFrame_CompleteLevel = map.actor.addComponent(new LogicGotoFrame(1, i_CompleteLevel));
        logicCam = map.actor.addComponent(new LogicCamFollowMovieClip(i_CompleteLevel) { enabled = false });
        (gotoY, place) = (navigateNode.y, enterLevel.x);
    }

    public override void refresh()
    {
        base.refresh();
        var isFurther = Array.Exists([VOLCAN_ENTRY_2, VOLCAN_ENTRY_3, VOLCAN_ENTRY_4], later => LogicMapVolcan_Entry.levelOf(later).isCompleted());
        if (isFurther || level.isCompletedButNotNew())
        {
            // Covers a later level won as well, so the bridge lies open even if the first level's
            // own state does not say so.
            Complete();
            return;
        }
        navigateNode.visible = !level.isCompleted();
        logicFrame_EnterLevel.hideAtStart();
        // on its second frame the drum is back from the level
        logicFrame_CompleteLevel.quickGoto(level.isCompleted() ? 2 : 1);
        // With the level just won there is nothing to jump for, and checkNewlyComplete() takes
        // over from the second frame.
        if (level.isCompleted()) return;
        if (LogicMapVolcan_Entry.isLastEntered(VOLCAN_ENTRY_1) || LogicMap.hasSeenArrivalAfter(PARADISE_BOSS)) PrepareJump();
        jumpInLevel = enterNodes.addLogicEnternode(new LogicEnterNodeGeneric(shore, left: CheckJump));
    }

    /// <summary>Whoever has seen it come finds it waiting.</summary>
    void PrepareJump() => navigateNode.x = place;

    /// <summary>The way goes over the bridge.</summary>
    void Complete()
    {
        navigateNode.visible = false;
        logicFrame_EnterLevel.quickGoto(enterLevel.totalFrames);
        logicFrame_EnterLevel.invisibleOnLastFrame = true;
        logicFrame_CompleteLevel.quickGoto(logicFrame_CompleteLevel.visualMc!.totalFrames);
        joinShores();
    }

    /// <summary>
    /// Links both directions, since each node keeps its own neighbours, and drops the jump to the
    /// level so that going left now means walking over the bridge.
    /// </summary>
    void joinShores()
    {
        otherShore.right = shore;
        shore.left = otherShore;
        enterNodes.removeLogicEnternode(logicMapVolcan_Entry.jumpToLevel1);
        hideSpot();
    }

    void hideSpot() => logicMapVolcan_Entry.get("islandSpotMc").visible = false;

    public void StartFloatingNode() => (floatingNode, delayBeforeArrive, gotoY) = (true, COMES_AFTER, navigateNode.y);

    public override void update()
    {
        base.update();
        if (floatingNode) drift(GameSpeed.getDeltaTime() / 1000);
        if (jumpSuccess != null)
        {
            // The entry clip starts where the drum was and catches up with its place at 2.5 units
            // per update, so the largest gap of 80 takes 32 updates. The return keeps the drum
            // node at the height it had when the hero jumped.
            enterLevel.x = MathF.Min(enterLevel.x + HURRY, place);
            return;
        }
        var surface = logicMapVolcan_Entry.fxWater.getYat(navigateNode.x);
        // The lowest float means that the water has no height at this x; the drum then keeps its
        // last one.
        if (surface != float.MinValue)
        {
            gotoY = surface - SWIMS;
            var gap = gotoY - navigateNode.y;
            // Moves by one unit per update and rests within one unit of the goal, which smooths
            // the waves and prevents trembling around it.
            if (MathF.Abs(gap) > 1) navigateNode.y += MathF.Sign(gap);
        }
        // The node follows the picture, so that a jump aims at the height where the drum is seen.
        drum.y = navigateNode.y;
    }

    void drift(float seconds)
    {
        // The update that uses up the delay does not move the drum yet; the drift begins with the
        // next one.
        if (delayBeforeArrive > 0)
        {
            delayBeforeArrive -= seconds;
            return;
        }
        navigateNode.x = MathF.Min(navigateNode.x + DRIFT * seconds, place);
        // Turns itself off on arrival. Since x is capped at place, it cannot overshoot and go on.
        floatingNode = navigateNode.x < place;
    }

    /// <summary>The hero jumps whether or not there is something to land on.</summary>
    void CheckJump()
    {
        if (nodeAsArrived)
        {
            // The entry clip takes over from the drum here: drifting ends, the jump listener goes
            // so that it cannot fire twice, and the clip is put exactly where the drum was before
            // the drum is hidden.
            floatingNode = false;
            enterNodes.removeLogicEnternode(jumpInLevel!);
            jumpSuccess = enterNodes.addLogicEnternode(new LogicEnterNodeGeneric(drum, reached: EnterLevelSuccessfully));
            (enterLevel.x, enterLevel.y) = (navigateNode.x, navigateNode.y);
            navigateNode.visible = false;
            logicFrame_EnterLevel.playFromStart();
            logicFrame_EnterLevel.callbackOnReach = new Callback(EndEnterLevel);
        }
        else burn ??= enterNodes.addLogicEnternode(new LogicEnterNodeGeneric(drum, reached: Burn));
    }

    /// <summary>
    /// The entry clip is already playing when the hero lands and goes on without the hero.
    /// </summary>
    void EnterLevelSuccessfully() => logicMapVolcan_Entry.showHero(false);

    void EndEnterLevel() => EffectFlashColorFadeIn.create(0, FADE, new Callback(toIngame));
    static void toIngame() => UI_Map.current?.toIngame(level);

    void Burn()
    {
        enterNodes.removeLogicEnternode(burn!);
        // Cleared so that the next early jump can register a new listener; otherwise ??= would
        // skip it.
        burn = null;
        new LogicPlayerCrashFromLava(logicMapVolcan_Entry, shore).CrashPlayer();
        logicMapVolcan_Entry.release(this);
        logicMapVolcan_Entry.fxWater.crashPlayer();
    }

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        logicFrame_CompleteLevel.playFromStart();
        logicFrame_CompleteLevel.callbackOnReach = new Callback(BridgeOpened);
        SCENE.watch(logicMapVolcan_Entry.clip, logicMapVolcan_Entry.actor!, this);
        wave();
        logicMapVolcan_Entry.hold(this);
        // The hero stays hidden until the cue at 235 in SCENE calls PlayerToNode3().
        logicMapVolcan_Entry.showHero(false);
        logicMapVolcan_Entry.follow(logicCam, logicFrame_CompleteLevel.visualMc!);
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
    }

    void wave() => logicMapVolcan_Entry.fxWater.fakeWaveMedium(WAVE_X, 1.5f);

    void PlayerToNode3()
    {
        // Runs while the bridge clip is still playing. The start node, the hero's position and the
        // cursor are all moved before the hero is shown again, so the hero appears on the far
        // shore without a jump across the picture.
        logicMapVolcan_Entry.metaMapGraph.startingNode = otherShore;
        logicMapVolcan_Entry.logicNavigateInMap.setPosOfHeroOnNode(otherShore);
        logicMapVolcan_Entry.actorMapLogic.heroCursor.refresh();
        joinShores();
        logicMapVolcan_Entry.showHero(true);
        wave();
    }

    void BridgeOpened()
    {
        logicMapVolcan_Entry.takeCamera();
        logicMapVolcan_Entry.release(this);
    }
}
