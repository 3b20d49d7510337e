namespace Qvx.Game;

/// <summary>What the maps of the works share: the machine breathes, and on each of its big beats everything moves.</summary>
public abstract class LogicMapIndustry : LogicMap
{
    const uint BGColor = 0x0C0A12;
    protected const float KICK = 10;
    const int WAVE_HEIGHT = 5, REVOLUTION_WIDTH = 5, REVOLUTION_HEIGHT = 10;

    public LogicMap_Music logicMusicIndustry = null!;
    public LogicMapIndustry_DecoSyncWithMusicIndustry logicDeco = null!;
    /// <summary>Lies behind everything, the water included.</summary>
    public GameEffect fxBack = null!;

    protected static CameraFlashContainers layers => CameraFlashContainers.instance;
    protected static bool isLastEntered(ModelStoryCheckpoint level) => story.lastEnteredSong.isEquals(level);
    /// <summary>The story has been there, with success or without.</summary>
    protected static bool isTried(ModelStoryCheckpoint level) => progressOf(level).isCompleted() || isLastEntered(level);

    public override void start()
    {
        base.start();
        FxBackground.setBackGroundColor(BGColor);
        logicMusicIndustry = LogicMap_Music.create(ModelStoryCheckpointEnum.MUSIC_STORY_AMBIANCE_INDUSTRY, new Callback(onBeat));
    }

    public override bool isAllAssetsLoaded() => logicMusicIndustry.isAssetLoaded;

    protected void buildBack(ModelFlashAnimation row)
    {
        fxBack = GameEffect.createFx(layers.mapBackVisual, row, 0, 0);
        fxBack.renderComponent!.animView.sendToBack();
    }

    /// <summary>After the back, whose gears move, too.</summary>
    protected void buildDeco(LogicMapIndustry_CollisionWithEnemies? hazards)
    {
        logicDeco = new LogicMapIndustry_DecoSyncWithMusicIndustry(this, hazards);
        logicDeco.createAllGears(fxBack.renderComponent!.animView.anim!);
    }

    /// <summary>As wide as a clip of the map, and as high as its top.</summary>
    protected void fill(WaterSurface water, string place)
    {
        var reach = get(place);
        water.waterSliceId = ModelFlashAnimationEnum.FX_MAP_WATER_SLICE_INDUSTRY;
        water.bounds = new Rectangle(reach.x, 0, reach.width * reach.scaleX, 0);
        (water.revolutionWidth, water.revolutionHeight) = (REVOLUTION_WIDTH, REVOLUTION_HEIGHT);
        water.setPos(reach.x, reach.y);
    }

    protected FxWaterMap createWater(string place)
    {
        var water = new FxWaterMap(layers.mapBackVisual, false, WAVE_HEIGHT, 0);
        fill(water, place);
        return water;
    }

    /// <summary>A clip that plays now and then, and holds nobody.</summary>
    public LogicGotoFrame drive(string name) => actor!.addComponent(new LogicGotoFrame(1, get(name)));

    /// <summary>From its first frame to its last.</summary>
    public static void playOnce(LogicGotoFrame driver)
    {
        driver.quickGoto(1);
        driver.setFrameToLast();
    }

    void onBeat()
    {
        // the music may outlive its map
        if (!destroyed && logicMusicIndustry.lastMetaSpawn is { } beat && beat.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG)) onBigBeat();
    }

    protected virtual void onBigBeat()
    {
        kick(logicMusicIndustry.getVolume());
        logicDeco.onBeat();
    }

    protected static void kick(float share) => CameraFlash.mainCamera.kickback(90, (int)(KICK * share));

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxBack.destroy();
    }
}
