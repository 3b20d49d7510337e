/*
 * Carries the three lids the hero stands on. BirdElevator owns the picture of the lift, moves it
 * between two heights and keeps it hidden until swayAtLast(). Each Bird sways its own lid: two
 * tweens scale the width and speed of the sway, a blow or a landing pushes their values up, and
 * they settle back to 1. During the intro the sway is applied to clips in another picture, and
 * swayIn() carries the pose over so that the change does not show.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Three lids, and birds that carry them.</summary>
public class LogicMapCavern_Elevator_BirdElevator : ActorComponent
{
    const float ABOVE = -320, BELOW = -120;
    const int MOVES = 240;

    public readonly GameEffect elevator;
    /// <summary>Left, middle, right.</summary>
    public readonly LogicMapCavern_Elevator_Bird[] birds;
    /// <summary>
    /// The height the lift is at or on its way to, which during a move differs from elevator.py.
    /// </summary>
    float yPos = ABOVE;

    public LogicMapCavern_Elevator_BirdElevator(LogicMapCavern_Elevator map)
    {
        elevator = GameEffect.createFx(CameraFlashContainers.instance.backgroundVisual, FX_ELEVATOR_CAVERN, 0, ABOVE);
        var lift = elevator.renderComponent!.animView.anim!;
        birds = Array.ConvertAll(["leftMc", "centerMc", "rightMc"], name => map.add(new LogicMapCavern_Elevator_Bird((MovieClip)lift.getChildByName(name)!)));
        show(false);
    }

    /// <summary>
    /// Works because a node's visual is the nodeMc inside the lid, which makes its parent the lid
    /// itself. A node from elsewhere finds no bird.
    /// </summary>
    public LogicMapCavern_Elevator_Bird birdOf(MetaMapNode node) => Array.Find(birds, bird => bird.visual == node.visual?.parent)!;

    /// <summary>While the dividers arrive the lift is drawn in their picture: there it sways as it will, and the hero is on the lid in the middle.</summary>
    public void swayIn(MovieClip? picture)
    {
        // Lids that the picture lacks are passed over and go on swaying where they were.
        foreach (var bird in birds)
            if (picture?.getChildByPath($"elevatorMc>{bird.visual.name}") is MovieClip drawn)
                bird.swayIn(drawn, bird == birds[1]);
    }

    public void swayAtLast()
    {
        foreach (var bird in birds) bird.swayIn(bird.visual, false);
        show(true);
    }

    void show(bool b) => elevator.renderComponent!.animView.anim!.visible = b;

    /// <summary>They get tired, or climb again.</summary>
    public void midSection(bool isBelow)
    {
        var y = isBelow ? BELOW : ABOVE;
        // The same order twice must not add a second move on top of the first.
        if (yPos == y) return;
        // The tween gets a distance and not a place: from -320 to -120 it is 200.
        var tween = EffectAddTween.addToActor(elevator, 0, y - yPos);
        tween.easeFctY = EasingFloat.EaseInOutSine;
        tween.timerEaseY.waitMax = tween.timerEaseY.wait = MOVES;
        yPos = y;
    }

    public void rest()
    {
        // A rewind may come in the middle of a move. The tweens go first, or they would push the
        // lift on after it has been set to its goal.
        elevator.destroyAndRemoveAllComponent<EffectAddTween>();
        elevator.py = yPos;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The lift is an actor of its own in a background layer, so it does not go with this
        // component.
        elevator.destroy();
    }
}

/// <summary>One lid sways, tilts, and is startled.</summary>
public class LogicMapCavern_Elevator_Bird(MovieClip bird) : ActorComponent
{
    const int CALM_AFTER = 60, JOLT = 60, BUMP = 10;

    static readonly string[] STARTLED = ["trail0", "trail1", "nodeMc", "birdGroup>plateformMc",
        "birdGroup>bird0>birdBodyMc>headMc", "birdGroup>bird1>birdBodyMc>headMc", "birdGroup>bird2>birdBodyMc>headMc"];

    public readonly MovieClip visual = bird;
    /// <summary>
    /// Starting from 0 with a goal of 1, the sway grows out of stillness. The same pull brings it
    /// down again after animHit() and animBump() have raised the value.
    /// </summary>
    readonly TweenNumberComponent distRotatePrct = new() { value = 0, gotoValue = 1, ease = 0.1f };
    readonly TweenNumberComponent speedRotatePrct = new() { value = 0, gotoValue = 1, ease = 0.05f };
    /// <summary>
    /// Drawn once for each lid, so the three do not sway in step.
    /// </summary>
    readonly float rotateX = 10 + 5 * MathFlash.random(), rotateY = 20 + 20 * MathFlash.random();
    readonly float rotateXSpeed = 0.5f + 0.5f * MathFlash.random(), rotateYSpeed = 0.5f + 0.5f * MathFlash.random();
    EffectRotateUI effectRotate = null!;
    EffectShakeRotateUI? jolt;
    /// <summary>The clip that sways now.</summary>
    MovieClip shown = bird;

    /// <summary>It goes on in another clip, from where it is.</summary>
    public void swayIn(MovieClip clip, bool hasHero)
    {
        // effectRotate is made in start(), so this must not be called earlier.
        var now = effectRotate.visual!;
        (clip.x, clip.y, clip.rotation) = (now.x, now.y, now.rotation);
        if (now != clip) (effectRotate.visual, shown) = (clip, clip);
        // Comes after shown has changed, so the new clip is the one that is calmed.
        setBirdAngry(false);
        clip.getChildByName("heroMc")?.visible = hasHero;
    }

    public override void start()
    {
        base.start();
        setBirdAngry(false);
        visual.getChildByName("heroMc")?.visible = false;
        // The zeros are just a beginning: update() writes distance and speed anew from the tweens.
        effectRotate = EffectRotateUI.addToActorAdvanced(actor!, visual, 0, 0, 0, 0);
        actor!.addComponent(distRotatePrct);
        actor.addComponent(speedRotatePrct);
    }

    public override void update()
    {
        base.update();
        (effectRotate.xDistance, effectRotate.yDistance) = (rotateX * distRotatePrct.value, rotateY * distRotatePrct.value);
        (effectRotate.speedRotX, effectRotate.speedRotY) = (rotateXSpeed * speedRotatePrct.value, rotateYSpeed * speedRotatePrct.value);
        // The lid tilts with its sideways sway, by half of it.
        shown.rotation = effectRotate.vxApplied / 2;
    }

    /// <summary>A blow has gone past the hero.</summary>
    public void animHit()
    {
        (distRotatePrct.value, speedRotatePrct.value) = (3, 10);
        // A new jolt is added when the last has ended, so blows in quick succession do not pile
        // up.
        if (jolt is null or { destroyed: true }) jolt = EffectShakeRotateUI.addToActor(actor!, visual, JOLT);
        // A playing nodeMc shows that the bird is still startled, and a second wait is not
        // started. This is why nodeMc has to stay in STARTLED.
        if (visual.getChildByName("nodeMc") is MovieClip { isPlaying: true }) return;
        setBirdAngry(true);
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () => setBirdAngry(false), CALM_AFTER);
    }

    /// <summary>The hero has landed.</summary>
    public void animBump()
    {
        EffectShake.addToActor(actor!, BUMP, BUMP);
        (distRotatePrct.value, speedRotatePrct.value) = (1.5f, 3);
    }

    void setBirdAngry(bool b)
    {
        // The parts are looked up by path in the clip now shown, and those it lacks are skipped.
        foreach (var name in STARTLED)
            if (shown.getChildByPath(name) is MovieClip part)
                if (b) part.play();
                else part.gotoAndStop(1);
    }
}
