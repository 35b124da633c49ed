namespace VEM.Quest;

/// <summary>Shows what each further purchase costs.</summary>
public sealed class PopupStaminaRecoveryStoneCostListPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Common/PopupStaminaRecoveryStoneCostListView.prefab";
        if (await CreateView<PopupStaminaRecoveryStoneCostListView>(Path, parent) is not { } prices)
            return null;
        var list = (PopupStaminaRecoveryStoneCostListModel)model;
        prices.Initialize(new PopupData(idx, 0), list.ButtonIds, list.SeNames);
        await prices.UpdateView(list);
        return await base.Show(idx, parent, immediately);
    }
}
