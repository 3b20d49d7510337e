/*
 * Replaces one piece of the frame by an egg. The constructor lays it over the piece; start() hides
 * the piece, throws debris, releases the caterpillar and starts a timer. Until that timer calls
 * onCaterpillarOut(), update() lets small shards fall; afterwards it draws the egg after the
 * hidden piece. Shards take their chances from draw(), which counts through the draws of the boss,
 * so their order matters.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// An egg in the place of a piece of the frame. It bursts open towards the view, trembles while a caterpillar crawls out, and then stays where the piece was.
/// </summary>
public class BossFinal2PogEgg : Actor
{
    const int HATCHES = 2500, DEBRIS = 25, TREMBLE = 5;
    const float SIZE = 0.55f, FOLLOWS = 0.1f;

    /// <summary>Where it opens to.</summary>
    public readonly ModelSide modelSide;
    public readonly LogicBoss2ForeGroundPart logicPart;
    public readonly BossFinal2 boss;
    public readonly float speedParticle;
    public EffectShakeConstant effectShake = null!;
    public bool caterpillarGoingOut, isFadingOut;
    readonly SimpleTimer particleTimer;
    /// <summary>Every egg begins with the same draws: debris flies as it flew from the last one, turned to its side.</summary>
    int num;

    static CameraFlashContainers layers => CameraFlashContainers.instance;
    MovieClip piece => logicPart.visual;
    /// <summary>
    /// The direction along the mouth of the egg, at a right angle to modelSide. Shards and
    /// caterpillar are set off from the middle along it.
    /// </summary>
    float across => modelSide.getNextCounterClockWise().getAngle();

    public BossFinal2PogEgg(BossFinal2 boss, LogicBoss2ForeGroundPart part, ModelSide side)
    {
        (this.boss, logicPart, modelSide) = (boss, part, side);
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, layers.enemy2Visual, FX_EGG_OPEN_ANIM);
        var view = renderComponent.animView;
        view.setScale(SIZE);
        view.isLooping = false;
        view.rotation = side.getNextClockWise().getAngle();
        view.sendToBack();
        particleTimer = SimpleTimer.addToActor(1, this);
        // The debris gets its speed by side: 5 to the left or right, -3 downwards, where the minus
        // turns the flight around, and 10 otherwise.
        speedParticle = side.isHorizontal() ? 5 : side.isDown() ? -3 : 10;
        setPos(piece.x, piece.y);
        createShake();
        refresh();
    }

    void createShake()
    {
        var angle = modelSide.getNextClockWise().getAngle();
        // Trembles only along the mouth, not in the direction it opens: an angle of 0 gives 5
        // across and 0 down.
        effectShake = EffectShakeConstant.addToActorConstant(this, (int)(TREMBLE * MyMath.myCos(angle)), (int)(TREMBLE * MyMath.mySin(angle)));
    }

    public override void start()
    {
        base.start();
        // The piece is hidden but stays in the clip, because update() still reads its place.
        piece.visible = false;
        logicPart.setInvisible();
        caterpillarGoingOut = true;
        GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, FX_BUBBLE_POP_ANIM, piece.x, piece.y);
        for (var i = 0; i < DEBRIS; i++) createParticle();
        createCaterpillar();
        CallbackTimerEffect.addWaitCallFctToActor(this, onCaterpillarOut, HATCHES, true);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // While the caterpillar crawls out the egg stays put and drops one small shard whenever
        // the timer completes. Later it closes a tenth of its distance to the piece each update:
        // 50 away moves 5, then 4.5.
        if (caterpillarGoingOut)
        {
            if (!particleTimer.isCompleted()) return;
            createParticleSmall();
            particleTimer.reset();
        }
        else if (!isFadingOut) moveBy((piece.x - px) * FOLLOWS, (piece.y - py) * FOLLOWS);
    }

    public void createParticle() => throwDebris(0.5f, 0.2f, 30, 0.5f * speedParticle, 100);

    public void createParticleSmall() =>
        throwDebris(0.25f, 0.5f, 15, speedParticle, 50).renderComponent!.setAnim(BOSS_FINAL_BOSS_2_AMMO_ROUND_ANIM);

    BossFinal2Ammo throwDebris(float size, float falls, float spread, float speed, float width)
    {
        // One draw sets size, speed and place together: 0 gives a shard of double size with no
        // extra speed at one end of the mouth, 1 gives a single size with 5 more speed at the
        // other end. The angle takes a second draw.
        var chance = draw();
        // Both flags must be off before start() runs, or the shard would burst off at ten times
        // its speed and be held back from falling.
        var shard = new BossFinal2Ammo { speedUpOnStart = false, scaleUp = false };
        var view = shard.renderComponent!.animView;
        view.setScale(size + size * (1 - chance));
        view.rotation = MathFlash.random() * 360;
        view.addChildOnNewParent(layers.enemy2Visual);
        view.sendToBack();
        var angle = modelSide.getAngle() - spread + 2 * spread * draw();
        speed += 5 * chance;
        var physic = shard.physicComponent!;
        (physic.vx, physic.vy, physic.gravY) = (speed * MyMath.myCos(angle), speed * MyMath.mySin(angle), falls);
        var off = width * (2 * chance - 1);
        shard.setPos(px + off * MyMath.myCos(across), py + off * MyMath.mySin(across));
        return shard;
    }

    float draw() => BossMoves.draw(boss, num++);

    public void createCaterpillar()
    {
        const int beside = 25;
        var caterpillar = new BossFinal2Caterpillar();
        caterpillar.syncWithMusic(ModelSpawnEnum.BOSS_FINAL_BOSS_2_CATERPILLAR, boss);
        (caterpillar.speed, caterpillar.wiggleAngle, caterpillar.rotSpeed, caterpillar.rotationBase) = (5, 30, 4, modelSide.getAngle());
        // Set 25 off the middle of the piece, along the mouth. skipWarningTime() comes last, when
        // speed, direction and place are already given.
        caterpillar.setPos(piece.x + beside * MyMath.myCos(across), piece.y + beside * MyMath.mySin(across));
        caterpillar.skipWarningTime();
    }

    public void onCaterpillarOut()
    {
        effectShake.enabled = false;
        var squash = EffectSquash.addToActor(this);
        (squash.numRevolution, squash.xScaleMax, squash.yScaleMax) = (2, 0.1f, -0.1f);
        EffectFadeOut.addToActor(this, 10, 0xFFFFFF);
        // From here on update() follows the piece instead of dropping shards. The egg remains
        // until its ring destroys it.
        caterpillarGoingOut = false;
    }
}
