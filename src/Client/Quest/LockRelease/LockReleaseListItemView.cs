namespace VEM.Quest;

public sealed class LockReleaseListItemView : ListItemViewBase<ILockReleaseModel>
{
    [FromTemplate]
    VEMTextLabel m_ContentsText = null!;

    [FromTemplate]
    ButtonWrapper m_GoButton = null!;

    /// <summary>The go button: which entry the row shows at that moment.</summary>
    public Observable<int> OnClickBtn => m_GoButton.OnClick.Select(_ => Model!.GetIdValue());

    protected override void Draw(ILockReleaseModel entry)
    {
        m_GoButton.Initialize();
        m_ContentsText.SetText(entry.NameText);
    }
}
