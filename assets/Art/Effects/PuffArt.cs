/*
 * Draws the splashes, smoke, splinters, crumbs, rocks and ammunition of whichever document is
 * being built. TABLE ties a drawing method and a colour to a list of symbol names. Draw looks up
 * the contract of each name for this document's row and hands its size to the method. Some methods
 * only pass that on to Puffs, the others build their own sketch, and all share one signature so
 * that they fit in the table. Symbols the book already has are left alone, so a special drawing
 * has to be made before Draw runs.
 */
using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>Who splashes, smokes and breaks, in every document. A new one is a name in its line.</summary>
static class PuffArt
{
    /// <summary>
    /// These have to stand above TABLE: static fields are set in the order they are written, and
    /// the table copies the colours while it is built.
    /// </summary>
    static readonly uint SEA = Land.Paradise.Far, RIVER = Land.Cavern.Far, ROCK = Land.Volcano.Far;

    /// <summary>
    /// Names are split at single spaces, so two spaces in a row would make an empty name. If a name
    /// were in two rows, the upper one would win. The methods thunder, target, bomb, drop and
    /// picture choose their own colours and do not read the one in their row.
    /// </summary>
    static readonly (Action<Symbol, float, float, uint> Draw, uint Colour, string Symbols)[] TABLE =
    [
        (splash, SEA, "FX_MAP_PARADISE_BIG_SPLASH_FRIEND_LAND FX_PARADISE_METEOR_SPLASH"),
        (splash, Rest, "FX_VOLCANO_BIG_SPLASH_BOAT_LAND FX_VOLCANO_RAINDROP_SPLASH FX_BOSS_VOLCAN_SPLASH"),
        (splash, RIVER, "FX_VOLCANO_BIG_SPLASH_BOAT_LAND_BLUE FX_VOLCANO_RAINDROP_SPLASH_BLUE FX_INDUSTRY_PART5_DROP"),
        (smoke, Mist, "BOSS_CLOSETOME_SMOKE FX_HELICO_HIT_WALL"),
        (smoke, Rest, "BOSS_FINAL_BOSS_2_CANNONBLAST BOSS_FINAL_BOSS_2_FX_CATERPILLAR"),
        (sparks, Gold, "FX_FIREWORK_GLOW FX_TRIANGLE_GLOW_PARADISE"),
        (sparks, Rest, "FX_QOL_EXPLOSION FX_QOL_EXPLOSION_BUNCH BOSS_FINAL_BOSS_1_BOMB_EXPLODE"),
        (shards, Rest, "FX_BOSS_PART_DIE FX_BROKEN_ARM_1 FX_BROKEN_ARM_2 FX_BROKEN_ARM_3 FX_BROKEN_ARM_4 FX_BOSS_KILLED"),
        (shards, ROCK, "FX_VOLCANO_METEOR_IMPACT FX_FALLING_ROCK_BREAK_VOLCAN FX_FALLING_ROCK_BREAK_CAVERN"),
        (shards, SEA, "FX_PARADISE_METEOR_IMPACT FX_BUBBLE_POP"),
        (shards, Mist, "HERO_GAMEOVERED_LEVEL"),
        (ripples, Mist, "FX_RIPPLE_SINGLE FX_RIPPLE_PIANO FX_RIPPLE_PARADISE FX_INTO_THE_ZONE_SQUARE_IN"),
        (ripples, Rest, "FX_RIPPLE_SINGLE_PINK BOSS_NEWGAME_FX_RIPPLE BOSS_FINAL_BOSS_FX_RIPPLE FX_SUBSTEP_DROP_RIPPLE FX_ATK_5_AMMO_WAVE"),
        (thunder, Cream, "FX_THUNDER_ONCE FX_VOLCANO_THUNDER_LOOP FX_TOWER_THUNDER_LOOP"),
        (crumb, WorksArt.FOAM, "FX_WATER_BOAT_PARTICLE_BLUE FX_WATER_BOAT_PARTICLE_BLUE_INDUSTRY"),
        (crumb, RIVER, "FX_VOLCANO_RAINDROP_BLUE"),
        (crumb, Rest, "FX_WATER_BOAT_PARTICLE_PINK FX_LAVA_PARTICLE FX_SUBSTEP_DROP_PARTICULE FX_VOLCANO_RAINDROP FX_GHOST_PARTICLE"),
        (crumb, Rest, "BOSS_FINAL_BOSS_2_AMMO BOSS_FINAL_BOSS_2_AMMO_ROUND"),
        (crumb, Shade, "FX_WATER_BOAT_PARTICLE_PINK_DARK FX_PARADISE_METEOR_PARTICLE"),
        (crumb, ROCK, "FX_VOLCANO_METEOR_PARTICLE"),
        (crumb, Gold, "FX_CONFETTI HERO_PARTICULE_FULL_POWER"),
        (triangle, Player[1], "FX_TRIANGLE_BLUE"),
        (rock, Rest, "FX_PARADISE_METEOR"),
        (rock, ROCK, "FX_FALLING_ROCK_VOLCAN FX_FALLING_ROCK_VOLCAN_BOTTOM FX_FALLING_ROCK_CAVERN"),
        (target, Cutline, "FX_TARGET_X_CAVERN FX_TARGET_X_VOLCAN FX_TARGET_X_VOLCAN_TOP"),
        (bullet, Strike, "FX_BOSS_BARRACUDA_TRIANGLE_AMMO FX_BARRACUDA_ATK_6_AMMO"),
        (bomb, Strike, "BOSS_FINAL_BOSS_1_BOMB"),
        (drop, Strike, "FX_SUBSTEP_LAVA_PARTICLE"),
        (bullet, SEA, "FX_BOSS_BARRACUDA_TRIANGLE_BLUE_AMMO"),
        (picture, Gold, "FX_HERO_FIREWORK_HEART FX_HERO_FIREWORK_RAINBOW FX_HERO_FIREWORK_SKULL"),
        (picture, Gold, "FX_HERO_FIREWORK_SMILEY FX_HERO_FIREWORK_SNOWMAN FX_HERO_FIREWORK_SUN"),
    ];

    public static void Draw(Document book)
    {
        // One table serves every document, since names without a contract in this row fall out
        // below. Each name is also tried with _PM at its end, and that twin is drawn to its own
        // contract.
        foreach (var (draw, colour, symbols) in TABLE)
            foreach (var name in symbols.Split(' '))
                foreach (var symbol in new[] { name, name + "_PM" })
                {
                    if (Contracts.Of(book.Row, symbol) is not { } contract || book.Has(symbol)) continue;
                    // single pieces stand still, and code moves them
                    var frames = contract.Frames == 1 ? 1 : Math.Max(contract.Frames, Puffs.FRAMES);
                    // A contract of 1 frame stays at 1, one of 12 is raised to 30, one of 45 stays
                    // at 45. Where a contract gives no width or height, 100 is used.
                    draw(book.Symbol(symbol, frames), contract.Width ?? 100, contract.Height ?? 100, colour);
                }
    }

    /// <summary>
    /// The shape is a symbol of its own, placed as shapeMc, so that code can reach it apart from
    /// its parent. Only the width counts.
    /// </summary>
    static void triangle(Symbol symbol, float width, float height, uint colour) =>
        symbol.Put(symbol.Document.Once("PUFF_TRIANGLE", shape => shape.Put(new Sketch(Outline.Player(2, width / 2), colour))), "shapeMc");
    static void splash(Symbol symbol, float width, float height, uint colour) => symbol.Splash(width, height, colour);
    /// <summary>
    /// Smoke, sparks and shards spread evenly to all sides, so the width is their size and the
    /// height is dropped.
    /// </summary>
    static void smoke(Symbol symbol, float width, float height, uint colour) => symbol.Smoke(width, colour);
    static void sparks(Symbol symbol, float width, float height, uint colour) => symbol.Sparks(width, colour);
    static void shards(Symbol symbol, float width, float height, uint colour) => symbol.Shards(width, colour);
    /// <summary>
    /// The last argument flattens the rings: a contract of 200 by 60 gives 0.3, a square one gives
    /// round rings.
    /// </summary>
    static void ripples(Symbol symbol, float width, float height, uint colour) => symbol.Ripples(width, colour, height / width);
    /// <summary>
    /// The bolt has a fixed size; height only decides how far up it starts.
    /// </summary>
    static void thunder(Symbol symbol, float width, float height, uint colour) => symbol.Thunder(height);

    /// <summary>
    /// More than twice as tall as wide is a plain strip, anything else a card with round corners:
    /// 10 by 30 is a strip, 20 by 30 a card with corners of 9. Exactly twice as tall is still a
    /// card.
    /// </summary>
    static void crumb(Symbol symbol, float width, float height, uint colour) =>
        symbol.Put(new Sketch(height > width * 2 ? Outline.Box(width, height) : Outline.Card(width, height, MathF.Min(width, height) * 0.45f), colour));

    /// <summary>
    /// Both outlines are drawn in a square of 100 around the origin, hence the division by 100. The
    /// second repeats two upper corners of the first and makes a lighter face there; if one is
    /// moved, move the other.
    /// </summary>
    static void rock(Symbol symbol, float width, float height, uint colour) => symbol.Put(
        new Sketch().Card(Cuts.Out("-50 10, -30 -38, 14 -50, 48 -16, 40 32, -6 50").At(0, 0, 0, width / 100, height / 100), colour, Ink, 6)
            .Fill(Cuts.Out("-30 -38, 14 -50, 4 -16, -24 -6").At(0, 0, 0, width / 100, height / 100), Puffs.Fade(colour)));

    static void target(Symbol symbol, float width, float height, uint colour)
    {
        // The cross is 20 units across, hence the division by 20, and the 45 degrees make an X of
        // it.
        var cross = Cuts.Out("-10 -4, -4 -4, -4 -10, 4 -10, 4 -4, 10 -4, 10 4, 4 4, 4 10, -4 10, -4 4, -10 4").At(0, 0, 45, width / 20, height / 20);
        // With 30 frames it grows past its size by frame 7, settles at frame 15 and then stays.
        symbol.Put(new Sketch().Warning(cross)).Scale(0.6f).To(symbol.Frames / 4).Scale(1.08f).To(symbol.Frames / 2).Scale(1);
    }

    static void bullet(Symbol symbol, float width, float height, uint colour)
    {
        // The tip lies on the right, so an angle of 0 flies to the right; the third point is the
        // notch in the tail.
        var arrow = Outline.Polygon(width * 0.5f, 0, -width * 0.4f, -height * 0.42f, -width * 0.18f, 0, -width * 0.4f, height * 0.42f);
        // The colour also chooses the style: Strike gets the full look of things that hurt, any
        // other colour a flat shape without it.
        symbol.Put(colour == Strike ? new Sketch { Detail = 2 }.Strike(arrow, width * 0.08f) : new Sketch(arrow, colour));
    }

    /// <summary>A bullet that hits by itself; code does it for the others.</summary>
    static void shot(Symbol symbol, float width, float height, uint colour)
    {
        bullet(symbol, width, height, colour);
        symbol.HitCircle(width * 0.4f);
    }

    static void bomb(Symbol symbol, float width, float height, uint colour)
    {
        // Scaled by the width both ways, so the wheel stays round whatever height the contract
        // gives.
        var (outline, mark) = Silhouettes.Wheel(6);
        symbol.Put(new Sketch { Detail = 2 }
            .Strike(outline.At(0, 0, 0, width / 22, width / 22), width * 0.07f).Fill(mark.At(0, 0, 0, width / 22, width / 22), Shade));
    }

    /// <summary>Turns over and over while it falls.</summary>
    static void drop(Symbol symbol, float width, float height, uint colour)
    {
        // Curved on all sides and pointed nowhere, with the origin near its middle. No keys are
        // set, so the picture itself stands still.
        var shape = Cuts.Out("0 -70, 26 -26 46 -8 46 14, 46 40 26 58 0 58, -26 58 -46 40 -46 14, -46 -8 -26 -26 0 -70").At(0, 0, 0, width / 100, height / 100);
        symbol.Put(new Sketch { Detail = 2 }.Strike(shape, width * 0.08f).Fill(Outline.Circle(width * 0.13f).At(-width * 0.14f, height * 0.16f), Shade));
    }

    static void picture(Symbol symbol, float width, float height, uint colour)
    {
        var eyes = Curves.Join(Outline.Circle(9).At(-26, -18), Outline.Circle(9).At(26, -18));
        // The word behind the last underscore picks the picture: FX_HERO_FIREWORK_HEART gives
        // HEART. Any other ending, SUN among them, takes the star. The order in which outlines are
        // joined matters, because colours are dealt out along the path.
        var (path, colours) = symbol.Id[(symbol.Id.LastIndexOf('_') + 1)..] switch
        {
            "HEART" => (Cuts.Out("0 70, -40 34 -84 0 -74 -36, -64 -74 -16 -74 0 -34, 16 -74 64 -74 74 -36, 84 0 40 34 0 70"), new[] { Player[4], Cream }),
            "RAINBOW" => (Curves.Join(Cuts.Out("-90 40, 90 40 ~0.5"), Cuts.Out("-60 40, 60 40 ~0.5")), [Player[4], Player[2], Player[3], Player[1]]),
            "SKULL" => (Curves.Join(Cuts.Out("-28 76, -28 46, -76 36 -82 -76 0 -78, 82 -76 76 36 28 46, 28 76"), eyes), [Cream, Player[5]]),
            "SMILEY" => (Curves.Join(Outline.Circle(80), eyes, Cuts.Out("40 24, -40 24 ~0.4")), [Player[2], Player[2], Cream]),
            "SNOWMAN" => (Curves.Join(Outline.Circle(50).At(0, 40), Outline.Circle(32).At(0, -42)), [Cream, Player[1]]),
            _ => (Outline.Star(12, 90, 56), new[] { Gold, Player[4] }),
        };
        // Each colour gets an equal share of the dots, so naming one twice, as the smiley does,
        // gives it two thirds of them.
        symbol.Firework(path, width, colours);
    }
}
