/*
 * Links the spawn names of several songs to the static create methods that build their special
 * objects. The table is filled once, when the class is initialised, and holds only references to
 * those methods, so nothing is spawned until an entry is called.
 */
namespace Qvx.Game;

/// <summary>Things that give one song a place to remember.</summary>
public static class SetPieceSpawns
{
    /// <summary>
    /// The key is a string of its own and need not match the class: specterPlenu makes a
    /// PlenuScythe and COD_Solo_Ball a CODSoloBall2. Renaming a class leaves the key as it was,
    /// while changing a key cuts off whatever still asks for the old one.
    /// </summary>
    public static readonly SpawnTable TABLE = new()
    {
        // DAVEZEZ and TRY_THIS
        { "DavezezIntor", DavezezIntro.create },
        { "DavezezTriangleLine", DavezezTriangleLine.create },
        { "DavezezHexagonEnd", DavezezHeaxgonEnd.create },
        { "BlackHoleDavezez", BlackHoleDavezez.create },
        { "TryThisGrenade", TryThisGrenade.create },

        // COOL_FRIENDS
        { "VedoRoruvevSaw", VedoRoruvevSawGroup.create },
        { "VedoRoruvevBelt", VedoRoruvevBelt.create },
        { "VedoRoruvevHugeSaw", VedoRoruvevHugeSaw.create },

        // FLOWERS_OF_MERCURY
        { "QOL_Bomb", QOL_Bomb.create },
        { "QOL_BombGolem", QOL_BombGolem.create },
        { "QOL_Potion", QOL_Potion.create },
        { "QOL_Potion4", QOL_Potion4.create },
        { "QOL_Imp", QOL_Imp.create },

        // HALLS_OF_THE_TYRANT
        { "Telvo_Cauldron", Telvo_Cauldron.create },
        { "Telvo_Trumpet", Telvo_Trumpet.create },
        { "Telvo_Crown", Telvo_Crown.create },
        { "Telvo_Scepter", Telvo_Scepter.create },
        { "Telvo_ScepterThrow", Telvo_ScepterThrow.create },

        // MIDNIGHT_DANCE
        { "specterPlenu", PlenuScythe.create },
        { "specterLittleGhost", PlenuLittleGhost.create },
        { "specterLittleGhostOut", PlenuLittleGhostOut.create },
        { "specterGhostDance", PlenuGhostDance.create },

        // BREAK_THE_GROUND and CREATURES_OF_DUSK
        { "Zub_Arrow", Zub_Arrow.create },
        { "Zub_BlockDestroy", Zub_BlockDestroy.create },
        { "Zub_Intro", Zub_Intro.create },
        { "COD_Trail", CODTrail.create },
        { "COD_Solo_Ball", CODSoloBall2.create },
    };
}
