namespace VEM.Title;

/// <summary>Shows the player what to note for the other device.</summary>
public sealed class PopupDataLinkPassCheckPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string path = "Assets/Prefabs/Popup/Common/DataLink/PopupDataLinkPassCheckView.prefab";
        if (await CreateView<PopupDataLinkPassCheckView>(path, parent) is not { } note)
            return null;
        var account = (PopupDataLinkPassCheckModel)model;
        note.Initialize(new PopupData(idx, 0), model.ButtonIds, account.SeNames);
        note.UpdateView(model).Forget();
        SetHelp(SubTutorialSceneType.DataLink);
        note.SetText(account.PlayerId, account.Password);
        return await base.Show(idx, parent, immediately);
    }
}
