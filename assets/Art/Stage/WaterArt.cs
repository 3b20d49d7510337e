using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>Slices of water: a line of light on top, and darker the deeper one looks. Where it burns it is crimson.</summary>
static class WaterArt
{
    const float MAP_SLICE = 16, LEVEL_SLICE = 14, DEEP = 1100;
    const int TURNS = 40;

    static readonly uint LAVA = Land.Mix(Strike, Body, 0.6f), DUSK = Land.Mix(Land.Paradise.Far, Rest, 0.75f);

    public static void Draw(Document book)
    {
        slice(book, FX_MAP_WATER_SLICE_ANIM, Land.Isle.Far);
        slice(book, FX_MAP_WATER_SLICE_BLACK_ANIM, Land.Tower.Layer1);
        slice(book, FX_MAP_WATER_SLICE_PINK, DUSK);
        slice(book, FX_MAP_WATER_SLICE_PARADISE, Land.Paradise.Tone(1.5f));
        slice(book, FX_MAP_WATER_SLICE_VOLCAN, LAVA);
        slice(book, FX_MAP_WATER_SLICE_VOLCAN_ELEVATOR, LAVA);
        slice(book, FX_MAP_WATER_SLICE_VOLCAN_BLUE, Land.Cavern.Far);
        slice(book, FX_MAP_WATER_SLICE_INDUSTRY, Land.Industry.Middle);
        turn(book, FX_MAP_WATER_SLICE_PARADISE_TO_PINK, Land.Paradise.Tone(1.5f), DUSK);
        turn(book, FX_MAP_WATER_SLICE_VOLCAN_TO_BLUE, LAVA, Land.Cavern.Far);
    }

    public static void DrawLevelWater(Document book) =>
        book.Symbol(FX_SUBSTEP_WATER_PINK_ANIM).Put(new Sketch()
            .Fill(bar(LEVEL_SLICE, 0, DEEP), Shade).Fill(bar(LEVEL_SLICE, 0, 120), Body).Fill(bar(LEVEL_SLICE, 0, 44), Strike)
            .Fill(bar(LEVEL_SLICE, 0, 7), Rim));

    // neighbours overlap a little: no gap between two of them
    static VectorPath bar(float width, float top, float bottom) => Outline.Bar(-width / 2 - 1.5f, top, width + 3, bottom - top);

    static Sketch water(uint colour) => new Sketch()
        .Fill(bar(MAP_SLICE, 0, DEEP), Land.Mix(colour, Ground, 0.6f)).Fill(bar(MAP_SLICE, 0, 150), Land.Mix(colour, Ground, 0.35f))
        .Fill(bar(MAP_SLICE, 0, 50), colour).Fill(bar(MAP_SLICE, 0, 6), Land.Mix(colour, Cream, 0.6f));

    static void slice(Document book, ModelFlashAnimation row, uint colour) => book.Symbol(row).Put(water(colour));

    static void turn(Document book, ModelFlashAnimation row, uint from, uint to)
    {
        var slice = book.Symbol(row, TURNS);
        slice.Put(water(from));
        slice.Put(water(to)).Alpha(0).To(TURNS).Alpha(1);
    }
}
