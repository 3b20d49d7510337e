/*
 * Makes the mechanical noises that the sound tables mix: clicks, creaks, motors, blades, gears.
 * The small ones are a Patch of a few layers wrapped in a Shot, and the larger ones are sums of
 * those, as Latch and Gears are of Click. Build and Gears fold a row of recipes with Aggregate,
 * which has no seed and so throws when the row is empty. Build takes its pitches from nine offsets
 * and starts again at the lowest with the tenth piece. Motor and Gears put a closing hit exactly
 * at their given seconds, so longer sounds can be timed against it.
 */
namespace Qvx.Assets;

public static partial class Noises
{
    /// <summary>Stones, planks or plates that lay themselves one after the other, each a step up.</summary>
    public static Recipe Build(int count, float step, float size = 0.3f) => Enumerable.Range(0, count).Select(i =>
        (Thud(size) + Notes(Band.Marimba, "c5", 0.1f).Softer(4)).Higher(new[] { 0, 2, 4, 7, 9, 12, 14, 16, 19 }[i % 9])
            .After(i * step)).Aggregate((one, two) => one + two);

    /// <summary>
    /// No Length is given: Sustain is 0 and the sine falls silent after 25 ms, so the click ends by
    /// itself. A burst of high noise, shorter still, gives it the edge.
    /// </summary>
    public static Recipe Click(float key = 84) => new(new Shot(new Patch(
        new Layer { Wave = Wave.Sine, Bend = 6, BendTime = 0.006f, Attack = 0.0003f, Decay = 0.025f, Sustain = 0 },
            hiss(Filter.HighPass, 3600, 0.012f, 0.7f)), Key: key))
    { Reverb = 0.05f };

    /// <summary>
    /// Two clicks, the second 8 keys lower and 0.07 seconds later, then a quiet clank almost on top
    /// of it. Softer belongs to the clank alone.
    /// </summary>
    public static Recipe Latch() => Click(70) + Click(62).After(0.07f) + Clank(0.15f).After(0.08f).Softer(5);

    /// <summary>Something under tension: wood, rope, iron.</summary>
    public static Recipe Creak(float key, float seconds, float climb = 5) => new(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Saw, Climb = climb, Vibrato = 2.5f, VibratoHz = 9, VibratoDelay = 0, Filter = Filter.BandPass, Cutoff = 900,
            Resonance = 0.75f, Rise = 1, Attack = seconds * 0.3f, Release = 0.08f, Drive = 0.3f
        },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 2200, Resonance = 0.7f, Wobble = 2, WobbleHz = 31,
            Attack = seconds * 0.3f, Release = 0.05f, Level = 0.3f
        }), Key: key, Length: seconds));

    /// <summary>
    /// The size reaches just the Boing, as size * 0.4: 0.16 for the default and 0.36 for a size of
    /// 0.9. The two bursts of noise are the same at each size.
    /// </summary>
    public static Recipe Snap(float size = 0.4f) =>
        new Recipe(new Shot(new Patch(hiss(Filter.HighPass, 1500, 0.05f, 1), hiss(Filter.BandPass, 2600, 0.09f, 0.8f, 0.5f))))
            + Boing(50, size * 0.4f).Softer(9);

    /// <summary>A motor that takes a platform along: it starts, runs and stops.</summary>
    public static Recipe Motor(float seconds, float key, float climb) => new Recipe(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Saw, Voices = 2, Detune = 0.4f, Bend = -12, BendTime = 0.35f, Climb = climb, Filter = Filter.LowPass,
            Steep = true, Cutoff = 900, Resonance = 0.3f, Wobble = 0.8f, WobbleHz = 19, Attack = 0.08f, Release = 0.25f
        },
        new Layer
        {
            Wave = Wave.Noise, Filter = Filter.BandPass, Cutoff = 700, Wobble = 1, WobbleHz = 19, Attack = 0.1f, Release = 0.2f,
            Level = 0.25f
        }), Key: key, Length: seconds)) + Clank(0.3f).After(seconds).Softer(5);

    /// <summary>Blades that cut the air.</summary>
    public static Recipe Blades(int seconds, int each)
    {
        // A dull thump below and a band of air above. Attack is set on both after hiss has made
        // them, which rounds off the start so that the chops swish and don't click. All shots
        // share this one patch.
        var chop = new Patch(
            hiss(Filter.BandPass, 420, 0.06f, 1, 0.3f) with { Attack = 0.015f, Spread = 0.4f },
            hiss(Filter.LowPass, 160, 0.07f, 1.2f) with { Attack = 0.01f });
        // The cast keeps the division from rounding down to whole seconds. Every second chop is
        // 2.5 softer, which gives the beat of a rotor. For Blades(4, 13) there are 52 chops, the
        // last at 3.92, and the loop at 4 brings the next one right on time; the total must be
        // even for loud and soft to go on alternating across the seam.
        return new Recipe([.. Enumerable.Range(0, seconds * each).Select(i => new Shot(
            chop, i / (float)each, Volume: i % 2 == 0 ? 0 : -2.5f))])
        { Loop = seconds, Reverb = 0.06f };
    }

    /// <summary>Gears that turn for a while, tooth by tooth, and stop with a bump.</summary>
    public static Recipe Gears(float seconds, float key = 72)
    {
        // Fourteen teeth a second, rounded down: 0.9 seconds give 12. The seconds must be at least
        // 1/14, since with no teeth the Aggregate below throws.
        var teeth = (int)(seconds * 14);
        // The teeth are spread over the whole time, so rounding widens the gaps and leaves no hole
        // before the bump: 12 teeth in 0.9 seconds are 0.075 apart. Odd teeth sound 3 keys higher,
        // which makes the tick-tock.
        return Enumerable.Range(0, teeth).Select(i => Click(key + i % 2 * 3).After(i * seconds / teeth))
            .Aggregate((one, two) => one + two) + Thud(0.4f).After(seconds);
    }

    /// <summary>The ring of heavy things that spin.</summary>
    public static Recipe Spin(float seconds, float key, float climb) => new Recipe(new Shot(new Patch(
        new Layer
        {
            Wave = Wave.Saw, Voices = 4, Detune = 0.5f, Spread = 0.9f, Climb = climb, Filter = Filter.LowPass, Cutoff = 700,
            Rise = 1.6f, Resonance = 0.4f, Wobble = 1.6f, WobbleHz = 6, Attack = seconds * 0.3f,
            Release = seconds * 0.25f
        }), Key: key, Length: seconds * 0.75f))
    { Reverb = 0.25f, Hall = 1.8f }
        + Whoosh(seconds, climb > 0 ? 1.5f : -1.5f, 700).Softer(3);
}
