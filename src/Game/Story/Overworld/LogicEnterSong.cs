/*
 * Runs the node of a level from the hero's arrival to the start of play. Arriving shows or hides
 * the plate with the level's name, and leaving hides it. Confirm goes through onAction, which
 * decides whether the level may be entered, and then EnterLevel holds the map and hides the hero.
 * From there either a special scene takes over or a jump effect plays, whose frames set off two
 * shakes. Both ways lead to afterAnim, which fades the picture and then calls toIngame.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The node of a level: tells its name, and lets the hero in.</summary>
public class LogicEnterSong(MetaMapNode node, MetaSongProgress metaLevelProgress, LogicMap logicMap, bool camFixOpenNode) : LogicEnterNode(node)
{
    const int FADE = 60, SHAKE = 25, KICK = 50;
    /// <summary>
    /// Frames of the jump effect that set off shake1, shake2 and afterAnim. They belong to the clip
    /// that is chosen with them, so an ordinary level shakes at 32 and 97 and starts to fade at
    /// 127.
    /// </summary>
    static readonly (int First, int Second, int In) STEPS = (32, 97, 127), STEPS_OF_BOSS = (37, 112, 147);

    public readonly MetaSongProgress metaLevelProgress = metaLevelProgress;
    public readonly LogicMap logicMap = logicMap;
    /// <summary>A scene in place of the way in. It ends with <see cref="afterAnim"/>.</summary>
    public Callback? specialEnterLevel;
    public Callback? callbackOnEnter;
    public readonly bool camFixOpenNode = camFixOpenNode;

    ModelStoryCheckpoint level => metaLevelProgress.modelSong;
    // the only one that can be played again, and while the hero stands still
    bool isAlwaysOpen => level.isEquals(TOWER_BOSS_2);
    static DisplayObject picture => CameraFlashContainers.instance.container!;

    public override bool isMyNodeFromSongProgress(MetaSongProgress progress) => progress.modelSong.isEquals(level);
    public void SetSpecialEnterLevel(Callback? callback) => specialEnterLevel = callback;

    public override void onReached()
    {
        // The && binds first: TOWER_BOSS_2 shows its plate even when completed, VOLCAN_ENTRY_1
        // doesn't show it here, and other levels show it until they are completed.
        if (isAlwaysOpen || !level.isEquals(VOLCAN_ENTRY_1) && !metaLevelProgress.isCompleted()) showLevelDetails();
        else hideDetails();
        // a scene that comes first would count as seen
        if (specialEnterLevel == null && !metaLevelProgress.isNull()) LogicMap.goOnBefore(level);
    }

    public override void onExit() => hideDetails();

    public void showLevelDetails()
    {
        if (metaLevelProgress.isNull() || level.isSecret()) return;
        logicMap.logicMapLevelDetails.placeOnNode(node, level.getYOffsetOfLevelDetails());
        logicMap.logicMapLevelDetails.showLevel(metaLevelProgress);
    }

    public void hideDetails() => logicMap.logicMapLevelDetails.hide();

    public override void onAction()
    {
        if (metaLevelProgress.isNull()) return;
        // A completed level, or a map whose controls are off, ignores Confirm. TOWER_BOSS_2 skips
        // both tests.
        if (!isAlwaysOpen && (!getActorMapLogic().controlFromMap.enabled || metaLevelProgress.isCompleted())) return;
        if (level.isMissingSong()) UI_Map.current?.DEBUG_completeNode();
        else if (!UIBase.hasAPopupOrMenuUI()) EnterLevel();
    }

    public void EnterLevel()
    {
        logicMap.hold(this);
        logicMap.logicMapLevelDetails.onEnterLevel();
        var map = getActorMapLogic();
        map.heroCursor.heroRenderer.Show(false);
        // The special scene replaces all that follows, so the jump, the sound, callbackOnEnter and
        // the fading of the music are left to it.
        if (specialEnterLevel != null)
        {
            specialEnterLevel.call();
            return;
        }
        var (row, steps) = level.isBossBattle()
            ? (ModelFlashAnimationEnum.FX_ENTER_LEVEL_BOSS, STEPS_OF_BOSS) : (logicMap.GetEnterNodeAnim(level), STEPS);
        var jump = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, row, (int)map.heroCursor.px, (int)map.heroCursor.py);
        var view = jump.renderComponent!.animView;
        // These react to the given frame or a later one, so a skipped frame doesn't lose the step.
        // The last one matters most, as it alone leads on to the level.
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(shake1), steps.First);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(shake2), steps.Second);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(afterAnim), steps.In);
        if (camFixOpenNode)
        {
            // The follower on the hero is stopped first, or two followers would pull the camera to
            // different actors.
            map.cameraLogic.follow.enabled = false;
            FollowActorComponent.addToActor(CameraFlash.mainCamera, jump);
        }
        if (level.canPlayEnterSongSoundInStory()) playSound();
        callbackOnEnter?.call();
        LogicMap_Music.fadeMusicInstanceToDestroy();
    }

    public void playSound() => JukeBox.playSound(ModelSoundEnum.SFX_YUB_MAP_NODE_SELECT);
    // the shakes go on when the map is gone
    public void shake1() => EffectShakeUI.addToActor(MainGame.dummyActor, picture, SHAKE, SHAKE);

    public void shake2()
    {
        shake1();
        EffectKickBackUI.addToActor(MainGame.dummyActor, picture, 0, KICK);
    }

    /// <summary>
    /// The level opens from the fade's callback, so the map isn't left before the picture is
    /// covered.
    /// </summary>
    public void afterAnim() => EffectFlashColorFadeIn.create(0, FADE, new Callback(toIngame));
    public void toIngame() => UI_Map.current?.toIngame(metaLevelProgress);
}
