namespace Qvx.Game;

// Pieces of older caverns. No map uses them now.

/// <summary>The boss that climbs past.</summary>
public class LogicCavernBoss : ActorComponent
{
    public readonly FxMapCavernBoss fxBoss = new();

    public LogicCavernBoss() => fxBoss.setPos(0, ResolutionManager.FLASH_HEIGHT / 2f);
}

/// <summary>A shaft without end: two pictures that follow the view in turn.</summary>
public class LogicCavernBossBackground : ActorComponent
{
    const int heightLoop = 1474;

    public readonly List<GameEffect> backList = [];

    public override void start()
    {
        base.start();
        for (var i = 0; i < 2; i++) backList.Add(creatSingleBack());
        place(0);
    }

    public static GameEffect creatSingleBack() =>
        GameEffect.createFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_CAVERNBOSS_BACKGROUNDLOOP_ANIM, 0, 0);

    public override void update()
    {
        base.update();
        place(MathFlash.floorInt((int)CameraFlash.mainCamera.py / (float)heightLoop));
    }

    void place(int first)
    {
        for (var i = 0; i < backList.Count; i++)
        {
            backList[i].setPos(0, heightLoop * (first + i));
            backList[i].refresh();
        }
    }
}

public class LogicMapCavernOLD : LogicMap;
public class LogicMapCavernSpiderWeb;
