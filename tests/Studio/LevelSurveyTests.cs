using Qvx.Studio;
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Studio;

public class LevelSurveyTests : HazardStage
{
    const int STEPS = 1200;

    /// <summary>Attacks are written by hand, in places of the view.</summary>
    LevelSurvey survey(Action<int, Action<float, float, float, float>> attack)
    {
        var record = new StageRecord { Name = "TEST", Track = "TEST", Rating = 1, IsBoss = false, Checkpoints = [STEPS * 1000 / 60f] };
        var walls = new Actor { name = "walls" };
        walls.renderComponent = RenderComponent.addToActor(walls, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.NULL);
        var view = CameraFlash.mainCamera.boundsFOV;
        for (var step = 0; step < STEPS; step++)
        {
            record.BeginStep();
            attack(step, (x, y, width, height) => record.rectangle(walls, view.x + x + width / 2, view.y + y + height / 2, width / 50, height / 50, 0));
            record.EndStep((step + 1) * 1000 / 60f);
        }
        return new LevelSurvey(record);
    }

    [Fact]
    public void A_room_without_a_way_out_is_found_and_a_gap_that_one_reaches_is_enough()
    {
        Assert.Equal([600, 601], survey((step, hurt) =>
        {
            if (step == 600) hurt(0, 0, 1280, 720);
        }).DeadEnds());
        // two halves in turn: from one into the other one has half a second, and needs more from its far end only
        Assert.Empty(survey((step, hurt) =>
        {
            if (step % 120 < 60) hurt(step % 240 < 120 ? 0 : 640, 0, 640, 720);
        }).DeadEnds());
    }

    [Theory]
    // three lives, three times: nine hits, and two seconds without one after each
    [InlineData(125, false)]
    [InlineData(400, true)]
    public void Standing_still_wins_where_it_is_hit_too_seldom(int every, bool wins)
    {
        var (places, _) = survey((step, hurt) =>
        {
            if (step % every == every - 1) hurt(0, 0, 640, 720);
            if (step % 125 == 0) hurt(640, 0, 640, 720);
        }).Camps();
        Assert.Equal(wins, places.Count > 0);
        Assert.All(places, place => Assert.InRange(place.X, 0, 640));
    }

    [Fact]
    public void Strikes_over_a_quarter_of_the_view_count_as_flashes()
    {
        Assert.Equal(5, survey((step, hurt) =>
        {
            if (step % 12 == 0) hurt(0, 0, 500, 720);
        }).Flashes().Most);
        Assert.Equal(0, survey((step, hurt) =>
        {
            if (step % 12 == 0) hurt(0, 0, 200, 720);
        }).Flashes().Most);
    }

    [Theory]
    [InlineData(true, 640, 360, 0.6f, 0.8f, 200, 30)]
    [InlineData(true, 200, 100, 1, 0, 90, 90)]
    [InlineData(false, 300, 300, 400, -150, 0, 40)]
    [InlineData(false, 900, 500, 0, 0, 0, 60)]
    public void Cells_and_distances_agree_on_what_is_hit(bool isBox, float x, float y, float ax, float ay, float halfLength, float halfWidth)
    {
        var shape = new HurtingShape(0, isBox, x, y, ax, ay, halfLength, halfWidth);
        var cells = new RoomCells();
        cells.Add(shape);
        for (var row = 0; row < RoomCells.ROWS; row++)
            for (var column = 0; column < RoomCells.COLUMNS; column++)
            {
                var distance = shape.DistanceTo((column + 0.5f) * RoomCells.CELL, (row + 0.5f) * RoomCells.CELL);
                // cells have square corners where a hero has round ones
                if (distance < -0.5f) Assert.True(cells[column, row]);
                else if (distance > 4) Assert.False(cells[column, row]);
            }
    }
}
