/*
 * Shows a row of bars that songs drive by text messages. FxEqualizer first plays an opening; when
 * that ends, onOpened swaps the clip and builds a LogicEqualizerGroup, which wraps each bar of the
 * clip in a LogicEqualizer. A message goes through MESSAGES to the group, which spreads an
 * EqualizerPush over neighbouring bars at once or by timers, and each bar turns its push into
 * motion in its own update. FxEqualizerAnim is separate and only plays a drawn clip once.
 */
using System.Globalization;

namespace Qvx.Game;

/// <summary>Bars behind the action that jump when the song says so. They hurt nobody.</summary>
public class FxEqualizer : EffectSpawn
{
    const float HUNDREDTH = 0.01f, USUAL_EASE = 0.9f, USUAL_SPEED = 100 / 3f;
    const int USUAL_LENGTH = 38;

    /// <summary>
    /// Each entry maps a message to a call on the group, with the words read by position. The group
    /// is null during the opening, so messages that come too early are dropped and not kept for
    /// later.
    /// </summary>
    static readonly Messages<FxEqualizer> MESSAGES = new()
    {
        { "ondulo", (bars, words) => bars.logicEqualizerGroup?.ondulo(number(words, 0)) },
        { "onduloSpeed", (bars, words) => bars.logicEqualizerGroup?.onduloSpeed(number(words, 0)) },
        { "pulse", (bars, words) => bars.logicEqualizerGroup?.pulseRandom(bars.metaSpawn, push(words, 0, 1, 2, 3)) },
        { "pulseAt", (bars, words) => bars.logicEqualizerGroup?.pulseAt(number(words, 0), push(words, 1, 2, 3, 4)) },
        { "waveAt", (bars, words) => bars.wave(words, toLeft: true, toRight: true) },
        { "waveAtL", (bars, words) => bars.wave(words, toLeft: true, toRight: false) },
        { "waveAtR", (bars, words) => bars.wave(words, toLeft: false, toRight: true) },
    };

    /// <summary>From the end of the opening on; until then it hears nothing.</summary>
    public LogicEqualizerGroup? logicEqualizerGroup;

    public FxEqualizer()
    {
        show(layers.backFxVisual, ModelFlashAnimationEnum.FX_EQUALIZER_OPEN);
        view.addEndCallback(new Callback(onOpened));
    }

    public static Spawn create() => new FxEqualizer();

    void onOpened()
    {
        view.setAnim(ModelFlashAnimationEnum.FX_EQUALIZER_DYNAMIC);
        // Only after the new clip is set, because the group looks for its bars in the clip that is
        // shown.
        logicEqualizerGroup = addComponent(new LogicEqualizerGroup(this));
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    /// <summary>
    /// The words are place, strength, speed, ease, bounces, bounce ease and length. The speed is in
    /// hundredths of a millisecond, so 5000 means 50 ms for each bar. A missing length means the
    /// usual one, but a 0 is taken as it is, and then only the bar at the place itself moves.
    /// </summary>
    void wave(string[] words, bool toLeft, bool toRight) => logicEqualizerGroup?.waveAt(
        number(words, 0), push(words, 1, 3, 4, 5), part(words, 2, USUAL_SPEED), words.Length > 6 ? number(words, 6) : USUAL_LENGTH, toLeft, toRight);

    /// <summary>
    /// A missing bounce word means yes; a word that is there but not in this list means no.
    /// </summary>
    static EqualizerPush push(string[] words, int strength, int ease, int bounces, int bounce) => new(
        part(words, strength, 1), part(words, ease, USUAL_EASE), words.Length <= bounces || words[bounces] is "true" or "True" or "TRUE" or "1",
        part(words, bounce, USUAL_EASE));

    /// <summary>
    /// Missing or unreadable words and negative numbers all become 0, so callers need not check
    /// what the song sends.
    /// </summary>
    static int number(string[] words, int i) =>
        i < words.Length && int.TryParse(words[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out var n) ? Math.Max(0, n) : 0;

    /// <summary>In hundredths.</summary>
    static float part(string[] words, int i, float usual) => number(words, i) is > 0 and var n ? n * HUNDREDTH : usual;

    public override void onOutroTimeComplete() => destroy();
}

/// <summary>How a bar is pushed: how strongly, how its speed dies down, and whether it bounces on the ground.</summary>
public readonly record struct EqualizerPush(float strength, float easeSpeed = 0.9f, bool canBounce = true, float bounceSpeed = 0.9f)
{
    /// <summary>
    /// Only the strength shrinks; a weaker neighbour still slows down and bounces like the bar in
    /// the middle.
    /// </summary>
    public EqualizerPush times(float part) => this with { strength = strength * part };
}

/// <summary>All bars of an equalizer, from left to right.</summary>
public class LogicEqualizerGroup : ActorComponent
{
    const float PHASE = 20, WAVE = 0.75f, RIPPLE = 0.25f, RIPPLE_SPEED = 100 / 3f;
    const int RIPPLE_LENGTH = 38;

    static readonly float[] NEIGHBOURS = [0.75f, 0.55f, 0.45f, 0.15f];

    public readonly FxEqualizer fxEqualizer;
    public readonly List<LogicEqualizer> listItems = [];
    /// <summary>How often a place was drawn, and the latest draw.</summary>
    public int randomed, randomOffset;

    public LogicEqualizerGroup(FxEqualizer fxEqualizer)
    {
        this.fxEqualizer = fxEqualizer;
        var art = fxEqualizer.renderComponent!.animView.anim!;
        // Bars are found as item0, item1 and so on, and the search stops at the first missing
        // number. The place in listItems is therefore the place on the screen, and each bar bobs
        // 20 degrees ahead of the one before.
        for (var i = 0; art.getChildByName("item" + i) is { } bar; i++)
            listItems.Add(fxEqualizer.addComponent(new LogicEqualizer(fxEqualizer, bar, PHASE * i)));
    }

    public void pulseSingle(int x, EqualizerPush push)
    {
        // Spreading runs past both ends of the row, so places outside it are skipped here.
        if (x >= 0 && x < listItems.Count) listItems[x].pulse(push);
    }

    public void pulseAt(int x, EqualizerPush push)
    {
        pulseSingle(x, push);
        for (var i = 0; i < NEIGHBOURS.Length; i++)
        {
            pulseSingle(x + i + 1, push.times(NEIGHBOURS[i]));
            pulseSingle(x - i - 1, push.times(NEIGHBOURS[i]));
        }
    }

    /// <summary>It runs from one bar to the next, so many milliseconds each.</summary>
    public void waveAt(int x, EqualizerPush push, float speedMs, int waveLength, bool toLeft = true, bool toRight = true)
    {
        pulseSingle(x, push);
        // No bar can be further away than the row is long, so a longer wave would only add places
        // that get skipped.
        for (var d = 1; d <= Math.Min(waveLength, listItems.Count); d++)
        {
            if (toRight) pulseLater(x + d, push, d, speedMs);
            if (toLeft) pulseLater(x - d, push, d, speedMs);
        }
    }

    void pulseLater(int x, EqualizerPush push, int distance, float speedMs)
    {
        if (x < 0 || x >= listItems.Count) return;
        var bar = listItems[x];
        // The nearest neighbours move at once, and at 50 ms a bar the third one follows after 100
        // ms. The timer belongs to the equalizer, not to the bar.
        CallbackTimerEffect.addWaitCallFctToActor(fxEqualizer, () => bar.pulse(push.times(WAVE)), (distance - 1) * speedMs, true);
    }

    /// <summary>Somewhere in the left half, then in the right one.</summary>
    public void pulseRandom(MetaSpawn metaSpawn, EqualizerPush push)
    {
        // The offset grows with each call, so the same entry of the song gets a new draw each
        // time.
        var x = (int)(MyMath.randomFromMetaSpawn(metaSpawn, ++randomOffset) * listItems.Count * 0.5f);
        // With 40 bars a draw of 0.5 gives place 10; on every second call 20 is added, which makes
        // it 30.
        if (randomed++ % 2 == 1) x += 2 * (int)(listItems.Count * 0.25f);
        pulseAt(x, push);
        // A weak wave on top of the push: the bar in the middle gets a further quarter, those
        // around it 0.25 times 0.75.
        waveAt(x, push.times(RIPPLE), RIPPLE_SPEED, RIPPLE_LENGTH);
    }

    public void ondulo(float distance)
    {
        foreach (var bar in listItems) bar.onduloPrct = distance;
    }

    public void onduloSpeed(float speed)
    {
        foreach (var bar in listItems) bar.onduloSpeed = speed;
    }
}

/// <summary>A bar on a spring, which may also bob.</summary>
public class LogicEqualizer : ActorComponent
{
    const float SCALE_NORMAL = 0.15f, SCALE_LEAST = 0.12f, PUSH = 0.25f, SPEED = 0.015f;

    readonly DisplayObject visual;
    readonly EffectRotateUI effectRotate;
    /// <summary>Above its rest, and how fast that grows.</summary>
    public float scale = 0.01f, vy;
    /// <summary>Where bobbing goes to: how far, and how fast.</summary>
    public float onduloPrct, onduloSpeed = 1;
    public float easeSpeed = 0.9f, bounceSpeed = 0.9f;
    public bool canBounce = true;

    public LogicEqualizer(Actor owner, DisplayObject visual, float phase)
    {
        this.visual = visual;
        effectRotate = EffectRotateUI.addToActorAdvanced(owner, visual, 0, 0, 0, 1);
        effectRotate.rotY = phase;
    }

    public void pulse(EqualizerPush push)
    {
        // Strength adds to the speed that the bar still has, while the way it slows down and
        // bounces is replaced by that of the latest push.
        vy += push.strength * PUSH;
        (easeSpeed, canBounce, bounceSpeed) = (push.easeSpeed, push.canBounce, push.bounceSpeed);
    }

    public override void update()
    {
        base.update();
        // From rest, a push of strength 1 gives a vy of 0.25. The first step lifts scale to 0.25
        // and draws the bar at 0.40; with an ease of 0.9, vy then falls to 0.225 and the pull
        // takes it to 0.21.
        scale += vy;
        visual.scaleY = MathF.Max(scale + SCALE_NORMAL, SCALE_LEAST);
        vy *= easeSpeed;
        // The pull towards rest has the same strength at any height. Close to rest it would only
        // make the bar tremble, so a slow bar there gets just the speed that brings it to 0 in the
        // next step.
        if (MathF.Abs(scale) > 2 * SPEED) vy -= MathF.Sign(scale) * SPEED;
        else if (MathF.Abs(vy) < 2 * SPEED) vy = -scale;
        // Looks one step ahead: the bar lands when its next move would reach its rest or go below
        // it.
        if (scale + vy <= 0) land();
        // Covers a tenth of what is left in each step, so a new distance of 100 gives 10, then 19,
        // and the bobbing never jumps.
        effectRotate.yDistance += (onduloPrct - effectRotate.yDistance) * 0.1f;
        effectRotate.speedRotY += (onduloSpeed - effectRotate.speedRotY) * 0.1f;
    }

    void land()
    {
        // A bouncing bar keeps its speed, dips below its rest and is pulled up again, now with the
        // bounce ease until the next push. Otherwise it stops dead.
        if (canBounce) easeSpeed = bounceSpeed;
        else scale = vy = 0;
    }
}

/// <summary>An equalizer whose dance is drawn; it is played once and rests on its last frame.</summary>
public class FxEqualizerAnim : EffectSpawn
{
    public FxEqualizerAnim() => show(layers.backFxVisual, ModelFlashAnimationEnum.NULL);

    public static Spawn create() => new FxEqualizerAnim();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var look = m.getFlashAnimStr("visual");
        // The constructor shows an empty look, so without a visual there would be nothing to play.
        if (look.isNull) destroy();
        else
        {
            view.setAnim(look);
            view.isLooping = false;
        }
    }

    public override void onOutroTimeComplete() => destroy();
}
