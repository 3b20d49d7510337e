/*
 * Plays two clips against the map's music: the press that flattens the horn, and the friend who
 * returns for the hero. The constructor hides both, and Activate keeps asking until the boss track
 * runs, then shows them and ties them to it. The friend's clip first runs to a stopping frame,
 * where the code checks whether the hero is on the island or waits for him to get there.
 * QuitIsland then takes camera and walking away and lets that clip run to its end, where the map
 * takes over with the idle friend on the water.
 */
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The press flattens the horn, on the beat, and the friend comes back for the hero. Both follow the music.</summary>
public class LogicMapParadise_PlantGetPunched : ActorComponent
{
    const int FRIEND_IS_THERE = 824, TRY_AGAIN = 30;
    const string PUNCHED = "anim_PlantGetPunched";

    static readonly Cues<LogicMapParadise_PlantGetPunched> SOUNDS = new(ModelFlashAnimationEnum.MAP_PARADISE, PUNCHED)
    {
        { 374, SFX_YUB_PARADISE_ZOLEM_BOSS_PUNCH_FLOWER_1ST, Cue.OrJustPast },
        { 521, SFX_YUB_PARADISE_ZOLEM_BOSS_PUNCH, Cue.OrJustPast },
        { 605, SFX_YUB_PARADISE_BOSS_PUNCH, Cue.OrJustPast },
        { 707, SFX_YUB_PARADISE_ZOLEM_PUNCH_SMALLER_1, Cue.OrJustPast },
        { 739, SFX_YUB_PARADISE_ZOLEM_PUNCH_SMALLER_2, Cue.OrJustPast },
        { 769, SFX_YUB_PARADISE_ZOLEM_PUNCH_SMALLER_1, Cue.OrJustPast },
        { 797, SFX_YUB_PARADISE_ZOLEM_PUNCH_SMALLER_2, Cue.OrJustPast },
        { 828, SFX_YUB_PARADISE_ZOLEM_PUNCH_SMALLER_1, Cue.OrJustPast },
        { 913, SFX_YUB_PARADISE_ZOLEM_BOSS_SCREAM_TO_PUNCH, Cue.OrJustPast },
        { 1070, SFX_YUB_PARADISE_ZOLEM_BOSS_PROUT, Cue.OrJustPast },
    };

    readonly LogicMapParadise logicMapParadise;
    readonly MovieClip punched, rescue, mc_waveCheckX;
    LogicGotoFrameSyncWithMusic? bossHit, friendDerive;
    LogicEnterNodeGeneric? QuitIslandEnter;
    bool quittedIsland;

    public LogicMapParadise_PlantGetPunched(LogicMapParadise map, MovieClip bossHit, MovieClip friendDerive)
    {
        (logicMapParadise, punched, rescue) = (map, bossHit, friendDerive);
        mc_waveCheckX = (MovieClip)friendDerive.getChildByName("waveCheckX")!;
        foreach (var scene in new[] { punched, rescue })
        {
            scene.gotoAndStop(1);
            scene.visible = false;
        }
    }

    /// <summary>The friend floats on the waves.</summary>
    public override void update()
    {
        base.update();
        // The marker lies inside the clip, so the clip's own x is added to get the place on the
        // map where the wave is measured.
        rescue.y = logicMapParadise.floatAt(rescue.x + mc_waveCheckX.x, rescue.y);
    }

    public void Show() { }

    public void Activate()
    {
        var music = logicMapParadise.logicMusic;
        if (!music.isBossPlaying)
        {
            // Without the boss track there is nothing to follow, so the method queues itself again
            // after a wait of 30 and leaves both clips hidden.
            CallbackWaitEffect.addWaitCallFctToActor(logicMapParadise.actor!, Activate, TRY_AGAIN);
            return;
        }
        punched.visible = rescue.visible = true;
        bossHit = music.follow(punched, EndBossHit);
        SOUNDS.watch(logicMapParadise.clip, logicMapParadise.actor!, this);
        friendDerive = music.follow(rescue, ActivateBackInWater);
        // The first target is 824 and not the end. Reaching it calls ActivateBackInWater, which
        // decides when the rest may play.
        friendDerive.frame = FRIEND_IS_THERE;
    }

    void EndBossHit() => logicMapParadise.camera.follow.enabled = true;

    void ActivateBackInWater()
    {
        var island = logicMapParadise.islandNode;
        // A hero who already stands there would not enter again, so the ending starts at once.
        // Otherwise ??= keeps a repeated call from registering a second listener.
        if (logicMapParadise.logicNavigateInMap.currentNode == island) QuitIsland();
        else QuitIslandEnter ??= logicMapParadise.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(island, reached: QuitIsland));
    }

    /// <summary>In the friend's pocket, and once is enough.</summary>
    public void QuitIsland()
    {
        if (quittedIsland) return;
        quittedIsland = true;
        logicMapParadise.camera.follow.enabled = false;
        logicMapParadise.actorMapLogic.heroCursor.heroRenderer.Show(false);
        logicMapParadise.letWalk(false);
        // Target and callback change together: with the old callback, the end of the clip would
        // lead back to ActivateBackInWater. The follower has to exist by now, so Activate must
        // have got past its wait.
        friendDerive!.frame = rescue.totalFrames;
        friendDerive.callbackOnReach = new Callback(ActivateIdleWater);
    }

    void ActivateIdleWater()
    {
        var place = rescue.getChildByName("FriendIdleWater")!;
        logicMapParadise.ActivateFriendIdleWaterFromIsland(rescue.x + place.x, rescue.y + place.y);
        rescue.visible = false;
    }

    // spare sounds
    public void PlayBossPunchedSound() => JukeBox.playSound(SFX_YUB_PARADISE_PUNCH);

    public void PlayBossWaveSound()
    {
        JukeBox.playSound(SFX_YUB_PARADISE_BANG_BRUTAL);
        JukeBox.playSound(ID_SFX_EXPLOSION_5);
    }

    public void DEBUG_skipToOutIsland()
    {
        logicMapParadise.logicCamStatic.quickChangeToNearSpot();
        logicMapParadise.logicMusic.addFrameToMusic(FRIEND_IS_THERE - 1);
    }

    public void DEBUG_skipToBreakTree()
    {
        // One run of Activate sets both followers, so a single null test covers the two.
        if (bossHit != null) bossHit.enabled = friendDerive!.enabled = false;
    }
}
