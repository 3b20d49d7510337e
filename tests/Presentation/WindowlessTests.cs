/*
 * Plays one scripted scene on two hosts and compares the hashes, so that a window cannot change
 * how the game runs. Each play resets the statics, builds the scene, hooks into the host's steps
 * and runs 180 of them, while positions, frames, screen cover and collision circles go into the
 * sum. The first comparison, on one host, shows that a run can be repeated at all; without that
 * the second would mean little.
 */
namespace Qvx.Tests.Presentation;

public class WindowlessTests
{
    [Fact]
    public void A_scene_runs_the_same_with_and_without_a_window()
    {
        using var unseen = new Host(new HostOptions { HasWindow = false });
        Assert.Equal(play(unseen), play(unseen));
        using var drawn = new Host(new HostOptions { IsOffscreen = true });
        Assert.Equal(play(unseen), play(drawn));
    }

    /// <summary>A moving camera with zoom, kick-back, fade and pause over a clip that hurts; every place of it goes into one number.</summary>
    static int play(Host host)
    {
        GameStatics.reset();
        var game = new GameLoop(host);
        var scene = new GameScene();
        game.mainGame.gameSceneManager.loadScene(scene);
        var document = new TestDocument();
        document.add("COL_OBJECT_CIRCLE", "");
        var clip = TestDocument.show(document.add("CLIP", "hit:COL_OBJECT_CIRCLE a", "a hit:COL_OBJECT_CIRCLE", "a"));
        CameraFlashContainers.instance.enemyVisual.addChild(clip);

        // HashCode is a struct that both lambdas capture, so they add to one variable; adding to a
        // copy would lose values. Its seed differs between processes, so the result compares only
        // within one run.
        var sum = new HashCode();
        game.vqzFlash.karvoskStage.displayRenderer.CircleCol = (x, y, radius) => sum.Add((x, y, radius));
        var camera = CameraFlash.mainCamera;
        host.Step += () =>
        {
            clip.rotation += 3;
            camera.px += 1.7f;
            switch (EngineTime.Steps)
            {
                case 20: camera.zoom(1.5f); break;
                case 40: camera.kickback(30, 12); break;
                case 60: FadeGUI.getInstance().FadeTo(20, new Color(0, 0, 0), null); break;
                case 90: scene.pause(true); break;
                case 120: scene.pause(false); break;
            }
            // The first child is the circle on the first frame and "a" on the next two, so a wrong
            // frame also shows in the place.
            var p = clip.firstChild!.localToGlobal(new Point());
            sum.Add((p.x, p.y, clip.currentFrame, host.Canvas.Cover));
        };
        host.RunSteps(180);
        return sum.ToHashCode();
    }
}
