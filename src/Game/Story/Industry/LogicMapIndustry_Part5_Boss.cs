/*
 * Provides the moving things around the crown scene: debris, falling caterpillars and the boss
 * that grows its arms. None of it decides when to act: the crown scene enables the throwers,
 * shifts the debris through its x and y, and calls animStart or quickGotoEnd on the boss. The boss
 * collects its parts from the clip in start, which therefore has to run before either call. Each
 * part owns three effects on the boss's actor, one for growing and two for swaying, and animIntro
 * wakes them together.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Round spikes pour out of a point above a clip. They are far behind everything and hit nobody.</summary>
public class LogicMapIndustry_Part5_ThrowDebris(MovieClip crown) : LogicThrowDebris(ENEMY_ROUND_SPIKES_ANIM)
{
    const float BESIDE = 8, ABOVE = -366, SCATTER = 5, FADE_IN = 0.1f, FORCE = 0.04f;
    const int LASTS = 200;

    public override void createOne()
    {
        var spike = GameEffect.createFx(layers.mapBackVisual, modelAnim);
        var view = spike.renderComponent!.animView;
        view.sendToBack();
        // x and y are offsets that the crown scene sets. With y at -210 the source lies at -366 -
        // 210 = -576 from the clip.
        spike.setPos(near(crown.x + BESIDE + x, SCATTER), near(crown.y + ABOVE + y, SCATTER));
        // One random speed from 1 to 5 rules the force, the size and the tint. The force runs from
        // 0.04 to 0.2. The scale is 0.375 at speed 1, passes 0 at 2.5 and reaches -0.625 at 5.
        var speed = 1 + 4 * MathFlash.random();
        push(spike, 360 * MathFlash.random(), FORCE * speed);
        view.setScale((2.5f - speed) * 0.25f);
        tint(spike, speed);
        // Starts unseen and fades in, so that no spike pops up at the source.
        view.anim!.alpha = 0;
        spike.addComponent(new LogicAlphaOnOff(view.anim) { isOn = true, easeSpeed = FADE_IN });
        CallbackWaitEffect.addWaitCallFctToActor(spike, spike.destroy, LASTS);
        spike.refresh();
    }
}

/// <summary>The caterpillars of the fight to come fall past.</summary>
public class LogicMapIndustry_Part5_ThrowCaterpillar : ActorComponent
{
    const int EVERY = 50, PARTS = 6, ABOVE = 100;

    readonly SimpleTimer timer = new() { waitMax = EVERY };

    public override void start()
    {
        base.start();
        timer.reset();
    }

    /// <summary>
    /// Counts 50 between two caterpillars, and also before the first, since start resets the timer.
    /// </summary>
    public override void update()
    {
        base.update();
        timer.update();
        if (!timer.isCompleted()) return;
        timer.reset();
        createOne();
    }

    static void createOne()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        var caterpillar = new BossFinal2Caterpillar
        {
            numParts = PARTS, wiggleAngle = 60, rotSpeed = 3, rotationBase = 80 + 20 * MathFlash.random(),
            speed = 6
        };
        // Falls in one of two bands, 150 to 450 or 790 to 1090 from the left edge, so the middle
        // of the view stays free. It starts 100 above the top edge, out of sight.
        caterpillar.setPos(view.left + 150 + 300 * MathFlash.random() + (MathFlash.random() < 0.5f ? 640 : 0), view.top - ABOVE);
    }
}

/// <summary>A head and two rows of arms. They grow one after the other, then breathe and sway, each a little later than the last.</summary>
public class LogicMapIndustry_Part5_FinalBossWobble : ActorComponent
{
    const int VOICE = 175, DONE = 400;
    /// <summary>
    /// The delay of each arm in frames, by its number. The last pair starts at 313, well before
    /// DONE at 400.
    /// </summary>
    static readonly int[] LEFT = [87, 162, 197, 222, 267, 288, 295, 301, 313], RIGHT = [129, 179, 211, 232, 277, 288, 295, 301, 313];

    public readonly List<LogicMapIndustry_Part5_FinalBossWobble_Part> listLeft = [], listRight = [], listAll = [];
    readonly MovieClip visual;
    LogicMapIndustry_Part5_FinalBossWobble_Part logicHead = null!;

    public LogicMapIndustry_Part5_FinalBossWobble(MovieClip pVisual) => visual = pVisual;

    public override void start()
    {
        base.start();
        read("partLeft", listLeft);
        read("partRight", listRight);
        logicHead = createPart((MovieClip)visual.getChildByName("headMc")!);
    }

    /// <summary>
    /// The count of parts found so far is the next number to look for: partLeft0, partLeft1 and so
    /// on. The first gap ends the row, so the clips must be numbered without holes.
    /// </summary>
    void read(string row, List<LogicMapIndustry_Part5_FinalBossWobble_Part> parts)
    {
        while (visual.getChildByName(row + parts.Count) is MovieClip clip) parts.Add(createPart(clip));
    }

    LogicMapIndustry_Part5_FinalBossWobble_Part createPart(MovieClip clip)
    {
        // The index runs on through left row, right row and head, which gives neighbours different
        // phases.
        var part = new LogicMapIndustry_Part5_FinalBossWobble_Part(actor!, clip, listAll.Count);
        listAll.Add(part);
        return part;
    }

    public void animStart(Callback? onEnd)
    {
        void after(int frames, Action deed) => CallbackWaitEffect.addWaitCallFctToActor(actor!, deed, frames);
        after(VOICE, () => JukeBox.playSound(ModelSoundEnum.SFX_YUB_TOWER_BOSS_TRANSFORM));
        logicHead.animIntro();
        // Stops at the shorter of arms and delays, so an arm without a delay would not grow.
        // listLeft[i].animIntro binds its part at once; a lambda using i would see the value after
        // the loop.
        for (var i = 0; i < listLeft.Count && i < LEFT.Length; i++) after(LEFT[i], listLeft[i].animIntro);
        for (var i = 0; i < listRight.Count && i < RIGHT.Length; i++) after(RIGHT[i], listRight[i].animIntro);
        if (onEnd != null) after(DONE, onEnd.call);
    }

    public void quickGotoEnd() => listAll.ForEach(part => part.quickGotoEnd());
}

/// <summary>Unseen until it grows.</summary>
public class LogicMapIndustry_Part5_FinalBossWobble_Part
{
    const int LATER = 40;

    readonly EffectBreathingInScale breathe;
    readonly EffectRotateUI rotateUI;
    readonly LogicGotoFrame logicGotoFrame;

    public LogicMapIndustry_Part5_FinalBossWobble_Part(Actor actor, MovieClip visual, int index)
    {
        // 40 degrees further for each part: index 3 gets 120, and index 9 is back at 0. Breathing
        // runs 90 ahead of the sway, so index 8 has 320 for one and 50 for the other.
        var phase = index * LATER % 360;
        breathe = actor.addComponent(new EffectBreathingInScale(visual) { rot = (phase + 90) % 360, scaleStart = visual.scaleX, enabled = false });
        rotateUI = EffectRotateUI.addToActorAdvanced(actor, visual, 10, 10, 1, 1.5f);
        (rotateUI.rotX, rotateUI.rotY, rotateUI.enabled) = (phase, phase, false);
        logicGotoFrame = actor.addComponent(new LogicGotoFrame(1, visual) { invisibleOnFirstFrame = true });
    }

    public void animIntro()
    {
        logicGotoFrame.setFrameToLast();
        breathe.enabled = rotateUI.enabled = true;
    }

    /// <summary>
    /// animIntro sets the last frame as the goal, and quickGoto without a number then jumps to it.
    /// </summary>
    public void quickGotoEnd()
    {
        animIntro();
        logicGotoFrame.quickGoto();
    }
}
