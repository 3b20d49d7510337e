/*
 * Builds the screens shown between the songs of a run and after the last one. Each constructor
 * gives the base its look and timings, creates its views, hands them the result, and books their
 * animations with at. EndResult puts the coin bank between the ribbons and the closing of the
 * screen in local multiplayer, and sends key presses to whichever part is running. SongResultView
 * fills a single song entry.
 */
using Row = Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>After a song of a challenge, while more follow.</summary>
public class UI_ChallengeResultNotEnd : UI_ChallengeResultBase
{
    public readonly ViewChallengeProgression viewChallengeProgression;

    /// <summary>
    /// The last three numbers are what EndResult calls idle, ribbonsAt and extraMs.
    /// </summary>
    public UI_ChallengeResultNotEnd(MetaBeatPointChallengeResult result) : base(result, Row.UI_CHALLENGERESULT, 440, 320, 5000)
    {
        viewChallengeProgression = new ViewChallengeProgression(this, visual);
        // The result must be set before the booked animations run, as they start from the state it
        // gives.
        viewChallengeProgression.setMeta(result);
        at(112, viewChallengeProgression.startTriangleUnlockAnim);
        at(237, viewChallengeProgression.startProgressAnim);
    }
}

/// <summary>After a song of a playlist, while more follow.</summary>
public class UI_PlaylistResultNotEnd : UI_ChallengeResultBase
{
    public readonly ViewPlaylistProgression viewPlaylistProgression;

    public UI_PlaylistResultNotEnd(MetaBeatPointChallengeResult result) : base(result, Row.UI_PLAYLISTRESULT, 480, 370, 6000)
    {
        viewPlaylistProgression = new ViewPlaylistProgression(this, child("progressMc"));
        viewPlaylistProgression.setMeta(result);
        // Songs count from zero, so with three completed the one just finished has index 2. The
        // initializer sets the song before refresh draws it.
        new ViewPlaylistSongName(this, child("doneSongMc")) { modelSong = result.getModelSoundtrackOfIndex(result.getNumCompleted() - 1) }.refresh();
        new ViewPlaylistSongName(this, child("nextSongMc")) { modelSong = result.getNextSoundtrack() }.refresh();
        // Until then the marker rests where setMeta put it, at the songs already done.
        at(179, viewPlaylistProgression.startProgressAnim);
        thunderAt(50);
    }
}

/// <summary>The last song is done: everybody's coins go into the bank of the run.</summary>
public abstract class EndResult : UI_ChallengeResultBase
{
    /// <summary>
    /// Added unless the run is online, so the playlist end gets 4000 + 3000 = 7000 and the
    /// challenge end 6000 + 3000 = 9000.
    /// </summary>
    const float EXTRA_LOCAL = 3000;

    public readonly ViewChallengeBank viewChallengeBank;

    protected EndResult(MetaBeatPointChallengeResult result, ModelFlashAnimation look, int idle, int ribbonsAt, float extraMs)
        : base(result, look, idle, ribbonsAt, extraMs + (result.isOnlineMultiplayer() ? 0 : EXTRA_LOCAL)) =>
        viewChallengeBank = new ViewChallengeBank(this, viewBPResults, child("bankMc")) { metaChallenge = result };

    protected override void onAnimRibbonsDone()
    {
        // Anything but local multiplayer follows the base's course. In local multiplayer the base
        // is not called: the timer is set for the coins and the bank starts.
        if (!isLocalMultiplayer())
        {
            base.onAnimRibbonsDone();
            return;
        }
        checkToSetTimerToX(8000);
        viewChallengeBank.playAnim();
    }

    /// <summary>The first press ends the rain of coins, the next one the screen.</summary>
    protected override void skip(ModelPlayer modelPlayer)
    {
        // Before the ribbons are done, and again once the bank has finished, a press goes to the
        // base. In between it ends the bank's animation, whichever player pressed.
        if (viewBPResults.hasFinishedAllRibbonAnim && !viewChallengeBank.hasFinishedAnim()) viewChallengeBank.skip();
        else base.skip(modelPlayer);
    }
}

public class UI_ChallengeResultEnd : EndResult
{
    public readonly ViewChallengeProgressEnd viewProgressEnd;

    protected override int musicAt => 430;

    public UI_ChallengeResultEnd(MetaBeatPointChallengeResult result) : base(result, Row.UI_CHALLENGEENDRESULT, 480, 410, 6000)
    {
        viewProgressEnd = new ViewChallengeProgressEnd(this, visual);
        at(88, viewProgressEnd.playAnim);
        thunderAt(280);
        // The fanfare is played as a sound effect but bound to the music volume. playSound may
        // return nothing, and then there is nothing to bind.
        if (JukeBox.playSound(ModelSoundEnum.SFX_CHALLENGE_COMPLETE) is { } fanfare) fanfare.sfxView.bindToMusicVolume = true;
    }
}

public class UI_PlaylistResultEnd : EndResult
{
    public UI_PlaylistResultEnd(MetaBeatPointChallengeResult result) : base(result, Row.UI_PLAYLISTENDRESULT, 320, 285, 4000)
    {
        _ = new ViewButtonTuto(this, child("continueMc>backMc"));
        if (child("nextStepDelay") is { } delay) delay.visible = false;
        thunderAt(60);
        // whoever quits now keeps them
        MetaGameProgress.instance.checkForPlaylistRequirement(result);
        // Saving comes after the requirement check, so that whatever the check changed is written
        // too.
        SaveGameManager.instance.Save();
    }

    protected override void onBeat()
    {
        base.onBeat();
        // Tested after base.onBeat, so no effects are added to a screen that is already destroyed.
        if (destroyed || child("bigTriangleMc>triangleMc") is not { } triangle) return;
        EffectScaleBackTo1.addToActorWithSpecificMc(this, triangle, 1.2f, 1.2f);
        EffectShakeRotateUI.addToActor(this, triangle, 5);
    }
}

/// <summary>A song of the run, and what it asked for.</summary>
public class SongResultView(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    /// <summary>
    /// Writes everything at once and keeps nothing, so a change of song or ribbon needs another
    /// call. Frame 1 marks the current song, frame 2 the others.
    /// </summary>
    public void SetInfos(ModelStoryCheckpoint pCompletedSong, ModelRibbon pChallengeRibbon, bool pCurrentCompletedSong)
    {
        visualMc?.gotoAndStop(pCurrentCompletedSong ? 1 : 2);
        write("txt_SongTitle", pCompletedSong.name);
        write("txt_SongArtist", pCompletedSong.artist);
        write("txt_ChallengeRibbonDesc", pChallengeRibbon.getDesc());
        write("txt_ChallengeRibbonExp", "50xp");
    }
}
