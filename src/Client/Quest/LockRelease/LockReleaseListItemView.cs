namespace VEM.Quest;

[FromTemplate]
public sealed class LockReleaseListItemView : ListItemViewBase<ILockReleaseModel>
{
    VEMTextLabel m_ContentsText = null!;
    ButtonWrapper m_GoButton = null!;

    /// <summary>Raised when the go button is pressed, with the id of the entry that the row shows.</summary>
    public Observable<int> OnClickBtn => m_GoButton.OnClick.Select(_ => Model!.GetIdValue());

    protected override void Draw(ILockReleaseModel entry)
    {
        m_GoButton.Initialize();
        m_ContentsText.SetText(entry.NameText);
    }
}
