using static Qvx.Assets.Reel;
using static Qvx.Game.EndingFilm;

namespace Qvx.Assets;

/// <summary>
/// The last film. The first one cuts four dancers out of a card; this one looks for the hole that fits the fifth. A shot is a file and a symbol.
/// </summary>
static class EndingArt
{
    static readonly (int Bar, Func<Document, Symbol> Draw)[] SHOTS =
    [
        (EndingFilm.RUINS, RuinsShot.Draw), (EndingFilm.TEAR, TearShot.Draw), (EndingFilm.CARD, CardShot.Draw),
        (EndingFilm.ME, MeShot.Draw), (EndingFilm.NO_HOLE, NoHoleShot.Draw), (EndingFilm.HAND, HandShot.Draw),
        (EndingFilm.PORTRAIT, PortraitShot.Draw), (EndingFilm.TIE, TieShot.Draw), (EndingFilm.SLIDE, SlideHomeShot.Draw),
        (EndingFilm.CHAIN, ChainShot.Draw), (EndingFilm.PIPE, PipeShot.Draw), (EndingFilm.ROWING, RowingShot.Draw),
        (EndingFilm.DRUMS, DrumsShot.Draw), (EndingFilm.HICCUP, HiccupShot.Draw), (EndingFilm.SHEET, SheetShot.Draw),
        (EndingFilm.SUNSET, SunsetShot.Draw), (EndingFilm.GATE, GateShot.Draw), (EndingFilm.LEFT, LeftShot.Draw),
        (EndingFilm.TRUST, TrustShot.Draw), (EndingFilm.DOOR, DoorShot.Draw), (EndingFilm.CLIMB, ClimbShot.Draw),
        (EndingFilm.LIGHTS, LightsShot.Draw), (EndingFilm.GARLAND, GarlandShot.Draw), (EndingFilm.SKY, SkyShot.Draw),
        (EndingFilm.THANKS, ThanksShot.Draw),
    ];

    public static void Draw(Document book)
    {
        var shots = Array.ConvertAll(SHOTS, shot => (1 + shot.Bar * EndingFilm.BAR, shot.Draw(book)));
        book.Framed(FullScreenVideo.ENDING.id!, EndingFilm.END * EndingFilm.BAR).Splice(shots);
        // only the lights are another shot for calm players
        shots[Array.FindIndex(SHOTS, shot => shot.Bar == EndingFilm.LIGHTS)].Item2 = LightsShot.DrawCalm(book);
        book.Framed(FullScreenVideo.ENDING_CALM.id!, EndingFilm.END * EndingFilm.BAR).Splice(shots);
    }
}
