/*
 * Leads a friend on the cavern map from its rescue to the jump over a gap. When the second level
 * is newly completed, checkNewlyComplete plays FREE, whose end calls StartMovingUp, and CLIMB then
 * runs beside the players until OnReachedTopSection. From there isThere lets the button at the gap
 * open, and pressing it plays JUMP, after which OnJumpCompleted sets the hero down beyond the gap.
 * On a later visit refresh goes straight to the wait at the top, or hides the friend once the
 * third level has been reached.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// The letter hangs in measuring thread with the post that it came to fetch. Three jumps of joy, and the third breaks the floor. Then it carries everybody up,
/// a stamp a step, and over a gap that it would never have looked at.
/// </summary>
public class ActorFriendSection : LogicCompleteNode
{
    const float HEARD_WITHIN = 700, STOMP = 40, CAREFUL = 4;
    const int OPEN = 60, PRESSED = 61, LATER = 20;

    /// <summary>
    /// The keys are frames and labels of the animation, so they have to change along with it. The
    /// list is not in the order of time: 450 stands before 81.
    /// </summary>
    static readonly Cues<ActorFriendSection> FREE = new(FX_FRIENDSECTION_FREE, scene => scene.StartMovingUp())
    {
        { 106, _ => shake(40, 0) },
        { [340, 388, 434], _ => shake(0, 40) },
        { 459, _ => shake(0, 60) },
        { 450, scene => scene.map.logicNavigateInMap.setPosOfHeroOnNode(scene.nodeAfterFree) },
        { 81, SFX_YUB_MAP_TRIANGLE_BREAK_SPIDERWEB_V01 },
        { "break", scene => scene.onBreak() },
        { "sfxRescue", SFX_YUB_INDUSTRY_HELICO_RESCUE_PLAYER },
        { "jump1", SFX_YUB_INDUSTRY_BIG_HUG3 },
        { "jump2", SFX_FRIEND_HAPPY_JUMP_1 },
        { "jump3", SFX_YUB_INDUSTRY_BIG_HUG3 },
        { 339, SFX_FRIEND_HEAVYJUMP_V01 },
        { 388, SFX_FRIEND_HEAVYJUMP_V01 },
        { 434, SFX_FRIEND_HEAVYJUMP_V01 },
        { 434, SFX_CAVERN_BIG_CRYSTAL_FALL_V01 },
        { 458, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { "panic", SFX_BIRDCAGE_SNAP_V01 },
        { ("panic", 5), SFX_ROPE_STRETCH_03_V01 },
        { "pouet", SFX_YUB_INDUSTRY_HELICO_TAP_LAND, 0.5f },
        { "hug", scene => scene.music.fadeVolumeBackToNormal() },
        { "throw", SFX_YUB_PLAYER_MOVE_BETWEEN_NODES },
    };

    static readonly Cues<ActorFriendSection> CLIMB = new(FX_FRIENDSECTION_LOVE_MOVE, scene => scene.OnReachedTopSection())
    {
        { [35, 80, 127, 174, 220, 266, 314, 360, 406, 450, 497, 543, 592], scene => scene.OnFriendStomp() },
    };

    static readonly Cues<ActorFriendSection> JUMP = new(FX_FRIENDSECTION_JUMP, scene => scene.OnJumpCompleted())
    {
        { "land", _ => shake(0, 60) },
        { "flip", SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { "bird", SFX_BIRD_SHOUT_V01, 0.5f },
        { "land", SFX_FRIEND_HEAVYJUMP_V01 },
        { "land", scene => scene.music.fadeTo(0, 60) },
        { "land2", SFX_CAVERN_PLATFORM_SHAKE_V01 },
        { "crack", SFX_CAVERN_PLATFORM_CRACK_V01 },
        { "phew", SFX_FRIEND_PHEW_V01, 0.5f },
        { "phew", SFX_YUB_INDUSTRY_PART2_HUG2 },
        { ("phew", 100), scene => scene.music.fadeTo(0.5f, 360) },
        { "landOnFriend", SFX_BRANCH_CLIP_V01 },
        { "scary", SFX_WOOSH_TRANSITION_V01 },
        { "jump", SFX_PLAYER_EJECTED_FROM_VOID_V01 },
        { "cranking", SFX_ROPE_STRETCH_03_V01 },
    };

    readonly LogicMapCavern map;
    readonly MetaMapNode nodeAfterFree, nodeAfterGapJump;
    readonly LogicGotoFrame logicFrame_JumpBtn;
    readonly CavernActor friendVisual;
    readonly Point feet = new();
    /// <summary>
    /// True from the arrival at the top until the jump begins. OpenBtn and ActivateBtn do nothing
    /// without it, as the hero may come to the node while the friend is still away.
    /// </summary>
    bool isThere;

    LogicMap_Music music => map.logicMusic.logicMusicAmbience;
    static MetaSongProgress level => LogicMapCavern.levelOf(CAVERN_2);

    public ActorFriendSection(
        MovieClip parent, LogicMapCavern map, MetaMapNode nodeAfterFree, MetaMapNode nodeForGapJump, MetaMapNode nodeAfterGapJump, MovieClip jumpBtn)
    {
        (this.map, this.nodeAfterFree, this.nodeAfterGapJump) = (map, nodeAfterFree, nodeAfterGapJump);
        friendVisual = new CavernActor(map, parent, FX_FRIENDSECTION_IDLE);
        logicFrame_JumpBtn = map.actor!.addComponent(new LogicGotoFrame(1, jumpBtn) { invisibleOnFirstFrame = true, invisibleOnLastFrame = true });
        _ = new ViewMapBtnActivate(map.actor, jumpBtn);
        map.at(nodeForGapJump, OpenBtn, CloseBtn, ActivateBtn);
    }

    /// <summary>Once it has been freed it waits at the gap, until the third level has been seen.</summary>
    public override void refresh()
    {
        base.refresh();
        if (!level.isCompletedButNotNew()) return;
        if (LogicMapCavern.isReached(CAVERN_3)) friendVisual.view.anim!.visible = false;
        else OnReachedTopSection();
    }

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        // The hero stays hidden during the scene, until giveBack in StartMovingUp shows it again.
        map.showHero(false);
        friendVisual.play(FREE, this);
    }

    static void shake(float x, float y) => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, x, y);

    void onBreak()
    {
        JukeBox.playSound(SFX_YUB_MAP_TRIANGLE_UNLOCK_HIT, 0.5f);
        // The music stays silent until the hug cue of FREE brings it back.
        music.fadeTo(0, 60);
        CallbackWaitEffect.addWaitCallFctToActor(map.actor!, () => JukeBox.playSound(SFX_FRIEND_HAPPY_TUNE), 10);
    }

    void StartMovingUp()
    {
        // Uses act and not play, so the climb does not hold the map. The hold from FREE is given
        // back right after.
        friendVisual.act(CLIMB, this);
        friendVisual.giveBack();
        map.logicNavigateInMap.quickPlaceHeroOnNode(nodeAfterFree);
        map.actorMapLogic.controlFromMap.speedNormal = CAREFUL;
    }

    /// <summary>The nearer it is, the more one feels it.</summary>
    void OnFriendStomp()
    {
        // Without a tracker in the animation there is no place to measure from, and the stomp is
        // left out.
        if (friendVisual.view.anim?.getChildByName("trackerMc") is not { } tracker) return;
        CameraFlashContainers.instance.placeInWorld(tracker, feet);
        var hero = map.actorMapLogic.heroCursor;
        // This is 1 at the friend itself, 0 at a distance of 700 and negative beyond, where
        // nothing is felt or heard. At 350 it is 0.5, which gives a shake of 20 and a sound at
        // 0.5.
        var near = 1 - MathF.Sqrt(MyMath.distSquared(feet.x, feet.y, hero.px, hero.py)) / HEARD_WITHIN;
        if (near < 0) return;
        shake(0, near * STOMP);
        JukeBox.playSound(SFX_FRIEND_HEAVYJUMP_V01, near);
    }

    void OnReachedTopSection()
    {
        isThere = true;
        friendVisual.wait(FX_FRIENDSECTION_IDLE_JUMP);
        // OpenBtn turned the hero away if it got here before the friend, so the button has to be
        // opened from this side too.
        if (map.logicNavigateInMap?.currentNode == map.middle(9)) OpenBtn();
    }

    // the gap

    /// <summary>The button has to wait until the friend is there.</summary>
    void OpenBtn()
    {
        if (!isThere) return;
        // Starts over at frame 1 and runs up to 60, where the open button rests. The pressed part
        // begins at 61 and runs to the last frame, on which the button is invisible.
        logicFrame_JumpBtn.quickGoto(1);
        logicFrame_JumpBtn.showFromStart();
        logicFrame_JumpBtn.frame = OPEN;
        JukeBox.playSound(SFX_YUB_PLAYER_BTN_SHOW);
    }

    void CloseBtn() => logicFrame_JumpBtn.hideAtStart();

    void ActivateBtn()
    {
        if (!isThere) return;
        logicFrame_JumpBtn.quickGoto(PRESSED);
        logicFrame_JumpBtn.setFrameToLast();
        StartGapJump();
    }

    void StartGapJump()
    {
        // Cleared first, so that a second press during the jump does nothing and the button does
        // not open again.
        isThere = false;
        map.showHero(false);
        friendVisual.play(JUMP, this);
        // The cues of JUMP take the music on from here, to 0 at the landing and back to 0.5 later,
        // and OnJumpCompleted restores it.
        music.fadeTo(0.5f, 180);
        map.LogicMapCavernFirstTrianglePlatformFall.HidePlatform();
        map.show("camSpotGapJump", true);
    }

    /// <summary>
    /// Skips the rescue and the climb, and leaves the friend waiting at the gap.
    /// </summary>
    public void quickGotoJump() => OnReachedTopSection();

    void OnJumpCompleted()
    {
        music.fadeVolumeBackToNormal();
        friendVisual.view.anim!.visible = false;
        map.show("anim_idleFriend", true);
        // The hero is placed beyond the gap before giveBack shows it, or it would appear where it
        // stood before the jump.
        map.logicNavigateInMap.quickPlaceHeroOnNode(nodeAfterGapJump);
        friendVisual.giveBack();
        // The camera stops following while the hero changes place, and takes it up again after a
        // wait of 20.
        map.camera.follow.enabled = false;
        CallbackWaitEffect.addWaitCallFctToActor(map.actor!, () => map.camera.follow.enabled = true, LATER);
        map.LogicMapCavernFirstTrianglePlatformFall.ShowFracturedPlatform();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        friendVisual.destroy();
    }
}
