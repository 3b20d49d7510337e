using Qvx.Engine;
using Qvx.Game;

namespace Qvx.Studio;

/// <summary>
/// Ten seconds of the smallest game, told in words: an actor that drifts, timers, a pause, and a clip from a record written by hand.
/// A first thing to read for whoever is new here.
/// </summary>
public static class StepsCommand
{
    const int STEPS = 600;

    public static int run(string[] args)
    {
        Play(Console.Out);
        return 0;
    }

    public static void Play(TextWriter output)
    {
        GameStatics.reset();
        using var host = new Host(new HostOptions { HasWindow = false });
        var game = new GameLoop(host);
        var scene = new GameScene();
        game.mainGame.gameSceneManager.loadScene(scene);

        var lamp = new MovieClip();
        lamp.LoadFromMeta(lampRecord());
        CameraFlashContainers.instance.heroVisual.addChild(lamp);

        var walker = new Actor { name = "walker" };
        PhysicComponent.addToActor(walker).vx = 2;
        scene.heroManager.add(walker);

        void tell(string what) =>
            output.WriteLine($"step {EngineTime.Steps,3}: {what}; {walker.name} at {walker.px}, "
                + $"lamp on frame {lamp.currentFrame} shows {lamp.firstChild?.name}");

        CallbackTimerEffect.addWaitCallFctToActor(walker, () => tell("a second of play"), 1000, true).isLoop = true;
        CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, () =>
        {
            scene.pause(true);
            tell("pause");
        }, 200);
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(MainGame.dummyActor, () =>
        {
            scene.pause(false);
            tell("on again");
        }, 290, false);

        host.RunSteps(STEPS);
        tell("the end");
    }

    // 40 frames: light, and from the 21st on dark
    static MetaMovieClip lampRecord()
    {
        var document = new ModelFlaAsset { docName = "LAMP" };
        MetaMovieClipFrame frame(string name) =>
            new() { metaDisplayObjects = [new MetaDisplayObject { name = name, theClassId = 0, modelFlaAsset = document }] };
        document.allSymbols = [MetaMovieClip.create()];
        return new MetaMovieClip
        {
            name = "lamp",
            modelFlaAsset = document,
            metaMovieClipFrames = [frame("light"), frame("dark")],
            frameToMetaId = [.. Enumerable.Repeat(0, 20), .. Enumerable.Repeat(1, 20)],
            stopOnEnter = [.. Enumerable.Repeat(false, 40)],
        };
    }
}
