namespace Qvx.Game;

/// <summary>The one start-up order of everything class-wide, and the one way back for tests.</summary>
public static class GameStatics
{
    static bool isInit;

    /// <summary>Languages and texts, random table, maths, catalogues, save: each line may use what the lines above it made.</summary>
    public static void init()
    {
        if (isInit) return;
        isInit = true;
        TextFactory.init();
        MathFlash.Init();
        MyMath.init();
        Catalogues.fill();
        ModelSpawn.factory = SpawnFactories.create;
        InputManager.Init();
        PlayerManager.instance.Clear();
    }

    /// <summary>As if the program had just started, with the same random numbers every time.</summary>
    public static void reset()
    {
        // first: whoever still waits for a room hears that there is none, and has to have a game for that
        SocketMatchmaker.Instance.reset();
        isInit = false;
        SeededRandom.Shared.Seed(0);
        EngineTime.Reset();
        Ammo.enemyAmmo.clear();
        AnimationManager.clearCache();
        AssetManager.reset();
        CollisionCircleComponent.witness = null;
        DangerZone.reset();
        DemoSceneSongSelector.reset();
        Enemy.allCollision.clear();
        FadeGUI.setInstance(new FadeGUI());
        FlashUtils.reset();
        GameScene.instance = null!;
        GameSpeed.reset();
        ExternalAPIManager.reset();
        Hero.allCollisionEnemy.clear();
        Hero.allCollisionItem.clear();
        HeroControl.PAUSE_CONTROL = false;
        HeroPushedBack.offsetPushBack.setTo(0, 0);
        InputManager.reset();
        Item.allCollision.clear();
        JukeBox.reset();
        KarvoskFlashManager.reset();
        LogicUnitTest.reset();
        MainGame.reset();
        MathFlash.reset();
        MetaGameProgress.reset();
        ModelStoryCheckpointEnum.reset();
        MyMath.reset();
        RegisterManager.instance.Clear();
        SaveGameManager.reset();
        MultiplayerRoom.Instance = null;
        SpawnPoolManager.ClearPools();
        SteamManager.reset();
        TextFactory.reset();
        UIBase.reset();
        VersionInfo.reset();
        Wall.reset();
        init();
    }
}
