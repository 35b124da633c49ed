namespace VEM.Popup;

/// <summary>Tells what has become available. The player goes straight to one of the entries, or closes the popup.</summary>
public sealed class PopupLockReleasePresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Common/PopupLockReleaseView.prefab";
        if (await CreateView<PopupLockReleaseView>(Path, parent) is not { } list)
            return null;
        var entries = (IPopupLockReleaseModel)model;
        list.Initialize(new PopupData(idx, 0), entries.ButtonIds, entries.ButtonSeNames);
        await list.UpdateView(entries);
        // A press while the popup still opens would find nobody who listens.
        list.OnClickListBtn.Where(_ => !PopupController.IsOpeningPopup).Take(1).Subscribe(row => Choose(entries, row, idx));
        return await base.Show(idx, parent, immediately);
    }

    void Choose(IPopupLockReleaseModel entries, int row, int idx)
    {
        GameUtility.PlaySe("SE_2003");
        entries.SetSelectedLockReleaseIndex(row);
        viewSubject.OnNext(new PopupData(idx, 0));
    }
}
