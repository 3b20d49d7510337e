/*
 * Plays the outro by the words of a song: onReceiveMsg hands a word to MESSAGES, and its handler
 * moves the rain, the effects or the big triangles. Boss2Outro holds the effects and, as a
 * component, the LogicBoss2OutroRain that makes the falling triangles and keeps their list.
 * Construction already starts the rain, and a later startRain clears what fell before. The effect
 * fields stay null until something makes them, so handlers have to cope with null. Random numbers
 * come from BossMoves.draw with counted keys, so the order of draws is part of the behaviour.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// The end of the fish: triangles rain to the beat, until the song brings the last checkpoint. Its art is laid out around the origin.
/// Nothing in the song makes the big triangles, the fractal and the background; words about them wait for somebody who does.
/// </summary>
public class Boss2Outro : Spawn
{
    const float FASTEST_SPIN = 20, SPIN_GROWS = 0.05f, POP = 1.2f, POP_EASE = 0.2f, BACK_POP = 1.1f, BACK_EASE = 0.1f;
    const int LOW = 64, TURNS_AT = 61, WHITE = 0xFFFFFF;

    /// <summary>
    /// The word bossOutroCreateBack leads to endLevel, not to createBack. The four words with empty
    /// handlers change nothing.
    /// </summary>
    static readonly Messages<Boss2Outro> MESSAGES = new()
    {
        { "bossOutroStartRain", outro => outro.startRain() },
        { "beat1", outro => outro.beat(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIPLE_1_ANIM) },
        { "beat2", outro => outro.beat(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIPLE_2_ANIM) },
        { "beat3", outro => outro.beatLow() },
        { "bossOutroCreateBack", outro => outro.endLevel() },
        { "startTurning", outro => outro.startTurning() },
        { "stopTurning", outro => outro.stopTurning() },
        { "bossOutro4TrianglesToBig", outro => outro.mergeBigTriangles() },
        { "stopSpinAbrupt", outro => outro.stopSpinAbrupt() },
        { "bossOutroTurnBlue", _ => { } },
        { "bossOutro3TrianglesToBig", _ => { } },
        { "bossOutroForm3Triangles", _ => { } },
        { "bossOutroMergeCenter", _ => { } },
    };

    public readonly LogicBoss2OutroRain logicBoss2Outro;
    public Actor? fxOutroBack, fxBigTrianglesCreated, fxToMap;
    public FxBoss2OutroFractalTriangle? fxFractal;
    public LogicRotate? logicRotate;

    static CameraFlashContainers layers => CameraFlashContainers.instance;
    static bool isStory => MetaGameProgress.instance.modelTypeOfGame.isStoryMode();
    FlashAnimationView? big => fxBigTrianglesCreated?.renderComponent!.animView;

    public Boss2Outro()
    {
        GameScene.instance.enemyManager.add(this);
        logicBoss2Outro = addComponent(new LogicBoss2OutroRain(this));
        GameScene.instance.enemyManager.destroyFirstXOfClass(1, typeof(Boss2Outro));
        startRain();
    }

    public override void setRandomPos() { }

    public void onReceiveMsg(string text) => MESSAGES.receiveWhole(this, text);

    public void startRain() => logicBoss2Outro.startRain();

    void endLevel()
    {
        // Only new triangles stop; those in the air go on, since they update on their own. Without
        // a normal level logic no checkpoint is brought.
        logicBoss2Outro.enabled = false;
        if (ActorNormalLevelLogic.getNormalLevelLogic() != null) LogicEndLevel.bringLastCheckPoint(this);
    }

    // beats

    void beat(ModelFlashAnimation look)
    {
        bump(look, 0);
        logicBoss2Outro.beat();
        fxFractal?.iterate();
    }

    /// <summary>
    /// Unlike beat, this leaves the rain alone: it pops the big triangles and puts the fractal 64
    /// down instead. The new py reaches the drawn triangle only through refresh.
    /// </summary>
    void beatLow()
    {
        bump(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIPLE_1_ANIM, LOW);
        pop(fxBigTrianglesCreated, POP, POP_EASE);
        if (fxFractal == null) return;
        fxFractal.iterate();
        fxFractal.py = LOW;
        fxFractal.refresh();
    }

    void bump(ModelFlashAnimation look, float y)
    {
        pop(GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, look, 0, y), POP, POP_EASE);
        GameEffectPlayOnce.createStaticFx(layers.backFxVisual, FX_BOSS_BARRACUDA_OUTRO_BEAT_BLUE_ANIM, 0, y);
        pop(fxOutroBack, BACK_POP, BACK_EASE);
    }

    static void pop(Actor? effect, float scale, float ease)
    {
        if (effect != null) EffectScaleBackTo1.addToActor(effect, scale, scale).ease = ease;
    }

    // the big triangles

    void startTurning()
    {
        if (fxBigTrianglesCreated is not { } triangles) return;
        show(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_2_ANIM, true);
        var way = triangles.addComponent(new LogicGoto { speed = 0.5f });
        // The target is taken before py jumps to 61, so the triangles start from there and head
        // back to where they stood.
        way.pos.setTo(triangles.px, triangles.py);
        triangles.py = TURNS_AT;
        triangles.refresh();
        logicRotate = LogicRotate.addToActor(triangles);
        logicRotate.rotateSpeed = 0;
    }

    void stopTurning()
    {
        fxToMap?.destroy();
        // The map effect waits for frame 45 of the new animation. Without big triangles show
        // returns null, and it is not made.
        if (show(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_3_ANIM, false) is { } view)
            view.addCallbackOnFrame(new Callback(() =>
                fxToMap = GameEffect.createFx(layers.foreFxVisual, FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TO_MAP_ANIM, 0, 0)), 45);
    }

    void mergeBigTriangles() => show(FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_4_ANIM, false)
        ?.addCallbackOnFrame(new Callback(() => EffectFlashColor.create(0, 50)), 51);

    FlashAnimationView? show(ModelFlashAnimation look, bool isLooping)
    {
        if (big is not { } view) return null;
        view.setAnim(look);
        view.isLooping = isLooping;
        return view;
    }

    /// <summary>
    /// The background goes even when there are no big triangles. The field logicRotate has to be
    /// cleared at the end, because update adds speed as long as it is set.
    /// </summary>
    void stopSpinAbrupt()
    {
        fxOutroBack?.destroy();
        fxOutroBack = null;
        if (fxBigTrianglesCreated is not { } triangles) return;
        big!.rotation = 0;
        triangles.refresh();
        EffectShakeRotateUI.addToActor(triangles, big.anim!, 50);
        EffectFadeOut.addToActor(triangles, 60, WHITE);
        triangles.removeComponent(logicRotate);
        logicRotate = null;
    }

    /// <summary>
    /// Older triangles and an older fractal are destroyed before their fields are filled again, so
    /// a second call leaves no doubles.
    /// </summary>
    public void trianglesToBig()
    {
        logicBoss2Outro.trianglesToBig();
        fxBigTrianglesCreated?.destroy();
        fxBigTrianglesCreated = GameEffect.createFx(layers.enemyVisual, FX_BOSS_BARRACUDA_TRIANGLE_OUTRO_TRIANGLE_BIG_CREATED_ANIM, 0, 0);
        big!.isLooping = false;
        fxFractal?.destroy();
        fxFractal = new FxBoss2OutroFractalTriangle();
        BossMoves.flash(30);
    }

    public void createBack()
    {
        fxOutroBack?.destroy();
        fxOutroBack = GameEffectPlayOnce.createStaticFx(layers.backFxVisual, FX_BOSS_BARRACUDA_OUTRO_TRIANGLE_IN_YOUR_FACE_ANIM, 0, 0);
        fxOutroBack.renderComponent!.animView.isLooping = false;
        // On frame 150 onBack puts the background into the same field, so from then on bump,
        // stopSpinAbrupt and destroy act on that.
        fxOutroBack.renderComponent.animView.addCallbackOnFrame(new Callback(onBack), 150);
    }

    void onBack()
    {
        fxOutroBack = GameEffect.createFx(layers.backFxVisual, FX_BOSS_BARRACUDA_OUTRO_BACKGROUND_ANIM, 0, 0);
        EffectFlashColor.create(0xCCFFFF, 60);
    }

    // the story has more to do with the rain
    public void turnBlue()
    {
        if (isStory) logicBoss2Outro.turnBlue();
    }

    public void mergeRainCenter()
    {
        if (isStory) logicBoss2Outro.mergeCenter();
    }

    public void form3Triangles()
    {
        if (isStory) logicBoss2Outro.form3Triangles();
    }

    public override void update()
    {
        base.update();
        // From 0, by 0.05 an update, the full 20 takes about 400 updates. The pattern also fails
        // on null, so nothing speeds up before startTurning or after stopSpinAbrupt.
        if (logicRotate is { rotateSpeed: < FASTEST_SPIN }) logicRotate.rotateSpeed += SPIN_GROWS;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var effect in (ReadOnlySpan<Actor?>)[fxOutroBack, fxBigTrianglesCreated, fxFractal, fxToMap]) effect?.destroy();
    }
}

/// <summary>A triangle every five steps, anywhere above the view.</summary>
public class LogicBoss2OutroRain(Boss2Outro outro) : ActorComponent
{
    const int EVERY = 5, BORDER = 50, WIDTH = 1180, FLASH = 30, BETWEEN_MERGES = 25;

    public readonly SimpleTimer simpleTimer = new() { wait = EVERY, waitMax = EVERY };
    public readonly List<FxBoss2TriangleBlue> triangleList = [];
    /// <summary>
    /// The number made goes back to 0 in trianglesToBig, but drawn keeps counting, so that keys do
    /// not repeat. Keys from 1000 up stay clear of the 1 to Count - 1 in mergeCenter while the list
    /// holds no more than 1000 triangles.
    /// </summary>
    int made, drawn;

    // the order in which the triangles mix takes the first keys
    float draw() => BossMoves.draw(outro, 1000 + drawn++);

    public override void start()
    {
        base.start();
        // The timer becomes a component of the outro, not of the rain, so destroy has to end it by
        // hand.
        outro.addComponent(simpleTimer);
    }

    public void startRain()
    {
        startRaining();
        BossMoves.flash(FLASH);
        trianglesToBig();
    }

    public void startRaining() => enabled = true;

    public override void update()
    {
        base.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        triangleList.RemoveAll(triangle => triangle.destroyed);
        var view = CameraFlash.mainCamera.boundsFOV;
        // The triangle gets draw itself and takes two numbers in its constructor; the third sets
        // x, 50 to 1230 from the left of the view for draws of 0 to 1. One more draw anywhere
        // shifts the numbers of what comes later.
        var triangle = new FxBoss2TriangleBlue(made++, draw);
        triangle.setPos(view.x + BORDER + draw() * WIDTH, view.y - BORDER);
        triangle.refresh();
        triangleList.Add(triangle);
    }

    public void beat() => each(triangle => triangle.beat());
    public void form3Triangles() => each(triangle => triangle.getOutWithDelay());

    public void turnBlue()
    {
        enabled = false;
        each(triangle => triangle.turnBlueWithRandomDelay());
    }

    /// <summary>One after the other, in an order that all players share.</summary>
    public void mergeCenter()
    {
        // A Fisher-Yates shuffle from the end down. It needs draws below 1: with i = 4 and a draw
        // of 0.7, other is 3.5 cut to 3. The waits then follow the new order, 0 for the first and
        // 50 for the third.
        for (var i = triangleList.Count - 1; i > 0; i--)
        {
            var other = (int)(BossMoves.draw(outro, i) * (i + 1));
            (triangleList[i], triangleList[other]) = (triangleList[other], triangleList[i]);
        }
        for (var i = 0; i < triangleList.Count; i++)
            CallbackTimerEffect.addWaitCallFctToActor(outro, triangleList[i].mergeCenter, BETWEEN_MERGES * i, true);
    }

    public void trianglesToBig()
    {
        each(triangle => triangle.destroy());
        triangleList.Clear();
        made = 0;
    }

    /// <summary>
    /// A deed must not add to or remove from the list, or foreach throws; so trianglesToBig clears
    /// it only afterwards. Destroyed triangles stay listed until the rain next makes one.
    /// </summary>
    void each(Action<FxBoss2TriangleBlue> deed)
    {
        foreach (var triangle in triangleList)
            if (!triangle.destroyed)
                deed(triangle);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        simpleTimer.destroy();
        trianglesToBig();
    }
}
