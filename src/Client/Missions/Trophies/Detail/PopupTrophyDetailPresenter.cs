namespace VEM.Missions;

/// <summary>A tap on a trophy only moves the highlight: the panel tells of the best one.</summary>
public sealed class PopupTrophyDetailPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Trophy/PopupTrophyDetail.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupTrophyDetailView>(TemplatePath, parent) is not { } popup)
            return null;
        var detail = (PopupTrophyDetailModel)model;
        popup.Initialize(new PopupData(idx, 0), detail.ButtonIds, detail.SeNames);
        Bind(detail.TabModel.SelectedTab, _ => popup.UpdateTrophyDetailView(detail));
        await Task.WhenAll(popup.UpdateView(detail), popup.UpdateTrophyList(detail.TrophyEventDataModel));
        On(popup.OnClickList, popup.Highlight, Se.Select);
        On(popup.OnClickTab, detail.TabModel.SetSelectedTabValue, Se.Select);
        return await base.Show(idx, parent, immediately);
    }
}
