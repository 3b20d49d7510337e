namespace Qvx.Game;

/// <summary>The raging head: it jumps about, throws beams and squares to both sides in turn, and carries a laser that turns.</summary>
public class Boss1HeadKarvosk : Spawn
{
    const int TILT = 30, BEAM_HEAD_START = 200, CALM_FACE = 1, JOLTED_FACE = 10, DAZED_FACE = 40, RAGING_FACE = 60;
    const float SMALLER = 0.25f;

    static readonly Messages<Boss1HeadKarvosk> MESSAGES = new()
    {
        { "DownShoot", (head, rest) => head.shootDown(rest.Length > 0 ? 15 : 8) },
        { "UpRecover", head => head.recover() },
        { "Up", head => head.rise() },
        { "BumpBottom", head => head.bump() },
        { "Rainbow", head => head.rainbow() },
        { "Shake", head => head.tremble() },
        { "Goto", (head, rest) => head.jumpTo(rest) },
        { "Lazer", head => head.startLaser() },
        { "HeadBang", head => head.headBang() },
        { "Karvosk", head => head.showFace(RAGING_FACE) },
        { "JumpBackToIdle", head => head.jumpBack() },
    };

    public bool shootLeft = true;
    public Boss1Lazer? lazer;
    public int particleCreated;

    FlashAnimationView view => renderComponent!.animView;

    public Boss1HeadKarvosk()
    {
        var enemies = GameScene.instance.enemyManager;
        enemies.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.BOSS_1_HEADONLY_ANIM);
        showFace(CALM_FACE);
        enemies.destroyAll<Boss1>();
        enemies.destroyAll<Boss1Spin>();
        setRandomPos();
        physicComponent = PhysicComponent.addToActor(this);
        enemies.destroyFirstXOfClass(1, typeof(Boss1HeadKarvosk));
        refresh();
    }

    public static Spawn create() => new Boss1HeadKarvosk();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);
    public override void receiveMessage(string text) => MESSAGES.receive(this, text);

    void showFace(int frame) => (view.anim?.getChildByName("faceMc") as MovieClip)?.gotoAndStop(frame);

    public override void update()
    {
        base.update();
        if (destroyed || lazer == null) return;
        if (lazer.destroyed)
        {
            lazer = null;
            return;
        }
        view.rotation = lazer.renderComponent!.animView.rotation;
        lazer.setPos(px, py - 20);
    }

    void turnToOtherSide()
    {
        view.rotation = shootLeft ? TILT : -TILT;
        shootLeft = !shootLeft;
    }

    void shootDown(int speed)
    {
        physicComponent!.vy = speed;
        py -= 15;
        var beam = shoot(shootLeft ? 0 : 180, 30);
        beam.renderComponent!.animView.scaleY = 2;
        BossMoves.blink(beam, 30);
        view.setScale(MathF.Max(view.scaleX - SMALLER, 1));
        BossMoves.blink(this, 5, 0.5f);
        spray(0, 0, shootLeft ? 180 : 0, 7 + (int)(8 * draw(0)));
        turnToOtherSide();
    }

    void recover()
    {
        py -= 50;
        showFace(JOLTED_FACE);
        EffectKickBack.addToActor(this, shootLeft ? 60 : -60, 0);
        turnToOtherSide();
    }

    void rise()
    {
        py -= 50;
        view.setScale(view.scaleX + SMALLER);
        EffectShake.addToActor(this, 0, 5 * view.scaleX);
    }

    void bump()
    {
        BossExplosions.addToActor(this, 25, () => 0);
        showFace(DAZED_FACE);
        float x = (int)CameraFlash.mainCamera.px, ground = (int)CameraFlash.mainCamera.boundsFOV.bottom;
        BossMoves.shockwaveChain(this, x, ground, true);
        BossMoves.shockwaveChain(this, x, ground, false);
        physicComponent!.vx = physicComponent.vy = 0;
        CameraEffectKickBackElastic.addToActor(CameraFlash.mainCamera.actorForTransform, 0, 40, 10);
        EffectShake.addToActor(this, 30, 30);
    }

    void rainbow()
    {
        for (var i = 0; i < 10; i++)
        {
            var angle = -18 * i;
            TimerBasedOnMusic.addWaitCallFctToActor(this, () => shoot(angle, 15), 100 * i);
        }
    }

    void tremble()
    {
        var shake = EffectShakeConstant.addToActorConstant(this, 30, 0);
        TimerBasedOnMusic.addWaitCallFctToActor(this, shake.destroyAndRemoveFromActor, 500);
    }

    void jumpTo(string[] rest)
    {
        if (rest.Length < 2) return;
        float x = FlashUtils.myParseFloat(rest[0]), y = FlashUtils.myParseFloat(rest[1]);
        var bounds = CameraFlash.mainCamera.boundsFOV;
        if (float.IsFinite(x) && float.IsFinite(y)) setPos(bounds.x + x, bounds.y + y);
    }

    void startLaser()
    {
        lazer = new Boss1Lazer();
        lazer.syncWithMusic(ModelSpawnEnum.BOSS_1_LAZER_ANIM, this);
        lazer.setPos(px, py - 20);
    }

    void headBang()
    {
        BossMoves.blink(this, 5, 0.5f);
        BossMoves.flash(5, 0.25f);
    }

    void jumpBack()
    {
        destroy();
        var next = new Boss1 { name = name };
        next.logicListen.name = name;
        next.receiveMessage("QuickShootArm");
    }

    Beam shoot(float angle, float radius)
    {
        var beam = new Beam();
        beam.syncWithMusic(ModelSpawnEnum.BEAM_ON_CAMEDGE, this);
        beam.setPos(px, py);
        (beam.angle, beam.scale) = (angle, radius / BeamBase.BASE_BEAM_RADIUS);
        beam.skipWarningTime();
        beam.metaSpawn.getTimeline().addTime(-BEAM_HEAD_START);
        beam.refresh();
        return beam;
    }

    void spray(float x, float y, float angle, int count)
    {
        for (; count > 0; count--)
        {
            var k = particleCreated++;
            BossMoves.throwSquare(
                (int)(px + x - 15 + 30 * draw(k)), (int)(py + y - 15 + 30 * draw(k + 1)),
                (int)(angle - 15 + 30 * draw(k + 2)), (int)(15 + 30 * draw(k + 3)));
        }
        BossMoves.flash(3, 0.25f);
    }
}

/// <summary>The raging head's laser: half a turn, and every hero on its way is hit.</summary>
public class Boss1Lazer : Spawn
{
    const int RADIUS = 30, REACH = 1200, HALF_TURN = 180;

    public readonly TweenNumberComponent tweenNumberRotation;

    public Boss1Lazer()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.BOSS_1_LASER_ANIM);
        tweenNumberRotation = TweenNumberComponent.addToActor(this);
        setRandomPos();
    }

    public static Spawn create() => new Boss1Lazer();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.boundsFOV.y + 100);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        // twice as fast as its time would allow
        tweenNumberRotation.ease = HALF_TURN / MathF.Max(1, m.getTimeline().outroAsNumber() / 30);
    }

    public override void onWarningTimeComplete() => tweenNumberRotation.gotoValue = HALF_TURN;
    public override void onOutroTimeComplete() => destroy();

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var angle = renderComponent!.animView.rotation = tweenNumberRotation.value;
        // it is too fast to be shown a step late
        renderComponent.refresh();
        if (timeline.isWarningTimeComplete())
            CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, RADIUS, MyMath.myCos(angle) * REACH, MyMath.mySin(angle) * REACH);
    }
}
