namespace Qvx.Game;

/// <summary>Frames of an attack's art: when it strikes, where it rests while it hurts, and where its end begins. Whoever draws it reads them here.</summary>
public readonly record struct AttackFrames(int strike, int idle, int outro)
{
    public static readonly AttackFrames
        BEAM = new(120, 135, 150),
        /// <summary>What lines, wheels and swarms are made of.</summary>
        PIECE = new(120, 135, 150),
        WALL = new(90, 100, 113),
        ROUND_WALL = new(60, 80, 81),
        SQUARE_CORNER = new(155, 160, 161),
        BLACK_HOLE = new(120, 126, 230),
        CIRCLE_FROM_EDGES = new(120, 147, 148),
        SHOCKWAVE = new(61, 80, 110),
        LASER = new(120, 150, 160),
        BUBBLE = new(120, 126, 140),
        LUNAR_WHALE = new(120, 174, 175),
        LUNAR_WHALE_BAR = new(120, 170, 185),
        BORDER = new(1000, 1010, 1023),
        BOSS_ARM = new(90, 100, 101),
        BOSS_LASER = new(36, 89, 90),
        SPIDER_WEB = new(120, 126, 150),
        SPIKES = new(90, 100, 113),
        SPIKES_SLOW = new(1000, 1010, 1023),
        UPPERCUT = new(85, 90, 104),
        FIREBALL = new(108, 112, 171),
        VOLCAN_LEAP = new(95, 96, 97),
        LAVA_PLATFORM = new(120, 155, 156);
}
