/*
 * Runs the boss of the elevator fight as one effect whose clip changes between the intro, the
 * waiting loop and the attacks. Public methods start an attack, and a static cue table then paces
 * it by the frames and labels of its clip. attack() puts a burn on the node of every lid in
 * danger, the cues set these burning in turn, and endLaser() takes them away. The burns look for
 * the hero in their own update. startIntro() comes first, and the end of its clip lets the map
 * start climbing.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The dividers: they measure the lids, jump after them, and climb. Their orders come from the song.</summary>
public class LogicMapCavern_Elevator_Boss : ActorComponent
{
    /// <summary>
    /// BEFORE is counted from a label, so the camera shakes 20 frames ahead of the first burn.
    /// HITS_WALL is a frame of the climbing clip.
    /// </summary>
    const int BEFORE = -20, HITS_WALL = 105, MOVES = 240, DEBRIS = 50, RUMBLE = 90, RUMBLE_ENDS = 120;
    const float BELOW = 200;

    static readonly Cues<LogicMapCavern_Elevator_Boss> INTRO = new(FX_ELEVATOR_BOSS_INTRO_ANIM, boss => boss.onEndIntro())
    {
        { "shake1", boss => boss.step(), Cue.OrPast },
        { "shake2", boss => boss.step(), Cue.OrPast },
        { "screamIn", boss => boss.scream(), Cue.OrPast },
        { "screamOut", boss => boss.endScream(), Cue.OrPast },
        { "onJump", boss => boss.logicMap.startScrollingfast(), Cue.OrPast },
        { "onLandOnWall", boss => boss.landOnWall(), Cue.OrPast },
    };

    static readonly Cues<LogicMapCavern_Elevator_Boss> LASER_RIGHT = sweep(FX_ELEVATOR_BOSS_ATTACK_LASER_RIGHT_ANIM);
    static readonly Cues<LogicMapCavern_Elevator_Boss> LASER_LEFT = sweep(FX_ELEVATOR_BOSS_ATTACK_LASER_LEFT_ANIM);

    static readonly Cues<LogicMapCavern_Elevator_Boss> LASER_LAST = new(FX_ELEVATOR_BOSS_ATTACK_LASER_LAST, boss => boss.onEndAttack())
    {
        { ("start1", BEFORE), boss => boss.shake(true), Cue.OrPast },
        // each lid is marked when the one before it is hit
        { "start1", boss => boss.stab(0), Cue.OrPast },
        { "end1", boss => boss.burns[0].end(), Cue.OrPast },
        { "start2", boss => boss.stab(1), Cue.OrPast },
        { "end2", boss => boss.burns[1].end(), Cue.OrPast },
        { "start3", boss => boss.burns[2].isBurning = true, Cue.OrPast },
        { "end3", boss => boss.endLaser(), Cue.OrPast },
    };

    static readonly Cues<LogicMapCavern_Elevator_Boss> CLIMB = new(FX_ELEVATOR_BOSS_ATTACK_BALL_ANIM, boss => boss.onEndAttack())
    {
        { HITS_WALL, boss => boss.hitWall(), Cue.OrPast },
    };

    readonly LogicMapCavern_Elevator logicMap;
    readonly LogicCamFollowMovieClip logicCam;
    readonly EffectShakeConstant shakeLaser;
    readonly LogicMapCavern_Elevator_RockAttackGroup logicRockGroup;
    public readonly GameEffect bossEffect;
    JukeboxSfxComponent? sfxFireLoop;
    EffectShakeConstant? effectShake;
    /// <summary>
    /// Replaced by each attack, in the order in which the lids burn. The cue tables index it, so a
    /// sweep needs two entries and the last laser three.
    /// </summary>
    LogicMapCavern_Elevator_Burn[] burns = [];
    bool wasRight;
    /// <summary>
    /// The height the boss belongs at, 0 or BELOW. It is set when a move begins, not when it ends,
    /// so AfterRewind() can go straight there.
    /// </summary>
    float restY;

    public bool isAttacking { get; private set; }
    FlashAnimationView view => bossEffect.renderComponent!.animView;

    public LogicMapCavern_Elevator_Boss(LogicMapCavern_Elevator map)
    {
        logicMap = map;
        bossEffect = GameEffect.createFx(CameraFlashContainers.instance.backgroundVisual, FX_ELEVATOR_BOSS_INTRO_ANIM, 0, 0);
        view.gotoAndStop(1);
        logicCam = map.actor!.addComponent(new LogicCamFollowMovieClip(view.anim!) { enabled = false });
        // One shake serves all the lasers and is switched on and off by shake(). Its force stays
        // at 15 once the last laser has lowered it.
        shakeLaser = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera, 30, 30);
        shakeLaser.enabled = false;
        logicRockGroup = new LogicMapCavern_Elevator_RockAttackGroup(map);
    }

    /// <summary>From the right and from the left in turn; the middle burns a little later.</summary>
    static Cues<LogicMapCavern_Elevator_Boss> sweep(ModelFlashAnimation row) => new(row, boss => boss.onEndAttack())
    {
        { ("start", BEFORE), boss => boss.shake(true), Cue.OrPast },
        { "start", boss => boss.burns[0].isBurning = true, Cue.OrPast },
        { "middle", boss => boss.burns[1].isBurning = true, Cue.OrPast },
        { "end", boss => boss.endLaser(), Cue.OrPast },
    };

    public void startIntro()
    {
        sfxFireLoop = JukeBox.playSoundLoop(SFX_YUB_EARTHQUAKE_LOOP, true);
        sfxFireLoop?.fadeTo(1, RUMBLE);
        INTRO.play(view, this);
        logicMap.logicElevator.swayIn(view.anim);
        // A clip without this child leaves the camera on the clip that logicCam was built with.
        if (view.anim?.getChildByName("camFollowMc") is MovieClip place) logicCam.visual = place;
        logicMap.lookWith(logicCam);
    }

    void step()
    {
        logicMap.shakeCam(45);
        JukeBox.playSound(SFX_YUB_PARADISE_ROCK_CRASH);
    }

    void scream()
    {
        effectShake = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 25, 0);
        JukeBox.playSound(SFX_YUB_TOWER_BOSS_EVIL_NOISE_01);
    }

    void endScream()
    {
        effectShake?.destroyAndRemoveFromActor();
        sfxFireLoop?.fadeToDestroy(RUMBLE_ENDS);
    }

    void landOnWall()
    {
        logicMap.logicParticle.enabled = true;
        JukeBox.playSound(SFX_YUB_PARADISE_ROCK_CRASH);
    }

    void onEndIntro()
    {
        idle();
        // The view is let go before the camera is put at the origin, so that logicCam can't pull
        // it away again.
        logicMap.lookWith(null);
        CameraFlash.mainCamera.setPos(0, 0);
        logicMap.startClimbing();
    }

    void idle() => view.setAnim(FX_ELEVATOR_BOSS_LOOP_ANIM);

    // attacks

    void attack(Cues<LogicMapCavern_Elevator_Boss> cues, params ReadOnlySpan<int> lids)
    {
        // on a slow machine the song is ahead of their arrival, which has to come to its end
        if (!logicMap.isFighting) return;
        // The burns of the attack before are ended while the array still holds them. After the
        // next lines nothing here could reach them.
        endLaser();
        isAttacking = true;
        burns = new LogicMapCavern_Elevator_Burn[lids.Length];
        for (var i = 0; i < lids.Length; i++) burns[i] = logicMap.add(new LogicMapCavern_Elevator_Burn(logicMap, logicMap.node(lids[i])));
        // Played last, because the cues index the burns made above.
        cues.play(view, this);
    }

    public void setRandomLaser()
    {
        // Flipped before it is read, so the first sweep comes from the right and burns lid 2, then
        // 1. The second burns 0, then 1. The middle is hit both times, and the free lid changes
        // sides.
        wasRight = !wasRight;
        if (wasRight) attack(LASER_RIGHT, 2, 1);
        else attack(LASER_LEFT, 0, 1);
    }

    public void setLazerAtkLast()
    {
        shakeLaser.shakeForceX = shakeLaser.shakeForceY = 15;
        attack(LASER_LAST, 2, 1, 0);
        // At first just lid 2 is marked. stab(0) burns it and marks lid 1, and stab(1) burns lid 1
        // and marks lid 0.
        burns[1].isSeen = burns[2].isSeen = false;
    }

    /// <summary>
    /// Needs a burn after i, which is why the third lid is lit by its own cue.
    /// </summary>
    void stab(int i) => burns[i].isBurning = burns[i + 1].isSeen = true;

    public void SetClimbAttack() => attack(CLIMB);
    public void AttackSingleRock() => logicRockGroup.create(true);
    public void AttackSingleArm() => logicRockGroup.create(false);

    void hitWall()
    {
        JukeBox.playSound(SFX_YUB_PARADISE_ROCK_CRASH);
        EffectShake.addToActor(CameraFlash.mainCamera, 75, 75);
        for (var i = 0; i < DEBRIS; i++) logicMap.logicParticle.createWallBurstOne();
        AttackSingleRock();
        AttackSingleRock();
    }

    void shake(bool b) => shakeLaser.enabled = b;

    void endLaser()
    {
        shake(false);
        foreach (var burn in burns) burn.end();
    }

    void onEndAttack()
    {
        isAttacking = false;
        idle();
    }

    /// <summary>Down with the lids, or back up.</summary>
    public void midSection(bool isBelow)
    {
        // Reads as (restY != 0) == isBelow, so it returns when the boss is there already. The
        // tween adds to the height, and a second call would add 200 again.
        if (restY != 0 == isBelow) return;
        var tween = EffectAddTween.addToActor(bossEffect, 0, isBelow ? BELOW : -BELOW);
        tween.easeFctY = EasingFloat.EaseInOutSine;
        tween.timerEaseY.waitMax = tween.timerEaseY.wait = MOVES;
        restY = isBelow ? BELOW : 0;
    }

    /// <summary>Somebody is hit: it climbs as if nothing had been.</summary>
    public void stopAttack()
    {
        endLaser();
        onEndAttack();
    }

    public void AfterRewind()
    {
        stopAttack();
        // The tween goes first, or it would keep adding to the height set below.
        bossEffect.destroyAndRemoveAllComponent<EffectAddTween>();
        bossEffect.py = restY;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        bossEffect.destroy();
        sfxFireLoop?.destroyAndRemoveFromActor();
        // It sits on the main camera, not on the boss, so it has to be removed by hand.
        shakeLaser.destroyAndRemoveFromActor();
    }
}

/// <summary>A lid that a needle is coming for. It is marked in the picture of the dividers, from its first frame.</summary>
public class LogicMapCavern_Elevator_Burn(LogicMapCavern_Elevator map, MetaMapNode node) : ElevatorAttack(map)
{
    /// <summary>
    /// The cues set both. isSeen alone makes the lid a threat, while isBurning starts the test for
    /// the hero.
    /// </summary>
    public bool isBurning, isSeen = true;
    bool hasMissed;

    public override bool threatens(MetaMapNode other) => isSeen && other == node;
    public void end() => destroyAndRemoveFromActor();

    public override void update()
    {
        base.update();
        if (!isBurning) return;
        if (isHeroOn(node)) hit();
        else if (!hasMissed) map.logicElevator.birdOf(node).animHit();
        // Set on the first burning update, hit or not. The bird is therefore struck once at most,
        // and not at all if the hero stood there at first, but the hero is looked for until the
        // burn ends.
        hasMissed = true;
    }
}
