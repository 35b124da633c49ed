namespace VEM.Missions;

/// <summary>Lists a theme event's trophies; an icon opens its item detail.</summary>
public sealed class PopupTrophyListPresenter()
    : PopupPresenterBase<PopupTrophyListModel, PopupTrophyListView>("Assets/Prefabs/Popup/Trophy/PopupTrophyListView.prefab")
{
    protected override async Task Setup(PopupTrophyListModel trophies, PopupTrophyListView popup)
    {
        await popup.UpdateView(trophies);
        popup.UpdateList(trophies.SubListModel);
        On(popup.OnClickItemIcon, tap => OpenRewardDetail(RewardListItemModel.Touched(trophies.SubListModel, tap)), Se.Select);
    }
}
