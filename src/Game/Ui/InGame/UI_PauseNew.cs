namespace Qvx.Game;

/// <summary>Resume, start again or leave. The level behind it stands still.</summary>
public class UI_PauseNew : UIBase
{
    const int FROM_LEFT = 64, FROM_TOP = 290;

    public readonly ModelStoryCheckpoint modelSong;
    public Callback? callbackOnResume;
    readonly ListOfLines list;
    readonly FlashSprite sheet = new("Pause");
    readonly EffectObject blurBgd = new() { name = "Blur" };

    public override Modality modality => Modality.Menu;

    public UI_PauseNew(ModelStoryCheckpoint pModelSong)
    {
        modelSong = pModelSong;
        list = new ListOfLines(
            [(TextFactory.AUTO_RESUME_0.getText(), ""), (TextFactory.AUTO_RESTART_TRACK_0.getText(), ""), (TextFactory.AUTO_BACKTOMAP_0.getText(), "")],
                FROM_TOP);
        var title = ListOfLines.createLine(64, 900);
        (title.x, title.y, title.text) = (FROM_LEFT, FROM_TOP - 150, pModelSong.name.ToLowerInvariant());
        Utils.setColorOknar(title, 0xFFF2DC);
        sheet.addChild(title);
        sheet.addChild(list);
        DefaultMainGame.UI_CONTAINER_ABOVE.addChild(sheet);
        DefaultMainGame.UI_CONTAINER_BLUR.addChildAt(blurBgd, 0);
    }

    public override void update()
    {
        base.update();
        if (!isListeningToInput || hasAPopupUI()) return;
        if (InputManager.inputUiDown()) move(1);
        else if (InputManager.inputUiUp()) move(-1);
        else if (InputManager.inputOk()) choose();
        else if (InputManager.inputBack() || LogicUIPause.inputPause()) resume();
    }

    void move(int by)
    {
        list.move(by);
        ModelSoundEnum.playRandomUIMove();
    }

    void choose()
    {
        ModelSoundEnum.playUIOkSoundSmall();
        if (list.selected == 0) resume();
        else if (list.selected == 1) restart();
        else leave();
    }

    void resume()
    {
        destroy();
        callbackOnResume?.call();
    }

    void restart()
    {
        var director = ActorNormalLevelLogic.getNormalLevelLogic();
        destroy();
        director?.pause(false);
        JukeBox.destroyAllMusic();
        director?.AfterGameOver();
    }

    void leave()
    {
        var director = ActorNormalLevelLogic.getNormalLevelLogic();
        destroy();
        director?.pause(false);
        director?.LeaveToMainMenu();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Utils.LazyRemoveFromParent(sheet);
        Utils.LazyRemoveFromParent(blurBgd);
    }
}
