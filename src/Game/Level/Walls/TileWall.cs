namespace Qvx.Game;

/// <summary>How a wall's tiles are laid out and what they show.</summary>
/// <param name="Height">What the rows must cover.</param>
public record TileWallLook(ModelFlashAnimation Tile, int Pitch, float Scale, int Width, int Height, int Margin)
{
    public bool RoundsUp { get; init; }
    public bool IsTinted { get; init; } = true;
    public int Columns => count(Width);
    public int Rows => count(Height);

    int count(int length) => RoundsUp ? (length + Pitch - 1) / Pitch : length / Pitch;
}

/// <summary>Covers the screen with tiles when it starts; what then happens to them is its explosion's matter.</summary>
public abstract class TileWall : Actor, ITileWall
{
    /// <summary>The art's own colour of a tile, from which every other is counted.</summary>
    public const uint CARD = 0x9FA8A8;

    public readonly TileWallLook look;
    /// <summary>The tiles that still stand, row by row.</summary>
    public readonly List<Actor> allSquares = [];
    public readonly Point explodeFrom;
    public readonly uint color;

    protected TileWall(TileWallLook look, float pX, float pY, uint pColor, ActorObjectManager manager)
    {
        this.look = look;
        explodeFrom = new Point(pX, pY);
        color = pColor;
        manager.add(this);
    }

    public override void start()
    {
        if (started) return;
        base.start();
        var picture = look.IsTinted ? takePicture() : null;
        for (var row = 0; row < look.Rows; row++)
            for (var column = 0; column < look.Columns; column++)
                allSquares.Add(createTile(
                    (int)(px - look.Margin + look.Pitch / 2f + column * look.Pitch),
                    py - look.Margin + look.Pitch / 2f + row * look.Pitch,
                    picture?[column, row] ?? color));
        addExplosion();
    }

    Actor createTile(float x, float y, uint colour)
    {
        var tile = createEffect(x, y);
        var view = tile.renderComponent!.animView;
        view.gotoAndStop(1);
        view.stop();
        view.setScale(look.Scale);
        view.fps = 30;
        if (look.IsTinted) paint(view.anim!, colour);
        tile.refresh();
        return tile;
    }

    protected abstract Actor createEffect(float x, float y);
    protected abstract void addExplosion();
    /// <summary>The colours that tiles take over from what they cover.</summary>
    protected virtual PixelImage? takePicture() => null;

    static void paint(MovieClip tile, uint colour)
    {
        Color to = Color.FromRgb(colour), from = Color.FromRgb(CARD);
        Utils.setColorOknar(tile, shift(from.R, to.R), shift(from.G, to.G), shift(from.B, to.B), 1);
    }

    static float shift(float from, float to) => 0.5f + (to - from) / 2;

    /// <summary>Faster, for the end of a level.</summary>
    public virtual void setForEndLevel() { }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        allSquares.Clear();
    }
}
