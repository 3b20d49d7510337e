/*
 * Runs an endless climb: the camera rises at an eased speed, and eight wall triangles are lifted
 * back up whenever they sink out of the view. start puts the camera at its starting place and lays
 * out the triangles against its bounds; update then moves the camera and recycles them. Messages
 * choose which triangle lights up or shoots, or set the speed. destroy has to halt the shared
 * camera and take the triangles along, since they are spawns of their own.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A shaft without an end: the camera climbs, and pairs of triangles on its walls come again and again.</summary>
public class CavernTriangleGlowBunch : EffectSpawn
{
    const int TRIANGLES = 8, FIRST_ROW = 180, ROW = 200, AGAIN = 770, IN_VIEW = 50;
    const float FROM_WALL = 50, FURTHER = 20, CLIMB = 0.01f, STOP = 0.1f, QUICK = 100;

    static readonly Messages<CavernTriangleGlowBunch> MESSAGES = new()
    {
        { "triangle", (shaft, words) => shaft.glowAt(words) },
        { "triangleAny", (shaft, words) => shaft.glowNext(words) },
        { "speed", (shaft, speed) => shaft.climbAt(speed) },
    };

    public readonly List<CavernTriangleGlow> listOfTriangles = [], listOfTrianglesSortedByY = [];
    public bool hasPlayedLeft;
    /// <summary>
    /// idSmallRandom is the next index for triangleAny and also the loop counter of
    /// glowHighestPair, so after a pair the single shots go on from index 2.
    /// </summary>
    public int numPlayed, numReplaced, idSmallRandom;
    public readonly TweenNumberComponent tweenTriangleSpeed = new() { ease = CLIMB };
    EffectRotate? effectRotateOnCam;

    static CameraFlash camera => CameraFlash.mainCamera;

    public CavernTriangleGlowBunch() => FxBackground.destroyFake3d();

    public static Spawn create() => new CavernTriangleGlowBunch();

    public override void start()
    {
        base.start();
        camera.setPos(camera.startingPos.x, camera.startingPos.y);
        // createTriangle reads boundsFOV, so the bounds must match the new camera place first.
        camera.updateBounds();
        FxBackground.setBackGroundColor(ModelBackGroundEnum.BLACK.stageColor);
        for (var i = 0; i < TRIANGLES; i++) createTriangle(i);
        addComponent(tweenTriangleSpeed);
        effectRotateOnCam = EffectRotate.addToActorAdvanced(camera, 0, 0, 1, 1);
    }

    void createTriangle(int i)
    {
        var bounds = camera.boundsFOV;
        var away = FROM_WALL + FURTHER * draw(4 * i);
        var triangle = new CavernTriangleGlow();
        // Even indices stand on the left wall, odd ones on the right, and whole division pairs
        // them in rows: 4 and 5 both get 2 * 200 + 180 = 580 below the top.
        triangle.setPos(i % 2 == 0 ? bounds.left + away : bounds.right - away, bounds.top + i / 2 * ROW + FIRST_ROW);
        if (i % 2 == 1) triangle.renderComponent!.animView.scaleX = -1;
        triangle.refresh();
        listOfTriangles.Add(triangle);
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    void glowAt(string[] words)
    {
        if (words.Length == 0 || !int.TryParse(words[0], out var i) || i < 0 || i >= listOfTriangles.Count) return;
        var triangle = listOfTriangles[i];
        // Without a second word the triangle glows and shoots; the two appear words only play art,
        // and an unknown word does nothing.
        switch (words.Length > 1 ? words[1].ToLowerInvariant() : "")
        {
            case "appear":
                triangle.setAnimToEnd(FX_TRIANGLE_GLOW_APPEAR_ANIM);
                break;
            case "appearsmall":
                triangle.setAnimToEnd(FX_TRIANGLE_GLOW_APPEAR_SMALL_ANIM);
                break;
            case "small":
                glow(triangle, FX_TRIANGLE_GLOW_SMALL_ANIM);
                break;
            case "":
                glow(triangle, FX_TRIANGLE_GLOW_ANIM);
                break;
        }
    }

    static RoundSpikes glow(CavernTriangleGlow triangle, ModelFlashAnimation look)
    {
        triangle.setAnimToEnd(look);
        return triangle.shootHorizontal();
    }

    void glowNext(string[] words)
    {
        if (words.Length > 0 && words[0] == "small")
        {
            glowHighestPair();
            return;
        }
        if (idSmallRandom >= listOfTriangles.Count) idSmallRandom = 0;
        glow(listOfTriangles[idSmallRandom], FX_TRIANGLE_GLOW_ANIM);
        countGlow();
    }

    void countGlow()
    {
        hasPlayedLeft = !hasPlayedLeft;
        numPlayed++;
        idSmallRandom++;
    }

    void glowHighestPair()
    {
        listOfTrianglesSortedByY.Clear();
        listOfTrianglesSortedByY.AddRange(listOfTriangles);
        var highest = camera.boundsFOV.top + IN_VIEW;
        // False sorts before true, so triangles less than 50 below the top go last and the rest
        // run from high to low. With the top at 0, heights 20, 220 and 420 are ordered 220, 420,
        // 20.
        listOfTrianglesSortedByY.Sort((one, other) => (one.py < highest, one.py).CompareTo((other.py < highest, other.py)));
        for (idSmallRandom = 0; idSmallRandom < 2; countGlow())
        {
            var physic = glow(listOfTrianglesSortedByY[idSmallRandom], FX_TRIANGLE_GLOW_SMALL_ANIM).physicComponent!;
            // shootHorizontal set gravX to 0.1 inwards, so this gives 10 inwards in place of the
            // slow drawing back.
            physic.vx = QUICK * physic.gravX;
        }
    }

    void climbAt(float speed)
    {
        tweenTriangleSpeed.gotoValue = speed;
        tweenTriangleSpeed.ease = speed == 0 ? STOP : CLIMB;
        // A speed of 3 gives 15; from 5 upwards it stays at 25.
        if (effectRotateOnCam != null) effectRotateOnCam.xDistance = MathF.Min(5 * speed, 25);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        camera.physicComponent!.vy = -tweenTriangleSpeed.value;
        foreach (var triangle in listOfTriangles)
        {
            if (triangle.py <= camera.boundsFOV.bottom) continue;
            triangle.py -= AGAIN;
            triangle.rest();
            numReplaced++;
        }
        DangerZone.refreshInThisStep();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var triangle in listOfTriangles)
            if (!triangle.destroyed)
                triangle.destroy();
        effectRotateOnCam?.destroyAndRemoveFromActor();
        camera.physicComponent!.vy = 0;
    }
}
