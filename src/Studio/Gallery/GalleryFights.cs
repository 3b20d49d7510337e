/*
 * Lists the living set pieces as pages, each made by GalleryHazards.page and renamed. Those that
 * change their behaviour on a word get it through the Tell of GalleryEffects, at steps counted
 * from the beginning of the page. A page is thus a small script: where the spawn appears, how long
 * it warns and holds, and what it hears when.
 */
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Studio;

/// <summary>Set pieces that are alive: each belongs to a song or two.</summary>
static class GalleryFights
{
    const int WARNING = 1000;

    /// <summary>
    /// The steps of the messages and the gap between pictures belong together. BOSS_SPIDER_LAUGH_IN
    /// has 34, so pictures 6, 7 and 8 come after 206, 240 and 274 steps: after "stop" at 200, after
    /// "duplicate" at 216 and after "destroy" at 260. Whoever moves one of them should work out the
    /// others again. Messages for the same step, like the four at step 4 of
    /// CAVERN_TRIANGLE_GLOW_BUNCH, are booked in the order written.
    /// </summary>
    public static readonly GalleryPage[] ALL =
    [
        page(BOSS_FINAL_BOSS_2_CATERPILLAR, "a folding rule that crawls", 0, 0, 14, ("wiggleAngle", "30"), ("wiggleSpeed", "4")),
        page(BOSS_SPIDER, "it swings on its thread", 0, 0, 24, ("y", "0")).Tell(100, "spin").Tell(190, "laughOut"),
        page(BOSS_SPIDER_LAUGH_IN, "it rolls around and sheds little ones", 0, 0, 34)
            .Tell(110, "spinAtk").Tell(200, "stop").Tell(216, "duplicate").Tell(260, "destroy"),
        page(BOSS_SPIDER_BOSS_LEFT, "it walks along the left edge", 0, 0, 20).Tell(140, "disappear"),
        page(SPIDER_LITTLE, "a little one", 0, 0, 12, ("rotOffset", "-30")),
        page(SPIDER_LITTLE_ROPE, "it falls along its thread", WARNING, 0, 12, ("rotOffset", "40")),
        page(SPIDER_ANGRY, "it looks in from above", 0, 0, 12),
        page(SPIDER_ANIM_PANCARTE, "a sign, which hurts nobody", 0, 0, 18),
        page(SPIDER_WEB_ATK, "a web that is spun at a point", WARNING, 500, 11, ("size", "150")),
        page(SPIDER_CAM, "the camera sways, and stops with a jolt", 0, 4000, 32),
        page(SPIDER_BG, "cells of a web strike in patterns", 500, 9000, 34, ("y", "360")).Tell(4, "animShowCenter").Tell(120, "quad1").Tell(240, "random2"),

        page(WATER_DROP, "it lands and cuts a ring", WARNING, 0, 12, ("modelSide", "down")),
        page(WATER_DROP_GOLEM, "it lands at the other edge, and blades leap up", WARNING, 0, 14, ("modelSide", "down")),
        page(CAVERN_SPIKES_FAST, "a row of teeth; triangles fall out of it", WARNING, 3000, 22, ("modelSide", "up"))
            .Tell(80, "triangle_3").Tell(110, "triangleRandom"),
        page(CAVERN_SPIKES_SLOW, "it creeps in", 3000, 1000, 26, ("modelSide", "up")).Tell(120, "triangle_6"),
        page(CAVERN_TRIANGLE_GLOW_BUNCH, "a shaft, and balls across it", 0, 0, 26)
            .Tell(4, "triangle_0_appear").Tell(4, "triangle_1_appear").Tell(4, "triangle_2_appear").Tell(4, "triangle_3_appearsmall")
            .Tell(20, "speed_4").Tell(40, "triangle_0").Tell(90, "triangle_3_small").Tell(130, "triangleAny_small"),
        page(CAVERN_TRIANGLE_LASER, "a triangle with a ray", 0, 0, 13, ("rotOffset", "20")).Tell(6, "animGlow"),

        page(VIVIVA_CIRCLE, "it wanders, swells and throws rings of balls", 0, 0, 50)
            .Tell(10, "moveFast").Tell(20, "charge").Tell(30, "charge").Tell(100, "shoot"),

        page(REZADER_KICK, "it trembles, and kicks", 500, 0, 8, ("x", "1280")),
        page(REZADER_BICYCLE_KICK, "it tumbles in", 0, 0, 5, ("x", "1280"), ("y", "200")),
        page(REZADER_UPPERCUT, "it leaps up, and rays spread", WARNING, 500, 12, ("y", "720")),
        page(REZADER_FIREBALL, "a second of balls", WARNING, 1000, 16, ("x", "1180"), ("y", "720")),
    ];

    /// <summary>
    /// Values named "x" and "y" move the spawn from its usual place at 640, 400; all other keys are
    /// handed on as parameters of the spawn.
    /// </summary>
    static GalleryPage page(ModelSpawn type, string caption, float warning, float hold, int every, params (string Key, string Value)[] values) =>
        GalleryHazards.page(type, caption, warning, hold, every, values) with { Name = "fights " + type.id };
}
