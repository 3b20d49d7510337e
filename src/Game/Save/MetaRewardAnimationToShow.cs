/*
 * Remembers how far the menus have got in showing rewards: points waiting in the bank, the party
 * level shown last, the songs already announced and the animations seen. Comparing this with the
 * shared progress tells what is still due. For the party level, hasNewlyLvlUpParty reports a lag
 * and addPartyLvl catches up by one; for songs, CheckNewUnlockedSong picks one and UnlockNewSong
 * announces it, notes it and saves.
 */
namespace Qvx.Game;

/// <summary>Rewards that the menus have yet to show.</summary>
public class MetaRewardAnimationToShow
{
    /// <summary>
    /// Ends each id in the save, so no id may contain it. With another text here, the ids in
    /// existing saves would no longer be split.
    /// </summary>
    const string SEPARATOR = "[SUS]";

    /// <summary>
    /// Indexed by lastPartyLevel, for levels 0 to 11: level 1 gives frame 105.
    /// </summary>
    static readonly int[] PROGRESS_FRAMES = [1, 105, 155, 240, 335, 440, 530, 595, 680, 820, 930, 1024];

    public uint bpInBank;
    public int lastPartyLevel;
    public readonly List<string> shownUnlockedSong = [];
    public readonly ModelStoryCheckpoint[] songToUnlock = ModelStoryCheckpointEnum.ALL_EXTRA.toArray();
    public bool hasSeenCompleteGameUI, hasSeenCompletedYorvPelaxinAnim;

    /// <summary>
    /// Added in ulong and capped, so a full bank stays full and does not wrap round to a small
    /// amount.
    /// </summary>
    public void AddBpInBank(uint bp) => bpInBank = (uint)Math.Min((ulong)bpInBank + bp, uint.MaxValue);
    public void clearBank() => bpInBank = 0;
    public bool hasBpInBank() => bpInBank != 0;

    public void clear()
    {
        clearBank();
        lastPartyLevel = 0;
        shownUnlockedSong.Clear();
        hasSeenCompleteGameUI = false;
    }

    /// <summary>
    /// Stays true until the level shown has caught up, so several levels gained at once can be
    /// shown one after another.
    /// </summary>
    public bool hasNewlyLvlUpParty() => lastPartyLevel < MetaGameProgress.instance.metaMainMenuProgress.getPartyLvl();
    public void addPartyLvl() => lastPartyLevel++;
    public bool isJustBeforeGuitar() => lastPartyLevel == 9;
    public bool isGuitarThemePlaying() => lastPartyLevel > 9;
    public bool isSecretPartyLvl() => lastPartyLevel > 9;
    public bool isLastPartyLvl() => lastPartyLevel > 10;
    public bool canShowFireworks() => lastPartyLevel > 10;
    /// <summary>
    /// A level outside the table, a negative one included, gives frame 1.
    /// </summary>
    public int getMainMenuProgressFrame() => (uint)lastPartyLevel < (uint)PROGRESS_FRAMES.Length ? PROGRESS_FRAMES[lastPartyLevel] : 1;
    public string getLastPartyLvlStr() => MetaMainMenuProgress.levelText(lastPartyLevel);
    public bool shouldShowPartyLvlIntro() => MetaGameProgress.instance.metaMainMenuProgress.hasUnlockedPartyMainMenu && !hasSeenCompleteGameUI;
    public bool shouldShowSpiderIntroAnim() => MetaGameProgress.instance.metaStoryProgress.hasCompletedYorvPelaxin && !hasSeenCompletedYorvPelaxinAnim;

    /// <summary>Shows one newly unlocked song; ask again when its popup has closed.</summary>
    public bool CheckNewUnlockedSong(Callback? pAfterShowUnlockedSong)
    {
        // Leaves the songs unmarked, so they can still be announced once neither condition holds.
        if (VersionInfo.isDebug || VersionInfo.DEBUG_HIDE_UNLOCKED_SONGS_POPUP) return false;
        // Takes the first song that is not yet announced, has a real requirement and meets it. A
        // song without a requirement was never locked, so there is nothing to announce.
        var song = Array.Find(songToUnlock, row =>
            !shownUnlockedSong.Contains(row.id!) && !row.modelRequirement.isEquals(ModelRequirementLevelEnum.REQUIREMENT_NONE)
                && row.modelRequirement.isSatisfied());
        if (song == null) return false;
        UnlockNewSong(song, pAfterShowUnlockedSong);
        return true;
    }

    public void UnlockNewSong(ModelStoryCheckpoint pModelStoryCheckpoint, Callback? pAfterShowUnlockedSong)
    {
        _ = new UI_PopUpUnlockSong(pModelStoryCheckpoint, pAfterShowUnlockedSong);
        // Noted and saved without waiting for the popup to close, so the same song is not
        // announced again after a restart.
        shownUnlockedSong.Add(pModelStoryCheckpoint.id!);
        SaveGameManager.instance.Save();
    }

    public void DEBUG_markAllShown()
    {
        // The list does not guard against repeats, so it is emptied before all ids are added.
        shownUnlockedSong.Clear();
        foreach (var song in songToUnlock) shownUnlockedSong.Add(song.id!);
    }

    public Dictionary<string, object?> encode() => new()
    {
        ["bpInBank"] = bpInBank,
        ["lastPartyLevel"] = lastPartyLevel,
        ["allShownUnlockedSong"] = string.Concat(shownUnlockedSong.Select(id => id + SEPARATOR)),
        ["hasSeenCompleteGameUI"] = SaveValues.digit(hasSeenCompleteGameUI),
        ["hasSeenCompletedYorvPelaxinAnim"] = SaveValues.digit(hasSeenCompletedYorvPelaxinAnim),
    };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        bpInBank = table.points("bpInBank", bpInBank);
        // Read as unsigned and capped to fit an int: 3,000,000,000 becomes 2,147,483,647. Math.Max
        // keeps a negative level from turning into a huge fallback in the cast.
        lastPartyLevel = (int)Math.Min(table.points("lastPartyLevel", (uint)Math.Max(lastPartyLevel, 0)), int.MaxValue);
        // A missing key keeps the list, whereas an empty text under it empties the list.
        if (table.ContainsKey("allShownUnlockedSong"))
        {
            shownUnlockedSong.Clear();
            // The text ends with the separator, so "a[SUS]b[SUS]" splits into a, b and an empty
            // piece, which has to be dropped.
            shownUnlockedSong.AddRange(table.text("allShownUnlockedSong", "").Split(SEPARATOR, StringSplitOptions.RemoveEmptyEntries));
        }
        hasSeenCompleteGameUI = table.flag("hasSeenCompleteGameUI", hasSeenCompleteGameUI);
        hasSeenCompletedYorvPelaxinAnim = table.flag("hasSeenCompletedYorvPelaxinAnim", hasSeenCompletedYorvPelaxinAnim);
    }
}
