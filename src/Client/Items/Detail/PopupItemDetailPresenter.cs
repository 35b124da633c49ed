namespace VEM.Items;

/// <summary>Says what a thing is and how many the player holds.</summary>
public sealed class PopupItemDetailPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Shop/PopupItemDetail.prefab";

    /// <summary>Opens the popup, and waits until the player has closed it.</summary>
    public static async Task Open(ItemModel item, PopupLayer layer, CancellationToken stop, string usingPeriod = "")
    {
        var detail = new PopupItemDetailModel(layer, [0, 1], ["SE_2004", "SE_2004"], true);
        detail.InjectData(item, usingPeriod);
        Observable<IPopupData> answer = await PopupController.Show<PopupItemDetailPresenter>(detail);
        await answer.FirstAsync(stop);
    }

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupItemDetailView>(TemplatePath, parent) is not { } detail)
            return null;
        detail.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupItemDetailModel)model).SeNames);
        await detail.UpdateView(model);
        return await base.Show(idx, parent, immediately);
    }
}
