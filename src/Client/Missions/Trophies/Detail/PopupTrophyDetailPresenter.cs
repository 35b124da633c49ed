namespace VEM.Missions;

/// <summary>A tap on a trophy only moves the highlight: the panel tells of the best one.</summary>
public sealed class PopupTrophyDetailPresenter()
    : PopupPresenterBase<PopupTrophyDetailModel, PopupTrophyDetailView>("Assets/Prefabs/Popup/Trophy/PopupTrophyDetail.prefab")
{
    protected override async Task Setup(PopupTrophyDetailModel detail, PopupTrophyDetailView popup)
    {
        Bind(detail.TabModel.SelectedTab, _ => popup.UpdateTrophyDetailView(detail));
        await Task.WhenAll(popup.UpdateView(detail), popup.UpdateTrophyList(detail.TrophyEventDataModel));
        On(popup.OnClickList, popup.Highlight, Se.Select);
        On(popup.OnClickTab, detail.TabModel.SetSelectedTabValue, Se.Select);
    }
}
