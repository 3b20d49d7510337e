namespace Qvx.Game;

/// <summary>What the stamp has printed of itself, floor upon floor. It stands on the highest.</summary>
public class BossNewGameTower(BossNewGame bossNewGame)
{
    public const int FLOOR_HEIGHT = 290;

    /// <summary>From the ground up.</summary>
    public readonly List<BossNewGameTowerPart> listTower = [];
    /// <summary>Where the foot of the tower stands.</summary>
    public readonly Point startPos = new();
    public readonly BossNewGame bossNewGame = bossNewGame;

    /// <summary>A floor below the place where the boss floats.</summary>
    public void standOn(Point home) => startPos.setTo(home.x, home.y + FLOOR_HEIGHT);

    public float getYOfLastFloor() => startPos.y - FLOOR_HEIGHT * listTower.Count;

    public void addFloor()
    {
        var floor = new BossNewGameTowerPart();
        floor.setPos(startPos.x, getYOfLastFloor());
        floor.refresh();
        listTower.Add(floor);
    }

    public void clear()
    {
        foreach (var floor in listTower)
            if (!floor.destroyed)
                floor.destroy();
        listTower.Clear();
    }
}

/// <summary>One floor. It hurts nobody.</summary>
public class BossNewGameTowerPart : Actor
{
    public BossNewGameTowerPart()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.BOSS_NEWGAME_TOWER_FLOOR_ANIM);
    }
}

/// <summary>Sends the camera up the tower and back. Whoever plays, and the ghosts, keep their places on the screen when it jumps.</summary>
public class CameraBossNewGame : ActorComponent
{
    const float BARELY = 1e-9f;

    public readonly BossNewGame bossNewGame;
    /// <summary>Runs on the main camera.</summary>
    public readonly LogicGotoEaseInOut logicGoto;
    /// <summary>It drifts off after what was shot.</summary>
    public bool lastShot;

    public CameraBossNewGame(BossNewGame boss)
    {
        bossNewGame = boss;
        jump(0, 0);
        logicGoto = camera.addComponent(new LogicGotoEaseInOut { speedMax = 20, distToEaseOut = 100 });
    }

    static CameraFlash camera => CameraFlash.mainCamera;
    float towerTop => bossNewGame.bossTower.getYOfLastFloor();

    static void jump(float x, float y)
    {
        float fromX = camera.px, fromY = camera.py;
        camera.setPos(x, y);
        camera.updateBounds();
        foreach (var manager in (ReadOnlySpan<ActorObjectManager>)[GameScene.instance.heroManager, GameScene.instance.itemManager])
            foreach (var actor in manager.actorList) actor.moveBy(camera.px - fromX, camera.py - fromY);
    }

    public void quickGoto() => jump(logicGoto.pos.x, logicGoto.pos.y);

    public void refreshCamPosStart()
    {
        logicGoto.pos.copyFrom(camera.startingPos);
        quickGoto();
    }

    public void setCamForLastPunch() => logicGoto.pos.setTo(bossNewGame.px, bossNewGame.py + 120);
    public void setCamForTree() => go(bossNewGame.py, BARELY);
    public void refreshCamPosBasedOnTower() => go(towerTop - 200, 0.25f);
    public void setCamForTowerEnd() => logicGoto.pos.setTo(bossNewGame.px, towerTop - 851);

    void go(float y, float speed)
    {
        logicGoto.pos.setTo(bossNewGame.px, y);
        logicGoto.speed = speed;
    }

    public void setCamForCannonEnd()
    {
        lastShot = true;
        logicGoto.enabled = false;
    }

    public override void update()
    {
        base.update();
        if (lastShot) camera.moveBy(-8, -6);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        camera.removeComponent(logicGoto);
    }
}
