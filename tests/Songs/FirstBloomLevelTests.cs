/*
 * Plays the recorded tutorial boss in both difficulties and checks that beams and bars are shown
 * for at least a second before they first hurt.
 */
using Qvx.Studio;

namespace Qvx.Tests.Songs;

/// <summary>The shears in their own song.</summary>
public class FirstBloomLevelTests
{
    static readonly string[] SHOTS = [nameof(Beam), nameof(BeamOnCamEdge), nameof(BombShockwavePart)];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Its_beams_and_bars_are_marked_a_second_ahead(bool isHard)
    {
        var stage = StageRecord.Play(ModelStoryCheckpointEnum.TUTO_BOSS, isHard);
        var met = new HashSet<string>();
        for (var step = 0; step < stage.Steps; step++)
            foreach (var shape in stage.At(step))
            {
                var shot = stage.Figures[shape.Figure];
                // Looks at a shot just in the step where it starts to hurt, so it is judged once.
                if (shot.FirstHurt != step || !SHOTS.Contains(shot.Kind)) continue;
                // beams begin outside, the last bars stay there
                if (shot.Kind == nameof(BombShockwavePart) && shape.X is < 0 or > Canvas.WIDTH) continue;
                met.Add(shot.Kind);
                Assert.True(step - shot.Shown >= Host.STEPS_A_SECOND, $"{shot.Kind} at {stage.MsAt(step)} ms");
            }
        // Without this, a song in which one of the three kinds never hurts would pass unchecked.
        Assert.Equal(SHOTS.Length, met.Count);
    }
}
