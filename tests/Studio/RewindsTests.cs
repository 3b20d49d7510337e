using Qvx.Studio;
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Studio;

public class RewindsTests : HazardStage
{
    const float STEP = 1000f / Host.STEPS_A_SECOND, CHECKPOINT = 10_000;
    const int STEPS = 1200;

    /// <summary>From a second before the checkpoint on: a body in the middle, between these steps.</summary>
    StageRecord play(int from, int to, float x = 640)
    {
        var record = new StageRecord { Name = "TEST", Track = "TEST", Rating = 1, IsBoss = false };
        var view = CameraFlash.mainCamera.boundsFOV;
        Actor body = new() { name = "body" };
        for (var step = 0; step < STEPS; step++)
        {
            record.BeginStep();
            if (step >= from && step < to) record.circle(body, view.x + x, view.y + 360, 100, 0, 0);
            record.EndStep(CHECKPOINT - 1000 + step * STEP);
        }
        return record;
    }

    [Theory]
    // the same, or seen by somebody who cannot be hurt yet
    [InlineData(0, 900, 0, 900, 640, "")]
    // what was there before it may be gone, if only for a while
    [InlineData(0, 300, 0, 0, 640, "")]
    [InlineData(0, 900, 0, 0, 640, "missing")]
    [InlineData(0, 0, 0, 900, 640, "hurts where nothing did the first time")]
    [InlineData(0, 900, 0, 900, 900, "missing, hurts where nothing did the first time")]
    [InlineData(300, 340, 300, 340, 640, "without a warning")]
    public void A_rewind_must_bring_what_was_there_the_first_time(int from, int to, int fromAgain, int toAgain, float xAgain, string expected)
    {
        var found = string.Join("; ", Rewinds.Compare(play(from, to), play(fromAgain, toAgain, xAgain), CHECKPOINT));
        if (expected == "") Assert.Equal("", found);
        foreach (var word in expected.Split(", ")) Assert.Contains(word, found);
    }
}
