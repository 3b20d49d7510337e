/*
 * Checks how pictures are packed into shared atlas pages and how vector shapes become pixels.
 * RoomPacker is tried with random requests, while the page tests go through a Host without a
 * visible window: they add documents, call Finish, dispose of some and look at the page count. The
 * last two tests need no host and ask VectorRaster for bounds and pixels.
 */
using System.Numerics;
using CsCheck;

namespace Qvx.Tests.Engine;

public class AtlasTests
{
    [Fact]
    public void rooms_never_overlap_and_all_come_back()
    {
        // Each request is a width, a height and a wish to return; a wish with nothing taken
        // becomes a request for room. For a return the width only picks which room goes, so a
        // failing sample can be replayed from its data alone.
        Gen.Int[1, 130].Select(Gen.Int[1, 200], Gen.Bool).Array[1, 300].Sample(requests =>
        {
            var packer = new RoomPacker(1024, 1024);
            var taken = new List<(int X, int Y, int Width, int Height)>();
            foreach (var (width, height, isReturn) in requests)
                if (isReturn && taken.Count > 0)
                {
                    var index = width % taken.Count;
                    packer.GiveBack(taken[index].X, taken[index].Y, taken[index].Width, taken[index].Height);
                    taken.RemoveAt(index);
                }
                else if (packer.TryTake(width, height, out var x, out var y))
                {
                    // Touching edges are allowed, since the overlap test uses strict comparisons.
                    // A request that finds no room is simply passed over.
                    Assert.True(x >= 0 && y >= 0 && x + width <= 1024 && y + height <= 1024);
                    Assert.DoesNotContain(
                        taken,
                        other => x < other.X + other.Width && other.X < x + width && y < other.Y + other.Height && other.Y < y + height);
                    taken.Add((x, y, width, height));
                }
            foreach (var room in taken) packer.GiveBack(room.X, room.Y, room.Width, room.Height);
            // After all rooms are back, whatever the order, the packer has to be empty, so no
            // scrap of the page may stay marked as taken.
            Assert.True(packer.IsEmpty);
        });
    }

    [Fact]
    public void documents_that_come_and_go_do_not_use_up_pages()
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        var pictures = Enumerable.Range(1, 40).Select(i => Shapes.Rimmed(0xFFFFFFFF, 0xFF000000, i * 8)).ToArray();
        // This document is never disposed of in the loop, so the pages stay in use and the room of
        // the others has to be found again beside it.
        host.Atlases.Add(pictures);
        for (var i = 0; i < 30; i++)
        {
            var atlas = host.Atlases.Add(pictures);
            // Finish comes before Dispose so that the pictures have really been put on a page when
            // they are given back.
            host.Atlases.Finish();
            atlas.Dispose();
        }
        Assert.InRange(host.Atlases.PageCount, 1, 2);
    }

    /// <summary>Of many documents a little stays: it moves together, and looks as before.</summary>
    [Fact]
    public void tidied_pages_are_fewer_and_show_the_same()
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        VectorPicture[] pictures(uint colour) => [.. Enumerable.Range(20, 80).Select(i => Shapes.Rimmed(colour, 0xFF000000, i * 2))];
        // Each document gets its own colour: 0x400 adds 4 to the green byte, and the sixtieth
        // reaches 59 * 4 = 236, so nothing carries over into red.
        var documents = Enumerable.Range(0, 60).Select(i => host.Atlases.Add(pictures(0xFF0000FFu + (uint)i * 0x400))).ToArray();
        host.Atlases.Finish();
        var full = host.Atlases.PageCount;
        // what stays lies scattered over all pages
        SpriteAtlas[] rest = [.. documents.Where((_, i) => i % 20 == 0)];
        foreach (var document in documents.Except(rest)) document.Dispose();
        byte[] picture()
        {
            // the first look asks for all that is fine
            for (var look = 0; look < 2; look++)
            {
                host.Atlases.Finish();
                host.Canvas.Clear();
                // Entry 60 of each remaining document was made with (20 + 60) * 2 = 160, and the
                // three stand 300 apart at 200, 500 and 800.
                for (var i = 0; i < rest.Length; i++) host.Canvas.Draw(rest[i][60], Matrix3x2.CreateTranslation(200 + 300 * i, 300), Tint.NEUTRAL);
            }
            return host.Window!.ReadPixels(host.Canvas).Pixels;
        }
        // The picture has to be read before Tidy moves anything, as it is the measure for the one
        // after.
        var before = picture();
        host.Atlases.Tidy();
        host.Atlases.Finish();
        Assert.InRange(host.Atlases.PageCount, 1, full - 1);
        // places on a page are exact to a thirtieth of a pixel, which shows a little where black meets white
        Assert.InRange(before.Zip(picture(), (one, other) => Math.Abs(one - other)).Max(), 0, 12);
    }

    [Theory]
    [InlineData(4, true, 0, -50)]
    [InlineData(4, false, 0, -52)]
    [InlineData(0, true, 10, -80)]
    public void bounds_hold_lines_and_glow(float line, bool isInside, float glow, float left)
    {
        var shape = new VectorShape(Shapes.Box(-50, -50, 100, 100))
        {
            Fill = 0xFFFFFFFF, Stroke = line > 0 ? 0xFF000000 : 0,
            StrokeWidth = line, StrokeInside = isInside, Glow = glow > 0 ? 0xFFFF0000 : 0, GlowBlur = glow
        };
        var bounds = VectorRaster.Bounds(new VectorPicture([shape]));
        // The box reaches 50 to each side. A line of 4 adds half its width unless it lies inside,
        // and a glow adds three times its blur: 50 + 3 * 10 = 80. Size is twice the reach, so -52
        // gives 104.
        Assert.Equal(new Box(left, left, -2 * left, -2 * left), bounds);
    }

    [Fact]
    public void a_cut_leaves_a_hole()
    {
        // The cut comes after the bar in the list and takes away what was drawn before it. At
        // scale 2 the hole runs from x = 60 to 120, so the samples at 30, 90 and 150 fall left of
        // it, in it and right of it.
        var image = VectorRaster.Draw(new VectorPicture([
            new VectorShape(Shapes.Box(0, 0, 90, 30)) { Fill = 0xFF45C4FF },
            new VectorShape(Shapes.Box(30, 0, 30, 30)) { Cut = true },
        ]), 2);
        Assert.Equal((180, 60), (image.Width, image.Height));
        Assert.Equal([0xFF45C4FFu, 0u, 0xFF45C4FFu], [image[30, 30], image[90, 30], image[150, 30]]);
    }
}
