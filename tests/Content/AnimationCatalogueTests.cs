/*
 * Pins the lookups of the animation, document and sound tables, by position and by id. Positions
 * are compared with fixed numbers, so a row inserted in the middle of a table shows up here. A
 * lookup that finds nothing must return a null row, not throw.
 */
namespace Qvx.Tests.Content;

public class AnimationCatalogueTests
{
    [Fact]
    public void rows_stand_where_their_number_says()
    {
        for (var i = 0; i < ModelFlashAnimationEnum.getNum(); i++) Assert.Equal(i, ModelFlashAnimationEnum.getFromIndex(i).index);
        Assert.Same(ModelFlashAnimationEnum.FX_THUNDER_ONCE, ModelFlashAnimationEnum.getFromIndex(1016));
        // The count itself is the first index past the end.
        Assert.Same(ModelFlashAnimationEnum.NULL, ModelFlashAnimationEnum.getFromIndex(ModelFlashAnimationEnum.getNum()));
    }

    [Theory]
    [InlineData("EMC", 0)]
    [InlineData("ENEMY_BEAM_ANIM", -1)]
    [InlineData("enemy_beam", -1)]
    [InlineData("", -1)]
    public void rows_are_found_by_symbol(string id, int index) => Assert.Equal(index, ModelFlashAnimationEnum.getFromId(id).index);

    [Fact]
    public void documents_are_found_whatever_the_case()
    {
        Assert.Equal("QVX_ZAQ_2021", ModelFlaEnum.ALL[90].id);
        Assert.Same(ModelFlaEnum.QVX_MAPFX, ModelFlaEnum.getFromId("qvx_mapfx"));
        // Case is ignored here, but the trailing space is not trimmed away.
        Assert.True(ModelFlaEnum.getFromId("QVX_MAPFX ").isNull);
    }

    [Fact]
    public void sounds_keep_their_places() => Assert.Equal("SFX_ZOLEM_GAZOO", ModelSoundEnum.ALL[328].id);
}
