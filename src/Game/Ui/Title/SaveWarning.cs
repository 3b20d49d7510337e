namespace Qvx.Game;

/// <summary>Progress is not kept: stays on the screen, over everything, until a save has worked. It asks for one now and then.</summary>
public class SaveWarning : Actor
{
    const int TRIES_EVERY = 600;

    static readonly ModelFlashAnimation CARD = new("LIST_WARNING", ModelFlaEnum.QVX_INTERFACES_02);

    readonly MovieClip card = new();
    int steps;

    public SaveWarning()
    {
        doNotDestroyFlag = true;
        UIBase.manager.add(this);
        // the catalogue does not list it
        if (CARD.getMetaDisplayObject() is { } record) card.LoadFromMeta(record);
        card.x = ResolutionManager.FLASH_WIDTH;
        if (card.getChildByName("nameTxt") is TextField text) text.text = TextFactory.SAVING_FAILED.getText();
        DefaultMainGame.UI_CONTAINER_ABOVE_NO_CLICK?.addChild(card);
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
        Utils.LazyRemoveFromParent(card);
    }
}
