/*
 * Moves one part of a ring and keeps its life. After construction init must run: it sets the
 * phases and, for a part with a collision actor, adds the collision and the slide. From then on
 * update steps the sway, slide, breathing and clip frames itself. Hits arrive through loseHP, and
 * the one that empties the life hides the clip, leaves an explosion and tells the foreground, if
 * there is one, to replace the part.
 */
namespace Qvx.Game;

/// <summary>One part of a ring: it comes, sways, breathes, and breaks when it is hit often enough.</summary>
public class LogicBoss2ForeGroundPart(BossFinal2 boss, MovieClip visual, int index, Actor? actorToAdddCollisionOn) : ActorComponent
{
    public const int HP = 6;
    /// <summary>
    /// Part 2 waits 100 before its intro. In steps of 4 from frame 1 the intro ends on 135 - 134 %
    /// 4 = 133, a frame that the steps do meet.
    /// </summary>
    const int INTRO = 135, BAR_FROM = 130, BETWEEN_INTROS = 50, BETWEEN_PHASES = 40, DEADLY = 9000, EXCITED = 10;
    /// <summary>It sways and slides twice as fast as its numbers say.</summary>
    const int STEPS = 2;
    const float SWAY = 25, CALMS_AFTER = 500, BAR_EASE = 0.1f;

    public readonly BossFinal2 boss = boss;
    public readonly MovieClip visual = visual;
    public readonly int index = index;
    public readonly ModelSide modelSide = sideOf(visual.name);
    /// <summary>
    /// Read before any swaying, so it keeps the place where the part was drawn.
    /// </summary>
    public readonly Point startPos = new(visual.x, visual.y);
    public readonly Actor? actorToAdddCollisionOn = actorToAdddCollisionOn;
    public readonly EffectRotateUI rotateUI = new() { visual = visual, xDistance = SWAY, yDistance = SWAY };
    public readonly EffectBreathingInScale breathe = new(visual);
    public readonly LogicGotoFrame gotoFrame = new(1, visual);
    public EffectGotoEaseOutUI? logicGoto { get; private set; }
    public LogicCollisionWithFullPowerPart? logicCollisionWithFullPower { get; private set; }
    public int hp = HP, hpMax = HP;
    /// <summary>Off where the ring itself places its parts.</summary>
    public bool isSwaying = true;

    /// <summary>The side that a part's name tells.</summary>
    public static ModelSide sideOf(string name)
    {
        // The order decides: a name that holds two sides gets the first one in this list.
        foreach (var side in (ReadOnlySpan<ModelSide>)[ModelSideEnum.UP, ModelSideEnum.DOWN, ModelSideEnum.LEFT, ModelSideEnum.RIGHT])
            if (name.Contains(side.nameStr))
                return side;
        return ModelSideEnum.NULL;
    }

    public void init()
    {
        // an orbit turns to its middle when it starts
        rotateUI.start();
        // Neighbours are 40 degrees apart: part 3 starts at 120, and part 9 is back at 0.
        rotateUI.rotX = rotateUI.rotY = index * BETWEEN_PHASES % 360;
        // Breathing runs a quarter turn ahead of the sway: part 7 has 280 there and 10 here.
        breathe.rot = (index * BETWEEN_PHASES + 90) % 360;
        // The scale at this moment becomes the one to breathe from, so it has to be set before
        // init.
        breathe.scaleStart = visual.scaleX;
        if (actorToAdddCollisionOn == null) return;
        logicCollisionWithFullPower = boss.addComponent(new LogicCollisionWithFullPowerPart(this, actorToAdddCollisionOn));
        logicGoto = new EffectGotoEaseOutUI { display = visual };
        moveTo(startPos);
    }

    public void setHpMax(int n) => hp = hpMax = n;
    public void setRotationSpeed(float v) => rotateUI.speedRotX = rotateUI.speedRotY = v;
    /// <summary>
    /// The numbers are copied, so the caller may go on using its point. A part without collision
    /// has no slide and stays.
    /// </summary>
    public void moveTo(Point place) => logicGoto?.gotoPos.copyFrom(place);
    /// <summary>Large steps stop on the last frame that they meet, or they would go to and fro around the end.</summary>
    public void startIntro() => CallbackTimerEffect.addWaitCallFctToActor(
        boss, () => gotoFrame.frame = INTRO - (INTRO - 1) % Math.Max(1, (int)gotoFrame.spd), index * BETWEEN_INTROS, true);

    public bool isDead() => hp < 1;
    /// <summary>
    /// Life may fall below zero, which counts as 0 here. The cast keeps the fraction: 3 of 6 gives
    /// 0.5.
    /// </summary>
    public float getHPPrct() => isDead() ? 0 : (float)hp / hpMax;
    public void killQuick() => loseHP(DEADLY);

    public void loseHP(int damage)
    {
        // A dead part takes no more hits, so it explodes only once.
        if (isDead() || destroyed) return;
        hp -= damage;
        if (isDead()) animDead();
    }

    void animDead()
    {
        if (logicCollisionWithFullPower != null) logicCollisionWithFullPower.enabled = false;
        var explosion = new FxBossFinal2ArmDie(visual);
        setInvisible();
        boss.logicBackground.fxForegroundTillItsOver?.replacePart();
        // In the round ring the explosion must be shifted by the boss's place; otherwise the
        // part's coordinates serve as they are.
        if (boss.logicBackground.fxForegroundTillItsOverRound == null) return;
        explosion.moveBy(boss.px, boss.py);
        explosion.refresh();
    }

    public void setInvisible()
    {
        // Without switching off autoSetVisible, gotoFrame could show the clip again.
        gotoFrame.autoSetVisible = visual.visible = false;
        gotoFrame.quickGoto(visual.totalFrames);
    }

    public override void update()
    {
        base.update();
        for (var i = 0; i < STEPS; i++)
        {
            if (isSwaying) rotateUI.update();
            if (isSwaying) logicGoto?.update();
        }
        breathe.update();
        gotoFrame.update();
        if (actorToAdddCollisionOn != null) showHp();
    }

    void showHp()
    {
        if (visual.getChildByName("hpMc") is not MovieClip frame) return;
        frame.alpha = visual.currentFrame < BAR_FROM ? 0 : 1;
        // The bar closes a tenth of the gap in each update: from 1 towards 0.5 it goes to 0.95,
        // then 0.905.
        if (frame.getChildByName("hpBarMc") is { } bar) bar.scaleX = bar.scaleY = bar.scaleX + (getHPPrct() - bar.scaleX) * BAR_EASE;
    }

    public void animHit()
    {
        excite(EXCITED);
        // It calms down to speed 1, whatever setRotationSpeed had given before the hit.
        if (actor is { destroyed: false } ring) CallbackTimerEffect.addWaitCallFctToActor(ring, () => excite(1), CALMS_AFTER, true);
    }

    void excite(float speed)
    {
        breathe.rotSpeed = speed;
        setRotationSpeed(speed);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        rotateUI.destroy();
        // The collision belongs to the boss, so it would outlive this part if it were not taken
        // off here.
        if (logicCollisionWithFullPower is { actor: not null }) logicCollisionWithFullPower.destroyAndRemoveFromActor();
    }
}
