/*
 * Draws clips into a Document, builds them and checks the records that come out, in several tests
 * after a trip through the file format. Other tests hold drawn symbols against contracts, which
 * list the frames, children and hurting times that a row needs. Contracts are read from a small
 * text notation, and a placeholder can be drawn from one alone. The last test does this check for
 * the whole ArtBook.
 */
using Qvx.Assets;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Tests.Content;

public class ArtTests
{
    readonly Document book = new(ModelFlaEnum.QVX_INGAMEVISUALS);

    /// <summary>
    /// xUnit creates a new instance for each test, so every test has a fresh book and starts from
    /// reset statics.
    /// </summary>
    public ArtTests() => GameStatics.reset();

    /// <summary>
    /// Writes and reads back, so that a value lost in the file format fails the test as well.
    /// </summary>
    static ModelFlaAsset throughBytes(ModelFlaAsset document) => FlaFile.read(FlaFile.write(document));

    [Fact]
    public void Frames_between_two_keys_are_worked_out_when_they_are_asked_for()
    {
        book.Symbol("SLIDE", 3500).Put(new Sketch(Outline.Square(10), Palette.Cream), "piece").At(0, 0)
            .To(101, Ease.Linear).At(200, 50).Turn(90)
            .Hold(200).Alpha(0.5f);
        var clip = throughBytes(book.Build()).getMetaDisplayObject("SLIDE")!;

        Assert.Equal(3500, clip.numFrames);
        // Frame 51 is halfway between the keys 1 and 101: x is 200 / 2 = 100, and the turn is 45
        // degrees, whose cosine is the square root of 0.5.
        var half = clip.childrenAt(51)[0].transform;
        Assert.Equal(100, half.matrix.tx, 2);
        // records count upwards
        Assert.Equal(-25, half.matrix.ty, 2);
        Assert.Equal(MathF.Sqrt(0.5f), half.matrix.a, 2);
        // Hold keeps the earlier look until its own frame: alpha is still 1 at 199, changes at 200
        // and stays to the end.
        Assert.Equal(1, clip.childrenAt(199)[0].transform.colorTransform.alpha);
        Assert.Equal(0.5f, clip.childrenAt(3500)[0].transform.colorTransform.alpha);
        // where nothing moves, the frames share their content
        Assert.Equal(clip.contentOf(120), clip.contentOf(199));
        Assert.NotEqual(clip.contentOf(50), clip.contentOf(51));
    }

    [Fact]
    public void Children_are_there_only_for_their_frames()
    {
        var clip = book.Symbol("SCENE", 20).Label("strike", 10).Stop(20);
        clip.Put(new Sketch(Outline.Circle(5), Palette.Cream), "before").Until(9);
        clip.HitCircle(50).During(10, 20);
        var record = throughBytes(book.Build()).getMetaDisplayObject("SCENE")!;

        Assert.Equal("before", record.childrenAt(9)[0].name);
        Assert.Equal("COL_OBJECT_CIRCLE", record.childrenAt(10)[0].theClassName);
        // The scale is relative to a hit shape of 25, so 50 gives 2.
        Assert.Equal(2, record.childrenAt(10)[0].transform.matrix.a);
        Assert.Equal(10, record.GetFrame("strike"));
        Assert.True(record.stopsAt(20));
        Assert.False(record.stopsAt(19));
    }

    /// <summary>One that is too long hides the next, and one that is too short leaves it dark.</summary>
    [Fact]
    public void The_last_film_shows_one_shot_on_every_beat()
    {
        var document = ArtBook.Draw(ModelFlaEnum.QVX_FILM_ENDING, out _);
        foreach (var row in new[] { FullScreenVideo.ENDING, FullScreenVideo.ENDING_CALM })
        {
            var film = document.getMetaDisplayObject(row.id!)!;
            Assert.Equal(116 * 60, film.numFrames);
            // Steps from the first frame of one beat to the first frame of the next. Single fails
            // both for a dark beat and for two shots at once.
            for (var frame = 1; frame < film.numFrames; frame += EndingFilm.BEAT)
                Assert.Single(film.childrenAt(frame).ToArray(), child => child.theClassName.StartsWith("FILM_", StringComparison.Ordinal));
        }
    }

    /// <summary>
    /// Name, frames of the symbol, first hurting frame (0 draws no hit shape) and a part of the
    /// expected message.
    /// </summary>
    public static TheoryData<string, int, int, string> Faults => new()
    {
        { "too few frames", 100, 120, "100 frames" },
        { "hurts while it warns", 160, 90, "hurts before frame 120" },
        { "never hurts", 160, 0, "does not hurt" },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_contract_finds_what_would_break_an_attack(string fault, int frames, int hurtsFrom, string expected)
    {
        var row = ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM;
        var piece = book.Symbol(row, frames);
        if (hurtsFrom > 0) piece.HitCircle(10).During(hurtsFrom, 149);
        // Any is enough, since a broken symbol may be reported for more than one reason.
        Assert.True(Contracts.Of(row)!.Check(book, book.Get(row.id!)).Any(problem => problem.Contains(expected)), fault);
    }

    [Fact]
    public void A_contract_asks_for_children_within_children()
    {
        var row = ModelFlashAnimationEnum.ENEMY_BEAM_ANIM;
        var beam = book.Symbol("BEAM", 151);
        book.Symbol(row, 151).Put(beam, "beamMc");
        Assert.Contains(Contracts.Of(row)!.Check(book, book.Get(row.id!)), problem => problem.Contains("warningMc"));
        // The beam has already been placed in the row's symbol. Adding to it now must still count,
        // because the check looks into the placed symbol itself.
        beam.Put(book.Symbol("WARNING"), "warningMc");
        Assert.Empty(Contracts.Of(row)!.Check(book, book.Get(row.id!)));
    }

    /// <summary>
    /// A range makes several children, each moved on by the + offset, so node2 stands at 100 + 2 *
    /// 200 = 500. Neighbours in a range of nodes are joined by ways; a line with + adds a way and
    /// one with - takes it out.
    /// </summary>
    const string MAP = """
        # QVX_MAPTOWER
        MAP 60 @opens
          node0..2 2 100,50 +200,0
          node9 2 0,0 >40,0 *2
          door0..1>[openBtn]
          node9 + node0
          node0 - node1
        SAW 20 80x40 hurts:5-9
        """;

    /// <summary>
    /// The # line names the document of the rows below it. Single throws if the symbol is missing
    /// or stands there twice.
    /// </summary>
    static Contract read(string symbol) => Contracts.Read(new StringReader(MAP)).Single(row => (row.Document, row.Symbol) == ("QVX_MAPTOWER", symbol)).Contract;

    [Fact]
    public void A_row_of_a_contract_tells_many_children_and_the_ways_between_them()
    {
        var map = read("MAP");
        Assert.Equal(["node0", "node1", "node2", "node9", "door0", "door1"], map.Children.Select(child => child.Name));
        Assert.Equal((500, 50), (map.Children[2].X, map.Children[2].Y));
        Assert.Equal((40, 0), map.Children[3].Goal);
        Assert.True(map.Children[5].Clip.Children.Single().IsButton);
        // The range gives node0-node1 and node1-node2; the first is taken out and node9-node0 is
        // added.
        Assert.Equal(["node1 node2", "node9 node0"], map.OpenWays().Select(way => $"{way.From.Name} {way.To.Name}"));
    }

    [Fact]
    public void What_is_not_drawn_yet_keeps_its_contract_and_hits_where_it_looks_solid()
    {
        var placeholder = new Placeholder(book);
        foreach (var name in new[] { "MAP", "SAW" }) Assert.Empty(read(name).Check(book, placeholder.Draw(name, read(name))));
        var record = throughBytes(book.Build());
        Assert.Equal(2, record.getMetaDisplayObject("MAP")!.childrenAt(60).ToArray().First(child => child.name == "node9").transform.matrix.a);
        var shape = record.getMetaDisplayObject("SAW")!.childrenAt(5).ToArray().Single(child => child.theClassName == "COL_OBJECT_RECTANGLE");
        // The rectangle's unit is 50 by 50, so a saw of 80x40 is scaled by 1.6 and 0.8.
        Assert.Equal((80 / 50f, 40 / 50f), (shape.transform.matrix.a, shape.transform.matrix.d));
    }

    /// <summary>
    /// Comparing with an empty list, instead of counting, makes a failure print the problems
    /// themselves.
    /// </summary>
    [Fact]
    public void Every_row_has_a_symbol_that_keeps_its_contract() => Assert.Equal([], ArtBook.Documents.SelectMany(document =>
    {
        ArtBook.Draw(document, out var report);
        return report.Problems;
    }));
}
