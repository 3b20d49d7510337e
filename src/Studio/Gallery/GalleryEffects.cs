/*
 * Lists the effects of songs as pages and gives them two helpers. `page` leaves the building to
 * GalleryHazards.page and changes only the name, while Tell wraps a finished page so that a
 * message goes out at a given step. Tells can be chained, since each returns a new page whose Make
 * runs the one before it first. The numbers in Tell are steps, whereas warning and hold are times
 * for the spawn's timeline.
 */
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Studio;

/// <summary>Effects of songs, each alone, with the shapes that hurt drawn over it.</summary>
static class GalleryEffects
{
    const int WARNING = 1000;

    /// <summary>
    /// The number before the parameters is the steps between two pictures, so it has to suit the
    /// messages: EQUALIZER with 12 has picture 5 after 2 + 5 * 12 = 62 steps, between its messages
    /// at 60 and 64.
    /// </summary>
    public static readonly GalleryPage[] ALL =
    [
        page(FX_SQUARE_APPEAR_STAY_PREPARADISE, "a piece alone", WARNING, 500, 12, ("size", "200"), ("rotateSpeed", "1")),
        page(FX_SQUARE_LINE, "a line, a square a beat", 500, 0, 14,
            ("rotOffset", "-20"), ("size", "60"), ("bpm", "400"), ("wiggleSpeed", "8"), ("limit", "12")),
        page(FX_SQUARE_LINE_ROUNDED, "the same, rounded", 500, 0, 14, ("rotOffset", "0"), ("size", "80"), ("bpm", "400"), ("limit", "6")),
        page(FX_SQUARE_LINE2, "a curve that stays", 500, 500, 16,
            ("direction", "-60"), ("size", "50"), ("Delay", "100"), ("wiggleSpeed", "14"), ("limit", "14")),
        page(FX_LINE_ROUND_SPIKES, "a rod that turns", WARNING, 1000, 16, spikes, ("rotOffset", "0"), ("num", "8"), ("rotationSpeed", "1")),
        page(FX_LINE_DRAGON, "two rods, and their pieces sway", WARNING, 1000, 16, spikes, ("rotOffset", "20"), ("leftNum", "6"), ("rightNum", "6"),
            ("rotationSpeed", "0.5"), ("wiggle", "40"), ("wiggleSpeed", "6"), ("wiggleRotBetween", "40")),
        page(DNA_LINE, "a twisted strand", 500, 500, 14, ("customChoice", "ENEMY_DNA_PARTICLE_1"), ("rotOffset", "-10"), ("size", "36"), ("width", "60"),
            ("widthSpeed", "3"), ("delayBetweenDot", "40"), ("limit", "14")),
        page(FX_HEXAGON_LINE, "hexagons in a row", 0, 5000, 20, ("rotOffset", "12")),

        page(EQUALIZER, "scenery: it hurts nobody", 0, 3000, 12).Tell(60, "ondulo_4").Tell(64, "pulse_100").Tell(84, "waveAtR_0_150_4000"),
        page(EQUALIZER_ANIM, "scenery: it hurts nobody", 0, 3000, 12),
        page(FX_SPECTRUM_BAR, "a row whose length dances", 0, 1500, 14, ("width", "200")).Tell(60, "pulse_400"),
        page(FX_PISTON, "it comes out and goes back", 0, 0, 7, ("rotOffset", "-20")).Tell(20, "expand").Tell(44, "retract"),
        page(FX_PLUS, "it turns, grows and shrinks", 0, 0, 12, ("size", "150"))
            .Tell(4, "rotateAt_45").Tell(44, "expand").Tell(70, "retract").Tell(90, "fadeOut"),

        page(FX_BUBBLE, "it bursts into two rings", WARNING, 0, 12),
        page(FX_AVALANCHE, "balls across a band", 0, 1500, 12, ("rotOffset", "90"), ("width", "600")),
        page(FX_SHOOTING_STAR, "it sheds small ones", 0, 0, 8, ("rotOffset", "20"), ("speed", "8")),
        page(BONE_SKELETON_BEAM, "a bone between two ends", 0, 1000, 20, ("speed", "8")),
        page(FX_CHAOS_GAME, "triangles within triangles", 0, 2500, 18, ("rotOffset", "-90"), ("size", "300"), ("numPoints", "3"), ("moveScale", "0.5")),
        page(FX_DERIR_CANNON, "a cannon that obeys", WARNING, 1000, 20, ("rotOffset", "200")).Tell(62, "pickRandomRot").Tell(82, "shoot"),
        page(FX_DERIR_DIAMOND, "a ball that sweeps", WARNING, 2000, 20, ("speedRotX", "4"), ("speedRotY", "2")),
        page(LUNAR_WHALE, "it comes up and bursts", WARNING, 775, 16),
        page(LUNAR_WHALE_EXPLOSION, "pieces on lines", 2000, 1000, 18),
        page(LUNAR_WHALE_BAR, "it falls away", WARNING, 775, 16, ("rotOffset", "90")),

        page(BODER_HARDCORE, "blades around the view", 0, 1500, 16),
        page(TEXT_ON_BOTTOM, "words, which hurt nobody", 0, 1500, 16, ("text", "Mind the gap")),
    ];

    /// <summary>
    /// A property rather than a field, so it has its value while ALL above is being filled; a
    /// static field down here would still be empty then.
    /// </summary>
    static (string, string) spikes => ("customChoice", "ENEMY_APPEAR_ROUND_SPIKES_2");

    /// <summary>
    /// Each type occurs once in ALL, so its id is enough for the name; a second page of the same
    /// type needs a name of its own, as that is also the name of its picture file.
    /// </summary>
    internal static GalleryPage page(ModelSpawn type, string caption, float warning, float hold, int every, params (string Key, string Value)[] values) =>
        GalleryHazards.page(type, caption, warning, hold, every, values) with { Name = "effects " + type.id };

    /// <summary>A word of the song, so many steps after the beginning.</summary>
    internal static GalleryPage Tell(this GalleryPage page, int step, string words) => page with
    {
        Make = on =>
        {
            // `page` is the record from before the `with`, so this runs the earlier recipe and not
            // itself. The spawn is therefore made before the message is booked.
            page.Make(on);
            on.after(step, () =>
            {
                // Goes over a copy, because a message may make actors come or go, and a list that
                // changes during a foreach throws. Actors that are no Spawn are passed over.
                foreach (var actor in GameScene.instance.enemyManager.actorList.ToArray()) (actor as Spawn)?.logicListen.receiveMessage(words);
            });
        }
    };
}
