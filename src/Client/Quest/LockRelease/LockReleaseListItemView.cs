namespace VEM.Quest;

public sealed class LockReleaseListItemView : ListItemViewBase
{
    int id;

    [FromTemplate]
    VEMTextLabel m_ContentsText = null!;

    [FromTemplate]
    ButtonWrapper m_GoButton = null!;

    /// <summary>The go button: which entry the row shows at that moment.</summary>
    public Observable<int> OnClickBtn => m_GoButton.OnClick.Select(_ => id).TakeUntil(Gone);

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        id = model.GetIdValue();
        m_GoButton.Initialize();
        m_ContentsText.SetText(((ILockReleaseModel)model).NameText);
    }
}
