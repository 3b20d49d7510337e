/*
 * Builds a small document of clips in memory from the test pictures and hands it to the game under
 * the id of DOCUMENT, so that pages have something to show. The static fields describe some of
 * these clips to the rest of the gallery, and only the shared text id ties a field to its symbol
 * in `use`, so both must change together. Inside `use` the symbols are added one by one, and a
 * clip that holds others has to come after them.
 */
namespace Qvx.Studio;

/// <summary>The few clips that the behaviours are shown on, in place of the document with the game's own.</summary>
static class GalleryArt
{
    const int PUFF_FRAMES = 14, COUNTER_FRAMES = 12, TEXT_FRAMES = 40;

    /// <summary>
    /// Has to stay above the clips below: static fields are set in the order of the text, and `row`
    /// reads this one.
    /// </summary>
    static readonly ModelFla DOCUMENT = ModelFlaEnum.QVX_INGAMEVISUALS;

    public static readonly ModelFlashAnimation
        /// <summary>A face, so that turns and mirrors show.</summary>
        PIECE = row(0, "PIECE"),
        SPIKES = row(1, "SPIKES"),
        /// <summary>Holds as many boxes as its frame says, of twelve.</summary>
        COUNTER = row(2, "COUNTER"),
        /// <summary>Four clips in a row, each with a face in it.</summary>
        FAMILY = row(3, "FAMILY"),
        /// <summary>A camera spot on the right, at half size.</summary>
        MAP = row(4, "MAP"),
        /// <summary>Two clips that are joined to a line that hits.</summary>
        LINKS = row(5, "LINKS");

    /// <summary>
    /// Ids begin 100 past what getNum returns, so FAMILY with place 3 gets getNum() + 103; two rows
    /// with one place would share an id.
    /// </summary>
    static ModelFlashAnimation row(int place, string id) => new(id, DOCUMENT, ModelFlashAnimationEnum.getNum() + 100 + place);

    public static void use(KarvoskFlashManager game)
    {
        var document = new ModelFlaAsset { docName = DOCUMENT.id!, pictures = TestCardArt.PICTURES };
        var symbols = new List<MetaMovieClip>();
        add("PIECE", 1, _ => [picture(TestCardArt.FACE)]);
        add("SPIKES", 1, _ => [picture(TestCardArt.SPIKES)]);
        // Box i stands at i * 60 - 330, so the twelve boxes of the last frame run from -330 to
        // 330, and earlier frames fill up from the left.
        add("COUNTER", COUNTER_FRAMES, frame => [.. Enumerable.Range(0, frame).Select(i => picture(TestCardArt.BOX, i * 60 - 330, 0, 0.6f))]);
        add("FAMILY", 1, _ => [.. Enumerable.Range(0, 4).Select(i => clip("PIECE", "child" + i, i * 120 - 180, 0, 1))]);
        add("FX_CAM_SPOT_MAP_PROMO", 1, _ => [picture(TestCardArt.WARNING)]);
        add("MAP", 1, _ => [clip("FX_CAM_SPOT_MAP_PROMO", "spot", 320, 0, 0.5f)]);
        add("LINKS", 1, _ => [clip("SPIKES", "_LinkCol_1_a", -150, 0, 0.5f), clip("SPIKES", "_LinkCol_1_b", 150, 0, 0.5f)]);
        add("ENEMY_APPEAR", PUFF_FRAMES, frame => [picture(TestCardArt.RING, 0, 0, 1.4f - frame * 0.1f)]);
        add("HERO_SHAPE", 6, frame => [picture(frame - 1)]);
        add("txt", 1, _ => [words()]);
        add("FX_TEXT", TEXT_FRAMES, frame => [clip("txt", "txtMc", 0, -frame, 1)]);
        document.allSymbols = [.. symbols];
        game.metaFlaGroup.getMetaFlaFromModel(DOCUMENT)!.use(document);

        void add(string name, int frames, Func<int, MetaDisplayObject[]> children)
        {
            // The class id is the index that the symbol is about to take in `symbols`, the same
            // number that FindIndex finds for `clip`.
            var symbol = new MetaMovieClip { name = "instance", theClassName = name, theClassId = symbols.Count, modelFlaAsset = document };
            for (var frame = 1; frame <= frames; frame++)
            {
                symbol.metaMovieClipFrames.Add(new MetaMovieClipFrame { metaDisplayObjects = children(frame), bounds = new Rectangle(-40, -40, 80, 80) });
                symbol.frameToMetaId.Add(frame - 1);
                symbol.stopOnEnter.Add(false);
            }
            symbols.Add(symbol);
        }

        // The index belongs in the name: the six frames of HERO_SHAPE all sit at x 0 and would
        // otherwise share one name, and with it one picture.
        MetaDisplayObject picture(int index, float x = 0, float y = 0, float scale = 1) => new()
        {
            // a node whose name stays keeps its picture
            name = $"picture{index} {x}",
            modelFlaAsset = document,
            shapeObjectInfo = new MetaShapeObjectInfo { idInSpriteCollection = index },
            transform = placed(x, y, scale),
        };

        // Looks the symbol up while its parent is being added; one that is not in the list yet
        // gets the class id -1.
        MetaDisplayObject clip(string symbol, string name, float x, float y, float scale) => new()
        {
            name = name,
            theClassName = symbol,
            theClassId = symbols.FindIndex(known => known.theClassName == symbol),
            modelFlaAsset = document,
            transform = placed(x, y, scale),
        };

        MetaDisplayObject words() => new()
        {
            name = "txt",
            modelFlaAsset = document,
            width = 400,
            height = 80,
            textFieldInfo = new MetaTextFieldInfo { fontName = "bold", textSize = 60, textAlign = "c" },
            transform = placed(-200, -40, 1, isWhite: true),
        };
    }

    /// <summary>
    /// The sign of y is turned: FX_TEXT passes -frame, so its words go from ty 1 to ty 40.
    /// </summary>
    static Meta2DTransform placed(float x, float y, float scale, bool isWhite = false) => new()
    {
        matrix = new Meta2DMatrix { a = scale, d = scale, tx = x, ty = -y },
        colorTransform = isWhite ? new MetaColorTransform { flashTintR = 1, flashTintG = 1, flashTintB = 1, tintPrct = 1 } : new MetaColorTransform(),
    };
}
