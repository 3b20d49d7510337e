namespace Qvx.Game;

/// <summary>What moves behind the title and the menus. One is shown at a time.</summary>
public class UI_Background : UIOpenClose
{
    const float DANCE = 1.1f;

    public static UI_Background? instance;

    public readonly LogicChangeColor logicColor;
    public bool isRedBack;

    UI_Background() : base(ModelFlashAnimationEnum.UI_BACKGROUND, 15, 30)
    {
        var view = renderComponent!.animView;
        view.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_BELOW);
        view.isLooping = false;
        setPos(ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        logicColor = new LogicChangeColor(visual!);
        refresh();
    }

    public static void show() => instance ??= new UI_Background();

    /// <summary>The next one may come while this one goes.</summary>
    public static void hide()
    {
        var shown = instance;
        instance = null;
        shown?.close();
    }

    public static void dance()
    {
        if (instance != null) EffectScaleBackTo1.addToActor(instance, DANCE, DANCE);
    }

    public static void flashColor() => EffectFlashColor.create2(ModelBackGroundEnum.pickRandom().stageColor, 10, 0.25f);

    public override void destroy()
    {
        base.destroy();
        if (instance == this) instance = null;
    }
}

/// <summary>The invitation to begin, below title and menu.</summary>
public class ViewStartText : ViewBase
{
    public ViewStartText(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        visualMc?.gotoAndStop(1);
        refresh();
    }
}

/// <summary>Art in front of all screens that nobody can click.</summary>
public class UI_Foreground : UIBase
{
    public static UI_Foreground? instance;

    public UI_Foreground() : base(ModelFlashAnimationEnum.UI_FOREGROUND)
    {
        renderComponent!.animView.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE_NO_CLICK);
        visual!.mouseEnabled = visual.mouseChildren = false;
        instance = this;
    }

    public static void show() { }
    public static void hide() { }
}

/// <summary>A screen with nothing on it.</summary>
public class UI_CreateBlur() : UIBase(ModelFlashAnimationEnum.EMPTY)
{
    public void close() { }
}
