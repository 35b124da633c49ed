namespace VEM.PictureBook;

public sealed class PictureBookAlbumView : CollectionView
{
    [FromTemplate]
    public PictureBookStillViewer Viewer { get; private set; } = null!;
}
