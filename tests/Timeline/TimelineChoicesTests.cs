namespace Qvx.Tests.Timeline;

public class TimelineChoicesTests
{
    /// <summary>
    /// The text is tried as an id, with its case, or as a place in the list: "2" is right. A place
    /// beyond the end, an unknown word and an empty text give the side with the empty id.
    /// </summary>
    [Theory]
    [InlineData("right", "right")]
    [InlineData("2", "right")]
    [InlineData("7", "")]
    [InlineData("abc", "")]
    [InlineData("Left", "")]
    [InlineData("", "")]
    public void Songs_name_sides_by_id_or_by_place(string text, string id) => Assert.Equal(id, ModelSideEnum.getFromId(text).id);

    [Fact]
    public void Sides_know_their_neighbours()
    {
        Assert.Equal("any", ModelSideEnum.UP.getNextClockWise().id);
        Assert.Equal("down", ModelSideEnum.RIGHT.getNextClockWise().id);
        Assert.Equal("up", ModelSideEnum.RIGHT.getNextCounterClockWise().id);
        Assert.Equal("left", ModelSideEnum.RIGHT.getOpposite().id);
        Assert.True(ModelSideEnum.ANY.getOpposite().isNull);
        // Each side owns a quarter of the range, lower end included: 0.25 is already right.
        Assert.Equal(["left", "right", "up", "down"], new[] { 0, 0.25f, 0.5f, 0.75f }.Select(r => ModelSideEnum.pickRandomSide(r).id));
    }

    [Fact]
    public void What_is_unknown_does_no_harm()
    {
        // An unknown ease still moves from start to end: half way from 0 to 10 is 5.
        Assert.Equal(5, ModelEaseEnum.getFromId("Wobble").easeFct(0, 10, 0.5f));
        var unique = ModelTimelineUniqueEnum.getFromIndex(3);
        Assert.False(unique.isNotUnique() || unique.isDestroyByName() || unique.isDestroyByClass());
    }
}
