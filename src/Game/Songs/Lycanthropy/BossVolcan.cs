/*
 * Runs a boss by text messages from its song. Each message picks a method through MESSAGES, which
 * plays a Cues set or a looping pose, and the callbacks of the Cues make the waves, splashes and
 * follow-up attacks at set frames. Movement comes from components: physics, rebound on walls and a
 * float on the water, with ride switching physics and float together. As a laser it hangs above
 * the water with both off, until fall plays and its callback puts it back on the surface. While it
 * wiggles, LogicBossVolcanWiggleParticle may throw spikes to both sides.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A wax ladle that rides on what it has spilt. It slides along the surface, dives and bursts out, and turns into a laser when its song says so.
/// </summary>
public class BossVolcan : Spawn
{
    /// <summary>
    /// FLOATS_AT is a height and LASER_ABOVE a distance above the camera's start; JUMPS_AT and
    /// LANDS_AT are frames of the dives, ROUND_AFTER is a wait after landing.
    /// </summary>
    const int FLOATS_AT = 300, LASER_ABOVE = 260, FROM_EDGES = 100, JUMPS_AT = 30, LANDS_AT = 83, ROUND_AFTER = 20;
    const int WHITE = 0xFFFFFF;

    /// <summary>
    /// Ties each animation to the calls that its frames set off. ^3 counts from the end, so it
    /// follows the length of the animation. The second set of a pair is the one for isCalm.
    /// </summary>
    static readonly Cues<BossVolcan>
        INTRO = new(FX_BOSS_VOLCAN_INTRO_2_ANIM) { { 10, onIntro } },
        INTRO_BOSS = new(FX_BOSS_VOLCAN_INTRO_BOSS_ANIM) { { 10, onIntro } },
        SPAWN_LAVA = new(FX_BOSS_VOLCAN_JUMP_SPAWN_LAVA_ANIM), TO_LASER = new(FX_BOSS_VOLCAN_TO_LASER_ANIM),
        FALL = new(FX_BOSS_VOLCAN_LASER_SHOOT_FALL_ANIM) { { ^3, onFallBig } }, FALL_CALM = new(FX_BOSS_VOLCAN_LASER_SHOOT_FALL_PM_ANIM) { { ^3, onFallBig } },
        BURST = dive(FX_BOSS_VOLCAN_JUMP_BURST_WATER_ANIM, onLandInWater), BURST_CALM = dive(FX_BOSS_VOLCAN_JUMP_BURST_WATER_PM_ANIM, onLandInWater),
        BURST_BOSS = dive(FX_BOSS_VOLCAN_JUMP_BURST_WATER_BOSS_ANIM, onLandInWaterBoss),
        BURST_BOSS_CALM = dive(FX_BOSS_VOLCAN_JUMP_BURST_WATER_BOSS_PM_ANIM, onLandInWaterBoss),
        FROM_WATER = dive(FX_BOSS_VOLCAN_JUMP_BURST_WATER_BOSS_FROM_WATER_ANIM, onLandInWaterBoss),
        FROM_WATER_CALM = dive(FX_BOSS_VOLCAN_JUMP_BURST_WATER_BOSS_FROM_WATER_PM_ANIM, onLandInWaterBoss);

    /// <summary>
    /// Most entries only pick a pose. "move" keeps the direction and changes the speed: with vx at
    /// -3 a speed of 5 gives -5, and from a standstill it goes right. The last argument of the
    /// wiggles says whether spikes are shed.
    /// </summary>
    static readonly Messages<BossVolcan> MESSAGES = new()
    {
        { "intro", ladle => ladle.surface(INTRO, 1.25f) },
        { "mid", ladle => ladle.surfaceAsBoss() },
        { "idleBoss", ladle => ladle.idle() },
        { "move", (BossVolcan ladle, float speed) => ladle.physic.vx = ladle.physic.vx < 0 ? -speed : speed },
        { "bump", ladle => ladle.bump() },
        { "bumpBoss", ladle => ladle.bumpBoss() },
        { "wiggle", ladle => ladle.wiggle(FX_BOSS_VOLCAN_WIGGLE_2_ANIM, true) },
        { "wiggleBoss", ladle => ladle.wiggleBoss(FX_BOSS_VOLCAN_WIGGLE_BOSS_ANIM, false) },
        { "wiggleBossFast", ladle => ladle.wiggleBoss(FX_BOSS_VOLCAN_WIGGLE_BOSS_FAST_ANIM, true) },
        { "goInWater", ladle => ladle.goInWater(BURST, BURST_CALM) },
        { "goInWaterBoss", ladle => ladle.goInWater(BURST_BOSS, BURST_BOSS_CALM) },
        { "goInWaterBoss2", ladle => ladle.goInWater(FROM_WATER, FROM_WATER_CALM) },
        { "spawnLava", ladle => ladle.play(SPAWN_LAVA) },
        { "laser", ladle => ladle.becomeLaser() },
        { "fall", ladle => ladle.fall() },
    };

    /// <summary>
    /// Off until a wiggle that sheds turns it on; play and idle turn it off again.
    /// </summary>
    public readonly LogicBossVolcanWiggleParticle logicWiggle;
    public readonly LogicReboundOnWalls logicRebound;
    public readonly LogicStayOnTopOfWaterBossVolcan logicStayOnStop;
    public readonly LogicBossVolcanWiggleWaterIfMoving logicWiggleWater;
    /// <summary>At rest for as long as nobody gives it a goal.</summary>
    public readonly EffectRotateWithTween effectRotateTween;

    FlashAnimationView view => renderComponent!.animView;
    PhysicComponent physic => physicComponent!;
    static CameraFlash camera => CameraFlash.mainCamera;

    public BossVolcan()
    {
        var enemies = GameScene.instance.enemyManager;
        enemies.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemy2Visual, EMPTY);
        setPos(0, FLOATS_AT);
        logicWiggle = addComponent(new LogicBossVolcanWiggleParticle { enabled = false });
        logicRebound = addComponent(new LogicReboundOnWalls());
        // Narrows the walls by 100 on either side: the left edge moves in, and the width loses
        // both margins.
        logicRebound.bounds.x += FROM_EDGES;
        logicRebound.bounds.width -= 2 * FROM_EDGES;
        logicStayOnStop = addComponent(new LogicStayOnTopOfWaterBossVolcan());
        physicComponent = PhysicComponent.addToActor(this);
        logicWiggleWater = addComponent(new LogicBossVolcanWiggleWaterIfMoving());
        effectRotateTween = addComponent(new EffectRotateWithTween());
        effectRotateTween.tween.gotoValue = 0;
        enemies.destroyFirstXOfClass(1, typeof(BossVolcan));
    }

    public static Spawn create() => new BossVolcan();

    /// <summary>Its song says where it is, or it stays.</summary>
    public override void setRandomPos() { }

    public override void receiveMessage(string text) => MESSAGES.receive(this, text);

    static bool isCalm => AppearLooks.isCalm;

    // poses

    void play(Cues<BossVolcan> cues)
    {
        cues.play(view, this);
        // A pose played from cues ends the shedding, so a dive or a fall doesn't go on throwing
        // spikes.
        logicWiggle.enabled = false;
    }

    void appear(Cues<BossVolcan> cues, float scale)
    {
        play(cues);
        view.setScale(scale);
        physic.vx = 0;
        setPos(0, FLOATS_AT);
    }

    void surface(Cues<BossVolcan> cues, float scale)
    {
        appear(cues, scale);
        logicStayOnStop.fakeWaveMedium();
    }

    void surfaceAsBoss()
    {
        surface(INTRO_BOSS, 2);
        // The laser pose switches physics and float off, so they are switched on again in case it
        // came before.
        ride(true);
    }

    /// <summary>
    /// Shared by both intros. As onFallBig plays INTRO_BOSS too, this splash comes once more after
    /// a fall.
    /// </summary>
    static void onIntro(BossVolcan ladle)
    {
        ladle.logicStayOnStop.animSplash();
        ladle.logicStayOnStop.fakeWaveMedium();
    }

    void ride(bool isRiding) => physic.enabled = logicStayOnStop.enabled = isRiding;

    void idle()
    {
        // Goes round play, so looping and shedding have to be set here by hand.
        renderComponent!.setAnimFromBeginning(FX_BOSS_VOLCAN_IDLE_ANIM);
        view.isLooping = true;
        physic.vx = 0;
        logicWiggle.enabled = false;
    }

    void bump()
    {
        // Upwards, as y grows downwards.
        physic.vy = -15;
        logicStayOnStop.fakeWaveSmall();
    }

    void bumpBoss()
    {
        bump();
        // Lighter than the gravity of 1 that wiggle sets, so the hop is longer; it holds until the
        // next wiggle.
        physic.gravY = 0.5f;
    }

    void wiggle(ModelFlashAnimation look, bool sheds)
    {
        renderComponent!.setAnim(look);
        view.isLooping = true;
        view.gotoAndPlay(6);
        physic.gravY = 1;
        // Only the float is switched on here; physics stays as ride last left it.
        logicStayOnStop.enabled = true;
        logicWiggle.enabled = sheds;
    }

    void wiggleBoss(ModelFlashAnimation look, bool sheds)
    {
        wiggle(look, sheds);
        animStretch();
    }

    void animStretch()
    {
        // Starts at 2.5 and shrinks to 2, the scale that surfaceAsBoss gives. The two have to
        // match, or the boss would be left at another size.
        var stretch = EffectScaleBackTo1.addToActor(this, 2.5f, 2.5f);
        stretch.scaleGotoX = stretch.scaleGotoY = 2;
        BossMoves.blink(this, 30, 0.5f);
    }

    // dives

    static Cues<BossVolcan> dive(ModelFlashAnimation look, Action<BossVolcan> onLand) => new(look) { { JUMPS_AT, onJump }, { LANDS_AT, onLand } };

    void goInWater(Cues<BossVolcan> dive, Cues<BossVolcan> calmDive)
    {
        play(isCalm ? calmDive : dive);
        // Stops the slide, so that it dives and lands on the spot. The waves and the round come
        // from the callbacks of the cues.
        physic.vx = 0;
    }

    static void onJump(BossVolcan ladle) => ladle.logicStayOnStop.fakeWaveMedium();
    static void onLandInWaterBoss(BossVolcan ladle) => ladle.logicStayOnStop.landInWater();

    static void onLandInWater(BossVolcan ladle)
    {
        onLandInWaterBoss(ladle);
        // Only the plain dive sends a round after it; the boss dives just land.
        CallbackWaitEffect.addWaitCallFctToActor(ladle, ladle.creatRound, ROUND_AFTER);
    }

    /// <summary>
    /// Counts up before use, so the first round gets child 1 of the meta spawn and later ones get
    /// numbers of their own.
    /// </summary>
    int rounds;

    /// <summary>
    /// Runs after the wait, so it takes px as it is then, at the bottom edge of the view.
    /// </summary>
    void creatRound() => new BossVolcanRoundAtk { metaSpawn = metaSpawn.child(++rounds) }.setPos(px, camera.boundsFOV.bottom);

    // above

    void becomeLaser()
    {
        play(TO_LASER);
        physic.stopMovement();
        // Without this, gravity and the water would pull it from the place set next.
        ride(false);
        setPos(0, camera.startingPos.y - LASER_ABOVE);
    }

    /// <summary>
    /// Sets the place again, so it falls from the same height whatever came before. Physics and
    /// float are left alone here; onFallBig switches them on near the end of the animation.
    /// </summary>
    void fall()
    {
        setPos(0, camera.startingPos.y - LASER_ABOVE);
        play(isCalm ? FALL_CALM : FALL);
        physic.vx = 0;
    }

    static void onFallBig(BossVolcan ladle)
    {
        // Brings it back to the surface at boss scale. appear sets the place first, then ride lets
        // physics and float take over from there.
        ladle.appear(INTRO_BOSS, 2);
        ladle.ride(true);
        for (var i = 0; i < 2; i++) ladle.logicStayOnStop.fakeWaveBig();
        EffectFlashColor.create(WHITE, 5);
        ladle.logicStayOnStop.animSplash();
    }
}

/// <summary>While it wiggles, it sheds a spike to either side.</summary>
public class LogicBossVolcanWiggleParticle : ActorComponent
{
    readonly SimpleTimer simpleTimer = new() { waitMax = 7 };
    /// <summary>
    /// Running index for BossMoves.draw. A shot uses two numbers and a pair four, and it isn't
    /// reset between wiggles.
    /// </summary>
    public int offset;

    BossVolcan boss => (BossVolcan)actor!;

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        shoot(-1);
        shoot(1);
    }

    void shoot(int side)
    {
        // A draw of 0 gives -45 degrees, 0.5 gives 0 and 1 gives 45. The angle takes its number
        // before the speed, so swapping the two lines would change the pattern.
        var angle = 90 * BossMoves.draw(boss, offset++) - 45;
        var speed = 2 * BossMoves.draw(boss, offset++) + BossMoves.byDifficulty(2, 4, 6);
        var spike = RoundSpikes.throwFrom(boss.px, boss.py, BossMoves.byDifficulty(15, 25, 35));
        spike.hasFxOnStart = true;
        spike.physicComponent!.vx = side * speed * MyMath.myCos(angle);
        // The 3 taken off lifts the throw: at angle 0 the spike still rises at 3, while side only
        // mirrors it from left to right.
        spike.physicComponent.vy = speed * MyMath.mySin(angle) - 3;
    }
}
