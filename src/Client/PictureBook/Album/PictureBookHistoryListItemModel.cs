namespace VEM.PictureBook;

/// <param name="index">Its place in the album, which its touches tell.</param>
public sealed class PictureBookHistoryListItemModel(int index, PictureBookStillData still) : PlainListItemModel(index)
{
    public PictureBookStillData StillData => still;
}
