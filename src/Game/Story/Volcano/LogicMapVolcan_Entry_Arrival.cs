using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>A scene that greets the hero on its first visit. Later only its last picture is there.</summary>
public abstract class LogicMapVolcan_Entry_Arrival : ActorComponent
{
    public readonly LogicGotoFrame logicFrame;
    protected readonly LogicMapVolcan_Entry logicMapVolcan_Entry;
    protected readonly LogicCamFollowMovieClip logicCam;

    protected MovieClip scene => logicFrame.visualMc!;

    protected LogicMapVolcan_Entry_Arrival(LogicMapVolcan_Entry map, MovieClip i_Anim)
    {
        logicMapVolcan_Entry = map;
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim));
        logicCam = map.actor.addComponent(new LogicCamFollowMovieClip(i_Anim) { enabled = false });
    }

    static bool isFurther =>
        Array.Exists([VOLCAN_ENTRY_2, VOLCAN_ENTRY_3, VOLCAN_ENTRY_4, VOLCAN_ENTRY_BARRACUDA], level => LogicMapVolcan_Entry.levelOf(level).isCompleted());

    static bool isTried => isFurther || LogicMapVolcan_Entry.isLastEntered(VOLCAN_ENTRY_1);
    static MetaSongProgress first => LogicMapVolcan_Entry.levelOf(VOLCAN_ENTRY_1);
    static bool isDone => isTried || first.isCompletedButNotNew();
    public static bool isSkipped => isTried || first.isCompleted();

    public override void refresh()
    {
        base.refresh();
        if (isDone)
        {
            Complete();
            return;
        }
        logicFrame.hideAtStart();
        FlashAnimationView.recurStop(scene);
        logicMapVolcan_Entry.showHero(false);
    }

    protected void play(Action onEnd)
    {
        logicFrame.playFromStart();
        logicFrame.callbackOnReach = new Callback(onEnd);
        logicMapVolcan_Entry.follow(logicCam, scene);
    }

    public virtual void Complete() => logicFrame.quickGoto(scene.totalFrames);
}

/// <summary>Four pieces of card fall onto a beach, and a coconut after them.</summary>
public class LogicMapVolcan_Entry_Intro(LogicMapVolcan_Entry map, MovieClip i_Anim) : LogicMapVolcan_Entry_Arrival(map, i_Anim)
{
    static readonly Cues<LogicMapVolcan_Entry_Intro> SCENE = new(MAP_VOLCAN_ENTRY, "anim_Intro_Volcan")
    {
        { 183, SFX_YUB_ISLAND_ZOLEM_PLAYER_DROP },
    };

    /// <summary>The map has opened.</summary>
    public void CheckInitialAnimation()
    {
        if (isSkipped) return;
        logicMapVolcan_Entry.setHeroCanControl(false);
        logicMapVolcan_Entry.showHero(false);
        play(AnimationFinish);
        SCENE.watch(logicMapVolcan_Entry.clip, logicMapVolcan_Entry.actor!, this);
    }

    void AnimationFinish()
    {
        Complete();
        logicCam.enabled = false;
        logicMapVolcan_Entry.friendIntro.StartAnimation();
        logicMapVolcan_Entry.showHero(true);
    }

    public override void Complete()
    {
        base.Complete();
        logicFrame.invisibleOnLastFrame = true;
        scene.visible = false;
    }
}

/// <summary>The friend tries the sea with a toe. Three spoons come up, a note each.</summary>
public class LogicMapVolcan_Entry_FriendIntro(LogicMapVolcan_Entry map, MovieClip i_Anim) : LogicMapVolcan_Entry_Arrival(map, i_Anim)
{
    static readonly Cues<LogicMapVolcan_Entry_FriendIntro> SCENE = new(MAP_VOLCAN_ENTRY, "anim_Intro_Friend")
    {
        { 250, scene => scene.music.fadeVolumeForCutscene() },
        { 263, SFX_YUB_ISLAND_ZOLEM_PLANT_PIANO },
        { 270, scene => scene.bumpWater(367) },
        { 370, scene => scene.bumpWater(590) },
        { 470, scene => scene.bumpWater(813) },
        { 600, scene => scene.music.fadeVolumeBack() },
    };

    readonly Point pTemp = new();

    LogicMapVolcan_Entry_MusicSelect music => logicMapVolcan_Entry.logicMusicAmbiance;

    public void StartAnimation()
    {
        play(AnimationFinish);
        SCENE.watch(logicMapVolcan_Entry.clip, logicMapVolcan_Entry.actor!, this);
    }

    /// <param name="x">From the clip's origin.</param>
    void bumpWater(int x)
    {
        pTemp.setTo(0, 0);
        logicMapVolcan_Entry.fxWater.fakeWaveLavaPlant(FlashUtils.localToGlobal(scene, pTemp).x + x);
    }

    void AnimationFinish()
    {
        logicMapVolcan_Entry.takeCamera(logicCam);
        logicMapVolcan_Entry.camera.gotoHeroQuick();
        logicMapVolcan_Entry.logicCamStatic.quickChangeToNearSpot();
        logicMapVolcan_Entry.setHeroCanControl(true);
        logicMapVolcan_Entry.showHero(true);
        logicMapVolcan_Entry.level1Bridge.StartFloatingNode();
        Complete();
    }
}
