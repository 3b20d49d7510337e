/*
 * Feeds LevelSurvey with stages made by hand and checks what it reports: dead ends, places to camp
 * in, crowded moments and flashes. Each test hands survey a callback that says where it hurts in a
 * step; survey records 1200 steps, 20 seconds, and gives the finished record to LevelSurvey. The
 * last test compares the two ways to ask what a shape hits, by cells and by distance.
 */
using Qvx.Studio;
using Qvx.Tests.Hazards;

namespace Qvx.Tests.Studio;

public class LevelSurveyTests : HazardStage
{
    const int STEPS = 1200;

    /// <summary>Attacks are written by hand, in places of the view.</summary>
    LevelSurvey survey(Action<int, Action<float, float, float, float>> attack, Actor? attacker = null)
    {
        // The only checkpoint lies at the very end: 1200 * 1000 / 60 = 20000 ms.
        var record = new StageRecord { Name = "TEST", Track = "TEST", Rating = 1, IsBoss = false, Checkpoints = [STEPS * 1000 / 60f] };
        if (attacker == null)
        {
            attacker = new Actor { name = "walls" };
            attacker.renderComponent = RenderComponent.addToActor(attacker, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.NULL);
        }
        var view = CameraFlash.mainCamera.boundsFOV;
        for (var step = 0; step < STEPS; step++)
        {
            // Whatever hurts has to be recorded between BeginStep and EndStep. The callback gives
            // the upper left corner within the view, while rectangle wants the centre in the world
            // and a size in units of 50.
            record.BeginStep();
            attack(step, (x, y, width, height) => record.rectangle(attacker, view.x + x + width / 2, view.y + y + height / 2, width / 50, height / 50, 0));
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
            // The left half hurts in steps 0 to 59, the right one in 120 to 179, and in the 60
            // steps after each nothing does.
            if (step % 120 < 60) hurt(step % 240 < 120 ? 0 : 640, 0, 640, 720);
        }).DeadEnds());
    }

    [Theory]
    // three lives, three times: nine hits, and two seconds without one after each
    [InlineData(125, false)]
    [InlineData(400, true)]
    public void Standing_still_wins_where_it_is_hit_too_seldom(int every, bool wins)
    {
        // With 125 the left half is hit in steps 124, 249 and so on to 1124, which makes nine;
        // with 400 only in 399, 799 and 1199. The right half is hit ten times in both cases, so a
        // winning place can only lie on the left.
        var (places, _) = survey((step, hurt) =>
        {
            if (step % every == every - 1) hurt(0, 0, 640, 720);
            if (step % 125 == 0) hurt(640, 0, 640, 720);
        }).Camps();
        Assert.Equal(wins, places.Count > 0);
        Assert.All(places, place => Assert.InRange(place.X, 0, 640));
    }

    [Theory]
    // one door is room enough, a row of chinks is not, and for a moment nobody needs any
    [InlineData(200, 1, 90, false)]
    [InlineData(50, 10, 90, true)]
    [InlineData(0, 1, 90, true)]
    [InlineData(0, 1, 55, false)]
    public void For_more_than_a_second_there_must_be_a_place_that_is_wide_enough(int gap, int gaps, int steps, bool isCrowded)
    {
        const int start = 300;
        // Ten gaps make strips of 128, of which 78 hurt and 50 are free. Only the step in which a
        // crowd begins is reported, so 90 crowded steps give the single number 300.
        Assert.Equal(isCrowded ? [start] : [], survey((step, hurt) =>
        {
            if (step < start || step >= start + steps) return;
            for (float i = 0, wide = 1280f / gaps; i < gaps; i++) hurt(i * wide, 0, wide - gap, 720);
        }).Crowds());
    }

    [Fact]
    public void Where_a_mark_lies_nobody_goes()
    {
        var mark = new EntryMark();
        mark.initWithMetaspawn(at(entry(ModelSpawnEnum.ROUND_SPIKES, 5000), 640, 360));
        // Nothing hurts in this record; the mark alone, scaled up, has to fill the view from the
        // first step on.
        mark.renderComponent!.animView.setScale(100);
        Assert.Equal([0], survey((_, _) => { }).Crowds());
    }

    [Fact]
    public void What_will_be_hit_is_taken_from_the_warning_on()
    {
        const int strikes = 600, warns = 240;
        var hole = entry(ModelSpawnEnum.BLACK_HOLE, (strikes + 1) * 1000 / 60f);
        hole.getTimeline().setWarning(warns * 1000 / 60f);
        // One step of hurting would be too short for a crowd. The 240 steps of warning before it,
        // found through the attacker, make it long enough and move its start to about 600 - 240 =
        // 360.
        Assert.InRange(Assert.Single(survey((step, hurt) =>
        {
            if (step == strikes) hurt(0, 0, 1280, 720);
        }, create<BlackHole>(hole)).Crowds()), strikes - warns - 1, strikes - warns + 1);
    }

    [Fact]
    public void Strikes_over_a_quarter_of_the_view_count_as_flashes()
    {
        // Every twelfth step is five times a second. 500 of 1280 is 39 % of the view and counts,
        // 200 is 16 % and does not.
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
                // Asks at the centre of each cell. Between -0.5 and 4 either answer will do,
                // because the two differ at corners and edges.
                var distance = shape.DistanceTo((column + 0.5f) * RoomCells.CELL, (row + 0.5f) * RoomCells.CELL);
                // cells have square corners where a hero has round ones
                if (distance < -0.5f) Assert.True(cells[column, row]);
                else if (distance > 4) Assert.False(cells[column, row]);
            }
    }
}
