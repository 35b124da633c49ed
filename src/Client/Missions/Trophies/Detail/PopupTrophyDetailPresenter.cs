namespace VEM.Missions;

/// <summary>Shows the trophies of an event, and how the best one was won. A tap on another trophy only highlights it.</summary>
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
