namespace VEM.Items;

/// <summary>Says what a thing is and how many the player holds.</summary>
public sealed class PopupItemDetailPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Shop/PopupItemDetail.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupItemDetailView>(TemplatePath, parent) is not { } detail)
            return null;
        detail.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupItemDetailModel)model).SeNames);
        await detail.UpdateView(model);
        return await base.Show(idx, parent, immediately);
    }
}
