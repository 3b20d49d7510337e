/*
 * Fills a table of pages for stages and for parts of large fights. Most entries spawn a type
 * through GalleryEffects, and those written with made run code of their own on top of such a page.
 * The extensions Then, OnHard and Add each return a copy whose Make wraps the Make of the page
 * before, so a chain runs from its first page outwards. None of them changes the page it is called
 * on.
 */
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Studio;

/// <summary>Places that belong to one song, what walks through them, and small parts of large fights.</summary>
static class GalleryStages
{
    const int WARNING = 1000;

    /// <summary>
    /// Words and added entries are counted from the start of the page. A message added at step 4
    /// with 1000 of warning strikes about 64 steps in, so the rooms are told to turn at 90, after
    /// that strike.
    /// </summary>
    public static readonly GalleryPage[] ALL =
    [
        page(FX_INTO_THE_ZONE_BACK, "a tunnel, which hurts nobody", WARNING, 3000, 12).Tell(100, "goNuts"),
        page(FX_INTO_THE_ZONE_SQAURE_IN, "squares sink away; they hurt nobody", WARNING, 2000, 12),
        page(LAST_TILE_SPIKE_BAR, "a bar that dances", 0, 2500, 12, ("size", "100"), ("rotOffset", "0")).Tell(110, "dance").Tell(130, "dance"),
        page(FX_CITY_DIAMOND_STRAIGHT, "a ball that speeds away", WARNING, 0, 8, ("rotOffset", "-20"), ("size", "300")),
        page(FX_VARDUM_CHECKER, "squares side by side in turn", 500, 500, 12, ("modelSide", "right"), ("size", "60"), ("bpm", "600")).Tell(60, "turn"),
        page(FX_VARDUM_CHECKER_WALL, "rows that grow", 500, 300, 12, ("modelSide", "up"), ("size", "40"), ("bpm", "400")),
        page(FX_VARDUM_MID_BOSS, "it beats, and sends walls of squares", 0, 3000, 12).Tell(20, "beat").Tell(50, "beat").Tell(80, "deleteAll")
            .Tell(86, "squares3").Tell(94, "turns").Tell(102, "out"),

        page(DAVEZEZ_STAGE, "rooms whose sides turn and strike", 0, 5000, 16).Add(4, DAVEZEZ_ROOM_MSG, 1000).Tell(90, "rotateAll"),
        page(DAVEZEZ_STAGE, "the same for hard", 0, 5000, 16).Add(4, DAVEZEZ_ROOM_MSG, 1000).Tell(90, "ToRoom4").OnHard(),
        page(DAVEZEZ_STAGE_END, "the last rooms turn around the middle", 0, 5000, 16).Tell(30, "rotateAll").Tell(150, "fadeOut"),
        page(TRY_THIS_STAGE_INTRO, "plates are laid; they hurt nobody", 0, 5000, 12),
        page(TRY_THIS_STAGE, "holes wander, and half of them strike", 0, 5000, 16)
            .Add(4, TRY_THIS_BLACK_HOLE_MSG, 1000, ("target", ModelTargetEnum.TARGET_CLASS.id + "_FxTryThisStage"), ("isHalf", "true"))
            .Tell(120, "ToRoom2Quick").Tell(140, "playLastRoomIntro"),
        page(TRY_THIS_BLACK_HOLE, "a hole that waits for a word", 0, 5000, 12).Add(10, TRY_THIS_BLACK_HOLE_MSG, 1000),

        page(FX_BOSS_FINAL_2_VINE, "strips that reach for the middle", 0, 1500, 10),
        page(FX_TILL_ITS_OVER, "a heart that goes on", 0, 0, 10),
        made("rain of a boss", "it hurts until it is blue", 12, on =>
        {
            // Six triangles, 120 apart, from x = -300 to x = 300.
            for (var i = 0; i < 6; i++)
            {
                // The function itself is handed over, not a number, so the triangle can draw as
                // many random values as it needs.
                var triangle = new FxBoss2TriangleBlue(i, MathFlash.random);
                triangle.setPos(-300 + i * 120, -120);
                on.after(50, triangle.turnBlueWithRandomDelay);
                on.after(70, triangle.mergeCenter);
                on.after(140, triangle.getOutWithDelay);
            }
        }),
        made("arm of a boss", "it bursts; the pieces hurt nobody", 6, on => _ = new FxBossFinal2ArmDie(on.clip)),
        made("rings of a boss", "their marks become squares", 12, on =>
        {
            var rings = new FxBossNewGameCircle();
            on.after(60, rings.shakeOnRipples);
            on.after(76, rings.stopToEnd);
            // One step after stopToEnd, so that call still finds living rings.
            on.after(77, rings.destroy);
        }),
        made("triangle of a boss", "it gets triangles inside; it hurts nobody", 10, on =>
        {
            var triangle = new FxBoss2OutroFractalTriangle();
            on.after(60, triangle.iterate);
        }),
    ];

    /// <summary>
    /// Passes everything on and keeps the name that GalleryEffects gives.
    /// </summary>
    static GalleryPage page(ModelSpawn type, string caption, float warning, float hold, int every, params (string Key, string Value)[] values) =>
        GalleryEffects.page(type, caption, warning, hold, every, values);

    /// <summary>
    /// For scenes that are built in code and have no entry of their own to spawn. The page of
    /// FX_BOSS2_OUTRO, with no warning and no hold, serves as the base, and its own Make still runs
    /// before the given one.
    /// </summary>
    static GalleryPage made(string name, string caption, int every, Action<GalleryStand> make) =>
        page(FX_BOSS2_OUTRO, caption, 0, 0, every).Then("effects " + name, make);

    /// <summary>
    /// The inner page is the one before the copy, so its Make is the old one and does not call
    /// itself. The name is replaced, not extended.
    /// </summary>
    static GalleryPage Then(this GalleryPage page, string name, Action<GalleryStand> make) => page with
    {
        Name = name,
        Make = on =>
        {
            page.Make(on);
            make(on);
        },
    };

    static GalleryPage OnHard(this GalleryPage page) => page with
    {
        Name = page.Name + " hard",
        Make = on =>
        {
            // The difficulty is shared by the whole program, so it is raised only around the
            // making of this page. What the page queues for later steps runs when NORMAL is back.
            MetaGameProgress.instance.modelGameDifficulty = ModelGameDifficultyEnum.HARD;
            page.Make(on);
            // Goes to NORMAL and not to an earlier value, so the gallery has to be on NORMAL
            // outside this call.
            MetaGameProgress.instance.modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
        },
    };

    /// <summary>An entry that strikes so many milliseconds after the step.</summary>
    static GalleryPage Add(this GalleryPage page, int step, ModelSpawn type, float warning, params (string Key, string Value)[] values) => page with
    {
        Make = on =>
        {
            // The page comes first, so its stage is there when the entry arrives.
            page.Make(on);
            on.after(step, () =>
            {
                // The step becomes milliseconds at 60 a second, and the warning is added so that
                // it starts about now. Step 4 with 1000 gives 66.7 + 1000 = 1066.7. Dividing by
                // 60f keeps the fraction.
                var message = MetaSpawn.createInTime(type, step * 1000 / 60f + warning);
                message.getTimeline().setWarning(warning);
                message.getTimeline().setOutro(700);
                foreach (var (key, value) in values) message.metaParams.getMetaParamStr(key).setValue(value);
                // Comes last, since the warning, the outro and the parameters have to be on the
                // message before it spawns anything.
                message.createSpawn();
            });
        }
    };
}
