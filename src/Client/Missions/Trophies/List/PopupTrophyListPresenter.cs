namespace VEM.Missions;

/// <summary>Lists a theme event's trophies; an icon opens its item detail.</summary>
public sealed class PopupTrophyListPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Trophy/PopupTrophyListView.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupTrophyListView>(TemplatePath, parent) is not { } popup)
            return null;
        var trophies = (PopupTrophyListModel)model;
        popup.Initialize(new PopupData(idx, 0), trophies.ButtonIds, trophies.SeNames);
        await popup.UpdateView(trophies);
        popup.UpdateList(trophies.SubListModel);
        On(popup.OnClickItemIcon, tap => OpenRewardDetail(RewardListItemModel.Touched(trophies.SubListModel, tap)), Se.Select);
        return await base.Show(idx, parent, immediately);
    }
}
