/*
 * Makes a page for each thing that songs can throw, and holds the recipe that the boss, effect and
 * fight pages use too. The longer `page` sets up a timeline entry for the spawn, fills in place
 * and parameters and lets it create the spawn. `fire`, `tell` and `swing` wrap such a page: they
 * keep everything but Make, run the old one inside the new and add a message or a ball. `useArt`
 * gives a game the drawn documents, which are made once and shared from then on.
 */
using Qvx.Assets;
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Studio;

/// <summary>Everything that songs can throw, each alone: from its warning through the strike to the end, with the shapes that hurt drawn over it.</summary>
static class GalleryHazards
{
    const float WARNING = 1000, HOLD = 500;

    /// <summary>
    /// The position in this list ties a document to its drawing in `art`. A page whose spawn takes
    /// its clips from a document that is missing here does not get drawn art for it from `useArt`.
    /// </summary>
    static readonly ModelFla[] DOCUMENTS =
    [
        ModelFlaEnum.QVX_INGAMEVISUALS, ModelFlaEnum.QVX_INGAMEVISUALS_2, ModelFlaEnum.QVX_INGAMEVISUALS_CRYSTALCITY, ModelFlaEnum.QVX_INGAMEVISUALS_TRYTHIS,
        ModelFlaEnum.QVX_INGAMEVISUALS_VEDORORUVEV, ModelFlaEnum.QVX_BOSS1, ModelFlaEnum.QVX_ZAQ_2021,
        ModelFlaEnum.QVX_INGAMEVISUALS_BOSSBARRACUDA, ModelFlaEnum.QVX_INGAMEVISUALS_ONTHERUN,
        ModelFlaEnum.QVX_INGAMEVISUALS_LUNARWHALE, ModelFlaEnum.QVX_INGAMEVISUALS_DAVEZEZ, ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE4,
        ModelFlaEnum.QVX_INGAMEVISUALS_FINALBOSS_2, ModelFlaEnum.QVX_INTERFACES_INGAME,
        ModelFlaEnum.QVX_INGAMEVISUALS_INTOTHEZONE, ModelFlaEnum.QVX_INGAMEVISUALS_VARDUMUNLOCKED, ModelFlaEnum.QVX_INGAMEVISUALS_TILLITSOVER,
        ModelFlaEnum.QVX_INGAMEVISUALS_BOSSNEWGAME, ModelFlaEnum.QVX_MAPFX, ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_QOL,
        ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_TELVO, ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_PLENU, ModelFlaEnum.QVX_INGAMEVISUALS_UPDATE2_ZUB,
        ModelFlaEnum.QVX_INGAMEVISUALS_HIDDENARENA, ModelFlaEnum.QVX_INGAMEVISUALS_CLOSETOME, ModelFlaEnum.QVX_INGAMEVISUALS_BOSSVOLCAN,
    ];

    /// <summary>
    /// Drawn at the first use and kept, as `useArt` may run for one game after another in the same
    /// process; listing the pages alone draws nothing.
    /// </summary>
    static readonly Lazy<ModelFlaAsset[]> art = new(() => Array.ConvertAll(DOCUMENTS, document => ArtBook.Draw(document, out _)));

    /// <summary>
    /// PILLS and SPIKE_BAR stand here more than once, so the further pages get a name by hand; with
    /// the same name their pictures would be saved over each other.
    /// </summary>
    public static readonly GalleryPage[] ALL =
    [
        page(BEAM_ON_CAMEDGE, "a ray from an edge", ("modelSide", "right")),
        page(BEAM_FROMANYWHERE, "a ray from a point", ("rotOffset", "30")),
        page(BEAM_GROUP, "a star of rays", ("spikes", "7")),
        page(BEAM_MOVING, "a ray that slides and shrinks", ("speed", "5"), ("reduceSize", "1")),
        page(BEAM_BORDERLESS, "a ray of a given length", ("height", "300"), ("rotOffset", "-30")),
        page(WALL, "a slab from an edge", ("modelSide", "down")),
        page(WALL_WITH_ROUND_TOP, "a bar that slides away", ("modelSide", "left")),
        page(WALL_WITH_ROUND_2, "the same with spikes", ("modelSide", "up"), ("size", "100"), ("showSpikes", "true")),
        page(WALL_WITH_ROUND_TOP_ON_MSG, "a bar that moves at the strike", ("startMovingAfterWarning", "true"), ("directionMove", "90")),

        page(SQUARE, "a square that flies", 0, 0, 5, ("modelSide", "left")),
        page(SQUARE_APPEAR_STAY, "a square that stays", 0, 0, 2, ("size", "200")),
        page(SQUARE_CORNER_WAVE, "shots from the corners", ("rotSpeed", "10")),
        fire(page(SQUARE_WAVE, "shots from the sides that a message names", 1000, 2000, 24, ("size", "100"), ("rotSpeed", "5"))),
        page(ROUND_SPIKES, "a ball that flies", 0, 0, 5, ("direction", "-160")),
        page(BLACK_HOLE, "a hole that grows"),

        page(BOMB, "it explodes at the bottom and sends shockwaves", 1000, 500, 16),
        page(BOMB_SHOCKWAVE, "a bar down to the ground"),
        page(BOMB_SHOCKWAVE_GROUP, "two lines of them", 1000, 500, 16),
        page(SHOCKWAVE, "a blade that runs and grows", 0, 0, 2),
        page(RING_SHRINK, "blades that close to a ring", 2000, 350, 18),
        page(BORDER_APPEAR, "a border that creeps in", 1500, 500, 17, ("modelSide", "left")),
        page(CIRCLE_FROM_EDGES, "everything outside the circle is hit", ("shakeOnIdle", "false")),

        page(LASER_4, "a cross of rays", ("rotateItselfSpeed", "50")),
        page(LAZER_ROTATE, "the hand of a clock", ("rotateSpeed", "10")),
        page(SAW_ON_RAIL, "a saw on a rail, and the bar of its idle time", ("speed", "0"), ("widthRotate", "200")),
        page(
            WHEEL, "pieces on a circle that turns", 1000, 500, 14, ("customChoice", "ENEMY_APPEAR_ROUND_SPIKES_1"), ("num", "8"), ("size", "50"),
            ("rotationSpeedX", "1"), ("rotationSpeedY", "1")),
        swing(page(PIVOT_ROTATE, "swings others around a point", 0, 1000, 8, ("speed", "180"), ("targetRadius", "100"))),
        swing(page(PIVOT_ROTATE_POS, "sends others around a point", 0, 1000, 8)),

        page(FLAME_THROWER, "a jet that sways", 0, 0, 5),
        page(EXPLODING_SPIKES, "it bursts into a ring of shots", 1000, 0, 9, ("spikes", "12")),
        page(EXPLODING_SPIKES_BIG, "it bursts into eleven", 5000, 0, 38),
        page(TRIANGLE_SHOOT, "rows of three to the left", 2000, 500, 15),
        page(TRIANGLE_SQUID, "it swims in bursts", 0, 0, 14),
        page(PYRAMID_SNAKE, "a head, and a body that follows", 0, 0, 9, ("rotOffset", "180")),
        page(PILLS, "a capsule that tumbles", 0, 0, 11, ("rotOffset", "180"), ("invert", "false")),
        tell(page(PILLS, "it hops when it is told to", 0, 0, 9, ("autoRotate", "false")), 36, "jump") with { Name = "hazards Pills that hop" },
        tell(page(PILLS, "and jumps for fun", 0, 0, 10, ("autoRotate", "false")), 36, "jump2") with { Name = "hazards Pills for fun" },
        page(ONTHERUN_GO, "where to go", 0, 500, 5, ("modelSide", "left")),
        tell(page(SPIKE_BAR, "a bar whose teeth dance", 1000, 1000, 12, ("size", "60")), 90, "dance"),
        page(
            SPIKE_BAR, "its second look", 1000, 500, 9, ("size", "60"), ("visual", "ENEMY_SPIKE_BAR_2"),
            ("rotOffset", "90")) with { Name = "hazards SpikeBar 2" },
        page(WALL_OF_SPIKES, "a column of balls", 0, 0, 12),
        swing(page(APPLY_EASING, "moves others to a point", 0, 1000, 8)),
    ];

    /// <summary>
    /// The usual case: a warning of 1000, a hold of 500 and 13 steps between pictures. A page with
    /// other times has to give all three numbers, which selects the longer overload.
    /// </summary>
    static GalleryPage page(ModelSpawn type, string caption, params (string Key, string Value)[] values) => page(type, caption, WARNING, HOLD, 13, values);

    /// <summary>
    /// Nothing is spawned while the list is built: the function runs when a page is made, so each
    /// showing creates a new entry from the same values.
    /// </summary>
    internal static GalleryPage page(ModelSpawn type, string caption, float warning, float hold, int every, params (string Key, string Value)[] values) =>
        new("hazards " + type.id, caption, every, on =>
        {
            on.showWhatHurts();
            on.piece.addComponent(new LogicAutoCollision());
            var entry = MetaSpawn.createInTime(type, warning);
            // `warning` goes in twice, once as the time in which the entry is due and once as the
            // length of its warning, so the two agree from the start.
            entry.getTimeline().setWarning(warning);
            entry.getTimeline().setOutro(hold);
            // a bomb flies to the left
            entry.metaParams.setX(type == BOMB ? 1280 : type == BODER_HARDCORE ? 0 : 640);
            // Blades around the view start from 0, 0 and the words near the bottom at 680; the
            // rest stand at 400.
            entry.metaParams.setY(type == BODER_HARDCORE ? 0 : type == TEXT_ON_BOTTOM ? 680 : 400);
            // Comes after the usual place, so that a page can override it: the boss pages pass
            // ("y", "270") and end up at 640, 270. Only "x" and "y" are read as whole numbers
            // here; other values stay text, and the key has to be one that the spawn's parameters
            // know.
            foreach (var (key, value) in values)
                if (key == "x") entry.metaParams.setX(FlashUtils.myParseInt(value));
                else if (key == "y") entry.metaParams.setY(FlashUtils.myParseInt(value));
                else entry.metaParams.getMetaParamStr(key).setValue(value);
            // Has to come last, since the spawn is made from what the entry holds by now.
            entry.createSpawn();
        })
        {
            // The piece of the stand gets the empty clip, as the spawn is what the page shows.
            Art = ModelFlashAnimationEnum.EMPTY,
            Use = useArt,
        };

    internal static void useArt(KarvoskFlashManager game)
    {
        // The exclamation mark promises that the game knows each document; one that it does not
        // know would end here with a NullReferenceException.
        for (var i = 0; i < DOCUMENTS.Length; i++) game.metaFlaGroup.getMetaFlaFromModel(DOCUMENTS[i])!.use(art.Value[i]);
    }

    /// <summary>A wave is asked to fire as soon as it is awake.</summary>
    static GalleryPage fire(GalleryPage wave) => wave with
    {
        Make = on =>
        {
            wave.Make(on);
            // The wave has a warning of 1000, and 62 steps leave that behind at sixty steps a
            // second. The message is a spawn of its own, with its own warning of 500, and names
            // the right side.
            on.after(62, () =>
            {
                var message = MetaSpawn.createInTime(SQUARE_WAVE_MSG, 500);
                message.getTimeline().setWarning(500);
                message.getTimeline().setOutro(800);
                message.metaParams.setSide(ModelSideEnum.RIGHT);
                message.createSpawn();
            });
        }
    };

    static GalleryPage tell(GalleryPage page, int step, string words) => page with
    {
        Make = on =>
        {
            page.Make(on);
            on.after(step, () =>
            {
                // Calls receiveMessage on the spawn itself, where the Tell of GalleryEffects goes
                // to its logicListen. The copy is needed because a message may change the list
                // while it is gone through.
                foreach (var actor in GameScene.instance.enemyManager.actorList.ToArray()) (actor as Spawn)?.receiveMessage(words);
            });
        }
    };

    static GalleryPage swing(GalleryPage pivot) => pivot with
    {
        Make = on =>
        {
            // These pages show something that moves others, so a ball is put there first, and is
            // already among the actors when the pivot is made.
            var ball = RoundSpikes.create();
            ball.setPos(250, 40);
            // Takes away only the vertical speed; the horizontal one stays as `create` left it.
            ball.physicComponent!.vy = 0;
            ((RoundSpikes)ball).size = 40;
            pivot.Make(on);
        }
    };
}
