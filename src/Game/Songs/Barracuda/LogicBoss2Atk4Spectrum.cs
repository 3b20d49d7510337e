/*
 * Runs one attack of the boss, driven from outside through its public methods. startAtk builds a
 * LogicBoss2Atk4SpectrumBase for each body slice it finds and keeps them in logicSpectrumBase; the
 * pulse, stop and move methods act on that list, so the bars need startAtk first. Each pair sways
 * its slice and carries two FxSpectrumBar rows along in its own update. shoot fires from the head
 * and sets it spinning, while goLeft and goCenter move the boss through LogicAtk4Move.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The fish's head spins and fires, and rows of bars pulse on both sides of its body.</summary>
public class LogicBoss2Atk4Spectrum : ActorComponent
{
    const int SHOT_SPEED = 5, AIM = 10, LEFT = -500;

    public int numLazer;
    public readonly List<LogicBoss2Atk4SpectrumBase> logicSpectrumBase = [];
    public LogicRotateUI? logicRotate;
    public EffectRotateUI? effectRotate;

    Boss2? boss2 => actor as Boss2;
    FlashAnimation? body => actor?.renderComponent?.animView.anim;
    MovieClip? head => body?.getChildByName("headMc") as MovieClip;

    public void startAtk()
    {
        destroyAllEffect();
        (string Child, int Width)[] bases = [("base3Mc", 169), ("base2Mc", 252), ("base1Mc", 337)];
        // The list runs from the narrowest slice to the widest, while baseIndex counts the other
        // way: base3Mc is entry 0 with index 2, base1Mc is entry 2 with index 0. A slice that is
        // not found is left out, and later ones move up.
        for (var i = 0; i < bases.Length; i++)
            if (body?.getChildByName(bases[i].Child) is { } visual)
                logicSpectrumBase.Add(LogicBoss2Atk4SpectrumBase.addToActor(actor!, visual, bases[i].Width, bases.Length - 1 - i));
        setWidths((0, 0), (50, 50), (300, 300));
        foreach (var pair in logicSpectrumBase) pair.blinkBoth();
    }

    /// <summary>
    /// Entry i goes to pair i, so there must be at least as many entries as pairs; with fewer, the
    /// index throws.
    /// </summary>
    void setWidths(params ReadOnlySpan<(int Width, int Random)> widths)
    {
        for (var i = 0; i < logicSpectrumBase.Count; i++) logicSpectrumBase[i].setWidthOfSpectrums(widths[i].Width, widths[i].Random);
    }

    public void startSpinningHead()
    {
        // shoot calls this for each shot, so a spin that was started is kept and not added twice.
        if (logicRotate != null || head is not { } clip) return;
        clip.updateInternal = false;
        logicRotate = LogicRotateUI.addToActor(actor!, clip);
        logicRotate.rotateSpeed = 5;
        effectRotate = EffectRotateUI.addToActorAdvanced(actor!, clip, 20, 50, -5, -1);
    }

    public void shoot()
    {
        if (boss2 is not { } fish || head is not { } clip) return;
        // The draw spreads the shot around its main direction: 0 gives -10 degrees, 0.5 gives 0
        // and 0.75 gives 5. When the fish is more than 20 to the right of the camera's start, 180
        // is added and it fires to the left.
        var angle = 2 * AIM * BossMoves.draw(fish, numLazer++) - AIM + (fish.px > CameraFlash.mainCamera.startingPos.x + 20 ? 180 : 0);
        float cos = MyMath.myCos(angle), sin = MyMath.mySin(angle), x = fish.px + clip.x, y = fish.py + clip.y;
        EffectKickBackUI.addToActor(fish, clip, -25 * cos, -25 * sin);
        EffectFadeOut.addToActorWithSpecificMc(fish, clip, 10, 0xFFFFFF);

        var blob = (Boss2BarracudaAtk5Ammo)WeaponComponent.shootAmmo(typeof(Boss2BarracudaAtk5Ammo), null, x, y, cos * SHOT_SPEED, sin * SHOT_SPEED);
        // At angle 0 the spring is given -30 * 5 = -150 along x. The blob is then moved by the
        // opposite of the spring's force, so the two offsets work against each other.
        var spring = EffectKickBack.addToActor(blob, -30 * cos * SHOT_SPEED, -30 * sin * SHOT_SPEED);
        blob.moveBy(-spring.kickbackForceX, -spring.kickbackForceY);

        var ripple = new EnemyRipple();
        ripple.setPos(x, y);
        if (ripple.renderComponent!.animView.anim is { } wave) ripple.CheckNewCollisions(wave);
        startSpinningHead();
    }

    public void spectrumPulseHigh()
    {
        setWidths((200, 150), (100, 150), (100, 150));
        // The cap of two leaves out the widest slice, and keeps the loop within the list when
        // slices are missing.
        for (var i = 0; i < Math.Min(2, logicSpectrumBase.Count); i++) logicSpectrumBase[i].pulseSpectrum();
    }

    public void spectrumPulseLow()
    {
        setWidths((0, 0), (50, 50), (300, 300));
        if (logicSpectrumBase.Count > 1) logicSpectrumBase[1].pulseSpectrumSmall();
        if (logicSpectrumBase.Count > 2) logicSpectrumBase[2].pulseSpectrum();
    }

    public void stopSpectrum() => setWidths((0, 0), (0, 0), (0, 0));

    public void goLeft()
    {
        LogicAtk4Move.addToActor(actor!, LEFT);
        foreach (var pair in logicSpectrumBase) pair.speedUpRotate();
    }

    public void goCenter()
    {
        LogicAtk4Move.addToActor(actor!, 0);
        effectRotate?.slowDownToDestroy();
        if (logicRotate != null)
        {
            // it whirls up instead of slowing down
            logicRotate.rotateSpeedEaseOfDestroy = 1.01f;
            logicRotate.slowDownToDestroy();
        }
        // The pairs stay in the list and must go on updating, because their update is what steps
        // the slowing rotation.
        foreach (var pair in logicSpectrumBase)
        {
            pair.stopWiggle();
            pair.fadeOut();
        }
    }

    public void goDown()
    {
        if (logicRotate is { destroyed: false }) logicRotate.destroyAndRemoveFromActor();
        if (boss2 is not { } fish) return;
        fish.SetAnim(BOSS_BARRACUDA_ATK_4_GO_DOWN_ANIM);
        fish.renderComponent!.animView.addEndCallback(new Callback(() =>
        {
            fish.RemoveVisualCollisions();
            fish.renderComponent.setAnim(ModelFlashAnimation.NULL_);
        }));
    }

    public void destroyAllEffect()
    {
        for (var i = logicSpectrumBase.Count - 1; i >= 0; i--) logicSpectrumBase[i].destroyAndRemoveFromActor();
        logicSpectrumBase.Clear();
    }

    public override void destroy()
    {
        base.destroy();
        // The pairs are components of the boss, not of this one, so they would outlive it.
        destroyAllEffect();
    }
}

/// <summary>A slice of the body that sways, with a row of bars to each side.</summary>
public class LogicBoss2Atk4SpectrumBase : ActorComponent
{
    const int SWAY = 80;

    public DisplayObject visual = null!;
    public float widthOffset;
    public int baseIndex;
    public float effectRotatePrct;
    EffectRotateUI effectRotate = null!;
    FxSpectrumBar fxLeft = null!, fxRight = null!;

    FxSpectrumBar[] both => [fxLeft, fxRight];

    public static LogicBoss2Atk4SpectrumBase addToActor(Actor boss, DisplayObject visual, float widthOffset, int index)
    {
        var pair = new LogicBoss2Atk4SpectrumBase { visual = visual, widthOffset = widthOffset, baseIndex = index };
        visual.updateInternal = false;
        (pair.fxLeft, pair.fxRight) = (row(180, true), row(0, false));
        return boss.addComponent(pair);

        static FxSpectrumBar row(float rotation, bool isReversed) => new() { rotation = rotation, reversed = isReversed, basedOnTimeline = false };
    }

    public override void start()
    {
        base.start();
        // The value grows with the width and changes its sign for the middle slice: 169 gives
        // 1.69, 252 gives -2.52 and 337 gives 3.37.
        effectRotate = EffectRotateUI.addToActorAdvanced(actor!, visual, 0, 0, widthOffset * 0.01f * (baseIndex == 1 ? -1 : 1), 0);
        // updated from here
        effectRotate.enabled = false;
        effectRotate.rotX = 90;
    }

    public override void update()
    {
        base.update();
        // The rotation steps first, so that both rows are placed where the slice stands after this
        // step.
        effectRotate.update();
        place(fxLeft, -widthOffset);
        place(fxRight, widthOffset);
        if (effectRotatePrct < 1) updateRotate();
    }

    void place(FxSpectrumBar row, float offset)
    {
        row.setPos(actor!.px + visual.x + offset, actor.py + visual.y);
        row.refresh();
    }

    public void updateRotate()
    {
        // At 0.01 a step the sway grows from 0 to 80 in about 100 steps; then update stops calling
        // this.
        effectRotatePrct += 0.01f;
        effectRotate.xDistance = SWAY * effectRotatePrct;
    }

    public void setWidthOfSpectrums(float width, float random)
    {
        foreach (var row in both) (row.widthOffset, row.widthRandom) = (width, random);
    }

    public void blinkBoth()
    {
        foreach (var row in both) row.animBoss2Start();
    }

    public void pulseSpectrum()
    {
        foreach (var row in both) row.pulse(800);
        var fade = EffectFadeOut.addToActorWithSpecificMc(actor!, visual, 10, 0xFFFFFF);
        fade.prct = 0.25f;
    }

    public void pulseSpectrumSmall()
    {
        foreach (var row in both) row.pulse(300);
    }

    public void speedUpRotate()
    {
        // While updateRotate still runs, the next update writes xDistance anew, so this doubling
        // lasts only after the ramp: 80 becomes 160.
        effectRotate.xDistance *= 2;
        effectRotate.speedRotX *= 2;
    }

    public void stopWiggle()
    {
        effectRotate.speedEaseOfDestroy = 0.98f;
        effectRotate.slowDownToDestroy();
    }

    public void fadeOut()
    {
        foreach (var row in both) row.fadeOut(0.01f);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // effectRotate is made in start, so a pair destroyed before that has none. The rows exist
        // from addToActor on.
        if (started) effectRotate.destroyAndRemoveFromActor();
        foreach (var row in both) row.destroy();
    }
}

/// <summary>Takes the fish to a place beside the middle.</summary>
public class LogicAtk4Move(float offset) : ActorComponent
{
    const int THERE = 10;

    LogicGotoEaseInOut? tween;

    /// <summary>It goes to the last place that was named.</summary>
    public static LogicAtk4Move addToActor(Actor boss, float offset)
    {
        // Removing earlier moves keeps two tweens from pulling the boss to different places.
        boss.destroyAndRemoveAllComponent<LogicAtk4Move>();
        return boss.addComponent(new LogicAtk4Move(offset));
    }

    public override void start()
    {
        base.start();
        tween = actor!.addComponent(new LogicGotoEaseInOut { thrust = 0.1f, speed = 0 });
        tween.pos.setTo(CameraFlash.mainCamera.startingPos.x + offset, CameraFlash.mainCamera.startingPos.y);
    }

    public override void update()
    {
        base.update();
        // Within 10 of the target the move ends itself, and destroy takes the tween along.
        if (tween!.isDistLowerThan(THERE)) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (tween is { destroyed: false }) tween.destroyAndRemoveFromActor();
    }
}
