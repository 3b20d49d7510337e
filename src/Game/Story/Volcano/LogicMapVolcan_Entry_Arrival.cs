/*
 * Runs the two opening cutscenes of the volcano map, one after the other. refresh() either
 * finishes the drop clip or hides the hero and holds the map for it. CheckInitialAnimation() then
 * plays the drop, whose end callback shows the hero and starts the friend's scene. When that ends,
 * the camera returns to the hero and the drum of the first level sets off. Both scenes rely on the
 * same isDone test, so a visit that skips one skips the other.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Four pieces of card fall onto a beach, and a coconut after them. The map opens with it, once.</summary>
public class LogicMapVolcan_Entry_Intro : ActorComponent
{
    static readonly Cues<LogicMapVolcan_Entry_Intro> DROP = new(MAP_VOLCAN_ENTRY, "anim_Intro_Volcan")
    {
        { 183, SFX_YUB_ISLAND_ZOLEM_PLAYER_DROP },
    };

    static readonly ModelStoryCheckpoint[] LATER = [VOLCAN_ENTRY_2, VOLCAN_ENTRY_3, VOLCAN_ENTRY_4, VOLCAN_ENTRY_BARRACUDA];

    readonly LogicMapVolcan_Entry map;
    readonly MapClip drop;

    public LogicMapVolcan_Entry_Intro(LogicMapVolcan_Entry map) => (this.map, drop) = (map, new(map, DROP, this));

    static MetaSongProgress first => LogicMapVolcan_Entry.levelOf(VOLCAN_ENTRY_1);
    /// <summary>
    /// A completed later level counts as well, so progress beyond the first level is enough to skip
    /// the drop.
    /// </summary>
    static bool isTried =>
        LogicMapVolcan_Entry.isLastEntered(VOLCAN_ENTRY_1) || LogicMap.hasSeenArrivalAfter(PARADISE_BOSS)
        || Array.Exists(LATER, level => LogicMapVolcan_Entry.levelOf(level).isCompleted());
    public static bool isDone => isTried || first.isCompletedButNotNew();

    public override void refresh()
    {
        base.refresh();
        if (isDone) drop.finish(false);
        else map.showHero(false);
        // A first level that is completed but still new, with isTried false, leaves the hero
        // hidden without a hold, because the drop will not play to release it.
        // CheckInitialAnimation() must keep this same condition.
        if (!isTried && !first.isCompleted()) map.hold(drop);
    }

    /// <summary>Called when the map has opened.</summary>
    public void CheckInitialAnimation()
    {
        if (!isTried && !first.isCompleted()) drop.play(AnimationFinish);
    }

    void AnimationFinish()
    {
        drop.finish(false);
        map.showHero();
        map.friendIntro.StartAnimation();
        // Comes last, after the friend's clip has been started, so one scene follows directly on
        // the other.
        drop.giveBack();
    }
}

/// <summary>The friend tries the sea with a toe. Three spoons come up, a note each.</summary>
public class LogicMapVolcan_Entry_FriendIntro : ActorComponent
{
    static readonly Cues<LogicMapVolcan_Entry_FriendIntro> SPOONS = new(MAP_VOLCAN_ENTRY, "anim_Intro_Friend")
    {
        { 250, scene => scene.map.logicMusicAmbiance.fadeVolumeForCutscene() },
        { 263, SFX_YUB_ISLAND_ZOLEM_PLANT_PIANO },
        { 270, scene => scene.bumpWater(367) },
        { 370, scene => scene.bumpWater(590) },
        { 470, scene => scene.bumpWater(813) },
        { 600, scene => scene.map.logicMusicAmbiance.fadeVolumeBack() },
    };

    readonly LogicMapVolcan_Entry map;
    readonly MapClip spoons;

    public LogicMapVolcan_Entry_FriendIntro(LogicMapVolcan_Entry map) => (this.map, spoons) = (map, new(map, SPOONS, this));

    public override void refresh()
    {
        base.refresh();
        if (LogicMapVolcan_Entry_Intro.isDone) spoons.finish(true);
    }

    public void StartAnimation() => spoons.play(AnimationFinish);

    /// <param name="x">From the clip's origin.</param>
    void bumpWater(int x) => map.fxWater.fakeWaveLavaPlant(spoons.clip.x + x);

    void AnimationFinish()
    {
        spoons.giveBack();
        map.camera.gotoHeroQuick();
        map.logicCamStatic.quickChangeToNearSpot();
        map.level1Bridge.StartFloatingNode();
    }
}
