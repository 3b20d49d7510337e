namespace Qvx.Game;

/// <summary>Every option with its own switch or slider. Reading them applies them.</summary>
public class MetaOptionsSettings
{
    const float STEP = 0.05f;

    public float sfxVolume = 1, musicVolume = 1;
    public readonly MetaScreenInfo metaScreenInfo = new();
    public bool epilepsySafe, colorBlind;
    public bool rumbleEnabled = true;
    public bool vSyncEnabled = true;
    public float hdrCalibration = 0.5f;
    /// <summary>Calmer flashes and animations.</summary>
    public bool photosensitiveMode;
    public bool useControllerSpeaker = true;
    public bool useChassisLighting, forceChassisLightingOff = true;
    public bool assistModeEnabled, stopAskingAssistMode, askedPhotosensitiveMode, hasSeenIntro;
    public bool oneHandMode;
    public ModelLanguage selectedLanguage = ModelLanguageEnum.NULL;
    public ModelKeyboardLayout currentKBLayout = ModelKeyboardLayoutEnum.QWERTY;

    public void setMusicVolume(float v)
    {
        musicVolume = Math.Clamp(v, 0, 1);
        applySoundSettings();
    }

    public void setSfxVolume(float v)
    {
        sfxVolume = Math.Clamp(v, 0, 1);
        applySoundSettings();
    }

    public void addMusicVolume(int steps) => setMusicVolume(musicVolume + steps * STEP);
    public void addSfxVolume(int steps) => setSfxVolume(sfxVolume + steps * STEP);
    public void applySoundSettings() => (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME) = (musicVolume, sfxVolume);

    public void setHDRCalibration(float v) => hdrCalibration = Math.Clamp(v, 0, 1);
    public void addHDRCalibration(int steps) => setHDRCalibration(hdrCalibration + steps * STEP);
    /// <summary>The white of paper, in nits.</summary>
    public float getPaperWhite() => MathF.Max(hdrCalibration * 800, 40);

    public void toggleVsync() => vSyncEnabled = !vSyncEnabled;

    public void nextLanguage(int steps)
    {
        var next = ModelLanguageEnum.getNext(TextFactory.CRNT_LANG, steps);
        // nobody can read the developers' language, not even its name
        if (next.isPseudo() && !VersionInfo.isDebug) next = ModelLanguageEnum.getNext(next, steps);
        selectedLanguage = TextFactory.CRNT_LANG = next;
        MainGame.stage.ReportLanguageChanged();
        AnimationManager.reportLangChanged();
        UIBase.manager.refresh();
    }

    public void nextKeyboardLayout(int steps)
    {
        currentKBLayout = ModelKeyboardLayoutEnum.getNext(currentKBLayout, steps);
        RefreshKeyboardLayouts();
    }

    public void RefreshKeyboardLayouts()
    {
        foreach (var slot in PlayerManager.instance.metaPlayers) slot.UpdateKeyboardMapping();
        InputManager.UpdateSystemPlayerKeyboardLayout();
    }

    public void applyVideoSettings() => metaScreenInfo.applySettingsIfDifferent(vSyncEnabled);

    public string getLangStrNoPseudo() => selectedLanguage.isPseudo() ? "" : selectedLanguage.id!;

    public Dictionary<string, object?> encode() => new()
    {
        ["sfxVolume"] = sfxVolume,
        ["musicVolume"] = musicVolume,
        ["epilepsySafe"] = epilepsySafe,
        ["colorBlind"] = colorBlind,
        ["rumbleEnabled"] = rumbleEnabled,
        ["vSyncEnabled"] = vSyncEnabled,
        ["hdrCalibration"] = hdrCalibration,
        ["photosensitiveMode"] = photosensitiveMode,
        ["useControllerSpeaker"] = useControllerSpeaker,
        ["useChassisLighting"] = useChassisLighting,
        ["forceChassisLightingOff"] = forceChassisLightingOff,
        ["assistModeEnabled"] = assistModeEnabled,
        ["stopAskingAssistMode"] = stopAskingAssistMode,
        ["askedPhotosensitiveMode"] = askedPhotosensitiveMode,
        ["hasSeenIntro"] = hasSeenIntro,
        ["oneHandMode"] = oneHandMode,
        ["modelLanguage"] = getLangStrNoPseudo(),
        ["kbLayout"] = currentKBLayout.id,
    };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        sfxVolume = table.share("sfxVolume", sfxVolume);
        musicVolume = table.share("musicVolume", musicVolume);
        epilepsySafe = table.flag("epilepsySafe", epilepsySafe);
        colorBlind = table.flag("colorBlind", colorBlind);
        rumbleEnabled = table.flag("rumbleEnabled", rumbleEnabled);
        vSyncEnabled = table.flag("vSyncEnabled", vSyncEnabled);
        hdrCalibration = table.share("hdrCalibration", hdrCalibration);
        photosensitiveMode = table.flag("photosensitiveMode", photosensitiveMode);
        useControllerSpeaker = table.flag("useControllerSpeaker", useControllerSpeaker);
        useChassisLighting = table.flag("useChassisLighting", useChassisLighting);
        forceChassisLightingOff = table.flag("forceChassisLightingOff", forceChassisLightingOff);
        assistModeEnabled = table.flag("assistModeEnabled", assistModeEnabled);
        stopAskingAssistMode = table.flag("stopAskingAssistMode", stopAskingAssistMode);
        askedPhotosensitiveMode = table.flag("askedPhotosensitiveMode", askedPhotosensitiveMode);
        hasSeenIntro = table.flag("hasSeenIntro", hasSeenIntro);
        oneHandMode = table.flag("oneHandMode", oneHandMode);
        if (table.ContainsKey("modelLanguage")) selectedLanguage = ModelLanguageEnum.getFromId(table.text("modelLanguage", ""));
        currentKBLayout = ModelKeyboardLayoutEnum.getFromId(table.text("kbLayout", currentKBLayout.id!));
        // without a layout no key would do anything
        if (currentKBLayout.isNull) currentKBLayout = ModelKeyboardLayoutEnum.QWERTY;
        apply();
    }

    void apply()
    {
        if (!selectedLanguage.isNull && !selectedLanguage.isPseudo()) TextFactory.CRNT_LANG = selectedLanguage;
        metaScreenInfo.takeSaved();
        RefreshKeyboardLayouts();
        applySoundSettings();
        applyVideoSettings();
    }
}
