namespace Qvx.Game;

/// <summary>How squares leave a boss: the keys of their draws grow with each one, and a key of 0 is always the same draw.</summary>
public readonly record struct Spray(int Count, int SpeedKey, int XKey, int YKey, int AngleKey, float Spread, float Weight, bool HasShadow = true);

/// <summary>What several bosses do. All chance comes from the boss and a key, so that all players see the same.</summary>
public static class BossMoves
{
    /// <summary>The tint of a boss that is hit: its crimson turns as bright as a strike, and its eyes stay eyes.</summary>
    public const uint HIT = 0xBF7088;
    const int WHITE = 0xFFFFFF, SLOWEST_BLINK = 20;
    const float GLOW = 0.3f;
    const int SLOWEST = 15, FASTER = 30, WIDE = 30;

    /// <summary>A random number that is the same on every player's machine; each choice takes another key.</summary>
    public static float draw(Spawn boss, int key) => MyMath.randomFromMetaSpawn(boss.metaSpawn, key);

    /// <summary>For what differs by difficulty: nothing is easier than normal.</summary>
    public static T byDifficulty<T>(T normal, T hard, T expert)
    {
        var difficulty = MetaGameProgress.instance.modelGameDifficulty;
        return difficulty.isEquals(ModelGameDifficultyEnum.EXPERT) ? expert : difficulty.isEquals(ModelGameDifficultyEnum.HARD) ? hard : normal;
    }

    /// <summary>For what differs on the hard difficulty alone.</summary>
    public static T onHard<T>(T usual, T hard) => byDifficulty(usual, hard, usual);

    /// <summary>A square that flies where it is thrown, and nowhere else.</summary>
    public static Square throwSquare(float x, float y, float angle, float speed)
    {
        var square = Square.create();
        square.setPos(x, y);
        square.physicComponent!.vx = MyMath.myCos(angle) * speed;
        square.physicComponent.vy = MyMath.mySin(angle) * speed;
        square.prctChanceToAim = 0;
        square.showAppearFx = false;
        return square;
    }

    /// <summary>A fan of squares out of a place beside the boss. They fall back.</summary>
    public static void spray(Spawn boss, float x, float y, float angle, Spray spray)
    {
        for (var i = 0; i < spray.Count; i++)
        {
            var speed = SLOWEST + FASTER * draw(boss, i * spray.SpeedKey);
            var square = throwSquare(
                boss.px + x - WIDE / 2f + WIDE * draw(boss, i * spray.XKey),
                boss.py + y - WIDE / 2f + WIDE * draw(boss, i * spray.YKey),
                angle - spray.Spread + 2 * spray.Spread * draw(boss, i * spray.AngleKey),
                (int)speed);
            square.physicComponent!.gravY = speed / spray.Weight;
            if (!spray.HasShadow) square.shadowRender.animShadowView.setAnim(ModelFlashAnimationEnum.NULL);
        }
    }

    /// <summary>Red shots into all directions. What fires them is gone at once.</summary>
    public static void ring(Actor from, int count, float velocity, float firstAngle)
    {
        var weapon = WeaponCircleComponent.addWeaponCircleToActor(from);
        (weapon.ammoNum, weapon.circleVelocity, weapon.rotOffset) = (count, velocity, firstAngle);
        weapon.shoot(0, 0);
        weapon.destroyAndRemoveFromActor();
    }

    /// <summary>Shockwaves run along the ground from a place, one every 50 ms, until they have left the view. As a rule each is a little ahead.</summary>
    public static void shockwaveChain(Spawn boss, float x, float y, bool isLeftward, bool isAhead = true, ShockwaveMark? mark = null)
    {
        const int step = 100, climb = -50, beyond = 100, headStart = 100;
        var view = CameraFlash.mainCamera.boundsFOV;
        var way = isLeftward ? x - (view.x - beyond) : view.right + beyond - x;
        // the first one outside is planted, too
        var count = Math.Max(0, (int)MathF.Ceiling(way / step)) + 1;
        new ShockwaveLine(boss, count, isLeftward ? -step : step, climb, isAhead ? plantAhead : plant, mark).setPos(x, y);

        static void plant(ShockwaveLine line, float x, float y) => BombShockwavePart.strikeNow(line, ModelSideEnum.DOWN, x, y);

        static void plantAhead(ShockwaveLine line, float x, float y)
        {
            var part = BombShockwavePart.strikeNow(line, ModelSideEnum.DOWN, x, y);
            part.metaSpawn.getTimeline().addTime(-headStart);
            part.refresh();
        }
    }

    /// <summary>A new form can be seen before it hurts.</summary>
    public static void wake(Spawn boss, params LogicDoCollisionWithRenderChild[] bodies) => boss.addComponent(new BossWakes(bodies));

    /// <summary>A small burst, half as fast as a hero's.</summary>
    public static GameEffectPlayOnce spark(DisplayObjectContainer layer, float x, float y)
    {
        var burst = GameEffectPlayOnce.createStaticFx(layer, ModelFlashAnimationEnum.HERO_DASH_ANIM, x, y);
        burst.renderComponent!.animView.fps = 30;
        return burst;
    }

    public static void flash(int steps, float from = 1) => EffectFlashColor.create2(WHITE, steps, from);
    public static void shakeCamera(float force) => EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, force, force);
    public static void kickCamera(float down) => CameraEffectKickBackElastic.addToActor(CameraFlash.mainCamera.actorForTransform, 0, down, 10);

    /// <summary>Whitens and clears again.</summary>
    public static void blink(Actor boss, int steps, float from = 1)
    {
        // one at a time, and a glow for calm players: a whole boss that flickers hurts eyes
        if (AppearLooks.isCalm) from *= GLOW;
        if (boss.getComponent<EffectFadeOut>() == null) EffectFadeOut.addToActorWithPrct(boss, Math.Max(steps, SLOWEST_BLINK), WHITE, from);
    }

    /// <summary>Swells and shrinks once.</summary>
    public static void squashOnce(Actor boss, DisplayObject? part, float x, float y, float speed)
    {
        if (part == null) return;
        var squash = EffectSquashUI.addToActorWithSpecificDisplayObjAndRevolution(boss, part, 1);
        (squash.speedRot, squash.xScaleMax, squash.yScaleMax) = (speed, x, y);
    }
}

/// <summary>Bursts around a boss, two every 50 ms of the music.</summary>
public class BossExplosions(Spawn boss, int ticks, Func<int> nextKey) : ActorComponent
{
    const int PAUSE = 50, PER_TICK = 2, FPS = 30;

    readonly float begin = boss.timeline.getTimeMs();
    int done;

    public static BossExplosions addToActor(Spawn boss, int ticks, Func<int> nextKey) => boss.addComponent(new BossExplosions(boss, ticks, nextKey));

    public override void update()
    {
        base.update();
        for (; done < ticks && boss.timeline.getTimeMs() - begin >= done * PAUSE; done++)
            for (var i = 0; i < PER_TICK; i++) explode(nextKey());
        if (done == ticks) destroyAndRemoveFromActor();
    }

    void explode(int key)
    {
        var burst = RenderComponent.addToActorAndRemoveOnEnd(boss, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM);
        burst.animView.fps = FPS;
        (burst.xVisualOffset, burst.yVisualOffset) = place(boss, key);
    }

    /// <summary>Somewhere around, but never in the middle.</summary>
    public static (float X, float Y) place(Spawn boss, int key) => (around(boss, key), around(boss, key + 2));

    static float around(Spawn boss, int key) => -50 + 100 * BossMoves.draw(boss, key) + (BossMoves.draw(boss, key + 1) < 0.5f ? -100 : 100);
}

/// <summary>Pale and harmless for a moment. Parts that its art brings meanwhile would hurt, so they are told in every step.</summary>
public class BossWakes : ActorComponent
{
    const int STEPS = 24;
    const float ASLEEP = 0.4f;

    readonly LogicDoCollisionWithRenderChild[] bodies;
    int left = STEPS;

    public BossWakes(LogicDoCollisionWithRenderChild[] bodies)
    {
        this.bodies = bodies;
        show(ASLEEP, false);
    }

    public override void update()
    {
        base.update();
        if (--left > 0)
        {
            show(ASLEEP, false);
            return;
        }
        show(1, true);
        destroyAndRemoveFromActor();
    }

    void show(float alpha, bool hurts)
    {
        foreach (var body in bodies)
        {
            body.enabled = hurts;
            if (body.renderToAnalyse.animView.anim is not { } clip) continue;
            clip.alpha = alpha;
            // the parts of a new pose would come only as it is drawn
            clip.ConstructFrame();
            clip.SetVisualColEnabledRecur(hurts);
        }
    }
}
