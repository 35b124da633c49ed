namespace VEM.Items;

/// <summary>Says what a thing is and how many the player holds. A pack can be looked into.</summary>
public sealed class PopupItemDetailPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Shop/PopupItemDetail.prefab";

    new PopupItemDetailModel model => (PopupItemDetailModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupItemDetailView>(TemplatePath, parent) is not { } detail)
            return null;
        detail.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await detail.UpdateView(model);
        On(detail.OnClickDetail, ShowContents, Se.Select);
        On(detail.OnClickUse, () => Answer(PopupItemDetailModel.UseButton), Se.Decide);
        return await base.Show(idx, parent, immediately);
    }

    async Task ShowContents()
    {
        var request = new GroupItemDetailRequest { item_id = model.DetailModel.Reward.Id };
        model.ItemDetailEntity ??= (await TryFetch<GroupItemDetailRequest, GroupItemDetailRepository>(ApiName.GetGroupItemDetail, request))?.result;
        if (model.ItemDetailEntity is { } contents)
            await Ask<PopupGroupItemDetailPresenter>(new PopupGroupItemDetailModel(contents));
        else
            await PopupController.HideAll();
    }
}
