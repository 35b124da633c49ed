/*
 * Creates the list, fills it and listens to its rows before the base class opens the popup.
 * Choosing a row stores it in the model and then answers with the close button's id.
 */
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
        On(list.OnClickListBtn, row => Choose(entries, row), Se.Select);
        return await base.Show(idx, parent, immediately);
    }

    void Choose(IPopupLockReleaseModel entries, int row)
    {
        // Stored before the answer, which doesn't tell the row: the caller has to read it from the
        // model.
        entries.SetSelectedLockReleaseIndex(row);
        Answer(DialogButton.Close);
    }
}
