namespace VEM.Quest;

/// <summary>Tells what has become available. The player goes straight to one of the entries, or closes the popup.</summary>
public sealed class PopupLockReleasePresenter()
    : PopupPresenterBase<PopupLockReleaseModel, PopupLockReleaseView>("Assets/Prefabs/Popup/Common/PopupLockReleaseView.prefab")
{
    protected override async Task Setup(PopupLockReleaseModel entries, PopupLockReleaseView list)
    {
        await list.UpdateView(entries);
        On(list.OnClickListBtn, row => Choose(entries, row), Se.Select);
    }

    void Choose(IPopupLockReleaseModel entries, int row)
    {
        entries.SetSelectedLockReleaseIndex(row);
        Answer(DialogButton.Close);
    }
}
