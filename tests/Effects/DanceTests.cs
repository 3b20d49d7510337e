/*
 * Plays spawns that stay on stage and react to text messages sent from the song. dancer() creates
 * one at 1000 ms with a long outro, showAll lets it get ready, and receiveMessage then passes a
 * word, often with values separated by underscores. The checks read the state of the spawn or the
 * hits on test heroes after the following frames. Several tests also send a message too early,
 * without its value or with a value out of range, which must pass without an exception.
 */
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Effects;

/// <summary>What moves by words of the song.</summary>
public class DanceTests : DrawnStage
{
    T dancer<T>(ModelSpawn type, params (ModelParam, string)[] values) where T : Spawn
    {
        var meta = at(entry(type, 1000, values), 640, 360);
        // With the song time at 1000 the spawn ends only at 31,000, long after the messages under
        // test.
        meta.getTimeline().setOutro(30_000);
        return create<T>(meta);
    }

    [Fact]
    public void Bars_hear_nothing_until_they_are_ready()
    {
        var bars = dancer<FxEqualizer>(ModelSpawnEnum.EQUALIZER);
        // Sent before the first frame; the range below shows that no pulse is left over from it.
        bars.receiveMessage("pulseAt_10_50");
        showAll(1000, 1600);
        var items = bars.logicEqualizerGroup!.listItems;
        Assert.Equal(40, items.Count);
        Assert.All(items, bar => Assert.InRange(bar.vy, -0.02f, 0.02f));
        // Stops the idle sway, so the values below come from the pulse alone.
        foreach (var bar in items) (bar.vy, bar.scale) = (0, 0);

        bars.receiveMessage("pulseAt_10_50");
        // The push is 0.125 at bar 10 and falls off evenly to both sides: 0.09375 one bar away,
        // 0.01875 at four, nothing from five on.
        Assert.Equal([0, 0.01875f, 0.09375f, 0.125f, 0.09375f, 0.01875f, 0], new[] { 5, 6, 9, 10, 11, 14, 15 }.Select(i => items[i].vy));
        // There are only 40 bars, so position 300 has to be ignored.
        bars.receiveMessage("pulseAt_300");
        bars.receiveMessage("ondulo_-5");
        bars.receiveMessage("onduloSpeed_3");
        // The negative strength is raised to 0, the speed is taken as sent.
        Assert.Equal((0, 3), (items[0].onduloPrct, items[0].onduloSpeed));
    }

    [Fact]
    public void A_wave_runs_from_bar_to_bar()
    {
        var bars = dancer<FxEqualizer>(ModelSpawnEnum.EQUALIZER);
        showAll(1000, 1600);
        var items = bars.logicEqualizerGroup!.listItems;
        foreach (var bar in items) (bar.vy, bar.scale) = (0, 0);
        bars.receiveMessage("waveAtR_0_100_5000");
        var reached = new int[6];
        for (var step = 0; step < 20; step++)
        {
            show(1600 + step * 1000 / 60f);
            for (var i = 0; i < reached.Length; i++)
                if (reached[i] == 0 && items[i].scale + items[i].vy > 0.05f)
                    reached[i] = step + 1;
        }
        // The first two bars move at once, and from then on the wave needs three steps, 50 ms, per
        // bar.
        Assert.Equal([1, 1, 3, 6, 9, 12], reached);
    }

    [Fact]
    public void A_row_of_bars_hurts_as_far_as_it_reaches()
    {
        // The random part of the width is switched off, so the reach is the same in each run.
        var row = dancer<FxSpectrumBar>(ModelSpawnEnum.FX_SPECTRUM_BAR, (ModelParamEnum.WIDTH, "100"), (ModelParamEnum.WIDTH_RANDOM, "0"));
        showAll(1000, 2500);
        TestHero near = hero(30, 0), far = hero(400, 0);
        show(2516);
        Assert.Equal((20, 33f), (row.allSingles.Count, MathF.Round(row.allSingles[1].px)));
        Assert.Equal((true, false), (near.isHit(), far.isHit()));
        row.receiveMessage("pulse");
        show(2532);
        show(2548);
        // A pulse widens the row far enough within two frames to reach 400.
        Assert.True(far.isHit());
        var before = row.widthCurrentPosition;
        row.receiveMessage("pulse_120.7");
        // The fraction of 120.7 is dropped.
        Assert.Equal(before + 120, row.widthCurrentPosition);
        showAll(30_900, 31_400);
        Assert.True(row.destroyed);
    }

    [Fact]
    public void A_piston_hurts_only_while_it_is_out()
    {
        // The layer tells the two states apart: the waiting piston is drawn in the announcement
        // container and changes to the effects container while it is out.
        const string waits = nameof(CameraFlashContainers.announcedVisual), strikes = nameof(CameraFlashContainers.backFxVisual);
        var piston = dancer<FxPiston>(ModelSpawnEnum.FX_PISTON);
        var inLane = hero(300, 0);
        // its mark hides nobody
        Assert.Equal(waits, layer());
        showAll(1000, 1500);
        Assert.Equal((false, waits), (inLane.isHit(), layer()));
        piston.receiveMessage("expand");
        showAll(1500, 1700);
        Assert.Equal((true, strikes), (inLane.isHit(), layer()));
        showAll(1700, 2500);
        // Clears the hits taken while the piston was out.
        inLane.isHit();
        piston.receiveMessage("retract");
        showAll(2500, 2560);
        // While it starts to pull back it may still hurt, so hits of the first 60 ms are dropped
        // too.
        inLane.isHit();
        showAll(2560, 3000);
        Assert.Equal((false, waits), (inLane.isHit(), layer()));
        piston.receiveMessage("fadeOut");
        showAll(3000, 3400);
        Assert.True(piston.destroyed);

        string layer() => piston.renderComponent!.animView.anim!.parent!.name;
    }

    [Fact]
    public void A_cross_turns_for_good()
    {
        var plus = dancer<FxPlus>(ModelSpawnEnum.FX_PLUS, (ModelParamEnum.ROTATION_OFFSET, "10"));
        // Without an angle the message does nothing.
        plus.receiveMessage("rotateAt");
        plus.receiveMessage("rotateAt_45");
        showAll(1000, 1030);
        // The turn has not begun 30 ms after the message; later it settles at 10 + 45 = 55 and
        // stays there.
        Assert.Equal(10, plus.rotation);
        showAll(1030, 1600);
        Assert.Equal((55, 30), (plus.rotation, plus.renderComponent!.animView.anim!.currentFrame));
    }

    [Fact]
    public void Words_stay_as_long_as_they_are_told_to()
    {
        FxTextOnBottom text = dancer<FxTextOnBottom>(ModelSpawnEnum.TEXT_ON_BOTTOM, (ModelParamEnum.TEXT, "Mind the gap"));
        // Shortened after creation and still obeyed: the text now leaves from 2000 on.
        text.metaSpawn.getTimeline().setOutro(1000);
        string words() => ((TextField)text.renderComponent!.animView.anim!.getChildByPath("msgMc>txt")!).text;
        Assert.Equal("Mind the gap", words());
        text.receiveMessage("setText");
        // Only the first underscore separates word and value, so the one in a_b survives, and the
        // two characters \n turn into a line break.
        text.receiveMessage("setText2_a_b\\nc");
        Assert.Equal("a_b\nc", words());
        showAll(1000, 2000);
        Assert.Equal(27, text.renderComponent!.animView.getCurrentFrame());
        showAll(2000, 2800);
        Assert.True(text.destroyed);
    }
}
