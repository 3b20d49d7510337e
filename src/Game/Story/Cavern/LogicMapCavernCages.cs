/*
 * Stages two cages that are pushed open from a node, each of which then opens a link in the map. A
 * push starts an animation with timed cues, and the end of each animation calls the method that
 * starts the next or closes the scene. While a long scene runs, the music is lowered and the map
 * is held, and the last step restores both. The bottom cage remembers through the player's
 * progress whether it is open, the middle cage starts anew with each map.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>A bird knocks from inside. One push, and it is free, and lays a branch where the way ends.</summary>
public class LogicMapCavernBottomCage : CavernActor
{
    /// <summary>
    /// Frame numbers are the keys, and the second argument runs when the fall has ended. It leads
    /// into FLY, whose end opens the link.
    /// </summary>
    static readonly Cues<LogicMapCavernBottomCage> FALL = new(FX_CAGE_01_FALL, cage => cage.switchToBirdGrabbingPiece())
    {
        { 50, SFX_BIRDCAGE_SNAP_V01 },
        { 110, SFX_BIRDCAGE_FALLBREAK_FIRST_V01 },
        { 150, _ => EffectKickBack.addToActor(CameraFlash.mainCamera.actorForTransform, 0, 25) },
        { 334, SFX_CAVERN_CIRCLE_APPEAR_V01 },
    };

    static readonly Cues<LogicMapCavernBottomCage> FLY = new(FX_BIRD_PIECE_FLY, cage => cage.afterBirdBroughtPiece())
    {
        { "grab", SFX_BIRD_GRAB_BRANCH_V01 },
        { "throw", SFX_BRANCH_FLIP_V01 },
        { "land", SFX_BRANCH_CLIP_V01 },
        { "flyQuick", SFX_YUB_MAP_TRIANGLE_MOVE, 0.25f },
    };

    readonly LogicMapCavern logicMapCavern;
    readonly MetaMapLink linkToActivate;
    int cageHit;

    public LogicMapCavernBottomCage(MovieClip i_parent, LogicMapCavern map, MetaMapNode i_Node, MetaMapLink i_linkToActivate)
        : base(map, i_parent, FX_CAGE_01_IDLE)
    {
        (logicMapCavern, linkToActivate) = (map, i_linkToActivate);
        map.at(i_Node).actionOnRight = HitCage;
        // whoever has been beyond finds the branch where it was laid
        var isOver = LogicMapCavern.isReached(CAVERN_2);
        // Entering CAVERN_2 is enough to keep the way open. Otherwise the link is shut until the
        // bird has laid the branch.
        linkToActivate.isEnabled = isOver;
        if (!isOver) return;
        // Counts as already pushed, so HitCage returns at once and the scene cannot play twice.
        cageHit = 1;
        stayAtEnd(FX_BIRD_PIECE_FLY);
    }

    public void HitCage()
    {
        // Only the first push goes on. Later ones raise the count and nothing else.
        if (cageHit++ > 0) return;
        logicMapCavern.logicMusic.logicMusicAmbience.fadeVolumeForCutscene();
        JukeBox.playSound(SFX_PLAYER_HIT_BIRDCAGE_FINAL_V01);
        logicMapCavern.showHero(false);
        play(FALL, this);
    }

    void switchToBirdGrabbingPiece()
    {
        logicMapCavern.showHero();
        play(FLY, this);
    }

    void afterBirdBroughtPiece()
    {
        linkToActivate.isEnabled = true;
        stayAtEnd(FX_BIRD_PIECE_FLY);
        logicMapCavern.logicMusic.logicMusicAmbience.fadeVolumeBackToNormal();
        // The spots are exchanged before the camera looks for the nearest one below, or it would
        // settle on the old one.
        logicMapCavern.show("camSpotBottomCage", true);
        logicMapCavern.show("camSpotBottomWeb", false);
        giveBack();
        logicMapCavern.logicCamStatic.quickChangeToNearSpot();
    }
}

/// <summary>Three birds in a larger one. They answer each push, and then fetch the letter.</summary>
public class LogicMapCavernMiddleCage : CavernActor
{
    const float HEARD_WITHIN = 700, NEAR = 150;

    /// <summary>
    /// The knock belongs to a looping animation and must be heard in each round, not just the
    /// first.
    /// </summary>
    static readonly Cues<LogicMapCavernMiddleCage> IDLE = new(FX_MIDDLE_CAGE_IDLE) { { 27, cage => cage.OnBirdHitCage(), Cue.EachLoop } };
    static readonly Cues<LogicMapCavernMiddleCage> SHAKE = new(FX_MIDDLE_CAGE_SHAKE, cage => cage.AfterShake());

    static readonly Cues<LogicMapCavernMiddleCage> FALL = new(FX_MIDDLE_CAGE_FALL, cage => cage.AfterFall())
    {
        { 50, SFX_BIRDCAGE_SNAP_V01 },
        { 90, SFX_BIRDCAGE_FALLBREAK_SECOND_V01 },
    };

    /// <summary>
    /// GETFRIEND is declared further down and is still null while this field is set up. The lambda
    /// reads it only when the break has ended, and by then it is filled.
    /// </summary>
    static readonly Cues<LogicMapCavernMiddleCage> BREAK = new(FX_MIDDLE_CAGE_BREAK, cage => cage.play(GETFRIEND!, cage))
    {
        { 181, SFX_BIRDS_GRAB_ROPES_V01 },
    };

    static readonly Cues<LogicMapCavernMiddleCage> GETFRIEND = new(FX_MIDDLE_CAGE_GETFRIEND, cage => cage.AfterGetFriend())
    {
        { "jump", SFX_YUB_INDUSTRY_BIG_HUG3 },
        { "land", SFX_FRIEND_HEAVYJUMP_V01 },
        { "land", SFX_BIRDCAGE_SNAP_V01 },
    };

    readonly LogicMapCavern logicMapCavern;
    readonly MetaMapLink linkToActivate;
    readonly MovieClip parent;
    /// <summary>
    /// A factor on top of the distance. The scene of the freed corner fades it to 0 and later sets
    /// it back to 1.
    /// </summary>
    public float birdHitCageVolume = 1;
    int cageHit;

    public LogicMapCavernMiddleCage(MovieClip i_parent, LogicMapCavern map, MetaMapNode i_Node, MetaMapLink i_LinkToActivate)
        : base(map, i_parent, FX_MIDDLE_CAGE_IDLE)
    {
        (logicMapCavern, linkToActivate, parent) = (map, i_LinkToActivate, i_parent);
        // Shut whatever was won before. AfterGetFriend opens it.
        linkToActivate.isEnabled = false;
        map.at(i_Node).actionOnLeft = HitCage;
        IDLE.play(view, this, true);
    }

    /// <summary>The birds stop knocking, and listen.</summary>
    public void fadeOutBirdHitCageSfx(int fadeDuration) =>
        AutoTweenNumberComponent.addToActor(this, 1, 0, fadeDuration, volume => birdHitCageVolume = volume);

    void OnBirdHitCage()
    {
        var camera = CameraFlash.mainCamera;
        var distance = MathF.Sqrt(MyMath.distSquared(parent.x, parent.y, camera.px, camera.py));
        // Full volume under 150, then falling: at 500 it is 1 - 350 / 700 = 0.5, at 700 about
        // 0.21. Farther away the knock is not played at all.
        if (distance <= HEARD_WITHIN)
            JukeBox.playSound(SFX_BIRD_HIT_BIRDCAGE_V01, (distance < NEAR ? 1 : 1 - (distance - NEAR) / HEARD_WITHIN) * birdHitCageVolume);
    }

    public void HitCage()
    {
        // The first push only shakes the cage. The second runs through FALL, BREAK and GETFRIEND,
        // and from the third on a push just turns on the camera spot of the top.
        switch (cageHit++)
        {
            case 0:
                JukeBox.playSound(SFX_PLAYER_HIT_BIRDCAGE_V01);
                logicMapCavern.showHero(false);
                // Undone by giveBack in AfterShake, so the two must stay paired.
                logicMapCavern.hold(this);
                act(SHAKE, this);
                break;
            case 1:
                logicMapCavern.logicMusic.logicMusicAmbience.fadeVolumeForCutscene();
                logicMapCavern.show("anim_idleFriend", false);
                JukeBox.playSound(SFX_PLAYER_HIT_BIRDCAGE_FINAL_V01);
                logicMapCavern.showHero(false);
                play(FALL, this);
                break;
            default:
                logicMapCavern.show("camSpotTopCavern", true);
                break;
        }
    }

    void AfterShake()
    {
        // The shake took the place of the idle loop, so the knocking has to be started again.
        IDLE.play(view, this, true);
        giveBack();
    }

    void AfterFall()
    {
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 0, 50);
        logicMapCavern.showHero();
        play(BREAK, this);
    }

    void AfterGetFriend()
    {
        // The last picture stays, and the link is open before control goes back to the player.
        stayAtEnd(FX_MIDDLE_CAGE_GETFRIEND);
        linkToActivate.isEnabled = true;
        logicMapCavern.logicMusic.logicMusicAmbience.fadeVolumeBackToNormal();
        giveBack();
    }
}
