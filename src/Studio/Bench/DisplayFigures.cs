/*
 * Measures the display tree: moving nodes, loading pictures, playing clips and spawning effects.
 * Most set-ups go through start, which resets the statics, builds a new game on the shared host
 * and gives it a small test document. Each then returns an action that changes something and
 * updates the game. BenchCommand repeats that action, so what is built before the return stays out
 * of the result.
 */
using Qvx.Assets;
using Qvx.Game;

namespace Qvx.Studio;

public static class DisplayFigures
{
    static readonly ModelFla DOCUMENT = new(0, "BENCH", true);
    static readonly ModelFlashAnimation TILE = new("TILE", DOCUMENT, 1);

    public static readonly BenchCommand.Figure[] ALL =
    [
        new("display.compose", "ms for 10000 nodes that all move", () => BenchCommand.MedianMs(step(10_000, 1, _ => new ShapeObject()))),
        new("display.walk", "ms for 3000 pictures, half of them turning", () => BenchCommand.MedianMs(step(3000, 2, FlashDisplayObjectCache.CreateNewSymbol))),
        new("display.walk.bytes", "bytes for the same", () => BenchCommand.Bytes(step(3000, 2, FlashDisplayObjectCache.CreateNewSymbol))),
        new("document.pictures", "ms until 100 pictures can be drawn", () => BenchCommand.MedianMs(loadPictures(), 20, 5)),
        new("effects.bytes", "bytes a step for 300 one-shot effects a second", () => BenchCommand.Bytes(effects(), 300, 300)),
        new("puppets.step", "ms a step for 400 pieces of bosses and friends that all move, 95th percentile", () => BenchCommand.TailMs(puppets(400), 300, 60)),
        new("clips.show", "ms for 1100 clips from warm pools", () => BenchCommand.MedianMs(showClips())),
    ];

    // the batch is filled as for a window, but nothing is sent to the graphics card
    static Host? host;

    /// <summary>
    /// The host is made by the first figure that needs it and kept for later ones, while statics,
    /// game and document are new each time. Finish completes the atlas work here, so that it does
    /// not fall into the measured steps.
    /// </summary>
    static (KarvoskFlashManager Game, Stage Stage) start()
    {
        GameStatics.reset();
        host ??= new Host(new HostOptions { IsOffscreen = true });
        var game = new KarvoskFlashManager(host);
        game.metaFlaGroup.getMetaFlaFromModel(DOCUMENT)!.use(document());
        host.Atlases.Finish();
        return (game, game.karvoskStage.stage);
    }

    /// <summary>A tile of two pictures that changes on each of its four frames.</summary>
    static ModelFlaAsset document()
    {
        var path = new VectorPath().MoveTo(0, 0).LineTo(40, 0).LineTo(40, 40).LineTo(0, 30).Close();
        var record = new ModelFlaAsset { docName = DOCUMENT.id!, pictures = [new VectorPicture([new VectorShape(path) { Fill = 0xFFFFFFFF }])] };
        var tile = new MetaMovieClip { name = "instance", theClassName = TILE.id!, theClassId = 0, modelFlaAsset = record };
        // The three lists run in parallel with one entry a frame. Picture a stands at 0, 1, 2, 3
        // and b at 0, -1, -2, -3, so that each change of frame moves something.
        for (var frame = 0; frame < 4; frame++)
        {
            tile.metaMovieClipFrames.Add(new MetaMovieClipFrame { metaDisplayObjects = [picture(record, "a", frame), picture(record, "b", -frame)] });
            tile.frameToMetaId.Add(frame);
            tile.stopOnEnter.Add(false);
        }
        record.allSymbols = [tile];
        return record;
    }

    static MetaDisplayObject picture(ModelFlaAsset record, string name, float x) => new()
    {
        name = name,
        modelFlaAsset = record,
        shapeObjectInfo = new MetaShapeObjectInfo { idInSpriteCollection = 0 },
        transform = new Meta2DTransform { matrix = new Meta2DMatrix { tx = x } },
    };

    /// <summary>Layers of a hundred pictures; each one of so many moves or turns on every step.</summary>
    static Action step(int count, int everyNth, Func<MetaDisplayObject, DisplayObject> make)
    {
        var (game, stage) = start();
        var picture = game.metaFlaGroup.getMetaFlaFromModel(DOCUMENT)!.modelFlaAsset!.allSymbols[0].childrenAt(1)[0];
        var moving = new List<DisplayObject>();
        for (var i = 0; i < count; i++)
        {
            // A new layer starts at 0, 100, 200 and so on. It must be added before the node, which
            // goes into the stage's last child.
            if (i % 100 == 0) stage.addChild(new FlashSprite());
            var node = make(picture);
            ((DisplayObjectContainer)stage.lastChild!).addChild(node);
            if (i % everyNth == 0) moving.Add(node);
        }
        var turns = everyNth > 1;
        var steps = 0f;
        return () =>
        {
            // The count rises before it is used, so each call gives the nodes a value they did not
            // have before.
            steps++;
            foreach (var node in moving)
                if (turns) node.rotation = steps;
                else node.x = steps;
            game.update();
        };
    }

    static Action loadPictures()
    {
        // Called for the shared host, which the action below needs; the game it returns is not
        // used.
        start();
        var pictures = Enumerable.Range(0, 100).Select(i => TestCardArt.PICTURES[i % TestCardArt.PICTURES.Length]).ToArray();
        return () =>
        {
            // The atlas is disposed when the call ends, so the time includes its release and the
            // next call has to load the pictures again.
            using var atlas = host!.Atlases.Add(pictures);
            host.Atlases.Finish();
        };
    }

    /// <summary>Whole figures, as many as make up so many pieces.</summary>
    static Action puppets(int pieces)
    {
        var (game, stage) = start();
        ModelFlashAnimation[] looks = [ModelFlashAnimationEnum.BOSS_1_IDLE_ANIM, ModelFlashAnimationEnum.BOSS_BARRACUDA_ATK_2_ANIM,
            ModelFlashAnimationEnum.BOSS_SPIDER_ATTACK01, ModelFlashAnimationEnum.FX_FRIEND_WALK_HAPPY];
        foreach (var look in looks) game.metaFlaGroup.getMetaFlaFromModel(look.modelFla!)!.use(ArtBook.Draw(look.modelFla!, out _));
        host!.Atlases.Finish();
        var views = new List<FlashAnimationView>();
        // Counts down by the children of each figure and may overshoot: if each had 15 pieces, 27
        // figures with 405 pieces would stand for 400. The looks need children, or the countdown
        // would not end.
        while (pieces > 0)
        {
            var view = new FlashAnimationView(stage);
            // The count is read before the view is added, so the looks take turns from the first.
            // The remainders below spread the figures over x 200 to 1099 and y 200 to 599; the one
            // at index 7 stands at 259, 297.
            view.setAnim(looks[views.Count % looks.Length]);
            (view.x, view.y) = (200 + views.Count * 137 % 900, 200 + views.Count * 71 % 400);
            pieces -= view.anim!.numChildren;
            views.Add(view);
        }
        return () =>
        {
            // Set before the views update, so that each call advances them by one fixed step,
            // however long the last call took.
            FlashUtils.lastDeltaTime = EngineTime.STEP;
            foreach (var view in views) view.update();
            game.update();
        };
    }

    static Action showClips()
    {
        var (game, stage) = start();
        // As many clips are prepared as there are views, so the first round already finds a clip
        // for each. Keep the two numbers equal.
        AnimationManager.preloadAnimationBunch(TILE, 1100);
        var views = new FlashAnimationView[1100];
        for (var i = 0; i < views.Length; i++) views[i] = new FlashAnimationView(stage);
        return () =>
        {
            foreach (var view in views) view.setAnim(TILE);
            game.update();
            // Clips are given up at the end of each call, so the next one starts with empty views
            // again.
            foreach (var view in views) view.destroyAnimation();
        };
    }

    static Action effects()
    {
        GameStatics.reset();
        host ??= new Host(new HostOptions { IsOffscreen = true });
        // Effects need the containers of a running scene, so this builds a whole GameLoop in place
        // of the bare game from start.
        var game = new GameLoop(host);
        game.vqzFlash.metaFlaGroup.getMetaFlaFromModel(DOCUMENT)!.use(document());
        host.Atlases.Finish();
        game.mainGame.gameSceneManager.loadScene(new GameScene());
        return () =>
        {
            // Five a step make 300 a second at 60 steps a second. The 300 warm-up calls create
            // 1500 effects before counting begins, so that early ones can end and the number alive
            // settles.
            for (var i = 0; i < 5; i++) GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, TILE, i * 50, 300);
            game.step();
        };
    }
}
