namespace Qvx.Game;

/// <summary>Progress is not kept: stays on the screen, over everything, until a save has worked. It asks for one now and then.</summary>
public class SaveWarning : Actor
{
    const int TRIES_EVERY = 600, WIDTH = 620, HEIGHT = 52, FROM_EDGE = 24;

    readonly FlashSprite sheet = new("SaveWarning");
    int steps;

    public SaveWarning()
    {
        doNotDestroyFlag = true;
        UIBase.manager.add(this);
        var line = ListOfLines.createLine(20, WIDTH, "r");
        (line.x, line.y, line.text) = (ResolutionManager.FLASH_WIDTH - WIDTH - FROM_EDGE, FROM_EDGE, TextFactory.SAVING_FAILED.getText());
        Utils.setColorOknar(line, 0xFFC933);
        sheet.addChild(line);
        DefaultMainGame.UI_CONTAINER_ABOVE_NO_CLICK?.addChild(sheet);
    }

    public override void update()
    {
        base.update();
        if (++steps % TRIES_EVERY == 0) SaveGameManager.instance.Save();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Utils.LazyRemoveFromParent(sheet);
    }
}
