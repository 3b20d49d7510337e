/*
 * Plugs in simulated pads through Hands and checks what Input makes of them: model, identity,
 * buttons and sticks. Input is shared by the whole process, so the constructor and Dispose reset
 * it around each test. What hands sends is looked at after last has begun a new step, so a test
 * alternates between the two.
 */
using Qvx.Studio;

namespace Qvx.Tests.Engine;

/// <summary>What the system tells of pads, from the cable to the game.</summary>
public sealed class PadTests : IDisposable
{
    readonly Hands hands = new();

    public PadTests()
    {
        Input.Reset();
        hands.Begin();
    }

    public void Dispose()
    {
        hands.End();
        Input.Reset();
    }

    /// <summary>
    /// Begins a step and returns the pad at the end of the list, which is the one plugged in
    /// latest. It needs at least one pad.
    /// </summary>
    static Pad last()
    {
        Input.BeginStep();
        return Input.Pads[^1];
    }

    [Theory]
    [InlineData("xbox360", PadModel.Xbox360), InlineData("xbox", PadModel.XboxOne), InlineData("ps3", PadModel.Ps3), InlineData("ps4", PadModel.Ps4)]
    [InlineData("ps5", PadModel.Ps5), InlineData("nintendo", PadModel.SwitchPro), InlineData("joycons", PadModel.SwitchPro)]
    [InlineData("joyconleft", PadModel.JoyCon), InlineData("noname", PadModel.Other)]
    public void a_pad_says_which_it_is(string kind, PadModel model)
    {
        hands.Plug("pad1", kind);
        Assert.Equal(model, last().Model);
    }

    [Fact]
    public void whoever_comes_back_is_known_also_beside_one_of_the_same_model()
    {
        hands.Plug("pad1");
        var first = last();
        hands.Plug("pad2");
        Assert.NotEqual(first.Identity, last().Identity);
        hands.Unplug("pad1");
        hands.Plug("pad1");
        // Identity outlives the cable, while Id is new with each connection.
        Assert.Equal(first.Identity, last().Identity);
        Assert.NotEqual(first.Id, last().Id);
    }

    [Fact]
    public void what_is_stuck_when_a_pad_comes_in_is_used_by_nobody()
    {
        // Sent before the pad is plugged in, so button and stick are already held when it appears.
        // The stick's trembling between 90 and 92 must not wake it; pushing it the other way does.
        hands.Send("pad1", "a", true);
        hands.Send("pad1", "stickup", true, 90);
        hands.Plug("pad1");
        var pad = last();
        for (var i = 0; i < 10; i++)
        {
            Assert.False(pad.AnyHeld || pad.AnyDown || pad.HasMoved);
            Assert.Equal(0, pad.Axis(PadAxis.LeftY));
            hands.Send("pad1", "stickup", true, 90 + i % 3);
            last();
        }
        hands.Send("pad1", "stickdown", true);
        hands.Send("pad1", "b", true);
        // Pressed and released before the next step begins, and yet the step has to see the press.
        hands.Send("pad1", "b", false);
        last();
        Assert.True(pad.HasMoved);
        Assert.Equal(1, pad.Axis(PadAxis.LeftY));
        Assert.True(pad.Down(PadButton.East));
    }

    /// <summary>Boats go straight on for half a minute.</summary>
    [Fact]
    public void a_stick_that_is_held_steers_on_and_yet_chooses_nothing_more()
    {
        const int SCROLL = 8 * Host.STEPS_A_SECOND, SOON = 5 * Host.STEPS_A_SECOND;
        hands.Plug("pad1");
        var pad = last();
        hands.Send("pad1", "stickdown", true);
        // After 8 seconds the held stick still counts as moving, after 13 it is still, though its
        // axis reads 1 throughout. A change to 70 ends the stillness.
        for (var i = 0; i < SCROLL; i++) last();
        Assert.False(pad.IsStill(PadAxis.LeftY));
        for (var i = 0; i < SOON; i++) last();
        Assert.True(pad.IsStill(PadAxis.LeftY));
        Assert.Equal(1, pad.Axis(PadAxis.LeftY));
        hands.Send("pad1", "stickdown", true, 70);
        last();
        Assert.False(pad.IsStill(PadAxis.LeftY));
    }
}
