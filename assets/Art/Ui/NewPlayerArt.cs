/*
 * Builds one arrival clip out of two nested symbols: a zoom of holes, one for each of four
 * players, and the piece that falls. Both take their shapes from drawPiece, which fills them with
 * Tinted and keeps one symbol per shape.
 */
using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>A new piece is cut out and falls into the level. Code chooses the piece and gives it its colour.</summary>
static class NewPlayerArt
{
    const int SHAPES = 6, FRAMES = 200;

    public static void Draw(Document book)
    {
        var piece = book.Symbol("NEWPLAYER_PIECE", SHAPES);
        for (var shape = 1; shape <= SHAPES; shape++) piece.Put(drawPiece(book, shape), $"shape{shape}Mc").During(shape, shape);

        var zoom = book.Symbol("NEWPLAYER_ZOOM", 80);
        for (var player = 1; player <= 4; player++)
        {
            var hole = book.Symbol("NEWPLAYER_HOLE_" + player, 4);
            for (var frame = 1; frame <= 4; frame++) hole.Put(drawPiece(book, frame), $"hole{frame}Mc").During(frame, frame);
            zoom.Put(hole, $"player{player}Mc").Scale(0).To(30, Ease.EaseOutQuad).Scale(2.4f).Alpha(0.5f).To(80, Ease.EaseInQuad).Scale(11).Alpha(0);
        }
        // The holes have faded to alpha 0 by frame 80, so stopping there leaves none of them in
        // view.
        zoom.Stop(80);

        var arrival = book.Symbol(UI_NEWPLAYER_ANIM, FRAMES);
        arrival.Put(zoom, "zoomInMc").At(640, 360);
        // Falls from above the screen while turning, reaches the middle at 44, swells and settles
        // by 58, and shrinks away between 118 and 136.
        arrival.Put(piece, "squareMc").At(640, -200).Turn(-120)
            .To(44, Ease.EaseOutQuad).At(640, 360).Turn(0)
            .To(50).Scale(1.12f)
            .To(58).Scale(1)
            .Hold(118)
            .To(136, Ease.EaseInQuad).Scale(0);
    }

    static Symbol drawPiece(Document book, int shape)
    {
        var id = "NEWPLAYER_SHAPE_" + shape;
        // Shape 1 is asked for five times, once for the piece and once for each player's hole, but
        // must be registered only once.
        if (book.Has(id)) return book.Get(id);
        var piece = book.Symbol(id);
        piece.Put(new Sketch(Outline.Player(shape, 90), Tinted));
        return piece;
    }
}
