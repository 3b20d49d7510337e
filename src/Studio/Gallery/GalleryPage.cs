namespace Qvx.Studio;

/// <summary>One behaviour, on a clip. A picture of the page shows nine moments, so many steps apart.</summary>
sealed record GalleryPage(string Name, string Caption, int Every, Action<GalleryStand> Make)
{
    public const int MOMENTS = 9;

    public ModelFlashAnimation Art { get; init; } = GalleryArt.PIECE;
    /// <summary>Brings the documents that the page shows.</summary>
    public Action<KarvoskFlashManager> Use { get; init; } = GalleryArt.use;
    public int Length => MOMENTS * Every;

    public static readonly GalleryPage[] ALL =
    [
        .. GalleryOffsets.ALL,
        .. GalleryLooks.ALL,
        .. GalleryMoves.ALL,
        .. GalleryFrames.ALL,
        .. GalleryScene.ALL,
        .. GalleryHazards.ALL,
        .. GalleryWater.ALL,
        .. GalleryEffects.ALL,
        .. GalleryStages.ALL,
        .. GallerySetPieces.ALL,
        .. GalleryFights.ALL,
        .. GallerySongs.ALL,
        .. GalleryStory.ALL,
    ];
}
