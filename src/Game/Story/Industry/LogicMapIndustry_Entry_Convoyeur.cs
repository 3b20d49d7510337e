/*
 * Runs the scenes around the belt as a chain of callbacks: turn, then friend, then the platform
 * and open(), and later jump when the hero goes right from the first node of nodePart3. refresh()
 * sets the resting state: a level won earlier gets the finished picture and the open way,
 * otherwise the belt waits. A level won just now also waits, so that checkNewlyComplete() can
 * start the chain from there. The cue tables are static, and their actions get the scene they act
 * on as an argument.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// The first level won makes the belt run the other way. The friend drops onto it, waves, does not see where it goes, and is gone. Whoever jumps after it
/// comes to the next map.
/// </summary>
public class LogicMapIndustry_Entry_Convoyeur : LogicCompleteNode
{
    static readonly Cues<LogicMapIndustry_Entry_Convoyeur> TURN = new(MAP_INDUSTRY_ENTRY, "anim_Convoyeur_TurnAround")
    {
        { 96, SFX_YUB_GENERIC_TRIANGLE_BREAK_SOMETHING },
        { 145, _ => EffectFlashColor.create(WHITE, 30) },
        { 148, SFX_YUB_INDUSTRY_CONVEYOR_GLITCH },
        { 335, SFX_YUB_INDUSTRY_CONVEYOR_GLITCH_GOOD },
    };

    static readonly Cues<LogicMapIndustry_Entry_Convoyeur> FRIEND = new(MAP_INDUSTRY_ENTRY, "anim_Convoyeur_Friend")
    {
        { 108, SFX_YUB_MAP_TRIANGLE_MOVE, 0.5f },
        { 125, SFX_YUB_INDUSTRY_FRIEND_FALL },
        { 249, SFX_YUB_PLAYER_BOUNCE },
        { 386, SFX_YUB_INDUSTRY_PIPE_CLANK },
        { 386, scene => LogicMapIndustry.playOnce(scene.rightPipe) },
    };

    static readonly Cues<LogicMapIndustry_Entry_Convoyeur> JUMP = new(MAP_INDUSTRY_ENTRY, "anim_PlayerConvoyer")
    {
        { 5, SFX_YUB_PLAYER_JUMP_SIDES },
        { 46, SFX_YUB_GENERIC_ZOLEM_FLIP_OUT },
        { 66, SFX_YUB_INDUSTRY_FRIEND_FALL },
        { 81, SFX_YUB_PLAYER_BOUNCE },
        // no flower rolls over the hole
        { 110, scene => scene.logicPlantGroup.enabled = false },
        { 204, SFX_YUB_INDUSTRY_PLAYER_PANIC },
        { 243, SFX_YUB_PLAYER_MOVE_BETWEEN_NODES },
        { 256, SFX_YUB_INDUSTRY_FRIEND_FALL },
        { 275, SFX_YUB_PLAYER_BOUNCE },
        { 288, SFX_YUB_PLAYER_BOUNCE },
        { 338, SFX_YUB_INDUSTRY_LATCH_OPEN },
        { 379, SFX_YUB_MAP_TRIANGLE_MOVE },
    };

    const uint WHITE = 0xFFFFFF;
    /// <summary>
    /// Waits between a flower's creation and the shake of the pipe, left for PLANT1 and right for
    /// the other; FADE goes with the change of map.
    /// </summary>
    const int LEFT_AFTER = 148, RIGHT_AFTER = 310, FADE = 60;

    readonly LogicMapIndustry_Entry map;
    readonly MapClip turn, friend, jump;
    readonly LogicGotoFrame leftPipe, rightPipe, platform;
    public readonly LogicIndustryEntryPlantGroup logicPlantGroup;

    public LogicMapIndustry_Entry_Convoyeur(LogicMapIndustry_Entry map)
    {
        this.map = map;
        (turn, friend, jump) = (new(map, TURN, this), new(map, FRIEND, this), new(map, JUMP, this));
        (leftPipe, rightPipe, platform) = (map.drive("anim_TuyauShake_Left"), map.drive("anim_TuyauShake_Right"), map.drive("platformLongMc"));
        platform.quickGoto(1);
        logicPlantGroup = map.add(new LogicIndustryEntryPlantGroup(map.get("anim_Convoyeur_PlantMc")) { onCreatePlant = new Callback(onPlantCreated) });
    }

    public override void refresh()
    {
        base.refresh();
        if (LogicMapIndustry_Entry.level.isCompletedButNotNew())
        {
            turn.finish(true);
            // The platform has turned in the scene that is skipped here, so it jumps straight to
            // its last frame.
            platform.quickGoto(platform.visualMc!.totalFrames);
            open();
            return;
        }
        turn.wait(true);
        // it runs, but nothing else has happened
        FlashAnimationView.recurPlay(turn.clip);
        // Only after recurPlay(): what is nested keeps moving while the scene's own timeline
        // stands still until play().
        turn.clip.stop();
    }

    /// <summary>From here on one can jump, and flowers go the other way.</summary>
    void open()
    {
        var boarding = map.nodePart3.getFirst()!;
        map.linkToConvoyeur.isEnabled = true;
        boarding.show(true);
        map.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(boarding, right: JumpOnConvoyer));
        logicPlantGroup.modelAnim = FX_INDUSTRY_ENTRY_PLANT2;
        // On the way through the scene checkNewlyComplete() has switched the group off, so it must
        // be switched on again here.
        logicPlantGroup.enabled = true;
    }

    void onPlantCreated()
    {
        // Read when the flower is made, not when the wait is over: one made as PLANT1 shakes the
        // left pipe after 148 even if open() has changed modelAnim since.
        var isLeft = logicPlantGroup.modelAnim == FX_INDUSTRY_ENTRY_PLANT1;
        CallbackWaitEffect.addWaitCallFctToActor(
            actor!, () => LogicMapIndustry.playOnce(isLeft ? leftPipe : rightPipe), isLeft ? LEFT_AFTER : RIGHT_AFTER);
    }

    public override void checkNewlyComplete()
    {
        if (!LogicMapIndustry_Entry.level.isNewlyCompleted()) return;
        logicPlantGroup.enabled = false;
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        map.logicMusicIndustry.fadeVolumeForCutscene();
        turn.play(dropFriend);
    }

    void dropFriend()
    {
        // The friend's clip starts before the turn gives back, so there is no gap between the two
        // scenes.
        friend.play(friendIsGone);
        turn.giveBack();
    }

    void friendIsGone()
    {
        friend.giveBack();
        friend.finish(false);
        JukeBox.playSound(SFX_YUB_INDUSTRY_PLATFORM_ROTATE);
        LogicMapIndustry.playOnce(platform);
        // The way is open at once, but the music comes back only when the platform has reached its
        // end.
        platform.callbackOnReach = new Callback(() => map.logicMusicIndustry.fadeVolumeBackToNormal());
        open();
    }

    public void JumpOnConvoyer()
    {
        map.logicMusicIndustry.fadeVolumeForCutscene();
        // Nothing shows the hero again, because the end of the clip leaves the map.
        map.showHero(false);
        jump.play(GotoIndustryPart1);
    }

    void GotoIndustryPart1()
    {
        map.logicMusicIndustry.fadeVolumeBackToNormal();
        map.leaveFor(ModelMapEnum.MAP_INDUSTRY_PART1, null, FADE);
    }
}
