namespace VEM.Items;

/// <summary>Shows what a pack holds, and lets the player choose from it where it is being opened.</summary>
public sealed class PopupGroupItemDetailPresenter()
    : PopupPresenterBase<PopupGroupItemDetailModel, PopupGroupItemDetailView>("Assets/Prefabs/Popup/GroupItem/PopupItemAcquisition.prefab")
{
    protected override async Task Setup(PopupGroupItemDetailModel model, PopupGroupItemDetailView view)
    {
        await view.UpdateView(model);
        On(view.OnClickItem, Choose, Se.Select);
        On(view.OnClickIcon, OnClickIcon, Se.Select);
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
