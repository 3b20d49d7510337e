using static Qvx.Assets.Noises;

namespace Qvx.Assets;

/// <summary>What films need besides the sounds of their places: every note fits the chord that the theme has on its frame.</summary>
static class FilmSounds
{
    public static readonly (string Name, Recipe Recipe)[] ALL =
    [
        // a string without a tone
        ("SFX_FILM_DUMB", Thud(0.25f).Softer(3) + Creak(52, 0.4f, -4).Softer(8)),
        ("SFX_FILM_DROP", Bubbles(2, 0.1f, 5).Softer(3) + Notes(Band.Marimba, "a5", 0.1f)),
        ("SFX_FILM_TOCK_1", tock("d5")),
        ("SFX_FILM_TOCK_2", tock("e5")),
        ("SFX_FILM_TOCK_3", tock("g5")),
        ("SFX_FILM_TOCK_4", tock("a5")),
        ("SFX_FILM_SEAM_1", seam("c6+f6")),
        ("SFX_FILM_SEAM_2", seam("d6+g6")),
        ("SFX_FILM_SEAM_3", seam("g6+b6")),
        // the works are a marimba, once they turn again
        ("SFX_FILM_GEAR_1", gear("e5")), ("SFX_FILM_GEAR_2", gear("g5")), ("SFX_FILM_GEAR_3", gear("b5")), ("SFX_FILM_GEAR_4", gear("e6")),
        ("SFX_FILM_GEAR_5", gear("a5")), ("SFX_FILM_GEAR_6", gear("c6")), ("SFX_FILM_GEAR_7", gear("e6")), ("SFX_FILM_GEAR_8", gear("a6")),
        ("SFX_FILM_PLOP", Boing(58, 0.3f) + Punch(0.5f) + Bubbles(5, 0.4f, 12)),
        ("SFX_FILM_GIGGLE", Laugh(75, 6) + Laugh(79, 4, 0.12f).After(0.5f).Softer(3)),
        ("SFX_FILM_CHEER", Yay(67) + Yay(72).After(0.07f) + Yay(76).After(0.13f).Softer(1) + Yay(79).After(0.2f).Softer(2) + Yay(72).After(0.48f).Softer(3)),
        // the call, and whoever hears it waits for the sixth
        ("SFX_FILM_NOTE_1", Chime("c5+g5")),
        ("SFX_FILM_NOTE_2", Chime("e5+c6")),
        ("SFX_FILM_NOTE_3", Chime("g5+d6")),
        ("SFX_FILM_NOTE_4", Chime("a5+e6")),
        ("SFX_FILM_NOTE_5", Chime("b5+g6")),
        ("SFX_FILM_NOTE_6", Punch(0.3f).Softer(4) + Chime("c6+g6+c7", 0.02f) + Shine("c5+g5+c6+e6", 2.4f).Softer(4)),
    ];

    static Recipe tock(string note) => Click(66) + Thud(0.3f).Softer(3) + Notes(Band.Marimba, note, 0.1f);
    static Recipe gear(string note) => Clank(0.1f, 4).Softer(9) + Notes(Band.Marimba, note, 0.1f);
    static Recipe seam(string notes) => Clank(0.3f, -2).Softer(5) + Thud(0.7f) + Chime(notes, 0.03f);
}
