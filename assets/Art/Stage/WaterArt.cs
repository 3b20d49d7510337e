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
        slice(book, FX_MAP_WATER_SLICE_INDUSTRY, WorksArt.WATER);
        turn(book, FX_MAP_WATER_SLICE_PARADISE_TO_PINK, Land.Paradise.Tone(1.5f), DUSK);
        turn(book, FX_MAP_WATER_SLICE_VOLCAN_TO_BLUE, LAVA, Land.Cavern.Far);
    }

    public static void DrawLevelWater(Document book) =>
        book.Symbol(FX_SUBSTEP_WATER_PINK_ANIM).Put(layers(LEVEL_SLICE, (Rim, 7), (Strike, 44), (Body, 120), (Shade, DEEP)));

    /// <summary>From the top down. Neighbours overlap, and no layer lies on another: a darker one would show at the soft edges.</summary>
    static Sketch layers(float width, params ReadOnlySpan<(uint Colour, float Bottom)> all)
    {
        // slanted slices count as stretched ones; finer pixels across alone would only blur the edge on top
        var slice = new Sketch { Detail = 0.99f };
        var top = 0f;
        foreach (var (colour, bottom) in all)
        {
            slice.Fill(Outline.Bar(-width / 2 - 1.5f, top, width + 3, bottom - top), colour);
            top = bottom;
        }
        return slice;
    }

    static Sketch water(uint colour) => layers(
        MAP_SLICE, (Land.Mix(colour, Cream, 0.6f), 6), (colour, 50), (Land.Mix(colour, Ground, 0.35f), 150), (Land.Mix(colour, Ground, 0.6f), DEEP));

    static void slice(Document book, ModelFlashAnimation row, uint colour) => book.Symbol(row).Put(water(colour));

    static void turn(Document book, ModelFlashAnimation row, uint from, uint to)
    {
        var slice = book.Symbol(row, TURNS);
        slice.Put(water(from));
        slice.Put(water(to)).Alpha(0).To(TURNS).Alpha(1);
    }
}
