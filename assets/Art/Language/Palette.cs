namespace Qvx.Assets;

/// <summary>Every colour of the game, as 0xAARRGGBB. What hurts is crimson, and nothing else is.</summary>
static class Palette
{
    public const uint
        Strike = 0xFFFF1F62, Body = 0xFFD70153, Shade = 0xFF8A0A42, Rim = 0xFFFFD0DC,
        Cutline = 0xFFFF7FA3, Hatching = 0xFFF0487E, Wash = 0x1FD70153, Rest = 0xFFA8446B,
        Cream = 0xFFFFF2DC, CreamEdge = 0xFFD9B98C, Mist = 0xFF9DC3C4, Ink = 0xFF07232C,
        Gold = 0xFFFFC933, GoldEdge = 0xFFC77F0A,
        Ground = 0xFF0A2E3A, Layer1 = 0xFF0F3A48, Layer2 = 0xFF164B5A,
        White = 0xFFFFFFFF,
        /// <summary>Words on a row that cannot be chosen.</summary>
        Pale = 0xFF919A93,
        /// <summary>Leaves on what hurts: never all of it.</summary>
        Lettuce = 0xFF4FA04B,
        /// <summary>For what code gives a player's colour: it comes out bright.</summary>
        Tinted = 0xFF9FA8A8;

    /// <summary>By shape, from 1; the first four are those of the players.</summary>
    public static readonly uint[] Player = [0, 0xFF45C4FF, 0xFFFFE03D, 0xFF63E88B, 0xFFFFA23A, 0xFFCDA8FF, 0xFF7FF0DD];
    public static readonly uint[] PlayerEdge = [0, 0xFF1579B8, 0xFFC79A00, 0xFF1E9A55, 0xFFC9650A, 0xFF7A4FC0, 0xFF1F9A8A];

    public static uint Alpha(uint colour, float alpha) => colour & 0xFFFFFF | (uint)(alpha * 255) << 24;
}
