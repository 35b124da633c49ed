namespace VEM.PictureBook;

public sealed class PictureBookTopView : SubViewBase
{
    /// <summary>Characters, equipment, album.</summary>
    [FromTemplate]
    ButtonWrapper[] buttons = [];

    public Observable<PictureBookRootSubPresenterType> OnClick =>
        buttons.Select((button, index) => button.OnClick.Select(_ => PictureBookRootSubPresenterType.Unit + index)).Merge();

    public override void Initialize() => Array.ForEach(buttons, button => button.Initialize());

    public void UpdateNotices(PictureBookListModel book)
    {
        foreach (var (button, isNew) in buttons.Zip([book.UnitNoticeFlg, book.EquipNoticeFlg, book.HistoryNoticeFlg]))
            button.UpdateBadge(isNew);
    }
}
