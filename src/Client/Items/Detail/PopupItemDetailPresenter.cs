namespace VEM.Items;

/// <summary>Says what a thing is and how many the player holds. A pack can be looked into.</summary>
public sealed class PopupItemDetailPresenter()
    : PopupPresenterBase<PopupItemDetailModel, PopupItemDetailView>("Assets/Prefabs/Popup/Shop/PopupItemDetail.prefab")
{
    protected override Task Setup(PopupItemDetailModel model, PopupItemDetailView view)
    {
        On(view.OnClickDetail, () => ShowContents(model), Se.Select);
        On(view.OnClickUse, () => Answer(PopupItemDetailModel.UseButton), Se.Decide);
        return view.UpdateView(model);
    }

    async Task ShowContents(PopupItemDetailModel model)
    {
        var request = new GroupItemDetailRequest { item_id = model.DetailModel.Reward.Id };
        model.ItemDetailEntity ??= (await TryFetch(ApiName.GetGroupItemDetail, request))?.result;
        if (model.ItemDetailEntity is { } contents)
            await Ask<PopupGroupItemDetailPresenter>(new PopupGroupItemDetailModel(contents));
        else
            await PopupController.HideAll();
    }
}
