/*
 * Shows one gallery page at a time in a scene of the real game. show clears what the last page
 * left behind, static game state included, loads a new scene, places the page's piece at the
 * origin and lets page.Make add the rest through the public helpers. After that, each call of step
 * runs the game loop once and then paints guides and words over the result. The steps counter
 * restarts with every page, and after compares against it.
 */
using System.Numerics;

namespace Qvx.Studio;

/// <summary>A scene of its own for the page on show: a piece in the middle of the view, and what a page adds.</summary>
sealed class GalleryStand(Host host)
{
    static readonly Tint WORDS = Tint.Rgb(0xFFF2DC), GUIDES = Tint.Rgb(0x9DC3C4, 0.25f);

    readonly GameLoop loop = new(host);
    readonly List<Vector4> lines = [];
    readonly GalleryShapes shapes = new();
    GalleryPage page = null!;
    int steps;

    public Actor piece { get; private set; } = null!;
    public MovieClip clip => piece.renderComponent!.animView.anim!;

    public void show(GalleryPage newPage)
    {
        page = newPage;
        steps = 0;
        GameSpeed.speed = 1;
        // The witness is static and would outlive the page that set it. A page that wants outlines
        // calls showWhatHurts from its Make, which runs further down.
        CollisionCircleComponent.witness = null;
        shapes.clear();
        Hero.allCollisionEnemy.clear();
        FadeGUI.setInstance(new FadeGUI());
        page.Use(MainGame.instance.vqzMgr);
        loop.mainGame.gameSceneManager.loadScene(new GameScene());
        CameraFlash.mainCamera.updateBounds();
        MainGame.stage.color = 0x0A2E3A;
        lines.Clear();
        piece = add(page.Art, 0, 0);
        // Last, because Make may use piece and clip and may add guides, and the lines above have
        // only just renewed those.
        page.Make(this);
    }

    /// <summary>Without art an actor that only carries behaviours.</summary>
    public Actor add(ModelFlashAnimation art, float x, float y)
    {
        var actor = new Actor();
        actor.renderComponent = RenderComponent.addToActor(actor, CameraFlashContainers.instance.enemyVisual, art);
        actor.setPos(x, y);
        actor.refresh();
        GameScene.instance.enemyManager.add(actor);
        return actor;
    }

    public PhysicComponent push(Actor actor, float vx, float vy)
    {
        var physic = actor.physicComponent = PhysicComponent.addToActor(actor);
        (physic.vx, physic.vy) = (vx, vy);
        return physic;
    }

    public void everyStep(Action action) =>
        add(ModelFlashAnimationEnum.EMPTY, 0, 0).addComponent(new LogicActorCallback()).onUpdate.addCallback(new Callback(action));

    /// <summary>After so many steps, to show how a behaviour is switched.</summary>
    public void after(int step, Action action) => everyStep(() =>
    {
        // Equality lets the action run at that one step, though the callback stays and keeps
        // comparing. step counts before it runs the loop, so after(20, ...) acts within the
        // twentieth step.
        if (steps == step) action();
    });

    /// <summary>From now on this page outlines what attacks.</summary>
    public void showWhatHurts() => CollisionCircleComponent.witness = shapes;

    /// <summary>A guide in the world, for limits and goals.</summary>
    public void line(float x1, float y1, float x2, float y2) => lines.Add(new Vector4(x1, y1, x2, y2));

    public void frame(float x, float y, float width, float height)
    {
        line(x, y, x + width, y);
        line(x, y + height, x + width, y + height);
        line(x, y, x, y + height);
        line(x + width, y, x + width, y + height);
    }

    public void step()
    {
        steps++;
        loop.step();
        // Read after the loop has run, so that the guides fit where the camera is now and not
        // where it was a step ago.
        var view = CameraFlash.mainCamera.boundsFOV;
        var zoom = CameraFlash.mainCamera.zoomScale;
        shapes.draw(draw);
        drawLine(-40, 0, 40, 0);
        drawLine(0, -40, 0, 40);
        foreach (var line in lines) drawLine(line.X, line.Y, line.Z, line.W);
        write(page.Name, 40, 24, 56);
        write(page.Caption, 40, 96, 32);
        write(steps.ToString(), 1240, 24, 56, TextAlign.Right);

        void drawLine(float x1, float y1, float x2, float y2) => draw(new(x1, y1), new(x2, y2), 4, GUIDES);

        void draw(Vector2 from, Vector2 to, float width, Tint colour)
        {
            var corner = new Vector2(view.x, view.y);
            // From world to canvas: with the view's corner at (-10, -5) and a zoom of 20, the
            // origin lands at (200, 100). The width is not zoomed, so guides stay equally thin at
            // any zoom.
            host.Canvas.Line((from - corner) * zoom, (to - corner) * zoom, width, colour);
        }
    }

    void write(string text, float x, float y, float size, TextAlign align = TextAlign.Left) =>
        host.Canvas.Draw(new TextLayout { Text = text, Size = size, Weight = TextWeight.SemiBold, Align = align }, Matrix3x2.CreateTranslation(x, y), WORDS);
}
