using static Qvx.Assets.Palette;
using static Qvx.Assets.Reel;

namespace Qvx.Assets;

/// <summary>The letter from its front, which it turns away as a rule: a stamp, and a picture of whom it is for.</summary>
static class LetterFront
{
    /// <summary>Where its picture is, and how large.</summary>
    public const float PRINT_X = 8, PRINT_Y = 34, PRINT = 0.6f, FOOT = 160;

    static readonly Poses MOODS = new("""
        shows   hood 1 left 1 right 1 left.turn 10 right.turn -10
        showsb  hood 0.92 left 0.94 right 0.94 left.turn 2 right.turn -2
        still   hood 1 left 0.8 right 0.8 left.turn -30 right.turn 30
        points  hood 1 left 1 right 0.6 left.turn 60 right.turn 40
        holds   hood 1 left 0.8 right 1 left.turn -20 right.turn -26
        giggles hood 0.7 left 1 right 1 left.turn 46 right.turn -46
        tickled hood 1 left 0.8 right 0.8 left.turn -26 right.turn 26
        tickleb hood 0.96 left 0.78 right 0.78 left.turn -33 right.turn 33
        """);

    static Figure build(Document book)
    {
        var letter = new Figure(book, "LETTER_FRONT", MOODS) { Edge = CreamEdge, Thickness = 12 };
        letter.Add("body", Outline.Box(250, 226).Pillow(30, 0.012f), Cream);
        FriendArt.AddFlaps(letter);
        return letter;
    }

    /// <summary>On its feet. The picture has moods of its own; without any there is none.</summary>
    public static Piece Letter(this Symbol shot, float x, float floor, float size, string poses, string picture, float from = 0, float to = float.MaxValue)
    {
        var (book, first) = (shot.Document, On(from));
        var last = to < shot.Frames ? On(to) - 1 : shot.Frames;
        var all = book.Symbol($"{shot.Id}_FRONT{shot.Parts.Count}", last - first + 1).Stop(last - first + 1);
        all.Act(build(book), 1, all.Frames, InFrames(poses, first));
        all.Put(EnvelopeArt.Stamp(book)).At(EnvelopeArt.STAMP_X, EnvelopeArt.STAMP_Y).Turn(EnvelopeArt.STAMP_TURN);
        if (picture != "") all.Act(LastGuest.Build(book), 1, all.Frames, InFrames(picture, first)).At(PRINT_X, PRINT_Y).Scale(PRINT);
        return shot.Put(all).During(first, last).At(x, floor - FOOT * size).Scale(size);
    }
}
