namespace Qvx.Game;

/// <summary>The one overlay that marks where warned spawns will strike. It is drawn anew only when a spawn asks.</summary>
public class DangerZone : GameEffect
{
    static DangerZone? instance;

    readonly DangerZoneEffect zoneEffect = new();
    bool isStale;

    DangerZone()
    {
        // on the stage, and behind those who stand in it
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.fake3dVisual, ModelFlashAnimationEnum.EMPTY);
        renderComponent.animView.anim!.addChild(zoneEffect);
    }

    /// <summary>The rectangles that players see marked right now, in places of the view.</summary>
    public static ReadOnlySpan<Box> shown => instance is { destroyed: false } zone ? zone.zoneEffect.rects.AsSpan(0, zone.zoneEffect.numRects) : [];

    internal static void reset() => instance = null;

    public static void refreshDangerZone()
    {
        // while scenes change, GameScene.instance is the next one already
        if (MainGame.instance.gameSceneManager.gameScene != GameScene.instance) return;
        if (instance == null || instance.destroyed) instance = new DangerZone();
        instance.refresh();
    }

    /// <summary>For what moves: many may do so in one step, and all of them before the effects have their turn.</summary>
    public static void refreshInThisStep()
    {
        if (instance is { destroyed: false }) instance.isStale = true;
        else refreshDangerZone();
    }

    public override void update()
    {
        base.update();
        if (isStale) refresh();
    }

    public override void refresh()
    {
        isStale = false;
        var options = MetaGameProgress.instance.metaOptions;
        zoneEffect.flashingWarning = !options.metaOptionsSettings.photosensitiveMode;
        var view = CameraFlash.mainCamera.boundsFOV;
        setPos(view.x, view.y);
        base.refresh();
        clearGraphics();
        if (options.isDifficultyAllowWarning() && !GameScene.instance.destroyed) drawSpawns(GameScene.instance.enemyManager.actorList);
    }

    void drawSpawns(List<Actor> actors)
    {
        for (var i = 0; i < actors.Count; i++)
            if (actors[i] is Spawn { destroyed: false } spawn)
                spawn.drawDangerZone(this);
    }

    /// <summary>A rectangle of the world. After the eighth the others are not shown.</summary>
    public void drawRectangle(float x, float y, float w, float h)
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        zoneEffect.drawRect(x - view.x, y - view.y, w, h);
    }

    public void clearGraphics() => zoneEffect.clear();

    public override void destroy()
    {
        if (destroyed) return;
        zoneEffect.Destroy();
        if (instance == this) instance = null;
        base.destroy();
    }
}
