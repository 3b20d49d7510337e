/*
 * Surrounds the press with rings of parts, one kind for the second fight and two for the third. A
 * subclass first fills allChild from its clip, then hoverInit() makes one part with life for each
 * child, in the same order. Speed changes pass through a tween that update() hands on to the parts
 * and to the sway of the press. Damage to the press itself comes in through loseHPOnPart(), and
 * getHpPrct() gives back the life left. Several components of a ring hang on the boss, so
 * destroy() must take them off again.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A ring of parts around the press, drawn as one clip. Each part moves by itself, and can be broken in the third fight.</summary>
public abstract class BossFinal2Ring : GameEffect
{
    const int SHAKE = 20, LATEST_SHAKE = 50, BETWEEN_DEATHS = 2;
    const float SWAY = 25, BREATH = 1.5f;

    public readonly BossFinal2 boss;
    public readonly List<MovieClip> allChild = [];
    public readonly List<LogicBoss2ForeGroundPart> allParts = [];
    /// <summary>How fast everything sways.</summary>
    public readonly TweenNumberComponent tweenNumberSpeedRotation = new() { value = 1, gotoValue = 1, ease = 0.1f };
    public readonly List<BossFinal2PogEgg> allEggs = [];
    /// <summary>The press sways and breathes with its ring.</summary>
    public EffectRotate? bossRotate { get; private set; }
    public EffectBreathingInScale? bossBreath { get; private set; }

    /// <summary>
    /// Counts the draws of loseHPOnPart(), so that each blow gets its own.
    /// </summary>
    int blows;

    protected BossFinal2Ring(BossFinal2 boss, DisplayObjectContainer layer, ModelFlashAnimation look)
    {
        this.boss = boss;
        renderComponent = RenderComponent.addToActor(this, layer, look);
        for (var child = clip?.firstChild; child != null; child = child.nextSibling) child.visible = true;
    }

    protected FlashAnimation? clip => renderComponent!.animView.anim;

    /// <summary>"childMc0", "childMc1" and so on, up to the first that is missing.</summary>
    protected void collectNumbered()
    {
        while (clip?.getChildByName("childMc" + allChild.Count) is MovieClip child) allChild.Add(child);
    }

    /// <summary>Whoever carries the circles that can be hit; without one the parts cannot be broken.</summary>
    protected void hoverInit(Actor? carrier, int hp)
    {
        // allChild must be complete by now, as children added later get no part. The index handed
        // over is the same in both lists.
        for (var i = 0; i < allChild.Count; i++)
        {
            var part = addComponent(new LogicBoss2ForeGroundPart(boss, allChild[i], i, carrier));
            part.init();
            part.setHpMax(hp);
            allParts.Add(part);
        }
    }

    protected void takeBossAlong()
    {
        // The sway is a component of the boss and outlives the ring unless removed, while the
        // breathing belongs to the ring and only moves the boss.
        bossRotate = EffectRotate.addToActorAdvanced(boss, SWAY, SWAY, 1, 1);
        bossBreath = addComponent(new EffectBreathingInScale(null) { actorToMove = boss, rotSpeed = BREATH });
    }

    public void letGoOfBoss()
    {
        if (bossRotate is not { enabled: true }) return;
        // The offset of the sway is taken back before it is switched off, or the press would stay
        // where the last swing left it. A second call does nothing.
        bossRotate.cancelPreviousChanges();
        bossRotate.enabled = false;
    }

    public override void start()
    {
        base.start();
        boss.addComponent(tweenNumberSpeedRotation);
    }

    public override void update()
    {
        base.update();
        // Parts are told of the speed only while the tween moves.
        if (destroyed || !tweenNumberSpeedRotation.hasChanged) return;
        var speed = tweenNumberSpeedRotation.value;
        foreach (var part in allParts) part.setRotationSpeed(speed);
        if (bossRotate != null) bossRotate.speedRotX = bossRotate.speedRotY = speed;
    }

    public virtual void setSpeed(float speed) => tweenNumberSpeedRotation.gotoValue = speed;

    public void pulse()
    {
        // Each child waits a random time of its own below 50, so the ring ripples instead of
        // jolting as one.
        foreach (var child in allChild)
            CallbackTimerEffect.addWaitCallFctToActor(this, () => EffectShakeUI.addToActor(this, child, SHAKE, SHAKE), MathFlash.random() * LATEST_SHAKE, true);
    }

    public void animIntro()
    {
        foreach (var part in allParts) part.startIntro();
    }

    /// <summary>Whatever hits the press itself hits the outermost part, at one end or at the other.</summary>
    public void loseHPOnPart(int damage)
    {
        // The first and the last living part: of five with numbers 0 and 4 dead, these are 1 and
        // 3. With all dead both are -1 and the blow is lost.
        int right = allParts.FindIndex(part => !part.isDead()), left = allParts.FindLastIndex(part => !part.isDead());
        if (right < 0) return;
        // If only part 0 lives, left is 0 and no draw is used. Otherwise a draw below 0.5 hits the
        // last living part, and any other the first.
        allParts[left > 0 && BossMoves.draw(boss, ++blows) < 0.5f ? left : right].loseHP(damage);
    }

    public void killRest()
    {
        var wait = 0;
        foreach (var part in allParts)
        {
            // Dead parts are passed over without adding to the wait, so three living ones die at
            // 0, 2 and 4. The waits hang on the boss, not on the ring.
            if (part.isDead()) continue;
            CallbackWaitEffect.addWaitCallFctToActor(boss, part.killQuick, wait);
            wait += BETWEEN_DEATHS;
        }
    }

    public virtual void animHit()
    {
        foreach (var part in allParts) part.animHit();
    }

    public virtual float getHpPrct()
    {
        var sum = 0f;
        foreach (var part in allParts) sum += part.getHPPrct();
        // The mean over the whole list, broken parts included. An empty ring gives 0 instead of
        // dividing by zero.
        return allParts.Count == 0 ? 0 : sum / allParts.Count;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        bossRotate?.destroyAndRemoveFromActor();
        tweenNumberSpeedRotation.destroyAndRemoveFromActor();
        // Eggs are actors of their own, and nothing else here would end them along with the ring.
        foreach (var egg in allEggs)
            if (!egg.destroyed)
                egg.destroy();
    }
}

/// <summary>The second fight: a frame of blades that cannot be broken. Eggs hatch from it, and slime drips from it.</summary>
public class BossFinal2Foreground : BossFinal2Ring
{
    const int BLINK = 60;

    public readonly LogicBossFinal2SlugParticleEmitter logicSlugParticle;

    public BossFinal2Foreground(BossFinal2 boss) : base(boss, CameraFlashContainers.instance.enemy2Visual, BOSS_FINAL_BOSS_2_FOREGROUND_INTRO_ANIM)
    {
        for (var child = clip?.firstChild; child != null; child = child.nextSibling)
            if (child is MovieClip part)
                allChild.Add(part);
        // The clip holds its pieces in any order; sorted by angle, neighbours in the list are
        // neighbours on the frame.
        allChild.Sort((one, two) => around(one).CompareTo(around(two)));
        hoverInit(null, LogicBoss2ForeGroundPart.HP);
        takeBossAlong();
        logicSlugParticle = new LogicBossFinal2SlugParticleEmitter(this);
    }

    /// <summary>Clockwise, from below.</summary>
    static float around(DisplayObject child)
    {
        // A child straight above the middle, with y negative, gives 0, one to the right 90, below
        // 180 and to the left 270. Results below 0 are lifted by 360 to keep the order whole.
        var angle = MathFlash.atan2(-child.y, -child.x) / MathFlash.PI * 180 - 90;
        return angle < 0 ? angle + 360 : angle;
    }

    public override void start()
    {
        base.start();
        boss.addComponent(logicSlugParticle);
        // Attached but silent until startSlug() enables it.
        logicSlugParticle.enabled = false;
    }

    public override void setSpeed(float speed)
    {
        base.setSpeed(speed);
        logicSlugParticle.setSpeed(speed);
    }

    public void startSlug() => logicSlugParticle.enabled = true;

    /// <summary>
    /// Null for a missing name and also for a hidden piece. As an egg hides its piece, no second
    /// one hatches in the same place.
    /// </summary>
    MovieClip? visiblePart(string name) => clip?.getChildByName(name) is MovieClip { visible: true } part ? part : null;

    public void blinkToPopEgg(string name)
    {
        // After blinking, the piece is looked up by name again, since it may have been hidden in
        // the meantime.
        if (visiblePart(name) is { } part)
            EffectBlinking.addToActorWithSpecificMc(this, part, BLINK, 0xFFFFFF).callbackOnEnd = new Callback(() => popEggByName(name));
    }

    public void popEggByName(string name)
    {
        var side = LogicBoss2ForeGroundPart.sideOf(name);
        // The egg opens away from the side in its name, towards the view. A name without a side
        // counts as up and so gives its opposite.
        if (visiblePart(name) is { } part) popEgg(part, (side.isNull ? ModelSideEnum.UP : side).getOpposite());
    }

    public void popEgg(MovieClip child, ModelSide side)
    {
        if (allParts.Find(part => part.visual == child) is { } part) allEggs.Add(new BossFinal2PogEgg(boss, part, side));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The emitter has an actor only once start() has run; a ring destroyed earlier has nothing
        // to take off.
        if (logicSlugParticle.actor != null) logicSlugParticle.destroyAndRemoveFromActor();
    }
}

/// <summary>The third fight begins with an arch of parts. Where one breaks, the others close up towards both ends.</summary>
public class BossFinal2ForegroundTillItsOver : BossFinal2Ring
{
    const int PART_HP = 6, SECOND_HALF = 13;

    public BossFinal2ForegroundTillItsOver(BossFinal2 boss) : base(boss, CameraFlashContainers.instance.backFxVisual, BOSS_FINAL_BOSS_2_FOREGROUND_INTRO_2_ANIM)
    {
        collectNumbered();
        hoverInit(this, BossFinal2.hpFor(PART_HP));
        takeBossAlong();
    }

    public void replacePart()
    {
        // Living parts first close up towards the beginning; then those from 13 on are sent
        // towards the end instead. With 26 parts and number 3 broken, 4 to 12 move to places 3 to
        // 11, while 13 to 25 keep theirs. Broken parts must stay in the list, because their
        // startPos still serves as a place.
        var place = 0;
        foreach (var part in allParts)
            if (!part.isDead())
                part.moveTo(allParts[place++].startPos);
        place = allParts.Count - 1;
        for (var i = place; i >= SECOND_HALF; i--)
            if (!allParts[i].isDead())
                allParts[i].moveTo(allParts[place--].startPos);
    }

    /// <summary>The hit runs from part to part.</summary>
    public override void animHit()
    {
        // Part 0 reacts after 1, part 10 after 6.
        for (var i = 0; i < allParts.Count; i++) CallbackWaitEffect.addWaitCallFctToActor(boss, allParts[i].animHit, 0.5f * i + 1);
    }
}

/// <summary>And then eight strong ones that turn around the press.</summary>
public class BossFinal2ForegroundTillItsOverRound : BossFinal2Ring
{
    const int PART_HP = 20, INTRO_SPEED = 3;
    const float FIRST_AT = 15, EIGHTH = 0.125f;

    public readonly TweenNumberComponent tweenRotatteSpeed = new() { gotoValue = 1, ease = 0.01f };
    public float rotation;
    public float radius = 250;

    public BossFinal2ForegroundTillItsOverRound(BossFinal2 boss)
        : base(boss, CameraFlashContainers.instance.backFxVisual, BOSS_FINAL_BOSS_2_FOREGROUND_INTRO_3_ANIM)
    {
        collectNumbered();
        hoverInit(boss, BossFinal2.hpFor(PART_HP));
        foreach (var part in allParts)
        {
            part.gotoFrame.spd = INTRO_SPEED;
            // followBoss() writes each child's place in every update, so a sway of its own would
            // work against the circle.
            part.isSwaying = false;
        }
        // Called here already, so that the parts stand in their circle before the first update.
        followBoss();
    }

    public override void start()
    {
        base.start();
        boss.addComponent(tweenRotatteSpeed);
    }

    public override void update()
    {
        base.update();
        if (!destroyed) followBoss();
    }

    void followBoss()
    {
        setPos(boss.px, boss.py);
        rotation += tweenRotatteSpeed.value;
        for (var i = 0; i < allChild.Count; i++)
        {
            // Spreads the children evenly: with eight and rotation 0 they stand at 15, 60, 105 and
            // so on. Broken ones keep their slot, so gaps stay open, unlike in the arch.
            var angle = rotation + FIRST_AT + i * 360f / allChild.Count;
            allChild[i].x = MyMath.myCos(angle) * radius;
            allChild[i].y = MyMath.mySin(angle) * radius;
        }
    }

    public override float getHpPrct()
    {
        var sum = 0f;
        foreach (var part in allParts) sum += part.getHPPrct();
        // Divides by eight whatever the length of the list: shares adding up to 4 give 0.5.
        return sum * EIGHTH;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // This tween was put on the boss in start(), so the ring has to remove it itself.
        tweenRotatteSpeed.destroyAndRemoveFromActor();
    }
}
