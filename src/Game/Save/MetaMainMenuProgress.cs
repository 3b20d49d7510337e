namespace Qvx.Game;

/// <summary>The party level: how many requirements of the party are met, counted from the first.</summary>
public class MetaMainMenuProgress
{
    public bool hasUnlockedPartyMainMenu;

    public Dictionary<string, object?> encode() => new() { ["hasUnlockedPartyMainMenu"] = hasUnlockedPartyMainMenu };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table != null) hasUnlockedPartyMainMenu = table.flag("hasUnlockedPartyMainMenu", hasUnlockedPartyMainMenu);
    }

    public int getNumRequimentSatisfied()
    {
        var count = 0;
        while (count < ModelRequirementPartyEnum.ALL.length && ModelRequirementPartyEnum.ALL[count].isSatisfied()) count++;
        return count;
    }

    public int getPartyLvl() => hasUnlockedPartyMainMenu ? getNumRequimentSatisfied() : 0;
    public bool canShowUnlockAnim() => hasUnlockedPartyMainMenu;
    public ModelRequirement getNextRequirement() => ModelRequirementPartyEnum.getFromIndex(getPartyLvl());
    public ModelRequirement getNewlyUnlockedRequirement() => ModelRequirementPartyEnum.getFromIndex(getPartyLvl() - 1);
    public bool canShowDJ() => getPartyLvl() >= 5;
    public int getProgressFrame() => getNumRequimentSatisfied() + 1;
    public string getPartyLvlStr() => levelText(getPartyLvl());
    public bool shouldShowAfter() => getPartyLvl() > 0;

    internal static string levelText(int level) => TextFactory.AUTO_NEXT_UNLOCK_0.getText().Replace("[x]", (level + 1).ToString());
}

/// <summary>What is played together at one computer.</summary>
public class MetaLocalMulti
{
    public readonly MetaPlayList metaPlaylist = new();

    public void setRandom()
    {
        metaPlaylist.clear();
        metaPlaylist.feedFrom([.. ModelStoryCheckpointEnum.ALL_MULTI.toArray()]);
        metaPlaylist.isRandom = true;
    }
}
