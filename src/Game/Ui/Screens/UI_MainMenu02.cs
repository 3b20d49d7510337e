/*
 * Builds the song list and handles its input until a song starts. The constructor hangs everything
 * on one sheet in defaultUIContainer, and update turns at most one input per call into a move, a
 * difficulty change or leave. leave starts a fade whose callback, play, stores the chosen song,
 * destroys the menu and starts the level.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Every song of the game in a plain list: up and down choose, left and right set the difficulty, confirm plays.</summary>
public class UI_MainMenu02 : UIBase
{
    /// <summary>
    /// Static, so the next menu opens on the song last played.
    /// </summary>
    static int lastSelected;

    /// <summary>
    /// Songs with missing sound are left out, so list.selected is an index into this array, not
    /// into ALL_MULTI.
    /// </summary>
    readonly ModelStoryCheckpoint[] songs = [.. Level.ALL_MULTI.toArray().Where(song => !song.modelSoundTrack.isMissingSong())];
    readonly ListOfLines list;
    readonly TextField difficultyTxt = ListOfLines.createLine(24, 400);
    readonly FlashSprite sheet = new("LevelList");
    bool isLeaving;

    static MetaGameProgress progress => MetaGameProgress.instance;

    public UI_MainMenu02()
    {
        var title = ListOfLines.createLine(64, 600);
        (title.x, title.y, title.text) = (90, 40, "QVX");
        list = new ListOfLines([.. songs.Select(song => $"{song.name}   {song.artist}")], 90, 150, 1100);
        (difficultyTxt.x, difficultyTxt.y) = (880, 64);
        sheet.addChild(title);
        sheet.addChild(difficultyTxt);
        sheet.addChild(list);
        defaultUIContainer.addChild(sheet);
        // The list may be shorter than last time; with no songs this passes -1, which select
        // ignores.
        list.select(Math.Min(lastSelected, songs.Length - 1));
        MainGame.stage.color = 0x10131C;
        refresh();
    }

    public static void create() => _ = new UI_MainMenu02();
    public static void loadAndCreateSkipIntro() => create();

    public override void refresh()
    {
        base.refresh();
        difficultyTxt.text = progress.modelGameDifficulty.isHard() ? "<  HARD  >" : progress.modelGameDifficulty.isExpert() ? "<  EXPERT  >" : "<  NORMAL  >";
    }

    public override void update()
    {
        base.update();
        if (!isListeningToInput || isLeaving || hasAPopupOrMenuUI()) return;
        if (InputManager.inputUiDown()) move(1);
        else if (InputManager.inputUiUp()) move(-1);
        else if (InputManager.inputUiRight()) changeDifficulty(1);
        else if (InputManager.inputUiLeft()) changeDifficulty(-1);
        else if (InputManager.inputOk()) leave();
    }

    void move(int by)
    {
        list.move(by);
        ModelSoundEnum.playRandomUIMove();
    }

    void changeDifficulty(int by)
    {
        var rows = ModelGameDifficultyEnum.ALL;
        // Wraps at both ends: with three rows, going left from index 0 gives (0 - 1 + 3) % 3 = 2.
        progress.modelGameDifficulty = rows[(rows.IndexOf(progress.modelGameDifficulty) + by + rows.length) % rows.length];
        ModelSoundEnum.playRandomUIMove();
        refresh();
    }

    void leave()
    {
        // Blocks input during the fade, so a second confirm cannot start another one.
        isLeaving = true;
        lastSelected = list.selected;
        ModelSoundEnum.playUIOkSound();
        EffectFlashColorFadeIn.create(0, 30, new Callback(play));
    }

    void play()
    {
        progress.modelTypeOfGame = ModelTypeOfGameEnum.STORY;
        progress.metaStoryProgress.lastEnteredSong = songs[list.selected];
        destroy();
        NormalLevelScene.startFromModelSong(songs[list.selected]);
        EffectFlashColor.create(0, 30);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The sheet was added to defaultUIContainer by hand, so it must be taken out by hand.
        Utils.LazyRemoveFromParent(sheet);
    }
}
