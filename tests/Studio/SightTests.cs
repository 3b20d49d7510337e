/*
 * Checks that SightRecord notices when a picture and the shapes that hurt do not agree. Each case
 * has one function that paints the view before the strike and one for the time from the strike on.
 * The test first records a stage in which the same wall always strikes, then shows SightRecord the
 * painted pictures for the steps it asks for, and compares the kinds of fault it found.
 */
using Qvx.Studio;
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Studio;

/// <summary>One wall that strikes, and pictures of it painted by hand.</summary>
public class SightTests : HazardStage
{
    /// <summary>
    /// The wall hurts from step 60 up to, but not including, step 120.
    /// </summary>
    const int STRIKES = 60, ENDS = 120, STEPS = 150;
    const uint GROUND = 0x0A2E3A, CRIMSON = 0xFF1F62, HATCH = 0xF0487E, CREAM = 0xFFF2DC, PALE = 0xFFD0DC, WHITE = 0xFFFFFF;

    static readonly Box WALL = new(400, 200, 300, 240);

    /// <summary>
    /// Diagonal stripes, 4 wide in every 14, so most of a marked place still shows the ground.
    /// </summary>
    static bool isHatched(int x, int y) => (x + y) % 14 < 4;
    static bool isIn(Box box, int x, int y) => x >= box.X && x < box.Right && y >= box.Y && y < box.Bottom;

    static uint wall(int x, int y) => isIn(WALL, x, y) ? CRIMSON : GROUND;
    static uint mark(int x, int y) => isIn(WALL, x, y) && isHatched(x, y) ? HATCH : GROUND;
    static uint nothing(int x, int y) => GROUND;

    /// <summary>
    /// Faults depend on size and place. Cream of 100 by 100 passes as an eye, but 260 by 200 leaves
    /// a rim of only 20 and the wall counts as unseen. The blade lies 100 away from the wall, while
    /// the hair touches its upper edge.
    /// </summary>
    public static TheoryData<string, Func<int, int, uint>, Func<int, int, uint>, string[]> Pictures => new()
    {
        { "as it should be", mark, wall, [] },
        { "white as it strikes", mark, (x, y) => isIn(WALL, x, y) ? WHITE : GROUND, [] },
        { "with an eye", mark, (x, y) => isIn(new(500, 260, 100, 100), x, y) ? CREAM : wall(x, y), [] },
        { "not there", mark, nothing, ["Unseen"] },
        { "cream with a crimson edge", mark, (x, y) => isIn(new(420, 220, 260, 200), x, y) ? CREAM : wall(x, y), ["Unseen"] },
        { "pale with a crimson edge", mark, (x, y) => isIn(new(420, 220, 260, 200), x, y) ? PALE : wall(x, y), ["Unseen"] },
        { "with pale stripes", mark, (x, y) => isIn(WALL, x, y) && y % 25 < 15 ? PALE : wall(x, y), [] },
        { "still hatched", mark, mark, ["Unseen"] },
        { "drawn 80 further right", mark, (x, y) => wall(x - 80, y), ["Beside"] },
        { "not marked", nothing, wall, ["Unmarked"] },
        { "marked elsewhere", (x, y) => mark(x, y + 300), wall, ["Unmarked"] },
        { "with a blade that hurts nobody", mark, (x, y) => isIn(new(800, 100, 400, 80), x, y) ? CRIMSON : wall(x, y), ["Harmless"] },
        { "with hair that hurts nobody", mark, (x, y) => isIn(new(500, 170, 100, 30), x, y) ? CRIMSON : wall(x, y), [] },
    };

    [Theory, MemberData(nameof(Pictures), DisableDiscoveryEnumeration = true)]
    public void What_hits_is_held_against_what_is_drawn(string name, Func<int, int, uint> before, Func<int, int, uint> after, string[] expected)
    {
        var stage = new StageRecord { Name = "TEST", Track = "TEST", Rating = 1, IsBoss = false };
        var attacker = new Actor();
        attacker.renderComponent = RenderComponent.addToActor(attacker, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.NULL);
        for (var step = 0; step < STEPS; step++)
        {
            stage.BeginStep();
            var (x, y) = stage.View;
            // The wall is given in places of the view, so the corner of the view is added, and
            // half its size to get from corner to centre.
            if (step is >= STRIKES and < ENDS)
                stage.rectangle(attacker, x + WALL.X + WALL.Width / 2, y + WALL.Y + WALL.Height / 2, WALL.Width / 50, WALL.Height / 50, 0);
            stage.EndStep(step);
        }
        var sight = new SightRecord(stage);
        // Only steps that Needs asks for get a picture. The picture shows exactly the view, so its
        // places are passed on unchanged.
        for (var step = 0; step < STEPS; step++)
            if (sight.Needs(step))
                sight.Look(step, new DangerPicture(paint(step < STRIKES ? before : after), (x, y) => (x, y)));
        // Each kind of fault counts once, however many steps show it, and no other kind may turn
        // up.
        Assert.True(expected.SequenceEqual(sight.Faults.Select(fault => fault.What.ToString()).Distinct()), $"{name}: {string.Join(' ', sight.Problems())}");
    }

    static PixelImage paint(Func<int, int, uint> colour)
    {
        var picture = new PixelImage(DangerPicture.WIDTH, DangerPicture.HEIGHT);
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
            {
                // The picture has its own size; PART turns its dots into places of the view, in
                // which the patterns are written.
                var dot = colour((int)(x * DangerPicture.PART), (int)(y * DangerPicture.PART));
                // Shifts of 16, 8 and 0 take red, green and blue in turn: 0xFF1F62 gives FF, 1F,
                // 62.
                for (var i = 0; i < 3; i++) picture.Pixels[(y * picture.Width + x) * 4 + i] = (byte)(dot >> (16 - 8 * i));
            }
        return picture;
    }
}
