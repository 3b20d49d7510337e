namespace Qvx.Assets;

/// <summary>A hole in an isle. Whoever falls in or comes out passes behind its near edge.</summary>
sealed record FloorHole(float IsleX, float IsleY, float IsleWide, float Flat, float Edge, float X, float Y, float Wide, float High)
{
    static readonly Land land = Land.Cavern;

    /// <summary>Put it on the scene before whoever passes through it: they are seen in front of it.</summary>
    public Piece Open(Symbol scene, int from = 1) => scene.Put(new Sketch(Outline.Ellipse(Wide / 2, High / 2), land.Tone(5))).At(X, Y).From(from);

    /// <summary>Put it on the scene after them: it hides what is below the floor.</summary>
    public Piece NearEdge(Symbol scene, int from = 1)
    {
        float rx = IsleWide / 2, ry = rx * Flat, x = X - IsleX, y = Y - IsleY;
        return scene.Put(new Sketch().Slab(rx, ry, Edge, land.Top, land.Edge).Cut(Outline.Ellipse(Wide / 2, High / 2).At(x, y))
            .Cut(Outline.Bar(-rx - 2, -ry - 2, IsleWide + 4, ry + 2 + y))).At(IsleX, IsleY).From(from);
    }
}
