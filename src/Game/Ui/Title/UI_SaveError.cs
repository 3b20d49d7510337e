namespace Qvx.Game;

/// <summary>The save cannot be read. Nothing is written before somebody has said what to do.</summary>
public class UI_SaveError : UIBase
{
    const int LISTENS_AFTER = 60, FROM_LEFT = 64, FROM_TOP = 96, LINE = 44, NEW_SAVE = 1;

    readonly Action? mOnClose;
    readonly ListOfLines list;
    readonly FlashSprite sheet = new("SaveError");
    int steps;

    UI_SaveError(Action? onClose)
    {
        mOnClose = onClose;
        isListeningToInput = false;
        write(TextFactory.AUTO_SAVE_ERROR_HEADER, FROM_TOP, 44);
        var y = FROM_TOP + 90;
        foreach (var line in new[] { TextFactory.AUTO_SAVE_ERROR_DESC_1, TextFactory.AUTO_SAVE_ERROR_DESC_2,
            TextFactory.AUTO_SAVE_ERROR_DESC_3, TextFactory.AUTO_SAVE_ERROR_DESC_4 })
            write(line, y += LINE, 24);
        // the harmless answer comes first
        list = new ListOfLines([(TextFactory.AUTO_WITHOUT_SAVING_0.getText(), ""), (TextFactory.AUTO_CONTINUE_NEW_SAVE_0.getText(), "")], y + 3 * LINE);
        sheet.addChild(list);
        defaultUIContainer.addChild(sheet);
    }

    /// <summary>False when there is nothing to ask.</summary>
    public static bool createIfNeeded(Action? onClose)
    {
        if (!VersionInfo.SaveDataLoadError) return false;
        _ = new UI_SaveError(onClose);
        return true;
    }

    void write(TextInstance text, float y, float size)
    {
        var line = ListOfLines.createLine(size, 1150);
        (line.x, line.y, line.text) = (FROM_LEFT, y, text.getText());
        Utils.setColorOknar(line, 0xFFF2DC);
        sheet.addChild(line);
    }

    public override void update()
    {
        base.update();
        if (++steps == LISTENS_AFTER) isListeningToInput = true;
        if (!isListeningToInput) return;
        if (InputManager.inputUiDown() || InputManager.inputUiUp())
        {
            list.move(1);
            ModelSoundEnum.playRandomUIMove();
        }
        else if (InputManager.inputOk()) answer();
    }

    void answer()
    {
        ModelSoundEnum.playUIOkSound();
        isListeningToInput = false;
        VersionInfo.SaveDataLoadError = false;
        VersionInfo.useSave = list.selected == NEW_SAVE;
        if (VersionInfo.useSave)
        {
            SaveGameManager.instance.Clear();
            SaveGameManager.instance.Save();
        }
        EffectFlashColorFadeIn.create(0, 60, new Callback(close));
    }

    void close()
    {
        EffectFlashColor.create(0, 30);
        destroy();
        mOnClose?.Invoke();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Utils.LazyRemoveFromParent(sheet);
    }
}
