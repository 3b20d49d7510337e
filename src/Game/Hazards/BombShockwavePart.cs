namespace Qvx.Game;

/// <summary>A bar that stands on one side of the view and hurts from its point down to that side.</summary>
public class BombShockwavePart : Spawn
{
    public const int RADIUS = 50;
    const int REACH_X = 2000, REACH_Y = 1000;

    public readonly LogicSetOnSides logicSides;

    public BombShockwavePart()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(
            this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_BOMB_SHOCKWAVE_PART_ANIM);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.SHOCKWAVE);
        LogicWaitBehind.addToActor(this, crumbles: true);
        logicSides = LogicSetOnSides.addToActor(this);
        logicSides.setOnBottom();
        setRandomPos();
    }

    public static Spawn create() => new BombShockwavePart();

    /// <summary>Without a warning: whoever makes it has warned.</summary>
    public static BombShockwavePart strikeNow(Spawn from, ModelSide side, float x, float y)
    {
        var part = new BombShockwavePart();
        part.syncWithMusic(ModelSpawnEnum.BOMB_SHOCKWAVE, from);
        part.setSide(side);
        part.setPos(x, y);
        part.skipWarningTime();
        return part;
    }

    public void setSide(ModelSide side)
    {
        logicSides.setFromModel(side);
        refresh();
    }

    public override void setRandomPos()
    {
        px = CameraFlash.mainCamera.getRandomXInBoundsAwayFromBorder(draw(0), 100);
        py = CameraFlash.mainCamera.boundsFOV.bottom - 300;
    }

    public override void refresh()
    {
        if (destroyed) return;
        renderComponent!.animView.rotation = logicSides.angle;
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed || !timeline.isInIdleTime()) return;
        float cos = MyMath.myCos(logicSides.angle), sin = MyMath.mySin(logicSides.angle);
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, RADIUS, -cos * REACH_X, -sin * REACH_Y);
    }

    public static void foretell(Forecast ahead) => ahead.danger.band(ahead.x, ahead.y, 90, RADIUS, 0, ahead.lasts);

    public override void foretell(Foretold danger, float from, float to) => danger.band(px, py, renderComponent!.animView.rotation + 180, 50, from, to);

    /// <summary>A hatched bar may only hold the place of one that something else plants there.</summary>
    public override int hasAnnounced(Actor newcomer) =>
        !isFromBomb(this) && isFromBomb(newcomer) && isNear(newcomer, RADIUS / 2) ? ALWAYS : 0;

    /// <summary>It comes without a warning of its own: what burst has shown where.</summary>
    public static bool isFromBomb(Actor actor) => actor is BombShockwavePart part && !part.metaSpawn.getTimeline().hasWarningTime();
}

/// <summary>Plants bars along a line, one every 50 ms of the music. Whoever sent it may be gone by then.</summary>
public class ShockwaveLine : Spawn
{
    const int PAUSE = 50;

    readonly float begin, stepX, stepY;
    readonly int count;
    readonly Action<ShockwaveLine, float, float> plant;
    readonly ShockwaveMark? mark;
    int planted;

    public ShockwaveLine(Spawn from, int count, float stepX, float stepY, Action<ShockwaveLine, float, float> plant, ShockwaveMark? mark = null)
    {
        GameScene.instance.fxManager.add(this);
        setPos(from.px, from.py);
        (this.count, this.stepX, this.stepY, this.plant, this.mark) = (count, stepX, stepY, plant, mark);
        mark?.begin();
        timeline.basedOnJukebox = from.timeline.basedOnJukebox;
        begin = timeline.getTimeMs();
    }

    public override void setRandomPos() { }

    public override void update()
    {
        base.update();
        var passed = timeline.getTimeMs() - begin;
        for (; planted < count && passed > 0 && passed >= planted * PAUSE; planted++)
        {
            plant(this, px + planted * stepX, py + planted * stepY);
            mark?.strike(planted, stepX, stepY);
        }
        // what is wound back begins anew with its bomb
        if (planted == count || passed < 0) destroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        mark?.end();
    }
}
