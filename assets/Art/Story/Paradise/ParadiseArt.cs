/*
 * Builds the map symbol of the feast from back to front: scenery, table, isle, bridge and cavern,
 * then the scenes of the letter, the sea, the nodes, the buttons and the camera spots. Draw takes
 * finished symbols from the other art classes and leaves named empty places for pictures that come
 * from other documents. WALK ties it together: HornArt, LetterArt and Draw itself read it by fixed
 * index, so a drum put in or taken out shifts the isle's range 8 to 13 and the nodes 4, 7 and 10.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The land of the feast, from the long table over an island to the last rock, where the dinner bell hangs.</summary>
static class ParadiseArt
{
    public static readonly Land Land = Land.Paradise;
    /// <summary>Where heroes walk, and the surface of the sea.</summary>
    public const float WAY = 340, SEA = 450;
    /// <summary>
    /// Sky, night and sea are drawn 100 wide and stretched by (9000 + 900) / 100 = 99 to fill this
    /// span. BAR counts the waves in one group, by which waters spaces its strips.
    /// </summary>
    const float LEFT = -900, RIGHT = 9000, BAR = 5;

    /// <summary>The drums of the way: along the table, over the island and the bridge, and up to the bell.</summary>
    public static readonly (float X, float Y)[] WALK =
    [
        (600, 350), (800, 366), (1000, 356), (1200, 368), (1400, 360), (1600, 370), (1800, 358), (2000, 362),
        (4770, 346), (4960, 354), (5160, 338), (5390, 350), (5620, 338), (5850, 346),
        on(0.15f), on(0.4f), on(0.65f), on(0.9f),
        (7060, 330), (7240, 340), (7420, 332), (7600, 340),
    ];

    /// <summary>
    /// Puts a drum on the hanging bridge, 16 above the curve of its planks. For 0.4, x is 6000 +
    /// 960 * 0.4 = 6384 and y is 346 + 44.16 - 16 = 374.16.
    /// </summary>
    static (float, float) on(float way) => (HornArt.BRIDGE_X + HornArt.LENGTH * way, HornArt.BRIDGE_Y + HornArt.sag(way) - 16);

    public static void Draw(Document book)
    {
        var map = book.Symbol(MAP_PARADISE);
        map.Put(drawBack(book), "backMc");
        map.Put(FeastArt.DrawOpening(book), "anim_OpenParadise");
        map.Put(TreeArt.Draw(book), "animBrokeTree").At(FeastArt.TREE_X, FeastArt.BACK);
        map.Put(book.Place(), "animParadiseTreeBGRightMc").At(FeastArt.TREE_X, FeastArt.BACK);
        map.Put(SlideArt.Draw(book), "anim_Friend_Slide").At(SlideArt.X, SlideArt.Y);

        // The step down to the bridge goes in before the isle and the two groups of palms after
        // it, since those have no ground of their own and stand on the isle.
        place(map, "FX_PARADISE_MOUNTAIN_", ("FALAISE", 5990, 346));
        map.Put(HornArt.DrawIsland(book));
        place(map, "FX_PARADISE_MOUNTAIN_", ("FOREST_03", 4800, 268), ("FOREST_04", 5700, 262));
        map.Put(HornArt.DrawBridge(book), "BridgeToBreak").At(HornArt.BRIDGE_X, HornArt.BRIDGE_Y);
        map.Put(book.Place(), "anim_OpenPlant").At(HornArt.X, HornArt.Y);
        map.Put(BellArt.Draw(book), "Cavern").At(BellArt.X, BellArt.Y);
        drawQuarrel(book, map);

        map.Put(LetterArt.DrawCard(book), "anim_Friend_Card").At(LetterArt.SHORE_X, SEA - 20);
        map.Put(LetterArt.DrawAshore(book), "anim_Friend_ReturnOnGround").At(LetterArt.SHORE_X, SEA - 20);
        places(map, ("friendMaxPos", 1900, 300), ("friendMaxPosBoss", 7480, 270), ("anim_Friend_FollowYou", 1200, 300),
            ("anim_Friend_Idle_Water", SlideArt.X + SlideArt.SPLASH_X, SEA));
        // An invisible bar marks the sea. It is drawn from its left edge, so it is placed at LEFT,
        // while the centred squares of the sky and the night are placed at the middle, 4050.
        var reach = book.Once("PARADISE_WATERS", sea => sea.Put(new Sketch(Outline.Bar(0, 0, 100, 10), Ink)).Scale((RIGHT - LEFT) / 100, 1).Alpha(0));
        map.Put(reach, "waterContainer").At(LEFT, SEA);

        // the drums are drawn where they belong to a scene
        var step = book.Symbol("PARADISE_STEP", 2);
        // Each node carries its index in WALK, nodeParadise0 to nodeParadise21, so the order of
        // that list is also the order of the names.
        for (var i = 0; i < WALK.Length; i++) map.Put(step, "nodeParadise" + i).At(WALK[i].X, WALK[i].Y);
        map.Put(step, "nodeReturn").At(WALK[4].X, 520);
        // The number is an index into WALK: 7 is the last drum of the table and 10 the third of
        // the isle. The button hangs 130 above it.
        foreach (var (name, node) in new[] { ("slideBtn", 7), ("openPlantBtn", 10) })
            map.Put(Button(book), name).At(WALK[node].X, WALK[node].Y - 130);

        var spot = book.Symbol("FX_CAM_SPOT_MAP_PARADISE");
        foreach (var (i, x, size) in new[] { (0, 1090f, 1.16f), (1, 1800f, 1.16f), (2, 5010f, 1.06f), (3, 6480f, 1.1f), (4, 7360f, 1.05f) })
            map.Put(spot, "camSpot" + i).At(x, 150).Scale(size);
    }

    /// <summary>Places for pictures of other documents.</summary>
    static void place<T>(Symbol map, string prefix, params ReadOnlySpan<(T Name, float X, float Y)> all)
    {
        // Numbers get two digits, so 1 becomes FX_PARADISE_BG_01, the very name under which
        // ParadiseViews draws that picture. Text is added as it is. One call takes names of one
        // type only.
        foreach (var (name, x, y) in all) map.Put(map.Document.Place(), prefix + (name is int number ? $"{number:00}" : name)).At(x, y);
    }

    static void places(Symbol map, params ReadOnlySpan<(string Name, float X, float Y)> all) => place(map, "", all);

    /// <summary>Everything behind the isles. The game darkens it when the feast is over.</summary>
    static Symbol drawBack(Document book)
    {
        var back = book.Symbol("PARADISE_BACK_SCENERY");
        void cover(string name, uint colour) =>
            back.Put(new Sketch(Outline.Square(100), colour), name).At((LEFT + RIGHT) / 2, 0).Scale((RIGHT - LEFT) / 100, 24);
        cover("skyMc", Land.Tone(0));
        place(back, "FX_PARADISE_BG_", (1, 260, 160), (2, 1560, 150), (3, 2900, 158), (4, 3900, 152));
        // The far sea goes in between the two rows of pictures, so it lies over the first four and
        // under the next four; the middle sea then covers the feet of those.
        waters(book, back, "FAR", 0.7f, 150, 17);
        place(back, "FX_PARADISE_BG_", (5, 4700, 200), (6, 5900, 196), (7, 7000, 190), (8, 8200, 200));
        place(back, "FX_PARADISE_MOUNTAIN_", ("BOSSES", 6700, 190), ("FOREST_01", 3080, 226), ("FOREST_02", 3760, 210));
        waters(book, back, "MIDDLE", 1.1f, 236, 26);
        var night = book.Once("PARADISE_NIGHT", dark => dark.Put(new Sketch(Outline.Square(100), 0xFF0A0F10)));
        // The night must come last to lie over the whole scenery, and it starts unseen at alpha 0.
        back.Put(night, "nightMc").At((LEFT + RIGHT) / 2, 0).Scale((RIGHT - LEFT) / 100, 24).Alpha(0);
        return back;
    }

    /// <summary>One strip of waves, laid again and again.</summary>
    static void waters(Document book, Symbol map, string name, float depth, float y, float wave)
    {
        var strip = book.Symbol("PARADISE_SEA_" + name, Diorama.LOOP);
        var sea = new Plane(strip, Land, depth).Sea(0, wave);
        // The sea drifts one wave to the side and back, so the last frame matches the first and
        // the loop shows no jump.
        sea.To(Diorama.LOOP / 2).At(wave, 0).To(Diorama.LOOP).At(0, 0);
        // The step is the largest whole number of groups of five waves within 1500, so that
        // neighbouring strips meet in the same phase: wave 17 gives 85 * 17 = 1445. A wave above
        // 300 would make the step 0, and the loop below would never end.
        var step = wave * BAR * MathF.Floor(1500 / (wave * BAR));
        for (var x = LEFT; x < RIGHT; x += step) map.Put(strip).At(x, y);
    }

    static void drawQuarrel(Document book, Symbol map)
    {
        map.Put(PunchArt.Draw(book), "anim_PlantGetPunched").At(HornArt.X, HornArt.Y);
        map.Put(PunchArt.DrawRescue(book), "anim_Friend_SaveYou").At(LetterArt.SHORE_X, SEA - 20);
        map.Put(SignArt.DrawMusicBy(book), "anim_musicBy").At(3600, 100);
        map.Put(SignArt.DrawDesignBy(book), "anim_designBy").At(2640, 100);
        // nobody gets there any more
        var ashore = book.Symbol("PARADISE_BACK", 66);
        ashore.Places("friendFollowRespawnPos2");
        map.Put(ashore, "anim_Friend_BackOnGround2").At(1500, SEA);
    }

    /// <summary>A card that unfolds with what to press on it, and is pressed.</summary>
    public static Symbol Button(Document book) => book.Once("PARADISE_BUTTON", button =>
    {
        // All parts of the button go through this one timeline, so they move as one: they spring
        // open by frame 20, rest until 61, are pressed and are gone at 80, the length of the
        // symbol.
        Piece comes(Piece part) => part.Scale(0).Hold(2).To(14, EasingFloat.Ease.EaseOutQuad).Scale(1.1f).To(20).Scale(1)
            .Hold(61).To(65, EasingFloat.Ease.EaseOutQuad).Scale(0.82f).To(70).Scale(1.08f).To(80, EasingFloat.Ease.EaseInQuad).Scale(0);
        var tip = Outline.Polygon(-13, 38, 13, 38, 0, 58);
        comes(button.Put(new Sketch().Card(Outline.Card(104, 84, 0, 24, 0, 0), Land.Tone(3), Land.Tone(5), 8).Fill(tip, Land.Tone(5))));
        foreach (var (name, rim) in new[] { ("rectangleMc", Outline.Box(84, 58).Soft(12)), ("circleMc", Outline.Circle(35)) })
            comes(button.Put(book.Once("PARADISE_" + name, line => line.Put(new Sketch().Line(rim, Land.Far, 4))), name));
        comes(button.Put(book.Glyph(Press.Accept), "buttonMc"));
    }, 80);
}
