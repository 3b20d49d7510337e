/*
 * Describes what the player is doing as one MetaRichPresence and hands the same value to both
 * presence slots of ExternalAPIManager. The mode, difficulty, players and online room are read
 * from the game's shared state at the moment of the call; only the song is passed in. So
 * UpdatePresence must be called again whenever one of these changes.
 */
namespace Qvx.Game;

/// <summary>What the platform shows of a player to friends.</summary>
public struct MetaRichPresence
{
    public string? m_modeDetails, m_state, m_smallImage, m_smallImageDesc, m_largeImage, m_largeImageDesc, m_partyId;
    public int m_partySize, m_partyMax;
    public string? m_XboxId;
}

/// <summary>Puts the current mode, song and shape into words.</summary>
public static class QVXRichPresence
{
    /// <summary>
    /// Ordered by player id: the entry at index 0 belongs to id 1, so reordering would show the
    /// wrong shape.
    /// </summary>
    static readonly (string image, TextInstance text)[] HEROES =
    [
        ("hero_square", TextFactory.RP_HERO_SQUARE),
        ("hero_triangle", TextFactory.RP_HERO_TRIANGLE),
        ("hero_pentagon", TextFactory.RP_HERO_PENTAGON),
        ("hero_circle", TextFactory.RP_HERO_CIRCLE),
    ];

    public static void UpdatePresence(ModelStoryCheckpoint? songPlaying = null)
    {
        if (VersionInfo.isVersionType(VersionInfo.VersionType.PressZV)) return;
        var data = describe(songPlaying);
        ExternalAPIManager.richPresence.setPresence(data);
        ExternalAPIManager.richPresence2.setPresence(data);
    }

    static MetaRichPresence describe(ModelStoryCheckpoint? songPlaying)
    {
        var game = MetaGameProgress.instance.modelTypeOfGame;
        var data = new MetaRichPresence();
        // No type of game means the menus. A type that matches none of the branches leaves the
        // mode fields null.
        if (game.isNull) (data.m_modeDetails, data.m_XboxId) = (TextFactory.RP_IN_MENUS.getText(), "RP_In_Menus");
        else if (game == ModelTypeOfGameEnum.STORY) mode(TextFactory.RP_STORY_MODE, "mode_story", "RP_StoryMode", withDifficulty: false);
        else if (game == ModelTypeOfGameEnum.CHALLENGE) mode(TextFactory.RP_LOCAL_CHALLENGE, "mode_challenge", "RP_LocalChallenge", withDifficulty: true);
        else if (game == ModelTypeOfGameEnum.PLAYLIST) mode(TextFactory.RP_PLAYLIST, "mode_playlist", "RP_PlaylistMode", withDifficulty: true);
        else if (game == ModelTypeOfGameEnum.PARTY) mode(TextFactory.RP_PARTY, "mode_party", "RP_PartyMode", withDifficulty: false);
        else if (game == ModelTypeOfGameEnum.ONLINE)
        {
            mode(TextFactory.RP_ONLINE_CHALLENGE, "mode_online", "RP_OnlineChallenge", withDifficulty: true);
            // Only online play fills the party fields; elsewhere the party id stays null, and the
            // chat client then gets no join secret.
            data.m_partyId = MultiplayerRoom.Instance?.roomData.id;
            data.m_partySize = PlayerManager.instance.getNumActivePlayers();
            data.m_partyMax = ModelPlayerEnum.getPlayerMaxPerGame();
        }
        var hero = (PlayerManager.instance.GetFirstLocalPlayer()?.modelPlayer.playerId ?? 0) - 1;
        // The cast covers both ends in one test: without a local player hero is -1, which becomes
        // 4294967295 as uint and fails, so the small image stays empty.
        if ((uint)hero < (uint)HEROES.Length) (data.m_smallImage, data.m_smallImageDesc) = (HEROES[hero].image, HEROES[hero].text.getText());
        if (songPlaying is { isNull: false }) data.m_state = $"{TextFactory.RP_PLAYING.getText()} {songPlaying.modelSoundTrack.name}";
        return data;

        // Writes into the data of the enclosing method. The large image always carries the bare
        // mode name, while the details may add the difficulty, as in "Playlist - Hard".
        void mode(TextInstance text, string image, string key, bool withDifficulty)
        {
            data.m_largeImageDesc = text.getText();
            data.m_modeDetails = withDifficulty ? $"{data.m_largeImageDesc} - {GetDiffText()}" : data.m_largeImageDesc;
            data.m_largeImage = image;
            data.m_XboxId = key;
        }
    }

    /// <summary>
    /// Any difficulty other than HARD reads as normal.
    /// </summary>
    public static string GetDiffText() =>
        (MetaGameProgress.instance.modelGameDifficulty == ModelGameDifficultyEnum.HARD ? TextFactory.AUTO_HARD_0 : TextFactory.AUTO_NORMAL_0).getText();
}
