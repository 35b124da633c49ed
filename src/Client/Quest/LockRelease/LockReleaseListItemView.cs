namespace VEM.Quest;

[FromTemplate]
public sealed class LockReleaseListItemView : ListItemViewBase<ILockReleaseModel>
{
    VEMTextLabel m_ContentsText = null!;
    ButtonWrapper m_GoButton = null!;

    /// <summary>The go button: which entry the row shows at that moment.</summary>
    public Observable<int> OnClickBtn => m_GoButton.OnClick.Select(_ => Model!.GetIdValue());

    protected override void Draw(ILockReleaseModel entry)
    {
        m_GoButton.Initialize();
        m_ContentsText.SetText(entry.NameText);
    }
}
