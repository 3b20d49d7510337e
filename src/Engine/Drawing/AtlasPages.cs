using System.Collections.Concurrent;
using Silk.NET.OpenGL;

namespace Qvx.Engine;

/// <summary>The textures that documents share, so that sprites used together are drawn together.</summary>
public sealed class AtlasPages
{
    const int LONG_AGO = EngineTime.STEPS_PER_SECOND / 2;

    readonly record struct Finished(SpriteAtlas Atlas, SpriteRaster[] Rasters, float Scale, bool IsCalm)
    {
        public void Return()
        {
            foreach (var raster in Rasters) PixelBuffers.Return(raster.Pixels);
        }
    }

    /// <summary>Null without a window: sprites then have bounds and no pixels.</summary>
    readonly TexturePages? pages;
    readonly List<SpriteAtlas> atlases = [];
    readonly List<Task> running = [];
    readonly ConcurrentQueue<Finished> finished = new();
    float scale = 1;
    /// <summary>Pages that were left when it was last tidied up.</summary>
    int enough;
    bool isJustTidied;
    volatile bool isClosed;

    internal AtlasPages(GL? gl = null) => pages = gl == null ? null : new TexturePages(gl, false);

    public int PageCount => pages?.Count ?? 0;

    /// <summary>Starts rasterising in the background and returns at once.</summary>
    public SpriteAtlas Add(IReadOnlyList<VectorPicture> pictures)
    {
        var atlas = new SpriteAtlas(this, pictures);
        if (pages == null) atlas.IsReady = true;
        else
        {
            atlases.Add(atlas);
            rasterise(atlas);
        }
        return atlas;
    }

    /// <summary>Waits until all that was added can be drawn.</summary>
    public void Finish()
    {
        if (pages == null) return;
        Task.WaitAll([.. running]);
        Update();
    }

    /// <summary>
    /// Pixels of the window for a stage unit. A new value draws all sprites anew, in the background;
    /// while a window is dragged larger, one size after the other.
    /// </summary>
    internal float Scale
    {
        set
        {
            if (pages == null || running.Count > 0 || MathF.Abs(value / scale - 1) < 0.01f) return;
            scale = value;
            foreach (var atlas in atlases) rasterise(atlas);
        }
    }

    /// <summary>Puts what is finished on the pages. The next picture must be taken down anew afterwards.</summary>
    internal void Update()
    {
        if (pages == null) return;
        pages.DeleteDropped();
        while (finished.TryDequeue(out var work))
        {
            if (work.Atlas.IsDisposed || (work.Scale != scale || work.IsCalm != IsCalm) && work.Atlas.IsReady)
            {
                work.Return();
                continue;
            }
            foreach (var raster in work.Rasters) raster.Sprite.Place(raster, pages);
            work.Atlas.IsReady = true;
        }
        running.RemoveAll(task => task.IsCompleted);
    }

    /// <summary>
    /// Between two songs: what nobody sees any more gets less fine again, and pages that the others can do without are cleared.
    /// It goes on in the background.
    /// </summary>
    public void Tidy()
    {
        if (pages == null) return;
        pages.Upload();
        var used = new Dictionary<Texture, long>();
        foreach (var atlas in atlases)
            foreach (var sprite in atlas.Sprites)
                if (sprite.Texture is { } texture)
                    used[texture] = used.GetValueOrDefault(texture) + (isTooFine(sprite) ? pixelsUnseen(sprite) : sprite.Pixels);
        pages.LetGo(used);
        isJustTidied = true;
        foreach (var atlas in atlases)
        {
            Sprite[] unseen = [.. atlas.Sprites.ToArray().Where(isTooFine)];
            Sprite[] moving = [.. atlas.Sprites.ToArray().Where(sprite => sprite.Texture is { IsLeaving: true }).Except(unseen)];
            if (unseen.Length + moving.Length > 0)
                draw(atlas, now =>
                [
                    .. unseen.AsParallel().Select(sprite => SpriteRaster.DrawUnseen(sprite, now)),
                    .. moving.AsParallel().Select(sprite => SpriteRaster.Draw(sprite, now, sprite.DetailX, sprite.DetailY)),
                ]);
        }
    }

    /// <summary>While somebody goes from place to place: what lies behind needs no fine pixels any more.</summary>
    public void TidyWhenGrown()
    {
        if (isJustTidied) (enough, isJustTidied) = (PageCount, false);
        else if (PageCount > enough + 1) Tidy();
    }

    bool isTooFine(Sprite sprite) =>
        sprite.SeenAt < EngineTime.Steps - LONG_AGO && sprite.Texture != null
            && Math.Max(sprite.DetailX, sprite.DetailY) > SpriteRaster.UnseenDetail(sprite, scale);

    long pixelsUnseen(Sprite sprite)
    {
        var detail = SpriteRaster.UnseenDetail(sprite, scale);
        return (long)(sprite.Pixels * (detail / sprite.DetailX) * (detail / sprite.DetailY));
    }

    /// <summary>Stripes and glows are faint, for eyes that cannot bear them. This draws all sprites anew, too.</summary>
    public bool IsCalm
    {
        get;
        set
        {
            if (pages == null || running.Count > 0 || value == field) return;
            field = value;
            foreach (var atlas in atlases) rasterise(atlas);
        }
    }

    internal void Sharpen(Sprite sprite, float scaleX, float scaleY)
    {
        // nobody asks again before the finer pixels are there
        sprite.SharpX = sprite.SharpY = float.MaxValue;
        if (pages == null) return;
        draw(sprite.Atlas, now => [SpriteRaster.Draw(sprite, now, detail(scaleX), detail(scaleY))]);
    }

    internal void Remove(SpriteAtlas atlas)
    {
        if (pages == null) return;
        atlases.Remove(atlas);
        foreach (var sprite in atlas.Sprites) sprite.Release(pages);
    }

    /// <summary>Each twice as many pixels as the one before: a growing sprite is drawn anew a few times, no finer than it must be.</summary>
    static float detail(float scale) => MathF.Pow(2, Math.Max(0, MathF.Ceiling(2 * MathF.Log2(scale / SpriteRaster.SHARP))) / 2);

    void rasterise(SpriteAtlas atlas) => draw(atlas, now =>
        [.. atlas.Sprites.ToArray().Where(sprite => sprite.Plain == null).AsParallel().Select(sprite => SpriteRaster.DrawUnseen(sprite, now))]);

    void draw(SpriteAtlas atlas, Func<float, SpriteRaster[]> rasters)
    {
        var (now, isCalm) = (scale, IsCalm);
        // high ones first pack best
        running.Add(Task.Run(() =>
        {
            finished.Enqueue(new Finished(atlas, [.. rasters(now).OrderByDescending(raster => raster.Height)], now, isCalm));
            if (isClosed) dropFinished();
        }));
    }

    /// <summary>The window takes its textures along, but not the pixels that are still on their way to them.</summary>
    internal void Close()
    {
        isClosed = true;
        dropFinished();
        pages?.DropPatches();
    }

    void dropFinished()
    {
        while (finished.TryDequeue(out var work)) work.Return();
    }
}
