/*
 * Opens a hole that shows a warning, then hurts in a circle that widens for as long as its idle
 * time lasts. applyParams turns the wanted diameter into a scale of the art and, for grid holes,
 * looks for a cell without another hole. The scale of the view is shared state: updateSize writes
 * it, and both the hit circle and the forecast read it. Random places come from numbered draws,
 * and numRepos picks which pair is used.
 */
namespace Qvx.Game;

/// <summary>A hole that opens at a point and grows while it hurts. Songs may lay holes on a grid, where each finds a free cell.</summary>
public class BlackHole : Spawn
{
    /// <summary>Of the art at scale 1.</summary>
    protected const float RADIUS = 180;
    /// <summary>What a step adds to its radius at speed 1.</summary>
    public const float GROWS = 0.9f;
    const float TOO_CLOSE = 10;
    /// <summary>
    /// Counts holes looked at over the whole search, restarts included, so a crowded grid cannot
    /// keep it looping.
    /// </summary>
    const int CHECKS = 100;

    /// <summary>How fast it grows.</summary>
    public float speed = 1;
    /// <summary>The diameter at the strike, and the step of the grid.</summary>
    public float size = 180;
    public bool isFlashWhite = true;
    public bool placeOnGrid;
    /// <summary>
    /// Each new try takes a fresh pair of draws: 0 uses draws 0 and 1, 1 uses 2 and 3.
    /// </summary>
    int numRepos;

    public BlackHole()
    {
        GameScene.instance.enemyManager.add(this);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.BLACK_HOLE);
        LogicWaitBehind.addToActor(this, crumbles: true);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.ENEMY_BLACK_HOLE_ANIM);
        setRandomPos();
        showWarning(true);
        refresh();
    }

    public static Spawn create() => new BlackHole();

    protected FlashAnimationView view => renderComponent!.animView;

    public override void setRandomPos() => placeInView(100, 100, 2 * numRepos, 2 * numRepos + 1);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        isFlashWhite = !m.getBool(ModelParamEnum.DONT_FLASH_WHITE) && !MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode;
        placeOnGrid = m.getBool(ModelParamEnum.PLACE_ON_GRID);
        size = m.getNumber(ModelParamEnum.SIZE);
        speed = m.getNumber(ModelParamEnum.SPEED);
        // The art is 360 wide at scale 1, so size 180 gives scale 0.5 and a hit radius of 90.
        view.setScale(size / (2 * RADIUS));
        if (!metaSpawn.getTimeline().hasWarningTime()) showWarning(false);
        // stickToGrid divides by the size, so a size of 0 must not get there.
        if (placeOnGrid && size > 0)
        {
            stickToGrid();
            checkToNotOverlapWithOtherBlackHole();
        }
        refresh();
    }

    /// <summary>
    /// Rounds down to a corner of the grid, below zero as well: with size 180, 250 becomes 180 and
    /// -10 becomes -180.
    /// </summary>
    public void stickToGrid()
    {
        px = MathF.Floor(px / size) * size;
        py = MathF.Floor(py / size) * size;
    }

    /// <summary>Gives up after a while, on whatever cell it has come to.</summary>
    public void checkToNotOverlapWithOtherBlackHole()
    {
        // A place given by the song is kept, even if another hole is there.
        if (metaSpawn.metaParams.getPosition() is { } position && position.isAtLeastOneUsed()) return;
        reposOnGrid();
        var actors = GameScene.instance.enemyManager.actorList;
        var checks = 0;
        for (var i = 0; i < actors.Count && checks < CHECKS; i++)
        {
            if (actors[i] is not BlackHole other) continue;
            checks++;
            if (other == this || !tooCloseFromEnemy(other)) continue;
            reposOnGrid();
            // The new cell may belong to a hole that was already passed, so the search starts
            // over; the loop's own step makes this 0.
            i = -1;
        }
    }

    public bool tooCloseFromEnemy(Actor other) => MyMath.distSquared(px, py, other.px, other.py) < TOO_CLOSE * TOO_CLOSE;

    public void reposOnGrid()
    {
        setRandomPos2();
        stickToGrid();
        // The shift follows the snapping, so these cells are counted from minus half the view and
        // not from zero.
        px -= ResolutionManager.FLASH_WIDTH / 2;
        py -= ResolutionManager.FLASH_HEIGHT / 2;
    }

    public void setRandomPos2()
    {
        numRepos++;
        px = (size + ResolutionManager.FLASH_WIDTH) * draw(2 * numRepos);
        py = (size + ResolutionManager.FLASH_HEIGHT) * draw(2 * numRepos + 1);
    }

    public override void onWarningTimeComplete()
    {
        EffectShakeConstant.addToActorConstant(this, 5, 5);
        showWarning(false);
    }

    public override void update()
    {
        base.update();
        if (destroyed || !timeline.isInIdleTime()) return;
        // Hits with the scale of the last step; the hole grows only afterwards.
        CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, view.scaleX * RADIUS, 0, 0);
        updateSize();
    }

    /// <summary>
    /// Worked out from the time since the strike and not added up step by step, so skipped steps do
    /// not change the size. At size 180 and speed 1, one second gives 0.5 + 60 * 0.005 = 0.8, a
    /// radius of 144. Each step adds 0.005 * 180 = 0.9 to the radius, which is GROWS.
    /// </summary>
    public virtual void updateSize() =>
        view.setScale(size / (2 * RADIUS) + timeline.getTimeSinceStrike() / 1000 * 60 * speed * 0.005f);

    public virtual void showWarning(bool visible)
    {
        if (view.anim?.getChildByName("warningMc") is { } warning) warning.visible = visible;
    }

    public override void refresh()
    {
        base.refresh();
        // Art without this clip is left as it is.
        if (view.anim?.getChildByName("whiteAnimMc") is not MovieClip white) return;
        if (isFlashWhite) white.play();
        else white.gotoAndStop(1);
    }

    public static void foretell(Forecast ahead) =>
        ahead.danger.add(new(ahead.x, ahead.y, 0, 0, ahead.size / 2, 0, 0, ahead.lasts, ahead.m.getNumber(ModelParamEnum.SPEED) * GROWS));

    public override void foretell(Foretold danger, float from, float to)
    {
        if (timeline.isIdleTimeComplete()) return;
        // Starts from the radius shown now, growth so far included, while the static forecast
        // starts from half the size.
        danger.add(new(px, py, 0, 0, renderComponent!.animView.scaleX * 180, 0, from, to, speed * GROWS));
    }
}
