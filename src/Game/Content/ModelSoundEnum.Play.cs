/*
 * Plays the sounds of menus and picks at random from groups of alike ones, all through
 * JukeBox.playSound. playOneOf is the shared path for the hit and coin groups and hands back the
 * row it chose, so that the caller knows which was played, while playRandomGlitches returns the
 * playing component instead.
 */
namespace Qvx.Game;

/// <summary>The sounds of the interface, and choices among alike ones.</summary>
public static partial class ModelSoundEnum
{
    public static Sound? createSound(ModelSound modelSound) => modelSound.createSound();

    public static void validateFiles()
    {
        // The first row that fails ends the check, so later rows aren't looked at and the line of
        // success isn't logged.
        foreach (var row in ALL)
            if (!row.validateFile()) return;
        Log.Info("All sounds files has been found good sir!");
    }

    public static void playUIOkSound()
    {
        // playSound may give null, hence the ?. before the fade.
        JukeBox.playSound(ID_SFX_BASS_BOOM, 0.75f)?.fadeToDestroy(60);
        JukeBox.playSound(SFX_YUB_UI_CURSOR_OK);
    }

    public static void playUIOkSoundSmall()
    {
        JukeBox.playSound(SFX_YUB_UI_CURSOR_OK_SMALL);
        playRandomUIMove();
    }

    public static void playUIOkSoundLoud()
    {
        // The same row is played twice, which is what sets this apart from a single coin sound.
        JukeBox.playSound(SFX_GRAB_COIN_2);
        JukeBox.playSound(SFX_GRAB_COIN_2);
    }

    public static void playUIBackSound() => JukeBox.playSound(SFX_YUB_UI_CURSOR_BACK, 0.5f);
    /// <summary>
    /// From here to playRandomBounceHelico the row is fixed, in spite of the names.
    /// </summary>
    public static void playRandomUIMove() => JukeBox.playSound(SFX_YUB_UI_CURSOR_MOVE, 0.5f);
    public static void playRandomOpenUI() => JukeBox.playSound(ID_SFX_UI_BEEP_OPEN_1);
    public static void playRandomCloseUI() => JukeBox.playSound(ID_SFX_UI_BEEP_CLOSE);
    public static void playRandomBounceHelico() => JukeBox.playSound(SFX_YUB_PLAYER_BOUNCE);

    public static ModelSound playRandomHit() => playOneOf(hitSounds);
    public static ModelSound playRandomGrabCoin() => playOneOf(grabCoinSounds);
    public static ModelSound playRandomRewardCoin() => playOneOf(rewardCoinSounds);
    public static JukeboxSfxComponent? playRandomGlitches() => JukeBox.playSound(glitchUI.pickRandom());

    static ModelSound playOneOf(VectorFlash<ModelSound> sounds)
    {
        var row = sounds.pickRandom();
        JukeBox.playSound(row);
        return row;
    }
}
