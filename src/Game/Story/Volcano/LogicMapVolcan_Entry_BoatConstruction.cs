/*
 * Turns three completed levels into a boat and sends the hero off in it. Each newly completed
 * level plays the unlock clip of its part, and the end of that clip checks whether all three are
 * there. If so, one assembly clip is played in stretches: to the tent, after a pause to the
 * finished boat, and from there to its end once the button is pressed. The map is held during the
 * unlocking and assembly and again during the departure, and each chain of callbacks has to end in
 * a release.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>
/// Three things from the feast are stuck on the last isle, and each is rung free by a level. Together they are nearly a tent; upside down they are
/// a boat.
/// </summary>
public class LogicMapVolcan_Entry_BoatConstruction : LogicCompleteNode
{
    /// <summary>It is a tent until the friend has had its idea, so many steps later.</summary>
    public const int TENT = 57, IDEA = 130, ASSEMBLED = 73;
    /// <summary>
    /// One past ASSEMBLED: the clip stops at 73 after the assembly, and both a later visit and the
    /// departure start from 74. IDEA is not a position in the clip but the length of the wait
    /// between TENT and ASSEMBLED.
    /// </summary>
    const int REST = 74;

    /// <summary>
    /// LEVELS, PARTS, UNLOCKS and logicFrameLevels share one index, so VOLCAN_ENTRY_3 at index 1
    /// frees anim_Body_Unlock. Reorder them together or not at all.
    /// </summary>
    static readonly ModelStoryCheckpoint[] LEVELS = [VOLCAN_ENTRY_2, VOLCAN_ENTRY_3, VOLCAN_ENTRY_4];
    static readonly string[] PARTS = ["anim_BotVoile_Unlock", "anim_Body_Unlock", "anim_TopVoile_Unlock"];

    static readonly Cues<LogicMapVolcan_Entry_BoatConstruction>[] UNLOCKS =
        Array.ConvertAll(PARTS, part => new Cues<LogicMapVolcan_Entry_BoatConstruction>(MAP_VOLCAN_ENTRY, part)
        {
            { 60, SFX_YUB_ISLAND_ZOLEM_BREAK },
            { 108, scene => scene.map.shakeCam(25) },
        });

    static readonly Cues<LogicMapVolcan_Entry_BoatConstruction> ASSEMBLY = new(MAP_VOLCAN_ENTRY, "anim_Boat_Assemble")
    {
        { 66, SFX_YUB_MAP_TRIANGLE_CREATE_NODE, 0.4f },
    };

    /// <summary>
    /// Has the same clip name as ASSEMBLY but serves another stretch of it. The assembly cue at 66
    /// lies between TENT (57) and ASSEMBLED (73), while these begin at 80, beyond REST.
    /// </summary>
    static readonly Cues<LogicMapVolcan_Entry_BoatConstruction> DEPARTURE = new(MAP_VOLCAN_ENTRY, "anim_Boat_Assemble")
    {
        { 80, SFX_YUB_ISLAND_BOAT_TRANSFORM },
        { 313, scene => scene.hidePlayer() },
        { 640, scene => scene.startSong() },
    };

    readonly LogicMapVolcan_Entry map;
    readonly LogicGotoFrame[] logicFrameLevels;
    readonly LogicGotoFrame logicBoatAssemble;
    readonly LogicMapButton button;
    readonly MetaMapLink linkToActivate;
    readonly LogicCamFollowMovieClip logicCam;

    MovieClip boat => logicBoatAssemble.visualMc!;

    public LogicMapVolcan_Entry_BoatConstruction(
        LogicMapVolcan_Entry map, MovieClip i_BoatConstructAnimation, MovieClip i_ActivateBoatBtn, MetaMapLink i_LinkToActivate)
    {
        (this.map, linkToActivate) = (map, i_LinkToActivate);
        logicFrameLevels = Array.ConvertAll(PARTS, part => drive(map.get(part)));
        logicBoatAssemble = drive(i_BoatConstructAnimation);
        button = new LogicMapButton(map, map.node_ConstructBoat, i_ActivateBoatBtn, ActivateBoat);
        linkToActivate.isEnabled = false;
        // Stays off until ActivateBoat() hands it to the map, and startSong() switches it off
        // again.
        logicCam = map.actor!.addComponent(new LogicCamFollowMovieClip(boat) { enabled = false });
    }

    LogicGotoFrame drive(MovieClip clip) => map.actor!.addComponent(new LogicGotoFrame(1, clip));

    static MetaSongProgress level(int i) => LogicMapVolcan_Entry.levelOf(LEVELS[i]);
    /// <summary>
    /// Counts a level that is still new, unlike isReady in refresh(). With two old completions and
    /// one new one this is true and isReady false, which is what lets the assembly play.
    /// </summary>
    public static bool isBoatBuilt() => Array.TrueForAll(LEVELS, level => LogicMapVolcan_Entry.levelOf(level).isCompleted());

    public override void refresh()
    {
        base.refresh();
        // A part whose level is still new stays on frame 1, so that checkNewlyComplete() can play
        // it from there.
        for (var i = 0; i < LEVELS.Length; i++)
            logicFrameLevels[i].quickGoto(level(i).isCompletedButNotNew() ? logicFrameLevels[i].visualMc!.totalFrames : 1);
        var isReady = Array.TrueForAll(LEVELS, level => LogicMapVolcan_Entry.levelOf(level).isCompletedButNotNew());
        if (isReady)
        {
            logicBoatAssemble.quickGoto(REST);
            logicBoatAssemble.invisibleOnLastFrame = true;
            hideParts();
        }
        else logicBoatAssemble.hideAtStart();
        linkToActivate.isEnabled = isReady;
        button.CloseBtn();
    }

    void hideParts()
    {
        // Takes effect on the last frame, so a part that has run to its end gives way to the
        // assembly clip, which draws the whole.
        foreach (var part in logicFrameLevels) part.invisibleOnLastFrame = true;
    }

    public override void checkNewlyComplete()
    {
        for (var i = 0; i < LEVELS.Length; i++)
        {
            if (!level(i).isNewlyCompleted()) continue;
            logicFrameLevels[i].playFromStart();
            logicFrameLevels[i].callbackOnReach = new Callback(CheckAllBoatParts);
            UNLOCKS[i].watch(map.clip, map.actor!, this);
            // The hold outlasts this method: CheckAllBoatParts() releases it if a part is still
            // missing, otherwise ShowIdleBoat() does after the assembly.
            map.hold(this);
            JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        }
    }

    void CheckAllBoatParts()
    {
        if (!isBoatBuilt())
        {
            map.release(this);
            return;
        }
        logicBoatAssemble.playFromStart();
        // Set after playFromStart(), so that the run ends at the tent instead of going through to
        // the departure.
        logicBoatAssemble.frame = TENT;
        logicBoatAssemble.callbackOnReach = new Callback(WaitForIdea);
        ASSEMBLY.watch(map.clip, map.actor!, this);
        hideParts();
        JukeBox.playSound(SFX_YUB_ISLAND_ZOLEM_PATH_CONSTRUCTION);
    }

    /// <summary>
    /// The clip rests at TENT meanwhile. The map is still held, so the wait must lead on to
    /// TurnOver() and ShowIdleBoat().
    /// </summary>
    void WaitForIdea() => CallbackWaitEffect.addWaitCallFctToActor(map.actor!, TurnOver, IDEA);

    void TurnOver()
    {
        logicBoatAssemble.frame = ASSEMBLED;
        logicBoatAssemble.callbackOnReach = new Callback(ShowIdleBoat);
    }

    void ShowIdleBoat()
    {
        // The way to the boat opens here for the visit in which it was built; on later visits
        // refresh() opens it.
        linkToActivate.isEnabled = true;
        map.release(this);
    }

    void ActivateBoat()
    {
        map.hold(this);
        // refresh() may have left the clip invisible on its last frame, so it is shown first, then
        // put at REST, and then sent to the end.
        logicBoatAssemble.showFromStart();
        logicBoatAssemble.quickGoto(REST);
        logicBoatAssemble.setFrameToLast();
        JukeBox.playSound(ID_SFX_BOAT_INTRO);
        DEPARTURE.watch(map.clip, map.actor!, this);
        map.follow(logicCam, boat);
        map.logicMusicAmbiance.fadeOutAmbience();
    }

    /// <summary>All are on board now, and the clip draws them.</summary>
    void hidePlayer() => map.showHero(false);

    /// <summary>
    /// Called by the cue at 640. The boat camera goes off before the trip starts, so that it no
    /// longer competes with the view of the ride.
    /// </summary>
    void startSong()
    {
        map.logicMusicAmbiance.startBoatGameplayMusic();
        logicCam.enabled = false;
        StartBoatTrip();
    }

    void StartBoatTrip()
    {
        // the friend stays ashore, and in the picture
        logicBoatAssemble.quickGoto();
        // Undoes what refresh() may have set; otherwise the friend would vanish with the last
        // frame.
        logicBoatAssemble.invisibleOnLastFrame = false;
        map.camera.follow.maxY = LogicMapVolcan_Entry.LOWEST_VIEW;
        map.StartBoat();
        map.release(this);
    }
}
