namespace VEM.Title;

/// <summary>Asks whether the account that was found is the right one.</summary>
public sealed class PopupDataLinkCheckPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupDataLinkCheckView>("Prefab/Popup/DataLink/PopupDataLinkCheckView", parent) is not { } found)
            return null;
        var account = (PopupDataLinkCheckModel)model;
        found.Initialize(new PopupData(idx, 0), model.ButtonIds, account.SeNames);
        found.UpdateView(model).Forget();
        SetHelp(SubTutorialSceneType.DataLink);
        found.SetText(account.PlayerId, account.PlayerName, account.PlayerLevel);
        return await base.Show(idx, parent, immediately);
    }
}
