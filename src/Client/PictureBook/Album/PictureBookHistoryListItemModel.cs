namespace VEM.PictureBook;

/// <param name="index">The index of the still in the album, which taps report.</param>
public sealed class PictureBookHistoryListItemModel(int index, PictureBookStillData still) : PlainListItemModel(index)
{
    public PictureBookStillData StillData => still;
}
