/*
 * Lets the player choose a song and a difficulty and starts the level. update carries out one
 * command at a time; a move fades the preview out, and the newly selected song is heard after a
 * rest of 25 updates. Confirming fades to play, which destroys the screen and enters the level,
 * while back opens the menu at once. The static lastSelected and isPlaying outlive the screen, so
 * that createAfterSong can return to the same place in the list.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Every song of the game in a plain list: up and down choose, left and right set the difficulty, confirm plays.</summary>
public class UI_Practice : UIBase
{
    static readonly ModelFlashAnimation GROUND = new("LIST_GROUND", ModelFlaEnum.QVX_INTERFACES_02);
    const int LISTEN_AFTER = 25;

    static int lastSelected;

    /// <summary>
    /// The lines of the list are made from this array in the same order, so list.selected is also
    /// an index into songs. Songs without a soundtrack are left out of both.
    /// </summary>
    readonly ModelStoryCheckpoint[] songs = [.. Level.ALL_MULTI.toArray().Where(song => !song.modelSoundTrack.isMissingSong())];
    readonly ListOfLines list;
    readonly TextField difficultyTxt = ListOfLines.createLine(28, 400);
    readonly FlashSprite sheet = new("LevelList");
    readonly MovieClip ground = ListOfLines.createClip(GROUND);
    readonly LogicSpawnCreatorPreview preview;
    int stepsSinceMove;
    bool isLeaving;

    static MetaGameProgress progress => MetaGameProgress.instance;

    /// <summary>Whoever leaves the song that was chosen here comes back here.</summary>
    internal static bool isPlaying { get; private set; }

    public UI_Practice(ModelStoryCheckpoint? songToSelect = null)
    {
        isPlaying = false;
        UI_Background.hide();
        // A song that is not in the list gives -1, which becomes the first line.
        if (songToSelect != null) lastSelected = Math.Max(0, Array.IndexOf(songs, songToSelect));
        sheet.addChild(ground);
        preview = addComponent(new LogicSpawnCreatorPreview());
        preview.callbackOnSmall = preview.callbackOnMedium = preview.callbackOnBig = new Callback(beat);
        list = new ListOfLines([.. songs.Select(song => (song.name.ToLowerInvariant(), song.artist))], 100);
        (difficultyTxt.x, difficultyTxt.y) = (900, 640);
        Utils.setColorOknar(difficultyTxt, 0xFFF2DC);
        sheet.addChild(difficultyTxt);
        sheet.addChild(list);
        defaultUIContainer.addChild(sheet);
        list.select(Math.Min(lastSelected, songs.Length - 1));
        refresh();
    }

    internal static void forget() => (lastSelected, isPlaying) = (0, false);

    /// <summary>After a song: the list that it was chosen from, or the menu.</summary>
    public static void createAfterSong()
    {
        if (isPlaying) _ = new UI_Practice();
        else UI_MainMenu02.loadAndCreateSkipIntro();
    }

    void beat() => (ground.getChildByName("piecesMc") as MovieClip)?.gotoAndPlay(1);

    public override void refresh()
    {
        base.refresh();
        var difficulty = progress.modelGameDifficulty;
        var name = difficulty.isHard() ? TextFactory.AUTO_HARD_0 : difficulty.isExpert() ? TextFactory.AUTO_EXPERT_0 : TextFactory.AUTO_NORMAL_0;
        difficultyTxt.text = $"<  {name.getText().ToLowerInvariant()}  >";
    }

    public override void update()
    {
        base.update();
        // Equal and not greater, so the preview starts once and not again until a move sets the
        // counter back to 0. It stands before the input check, so it also starts under an open
        // popup.
        if (!isLeaving && ++stepsSinceMove == LISTEN_AFTER) preview.play(songs[list.selected]);
        if (!isListeningToInput || isLeaving || hasAPopupOrMenuUI()) return;
        if (InputManager.inputUiDown()) move(1);
        else if (InputManager.inputUiUp()) move(-1);
        else if (InputManager.inputUiRight()) changeDifficulty(1);
        else if (InputManager.inputUiLeft()) changeDifficulty(-1);
        else if (InputManager.inputOk()) leave();
        else if (InputManager.inputBack()) back();
    }

    void move(int by)
    {
        list.move(by);
        preview.fadeToStop(15);
        stepsSinceMove = 0;
        ModelSoundEnum.playRandomUIMove();
    }

    void changeDifficulty(int by)
    {
        var rows = ModelGameDifficultyEnum.ALL;
        // The length is added because a remainder in C# keeps the minus sign. With three rows,
        // going left from the first gives (0 - 1 + 3) % 3 = 2, the last.
        progress.modelGameDifficulty = rows[(rows.IndexOf(progress.modelGameDifficulty) + by + rows.length) % rows.length];
        ModelSoundEnum.playRandomUIMove();
        refresh();
    }

    void leave()
    {
        // Stops the commands and the preview in update during the fade, so a second press cannot
        // start the song twice.
        isLeaving = true;
        lastSelected = list.selected;
        preview.fadeToStop(30);
        ModelSoundEnum.playUIOkSound();
        EffectFlashColorFadeIn.create(0, 30, new Callback(play));
    }

    void back()
    {
        isLeaving = true;
        preview.fadeToStop(30);
        ModelSoundEnum.playUIBackSound();
        destroy();
        UI_MainMenu02.createFromPractice();
    }

    void play()
    {
        // Set only here and cleared when the list opens again or by forget, so a song started
        // elsewhere ends in the menu.
        isPlaying = true;
        destroy();
        NormalLevelScene.enter(songs[list.selected]);
        EffectFlashColor.create(0, 30);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The sheet was added to defaultUIContainer by hand, so it is taken out by hand as well.
        Utils.LazyRemoveFromParent(sheet);
    }
}
