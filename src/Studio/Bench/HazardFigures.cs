using Qvx.Game;

namespace Qvx.Studio;

public static class HazardFigures
{
    const int FRAMES = 240;

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("hazards.burst", "ms to create, start and end 50 hazards at once", () => BenchCommand.MedianMs(burst())),
        new("hazards.step", "ms a step for 50 hazards that hurt", () => BenchCommand.MedianMs(steady(), 60, 60)),
        new("hazards.bytes", "bytes a step for the same", () => BenchCommand.Bytes(steady(), 60, 60)),
    ];

    static readonly string[] LOOKS =
    [
        "ENEMY_BEAM", "ENEMY_BEAM_2", "ENEMY_WALL", "ENEMY_WALLROUND2_NOSPIKES", "ENEMY_WALLROUND3", "ENEMY_WALLWITHROUNDONTOP",
        "ENEMY_SQUARE", "ENEMY_APPEAR_SQUARE", "ENEMY_APPEAR", "ENEMY_BLACK_HOLE", "ENEMY_ROUND_SPIKES",
    ];

    static readonly ModelSpawn[] KINDS =
    [
        ModelSpawnEnum.BEAM_ON_CAMEDGE, ModelSpawnEnum.BEAM_FROMANYWHERE, ModelSpawnEnum.BEAM_MOVING, ModelSpawnEnum.BEAM_BORDERLESS, ModelSpawnEnum.WALL,
        ModelSpawnEnum.WALL_WITH_ROUND_2, ModelSpawnEnum.WALL_WITH_ROUND_TOP_ON_MSG, ModelSpawnEnum.SQUARE, ModelSpawnEnum.SQUARE_APPEAR_STAY,
        ModelSpawnEnum.BLACK_HOLE, ModelSpawnEnum.ROUND_SPIKES,
    ];

    /// <summary>Every look is the same clip with all the parts that hazards ask for.</summary>
    static ModelFlaAsset art()
    {
        var record = new ModelFlaAsset { docName = "HAZARDS", pictures = [TestCardArt.PICTURES[0]] };
        var symbols = new List<MetaMovieClip>();
        var picture = new MetaDisplayObject
        {
            name = "picture", modelFlaAsset = record,
            shapeObjectInfo = new MetaShapeObjectInfo { idInSpriteCollection = 0 }
        };
        add("PART", picture);
        add("WALL", part("collMc", 0));
        add("INSIDE", part("beamMc", 0), part("warningMc", 0), part("wallMc", 1));
        foreach (var look in LOOKS) add(look, part("beamMc", 2), part("animMc", 0), part("warningMc", 0));
        record.allSymbols = [.. symbols];
        return record;

        MetaDisplayObject part(string name, int symbol) => new() { name = name, modelFlaAsset = record, theClassId = symbol };

        void add(string name, params MetaDisplayObject[] parts)
        {
            var symbol = new MetaMovieClip { name = "instance", theClassName = name, theClassId = symbols.Count, modelFlaAsset = record };
            symbol.metaMovieClipFrames.Add(new MetaMovieClipFrame { metaDisplayObjects = parts });
            symbol.frameToMetaId.AddRange(Enumerable.Repeat(0, FRAMES));
            symbol.stopOnEnter.AddRange(Enumerable.Repeat(false, FRAMES));
            symbols.Add(symbol);
        }
    }

    static GameLoop loadScene()
    {
        GameStatics.reset();
        var game = new GameLoop(new Host(new HostOptions { HasWindow = false }));
        var record = art();
        foreach (var row in (ModelFla[])[ModelFlaEnum.QVX_INGAMEVISUALS, ModelFlaEnum.QVX_INGAMEVISUALS_2])
            game.vqzFlash.metaFlaGroup.getMetaFlaFromModel(row)!.use(record);
        game.mainGame.gameSceneManager.loadScene(new GameScene());
        game.step();
        for (var i = 0; i < 4; i++)
        {
            var hero = new Actor();
            hero.setPos(i * 300, 5000);
            Hero.allCollisionEnemy.push(CollisionCircleComponent.addToActor(hero));
        }
        return game;
    }

    static void createAll()
    {
        for (var i = 0; i < 50; i++)
        {
            var entry = MetaSpawn.createInTime(KINDS[i % KINDS.Length], 0);
            entry.getTimeline().setWarning(0);
            entry.getTimeline().setOutro(100_000);
            entry.metaParams.setX(200);
            entry.metaParams.setSide(ModelSideEnum.RIGHT);
            entry.createSpawn();
        }
        GameScene.instance.startNewChildren();
    }

    static Action burst()
    {
        loadScene();
        return () =>
        {
            createAll();
            GameScene.instance.enemyManager.destroy();
            GameScene.instance.fxManager.destroy();
        };
    }

    static Action steady()
    {
        var game = loadScene();
        createAll();
        return game.step;
    }
}
