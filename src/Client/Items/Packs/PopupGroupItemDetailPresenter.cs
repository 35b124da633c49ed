namespace VEM.Items;

/// <summary>Shows what a pack holds, and lets the player choose from it where it is being opened.</summary>
public sealed class PopupGroupItemDetailPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/GroupItem/PopupItemAcquisition.prefab";

    new PopupGroupItemDetailModel model => (PopupGroupItemDetailModel)base.model;
    new PopupGroupItemDetailView view => (PopupGroupItemDetailView)base.view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupGroupItemDetailView>(TemplatePath, parent) is null)
            return null;
        view.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await view.UpdateView(model);
        On(view.OnClickItem, Choose, Se.Select);
        On(view.OnClickIcon, OnClickIcon, Se.Select);
        return await base.Show(idx, parent, immediately);
    }

    void Choose(GroupItemDataModel entry)
    {
        model.Selected = entry;
        view.SetItemSelectView(entry);
    }

    /// <summary>A character's detail is a screen, for which the pack is not left: her face counts as her row.</summary>
    async Task OnClickIcon(GroupItemDataModel entry)
    {
        if (entry.Reward.Type is RewardType.Item or RewardType.Equip)
            await OpenRewardDetail(entry.Reward);
        else if (model.IsUse)
            Choose(entry);
    }
}
