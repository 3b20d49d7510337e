/*
 * Keeps the players' options, and drives saving, loading and the settings page from one table,
 * ROWS. Each row names a saved value and knows how to read and write it; those shown on the page
 * also lead to their field, which is how valueOf, change and slideTo find it. decode runs the rows
 * in order and then apply, which passes language, keyboard, sound and video on to the rest of the
 * game. The volumes exist a second time in JukeBox, and slideTo sets both.
 */
using Data = Qvx.Game.MetaSettingsDataType;

namespace Qvx.Game;

/// <summary>Every option with its own switch or slider. Reading them applies them.</summary>
public class MetaOptionsSettings
{
    /// <summary>
    /// Twenty steps lead from 0 to 1.
    /// </summary>
    const float STEP = 0.05f;

    /// <summary>
    /// Gives the field itself and not its value, so one lambda serves both for reading and for
    /// assigning.
    /// </summary>
    delegate ref T Place<T>(MetaOptionsSettings settings);

    /// <summary>What is kept, and under which name. What a save lacks stays as it is.</summary>
    sealed record Row(string Name, Func<MetaOptionsSettings, object?> Get, Action<MetaOptionsSettings, Dictionary<string, object?>> Set)
    {
        /// <summary>On the settings page: whose tick or slider shows and changes it.</summary>
        public Data Shown { get; init; }
        /// <summary>
        /// A row has one of these two or neither. Language and layout have neither, so change and
        /// slideTo pass them by.
        /// </summary>
        public Place<bool>? Tick { get; init; }
        public Place<float>? Slider { get; init; }
    }

    /// <summary>
    /// Names are the keys in the save and must be unique, or ToDictionary in encode throws. A plain
    /// new option needs only its field and a row here.
    /// </summary>
    static readonly Row[] ROWS =
    [
        share("sfxVolume", settings => ref settings.sfxVolume, Data.SFXVolume),
        share("musicVolume", settings => ref settings.musicVolume, Data.MusicVolume),
        flag("epilepsySafe", settings => ref settings.epilepsySafe),
        flag("colorBlind", settings => ref settings.colorBlind),
        flag("rumbleEnabled", settings => ref settings.rumbleEnabled, Data.RumbleEnabled),
        flag("vSyncEnabled", settings => ref settings.vSyncEnabled, Data.VSyncEnabled),
        share("hdrCalibration", settings => ref settings.hdrCalibration, Data.HDRCalibration),
        flag("photosensitiveMode", settings => ref settings.photosensitiveMode, Data.PhotosensitiveMode),
        flag("useControllerSpeaker", settings => ref settings.useControllerSpeaker, Data.UseControllerSpeaker),
        flag("useChassisLighting", settings => ref settings.useChassisLighting, Data.UseChassisLighting),
        flag("forceChassisLightingOff", settings => ref settings.forceChassisLightingOff),
        flag("assistModeEnabled", settings => ref settings.assistModeEnabled),
        flag("stopAskingAssistMode", settings => ref settings.stopAskingAssistMode),
        flag("askedPhotosensitiveMode", settings => ref settings.askedPhotosensitiveMode),
        flag("hasSeenIntro", settings => ref settings.hasSeenIntro),
        flag("hasSeenEnding", settings => ref settings.hasSeenEnding),
        flag("oneHandMode", settings => ref settings.oneHandMode, Data.OneHandMode),
        new("modelLanguage", settings => settings.getLangStrNoPseudo(), (settings, table) => settings.readLanguage(table)),
        new("kbLayout", settings => settings.currentKBLayout.id, (settings, table) => settings.readLayout(table)),
        // after the layout: whoever had another one than the first before this was kept has chosen it
        flag("kbLayoutChosen", settings => ref settings.hasChosenLayout),
    ];

    /// <summary>
    /// A row left at Data.None is saved and loaded, but cannot be reached from the settings page.
    /// </summary>
    static Row flag(string name, Place<bool> place, Data shown = Data.None) =>
        new(name, settings => place(settings), (settings, table) => place(settings) = table.flag(name, place(settings))) { Shown = shown, Tick = place };

    static Row share(string name, Place<float> place, Data shown) =>
        new(name, settings => place(settings), (settings, table) => place(settings) = table.share(name, place(settings))) { Shown = shown, Slider = place };

    /// <summary>
    /// Several rows carry None, and without this test a search for it would find the first of them,
    /// epilepsySafe.
    /// </summary>
    static Row? rowOf(Data shown) => shown == Data.None ? null : Array.Find(ROWS, row => row.Shown == shown);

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
    public bool assistModeEnabled, stopAskingAssistMode, askedPhotosensitiveMode, hasSeenIntro, hasSeenEnding;
    public bool oneHandMode;
    /// <summary>
    /// While this is NULL, apply leaves the language in use alone.
    /// </summary>
    public ModelLanguage selectedLanguage = ModelLanguageEnum.NULL;
    /// <summary>
    /// Counts only while hasChosenLayout is true, so ask currentKBLayout instead of this.
    /// </summary>
    ModelKeyboardLayout chosenLayout = ModelKeyboardLayoutEnum.QWERTY;
    public bool hasChosenLayout;

    /// <summary>Of the system, until somebody chooses another one.</summary>
    public ModelKeyboardLayout currentKBLayout
    {
        get => hasChosenLayout ? chosenLayout : InputManager.getLayoutOfSystem();
        // Any assignment counts as a choice, even of the layout the system has.
        set => (chosenLayout, hasChosenLayout) = (value, true);
    }

    /// <summary>
    /// What a tick or a slider of the settings page shows; null for anything else. What is heard may differ from what is kept: the command line
    /// asks for this one time, until somebody moves the slider.
    /// </summary>
    public object? valueOf(Data shown) => shown switch
    {
        Data.MusicVolume => JukeBox.MUSIC_VOLUME,
        Data.SFXVolume => JukeBox.SFX_VOLUME,
        _ => rowOf(shown)?.Get(this),
    };

    /// <summary>A tick turns over, a slider moves by steps.</summary>
    public void change(Data shown, int steps)
    {
        var row = rowOf(shown);
        // A tick ignores the number of steps. A slider starts from valueOf, for volumes what is
        // heard: with 0.3 heard and 1 kept, one step up makes both 0.35.
        if (row?.Tick is { } tick) tick(this) = !tick(this);
        else if (valueOf(shown) is float share) slideTo(shown, share + steps * STEP);
    }

    public void slideTo(Data shown, float share)
    {
        if (rowOf(shown)?.Slider is not { } slider) return;
        // Keeps the field between 0 and 1: one step up from 0.98 gives 1, not 1.03.
        slider(this) = Math.Clamp(share, 0, 1);
        // Takes the clamped field, not the argument, so that what is heard equals what is kept.
        if (shown == Data.MusicVolume) JukeBox.MUSIC_VOLUME = musicVolume;
        if (shown == Data.SFXVolume) JukeBox.SFX_VOLUME = sfxVolume;
    }

    public void setMusicVolume(float v) => slideTo(Data.MusicVolume, v);
    public void setSfxVolume(float v) => slideTo(Data.SFXVolume, v);
    public void setHDRCalibration(float v) => slideTo(Data.HDRCalibration, v);
    public void addMusicVolume(int steps) => change(Data.MusicVolume, steps);
    public void addSfxVolume(int steps) => change(Data.SFXVolume, steps);
    public void addHDRCalibration(int steps) => change(Data.HDRCalibration, steps);
    public void applySoundSettings() => (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME) = (musicVolume, sfxVolume);

    /// <summary>The white of paper, in nits.</summary>
    public float getPaperWhite() => MathF.Max(hdrCalibration * 800, 40);

    /// <summary>
    /// Changes the field alone; applyVideoSettings hands it to the screen.
    /// </summary>
    public void toggleVsync() => vSyncEnabled = !vSyncEnabled;

    public void nextLanguage(int steps)
    {
        // Starts from the language in use, since selectedLanguage can still be NULL.
        var next = ModelLanguageEnum.getNext(TextFactory.CRNT_LANG, steps);
        // nobody can read the developers' language, not even its name
        if (next.isPseudo() && !VersionInfo.isDebug) next = ModelLanguageEnum.getNext(next, steps);
        // Set before the reports below, so that whoever redraws on them reads the new language.
        selectedLanguage = TextFactory.CRNT_LANG = next;
        MainGame.stage.ReportLanguageChanged();
        AnimationManager.reportLangChanged();
        UIBase.manager.refresh();
    }

    public void nextKeyboardLayout(int steps)
    {
        // Until a choice is made, the first step goes on from the system's layout, and the
        // assignment turns the result into a choice.
        currentKBLayout = ModelKeyboardLayoutEnum.getNext(currentKBLayout, steps);
        RefreshKeyboardLayouts();
    }

    public void RefreshKeyboardLayouts()
    {
        foreach (var slot in PlayerManager.instance.metaPlayers) slot.UpdateKeyboardMapping();
        InputManager.UpdateSystemPlayerKeyboardLayout();
    }

    public void applyVideoSettings() => metaScreenInfo.applySettingsIfDifferent(vSyncEnabled);

    /// <summary>
    /// The developers' language is written as an empty text, so its id does not get into the save.
    /// </summary>
    public string getLangStrNoPseudo() => selectedLanguage.isPseudo() ? "" : selectedLanguage.id!;

    public Dictionary<string, object?> encode() => ROWS.ToDictionary(row => row.Name, row => row.Get(this));

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // If a row throws, the earlier ones keep their new values and nothing is applied.
        foreach (var row in ROWS) row.Set(this, table);
        apply();
    }

    void readLanguage(Dictionary<string, object?> table)
    {
        // Without the test for the key, a save lacking it would replace the selection with
        // whatever the empty text finds.
        if (table.ContainsKey("modelLanguage")) selectedLanguage = ModelLanguageEnum.getFromId(table.text("modelLanguage", ""));
    }

    void readLayout(Dictionary<string, object?> table)
    {
        chosenLayout = ModelKeyboardLayoutEnum.getFromId(table.text("kbLayout", chosenLayout.id!));
        // without a layout no key would do anything
        if (chosenLayout.isNull) chosenLayout = ModelKeyboardLayoutEnum.QWERTY;
        // A first answer, for saves without kbLayoutChosen: any layout but QWERTY counts as
        // chosen. Where that key exists, its row runs next and overrules this, which is how a
        // deliberate QWERTY survives loading.
        hasChosenLayout = chosenLayout != ModelKeyboardLayoutEnum.QWERTY;
    }

    void apply()
    {
        // Only a real language is taken over; otherwise the one in use stays.
        if (!selectedLanguage.isNull && !selectedLanguage.isPseudo()) TextFactory.CRNT_LANG = selectedLanguage;
        metaScreenInfo.takeSaved();
        RefreshKeyboardLayouts();
        applySoundSettings();
        applyVideoSettings();
    }
}
